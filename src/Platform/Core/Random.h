#pragma once

#include <cstddef>
#include <cstdint>
#include <iterator>

namespace Platform {

/// The app's one source of chance. A test or a repeatable run seeds it; otherwise each start differs.
void SeedRandom(std::uint64_t seed);
double RandomNumber();                                               // 0 ≤ x < 1, uniform
double RandomBetween(double from, double to);                        // any real number from the one up to the other
std::int32_t RandomInteger(std::int32_t first, std::int32_t last);   // both included
bool RandomChance(double probability);                               // 0: never, 1: always

/// A place in a list of so many. Throws std::out_of_range when the list is empty.
std::size_t RandomIndex(std::size_t count);

/// One of a list that is not empty.
///
///     const std::string& praise = RandomElement(praises_);
template <class List>
decltype(auto) RandomElement(List& list) {
    return *std::next(std::begin(list), std::ptrdiff_t(RandomIndex(std::size(list))));
}
/// Of a list that is about to go, a copy.
template <class List>
auto RandomElement(const List&& list) {
    return RandomElement(list);
}

/// Like RandomBetween, for what is only looked at: sparkles, confetti, a wobble. It has a source of its own, seeded
/// together with the other, so that one sparkle more does not change what a game deals next.
double EffectRandomBetween(double from, double to);

}   // namespace Platform
