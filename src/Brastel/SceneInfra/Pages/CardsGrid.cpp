/*
 * Lays cards out in cells on one long strip and turns pages by moving that strip sideways. Arrival
 * on the stage triggers the one-time measuring and placing, on which paging, swiping and removal
 * depend. A swipe drags the strip, its end picks the page, and AlignCurrentPage settles the strip
 * there. The page index, the strip's x and the measured cell sizes are the state these steps
 * share, while one animator of the grid's own carries its slides and the cards' moves.
 */
#include "Brastel/SceneInfra/Pages/CardsGrid.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr double DEFAULT_PARTIAL = 0.1;
constexpr double MOVE_UP_SECONDS = 0.3;
constexpr double LEAST_SEEN = 0.1;   // of a card that is meant by a touch

Stage& Screen() {
    return Application::instance().stage();
}

}   // namespace

CardsGrid::CardsGrid(std::shared_ptr<Cards> cards, Layout layout)
    : cards_(std::move(cards)), layout_(std::move(layout)) {
    // Rounds up: 7 cards at 6 to a page give (7 + 5) / 6 = 2. An empty list gives 0 pages, and
    // rows and columns must not be 0.
    numPages = std::uint32_t((cards_->size() + numItemsInPage() - 1) / numItemsInPage());
    if (numPages > 1 && layout_.width != 1)
        throw std::invalid_argument("unsupported mode!!");
    // With a margin of 0 the neighbouring pages still show, by DEFAULT_PARTIAL.
    if (layout_.partial == 0)
        layout_.partial = layout_.margin != 0 ? layout_.margin : DEFAULT_PARTIAL;
    if (layout_.slideTime == 0)
        layout_.slideTime = DEFAULT_SLIDE_SECONDS;
    arrivals_.Listen(*this, EventType::ADDED_TO_STAGE);
    departures_.Listen(*this, EventType::REMOVED_FROM_STAGE);
}

// ---- layout ----

void CardsGrid::CameOntoStage() {
    // A grid that comes back keeps its strip. Loading again would multiply the cards' scales a
    // second time.
    if (!strip_) {
        LoadGrid();
        if (numPages > 1 && slideIsEnable)
            touches_.Listen(*this);
    }
    AlignCurrentPage(false);
}

// A slide cut short here is made good on the next arrival, which aligns the page without
// animation.
void CardsGrid::LeftStage() {
    slides_->Purge();
    swipe_.reset();
}

// The order matters: the panel, the page centres and the cards need the measured cells, the panel
// also needs the grid's y, and the limits need the page centres.
void CardsGrid::LoadGrid() {
    RemoveChildren();
    strip_ = Create<Container>();
    AddChild(strip_);
    SetPosition({Screen().width() * (1 - layout_.width) / 2, Screen().height() * layout_.startingY});

    MeasureCells();
    PlacePanel();
    pageCenters_.clear();
    for (std::uint32_t page = 0; page < numPages; ++page)
        pageCenters_.push_back(page * pageStride_ + Screen().width() / 2);
    places_.clear();
    for (std::size_t index = 0; index < cards_->size(); ++index)
        PlaceCard(index);
    // Read after PlaceCard has applied the factor, so that Magnify starts from the fitted size.
    baseScale_ = cards_->empty() ? 1 : cards_->front()->scale();
    AddBacking();
    SetLimits();
    if (pagesDots)
        pagesDots->AddImage(currentPage_);
}

// Picks the largest factor at which cells, margins and edge strips fit both ways. With a stage
// 1000 wide, 2 columns, margin and partial 0.1 and a largest card of 200, the width allows 1000 /
// (200 * 2.5) = 2. Cells are then 400 wide, each edge strip 40 and each gap 40.
void CardsGrid::MeasureCells() {
    const double width = Screen().width() * layout_.width;
    const double height = Screen().height() * layout_.height;
    const double largestWidth = getMax(*cards_, &DisplayObject::width);
    const double largestHeight = getMax(*cards_, &DisplayObject::height);
    const auto& [rows, columns, margin, partial] =
        std::tuple(layout_.rows, layout_.columns, layout_.margin, layout_.partial);

    // An empty list or cards without size would divide by zero, hence the factor 0.
    const double factor = largestWidth > 0 && largestHeight > 0
                              ? std::min(width / (largestWidth * (columns + 2 * partial + margin * (columns + 1))),
                                         height / (largestHeight * (rows + margin * (rows + 1))))
                              : 0;
    cell_ = Point{largestWidth, largestHeight} * factor;
    cardFactor_ = factor;
    partialWidth_ = partial * cell_.x;
    // Gaps share out what is really left, so they grow beyond the margin in the direction that did
    // not limit the factor.
    gap_ = {(width - cell_.x * columns - 2 * partialWidth_) / (columns + 1), (height - cell_.y * rows) / (rows + 1)};
    // Equals columns * (cell + gap) at full width, 880 in the example above, so the spacing runs
    // on evenly from one page to the next.
    pageStride_ = Screen().width() - gap_.x - 2 * partialWidth_;
}

void CardsGrid::PlacePanel() {
    const Ref<DisplayObject> panel = layout_.backgroundPanel;
    if (!panel)
        return;
    // With several pages the panel reaches half a gap further out on both sides.
    const double x = numPages > 1 ? gap_.x / 2 : gap_.x;
    panel->SetWidth(Screen().width() - 2 * x);
    panel->SetHeight(cell_.y * layout_.rows + gap_.y * (layout_.rows + 1));
    panel->SetPosition({x, y()});
    panel->SetTouchable(false);
    panel->SetVisible(true);
}

void CardsGrid::PlaceCard(std::size_t index) {
    const Ref<DisplayObject> card = cards_->at(index);
    card->SetScaleX(card->scaleX() * cardFactor_);
    card->SetScaleY(card->scaleY() * cardFactor_);
    // Magnify changes the scale alone, so the pivot must be in the middle for a card to grow
    // evenly around its centre.
    if (layout_.magnifies)
        card->AlignPivot(0.5, 0.5);
    Utils::CenterAt(*card, CellAt(index) + cell_ * 0.5);
    // RemoveItem reckons from this resting place, as the card's own position may be in motion.
    places_.push_back(card->position());
    strip_->AddChild(card);
    if (layout_.onTap)
        clickTrackers_.emplace(card->name(), std::make_unique<ButtonClickTracker>(layout_.onTap))
            ->second->StartTracking(card);
}

// Cells fill row by row, then page by page. With 3 rows and 2 columns, index 7 is place 1 of page
// 1: row 0, column 1.
Point CardsGrid::CellAt(std::size_t index) const {
    const std::size_t place = index % numItemsInPage();
    const std::size_t page = index / numItemsInPage();
    const auto column = double(place % layout_.columns);
    const auto row = double(place / layout_.columns);
    return {double(page) * pageStride_ + partialWidth_ + gap_.x + column * (cell_.x + gap_.x),
            gap_.y + row * (cell_.y + gap_.y)};
}

/// What lies between the cards and around them belongs to the grid too, for the finger.
void CardsGrid::AddBacking() {
    // One screen plus a stride for each further page. The cast keeps 0 pages from wrapping round
    // in the subtraction.
    const double width = Screen().width() + pageStride_ * std::max(int(numPages) - 1, 0);
    const double height = Screen().height() * (tracksFullScreen_ ? 1 : layout_.height);
    const auto backing = Create<Quad>(width, height, BLACK);
    backing->SetAlpha(0);
    // HitTest fetches the backing as child 0, so it must stay below the cards at that index.
    strip_->AddChild(backing, 0);
}

// With a width of 1000, a limit of 0.2 and page centres 500 and 1380, the strip may go from -1080
// to 200. That is 200 past its resting places, -880 and 0.
void CardsGrid::SetLimits() {
    const double width = Screen().width();
    if (xLimitMinMax <= 0 || pageCenters_.empty())
        limits_.reset();
    else
        limits_ = {std::trunc(-(pageCenters_.back() - width * (0.5 - xLimitMinMax))), std::trunc(width * xLimitMinMax)};
}

double CardsGrid::Limited(double x) const {
    return limits_ ? std::clamp(x, limits_->first, limits_->second) : x;
}

double CardsGrid::getMax(const Cards& list, double (DisplayObject::*property)() const) {
    double largest = 0;
    for (const Ref<DisplayObject>& card : list)
        largest = std::max(largest, (card.get()->*property)());
    return largest;
}

// ---- pages ----

void CardsGrid::SetCurrentPage(std::uint32_t page) {
    if (page == currentPage_)
        return;
    // The page is not checked against numPages; AlignCurrentPage clamps it when it looks up the
    // centre.
    currentPage_ = page;
    if (pagesDots)
        pagesDots->AddImage(page);
    // Calls a copy, so the handler may replace onCurrentPageIndexChange while it runs.
    if (const auto tell = onCurrentPageIndexChange)
        tell(page);
}

void CardsGrid::AlignCurrentPage(bool animate) {
    if (pageCenters_.empty())
        return;
    const double center = pageCenters_[std::min<std::size_t>(currentPage_, pageCenters_.size() - 1)];
    // The way that brings the page's centre to the middle of the screen, in whole pixels: with
    // centre 1380 and the strip at 0, 500 - 1380 = -880.
    const double distance = std::trunc(Screen().width() / 2) - std::trunc(strip_->x() + center);
    double target = Limited(strip_->x() + distance);
    // Both edge alignments come after Limited and are not held to the limits. The right one leaves
    // one gap between the last card's cell and the screen's edge.
    if (AlignLeftOnFirstPage && currentPage_ == 0 && !cards_->empty())
        target -= cards_->front()->width() * layout_.partial;
    else if (AlignRightOnLastPage && currentPage_ > 0 && currentPage_ + 1 == numPages)
        target = Screen().width() - gap_.x - cell_.x - CellAt(cards_->size() - 1).x;

    slides_->RemoveTweensOf(*strip_);
    if (!animate || !stage()) {
        strip_->SetX(target);
        return Magnify();
    }
    // While this is false, the frame listener magnifies the cards anew on each frame, if
    // AddEventsListener has started it.
    hasSlideEnded_ = false;
    CentralAnimator().Add(slides_);
    // Time goes with distance: 880 of 1000 at 0.6 seconds takes 0.528.
    slides_->Animate(*strip_, std::abs(distance) / Screen().width() * layout_.slideTime).X(target).OnComplete([this] {
        hasSlideEnded_ = true;
        Magnify();
    });
}

// ---- touches ----

void CardsGrid::AddEventsListener() {
    if (layout_.magnifies)
        frames_.Listen(*this);
    if (numPages > 1)
        touches_.Listen(*this);
}

void CardsGrid::RemoveEventsListener() {
    frames_.StopListening();
    ManageTouch(true);
}

void CardsGrid::ManageTouch(bool disable) {
    if (!disable)
        return touches_.Listen(*this);
    touches_.StopListening();
    // The finger's end will not be heard any more, so a strip already dragged would stay between
    // two pages.
    if (const auto unfinished = std::exchange(swipe_, std::nullopt); unfinished && unfinished->travel > 0)
        AlignCurrentPage();
}

/// Of the pages on either side hardly more shows than the edges of their cards.
DisplayObject* CardsGrid::HitTest(Point local) {
    DisplayObject* const hit = Container::HitTest(local);
    // The hit may be a part deep inside a card, so its ancestors count too. Without a hit no card
    // matches, and null goes back.
    const auto card = std::ranges::find_if(*cards_, [&](const Ref<DisplayObject>& each) {
        return hit && (hit == each.get() || hit->isDescendantOf(*each));
    });
    if (card == cards_->end())
        return hit;
    const Rectangle bounds = (*card)->StageBounds();
    const double seen = std::min(bounds.right(), Screen().width()) - std::max(bounds.x, 0.0);
    // A card 400 wide of which 30 show is below the 40 needed. The backing takes the touch
    // instead, so a swipe can still begin there but the card is not tapped.
    return seen < LEAST_SEEN * bounds.width ? strip_->ChildAt(0) : hit;
}

/// It follows the finger that came last: a thumb that rests on the edge of the screen turns no pages, nor does it keep
/// others from doing so.
void CardsGrid::GridTouched(const TouchEvent& event) {
    // Another finger may take over only until the first has really dragged the strip.
    if (const Touch* const began = event.TouchOn(*this, TouchPhase::BEGAN); began && (!swipe_ || swipe_->travel == 0)) {
        const int x = int(began->position.x);
        swipe_ = Swipe{began->id, x, x};
    }
    if (!swipe_)
        return;
    const Touch* const touch = event.TouchWithId(swipe_->finger);
    // A finger missing from the event counts as lifted where it was last seen.
    if (!touch || touch->phase == TouchPhase::ENDED)
        EndSwipe((touch ? int(touch->position.x) : swipe_->lastX) - swipe_->startX);
    else if (touch->phase == TouchPhase::MOVED)
        Drag(*touch, event);
}

void CardsGrid::Drag(const Touch& touch, const TouchEvent& event) {
    const int x = int(touch.position.x);
    // Until the tolerance is passed lastX stays at the start, so the first movement includes the
    // whole way so far and the strip catches up with the finger.
    if (std::abs(x - swipe_->startX) < int(ButtonClickTracker::TAP_TOLERANCE()))
        return;
    if (swipe_->travel == 0)
        for (const Touch& each : event.TouchesOn(*this))
            Screen().SpoilTap(each.id);   // what lay under it moves away
    const int movement = x - swipe_->lastX;
    swipe_->travel += std::abs(movement);
    swipe_->lastX = x;
    slides_->RemoveTweensOf(*strip_);   // the finger leads now
    strip_->SetX(Limited(strip_->x() + movement));
    Magnify();
}

// Needs a swipe under way. It is cleared before the handlers run, so ManageTouch called from one
// finds nothing left to settle.
void CardsGrid::EndSwipe(int movement) {
    const Swipe swipe = *std::exchange(swipe_, std::nullopt);
    if (swipe.travel < int(ButtonClickTracker::TAP_TOLERANCE()))
        return;
    const std::uint32_t before = currentPage_;
    // Only the direction from start to end counts, not the distance. At the first or last page the
    // index stays, and the strip slides back.
    if (movement < 0 && currentPage_ + 1 < numPages)
        ++currentPage_;
    else if (movement >= 0 && currentPage_ > 0)
        --currentPage_;
    if (currentPage_ != before) {
        if (const auto tell = onCurrentPageIndexChange)
            tell(currentPage_);
        if (pagesDots)
            pagesDots->AddImage(currentPage_);
    }
    // Comes after the handler, so a page set there is the one the strip goes to.
    AlignCurrentPage();
}

void CardsGrid::Magnify() {
    if (!layout_.magnifies || !strip_)
        return;
    const double middle = Screen().width() / 2;
    for (const Ref<DisplayObject>& card : *cards_) {
        // Growth falls off evenly from the middle to the edge: with a middle of 500, a card 250
        // away gains half of scaleFactor. Cards further off than 500 keep the base scale.
        const double away = std::abs(card->StageBounds().center().x - middle);
        card->SetScale(baseScale_ + std::max(0.0, (middle - away) / middle) * scaleFactor);
    }
}

// ---- cards that go ----

void CardsGrid::RemoveItem(std::uint32_t index) {
    // Needs a grid that has been laid out. The reference keeps the card alive after strip and list
    // let go of it.
    const Ref<DisplayObject> removed = cards_->at(index);
    // Tested before the erase: of 7 cards at 6 to a page 6 remain, 6 % 6 is 0, and a page goes.
    if ((cards_->size() - 1) % numItemsInPage() == 0)   // the last page had only one
        --numPages;
    slides_->RemoveTweensOf(*removed);
    strip_->RemoveChild(removed);
    cards_->erase(cards_->begin() + index);
    places_.erase(places_.begin() + index);

    CentralAnimator().Add(slides_);
    for (std::size_t place = index; place < cards_->size(); ++place) {
        DisplayObject& card = *cards_->at(place);
        // Shifts by the difference of two cells, which keeps the card's offset within its cell.
        // Starting from places_ also keeps quick removals exact while cards still move.
        places_[place] = places_[place] + CellAt(place) - CellAt(place + 1);
        slides_->RemoveTweensOf(card);
        slides_->Animate(card, MOVE_UP_SECONDS).MoveTo(places_[place].x, places_[place].y).OnComplete([this] {
            Magnify();
        });
    }
}

}   // namespace Brastel
