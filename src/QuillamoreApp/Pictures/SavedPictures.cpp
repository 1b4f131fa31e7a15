#include "QuillamoreApp/Pictures/SavedPictures.h"

#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "Platform/Device/Files.h"
#include "Platform/Device/KeyValueStore.h"

#include <algorithm>

namespace QuillamoreApp {
namespace {

constexpr std::string_view PNG = ".png";

void ForgetProgress(const PictureId& picture) {
    const Ref<KeyValueStore> progress = KeyValueStore::Open(picture.StoreName());
    progress->Clear();
    progress->FlushOrReport();
}

}   // namespace

void SavedPictures::ReadAll(PictureCatalog& catalog) {
    pictures_.clear();
    found_.clear();
    const Folder storage = Folder::Storage();
    const std::string all =
        assets_.globalAssetsPath() + "/" + std::string(ColoringApp::ColoringGlobalVariables::COLORING_ICONS_FOLDER);
    for (const std::string& category : storage.Folders(all))
        for (const std::string& file : storage.Files(all + "/" + category)) {
            if (!file.ends_with(PNG))
                continue;
            const PictureId picture{category, file.substr(0, file.size() - PNG.size())};
            if (catalog.TakeChanged(picture)) {
                storage.Delete(FileOf(picture));
                ForgetProgress(picture);
            } else {
                Read(picture);
            }
        }
}

void SavedPictures::Read(const PictureId& picture) {
    const double savedMs = Folder::Storage().ModifiedMs(FileOf(picture));
    if (savedMs == 0)
        return;
    const std::string path = picture.SavedPicture();
    std::uint32_t index = assets_.FindAssetIndex(path);
    if (index == NONE)
        index = assets_.AddAsset(path, true, nullptr, true, false);
    pictures_[picture.ChallengeId()] = {picture, index, savedMs};
    if (IAsset& file = assets_.Asset(index); !file.isLoaded())
        found_.emplace_back(file, assets_.globalAssetsPath());
}

void SavedPictures::Load(Callback onDone) {
    Create<AssetsLoader>(std::exchange(found_, {}), std::move(onDone));
}

std::string SavedPictures::FileOf(const PictureId& picture) const {
    return assets_.globalAssetsPath() + "/" + picture.SavedPicture();
}

Ref<Texture> SavedPictures::TextureOf(const PictureId& picture) const {
    const auto found = pictures_.find(picture.ChallengeId());
    return found == pictures_.end() ? nullptr : assets_.Asset(found->second.asset).texture();
}

std::vector<PictureId> SavedPictures::NewestFirst() const {
    std::vector<const SavedPicture*> shown;
    for (const auto& [id, saved] : pictures_)
        if (assets_.Asset(saved.asset).texture())
            shown.push_back(&saved);
    std::ranges::stable_sort(shown, std::greater(), &SavedPicture::savedMs);
    std::vector<PictureId> pictures;
    for (const SavedPicture* saved : shown)
        pictures.push_back(saved->picture);
    return pictures;
}

}   // namespace QuillamoreApp
