#include "Platform/Device/PicturesFolder.h"

#include <algorithm>
#include <cstdlib>
#include <fstream>
#include <optional>
#include <string_view>

namespace Platform {

namespace {

/// A folder must be named in full; another value is as good as none.
std::string FolderFromEnvironment(const char* variable, const std::string& usual) {
    const char* const folder = std::getenv(variable);
    return folder && *folder == '/' ? folder : usual;
}

/// XDG_PICTURES_DIR="$HOME/My \"best\" pictures", or a folder that is named in full.
std::optional<std::string> ReadNote(std::string_view line, const std::string& home) {
    constexpr std::string_view KEY = "XDG_PICTURES_DIR=\"";
    constexpr std::string_view HOME = "$HOME";
    line.remove_prefix(std::min(line.find_first_not_of(" \t"), line.size()));
    if (!line.starts_with(KEY))
        return std::nullopt;
    line.remove_prefix(KEY.size());
    std::string folder;
    if (line.starts_with(HOME)) {
        folder = home;
        line.remove_prefix(HOME.size());
    }
    if (!line.starts_with('/'))
        return std::nullopt;
    for (std::size_t i = 0; i < line.size() && line[i] != '"'; ++i) {
        if (line[i] == '\\' && i + 1 < line.size())
            ++i;
        folder += line[i];
    }
    return folder;
}

}   // namespace

std::string UsersPicturesFolder() {
    const std::string home = FolderFromEnvironment("HOME", ".");
    std::string folder = home + "/Pictures";
    std::ifstream notes(FolderFromEnvironment("XDG_CONFIG_HOME", home + "/.config") + "/user-dirs.dirs");
    for (std::string line; std::getline(notes, line);)
        folder = ReadNote(line, home).value_or(folder);
    return folder;
}

}   // namespace Platform
