/*
 * Builds the list of languages from XML and looks them up by code or by position. Codes are stored
 * in lower case and compared exactly, so callers have to pass lower case too.
 */
#include "Brastel/Config/AppLanguages.h"

#include "Brastel/Assets/Assets.h"
#include "Platform/Core/Text.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {

namespace {

constexpr const char* ENGLISH = "en";

}   // namespace

LanguageInfo::LanguageInfo(const std::string& languagesBasePath, std::uint32_t index, const XmlElement& xml,
                           Assets& assets)
    : language_(LowerCase(xml.Text("name"))),
      path_(languagesBasePath + "/" + xml.Text("path")),
      flagAssetIndex_(assets.AddAsset(xml.Text("file"))),
      languageIndex_(index) {}

AppLanguages::AppLanguages(const XmlElement& xml, Assets& assets, const std::string& languagesBasePath) {
    // The size before the insertion becomes the language's index, so index and position agree, as
    // NextLanguage needs.
    for (const XmlElement& language : xml.Children("language"))
        languages_.emplace_back(languagesBasePath, std::uint32_t(languages_.size()), language, assets);
    if (languages_.empty())
        throw std::invalid_argument("data.xml names no language");
    // Only a debug build insists on English; elsewhere Language can fall through to the first
    // entry.
    if (Application::instance().device().isDebugBuild && !IsLanguageExist(ENGLISH))
        throw std::invalid_argument("Missing english language definition in " + xml.Path());
}

const LanguageInfo& AppLanguages::Language(const std::string& code) const {
    // With "en" and "de" configured, "fr" fails in the first round and gives "en" in the second.
    for (const std::string& wanted : {code, std::string(ENGLISH)})
        if (const auto found = std::ranges::find(languages_, wanted, &LanguageInfo::language);
            found != languages_.end())
            return *found;
    return languages_.front();
}

const LanguageInfo& AppLanguages::NextLanguage(const LanguageInfo& current) const {
    // The last language wraps to the first: of three, index 2 gives (2 + 1) % 3 = 0.
    return languages_[(current.languageIndex() + 1) % languages_.size()];
}

bool AppLanguages::IsLanguageExist(const std::string& code) const {
    return std::ranges::find(languages_, code, &LanguageInfo::language) != languages_.end();
}

}   // namespace Brastel
