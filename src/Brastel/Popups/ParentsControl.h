#pragma once

#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Core/Xml.h"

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

    void Load(Callback onComplete);
    void Unload() { atlas_.Unload(); }

private:
    GlobalGameInfo& context_;
    bool isChildrensMode_;
    AtlasLoader atlas_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
