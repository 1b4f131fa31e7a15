/*
 * Stands in for the ad wrapper in tests: it shows nothing, answers from a flag and notes requests
 * in a list. FakeAds drops the callbacks of a video, while FakeVideo keeps two of them, so that a
 * test can play the child who watches to the end or closes early.
 */
#pragma once

#include "Brastel/Wrappers/AdWrapperInterface.h"

#include <string>
#include <vector>

namespace Brastel {

/// Ads that are there or not, as a test wishes, and that write down who asked for them.
class FakeAds : public AdWrapperInterface {
public:
    // In the order of the calls, including requests that were refused.
    std::vector<std::string> asked;
    // The answer to requests for interstitials and videos; a test may change it at any time.
    bool areReady = true;

    bool IsAdmobSupported() const override { return true; }
    void ShowBannerAd(bool) override { asked.push_back("banner"); }
    void HideBannerAd() override { asked.push_back("no banner"); }
    void DestoryBannerAd() override {}
    bool ShowInterstitialAd() override { return Ask("interstitial"); }
    bool ShowInterstitialWelcomeAd() override { return Ask("welcome"); }
    void BlockInterstitialAd() override {}
    void UnblockInterstitialAd() override {}
    bool ShowRewardedVideo(Callback, Callback, Callback) override { return Ask("video"); }
    bool LoadRewardedVideo() override { return areReady; }
    bool HasRewardedVideo(bool) const override { return areReady; }
    void PauseRewardedVideo() override {}
    void ResumeRewardedVideo() override {}
    void DestroyRewardedVideo() override {}
    std::uint32_t BannerHeight() const override { return 100; }
    std::uint32_t CurrentBannerHeight() const override { return 100; }
    bool RemoveInterstitialAd() override { return false; }
    std::uint32_t UpdateFrequencyAdIfInterstitialAdInjected(std::uint32_t frequency) override { return frequency; }
    void Suspend() override { asked.push_back("suspend"); }
    void Resume() override { asked.push_back("resume"); }

private:
    // Notes the request before answering, so a test also sees what was asked for while no ad was
    // ready.
    bool Ask(const std::string& what) {
        asked.push_back(what);
        return areReady;
    }
};

/// Shows a video, and leaves it to the test how it ends.
struct FakeVideo : FakeAds {
    // Says yes whatever areReady holds, and adds nothing to the list. The middle callback is
    // dropped.
    bool ShowRewardedVideo(Callback onReward, Callback, Callback onClose) override {
        reward = std::move(onReward);
        close = std::move(onClose);
        return true;
    }
    bool LoadRewardedVideo() override {
        asked.push_back("load");
        return areReady;
    }
    // Filled by ShowRewardedVideo and replaced by the next one. A test calls reward before close,
    // or close alone for a video without reward.
    Callback reward, close;
};

}   // namespace Brastel
