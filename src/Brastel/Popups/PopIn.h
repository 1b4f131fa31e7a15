#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/Quad.h"

namespace Brastel {

/// Darkens the screen and lets a popup spring up in its middle.
///
///     shade_ = PopIn(*this);
///     …
///     Utils::Destroy(shade_);
///
/// The popup grows to the scale it has now. The dark sheet swallows all taps beside it.
Ref<Quad> PopIn(DisplayObject& popup);

}   // namespace Brastel
