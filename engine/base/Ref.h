#pragma once
// Objects with several owners. `make<T>(…)` creates one, initialises it and hands it to the release pool: it lives
// until the end of the frame unless somebody keeps it. A parent keeps its children, an owning member is a `Hold`,
// everyone else borrows a plain pointer or, where the object may go first, a `Weak`.
//
// What leaves its parent is kept to the end of the frame too, so that a window may close itself from its own button and
// go on working. If nobody else holds it, it counts as gone from then on: a `Weak` says null, notices and jobs skip it.
#include <cstddef>
#include <string>
#include <utility>
#include <vector>

namespace eng {

class Ref {
  public:
    void retain() { ++refs_; }
    void release();
    /// Gives the creator's share to the release pool.
    void autorelease();
    int refCount() const { return refs_; }
    /// For whoever keeps plain pointers to objects: it hears of this one's end. Asking twice is harmless.
    using Farewell = void (*)(Ref*);
    void beforeItDies(Farewell forget);

    Ref(const Ref&) = delete;
    Ref& operator=(const Ref&) = delete;

    /// How many objects of each class live now, for tests and for hunting a window that is kept by mistake.
    static std::vector<std::pair<std::string, int>> living();

  protected:
    Ref();
    virtual ~Ref();

  private:
    template <class T>
    friend class Weak;
    friend class Node;
    friend class Notices;
    friend class ReleasePool;
    struct Life {
        int watchers = 0;
        bool over = false;
        std::vector<Farewell> farewells;
    };
    Life* life_ = nullptr;   // made for the first Weak or farewell
    Ref *next_, *previous_;  // all living objects
    int refs_ = 1;
    short pooled_ = 0;   // so many of them belong to the release pool
    bool gone_ = false;  // dies at the end of the frame, or is dying
};

/// Keeps its object alive.
template <class T>
class Hold {
  public:
    Hold() = default;
    Hold(T* p) : p_(p) {
        if (p_) p_->retain();
    }
    Hold(const Hold& o) : Hold(o.p_) {}
    Hold(Hold&& o) noexcept : p_(std::exchange(o.p_, nullptr)) {}
    Hold& operator=(Hold o) noexcept {
        std::swap(p_, o.p_);
        return *this;
    }
    ~Hold() {
        if (p_) p_->release();
    }
    T* get() const { return p_; }
    T* operator->() const { return p_; }
    T& operator*() const { return *p_; }
    operator T*() const { return p_; }

  private:
    T* p_ = nullptr;
};

/// Borrows an object and knows when it has gone: `if (auto* w = weak.get()) …`.
template <class T>
class Weak {
  public:
    Weak() = default;
    Weak(T* p) : p_(p) {
        if (!p) return;
        Ref* ref = p;
        if (!ref->life_) ref->life_ = new Ref::Life;
        life_ = ref->life_;
        ++life_->watchers;
    }
    Weak(const Weak& o) : p_(o.p_), life_(o.life_) {
        if (life_) ++life_->watchers;
    }
    Weak(Weak&& o) noexcept : p_(std::exchange(o.p_, nullptr)), life_(std::exchange(o.life_, nullptr)) {}
    Weak& operator=(Weak o) noexcept {
        std::swap(p_, o.p_);
        std::swap(life_, o.life_);
        return *this;
    }
    ~Weak() {
        if (life_ && --life_->watchers == 0 && life_->over) delete life_;
    }
    T* get() const { return life_ && !life_->over && !static_cast<Ref*>(p_)->gone_ ? p_ : nullptr; }
    explicit operator bool() const { return get() != nullptr; }

  private:
    T* p_ = nullptr;
    Ref::Life* life_ = nullptr;
};

/// The release pool: what nobody took over dies when it is emptied, at the end of each frame.
class ReleasePool {
  public:
    static void add(Ref* object);
    static void drain();
};

/// Creates a T, runs its `init(args…)` and gives it to the release pool; null when `init` fails.
template <class T, class... A>
T* make(A&&... args) {
    T* object = new T;
    if (!object->init(std::forward<A>(args)...)) {
        object->release();
        return nullptr;
    }
    object->autorelease();
    return object;
}

/// Creates a T from constructor arguments, then runs its `init()`; null when that fails. Windows are made so.
template <class T, class... A>
T* makeWith(A&&... args) {
    T* object = new T(std::forward<A>(args)...);
    if (!object->init()) {
        object->release();
        return nullptr;
    }
    object->autorelease();
    return object;
}

}  // namespace eng
