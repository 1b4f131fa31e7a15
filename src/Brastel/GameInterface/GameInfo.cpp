/*
 * Builds the app's shared services in order of dependency, from the data element and the entry
 * class's input, and makes them reachable through two static pointers. These are set in stages:
 * the smaller context as soon as the services stand, because the offers are built on it, and the
 * whole object only after that. Later the object passes level choices on to the registered infos
 * and decides how a request for a rewarded video is answered.
 */
#include "Brastel/GameInterface/GameInfo.h"

#include "Brastel/SceneInfra/Dialogs/ParentsControl.h"
#include "Brastel/VarnokAppsInfo/MoreAppsPopup.h"
#include "Brastel/VarnokAppsInfo/VarnokBanner.h"
#include "Brastel/Wrappers/FirebaseRemoteConfigWrapper.h"
#include "Platform/Services/Services.h"

#include <cmath>
#include <stdexcept>

namespace Brastel {

GameInfo* GameInfo::instance_ = nullptr;
GlobalGameInfo* GameInfo::global_ = nullptr;

/// Later steps use what earlier ones have built, and none of them may ask for Instance.
GameInfo::GameInfo(std::uint32_t appId, std::vector<std::uint32_t> appWeights, const XmlElement& data, Stage& gameStage,
                   const AppInput& input)
    : appId_(appId), appWeights_(std::move(appWeights)), gameStage_(gameStage) {
    if (instance_)
        throw std::logic_error("The context exists already");
    const double designWidth = data.Unsigned("width");
    const double designHeight = data.Unsigned("height");
    if (designWidth == 0 || designHeight == 0)
        throw std::invalid_argument("No width and height of the design in " + data.Path());
    // A stage 2048 wide for a design of 1024 gives 2. Each axis has its own factor, so the two
    // differ when the proportions do.
    scaleX_ = gameStage.width() / designWidth;
    scaleY_ = gameStage.height() / designHeight;
    isWelcomeAdEnabled_ = data.Flag("is_welcome_ad_enabled");

    appOperatingSystem_ = std::make_unique<AppOperatingSystems>(data.RequiredChild("os_info"));
    analyticsWrapper_ = std::make_unique<FirebaseWrapper>(*appOperatingSystem_);   // reports go through it from here on
    assets_ = std::make_unique<Assets>(data.Text("language_path"), data.Text("global_path"));
    languages_ =
        std::make_unique<AppLanguages>(data.RequiredChild("languages"), *assets_, data.Text("languages_base_path"));
    setting_ = std::make_unique<AppSetting>(*languages_);
    soundMngr_ = std::make_unique<SoundMngr>(data.RequiredChild("global_sounds"), *setting_, *assets_);
    musicMngr_ = std::make_unique<MusicMngr>(*soundMngr_, *assets_, *setting_);
    isFamilyModeEnabled_ = !isIOS() && input.isFamilyModeEnabled;
    remoteConfig_ =
        std::make_unique<FirebaseRemoteConfigWrapper>(data.Child("remote_config_variables"), *appOperatingSystem_);
    // On iOS the app may go without ads; adWrapper_ then stays null, so it needs a check before
    // each use.
    if (!input.adWrapperClass && !isIOS())
        throw std::invalid_argument("Unexpected flow!!! The app names no ads");
    if (input.adWrapperClass)
        adWrapper_ = input.adWrapperClass(*appOperatingSystem_, *setting_, gameStage_);

    globalGameInfo_ =
        std::make_unique<GlobalGameInfo>(gameStage_, *setting_, *appOperatingSystem_, *assets_, *soundMngr_,
                                         *musicMngr_, scaleX_, scaleY_, *analyticsWrapper_, adWrapper_.get(), globals_);
    global_ = globalGameInfo_.get();
    try {
        BuildOffers(data);
    } catch (...) {
        // No destructor runs for an object whose constructor throws, so the pointer to the context
        // about to be destroyed must be cleared here.
        global_ = nullptr;
        throw;
    }
    // Set only after the members are built: a throw in the steps above leaves it null, and
    // construction can be tried again.
    instance_ = this;
    Services::instance().language = [this] { return setting_->language().language(); };

    const bool isStageWide = gameStage_.width() > gameStage_.height();
    // A design of 1024 by 768 on a stage of 768 by 1024 is reported, but start-up goes on. A
    // square counts as not wide.
    if (isMobileDevice() && isStageWide != (designWidth > designHeight))
        FirebaseWrapper::LogError("screen_dim_issue",
                                  "width:" + std::to_string(std::lround(gameStage_.width())) +
                                      " height:" + std::to_string(std::lround(gameStage_.height())));
}

/// What leads out of the app, and the gate in front of it.
void GameInfo::BuildOffers(const XmlElement& data) {
    if (const XmlElement gate = data.Child("parents_control"))
        parentsControl_ = std::make_unique<ParentsControl>(*globalGameInfo_, gate, isIOS());
    if (!isMobileDevice())
        return;   // a computer has no store
    // The gate must be built before this, as its answer is handed over at construction; without a
    // gate the popup is not controlled.
    if (MoreAppsPopup::isAvailable(*assets_))
        moreAppsPopup_ =
            std::make_unique<MoreAppsPopup>(*this, parentsControl_ && parentsControl_->IsMoreAppsControlled());
    if (data.HasChild("varnok_banner"))
        varnokBanner_ = std::make_unique<VarnokBanner>(*this);
}

GameInfo::~GameInfo() {
    // The function holds this object's address, so it has to go before the settings it reads are
    // destroyed.
    Services::instance().language = nullptr;
    instance_ = nullptr;
    global_ = nullptr;
}

GameInfo& GameInfo::Instance() {
    if (!instance_)
        throw std::logic_error("The context is not complete yet");
    return *instance_;
}

GlobalGameInfo& GameInfo::gloablGameInfo() {
    if (!global_)
        throw std::logic_error("There is no context yet");
    return *global_;
}

void GameInfo::LevelId(const std::string& text) {
    // Stored before the infos are told, so that one reading the level from here finds the new
    // value.
    levelId_ = ReadUnsigned(text);
    for (ExtendedGameInfo* info : extendedInfo_)
        info->LevelSelected(challengeId, levelId_);
}

void GameInfo::AddGameExtraInfo(ExtendedGameInfo& info) {
    if (info.id() != getUniqueGameExtendedInfoId())
        throw std::logic_error("Unexpected id value!!!");
    // Only the address is kept: the info must stay alive as long as levels can be selected.
    extendedInfo_.push_back(&info);
}

bool GameInfo::IsShopParentalControlled() const {
    return parentsControl_ && parentsControl_->IsShopControlled();
}

bool GameInfo::ShowRewardedVideo(Callback onReward, Callback onNoVideo, Callback onClose) {
    if (!isMobileDevice()) {
        // The reward is granted within this call, and neither onNoVideo nor onClose is used.
        CallOnce(onReward);
        return true;
    }
    // Without a wrapper or an available video the result is false and no callback is made, not
    // even onNoVideo, so the caller must act on the result.
    return adWrapper_ && adWrapper_->HasRewardedVideo(true) &&
           adWrapper_->ShowRewardedVideo(std::move(onReward), std::move(onNoVideo), std::move(onClose));
}

}   // namespace Brastel
