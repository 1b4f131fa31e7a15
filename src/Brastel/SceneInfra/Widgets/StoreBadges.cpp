/*
 * Makes an image of the badge whose name is a prefix plus the language code. Load has to finish
 * before badgeImage can find a texture. The last image is remembered, so that the next request or
 * Unload can dispose of it.
 */
#include "Brastel/SceneInfra/Widgets/StoreBadges.h"

#include "Brastel/Config/AppSetting.h"

namespace Brastel {

StoreBadges::StoreBadges(const std::string& atlasPath, bool hasPlainNames, const AppSetting& setting)
    : loader_(atlasPath), setting_(setting), storePlayBadgePrefix_(hasPlainNames ? "" : "google_play_badge_") {}

void StoreBadges::Load(Callback onLoadComplete) {
    // The outcome is dropped: the waiting caller is told after a failed load too.
    loader_.Load([onLoadComplete = std::move(onLoadComplete)](bool) mutable { CallOnce(onLoadComplete); });
}

void StoreBadges::Unload() {
    if (badgeImage_)
        badgeImage_->Dispose();
    badgeImage_ = nullptr;
    loader_.Unload();
}

Ref<Image> StoreBadges::badgeImage() {
    if (badgeImage_)
        badgeImage_->Dispose();
    Ref<Texture> badge = loader_.AtlasTextureFromName(storePlayBadgePrefix_ + setting_.language().language());
    if (!badge)
        badge = loader_.AtlasTextureFromName(storePlayBadgePrefix_ + "en");
    badgeImage_ = badge ? Create<Image>(badge) : nullptr;
    return badgeImage_;
}

}   // namespace Brastel
