/*
 * Measures and draws the pictures, texts, buttons, panels, bars, digits and typing fields of a
 * layout. Setters bring the size up to date at once and `draw` works from what they left, so a
 * size can be read before anything is drawn. Buttons and typing fields keep their text as a named
 * child and look it up at each change, so a copy finds its own child without a pointer to mend.
 * `makeSame` copies a widget's own looks and leaves children and handlers out. At most one typing
 * field is open; `open`, `close` and the destructor keep the shared pointer and the Director in
 * step.
 */
#include "ui/Widgets.h"

#include <algorithm>
#include <cmath>

#include "draw/Renderer.h"
#include "scene/Director.h"

namespace eng {

// A panel that was given neither fill nor picture draws nothing of its own.
Widget* Widget::create() { return make<Panel>(); }

// --- pictures ---

ImageView* ImageView::create(const std::string& picture) {
    auto* view = make<ImageView>();
    view->setPicture(picture);
    return view;
}

bool ImageView::init() {
    setAnchor({0.5f, 0.5f});
    return true;
}

void ImageView::setPicture(const std::string& picture) {
    setFrame(picture.empty() ? nullptr : SpriteFrame::get(picture));
}

// Without a frame the size stays as it was, so taking a picture away does not collapse the widget.
void ImageView::setFrame(SpriteFrame* frame) {
    frame_ = frame;
    if (ownSize_ && frame) setOwnSize(true);
}

// The flag is set last because `setSize` clears it. After `setSize({100, 100})` a picture of 50 x
// 40 is stretched to 100 x 100; `setOwnSize(true)` makes the widget 50 x 40 and lets later
// pictures resize it again.
void ImageView::setOwnSize(bool on) {
    if (on && frame_) setSize(frame_->size());
    ownSize_ = on;
}

void ImageView::setSize(Size size) {
    ownSize_ = false;
    Node::setSize(size);
}

// In the order left, bottom, right, top. Four zeros switch the nine-part drawing off, see
// `hasNine`.
void ImageView::setNine(float left, float bottom, float right, float top) {
    nine_[0] = left, nine_[1] = bottom, nine_[2] = right, nine_[3] = top;
}

void ImageView::draw(Renderer& renderer) {
    if (frame_) drawPicture(renderer, *frame_);
}

// Nine parts win over the kept shape and the flips, which are then ignored. The frame need not be
// `frame_`: a button passes its pressed or disabled one, and it fills the same box.
void ImageView::drawPicture(Renderer& renderer, const SpriteFrame& frame) const {
    Rect box{{}, size()};
    if (hasNine()) return renderer.nine(frame, nine_, box, color());
    const Size own = frame.size();
    if (keepShape_ && own.width > 0 && own.height > 0) {
        // The smaller ratio makes both sides fit. A picture of 200 x 100 in a box of 100 x 100
        // gets min(0.5, 1) = 0.5, so it is 100 x 50 and starts at y 25. The test above keeps an
        // empty picture from dividing by zero.
        const float scale = std::min(box.width / own.width, box.height / own.height);
        const Size fitting{own.width * scale, own.height * scale};
        box = {(box.width - fitting.width) / 2, (box.height - fitting.height) / 2, fitting.width, fitting.height};
    }
    renderer.picture(frame, box, color(), flipX_, flipY_);
}

void ImageView::copyPicture(const ImageView& from) {
    frame_ = from.frame_;
    std::copy(std::begin(from.nine_), std::end(from.nine_), nine_);
    setSize(from.size());
    // Has to come after `setSize`, which has just set it to false.
    ownSize_ = from.ownSize_;
    keepShape_ = from.keepShape_;
    flipX_ = from.flipX_;
    flipY_ = from.flipY_;
}

Widget* ImageView::makeSame() const {
    auto* copy = make<ImageView>();
    copy->copyPicture(*this);
    return copy;
}

// --- texts ---

Text* Text::create(const std::string& text, float fontSize) {
    TextStyle style;
    style.size = fontSize;
    return create(text, style);
}

// Fills the fields directly, so that the text is measured once and not for each setter.
Text* Text::create(const std::string& text, const TextStyle& style) {
    auto* made = make<Text>();
    made->text_ = text;
    made->style_ = style;
    made->changed();
    return made;
}

bool Text::init() {
    setAnchor({0.5f, 0.5f});
    return true;
}

void Text::setText(const std::string& text) {
    if (text == text_) return;
    text_ = text;
    changed();
}

void Text::setFontSize(float size) {
    style_.size = size;
    changed();
}

void Text::setOutline(Color color, float width) {
    style_.outlineColor = color;
    style_.outline = width;
    changed();
}

void Text::setArea(Size area) {
    area_ = area;
    changed();
}

// An unchanged width returns early, since buttons and typing fields set it again each time they
// place their text.
void Text::setFit(float width) {
    if (width == fit_) return;
    fit_ = width;
    changed();
}

// Works out the shown letters and the size anew from the wanted style, never from the last result,
// so letters that had shrunk grow back when the text gets shorter. An area with a width comes
// first; the fit counts only without one.
void Text::changed() {
    shown_ = style_;
    shown_.wrap = area_.width;
    Size size = Fonts::measure(text_, shown_);
    if (area_.width > 0) {
        const auto tooMuch = [&] {
            return size.width > area_.width || (area_.height > 0 && size.height > area_.height);
        };
        // Shrinks in steps of 4% of the wanted size, at least 0.5, until the lines fit or half the
        // size is reached. The last step may go just below half: 24 goes down by 0.96 and ends at
        // 11.52 at the latest. What is still too much then is left so.
        while (tooMuch() && shown_.size > style_.size * 0.5f) {
            shown_.size -= std::max(0.5f, style_.size * 0.04f);
            size = Fonts::measure(text_, shown_);
        }
        shown_.wrap = Fonts::evenWrap(text_, shown_);
    } else if (fit_ > 0 && size.width > fit_) {
        // One line is about as wide as its letters are large, so a single division will do: 200
        // wide at size 24 with a fit of 150 gives 18. The size is measured again because it need
        // not scale exactly.
        shown_.size = style_.size * fit_ / size.width;
        size = Fonts::measure(text_, shown_);
    }
    height_ = size.height;
    setSize({area_.width > 0 ? area_.width : size.width, area_.height > 0 ? area_.height : size.height});
}

void Text::draw(Renderer& renderer) {
    if (text_.empty()) return;
    Rect box{{}, size()};
    // y goes up from the lower edge. In an area 100 high with lines of 60, top moves the box to y
    // 40 and bottom leaves it at 0; both make it 60 high. Middle hands over the whole area.
    if (vertical_ == Vertical::top) box.y = box.height - height_;
    if (vertical_ != Vertical::middle) box.height = height_;
    renderer.text(text_, shown_, box, color());
}

// Takes the fitted style and the line height along, so the copy has its letters without measuring
// again.
Widget* Text::makeSame() const {
    auto* copy = make<Text>();
    copy->text_ = text_;
    copy->style_ = style_;
    copy->shown_ = shown_;
    copy->area_ = area_;
    copy->fit_ = fit_;
    copy->height_ = height_;
    copy->vertical_ = vertical_;
    return copy;
}

// --- buttons ---

// The title is found by its name, so that whoever empties the button or copies it needs not know of it.
constexpr const char* titleName = "title";

Button* Button::create(const std::string& picture) {
    auto* button = make<Button>();
    button->setPicture(picture);
    return button;
}

bool Button::init() {
    setTouchEnabled(true);
    return ImageView::init();
}

// An empty name leaves no frame: pressed then shows the normal picture, and disabled the normal
// one in grey. The size follows the normal picture alone.
void Button::setPictures(const std::string& normal, const std::string& pressed, const std::string& disabled) {
    const auto frame = [](const std::string& name) { return name.empty() ? nullptr : SpriteFrame::get(name); };
    setPicture(normal);
    pressedFrame_ = frame(pressed);
    disabledFrame_ = frame(disabled);
}

Text* Button::title() {
    if (auto* title = dynamic_cast<Text*>(maybeChild(titleName))) return title;
    Text* title = Text::create("", 26);
    title->setName(titleName);
    addChild(title);
    placeTitle();
    return title;
}

void Button::setTitleAt(Vec2 fromMiddle) {
    titleAt_ = fromMiddle;
    placeTitle();
}

// Also reached when a new picture brings its own size, so the title stays in place and in width
// then too.
void Button::setSize(Size size) {
    ImageView::setSize(size);
    placeTitle();
}

// Does nothing before a title exists, which lets `setSize` run on a new or emptied button. The fit
// leaves 6% free at either side: a button 200 wide allows a title of 176.
void Button::placeTitle() {
    auto* title = dynamic_cast<Text*>(maybeChild(titleName));
    if (!title) return;
    title->setPosition(Vec2{size().width / 2, size().height / 2} + titleAt_);
    title->setFit(size().width * 0.88f);
}

void Button::draw(Renderer& renderer) {
    // Disabled goes before pressed, so a button that is switched off under the finger shows it at
    // once.
    const SpriteFrame* frame = !enabled() && disabledFrame_ ? disabledFrame_
                               : pressed_ && pressedFrame_  ? pressedFrame_
                                                            : frame_;
    if (!enabled() && !disabledFrame_) renderer.setGrey(true);
    if (frame) drawPicture(renderer, *frame);
}

// The title is not copied here, being a child. `copyPicture` calls the button's own `setSize`,
// which finds no title yet.
Widget* Button::makeSame() const {
    auto* copy = make<Button>();
    copy->copyPicture(*this);
    copy->pressedFrame_ = pressedFrame_;
    copy->disabledFrame_ = disabledFrame_;
    copy->titleAt_ = titleAt_;
    return copy;
}

// --- panels ---

Panel* Panel::create(Size size) {
    auto* panel = make<Panel>();
    panel->setSize(size);
    return panel;
}

// Leaves out `ImageView::init` on purpose of the anchor: that one would move it to the middle.
bool Panel::init() { return true; }

void Panel::setFill(Color color, int opacity) {
    fill_ = color;
    fillOpacity_ = opacity;
}

// The fill lies under the picture. Its opacity is cut to 255 before it becomes a byte, as 256
// would wrap to 0 and vanish.
void Panel::draw(Renderer& renderer) {
    if (fillOpacity_ > 0)
        renderer.fill({{}, size()}, {fill_.r, fill_.g, fill_.b, static_cast<uint8_t>(std::min(fillOpacity_, 255))});
    ImageView::draw(renderer);
}

void Panel::visit(Renderer& renderer) {
    if (!clip_ || !visible()) return ImageView::visit(renderer);
    renderer.enter(*this);
    // The clip is given in the panel's own coordinates, hence between `enter` and `leave`. It
    // stays on through the whole visit and must come off again afterwards, or it would cut
    // whatever is drawn next.
    renderer.pushClip({{}, size()});
    renderer.leave();
    ImageView::visit(renderer);
    renderer.popClip();
}

void Panel::copyPanel(const Panel& from) {
    copyPicture(from);
    fill_ = from.fill_;
    fillOpacity_ = from.fillOpacity_;
    clip_ = from.clip_;
}

Widget* Panel::makeSame() const {
    auto* copy = make<Panel>();
    copy->copyPanel(*this);
    return copy;
}

// --- bars and numbers ---

LoadingBar* LoadingBar::create(const std::string& picture) {
    auto* bar = make<LoadingBar>();
    bar->setPicture(picture);
    return bar;
}

void LoadingBar::setPercent(float percent) {
    // Infinity becomes 0 too, not 100. The test is needed because `clamp` lets a NaN through.
    percent_ = std::isfinite(percent) ? std::clamp(percent, 0.f, 100.f) : 0;  // 0 of 0 is nothing
}

void LoadingBar::draw(Renderer& renderer) {
    if (!frame_ || percent_ <= 0) return;
    if (percent_ >= 100) return ImageView::draw(renderer);
    const float share = percent_ / 100, width = size().width * share;
    // At 25 percent a bar 200 wide shows 50 of it, from x 0 or, from the right, from x 150.
    const Rect shown{fromRight_ ? size().width - width : 0, 0, width, size().height};
    // With nine parts the whole bar is drawn and clipped, so its borders keep their width at any
    // percentage.
    if (hasNine()) {
        renderer.pushClip(shown);
        ImageView::draw(renderer);
        renderer.popClip();
        return;
    }
    Rect part = frame_->part();
    // The picture is cut, not squeezed: of a part 80 wide, 25 percent from the right skips 60 and
    // shows the last 20.
    if (fromRight_) part.x += part.width * (1 - share);
    part.width *= share;
    // The cut frame is kept between draws and made anew only when the picture or the share has
    // changed.
    if (!part_ || part_->texture() != frame_->texture() || part_->part() != part)
        part_ = SpriteFrame::create(frame_->texture(), part);
    renderer.picture(*part_, shown, color());
}

Widget* LoadingBar::makeSame() const {
    auto* copy = make<LoadingBar>();
    copy->copyPicture(*this);
    copy->percent_ = percent_;
    copy->fromRight_ = fromRight_;
    return copy;
}

DigitLabel* DigitLabel::create(const std::string& picture, const std::string& text, int characters, char first) {
    auto* label = make<DigitLabel>();
    label->first_ = first;
    if (!picture.empty() && characters > 0) {
        const SpriteFrame* strip = SpriteFrame::get(picture);
        // Cuts the strip into equal pieces from the left, the first one standing for `first`: 200
        // wide with 10 characters makes them 20 each.
        Rect part = strip->part();
        part.width /= static_cast<float>(characters);
        for (int i = 0; i < characters; ++i, part.x += part.width)
            label->characters_.emplace_back(SpriteFrame::create(strip->texture(), part));
    }
    // Comes after the cutting, since the size is taken from the first piece.
    label->setText(text);
    return label;
}

bool DigitLabel::init() {
    setAnchor({0.5f, 0.5f});
    return true;
}

void DigitLabel::setText(const std::string& text) {
    text_ = text;
    const Size one = characters_.empty() ? Size{} : characters_[0]->size();
    setSize({one.width * static_cast<float>(text.size()), one.height});
}

void DigitLabel::draw(Renderer& renderer) {
    Rect to{{}, characters_.empty() ? Size{} : characters_[0]->size()};
    for (char letter : text_) {
        // A letter before `first_` wraps to a high number and fails the test like one behind the
        // strip: a space with '0' first gives 32 - 48 = -16, as a byte 240. It draws nothing but
        // still takes its place.
        const size_t place = static_cast<unsigned char>(letter - first_);
        if (place < characters_.size()) renderer.picture(*characters_[place], to, color());
        to.x += to.width;
    }
}

Widget* DigitLabel::makeSame() const {
    auto* copy = make<DigitLabel>();
    copy->text_ = text_;
    copy->characters_ = characters_;
    copy->first_ = first_;
    return copy;
}

// --- typing ---

static TextField* openField = nullptr;

// Counts UTF-8 characters by skipping the bytes that continue one: "né" has 3 bytes and counts 2.
static int countLetters(const std::string& text) {
    return static_cast<int>(std::count_if(text.begin(), text.end(), [](char c) { return (c & 0xC0) != 0x80; }));
}

TextField* TextField::create(const std::string& placeholder, float fontSize) {
    auto* field = make<TextField>();
    field->label()->setFontSize(fontSize);
    field->setPlaceholder(placeholder);
    return field;
}

bool TextField::init() {
    setAnchor({0.5f, 0.5f});
    setTouchEnabled(true);
    return true;
}

// The Director's call holds a pointer to this field and must go with it. No `closed` is told.
TextField::~TextField() {
    if (openField != this) return;
    openField = nullptr;
    Director::setTyping(nullptr);
}

Text* TextField::label() {
    constexpr const char* name = "label";
    if (auto* label = dynamic_cast<Text*>(maybeChild(name))) return label;
    Text* label = Text::create();
    label->setName(name);
    addChild(label);
    return label;
}

// Not held to the maximum length, which only typing obeys, and no event is told.
void TextField::setText(const std::string& text) {
    text_ = text;
    changed();
}

void TextField::setPlaceholder(const std::string& text) {
    placeholder_ = text;
    changed();
}

void TextField::setPassword(bool on) {
    password_ = on;
    changed();
}

void TextField::setColor(Color color) {
    Node::setColor(color);
    changed();
}

void TextField::setSize(Size size) {
    Node::setSize(size);
    changed();
}

void TextField::changed() {
    Text* label = this->label();
    label->setFit(size().width);
    // A password shows one star for each character, not for each byte; the placeholder stays
    // readable.
    label->setText(text_.empty() ? placeholder_ : password_ ? std::string(countLetters(text_), '*') : text_);
    label->setColor(color());
    label->setOpacity(text_.empty() ? 185 : 255);
    label->setPosition(size().width / 2, size().height / 2);
}

TextField* TextField::opened() { return openField; }

// Runs a copy, so a handler may call `onEvent` without destroying the function it is running in.
void TextField::tell(Event event) {
    const auto call = event_;
    if (call) call(event);
}

void TextField::open() {
    if (openField == this) return;
    // The other field tells `closed` before this one tells `opened`, and its listener is gone by
    // then.
    if (openField) openField->close();
    openField = this;
    Director::setTyping([this](const std::string& letters) { type(letters); });
    // A finger that goes down beside it closes it, and is nobody's business otherwise.
    TouchListener beside;
    beside.began = [this](const Touch& touch) {
        if (!hit(touch.point)) close();
        return false;
    };
    listenTouches(std::move(beside));
    tell(Event::opened);
}

// Everything is undone before the event is told, so a handler finds no open field, and calling
// `close` again does nothing.
void TextField::close() {
    if (openField != this) return;
    openField = nullptr;
    Director::setTyping(nullptr);
    ignoreTouches();
    tell(Event::closed);
}

// Takes one UTF-8 character at a time, each with its own event. A line break closes the field and
// drops whatever follows it.
void TextField::type(const std::string& letters) {
    for (size_t i = 0; i < letters.size();) {
        size_t next = i + 1;
        while (next < letters.size() && (letters[next] & 0xC0) == 0x80) ++next;
        const char first = letters[i];
        if (first == '\n' || first == '\r') return close();
        if (first == '\b') {
            // Continuing bytes go first, then the byte that leads them, so one "\b" never leaves
            // half a character. On an empty text it does nothing.
            if (!text_.empty()) {
                while (text_.size() > 1 && (text_.back() & 0xC0) == 0x80) text_.pop_back();
                text_.pop_back();
                changed();
                tell(Event::deleted);
            }
        } else if (max_ <= 0 || countLetters(text_) < max_) {
            text_.append(letters, i, next - i);
            changed();
            tell(Event::inserted);
        }
        i = next;
    }
}

void TextField::onTouchEvent(TouchPhase phase, const Touch& touch) {
    // Opens before the base class gets the event, which then already finds the field open.
    if (phase == TouchPhase::ended) open();
    Widget::onTouchEvent(phase, touch);
}

void TextField::draw(Renderer& renderer) {
    // The cursor blinks: 30 frames shown, 30 hidden.
    if (openField != this || Director::frameCount() / 30 % 2) return;
    const Text* text = label();
    // The text is centred, so it ends half its width right of the middle: 80 wide in a field of
    // 200 puts the cursor at 100 + 40 + 2 = 142. Over a placeholder it stands in the middle.
    const float end = size().width / 2 + (text_.empty() ? 0 : text->size().width / 2 + 2);
    renderer.fill({end, size().height / 2 - text->fontSize() * 0.6f, 2, text->fontSize() * 1.2f}, color());
}

// Sets the fields directly, because the setters would run `changed` and make a label in the copy.
// The event handler is left out, as `clone` promises.
Widget* TextField::makeSame() const {
    auto* copy = make<TextField>();
    copy->text_ = text_;
    copy->placeholder_ = placeholder_;
    copy->max_ = max_;
    copy->password_ = password_;
    return copy;
}

}  // namespace eng
