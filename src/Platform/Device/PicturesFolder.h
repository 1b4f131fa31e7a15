#pragma once

#include <string>

namespace Platform {

/// Where whoever is logged in to this computer keeps pictures: the folder that the desktop has noted down for all
/// programs (XDG), else "Pictures" at home.
std::string UsersPicturesFolder();

}   // namespace Platform
