#pragma once
// Catching goldfish (jinyu): a tap on the pond casts a net, and each net brings a fish.
#include "events/summer/XRJ2021_MiniGamePage.h"

class XRJ2021_MiniGameJinYuNode : public XRJ2021_MiniGamePage {
  public:
    explicit XRJ2021_MiniGameJinYuNode(Form* window);
    bool init() override;
    void refreshShowData() override;

  private:
    void cast();
};
