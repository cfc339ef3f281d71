#pragma once
// For us who draw clothes: the model in each of the first 36 suits. The title screen's test button, which players never
// see, opens it.
#include "ui/Form.h"

class PersonNode;

class TestPersonSpineLayer : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TestPersonSpineLayer;
    TestPersonSpineLayer() : Form(ID) {}
    bool init() override;

  private:
    void show(int suit);
    PersonNode* personNode = nullptr;
    int shownSuitId = 0;
};
