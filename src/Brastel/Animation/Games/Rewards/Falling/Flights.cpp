/*
 * Works out where a thing goes and how long it takes, from its box, the stage and some chance. The
 * times of the escapes depend on the way in proportion to the stage's width, so a wider screen
 * does not make them slower.
 */
#include "Brastel/Animation/Games/Rewards/Falling/Flights.h"

#include "Platform/Core/Random.h"

#include <cmath>

namespace Brastel {

Escape ChickFlight(const Rectangle& box, Point stage) {
    const bool isToTheRight = box.x < stage.x / 2;
    // A chick 150 wide at x 100 on a stage of 768 flies right over 768 + 150 - 100 = 818 pixels,
    // which takes 5 * 818 / 768, about 5.3 seconds, without haste.
    const double distance = std::trunc(isToTheRight ? stage.x + box.width - box.x : box.right());
    // One in five is two to three times as fast. Of the others, those that draw more than 0.5 add
    // the draw itself, so 0.7 makes 1.7.
    double haste = 1;
    if (RandomChance(0.2))
        haste = RandomBetween(2, 3);
    else if (const double chance = RandomNumber(); chance > 0.5)
        haste += chance;
    return {{isToTheRight ? stage.x + box.width : -box.width, box.center().y}, 5 * distance / stage.x / haste};
}

Escape DinoFlight(const Rectangle& box, bool isToTheRight, Point stage) {
    const auto [x, y, width, height] = box;
    const double room = isToTheRight ? stage.x - x : x;
    const Point beyondTheSide{isToTheRight ? stage.x : -width, y - room / 2 - height};
    const Point beyondTheTop{isToTheRight ? x + 2 * y : x - 2 * y - width, -height};
    // Positions are left edges: to the right it is out once x reaches the stage's width, to the
    // left only after its own width as well.
    const double distance = std::trunc(isToTheRight ? room : room + width);
    return {room > 2 * y ? beyondTheSide : beyondTheTop, 10 * distance / (stage.x + width)};
}

Escape TurtleRun(const Rectangle& box, Point stage) {
    return {{stage.x + box.width, box.y}, 10 * (stage.x - box.x) / (stage.x + box.width)};
}

MeteorPath DrawMeteorPath(double meteorHeight, Point stage) {
    const auto isBeside = [&](double x) { return x < 0 || x > stage.x; };
    const auto inset = [&] { return 0.1 * stage.y * RandomNumber(); };
    const double fromX = stage.x * RandomBetween(-0.1, 1.1);
    const double fromY = isBeside(fromX) ? inset() : -meteorHeight;
    // A start in the left half adds 0.6, so on a stage 1000 wide fromX 200 leads to a toX between
    // 500 and 1100, and fromX 700 to one between -100 and 500.
    const double toX = stage.x * (RandomBetween(-0.1, 0.5) + (fromX < stage.x / 2 ? 0.6 : 0));
    return {{fromX, fromY}, {toX, stage.y + meteorHeight - (isBeside(toX) ? inset() : 0)}};
}

}   // namespace Brastel
