#include "Brastel/Animation/Games/Cooking/Farmer/FarmReaping.h"

#include <algorithm>
#include <cmath>

namespace Brastel {

FarmReaping::FarmReaping(FarmField& field, SoundId reapSound, Callback onDone)
    : FarmDrive(field), reapSound_(reapSound), reapVehicle_(field.AddPicture("vehicle", 0.7 * field.visit.scaleY())) {
    reapVehicle_->SetTouchable(true);
    withLoad_->AddChild(reapVehicle_);
    Drive(withLoad_, std::move(onDone));
}

/// Its front reaches the middle of the first vegetable, if it is short enough for that.
double FarmReaping::StartX() const {
    return std::max(0.0, row().mounds.front().product->StageBounds().center().x - width_);
}

/// A quick swipe is taken in short steps, so that it passes no vegetable by.
void FarmReaping::Shift(double step) {
    const double from = vehicle_->x();
    const int steps = int(std::ceil(step / (row().mounds.front().box.width / 2)));
    for (int taken = 1; taken <= steps; ++taken) {
        vehicle_->SetX(from + step * taken / steps);
        ReapNext();
    }
}

void FarmReaping::ReapNext() {
    const auto next = std::ranges::find_if(row().mounds, [](const auto& mound) { return bool(mound.product); });
    if (next == row().mounds.end())
        return;
    const Rectangle product = next->product->StageBounds();
    if (product.Intersection(vehicle_->StageBounds()).area() <= product.area() / 2)
        return;
    field_.visit.sounds().Play(reapSound_);
    ReleaseFarmPicture(next->product);
    LoadProduct();
}

void FarmReaping::LoadProduct() {
    const Ref<Image> loaded = Create<Image>(field_.atlas.Get(row().productName() + "_3"));
    loaded->SetScale(loadedWidth_ / loaded->width());
    if (const std::optional<Point> place = load_.Add(currentRow_, loaded->height())) {
        loaded->SetPosition(*place);
        withLoad_->AddBelow(loaded, *reapVehicle_);
    }
}

void FarmReaping::Completed() {
    for (FarmingRowInfo& row : field_.rows)
        row.Reset();
}

}   // namespace Brastel
