#pragma once

#include "Brastel/Popups/ParentControlPopup.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Core/Xml.h"
#include "Platform/Device/Timer.h"

#include <memory>

namespace Brastel {

class GlobalGameInfo;

/// The gate for grown-ups in front of whatever leads out of the app. What it guards depends on the device: with its own
/// question popup, on iOS, everything; elsewhere the offers of other apps, where no ads are shown anyway.
class ParentsControl {
public:
    ParentsControl(GlobalGameInfo& context, const XmlElement& xml, bool isIOS);

    bool IsMoreAppsControlled() const;
    bool IsVarnokAdsControlled() const { return IsMoreAppsControlled(); }
    bool IsShopControlled() const { return isChildrensMode_; }
    bool IsRateUsControlled() const { return isChildrensMode_; }

    /// A finger holds a guarded button, which lies there on the stage. `onDone` comes when it has held on long enough.
    void StartShow(const Rectangle& button, Callback onDone);
    void StopShow() { countdown_.Stop(); }   // it has let go

    ParentControlPopup* Popup() const { return popup_.get(); }   // null: no question is configured

    void Load(Callback onComplete);
    void Unload() { atlas_.Unload(); }

private:
    GlobalGameInfo& context_;
    bool isChildrensMode_;
    AtlasLoader atlas_;
    std::unique_ptr<ParentControlPopup> popup_;
    static constexpr double HOLD_MS = 3000;
    Callback onHeld_;
    Timer countdown_{HOLD_MS, 1, [this] { CallOnce(onHeld_); }};
    CallbackScope callbacks_;
};

}   // namespace Brastel
