/*
 * Finds what a script describes among the display objects and works out where a finger can touch
 * it. The constructor splits a description into levels, each a kind, a pattern and brackets.
 * `Find` starts from the device layer and the stage and, level by level, collects matches inside
 * the things found so far, then lets the brackets sort or thin them. A bracket that names a
 * neighbour holds a description of its own, which is searched for in the same way. `TouchPointOf`
 * probes a grid of points until a hit test returns the object or something in it.
 */
#include "Things.h"

#include "Words.h"

#include "Platform/Display/Image.h"
#include "Platform/Display/TextField.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

using namespace Platform;

namespace {

constexpr int PROBES_FROM_MIDDLE = 5;   // to each side
constexpr auto NEIGHBOURHOODS = "near,left,right,above,below,on,off";
constexpr auto PLAIN_BRACKETS = "left,right,top,bottom,reachable,anywhere,anyway";
constexpr auto VALUED_BRACKETS = "x,y,at,by,row";

/// The first of these letters that stands outside all brackets.
std::size_t FindOutside(const std::string& text, char letter, std::size_t from) {
    for (int depth = 0; from < text.size(); ++from) {
        // Tested before the depth changes, so a search for "]" that starts just after a "[" stops
        // at its partner. In "a[on=b>c]>d" the search for ">" passes index 6 and returns 9.
        if (depth == 0 && text[from] == letter)
            return from;
        depth += (text[from] == '[') - (text[from] == ']');
    }
    return text.npos;
}

// Multiplies up the chain of parents: 0.5 within 0.5 gives 0.25, and one fully transparent parent
// makes it 0.
double Opacity(const DisplayObject& object) {
    return object.alpha() * (object.parent() ? Opacity(*object.parent()) : 1);
}

std::string WordOf(const DisplayObject& object, const std::string& kind) {
    if (kind == "name")
        return object.name();
    if (kind == "class")
        return object.ClassName();
    const auto* field = dynamic_cast<const TextField*>(&object);
    const std::string shown = kind == "texture" ? TextureNameOf(object) : field ? field->text() : "";
    // Texture and text count only where something shows. Names and classes have returned above, so
    // they match transparent objects too.
    return !shown.empty() && Opacity(object) > 0 ? shown : "";
}

Point MiddleOf(const Things::Found& found) {
    return found.object->StageBounds().center();
}

template <class Measure>
void SortBy(std::vector<Things::Found>& found, Measure measure) {
    // Stable, so things of equal measure keep the order they had, the topmost first.
    std::ranges::stable_sort(found, {}, [&](const Things::Found& one) { return measure(MiddleOf(one)); });
}

bool LiesSo(Point point, const std::string& how, const Rectangle& other) {
    // Directions compare the middles alone, and y grows downwards, so above means a negative y.
    // "off" is not known here: the caller asks for "on" and turns the answer round.
    const Point way = point - other.center();
    return how == "near" || (how == "on" && other.Contains(point)) || (how == "left" && way.x < 0) ||
           (how == "right" && way.x > 0) || (how == "above" && way.y < 0) || (how == "below" && way.y > 0);
}

/// "100..300", "..300" or "100..".
bool isWithin(double value, const std::string& range) {
    const std::size_t dots = range.find("..");
    if (dots == range.npos)
        throw std::runtime_error("Here belongs something like 100..300, not \"" + range + "\"");
    const std::string from = range.substr(0, dots);
    const std::string to = range.substr(dots + 2);
    // Both ends belong to the range, and an empty end sets no limit.
    return (from.empty() || value >= NumberFrom(from, "a number")) &&
           (to.empty() || value <= NumberFrom(to, "a number"));
}

/// Shares of a rectangle, from its middle outwards.
const std::vector<Point>& Probes() {
    // 11 by 11 shares from -5/11 to 5/11, so no probe lies on the very edge. Sorting puts 0,0
    // first.
    static const std::vector<Point> probes = [] {
        std::vector<Point> all;
        for (int row = -PROBES_FROM_MIDDLE; row <= PROBES_FROM_MIDDLE; ++row)
            for (int column = -PROBES_FROM_MIDDLE; column <= PROBES_FROM_MIDDLE; ++column)
                all.push_back(Point{double(column), double(row)} * (1.0 / (2 * PROBES_FROM_MIDDLE + 1)));
        std::ranges::stable_sort(all, {}, [](Point probe) { return std::hypot(probe.x, probe.y); });
        return all;
    }();
    return probes;
}

}   // namespace

Things::Things(const Phone& phone, const std::string& description) : phone_(phone), description_(description) {
    // Runs at least once even for an empty description, so `levels_` always has the last element
    // that `Bracket` and `pattern` rely on.
    for (std::size_t from = 0; from <= description.size();) {
        const std::size_t to = std::min(FindOutside(description, '>', from), description.size());
        levels_.push_back(ReadLevel(description.substr(from, to - from)));
        from = to + 1;
    }
}

Things::Level Things::ReadLevel(const std::string& text) {
    std::size_t open = std::min(text.find('['), text.size());
    // The kind is "name" unless a prefix says otherwise. "texture:piece_*[left]" becomes the kind
    // "texture", the pattern "piece_*" and the bracket "left" without a value.
    Level level{"name", text.substr(0, open), {}};
    if (Match("name:*,texture:*,class:*,text:*", level.pattern)) {
        level.kind = level.pattern.substr(0, level.pattern.find(':'));
        level.pattern.erase(0, level.kind.size() + 1);
    }
    while (open < text.size()) {
        const std::size_t close = FindOutside(text, ']', open + 1);
        if (text[open] != '[' || close == text.npos)
            throw std::runtime_error("The brackets of \"" + text + "\" do not pair");
        const std::string inside = text.substr(open + 1, close - open - 1);
        // The first "=" divides, so a value may hold brackets of its own: [near=a[at=1,2]] is
        // "near" with the value "a[at=1,2]".
        const std::size_t sign = inside.find('=');
        const Narrowing bracket{inside.substr(0, sign), sign == inside.npos ? "" : inside.substr(sign + 1)};
        // "left" and "right" are in both lists: alone they sort, with a value they keep
        // neighbours. An empty value counts as none, so [x=] is refused.
        const bool isKnown = bracket.value.empty()
                                 ? AsNumber(bracket.name) || Match(PLAIN_BRACKETS, bracket.name)
                                 : Match(NEIGHBOURHOODS, bracket.name) || Match(VALUED_BRACKETS, bracket.name);
        if (!isKnown)
            throw std::runtime_error("Nothing is known of [" + inside + "]");
        level.brackets.push_back(bracket);
        open = close + 1;
    }
    return level;
}

std::optional<std::string> Things::Bracket(const std::string& name) const {
    const auto found = std::ranges::find(levels_.back().brackets, name, &Narrowing::name);
    return found == levels_.back().brackets.end() ? std::nullopt : std::optional(found->value);
}

std::vector<Things::Found> Things::Find() const {
    // The device layer comes first because it lies above the stage, and the order of finding is
    // the order of likelihood.
    std::vector<Found> found{{&phone_.application().deviceLayer(), ""}, {&phone_.application().stage(), ""}};
    for (const Level& level : levels_) {
        for (const Found& outer : std::exchange(found, {}))
            if (const auto* container = dynamic_cast<Container*>(outer.object); container && container->visible())
                for (int i = container->childCount() - 1; i >= 0; --i)
                    Collect(*container->ChildAt(i), level, found);
        // Brackets work in the order written, on the matches from all outer things together:
        // [left][1] is the leftmost, [1][left] just the topmost.
        for (const Narrowing& bracket : level.brackets)
            Narrow(found, bracket);
    }
    return found;
}

void Things::Collect(DisplayObject& object, const Level& level, std::vector<Found>& found) const {
    if (!object.visible())
        return;
    // Children go before their container, and the last child first, so that what is drawn on top
    // is found first. An invisible object hides all within it.
    if (const auto* container = dynamic_cast<Container*>(&object))
        for (int i = container->childCount() - 1; i >= 0; --i)
            Collect(*container->ChildAt(i), level, found);
    const std::string word = WordOf(object, level.kind);
    const std::optional<std::string> star = word.empty() ? std::nullopt : Match(level.pattern, word);
    // Where outer matches lie within each other, the same object is reached more than once but
    // kept once.
    if (!star || std::ranges::find(found, &object, &Found::object) != found.end())
        return;
    const Rectangle bounds = object.StageBounds();
    // Objects with empty bounds stay, those wholly off the screen go. `Bracket` reads the last
    // level, so [anywhere] there holds for the outer levels as well.
    if (Bracket("anywhere") || bounds.isEmpty() || !bounds.Intersection(phone_.screen()).isEmpty())
        found.push_back({&object, *star});
}

// Names without a branch here, such as "at" or "anyway", leave the list as it is; callers can ask
// for them through `Bracket`.
void Things::Narrow(std::vector<Found>& found, const Narrowing& bracket) const {
    const std::string& name = bracket.name;
    if (const std::optional<double> number = AsNumber(name)) {
        // Counts from 1, or from the end when negative: of five things, [2] takes index 1 and [-1]
        // index 4. [0] gives index 5, which is not there, and empties the list.
        const long index = *number > 0 ? long(*number) - 1 : long(found.size()) + long(*number);
        const bool isThere = index >= 0 && index < long(found.size());
        found = isThere ? std::vector{found[std::size_t(index)]} : std::vector<Found>{};
    } else if (!bracket.value.empty() && Match(NEIGHBOURHOODS, name)) {
        KeepNeighbours(found, bracket);
    } else if (Match("left,right,top,bottom", name)) {
        const double sign = Match("left,top", name) ? 1 : -1;
        const bool isAcross = Match("left,right", name).has_value();
        SortBy(found, [&](Point middle) { return sign * (isAcross ? middle.x : middle.y); });
    } else if (name == "x" || name == "y") {
        // Middles are in screen units, ranges in design units, hence the division.
        const Point unit = phone_.FromDesign({1, 1});
        std::erase_if(found, [&](const Found& one) {
            return !isWithin(name == "x" ? MiddleOf(one).x / unit.x : MiddleOf(one).y / unit.y, bracket.value);
        });
    } else if (name == "reachable") {
        std::erase_if(found, [&](const Found& one) { return !TouchPointOf(phone_, *one.object); });
    }
}

void Things::KeepNeighbours(std::vector<Found>& found, const Narrowing& bracket) const {
    const std::vector<Found> others = Things(phone_, bracket.value).Find();
    // "on" and "off" look at all the others, the rest at the likeliest one only. If there are no
    // others, "off" keeps everything and the rest keep nothing.
    const bool asksAll = Match("on,off", bracket.name).has_value();
    std::erase_if(found, [&](const Found& one) {
        const auto liesSo = [&](const Found& other) {
            return other.object != one.object &&
                   LiesSo(MiddleOf(one), asksAll ? "on" : bracket.name, other.object->StageBounds());
        };
        if (asksAll)
            return std::ranges::any_of(others, liesSo) != (bracket.name == "on");
        return others.empty() || !liesSo(others.front());
    });
    // The nearest now comes first instead of the topmost; "on" and "off" keep their order.
    if (!asksAll && !others.empty())
        SortBy(found, [from = MiddleOf(others.front())](Point to) { return std::hypot(to.x - from.x, to.y - from.y); });
}

std::optional<Point> TouchPointOf(const Phone& phone, const DisplayObject& object) {
    // Probes spread over the part on the screen, so its middle is tried first, not that of the
    // whole object.
    const Rectangle seen = object.StageBounds().Intersection(phone.screen());
    if (seen.isEmpty() || !isTouchable(object))
        return std::nullopt;
    for (const Point probe : Probes()) {
        const Point point = seen.center() + Point{probe.x * seen.width, probe.y * seen.height};
        // The stage is asked only if the device layer has nothing at that point, since whatever
        // lies there would get the touch.
        const DisplayObject* hit = phone.application().deviceLayer().HitTest(point);
        if (!hit)
            hit = phone.application().stage().HitTest(point);
        if (hit && (hit == &object || hit->isDescendantOf(object)))
            return point;
    }
    return std::nullopt;
}

bool isTouchable(const DisplayObject& object) {
    return object.touchable() && (!object.parent() || isTouchable(*object.parent()));
}

std::string TextureNameOf(const DisplayObject& object) {
    const auto* image = dynamic_cast<const Image*>(&object);
    return image && image->texture() ? image->texture()->name() : "";
}
