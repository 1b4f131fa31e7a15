#pragma once

#include "Brastel/Animation/Games/Beauty/PhotoReward.h"
#include "Brastel/Animation/Games/Beauty/SlowPhoto.h"
#include "Brastel/Animation/Games/Beauty/StyleDressing/DressedFigure.h"
#include "Brastel/Controls/Gallery/BackgroundPopupSelector.h"

#include <optional>

namespace Brastel {

/// The end of dressing up: the photographer and his flash, the choice of a background, bubbles, and the result. It
/// begins when it is made, and ends the visit.
class PhotoShoot {
public:
    PhotoShoot(Visit& visit, DressingStudio& studio, DressedFigure& figure, DisplayObject& galleryButton,
               Ref<CoinsCounter> coins, std::uint32_t collectedCoins);

    void FinishPhoto();   // at once, if it is being taken

private:
    void OfferBackgrounds();
    void KeepPhoto(Container& photo);

    Visit& visit_;
    DressingStudio& studio_;
    DressedFigure& figure_;
    DisplayObject& galleryButton_;
    Ref<CoinsCounter> coins_;
    std::uint32_t collectedCoins_;
    Weak<BackgroundPopupSelector> selector_;
    std::optional<SlowPhoto> photo_;
    std::optional<PhotoReward> reward_;
};

}   // namespace Brastel
