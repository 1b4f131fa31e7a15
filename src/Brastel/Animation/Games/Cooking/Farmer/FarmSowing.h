#pragma once

#include "Brastel/Animation/Games/Cooking/Farmer/FarmField.h"
#include "Brastel/Animation/Games/Cooking/Farmer/FarmHandTool.h"

namespace Brastel {

/// The second stage: mounds grow on the furrows, and a seed falls on each that the bag passes.
class FarmSowing {
public:
    FarmSowing(FarmField& field, Point button, SoundId seedDrop, Callback onDone);

private:
    void AddMounds(FarmingRowInfo& row);
    void SeedsBagTouchHandler();
    void Sow(FarmingRowInfo::Mound& mound);

    FarmField& field_;
    SoundId seedDrop_;
    Callback onDone_;
    std::size_t currSeedsNum_ = 0;
    FarmHandTool seedsBag_;
};

}   // namespace Brastel
