#pragma once

namespace Platform {

/// Says, for as long as it or a copy lives, that a child is waiting for pictures and can do nothing until they come.
///
/// Large pictures usually go to the graphics card in thin slices, so that no step of a game or a brush stroke is held
/// up. In haste they may take the whole step. Whoever waits keeps one in the callback that ends the wait:
///
///     onLoaded_ = [haste = Haste(), onLoaded] { onLoaded(); };
class Haste {
public:
    Haste() { ++count_; }
    Haste(const Haste&) : Haste() {}
    ~Haste() { --count_; }

    static bool isAskedFor() { return count_ > 0; }

private:
    static inline int count_ = 0;
};

}   // namespace Platform
