/*
 * Leads a player through two steps, right and then left, and remembers on the device that they
 * were done. The step that is due is held in step_, which is empty once there is nothing left to
 * teach. TweenTutorial shows that step with a pressing hand and a shaded half, and SideTouched
 * moves on when the bee has arrived.
 */
#include "Brastel/Animation/Games/Arcade/Honey/HoneyTutorial.h"

#include "Platform/Device/KeyValueStore.h"
#include "Platform/Display/Quad.h"

namespace Brastel {
namespace {

constexpr const char* STORE_NAME = "HONEY_LEVELS_INFO";

bool StartedPlay() {
    // Only the presence of the key counts, not its value.
    return KeyValueStore::Open(STORE_NAME)->Has("played");
}

void MarkPlayed() {
    const Ref<KeyValueStore> store = KeyValueStore::Open(STORE_NAME);
    store->Set("played", true);
    store->FlushOrReport();
}

}   // namespace

HoneyTutorial::HoneyTutorial(Visit& visit, GameAtlas& atlas, const DisplayObject& bee)
    : visit_(visit),
      atlas_(atlas),
      bee_(bee),
      isTutorialRun_(!StartedPlay()),
      hand_(atlas.Get("hand"), 1, HintManager::ENDLESS) {
    if (isTutorialRun_)
        step_ = BasketBee::RIGHT;
}

void HoneyTutorial::TweenTutorial() {
    StopHintManager();
    if (!step_)
        return;
    const Point place{visit_.stageWidth() * (step_ == BasketBee::RIGHT ? 0.75 : 0.25),
                      visit_.stageHeight() / 2 - atlas_.Get("hand")->height() * visit_.scale()};
    hand_.Start();
    hand_.Show(place);
    hand_.Click(1);
    GrayHalfScreen(place);
}

void HoneyTutorial::GrayHalfScreen(Point hand) {
    constexpr double DELAY = 0.25;
    const double width = visit_.stageWidth();
    const double height = visit_.stageHeight();
    const bool isRight = step_ == BasketBee::RIGHT;
    const Ref<Quad> half = Create<Quad>(width / 2, height);
    half->SetX(isRight ? width / 2 : 0);
    shading_ = Create<Container>();
    shading_->SetMask(half);
    shading_->SetTouchable(false);
    shading_->SetVisible(false);
    visit_.screen().AddBelow(shading_, bee_);

    const Ref<Image> circle = shading_->AddImage(atlas_.Get("circle_b"), {});
    circle->SetPosition(hand - Point{circle->width(), circle->height()} * 0.5);
    circle->SetAlpha(0.5);
    const Ref<Image> arrow = atlas_.NewImage(isRight ? "right_arrow" : "left_arrow");
    arrow->SetPosition({hand.x - arrow->width() / 2, height / 2});
    shading_->AddChild(arrow);
    // The call holds this shading itself, so if the step changes within the delay, the next
    // shading is not shown too early.
    visit_.After(DELAY, [shading = shading_] { shading->SetVisible(true); });
    // The circle grows from the hand to twice the stage's size, centred on the stage, while the
    // mask keeps it to one half.
    visit_.animator()
        .Animate(*circle, 1)
        .Delay(DELAY)
        .Width(2 * width)
        .Height(2 * height)
        .MoveTo(-width / 2, -height / 2);
}

void HoneyTutorial::StopHintManager() {
    hand_.Stop();
    if (shading_)
        shading_->RemoveFromParent();
}

void HoneyTutorial::SideTouched(BasketBee::Side side) {
    // An empty step_ equals neither side, so touches after the last step end here.
    if (side != step_)
        return;
    // On a stage of 1000, a bee 200 wide has to be beyond x = 700.
    if (side == BasketBee::RIGHT && bee_.x() > visit_.stageWidth() - 1.5 * bee_.width()) {
        step_ = BasketBee::LEFT;
        TweenTutorial();
    } else if (side == BasketBee::LEFT && bee_.x() <= 0) {
        step_.reset();
        StopHintManager();
        // This is stored after the second step, so a tutorial that is broken off starts again on
        // the next visit.
        MarkPlayed();
    }
}

}   // namespace Brastel
