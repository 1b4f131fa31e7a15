/*
 * Holds the app's one shared context, built from the app's ids and weights, the parsed data.xml,
 * the stage and the app input, and hands its services out through plain accessors. Two static
 * pointers lead in: Instance() reaches the whole context, and gloablGameInfo() a narrower one to
 * which the ad and event calls are forwarded. Scenes pass their choices on through public fields
 * such as challengeId, while the services themselves are owned here by unique pointers.
 */
#pragma once

#include "Brastel/GameInterface/AppInput.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"

#include <memory>
#include <string>
#include <vector>

namespace Brastel {

class FirebaseRemoteConfigWrapper;
class MoreAppsPopup;
class ParentsControl;
class VarnokBanner;

/// A popup that plays at the end of games; no game brings one.
class IFeedbackPopup {
public:
    virtual ~IFeedbackPopup() = default;
    virtual void Load(Callback onDone) = 0;
    virtual void Unload() = 0;
    virtual void Suspend() = 0;
    virtual void Resume() = 0;
    virtual void StartAnimation(int index, Callback onDone, bool flag = true) = 0;
    virtual void StopAnimation() = 0;
};

/// Hears when a level is chosen.
class ExtendedGameInfo {
public:
    virtual ~ExtendedGameInfo() = default;
    virtual std::uint32_t id() const = 0;
    virtual void LevelSelected(const std::string& challengeId, std::uint32_t levelId) = 0;
};

/// The global context: built once from data.xml, read everywhere.
///
///     GameInfo& gameInfo = GameInfo::Instance();
///     sun->SetX(120 * gameInfo.scaleX());
class GameInfo {
public:
    static constexpr std::uint32_t RANDOM_GAME = 0;
    static constexpr std::uint32_t REPLAY_GAME = 1;
    static constexpr std::uint32_t INVALID_GAME_STATE = 2;

    /// Throws for a fault in data.xml that the app cannot start with, saying where it is.
    GameInfo(std::uint32_t appId, std::vector<std::uint32_t> appWeights, const XmlElement& data, Stage& gameStage,
             const AppInput& input);
    // Defined out of line because some unique_ptr members point to classes that are only
    // forward-declared here, and deleting those needs the full types.
    ~GameInfo();

    static GameInfo& Instance();   // throws before the context is complete
    static bool isReady() { return instance_; }
    static GlobalGameInfo& gloablGameInfo();   // there a little earlier, see GlobalGameInfo
    static bool isGlobalReady() { return global_; }

    // These accessors are const yet return services that can be changed: a const GameInfo fixes
    // which object a pointer names, not what is in it. globals() is not const, because globals_ is
    // a member held by value.
    Stage& gameStage() const { return gameStage_; }
    Assets& assets() const { return *assets_; }
    AppSetting& setting() const { return *setting_; }
    SoundMngr& soundMngr() const { return *soundMngr_; }
    MusicMngr& musicMngr() const { return *musicMngr_; }
    double scaleX() const { return scaleX_; }
    double scaleY() const { return scaleY_; }
    // The smaller factor keeps a picture inside the stage in both directions: with scaleX 1.5 and
    // scaleY 1.2 the result is 1.2, where 1.5 would overrun the height.
    double scale() const { return scaleX_ < scaleY_ ? scaleX_ : scaleY_; }
    bool isAndroid() const { return appOperatingSystem_->isAndroid(); }
    bool isIOS() const { return appOperatingSystem_->isIOS(); }
    bool isMobileDevice() const { return appOperatingSystem_->isMobileDevice(); }
    AppOperatingSystems& appOperatingSystem() const { return *appOperatingSystem_; }
    const OperatingSystemInfo* appOperatingSystemInfo() const { return appOperatingSystem_->curreOperatingSystem(); }
    // A pointer because there may be no ad wrapper; GameRoot tests it for null before it asks for
    // a welcome ad. It still belongs to this object, so callers must not delete it.
    AdWrapperInterface* adWrapper() const { return adWrapper_.get(); }
    FirebaseWrapper& analyticsWrapper() const { return *analyticsWrapper_; }
    FirebaseRemoteConfigWrapper& remoteConfig() const { return *remoteConfig_; }
    Globals& globals() { return globals_; }
    ParentsControl* parentsControl() const { return parentsControl_.get(); }
    MoreAppsPopup* moreAppsPopup() const { return moreAppsPopup_.get(); }
    VarnokBanner* varnokBanner() const { return varnokBanner_.get(); }
    std::uint32_t appID() const { return appId_; }
    const std::vector<std::uint32_t>& appWeights() const { return appWeights_; }
    bool isFamilyModeEnabled() const { return isFamilyModeEnabled_; }
    bool isWelcomeAdEnabled() const { return isWelcomeAdEnabled_; }

    std::uint32_t gameState = INVALID_GAME_STATE;
    std::string challengeId;   // the item chosen in the last selection scene
    std::string lastUnlockedChallengeId;
    // Null until somebody sets it, so readers must test it. The pointer keeps nothing alive.
    IFeedbackPopup* feedbackPopup = nullptr;

    std::uint32_t levelId() const { return levelId_; }
    void LevelId(const std::string& text);
    void AddGameExtraInfo(ExtendedGameInfo& info);
    // The number of entries so far. With two entries it gives 2, which is also the first index
    // that getGameExtraInfo refuses, as at() throws std::out_of_range.
    std::uint32_t getUniqueGameExtendedInfoId() const { return std::uint32_t(extendedInfo_.size()); }
    ExtendedGameInfo& getGameExtraInfo(std::uint32_t index) const { return *extendedInfo_.at(index); }
    bool IsShopParentalControlled() const;

    // These forwarders go through the static accessor, so they need the global context to be
    // there.
    bool isAdsEnabled() const { return gloablGameInfo().isAdsEnabled(); }
    bool isVideosEnabled() const { return gloablGameInfo().isVideosEnabled(); }
    void ShowAdBanner() { gloablGameInfo().ShowAdBanner(); }
    void HideAdBanner() { gloablGameInfo().HideAdBanner(); }
    bool ShowInterstitialAd() { return gloablGameInfo().ShowInterstitialAd(); }
    std::uint32_t bannerHeight() const { return gloablGameInfo().bannerHeight(); }
    /// Off phones the reward is granted at once.
    bool ShowRewardedVideo(Callback onReward, Callback onNoVideo = nullptr, Callback onClose = nullptr);

    void ReportEvent(const std::string& name) { gloablGameInfo().ReportEvent(name); }
    void ReportEventWithParam(const std::string& name, const Value& value) {
        gloablGameInfo().ReportEventWithParam(name, value);
    }
    void ReportEventWithProperties(const std::string& name, const Value& parameters) {
        gloablGameInfo().ReportEventWithProperties(name, parameters);
    }
    void ReportRewardedVideoStart(const std::string& place) { gloablGameInfo().ReportRewardedVideoStart(place); }
    void ReportRewardedVideoCompletion(const std::string& place) {
        gloablGameInfo().ReportRewardedVideoCompletion(place);
    }
    void ReportActivityPlayStart(const std::string& id) { gloablGameInfo().ReportActivityPlayStart(id); }
    void ReportActivityPlayCompletion(const std::string& id) { gloablGameInfo().ReportActivityPlayCompletion(id); }

private:
    void BuildOffers(const XmlElement& data);

    static GameInfo* instance_;
    static GlobalGameInfo* global_;

    std::uint32_t appId_;
    std::vector<std::uint32_t> appWeights_;
    Stage& gameStage_;
    bool isFamilyModeEnabled_ = false;
    bool isWelcomeAdEnabled_ = false;
    double scaleX_ = 1;
    double scaleY_ = 1;
    std::uint32_t levelId_ = 0xFFFFFFFF;
    std::vector<ExtendedGameInfo*> extendedInfo_;
    Globals globals_;
    // Order matters from here down: members are destroyed in reverse, so the banner and the popups
    // go before the services above them and can still use those while they are destroyed.
    std::unique_ptr<Assets> assets_;
    std::unique_ptr<AppLanguages> languages_;
    std::unique_ptr<AppSetting> setting_;
    std::unique_ptr<SoundMngr> soundMngr_;
    std::unique_ptr<MusicMngr> musicMngr_;
    std::unique_ptr<AppOperatingSystems> appOperatingSystem_;
    std::unique_ptr<FirebaseWrapper> analyticsWrapper_;
    std::unique_ptr<FirebaseRemoteConfigWrapper> remoteConfig_;
    std::unique_ptr<AdWrapperInterface> adWrapper_;
    std::unique_ptr<GlobalGameInfo> globalGameInfo_;
    std::unique_ptr<ParentsControl> parentsControl_;
    std::unique_ptr<MoreAppsPopup> moreAppsPopup_;
    std::unique_ptr<VarnokBanner> varnokBanner_;
};

}   // namespace Brastel
