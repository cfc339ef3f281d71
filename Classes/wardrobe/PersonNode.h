#pragma once
// The dressed girl: one skeleton, whose slots show the pictures of the garments that she wears. Every window that shows
// her makes its own; she keeps nothing, the profile is the record of what is worn.
//
//     PersonNode* model = PersonNode::create();
//     model->setAnimtion("idle", true);
//     model->personOnDressSuit(1010);
#include <string>
#include <vector>

#include "scene/Node.h"

namespace eng {
class Skeleton;
}
struct DressData;

class PersonNode : public eng::Node {
  public:
    static PersonNode* create() { return eng::make<PersonNode>(); }
    bool init() override;

    /// The whole outfit, in the order of the parts; 0 for a bare part. Hair and clothes have something below them; a
    /// part beyond the end of the list shows nothing at all.
    void personOnDressIds(const std::vector<int>& garments);
    void personOnDressSuit(int suit);
    /// One garment for another, 0 for none, after the profile changed. It comes with a sparkle, and she turns in what
    /// she wears now.
    void dressRoomPersonChangePart(int oldGarment, int newGarment);

    /// "idle" stands and breathes; "duanqun", "changqun" and "jinshenyi" show short skirts, long ones and tight
    /// dresses.
    void setAnimtion(const std::string& animation, bool loop);
    void addAnimtion(const std::string& animation, bool loop);  ///< when the present one ends
    void showStaticPic();                                       ///< a still pose

  private:
    void wear(const DressData& garment);
    void wearBase(int part);
    void sparkle(int part);
    void show(const std::string& slot, const std::string& picture);
    void hide(const std::string& slot);

    eng::Skeleton* skeleton_ = nullptr;
    double sparkled_ = -1;
};
