/*
 * Turns a picture index into the names of its three files, and finds, deletes, moves and loads
 * those files for the galleries. A name is relative to the folder of global assets: it serves as
 * it is to look up the asset, and through PlaceOf as the place on disk. Before a file is deleted
 * or replaced its asset is unloaded, so that memory does not go on showing the old picture.
 */
#include "ColoringApp/SceneInfra/GeneralUtils.h"

#include "Brastel/Assets/Assets.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "Platform/Device/Files.h"

#include <exception>

namespace ColoringApp {
namespace {

Assets& assets() {
    return GameInfo::gloablGameInfo().assets();
}

std::string PlaceOf(const std::string& file) {
    return assets().globalAssetsPath() + "/" + file;
}

/// Smooth edges for a card that hangs askew.
void ClearBorder(Bitmap& bitmap) {
    // Sets the outermost ring of pixels to 0 in the given bitmap itself; a 100 by 100 icon keeps
    // 98 by 98 of its picture.
    const int width = bitmap.width();
    const int height = bitmap.height();
    bitmap.Fill(0, 0, width, 1, 0);
    bitmap.Fill(0, height - 1, width, 1, 0);
    bitmap.Fill(0, 0, 1, height, 0);
    bitmap.Fill(width - 1, 0, 1, height, 0);
}

}   // namespace

SavedPictureFiles::SavedPictureFiles(std::uint32_t pictureIndex, bool isFreeDrawing) {
    using Names = ColoringGlobalVariables;
    const std::string icons(isFreeDrawing ? Names::FREE_DRAWING_ICONS_FOLDER : Names::COLORING_ICONS_FOLDER);
    const std::string paintings(isFreeDrawing ? Names::FREE_DRAWING_IMAGES_FOLDER : Names::COLORING_IMAGES_FOLDER);
    const std::string index = std::to_string(pictureIndex);
    // Index 4 gives the icon 5.png, the painting 4.png and the colour map 4_pencil_lines.png.
    icon = icons + "/" + std::to_string(pictureIndex + 1) + ".png";
    painting = paintings + "/" + index + ".png";
    colorMap = paintings + "/" + index + "_pencil_lines.png";
}

bool GeneralUtils::HasFile(const std::string& file) {
    return Folder::Storage().Exists(PlaceOf(file));
}

void GeneralUtils::DeleteColoringImage(std::uint32_t pictureIndex, bool isFreeDrawing) {
    const SavedPictureFiles files(pictureIndex, isFreeDrawing);
    // The icon goes first: a deletion cut short then leaves no picture that still looks whole to a
    // gallery.
    for (const std::string& file : {files.icon, files.painting, files.colorMap})
        DeleteFile(file);
}

/// The icon goes last: as long as it is in its old place, a move that was cut short can be made again.
void GeneralUtils::RenameImageFiles(std::uint32_t from, std::uint32_t to, bool isFreeDrawing) {
    const SavedPictureFiles source(from, isFreeDrawing);
    const SavedPictureFiles target(to, isFreeDrawing);
    MoveFile(source.painting, target.painting);
    MoveFile(source.colorMap, target.colorMap);
    MoveFile(source.icon, target.icon);
}

void GeneralUtils::DeleteFile(const std::string& file) {
    if (!HasFile(file))
        return;
    UnloadAsset(file);
    Folder::Storage().Delete(PlaceOf(file));
}

void GeneralUtils::MoveFile(const std::string& from, const std::string& to) {
    // A missing source is no fault: when a move is repeated, files that have already moved are
    // skipped and stay at the target.
    if (!HasFile(from))
        return;
    UnloadAsset(from);
    UnloadAsset(to);
    Folder::Storage().Move(PlaceOf(from), PlaceOf(to));
}

void GeneralUtils::UnloadAsset(const std::string& file) {
    if (const std::uint32_t known = assets().FindAssetIndex(file); known != NONE)
        assets().Asset(known).Unload();   // the next load reads what is there then
}

std::uint32_t GeneralUtils::IconAsset(std::uint32_t pictureIndex, bool isFreeDrawing) {
    const std::string icon = SavedPictureFiles(pictureIndex, isFreeDrawing).icon;
    if (!HasFile(icon))
        return NONE;
    // A name that is already registered keeps its asset, so repeated visits do not add a second
    // one.
    const std::uint32_t known = assets().FindAssetIndex(icon);
    return known != NONE ? known : assets().AddAsset(icon, true, nullptr, false, false);
}

Ref<Image> GeneralUtils::MakeIcon(IAsset& icon) {
    Ref<Image> image;
    try {
        // An icon without a bitmap gives null and no log entry; one that throws is logged and
        // gives null as well.
        if (const Ref<Bitmap> bitmap = icon.bitmap()) {
            ClearBorder(*bitmap);
            image = Create<Image>(Texture::FromBitmap(*bitmap));
            image->SetSmoothing(Smoothing::TRILINEAR);
        }
    } catch (const std::exception& fault) {
        FirebaseWrapper::LogError("SavedIconError", fault.what());
        image = nullptr;
    }
    // Reached after a caught fault too; it also drops the bitmap whose border was cleared.
    icon.Unload();
    return image;
}

}   // namespace ColoringApp
