#include "Brastel/Animation/Games/Cooking/Farmer/FarmWatering.h"

#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr double GROWTH_SECONDS = 1;
constexpr double BLINK_SECONDS = 0.5;

}   // namespace

FarmWatering::FarmWatering(FarmField& field, Point button, SoundId water, HintCounter& arrowCounter, Callback onDone)
    : field_(field),
      waterSound_(water),
      waterArrowCounter_(arrowCounter),
      onDone_(std::move(onDone)),
      waterHolder_(field.visit, button, [this] { WaterHolderTouchHandler(); }) {
    DealProducts();
    const Rectangle mound = field.rows[0].mounds.back().box;
    const Ref<Image> can = field.AddPicture("water", 0.7 * field.visit.scale());
    waterHolder_.FlyIn(can, {mound.center().x - can->width() / 2, mound.y - can->height() - 60 * field.visit.scaleY()});
    if (arrowCounter.isHintNeeded())
        AddWaterArrow(mound);
}

void FarmWatering::DealProducts() {
    std::vector products{FarmingRowInfo::CABBAGE_PRODUCT, FarmingRowInfo::ONION_PRODUCT,
                         FarmingRowInfo::RADISH_PRODUCT};
    Utils::RandomizeVector(products);
    for (std::size_t row = 0; row < field_.rows.size(); ++row)
        field_.rows[row].productType = products[row];
}

/// Turned upside down, it points at the mound from below.
void FarmWatering::AddWaterArrow(const Rectangle& mound) {
    waterArrow_ = field_.AddPicture("arrow_down", 0.3 * field_.visit.scale());
    waterArrow_->SetRotation(PI);
    waterArrow_->SetPosition(
        {mound.center().x + waterArrow_->width() / 2, mound.bottom() + 1.35 * waterArrow_->height()});
    blinking_ = field_.visit.Every(BLINK_SECONDS, [this] { waterArrow_->SetVisible(!waterArrow_->visible()); });
}

void FarmWatering::WaterHolderTouchHandler() {
    bool isWatering = false;
    for (FarmingRowInfo& row : field_.rows)
        for (Mound& mound : row.mounds)
            isWatering |= Water(row, mound);
    if (!isWatering)
        StopWaterSound();
    else if (!waterChannel_)
        waterChannel_ = field_.visit.sounds().Loop(waterSound_);
}

bool FarmWatering::Water(const FarmingRowInfo& row, Mound& mound) {
    if (mound.product)
        return false;
    Animator& animator = field_.visit.animator();
    if (!field_.IsOver(waterHolder_.picture(), mound.plant ? *mound.plant : *mound.soil)) {
        animator.Remove(mound.plantTween);   // it stops growing where it is
        return false;
    }
    if (!mound.plant)
        Sprout(row, mound);
    animator.Add(mound.plantTween);
    return true;
}

/// It will grow by half, with its foot where it is.
void FarmWatering::Sprout(const FarmingRowInfo& row, Mound& mound) {
    ReleaseFarmPicture(mound.soil);
    ReleaseFarmPicture(mound.seed);
    mound.plant = field_.AddPicture(row.productName() + "_1", 0.5 * field_.visit.scaleY());
    Image& plant = *mound.plant;
    plant.SetPosition({mound.box.x, mound.box.y});
    field_.visit.screen().BringToFront(waterHolder_.picture());

    mound.plantTween = Create<Tween>(plant, GROWTH_SECONDS);
    mound.plantTween->ScaleTo(1.5 * plant.scale())
        .MoveTo(plant.x() - plant.width() / 4, plant.y() - plant.height() / 2)
        .OnComplete(field_.visit.Bind([this, &row, &mound] { PlantTweenCompleted(row, mound); }));
}

void FarmWatering::PlantTweenCompleted(const FarmingRowInfo& row, Mound& mound) {
    mound.product = field_.AddPicture(row.productName() + "_2", mound.plant->scale());
    mound.product->SetPosition(mound.plant->position());
    ReleaseFarmPicture(mound.plant);
    field_.visit.screen().BringToFront(waterHolder_.picture());
    if (waterArrow_) {
        waterArrowCounter_.Raise();
        blinking_->Stop();
        ReleaseFarmPicture(waterArrow_);
    }
    if (++currCompletedWater_ < field_.moundCount())
        return;
    StopWaterSound();
    waterHolder_.FlyBack();
    CallOnce(onDone_);
}

void FarmWatering::StopWaterSound() {
    if (waterChannel_)
        std::exchange(waterChannel_, nullptr)->Stop();
}

}   // namespace Brastel
