#pragma once

#include "Brastel/Config/AppOperatingSystems.h"
#include "Brastel/Config/AppSetting.h"
#include "Brastel/Wrappers/AdWrapperInterface.h"
#include "Brastel/Wrappers/AdvertiseSetting.h"
#include "Platform/Display/Stage.h"
#include "Platform/Services/Services.h"

#include <string>

namespace Brastel {

/// The ads of a phone: a banner, a full-screen ad between scenes, a video that earns a reward.
class AdvertWrapper : public AdWrapperInterface {
public:
    AdvertWrapper(const AppOperatingSystems& operatingSystems, const AppSetting& setting, Stage& stage);

    bool IsAdmobSupported() const override { return isAdMobSupported_; }

    void ShowBannerAd(bool atBottom = true) override;
    void HideBannerAd() override;
    void DestoryBannerAd() override;   // for good
    std::uint32_t BannerHeight() const override;
    std::uint32_t CurrentBannerHeight() const override { return isAdBannerVisible_ ? BannerHeight() : 0; }

    bool ShowInterstitialAd() override;
    bool ShowInterstitialWelcomeAd() override;   // whenever there is one, uncounted
    void BlockInterstitialAd() override { isInterstitialAdBlocked_ = true; }
    void UnblockInterstitialAd() override { isInterstitialAdBlocked_ = false; }
    bool RemoveInterstitialAd() override { return false; }   // it closes itself
    std::uint32_t UpdateFrequencyAdIfInterstitialAdInjected(std::uint32_t frequency) override;

    bool ShowRewardedVideo(Callback onReward, Callback onNoVideo = nullptr, Callback onClose = nullptr) override;
    bool LoadRewardedVideo() override;
    bool HasRewardedVideo(bool flag = false) const override;
    void PauseRewardedVideo() override {}
    void ResumeRewardedVideo() override {}
    void DestroyRewardedVideo() override {}

    void Suspend() override { advertiseSetting_.Suspend(); }
    void Resume() override { advertiseSetting_.Resume(); }

private:
    /// A kind of full-screen ad: what is asked for, and whether it is on its way.
    struct Unit {
        FullScreenAd* ad = nullptr;
        std::string id;
        bool isLoadInProgress = false;

        void Preload();      // unless it is on its way; without an id there is never one
        bool TakeLoaded();   // true: one can be shown now
    };
    void SetUpAds(const OperatingSystemInfo& platform);

    AdvertiseSetting advertiseSetting_;
    bool isAdMobSupported_ = false;
    std::string bannerId_;
    BannerAd* bannerAdView_ = nullptr;
    bool isBannerAtBottom_ = true;
    bool isAdBannerVisible_ = false;
    bool isAdBannerCreate_ = false;   // shown once, and not destroyed since
    Unit interstitialAd_;
    Unit rewardedVideoAd_;
    bool isInterstitialAdBlocked_ = false;
    bool isInterstitialAdInjectedAtLeastOnce_ = false;
    Callback onRewardVideoComplete_;
    Callback onRewardVideoClose_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
