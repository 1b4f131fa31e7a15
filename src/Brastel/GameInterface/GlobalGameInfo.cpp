/*
 * Passes ad and analytics requests on to their wrappers, each behind a guard. Banner and
 * interstitial calls get through only with an ad wrapper on a mobile device, while rewarded video
 * asks for the wrapper alone. Event reports all funnel into ReportEventWithProperties, where
 * support for analytics is checked once for every kind of event.
 */
#include "Brastel/GameInterface/GlobalGameInfo.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel {

GlobalGameInfo::GlobalGameInfo(Stage& stage, AppSetting& setting, AppOperatingSystems& operatingSystems, Assets& assets,
                               SoundMngr& soundMngr, MusicMngr& musicMngr, double scaleX, double scaleY,
                               FirebaseWrapper& analytics, AdWrapperInterface* adWrapper, Globals& globals)
    : stage_(stage),
      setting_(setting),
      operatingSystems_(operatingSystems),
      assets_(assets),
      soundMngr_(soundMngr),
      musicMngr_(musicMngr),
      scaleX_(scaleX),
      scaleY_(scaleY),
      analytics_(analytics),
      adWrapper_(adWrapper),
      globals_(globals) {}

bool GlobalGameInfo::IsAdBannerAvailable(const XmlElement& scene) {
    // Static, so it reaches the ad state through GameInfo. The order matters: readiness is asked
    // before the global context is touched, and until then the answer is false.
    return scene.HasChild("ad_banner") && GameInfo::isGlobalReady() && GameInfo::gloablGameInfo().isAdsEnabled();
}

void GlobalGameInfo::ShowAdBanner() {
    if (isAdsEnabled())
        adWrapper_->ShowBannerAd();
}

void GlobalGameInfo::HideAdBanner() {
    if (isAdsEnabled())
        adWrapper_->HideBannerAd();
}

bool GlobalGameInfo::ShowInterstitialAd() {
    // False covers two cases the caller cannot tell apart: ads are disabled, or the wrapper itself
    // returned false.
    return isAdsEnabled() && adWrapper_->ShowInterstitialAd();
}

bool GlobalGameInfo::HasRewardedVideo() const {
    return adWrapper_ && adWrapper_->HasRewardedVideo();
}

void GlobalGameInfo::LoadRewardedVideo() {
    if (adWrapper_)
        adWrapper_->LoadRewardedVideo();
}

std::uint32_t GlobalGameInfo::bannerHeight() const {
    // The 0 lets a layout subtract the height without asking about ads first.
    return isAdsEnabled() ? adWrapper_->BannerHeight() : 0;
}

std::uint32_t GlobalGameInfo::currentBannerHeight() const {
    return isAdsEnabled() ? adWrapper_->CurrentBannerHeight() : 0;
}

void GlobalGameInfo::ReportEvent(const std::string& name) {
    ReportEventWithProperties(name, {});
}

void GlobalGameInfo::ReportEventWithParam(const std::string& name, const Value& value) {
    // Wraps the value in a record of one entry: ReportActivityPlayStart("a7") logs activity_start
    // with id = "a7".
    ReportEventWithProperties(name, Value::Record({{"id", value}}));
}

void GlobalGameInfo::ReportEventWithProperties(const std::string& name, const Value& parameters) {
    if (analytics_.isSupported())
        analytics_.LogEvent(name, parameters);
}

void GlobalGameInfo::ReportRewardedVideoStart(const std::string& placement) {
    ReportEventWithParam("rewarded_video_start", placement);
}

void GlobalGameInfo::ReportRewardedVideoCompletion(const std::string& placement) {
    ReportEventWithParam("rewarded_video_completion", placement);
}

void GlobalGameInfo::ReportActivityPlayStart(const std::string& id) {
    ReportEventWithParam("activity_start", id);
}

void GlobalGameInfo::ReportActivityPlayCompletion(const std::string& id) {
    ReportEventWithParam("activity_completion", id);
}

}   // namespace Brastel
