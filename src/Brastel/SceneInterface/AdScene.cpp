/*
 * Adds advertising to the life of a scene: a banner, the app's own banner and a full-screen ad.
 * Each override lets Scene do its part and passes the same step on to varnokBanner_, which is null
 * unless both the XML and the game provide one. The ad banner itself goes through gameInfo().
 */
#include "Brastel/SceneInterface/AdScene.h"

#include "Brastel/SceneInfra/Dialogs/ParentsControl.h"
#include "Brastel/VarnokAppsInfo/VarnokBanner.h"
#include "Brastel/Wrappers/RateWrapper.h"

namespace Brastel {
namespace {

bool hasVarnokBanner(const XmlElement& xml, const GameInfo& gameInfo) {
    return gameInfo.varnokBanner() && xml.HasChild("varnok_banner");
}

// The attribute is needed only when the banner is really there and the gate controls it; otherwise
// nothing is added to what the caller passed.
std::uint32_t AttributesFor(const XmlElement& xml, const GameInfo& gameInfo) {
    const ParentsControl* gate = gameInfo.parentsControl();
    const bool isGateNeeded = hasVarnokBanner(xml, gameInfo) && gate && gate->IsVarnokAdsControlled();
    return isGateNeeded ? Scene::ATTRIBUTE_PARENTS_CONTROL_REQUIRED : 0;
}

}   // namespace

AdScene::AdScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                 std::uint32_t attributes, int showInterstitialAfterXLoads)
    : Scene(sceneId, xml, game, gameInfo, attributes | AttributesFor(xml, gameInfo)),
      isAdBannerEnabled_(GlobalGameInfo::IsAdBannerAvailable(xml)),
      showInterstitialAfterXLoads_(showInterstitialAfterXLoads),
      varnokBanner_(hasVarnokBanner(xml, gameInfo) ? gameInfo.varnokBanner() : nullptr) {}

void AdScene::Load(Callback onDone) {
    if (!onDone)
        return;
    if (!varnokBanner_)
        return Scene::Load(std::move(onDone));
    // The banner loads after the scene, and onDone is handed to it, so the caller hears once, when
    // both are through.
    Scene::Load([this, onDone = std::move(onDone)]() mutable { varnokBanner_->Load(std::move(onDone)); });
}

void AdScene::AddSceneObjects() {
    Scene::AddSceneObjects();
    ShowAdBanner();
    if (varnokBanner_)
        varnokBanner_->AddBanner();
    // Scene::AddSceneObjects has already counted this visit. With a limit of 2, a count of 3 is
    // the first to qualify. The ad gives way when the conditions of RateWrapper are met, and
    // interstitialWasShown_ then stays false.
    const bool isAdDue = showInterstitialAfterXLoads_ != NEVER &&
                         std::int64_t(currentLoad()) > showInterstitialAfterXLoads_ &&
                         !RateWrapper::instance().ShowConditionsMet();
    interstitialWasShown_ = isAdDue && gameInfo().ShowInterstitialAd();
}

void AdScene::RemoveSceneObjects() {
    RemoveAdBanner();   // also one that somebody else has left there
    Scene::RemoveSceneObjects();
    if (varnokBanner_)
        varnokBanner_->RemoveBanner();
}

void AdScene::AddEventsListners() {
    Scene::AddEventsListners();
    if (varnokBanner_)
        varnokBanner_->AddEventsListners();
}

void AdScene::RemoveEventsListners() {
    Scene::RemoveEventsListners();
    if (varnokBanner_)
        varnokBanner_->RemoveEventsListners();
}

void AdScene::ShowAdBanner() {
    if (isAdBannerEnabled_)
        gameInfo().ShowAdBanner();
}

void AdScene::RemoveAdBanner() {
    gameInfo().HideAdBanner();
}

}   // namespace Brastel
