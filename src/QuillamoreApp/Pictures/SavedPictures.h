#pragma once

#include "Platform/Core/Callback.h"
#include "Platform/Display/Texture.h"
#include "QuillamoreApp/Pictures/PictureCatalog.h"

#include <functional>
#include <map>
#include <string>
#include <vector>

namespace QuillamoreApp {

/// What the child has painted by numbers so far, to show in the chooser.
///
///     saved_.ReadAll(catalog_);
///     if (saved_.Has(picture))
///         saved_.Load(picture, callbacks_.Bind([this](Ref<Texture> painted) { Show(painted); }));
///
/// After a year there are hundreds. So each file is read when its card needs it, and a texture has one pixel for a
/// cell.
class SavedPictures {
public:
    /// `folder` is the one of global assets, in the storage.
    explicit SavedPictures(std::string folder) : folder_(std::move(folder)) {}

    /// Finds all files. Those of pictures that have changed since are deleted, with the progress that belongs to them.
    void ReadAll(PictureCatalog& catalog);
    /// Finds this one's file, if it has one by now or a newer one.
    void Read(const PictureId& picture);
    /// Its painting goes, with the progress that belongs to it.
    void Delete(const PictureId& picture);

    bool Has(const PictureId& picture) const { return pictures_.contains(picture.ChallengeId()); }
    std::vector<PictureId> NewestFirst() const;
    /// Calls back in a later step. A file that cannot be read gives null, and counts as not painted from then on.
    void Load(const PictureId& picture, std::function<void(Ref<Texture>)> onDone);

private:
    struct SavedPicture {
        PictureId picture;
        double savedMs;
    };
    std::string FileOf(const PictureId& picture) const { return folder_ + "/" + picture.SavedPicture(); }

    std::string folder_;
    std::map<std::string, SavedPicture> pictures_;   // by their ids
    CallbackScope callbacks_;
};

}   // namespace QuillamoreApp
