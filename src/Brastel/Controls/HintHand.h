#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/Texture.h"

#include <string_view>

namespace Brastel {

/// One of the hint hands that all games share, for a HintManager. Null when the coins' atlas could not be read.
Ref<Texture> HintHand(std::string_view name = "hand_pointer");

}   // namespace Brastel
