#include "Platform/Device/KeyValueStore.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/FileSet.h"
#include "Platform/Device/Files.h"
#include "Platform/Media/Loading.h"

#include <algorithm>
#include <cctype>
#include <map>
#include <mutex>
#include <stdexcept>

namespace Platform {

namespace {

/// Every store that was opened: what is not flushed yet lives on here when nobody holds the store any more.
std::map<std::string, Ref<KeyValueStore>>& OpenStores() {
    static std::map<std::string, Ref<KeyValueStore>> stores;
    return stores;
}

/// Names are made of data: "animals_cat/2" lies in "stores/animals_cat%2F2".
std::string FileOf(const std::string& name) {
    std::string file = "stores/";
    for (const unsigned char letter : name) {
        if (std::isalnum(letter) || letter == '_' || letter == '-')
            file += char(letter);
        else
            file += {'%', "0123456789ABCDEF"[letter >> 4], "0123456789ABCDEF"[letter & 15]};
    }
    return file;
}

/// Where stores that are flushed together wait until all of them are written.
constexpr const char* STORES_ON_THEIR_WAY = "stores/together.unfinished";

/// Before a store's file is read or replaced: a kill may have left the new one waiting.
void FinishJointFlush() {
    if (Folder::Storage().Exists(STORES_ON_THEIR_WAY))
        FileSet(Folder::Storage(), STORES_ON_THEIR_WAY);
}

Value ReadStore(const std::string& file) {
    Value values = Value::FromJson(Folder::Storage().ReadText(file + ".json"));
    if (!values.isRecord())
        throw std::runtime_error("Not a list of keys and values");
    return values;
}

/// Makes room for a new file and keeps the old one for whoever wants to know what happened to it.
std::string SetAside(const std::string& file) {
    const Folder storage = Folder::Storage();
    int number = 1;
    const auto name = [&] { return file + ".unreadable-" + std::to_string(number); };
    while (storage.Exists(name()))
        ++number;
    storage.Move(file + ".json", name());
    return name();
}

}   // namespace

/// The file, written by one thread at a time. What comes late must not replace what is newer.
struct KeyValueStore::Disk {
    std::mutex mutex;
    std::uint32_t version = 0;

    void Write(const Folder& storage, const std::string& file, const Value& values, std::uint32_t newVersion) {
        const std::scoped_lock lock(mutex);
        if (newVersion < version)
            return;
        storage.WriteText(file, values.ToJson());
        version = newVersion;
    }

    /// The file is about to be replaced in another way: what a worker still has to write is out of date.
    void Outdate(std::uint32_t newVersion) {
        const std::scoped_lock lock(mutex);
        version = newVersion;
    }
};

Ref<KeyValueStore> KeyValueStore::Open(const std::string& name) {
    Ref<KeyValueStore>& known = OpenStores()[name];
    if (known)
        return known;
    const Ref<KeyValueStore> store = known = Create<KeyValueStore>(name);
    const std::string file = FileOf(name);
    Guarded("store", FinishJointFlush);
    if (Folder::Storage().Exists(file + ".json"))
        Guarded("store", [&] {
            try {
                store->values_ = ReadStore(file);
            } catch (const std::exception& fault) {
                throw std::runtime_error("Store " + name + " starts empty, its old file is now " + SetAside(file) +
                                         ": " + fault.what());
            }
        });
    return store;
}

void KeyValueStore::FlushAll() {
    const auto stores = OpenStores();   // a fault is reported to the app, which may open more
    for (const auto& [name, store] : stores)
        store->FlushOrReport();
}

void KeyValueStore::FlushTogether(std::vector<Ref<KeyValueStore>> stores) {
    std::erase_if(stores, [](const Ref<KeyValueStore>& store) { return !store->isChanged_; });
    if (stores.empty())
        return;
    if (std::ranges::count(stores, stores.front()) == std::ssize(stores))
        return stores.front()->Flush();
    FileSet files(Folder::Storage(), STORES_ON_THEIR_WAY);
    for (const Ref<KeyValueStore>& store : stores) {
        store->disk_->Outdate(++store->version_);
        const std::string text = store->values_.ToJson();
        files.Write(FileOf(store->name_) + ".json", Bytes(text.begin(), text.end()));
    }
    files.MoveIntoPlace();
    for (const Ref<KeyValueStore>& store : stores)
        store->isChanged_ = store->isEdited_;
}

void KeyValueStore::CloseAll() {
    OpenStores().clear();
}

KeyValueStore::KeyValueStore(std::string name)
    : name_(std::move(name)), disk_(std::make_shared<Disk>()), values_(Value::Record()) {}

bool KeyValueStore::Has(std::string_view key) const {
    return values_.Has(key);
}

const Value& KeyValueStore::Get(std::string_view key) const {
    return values_.Get(key);
}

Value& KeyValueStore::Edit(std::string_view key) {
    isChanged_ = isEdited_ = true;
    return values_.members()[std::string(key)];
}

void KeyValueStore::Set(std::string_view key, Value value) {
    isChanged_ = true;
    values_.members().insert_or_assign(std::string(key), std::move(value));
}

void KeyValueStore::Remove(std::string_view key) {
    if (const auto found = values_.members().find(key); found != values_.members().end()) {
        isChanged_ = true;
        values_.members().erase(found);
    }
}

void KeyValueStore::Clear() {
    isChanged_ = true;
    values_ = Value::Record();
}

void KeyValueStore::Flush() {
    if (!isChanged_)
        return;
    FinishJointFlush();
    disk_->Write(Folder::Storage(), FileOf(name_) + ".json", values_, ++version_);
    isChanged_ = isEdited_;   // whoever got a value from Edit may go on changing it
}

void KeyValueStore::FlushOrReport() {
    Guarded("store", [this] { Flush(); });
}

void KeyValueStore::FlushSoon() {
    if (!isChanged_)
        return;
    Workers::instance().Post([disk = disk_, storage = Folder::Storage(), file = FileOf(name_) + ".json",
                              values = values_, version = ++version_]() -> Callback {
        disk->Write(storage, file, values, version);
        return nullptr;
    });
}

}   // namespace Platform
