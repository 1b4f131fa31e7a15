#include "Brastel/SceneInfra/Loading/SceneAssets.h"

#include "Brastel/Config/AppSetting.h"
#include "Brastel/SceneInfra/Loading/SceneAssetsLoader.h"
#include "Platform/Core/Random.h"

#include <algorithm>
#include <map>

namespace Brastel {
namespace {

constexpr int NOT_TAKEN_OFF = -1;

}   // namespace

SceneAssets::SceneAssets(Assets& assets, AppSetting& setting) : assets_(assets), setting_(setting) {}

std::uint32_t SceneAssets::AddAssetInfo(SceneAssetInfo info) {
    sceneAssets_.push_back(std::move(info));
    images_.push_back(nullptr);
    removedAssetIndexes_.push_back(NOT_TAKEN_OFF);
    return size() - 1;
}

std::uint32_t SceneAssets::AddAsset(const std::string& path, const AssetDimensions& dimensions) {
    return AddAssetInfo({assets_.AddAsset(path), dimensions});
}

void SceneAssets::ReplaceSceneAsset(std::uint32_t place, SceneAssetInfo info) {
    sceneAssets_.at(place) = std::move(info);
    isLoaded_ = false;
}

IAsset& SceneAssets::Asset(std::uint32_t place) const {
    return assets_.Asset(AssetInfo(place).index);
}

void SceneAssets::Load(Callback onLoadComplete) {
    if (isLoaded_)
        return CallOnce(onLoadComplete);

    onLoadComplete_.Add(std::move(onLoadComplete));
    loading_.Release();   // a load under way may still bring files of the old language: this one speaks for both
    Create<SceneAssetsLoader>(sceneAssets_, assets_, setting_.language().path(), loading_.Bind([this] {
        RecordImages();
        isLoaded_ = true;
        onLoadComplete_.CallAll();
    }));
}

void SceneAssets::RecordImages() {
    for (std::uint32_t place = 0; place < size(); ++place) {
        images_[place] = Asset(place).image();
        if (AssetInfo(place).dimensions && !AssetInfo(place).isBitmapPersistent)
            Asset(place).ReleaseBitmap();   // a background is only looked at
    }
}

void SceneAssets::Unload(bool partial) {
    for (std::uint32_t place = 0; place < size(); ++place) {
        const SceneAssetInfo& info = AssetInfo(place);
        IAsset& asset = Asset(place);
        const bool isPicture = asset.texture() || (asset.bitmap() && !info.isBitmapPersistent);
        const bool deservesAnotherTry = asset.isLoadFailed() && !asset.isLoadFailureLegal();
        if (partial && !deservesAnotherTry && (asset.AreMultipleCopiesCreated() || !isPicture))
            continue;
        info.isBitmapPersistent && !deservesAnotherTry ? asset.UnloadImage() : asset.Unload();
        images_[place] = nullptr;
        isLoaded_ = false;
    }
}

void SceneAssets::Flush() {
    loading_.Release();
    onLoadComplete_.Clear();
    sceneAssets_.clear();
    images_.clear();
    removedAssetIndexes_.clear();
    isLoaded_ = false;
}

bool SceneAssets::HasSpecificLanguageAsset() const {
    return std::ranges::any_of(
        sceneAssets_, [this](const SceneAssetInfo& info) { return assets_.Asset(info.index).isLanguageSpecific(); });
}

std::vector<IAsset*> SceneAssets::RandomAsset(std::uint32_t count) const {
    std::vector<IAsset*> chosen;
    for (const SceneAssetInfo& info : sceneAssets_)
        chosen.push_back(&assets_.Asset(info.index));
    for (std::uint32_t place = 0; place < std::min(count, size()); ++place)
        std::swap(chosen[place], chosen[place + RandomIndex(size() - place)]);
    return chosen;
}

void SceneAssets::RemoveLanguageSceneObjects(Container& stage) {
    std::vector<Ref<Image>> removed;
    for (std::uint32_t place = 0; place < size(); ++place) {
        const Ref<Image> image = Asset(place).isLanguageSpecific() ? Asset(place).image() : nullptr;
        const int depth = image ? stage.IndexOf(*image) : NOT_TAKEN_OFF;
        if (depth == NOT_TAKEN_OFF)
            continue;
        removedAssetIndexes_[place] = depth;   // among all of them, so none is taken off yet
        removed.push_back(image);
    }
    for (const Ref<Image>& image : removed)
        stage.RemoveChild(image);
}

void SceneAssets::AddLanguageSceneObjects(Container& stage) {
    std::map<int, std::uint32_t> placeByDepth;   // from the bottom up, so that each finds its old depth
    for (std::uint32_t place = 0; place < size(); ++place)
        if (removedAssetIndexes_[place] != NOT_TAKEN_OFF && Asset(place).image())
            placeByDepth[std::exchange(removedAssetIndexes_[place], NOT_TAKEN_OFF)] = place;
    for (const auto& [depth, place] : placeByDepth) {
        if (AssetInfo(place).dimensions)
            Asset(place).Dimensions(*AssetInfo(place).dimensions);
        stage.AddChild(Asset(place).image(), depth);
    }
}

}   // namespace Brastel
