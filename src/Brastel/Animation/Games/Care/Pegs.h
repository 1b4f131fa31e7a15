#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <optional>
#include <vector>

namespace Brastel {

/// Pegs or hangers, each of which holds one piece of washing.
class Pegs {
public:
    /// A cloth must cover more than `share` of a peg's own area.
    Pegs(std::vector<Rectangle> places, double share)
        : places_(std::move(places)), isFree_(places_.size(), true), share_(share) {}

    const Rectangle& operator[](std::size_t peg) const { return places_.at(peg); }

    /// The first free one that the cloth covers well enough; it is taken from now on.
    std::optional<std::size_t> Take(const Rectangle& cloth) {
        for (std::size_t peg = 0; peg < places_.size(); ++peg)
            if (isFree_[peg] && places_[peg].Intersection(cloth).area() > share_ * places_[peg].area()) {
                isFree_[peg] = false;
                return peg;
            }
        return std::nullopt;
    }

private:
    std::vector<Rectangle> places_;
    std::vector<bool> isFree_;
    double share_;
};

}   // namespace Brastel
