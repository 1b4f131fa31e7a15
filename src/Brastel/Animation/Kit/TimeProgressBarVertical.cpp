/*
 * Shows the time left by moving a cover and a clock, and hands out stars as the share of time left
 * falls past even thresholds. Start stores the star callback before Begin sets the base class
 * going; the overridden hooks then move the picture, count the stars and play the warning sound.
 */
#include "Brastel/Animation/Kit/TimeProgressBarVertical.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel {

TimeProgressBarVertical::TimeProgressBarVertical(const TextureAtlas& atlas, Animator& animator, double duration,
                                                 double offsetY, std::uint32_t numStars, SoundMngr* soundMngr,
                                                 std::uint32_t timeoutSound)
    : CountdownBar(atlas, animator, duration), numStars_(numStars), soundMngr_(soundMngr), timeoutSound_(timeoutSound) {
    constexpr double BELOW_THE_FILL = 5;   // design units
    const double scale = GameInfo::gloablGameInfo().scale();
    const Rectangle fill = progress_->Bounds(this);
    // Scaled first, because the positions below use the clock's scaled width and height.
    clock_->SetScale(2.0 / 3 * scale);
    clock_->SetPosition({fill.center().x, fill.y + fill.height});
    cover_->SetPosition({fill.x, fill.y + fill.height + BELOW_THE_FILL * scale});
    SetPosition({GameInfo::gloablGameInfo().stage().width() - clock_->width(), offsetY + clock_->height()});
}

void TimeProgressBarVertical::Start(Container& parent, Callback endCallback, Callback starCallback) {
    onStar_ = std::move(starCallback);
    Begin(parent, std::move(endCallback));
}

void TimeProgressBarVertical::ShowTime() {
    cover_->SetY(remainingShare() * cover_->height());
    clock_->SetY(cover_->y() - clock_->height() / 4);
}

void TimeProgressBarVertical::TimeHasPassed() {
    // A loop, since several stars can be due at once: of 3, when stars are enabled again at a
    // share of 0.5, two come together.
    while (isStarDue()) {
        // Counted before the call, so that a callback which leads back here does not get the same
        // star twice.
        ++starsHandedOut_;
        // The copy keeps the function alive if the callback disposes of the bar, which empties
        // onStar_.
        if (const Callback tell = onStar_)
            tell();
    }
}

bool TimeProgressBarVertical::isStarDue() const {
    constexpr double FIRST = 0.9;
    constexpr double LAST = 0.2;   // never quite reached
    // With 3 stars the thresholds are 0.9, about 0.67 and about 0.43.
    return areStarsEnabled_ && starsHandedOut_ < numStars_ &&
           remainingShare() < FIRST - starsHandedOut_ * (FIRST - LAST) / numStars_;
}

void TimeProgressBarVertical::TimeIsShort() {
    if (soundMngr_ && timeoutSound_ != NONE)
        timeoutSoundChannel_ = soundMngr_->PlaySound(timeoutSound_);
}

void TimeProgressBarVertical::StopTimeOutSound() {
    if (const Ref<SoundChannel> channel = std::exchange(timeoutSoundChannel_, nullptr))
        channel->Stop();
}

void TimeProgressBarVertical::Dispose() {
    StopTimeOutSound();
    onStar_ = nullptr;
    CountdownBar::Dispose();
}

}   // namespace Brastel
