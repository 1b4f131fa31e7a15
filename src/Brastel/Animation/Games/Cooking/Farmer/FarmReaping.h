#pragma once

#include "Brastel/Animation/Games/Cooking/Farmer/FarmDrive.h"

namespace Brastel {

/// The last stage: the vehicle gathers the vegetables, and carries them away in a heap.
class FarmReaping : public FarmDrive {
public:
    FarmReaping(FarmField& field, SoundId reapSound, Callback onDone);

private:
    double StartX() const override;
    void Shift(double step) override;
    bool IsAtTheEnd(bool) const override { return vehicle_->x() >= field_.visit.stageWidth() - 1.1 * width_; }
    void Completed() override;
    void ReapNext();
    void LoadProduct();

    SoundId reapSound_;
    Ref<Image> reapVehicle_;
    Ref<Container> withLoad_ = Create<Container>();
    double loadedWidth_ = FarmRules::LOADED_WIDTH * field_.visit.scaleY();
    FarmRules::Load load_{reapVehicle_->width(), reapVehicle_->height(), loadedWidth_};
};

}   // namespace Brastel
