/*
 * Drives interstitials, rewarded videos and banners on a simulated phone and reads the outcome
 * from return values, callbacks and the children of the device layer. PhoneWithAds builds the
 * settings from a few lines of XML and lets a second pass, so that the first ads are loaded when a
 * test begins. After an ad is closed the tests run the clock again, because the next one has to
 * load too.
 */
#include "Brastel/Wrappers/AdvertWrapper.h"

#include "Brastel/Assets/Assets.h"
#include "tests/Brastel/Phone.h"

#include <gtest/gtest.h>

using namespace Brastel;

namespace {

/// A phone that has had the time to load its ads.
struct PhoneWithAds : Phone {
    explicit PhoneWithAds(const std::string& device = "android", const std::vector<std::string>& faults = {},
                          const std::string& admob = "banner_id='b' interstitial_id='i' rewarded_video_id='r'")
        : Phone(FactsOf(device), faults),
          systems(XmlElement::Parse("<os_info><" + device + "><admob " + admob + "/></" + device + "></os_info>")) {
        Run(1);
    }
    // Lets the ad run for six seconds before the back key, and leaves a moment afterwards for the
    // closing to take effect.
    void CloseAd() {
        Run(6);
        application.PressKey(Key::BACK);
        Run(0.1);
    }

    // The order of these members matters: each is built from those above it, and ads needs systems
    // and setting complete.
    Assets assets{"assets/en", "assets/global"};
    AppLanguages languages{XmlElement::Parse("<languages><language name='en' path='en' file='en.png'/></languages>"),
                           assets, "assets"};
    AppSetting setting{languages};
    AppOperatingSystems systems;
    AdvertWrapper ads{systems, setting, application.stage()};
};

}   // namespace

TEST(AdvertWrapper, EveryThirdOpportunityShowsAnInterstitialUnlessTheyAreBlocked) {
    PhoneWithAds phone;
    EXPECT_EQ(phone.ads.UpdateFrequencyAdIfInterstitialAdInjected(1), 3u) << "nothing was shown yet";
    phone.ads.BlockInterstitialAd();
    // A blocked call does not count as an opportunity; otherwise the first ad below would come at
    // the second call instead of the third.
    EXPECT_FALSE(phone.ads.ShowInterstitialAd());
    phone.ads.UnblockInterstitialAd();

    std::string run;
    for (int opportunity = 0; opportunity < 8; ++opportunity) {
        const bool isShown = phone.ads.ShowInterstitialAd();
        EXPECT_EQ(phone.application.deviceLayer().childCount(), isShown ? 1 : 0);
        run += isShown ? '!' : '.';
        if (isShown)
            phone.CloseAd();
        phone.Run(1);
    }
    EXPECT_EQ(run, "..!...!.") << "the opportunity after an ad only loads the next one";
    EXPECT_EQ(phone.ads.UpdateFrequencyAdIfInterstitialAdInjected(2), 3u);
    EXPECT_EQ(phone.ads.UpdateFrequencyAdIfInterstitialAdInjected(3), 2u);
}

TEST(AdvertWrapper, ARewardIsPaidOnceAndWhoeverGetsNoVideoHearsOfIt) {
    const struct {
        const char* what;
        std::vector<std::string> faults;
        std::string heard;
    } CASES[] = {
        {"seen to its end", {}, "reward close "},
        {"closed early", {"close-early"}, "close "},
        {"no video", {"no-video"}, "none "},
    };
    for (const auto& [what, faults, expected] : CASES) {
        PhoneWithAds phone("android", faults);
        std::string heard;
        // The result is true even without a video. The caller learns of that from the second
        // callback, and the other two then stay silent.
        EXPECT_TRUE(phone.ads.ShowRewardedVideo([&] { heard += "reward "; }, [&] { heard += "none "; },
                                                [&] { heard += "close "; }));
        phone.CloseAd();
        EXPECT_EQ(heard, expected) << what;
        phone.Run(1);
        // The next video has loaded by now, except where the phone has none to give. The check for
        // an empty list comes first because faults[0] needs an element.
        EXPECT_EQ(phone.ads.HasRewardedVideo(), faults.empty() || faults[0] == "close-early") << what;
    }
}

TEST(AdvertWrapper, OnlyAPhoneWithUnitsOfItsOwnHasAds) {
    const struct {
        const char* device;
        const char* admob;
        bool isSupported, hasVideo;
    } CASES[] = {
        {"android", "banner_id='b' rewarded_video_id='r'", true, true},
        {"android", "rewarded_video_id='r'", false, false},
        {"ios", "banner_id='b' interstitial_id='i'", true, false},
    };
    for (const auto& [device, admob, isSupported, hasVideo] : CASES) {
        PhoneWithAds phone(device, {}, admob);
        phone.Run(1);
        EXPECT_EQ(phone.ads.IsAdmobSupported(), isSupported) << device << admob;
        EXPECT_EQ(phone.ads.HasRewardedVideo(), hasVideo) << device << admob;
        EXPECT_EQ(phone.ads.BannerHeight() > 0, isSupported) << device << admob;
        phone.ads.ShowBannerAd(false);
        EXPECT_EQ(phone.application.deviceLayer().childCount(), isSupported ? 1 : 0);
        phone.ads.HideBannerAd();
        EXPECT_EQ(phone.ads.CurrentBannerHeight(), 0u);
        EXPECT_EQ(phone.application.deviceLayer().childCount(), 0);
    }
}
