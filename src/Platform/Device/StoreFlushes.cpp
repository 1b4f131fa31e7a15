#include "Platform/Device/StoreFlushes.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/DiskSync.h"
#include "Platform/Device/FileSet.h"

#include <algorithm>
#include <cstdlib>
#include <cstring>
#include <exception>
#include <mutex>
#include <stdexcept>

namespace Platform {

namespace {

constexpr const char* STORES = "stores";
constexpr const char* FLUSH_ENDING = ".flush";
constexpr std::size_t DIGITS_OF_FLUSH = 9;   // so the order of the names is that of the flushes

std::atomic<int> latestNumber = 0;
std::mutex settling;   // one thread at a time

/// Flushes that belonged together used to wait here; a kill may have left some.
constexpr const char* FORMER_WAITING_FOLDER = "stores/together.unfinished";

std::string NextName() {
    const std::string number = std::to_string(++latestNumber);
    return std::string(STORES) + "/" + std::string(DIGITS_OF_FLUSH - std::min(DIGITS_OF_FLUSH, number.size()), '0') +
           number + FLUSH_ENDING;
}

/// Throws when it is not whole.
Value ReadFlush(const Folder& storage, const std::string& name) {
    Value flush = Value::FromJson(storage.ReadText(name));
    if (!flush.isRecord())
        throw std::runtime_error(name + " is no flush of stores");
    return flush;
}

void Update(Value& stores, const Value& flush) {
    for (const auto& [file, values] : flush.members())
        stores.members().insert_or_assign(file, values);
}

}   // namespace

StoreFlushes::StoreFlushes(Folder storage) : storage_(std::move(storage)) {
    Guarded("store", [this] {
        if (storage_.Exists(FORMER_WAITING_FOLDER))
            FileSet(storage_, FORMER_WAITING_FOLDER);
    });
    Guarded("store", [this] { ReadWhatIsLeft(); });
}

void StoreFlushes::ReadWhatIsLeft() {
    const std::scoped_lock lock(settling);
    bool isCut = false;
    for (const std::string& name : Names()) {
        latestNumber = std::max(latestNumber.load(), std::atoi(name.c_str() + std::strlen(STORES) + 1));
        try {
            if (!isCut)
                Update(left_, ReadFlush(storage_, name));
        } catch (const std::exception&) {   // the power went off before the disk had it
            isCut = true;
        }
        if (isCut)
            storage_.Delete(name);
    }
}

void StoreFlushes::Add(const std::map<std::string, std::string>& texts) {
    std::string flush;
    for (const auto& [file, text] : texts)
        flush += (flush.empty() ? "{" : ",") + Value(file).ToJson() + ":" + text;
    storage_.WriteText(NextName(), flush + "}");
    SettleSoon();
}

void StoreFlushes::SettleSoon() {
    if (!isSettlingSoon_.exchange(true))
        WaitElsewhere([flushes = shared_from_this()] { flushes->Settle(); });
}

void StoreFlushes::Settle() {
    const std::scoped_lock lock(settling);
    isSettlingSoon_ = false;
    if (isClosed_)
        return;
    const std::vector<std::string> names = Names();
    Value stores = Value::Record();
    for (const std::string& name : names) {
        AwaitDisk(storage_.PathOf(name));
        Update(stores, ReadFlush(storage_, name));
    }
    for (const auto& [file, values] : stores.members())
        storage_.AwaitingDisk().WriteText(file, values.ToJson());
    for (const std::string& name : names)
        storage_.Delete(name);
}

void StoreFlushes::Close() {
    const std::scoped_lock lock(settling);
    isClosed_ = true;
}

std::vector<std::string> StoreFlushes::Names() const {
    std::vector<std::string> names;
    for (const std::string& name : storage_.Files(STORES))
        if (name.ends_with(FLUSH_ENDING))
            names.push_back(std::string(STORES) + "/" + name);
    return names;
}

}   // namespace Platform
