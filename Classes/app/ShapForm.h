#pragma once
// The channel's picture when the game starts; after 3.5 s it makes room for the home screen.
#include "ui/Form.h"

class ShapForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ShapForm;
    ShapForm() : Form(ID) {}
    bool init() override;
    /// The channel's picture, or "" where the layout's own one stays.
    static std::string picture();
};
