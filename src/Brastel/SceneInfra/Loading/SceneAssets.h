#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/Assets/Assets.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/WaitingList.h"
#include "Platform/Display/Container.h"

#include <optional>
#include <vector>

namespace Brastel {

class AppSetting;

/// A file that a scene uses, and where its picture goes.
struct SceneAssetInfo {
    std::uint32_t index = 0;                     // in Assets
    std::optional<AssetDimensions> dimensions;   // none: it is not put on the screen by itself
    bool isBitmapPersistent = false;             // its pixels stay in memory when the scene is left
};

/// The files of one scene: loaded when it is entered, its pictures let go when it is left.
class SceneAssets {
public:
    SceneAssets(Assets& assets, AppSetting& setting);

    std::uint32_t AddAssetInfo(SceneAssetInfo info);   // its place in this list, which stays valid
    std::uint32_t AddAsset(const std::string& path, const AssetDimensions& dimensions);
    void ReplaceSceneAsset(std::uint32_t place, SceneAssetInfo info);
    const SceneAssetInfo& AssetInfo(std::uint32_t place) const { return sceneAssets_.at(place); }
    IAsset& Asset(std::uint32_t place) const;
    std::uint32_t size() const { return std::uint32_t(sceneAssets_.size()); }
    void Flush();

    void Load(Callback onLoadComplete);
    /// `partial`: files that somebody else uses too stay, and so do descriptions and sounds.
    void Unload(bool partial);
    bool isLoaded() const { return isLoaded_; }
    void ResetLoadingIndication() { isLoaded_ = false; }

    const std::vector<Ref<Image>>& images() const { return images_; }
    Ref<Image> image(std::uint32_t place) const { return images_.at(place); }
    bool HasSpecificLanguageAsset() const;
    std::vector<IAsset*> RandomAsset(std::uint32_t count) const;

    /// A language change takes the pictures with words off the stage and puts the new ones in their places.
    void RemoveLanguageSceneObjects(Container& stage);
    void AddLanguageSceneObjects(Container& stage);

private:
    void RecordImages();

    Assets& assets_;
    AppSetting& setting_;
    std::vector<SceneAssetInfo> sceneAssets_;
    std::vector<Ref<Image>> images_;
    std::vector<int> removedAssetIndexes_;
    bool isLoaded_ = false;
    WaitingList<> onLoadComplete_;   // everyone who asked while it loads
    CallbackScope loading_;
};

}   // namespace Brastel
