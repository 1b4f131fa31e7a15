#pragma once

#include "Brastel/Animation/Games/Cooking/Farmer/FarmField.h"
#include "Brastel/Animation/Games/Cooking/Farmer/FarmHandTool.h"
#include "Brastel/Animation/Games/Shared/HintCounter.h"

namespace Brastel {

/// The third stage: a plant grows for as long as the can is over it, and becomes the vegetable of its row.
class FarmWatering {
public:
    FarmWatering(FarmField& field, Point button, SoundId water, HintCounter& arrowCounter, Callback onDone);

private:
    using Mound = FarmingRowInfo::Mound;
    void DealProducts();
    void AddWaterArrow(const Rectangle& mound);
    void WaterHolderTouchHandler();
    bool Water(const FarmingRowInfo& row, Mound& mound);   // whether it gets any
    void Sprout(const FarmingRowInfo& row, Mound& mound);
    void PlantTweenCompleted(const FarmingRowInfo& row, Mound& mound);
    void StopWaterSound();

    FarmField& field_;
    SoundId waterSound_;
    HintCounter& waterArrowCounter_;
    Callback onDone_;
    std::size_t currCompletedWater_ = 0;
    Ref<SoundChannel> waterChannel_;   // null while it is silent
    Ref<Image> waterArrow_;
    Ref<Repeat> blinking_;
    FarmHandTool waterHolder_;
};

}   // namespace Brastel
