#pragma once

#include "Brastel/Assets/Assets.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Core/Callback.h"

#include <cstdint>
#include <vector>

namespace Brastel {

/// Other apps of the maker, offered on the way out. It exists only where its pictures do, and refuses to show itself
/// until they are loaded.
class MoreAppsPopup {
public:
    static bool isAvailable(const Assets& assets) {
        return assets.IsAssetAvailable("varnok_ads_popup/more_apps_1.png");
    }
    MoreAppsPopup(FirebaseWrapper& /*analytics*/, std::uint32_t /*appId*/,
                  const std::vector<std::uint32_t>& /*weights*/, bool /*isFamilyModeEnabled*/, bool /*isControlled*/) {}

    void LoadCriticalAssets(Callback onLoadComplete, bool /*isStartScene*/) { CallOnce(onLoadComplete); }
    void LoadRemainingAssets() {}
    bool isLoadCompleted() const { return true; }   // or it could not be loaded
    void Unload() {}
    bool isAdActive() const { return false; }   // it is on the screen
    void PlayButtonClicked() {}                 // the back key may show it again
    bool RemoveAd() { return false; }           // true: it was
    bool ShowAd(bool /*isBackKey*/, bool /*isPosterAllowed*/, bool /*isForced*/ = false) { return false; }
};

}   // namespace Brastel
