/*
 * Lays the countdown bar out horizontally, with the clock riding on the cover's left edge as both
 * move right while time passes.
 */
#include "Brastel/Animation/Kit/TimeProgressBar.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel {

TimeProgressBar::TimeProgressBar(const TextureAtlas& atlas, Animator& animator, double duration, double offsetY)
    : CountdownBar(atlas, animator, duration) {
    const Rectangle fill = progress_->Bounds(this);
    clock_->SetHeight(4 * bg_->height());
    clock_->SetScaleX(clock_->scaleY());
    clock_->SetPosition({0, fill.center().y});
    // The cover is 10 pixels taller than the fill, so centring it leaves 5 over on each side.
    cover_->SetPosition({fill.x, fill.center().y - cover_->height() / 2});

    SetPosition({(GameInfo::gloablGameInfo().stage().width() - bg_->width()) / 2, offsetY + clock_->height() / 4});
    SetWidth(bg_->width());
    SetHeight(clock_->height());
}

void TimeProgressBar::Start(Container& parent, OnEnd endCallback, double duration) {
    // SAME_DURATION leaves the remaining time untouched as well, whereas SetDuration resets it.
    if (duration != SAME_DURATION)
        SetDuration(duration);
    Begin(parent, [tell = std::move(endCallback)] {
        if (tell)
            tell(true, false);
    });
}

void TimeProgressBar::ShowTime() {
    // With a cover 300 wide and three quarters of the time left, the cover stands at 75, and a
    // clock 40 wide at 65.
    cover_->SetX((1 - remainingShare()) * cover_->width());
    clock_->SetX(cover_->x() - clock_->width() / 4);
}

}   // namespace Brastel
