/*
 * Keeps numbered PNG files in a folder, which is itself the one record of what exists. A save
 * encodes on a worker, then picks a name and writes under one lock. The modification time serves
 * both as the age of a photo and as its identity: Delete and SetAside compare it under the same
 * lock, so a Photo whose number has been reused leaves the new file alone.
 */
#include "Brastel/Controls/Gallery/PhotoAlbum.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/RenderTexture.h"
#include "Platform/Media/Loading.h"

#include <algorithm>
#include <exception>
#include <mutex>

namespace Brastel {
namespace {

std::mutex albumChanges;   // finding a name and taking it are one act

bool isPhotoNumber(const std::string& text) {
    // No leading zero, because the search for a free number tries "3" and would never meet
    // "03.png".
    return !text.empty() && text.front() != '0' && text.find_first_not_of("0123456789") == std::string::npos;
}

}   // namespace

PhotoAlbum::PhotoAlbum(Folder storage, std::string folder, std::uint32_t maxFiles)
    : storage_(std::move(storage)), folder_(std::move(folder)), maxFiles_(maxFiles) {}

std::vector<PhotoAlbum::Photo> PhotoAlbum::Photos() const {
    std::vector<Photo> photos;
    // Comparing the whole name keeps out "3.png.unreadable", which SetAside leaves behind.
    for (const std::string& file : storage_.Files(folder_))
        if (const std::string name = file.substr(0, file.find('.')); isPhotoNumber(name) && file == name + ".png")
            photos.push_back({name, storage_.ModifiedMs(FileOf(name))});
    std::ranges::stable_sort(photos, std::greater(), &Photo::modifiedMs);
    return photos;
}

// Takes no lock itself: WriteAsNewest calls it with albumChanges held, and a std::mutex cannot be
// locked twice by one thread.
std::string PhotoAlbum::FilenameToSave() const {
    const std::vector<Photo> photos = Photos();
    if (!photos.empty() && photos.size() == maxFiles_)
        return photos.back().name;
    // The lowest gap is filled first: with 1 and 3 taken, the answer is 2.
    int number = 1;
    while (storage_.Exists(FileOf(std::to_string(number))))
        ++number;
    return std::to_string(number);
}

void PhotoAlbum::Save(Ref<Bitmap> picture, Callback onDone) const {
    const Bitmap& pixels = *picture;   // the worker only reads them; it is this thread that keeps them
    const auto isOver = std::make_shared<bool>(false);
    Application::instance().FinishFirst([isOver] { return *isOver; });   // should the app be left meanwhile
    Workers::instance().Run(
        [album = *this, &pixels]() -> std::exception_ptr {
            try {
                const Bytes png = EncodePng(pixels);
                // Taken after the encoding, so that a large picture does not hold up the other
                // albums, which share this lock.
                const std::scoped_lock lock(albumChanges);
                album.WriteAsNewest(png);
                return nullptr;
            } catch (...) {
                return std::current_exception();
            }
        },
        [isOver, picture = std::move(picture), onDone = std::move(onDone)](const std::exception_ptr& fault) mutable {
            *isOver = true;
            if (fault)
                Guarded("photo", [&] { std::rethrow_exception(fault); });
            CallOnce(onDone);
        });
}

/// Also when the clock is behind: it would be the next to go.
void PhotoAlbum::WriteAsNewest(const Bytes& png) const {
    const std::vector<Photo> photos = Photos();
    const std::string file = FileOf(FilenameToSave());
    storage_.Write(file, png);
    // With the newest at 5000 and a clock that says 4000, the file gets 5001. An equal time is
    // raised too, since a tie would not make it the newest.
    if (!photos.empty() && storage_.ModifiedMs(file) <= photos.front().modifiedMs)
        storage_.SetModifiedMs(file, photos.front().modifiedMs + 1);
}

void PhotoAlbum::Delete(const Photo& photo) const {
    const std::scoped_lock lock(albumChanges);
    if (isStillThere(photo))
        storage_.Delete(FileOf(photo.name));
}

void PhotoAlbum::SetAside(const Photo& unreadable) const {
    const std::scoped_lock lock(albumChanges);
    if (isStillThere(unreadable))
        storage_.Move(FileOf(unreadable.name), FileOf(unreadable.name) + ".unreadable");
}

Ref<Bitmap> PhotoOf(DisplayObject& object) {
    const Rectangle bounds = object.OwnBounds();
    return DrawToBitmap(object, int(bounds.width), int(bounds.height), {bounds.x, bounds.y}, 1, WHITE);
}

}   // namespace Brastel
