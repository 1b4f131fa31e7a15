/*
 * Shows a shower head that can be pulled about, with a hose that bends after it and a jet of water
 * from its rose. The constructor records where the hose joints and the rose are at rest; MoveBy
 * limits each movement and turns it into a pull away from that rest, from which BendHose places
 * the joints. SetKind swaps head and jet, and TurnOff leaves the head without water.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/Bath/HandShower.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace Brastel::PetCare {
namespace {

constexpr Point ROSE{48, 57};   // in the picture of the head
constexpr double WATER_SCALE = 1.5;

std::string HoseBone(std::size_t joint) {
    return "hose_" + std::to_string(joint);
}

}   // namespace

HandShower::HandShower(GamePlay& play, double y, const Rectangle& drain)
    : play_(play), figure_(play.NewFigure(play.files().figures, "shower")) {
    if (!figure_->GetDisplay("head"))
        throw std::out_of_range("The figure shower has no slot head");
    head_ = Ref(*figure_->GetDisplay("head"));
    const Figure& rig = figure_->rigView();
    // Only the head can be grabbed; the hose lets touches through.
    for (const Ref<DisplayObject>& part : rig.children())
        part->SetTouchable(part == head_.get());
    // Joints are numbered from 0 without gaps: the first missing number ends the hose.
    while (rig.Slot(HoseBone(hose_.size())))
        hose_.push_back(rig.BonePosition(HoseBone(hose_.size())));

    figure_->SetScale(play.scale());
    figure_->SetPosition({play.stageWidth() - figure_->width() / 3, y});
    figure_->SetPivotX(ROSE.x);
    figure_->SetPivotY(ROSE.y);
    const auto hidden = Create<Quad>(drain.width, drain.height);
    hidden->SetPosition({drain.x, drain.y});
    // The mask is inverted: water is hidden inside the drain, so the jet seems to end at the water
    // in the tub.
    water_->SetMask(hidden, true);
    AddChild(water_);
    AddChild(figure_);
    // Taken once the figure has its scale, place and pivot, since later pulls are measured from
    // here.
    roseAtRest_ = Rose();
    SetKind("blue");
}

Point HandShower::Rose() const {
    const Rectangle head = head_->Bounds(this);
    return Point{head.x, head.y} + ROSE * play_.scale();
}

void HandShower::SetKind(const std::string& kind) {
    head_->SetTexture(play_.files().pictures.main.Get("shower_" + kind));
    // Clears the old jet first. A kind without an effect gets its head but no water.
    TurnOff();
    const auto effect = play_.files().water.find(kind);
    if (effect == play_.files().water.end())
        return;
    jet_ = play_.NewParticles(*effect->second);
    jet_->SetScale(WATER_SCALE * play_.scale());
    // The emitter is set in the jet's own scaled coordinates: at a jet scale of 1.2, a rose at x
    // 240 becomes 200.
    jet_->SetEmitter(Rose() * (1 / jet_->scale()));
    jet_->Start();
    water_->AddChild(jet_);
}

void HandShower::TurnOff() {
    water_->RemoveChildren();
    jet_ = nullptr;
}

void HandShower::MoveBy(Point way) {
    const Rectangle head = head_->Bounds(this);
    const Point wanted = Rose() + way;
    // Keeps the rose on the stage and in its upper half. If the stage were too small for both
    // limits, the upper one wins.
    const Point rose{std::min(std::max(wanted.x, 0.6 * head.width), play_.stageWidth() - ROSE.x * play_.scale()),
                     std::min(std::max(wanted.y, head.height / 3), play_.stageHeight() / 2)};
    // The whole way from rest, not this step, in the figure's unscaled units.
    const Point pull = (rose - roseAtRest_) * (1 / play_.scale());
    figure_->rigView().SetBoneOffset("head", {.x = pull.x, .y = pull.y});
    BendHose(pull);
    if (jet_)
        jet_->SetEmitter(rose * (1 / jet_->scale()));
}

/// Each joint goes along less than the one before, in a wave; each piece turns and stretches to reach the next.
void HandShower::BendHose(Point pull) {
    const auto moved = [&](std::size_t joint) {
        // Slack runs from 1 at joint 0, which follows the head fully, to 0 at the last, which
        // stays; the wave is zero at both. With 5 joints and a pull of (100, 40), joint 2 has
        // slack 0.5 and moves by (25, 36).
        const double slack = 1 - double(joint) / double(hose_.size() - 1);
        const double wave = 0.16 * pull.x * std::sin(3 * PI * slack);
        return hose_[joint] + Point{pull.x * slack * slack, pull.y * slack - wave};
    };
    const auto direction = [](Point way) { return std::atan2(way.y, way.x); };
    // The last joint has no next one to reach and keeps its place. With fewer than two joints
    // nothing runs, so the division above cannot meet a zero.
    for (std::size_t joint = 0; joint + 1 < hose_.size(); ++joint) {
        const Point from = moved(joint), to = moved(joint + 1), shift = from - hose_[joint];
        // Offsets are relative to rest: a piece 20 long that must now span 30 gets scaleX 1.5.
        figure_->rigView().SetBoneOffset(HoseBone(joint),
                                         {.x = shift.x,
                                          .y = shift.y,
                                          .rotation = direction(to - from) - direction(hose_[joint + 1] - hose_[joint]),
                                          .scaleX = Distance(from, to) / Distance(hose_[joint], hose_[joint + 1])});
    }
}

}   // namespace Brastel::PetCare
