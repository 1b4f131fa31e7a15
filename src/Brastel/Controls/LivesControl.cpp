/*
 * Draws lives as a row of two-frame pictures and stores the count with every change. The
 * constructor builds the row and fills it through Reset(); Increment() and Decrement() check the
 * bounds, and ShowLives() then sets count, frames and store together.
 */
#include "Brastel/Controls/LivesControl.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel {
namespace {

constexpr int LIVE = 0;
constexpr int LOST = 1;

}   // namespace

LivesControl::LivesControl(const std::string& id, const Ref<Texture>& live, const Ref<Texture>& lost,
                           std::uint32_t maxLives, double width, double height)
    : maxLives_(maxLives), settings_(KeyValueStore::Open(id + "_LivesControl")) {
    for (std::uint32_t i = 0; i < maxLives; ++i) {
        const Ref<Clip> heart = livesContainer_.emplace_back(Create<Clip>(std::vector{live, lost}, 1));
        heart->SetLooping(false);
        heart->SetScale(GameInfo::gloablGameInfo().scale());
        // The space left over is shared among maxLives + 1 gaps, so both ends get one too: a width
        // of 240 with three hearts of 40 gives (240 - 120) / 4 = 30.
        const double gap = (width - maxLives * heart->width()) / (maxLives + 1);
        heart->SetPosition({gap + i * (heart->width() + gap), (height - heart->height()) / 2});
        AddChild(heart);
    }
    Reset();
}

bool LivesControl::Increment() {
    if (currentLives_ == maxLives_)
        return false;
    ShowLives(currentLives_ + 1);
    return true;
}

bool LivesControl::Decrement() {
    if (currentLives_ > 0)
        ShowLives(currentLives_ - 1);
    return currentLives_ > 0;
}

void LivesControl::ShowLives(std::uint32_t count) {
    currentLives_ = count;
    for (std::uint32_t i = 0; i < maxLives_; ++i)
        livesContainer_[i]->SetCurrentFrame(i < count ? LIVE : LOST);
    settings_->Set("currentValue", count);
    settings_->FlushOrReport();
}

}   // namespace Brastel
