#include "Platform/Services/KeepPicture.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/DiskSync.h"
#include "Platform/Display/TextField.h"
#include "Platform/Media/Loading.h"
#include "Platform/Services/Phrases.h"
#include "Platform/Services/Sheets.h"

#include <fcntl.h>
#include <unistd.h>

#include <atomic>
#include <cerrno>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <system_error>

namespace Platform {

namespace {

namespace fs = std::filesystem;

/// False: there is a file of that name, which stays.
bool MoveToNewName(const std::string& from, const std::string& to) {
    if (renameat2(AT_FDCWD, from.c_str(), AT_FDCWD, to.c_str(), RENAME_NOREPLACE) == 0)
        return true;
    if (errno == EINVAL && !fs::exists(to)) {   // some disks, such as those of a network, cannot promise it
        fs::rename(from, to);
        return true;
    }
    if (errno != EEXIST && errno != EINVAL)
        throw std::system_error(errno, std::generic_category(), to);
    return false;
}

/// "Quillamore.png", "Quillamore-2.png" … in a folder "Quillamore"; gives back the name. It is on the disk then.
std::string AddPicture(const Folder& folder, std::span<const std::uint8_t> png) {
    static std::atomic<int> count = 0;   // several workers, and several apps, may write at once
    const std::string waiting = "." + std::to_string(getpid()) + "-" + std::to_string(++count) + ".png";
    const std::string name = fs::path(folder.PathOf("")).filename();
    try {
        folder.AwaitingDisk().Write(waiting, png);
        for (int number = 1;; ++number) {
            const std::string file = name + (number == 1 ? "" : "-" + std::to_string(number)) + ".png";
            if (MoveToNewName(folder.PathOf(waiting), folder.PathOf(file))) {
                AwaitDisk(folder.PathOf(""));
                return file;
            }
        }
    } catch (...) {
        folder.Delete(waiting);
        throw;
    }
}

/// As one would find it from home: "Pictures/Quillamore". What the typeface cannot write is left out: "…/Quillamore".
std::string FromHome(const std::string& path) {
    const char* const home = std::getenv("HOME");
    const std::string start = home ? std::string(home) + "/" : "";
    fs::path place;
    for (const fs::path& name : fs::path(!start.empty() && path.starts_with(start) ? path.substr(start.size()) : path))
        place = TextField::CanWrite(name) ? place / name : fs::path("…");
    return place;
}

}   // namespace

void KeepPicture(Ref<Bitmap> picture, std::function<void(bool isKept)> onDone) {
    struct Outcome {
        std::string file;
        std::exception_ptr fault;
    };
    const Folder folder(Application::instance().device().picturesFolder);
    const Bitmap& pixels = *picture;   // the worker only reads them; it is this thread that keeps them
    const auto isOver = std::make_shared<bool>(false);
    Application::instance().FinishFirst([isOver] { return *isOver; });   // should the app be left meanwhile
    Workers::instance().Run(
        [folder, &pixels]() -> Outcome {
            try {
                return {AddPicture(folder, EncodePng(pixels)), nullptr};
            } catch (...) {
                return {"", std::current_exception()};
            }
        },
        [isOver, folder, picture = std::move(picture), onDone = std::move(onDone)](const Outcome& outcome) {
            *isOver = true;
            const bool isKept = !outcome.fault;
            if (!isKept)
                Guarded("picture", [&] { std::rethrow_exception(outcome.fault); });
            const auto page = Create<Notice>("picture", isKept ? Say().pictureIsHere : Say().pictureIsLost,
                                             FromHome(folder.PathOf(outcome.file)), isKept ? picture : nullptr);
            page->onClosed = [onDone, isKept] {
                if (onDone)
                    onDone(isKept);
            };
            page->Open();
        });
}

}   // namespace Platform
