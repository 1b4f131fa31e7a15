#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/SceneInfra/Pages/PageDotsInterface.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"

#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace Brastel {

/// Cards in rows and columns, on pages that a finger turns sideways.
///
///     const auto cards = std::make_shared<CardsGrid::Cards>(…);
///     grid_ = Create<CardsGrid>(cards, CardsGrid::Layout{.height = 0.7, .startingY = 0.2, .rows = 3, .columns = 2});
///     grid_->onCurrentPageIndexChange = [this](std::uint32_t page) { LoadIconsNear(page); };
///     stage.AddChild(grid_);            // now the cards are laid out, and it answers
///
/// All cards are scaled alike, so that the largest one fits its cell. A strip of the neighbouring pages stays visible
/// at both edges of the screen. Put the grid into a container that lies at the stage's origin.
///
/// The cards are shared with the caller, and RemoveItem takes a card out of that list. On the screen they are children
/// of the grid's only child, in order, from index 1 on.
class CardsGrid : public Container {
public:
    using Cards = std::vector<Ref<DisplayObject>>;
    struct Layout {
        double height;   // shares of the stage's
        double startingY;
        std::uint32_t rows;
        std::uint32_t columns;
        double margin = 0.1;                            // between cards, as a share of the largest one
        Ref<DisplayObject> backgroundPanel = nullptr;   // the grid places it; the caller shows it below the grid
        double slideTime = 0;                           // seconds for the width of the stage; 0: DEFAULT_SLIDE_SECONDS
        double width = 1;                               // share of the stage's; below 1 there can be one page only
        double partial = 0;             // what shows of the neighbouring pages, as a share of a card; 0: as the margin
        bool magnifies = false;         // cards grow towards the middle of the screen
        ClickHandler onTap = nullptr;   // told the card, and its tap recogniser
    };
    static constexpr double DEFAULT_SLIDE_SECONDS = 0.6;

    CardsGrid(std::shared_ptr<Cards> cards, Layout layout);

    // ---- before it comes onto the stage ----
    double xLimitMinMax = 0;     // how far it may be pulled past its ends, of the stage's width; 0: any
    bool slideIsEnable = true;   // answers swipes as soon as it is on the stage
    void DisableFullScreenTouchTracking() { tracksFullScreen_ = false; }   // only swipes on the cards turn pages

    Ref<PageDotsInterface> pagesDots;
    std::function<void(std::uint32_t page)> onCurrentPageIndexChange;
    bool AlignLeftOnFirstPage = false;   // no empty strip left of the first page
    bool AlignRightOnLastPage = false;   // nor right of the last, however few cards are left for it
    double scaleFactor = 0.15;           // how much a magnified card grows in the middle

    // ---- pages ----
    std::uint32_t numItemsInPage() const { return layout_.rows * layout_.columns; }
    std::uint32_t numPages;
    std::uint32_t GetCurrentPage() const { return currentPage_; }
    void SetCurrentPage(std::uint32_t page);   // tells who listens; AlignCurrentPage then goes there
    void AlignCurrentPage(bool animate = true);
    const std::vector<double>& PageCenters() const { return pageCenters_; }

    // ---- touches ----
    void AddEventsListener();
    void RemoveEventsListener();
    void ManageTouch(bool disable);                                                          // swipes alone
    using ClickTrackers = std::multimap<std::string, std::unique_ptr<ButtonClickTracker>>;   // by the card's name
    const ClickTrackers& clickTrackers() const { return clickTrackers_; }

    void RemoveItem(std::uint32_t index);                                                 // later cards move up
    static double getMax(const Cards& list, double (DisplayObject::*property)() const);   // 0 for an empty list

    DisplayObject* HitTest(Point local) override;
    std::string ClassName() const override { return "CardsGrid"; }

private:
    struct Swipe {
        int finger;
        int startX;
        int lastX;
        int travel = 0;
    };
    void CameOntoStage();
    void LeftStage();
    void LoadGrid();
    void MeasureCells();
    void PlacePanel();
    void PlaceCard(std::size_t index);
    void AddBacking();
    void SetLimits();
    Point CellAt(std::size_t index) const;   // its upper left corner
    double Limited(double x) const;

    void GridTouched(const TouchEvent& event);
    void Drag(const Touch& touch, const TouchEvent& event);
    void EndSwipe(int movement);
    void Magnify();

    std::shared_ptr<Cards> cards_;
    Layout layout_;
    bool tracksFullScreen_ = true;
    Ref<Container> strip_;
    std::vector<double> pageCenters_;
    std::vector<Point> places_;   // where each card belongs, whatever moves right now
    Point cell_;                  // its size
    double cardFactor_ = 1;       // that all cards are scaled by
    Point gap_;
    double partialWidth_ = 0;
    double pageStride_ = 0;   // from page to page
    double baseScale_ = 1;
    std::optional<std::pair<double, double>> limits_;   // of the strip's x
    std::uint32_t currentPage_ = 0;
    ClickTrackers clickTrackers_;
    std::optional<Swipe> swipe_;
    Ref<Animator> slides_ = Create<Animator>();   // only what this grid moves
    bool hasSlideEnded_ = false;                  // until then cards may come in with the whole grid
    Listener<> arrivals_{[this](Event&) { CameOntoStage(); }};
    Listener<> departures_{[this](Event&) { LeftStage(); }};
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { GridTouched(event); }};
    Listener<FrameEvent> frames_{[this](FrameEvent&) {
        if (!hasSlideEnded_)
            Magnify();
    }};
};

}   // namespace Brastel
