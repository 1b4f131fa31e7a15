#include "Brastel/Animation/Games/Rewards/Spinner/PrizeWheel.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"

#include <algorithm>
#include <cmath>

namespace Brastel {
namespace {

constexpr double ARC = 2 * PI / ARC_COUNT;
constexpr double HUB_INSET = 150;   // design units, from the top and from the right
constexpr int LIGHT_COUNT = 24;
constexpr double LIGHT_INSET = 18;
constexpr double LABEL_RADIUS = 0.6;   // of that of the lights
constexpr double ICON_RADIUS = 1.3;    // of that of the labels
constexpr double SPIN_SECONDS = 10;

Point OnCircle(double radius, double angle) {
    return {radius * std::cos(angle), radius * std::sin(angle)};
}

}   // namespace

PrizeWheel::PrizeWheel(Visit& visit, GameAtlas& atlas, Ref<Texture> face, Ref<Texture> rim)
    : visit_(visit), atlas_(atlas), centre_{visit.stageWidth() - HUB_INSET * visit.scale(), HUB_INSET * visit.scale()} {
    wheel_->SetName("wheel");
    wheel_->SetPosition(centre_);
    visit.screen().AddChild(wheel_);
    AddCentred(*wheel_, Create<Image>(std::move(face)), {})->SetRotation(ARC / 2);   // dividers between the labels
    bottom_ = centre_.y + wheel_->height() / 2;

    rimRadius_ = AddCentred(visit.screen(), Create<Image>(std::move(rim)), centre_)->width() / 2;
    const double lightRadius = rimRadius_ - (LIGHT_INSET + atlas.Frames("light_")[0]->width() / 2) * visit.scale();
    AddLights(lightRadius);
    AddArcs(LABEL_RADIUS * lightRadius);
    AddPointer();
}

Ref<Image> PrizeWheel::AddCentred(Container& parent, Ref<Image> picture, Point place) const {
    picture->SetScale(visit_.scale());
    picture->AlignPivot(0.5, 0.5);
    picture->SetPosition(place);
    picture->SetTouchable(false);
    parent.AddChild(picture);
    return picture;
}

void PrizeWheel::AddLights(double radius) {
    for (int light = 1; light <= LIGHT_COUNT; ++light)
        AddCentred(visit_.screen(), visit_.NewClip(atlas_.Frames("light_"), 2 + 0.2 * RandomInteger(1, 5)),
                   centre_ + OnCircle(radius, light * 2 * PI / LIGHT_COUNT));
}

void PrizeWheel::AddArcs(double radius) {
    for (const Prize& prize : WHEEL_PRIZES)
        arcs_.push_back(&prize);
    arcs_ = Utils::Shuffle(arcs_);
    for (int arc = 0; arc < ARC_COUNT; ++arc) {
        const Prize& prize = *arcs_[arc];
        const double angle = (arc + 1) * ARC;
        AddCentred(*wheel_, atlas_.NewImage(prize.label()), OnCircle(radius, angle))->SetRotation(angle - PI / 2);
        AddCentred(*wheel_, atlas_.NewImage(prize.kind == Prize::GOLD ? "coin" : "spinner_icon"),
                   OnCircle(ICON_RADIUS * radius, angle))
            ->SetName(prize.key());
    }
}

void PrizeWheel::AddPointer() {
    const Ref<Image> pointer = atlas_.NewImage("spinner_1");
    const Point place = centre_ + OnCircle(rimRadius_ - 0.3 * pointer->height(), 3.5 * ARC) +
                        Point{-pointer->width() / 5, pointer->height() / 2};
    AddCentred(visit_.screen(), pointer, place)->SetRotation(-ARC / 2);
}

Point PrizeWheel::pointerTip() const {
    return centre_ + OnCircle(0.85 * rimRadius_, 4 * ARC);
}

void PrizeWheel::TurnTo(const Prize& prize, SoundId tick, Callback onStop) {
    const int target = int(std::ranges::find(arcs_, &prize) - arcs_.begin());
    const int steps = CalcSteps(std::exchange(currentArc_, target), target);
    const auto listen = [this, tick, before = std::make_shared<double>(wheel_->rotation())] {
        if (std::exchange(*before, wheel_->rotation()) > 0 && wheel_->rotation() < 0)
            visit_.sounds().Play(tick);
    };
    visit_.animator()
        .Animate(*wheel_, SPIN_SECONDS, EaseOut)
        .Rotation(wheel_->rotation() + steps * ARC + RandomInteger(10, 15) * 2 * PI)
        .OnUpdate(listen)
        .OnComplete(visit_.Bind(std::move(onStop)));
}

}   // namespace Brastel
