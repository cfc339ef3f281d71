#pragma once
// The Christmas blind boxes (manghe): draws prizes by their weight, gives them, and shows what came. Of a suit the
// player gets the missing garments; each one that was owned already becomes a red gem (baoshi), the coin of the
// exchange window.
#include <functional>
#include <vector>

#include "ui/Form.h"

class BlindBox {
  public:
    /// A prize that is not excluded; 0 when there is none left.
    static int getMangHeReward(const std::vector<int>& excluded);
    /// So many different ones, fewer when the table has no more.
    static std::vector<int> getMangHeRewardIds(int count);

    struct Batch {
        std::vector<int> prizes;
        int baoshi = 0;  ///< red gems
        int seed = 0;    ///< the one that a prize of seeds gave
    };
    /// Gives these prizes, without any notice. What came can be read until the next ones are given.
    static const Batch& give(const std::vector<int>& prizes);
    static const Batch& last();
    /// Opens the result window for them. When it closes, numbers on the screen are brought up to date, the suits that
    /// they finished come up one after the other, and then whatever the caller has to say.
    static void show(std::function<void()> then = {});

    // --- red gems held ---
    static int baoshi();
    static void setBaoshi(int count);
};

/// What the result window offers here.
class BlindBoxResult : public Form {
  public:
    using Form::Form;
    virtual void show(const BlindBox::Batch& batch, std::function<void()> closed) = 0;
};
