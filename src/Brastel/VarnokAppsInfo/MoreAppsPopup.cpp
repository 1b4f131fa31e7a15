/*
 * Loads and shows a promotion over the whole stage, either one large poster or a grid of app
 * icons. LoadCriticalAssets chooses the poster, LoadRemainingAssets then leads through ReadFiles
 * to BuildTextures, and ShowAd refuses until that chain has ended. The pictures hang under
 * screen_, which RemoveAd takes away again. AppClicked serves both forms and makes the tapped app
 * less likely to come back. Whether there is a poster_ decides which atlases are needed and which
 * form appears, so the order in which it is set and cleared matters.
 */
#include "Brastel/VarnokAppsInfo/MoreAppsPopup.h"

#include "Brastel/Assets/BitmapImageAsset.h"
#include "Brastel/Config/AppSetting.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInfra/Pages/CardsGrid.h"
#include "Brastel/Utils/Utils.h"
#include "Brastel/VarnokAppsInfo/AppPriority.h"
#include "Brastel/VarnokAppsInfo/VarnokApps.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Timer.h"
#include "Platform/Display/Quad.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double POSTER_CHANCE = 0.2;   // at home, outside family mode
constexpr double PATIENCE_MS = 200;     // until the pictures of the scene before are gone
constexpr double OVERLAY_ALPHA = 0.5;
constexpr const char* BADGE_PREFIX = "google_play_badge_";

}   // namespace

bool MoreAppsPopup::isAvailable(const Assets& assets) {
    return assets.IsAssetAvailable(std::string(MORE_APPS_1_ATLAS_PATH) + ".png");
}

// Both filters capture this and look at the popup's current state when they run, so the popup has
// to stay at the same address while they are in use. A square stage counts as upright.
MoreAppsPopup::MoreAppsPopup(GameInfo& gameInfo, bool isParentControlled)
    : gameInfo_(gameInfo),
      isMoreAppsParentControlled_(isParentControlled),
      layout_(gameInfo.gameStage().width() > gameInfo.gameStage().height(), gameInfo.scaleX(), gameInfo.scaleY()),
      icons_(gameInfo.appID(), "MoreAppsIconsRandomizer", gameInfo.appWeights(),
             [this](const VarnokAppInfo& app) { return bool(IconOf(app)); }),
      posters_(gameInfo.appID(), "LargePopupRandomizer", gameInfo.appWeights(), [this](const VarnokAppInfo& app) {
          return !app.largePopUpPath().empty() && gameInfo_.assets().IsAssetAvailable(app.largePopUpPath());
      }) {}

// ---- loading ----

void MoreAppsPopup::LoadCriticalAssets(Callback onLoadComplete, bool isStartScene) {
    if (isLoadCompleted_)
        return CallOnce(onLoadComplete);
    Unload();   // of a load that was given up
    // Without a poster, ShowAd falls back to the icons. This has to follow Unload, which clears
    // poster_.
    if (gameInfo_.isFamilyModeEnabled() || (isStartScene && RandomChance(POSTER_CHANCE)))
        ChoosePoster();
    // No file has been read at this point; that is left to LoadRemainingAssets, so the scene need
    // not wait for the popup.
    CallOnce(onLoadComplete);
}

// When no app can be drawn, poster_ stays null and largePopupId_ keeps its old value, which is
// read only together with a poster.
void MoreAppsPopup::ChoosePoster() {
    poster_ = nullptr;
    if (const std::optional<std::uint32_t> id = posters_.RandomApp()) {
        largePopupId_ = *id;
        poster_ = Create<BitmapImageAsset>(VarnokApps::App(*id).largePopUpPath(), false, false, false, false);
    }
}

std::vector<AtlasLoader*> MoreAppsPopup::NeededAtlases() {
    std::vector atlases{&moreAppsAtlas1_, &moreAppsAtlas2_};
    if (hasPoster() && !gameInfo_.isIOS())
        atlases.push_back(&googleBadgesAtlas_);
    return atlases;
}

void MoreAppsPopup::LoadRemainingAssets() {
    if (!isLoadCompleted_)
        Timer::CallLater(PATIENCE_MS, loads_.Bind([this] { ReadFiles(); }));
}

void MoreAppsPopup::ReadFiles() {
    const std::vector<AtlasLoader*> atlases = NeededAtlases();
    // The count must match the loads started below: two icon atlases, the badges and a poster make
    // 4 calls. The atlases' success flags are ignored on purpose of the count, so a failed atlas
    // still moves the chain on and shows up later as a missing Atlas().
    const Callback fileIsRead =
        loads_.Bind(AfterCalls(atlases.size() + (poster_ ? 1 : 0), [this] { BuildTextures(); }));
    if (poster_)
        poster_->Load(gameInfo_.assets().globalAssetsPath(), fileIsRead);
    for (AtlasLoader* atlas : atlases)
        atlas->Load([fileIsRead](bool) { fileIsRead(); });
}

void MoreAppsPopup::BuildTextures() {
    const std::vector<AtlasLoader*> atlases = NeededAtlases();
    const Callback textureIsMade = loads_.Bind(AfterCalls(atlases.size() + (hasPoster() ? 1 : 0), [this] {
        // One missing atlas is enough to give up the poster, the badges included; the icons can
        // still be shown if their own two atlases are there.
        if (!std::ranges::all_of(NeededAtlases(), &AtlasLoader::Atlas))
            poster_ = nullptr;
        else if (poster_)
            poster_->ReleaseBitmap();
        // Set even after failures, as it only says that the chain has ended. MayShow checks the
        // icon atlases and ShowAd the poster's image.
        isLoadCompleted_ = true;
    }));
    if (hasPoster())
        poster_->LoadImage(textureIsMade);
    for (AtlasLoader* atlas : atlases)
        atlas->LoadAtlas([textureIsMade](bool) { textureIsMade(); });
}

void MoreAppsPopup::Unload() {
    // Comes first because the pictures on the stage use the atlases unloaded below, and because
    // closing a poster chooses a new one, which is then let go along with the rest.
    RemoveAd();
    loads_.Release();
    isLoadCompleted_ = false;
    poster_ = nullptr;
    for (AtlasLoader* atlas : {&moreAppsAtlas1_, &moreAppsAtlas2_, &googleBadgesAtlas_})
        atlas->Unload();
}

// ---- showing ----

bool MoreAppsPopup::ShowAd(bool isBackButton, bool isLargePopupAllowed, bool force) {
    if (isAdActive())
        return true;   // a second finger on the icon
    const bool isPoster = isLargePopupAllowed && hasPoster();
    // A poster whose image is not there yet, as shortly after LoadNextPoster, means that nothing
    // is shown, not that the icons step in.
    if (!MayShow(isBackButton, force) || (isPoster && !poster_->image()))
        return false;
    isBackButton_ = isBackButton;
    isLargePopupActive_ = isPoster;
    if (isBackButton)
        ++adShowCounter_;
    gameInfo_.HideAdBanner();

    Stage& stage = gameInfo_.gameStage();
    screen_ = Create<Container>();
    screen_->SetName("more_apps_popup");
    screen_->AddChild(Create<Quad>(stage.width(), stage.height(), BLACK)).SetAlpha(OVERLAY_ALPHA);
    stage.AddChild(screen_);
    isPoster ? ShowPoster() : ShowIcons();
    // Added last, so that the exit lies above the other pictures. It comes from the first icon
    // atlas, which a poster therefore needs too.
    exitButton_
        .StartTracking(
            AddPicture(moreAppsAtlas1_.AtlasTextureFromName("exit"), isPoster ? layout_.posterExit : layout_.exit))
        .AnswerBack();
    gameInfo_.ReportEventWithParam("varnok_ad_on_exit", isPoster ? "popup" : "more_apps_icons");
    return true;
}

bool MoreAppsPopup::MayShow(bool isBackButton, bool force) {
    // In family mode one show by the back button uses up the allowance, until a popup opened in
    // another way is closed and RemoveAd sets the counter to 0. Force overrules the parental
    // control only, not this limit.
    const std::uint32_t mostShows = gameInfo_.isFamilyModeEnabled() ? 1 : MAX_BACK_BUTTON_SHOW_COUNTER;
    return isLoadCompleted_ && (force || !isMoreAppsParentControlled_) &&
           !(isBackButton && adShowCounter_ >= mostShows) && moreAppsAtlas1_.Atlas() && moreAppsAtlas2_.Atlas();
}

void MoreAppsPopup::ShowPoster() {
    const Ref<Image> poster = AddPicture(poster_->texture(), layout_.poster);
    poster->SetName(std::to_string(largePopupId_));
    posterTap_.StartTracking(poster);
    // NeededAtlases does not load the badges on iOS, so there is nothing to show from here on.
    if (gameInfo_.isIOS())
        return;
    const Ref<Texture> translated =
        googleBadgesAtlas_.AtlasTextureFromName(BADGE_PREFIX + gameInfo_.setting().language().language());
    badgeTap_.StartTracking(
        AddPicture(translated ? translated : googleBadgesAtlas_.AtlasTextureFromName(BADGE_PREFIX + std::string("en")),
                   layout_.badge));
}

void MoreAppsPopup::ShowIcons() {
    AddPicture(moreAppsAtlas1_.AtlasTextureFromName("all_apps_pop_up_bg"), layout_.panel);
    AddPicture(moreAppsAtlas1_.AtlasTextureFromName("all_apps_pop_up_title"), layout_.title);
    const auto cells = std::make_shared<CardsGrid::Cards>();
    for (const std::uint32_t id : ChooseIcons()) {
        const auto cell = Create<Container>();
        cell->AddImage(IconOf(VarnokApps::App(id)), {0, 0});
        // The name carries the app's id to onTap, where std::stoul reads it back and would throw
        // on anything that does not start with a number.
        cell->SetName(std::to_string(id));
        cells->push_back(cell);
    }
    if (cells->empty())
        return;
    const Stage& stage = gameInfo_.gameStage();
    // The grid takes its place as shares of the stage: 600 pixels on a stage 800 high become 0.75.
    const auto grid = Create<CardsGrid>(cells, CardsGrid::Layout{.height = layout_.grid.height / stage.height(),
                                                                 .startingY = layout_.grid.y / stage.height(),
                                                                 .rows = layout_.rows,
                                                                 .columns = layout_.columns,
                                                                 .width = layout_.grid.width / stage.width(),
                                                                 .onTap = [this](DisplayObject& cell) {
                                                                     AppClicked(std::uint32_t(std::stoul(cell.name())));
                                                                 }});
    grid->slideIsEnable = false;
    screen_->AddChild(grid);
}

/// Up to ten of the apps that matter most, and others for the rest of the cells. Those that were tapped are left out
/// for as long as enough others remain.
std::vector<std::uint32_t> MoreAppsPopup::ChooseIcons() {
    const std::uint32_t cellCount = layout_.rows * layout_.columns;
    VarnokAppsRandomizer& randomizer = icons_.randomizer();
    // With 18 cells and only 17 active apps the weights start afresh, which brings back the apps
    // that were tapped.
    if (randomizer.numActiveApps() < cellCount)
        randomizer.ResetCurrAppsWeights();

    const AppPriority::Apps important = AppPriority::HighPriorityApps(gameInfo_.appID());
    std::vector<std::uint32_t> chosen, others;
    for (std::uint32_t id = 0; id < VarnokApps::NUM_APPS; ++id)
        if (randomizer.CurrAppWeight(id) > 0)
            (std::ranges::count(important, id) > 0 ? chosen : others).push_back(id);
    // Shuffling before the cut makes it a random choice. The minimum keeps resize from growing a
    // short list, which would fill it with id 0.
    const auto keepAtMost = [](std::vector<std::uint32_t>& apps, std::size_t count) {
        Utils::RandomizeVector(apps);
        apps.resize(std::min(apps.size(), count));
    };
    keepAtMost(chosen, FIRST_PRIORITY_APPS_NUM);
    // With 18 cells and 10 important apps, 8 places are left for others. The difference is
    // unsigned, so cellCount must not be below chosen.size().
    keepAtMost(others, cellCount - chosen.size());
    chosen.insert(chosen.end(), others.begin(), others.end());
    // Mixes the two groups, as the important apps would otherwise fill the first cells.
    Utils::RandomizeVector(chosen);
    return chosen;
}

// The second atlas is asked only when the first lacks the icon; null means neither has it, and the
// filter of icons_ then turns the app down.
Ref<Texture> MoreAppsPopup::IconOf(const VarnokAppInfo& app) {
    const Ref<Texture> icon = moreAppsAtlas1_.AtlasTextureFromName(app.iconPath());
    return icon ? icon : moreAppsAtlas2_.AtlasTextureFromName(app.iconPath());
}

Ref<Image> MoreAppsPopup::AddPicture(Ref<Texture> texture, const Rectangle& place) {
    const Ref<Image> picture = screen_->AddImage(std::move(texture), {});
    Utils::StretchOnto(*picture, place);
    return picture;
}

// ---- to the store, or back to the scene ----

void MoreAppsPopup::AppClicked(std::uint32_t id) {
    gameInfo_.analyticsWrapper().LogEvent(
        isLargePopupActive_ ? "varnok_large_popup_clicked" : "varnok_icon_popup_clicked",
        Value::Record({{"name", VarnokApps::App(id).name()}}));
    Promotion& promotion = isLargePopupActive_ ? posters_ : icons_;
    // Must come before RemoveAd, which draws the next poster from the same randomizer and should
    // already find the lower weight.
    promotion.randomizer().ReduceCurrWeight(id);
    if (isLargePopupActive_)
        RemoveAd();
    promotion.OpenStorePage(id, "MorAppsPopupUrl");
}

bool MoreAppsPopup::RemoveAd() {
    if (!isAdActive())
        return false;
    exitButton_.StopTracking();
    posterTap_.StopTracking();
    badgeTap_.StopTracking();
    // The exchange empties screen_ first, while the returned reference keeps the container alive
    // until it has left its parent.
    std::exchange(screen_, nullptr)->RemoveFromParent();
    if (isLargePopupActive_)
        LoadNextPoster();
    if (!isBackButton_)
        adShowCounter_ = 0;
    return true;
}

// The atlases stay loaded, so only the new poster's file and image are fetched, and
// isLoadCompleted_ is left as it is.
void MoreAppsPopup::LoadNextPoster() {
    ChoosePoster();
    if (!poster_)
        return;
    IAsset& poster = *poster_;   // one that is let go calls nobody
    poster.Load(gameInfo_.assets().globalAssetsPath(), [&poster] {
        if (!poster.isLoadFailed())
            poster.LoadImage([&poster] { poster.ReleaseBitmap(); });
    });
}

}   // namespace Brastel
