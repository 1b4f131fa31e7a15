#include "Platform/Device/PicturesFolder.h"

#include "tests/Platform/TemporaryFolder.h"

#include <cstdlib>

namespace Platform {
namespace {

TEST(PicturesFolder, IsWhatTheDesktopHasNotedDown) {
    const struct {
        const char* what;
        const char* notes;
        const char* folder;
    } CASES[] = {
        {"none", "", "/families/mia/Pictures"},
        {"a German home",
         "# This file is written by xdg-user-dirs-update\n"
         "XDG_MUSIC_DIR=\"$HOME/Musik\"\nXDG_PICTURES_DIR=\"$HOME/Bilder\"\n",
         "/families/mia/Bilder"},
        {"a disk for all", "XDG_PICTURES_DIR=\"/mnt/our \\\"best\\\" pictures\"", "/mnt/our \"best\" pictures"},
        {"switched off", "XDG_PICTURES_DIR=\"$HOME/\"", "/families/mia/"},
        {"neither from home nor in full", "XDG_PICTURES_DIR=\"Bilder\"", "/families/mia/Pictures"},
        {"the last word counts", "XDG_PICTURES_DIR=\"/old\"\n  XDG_PICTURES_DIR=\"/new\"", "/new"},
    };
    const std::string usualHome = std::getenv("HOME") ? std::getenv("HOME") : "";
    const TemporaryFolder settings;
    setenv("HOME", "/families/mia", 1);
    setenv("XDG_CONFIG_HOME", settings.PathOf("").c_str(), 1);
    for (const auto& [what, notes, folder] : CASES) {
        settings.WriteText("user-dirs.dirs", notes);
        EXPECT_EQ(UsersPicturesFolder(), folder) << what;
    }
    unsetenv("XDG_CONFIG_HOME");
    setenv("HOME", usualHome.c_str(), 1);
}

}   // namespace
}   // namespace Platform
