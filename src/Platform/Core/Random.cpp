/*
 * Draws numbers, indices and chances from two separate Mersenne Twister generators, so that
 * drawing from one leaves the sequence of the other alone. Both sit in one static object, made on
 * first use with seeds from the random device, and SeedRandom restarts the two together. Ranges
 * and indices scale what DrawFrom returns.
 */
#include "Platform/Core/Random.h"

#include "Platform/Core/EffectChance.h"

#include <random>
#include <stdexcept>

namespace Platform {

namespace {

struct RandomSources {
    std::mt19937_64 play{std::random_device{}()};
    std::mt19937_64 effects{std::random_device{}()};
};

RandomSources& randomSources() {
    static RandomSources sources;
    return sources;
}

double DrawFrom(std::mt19937_64& source) {
    // The upper 53 bits fit a double exactly, so the largest result is 1 - 2^-53 and 1 itself
    // never comes out.
    return double(source() >> 11) * 0x1p-53;
}

std::size_t DrawIndexFrom(std::mt19937_64& source, std::size_t count) {
    if (count == 0)
        throw std::out_of_range("Nothing to choose from");
    return std::size_t(DrawFrom(source) * double(count));
}

}   // namespace

void SeedRandom(std::uint64_t seed) {
    randomSources().play.seed(seed);
    randomSources().effects.seed(~seed);
}

double RandomNumber() {
    return DrawFrom(randomSources().play);
}

double RandomBetween(double from, double to) {
    return from + RandomNumber() * (to - from);
}

std::int32_t RandomInteger(std::int32_t first, std::int32_t last) {
    const double count = double(last) - first + 1;
    // For 1 to 6 the count is 6, and a draw of 0.99 gives 1 + 5 = 6. An empty or single-number
    // range returns first without using up a draw.
    return count <= 1 ? first : std::int32_t(std::int64_t(first) + std::int64_t(RandomNumber() * count));
}

bool RandomChance(double probability) {
    return RandomNumber() < probability;
}

std::size_t RandomIndex(std::size_t count) {
    return DrawIndexFrom(randomSources().play, count);
}

std::size_t EffectRandomIndex(std::size_t count) {
    return DrawIndexFrom(randomSources().effects, count);
}

double EffectRandomBetween(double from, double to) {
    return from + DrawFrom(randomSources().effects) * (to - from);
}

}   // namespace Platform
