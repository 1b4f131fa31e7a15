#pragma once

#include "Platform/Device/Files.h"

#include <gtest/gtest.h>
#include <stdlib.h>

#include <filesystem>

namespace Platform {

/// A folder of its own for each test, gone with it: tests run side by side.
class TemporaryFolder : public Folder {
public:
    TemporaryFolder() : TemporaryFolder(testing::TempDir() + "quillamore-XXXXXX") {}
    TemporaryFolder(const TemporaryFolder&) = delete;
    ~TemporaryFolder() { std::filesystem::remove_all(PathOf("")); }

private:
    explicit TemporaryFolder(std::string pattern) : Folder(mkdtemp(pattern.data())) {}
};

}   // namespace Platform
