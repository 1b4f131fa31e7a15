/*
 * Builds the categories of the chooser and switches between them. PrepareCategories sets up the
 * chooser, a worker then adds one Category in each step, and FinalizeCategories gathers the
 * scrollers in library_. In the horizontal layout a bar of icons stands above one scroller with a
 * page for each list; otherwise a grid of tiles gives way to the chosen list. Taps and page turns
 * both go through Select, which moves selectedCategory_, stores its index and fills its list. The
 * daily category has no list here and goes its own way through dailyScroller_.
 */
#include "Brastel/Utils/Utils.h"
#include "Platform/Display/Quad.h"
#include "QuillamoreApp/Chooser/SelectionScrollControllerScene.h"
#include "QuillamoreApp/Overlays/Overlay.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace QuillamoreApp {
namespace {

constexpr int TILES_IN_A_ROW = 2;
constexpr double TURN_SECONDS = 0.5;   // of the bar, to another category

}   // namespace

// ---- building, one category in each step ----

void SelectionScrollControllerScene::PrepareCategories(Callback onLoadComplete) {
    if (TextureAtlas* const images = imagesAtlas_.Atlas())
        catalog_.AddPicturesByPrefix(images->Names());
    thumbnails_.SetAtlas(gameInfo().assets().Asset(imagesAtlas_.ImageAssetId()).bitmap());

    AddCategoryChooser();
    narrowestIcon_ = std::numeric_limits<std::int32_t>::max();
    // BuildCategory gives the address of each new element to its tap tracker, and
    // selectedCategory_ points into the vector as well. Growing beyond this capacity would move
    // the elements and leave those addresses dangling.
    categoriesList_.reserve(catalog_.categories().size());   // they are referred to
    buildingWorker_.Start("categories", 1, [this, onLoadComplete = std::move(onLoadComplete)]() mutable {
        // The size of the list is also the progress: with 3 categories, three steps build the
        // indexes 0, 1 and 2, and the fourth finds nothing left and finishes.
        if (categoriesList_.size() < catalog_.categories().size())
            return BuildCategory(catalog_.categories()[categoriesList_.size()]);
        buildingWorker_.WorkDone();
        FinalizeCategories();
        CallOnce(onLoadComplete);
    });
}

void SelectionScrollControllerScene::AddCategoryChooser() {
    const double width = stage().width();
    const auto banner = Create<Image>(categoriesAtlas_.AtlasTextureFromName(banner_.name));
    banner->SetWidth(width);
    banner->SetHeight(banner_.height);
    if (isHorizontal_) {
        catsScroller_ = Create<ScrollContainer>(width, banner_.height);
        catsScroller_->SetY(banner_.y);
        catsScroller_->SetBackground(banner);
        catsScroller_->SetVerticalScrolling(false);
        catsScroller_->SetLayout(ScrollLayout::HORIZONTAL,
                                 {.gap = 0.05 * width, .before = 0.025 * width, .after = 0.025 * width});
    } else {
        gridBanner_ = banner;
        gridBanner_->SetY(banner_.y);
        catsScroller_ = CreateInternalScroller({}, "categories");
        catsScroller_->SetY(banner_.y + banner_.height);
        // The grid takes what is left below the banner: on a stage 1000 high, with a banner at 0
        // that is 150 high, it gets 850. BuildCategory gives the picture lists the same place.
        catsScroller_->SetHeight(stage().height() - catsScroller_->y());
    }
}

void SelectionScrollControllerScene::BuildCategory(const PictureCategory& pictures) {
    // The element has to exist before AddToGrid runs, which works out the column from the size of
    // the list.
    Category& category = categoriesList_.emplace_back();
    category.pictures = &pictures;
    category.tap = std::make_unique<ButtonClickTracker>([this, &category] { ScrollImageClickHandler(category); });

    const auto icon = Create<Image>(categoriesAtlas_.AtlasTextureFromName(pictures.name));
    icon->SetName(pictures.name);
    if (!isHorizontal_)
        AddToGrid(icon);
    else if (!pictures.isDaily())
        AddToBar(icon);
    narrowestIcon_ = std::min(narrowestIcon_, icon->width());
    // In the bar the daily icon was given no parent, so its category keeps a null image and
    // follows no taps.
    if (icon->parent()) {
        category.image = icon;
        category.tap->SetTrackedObject(icon);
    }

    // The daily category leaves here with a null scroller, and the code below tells it from the
    // others by that.
    if (pictures.isDaily())
        return CreateDailyScroller(pictures);
    std::vector<PictureId> ids;
    for (const PictureRecord& record : pictures.objects)
        ids.push_back({pictures.name, record.name});
    category.scroller = CreateInternalScroller(std::move(ids), pictures.name + "_pictures");
    if (!isHorizontal_) {
        category.scroller->SetY(catsScroller_->y());
        category.scroller->SetHeight(catsScroller_->height());
        category.scroller->SetVisible(false);
    }
}

void SelectionScrollControllerScene::AddToBar(const Ref<Image>& icon) {
    icon->SetHeight(catsScroller_->height() / 2);
    // The height was set first, so its scale can be copied to the width and the icon keeps its
    // proportions.
    icon->SetScaleX(icon->scaleY());
    catsScroller_->content().AddChild(icon);
}

/// Each on a white square, two in a row. The atlas may have a nicer one, "tile".
void SelectionScrollControllerScene::AddToGrid(const Ref<Image>& icon) {
    const double margin = 10 * gameInfo().scale();
    const double tileWidth = stage().width() / TILES_IN_A_ROW;
    const double side = tileWidth - 1.5 * margin;
    // The size already counts the category being built: the first gives (1 - 1) % 2 = 0 and opens
    // a row, the second gives 1 and joins it. On a stage 600 wide with a margin of 10, a tile is
    // 300 - 15 = 285 wide, and the two stand at 10 and 310.
    const std::size_t column = (categoriesList_.size() - 1) % TILES_IN_A_ROW;
    Container& grid = catsScroller_->content();
    if (column == 0)
        grid.AddChild(Create<Container>());
    auto& row = static_cast<Container&>(*grid.children().back());

    const double left = double(column) * tileWidth;
    Ref<DisplayObject> tile = Create<Quad>(side, side);
    if (const Ref<Texture> drawn = categoriesAtlas_.AtlasTextureFromName("tile")) {
        tile = Create<Image>(drawn);
        FitWidth(*tile, side);
    }
    tile->SetPosition({left + margin, margin / 2});
    row.AddChild(tile);
    icon->SetWidth(side - 2 * margin);
    icon->SetHeight(side - 2 * margin);
    icon->SetPosition({left + 2 * margin, 1.5 * margin});
    row.AddChild(icon);
}

void SelectionScrollControllerScene::CreateDailyScroller(const PictureCategory& pictures) {
    TextureAtlas* const atlas = dailyAtlas_->Atlas();
    if (!atlas)
        return;   // which was reported
    dailyScroller_ = std::make_unique<DailyImageScroller>(
        stage(), pictures,
        DailyImageScroller::Look{.atlas = Ref<TextureAtlas>(*atlas),
                                 .hidden = categoriesAtlas_.AtlasTextureFromName("question_mark"),
                                 .columns = numCols_,
                                 .gap = CARD_GAP * gameInfo().scaleX(),
                                 .areCoinsInUse = costManager_ != nullptr},
        static_cast<DailyImageScroller::Host&>(*this), firstTimeRunning_);
}

void SelectionScrollControllerScene::FinalizeCategories() {
    constexpr int FEW = 5;   // the bar comes from its end, to show what else there is
    catsScroller_->SetPaging(false, narrowestIcon_);
    // Set directly and not through Select, so no list is filled and no icon coloured yet.
    // ScrollImageClickHandler therefore lets a tap on the selected category through while its list
    // is empty.
    selectedCategory_ = &StoredCategory();
    if (isHorizontal_ && appSettingObject().Get(SELECTED_CATEGORY).AsInteger() < FEW)
        catsScroller_->ScrollToPage(catsScroller_->content().childCount() - 1, 0, 0);

    library_ = Create<Container>();
    if (gridBanner_)
        library_->AddChild(gridBanner_);
    library_->AddChild(catsScroller_);
    if (isHorizontal_)
        AddAllImagesScroller();
    else
        for (const Category& category : categoriesList_)
            if (category.scroller)
                library_->AddChild(category.scroller);
    catsScroller_->LayOut();
    if (isHorizontal_ && categoriesList_.size() <= 2) {   // nothing to choose; a grid is the only way to its lists
        catsScroller_->SetHeight(0);
        catsScroller_->SetBackground(nullptr);
    }
}

// Pages follow the order of categoriesList_ but skip the daily category, so a page is not an index
// into that list: if the daily one comes first, the category with index 1 has page 0. PageOf and
// CategoryOfPage translate. The icons in the bar skip it too, so they share their numbers with the
// pages.
void SelectionScrollControllerScene::AddAllImagesScroller() {
    const double top = catsScroller_->y() + catsScroller_->height();
    allImagesScroller_ = Create<ScrollContainer>(stage().width(), stage().height() - top);
    allImagesScroller_->SetY(top);
    allImagesScroller_->SetVerticalScrolling(false);
    allImagesScroller_->SetLayout(ScrollLayout::HORIZONTAL, {.isCentered = false});
    for (const Category& category : categoriesList_)
        if (category.scroller)
            allImagesScroller_->content().AddChild(category.scroller);
    library_->AddChild(allImagesScroller_);
    pageTurns_.Listen(*allImagesScroller_, EventType::SCROLL_COMPLETE);
}

// ---- choosing one ----

void SelectionScrollControllerScene::ScrollImageClickHandler(Category& category) {
    if (!category.scroller) {
        SelectDaily(true);   // its tile stands in the grid
        return Application::instance().SwallowSecondTap();
    }
    // Tapping the selected icon again would change nothing in the bar. In the grid the tap must go
    // on, because it is what makes the list visible.
    if (isHorizontal_ && &category == selectedCategory_ && !category.scroller->isEmpty())
        return;
    gameInfo().soundMngr().PlayClickSound();
    gameInfo().ReportEventWithProperties("category_selection", Value::Record({{"id", category.pictures->name}}));
    Select(category);
    if (isHorizontal_) {
        allImagesScroller_->ScrollToPage(PageOf(category), 0, 0, true);
    } else {
        category.scroller->SetVisible(true);
        catsScroller_->SetVisible(false);
        Application::instance().SwallowSecondTap();
    }
}

/// A finger has turned the pages. They rest where it left them, and between two the one at the left counts.
void SelectionScrollControllerScene::AllImageScrollerScrollComplete() {
    // Rounding absorbs a small error before the fraction is cut off: with pages 1000 wide, 1999.6
    // becomes 2000 and gives page 2, while 1500 gives page 1.
    const int page = int(std::round(allImagesScroller_->scrollPosition().x) / allImagesScroller_->width());
    Category& category = CategoryOfPage(page);
    if (&category == selectedCategory_)
        return;
    Select(category);
    appSettingObject().FlushOrReport();
    catsScroller_->ScrollTo({WidthToCat(page), 0}, TURN_SECONDS);
}

void SelectionScrollControllerScene::Select(Category& category) {
    // Deselect works on the old selectedCategory_, so it has to come before the pointer moves.
    // Choosing the same category again keeps its list.
    if (selectedCategory_ && selectedCategory_ != &category)
        Deselect();
    selectedCategory_ = &category;
    // The distance from the first element is the index, so the third category is stored as 2. This
    // needs a reference into categoriesList_, not to a copy.
    appSettingObject().Set(SELECTED_CATEGORY, int(&category - categoriesList_.data()));
    if (isHorizontal_)
        category.image->SetColor(BLACK);
    if (!category.scroller->isFilled())
        LoadImagesScroller(*category.scroller);
}

void SelectionScrollControllerScene::Deselect() {
    RemoveImagesScroller();
    // The stored index may have led to the daily category, which has no icon in the bar.
    if (selectedCategory_->image)
        selectedCategory_->image->SetColor(WHITE);
    selectedCategory_ = nullptr;
}

// ---- which page is whose ----

int SelectionScrollControllerScene::PageOf(const Category& category) const {
    return category.scroller ? allImagesScroller_->content().IndexOf(*category.scroller) : 0;
}

SelectionScrollControllerScene::Category& SelectionScrollControllerScene::CategoryOfPage(int page) {
    const DisplayObject* const list = allImagesScroller_->content().ChildAt(page);
    // The result is used as it is, so the page has to be one that AddAllImagesScroller added.
    return *std::ranges::find_if(categoriesList_,
                                 [&](const Category& category) { return category.scroller.get() == list; });
}

SelectionScrollControllerScene::Category& SelectionScrollControllerScene::StoredCategory() {
    const std::size_t stored = appSettingObject().Get(SELECTED_CATEGORY).AsUnsigned();
    // An index from a longer list falls back to the last category: 7 with 5 categories gives 4.
    // There must be at least one.
    return categoriesList_[std::min(stored, categoriesList_.size() - 1)];
}

/// Where the bar shows the icon of that page.
double SelectionScrollControllerScene::WidthToCat(int page) const {
    const DisplayObject* const icon = catsScroller_->content().ChildAt(page);
    return page == 0 || !icon ? 0 : icon->x() - (stage().width() + icon->width()) / 2;
}

}   // namespace QuillamoreApp
