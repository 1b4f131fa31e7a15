/*
 * Keeps an index of the painted pictures in the storage, by challenge id and with the time of each
 * file, while the images themselves stay on disk. `ReadAll` rebuilds the index from the category
 * folders, and `Read` and `Delete` change one entry. `Load` decodes one file into a small texture
 * and drops its entry if that fails.
 */
#include "QuillamoreApp/Pictures/SavedPictures.h"

#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "Platform/Device/Files.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Media/Loading.h"
#include "QuillamoreApp/Board/CellBoard.h"

#include <algorithm>

namespace QuillamoreApp {
namespace {

constexpr std::string_view PNG = ".png";

Ref<Bitmap> ReadCells(const Bytes& file) {
    const Ref<Bitmap> painting = DecodePicture(file);
    constexpr int SIZE = CellBoard::CELL_SIZE;
    // A painting of 10 by 8 cells becomes 10 by 8 pixels. The lower bound of 1 keeps one that is
    // smaller than a cell from shrinking to nothing.
    return painting->Scaled(std::max(painting->width() / SIZE, 1), std::max(painting->height() / SIZE, 1), false);
}

}   // namespace

void SavedPictures::ReadAll(PictureCatalog& catalog) {
    pictures_.clear();
    const Folder storage = Folder::Storage();
    const std::string all = folder_ + "/" + std::string(ColoringApp::ColoringGlobalVariables::COLORING_ICONS_FOLDER);
    for (const std::string& category : storage.Folders(all))
        for (const std::string& file : storage.Files(all + "/" + category)) {
            if (!file.ends_with(PNG))
                continue;
            // The folder is the category, so `animals/cat.png` gives `animals` and `cat`.
            const PictureId picture{category, file.substr(0, file.size() - PNG.size())};
            catalog.TakeChanged(picture) ? Delete(picture) : Read(picture);
        }
}

void SavedPictures::Read(const PictureId& picture) {
    // Without a time above 0 nothing is entered, and `Has` answers as before.
    if (const double savedMs = Folder::Storage().ModifiedMs(FileOf(picture)); savedMs > 0)
        pictures_[picture.ChallengeId()] = {picture, savedMs};
}

void SavedPictures::Delete(const PictureId& picture) {
    pictures_.erase(picture.ChallengeId());
    Folder::Storage().Delete(FileOf(picture));
    const Ref<KeyValueStore> progress = KeyValueStore::Open(picture.StoreName());
    progress->Clear();
    progress->FlushOrReport();
}

std::vector<PictureId> SavedPictures::NewestFirst() const {
    std::vector<const SavedPicture*> saved;
    for (const auto& [id, picture] : pictures_)
        saved.push_back(&picture);
    // The map yields its entries by id, and a stable sort keeps that order among pictures saved at
    // the same time.
    std::ranges::stable_sort(saved, std::greater(), &SavedPicture::savedMs);
    std::vector<PictureId> pictures;
    for (const SavedPicture* each : saved)
        pictures.push_back(each->picture);
    return pictures;
}

void SavedPictures::Load(const PictureId& picture, std::function<void(Ref<Texture>)> onDone) {
    const std::string file = FileOf(picture);
    LoadFile<Ref<Bitmap>>(Folder::Storage().PathOf(file), ReadCells,
                          callbacks_.Bind([this, picture, file, onDone = std::move(onDone)](Ref<Bitmap> cells,
                                                                                            const std::string& reason) {
                              if (!cells) {
                                  FirebaseWrapper::LogError("SavedPictures", reason, file);
                                  pictures_.erase(picture.ChallengeId());
                              }
                              onDone(cells ? Texture::FromBitmap(*cells) : nullptr);
                          }));
}

}   // namespace QuillamoreApp
