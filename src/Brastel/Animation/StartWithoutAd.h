#pragma once

#include <cstdint>

namespace Brastel {

/// An attribute of an AnimationInterface: its start asks for no interstitial. Its host may still do so.
constexpr std::uint32_t ANIMATION_STARTS_WITHOUT_AD = 16;

}   // namespace Brastel
