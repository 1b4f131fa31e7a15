/*
 * Runs a scene of cards spread over pages, from building the grid to opening the next scene with
 * the chosen id. SectionsInfo holds the cards for the life of the scene, while the grid is made in
 * BuildGrid and dropped in Unload. Between the two, the open page survives in
 * lastSectionsGridPage_, which RemoveSceneObjects saves. Swipes and arrows both act on the grid,
 * whose page callback updates the arrows; a tap comes in through SectionClicked, which separates
 * cards for other apps from those that lead on.
 */
#include "Brastel/SectionSelectionInfra/Scenes/SectionSelectionScene.h"

#include "Brastel/Assets/SoundMngr.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/IconsControls/GenericControls.h"
#include "Brastel/SceneInfra/Pages/PagesDots.h"
#include "Brastel/SceneInfra/Pages/PagesOnOffDots.h"
#include "Brastel/Wrappers/RateWrapper.h"

#include <stdexcept>

namespace Brastel {

SectionSelectionScene::SectionSelectionScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game,
                                             GameInfo& gameInfo)
    : AdScene(sceneId, xml, game, gameInfo),
      sectionsInfo_(xml, gameInfo, [this](DisplayObject& card) { SectionClicked(card); }) {
    const XmlElement clickSound = xml.Child("click_sound");
    if (!clickSound)
        throw std::invalid_argument("Missing click sound! " + xml.Path());
    CLICK_SOUND_INDEX = gameInfo.soundMngr().AddXmlSound(clickSound, sceneId);
    const XmlElement grid = xml.Child("grid");
    if (!grid)
        throw std::invalid_argument("Missing Sections Grid Info " + xml.Path());
    sectionsGridInfo_ = std::make_unique<SectionsGridInfo>(grid, gameInfo, isAdBannerEnabled_);
    if (sectionsGridInfo_->bgAssetIndex() != NONE)
        backgroundPlace_ = AddSceneAsset({sectionsGridInfo_->bgAssetIndex()}, false);
    // Arrows are optional: a name without a control, or with one of another kind, makes the cast
    // give null and is passed over.
    for (const auto& [name, pages] : {std::pair(PREVIOUS_PAGE, -1), std::pair(NEXT_PAGE, 1)})
        if (auto* const arrow = dynamic_cast<GenericIconControl*>(GetControl(name)))
            arrow->SetClickHandler([this, pages] { TurnPage(pages); });
}

SectionSelectionScene::~SectionSelectionScene() = default;

// ---- entering ----

void SectionSelectionScene::AddSceneObjects() {
    AdScene::AddSceneObjects();
    BuildGrid();
    ReorderAssets();
    AddIconControls();   // once more: the grid takes swipes on the whole screen, but not the taps of what lies above it
    if (currentLoad() > 1 && !interstitialWasShown())
        RateWrapper::instance().Show(true);
}

// The order matters. Subclasses decorate the new cards before the grid receives them, and the grid
// must be in sectionsGrid_ before the callback, UpdateCurrentPage and MakePagesDots can use it.
void SectionSelectionScene::BuildGrid() {
    const std::shared_ptr<CardsGrid::Cards> cards = sectionsInfo_.InitSectionsSprites(*this);
    UpdateSectionsSprites();
    const Ref<Image> background = backgroundPlace_ == NONE ? nullptr : image(backgroundPlace_);

    sectionsGrid_ = sectionsGridInfo_->InstantiateGrid(cards, background);
    if (isBannerAvailable() || sectionsGridInfo_->isFullTouchScreenDisabled())
        sectionsGrid_->DisableFullScreenTouchTracking();
    // The arrows are brought up to date first, then a subclass hears of the page through its own
    // callback of the same name.
    sectionsGrid_->onCurrentPageIndexChange = [this](std::uint32_t page) {
        UpdateArrows();
        if (onCurrentPageIndexChange)
            onCurrentPageIndexChange(page);
    };
    // The grid exists by now, so an override that calls currentPageIndex() gets the new grid's
    // page, not the one saved on leaving.
    const std::uint32_t page = UpdateCurrentPage();
    sectionsGrid_->SetCurrentPage(page != NONE ? page : lastSectionsGridPage_);
    sectionsGrid_->pagesDots = pagesDots_ = MakePagesDots();
    // Added to the stage ahead of the grid, so that it lies beneath the cards.
    if (background) {
        background->SetVisible(false);   // until the grid has placed it
        stage().AddChild(background);
    }
    stage().AddChild(sectionsGrid_);
}

Ref<PageDotsInterface> SectionSelectionScene::MakePagesDots() {
    const XmlElement dots = xml().Child("page_dots");
    if (!dots)
        return nullptr;
    // A picture name for the lit dot selects the row of single dots, which needs the number of
    // pages from the grid; otherwise the element describes ready-made pictures.
    if (!dots.Has("on_name"))
        return Create<PagesDots>(dots, *this);
    AssetDimensions row;
    row.InitFromXml(dots, gameInfo().scaleX(), gameInfo().scaleY(), stage());
    return Create<PagesOnOffDots>(dots.Text("spritesheet_id"), dots.Text("on_name"), dots.Text("off_name"), row,
                                  sectionsGrid_->numPages, *this);
}

void SectionSelectionScene::AddIconControls() {
    AdScene::AddIconControls();
    UpdateArrows();
}

void SectionSelectionScene::AddEventsListners() {
    AdScene::AddEventsListners();
    sectionsInfo_.StartSectionsTracking();
    if (sectionsGrid_)
        sectionsGrid_->AddEventsListener();
}

// ---- pages ----

std::uint32_t SectionSelectionScene::currentPageIndex() const {
    // Without a grid, before the first build or after Unload, the saved page answers.
    return sectionsGrid_ ? sectionsGrid_->GetCurrentPage() : lastSectionsGridPage_;
}

void SectionSelectionScene::TurnPage(int pages) {
    CardsGrid* const grid = GridInFront();
    if (!grid)
        return;
    // Signed and wider than the page index, so that one page back from page 0 gives -1 and is
    // refused below instead of wrapping round to a huge number.
    const std::int64_t page = std::int64_t(grid->GetCurrentPage()) + pages;
    if (page < 0 || page >= grid->numPages)
        return;
    stage().CancelTouches();   // or a card that is out of sight would open when the finger on it lifts
    grid->SetCurrentPage(std::uint32_t(page));
    grid->AlignCurrentPage();
}

// Without a grid in front both arrows are hidden. With 3 pages, page 0 shows just the next arrow,
// page 1 both, and page 2 just the previous one.
void SectionSelectionScene::UpdateArrows() {
    const CardsGrid* const grid = GridInFront();
    const auto show = [this](const char* name, bool isShown) {
        const IconBaseControl* const arrow = GetControl(name);
        if (const Ref<DisplayObject> icon = arrow ? arrow->icon() : nullptr)
            icon->SetVisible(isShown);
    };
    show(PREVIOUS_PAGE, grid && grid->GetCurrentPage() > 0);
    show(NEXT_PAGE, grid && grid->GetCurrentPage() + 1 < grid->numPages);
}

void SectionSelectionScene::ShowPagesDots(bool isShown) {
    if (!pagesDots_)
        return;
    if (isShown)
        pagesDots_->AddImage(currentPageIndex());
    else
        pagesDots_->Dispose();
}

// ---- a tap ----

void SectionSelectionScene::PlayClickSound() {
    gameInfo().soundMngr().PlaySound(CLICK_SOUND_INDEX);
}

// The card's name is its section id, which is how a tap finds its way back to the SectionInfo. A
// name that no section has is ignored.
void SectionSelectionScene::SectionClicked(DisplayObject& card) {
    SectionInfo* const section = sectionsInfo_.Section(card.name());
    if (!section)
        return;
    // Leaves before the report, the sound and OpenSection, so an override of VarnokAdClicked has
    // to do whatever of that it wants.
    if (section->isVarnokAd())
        return VarnokAdClicked(*section);
    ReportSection(section->id());
    PlayClickSound();
    OpenSection(section->id());
}

void SectionSelectionScene::ReportSection(const std::string& id) {
    gameInfo().ReportEventWithParam(sectionsInfo_.sectionsName(), id);
}

// The choice is stored before LoadNextScene, so that it is in place when the switch begins.
// Listening stops first to keep out a second tap, and starts again if no switch is pending, or the
// scene would stay deaf.
void SectionSelectionScene::OpenSection(const std::string& id) {
    gameInfo().gameState = GameInfo::RANDOM_GAME;
    gameInfo().challengeId = id;
    gameInfo().lastUnlockedChallengeId.clear();
    RemoveEventsListners();
    game().LoadNextScene();
    if (!game().isSwitchPending())
        AddEventsListners();
}

// ---- leaving ----

void SectionSelectionScene::RemoveEventsListners() {
    AdScene::RemoveEventsListners();
    sectionsInfo_.StopSectionsTracking();
    if (sectionsGrid_)
        sectionsGrid_->RemoveEventsListener();
}

void SectionSelectionScene::RemoveSceneObjects() {
    // Saved while the grid is still there; after Unload this would just return the old value.
    lastSectionsGridPage_ = currentPageIndex();
    AdScene::RemoveSceneObjects();
    if (sectionsGrid_)
        sectionsGrid_->RemoveFromParent();
}

// The grid goes whether the unload is partial or not, and BuildGrid makes a new one. The
// SectionInfo objects stay; only their pictures are disposed of, and InitSectionsSprites builds
// them again.
void SectionSelectionScene::Unload(bool partial) {
    AdScene::Unload(partial);
    sectionsGrid_ = nullptr;
    if (pagesDots_)
        pagesDots_->Dispose();
    sectionsInfo_.Dispose();
}

}   // namespace Brastel
