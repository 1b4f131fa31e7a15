/*
 * Joins a two-faced button with a count that lives in the settings store and is mirrored in
 * currentCount_. Changes go through StoreCount, which updates the mirror, the store and the badge
 * together; RefreshCounter goes the other way, from the store to the badge.
 */
#include "Brastel/IconsControls/ToggleButtonCounter.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel {

ToggleButtonCounter::ToggleButtonCounter(std::string name, Ref<Texture> off, Ref<Texture> on, std::uint32_t maxCount,
                                         const TextureAtlas& atlas)
    : key_(name),
      maxCount_(maxCount),
      atlas_(atlas),
      store_(GameInfo::gloablGameInfo().setting().appSettingObject()),
      toggleButton_(Create<ToggleButton>(std::move(off), std::move(on))) {
    SetName(std::move(name));
    AddChild(toggleButton_);
    // The full number is written only when CheckStored finds none, so a button made again keeps
    // the charges that were left.
    if (CheckStored(*store_, key_, IsCount).isNone())
        store_->Set(key_, maxCount_);
    RefreshCounter();
}

void ToggleButtonCounter::RefreshCounter() {
    currentCount_ = store_->Get(key_).AsUnsigned();
    updateCounterImage();
}

bool ToggleButtonCounter::DecreaseCounter() {
    // This check also keeps the unsigned count from wrapping round below 0.
    if (currentCount_ == 0)
        return false;
    StoreCount(currentCount_ - 1);
    store_->FlushOrReport();
    return true;
}

void ToggleButtonCounter::IncreseCounter(std::uint32_t count) {
    StoreCount(currentCount_ + count);
    store_->FlushOrReport();
}

void ToggleButtonCounter::ResetCounter() {
    StoreCount(maxCount_);
}

void ToggleButtonCounter::StoreCount(std::uint32_t count) {
    currentCount_ = count;
    store_->Set(key_, count);
    updateCounterImage();
}

void ToggleButtonCounter::updateCounterImage() {
    constexpr double SHARE_OF_WIDTH = 0.25;
    constexpr std::uint32_t HIGHEST_DIGIT = 9;

    if (counterImage_)
        counterImage_->RemoveFromParent();
    // A count of 7 looks for "dot_7", and 10 or more for "dot_9_plus".
    const Ref<Texture> badge =
        atlas_->Find(currentCount_ > HIGHEST_DIGIT ? "dot_9_plus" : "dot_" + std::to_string(currentCount_));
    if (!badge)   // only on a computer "dot_0" is there: a present, since the next tap fills the tool again
        return;
    // Size and place are set only for the first badge: on a button 120 wide it becomes 30 wide,
    // with its height in proportion, in the lower right corner. Later badges just swap the
    // texture.
    if (counterImage_) {
        counterImage_->SetTexture(badge);
    } else {
        counterImage_ = Create<Image>(badge);
        counterImage_->SetName("CounterImage");
        counterImage_->SetWidth(SHARE_OF_WIDTH * toggleButton_->width());
        counterImage_->SetScaleY(counterImage_->scaleX());
        counterImage_->SetPosition(
            {toggleButton_->width() - counterImage_->width(), toggleButton_->height() - counterImage_->height()});
    }
    // The badge was taken off above, so a reused one has to be added again too.
    AddChild(counterImage_);
}

}   // namespace Brastel
