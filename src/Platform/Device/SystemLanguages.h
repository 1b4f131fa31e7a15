#pragma once

#include <string>
#include <vector>

namespace Platform {

/// The languages that whoever is logged in to this computer has chosen, the most wanted first: "pt-BR", "de". The
/// environment tells, as it does to all programs.
std::vector<std::string> SystemLanguages();

}   // namespace Platform
