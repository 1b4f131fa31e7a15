/*
 * Carries an event to those who listen, along a line of dispatchers fixed before the first handler
 * runs. Dispatch builds that line, Send walks it, Deliver copies the matching listeners of one
 * dispatcher, and Take calls them one by one. Since handlers may add, remove or destroy listeners
 * meanwhile, Take asks again whether each is still registered. Add keeps entries_ sorted by
 * priority, so delivery needs no sorting.
 */
#include "Platform/Core/Event.h"

#include "Platform/Core/Errors.h"

#include <algorithm>

namespace Platform {

Event::Event(std::string type, bool bubbles, std::any data)
    : type_(std::move(type)), bubbles_(bubbles), data_(std::move(data)) {}

void EventDispatcher::Dispatch(std::string_view type, bool bubbles, std::any data) {
    Event event(std::string(type), bubbles, std::move(data));
    Dispatch(event);
}

void EventDispatcher::Dispatch(Event& event) {
    const auto next = [&](const EventDispatcher* dispatcher) {
        return event.bubbles() ? dispatcher->NextInLine() : nullptr;
    };
    bool isHeard = false;   // most events are not, and then cost nothing
    for (const EventDispatcher* one = this; one && !isHeard; one = next(one))
        isHeard = one->HasListener(event.type());
    if (!isHeard)
        return;

    // The line holds references, so its dispatchers outlive the delivery, and a listener that
    // moves the object elsewhere does not change the route.
    Line line;
    if (event.bubbles())
        AppendLine(this, line);
    else
        line.emplace_back(*this);
    Send(event, line);
}

void EventDispatcher::AppendLine(EventDispatcher* first, Line& line) {
    for (EventDispatcher* one = first; one; one = one->NextInLine())
        line.emplace_back(*one);
}

void EventDispatcher::Send(Event& event, const Line& line, const std::function<bool(EventDispatcher&)>& admits) {
    // Cleared so that an event sent before can be sent again; a prevented default stays prevented.
    event.stopsAtTarget_ = event.stopsNow_ = false;
    event.target_ = line.empty() ? nullptr : line.front().get();
    for (auto next = line.begin(); next != line.end() && !event.stopsAtTarget_; ++next)
        if (!admits || admits(**next))
            (*next)->Deliver(event);
}

void EventDispatcher::Deliver(Event& event) {
    std::vector<Turn> turns;   // whoever begins to listen now hears the next one
    AppendTurns(*this, event.type(), turns);
    for (const Turn& turn : turns) {
        if (event.stopsNow_)
            return;
        Take(turn, event);
    }
}

void EventDispatcher::AppendTurns(EventDispatcher& dispatcher, std::string_view type, std::vector<Turn>& turns) {
    for (const Entry& entry : dispatcher.entries_)
        if (entry.type == type)
            turns.push_back({Ref(dispatcher), entry.handler, entry.priority, entry.order});
}

void EventDispatcher::Take(const Turn& turn, Event& event) {
    // The lock keeps the handler alive through its own call, even if that call destroys its
    // Listener. Has is asked as well, because a living handler may have been removed from this
    // dispatcher.
    const std::shared_ptr<EventHandler> handler = turn.handler.lock();
    if (!handler || !turn.dispatcher->Has(event.type(), handler))
        return;   // stopped listening since
    event.currentTarget_ = turn.dispatcher.get();
    // Still null when no Send has set it, as when Take is called directly.
    if (!event.target_)
        event.target_ = event.currentTarget_;
    Guarded(event.type().c_str(), [&] { handler->call(event); });
}

bool EventDispatcher::HasListener(std::string_view type) const {
    return std::ranges::any_of(entries_, [&](const Entry& entry) { return entry.type == type; });
}

void EventDispatcher::RemoveListeners(std::string_view type) {
    std::erase_if(entries_, [&](const Entry& entry) { return type.empty() || entry.type == type; });
    ListenersChanged(type);
}

void EventDispatcher::Add(std::string_view type, int priority, const std::shared_ptr<EventHandler>& handler) {
    // One count for all dispatchers, so that turns gathered from several can be compared by order
    // of coming.
    static std::uint64_t order = 0;
    // The place is before the first entry of lower priority, thus behind its equals: a 5 added to
    // 5, 0, 0 comes second.
    const auto place = std::ranges::find_if(entries_, [&](const Entry& entry) { return entry.priority < priority; });
    entries_.insert(place, Entry{std::string(type), priority, handler, ++order});
    ListenersChanged(type);
}

void EventDispatcher::Remove(std::string_view type, const std::shared_ptr<EventHandler>& handler) {
    std::erase_if(entries_, [&](const Entry& entry) { return entry.type == type && entry.handler.lock() == handler; });
    ListenersChanged(type);
}

bool EventDispatcher::Has(std::string_view type, const std::shared_ptr<EventHandler>& handler) const {
    return std::ranges::any_of(
        entries_, [&](const Entry& entry) { return entry.type == type && entry.handler.lock() == handler; });
}

}   // namespace Platform
