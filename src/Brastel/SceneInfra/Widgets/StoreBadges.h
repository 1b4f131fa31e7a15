#pragma once

#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Display/Image.h"

namespace Brastel {

class AppSetting;

/// The badge of an app store, in the language of the app or else in English.
class StoreBadges {
public:
    /// The pictures are named "de" or "google_play_badge_de".
    StoreBadges(const std::string& atlasPath, bool hasPlainNames, const AppSetting& setting);

    void Load(Callback onLoadComplete);
    void Unload();
    Ref<Image> badgeImage();   // a new one each time, in place of the last; null when the atlas has none

private:
    AtlasLoader loader_;
    const AppSetting& setting_;
    std::string storePlayBadgePrefix_;
    Ref<Image> badgeImage_;
};

}   // namespace Brastel
