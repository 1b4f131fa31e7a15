#include "Platform/Device/KeyValueStore.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/Files.h"
#include "Platform/Device/StoreFlushes.h"
#include "Platform/Media/Loading.h"

#include <algorithm>
#include <cctype>
#include <map>
#include <mutex>
#include <stdexcept>
#include <utility>

namespace Platform {

namespace {

constexpr std::string_view STORE_ENDING = ".json";

/// Every store that was opened: what is not flushed yet lives on here when nobody holds the store any more.
std::map<std::string, Ref<KeyValueStore>>& OpenStores() {
    static std::map<std::string, Ref<KeyValueStore>> stores;
    return stores;
}

/// Where all of them are written. Made anew after CloseAll.
std::shared_ptr<StoreFlushes>& KnownFlushes() {
    static std::shared_ptr<StoreFlushes> flushes;
    return flushes;
}
const std::shared_ptr<StoreFlushes>& Flushes() {
    std::shared_ptr<StoreFlushes>& flushes = KnownFlushes();
    if (!flushes) {
        flushes = std::make_shared<StoreFlushes>(Folder::Storage());
        flushes->SettleSoon();
    }
    return flushes;
}

/// Names are made of data: "animals_cat/2" lies in "stores/animals_cat%2F2.json".
std::string FileOf(const std::string& name) {
    std::string file = "stores/";
    for (const unsigned char letter : name) {
        if (std::isalnum(letter) || letter == '_' || letter == '-')
            file += char(letter);
        else
            file += {'%', "0123456789ABCDEF"[letter >> 4], "0123456789ABCDEF"[letter & 15]};
    }
    return file.append(STORE_ENDING);
}

Value ReadStore(const std::string& file) {
    Value values = Value::FromJson(Folder::Storage().ReadText(file));
    if (!values.isRecord())
        throw std::runtime_error("Not a list of keys and values");
    return values;
}

/// Makes room for a new file and keeps the old one for whoever wants to know what happened to it.
std::string SetAside(const std::string& file) {
    const Folder storage = Folder::Storage();
    int number = 1;
    const std::string start = file.substr(0, file.size() - STORE_ENDING.size()) + ".unreadable-";
    const auto name = [&] { return start + std::to_string(number); };
    while (storage.Exists(name()))
        ++number;
    storage.Move(file, name());
    return name();
}

}   // namespace

/// The file, written by one thread at a time. What comes late must not replace what is newer.
struct KeyValueStore::Disk {
    std::mutex mutex;
    std::uint32_t version = 0;

    void Write(StoreFlushes& flushes, const std::string& file, const Value& values, std::uint32_t newVersion) {
        const std::scoped_lock lock(mutex);
        if (newVersion < version)
            return;
        flushes.Add({{file, values.ToJson()}});
        version = newVersion;
    }

    /// The app's own thread is about to flush: what a worker still has to write is out of date.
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
    if (Value values = Flushes()->OnTheWay(file); values.isRecord())
        store->values_ = std::move(values);
    else if (Folder::Storage().Exists(file))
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
    std::map<std::string, std::string> texts;
    for (const Ref<KeyValueStore>& store : stores) {
        store->disk_->Outdate(++store->version_);
        texts[FileOf(store->name_)] = store->values_.ToJson();
    }
    Flushes()->Add(texts);
    for (const Ref<KeyValueStore>& store : stores)
        store->isChanged_ = store->isEdited_;   // whoever got a value from Edit may go on changing it
}

void KeyValueStore::CloseAll() {
    OpenStores().clear();
    if (const auto flushes = std::exchange(KnownFlushes(), nullptr))
        flushes->Close();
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
    FlushTogether({Ref(*this)});
}

void KeyValueStore::FlushOrReport() {
    Guarded("store", [this] { Flush(); });
}

void KeyValueStore::FlushSoon() {
    if (!isChanged_)
        return;
    Workers::instance().Post([disk = disk_, flushes = Flushes(), file = FileOf(name_), values = values_,
                              version = ++version_]() -> Callback {
        disk->Write(*flushes, file, values, version);
        return nullptr;
    });
}

}   // namespace Platform
