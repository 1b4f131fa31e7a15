/*
 * Registers files under stable indices and works out their kind and their folder, without reading
 * them. AddAsset looks up path and scene key, then probes the folders and creates the asset
 * object; AddAssetObject appends it and gives its position as the index. Language-specific assets
 * stand in a second list too, so that a language change can unload them without a search.
 */
#include "Brastel/Assets/Assets.h"

#include "Brastel/Assets/BitmapImageAsset.h"
#include "Brastel/Assets/ImageCloneAsset.h"
#include "Brastel/Assets/ParsedFileAssets.h"
#include "Brastel/Assets/SoundAsset.h"
#include "Brastel/Config/AppSetting.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/Files.h"

#include <stdexcept>

namespace Brastel {
namespace {

bool HasImageOrSound(const std::string& ending) {
    return ending == ".png" || ending == ".jpg" || ending == ".mp3";
}

Ref<FileAsset> CreateAsset(const std::string& path, const std::string& ending, bool isLanguageSpecific, bool isExternal,
                           bool loadsTexture, bool loadsImage) {
    if (ending == ".png" || ending == ".jpg")
        return Create<BitmapImageAsset>(path, isLanguageSpecific, isExternal, loadsTexture, loadsImage);
    if (ending == ".mp3")
        return Create<SoundAsset>(path, isLanguageSpecific);
    if (ending == ".xml" || ending == ".prt")
        return Create<XmlFileAsset>(path, isLanguageSpecific);
    if (ending == "json")
        return Create<TextFileAsset>(path, isLanguageSpecific);
    if (ending == "bdat")
        return Create<RawDataAsset>(path, isLanguageSpecific);
    throw std::invalid_argument("Unknown Asset Type: " + path);
}

}   // namespace

Assets::Assets(std::string languageBasePath, std::string globalBasePath)
    : languageBasePath_(std::move(languageBasePath)), globalBasePath_(std::move(globalBasePath)) {}

std::uint32_t Assets::AddAsset(const std::string& path, bool isExternal, const AppSetting* setting, bool loadsTexture,
                               bool loadsImage, const std::string& sceneKey) {
    // The last four characters tell the kind, so ".png" keeps its dot while "json" and "bdat" come
    // without one. The min lets a path shorter than four characters through to CreateAsset, which
    // rejects it.
    const std::string ending = path.substr(path.size() - std::min<std::size_t>(path.size(), 4));
    if (const std::uint32_t known = FindAssetIndex(path, sceneKey); known != NONE) {
        IAsset& original = Asset(known);
        original.MarkMultipleCopiesCreated();
        if (!HasImageOrSound(ending))
            return known;
        // The cast holds because the index map is filled just from CreateAsset, which makes file
        // assets. The clone is not entered in the map, so a third registration finds the original
        // again.
        return AddAssetObject(Create<ImageCloneAsset>(Ref(static_cast<FileAsset&>(original))));
    }

    const Folder folder = isExternal ? Folder::Storage() : Folder::Application();
    const auto isIn = [&](const std::string& basePath) { return folder.Exists(basePath + "/" + path); };
    const bool isLanguageSpecific = isIn(languageBasePath_) || (setting && isIn(setting->language().path()));
    // Outside debug builds a file that lies in both folders passes, and counts as
    // language-specific.
    if (isLanguageSpecific && Application::instance().device().isDebugBuild && isIn(globalBasePath_))
        throw std::invalid_argument("The asset: " + path + "lock_break exists in " + languageBasePath_ + " and " +
                                    globalBasePath_);

    const std::uint32_t index =
        AddAssetObject(CreateAsset(path, ending, isLanguageSpecific, isExternal, loadsTexture, loadsImage));
    indexByPathAndKey_.emplace(std::pair(path, sceneKey), index);
    return index;
}

std::uint32_t Assets::AddAssetObject(Ref<IAsset> asset) {
    // The copy into langAssets_ comes first, because the move below leaves asset empty.
    if (asset->isLanguageSpecific())
        langAssets_.push_back(asset);
    assets_.push_back(std::move(asset));
    // Assets are appended and not removed, so the last position is a lasting index.
    return numAssets() - 1;
}

std::uint32_t Assets::FindAssetIndex(const std::string& path, const std::string& sceneKey) const {
    const auto found = indexByPathAndKey_.find({path, sceneKey});
    return found == indexByPathAndKey_.end() ? NONE : found->second;
}

IAsset& Assets::Asset(std::uint32_t index) const {
    return *assets_.at(index);
}

std::string Assets::BasePathOf(std::uint32_t index, const std::string& languagePath) const {
    const IAsset& asset = Asset(index);
    return asset.isLanguageSpecific() ? asset.LanguageBasePath(languagePath) : globalBasePath_;
}

bool Assets::IsAssetAvailable(const std::string& path, bool isExternal) const {
    const Folder folder = isExternal ? Folder::Storage() : Folder::Application();
    return folder.Exists(languageBasePath_ + "/" + path) || folder.Exists(globalBasePath_ + "/" + path);
}

bool Assets::FileExists(const std::string& folder, const std::string& path) const {
    return Folder::Application().Exists(folder + "/" + path);
}

void Assets::LanguageChanged() {
    for (const Ref<IAsset>& asset : langAssets_)
        asset->Unload();
}

Assets::SkeldaAsset Assets::AddSkeldaAsset(const std::string& name) {
    // Braces evaluate from left to right, so the files are registered in this order. Adding one
    // name twice returns the same two JSON indices but a new one for the PNG, which gets a clone.
    return {AddAsset(name + "_skeleton.json"), AddAsset(name + "_parts.json"), AddAsset(name + "_parts.png")};
}

}   // namespace Brastel
