/*
 * Shows a window onto larger content and moves that content by finger, by flick or by request.
 * Arrange seats the children and measures them; each Axis holds a position that comes to rest
 * between 0 and its Maximum, and ShowPosition turns both into the place of content_. FollowTouches
 * leads a finger through PutFingerDown, Drag and LiftFinger. LiftFinger and the requests hand over
 * to MoveTo, which notes start, end and duration, and Advance carries that out frame by frame,
 * sends the events and brings back content that ends beyond an edge.
 */
#include "Platform/Widgets/ScrollContainer.h"

#include "Platform/Animation/Easing.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/Stage.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <deque>

namespace Platform {

namespace {

constexpr double FLICK = 0.5;              // pages a second: faster than this, a finger turns the page
constexpr double START_SHARE = 1.0 / 32;   // of the screen's shorter side: a finger that moves less is tapping
constexpr double GLIDE_SECONDS = 1.5;      // how long a flick without pages takes to come to rest
constexpr double FAST_GLIDE_SECONDS = 0.5;
constexpr double SETTLE_SECONDS = 0.3;       // back from beyond an edge, or to the nearest page
constexpr double OVERSHOOT_SHARE = 0.1;      // of the window, at an elastic edge
constexpr double NEARLY_STILL_SHARE = 0.1;   // of the window: a glide that has less to go looks as if it had ended
constexpr double MEMORY_SECONDS = 0.08;      // the speed of a finger is that of its last moments
constexpr double EASE_OUT_SPEED = 3;         // a movement that eases out begins three times as fast as its average
constexpr double SAME_SEAT = 1e-6;           // nearer than this, two places differ by rounding only

}   // namespace

/// One direction of scrolling.
struct ScrollContainer::Axis {
    double Point::*part;   // x or y
    double window = 0;
    bool isOn = true;
    double contentEnd = 0;
    double pageLength = 0;   // 0: the window
    double position = 0;
    double finger = 0;   // where the finger has pulled it; beyond an edge the content follows reluctantly
    // MoveTo sets this and `to`, and Advance goes from one to the other.
    double from = 0;
    double to = 0;

    // Content of 250 in a window of 100 can move by 150, and content shorter than the window not
    // at all.
    double Maximum() const { return std::max(0.0, contentEnd - window); }
    double InRange(double place) const { return std::clamp(place, 0.0, Maximum()); }
    // An exact comparison works, because clamp returns an inner value unchanged and Advance ends a
    // movement exactly at `to`.
    bool isInRange() const { return position == InRange(position); }
    bool canScroll() const { return isOn && Maximum() > 0; }

    // The window counts as at least 1, since the page length is a divisor and a window may have no
    // size.
    double Page() const { return pageLength > 0 ? pageLength : std::max(window, 1.0); }
    // The last page ends where the content ends: a window of 100 and content of 250 give pages at
    // 0, 100 and 150.
    double PagePosition(double page) const { return InRange(page * Page()); }
    // Up to half a pixel of surplus makes no further page: a maximum of 100.3 with pages of 100
    // gives 1 + ceil(0.998) = 2.
    int PageCount() const { return 1 + int(std::ceil((Maximum() - 0.5) / Page())); }
    int CurrentPage() const {   // the last one may be shorter than the others
        const int before = int(InRange(position) / Page());
        return position - PagePosition(before) < PagePosition(before + 1) - position ? before : before + 1;
    }
    /// The page that a finger of that speed turns to.
    int PageAfter(double speed) const {
        if (std::abs(speed) < FLICK * Page())
            return CurrentPage();
        // Within half a pixel of a page counts as being on it: with pages of 100, going on from
        // 99.7 leads to page 2, and going back from 100.3 to page 0. The result may lie outside
        // the pages; PagePosition holds it in range.
        return speed > 0 ? int(std::floor((position + 0.5) / Page())) + 1
                         : int(std::ceil((position - 0.5) / Page())) - 1;
    }
};

struct ScrollContainer::Motion {
    std::array<Axis, 2> axes{Axis{&Point::x}, Axis{&Point::y}};
    // These two refer into the array of this very object, so a copied Motion would still refer to
    // the axes of the first one.
    Axis& horizontal = axes[0];
    Axis& vertical = axes[1];

    bool hasElasticEdges = true;
    bool hasFastDeceleration = false;
    bool isPaging = false;
    std::optional<double> pageTurnSeconds;

    static constexpr int NO_TOUCH = -1;
    int touchId = NO_TOUCH;
    bool isDragging = false;
    struct Pull {
        Point way;
        double seconds = 0;
    };
    // It must hold at least one entry, since Drag and Advance write to back().
    std::deque<Pull> pulls{Pull()};   // the last moments of the finger, one for each step; the newest is still growing

    bool isMoving = false;
    bool isFreeGlide = false;   // the next finger catches it
    // Neither SCROLL_START nor SCROLL_COMPLETE is sent for such a movement.
    bool isSilent = false;
    bool isAnnounced = false;   // SCROLL_START has been sent, and SCROLL_COMPLETE is owed
    double seconds = 0;
    double elapsed = 0;

    Point Speed() const {
        Point way;
        double time = 0;
        for (const Pull& pull : pulls) {
            way = way + pull.way;
            time += pull.seconds;
        }
        // All of the way is divided by all of the time, so long steps weigh more than short ones.
        // Until a step has ended there is no time, and the speed is zero.
        return time > 0 ? way * (1 / time) : Point();
    }
};

ScrollContainer::ScrollContainer(double width, double height)
    : motion_(std::make_unique<Motion>()),
      viewport_(Create<Container>()),
      content_(Create<Container>()),
      fixedLayer_(Create<Container>()),
      touches_([this](TouchEvent& event) { FollowTouches(event); }),
      frames_([this](FrameEvent& event) { Advance(event.seconds); }) {
    // Both lengths have to be set before SetClipping, which cuts its mask to them.
    motion_->horizontal.window = width;
    motion_->vertical.window = height;
    viewport_->AddChild(content_);
    AddChild(viewport_);
    AddChild(fixedLayer_);
    SetClipping(true);
    comingAndGoing_.Listen(*content_, EventType::ADDED);
    comingAndGoing_.Listen(*content_, EventType::REMOVED);
    touches_.Listen(*this);
    frames_.Listen(*this);
}

// Defined here because unique_ptr can destroy a Motion only where that type is complete.
ScrollContainer::~ScrollContainer() = default;

double ScrollContainer::width() const {
    return motion_->horizontal.window;
}
double ScrollContainer::height() const {
    return motion_->vertical.window;
}
void ScrollContainer::SetWidth(double width) {
    motion_->horizontal.window = width;
    // The mask is a quad of fixed size and has to be made anew, but only if there was one before.
    SetClipping(bool(viewport_->mask()));
}
void ScrollContainer::SetHeight(double height) {
    motion_->vertical.window = height;
    SetClipping(bool(viewport_->mask()));
}

void ScrollContainer::SetBackground(Ref<DisplayObject> background) {
    // Null takes the old background away and puts none in its place.
    if (background_)
        RemoveChild(background_);
    background_ = std::move(background);
    if (background_)
        AddChild(background_, 0);
}

Container& ScrollContainer::fixedLayer() {
    return *fixedLayer_;
}

void ScrollContainer::SetClipping(bool isClipping) {
    viewport_->SetMask(isClipping ? Create<Quad>(width(), height()) : nullptr);
}

// ---------- what stands where ----------

void ScrollContainer::SetLayout(ScrollLayout layout, Spacing spacing) {
    layout_ = layout;
    spacing_ = spacing;
    LayOut();
}

void ScrollContainer::LayOut() {
    // Without remembered seats each child counts as new and is put in its place, even one that has
    // been moved since. Arrange alone would leave that one alone.
    seats_.clear();
    Arrange();
}

/// `way` leads from where the child stands to its seat. It goes there unless that is the seat it has had all along.
void ScrollContainer::Seat(DisplayObject& child, Point way) {
    // If something else has moved the child, such as an animation, `way` makes up for it and the
    // seat comes out as before, so the child is left where it is. It is moved again when the seat
    // itself changes, for instance because a child before it has grown.
    const Point seat = child.position() + way;
    const auto [known, isNew] = seats_.try_emplace(&child, seat);
    const bool isRow = layout_ == ScrollLayout::HORIZONTAL;
    const Point change = seat - known->second;
    const double along = isRow ? change.x : change.y;
    // Without centring, a child's place across the row or column is its own, so a change there
    // does not count.
    const double across = !spacing_.isCentered ? 0 : isRow ? change.y : change.x;
    if (!isNew && std::hypot(along, across) < SAME_SEAT)
        return;
    known->second = seat;
    child.SetPosition(seat);
}

void ScrollContainer::Arrange() {
    auto& [horizontal, vertical] = motion_->axes;
    Point end;
    const bool isRow = layout_ == ScrollLayout::HORIZONTAL;
    double next = spacing_.before;
    for (const Ref<DisplayObject>& child : content_->children()) {
        Rectangle bounds = child->Bounds(content_.get());
        if (layout_ != ScrollLayout::NONE) {
            const double across =
                isRow ? (height() - bounds.height) / 2 - bounds.y : (width() - bounds.width) / 2 - bounds.x;
            const double along = next - (isRow ? bounds.x : bounds.y);
            const double sideways = spacing_.isCentered ? across : 0;
            const Point way = isRow ? Point{along, sideways} : Point{sideways, along};
            Seat(*child, way);
            // The content is measured as if the child were in its seat, even when it is elsewhere
            // for the moment.
            bounds.x += way.x;
            bounds.y += way.y;
            next = (isRow ? bounds.right() : bounds.bottom()) + spacing_.gap;
        }
        end = {std::max(end.x, bounds.right()), std::max(end.y, bounds.bottom())};
    }
    // With 10 before, a gap of 5, 10 after and two children of 100, the seats are at 10 and 115
    // and the end is 215 + 10 = 225. The gap after the last child is not counted.
    if (layout_ != ScrollLayout::NONE)
        end.*(isRow ? &Point::x : &Point::y) += spacing_.after;
    horizontal.contentEnd = end.x;
    vertical.contentEnd = end.y;
}

Rectangle ScrollContainer::contentBounds() const {
    const_cast<ScrollContainer*>(this)->Arrange();   // whoever asks wants to know of the child just added
    return {0, 0, motion_->horizontal.contentEnd, motion_->vertical.contentEnd};
}

Point ScrollContainer::maximumScroll() const {
    // Called only because it arranges the children; the maxima would otherwise be those of the
    // last frame.
    contentBounds();
    return {motion_->horizontal.Maximum(), motion_->vertical.Maximum()};
}

Point ScrollContainer::scrollPosition() const {
    return {motion_->horizontal.position, motion_->vertical.position};
}

void ScrollContainer::ShowPosition() {
    // The content moves against the scrolling: a position of 50 puts it at -50. A changed position
    // is not seen until this has run.
    content_->SetPosition(Point() - scrollPosition());
}

// ---------- how it may be moved ----------

void ScrollContainer::SetHorizontalScrolling(bool isOn) {
    // This concerns fingers only; SetScrollPosition, ScrollTo and ScrollToPage still move a
    // direction that is off.
    motion_->horizontal.isOn = isOn;
}
void ScrollContainer::SetVerticalScrolling(bool isOn) {
    motion_->vertical.isOn = isOn;
}
void ScrollContainer::SetElasticEdges(bool isOn) {
    motion_->hasElasticEdges = isOn;
}
void ScrollContainer::SetFastDeceleration(bool isOn) {
    motion_->hasFastDeceleration = isOn;
}

void ScrollContainer::SetPaging(bool isOn, double pageWidth, double pageHeight) {
    // Nothing moves yet: paging takes effect when a finger lifts or a drag is stopped. The page
    // lengths also count for ScrollToPage while paging is off.
    motion_->isPaging = isOn;
    motion_->horizontal.pageLength = pageWidth;
    motion_->vertical.pageLength = pageHeight;
}
void ScrollContainer::SetPageTurnSeconds(std::optional<double> seconds) {
    // Without a value, LiftFinger derives the duration from the speed of the finger.
    motion_->pageTurnSeconds = seconds;
}

int ScrollContainer::horizontalPage() const {
    contentBounds();
    return motion_->horizontal.CurrentPage();
}
int ScrollContainer::verticalPage() const {
    contentBounds();
    return motion_->vertical.CurrentPage();
}
int ScrollContainer::pageCount() const {
    contentBounds();
    return std::max(motion_->horizontal.PageCount(), motion_->vertical.PageCount());
}

// ---------- by request ----------

void ScrollContainer::SetScrollPosition(Point position) {
    Arrange();
    // The finger's place is set as well, so that a drag under way goes on from the new position.
    for (Axis& axis : motion_->axes)
        axis.position = axis.finger = axis.InRange(position.*axis.part);
    motion_->isMoving = false;
    // While a finger drags, the scroll still ends later and owes its SCROLL_COMPLETE. A movement
    // broken off here ends without one.
    motion_->isAnnounced = motion_->isAnnounced && motion_->isDragging;
    ShowPosition();
}

void ScrollContainer::ScrollTo(Point position, double seconds) {
    Arrange();
    for (const Axis& axis : motion_->axes)
        position.*axis.part = axis.InRange(position.*axis.part);
    MoveTo(position, seconds, false);
}

void ScrollContainer::ScrollToPage(int horizontal, int vertical, double seconds, bool isSilent) {
    Arrange();
    // A page number outside the pages leads to the nearer end of the content.
    MoveTo({motion_->horizontal.PagePosition(horizontal), motion_->vertical.PagePosition(vertical)}, seconds, isSilent);
}

void ScrollContainer::MoveTo(Point position, double seconds, bool isSilent) {
    for (Axis& axis : motion_->axes) {
        axis.from = axis.position;
        axis.to = position.*axis.part;
        // The place is taken at once, yet isMoving is set below, so the next Advance still sends
        // the events.
        if (seconds <= 0)
            axis.position = axis.to;
    }
    // A dragging finger loses its hold, or its next movement would pull against this one. A finger
    // that has not begun to scroll is still followed.
    if (std::exchange(motion_->isDragging, false))
        motion_->touchId = Motion::NO_TOUCH;
    motion_->isMoving = true;
    motion_->isFreeGlide = false;
    motion_->isSilent = isSilent;
    motion_->seconds = seconds;
    motion_->elapsed = 0;
    ShowPosition();
}

void ScrollContainer::StopScrolling() {
    // This has to be read before the flags are cleared. A drag stopped under paging would
    // otherwise stay between two pages.
    const bool isBetweenPages = motion_->isPaging && motion_->isDragging;
    motion_->touchId = Motion::NO_TOUCH;
    // Clearing isAnnounced also cancels the SCROLL_COMPLETE that was owed.
    motion_->isDragging = motion_->isMoving = motion_->isAnnounced = false;
    if (isBetweenPages)
        ScrollToPage(horizontalPage(), verticalPage(), SETTLE_SECONDS, true);
}

bool ScrollContainer::isScrolling() const {
    return motion_->isDragging || motion_->isMoving;
}

// ---------- by finger ----------

/// Until a finger scrolls, the next one takes over: a thumb that rests on the edge of the screen keeps none from it.
void ScrollContainer::FollowTouches(TouchEvent& event) {
    const std::vector<Touch> touches = stage() ? event.TouchesOn(*this) : std::vector<Touch>();
    const bool wasDragging = motion_->isDragging;
    if (motion_->touchId != Motion::NO_TOUCH) {
        const auto touch = std::ranges::find(touches, motion_->touchId, &Touch::id);
        // When the followed id begins anew, the end of the earlier touch was missed. It is lifted
        // here and can be taken up again by the search further down.
        const bool isLost = touch == touches.end() || touch->phase == TouchPhase::BEGAN;
        if (!isLost && touch->phase == TouchPhase::MOVED)
            Drag(*touch);
        else if (isLost || touch->phase == TouchPhase::ENDED)
            LiftFinger();
    }
    const bool hasNewFinger = std::ranges::count(touches, TouchPhase::BEGAN, &Touch::phase) > 0;
    if (hasNewFinger && motion_->isDragging && motion_->Speed() == Point())
        LiftFinger();   // it has only shifted, and rests again
    if (motion_->isDragging) {
        for (const Touch& touch : touches)
            if (!wasDragging && stage())
                stage()->SpoilTap(touch.id);   // what lay under it moves away
        return;
    }
    if (!stage())
        return;   // whoever heard of the scrolling has taken it away
    // A finger that has just landed takes over, and so does an older one that has moved far
    // enough. Unless it catches a glide, the older one scrolls from its next movement on.
    const auto next = std::ranges::find_if(touches, [this](const Touch& touch) {
        const bool setsOut = touch.phase == TouchPhase::MOVED && touch.id != motion_->touchId && StartsScrolling(touch);
        return touch.phase == TouchPhase::BEGAN || setsOut;
    });
    if (next != touches.end())
        PutFingerDown(*next);
}

void ScrollContainer::PutFingerDown(const Touch& touch) {
    Arrange();
    motion_->touchId = touch.id;
    // The speed of an earlier finger must not count for this one.
    motion_->pulls.assign(1, {});
    // In a window of 400 this means less than 40 left to go, in both directions.
    const bool isNearlyStill = std::ranges::all_of(motion_->axes, [](const Axis& axis) {
        return std::abs(axis.to - axis.position) < axis.window * NEARLY_STILL_SHARE;
    });
    // Only a flick without pages is caught by mere touch; a page turn or a movement by request
    // goes on until the finger really drags.
    if (!motion_->isMoving || !motion_->isFreeGlide || isNearlyStill)
        return;   // whoever sees it standing may tap what is there
    motion_->isMoving = false;
    motion_->isDragging = true;
    for (Axis& axis : motion_->axes)
        axis.finger = axis.position;
    stage()->SpoilTap(touch.id);
}

bool ScrollContainer::StartsScrolling(const Touch& touch) const {
    if (touch.isCancelled)
        return false;   // it moves another container already, one within this one or around it
    const Point way = touch.position - touch.startPosition;
    // On a stage whose shorter side is 768, a finger has to move more than 24.
    const double enough = std::min(stage()->width(), stage()->height()) * START_SHARE;
    for (const Axis& axis : motion_->axes) {
        const Axis& other = &axis == &motion_->horizontal ? motion_->vertical : motion_->horizontal;
        const double along = std::abs(way.*axis.part);
        // If only one direction can scroll, the finger has to go mainly that way, so a sideways
        // swipe leaves a vertical list at rest. If both can, either direction is enough.
        const bool isMeant = other.canScroll() || along >= std::abs(way.*other.part);
        if (axis.canScroll() && along > enough && isMeant)
            return true;
    }
    return false;
}

void ScrollContainer::Drag(const Touch& touch) {
    const Point way = touch.MovementIn(*this);
    // This is noted before the drag has begun too, so that a short flick keeps its full speed.
    motion_->pulls.back().way =
        motion_->pulls.back().way - way;   // the content follows the finger, the window does not
    if (!motion_->isDragging) {
        if (!StartsScrolling(touch))
            return;
        motion_->isDragging = true;
        motion_->isMoving = false;
        // The drag starts from what is seen. The way of earlier events is not made up for, so the
        // content does not jump.
        for (Axis& axis : motion_->axes)
            axis.finger = axis.position;
        stage()->SpoilTap(touch.id);
        if (!std::exchange(motion_->isAnnounced, true))
            Dispatch(EventType::SCROLL_START);
        if (!motion_->isDragging)
            return;   // the listener has stopped it
    }
    for (Axis& axis : motion_->axes) {
        if (!axis.canScroll())
            continue;
        axis.finger -= way.*axis.part;
        const double inRange = axis.InRange(axis.finger);
        // Without elastic edges the finger's place is held as well, so the content follows at once
        // when the finger turns back.
        if (!motion_->hasElasticEdges)
            axis.finger = inRange;
        // Beyond an edge the content goes half as far: with a maximum of 300, a finger at 340
        // shows position 320.
        axis.position = inRange + (axis.finger - inRange) / 2;
    }
    ShowPosition();
}

void ScrollContainer::LiftFinger() {
    motion_->touchId = Motion::NO_TOUCH;
    // A finger that did not scroll is merely forgotten, and a movement already running goes on.
    if (!std::exchange(motion_->isDragging, false))
        return;
    const Point speed = motion_->Speed();
    Point target;
    double seconds = 0;
    bool isFreeGlide = false;
    for (const Axis& axis : motion_->axes) {
        const double axisSpeed = axis.canScroll() ? speed.*axis.part : 0;
        double& end = target.*axis.part;
        if (motion_->isPaging && axis.canScroll()) {
            end = axis.PagePosition(axis.PageAfter(axisSpeed));
            const double distance = std::abs(end - axis.position);
            // Easing out starts at three times the average speed, so this duration begins the turn
            // as fast as the finger was: 200 to go at 1500 a second gives 3 * 200 / 1500 = 0.4
            // seconds, before the limits below.
            const double bySpeed = axisSpeed == 0 ? SETTLE_SECONDS : EASE_OUT_SPEED * distance / std::abs(axisSpeed);
            seconds = std::max(seconds, motion_->pageTurnSeconds.value_or(std::clamp(bySpeed, 0.15, DEFAULT_SECONDS)));
        } else if (!axis.isInRange()) {
            end = axis.InRange(axis.position);
            seconds = std::max(seconds, SETTLE_SECONDS);
        } else {
            const double glide = motion_->hasFastDeceleration ? FAST_GLIDE_SECONDS : GLIDE_SECONDS;
            // At 600 a second, a glide of 1.5 seconds leads 600 * 1.5 / 3 = 300 further.
            const double free = axis.position + axisSpeed * glide / EASE_OUT_SPEED;
            const double beyond = motion_->hasElasticEdges ? axis.window * OVERSHOOT_SHARE : 0;
            end = std::clamp(free, -beyond, axis.Maximum() + beyond);
            // A slower finger counts as resting. The test also keeps the division below from
            // meeting a distance of zero.
            if (std::abs(axisSpeed) > 1) {
                isFreeGlide = true;
                // A glide cut short by an edge takes less time in proportion, so it still starts
                // at the finger's speed: 100 of 300 take 0.5 of 1.5 seconds.
                seconds = std::max(seconds, glide * std::abs(end - axis.position) / std::abs(free - axis.position));
            }
        }
    }
    MoveTo(target, seconds, false);
    // This has to follow MoveTo, which clears the flag.
    motion_->isFreeGlide = isFreeGlide;
}

// ---------- as time passes ----------

void ScrollContainer::Advance(double seconds) {
    // The range checks below need the present length of the content, which may have changed since
    // the last frame.
    Arrange();
    auto& pulls = motion_->pulls;
    pulls.back().seconds = seconds;
    pulls.emplace_back();
    // At 60 frames a second, ceil(0.08 * 60) = 5 finished steps stay, and the growing one.
    while (pulls.size() > 1 + std::ceil(MEMORY_SECONDS / seconds))
        pulls.pop_front();

    if (!isScrolling() && !isInRange())
        MoveIntoRange(true);   // it was stopped beyond an edge, or the content has become shorter
    if (!motion_->isMoving)
        return;

    // SCROLL_START is sent here and not in MoveTo, so a request does not call listeners before it
    // has returned. A listener may stop the movement, hence the second test.
    if (!motion_->isSilent && !std::exchange(motion_->isAnnounced, true)) {
        Dispatch(EventType::SCROLL_START);
        if (!motion_->isMoving)
            return;
    }
    motion_->elapsed += seconds;
    // Arrival is decided before the division, so a movement of 0 seconds does not divide by zero.
    const bool hasArrived = motion_->elapsed >= motion_->seconds;
    const double share = hasArrived ? 1 : EaseOut(motion_->elapsed / motion_->seconds);
    for (Axis& axis : motion_->axes)
        axis.position = hasArrived ? axis.to : axis.from + (axis.to - axis.from) * share;
    ShowPosition();
    if (!hasArrived)
        return;
    motion_->isMoving = false;
    // isAnnounced stays set on the way back, so SCROLL_COMPLETE comes only when the content has
    // settled.
    if (!isInRange())
        return MoveIntoRange(motion_->isSilent);   // a flick went beyond an elastic edge
    // The debt is cleared before the event goes out, so a scroll that the listener starts gets a
    // SCROLL_START of its own.
    if (std::exchange(motion_->isAnnounced, false) && !motion_->isSilent)
        Dispatch(EventType::SCROLL_COMPLETE);
}

bool ScrollContainer::isInRange() const {
    return motion_->horizontal.isInRange() && motion_->vertical.isInRange();
}

void ScrollContainer::MoveIntoRange(bool isSilent) {
    const auto& [horizontal, vertical] = motion_->axes;
    MoveTo({horizontal.InRange(horizontal.position), vertical.InRange(vertical.position)}, SETTLE_SECONDS, isSilent);
}

// ---------- what is seen and touched ----------

Rectangle ScrollContainer::BoundsThrough(const Matrix& matrix) const {
    // The size is that of the window; content that reaches beyond it does not count.
    return matrix.Apply(Rectangle{0, 0, width(), height()});
}

DisplayObject* ScrollContainer::HitTest(Point local) {
    // The children are asked first, so that buttons in the content get their touches.
    if (DisplayObject* hit = Container::HitTest(local))
        return hit;
    const bool isSeen = visible() && touchable() && isMaskHit(local);
    return isSeen && Rectangle{0, 0, width(), height()}.Contains(local) ? this : nullptr;   // gaps can be dragged too
}

void ScrollContainer::Draw(Painter& painter) {
    // Children added or resized since the last Advance are seated before they are seen.
    Arrange();
    Container::Draw(painter);
}

}   // namespace Platform
