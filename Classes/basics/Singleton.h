#pragma once
// The one object of a service class: made at the first use, it lives as long as the process.

namespace tov {

template <class T>
class Singleton {
  public:
    static T& get() {
        static T* const it = new T;
        return *it;
    }
    Singleton(const Singleton&) = delete;
    Singleton& operator=(const Singleton&) = delete;

  protected:
    Singleton() = default;
};

}  // namespace tov
