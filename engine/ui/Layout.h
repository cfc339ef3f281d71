#pragma once
// Builds the trees that layout files describe (LAYOUT.md). Each load gives a fresh tree; files are read once.
#include <functional>
#include <string>
#include <vector>

#include "scene/Node.h"
#include "ui/Timeline.h"

namespace eng {

class Layout {
  public:
    /// The language of texts and pictures given as pairs: "en" or "cn", which it is until told.
    static void setLanguage(const std::string& language);

    /// A node that holds the layout's nodes; a missing or broken file is reported and gives an empty node.
    static Node* load(const std::string& path);
    /// Made apart from the tree; for a layout without one, a timeline that has no ranges.
    static Timeline* timeline(const std::string& path);
    /// Has another thread read the files that this one lists, so that windows open without waiting for theirs.
    static void readAhead(const std::string& list);
    /// Loads, runs the timeline on the root and plays the range; the usual way to an animation.
    static Node* loadPlaying(const std::string& path, const std::string& range, bool loop);
    static bool exists(const std::string& path);

    /// For the check of the resources: what is wrong with the file, in either language; one line each, with file and
    /// node.
    static std::vector<std::string> check(const std::string& path);
    static void forget();  ///< the files read so far
    /// Gets each fresh tree before the one who asked for it, to see what the game does without a node.
    static void onLoad(std::function<void(const std::string& path, Node* root)> call);
};

}  // namespace eng
