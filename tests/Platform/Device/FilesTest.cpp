#include "Platform/Device/FileSet.h"
#include "Platform/Device/Files.h"

#include "tests/DyingDisk.h"
#include "tests/Platform/TemporaryFolder.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <chrono>
#include <filesystem>
#include <thread>

namespace Platform {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

class FolderTest : public testing::Test {
protected:
    const TemporaryFolder folder_;
};

TEST_F(FolderTest, KeepsWhatWasWritten) {
    EXPECT_THAT(folder_.Files(), IsEmpty());   // not there yet
    folder_.WriteText("paintings/cat.png", "cat");
    folder_.WriteText("paintings/bear.png", "bear");
    folder_.WriteText("paintings/cat.png", "a");   // replaces, shorter than before
    const Bytes more = {'b', 'c'};
    folder_.Append("paintings/cat.png", more);
    EXPECT_EQ(folder_.ReadText("paintings/cat.png"), "abc");
    EXPECT_THAT(folder_.Files("paintings"), ElementsAre("bear.png", "cat.png"));
    EXPECT_THAT(folder_.Folders(), ElementsAre("paintings"));

    folder_.Move("paintings/cat.png", "album/1/bear.png");
    folder_.Move("paintings/bear.png", "album/1/bear.png");
    EXPECT_EQ(folder_.ReadText("album/1/bear.png"), "bear");
    EXPECT_THAT(folder_.Files("paintings"), IsEmpty());

    folder_.Delete("album");
    folder_.Delete("album");
    EXPECT_FALSE(folder_.Exists("album/1/bear.png"));
    EXPECT_THROW(folder_.Read("album/1/bear.png"), std::runtime_error);
}

TEST_F(FolderTest, AnInterruptedWriteLeavesTheOldFile) {
    folder_.WriteText("cat.png", "cat");
    std::filesystem::create_directory(folder_.PathOf("cat.png.unfinished"));   // the disk refuses the new one
    EXPECT_THROW(folder_.WriteText("cat.png", "new"), std::runtime_error);
    EXPECT_EQ(folder_.ReadText("cat.png"), "cat");
    EXPECT_THAT(folder_.Files(), ElementsAre("cat.png"));
}

TEST_F(FolderTest, ADamagedSetIsForgotten) {
    folder_.WriteText("cat.png", "cat");
    folder_.WriteText("set/names", std::string(8, '\0'));   // what a power cut may leave of it
    folder_.WriteText("set/0", "half a cat");
    EXPECT_THROW(FileSet(folder_, "set"), std::invalid_argument);
    FileSet set(folder_, "set");
    set.Write("cat.png", Bytes{'b', 'e', 'a', 'r'});
    set.MoveIntoPlace();
    EXPECT_EQ(folder_.ReadText("cat.png"), "bear");
}

TEST_F(FolderTest, AMomentLaterAPowerCutTakesNothing) {
    folder_.WriteText("stores/coins", "12");
    folder_.Append("stores/tally", Bytes{'|'});
    folder_.WriteText("photo.unfinished", "cat");
    folder_.Move("photo.unfinished", "album/1.png");
    for (int tenths = 0; tenths < 70 && !FilesNotOnDisk(folder_.PathOf("")).empty(); ++tenths)
        std::this_thread::sleep_for(std::chrono::milliseconds(100));
    EXPECT_THAT(FilesNotOnDisk(folder_.PathOf("")), IsEmpty());
}

TEST_F(FolderTest, NobodyLeavesIt) {
    folder_.WriteText("cat.png", "cat");
    for (const char* name : {"../secret", "a/../../secret", "/etc/passwd", ".."}) {
        EXPECT_THROW(folder_.ReadText(name), std::invalid_argument) << name;
        EXPECT_THROW(folder_.Delete(name), std::invalid_argument) << name;
    }
    for (const char* itself : {"", ".", "./"})
        EXPECT_THROW(folder_.Delete(itself), std::invalid_argument) << itself;
    EXPECT_TRUE(folder_.Exists("cat.png"));
}

}   // namespace
}   // namespace Platform
