/*
 * Turns the plans of layout files into node trees. A path leads through `files()` to a shared
 * `Reading`, which reads its file once, on whichever thread asks first; `build` then makes a new
 * node for each plan and goes down to its children. `readAhead` fills the same table and lets a
 * worker do the reading. Each entry keeps the language it was made with, so a change of language
 * empties the table.
 */
#include "ui/Layout.h"

#include <algorithm>
#include <cmath>
#include <memory>
#include <mutex>
#include <sstream>
#include <unordered_map>

#include "base/Log.h"
#include "draw/ColorLayer.h"
#include "draw/Particles.h"
#include "draw/Workers.h"
#include "store/Files.h"
#include "ui/LayoutFile.h"
#include "ui/ScrollView.h"

namespace eng {

static bool chinese = true;
static std::function<void(const std::string& path, Node* root)> loaded;

// --- finding files ---

/// "NAME.csb" is read from "NAME.csb.json", a name in ".json" as it stands. A layout for one language may be missing:
/// the one for both stands in. "" when there is none.
static std::string fileOf(const std::string& path) {
    const std::string file = path.ends_with(".json") ? path : path + ".json";
    if (!Files::find(file).empty()) return file;
    std::string common = file;
    // Three characters go and the closing slash or dot stays: "a/cn/b" becomes "a/b", and
    // "x_en.csb.json" becomes "x.csb.json".
    for (const char* mark : {"/cn/", "_cn.", "_en.", "_CN.", "_EN."})
        if (const size_t place = common.rfind(mark); place != common.npos) common.erase(place, 3);
    return common != file && !Files::find(common).empty() ? common : "";
}

/// A file that is read once, by whoever comes first; others wait for it.
class Reading {
  public:
    Reading(std::string path, bool inChinese) : path_(std::move(path)), chinese_(inChinese) {}
    const LayoutFile& file() {
        // A thread that comes during the read blocks here until it is done. The reference lasts as
        // long as this object, which the table and a running `readAhead` share.
        std::call_once(once_, [this] { read(); });
        return *file_;
    }

  private:
    void read() {
        std::vector<std::string> complaints;
        const std::string file = fileOf(path_);
        if (file.empty()) {
            // A missing layout still gets an empty plan and a timeline, so `load` and `timeline`
            // need no case of their own for it.
            complaints.push_back(path_ + ": there is no such layout");
            auto timeline = std::make_shared<TimelinePlan>();
            timeline->file = path_;
            file_ = std::make_unique<LayoutFile>();
            file_->timeline = std::move(timeline);
        } else {
            file_ = LayoutFile::read(file, chinese_, complaints);
        }
        // Comes once for each `Reading`, however many trees are built from it.
        for (const std::string& complaint : complaints) logWarn("%s", complaint.c_str());
    }

    const std::string path_;
    // A copy, so that a worker does not look at the global that `setLanguage` changes.
    const bool chinese_;
    std::once_flag once_;
    std::unique_ptr<LayoutFile> file_;
};

static auto& files() {
    // Shared pointers: `forget` may empty the table while a worker still reads one of the entries.
    static std::unordered_map<std::string, std::shared_ptr<Reading>> files;
    return files;
}

static const std::shared_ptr<Reading>& fileFor(const std::string& path) {
    // Adding entries leaves references to the others valid. `build` relies on this: while it walks
    // one file's plan, `Layout::timeline` may add another file.
    auto& known = files()[path];
    if (!known) known = std::make_shared<Reading>(path, chinese);
    return known;
}

/// One after the other: the other threads go on drawing.
static void readAll(std::vector<std::shared_ptr<Reading>> files) {
    if (files.empty()) return;
    // Each job reads one file from the back of the list and hands the rest to a new job: of A, B,
    // C it is C that comes first.
    Workers::run(
        [files = std::move(files)]() mutable {
            files.back()->file();
            files.pop_back();
            readAll(std::move(files));
        },
        true);
}

// --- building ---

static void dress(ImageView* view, const NodePlan& plan) {
    if (!plan.picture.empty()) view->setPicture(plan.picture);
    if (plan.nine) view->setNine(plan.nine->x, plan.nine->y, plan.nine->width, plan.nine->height);
    if (plan.flipX || plan.flipY) view->setFlip(plan.flipX, plan.flipY);
    // What the code shows here later keeps its proportions, unless the layout itself stretches its picture.
    const Size own = view->frame() ? view->frame()->size() : Size{1, 1};
    // Without a size in the plan the picture's own holds, and then nothing counts as stretched.
    const Size size = plan.size.value_or(own);
    // Compares the proportions without dividing, with a tenth of the picture's area as tolerance.
    // A picture of 100×50 shown at 200×110 differs by |10000 - 11000| = 1000, more than the 500
    // allowed, so it is stretched; at 200×102 the difference is 200 and it is not.
    const bool stretched = std::abs(size.width * own.height - size.height * own.width) > own.width * own.height * 0.1f;
    view->setKeepShape(plan.keepShape || (!plan.picture.empty() && !plan.nine && !stretched));
    if (plan.size || view->frame()) view->setSize(size);
}

template <class T>
static T* makePanel(T* panel, const NodePlan& plan) {
    // Sets what panels and scrolling views have in common, and hands the same pointer back in its
    // own type.
    if (!plan.picture.empty()) panel->setPicture(plan.picture);
    if (plan.nine) panel->setNine(plan.nine->x, plan.nine->y, plan.nine->width, plan.nine->height);
    if (plan.fill) panel->setFill(*plan.fill, plan.fillOpacity);
    if (plan.clip) panel->setClip(*plan.clip);
    return panel;
}

static Node* makeScroll(ScrollView* view, const NodePlan& plan) {
    makePanel(view, plan);
    view->setDirection(plan.bothWays     ? ScrollView::Direction::both
                       : plan.horizontal ? ScrollView::Direction::horizontal
                                         : ScrollView::Direction::vertical);
    // Both sizes are set before `toTop`, and before `build` places children by the middle of the
    // inner size.
    view->setSize(plan.size.value_or(Size{}));
    view->setInnerSize(plan.inner.value_or(Size{}));
    view->setBounce(plan.bounce);
    view->setScrollBar(plan.scrollBar);
    view->toTop();
    return view;
}

// Makes the node and sets what its kind alone has; name, place, looks and touch are left to
// `build`.
static Node* makeNode(const NodePlan& plan) {
    switch (plan.kind) {
        case NodePlan::panel: {
            Panel* panel = makePanel(make<Panel>(), plan);
            if (plan.size) panel->setSize(*plan.size);
            return panel;
        }
        case NodePlan::image: {
            auto* view = make<ImageView>();
            dress(view, plan);
            return view;
        }
        case NodePlan::button: {
            auto* button = make<Button>();
            if (!plan.pressed.empty() || !plan.disabledPicture.empty())
                button->setPictures(plan.picture, plan.pressed, plan.disabledPicture);
            dress(button, plan);
            if (!plan.label.empty() || plan.style.outline > 0) {  // the game may write it later
                Text* title = button->title();
                title->setFontSize(plan.style.size);
                if (plan.style.outline > 0) title->setOutline(plan.style.outlineColor, plan.style.outline);
                title->setColor(plan.titleColor);
                title->setText(plan.label);
                button->setTitleAt(plan.titleAt);
            }
            return button;
        }
        case NodePlan::text: {
            Text* text = Text::create(plan.label, plan.style);
            if (plan.size) text->setArea(*plan.size);
            if (plan.fit > 0) text->setFit(plan.fit);
            text->setVertical(plan.vertical);
            return text;
        }
        case NodePlan::scroll: return makeScroll(ScrollView::create(), plan);
        case NodePlan::list: {
            ListView* list = ListView::create();
            list->setGap(plan.gap);
            return makeScroll(list, plan);
        }
        case NodePlan::field: {
            TextField* field = TextField::create(plan.label, plan.style.size);
            field->setMaxLength(plan.max);
            field->setPassword(plan.password);
            if (plan.size) field->setSize(*plan.size);
            return field;
        }
        case NodePlan::bar: {
            auto* bar = make<LoadingBar>();
            dress(bar, plan);
            bar->setPercent(plan.percent);
            bar->setFromRight(plan.fromRight);
            return bar;
        }
        case NodePlan::digits: return DigitLabel::create(plan.picture, plan.label, plan.count, plan.firstDigit);
        case NodePlan::particles: {
            // Without a picture, or when the particles cannot be made, a plain node takes the
            // place, so that `build` and the children have something to work on.
            Node* particles = plan.picture.empty() ? nullptr : Particles::create(plan.picture);
            return particles ? particles : Node::create();
        }
        case NodePlan::layer: {
            // The alpha comes from `fillOpacity`, not from the colour; with no fill it is 0, and
            // the black layer does not show.
            Color fill = plan.fill.value_or(Color::black());
            fill.a = static_cast<uint8_t>(plan.fill ? plan.fillOpacity : 0);
            return plan.size ? ColorLayer::create(fill, *plan.size) : ColorLayer::create(fill);
        }
        default: {
            Node* node = Node::create();
            if (plan.size) node->setSize(*plan.size);
            return node;
        }
    }
}

// Goes from the outside in: a node has its size before its children are built, since they may be
// placed from its middle.
static Node* build(const NodePlan& plan, const Node* parent) {
    Node* node = makeNode(plan);
    node->setName(plan.name);
    node->setTag(plan.tag);
    if (plan.anchor) node->setAnchor(*plan.anchor);
    Vec2 at = plan.at;
    // In a parent of 400×300, a place of (10, -20) from the middle becomes (210, 130). A scrolling
    // view counts with its content's size, not with the visible part.
    if (plan.fromMiddle && parent) {
        const auto* scroll = dynamic_cast<const ScrollView*>(parent);
        const Size size = scroll ? scroll->innerSize() : parent->size();
        at += Vec2{size.width / 2, size.height / 2};
    }
    node->setPosition(at);
    if (plan.scale != Vec2{1, 1}) node->setScale(plan.scale.x, plan.scale.y);
    if (plan.rotation != 0) node->setRotation(plan.rotation);
    if (plan.z != 0) node->setZ(plan.z);
    if (plan.opacity != 255) node->setOpacity(plan.opacity);
    if (plan.cascade) node->setCascadeOpacity(true);
    if (plan.hidden) node->setVisible(false);
    if (plan.color) node->setColor(*plan.color);
    // Kinds are tested as bits. Whatever is not in this mask is cast to `Widget` unchecked, so a
    // new kind that makes a plain node has to be added here.
    constexpr unsigned plain = NodePlan::node | NodePlan::particles | NodePlan::layer;
    if (!(plan.kind & plain)) {
        auto* widget = static_cast<Widget*>(node);
        if (plan.touch) widget->setTouchEnabled(*plan.touch);
        if (!plan.swallow) widget->setSwallow(false);
        if (plan.disabled) widget->setEnabled(false);
    }
    for (const NodePlan& child : plan.children) node->addChild(build(child, node));
    if (!plan.playRange.empty()) {
        // `playFile` names the layout whose timeline is used; the range loops from the moment the
        // node is built.
        Timeline* timeline = Layout::timeline(plan.playFile);
        node->run(timeline);
        timeline->play(plan.playRange, true);
    }
    return node;
}

// --- the public calls ---

void Layout::setLanguage(const std::string& language) {
    // Every other word than "cn" means English. Setting the same language again keeps the files
    // that were read; trees already built do not change.
    const bool toChinese = language == "cn";
    if (toChinese == chinese) return;
    chinese = toChinese;
    forget();
}

void Layout::readAhead(const std::string& list) {
    std::vector<std::shared_ptr<Reading>> files;
    std::istringstream names(Files::readText(list));
    // The table is filled here, on the caller's thread, and the worker gets the entries alone. A
    // layout already read costs nothing more, as its `Reading` is the same one.
    for (std::string name; names >> name;) files.push_back(fileFor(name));
    readAll(std::move(files));
}

Node* Layout::load(const std::string& path) {
    Node* root = build(fileFor(path)->file().root, nullptr);
    // A name given in the layout goes before the path. It is settled before `loaded` is called, so
    // the listener sees the final one.
    if (root->name().empty()) root->setName(path);
    if (loaded) loaded(path, root);
    return root;
}

void Layout::onLoad(std::function<void(const std::string&, Node*)> call) { loaded = std::move(call); }

Timeline* Layout::timeline(const std::string& path) {
    auto* timeline = new Timeline(fileFor(path)->file().timeline);
    // The caller has to run or keep it before the pool lets go of it.
    timeline->autorelease();
    return timeline;
}

Node* Layout::loadPlaying(const std::string& path, const std::string& range, bool loop) {
    Node* root = load(path);
    Timeline* timeline = Layout::timeline(path);
    root->run(timeline);
    timeline->play(range, loop);
    return root;
}

// Takes the same way to the common layout as `load` does, without reading the file.
bool Layout::exists(const std::string& path) { return !fileOf(path).empty(); }

std::vector<std::string> Layout::check(const std::string& path) {
    const std::string file = fileOf(path);
    if (file.empty()) return {path + ": there is no such layout"};
    std::vector<std::string> complaints, inChinese;
    // Reads past the table, so that a check sees the file as it is now and leaves nothing behind.
    // What is wrong in both languages is listed once.
    LayoutFile::read(file, false, complaints);
    LayoutFile::read(file, true, inChinese);
    for (std::string& complaint : inChinese)
        if (std::find(complaints.begin(), complaints.end(), complaint) == complaints.end())
            complaints.push_back(std::move(complaint));
    return complaints;
}

// References that came from `fileFor` end here, so this must not be called in the middle of
// `build`. A running `readAhead` finishes on entries that the table no longer knows.
void Layout::forget() { files().clear(); }

}  // namespace eng
