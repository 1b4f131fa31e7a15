#pragma once

#include "Brastel/Animation/MiniGame/Visit.h"

namespace Brastel {

/// The one who launches the containers of the counting game while he walks from edge to edge, and his children, who run
/// off with what was counted right. All of them are drawn looking to the left.
class Shooter {
public:
    /// He stands in the middle, on top of the screen, with his upper edge at `top`.
    Shooter(Visit& visit, std::vector<Ref<Texture>> frames, double landscapeScale, double top);

    Rectangle bounds() const { return clip_->Bounds(&visit_.screen()); }
    void WalkOff();

    /// From that place, with that picture on its back, towards the farther edge.
    void SendChild(std::vector<Ref<Texture>> frames, const Ref<Image>& content, Point place);
    Container& children() const { return *children_; }   // yet to be placed

private:
    void WalkTo(double x, double seconds);
    void TurnRound();
    bool isMirrored() const { return clip_->scaleX() < 0; }

    Visit& visit_;
    Ref<Clip> clip_;
    Ref<Container> children_ = Create<Container>();
};

}   // namespace Brastel
