#include "Platform/Device/Files.h"

#include "Platform/Device/Application.h"
#include "Platform/Device/DiskSync.h"
#include "Platform/Device/FileFaults.h"

#include <fcntl.h>
#include <sys/stat.h>

#include <algorithm>
#include <cerrno>
#include <cmath>
#include <cstdio>
#include <cstring>
#include <filesystem>
#include <memory>
#include <mutex>
#include <stdexcept>

namespace Platform {

namespace {

namespace fs = std::filesystem;

using OpenFile = std::unique_ptr<std::FILE, int (*)(std::FILE*)>;

[[noreturn]] void Fail(const std::string& path) {
    throw std::runtime_error(path + ": " + std::strerror(errno));
}

OpenFile Open(const std::string& path, const char* mode) {
    OpenFile file(std::fopen(path.c_str(), mode), std::fclose);
    if (!file)
        Fail(path);
    return file;
}

void WriteTo(const std::string& path, const char* mode, std::span<const std::uint8_t> bytes) {
    fs::create_directories(fs::path(path).parent_path());
    OpenFile file = Open(path, mode);
    const bool isWritten = bytes.empty() || std::fwrite(bytes.data(), 1, bytes.size(), file.get()) == bytes.size();
    if (std::fclose(file.release()) != 0 || !isWritten)   // a full disk may only show when the file is closed
        Fail(path);
}

std::vector<std::string> Names(const std::string& folder, bool isWanted(const fs::directory_entry&)) {
    std::vector<std::string> names;
    std::error_code noSuchFolder;
    for (const fs::directory_entry& entry : fs::directory_iterator(folder, noSuchFolder))
        if (isWanted(entry) && !entry.path().filename().string().ends_with(Folder::UNFINISHED))
            names.push_back(entry.path().filename().string());
    std::ranges::sort(names);
    return names;
}

std::mutex fileGateMutex;
std::function<bool(const std::string&)> fileGate;

void PassFileGate(const std::string& path) {
    const std::scoped_lock lock(fileGateMutex);
    if (fileGate && !fileGate(path)) {
        errno = ENOENT;
        Fail(path);
    }
}

}   // namespace

void SetFileGate(std::function<bool(const std::string&)> isThere) {
    const std::scoped_lock lock(fileGateMutex);
    fileGate = std::move(isThere);
}

Bytes ReadFile(const std::string& path) {
    constexpr off_t LARGEST = 256 << 20;
    PassFileGate(path);
    struct stat facts {};
    if (stat(path.c_str(), &facts) != 0)
        Fail(path);
    if (!S_ISREG(facts.st_mode))
        throw std::runtime_error(path + ": Not a file");
    if (facts.st_size > LARGEST)
        throw std::runtime_error(path + ": Too large");
    const OpenFile file = Open(path, "rb");
    Bytes bytes(facts.st_size);
    if (!bytes.empty() && std::fread(bytes.data(), 1, bytes.size(), file.get()) != bytes.size())
        throw std::runtime_error(path + ": Can't be read to its end");
    return bytes;
}

Folder Folder::Application() {
    return Folder(Platform::Application::instance().device().applicationFolder);
}

Folder Folder::Storage() {
    return Folder(Platform::Application::instance().device().storageFolder);
}

Folder Folder::Cache() {
    return Folder(Platform::Application::instance().device().cacheFolder);
}

Folder Folder::AwaitingDisk() const {
    Folder patient = *this;
    patient.awaitsDisk_ = true;
    return patient;
}

std::string Folder::PathOf(const std::string& name) const {
    const fs::path path(name);
    if (path.is_absolute() || std::ranges::find(path, "..") != path.end() || name.find('\0') != std::string::npos)
        throw std::invalid_argument("Not a name inside the folder: " + name);
    return name.empty() ? path_ : path_ + "/" + name;
}

bool Folder::Exists(const std::string& name) const {
    std::error_code unreachable;
    return fs::exists(PathOf(name), unreachable);
}

Bytes Folder::Read(const std::string& name) const {
    return ReadFile(PathOf(name));
}

std::string Folder::ReadText(const std::string& name) const {
    const Bytes bytes = Read(name);
    return {bytes.begin(), bytes.end()};
}

void Folder::Write(const std::string& name, std::span<const std::uint8_t> bytes) const {
    const std::string path = PathOf(name);
    const std::string unfinished = path + UNFINISHED;
    try {
        WriteTo(unfinished, "wb", bytes);
        if (awaitsDisk_)
            AwaitDisk(unfinished);
        fs::rename(unfinished, path);
    } catch (...) {
        std::error_code alreadyGone;
        fs::remove(unfinished, alreadyGone);
        throw;
    }
    if (awaitsDisk_)
        AwaitDisk(fs::path(path).parent_path());   // it may still have the old name
    else
        SyncSoon(path);
}

void Folder::WriteText(const std::string& name, const std::string& text) const {
    Write(name, {reinterpret_cast<const std::uint8_t*>(text.data()), text.size()});
}

void Folder::Append(const std::string& name, std::span<const std::uint8_t> bytes) const {
    const std::string path = PathOf(name);
    WriteTo(path, "ab", bytes);
    SyncSoon(path);
}

void Folder::Move(const std::string& from, const std::string& to) const {
    const std::string path = PathOf(to);
    fs::create_directories(fs::path(path).parent_path());
    fs::rename(PathOf(from), path);
    SyncSoon(path);
}

void Folder::Delete(const std::string& name) const {
    if (const fs::path path = fs::path(name).lexically_normal(); path.empty() || path == "." || path == "./")
        throw std::invalid_argument("A folder can't delete itself");
    const std::string path = PathOf(name);
    if (fs::remove_all(path) > 0)
        SyncSoon(path);
}

std::vector<std::string> Folder::Files(const std::string& folder) const {
    return Names(PathOf(folder), [](const fs::directory_entry& entry) { return entry.is_regular_file(); });
}

std::vector<std::string> Folder::Folders(const std::string& folder) const {
    return Names(PathOf(folder), [](const fs::directory_entry& entry) { return entry.is_directory(); });
}

double Folder::ModifiedMs(const std::string& name) const {
    struct stat facts {};
    if (stat(PathOf(name).c_str(), &facts) != 0)
        return 0;
    return double(facts.st_mtim.tv_sec) * 1000 + double(facts.st_mtim.tv_nsec) / 1e6;
}

void Folder::SetModifiedMs(const std::string& name, double time) const {
    const double seconds = std::floor(time / 1000);
    const timespec moment{std::time_t(seconds), long((time - seconds * 1000) * 1e6)};
    const timespec readAndWritten[] = {moment, moment};
    if (utimensat(AT_FDCWD, PathOf(name).c_str(), readAndWritten, 0) != 0)
        Fail(PathOf(name));
}

}   // namespace Platform
