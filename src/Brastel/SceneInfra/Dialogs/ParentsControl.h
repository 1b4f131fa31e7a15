#pragma once

#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Core/Xml.h"
#include "Platform/Device/Timer.h"
#include "Platform/Display/Image.h"

#include <memory>

namespace Brastel {

class GlobalGameInfo;
class ParentControlPopup;

/// The gate for grown-ups in front of whatever leads out of the app.
///
///     <parents_control spritesheet_path="spritesheets/parents_control">
///         <popup> … </popup>      see ParentControlPopup
///     </parents_control>
///
/// A guarded button has to be held for three seconds, while a strip beside it counts down: "press_hold_3", "_2", "_1".
///
///     gate->StartShow(button.StageBounds(), callbacks_.Bind([this] { OpenStorePage(); }));
///     gate->StopShow();                                                // the finger has lifted
///
/// What is guarded depends on the device. On iOS, with the popup described, the app is in children's mode: everything
/// is, and the shop asks a sum first.
class ParentsControl {
public:
    ParentsControl(GlobalGameInfo& context, const XmlElement& xml, bool isIOS);
    ~ParentsControl();

    bool IsMoreAppsControlled() const;
    bool IsVarnokAdsControlled() const { return IsMoreAppsControlled(); }
    bool IsShopControlled() const { return isIOSKidsMode_; }
    bool IsRateUsControlled() const { return isIOSKidsMode_; }
    ParentControlPopup* Popup() const { return popup_.get(); }   // null when it is not described

    void Load(Callback onComplete);
    void Unload();

    /// `button` is where it lies on the stage. One countdown runs at a time: a second button takes it over.
    void StartShow(const Rectangle& button, Callback onDone);
    void StopShow();   // harmless when nothing counts

private:
    void ShowPicture();
    void RemovePicture();
    void CountDown();

    GlobalGameInfo& context_;
    bool isIOSKidsMode_;
    AtlasLoader atlas_;
    std::unique_ptr<ParentControlPopup> popup_;
    Ref<Image> picture_;   // of the countdown, or of one that fades
    Rectangle place_;
    Callback onDone_;
    Timer countdown_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
