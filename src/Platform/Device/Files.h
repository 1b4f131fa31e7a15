#pragma once

#include "Platform/Media/Bitmap.h"

#include <span>
#include <string>
#include <vector>

namespace Platform {

/// The whole file at a path. Throws std::runtime_error with the path and the reason.
Bytes ReadFile(const std::string& path);

/// Files of the app, by names relative to one of its folders. Names that lead out of the folder ("..", "/x") are
/// refused with std::invalid_argument. What was changed survives a power cut a moment later; nobody waits for that.
///
/// A folder is only a path, so a large file can be written by a worker while the app goes on:
///
///     Workers::instance().Run([storage = Folder::Storage(), png] { return storage.Write("cat.png", png), true; }, …);
class Folder {
public:
    static Folder Application();   // read only: data.xml, assets
    static Folder Storage();       // the child's pictures and our stores
    static Folder Cache();
    explicit Folder(std::string path) : path_(std::move(path)) {}
    /// The same folder, for a worker that writes something dear: `Write` waits for the disk, first with the new file
    /// and then with its name. A power cut on the way leaves the old one whole, and none later takes the new one.
    Folder AwaitingDisk() const;

    /// How the name of a file ends that is still being written, beside the one it will replace. Lists leave it out.
    static constexpr const char* UNFINISHED = ".unfinished";

    std::string PathOf(const std::string& name) const;
    bool Exists(const std::string& name) const;
    Bytes Read(const std::string& name) const;   // throws std::runtime_error when it can't
    std::string ReadText(const std::string& name) const;

    /// Replaces the file by a complete one or leaves the old one as it was; makes missing folders.
    void Write(const std::string& name, std::span<const std::uint8_t> bytes) const;
    void WriteText(const std::string& name, const std::string& text) const;
    void Append(const std::string& name, std::span<const std::uint8_t> bytes) const;
    void Move(const std::string& from, const std::string& to) const;   // replaces
    void Delete(const std::string& name) const;                        // not there: fine; folders with all they hold

    std::vector<std::string> Files(const std::string& folder = "") const;   // names, in text order
    std::vector<std::string> Folders(const std::string& folder = "") const;
    double ModifiedMs(const std::string& name) const;   // 0: no such file
    void SetModifiedMs(const std::string& name, double time) const;

private:
    std::string path_;
    bool awaitsDisk_ = false;
};

}   // namespace Platform
