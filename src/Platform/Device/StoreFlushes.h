#pragma once

#include "Platform/Core/Value.h"
#include "Platform/Device/Files.h"

#include <atomic>
#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Platform {

/// What the stores have flushed, on its way into their files.
///
/// A power cut may empty any file that the disk has not taken yet, and the app's own thread waits for no disk. So each
/// flush becomes a new file, "stores/000000012.flush", with all that belongs together, such as coins and what they have
/// bought. A moment later another thread waits until the disk has it, replaces the stores' own files, and removes it.
///
/// After a kill every flush counts. After a power cut they count up to the first that the disk had not taken whole.
class StoreFlushes : public std::enable_shared_from_this<StoreFlushes> {
public:
    /// Reads what an earlier run has left on the way.
    explicit StoreFlushes(Folder storage);

    /// What that run has flushed last for this file; none: the file itself has it.
    const Value& Left(const std::string& file) const { return left_.Get(file); }
    /// Each file with its new text. Throws std::runtime_error when the disk refuses; then all is as before.
    void Add(const std::map<std::string, std::string>& texts);

    /// Brings everything into the stores' own files, and waits for the disk.
    void Settle();
    void SettleSoon();   // elsewhere
    /// What has not come to its file is left to the next run, as by a kill.
    void Close();

private:
    void ReadWhatIsLeft();
    std::vector<std::string> Names() const;

    Folder storage_;
    Value left_ = Value::Record();
    std::atomic<bool> isSettlingSoon_ = false;
    bool isClosed_ = false;
};

}   // namespace Platform
