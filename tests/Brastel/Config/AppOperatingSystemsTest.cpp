/*
 * Checks how the settings for an operating system are read from XML and how versions are compared.
 * AppOperatingSystems picks the entry for the device that Phone simulates, while the other tests
 * build OperatingSystemInfo directly from one element. Links, keys and missing values are then
 * read from its fields.
 */
#include "Brastel/Config/AppOperatingSystems.h"

#include "tests/Brastel/Phone.h"

#include <gtest/gtest.h>

#include <stdexcept>

using namespace Brastel;

TEST(AppOperatingSystems, VersionsAreComparedPartByPart) {
    // Parts are compared as numbers: 1.3.8 is prior to 1.10.0 because 3 is less than 10, although
    // as text it would come later. A missing part counts as 0, so 1.3 equals 1.3.0. The last case
    // has a part that does not fit into 32 bits and must still count as larger than 2.
    const struct {
        const char* a;
        const char* b;
        bool isPrior;
    } CASES[] = {
        {"1.3.8", "1.10.0", true}, {"2.0", "1.3.8", false},  {"1.3.8", "2.0", true},
        {"1.3.8", "1.3.8", false}, {"", "1", true},          {"1.3", "1.3.0", false},
        {"1.3", "1.3.1", true},    {"1.2beta", "1.3", true}, {"99999999999", "2", false},
    };
    for (const auto& [a, b, isPrior] : CASES)
        EXPECT_EQ(OperatingSystemInfo::IsVersionAPriorThanB(a, b), isPrior) << a << " " << b;
}

TEST(AppOperatingSystems, TheDeviceDecidesWhichPlatformCounts) {
    const XmlElement data = XmlElement::Parse(
        R"(<os_info><android><version version="a"/></android><ios><version version="i"/></ios></os_info>)");
    // A desktop reads the Android entry but does not claim to be Android.
    const struct {
        const char* device;
        const char* version;
        bool isAndroid;
        bool isIOS;
    } CASES[] = {{"android", "a", true, false}, {"ios", "i", false, true}, {"desktop", "a", false, false}};
    for (const auto& [device, version, isAndroid, isIOS] : CASES) {
        // The phone has to exist before the systems are read, since they ask it for the device.
        Phone phone(FactsOf(device));
        const AppOperatingSystems systems(data);
        EXPECT_EQ(systems.curreOperatingSystem()->version, version) << device;
        EXPECT_EQ(systems.isAndroid(), isAndroid) << device;
        EXPECT_EQ(systems.isIOS(), isIOS) << device;
    }
}

TEST(AppOperatingSystems, TheStoreLinkComesFromTheFirstIdThereIs) {
    // The second argument is put before an id to form the link. A share_link is a whole address
    // and is taken as it stands; without one the store link is shared.
    const auto read = [](const std::string& site) {
        return OperatingSystemInfo(XmlElement::Parse("<android><app_site " + site + "/></android>"), "store:");
    };
    EXPECT_EQ(read("free_ad_link='own' default_link='all'").appSite, "store:own");
    EXPECT_EQ(read("default_link='all'").appSite, "store:all");
    EXPECT_EQ(read("default_link='all'").appShareLink, "store:all");
    EXPECT_EQ(read("default_link='all' share_link='https://a.example'").appShareLink, "https://a.example");
    EXPECT_EQ(read("").appSite, std::nullopt);
    EXPECT_THROW(read("").ApplicationId(), std::invalid_argument);
    EXPECT_THROW(OperatingSystemInfo(XmlElement::Parse("<android><admop/></android>"), ""), std::invalid_argument);
}

TEST(AppOperatingSystems, TheKeysOfOtherServicesAreKnownAndKept) {
    const OperatingSystemInfo info(XmlElement::Parse(R"(<android>
        <flurry free_ad_key="F"/><vungle app_id="V" rewarded_video_id="R"/><adcolony app_id="A" zone_id="Z"/>
        <general_ads_settings banner_height="50"/><firebase_orvid key="K"/></android>)"),
                                   "");
    // Joined in this order, one wrong or swapped key is enough to change the text.
    EXPECT_EQ(info.flurryKey + info.vungleAppId + info.adcolonyAppId + info.adcolonyZoneId + info.FirebaseOrvidKey,
              "FVAZK");
    EXPECT_EQ(info.vungleRewardedPlacement, "R");
    EXPECT_EQ(info.vungleBannerPlacement, std::nullopt);
    EXPECT_EQ(info.interstitialCappingFrequency, "");
    EXPECT_EQ(info.bannerHeight, 50);
}
