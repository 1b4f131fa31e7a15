#include "Platform/Device/SystemLanguages.h"

#include <algorithm>
#include <cstdlib>
#include <sstream>

namespace Platform {

namespace {

std::string VariableOf(const char* name) {
    const char* const value = std::getenv(name);
    return value ? value : "";
}

/// "pt_BR.UTF-8" is "pt-BR". "C" and "POSIX" are no languages.
void AddLanguage(std::vector<std::string>& languages, const std::string& locale) {
    std::string language = locale.substr(0, locale.find_first_of(".@"));
    std::ranges::replace(language, '_', '-');
    if (!language.empty() && language != "C" && language != "POSIX")
        languages.push_back(language);
}

}   // namespace

std::vector<std::string> SystemLanguages() {
    std::vector<std::string> languages;
    std::istringstream wanted(VariableOf("LANGUAGE"));
    for (std::string locale; std::getline(wanted, locale, ':');)
        AddLanguage(languages, locale);
    for (const char* variable : {"LC_ALL", "LC_MESSAGES", "LANG"})
        if (const std::string locale = VariableOf(variable); !locale.empty()) {
            AddLanguage(languages, locale);
            break;
        }
    return languages;
}

}   // namespace Platform
