/*
 * Gathers references to the services shared by the app, together with the two screen scales, and
 * hands them out through getters. It owns none of them, so whatever is given to the constructor
 * must outlive this object. The getters are const but return references that can be changed
 * through. Whether ads are possible is decided in isAdsEnabled, on which the banner and
 * interstitial calls rely.
 */
#pragma once

#include "Brastel/Assets/Assets.h"
#include "Brastel/Assets/MusicMngr.h"
#include "Brastel/Assets/SoundMngr.h"
#include "Brastel/Config/AppOperatingSystems.h"
#include "Brastel/Config/AppSetting.h"
#include "Brastel/Config/Globals.h"
#include "Brastel/Wrappers/AdWrapperInterface.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Display/Stage.h"

#include <string>

namespace Brastel {

/// The part of the global context that is there first: what a popup or a gate needs while the context is being built.
class GlobalGameInfo {
public:
    // Everything is required except adWrapper, which may be null where there are no ads.
    GlobalGameInfo(Stage& stage, AppSetting& setting, AppOperatingSystems& operatingSystems, Assets& assets,
                   SoundMngr& soundMngr, MusicMngr& musicMngr, double scaleX, double scaleY, FirebaseWrapper& analytics,
                   AdWrapperInterface* adWrapper, Globals& globals);

    Stage& stage() const { return stage_; }
    AppSetting& setting() const { return setting_; }
    Assets& assets() const { return assets_; }
    SoundMngr& soundMngr() const { return soundMngr_; }
    MusicMngr& musicMngr() const { return musicMngr_; }
    double scaleX() const { return scaleX_; }
    double scaleY() const { return scaleY_; }
    // The smaller factor, so that a picture scaled evenly fits in both directions: 1.5 and 1.2
    // give 1.2.
    double scale() const { return scaleX_ < scaleY_ ? scaleX_ : scaleY_; }
    FirebaseWrapper& flurry() const { return analytics_; }
    Globals& globals() const { return globals_; }
    // Can be null; check before use.
    AdWrapperInterface* adWrapper() const { return adWrapper_; }

    const OperatingSystemInfo* appOperatingSystemInfo() const { return operatingSystems_.curreOperatingSystem(); }
    bool isIOS() const { return operatingSystems_.isIOS(); }
    bool isMobileDevice() const { return operatingSystems_.isMobileDevice(); }
    // True guarantees that adWrapper_ is not null. The banner and interstitial methods dereference
    // it on the strength of this alone, so the null test must stay part of the condition.
    bool isAdsEnabled() const { return adWrapper_ && isMobileDevice(); }
    // Tells whether videos are possible here, not whether one is ready; HasRewardedVideo asks for
    // that.
    bool isVideosEnabled() const { return isAdsEnabled(); }
    static bool IsAdBannerAvailable(const XmlElement& scene);
    void ShowAdBanner();
    void HideAdBanner();
    bool ShowInterstitialAd();
    bool HasRewardedVideo() const;
    void LoadRewardedVideo();
    std::uint32_t bannerHeight() const;          // pixels
    std::uint32_t currentBannerHeight() const;   // 0 while hidden

    void ReportEvent(const std::string& name);
    void ReportEventWithParam(const std::string& name, const Value& value);   // under the key `id`
    void ReportEventWithProperties(const std::string& name, const Value& parameters);
    void ReportRewardedVideoStart(const std::string& placement);
    void ReportRewardedVideoCompletion(const std::string& placement);
    void ReportActivityPlayStart(const std::string& id);
    void ReportActivityPlayCompletion(const std::string& id);

private:
    // Reference members are bound once, so an object of this class cannot be assigned to.
    Stage& stage_;
    AppSetting& setting_;
    AppOperatingSystems& operatingSystems_;
    Assets& assets_;
    SoundMngr& soundMngr_;
    MusicMngr& musicMngr_;
    double scaleX_;
    double scaleY_;
    FirebaseWrapper& analytics_;
    AdWrapperInterface* adWrapper_;
    Globals& globals_;
};

}   // namespace Brastel
