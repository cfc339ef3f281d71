#pragma once
// The first step from a layout's file to its nodes: takes blocks in, writes repeats out and puts words into their
// braces, so that only plain entries are left. `LayoutFile` makes plans of them.
#include <rapidjson/document.h>

#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace eng {

namespace json {

using Json = rapidjson::Value;
using Pool = rapidjson::Document::AllocatorType;

inline std::string_view view(const Json& text) { return {text.GetString(), text.GetStringLength()}; }

/// Null when it has none.
template <class J>
J* member(J& object, const char* name) {
    if (!object.IsObject()) return nullptr;
    auto found = object.FindMember(name);
    return found == object.MemberEnd() ? nullptr : &found->value;
}

}  // namespace json

struct LayoutEntries {
    std::unique_ptr<json::Pool> pool = std::make_unique<json::Pool>();  // holds the rest
    json::Json root, timeline;                                          // null when there is none
    std::string mood;

    /// Everything wrong is added to `complaints`.
    static LayoutEntries read(const std::string& file, bool chinese, std::vector<std::string>& complaints);
    /// "Node_a/Btn_b" names a button below a node.
    static std::vector<std::string> split(std::string_view path);
};

}  // namespace eng
