/*
 * Runs one visit to a gift collection. Load reads the mode from Globals and picks the active
 * collection, then loads the scene, the fireworks if a gift is due, and the strip. AddSceneObjects
 * fills strip, board and grid. In gift mode a drop or tap on the strip ends in GiftItemSelected,
 * which stores the gift, puts it in the last grid cell and closes the choice for this visit. The
 * leaving methods undo this in stages: listeners, fireworks, scene objects, then textures. Most
 * methods reach their collection through active_, so Load has to come first.
 */
#include "Brastel/GiftNewInfra/GiftsScene.h"

#include "Brastel/Animation/FireworkAnimation.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/DecorationItemSelector/SkeldaDecorationSelector.h"
#include "Brastel/Utils/Utils.h"
#include "Brastel/Wrappers/RateWrapper.h"
#include "Platform/Core/Text.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <cmath>

namespace Brastel {
namespace {

constexpr const char* ATLAS_NAME = "main";
constexpr double FIREWORKS_DELAY = 0.5;   // seconds
constexpr double FIREWORKS_SECONDS = 5;
constexpr double HINT_DELAY_IN_GALLERY = 10;
constexpr double HINT_DELAY_AFTER_GIFT = 2;
constexpr double LANDING_SECONDS = 0.35;
constexpr double HINT_SCALE = 0.6;
constexpr double OVERSCROLL = 0.1;
constexpr double BOARD_RIM = 0.05;   // of its width, on either side
constexpr const char* COINS_PICTURE = "circular_coins_counter";

}   // namespace

GiftsScene::GiftsScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                       std::uint32_t attributes)
    : AdScene(sceneId, xml, game, gameInfo,
              attributes | (gameInfo.isAdsEnabled() ? ATTRIBUTE_INTERSITIAL_AD_ENABLE : 0)),
      backButtonControl_(
          xml.Child("back_button"), [this] { HomeButtonClicked(); }, *this),
      GIFT_SELECT_SOUND_INDEX(gameInfo.soundMngr().AddXmlSound(xml.Child("gift_select_sound"), virtualSceneId())) {
    // The order matters: BuildCollections uses the title box and the strip's height and top, which
    // MeasureScreen works out.
    MeasureScreen();
    BuildCollections();
    InitSettingVariables();
    TakeFireworks();
}

GiftsScene::~GiftsScene() = default;

/// From the top: the title, the board behind its lower part, the strip, and perhaps an ad.
void GiftsScene::MeasureScreen() {
    // Worked through for a stage of 768 by 1280 with scale 1 and no ad: the strip is 200 high and
    // starts at 1080, the title spans 50 to 210, the board starts at 150 and is 880 high, the dots
    // sit at 960, and the grid runs from 240 to 930.
    const double width = stage().width();
    const double height = stage().height();
    const double scale = gameInfo().scale();
    const bool isLandscape = width > height;

    const double adHeight = isAdBannerAvailable() ? gameInfo().bannerHeight() : 0;
    stripHeight_ =
        isLandscape ? 180.0 / 1280 * height : 200 * std::max(width / 768, height / 1280);   // as its gifts do
    stripTop_ = height - stripHeight_ - adHeight;

    const double titleTop = std::floor((isLandscape ? 30 : 50) * scale);
    const double titleWidth = std::floor(510 * scale);
    const double titleHeight = std::floor(160 * scale);
    titleDim_.Init((width - titleWidth) / 2, titleTop, titleWidth, titleHeight);

    // The board begins 100/160 of the way down the title, so the title's lower 60 of 160 parts
    // overlap it.
    const double boardTop = std::floor(titleTop + titleHeight * 100 / 160);
    const AssetDimensions board(0, boardTop, width, std::floor(stripTop_ - titleTop - boardTop));
    boardItemInfo_ = AtlasItemInfo({}, "empty_board", -1, &board, ATLAS_NAME);

    const double dotsTop = std::floor(boardTop + board.height - (isLandscape ? 50 : 70) * scale);
    pagesDotsDim_.Init(BOARD_RIM * width, dotsTop, (1 - 2 * BOARD_RIM) * width, std::floor(30 * scale));
    const double gridTop = titleTop + titleHeight + 30 * scale;
    // The grid takes its height and start as shares of the stage height, not pixels: a start at
    // 240 on a stage 1280 high becomes 0.1875.
    gridLayout_ = {.height = (dotsTop - 30 * scale - gridTop) / height,
                   .startingY = gridTop / height,
                   .rows = isLandscape ? 2u : 4u,
                   .columns = isLandscape ? 6u : 4u,
                   .margin = 0.06,
                   .partial = 0.001};
}

void GiftsScene::BuildCollections() {
    // The box is passed by address, so titleDim_ must be measured before this is called.
    const auto title = [this](const char* picture) { return AtlasItemInfo({}, picture, -1, &titleDim_, ATLAS_NAME); };
    collections_[STICKERS] = {title("stickers"), "userStickersName", nullptr};
    collections_[ANIMATED_STICKERS] = {title("animated_stickers"), "userAnimatedStickersName", nullptr};
    collections_[AWARDS] = {title("awards"), "userAwardsName", nullptr};

    const double height = stripHeight_ / stage().height();
    const double top = stripTop_ / stage().height();
    // The strips hand a released or tapped gift to this callback, and the number it returns tells
    // them what to do with the picture.
    const auto onDrop = [this](DisplayObject& gift, bool isTapped) { return GiftItemSelected(gift, isTapped); };
    if (const XmlElement strip = xml().Child("stickers_selector"))
        collections_[STICKERS].selector =
            Create<DecorationSelector>(strip, onDrop, nullptr, height, top, 0, nullptr, true);
    if (const XmlElement strip = xml().Child("awards_selector"))
        collections_[AWARDS].selector =
            Create<DecorationSelector>(strip, onDrop, nullptr, height, top, 0, nullptr, true);
    if (const XmlElement strip = xml().Child("animated_stickers_selector"))
        collections_[ANIMATED_STICKERS].selector =
            Create<SkeldaDecorationSelector>(strip, onDrop, nullptr, height, top);
}

void GiftsScene::InitSettingVariables() {
    KeyValueStore& store = gameInfo().setting().appSettingObject();
    bool isFirstRun = false;
    for (const Collection& collection : collections_) {
        // Whatever does not come back as a list is replaced by an empty one, so the code that
        // walks the stored gifts has a list to walk. The store is flushed once at the end, and
        // only if something was replaced.
        if (CheckStored(store, collection.storeKey, &Value::isList).isList())
            continue;
        store.Set(collection.storeKey, Value::List());
        isFirstRun = true;
    }
    if (isFirstRun)
        store.FlushOrReport();
}

void GiftsScene::TakeFireworks() {
    // Fireworks found in Globals are preferred and only pointed to. Otherwise the scene builds and
    // owns a set, provided its XML describes one. With neither, fireworks_ stays null and the gift
    // comes without them.
    fireworks_ = gameInfo().globals().Get<FireworkAnimation*>(GlobalVariables::FIREWORK_ANIMATION);
    const XmlElement own = xml().Child("firework_animation");
    if (fireworks_ || !own)
        return;
    ownFireworks_ = std::make_unique<FireworkAnimation>(own);
    fireworks_ = ownFireworks_.get();
}

// ---- entering ----

void GiftsScene::Load(Callback onLoadComplete) {
    // Comes first because the callbacks below choose by isGalleryMode_ and active_.
    ReadMode();
    if (!onLoadComplete)
        return;
    // The last link of the chain. It moves the caller's callback out, so it can serve for one load
    // only.
    const Callback loadStrip = callbacks_.Bind([this, onLoadComplete = std::move(onLoadComplete)]() mutable {
        if (active_->selector)
            active_->selector->Load(std::move(onLoadComplete));
        else
            CallOnce(onLoadComplete);
    });
    AdScene::Load([this, loadStrip] {
        // The flag is exchanged only when a gift is due and fireworks_ is set, so
        // areFireworksLoaded_ being true implies a non-null fireworks_. Other methods rely on that
        // instead of testing the pointer. On a later visit with the flag still set, loading is
        // skipped.
        if (isGalleryMode_ || !fireworks_ || std::exchange(areFireworksLoaded_, true))
            loadStrip();
        else
            fireworks_->Load(loadStrip);
    });
}

void GiftsScene::ReadMode() {
    const Globals& globals = gameInfo().globals();
    isGalleryMode_ = globals.IsTrue(GlobalVariables::GIFT_GALLERY_MODE_ENABLED);
    // If several flags are set, stickers win over animated stickers; with neither flag set, awards
    // are shown.
    const Kind kind = globals.IsTrue(GlobalVariables::STICKERS_GIFT_MODE_ENABLED)            ? STICKERS
                      : globals.IsTrue(GlobalVariables::ANIMATED_STICKERS_GIFT_MODE_ENABLED) ? ANIMATED_STICKERS
                                                                                             : AWARDS;
    active_ = &collections_[kind];
}

/// Some wishes hold for one visit only.
bool GiftsScene::TakeFlag(std::string_view key) {
    const bool isSet = gameInfo().globals().IsTrue(key);
    if (isSet)
        gameInfo().globals().SetFlag(key, false);
    return isSet;
}

void GiftsScene::AddSceneObjects() {
    AdScene::AddSceneObjects();
    // Without the shared coins atlas there is no hand picture; hintManager_ then stays empty and
    // ShowBackClickHint does nothing.
    if (TextureAtlas* const coins = GameUtils::SharedCoinsAtlas())
        hintManager_.emplace(coins->Find("hand_pointer_side"), HINT_SCALE, HintManager::ENDLESS,
                             HintManager::Pivot{"left", "top"});
    isGiftScenePop2ScenesOnBack_ = TakeFlag(GlobalVariables::GIFT_SCENE_POP_2_SCENES_ON_BACK);
    isGiftDue_ = !isGalleryMode_;
    // The strip is filled before the grid, because the grid's placeholder may be copied from the
    // strip's first picture. The board goes before the grid so that it lies behind the gifts, and
    // before the coins counter, which lines up with the back button.
    AddStrip();
    AddBoard();
    AddGiftsGrid();
    if (!isGalleryMode_)
        CelebrateGift();
    ShowInterstitial();
    AddCoinsCounter();
}

/// Gifts that the child does not have yet come first.
void GiftsScene::AddStrip() {
    if (!active_->selector)
        return;
    std::vector<std::string> collected;
    for (const Value& gift : gameInfo().setting().appSettingObject().Get(active_->storeKey).items())
        collected.push_back(gift.AsText());
    active_->selector->AddSelectorObjects(Atlas(ATLAS_NAME), collected);
    // When a gift is due, the strip opens and the veil and the hint wait for GiftItemSelected. In
    // the gallery there is nothing to choose, so both come at once.
    if (!isGalleryMode_)
        return active_->selector->SelectorOpened();
    AddBannerQuad();
    ShowBackClickHint(HINT_DELAY_IN_GALLERY);
}

void GiftsScene::AddBoard() {
    // The board comes first in this list so that the title is drawn over it.
    for (AtlasItemInfo* const item : {&boardItemInfo_, &active_->title}) {
        item->AssignTexture(AtlasTexture(*item));
        item->image()->SetTouchable(false);
        stage().AddChild(item->image());
    }
    backButtonControl_.AddSceneObject();
    backButtonControl_.icon()->SetName("back_button");
}

void GiftsScene::AddGiftsGrid() {
    FillGiftCells();
    // The grid shares the giftSprites_ list with the scene, so the cells have to be filled before
    // it is built.
    giftsGrid_ = Create<CardsGrid>(giftSprites_, gridLayout_);
    giftsGrid_->DisableFullScreenTouchTracking();
    giftsGrid_->xLimitMinMax = OVERSCROLL;
    if (giftsGrid_->numPages > 1) {
        pagesDots_ =
            Create<PagesOnOffDots>(ATLAS_NAME, "white_dot", "gray_dot", pagesDotsDim_, giftsGrid_->numPages, *this);
        giftsGrid_->pagesDots = pagesDots_;
    }
    // Later pages start to play when the grid reports them; page 0 is started by hand below.
    giftsGrid_->onCurrentPageIndexChange = [this](std::uint32_t page) { PlayGiftsOfPage(page); };
    stage().AddChild(giftsGrid_);
    PlayGiftsOfPage(0);
}

/// Each gift in a cell of its own, and behind them the place for the next one.
void GiftsScene::FillGiftCells() {
    const auto addCell = [this](const Ref<DisplayObject>& picture) {
        const auto cell = Create<Container>();
        cell->AddChild(picture);
        giftSprites_->push_back(cell);
    };
    giftSprites_->clear();
    if (!active_->selector)
        return;
    // A stored name for which the strip can make no picture is left out of the grid but stays in
    // the store.
    for (const Value& gift : gameInfo().setting().appSettingObject().Get(active_->storeKey).items())
        if (const Ref<DisplayObject> picture = active_->selector->CreateObject(gift.AsText(), false))
            addCell(picture);
    // A gallery with gifts needs no free place. An empty one still gets the hidden placeholder.
    if (isGalleryMode_ && !giftSprites_->empty())
        return;
    if (const Ref<DisplayObject> placeholder = MakePlaceholder()) {
        // Hidden, yet it does a job: PutOnBoard reads from it the scale and the centre that the
        // new gift must take.
        placeholder->SetVisible(false);
        addCell(placeholder);
    }
}

/// The first gift that there is: null only when the strip is empty too.
Ref<DisplayObject> GiftsScene::MakePlaceholder() {
    DecorationSelector& selector = *active_->selector;
    if (const Ref<DisplayObject> first = selector.CreateObject("1", false))
        return first;
    const CardsGrid::Cards& strip = selector.DecImages();
    // Each picture of the strip sits in a container, and its name is what CreateObject needs to
    // make another one.
    return strip.empty() ? nullptr : selector.CreateObject(As<Container>(strip.front())->ChildAt(0)->name(), false);
}

void GiftsScene::PlayGiftsOfPage(std::uint32_t page) {
    const std::size_t first = page * giftsGrid_->numItemsInPage();
    // The bound on the list's size covers a last page that is not full: with 16 gifts to a page
    // and 35 cells, page 2 plays cells 32 to 34. With no strip the list is empty, so the missing
    // selector is not touched.
    for (std::size_t cell = first; cell < giftSprites_->size() && cell < first + giftsGrid_->numItemsInPage(); ++cell)
        active_->selector->Play(*static_cast<Container&>(*giftSprites_->at(cell)).ChildAt(0), 1);
}

void GiftsScene::CelebrateGift() {
    if (!fireworks_)
        return;
    fireworksSprite_ = Create<Container>();
    fireworksSprite_->SetTouchable(false);
    stage().AddChild(fireworksSprite_);
    fireworks_->StartFireworks(*fireworksSprite_, NONE, FIREWORKS_DELAY);
    // Bound to fireworksEnd_ so that this late stop can be dropped when a gift is chosen, or the
    // fireworks unloaded, before the five seconds are over.
    CentralAnimator().DelayCall(fireworksEnd_.Bind([this] { fireworks_->StopAnimationSoftly(); }), FIREWORKS_SECONDS);
}

void GiftsScene::ShowInterstitial() {
    // TakeFlag stands first so that the wish is used up on this visit even if the scene has no
    // interstitial ads.
    if (!TakeFlag(GlobalVariables::IS_ADS_DISABLED_IN_GIFT_SCENE) && IsAnyAttributeSet(ATTRIBUTE_INTERSITIAL_AD_ENABLE))
        gameInfo().ShowInterstitialAd();
}

void GiftsScene::AddCoinsCounter() {
    // Any text other than "false", in upper or lower case, leaves the counter on.
    const bool isWanted = LowerCase(xml().Child("coins_counter").Text("enable")) != "false";
    const TextureAtlas* const coins = GameUtils::SharedCoinsAtlas();
    if (!isWanted || !coins || !coins->Find(COINS_PICTURE))
        return;
    coinsCounter_ = Create<CoinsCounter>(
        "activities",
        CoinsCounter::Look{
            .maxDigits = 5, .digits = {15, 68, 70, 25}, .background = COINS_PICTURE, .becomesInstance = false});
    coinsCounter_->SetPosition(
        {stage().width() - coinsCounter_->width() - 25 * gameInfo().scale(), double(backButtonControl_.y())});
    stage().AddChild(coinsCounter_);
    if (active_->selector)
        active_->selector->SetCoinsCounter(coinsCounter_.get());
}

void GiftsScene::AddBannerQuad() {
    // In case a veil is still there from an earlier call; two at half opacity would darken each
    // other.
    if (bannerQuad_)
        bannerQuad_->RemoveFromParent();
    const AssetDimensions* const strip = active_->selector ? active_->selector->bannerDim() : nullptr;
    if (!strip)
        return;
    bannerQuad_ = Create<Quad>(strip->width, strip->height, WHITE);
    bannerQuad_->SetPosition({strip->x, strip->y});
    bannerQuad_->SetAlpha(0.5);
    bannerQuad_->SetTouchable(false);
    stage().AddChild(bannerQuad_);
}

void GiftsScene::ShowBackClickHint(double delay) {
    if (!hintManager_)
        return;
    // Drops a hint that is still waiting, so that a new delay replaces the old one.
    hintCall_.Release();
    CentralAnimator().DelayCall(hintCall_.Bind([this] {
        // This uses hintManager_ without a test, which is why hintCall_ is released wherever the
        // manager is reset.
        HintManager::ShowClickHint(*hintManager_, {backButtonControl_.x() + backButtonControl_.width() / 2.0,
                                                   backButtonControl_.y() + hintManager_->HintHeight() / 3});
    }),
                                delay);
}

void GiftsScene::AddEventsListners() {
    AdScene::AddEventsListners();
    backButtonControl_.AddEventsListners();
    // Once a gift has been taken, isGiftDue_ keeps the strip deaf even if the listeners are added
    // again during the same visit.
    if (isGiftDue_ && active_->selector)
        active_->selector->AddEventsListners();
    giftsGrid_->AddEventsListener();
}

// ---- a gift ----

std::uint32_t GiftsScene::GiftItemSelected(DisplayObject& gift, bool isTapped) {
    // A tap chooses the gift wherever it is; a dragged one counts only if it was dropped on the
    // board, and otherwise its picture is thrown away and the choice stays open.
    if (!isTapped && !isOnBoard(gift))
        return DecorationSelector::ON_STOP_DRAG_DISPOSE_IMAGE;
    isGiftDue_ = false;
    // Stored before anything is shown, under the name from which FillGiftCells makes the picture
    // on the next visit.
    Keep(gift.name());
    PutOnBoard(gift);
    AddBannerQuad();
    gameInfo().soundMngr().PlaySound(GIFT_SELECT_SOUND_INDEX);
    fireworksEnd_.Release();
    if (areFireworksLoaded_)
        fireworks_->StopAnimation();
    ShowBackClickHint(HINT_DELAY_AFTER_GIFT);
    RateWrapper::instance().Show(true);
    return DecorationSelector::ON_STOP_DRAG_REMOVE_SELECTOR_EVENTS_LISTNERS;
}

bool GiftsScene::isOnBoard(const DisplayObject& gift) const {
    const Rectangle board = boardItemInfo_.image()->StageBounds();
    const Rectangle box = gift.BoundsThrough(gift.ToParent());   // it was dropped in stage coordinates
    // The whole box has to lie inside; the left and top edges may touch, the right and bottom ones
    // may not. On a board from 0 to 768, a gift at x 700 that is 100 wide ends at 800 and is
    // refused.
    return box.x >= board.x && box.right() < board.right() && box.y >= board.y && box.bottom() < board.bottom();
}

/// The child's at once, whatever happens to the app next.
void GiftsScene::Keep(const std::string& giftName) {
    KeyValueStore& store = gameInfo().setting().appSettingObject();
    store.Edit(active_->storeKey).items().emplace_back(giftName);
    store.FlushOrReport();
}

void GiftsScene::PutOnBoard(DisplayObject& gift) {
    // The references keep both objects alive while they change parents: emptying the cell could
    // otherwise destroy the placeholder, which is still read below.
    const Ref<DisplayObject> kept(gift);
    // In gift mode FillGiftCells puts the placeholder last, so the back cell is the free one.
    auto& cell = static_cast<Container&>(*giftSprites_->back());
    const Ref<DisplayObject> placeholder(*cell.ChildAt(0));
    cell.RemoveChildren();
    cell.AddChild(kept);
    // The scale is copied before centring, because the gift's size decides where its corner must
    // go.
    gift.SetScaleX(placeholder->scaleX());
    gift.SetScaleY(placeholder->scaleY());
    Utils::CenterAt(gift, placeholder->BoundsThrough(placeholder->ToParent()).center());

    // The final scale is remembered before the gift shrinks to nothing, and the pivot moves to the
    // middle so that it grows from its centre.
    const double scale = gift.scale();
    gift.AlignPivot(0.5, 0.5);
    gift.SetScale(0);
    CentralAnimator().Animate(gift, LANDING_SECONDS, EaseOutBack).ScaleTo(scale);
    ShowLastPage();
    active_->selector->Play(gift, 1);
}

/// A large collection would slide by for many seconds: only the last step is shown.
void GiftsScene::ShowLastPage() {
    const std::uint32_t last = giftsGrid_->numPages - 1;
    // With a single page this returns, so last - 1 below does not drop under zero.
    if (giftsGrid_->GetCurrentPage() == last)
        return;
    // From page 0 of 5 it jumps to page 3 without a slide, then slides to page 4.
    giftsGrid_->SetCurrentPage(last - 1);
    giftsGrid_->AlignCurrentPage(false);
    giftsGrid_->SetCurrentPage(last);
    giftsGrid_->AlignCurrentPage();
}

// ---- leaving ----

void GiftsScene::HomeButtonClicked() {
    // Listeners go first, so that a second tap cannot leave the scene twice.
    RemoveEventsListners();
    hintCall_.Release();
    hintManager_.reset();
    // The local copy keeps the callback alive while it runs, even if it replaces backHandler.
    if (const Callback leave = backHandler)
        leave();
    else
        game().LoadPreviousScene(HardwareBackButtonStepDistance());
}

void GiftsScene::RemoveEventsListners() {
    AdScene::RemoveEventsListners();
    backButtonControl_.RemoveEventsListners();
    // There is no active collection before the first Load, and no grid before AddSceneObjects or
    // after Unload.
    if (active_ && active_->selector)
        active_->selector->RemoveEventsListners();
    if (giftsGrid_)
        giftsGrid_->RemoveEventsListener();
}

void GiftsScene::UnloadUnneccessaryAssets(Callback onDone) {
    // Clearing the flag here makes a second call skip the fireworks and lets the next gift visit
    // load them again. The pending stop is dropped first, so it cannot reach unloaded fireworks.
    if (std::exchange(areFireworksLoaded_, false)) {
        fireworksEnd_.Release();
        fireworks_->StopAnimation();
        fireworks_->Unload();
    }
    AdScene::UnloadUnneccessaryAssets(std::move(onDone));
}

void GiftsScene::RemoveSceneObjects() {
    isGiftScenePop2ScenesOnBack_ = false;
    // The waiting hint must go before the manager that it refers to.
    hintCall_.Release();
    hintManager_.reset();
    AdScene::RemoveSceneObjects();
    backButtonControl_.RemoveSceneObject();
    if (active_->selector) {
        active_->selector->SetCoinsCounter(nullptr);
        active_->selector->SelectorClosed();
        active_->selector->RemoveSelectorObjects(true);
    }
    coinsCounter_ = nullptr;
    fireworksSprite_ = nullptr;
}

void GiftsScene::Unload(bool partial) {
    AdScene::Unload(partial);
    giftsGrid_ = nullptr;
    giftSprites_->clear();
    pagesDots_ = nullptr;
    bannerQuad_ = nullptr;
    boardItemInfo_.Dispose();
    // All three collections are released, not just the active one, since an earlier visit may have
    // used another kind.
    for (Collection& collection : collections_) {
        collection.title.Dispose();
        if (collection.selector)
            collection.selector->Unload();
    }
}

}   // namespace Brastel
