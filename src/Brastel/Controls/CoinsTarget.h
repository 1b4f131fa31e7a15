#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Container.h"

#include <cstdint>

namespace Brastel {

/// Something on the screen that coins fly to.
class CoinsTarget : public Container {
public:
    /// From a point of the stage. They are the child's at once, whatever becomes of the flight.
    virtual void flyCoins(std::uint32_t numCoins, Point flyFrom, Callback onComplete = nullptr) = 0;
};

}   // namespace Brastel
