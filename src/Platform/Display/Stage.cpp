#include "Platform/Display/Stage.h"

#include <algorithm>

namespace Platform {

namespace {
constexpr int POINTER = -1;                   // the id of a mouse while no button is pressed
constexpr double HOLDS_AFTER_SECONDS = 1.2;   // small children press buttons slowly
}   // namespace

Stage::Stage(double width, double height) : width_(width), height_(height) {
    stage_ = this;
}

Stage::~Stage() = default;

void Stage::Resize(double width, double height) {
    width_ = width;
    height_ = height;
    RequestRedraw();
    Dispatch("resize");
}

void Stage::SetColor(Color color) {
    color_ = color;
    RequestRedraw();
}

void Stage::TouchBegan(int id, Point position) {
    reports_.push_back({id, TouchPhase::BEGAN, position});
}

void Stage::TouchMoved(int id, Point position) {
    reports_.push_back({id, TouchPhase::MOVED, position});
}

void Stage::TouchEnded(int id, Point position, bool isCancelled) {
    reports_.push_back({id, TouchPhase::ENDED, position, isCancelled});
}

void Stage::PointerHovers(std::optional<Point> position) {
    reports_.push_back({POINTER, TouchPhase::HOVER, position});
}

void Stage::CancelTouches() {
    std::vector<int> ids;
    for (const Finger& finger : fingers_)
        ids.push_back(finger.touch.id);
    for (const Report& report : reports_)
        if (report.phase == TouchPhase::BEGAN)
            ids.push_back(report.id);
    for (const int id : ids)   // one that has ended already is not found any more
        reports_.push_back({id, id == POINTER ? TouchPhase::HOVER : TouchPhase::ENDED, std::nullopt, true});
}

void Stage::DeliverTouches() {
    std::vector<Report> waiting = std::exchange(reports_, {});
    do {
        // One event for all fingers, but only the first thing that each of them did; its next one waits for the next.
        std::vector<Report> now;
        std::vector<Report> later;
        for (const Report& report : waiting) {
            const auto isSameFinger = [&](const Report& other) { return other.id == report.id; };
            const auto earlier = std::ranges::find_if(now, isSameFinger);
            if (std::ranges::any_of(later, isSameFinger))
                later.push_back(report);
            else if (earlier == now.end())
                now.push_back(report);
            else if (earlier->phase == report.phase && report.phase != TouchPhase::BEGAN && !earlier->isCancelled)
                GoOn(*earlier, report);
            else
                later.push_back(report);
        }
        TellOfTouches(now);
        waiting = std::move(later);
    } while (!waiting.empty());
}

/// A movement that goes on is one movement, but whoever draws wants to know its bends.
void Stage::GoOn(Report& movement, const Report& next) {
    std::vector<Point> way = std::move(movement.way);
    if (movement.position)
        way.push_back(*movement.position);
    movement = next;
    movement.way = std::move(way);
}

void Stage::TellOfTouches(const std::vector<Report>& reports) {
    // Who has known of a touch on it until now.
    std::vector<Weak<DisplayObject>> former;
    for (Finger& finger : fingers_) {
        former.insert(former.end(), finger.line.begin(), finger.line.end());
        finger.hasChanged = false;
        finger.touch.previousPosition = finger.touch.position;
        finger.touch.way.clear();
        if (finger.touch.phase != TouchPhase::HOVER)
            finger.touch.phase = TouchPhase::STATIONARY;
    }
    bool isWorthTelling = false;
    for (const Report& report : reports)
        isWorthTelling |= Follow(report);
    for (Finger& finger : fingers_)
        isWorthTelling |= Retarget(finger);
    if (!isWorthTelling)
        return;

    std::vector<Touch> touches;
    std::vector<Line> lines;
    std::vector<const EventDispatcher*> touched;
    for (Finger& finger : fingers_) {
        finger.touch.isHolding = finger.hasCompany && finger.seconds > HOLDS_AFTER_SECONDS;
        touches.push_back(finger.touch);
        Line line;
        AppendLine(finger.touch.target.get(), line);
        finger.line.clear();
        for (const auto& object : line) {
            finger.line.emplace_back(static_cast<DisplayObject&>(*object));
            touched.push_back(object.get());
        }
        if (finger.hasChanged)
            lines.push_back(std::move(line));
    }
    std::erase_if(fingers_, [](const Finger& finger) { return finger.touch.phase == TouchPhase::ENDED; });

    // Each object hears the event once, however many fingers are on it, and only while it is here.
    TouchEvent event(std::move(touches));
    std::vector<const EventDispatcher*> told;
    const auto isAmong = [](const auto& all, const auto& object) { return std::ranges::count(all, object.get()) > 0; };
    for (Line& line : lines) {
        std::erase_if(line, [&](const auto& object) { return isAmong(told, object); });
        Send(event, line, [&](EventDispatcher& object) {
            const bool isHere = static_cast<DisplayObject&>(object).stage() == this;
            if (isHere)
                told.push_back(&object);
            return isHere;
        });
    }
    // Those whom the fingers have left, or who have left the stage, hear that there is none any more.
    TouchEvent noTouches({});
    for (const Weak<DisplayObject>& object : former)
        if (object && !isAmong(told, object) && (!isAmong(touched, object) || object->stage() != this)) {
            told.push_back(object.get());
            Send(noTouches, {Ref<EventDispatcher>(*object)});
        }
}

void Stage::SpoilTap(int id) {
    if (Finger* finger = FingerWithId(id))
        finger->touch.isCancelled = true;
}

/// What the report changes in our fingers. False when there is nothing to tell.
bool Stage::Follow(const Report& report) {
    Finger* finger = FingerWithId(report.id);
    if (report.phase == TouchPhase::HOVER && !report.position) {
        std::erase_if(fingers_, [](const Finger& one) { return one.touch.id == POINTER; });
        return finger != nullptr;
    }
    const bool isNew = !finger && (report.phase == TouchPhase::BEGAN || report.phase == TouchPhase::HOVER);
    if (isNew) {
        std::erase_if(fingers_, [](const Finger& one) { return one.touch.id == POINTER; });   // its button went down
        for (Finger& other : fingers_)
            other.hasCompany = true;
        finger = &fingers_.emplace_back();
        finger->touch = {.id = report.id,
                         .previousPosition = *report.position,
                         .startPosition = *report.position,
                         .target = TargetAt(*report.position)};
    }
    if (!finger)
        return false;   // its beginning was before our time

    Touch& touch = finger->touch;
    const Point position = report.position.value_or(touch.position);
    if (report.phase == TouchPhase::MOVED && position == touch.position)
        return false;
    touch.position = position;
    touch.way = report.way;
    touch.way.push_back(position);
    // A second beginning means that the device has lost an end: the finger is still the same to us.
    touch.phase = report.phase == TouchPhase::BEGAN && !isNew ? TouchPhase::MOVED : report.phase;
    touch.isCancelled |= report.isCancelled;
    if (touch.phase == TouchPhase::HOVER)
        touch.target = TargetAt(position);
    finger->hasChanged = true;
    return true;
}

/// A touch whose object has left the stage goes on with the nearest of its containers that is still there, so that
/// whoever follows the finger further up does not lose it. True when that was so.
bool Stage::Retarget(Finger& finger) {
    const auto isHere = [this](const Weak<DisplayObject>& object) { return object && object->stage() == this; };
    if (finger.line.empty() || isHere(finger.touch.target))
        return false;
    const auto next = std::ranges::find_if(finger.line, isHere);
    finger.touch.target = next == finger.line.end() ? nullptr : *next;
    return true;
}

Weak<DisplayObject> Stage::TargetAt(Point position) {
    if (!visible() || !touchable())
        return nullptr;
    DisplayObject* hit = HitTest(position);
    return hit ? *hit : *this;
}

Stage::Finger* Stage::FingerWithId(int id) {
    const auto found = std::ranges::find_if(fingers_, [&](const Finger& finger) { return finger.touch.id == id; });
    return found == fingers_.end() ? nullptr : &*found;
}

void Stage::DeliverFrame(double seconds) {
    for (Finger& finger : fingers_)
        finger.seconds += seconds;
    std::erase_if(frameListeners_,
                  [](const auto& object) { return !object || !object->HasListener(FrameEvent::TYPE); });
    std::vector<Turn> turns;
    for (const Weak<DisplayObject>& object : frameListeners_)
        if (object->stage() == this)
            AppendTurns(*object, FrameEvent::TYPE, turns);
    std::ranges::sort(turns, [](const Turn& a, const Turn& b) {
        return a.priority != b.priority ? a.priority > b.priority : a.order < b.order;
    });
    for (const Turn& turn : turns)
        if (static_cast<DisplayObject&>(*turn.dispatcher).stage() == this) {
            FrameEvent event(seconds);
            Take(turn, event);
        }
}

bool Stage::TakeRedrawRequest() {
    return std::exchange(isRedrawNeeded_, false);
}

void Stage::RequestRedraw() {
    isRedrawNeeded_ = true;
}

}   // namespace Platform
