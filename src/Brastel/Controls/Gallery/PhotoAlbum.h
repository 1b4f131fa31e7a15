#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Device/Files.h"
#include "Platform/Display/DisplayObject.h"

#include <cstdint>
#include <string>
#include <vector>

namespace Brastel {

/// The photos that a child has taken in one game: "1.png", "2.png" … in a folder. Other files there are left alone.
///
/// It remembers nothing, and asks the folder each time. A photo is on the disk whole or not at all, and replaces
/// another only when the album is full: the oldest.
class PhotoAlbum {
public:
    struct Photo {
        std::string name;   // "3"
        double modifiedMs;
    };

    PhotoAlbum(Folder storage, std::string folder, std::uint32_t maxFiles);

    std::vector<Photo> Photos() const;   // the newest first
    std::string PathOf(const Photo& photo) const { return storage_.PathOf(FileOf(photo.name)); }
    std::string FilenameToSave() const;   // without its ending

    /// Encodes and writes on a worker, whatever becomes of the album meanwhile; nobody changes the picture afterwards.
    /// `onDone` comes in a later step, also when the disk has refused, which is reported.
    void Save(Ref<Bitmap> picture, Callback onDone = nullptr) const;
    /// Both spare a newer photo that has taken its name. They throw when the disk refuses.
    void Delete(const Photo& photo) const;
    void SetAside(const Photo& unreadable) const;
    bool isStillThere(const Photo& photo) const { return storage_.ModifiedMs(FileOf(photo.name)) == photo.modifiedMs; }

private:
    void WriteAsNewest(const Bytes& png) const;
    std::string FileOf(const std::string& name) const { return folder_ + "/" + name + ".png"; }

    Folder storage_;
    std::string folder_;
    std::uint32_t maxFiles_;
};

/// What an object looks like, as large as it is in its own space, on white. It holds up its step: not for a game that
/// goes on meanwhile.
Ref<Bitmap> PhotoOf(DisplayObject& object);

}   // namespace Brastel
