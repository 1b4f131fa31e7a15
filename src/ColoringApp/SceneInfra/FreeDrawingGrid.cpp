/*
 * Keeps an ordered list of the child's drawings in the app settings and turns it into a grid of
 * cards that open or delete them. Load waits for a running save, checks the list against the icon
 * files on disk, gives a freshly drawn page its own number and starts loading the icons. InitGrid
 * builds the cards from those icons, so it has to come after the load is complete. Position 0 is
 * the new page in pages_ and cards_, while iconAssets_ begins with the first saved page.
 */
#include "ColoringApp/SceneInfra/FreeDrawingGrid.h"

#include "Brastel/Assets/Assets.h"
#include "Brastel/Assets/SoundMngr.h"
#include "Brastel/Config/AppSetting.h"
#include "Brastel/SectionSelectionInfra/Infra/SectionsGridInfo.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "ColoringApp/SceneInfra/GeneralUtils.h"
#include "ColoringApp/SceneInfra/ImageSaveProcess.h"

#include <algorithm>

namespace ColoringApp {
namespace {

constexpr std::string_view PAGES_KEY = "freeDrawingImagesIndexes";
constexpr std::uint32_t NEW_PAGE = FreeDrawingGrid::MAX_PICTURES;
constexpr double WINDOW_SHARE = 0.865;   // of a card's width, that its picture fills
constexpr double TRASH_SCALE = 0.8;
constexpr double TRASH_MARGIN = 0.05;   // of the card, from its corner
constexpr double VEIL_ALPHA = 0.2;

// The icon alone decides whether a page exists, which is why it is the last file to be moved and
// the first to be deleted.
bool HasIcon(std::uint32_t page) {
    return GeneralUtils::HasFile(SavedPictureFiles(page, true).icon);
}

bool Contains(const std::vector<std::uint32_t>& pages, std::uint32_t page) {
    return std::ranges::find(pages, page) != pages.end();
}

}   // namespace

FreeDrawingGrid::FreeDrawingGrid(const SectionsGridInfo& gridInfo, GameBase& game)
    : gridInfo_(gridInfo),
      game_(game),
      animatedStickers_(game.gameInfo(), ColoringGlobalVariables::ANIMATED_STICKERS_STORE),
      regularStickers_(game.gameInfo(), ColoringGlobalVariables::REGULAR_STICKERS_STORE) {
    const Stage& stage = game.gameInfo().gameStage();
    veil_ = Create<Quad>(stage.width(), stage.height(), WHITE);
    veil_->SetAlpha(VEIL_ALPHA);
    veilTap_.StartTracking(veil_).AnswerBack();
}

// ---- which pages there are ----

/// A page that is being saved right now must not be moved.
void FreeDrawingGrid::Load(Callback onLoadComplete) {
    // Bound to callbacks_, which Unload releases, because a save may end after the scene has been
    // left.
    Callback readPages = callbacks_.Bind([this, onLoadComplete = std::move(onLoadComplete)]() mutable {
        LoadImageIndexes();
        LoadImages(std::move(onLoadComplete));
    });
    auto* const saver =
        game_.gameInfo().globals().Get<ImageSaveProcess*>(ColoringGlobalVariables::COLORING_IMAGE_SAVE_PROCESS);
    saver ? saver->WaitSaveCompletion(std::move(readPages)) : readPages();
}

// Unlisted pages must be back in the list before HandleFirstImageIndex looks for a free number, or
// it could choose one whose files are in use.
void FreeDrawingGrid::LoadImageIndexes() {
    pages_ = {NEW_PAGE};
    const Value::Items& stored = game_.gameInfo().setting().appSettingObject().Get(PAGES_KEY).items();
    for (std::size_t position = 1; position < stored.size(); ++position)
        pages_.push_back(stored[position].isNumber() ? std::uint32_t(stored[position].AsInteger()) : NONE);
    AddUnlistedPages();
    HandleFirstImageIndex();
    SaveImageIndexes();
}

/// All pages when there is no list yet, or one whose move to its number was cut short.
void FreeDrawingGrid::AddUnlistedPages() {
    Pages unlisted;
    for (std::uint32_t page = 0; page < MAX_PICTURES; ++page)
        if (!Contains(pages_, page) && HasIcon(page))
            unlisted.push_back(page);
    // They go in front of the listed pages: {11, 5} with icons for 0 and 2 on disk becomes {11, 0,
    // 2, 5}.
    pages_.insert(pages_.begin() + 1, unlisted.begin(), unlisted.end());
}

/// The page has moved when its icon has. Until then it is whole in its old place, and after a kill all is done again.
void FreeDrawingGrid::HandleFirstImageIndex() {
    if (HasIcon(NEW_PAGE)) {
        const std::uint32_t page = GetFreeImageIndex();
        // Stickers are copied, not moved, so that they are still there if the move has to be
        // repeated. A page that was moved but not yet listed is found by AddUnlistedPages. With
        // {11, 2, 0} the free number is 1, and the list becomes {11, 1, 2, 0}.
        animatedStickers_.copyStickers(NEW_PAGE, page, true);
        regularStickers_.copyStickers(NEW_PAGE, page, true);
        GeneralUtils::RenameImageFiles(NEW_PAGE, page, true);
        pages_.insert(pages_.begin() + 1, page);
    }
    // Also done when there was no drawing, so that leftover stickers do not turn up on the next
    // new page.
    RemoveStickers(NEW_PAGE);
}

// Gives the lowest unused number or, when all eleven are listed, that of the last entry, since new
// pages are inserted at the front.
std::uint32_t FreeDrawingGrid::GetFreeImageIndex() {
    for (std::uint32_t page = 0; page < MAX_PICTURES; ++page)
        if (!Contains(pages_, page))
            return page;
    const std::uint32_t oldest = pages_.back();
    GeneralUtils::DeleteColoringImage(oldest, true);
    pages_.pop_back();
    SaveImageIndexes();   // or a kill would leave the newest page in the place of the one that goes next
    return oldest;
}

// Keeps an entry only if it is below 11, stands in the list for the first time and has an icon.
// iconAssets_ grows along with the kept entries, so iconAssets_[i] belongs to pages_[i + 1].
// Without an icon for 7, {11, 4, 4, 7} ends as {11, 4}.
void FreeDrawingGrid::LoadImages(Callback onLoadComplete) {
    Assets& assets = game_.gameInfo().assets();
    iconAssets_.clear();
    std::vector<AssetLoadInfo> files;
    for (std::size_t position = 1; position < pages_.size();) {
        const std::uint32_t page = pages_[position];
        const bool isRepeated = std::find(pages_.begin(), pages_.begin() + position, page) != pages_.begin() + position;
        const std::uint32_t icon = page < MAX_PICTURES && !isRepeated ? GeneralUtils::IconAsset(page, true) : NONE;
        if (icon == NONE) {
            // The next entry slides into this position, so it is not advanced.
            RemoveImageIndex(position);
            continue;
        }
        iconAssets_.push_back(icon);
        files.emplace_back(assets.Asset(icon), assets.globalAssetsPath());
        ++position;
    }
    SaveImageIndexes();
    loader_ = Create<AssetsLoader>(files, callbacks_.Bind(std::move(onLoadComplete)));
}

void FreeDrawingGrid::RemoveImageIndex(std::size_t position) {
    const std::uint32_t page = pages_[position];
    pages_.erase(pages_.begin() + std::ptrdiff_t(position));
    // A repeated entry may still stand elsewhere in the list, and then its stickers are needed.
    if (!Contains(pages_, page))
        RemoveStickers(page);
    SaveImageIndexes();
}

void FreeDrawingGrid::RemoveStickers(std::uint32_t page) {
    animatedStickers_.removeStickers(page, true);
    regularStickers_.removeStickers(page, true);
}

void FreeDrawingGrid::SaveImageIndexes() {
    Value list = Value::List();
    for (const std::uint32_t page : pages_)
        list.items().emplace_back(page);
    KeyValueStore& settings = game_.gameInfo().setting().appSettingObject();
    if (settings.Get(PAGES_KEY) == list)
        return;
    settings.Set(PAGES_KEY, std::move(list));
    settings.FlushOrReport();
}

// ---- their cards ----

void FreeDrawingGrid::InitGrid(TextureAtlas* atlas, std::uint32_t clickSoundIndex) {
    clickSoundIndex_ = clickSoundIndex;
    atlas_ = Weak<TextureAtlas>();
    if (atlas)
        atlas_ = *atlas;
    popup_ = std::make_unique<DeleteImagePopup>(
        atlas, [this] { ImageRemovalConfirmed(); }, [this] { CancelImageRemoval(); });
    cardTaps_.clear();
    cards_ = std::make_shared<CardsGrid::Cards>();

    // The cards must keep the order of pages_, because a tap or a deletion uses a card's position
    // as an index into that list.
    AddNewImageIcon();
    for (const std::uint32_t icon : iconAssets_) {
        const Ref<Container> card = MakePageCard(GeneralUtils::MakeIcon(game_.gameInfo().assets().Asset(icon)));
        cards_->push_back(card);
        cardTaps_.push_back(
            std::make_unique<LongTouchAndClickTracker>([this](DisplayObject& tapped) { ImageClicked(tapped); },
                                                       [this](DisplayObject& touched) { ImageLongTouched(touched); }));
        cardTaps_.back()->StartTracking(card);
    }
    grid_ = gridInfo_.InstantiateGrid(cards_, nullptr);
    grid_->SetVisible(false);
    game_.gameInfo().gameStage().AddChild(grid_);

    trash_ = Create<Image>(atlas ? atlas->Find("delete_image") : nullptr);
    trash_->SetScale(game_.gameInfo().scale() * TRASH_SCALE);
    trashTap_.StartTracking(trash_);
}

/// A picture that could not be read leaves the window empty; the page can be opened and deleted all the same.
Ref<Container> FreeDrawingGrid::MakePageCard(const Ref<Image>& icon) {
    const auto card = Create<Container>();
    const auto frame = Create<Image>(atlas_ ? atlas_->Find("puzzle_btn") : nullptr);
    if (icon) {
        // The icon becomes a centred square, and the frame is added after it to lie on top. A
        // frame of 200 by 200 gives a side of 173 and an offset of 13.5.
        const double side = frame->width() * WINDOW_SHARE;
        icon->SetWidth(side);
        icon->SetHeight(side);
        icon->SetPosition({(frame->width() - side) / 2, (frame->height() - side) / 2});
        card->AddChild(icon);
    }
    card->AddChild(frame);
    return card;
}

void FreeDrawingGrid::AddNewImageIcon() {
    const auto card = Create<Container>();
    card->SetName("new_page");
    card->AddImage(atlas_ ? atlas_->Find("free_drawing_btn") : nullptr, {0, 0});
    cards_->insert(cards_->begin(), card);
    cardTaps_.push_back(std::make_unique<ButtonClickTracker>([this](DisplayObject& tapped) { ImageClicked(tapped); }));
    cardTaps_.back()->StartTracking(card);
}

// Compares addresses; a card that is not in the grid gives the size of cards_.
std::size_t FreeDrawingGrid::PositionOf(const DisplayObject& card) const {
    return std::size_t(std::ranges::find(*cards_, &card, &Ref<DisplayObject>::get) - cards_->begin());
}

void FreeDrawingGrid::ImageClicked(DisplayObject& card) {
    if (game_.isSwitchPending())
        return;   // the page that was chosen first opens
    // Challenges are counted from 1: page 0 becomes "1" and the new page "12".
    game_.gameInfo().challengeId = std::to_string(pages_.at(PositionOf(card)) + 1);
    ColoringGlobalVariables::SetFreeDrawingMode(game_.gameInfo().globals(), true);
    game_.LoadNextScene();
    game_.gameInfo().soundMngr().PlaySound(clickSoundIndex_);
}

// ---- throwing a page away: a long touch, the bin, and a question ----

void FreeDrawingGrid::ImageLongTouched(DisplayObject& card) {
    if (game_.isSwitchPending())
        return;
    positionToDelete_ = PositionOf(card);
    // Stage coordinates, because the bin becomes a child of the stage. A card at x = 100 that is
    // 200 wide puts it at x = 110.
    const Rectangle bounds = card.StageBounds();
    trash_->SetPosition({bounds.x + bounds.width * TRASH_MARGIN, bounds.y + bounds.height * TRASH_MARGIN});
    // The veil goes first so that the bin lies above it and can be tapped, while a tap elsewhere
    // reaches the veil and cancels.
    game_.gameInfo().gameStage().AddChild(veil_);
    game_.gameInfo().gameStage().AddChild(trash_);
}

void FreeDrawingGrid::ConfirmItemRemoval() {
    popup_->Show();
}

void FreeDrawingGrid::CancelImageRemoval() {
    trash_->RemoveFromParent();
    veil_->RemoveFromParent();
}

void FreeDrawingGrid::ImageRemovalConfirmed() {
    CancelImageRemoval();
    // Position 0 is the new page, and also the value left after a deletion, so a second answer
    // deletes nothing.
    if (positionToDelete_ == 0 || positionToDelete_ >= pages_.size())
        return;
    const std::uint32_t page = pages_[positionToDelete_];
    grid_->RemoveItem(std::uint32_t(positionToDelete_));
    // The last grid page may have lost its only card: index 2 with 2 pages left is brought back to
    // 1.
    if (grid_->GetCurrentPage() >= grid_->numPages) {
        grid_->SetCurrentPage(grid_->numPages - 1);
        grid_->AlignCurrentPage();
    }
    if (grid_->onCurrentPageIndexChange)
        grid_->onCurrentPageIndexChange(grid_->GetCurrentPage());   // there may be fewer pages now
    // Files go before the list entry. If the app dies in between, the next LoadImages finds no
    // icon and drops the entry; the other way round, AddUnlistedPages would bring the page back.
    GeneralUtils::DeleteColoringImage(page, true);
    iconAssets_.erase(iconAssets_.begin() + std::ptrdiff_t(positionToDelete_) - 1);
    RemoveImageIndex(std::exchange(positionToDelete_, 0));
}

// ---- leaving ----

void FreeDrawingGrid::Unload() {
    // Released first, so that a late save or load does not call into a grid that is being taken
    // apart. The veil and its tracker stay, as only the constructor makes them.
    callbacks_.Release();
    if (loader_)
        loader_->Close();
    loader_ = nullptr;
    cardTaps_.clear();
    popup_.reset();
    trashTap_.StopTracking();
    trash_ = nullptr;
    if (grid_)
        grid_->Dispose();
    grid_ = nullptr;
    cards_ = nullptr;
    for (const std::uint32_t icon : iconAssets_)
        game_.gameInfo().assets().Asset(icon).Unload();
    iconAssets_.clear();
}

}   // namespace ColoringApp
