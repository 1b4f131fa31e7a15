#pragma once

#include "Platform/Core/Value.h"
#include "Platform/Device/Files.h"

#include <atomic>
#include <map>
#include <memory>
#include <mutex>
#include <string>
#include <vector>

namespace Platform {

/// What the stores have flushed, on its way into their files.
///
/// A power cut may empty any file that the disk has not taken yet, and the app's own thread waits for no disk. So each
/// flush becomes a new file, "stores/000000012.flush", with everything that has not come to its own file yet. A moment
/// later another thread waits until the disk has the newest, replaces the stores' own files, and removes the flushes.
///
/// What counts at a start are the stores' files and the newest flush that is whole: after a kill that is the last one,
/// after a power cut the last that the disk had taken. Coins and what they have bought are never parted.
class StoreFlushes : public std::enable_shared_from_this<StoreFlushes> {
public:
    using Texts = std::map<std::string, std::string>;   // of the stores' files

    /// Reads what an earlier run has left on the way.
    explicit StoreFlushes(Folder storage);

    /// Throws std::runtime_error when the disk refuses; then all is as before.
    void Add(const Texts& texts);
    /// What is still on its way to this file; none: the file itself has it.
    Value OnTheWay(const std::string& file) const;

    /// Brings everything into the stores' own files, and waits for the disk.
    void Settle();
    void SettleSoon();   // elsewhere
    /// Nothing comes any more, and what is still on its way is left to the next run, as by a kill.
    void Close();

private:
    void ReadWhatIsLeft();
    std::vector<std::string> Names() const;

    Folder storage_;
    mutable std::mutex mutex_;   // for what follows
    Texts onTheWay_;
    std::string newest_;   // the name of the last whole flush
    bool isClosed_ = false;
    std::atomic<bool> isSettlingSoon_ = false;
};

}   // namespace Platform
