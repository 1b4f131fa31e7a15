#include "Platform/Device/StoreFlushes.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/DiskSync.h"

#include <algorithm>
#include <cstdlib>
#include <cstring>
#include <exception>
#include <mutex>
#include <ranges>
#include <utility>

namespace Platform {

namespace {

constexpr const char* STORES = "stores";
constexpr const char* FLUSH_ENDING = ".flush";
constexpr std::size_t DIGITS_OF_FLUSH = 9;   // so the order of the names is that of the flushes

std::atomic<int> latestNumber = 0;
std::mutex settling;   // one thread at a time

std::string NextName() {
    const std::string number = std::to_string(++latestNumber);
    return std::string(STORES) + "/" + std::string(DIGITS_OF_FLUSH - std::min(DIGITS_OF_FLUSH, number.size()), '0') +
           number + FLUSH_ENDING;
}

StoreFlushes::Texts ReadFlush(const std::string& text) {
    const Value flush = Value::FromJson(text);
    StoreFlushes::Texts texts;
    for (const auto& [file, values] : flush.members())
        texts[file] = values.ToJson();
    return texts;
}

std::string WriteFlush(const StoreFlushes::Texts& texts) {
    std::string flush;
    for (const auto& [file, text] : texts)
        flush += (flush.empty() ? "{" : ",") + Value(file).ToJson() + ":" + text;
    return flush + "}";
}

}   // namespace

StoreFlushes::StoreFlushes(Folder storage) : storage_(std::move(storage)) {
    Guarded("store", [this] { ReadWhatIsLeft(); });
}

void StoreFlushes::ReadWhatIsLeft() {
    const std::scoped_lock lock(settling);
    const std::vector<std::string> names = Names();
    if (names.empty())
        return;
    latestNumber = std::max(latestNumber.load(), std::atoi(names.back().c_str() + std::strlen(STORES) + 1));
    for (const std::string& name : names | std::views::reverse) {
        try {
            onTheWay_ = ReadFlush(storage_.ReadText(name));
            newest_ = name;
            break;
        } catch (const std::exception&) {   // the power went off before the disk had it, so the one before counts
        }
    }
    for (const std::string& name : names)
        if (name > newest_)   // it was broken, and Settle removes only what is older
            storage_.Delete(name);
}

void StoreFlushes::Add(const Texts& texts) {
    {
        const std::scoped_lock lock(mutex_);
        if (isClosed_)
            return;
        Texts all = texts;
        all.insert(onTheWay_.begin(), onTheWay_.end());   // where there is no newer text
        const std::string name = NextName();
        storage_.WriteText(name, WriteFlush(all));
        newest_ = name;
        onTheWay_ = std::move(all);
    }
    SettleSoon();
}

Value StoreFlushes::OnTheWay(const std::string& file) const {
    const std::scoped_lock lock(mutex_);
    const auto found = onTheWay_.find(file);
    return found == onTheWay_.end() ? Value() : Value::FromJson(found->second);
}

void StoreFlushes::SettleSoon() {
    if (!isSettlingSoon_.exchange(true))
        WaitElsewhere([flushes = shared_from_this()] { flushes->Settle(); });
}

void StoreFlushes::Settle() {
    const std::scoped_lock settlingLock(settling);
    isSettlingSoon_ = false;
    std::unique_lock lock(mutex_);
    if (isClosed_ || newest_.empty())
        return;
    const Texts texts = onTheWay_;
    const std::string newest = newest_;
    lock.unlock();

    AwaitDisk(storage_.PathOf(newest));
    for (const std::string& name : Names())
        if (name < newest)   // a full disk needs the room
            storage_.Delete(name);
    for (const auto& [file, text] : texts)
        storage_.WriteText(file, text);
    AwaitDisk(storage_.PathOf(STORES));   // first the names, so that no flush of an earlier run can come back
    for (const auto& [file, text] : texts)
        AwaitDisk(storage_.PathOf(file));
    storage_.Delete(newest);

    lock.lock();
    std::erase_if(onTheWay_, [&texts](const auto& entry) {
        const auto settled = texts.find(entry.first);
        return settled != texts.end() && settled->second == entry.second;
    });
}

void StoreFlushes::Close() {
    const std::scoped_lock lock(settling, mutex_);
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
