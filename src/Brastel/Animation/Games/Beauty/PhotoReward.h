#pragma once

#include "Brastel/Animation/Kit/BlowBubbles.h"
#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/Animation/MiniGame/Visit.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"

#include <optional>

namespace Brastel {

/// What follows a photo: ten bubbles with coins, then the offer of a video or the result. Closing that ends the visit.
class PhotoReward {
public:
    struct Setting {
        GameAtlas& bubbles;
        std::vector<std::uint32_t> odds;   // of no coin in a bubble, one, two …
        std::string videoName;
        XmlElement popup;   // with the number "points"
        GameAtlas& popupPictures;
        std::uint32_t earlierCoins;   // of this visit
    };

    PhotoReward(Visit& visit, Ref<CoinsCounter> coins, Setting setting);

private:
    void ShowResult();

    Visit& visit_;
    Ref<CoinsCounter> coins_;
    Setting setting_;
    BlowBubbles bubbles_;
    std::optional<FeedbackDialog> result_;
};

}   // namespace Brastel
