#pragma once

#include "Brastel/Assets/IAsset.h"

#include <cstdint>
#include <string>

namespace ColoringApp {

/// The files of one picture of the child's, below "assets/global" in the storage folder.
///
/// Painting and colour map are named after the index, the icon after the number, which is one more.
struct SavedPictureFiles {
    SavedPictureFiles() = default;   // of no picture
    SavedPictureFiles(std::uint32_t pictureIndex, bool isFreeDrawing);

    std::string icon;
    std::string painting;
    std::string colorMap;
};

/// What the galleries do with saved pictures.
///
///     const std::uint32_t icon = GeneralUtils::IconAsset(pictureIndex, false);
///     if (icon != NONE) …                        // the child has painted this one
///     card->AddChild(GeneralUtils::MakeIcon(assets.Asset(icon)));
class GeneralUtils {
public:
    static bool HasFile(const std::string& file);
    static void DeleteColoringImage(std::uint32_t pictureIndex, bool isFreeDrawing);
    static void RenameImageFiles(std::uint32_t from, std::uint32_t to, bool isFreeDrawing);   // replaces

    static std::uint32_t IconAsset(std::uint32_t pictureIndex, bool isFreeDrawing);   // NONE: not painted yet
    /// From an icon that has been loaded; its pixels are let go. Null when it could not be read.
    static Ref<Image> MakeIcon(IAsset& icon);

private:
    static void DeleteFile(const std::string& file);
    static void MoveFile(const std::string& from, const std::string& to);
    static void UnloadAsset(const std::string& file);
};

}   // namespace ColoringApp
