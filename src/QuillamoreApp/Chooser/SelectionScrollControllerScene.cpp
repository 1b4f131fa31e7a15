#include "QuillamoreApp/Chooser/SelectionScrollControllerScene.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/Utils/Utils.h"
#include "DailyGift.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"
#include "QuillamoreApp/Pictures/SaveColoredImageProcess.h"

#include <stdexcept>

namespace QuillamoreApp {
namespace {

constexpr const char* RUNNING_VERSION = "running_version";
constexpr const char* SELECTED_TAB = "selected_tab";
constexpr const char* LIBRARY = "library";
constexpr const char* ARTWORK = "artwork";
constexpr const char* DAILY = "daily";
constexpr const char* NEW_BADGE = "new";

// In design units
constexpr double BUTTON_HEIGHT = 150;
constexpr double BUTTON_HEIGHT_BESIDE_COINS = 80;
constexpr double TOP = 10;
constexpr double MARGIN = 20;
constexpr double BETWEEN_TABS = 33.3;

constexpr double BAR_SCROLL_SECONDS = 2;

std::uint32_t CountColumns(const XmlElement& categories, double stageWidth) {
    constexpr double CENTIMETRES_PER_INCH = 2.54;
    constexpr double WIDEST_PHONE = 8;   // centimetres
    const double dotsPerInch = Application::instance().device().dotsPerInch;
    const bool isTablet = dotsPerInch > 0 && stageWidth / dotsPerInch * CENTIMETRES_PER_INCH > WIDEST_PHONE;
    const std::uint32_t columns =
        isTablet ? categories.Unsigned("columns_tablet", 4) : categories.Unsigned("columns_smartphone", 2);
    if (columns == 0)
        throw std::invalid_argument("No columns for the pictures of " + categories.Path());
    return columns;
}

void FitHeight(DisplayObject& object, double height) {
    object.SetHeight(height);
    object.SetScaleX(object.scaleY());
}

double BottomOf(const DisplayObject& object) {
    return object.y() + object.height();
}

}   // namespace

SelectionScrollControllerScene::SelectionScrollControllerScene(std::uint32_t sceneId, const XmlElement& xml,
                                                               GameBase& game, GameInfo& gameInfo)
    : Scene(sceneId, xml, game, gameInfo),
      catalog_(xml.RequiredChild("categories")),
      isHorizontal_(!xml.Child("categories").Has("horizontal_scroller") ||
                    !xml.Child("categories").Text("horizontal_scroller").empty()),
      numCols_(CountColumns(xml.Child("categories"), stage().width())),
      cardBackground_(xml.RequiredChild("card").Text("bg")),
      categoriesAtlas_(xml.Child("categories").Text("spritesheet")),
      imagesAtlas_(xml.RequiredChild("images_spritesheet").Text("path"), true),   // thumbnails are made of its pixels
      saved_(gameInfo.assets().globalAssetsPath()) {
    const XmlElement banner = xml.RequiredChild("banner");
    banner_ = {banner.Text("name"), banner.Number("y") * gameInfo.scale(), banner.Number("height") * gameInfo.scale(),
               banner.Text("images_banner")};
    if (const PictureCategory* const daily = catalog_.DailyCategory())
        dailyAtlas_ = std::make_unique<AtlasLoader>(daily->dailyAtlas);
    if (const XmlElement coins = xml.Child("coins_counter"))
        coinsCounter_ = std::make_unique<CoinsCounterIcon>(coins, *this);
    if (const XmlElement costs = xml.Child("cost_manager")) {
        costManager_ = std::make_unique<ItemsCostManager>("quillamore_images", costs);
        costManager_->Parse();
    }

    appSettingObject().Set(SELECTED_CATEGORY, catalog_.categories().size() > 1 ? 1 : 0);
    AppOperatingSystems& systems = gameInfo.appOperatingSystem();
    if (!systems.curreOperatingSystem() && systems.android())
        systems.SetCurreOperatingSystem(&*systems.android());
    if (const OperatingSystemInfo* const running = gameInfo.appOperatingSystemInfo())
        version_ = running->version;
    firstTimeRunning_ = appSettingObject().Get(RUNNING_VERSION).AsText() != version_;
    if (firstTimeRunning_)
        catalog_.MarkChangedIn(version_);
}

SelectionScrollControllerScene::~SelectionScrollControllerScene() = default;

// ---- loading ----

void SelectionScrollControllerScene::Load(Callback onLoadComplete) {
    Scene::Load(callbacks_.Bind([this, onLoadComplete = std::move(onLoadComplete)]() mutable {
        AwaitSave(callbacks_.Bind([this, onLoadComplete = std::move(onLoadComplete)]() mutable {
            if (!library_)
                return StartLoading(std::move(onLoadComplete));
            if (!gameInfo().challengeId.empty())
                saved_.Read(PictureId::FromChallenge(gameInfo().challengeId));
            CallOnce(onLoadComplete);
        }));
    }));
}

/// The picture that the child comes back from may still be on its way to the disk.
void SelectionScrollControllerScene::AwaitSave(Callback onDone) {
    auto* const saver = gameInfo().globals().Get<SaveColoredImageProcess*>(SaveColoredImageProcess::SLOT);
    saver ? saver->WaitSaveCompletion(std::move(onDone)) : CallOnce(onDone);
}

void SelectionScrollControllerScene::StartLoading(Callback onLoadComplete) {
    Callback build = callbacks_.Bind(
        [this, onLoadComplete = std::move(onLoadComplete)]() mutable { PrepareCategories(std::move(onLoadComplete)); });
    Callback loadCategories = callbacks_.Bind([this, build = std::move(build)]() mutable {
        FindUserPictures();
        categoriesAtlas_.Load([build = std::move(build)](bool) { build(); });
    });
    imagesAtlas_.Load([this, loadCategories = std::move(loadCategories)](bool) mutable {
        if (dailyAtlas_)
            dailyAtlas_->Load([loadCategories = std::move(loadCategories)](bool) { loadCategories(); });
        else
            loadCategories();
    });
}

void SelectionScrollControllerScene::FindUserPictures() {
    saved_.ReadAll(catalog_);
    appSettingObject().Set(RUNNING_VERSION, version_);   // only now, or outdated paintings could stay for good
    appSettingObject().FlushOrReport();
}

// ---- entering ----

void SelectionScrollControllerScene::AddSceneObjects() {
    stage().AddChild(Create<Quad>(stage().width(), stage().height(), WHITE), 0);
    Scene::AddSceneObjects();
    if (justStarted_)
        appSettingObject().Set(SELECTED_TAB, LIBRARY);

    AddButtons();
    CreateArtWorkScroller();
    if (dailyScroller_)
        AddDailyControl(backButton_->height());
    PlaceLibrary();
    stage().AddChild(artworkScroller_);
    stage().AddChild(library_);
    if (coinsCounter_)
        PlaceBelowCoins();
    SelectStoredTab();
    if (std::exchange(justStarted_, false))
        OfferDailyGift();
}

void SelectionScrollControllerScene::AddButtons() {
    const GameInfo& context = gameInfo();
    const double height = (coinsCounter_ ? BUTTON_HEIGHT_BESIDE_COINS : BUTTON_HEIGHT) * context.scaleY();
    const double top = TOP * context.scaleY();
    const TextureAtlas& buttons = buttonsAtlas();

    backButton_ = Create<Image>(buttons.Find("back_2"));
    backButton_->SetName("back_2");
    FitHeight(*backButton_, height);
    backButton_->SetPosition({MARGIN * context.scaleX(), top});

    const auto makeTab = [&](const std::string& name) {
        const auto tab = Create<ToggleButton>(buttons.Find(name + "_off"), buttons.Find(name + "_on"));
        tab->SetName(name);
        FitHeight(*tab, height);
        tab->SetY(top);
        return tab;
    };
    libraryTab_ = makeTab("library");
    libraryTab_->SetX((stage().width() - libraryTab_->width()) / 2);
    artworkTab_ = makeTab("my_artwork");
    artworkTab_->SetX(stage().width() - MARGIN * context.scaleX() - artworkTab_->width());

    const Ref<DisplayObject> buttonsInOrder[] = {backButton_, libraryTab_, artworkTab_};
    for (const Ref<DisplayObject>& button : buttonsInOrder)
        stage().AddChild(button);
    backTap_.SetTrackedObject(backButton_);
    libraryTap_.SetTrackedObject(libraryTab_);
    artworkTap_.SetTrackedObject(artworkTab_);
}

/// A leaf of the calendar, with today's date.
void SelectionScrollControllerScene::AddDailyControl(double height) {
    const std::string day = "d_" + std::to_string(LocalDay(NowMs()).day);
    dailyTab_ = Create<ToggleButton>(dailyAtlas_->AtlasTextureFromName(day + "_off"),
                                     dailyAtlas_->AtlasTextureFromName(day + "_on"));
    dailyTab_->SetName(DAILY);
    FitHeight(*dailyTab_, height);

    const double gap = BETWEEN_TABS * gameInfo().scaleX();
    libraryTab_->SetX(backButton_->x() + backButton_->width() + gap);
    dailyTabPlace_ = Create<Container>();
    dailyTabPlace_->AddChild(dailyTab_);
    dailyTabPlace_->SetPosition({libraryTab_->x() + dailyTab_->width() + gap, artworkTab_->y()});
    stage().AddChild(dailyTabPlace_);
    dailyTap_.SetTrackedObject(dailyTab_);
    UpdateDailyCounterImage();
}

/// Right below the tabs, down to the end of the screen.
void SelectionScrollControllerScene::PlaceLibrary() {
    const double top = BottomOf(*libraryTab_);
    if (isHorizontal_) {
        catsScroller_->SetY(top);
        allImagesScroller_->SetY(BottomOf(*catsScroller_));
        allImagesScroller_->SetHeight(stage().height() - allImagesScroller_->y());
        for (const Category& category : categoriesList_)
            if (category.scroller)
                category.scroller->SetHeight(allImagesScroller_->height());
    } else if (const double hidden = top - gridBanner_->y(); hidden > 0) {
        gridBanner_->SetY(top);
        gridBanner_->SetHeight(std::max(gridBanner_->height() - hidden, 1.0));
    }
}

void SelectionScrollControllerScene::PlaceBelowCoins() {
    coinsCounter_->AddSceneObject();
    coinsCounter_->Refresh();   // another scene may have earned or spent some
    const auto place = [&](const Ref<DisplayObject>& tab, double share) {
        if (!tab)
            return;
        tab->AlignPivot(0.5, 0);
        tab->SetX(share * stage().width());
    };
    place(libraryTab_, 0.28);
    place(dailyTabPlace_, 0.5);
    place(artworkTab_, 0.72);
}

void SelectionScrollControllerScene::AddEventsListners() {
    Scene::AddEventsListners();
    for (ButtonClickTracker* const tap : {&backTap_, &libraryTap_, &artworkTap_, &dailyTap_})
        if (tap->TrackedObject())
            tap->StartTracking();
    StartTrackers();
}

// ---- tabs ----

void SelectionScrollControllerScene::SelectStoredTab() {
    const std::string tab = appSettingObject().Get(SELECTED_TAB).AsText();
    if (tab == ARTWORK)
        SelectArtwork(false);
    else if (tab == DAILY && dailyTab_)
        SelectDaily(false);
    else
        SelectLibrary(false);
}

void SelectionScrollControllerScene::SelectLibrary(bool isTapped) {
    if (libraryTab_->isSelected())
        return;
    ReportControl(LIBRARY, isTapped);
    LeaveTab();
    libraryTab_->SetSelected(true);
    ShowTab(LIBRARY);
    if (!selectedCategory_)
        selectedCategory_ = &StoredCategory();
    if (isHorizontal_) {
        allImagesScroller_->ScrollToPage(PageOf(*selectedCategory_), 0, 0, true);
        catsScroller_->ScrollTo({WidthToCat(PageOf(*selectedCategory_)), 0}, BAR_SCROLL_SECONDS);
        if (selectedCategory_->image)
            selectedCategory_->image->SetColor(BLACK);
    }
    if (selectedCategory_->scroller)
        LoadImagesScroller(*selectedCategory_->scroller);
}

void SelectionScrollControllerScene::SelectArtwork(bool isTapped) {
    if (artworkTab_->isSelected())
        return;
    ReportControl(ARTWORK, isTapped);
    LeaveTab();
    artworkTab_->SetSelected(true);
    ShowTab(ARTWORK);
    LoadImagesScroller(*artworkScroller_, false);
}

void SelectionScrollControllerScene::SelectDaily(bool isTapped) {
    if (!dailyTab_ || dailyTab_->isSelected())
        return;
    ReportControl(DAILY, isTapped);
    LeaveTab();
    dailyTab_->SetSelected(true);
    if (const Ref<ScrollContainer>& old = dailyScroller_->scroller())
        old->RemoveFromParent();
    const double top = dailyTabPlace_->y() + dailyTab_->height();
    const Ref<ScrollContainer> list =
        dailyScroller_->CreateScroller(stage().height() - top, isTapped ? Point() : leftPlace_);
    list->SetY(top);
    AddImagesBanner(*list);
    stage().AddChild(list);
    ShowTab(DAILY);
}

void SelectionScrollControllerScene::ReportControl(const char* control, bool isTapped) {
    if (isTapped)
        gameInfo().soundMngr().PlayClickSound();
    gameInfo().ReportEventWithProperties("top_control", Value::Record({{"control", control}}));
}

/// Only the tab on the screen has cards.
void SelectionScrollControllerScene::LeaveTab() {
    if (libraryTab_->isSelected())
        RemoveImagesScroller();
    if (artworkTab_->isSelected())
        artworkScroller_->Clear();
    if (dailyTab_ && dailyTab_->isSelected())
        dailyScroller_->RemoveScrollImages();
    for (const Ref<ToggleButton>& tab : {libraryTab_, artworkTab_, dailyTab_})
        if (tab)
            tab->SetSelected(false);
}

void SelectionScrollControllerScene::ShowTab(const char* tab) {
    const std::string_view shown = tab;
    library_->SetVisible(shown == LIBRARY);
    artworkScroller_->SetVisible(shown == ARTWORK);
    if (dailyScroller_ && dailyScroller_->scroller())
        dailyScroller_->scroller()->SetVisible(shown == DAILY);
    appSettingObject().Set(SELECTED_TAB, tab);
    UpdateDailyCounterImage();
}

void SelectionScrollControllerScene::UpdateDailyCounterImage() {
    constexpr double BADGE_SHARE = 0.35;   // of the tab's width
    if (!dailyTab_)
        return;
    if (DisplayObject* const old = dailyTabPlace_->ChildByName(NEW_BADGE))
        old->RemoveFromParent();
    if (!dailyScroller_->HasNew())
        return;
    const auto badge = Create<Image>(dailyAtlas_->AtlasTextureFromName(NEW_BADGE));
    badge->SetName(NEW_BADGE);
    badge->SetTouchable(false);
    badge->SetWidth(BADGE_SHARE * dailyTab_->width());
    badge->SetScaleY(badge->scaleX());
    badge->AlignPivot(0.5, 0.5);
    badge->SetPosition({dailyTab_->width() - badge->width(), badge->height() / 2});
    dailyTabPlace_->AddChild(badge);
}

// ---- a present each day ----

void SelectionScrollControllerScene::OfferDailyGift() {
    Create<DailyGift>(buttonsAtlas())
        ->GiveGift([this](const std::string& first, std::uint32_t firstCount, const std::string& second,
                          std::uint32_t secondCount) {
            GiftHandler(first, firstCount);
            GiftHandler(second, secondCount);
        });
}

/// More charges for a tool of the board; whoever has never used it begins with the usual ones.
void SelectionScrollControllerScene::GiftHandler(const std::string& name, std::uint32_t count) {
    const struct {
        const char* kind;
        const char* charges;
        std::uint32_t initial;
    } TOOLS[] = {{"focus", "FocusButton", 1}, {"magic", "magicWandColor", 3}, {"snail", "SnailColor", 1}};
    KeyValueStore& settings = gameInfo().setting().appSettingObject();
    for (const auto& tool : TOOLS)
        if (name.find(tool.kind) != std::string::npos) {
            const Value& charges = CheckStored(settings, tool.charges, IsCount);
            settings.Set(tool.charges, (charges.isNone() ? tool.initial : charges.AsUnsigned()) + count);
        }
}

// ---- leaving ----

bool SelectionScrollControllerScene::BackButtonClicked() {
    gameInfo().soundMngr().PlayClickSound();
    gameInfo().ReportEventWithProperties("top_control", Value::Record({{"control", "back"}}));
    StopFilling();
    if (library_->visible() && isCategoryOpen()) {
        selectedCategory_->scroller->SetVisible(false);
        catsScroller_->SetVisible(true);
        Application::instance().SwallowSecondTap();
        return false;
    }
    game().LoadPreviousScene();
    return Scene::BackButtonClicked();
}

void SelectionScrollControllerScene::RemoveEventsListners() {
    Scene::RemoveEventsListners();
    for (ButtonClickTracker* const tap : {&backTap_, &libraryTap_, &artworkTap_, &dailyTap_})
        tap->StopTracking(true);
    StopFilling();   // a new card would take taps
    StopTrackers();
}

void SelectionScrollControllerScene::RemoveSceneObjects() {
    if (dailyTab_ && dailyTab_->isSelected())
        leftPlace_ = dailyScroller_->scroller()->scrollPosition();
    Scene::RemoveSceneObjects();
    if (selectedCategory_)
        Deselect();
    if (dailyScroller_)
        dailyScroller_->RemoveScrollImages();
    artworkScroller_ = nullptr;
    backButton_ = nullptr;
    libraryTab_ = artworkTab_ = dailyTab_ = nullptr;
    dailyTabPlace_ = nullptr;
}

TextureAtlas& SelectionScrollControllerScene::buttonsAtlas() const {
    if (TextureAtlas* const atlas = Atlas("buttons"))
        return *atlas;
    throw std::runtime_error("The chooser has no buttons");
}

}   // namespace QuillamoreApp
