#pragma once
// The one object of a service class: made at the first use, it lives as long as the game.
#include <utility>

namespace tov {

template <class T>
class Singleton {
  public:
    static T& get() {
        if (!it_) it_ = new T;
        return *it_;
    }
    /// A game that starts once more, in the same process, begins with a new one.
    static void forget() { delete std::exchange(it_, nullptr); }
    Singleton(const Singleton&) = delete;
    Singleton& operator=(const Singleton&) = delete;

  protected:
    Singleton() = default;
    ~Singleton() = default;

  private:
    static inline T* it_ = nullptr;
};

}  // namespace tov
