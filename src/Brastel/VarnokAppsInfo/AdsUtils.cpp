/*
 * True when at least one of the device's wanted languages equals one of six listed codes; the
 * comparison is exact, and an empty list gives false.
 */
#include "Brastel/VarnokAppsInfo/AdsUtils.h"

#include "Brastel/Config/AppSetting.h"

#include <algorithm>
#include <array>
#include <string_view>

namespace Brastel {

bool AdsUtils::IsAdsModeEnabled() {
    constexpr std::array<std::string_view, 6> LANGUAGES = {"es", "pt", "tr", "ko", "ar", "th"};
    return std::ranges::any_of(AppSetting::WantedLanguages(), [&](const std::string& language) {
        return std::ranges::find(LANGUAGES, language) != LANGUAGES.end();
    });
}

}   // namespace Brastel
