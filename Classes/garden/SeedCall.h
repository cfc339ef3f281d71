#pragma once
// A flower in bloom is called: it turns into a garment of its suit, or into nothing. Draws what comes of it and opens
// the window that shows and grants it (`PlantCallDressForm`). By then the plot is free again; the call remembers by
// itself what a second try by video needs.

struct SeedData;

class SeedCall {
  public:
    explicit SeedCall(const SeedData& seed) : seed_(&seed) {}

    enum class By { coins = 1, gems = 2, synthesis = 3 };  ///< the last one: kept as material

    /// What a call has to hope for, in percent: that of the seed, more for its fame, less for weeds and pests.
    struct Chance {
        int seed, fame = 0, loss = 0;
        int all() const { return seed + fame - loss; }
    };
    static Chance chance(const SeedData& seed, By by, int penalty);

    /// `penalty`: percent that weeds and pests cost a call with coins.
    void call(By by, int penalty);
    void seedCallSuc() const;

  private:
    void attempt(int rate, bool offerRetry) const;
    void seedCallFial(bool offerRetry) const;
    void retry() const;
    void show(int result, bool offerRetry) const;
    int drawResult() const;

    const SeedData* seed_;
    int penalty_ = 0;
};
