#pragma once

#include "Platform/Core/Random.h"

#include <utility>

/// Choices that are only seen or heard: which cheer, which sparkle. They never change what a game deals next.
namespace Platform {

std::size_t EffectRandomIndex(std::size_t count);   // see RandomIndex

template <class List>
decltype(auto) EffectRandomElement(List& list) {
    return list[EffectRandomIndex(std::size(list))];
}

template <class List>
void EffectShuffle(List& list) {
    for (std::size_t size = std::size(list); size > 1; --size)
        std::swap(list[EffectRandomIndex(size)], list[size - 1]);
}

}   // namespace Platform
