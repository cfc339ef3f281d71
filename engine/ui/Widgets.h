#pragma once
// The widgets that layouts are made of. Buttons, images and texts have their anchor at the middle, panels at their
// lower-left corner. Buttons take touches from the start, the others when they are told to.
#include <string>
#include <vector>

#include "draw/Fonts.h"
#include "draw/Texture.h"
#include "ui/Widget.h"

namespace eng {

/// A picture from a file or a sheet. Once it was given a size, by its layout or by `setSize`, later pictures keep that
/// size, unless it shows pictures in their own.
class ImageView : public Widget {
  public:
    static ImageView* create(const std::string& picture = "");
    bool init() override;
    void setPicture(const std::string& picture);
    void setFrame(SpriteFrame* frame) override;
    SpriteFrame* frame() const { return frame_; }
    /// Holds for later pictures too; the size is right at once.
    void setOwnSize(bool on);
    void setSize(Size size) override;
    /// Shows a picture of other proportions as large as fits into the size, undistorted.
    void setKeepShape(bool on) { keepShape_ = on; }
    void setNine(float left, float bottom, float right, float top);
    void setFlip(bool x, bool y) { flipX_ = x, flipY_ = y; }
    void draw(Renderer& renderer) override;

  protected:
    Widget* makeSame() const override;
    void copyPicture(const ImageView& from);  ///< for `makeSame`
    void drawPicture(Renderer& renderer, const SpriteFrame& frame) const;
    bool hasNine() const { return nine_[0] > 0 || nine_[1] > 0 || nine_[2] > 0 || nine_[3] > 0; }
    Hold<SpriteFrame> frame_;

  private:
    float nine_[4] = {};
    bool ownSize_ = true, keepShape_ = false, flipX_ = false, flipY_ = false;
};

/// Grows with its string, or wraps inside an area. Its size is right in the next line, also where nothing is drawn.
class Text : public Widget {
  public:
    enum class Vertical { top, middle, bottom };
    static Text* create(const std::string& text = "", float fontSize = 24);
    static Text* create(const std::string& text, const TextStyle& style);
    bool init() override;
    void setText(const std::string& text);
    void setText(int number) { setText(std::to_string(number)); }
    const std::string& text() const { return text_; }
    void setFontSize(float size);
    float fontSize() const { return style_.size; }
    float letters() const { return shown_.size; }  ///< as they are shown, smaller where they had to fit
    void setOutline(Color color, float width);
    /// Wraps inside it, with smaller letters when it is too much; height 0 is as high as the lines; {0, 0} grows again.
    void setArea(Size area);
    /// One line never gets wider than this: its letters shrink. 0 for no limit.
    void setFit(float width);
    void setVertical(Vertical vertical) { vertical_ = vertical; }
    void draw(Renderer& renderer) override;

  protected:
    Widget* makeSame() const override;

  private:
    void changed();
    std::string text_;
    TextStyle style_, shown_;  // as wanted, and with the letters that fit
    Size area_;
    float fit_ = 0, height_ = 0;
    Vertical vertical_ = Vertical::middle;
};

/// Without a picture for it, a button that is not enabled turns grey.
class Button : public ImageView {
  public:
    static Button* create(const std::string& picture = "");
    bool init() override;
    void setPictures(const std::string& normal, const std::string& pressed = "", const std::string& disabled = "");
    /// Its title, made when it is first asked for: a child at the button's middle, never wider than the button.
    Text* title();
    void setTitle(const std::string& text) { title()->setText(text); }
    void setTitleAt(Vec2 fromMiddle);
    void setSize(Size size) override;
    void draw(Renderer& renderer) override;

  protected:
    Widget* makeSame() const override;

  private:
    void placeTitle();
    Hold<SpriteFrame> pressedFrame_, disabledFrame_;
    Vec2 titleAt_;
};

/// A touch area with or without a colour or picture, that can clip what it holds.
class Panel : public ImageView {
  public:
    static Panel* create(Size size = {});
    bool init() override;
    void setFill(Color color, int opacity);  ///< a value of its own: does not fade the children
    void setClip(bool on) { clip_ = on; }    ///< for drawing and for touches
    bool clips(Vec2 inWorld) const override { return clip_ && !hit(inWorld); }
    void draw(Renderer& renderer) override;
    void visit(Renderer& renderer) override;

  protected:
    Widget* makeSame() const override;
    void copyPanel(const Panel& from);

  private:
    Color fill_;
    int fillOpacity_ = 0;
    bool clip_ = false;
};

class LoadingBar : public ImageView {
  public:
    static LoadingBar* create(const std::string& picture = "");
    void setPercent(float percent);  ///< 0 to 100, with fractions
    float percent() const { return percent_; }
    void setFromRight(bool on) { fromRight_ = on; }
    void draw(Renderer& renderer) override;

  protected:
    Widget* makeSame() const override;

  private:
    float percent_ = 100;
    bool fromRight_ = false;
    Hold<SpriteFrame> part_;  // what shows of the picture
};

/// Numbers from a strip of equal characters.
class DigitLabel : public Widget {
  public:
    static DigitLabel* create(const std::string& picture = "", const std::string& text = "", int characters = 10,
                              char first = '0');
    bool init() override;
    void setText(const std::string& text);
    void setText(int number) { setText(std::to_string(number)); }
    const std::string& text() const { return text_; }
    void draw(Renderer& renderer) override;

  protected:
    Widget* makeSame() const override;

  private:
    std::string text_;
    std::vector<Hold<SpriteFrame>> characters_;
    char first_ = '0';
};

/// One line that the player types. A tap opens it, a tap beside it closes it; the host brings the letters
/// (`Director::type`).
class TextField : public Widget {
  public:
    enum class Event { opened, closed, inserted, deleted };
    static TextField* create(const std::string& placeholder = "", float fontSize = 24);
    bool init() override;
    void setText(const std::string& text);
    const std::string& text() const { return text_; }
    void setPlaceholder(const std::string& text);
    void setColor(Color color) override;
    void setSize(Size size) override;
    void setMaxLength(int characters) { max_ = characters; }
    void setPassword(bool on);
    void open();
    void close();
    void onEvent(std::function<void(Event)> call) { event_ = std::move(call); }
    void onTouchEvent(TouchPhase phase, const Touch& touch) override;
    void draw(Renderer& renderer) override;
    void onExit() override { close(); }
    /// The open field, or null; hosts show their keyboard for it.
    static TextField* opened();
    void type(const std::string& letters);  ///< "\b" deletes one, "\n" closes

  protected:
    ~TextField() override;
    Widget* makeSame() const override;

  private:
    void changed();
    Text* label();
    void tell(Event event);
    std::string text_, placeholder_;
    int max_ = 0;
    bool password_ = false;
    std::function<void(Event)> event_;
};

}  // namespace eng
