/*
 * Draws an app, loads its two pictures and shows them by turns in one strip. next_ holds the offer
 * being loaded and current_ the one on show; ShowPrepared moves the first into the second. Load
 * has to have called back before AddBanner, which shows nothing when next_ is empty. A press goes
 * to the store, through the gate where that controls these ads, and may prepare another app that
 * replaces the shown one once loaded.
 */
#include "Brastel/VarnokAppsInfo/VarnokBanner.h"

#include "Brastel/Assets/BitmapImageAsset.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInfra/Dialogs/ParentsControl.h"
#include "Brastel/VarnokAppsInfo/VarnokApps.h"
#include "Platform/Device/Application.h"

#include <cmath>

namespace Brastel {
namespace {

constexpr double BANNER_HEIGHT = 150;   // design units; it goes by the stage's width alone
// On arrival the first picture stays 0.5 seconds and the second as long; from then on a round
// takes 3 + 0.5 seconds.
constexpr double GLIMPSE_SECONDS = 0.5;
constexpr double FIRST_IMAGE_SECONDS = 3;

}   // namespace

VarnokBanner::VarnokBanner(GameInfo& gameInfo)
    : gameInfo_(gameInfo),
      apps_(gameInfo.appID(), "BannerAppsWeights", gameInfo.appWeights(), [this](const VarnokAppInfo& app) {
          // An app qualifies only with both pictures; an empty path is turned down before the
          // assets are asked.
          const auto exists = [&](const std::string& path) {
              return !path.empty() && gameInfo_.assets().IsAssetAvailable(path);
          };
          return exists(app.bannerPath1()) && exists(app.bannerPath2());
      }) {
    adSprite_->SetName("varnok_banner");
}

// ---- loading ----

void VarnokBanner::Load(Callback onLoadComplete) {
    if (!onLoadComplete)
        return;
    next_.reset();
    isNextForThisScene_ = false;
    const std::optional<std::uint32_t> appId = apps_.RandomApp();
    if (appId && (!current_ || current_->appId != *appId))
        return Prepare(*appId, std::move(onLoadComplete));
    // Either nothing was drawn or the drawn app is already on show. In the second case its
    // pictures are used again, so the callback comes before Load returns.
    next_ = current_;
    onLoadComplete();
}

/// Pictures that are let go on their way call nobody.
void VarnokBanner::Prepare(std::uint32_t appId, Callback onLoadComplete) {
    const VarnokAppInfo& app = VarnokApps::App(appId);
    next_ = Offer{appId, Create<BitmapImageAsset>(app.bannerPath1(), false),
                  Create<BitmapImageAsset>(app.bannerPath2(), false)};
    const Callback countOne = AfterCalls(2, std::move(onLoadComplete));
    for (IAsset* picture : {next_->first.get(), next_->second.get()})
        picture->Load(gameInfo_.assets().globalAssetsPath(), [picture, countOne] {
            picture->ReleaseBitmap();
            countOne();
        });
}

// ---- showing ----

void VarnokBanner::AddBanner() {
    if (!next_)
        return;
    gameInfo_.gameStage().AddChild(adSprite_);
    ShowPrepared();
}

// Needs an offer in next_. A turn still pending belongs to the app before, so it is released
// first.
void VarnokBanner::ShowPrepared() {
    alternation_.Release();
    current_ = std::exchange(next_, std::nullopt);
    if (!current_->first->texture())
        adSprite_->RemoveChildren();   // the picture of the app before must not lead to this one
    ShowFirstImage(GLIMPSE_SECONDS);
}

void VarnokBanner::ShowFirstImage(double seconds) {
    ShowImage(*current_->first);
    CentralAnimator().DelayCall(alternation_.Bind([this] { ShowSecondImage(); }), seconds);
}

void VarnokBanner::ShowSecondImage() {
    // No further turn is set here, so the first picture stays until the strip changes or goes.
    if (!current_->second->texture())
        return FirebaseWrapper::LogError("AppError", "Banner Second Image is not loaded.");
    ShowImage(*current_->second);
    CentralAnimator().DelayCall(alternation_.Bind([this] { ShowFirstImage(FIRST_IMAGE_SECONDS); }), GLIMPSE_SECONDS);
}

/// One image shows them all, so that a finger that holds the strip does not lose it.
void VarnokBanner::ShowImage(const IAsset& picture) {
    if (!picture.texture())
        return;   // it could not be read, which was reported then
    if (adSprite_->childCount() == 0)
        adSprite_->AddImage(picture.texture(), {0, 0});
    auto& image = static_cast<Image&>(*adSprite_->ChildAt(0));
    image.SetTexture(picture.texture());
    const Stage& stage = gameInfo_.gameStage();
    // Whole units only: with scaleX 0.75, 112.5 becomes 112, and the strip starts 112 above the
    // lower edge.
    const double height = std::trunc(BANNER_HEIGHT * gameInfo_.scaleX());
    image.SetWidth(stage.width());
    image.SetHeight(height);
    adSprite_->SetY(stage.height() - height);
}

/// What the next scene has loaded meanwhile stays.
void VarnokBanner::RemoveBanner() {
    // A pending turn reads current_, which is emptied below.
    alternation_.Release();
    adSprite_->RemoveFromParent();
    adSprite_->RemoveChildren();
    current_.reset();
    if (std::exchange(isNextForThisScene_, false))
        next_.reset();
}

// ---- a press leads to the store ----

void VarnokBanner::AddEventsListners() {
    adClickTracker_.StartTracking(adSprite_);
}

void VarnokBanner::RemoveEventsListners() {
    adClickTracker_.StopTracking();
    // The finger may still be on the strip, and the gate must not go on counting for it.
    Released();
}

void VarnokBanner::Pressed() {
    ParentsControl* const gate = gameInfo_.parentsControl();
    if (!gate || !gate->IsVarnokAdsControlled())
        return OpenStorePage();
    isAtGate_ = true;
    gate->StartShow(adSprite_->StageBounds(), callbacks_.Bind([this] { OpenStorePage(); }));
}

void VarnokBanner::Released() {
    if (std::exchange(isAtGate_, false))
        gameInfo_.parentsControl()->StopShow();
}

void VarnokBanner::OpenStorePage() {
    if (!current_)
        return;
    // Kept as a copy, since the callback given to Prepare replaces current_, and the store must
    // open for the app that was pressed.
    const std::uint32_t shown = current_->appId;
    gameInfo_.soundMngr().PlayClickSound();
    apps_.randomizer().ReduceCurrWeight(shown);
    // An offer already waiting in next_ is not replaced: drawn then equals shown, as it does when
    // nothing can be drawn, and no pictures are loaded.
    if (const std::uint32_t drawn = next_ ? shown : apps_.RandomApp().value_or(shown); drawn != shown) {
        isNextForThisScene_ = true;
        Prepare(drawn, [this] {
            isNextForThisScene_ = false;
            ShowPrepared();
        });
    }
    apps_.OpenStorePage(shown, "VarnokBannerUrl");
}

}   // namespace Brastel
