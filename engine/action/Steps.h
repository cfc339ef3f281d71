#pragma once
// The base of single steps that take time, for actions of one's own: read the start values in `begin`, write the value
// for 0…1 in `at`.
#include "action/Action.h"

namespace eng {

class Interval : public Action {
  public:
    explicit Interval(float seconds) : length_(seconds > 0 ? seconds : 0) {}
    float length() const { return length_; }
    void start(Node* node) final;
    float step(float dt) final;
    virtual void begin() {}
    virtual void at(float t) = 0;  ///< the last call is for 1; an eased one may swing beyond

  private:
    float length_;
    double passed_ = 0;
};

}  // namespace eng
