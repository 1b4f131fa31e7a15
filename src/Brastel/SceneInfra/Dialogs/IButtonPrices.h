#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/TextureAtlas.h"

#include <string>

namespace Brastel {

/// Whoever puts prices on the buttons of a popup, and takes their taps until they are paid for.
class IButtonPrices {
public:
    virtual ~IButtonPrices() = default;
    /// Shows the price on the button and pauses its tap; one that costs nothing stays as it is.
    virtual void AddCost(const std::string& itemName, Container& button, ButtonClickTracker& tap,
                         TextureAtlas* badges) = 0;
    /// Pauses the taps of all that still has a price, after somebody has started them again.
    virtual void StopOriginalTrackers() = 0;
};

}   // namespace Brastel
