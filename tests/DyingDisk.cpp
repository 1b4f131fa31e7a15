// Stands between the app and the C library: these functions are found before the library's own ones.

#include "tests/DyingDisk.h"

#include "Platform/Device/DiskSync.h"

#include <dlfcn.h>
#include <sys/stat.h>

#include <atomic>
#include <cerrno>
#include <cstdio>
#include <cstring>
#include <filesystem>
#include <future>
#include <map>
#include <mutex>
#include <thread>

namespace {

std::atomic<std::thread::id> healthyThread;
std::atomic<int> changesLeft = -1;   // −1: any number
std::atomic<std::size_t> bytesLeft = -1;
std::atomic<bool> hasDiskFailed = false;

bool IsHealthy() {
    return std::this_thread::get_id() == healthyThread;
}

std::mutex syncMutex;
std::map<ino_t, struct stat> syncedFiles;   // as they were then

bool isOnDisk(const std::string& path) {
    struct stat now {};
    stat(path.c_str(), &now);
    const std::scoped_lock lock(syncMutex);
    const auto synced = syncedFiles.find(now.st_ino);
    return synced != syncedFiles.end() && synced->second.st_size == now.st_size &&
           synced->second.st_mtim.tv_sec == now.st_mtim.tv_sec && synced->second.st_mtim.tv_nsec == now.st_mtim.tv_nsec;
}

bool MayChange() {
    if (changesLeft < 0 || IsHealthy())
        return true;
    if (changesLeft > 0) {
        --changesLeft;
        return true;
    }
    hasDiskFailed = true;
    errno = EIO;
    return false;
}

template <class Function>
Function* Real(const char* name) {
    return reinterpret_cast<Function*>(dlsym(RTLD_NEXT, name));
}

}   // namespace

DyingDisk::DyingDisk(int changes, std::size_t bytes) {
    std::promise<void> isSettled;   // what was written earlier is still on its way
    Platform::WaitElsewhere([&isSettled] { isSettled.set_value(); });
    isSettled.get_future().wait();
    hasDiskFailed = false;
    healthyThread = std::this_thread::get_id();
    changesLeft = changes;
    bytesLeft = bytes;
}

DyingDisk::~DyingDisk() {
    changesLeft = -1;
    bytesLeft = -1;
}

bool DyingDisk::hasFailed() const {
    return hasDiskFailed;
}

std::vector<std::string> FilesNotOnDisk(const std::string& folder) {
    std::vector<std::string> files;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder))
        if (entry.is_regular_file() && !isOnDisk(entry.path()))
            files.push_back(entry.path());
    return files;
}

extern "C" {

std::FILE* fopen(const char* path, const char* mode) {
    static const auto real = Real<std::FILE*(const char*, const char*)>("fopen");
    return std::strchr(mode, 'r') || MayChange() ? real(path, mode) : nullptr;
}

std::size_t fwrite(const void* bytes, std::size_t size, std::size_t count, std::FILE* file) {
    static const auto real = Real<std::size_t(const void*, std::size_t, std::size_t, std::FILE*)>("fwrite");
    if (file == stdout || file == stderr || IsHealthy())
        return real(bytes, size, count, file);
    if (!MayChange())
        return 0;
    const std::size_t fitting = size * count <= bytesLeft ? count : bytesLeft / size;
    if (bytesLeft != std::size_t(-1))
        bytesLeft -= fitting * size;
    if (fitting < count) {
        hasDiskFailed = true;
        errno = ENOSPC;
    }
    return real(bytes, size, fitting, file);
}

int fsync(int file) {
    static const auto real = Real<int(int)>("fsync");
    if (changesLeft == 0 && !IsHealthy())
        return 0;   // nobody hears the answer any more
    struct stat facts {};
    if (fstat(file, &facts) == 0) {
        const std::scoped_lock lock(syncMutex);
        syncedFiles[facts.st_ino] = facts;
    }
    return real(file);
}

int rename(const char* from, const char* to) noexcept {
    static const auto real = Real<int(const char*, const char*)>("rename");
    return MayChange() ? real(from, to) : -1;
}

int mkdir(const char* path, mode_t mode) noexcept {
    static const auto real = Real<int(const char*, mode_t)>("mkdir");
    return MayChange() ? real(path, mode) : -1;
}

int remove(const char* path) noexcept {
    static const auto real = Real<int(const char*)>("remove");
    return MayChange() ? real(path) : -1;
}

int unlinkat(int folder, const char* path, int flags) noexcept {
    static const auto real = Real<int(int, const char*, int)>("unlinkat");
    return MayChange() ? real(folder, path, flags) : -1;
}
}
