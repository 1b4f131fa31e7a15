#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/Utils/Utils.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "PlayVideoPopup.h"
#include "QuillamoreApp/Chooser/SelectionScrollControllerScene.h"
#include "QuillamoreApp/Overlays/NoVideosOverlay.h"

namespace QuillamoreApp {
namespace {

constexpr double COST_WIDTH = 0.55;   // of the card

std::string UnlockedKey(const PictureId& picture) {
    return picture.StoreName() + "_enabled";
}

}   // namespace

// ---- lists ----

Ref<PictureList> SelectionScrollControllerScene::CreateInternalScroller(std::vector<PictureId> pictures,
                                                                        const std::string& name) {
    auto list = Create<PictureList>(stage(), std::move(pictures),
                                    PictureList::Look{.columns = numCols_,
                                                      .gap = CARD_GAP * gameInfo().scaleX(),
                                                      .card = imagesAtlas_.AtlasTextureFromName(cardBackground_),
                                                      .waiting = imagesAtlas_.AtlasTextureFromName("loading_circle")});
    list->SetName(name);
    AddImagesBanner(*list);
    return list;
}

/// Every list reaches the end of the screen, wherever it comes to begin.
void SelectionScrollControllerScene::AddImagesBanner(ScrollContainer& list) {
    if (!banner_.imagesBanner.empty())
        list.SetBackground(Utils::CreateImage(categoriesAtlas_.AtlasTextureFromName(banner_.imagesBanner), 0, 0,
                                              stage().width(), stage().height()));
}

void SelectionScrollControllerScene::LoadImagesScroller(PictureList& list, bool lockIsSupported) {
    list.Fill([this, lockIsSupported](PictureCard& card) { FinishCard(card, lockIsSupported); });
}

void SelectionScrollControllerScene::RemoveImagesScroller() {
    if (selectedCategory_ && selectedCategory_->scroller)
        selectedCategory_->scroller->Clear();
}

void SelectionScrollControllerScene::StopFilling() {
    if (selectedCategory_ && selectedCategory_->scroller)
        selectedCategory_->scroller->StopFilling();
    if (artworkScroller_)
        artworkScroller_->StopFilling();
    if (dailyScroller_)
        dailyScroller_->StopFilling();
}

void SelectionScrollControllerScene::CreateArtWorkScroller() {
    const double top = libraryTab_->y() + libraryTab_->height();
    artworkScroller_ = CreateInternalScroller(saved_.NewestFirst(), "artwork_scroller");
    artworkScroller_->SetY(top);
    artworkScroller_->SetHeight(stage().height() - top);
}

// ---- cards ----

/// A picture that the child has painted already stays open. One that the package no longer has can only be looked at.
void SelectionScrollControllerScene::FinishCard(PictureCard& card, bool lockIsSupported) {
    const bool isPainted = saved_.Has(card.picture());
    if (isPainted)
        ShowPainting(card);
    else
        card.Show(GetImage(card.picture()));
    if (catalog_.Find(card.picture()))
        card.OnTap([this](PictureCard& tapped) { ImageClickHandler(tapped); });
    TextureAtlas* const coins = GameUtils::SharedCoinsAtlas();
    if (costManager_ && lockIsSupported && !isPainted && coins)
        costManager_->AddCost(card.picture().name, card, {&card.tap()}, *coins, COST_WIDTH);
}

void SelectionScrollControllerScene::ShowPainting(PictureCard& card) {
    saved_.Load(card.picture(), [this, shown = Weak<PictureCard>(card)](Ref<Texture> painted) {
        if (!shown)
            return;
        const Ref<Image> image = painted ? Create<Image>(painted) : GetImage(shown->picture());
        if (painted)
            image->SetSmoothing(Smoothing::CELLS);
        shown->Show(image);
    });
}

Ref<Image> SelectionScrollControllerScene::GetImage(const PictureId& picture) {
    const PictureRecord* const record = catalog_.Find(picture);
    const bool isSecret = record && record->isHidden;
    Ref<Texture> texture = isSecret ? nullptr : imagesAtlas_.AtlasTextureFromName(picture.name);
    if (!texture) {
        if (!isSecret)
            FirebaseWrapper::LogError("GetImage", "No picture of " + picture.ChallengeId());
        texture = imagesAtlas_.AtlasTextureFromName("question_mark");
    }
    return Create<Image>(texture ? thumbnails_.Of(texture) : nullptr);
}

Ref<Texture> SelectionScrollControllerScene::LockTexture() const {
    return buttonsAtlas().Find("pro_img_icn");
}

bool SelectionScrollControllerScene::isHidden(const PictureId& picture) const {
    const PictureCategory* const daily = catalog_.DailyCategory();
    if (dailyScroller_ && picture.category == daily->name)
        return dailyScroller_->isHidden(picture.name);
    const PictureRecord* const record = catalog_.Find(picture);
    return record && record->isHidden;
}

bool SelectionScrollControllerScene::isUnlocked(const PictureId& picture) const {
    return artworkTab_->isSelected() || appSettingObject().Get(UnlockedKey(picture)).AsFlag();
}

void SelectionScrollControllerScene::Unlock(const PictureId& picture) {
    appSettingObject().Set(UnlockedKey(picture), true);
    appSettingObject().FlushOrReport();
}

// ---- a tap on a card ----

void SelectionScrollControllerScene::ImageClickHandler(PictureCard& card) {
    StopTrackers();   // until it is clear what comes of this tap
    const PictureId picture = card.picture();
    Choose(picture, picture.category + "_image_selection", isHidden(picture));
    if (costManager_)
        Unlock(picture);   // the coins have been paid by now
    if (isUnlocked(picture))
        return OpenChosen();
    const Weak<PictureCard> tapped(card);
    OfferVideo(
        card, isHidden(picture),
        [this, picture] {
            Unlock(picture);
            OpenChosen();
        },
        [this, tapped] {
            if (tapped)
                ImageClickHandler(*tapped);
        });
}

void SelectionScrollControllerScene::Choose(const PictureId& picture, const std::string& event, bool isHidden) {
    gameInfo().soundMngr().PlayClickSound();
    gameInfo().challengeId = picture.ChallengeId();
    gameInfo().globals().Set(PictureVisit::IS_HIDDEN, isHidden);
    gameInfo().ReportEventWithProperties(event, Value::Record({{"id", picture.name}}));
    gameInfo().ReportEvent(isHidden ? "hidden_image_selected" : "visible_image_selected");
}

void SelectionScrollControllerScene::OpenChosen() {
    StopFilling();
    const PictureId picture = PictureId::FromChallenge(gameInfo().challengeId);
    // Only now, because a tap that ends at the video must not use it up
    gameInfo().globals().Set(PictureVisit::NEED_TO_CLEAN, catalog_.TakeChanged(picture));
    game().LoadNextScene();
}

// ---- a locked picture ----

void SelectionScrollControllerScene::OfferVideo(PictureCard& card, bool isHidden, Callback onReward,
                                                Callback tryAgain) {
    if (!gameInfo().isMobileDevice())
        return CallOnce(onReward);   // there are no videos
    const Callback goOn = [this] { StartTrackers(); };
    const auto popup = Create<PlayVideoPopup>(buttonsAtlas(), isHidden, card.pictureTexture(), goOn);
    popup->Show(
        std::move(onReward),
        [this, offer = Weak<PlayVideoPopup>(popup), tryAgain = std::move(tryAgain)] {
            if (offer)
                offer->Close();   // a second try brings its own
            noVideosHandler(tryAgain);
        },
        goOn);
}

void SelectionScrollControllerScene::noVideosHandler(Callback tryAgain) {
    stage().AddChild(Create<NoVideosOverlay>(categoriesAtlas_.AtlasTextureFromName("no_video"),
                                             categoriesAtlas_.AtlasTextureFromName("retry"), std::move(tryAgain)));
    StartTrackers();
}

// ---- who reacts to taps ----

void SelectionScrollControllerScene::StartTrackers() {
    for (Category& category : categoriesList_) {
        if (category.tap->TrackedObject())
            category.tap->StartTracking();
        if (category.scroller)
            category.scroller->StartTrackers();
    }
    if (artworkScroller_)
        artworkScroller_->StartTrackers();
    if (dailyScroller_)
        dailyScroller_->StartTrackers();
    if (costManager_) {
        costManager_->StopOriginalTrackers();
        costManager_->StartTrackers();
    }
}

void SelectionScrollControllerScene::StopTrackers() {
    for (Category& category : categoriesList_) {
        category.tap->StopTracking(true);
        if (category.scroller)
            category.scroller->StopTrackers();
    }
    if (artworkScroller_)
        artworkScroller_->StopTrackers();
    if (dailyScroller_)
        dailyScroller_->StopTrackers();
    if (costManager_)
        costManager_->ClearTrackers();
}

}   // namespace QuillamoreApp
