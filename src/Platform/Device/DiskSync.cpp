#include "Platform/Device/DiskSync.h"

#include <fcntl.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <chrono>
#include <condition_variable>
#include <cstring>
#include <filesystem>
#include <functional>
#include <mutex>
#include <set>
#include <stdexcept>
#include <thread>
#include <utility>
#include <vector>

namespace Platform {

namespace {

constexpr std::chrono::milliseconds A_MOMENT{50};   // what is written in one go is synced in one go

/// Knows what the disk still has to be asked for.
class DiskKeeper {
public:
    void Add(const std::string& path) {
        const std::scoped_lock lock(mutex_);
        paths_.insert({path, std::filesystem::path(path).parent_path()});
        Wake();
    }
    void Add(std::function<void()> work) {
        const std::scoped_lock lock(mutex_);
        works_.push_back(std::move(work));
        Wake();
    }
    std::string TakeFault() {
        const std::scoped_lock lock(mutex_);
        return std::exchange(fault_, "");
    }

private:
    using Paths = std::set<std::string, std::greater<>>;   // a folder comes after what lies in it

    void Wake() {
        if (!thread_.joinable())
            thread_ = std::jthread([this](const std::stop_token& isEnding) { Serve(isEnding); });
        somethingToDo_.notify_one();
    }

    void Serve(const std::stop_token& isEnding) {
        std::unique_lock lock(mutex_);
        while (somethingToDo_.wait(lock, isEnding, [this] { return !paths_.empty() || !works_.empty(); })) {
            somethingToDo_.wait_for(lock, isEnding, A_MOMENT, [] { return false; });
            const auto works = std::exchange(works_, {});
            const Paths paths = std::exchange(paths_, {});
            lock.unlock();
            std::string fault;
            const auto attempt = [&fault](const auto& work) {
                try {
                    work();
                } catch (const std::exception& refusal) {
                    fault = refusal.what();
                }
            };
            std::ranges::for_each(works, attempt);
            for (const std::string& path : paths)
                attempt([&path] { AwaitDisk(path); });
            lock.lock();
            if (!fault.empty())
                fault_ = fault;
        }
    }

    std::mutex mutex_;
    std::condition_variable_any somethingToDo_;
    std::vector<std::function<void()>> works_;
    Paths paths_;
    std::string fault_;
    std::jthread thread_;   // last: at the end it does the rest, with the help of the others
};

DiskKeeper keeper;   // made before any worker, so that it outlives what they still write at the end

}   // namespace

void AwaitDisk(const std::string& path) {
    const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    if (file < 0 && errno == ENOENT)
        return;
    const bool isDone = file >= 0 && (fsync(file) == 0 || errno == EINVAL);   // some disks do not know folders
    const int reason = errno;
    if (file >= 0)
        close(file);
    if (!isDone)
        throw std::runtime_error(path + " may not be on the disk: " + std::strerror(reason));
}

void SyncSoon(const std::string& path) {
    keeper.Add(path);
}

void WaitElsewhere(std::function<void()> work) {
    keeper.Add(std::move(work));
}

void ThrowRefusalOfDisk() {
    if (const std::string fault = keeper.TakeFault(); !fault.empty())
        throw std::runtime_error(fault);
}

}   // namespace Platform
