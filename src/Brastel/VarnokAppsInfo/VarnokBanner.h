#pragma once

#include "Brastel/Assets/IAsset.h"
#include "Brastel/SceneInfra/Trackers/LongTouchTracker.h"
#include "Brastel/VarnokAppsInfo/Promotion.h"
#include "Platform/Display/Container.h"

namespace Brastel {

class GameInfo;

/// A strip at the bottom of a scene that offers another app of the maker, in two pictures by turns. A press leads to
/// the store and brings the next app; where the parental gate guards that, the strip has to be held.
///
/// One serves all scenes that have a <varnok_banner/>, if the root of data.xml has one too. With no app to offer there
/// is no strip, and outside those scenes it keeps no picture.
class VarnokBanner {
public:
    explicit VarnokBanner(GameInfo& gameInfo);

    void Load(Callback onLoadComplete);   // chooses the app that comes next; without a callback: nothing at all
    void AddBanner();
    void RemoveBanner();
    void AddEventsListners();
    void RemoveEventsListners();

private:
    struct Offer {
        std::uint32_t appId;
        Ref<IAsset> first, second;
    };
    void Prepare(std::uint32_t appId, Callback onLoadComplete);
    void ShowPrepared();
    void ShowFirstImage(double seconds);
    void ShowSecondImage();
    void ShowImage(const IAsset& picture);
    void Pressed();
    void Released();
    void OpenStorePage();

    GameInfo& gameInfo_;
    Promotion apps_;
    std::optional<Offer> current_;
    std::optional<Offer> next_;
    bool isNextForThisScene_ = false;   // a press asked for it, and not the load of a scene
    bool isAtGate_ = false;             // the gate counts down for the strip, and not for another button
    Ref<Container> adSprite_ = Create<Container>();
    LongTouchTracker adClickTracker_{[this](DisplayObject&) { Pressed(); }, [this](DisplayObject&) { Released(); }};
    CallbackScope alternation_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
