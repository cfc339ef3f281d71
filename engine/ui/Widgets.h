#pragma once
// The widgets that layouts are made of. Buttons, images and texts have their anchor at the middle, panels at their
// lower-left corner.
#include <string>

#include "draw/Fonts.h"
#include "draw/Texture.h"
#include "ui/Widget.h"

namespace eng {

/// A picture from a file or a sheet. Loading another one keeps the size that the layout gave, unless it shows pictures
/// in their own size.
class ImageView : public Widget {
  public:
    static ImageView* create(const std::string& picture = "");
    using Node::init;
    bool init(const std::string& picture);
    void setPicture(const std::string& picture);
    void setFrame(SpriteFrame* frame);
    SpriteFrame* frame() const { return frame_; }
    /// Holds for later pictures too; the size is right at once.
    void setOwnSize(bool on);
    void setNine(float left, float bottom, float right, float top);
    void setFlip(bool x, bool y) { flipX_ = x, flipY_ = y; }
    void draw(Renderer& renderer) override;

  protected:
    Widget* makeSame() const override;
    Hold<SpriteFrame> frame_;
    float nine_[4] = {};
    bool ownSize_ = false, flipX_ = false, flipY_ = false;
};

/// Grows with its string, or wraps inside an area. Its size is right in the next line, also where nothing is drawn.
class Text : public Widget {
  public:
    static Text* create(const std::string& text = "", float fontSize = 24);
    using Node::init;
    bool init(const std::string& text, float fontSize);
    void setText(const std::string& text);
    void setText(int number) { setText(std::to_string(number)); }
    const std::string& text() const { return text_; }
    void setFontSize(float size);
    float fontSize() const { return style_.size; }
    void setOutline(Color color, float width);
    void setArea(Size area);  ///< wraps inside; {0, 0} grows again
    void setAlign(TextStyle::Align align);
    void setColor(Color color) override;
    void draw(Renderer& renderer) override;

  protected:
    Widget* makeSame() const override;

  private:
    void changed();
    std::string text_;
    TextStyle style_;
    Size area_;
    Hold<Texture> texture_;
};

class Button : public ImageView {
  public:
    static Button* create(const std::string& picture = "");
    void setPictures(const std::string& normal, const std::string& pressed = "", const std::string& disabled = "");
    /// Its title, made when it is first asked for.
    Text* title();
    void setTitle(const std::string& text) { title()->setText(text); }
    void draw(Renderer& renderer) override;

  protected:
    Widget* makeSame() const override;

  private:
    Hold<SpriteFrame> pressedFrame_, disabledFrame_;
    Text* title_ = nullptr;
};

/// A touch area with or without a colour or picture, that can clip what it holds.
class Panel : public ImageView {
  public:
    static Panel* create(Size size = {});
    using Node::init;
    bool init(Size size);
    void setFill(Color color, int opacity);  ///< a value of its own: does not fade the children
    void setFillOpacity(int opacity);
    void setClip(bool on) { clip_ = on; }
    void draw(Renderer& renderer) override;
    void visit(Renderer& renderer) override;

  protected:
    Widget* makeSame() const override;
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
};

/// Numbers from a strip of equal characters.
class DigitLabel : public Widget {
  public:
    static DigitLabel* create(const std::string& picture, const std::string& text = "", int characters = 10,
                              char first = '0');
    void setText(const std::string& text);
    void setText(int number) { setText(std::to_string(number)); }
    const std::string& text() const { return text_; }
    void draw(Renderer& renderer) override;

  protected:
    Widget* makeSame() const override;

  private:
    void changed();
    std::string text_, picture_;
    Hold<Texture> texture_;
    int characters_ = 10;
    char first_ = '0';
};

/// One line that the player types. A tap opens it; the host brings the letters (`Director::type`).
class TextField : public Widget {
  public:
    enum class Event { opened, closed, inserted, deleted };
    static TextField* create(const std::string& placeholder = "", float fontSize = 24);
    void setText(const std::string& text);
    const std::string& text() const { return text_; }
    void setPlaceholder(const std::string& text);
    void setMaxLength(int characters) { max_ = characters; }
    void setPassword(bool on);
    void open();
    void close();
    void onEvent(std::function<void(Event)> call) { event_ = std::move(call); }
    void draw(Renderer& renderer) override;
    void onExit() override;
    /// The open field, or null; hosts show their keyboard for it.
    static TextField* opened();
    void insert(const std::string& letters);
    void deleteBack();

  protected:
    Widget* makeSame() const override;

  private:
    void changed();
    std::string text_, placeholder_;
    float fontSize_ = 24;
    int max_ = 0;
    bool password_ = false;
    Text* label_ = nullptr;
    std::function<void(Event)> event_;
};

}  // namespace eng
