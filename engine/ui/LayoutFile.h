#pragma once
// What a layout file says, ready to be built: blocks put in, repeats written out, one language chosen. `Layout` keeps
// these and builds trees from them.
#include <memory>
#include <optional>
#include <string>
#include <unordered_map>
#include <vector>

#include "base/Geometry.h"
#include "ui/Widgets.h"

namespace eng {

struct NodePlan {
    /// One bit each, so that a field can name the kinds that know it.
    enum Kind : unsigned {
        node = 1,
        panel = 2,
        button = 4,
        image = 8,
        text = 16,
        scroll = 32,
        list = 64,
        field = 128,
        bar = 256,
        digits = 512,
        particles = 1024,
        layer = 2048
    };
    unsigned kind = node;
    std::string name;
    std::vector<NodePlan> children;

    Vec2 at, scale{1, 1};
    bool fromMiddle = false;  // `at` counts from the middle of the parent
    std::optional<Vec2> anchor;
    std::optional<Size> size;
    float rotation = 0;
    int z = 0, tag = -1, opacity = 255;
    bool cascade = false, hidden = false;
    std::optional<Color> color;

    std::optional<bool> touch;
    bool swallow = true, disabled = false;

    std::string picture, pressed, disabledPicture;  // particles: their file
    std::optional<Rect> nine;                       // left, bottom, right, top
    bool keepShape = false, flipX = false, flipY = false;

    std::string label;  // a text, title, number or placeholder
    TextStyle style;
    Text::Vertical vertical = Text::Vertical::middle;
    float fit = 0;
    Color titleColor;
    Vec2 titleAt;

    std::optional<Color> fill;
    int fillOpacity = 255;
    std::optional<bool> clip;

    std::optional<Size> inner;
    bool horizontal = false, bothWays = false, bounce = true, scrollBar = false;
    float gap = 0;

    float percent = 100;
    bool fromRight = false;
    char firstDigit = '0';
    int count = 10, max = 0;
    bool password = false;

    std::string playFile, playRange;  // a block's own timeline, for ever
};

struct TimelinePlan {
    enum class Property { at, move, scale, rotate, opacity, visible, picture, color };
    enum class Curve { straight, in, out, inout, back, step };
    struct Key {
        float frame = 0;
        float value[3] = {};  // a point, a number, a colour
        std::string picture;
        Curve curve = Curve::straight;  // how the value gets here
    };
    struct Track {
        std::vector<std::string> path;
        Property property = Property::at;
        std::vector<Key> keys;  // at least one, by frame
    };
    std::string file;
    std::unordered_map<std::string, std::pair<int, int>> ranges;
    std::vector<Track> tracks;
};

struct LayoutFile {
    NodePlan root;
    std::shared_ptr<const TimelinePlan> timeline;  // never null

    /// `file` is the place that `Files` knows. Everything wrong is added to `complaints`; what is left is still good to
    /// build.
    static std::unique_ptr<LayoutFile> read(const std::string& file, bool chinese,
                                            std::vector<std::string>& complaints);
};

}  // namespace eng
