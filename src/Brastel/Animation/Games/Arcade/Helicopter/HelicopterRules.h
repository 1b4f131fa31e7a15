#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <optional>

/// Where the helicopter lets things go, what the basket catches and where a gift comes to lie. All in pixels.
namespace Brastel::HelicopterRules {

/// Where its left edge will be at one more drop of this crossing, if there is one: only after an early drop, every
/// other time, and near the far end. `room` is the stage's width less its own.
std::optional<double> NextDropX(double droppedX, double room, bool isFlyingRight);

/// The basket is generous with gifts, and lets a bomb pass that only grazes it. It stands at the stage's lower edge.
bool CatchesGift(const Rectangle& basket, const Rectangle& gift, double stageHeight);
bool CatchesBomb(const Rectangle& basket, const Rectangle& bomb, double stageHeight);

/// The corner of a gift within the basket: three lie in the first row, then two, then one. Throws for a seventh.
Point PlaceInBasket(int slot, const Rectangle& basket, double giftWidth);

}   // namespace Brastel::HelicopterRules
