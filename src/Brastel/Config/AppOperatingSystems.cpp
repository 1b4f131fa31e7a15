/*
 * Reads the service ids, store links and version of each platform from XML and picks the entry for
 * the running one. Each platform element becomes an OperatingSystemInfo, whose children are read
 * one by one according to their names. Unknown platforms and unknown children throw, so a misspelt
 * element stops the construction instead of being ignored. The version comparison is independent
 * of this data and works on any two strings.
 */
#include "Brastel/Config/AppOperatingSystems.h"

#include "Platform/Core/Text.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <array>
#include <charconv>
#include <limits>
#include <stdexcept>
#include <string_view>

// Where apps are sold; the build may name other hosts.
#ifndef QUILLAMORE_ANDROID_STORE
#define QUILLAMORE_ANDROID_STORE "android-store.example"
#endif
#ifndef QUILLAMORE_IOS_STORE
#define QUILLAMORE_IOS_STORE "ios-store.example"
#endif

namespace Brastel {

namespace {

// Keeps a missing attribute (nullopt) apart from one that is present but empty.
std::optional<std::string> TextIfPresent(const XmlElement& xml, std::string_view attribute) {
    return xml.Has(attribute) ? std::optional(xml.Text(attribute)) : std::nullopt;
}

/// Takes the first part off "1.10.0"; what is missing or no number counts as 0.
std::uint32_t TakePart(std::string_view& version) {
    // from_chars leaves this 0 untouched when the text does not start with a digit.
    std::uint32_t part = 0;
    const std::string_view text = version.substr(0, version.find('.'));
    // A part too big for 32 bits counts as the largest number, so it still ranks above ordinary
    // parts instead of falling to 0.
    if (std::from_chars(text.data(), text.data() + text.size(), part).ec == std::errc::result_out_of_range)
        part = std::numeric_limits<std::uint32_t>::max();
    // The extra 1 removes the dot, and the minimum covers the last part, which has none: "1.10.0"
    // becomes "10.0", then "0", then empty.
    version.remove_prefix(std::min(version.size(), text.size() + 1));
    return part;
}

}   // namespace

OperatingSystemInfo::OperatingSystemInfo(const XmlElement& xml, const std::string& storeLinkPrefix)
    : storeLinkPrefix(storeLinkPrefix) {
    for (const XmlElement& child : xml.Children())
        Read(child);
}

void OperatingSystemInfo::Read(const XmlElement& xml) {
    const std::string kind = xml.name();
    if (kind == "version") {
        version = xml.Text("version");
    } else if (kind == "admob") {
        adMobAppId = xml.Text("app_id");
        adMobBannerId = xml.Text("banner_id");
        adMobInterstitialId = xml.Text("interstitial_id");
        adMobRewardedVideoId = TextIfPresent(xml, "rewarded_video_id");
    } else if (kind == "flurry") {
        flurryKey = xml.Text("free_ad_key");
    } else if (kind == "vungle") {
        vungleAppId = xml.Text("app_id");
        vunglePlacement = xml.Text("placement");
        vungleBannerPlacement = TextIfPresent(xml, "banner_id");
        vungleInterstitialPlacement = TextIfPresent(xml, "interstitial_id");
        vungleRewardedPlacement = TextIfPresent(xml, "rewarded_video_id");
    } else if (kind == "adcolony") {
        adcolonyAppId = xml.Text("app_id");
        adcolonyZoneId = xml.Text("zone_id");
    } else if (kind == "app_site") {
        const std::string ownLink = xml.Text("free_ad_link");
        // The app's own link wins and an empty one gives way to default_link. If both are empty,
        // appSite stays null and ApplicationId throws.
        applicationId_ = ownLink.empty() ? xml.Text("default_link") : ownLink;
        appSite = applicationId_.empty() ? std::nullopt : std::optional(storeLinkPrefix + applicationId_);
        // Without a share_link of its own the app shares its store page, which may itself be null.
        appShareLink = xml.Has("share_link") ? xml.Text("share_link") : appSite;
    } else if (kind == "general_ads_settings") {
        interstitialCappingFrequency = xml.Text("interstitial_capping_frequency");
        bannerHeight = xml.Number("banner_height", bannerHeight);
    } else if (kind == "firebase_orvid") {
        FirebaseOrvidKey = xml.Text("key");
    } else {
        throw std::invalid_argument("unsupported child " + xml.Path());
    }
}

const std::string& OperatingSystemInfo::ApplicationId() const {
    if (applicationId_.empty())
        throw std::invalid_argument(
            "Warning: Check your app site info in data.xml, verify that you provide the app_site for the current app "
            "type - or use 'default_link' for all types.");
    return applicationId_;
}

bool OperatingSystemInfo::IsVersionAPriorThanB(const std::string& a, const std::string& b) {
    std::string_view restOfA = a;
    std::string_view restOfB = b;
    // Runs until both are used up, so the shorter version is filled with zeros and "1.3" equals
    // "1.3.0". For "1.3.8" and "1.10.0" the first parts tie, then 3 < 10 decides.
    while (!restOfA.empty() || !restOfB.empty()) {
        const std::uint32_t partOfA = TakePart(restOfA);
        const std::uint32_t partOfB = TakePart(restOfB);
        if (partOfA != partOfB)
            return partOfA < partOfB;
    }
    return false;
}

// The application id is appended directly, so the prefix has to end where the id begins.
const char* const AppOperatingSystems::ANDROID_STORE_LINK =
    "https://" QUILLAMORE_ANDROID_STORE "/store/apps/details?id=";
const char* const AppOperatingSystems::IOS_STORE_LINK = "itms-apps://" QUILLAMORE_IOS_STORE "/app/id";

// Searches for the platform's name anywhere in the lower-cased manufacturer text, so the argument
// must be lower case.
bool AppOperatingSystems::RunsOn(std::string_view platform) {
    std::string manufacturer = Application::instance().device().manufacturer;
    // Taking the letter as unsigned char matters, since tolower is undefined for negative values
    // other than EOF.
    std::ranges::transform(manufacturer, manufacturer.begin(),
                           [](unsigned char letter) { return std::tolower(letter); });
    return manufacturer.find(platform) != std::string::npos;
}

AppOperatingSystems::AppOperatingSystems(const XmlElement& osInfo)
    : isAndroid_(RunsOn("android")), isIOS_(RunsOn("ios")) {
    for (const XmlElement& platform : osInfo.Children()) {
        if (platform.name() == "android")
            android_.emplace(platform, ANDROID_STORE_LINK);
        else if (platform.name() == "ios")
            ios_.emplace(platform, IOS_STORE_LINK);
        else
            throw std::invalid_argument("unsupported operating system " + platform.Path());
    }
    // Chosen after all elements have been read, because current_ points into the optional and
    // emplacing anew would destroy the object it points to.
    const std::optional<OperatingSystemInfo>& running = isIOS_ ? ios_ : android_;
    current_ = running ? &*running : nullptr;
}

}   // namespace Brastel
