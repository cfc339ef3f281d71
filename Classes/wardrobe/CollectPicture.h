#pragma once
// How the collection shows its three kinds of things, in the book and in the window that tells about one of them.
namespace eng {
class ImageView;
class Node;
}  // namespace eng
struct SceneSelData;
struct SeedData;
struct SuitData;

enum class EUICollectType : int { plant = 1, suit = 2, scene = 3 };

class CollectPicture {
  public:
    /// The grown plant, standing on its parent's place.
    static void plant(eng::ImageView* picture, const SeedData& seed);
    /// The model in the suit.
    static void suit(eng::Node* holder, const SuitData& suit);
    /// A piece of the background with round corners; darker while it is not the player's.
    static void scene(eng::Node* holder, const SceneSelData& scene, bool open = true);
};
