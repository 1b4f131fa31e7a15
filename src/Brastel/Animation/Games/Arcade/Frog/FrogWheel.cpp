/*
 * Builds the wheel as one container, so a single rotation tween carries the pad and the items
 * round together. Fill empties it, puts the pad below the items and starts the turn. items_ lists
 * the items without the pad, and the hit test and the insect check read that list, so Remove takes
 * an item out of both.
 */
#include "Brastel/Animation/Games/Arcade/Frog/FrogWheel.h"

#include "Brastel/Animation/Games/Arcade/Frog/FrogLevels.h"

#include <algorithm>

namespace Brastel {

FrogWheel::FrogWheel(Animator& clock, GameAtlas& atlas, double scale, Point centre)
    : clock_(clock), atlas_(atlas), scale_(scale) {
    picture_->SetName("wheel");
    picture_->SetPosition(centre);
}

void FrogWheel::Fill(int card, int level) {
    Clear();
    const Ref<Image> pad =
        picture_->AddImage(atlas_.Get("play_" + std::to_string(card + 1)), Point{SIZE, SIZE} * (-scale_ / 2));
    pad->SetWidth(SIZE * scale_);
    pad->SetHeight(SIZE * scale_);
    for (const auto& [name, angle] : FrogLevels::FillWheelWithRandomThings(card, level)) {
        const Ref<Image> item = picture_->AddImage(atlas_.Get(name), {});
        // The pivot of each item is the wheel's centre. The top of an item 80 high lies 275 - 20 =
        // 255 from there, inside the rim, but that of hazard_2 lies at 275 + 40 = 315.
        const double beyondRim = name == "hazard_2" ? item->height() / 2 : -item->height() / 4;
        item->SetName(name);
        item->SetPivotX(item->width() / 2);
        item->SetPivotY(SIZE / 2 + beyondRim);
        item->SetScale(scale_);
        item->SetRotation(angle);
        items_.push_back(item);
    }
    secondsPerTurn_ = FrogLevels::SecondsPerTurn(level);
    picture_->SetRotation(0);
    PlayWheelClockDirection(true);
}

void FrogWheel::Clear() {
    StopTurning();
    picture_->RemoveChildren();
    items_.clear();
}

void FrogWheel::PlayWheelClockDirection(bool isClockwise, bool isSlow) {
    constexpr double SECONDS_PER_SLOW_TURN = 9;
    StopTurning();
    isClockwise_ = isClockwise;
    // A full turn from the present angle ends where it looks the same, so the repeats do not jump.
    clock_.Animate(*picture_, isSlow ? SECONDS_PER_SLOW_TURN : secondsPerTurn_)
        .Rotation(picture_->rotation() + (isClockwise ? 2 : -2) * PI)
        .Repeat(Tween::ENDLESS);
}

std::vector<Ref<Image>> FrogWheel::ItemsIn(const Rectangle& bounds) const {
    std::vector<Ref<Image>> touched = items_;
    std::erase_if(touched, [&](const Ref<Image>& item) { return !item->StageBounds().Intersects(bounds); });
    return touched;
}

void FrogWheel::Remove(const Ref<Image>& item) {
    item->RemoveFromParent();
    std::erase(items_, item);
}

bool FrogWheel::hasInsects() const {
    return std::ranges::any_of(items_, isInsect);
}

}   // namespace Brastel
