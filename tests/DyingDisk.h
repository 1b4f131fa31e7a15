#pragma once

#include <cstddef>
#include <string>
#include <vector>

/// A disk that fails while the app's workers write. It is healthy again when the object goes.
///
///     {
///         DyingDisk disk = DyingDisk::KilledAfter(7);     // changes; nothing is written or deleted from then on
///         Save();
///     }
///     EXPECT_TRUE(isOldOrNew());
class DyingDisk {
public:
    /// What a killed app leaves behind: the change it was at is not made, nor any later one.
    static DyingDisk KilledAfter(int changes) { return {changes, std::size_t(-1)}; }
    /// So many bytes fit in; files can still be moved and deleted.
    static DyingDisk FullAfter(std::size_t bytes) { return {-1, bytes}; }
    DyingDisk(const DyingDisk&) = delete;
    ~DyingDisk();

    bool hasFailed() const;

private:
    DyingDisk(int changes, std::size_t bytes);
};

/// The files in a folder and below that a power cut would empty now, because they were not synced as they are.
std::vector<std::string> FilesNotOnDisk(const std::string& folder);
