#pragma once

#include "Platform/Device/Files.h"

#include <span>
#include <string>
#include <vector>

namespace Platform {

/// Files that belong together and are replaced together: whatever happens in between, a full disk or a killed app, one
/// finds either all the new ones or all the old ones.
///
///     FileSet painting(Folder::Storage(), "pictures/painting.unfinished");
///     painting.Write("pictures/4.png", png);
///     painting.Write("icons/4.png", icon);
///     painting.MoveIntoPlace();
///
/// New files wait in a folder of their own, which only one set may use at a time. At the next start, make a set on that
/// folder before anybody reads the files: if the app was killed while they were moved, the rest follows then.
class FileSet {
public:
    FileSet(Folder folder, std::string waitingFolder);
    FileSet(const FileSet&) = delete;
    FileSet& operator=(const FileSet&) = delete;
    ~FileSet();   // files that were not moved are forgotten

    /// Each throws std::runtime_error when the disk refuses.
    void Write(const std::string& name, std::span<const std::uint8_t> bytes);
    void MoveIntoPlace();

private:
    void MoveWhatWaits();
    std::string ListName() const { return waitingFolder_ + "/names"; }
    std::string WaitingName(std::size_t index) const { return waitingFolder_ + "/" + std::to_string(index); }

    Folder folder_;
    std::string waitingFolder_;
    std::vector<std::string> names_;
};

}   // namespace Platform
