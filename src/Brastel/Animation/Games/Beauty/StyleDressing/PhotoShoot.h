#pragma once

#include "Brastel/Animation/Games/Beauty/StyleDressing/DressedFigure.h"
#include "Brastel/Animation/Kit/BlowBubbles.h"
#include "Brastel/Controls/Gallery/BackgroundPopupSelector.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"

#include <optional>

namespace Brastel {

/// The end of dressing up: the photographer and his flash, the choice of a background, bubbles, and the result. It
/// begins when it is made, and ends the visit.
class PhotoShoot {
public:
    PhotoShoot(Visit& visit, DressingStudio& studio, DressedFigure& figure, DisplayObject& galleryButton,
               Ref<CoinsCounter> coins, std::uint32_t collectedCoins);

private:
    void Flash();
    void OfferBackgrounds();
    void KeepPhoto(Container& photo);
    void ShowFeedback();

    Visit& visit_;
    DressingStudio& studio_;
    DressedFigure& figure_;
    DisplayObject& galleryButton_;
    Ref<CoinsCounter> coins_;
    std::uint32_t collectedCoins_;
    Ref<Image> photographer_;
    Ref<BackgroundPopupSelector> selector_;
    std::optional<BlowBubbles> bubbles_;
    std::optional<FeedbackDialog> feedback_;
};

}   // namespace Brastel
