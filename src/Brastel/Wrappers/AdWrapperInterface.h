#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"

#include <cstdint>

namespace Brastel {

/// How the app asks for ads. Where there are none, everything answers false or 0 and does nothing.
class AdWrapperInterface {
public:
    virtual ~AdWrapperInterface() = default;

    virtual bool IsAdmobSupported() const = 0;
    virtual void ShowBannerAd(bool atBottom = true) = 0;
    virtual void HideBannerAd() = 0;
    virtual void DestoryBannerAd() = 0;
    virtual bool ShowInterstitialAd() = 0;   // true: one is on the screen now
    virtual bool ShowInterstitialWelcomeAd() = 0;
    virtual void BlockInterstitialAd() = 0;
    virtual void UnblockInterstitialAd() = 0;
    /// onReward: the video was watched; onNoVideo: there was none; onClose: it has left the screen. False: no video,
    /// and nobody was told.
    virtual bool ShowRewardedVideo(Callback onReward, Callback onNoVideo = nullptr, Callback onClose = nullptr) = 0;
    virtual bool LoadRewardedVideo() = 0;   // true: one is ready
    virtual bool HasRewardedVideo(bool flag = false) const = 0;
    virtual void PauseRewardedVideo() = 0;
    virtual void ResumeRewardedVideo() = 0;
    virtual void DestroyRewardedVideo() = 0;
    virtual std::uint32_t BannerHeight() const = 0;          // pixels, whether shown or not
    virtual std::uint32_t CurrentBannerHeight() const = 0;   // 0 while hidden
    virtual bool RemoveInterstitialAd() = 0;
    virtual std::uint32_t UpdateFrequencyAdIfInterstitialAdInjected(std::uint32_t frequency) = 0;
    virtual void Suspend() = 0;
    virtual void Resume() = 0;
};

}   // namespace Brastel
