/*
 * Loads the pictures, sounds and atlas of a splash, then shows its page and lets the subclass
 * animate it. The constructor starts the load; FilesAreLoaded checks the pictures, fills the page
 * and reports readiness, and StartAnimation calls Animate at most once. When pictures fail, the
 * splash counts as done without having started.
 */
#include "Brastel/Animation/Splash/FolderSplash.h"

#include "Brastel/Assets/BitmapImageAsset.h"
#include "Brastel/Assets/ParsedFileAssets.h"
#include "Brastel/Assets/SoundAsset.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"

#include <algorithm>

namespace Brastel {

FolderSplash::FolderSplash(Stage& stage, const Files& files, Callback onReady)
    : stage_(stage), names_(files), onReady_(std::move(onReady)) {
    for (const std::string& picture : files.pictures)
        files_[picture] = Create<BitmapImageAsset>(picture, false, false, true, false);
    if (!files.atlas.empty())
        files_[files.atlas] = Create<XmlFileAsset>(files.atlas, false);
    for (const std::string& sound : files.sounds)
        files_[sound] = Create<SoundAsset>(sound, false);

    std::vector<AssetLoadInfo> loads;
    // files_ is keyed by name, so a file that is listed twice is loaded once.
    for (const auto& [name, file] : files_)
        loads.emplace_back(*file, files.folder);
    loader_ = Create<AssetsLoader>(loads, callbacks_.Bind([this] { FilesAreLoaded(); }));
}

FolderSplash::~FolderSplash() {
    // This may be the second Dispose, so each step in it has to bear repeating.
    FolderSplash::Dispose();
}

void FolderSplash::FilesAreLoaded() {
    isReady_ = ReadPictures();
    if (isReady_) {
        stage_.AddChild(page_);
        PlacePictures();
    } else {
        isDone_ = true;
        FirebaseWrapper::LogError(names_.errorName, "failed to load xml or image");
    }
    // Bound before onReady_ is called, so that it falls silent if that call disposes of the
    // splash.
    const Callback start = callbacks_.Bind([this] { StartAnimation(); });
    CallOnce(onReady_);
    if (startsItself())
        start();
}

bool FolderSplash::ReadPictures() {
    if (std::ranges::any_of(names_.pictures, [this](const std::string& name) { return !Picture(name); }))
        return false;
    if (names_.atlas.empty())
        return true;
    try {
        // The atlas describes the first picture, so an atlas needs at least one picture in the
        // list.
        atlas_ = Create<TextureAtlas>(Picture(names_.pictures.front()), files_[names_.atlas]->xml());
        return true;
    } catch (const std::exception&) {
        return false;   // a description that is missing or nonsense
    }
}

void FolderSplash::StartAnimation() {
    // isReady_ is tested first, so a call that comes too early does not use up the only start.
    if (isReady_ && !std::exchange(isStarted_, true))
        Animate();
}

void FolderSplash::Play(const std::string& sound) const {
    if (const Ref<Sound> loaded = files_.at(sound)->sound())
        loaded->Play();
}

void FolderSplash::Dispose() {
    callbacks_.Release();
    loader_->Close();
    page_->Dispose();
    atlas_ = nullptr;
    for (const auto& [name, file] : files_)
        file->Unload();
}

}   // namespace Brastel
