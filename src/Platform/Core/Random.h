#pragma once

#include <cstdint>

namespace Platform {

/// The app's one source of chance. A test or a repeatable run seeds it; otherwise each start differs.
void SeedRandom(std::uint64_t seed);
double RandomNumber();                                               // 0 ≤ x < 1, uniform
std::int32_t RandomInteger(std::int32_t first, std::int32_t last);   // both included

}   // namespace Platform
