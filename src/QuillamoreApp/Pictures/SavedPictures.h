#pragma once

#include "Brastel/Assets/Assets.h"
#include "Brastel/Assets/AssetsLoader.h"
#include "Platform/Display/Texture.h"
#include "QuillamoreApp/Pictures/PictureCatalog.h"

#include <cstdint>
#include <map>
#include <vector>

namespace QuillamoreApp {

/// What the child has painted by numbers so far, to show in the chooser.
///
///     saved_.ReadAll(catalog_);
///     saved_.Load(callbacks_.Bind([this] { ShowArtwork(saved_.NewestFirst()); }));
class SavedPictures {
public:
    explicit SavedPictures(Assets& assets) : assets_(assets) {}

    /// Finds all files. Those of pictures that have changed since are deleted, with the progress that belongs to them.
    void ReadAll(PictureCatalog& catalog);
    /// Finds this one's file, if it has one by now or a newer one.
    void Read(const PictureId& picture);
    /// Loads what was found. Calls back once, at once when there is nothing to load.
    void Load(Callback onDone);

    Ref<Texture> TextureOf(const PictureId& picture) const;   // null: not painted yet, or its file cannot be read
    std::vector<PictureId> NewestFirst() const;               // those that can be shown

private:
    struct SavedPicture {
        PictureId picture;
        std::uint32_t asset;
        double savedMs;
    };
    std::string FileOf(const PictureId& picture) const;

    Assets& assets_;
    std::map<std::string, SavedPicture> pictures_;   // by their ids
    std::vector<AssetLoadInfo> found_;               // and not loaded yet
};

}   // namespace QuillamoreApp
