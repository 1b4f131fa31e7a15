#pragma once

#include "Platform/Core/Ref.h"
#include "Platform/Core/Value.h"

#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace Platform {

/// A small named store on the device.
///
/// Whoever opens the same name shares the same content: what one writes, the others read at once. It is on disk after
/// `Flush`, which writes everything pending in this store; all stores are flushed when the app leaves the front or
/// quits. A store file that cannot be read is set aside under another name and reported, and starts empty.
///
///     const Ref<KeyValueStore> settings = KeyValueStore::Open("AppSetting");
///     if (!settings->Has("languageCode"))
///         settings->Set("languageCode", "en");
///     settings->Flush();
class KeyValueStore : public Counted {
public:
    static Ref<KeyValueStore> Open(const std::string& name);
    static void FlushAll();
    /// What is pending in all of these is on disk together or, after a kill or a power cut, not at all. Throws like
    /// Flush.
    static void FlushTogether(std::vector<Ref<KeyValueStore>> stores);
    static void CloseAll();   // forgets what was not flushed, as a kill would; for tests and the end of the program

    const std::string& name() const { return name_; }
    bool Has(std::string_view key) const;           // a stored none counts as present
    const Value& Get(std::string_view key) const;   // none when absent
    Value& Edit(std::string_view key);              // to change a list or record in place; made when absent
    void Set(std::string_view key, Value value);
    void Remove(std::string_view key);
    void Clear();
    const Value::Members& values() const { return values_.members(); }
    void Flush();   // throws std::runtime_error when the disk refuses
    /// For a choice that holds for this run even if the disk refuses: the fault is only reported.
    void FlushOrReport();
    /// Hands what is there now to a worker, for what changes all the time: nobody waits for the disk. The next flush
    /// writes it all the same, in case the worker was too slow or failed.
    void FlushSoon();

private:
    explicit KeyValueStore(std::string name);
    template <class T, class... A>
    friend Ref<T> Create(A&&...);
    struct Disk;
    std::string name_;
    std::shared_ptr<Disk> disk_;   // also the worker's
    std::uint32_t version_ = 0;
    Value values_;
    bool isChanged_ = false;
    bool isEdited_ = false;   // somebody may hold what Edit returned
};

}   // namespace Platform
