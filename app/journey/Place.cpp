/*
 * Turns words of a step into a spot on the screen: a fixed point, scaled from the design screen,
 * or a description that is looked up when one of the choosing methods is called, not when it is
 * read. The choice is kept as a weakly held object with its last bounds, so that later questions
 * follow the object while it moves. Where no object fits, the app is asked for a control with the
 * same pattern, which leaves an area but no object.
 */
#include "Place.h"

#include <algorithm>

using namespace Platform;

namespace {

Point PairFrom(const std::string& text) {
    const std::size_t comma = text.find(',');
    if (comma == text.npos)
        throw std::runtime_error("Here belong two numbers with a comma, not \"" + text + "\"");
    return {NumberFrom(text.substr(0, comma), "a number"), NumberFrom(text.substr(comma + 1), "a number")};
}

}   // namespace

Place::Place(const Phone& phone, Words& words) : phone_(phone) {
    if (!words.isNumberNext()) {
        things_.emplace(phone, words.Next("a place or a name"));
        return;
    }
    const double x = words.Number("x");
    const Point point = phone.FromDesign({x, words.Number("y")});
    area_ = {point.x, point.y, 0, 0};
}

Point Place::ChooseToTouch(bool mustBeReachable) {
    if (!things_)
        return middle();
    const std::vector<Things::Found> found = things_->Find();
    // With "anyway" no reachable point is sought: the first match whose bounds are not empty will
    // do, even one that takes no touches.
    const bool isAnyway = things_->Bracket("anyway").has_value();
    for (const Things::Found& one : found)
        if (const std::optional<Point> point = isAnyway ? std::nullopt : TouchPointOf(phone_, *one.object)) {
            Take(*one.object);
            return Adjusted(*point);
        }
    if (mustBeReachable && !isAnyway && !found.empty())
        throw NotThere("No finger can reach \"" + things_->description() + "\"");

    const auto covered = std::ranges::find_if(found, [&](const Things::Found& one) {
        return (isAnyway || isTouchable(*one.object)) && !one.object->StageBounds().isEmpty();
    });
    if (covered != found.end())
        Take(*covered->object);
    else if (!TakeControl())
        throw NotThere("Nothing on the screen that takes touches is \"" + things_->description() + "\"");
    // Of a thing that lies half off the screen, the visible half is aimed at.
    const Rectangle seen = area_.Intersection(phone_.screen());
    return Adjusted(seen.isEmpty() ? area_.center() : seen.center());
}

void Place::ChooseAsGoal(const DisplayObject* inHand) {
    if (!things_)
        return;
    for (const Things::Found& one : things_->Find())
        if (!inHand || (one.object != inHand && !one.object->isDescendantOf(*inHand)))
            return Take(*one.object);
    if (!TakeControl())
        throw NotThere("Nothing on the screen is \"" + things_->description() + "\"");
}

void Place::Take(DisplayObject& object) {
    object_ = object;
    area_ = object.StageBounds();
}

bool Place::TakeControl() {
    const std::optional<Rectangle> place = phone_.app().PlaceOf(things_->pattern());
    // Cleared even on failure, or area() would go on refreshing from an object chosen earlier.
    object_ = nullptr;
    area_ = place.value_or(area_);
    return place.has_value();
}

Rectangle Place::area() {
    if (object())
        area_ = object()->StageBounds();
    return area_;
}

Point Place::middle() {
    const Point point = area().center();
    return things_ ? Adjusted(point) : point;
}

// Needs things_ to be set. "at" is a share of the area and replaces the point, "by" then shifts
// it, and "row" sets y last. With x 100 and width 200, "0.25,0" gives x 150 at the area's own y.
Point Place::Adjusted(Point point) const {
    if (const std::optional<std::string> at = things_->Bracket("at"))
        point = {area_.x + area_.width * PairFrom(*at).x, area_.y + area_.height * PairFrom(*at).y};
    if (const std::optional<std::string> by = things_->Bracket("by"))
        point = point + phone_.FromDesign(PairFrom(*by));
    if (const std::optional<std::string> row = things_->Bracket("row"))
        point.y = phone_.FromDesign({0, NumberFrom(*row, "y")}).y;
    return point;
}
