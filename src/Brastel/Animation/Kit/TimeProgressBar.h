#pragma once

#include "Brastel/Animation/Kit/CountdownBar.h"

#include <functional>

namespace Brastel {

/// A game's time as a bar across the middle of the screen, which fills from the left as it passes.
///
///     time_ = Create<TimeProgressBar>(*atlas_.Atlas(), animator(), 90, 0);
///     time_->Start(*board_, [this](bool isFailed, bool hasNoLives) { EndGame(isFailed, hasNoLives); });
class TimeProgressBar : public CountdownBar {
public:
    using OnEnd = std::function<void(bool isFailed, bool hasNoLives)>;   // always true and false
    static constexpr double SAME_DURATION = -1;

    TimeProgressBar(const TextureAtlas& atlas, Animator& animator, double duration, double offsetY);   // y in pixels

    void Start(Container& parent, OnEnd endCallback = nullptr, double duration = SAME_DURATION);

private:
    void ShowTime() override;
};

}   // namespace Brastel
