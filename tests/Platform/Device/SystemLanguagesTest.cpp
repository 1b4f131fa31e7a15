#include "Platform/Device/SystemLanguages.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <cstdlib>
#include <map>
#include <string>
#include <vector>

namespace Platform {
namespace {

TEST(SystemLanguages, AreThoseOfAllPrograms) {
    using Variables = std::map<std::string, std::string>;   // an empty one is as good as none
    const struct {
        Variables variables;
        std::vector<std::string> languages;
    } CASES[] = {
        {{}, {}},
        {{{"LANG", "pt_BR.UTF-8"}}, {"pt-BR"}},
        {{{"LANG", "en_US.UTF-8"}, {"LANGUAGE", "de:fr_CA"}}, {"de", "fr-CA", "en-US"}},
        {{{"LANG", "en_US.UTF-8"}, {"LC_MESSAGES", "de_DE@euro"}}, {"de-DE"}},
        {{{"LANG", "en_US.UTF-8"}, {"LC_MESSAGES", "de_DE"}, {"LC_ALL", "nl_NL"}}, {"nl-NL"}},
        {{{"LANG", "C.UTF-8"}}, {}},
    };
    Variables usual;
    for (const char* name : {"LANGUAGE", "LC_ALL", "LC_MESSAGES", "LANG"})
        usual[name] = std::getenv(name) ? std::getenv(name) : "";
    for (const auto& [variables, languages] : CASES) {
        for (const auto& [name, value] : usual)
            setenv(name.c_str(), variables.contains(name) ? variables.at(name).c_str() : "", 1);
        EXPECT_EQ(SystemLanguages(), languages);
    }
    for (const auto& [name, value] : usual)
        setenv(name.c_str(), value.c_str(), 1);
}

}   // namespace
}   // namespace Platform
