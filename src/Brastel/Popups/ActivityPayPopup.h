#pragma once

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"

#include <functional>

namespace Brastel {

class CoinsCounter;

/// Asks for some coins, or now and then for a video, before a small game begins. Whoever has paid plays on for a while
/// without being asked again.
class ActivityPayPopup {
public:
    ActivityPayPopup(const XmlElement& xml, GameInfo& gameInfo);

    /// Closed without paying, it calls nobody.
    void Play(std::function<void(bool isPaidByVideo)> onComplete, CoinsCounter& coinsCounter);
    AtlasLoader& atlas() { return atlas_; }

private:
    bool isFreeNow() const;
    bool isVideoOffered() const;
    void Show();
    Ref<Container> MakeOffer();
    void Close();
    void PayWithVideo();
    void PayWithCoins();
    void RememberPayment(bool isVideo);

    GameInfo& gameInfo_;
    AtlasLoader atlas_;
    std::function<void(bool)> onComplete_;
    Weak<CoinsCounter> coinsCounter_;
    Ref<Container> page_;
    ButtonClickTracker closeTap_;
    ButtonClickTracker videoTap_;
    ButtonClickTracker coinsTap_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
