#pragma once
// The cells of the collection book, one class for each kind. A tap leads to the window that tells about the thing.
#include <functional>

#include "scene/Node.h"
#include "wardrobe/CollectPicture.h"

namespace eng {
class ImageView;
}

class CollectionItem : public eng::Node {
  public:
    /// A flower was planted once; all of the suit's garments are the player's; the scene can be used.
    static bool collected(EUICollectType kind, int id);

    CollectionItem(EUICollectType kind, int id) : kind_(kind), id_(id) {}
    /// Before the window opens.
    void setInfoTouchCall(std::function<void()> call) { tapped_ = std::move(call); }
    // --- its page came or went; only plants show it ---
    virtual void animShowIcon(float /*delay*/) {}
    virtual void hideIcon() {}

  protected:
    bool load(const char* layout);
    int id() const { return id_; }
    bool collected() const { return collected(kind_, id_); }

  private:
    EUICollectType kind_;
    int id_;
    std::function<void()> tapped_;
};

/// Its picture springs up with its page.
class CollectionPlantItem : public CollectionItem {
  public:
    explicit CollectionPlantItem(int seed) : CollectionItem(EUICollectType::plant, seed) {}
    bool init() override;
    void animShowIcon(float delay) override;
    void hideIcon() override;

  private:
    eng::ImageView* picture_ = nullptr;
    float scale_ = 1;
};

/// One of its garments is enough to see it.
class CollectionDressItem : public CollectionItem {
  public:
    explicit CollectionDressItem(int suit) : CollectionItem(EUICollectType::suit, suit) {}
    bool init() override;
};

class CollectionSceneItem : public CollectionItem {
  public:
    explicit CollectionSceneItem(int scene) : CollectionItem(EUICollectType::scene, scene) {}
    bool init() override;
};
