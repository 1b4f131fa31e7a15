#pragma once

#include "Brastel/Animation/Kit/CountdownBar.h"
#include "Brastel/Assets/SoundMngr.h"

namespace Brastel {

/// A game's time as a bar at the right edge of the screen, whose fill shrinks upwards. On the way from 90 % down to
/// 20 % it tells the game, at even distances, that a star is due.
///
///     time_ = Create<TimeProgressBarVertical>(*atlas_.Atlas(), animator(), 90, top, 5, &soundMngr, timeOutSound_);
///     time_->Start(*pond_, [this] { EndTime(); }, [this] { AddStar(); });
class TimeProgressBarVertical : public CountdownBar {
public:
    /// `offsetY` in pixels. The sound plays when the clock begins to pulse.
    TimeProgressBarVertical(const TextureAtlas& atlas, Animator& animator, double duration, double offsetY,
                            std::uint32_t numStars = 3, SoundMngr* soundMngr = nullptr,
                            std::uint32_t timeoutSound = NONE);
    ~TimeProgressBarVertical() override { StopTimeOutSound(); }

    void Start(Container& parent, Callback endCallback = nullptr, Callback starCallback = nullptr);

    double GetActualTime() const { return duration() - GetRemainingTime(); }   // the seconds that have passed
    /// False stops the stars; true lets them come again, those that fell due meanwhile at once.
    void setStarDisable(bool areStarsEnabled) { areStarsEnabled_ = areStarsEnabled; }
    void StopTimeOutSound();

    void Dispose() override;

private:
    void ShowTime() override;
    void TimeHasPassed() override;
    void TimeIsShort() override;
    bool isStarDue() const;

    std::uint32_t numStars_;
    std::uint32_t starsHandedOut_ = 0;
    bool areStarsEnabled_ = true;
    Callback onStar_;
    SoundMngr* soundMngr_;
    std::uint32_t timeoutSound_;
    Ref<SoundChannel> timeoutSoundChannel_;
};

}   // namespace Brastel
