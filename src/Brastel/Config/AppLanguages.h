#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"

#include <cstdint>
#include <string>
#include <vector>

namespace Brastel {

class Assets;

/// A language the app speaks: its code, the folder of its files and its flag.
class LanguageInfo {
public:
    LanguageInfo(const std::string& languagesBasePath, std::uint32_t index, const XmlElement& xml, Assets& assets);

    const std::string& language() const { return language_; }   // "de", always lower case
    const std::string& path() const { return path_; }           // "assets/de"
    std::uint32_t flagAssetIndex() const { return flagAssetIndex_; }
    std::uint32_t languageIndex() const { return languageIndex_; }

private:
    std::string language_;
    std::string path_;
    std::uint32_t flagAssetIndex_;
    std::uint32_t languageIndex_;
};

/// The configured languages, in the order in which the language control goes through them.
class AppLanguages {
public:
    AppLanguages(const XmlElement& xml, Assets& assets, const std::string& languagesBasePath);

    /// The language of exactly that code, else English, else the first one.
    const LanguageInfo& Language(const std::string& code) const;
    const LanguageInfo& NextLanguage(const LanguageInfo& current) const;
    bool IsLanguageExist(const std::string& code) const;
    const std::vector<LanguageInfo>& all() const { return languages_; }

private:
    std::vector<LanguageInfo> languages_;
};

}   // namespace Brastel
