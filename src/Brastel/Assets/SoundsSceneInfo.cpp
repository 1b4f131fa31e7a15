/*
 * Keeps the asset indexes of one owner's sounds and loads or unloads them together. A request
 * waits in onLoadComplete_ until the loader reports back, and the flags tell whether the set is
 * ready, loading, or loading again after a reset.
 */
#include "Brastel/Assets/SoundsSceneInfo.h"

#include "Brastel/Assets/Assets.h"
#include "Brastel/Assets/AssetsLoader.h"
#include "Brastel/Config/AppSetting.h"

#include <stdexcept>

namespace Brastel {

void SoundsSceneInfo::AddSound(std::uint32_t assetIndex) {
    assetIndexes_.push_back(assetIndex);
    isSoundsReady_ = false;
}

void SoundsSceneInfo::LoadSounds(Callback onLoadComplete) {
    // A set that is ready calls back at once and starts no loader.
    if (isSoundsReady_)
        return CallOnce(onLoadComplete);
    // Joining a running load is allowed only when ResetLoadIndication started it.
    if (isLoading_ && !isLoadedAnew_)
        throw std::logic_error("Expecetd first to reset any load sound indication");

    onLoadComplete_.Add(std::move(onLoadComplete));
    if (!isLoading_)
        StartLoading();
}

void SoundsSceneInfo::StartLoading() {
    std::vector<AssetLoadInfo> files;
    for (const std::uint32_t index : assetIndexes_) {
        IAsset& sound = assets_.Asset(index);
        files.emplace_back(sound, sound.isLanguageSpecific() ? setting_.language().path() : assets_.globalAssetsPath());
    }
    isLoading_ = true;
    Create<AssetsLoader>(files, loading_.Bind([this, count = files.size()] {
        isLoading_ = false;
        isLoadedAnew_ = false;
        // With 3 files started and a fourth added meanwhile, 3 differs from 4, so the next
        // LoadSounds loads the set again.
        isSoundsReady_ = count == assetIndexes_.size();   // another may have been added meanwhile
        onLoadComplete_.CallAll();
    }));
}

void SoundsSceneInfo::UnloadSounds() {
    for (const std::uint32_t index : assetIndexes_)
        if (IAsset& sound = assets_.Asset(index); !sound.AreMultipleCopiesCreated())
            sound.Unload();
    // Must precede the reset, which starts a new load while anybody is still waiting.
    onLoadComplete_.Clear();
    ResetLoadIndication();
}

void SoundsSceneInfo::ResetLoadIndication() {
    loading_.Release();
    isSoundsReady_ = false;
    isLoading_ = false;
    isLoadedAnew_ = !onLoadComplete_.empty();
    if (isLoadedAnew_)
        StartLoading();
}

}   // namespace Brastel
