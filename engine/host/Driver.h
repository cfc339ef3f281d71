#pragma once
// Plays by name, as scripts and tests do: finds what the player sees and puts a finger on it. A place is a point of the
// design size, "X,Y", or a node's name; "A/B" is a B below an A, "#2" after a name the second of that name, in the
// order of `tree`. Calls that may fail give an empty text, or say what is wrong.
#include <string>
#include <string_view>
#include <vector>

#include "base/Geometry.h"

namespace eng {

class Node;

class Driver {
  public:
    /// All visible nodes of that name, those drawn first before those above them.
    static std::vector<Node*> find(std::string_view name);
    /// The visible nodes, one a line: name, kind, place and size on the screen, text.
    static std::string tree(Node* branch = nullptr);
    /// Some text that can be read on the screen contains this one.
    static bool shows(std::string_view text);
    /// "Btn_ok in TipForm"
    static std::string describe(const Node* node);

    /// The point itself, or the middle of the topmost node of that name.
    static std::string locate(std::string_view place, Vec2& at);
    /// A place where a finger would reach the topmost node of that name which takes touches; says what is in the way.
    static std::string reach(std::string_view place, Vec2& at, Node*& node);
};

}  // namespace eng
