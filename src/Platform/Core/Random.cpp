#include "Platform/Core/Random.h"

#include <random>

namespace Platform {

namespace {
std::mt19937_64& source() {
    static std::mt19937_64 source{std::random_device{}()};
    return source;
}
}   // namespace

void SeedRandom(std::uint64_t seed) {
    source().seed(seed);
}

double RandomNumber() {
    return double(source()() >> 11) * 0x1p-53;
}

std::int32_t RandomInteger(std::int32_t first, std::int32_t last) {
    const double count = double(last) - first + 1;
    return count <= 1 ? first : std::int32_t(std::int64_t(first) + std::int64_t(RandomNumber() * count));
}

}   // namespace Platform
