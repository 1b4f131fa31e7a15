/*
 * Shows a lesson on a layer of its own: a hand that clicks in the middle of one half, and a circle
 * that grows until it shades that half. The layer hangs on the parent until the destructor takes
 * it off, hand and shade included.
 */
#include "Brastel/Animation/Games/Jumper/PenguineJump/Tutorial.h"

#include "Platform/Display/Quad.h"

namespace Brastel::Jumping {

Tutorial::Tutorial(const JumperGameInfo& info, Container& parent, Side side)
    : side_(side), hand_(info.mainAtlas.Get("hand"), 1, HintManager::ENDLESS, std::nullopt, layer_.get()) {
    const Point point{info.visit.stageWidth() * (side == Side::LEFT ? 0.25 : 0.75),
                      info.visit.stageHeight() / 2 - hand_.HintHeight()};
    // The layer lies over the game, and touches must pass through it to the half being taught.
    layer_->SetTouchable(false);
    parent.AddChild(layer_);
    GrayHalfScreen(info, point);
    hand_.Start();
    hand_.Show(point);
    hand_.Click(1);
}

void Tutorial::GrayHalfScreen(const JumperGameInfo& info, Point point) {
    const double width = info.visit.stageWidth();
    const double height = info.visit.stageHeight();
    const auto half = Create<Quad>(width / 2, height);
    half->SetX(side_ == Side::LEFT ? 0 : width / 2);
    const auto shade = Create<Container>();
    shade->SetMask(half);
    layer_->AddChild(shade);

    const Ref<Image> circle = info.mainAtlas.NewImage("circle_b");
    circle->SetPosition(point - Point{circle->width(), circle->height()} * 0.5);
    circle->SetAlpha(0.5);
    circle->SetVisible(false);
    shade->AddChild(circle);
    // The circle ends twice as large as the stage and centred on it: for 400 by 600 it is 800 by
    // 1200 at (-200, -300). The mask cuts it off at the middle of the screen.
    info.visit.animator()
        .Animate(*circle, 1)
        .Delay(0.5)
        .OnStart([&image = *circle] { image.SetVisible(true); })
        .MoveTo(-width / 2, -height / 2)
        .Width(2 * width)
        .Height(2 * height);
}

}   // namespace Brastel::Jumping
