#pragma once

#include "Brastel/Animation/Games/Hunting/NewFisher/FisherSettings.h"
#include "Brastel/Animation/MiniGame/Visit.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"

namespace Brastel::NewFisher {

/// One fish, which swims to and fro in straight legs. Its place is its middle, so that it turns where it is.
///
/// It is named by its kind; the figure in it looks to the left.
class Fish : public Container {
public:
    Fish(Visit& visit, Kind kind, Shoal shoal, const Ref<SkeldaSprite>& figure, bool isFromLeft);

    Kind kind() const { return kind_; }
    bool isStar() const { return shoal_.type == FishType::STAR; }
    bool isFree() const { return isFree_ && parent(); }
    double length() const { return size_.x; }
    double girth() const { return size_.y; }

    void Enter(double y);
    /// It stops, with its nose up along a line that hangs at this angle.
    void Bite(double lineAngle);
    void ResetFish();   // back into the water, on the side that it last swam away from

private:
    void TweenFish();
    void CrossAsStar();
    double NextTurnX() const;
    double mirror() const { return isFromLeft_ ? -1 : 1; }

    Visit& visit_;
    Kind kind_;
    Shoal shoal_;
    Ref<SkeldaSprite> figure_;
    Point size_;
    bool isFromLeft_;
    bool isFree_ = false;
};

}   // namespace Brastel::NewFisher
