#pragma once

#include <concepts>
#include <cstddef>
#include <functional>
#include <utility>

namespace Platform {

/// What display objects, textures, tweens and the like have in common: they are counted.
///
/// The app hands its objects around freely, so whoever needs one says by the type how:
///
///     Ref<Image> sun_;       // keeps the sun for as long as I live
///     Weak<Image> sun_;      // only knows it; turns null when nobody keeps it any more
///     Image& sun             // as a parameter: used now, not kept
///
///     sun_ = Create<Image>(texture);
///     Ref keep(sun);         // from a reference to one more keeper, at any time
///
/// A container keeps its children, an animator its tweens. A callback stored in an object never holds that object
/// with a Ref: the two would keep each other for ever. Everything here happens on one thread.
class Counted {
public:
    Counted() = default;
    Counted(const Counted&) = delete;
    Counted& operator=(const Counted&) = delete;
    virtual ~Counted();

private:
    template <class>
    friend class Ref;
    template <class>
    friend class Weak;

    struct Memory;   // outlives the object for as long as a Weak still asks for it
    void Keep() const { ++keepers_; }
    void LetGo() const;
    Memory* Remember() const;

    mutable std::size_t keepers_ = 1;   // the one who created it, so that a constructor may already hand out a Ref
    mutable Memory* memory_ = nullptr;
};

struct Counted::Memory {
    bool isAlive = true;
    std::size_t watchers = 1;   // the object itself, then every Weak

    void LetGo();   // the last watcher ends it
};

/// Keeps an object alive.
template <class T>
class Ref {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    explicit Ref(T& object) : object_(&object) { object.Keep(); }
    Ref(const Ref& other) : object_(other.object_) { Keep(); }
    Ref(Ref&& other) noexcept : object_(std::exchange(other.object_, nullptr)) {}
    template <class U>
    requires std::convertible_to<U*, T*> Ref(const Ref<U>& other) : object_(other.get()) { Keep(); }
    template <class U>
    requires std::convertible_to<U*, T*> Ref(Ref<U>&& other)
    noexcept : object_(other.Release()) {}
    ~Ref() { Clear(); }

    Ref& operator=(Ref other) noexcept {
        std::swap(object_, other.object_);
        return *this;
    }

    T* get() const { return object_; }
    T& operator*() const { return *object_; }
    T* operator->() const { return object_; }
    explicit operator bool() const { return object_ != nullptr; }

    template <class U>
    bool operator==(const Ref<U>& other) const {
        return object_ == other.get();
    }
    bool operator==(const T* other) const { return object_ == other; }
    bool operator==(std::nullptr_t) const { return !object_; }

    /// Takes over the first count of a new object; only Create needs it.
    static Ref Adopt(T* created) {
        Ref ref;
        ref.object_ = created;
        return ref;
    }
    /// Gives the object away together with its count.
    T* Release() noexcept { return std::exchange(object_, nullptr); }

private:
    void Keep() const {
        if (object_)
            object_->Keep();
    }
    void Clear() {
        if (T* object = std::exchange(object_, nullptr))
            object->LetGo();
    }

    T* object_ = nullptr;
};

template <class T, class... Arguments>
Ref<T> Create(Arguments&&... arguments) {
    return Ref<T>::Adopt(new T(std::forward<Arguments>(arguments)...));
}

/// The object as what it really is, or null when it is something else.
template <class T, class U>
Ref<T> As(const Ref<U>& object) {
    T* found = dynamic_cast<T*>(object.get());
    return found ? Ref<T>(*found) : nullptr;
}

/// Knows an object without keeping it.
template <class T>
class Weak {
public:
    Weak() = default;
    Weak(std::nullptr_t) {}
    Weak(T& object) : object_(&object), memory_(object.Remember()) { ++memory_->watchers; }
    template <class U>
    requires std::convertible_to<U*, T*> Weak(const Ref<U>& object) {
        if (object)
            *this = Weak(*object);
    }
    Weak(const Weak& other) : object_(other.object_), memory_(other.memory_) {
        if (memory_)
            ++memory_->watchers;
    }
    Weak(Weak&& other) noexcept
        : object_(std::exchange(other.object_, nullptr)), memory_(std::exchange(other.memory_, nullptr)) {}
    template <class U>
    requires std::convertible_to<U*, T*> Weak(const Weak<U>& other) {
        if (U* object = other.get())
            *this = Weak(static_cast<T&>(*object));
    }
    ~Weak() {
        if (memory_)
            memory_->LetGo();
    }

    Weak& operator=(Weak other) noexcept {
        std::swap(object_, other.object_);
        std::swap(memory_, other.memory_);
        return *this;
    }

    T* get() const { return memory_ && memory_->isAlive ? object_ : nullptr; }
    Ref<T> Lock() const { return get() ? Ref<T>(*object_) : nullptr; }
    T& operator*() const { return *get(); }
    T* operator->() const { return get(); }
    explicit operator bool() const { return get() != nullptr; }
    bool operator==(const T* other) const { return get() == other; }

private:
    T* object_ = nullptr;
    Counted::Memory* memory_ = nullptr;
};

}   // namespace Platform
