#pragma once

#include "Brastel/Animation/Games/Cooking/Farmer/FarmDrive.h"

namespace Brastel {

/// The first stage: a furrow opens behind the tractor.
class FarmPloughing : public FarmDrive {
public:
    FarmPloughing(FarmField& field, SoundId engine, Callback onDone);

private:
    double StartX() const override { return grooveWidth_; }
    void Started() override { ShowGroovesBefore(grooveWidth_); }
    void Shift(double step) override;
    bool IsAtTheEnd(bool isFingerLifted) const override;
    void Leaving() override { ShowGroovesBefore(field_.visit.stageWidth()); }
    void Completed() override { engine_->Stop(); }
    void ShowGroovesBefore(double x);

    double grooveWidth_ = 0;
    Ref<SoundChannel> engine_;
};

}   // namespace Brastel
