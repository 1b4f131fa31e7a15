#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Display/Clip.h"
#include "Platform/Display/Container.h"

#include <string>
#include <vector>

namespace Brastel {

/// A row of hearts, one for each life of a game; lost ones empty from the right.
///
///     lives_ = Create<LivesControl>("washing_dishes", heart, emptyHeart, 3, 240 * scale, 50 * scale);
///     if (!lives_->Decrement())
///         EndGame();
class LivesControl : public Container {
public:
    /// The hearts are spread evenly over a box of that size, in stage pixels.
    LivesControl(const std::string& id, const Ref<Texture>& live, const Ref<Texture>& lost, std::uint32_t maxLives,
                 double width, double height);

    void Reset() { ShowLives(maxLives_); }
    bool Increment();   // false: there was none to give back
    bool Decrement();   // false: that was the last one

private:
    void ShowLives(std::uint32_t count);

    std::vector<Ref<Clip>> livesContainer_;
    std::uint32_t maxLives_;
    std::uint32_t currentLives_ = 0;
    Ref<KeyValueStore> settings_;
};

}   // namespace Brastel
