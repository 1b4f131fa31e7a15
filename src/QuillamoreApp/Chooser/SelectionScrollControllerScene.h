#pragma once

#include "Brastel/Controls/ItemsCostManager.h"
#include "Brastel/IconsControls/CoinsCounterIcon.h"
#include "Brastel/IconsControls/ToggleButton.h"
#include "Brastel/SceneInfra/Loading/FrameWorker.h"
#include "Brastel/SceneInterface/Scene.h"
#include "QuillamoreApp/Chooser/GreyThumbnails.h"
#include "QuillamoreApp/Chooser/PictureList.h"
#include "QuillamoreApp/Daily/DailyImageScroller.h"
#include "QuillamoreApp/Pictures/PictureCatalog.h"
#include "QuillamoreApp/Pictures/SavedPictures.h"

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

namespace QuillamoreApp {

/// Where the child chooses a picture to colour by number: from the library, from what it has painted already, or the
/// picture of the day.
///
/// The library has a bar of categories above pages that a finger turns, or, with `horizontal_scroller=""`, a grid of
/// categories that open one at a time. The lists are built once and stay; only the one on the screen has cards.
class SelectionScrollControllerScene : public Scene, private DailyImageScroller::Host {
public:
    /// Throws for a fault in <categories>, <banner>, <card> or <images_spritesheet>.
    SelectionScrollControllerScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo);
    ~SelectionScrollControllerScene() override;

    void Load(Callback onLoadComplete) override;
    void AddSceneObjects() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override;
    void RemoveSceneObjects() override;
    bool BackButtonClicked() override;

protected:
    std::string CurrentSceneName() const override { return "SelectionScrollControllerScene"; }

private:
    static constexpr double CARD_GAP = 15;   // design units
    static constexpr const char* SELECTED_CATEGORY = "selectedCategory";

    /// A category as the library shows it.
    struct Category {
        const PictureCategory* pictures;
        Ref<Image> image;            // to choose it by; none for the daily pictures on a bar
        Ref<PictureList> scroller;   // none for the daily pictures
        std::unique_ptr<ButtonClickTracker> tap;
    };
    struct Banner {
        std::string name;
        double y;
        double height;
        std::string imagesBanner;
    };

    // ---- loading ----
    void AwaitSave(Callback onDone);
    void StartLoading(Callback onLoadComplete);
    void FindUserPictures();

    // ---- categories ----
    void PrepareCategories(Callback onLoadComplete);
    void AddCategoryChooser();
    void BuildCategory(const PictureCategory& pictures);
    void AddToBar(const Ref<Image>& icon);
    void AddToGrid(const Ref<Image>& icon);
    void CreateDailyScroller(const PictureCategory& pictures);
    void FinalizeCategories();
    void AddAllImagesScroller();
    void ScrollImageClickHandler(Category& category);
    void AllImageScrollerScrollComplete();
    void Select(Category& category);
    void Deselect();
    bool isCategoryOpen() const { return !isHorizontal_ && !catsScroller_->visible(); }
    double WidthToCat(int page) const;
    int PageOf(const Category& category) const;
    Category& CategoryOfPage(int page);
    Category& StoredCategory();

    // ---- lists and cards ----
    Ref<PictureList> CreateInternalScroller(std::vector<PictureId> pictures, const std::string& name);
    void AddImagesBanner(ScrollContainer& list);
    void LoadImagesScroller(PictureList& list, bool lockIsSupported = true);
    void RemoveImagesScroller();   // the one that is shown now
    void StopFilling();            // of all lists
    void CreateArtWorkScroller();
    void FinishCard(PictureCard& card, bool lockIsSupported);
    void ImageClickHandler(PictureCard& card);
    bool isHidden(const PictureId& picture) const;
    bool isUnlocked(const PictureId& picture) const;
    void Unlock(const PictureId& picture);
    void noVideosHandler(Callback tryAgain);
    void StartTrackers();
    void StopTrackers();

    // ---- what the daily pictures ask ----
    Ref<Image> GetImage(const PictureId& picture) override;
    bool isPainted(const PictureId& picture) const override { return saved_.Has(picture); }
    void ShowPainting(PictureCard& card) override;
    Ref<Texture> LockTexture() const override;
    void Choose(const PictureId& picture, const std::string& event, bool isHidden) override;
    void OfferVideo(PictureCard& card, bool isHidden, Callback onReward, Callback tryAgain) override;
    void OpenChosen() override;

    // ---- tabs ----
    void AddButtons();
    void AddDailyControl(double height);
    void PlaceLibrary();
    void PlaceBelowCoins();
    void UpdateDailyCounterImage();
    void SelectLibrary(bool isTapped);
    void SelectArtwork(bool isTapped);
    void SelectDaily(bool isTapped);
    void SelectStoredTab();
    void LeaveTab();
    void ShowTab(const char* tab);
    void ReportControl(const char* control, bool isTapped);
    void OfferDailyGift();
    void GiftHandler(const std::string& name, std::uint32_t count);

    TextureAtlas& buttonsAtlas() const;
    KeyValueStore& appSettingObject() const { return gameInfo().setting().appSettingObject(); }

    PictureCatalog catalog_;
    bool isHorizontal_;
    std::uint32_t numCols_;
    Banner banner_;
    std::string cardBackground_;
    AtlasLoader categoriesAtlas_;
    AtlasLoader imagesAtlas_;
    std::unique_ptr<AtlasLoader> dailyAtlas_;
    std::unique_ptr<CoinsCounterIcon> coinsCounter_;
    std::unique_ptr<ItemsCostManager> costManager_;
    std::string version_;   // of the app
    bool firstTimeRunning_;
    bool justStarted_ = true;

    // ---- built on the first visit, and kept ----
    SavedPictures saved_;
    GreyThumbnails thumbnails_;
    std::vector<Category> categoriesList_;
    Ref<Container> library_;
    Ref<ScrollContainer> catsScroller_;        // the bar, or the grid
    Ref<ScrollContainer> allImagesScroller_;   // the pages below the bar
    Ref<Image> gridBanner_;
    double narrowestIcon_ = 0;
    std::unique_ptr<DailyImageScroller> dailyScroller_;
    Category* selectedCategory_ = nullptr;   // null: the scene was left since
    FrameWorker buildingWorker_{stage()};
    Listener<> pageTurns_{[this](Event&) { AllImageScrollerScrollComplete(); }};

    Point leftPlace_;   // how far the child had scrolled the daily pictures when it left

    // ---- new at each visit ----
    Ref<PictureList> artworkScroller_;
    Ref<Image> backButton_;
    Ref<ToggleButton> libraryTab_;
    Ref<ToggleButton> artworkTab_;
    Ref<ToggleButton> dailyTab_;
    Ref<Container> dailyTabPlace_;   // with its badge
    ButtonClickTracker backTap_{[this] { BackButtonClicked(); }};
    ButtonClickTracker libraryTap_{[this] { SelectLibrary(true); }};
    ButtonClickTracker artworkTap_{[this] { SelectArtwork(true); }};
    ButtonClickTracker dailyTap_{[this] { SelectDaily(true); }};
};

}   // namespace QuillamoreApp
