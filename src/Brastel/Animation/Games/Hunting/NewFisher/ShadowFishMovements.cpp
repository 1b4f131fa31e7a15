/*
 * Sends a few shadows back and forth across the stage behind the rest of the page. Each gets a
 * starting side and height, and then one tween after another, each started by the end of the last.
 * This goes on until the animator is emptied.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/ShadowFishMovements.h"

#include "Brastel/Animation/Games/Hunting/NewFisher/FishesPool.h"
#include "Platform/Core/Random.h"

namespace Brastel::NewFisher {
namespace {

double ShadowY(const Visit& visit) {
    return RandomBetween(0.65, 0.8) * visit.stageHeight();
}

/// The pictures look to the right.
void TweenShadowFish(Visit& visit, Image& shadow) {
    // The sign of the scale is the direction. To the left a shadow may go up to three widths
    // beyond the edge, so its return is delayed by a varying time.
    const double toX =
        shadow.scaleX() > 0 ? visit.stageWidth() + shadow.width() : -shadow.width() * RandomInteger(1, 3);
    const double seconds = RandomInteger(30, 60);
    visit.animator().Animate(shadow, seconds).MoveTo(toX, ShadowY(visit)).OnComplete([&visit, &shadow] {
        shadow.SetY(ShadowY(visit));
        shadow.SetScaleX(-shadow.scaleX());
        TweenShadowFish(visit, shadow);
    });
}

}   // namespace

void RunShadowFishes(Visit& visit, GameAtlas& atlas, Container& page) {
    constexpr int PICTURES = 4;
    constexpr int ROWS = 6;
    std::array<std::vector<double>, 2> freeRows;
    for (int number = 1, count = RandomInteger(1, PICTURES); number <= count; ++number) {
        const bool isFromLeft = number % 2 == 0;
        // Numbers 1 to 4 take pictures 2, 3, 4 and 1, so none appears twice.
        const Ref<Image> shadow = atlas.NewImage("shadow_" + std::to_string(1 + number % PICTURES));
        shadow->SetTouchable(false);
        shadow->SetScaleX(isFromLeft ? shadow->scaleX() : -shadow->scaleX());
        shadow->SetX(isFromLeft ? 0 : visit.stageWidth());
        shadow->SetY(TakeRow(freeRows[isFromLeft], ROWS) * visit.stageHeight());
        page.AddChild(shadow, 0);
        TweenShadowFish(visit, *shadow);
    }
}

}   // namespace Brastel::NewFisher
