/*
 * Finds the files saved for a page and loads the painting first and the colour map after it, then
 * calls back. Find gives null for a file that does not exist, and LoadFile counts null as done, so
 * a new page takes the same path as a painted one.
 */
#include "ColoringApp/SceneInfra/SavedPainting.h"

#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "ColoringApp/SceneInfra/GeneralUtils.h"
#include "Platform/Core/Errors.h"
#include "Platform/Device/Files.h"

namespace ColoringApp {
namespace {

constexpr const char* UNREADABLE = ".unreadable";

}   // namespace

void SavedPainting::Load(std::uint32_t pictureIndex, Callback onDone) {
    Unload();
    const SavedPictureFiles files(pictureIndex, ColoringGlobalVariables::IsFreeDrawingMode(gameInfo_.globals()));
    painting_ = Find(files.painting, true);
    colorMap_ = painting_ ? Find(files.colorMap, false) : nullptr;
    // The name is copied into the callback, because `files` is gone when Load returns.
    LoadFile(painting_, files.painting, callbacks_.Bind([this, name = files.colorMap, onDone = std::move(onDone)] {
        LoadFile(colorMap_, name, onDone);
    }));
}

IAsset* SavedPainting::Find(const std::string& name, bool hasTexture) const {
    Assets& assets = gameInfo_.assets();
    if (!GeneralUtils::HasFile(name))
        return nullptr;
    // A name that is known already keeps its asset, so opening a page again does not add a second
    // one.
    const std::uint32_t known = assets.FindAssetIndex(name);
    return &assets.Asset(known != NONE ? known : assets.AddAsset(name, true, nullptr, hasTexture, false));
}

void SavedPainting::LoadFile(IAsset* file, const std::string& name, Callback onDone) {
    if (!file)
        return CallOnce(onDone);
    file->Unload();   // the file is a new one after every save
    const std::string folder = gameInfo_.assets().globalAssetsPath();
    file->Load(folder, callbacks_.Bind([file, path = folder + "/" + name, onDone = std::move(onDone)]() mutable {
        if (file->isLoadFailed())
            Guarded("setting a painting aside", [&] { Folder::Storage().Move(path, path + UNREADABLE); });
        CallOnce(onDone);
    }));
}

void SavedPainting::Unload() {
    callbacks_.Release();
    // Each pointer is cleared before its asset is unloaded.
    for (IAsset** file : {&painting_, &colorMap_})
        if (IAsset* const loaded = std::exchange(*file, nullptr))
            loaded->Unload();
}

Ref<Texture> SavedPainting::painting() const {
    return painting_ ? painting_->texture() : nullptr;
}

// Asks painting() and not painting_: a painting without a texture withholds its colour map too.
Ref<Bitmap> SavedPainting::colorMap() const {
    return painting() && colorMap_ ? colorMap_->bitmap() : nullptr;
}

}   // namespace ColoringApp
