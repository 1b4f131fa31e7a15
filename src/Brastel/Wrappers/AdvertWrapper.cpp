/*
 * Runs the three kinds of ads over the platform's services. The constructor settles once whether
 * ads are supported and, if so, has SetUpAds start the loads; otherwise the ad pointers stay null,
 * which is why the show calls test isAdMobSupported_ first. A full-screen ad is shown only if it
 * is loaded by then. If it is not, the call asks for a load that a later one can use, except for
 * the welcome ad, which just answers false.
 */
#include "Brastel/Wrappers/AdvertWrapper.h"

#include "Platform/Core/Errors.h"

#include <utility>

namespace Brastel {

AdvertWrapper::AdvertWrapper(const AppOperatingSystems& operatingSystems, const AppSetting& setting, Stage&)
    : advertiseSetting_(setting.lastGamePlayingCounter(), setting.gameInvokationCounter()) {
    const Services& services = Services::instance();
    const OperatingSystemInfo* const platform = operatingSystems.curreOperatingSystem();
    // One of the two ids is enough: a platform with only a banner id counts as supported, and its
    // interstitial is never loaded.
    isAdMobSupported_ = operatingSystems.isMobileDevice() && services.banner && services.rewardedVideo &&
                        services.interstitial && services.interstitial->isSupported() && platform &&
                        !(platform->adMobBannerId.empty() && platform->adMobInterstitialId.empty());
    if (isAdMobSupported_)
        SetUpAds(*platform);
}

void AdvertWrapper::SetUpAds(const OperatingSystemInfo& platform) {
    const Services& services = Services::instance();
    bannerId_ = platform.adMobBannerId;
    bannerAdView_ = services.banner.get();
    Guarded("ad", [this] { bannerAdView_->Load(bannerId_, !isBannerAtBottom_); });

    interstitialAd_ = {services.interstitial.get(), platform.adMobInterstitialId};
    rewardedVideoAd_ = {services.rewardedVideo.get(), platform.adMobRewardedVideoId.value_or("")};
    for (Unit* const unit : {&interstitialAd_, &rewardedVideoAd_}) {
        // Set before Preload, as a load can fail. Without this reset, a failed load would block
        // the later ones.
        unit->ad->onLoadError = callbacks_.Bind([unit] { unit->isLoadInProgress = false; });
        unit->Preload();
    }
    // The callback is read when the reward comes, so it is that of the latest ShowRewardedVideo.
    rewardedVideoAd_.ad->onReward = callbacks_.Bind([this] { CallOnce(onRewardVideoComplete_); });
    rewardedVideoAd_.ad->onDismissed = callbacks_.Bind([this] {
        rewardedVideoAd_.Preload();
        CallOnce(onRewardVideoClose_);
    });
}

void AdvertWrapper::Unit::Preload() {
    if (isLoadInProgress || id.empty())
        return;
    isLoadInProgress = true;
    ad->Load(id);
}

// Does not hand the ad over: it only clears the mark, so that Preload can ask anew once this one
// is shown.
bool AdvertWrapper::Unit::TakeLoaded() {
    if (!ad->isLoaded())
        return false;
    isLoadInProgress = false;
    return true;
}

void AdvertWrapper::ShowBannerAd(bool atBottom) {
    if (!isAdMobSupported_)
        return;
    isAdBannerVisible_ = isAdBannerCreate_ = true;
    Guarded("ad", [&] {
        // A reload is needed only when the edge changes: a first call with atBottom true shows
        // what SetUpAds loaded, one with false loads again for the top.
        if (std::exchange(isBannerAtBottom_, atBottom) != atBottom)
            bannerAdView_->Load(bannerId_, !atBottom);
        bannerAdView_->Show();
    });
}

void AdvertWrapper::HideBannerAd() {
    if (std::exchange(isAdBannerVisible_, false))
        Guarded("ad", [this] { bannerAdView_->Hide(); });
}

void AdvertWrapper::DestoryBannerAd() {
    if (std::exchange(isAdBannerCreate_, false))
        Guarded("ad", [this] { bannerAdView_->Destroy(); });
}

std::uint32_t AdvertWrapper::BannerHeight() const {
    return isAdMobSupported_ ? std::uint32_t(bannerAdView_->height()) : 0;
}

bool AdvertWrapper::ShowInterstitialAd() {
    if (!isAdMobSupported_ || isInterstitialAdBlocked_)
        return false;
    // Tested before the counter, so a missing ad does not use up an opportunity.
    if (!interstitialAd_.TakeLoaded()) {
        interstitialAd_.Preload();
        return false;
    }
    if (!advertiseSetting_.UpdateAdvertiseCounter())
        return false;   // it stays loaded for the next opportunity
    isInterstitialAdInjectedAtLeastOnce_ = true;
    interstitialAd_.ad->Show();
    return true;
}

bool AdvertWrapper::ShowInterstitialWelcomeAd() {
    if (!isAdMobSupported_ || !interstitialAd_.TakeLoaded())
        return false;
    interstitialAd_.ad->Show();
    return true;
}

// With 3 in force and 2 asked for: before the first counted interstitial it gives 3 and keeps 3;
// afterwards it gives 3, and 2 takes over.
std::uint32_t AdvertWrapper::UpdateFrequencyAdIfInterstitialAdInjected(std::uint32_t frequency) {
    return isInterstitialAdInjectedAtLeastOnce_ ? advertiseSetting_.UpdateAdvertiseFreq(frequency)
                                                : advertiseSetting_.advertiseFreq();
}

bool AdvertWrapper::ShowRewardedVideo(Callback onReward, Callback onNoVideo, Callback onClose) {
    if (!isAdMobSupported_)
        return false;
    onRewardVideoComplete_ = std::move(onReward);
    onRewardVideoClose_ = std::move(onClose);
    if (rewardedVideoAd_.TakeLoaded()) {
        rewardedVideoAd_.ad->Show();
        return true;
    }
    rewardedVideoAd_.Preload();
    if (!onNoVideo)
        return false;
    // The caller has its answer through onNoVideo, hence true although no video is shown.
    onNoVideo();
    return true;
}

bool AdvertWrapper::LoadRewardedVideo() {
    if (!isAdMobSupported_)
        return false;
    if (rewardedVideoAd_.TakeLoaded())
        return true;
    rewardedVideoAd_.Preload();
    return false;
}

bool AdvertWrapper::HasRewardedVideo(bool) const {
    return isAdMobSupported_ && rewardedVideoAd_.ad->isLoaded();
}

}   // namespace Brastel
