#include "Brastel/Animation/Games/Cooking/Farmer/FarmPloughing.h"

#include <algorithm>
#include <cmath>

namespace Brastel {

FarmPloughing::FarmPloughing(FarmField& field, SoundId engine, Callback onDone) : FarmDrive(field) {
    constexpr double OVERLAP = 2;   // pixels: where a picture is enlarged, its edge is faint
    Visit& visit = field.visit;
    for (FarmingRowInfo& row : field.rows)
        do {
            const Ref<Image> groove = field.AddPicture("groove", visit.scaleY());
            grooveWidth_ = std::max(std::floor(groove->width()), 1.0);
            groove->SetWidth(grooveWidth_ + OVERLAP);
            groove->SetPosition({double(row.grooves.size()) * grooveWidth_, row.y});
            groove->SetVisible(false);
            row.grooves.push_back(groove);
        } while (double(row.grooves.size()) * grooveWidth_ < visit.stageWidth());

    constexpr double FRAMES_PER_SECOND = 8;
    const Ref<Clip> tractor = visit.NewClip(field.atlas.Frames("tractor_"), FRAMES_PER_SECOND);
    tractor->SetName("tractor");
    tractor->SetScale(0.6 * visit.scaleY());
    engine_ = visit.sounds().Loop(engine);
    Drive(tractor, std::move(onDone));
}

void FarmPloughing::Shift(double step) {
    vehicle_->SetX(vehicle_->x() + step);
    ShowGroovesBefore(vehicle_->x());
}

bool FarmPloughing::IsAtTheEnd(bool isFingerLifted) const {
    const double lastX = field_.visit.stageWidth() - width_;
    return vehicle_->x() >= lastX - grooveWidth_ / 2 || (isFingerLifted && vehicle_->x() >= 0.9 * lastX);
}

void FarmPloughing::ShowGroovesBefore(double x) {
    std::size_t& next = row().currAvailableGroove;
    for (; next < row().grooves.size() && row().grooves[next]->x() < x; ++next)
        row().grooves[next]->SetVisible(true);
}

}   // namespace Brastel
