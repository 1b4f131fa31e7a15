#pragma once

#include "Platform/Core/Ref.h"

#include <any>
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace Platform {

class EventDispatcher;

/// Something that happened, on its way to those who listen.
///
/// A bubbling event goes to the object it happened to, then to its containers up to the stage; it arrives only
/// while the sender is on the display list. Delivery is synchronous, in the order in which the listeners came.
class Event {
public:
    explicit Event(std::string type, bool bubbles = false, std::any data = {});
    virtual ~Event() = default;

    const std::string& type() const { return type_; }
    bool bubbles() const { return bubbles_; }
    const std::any& data() const { return data_; }
    template <class T>
    const T& Data() const {
        return std::any_cast<const T&>(data_);
    }

    EventDispatcher* target() const { return target_; }                 // whom it happened to
    EventDispatcher* currentTarget() const { return currentTarget_; }   // whose listeners hear it right now

    void StopPropagation() { stopsAtTarget_ = true; }   // the containers further up do not hear it
    void StopImmediately() { stopsAtTarget_ = stopsNow_ = true; }
    void PreventDefault() { isDefaultPrevented_ = true; }
    bool isDefaultPrevented() const { return isDefaultPrevented_; }

private:
    friend class EventDispatcher;
    std::string type_;
    bool bubbles_;
    std::any data_;
    EventDispatcher* target_ = nullptr;
    EventDispatcher* currentTarget_ = nullptr;
    bool stopsAtTarget_ = false;
    bool stopsNow_ = false;
    bool isDefaultPrevented_ = false;
};

namespace EventType {
constexpr std::string_view ADDED_TO_STAGE = "addedToStage";           // each object of the subtree, inside the call
constexpr std::string_view REMOVED_FROM_STAGE = "removedFromStage";   // that adds or removes it
constexpr std::string_view ADDED = "added";         // bubbles: the stage hears of whatever comes or goes anywhere
constexpr std::string_view REMOVED = "removed";     // heard when it is gone, by its former containers too
constexpr std::string_view COMPLETE = "complete";   // a clip reached its end
constexpr std::string_view ACTIVATE = "activate";   // the application came to the front
constexpr std::string_view DEACTIVATE = "deactivate";
constexpr std::string_view SCROLL_START = "scrollStart";
constexpr std::string_view SCROLL_COMPLETE = "scrollComplete";
constexpr std::string_view CHANGE = "change";
}   // namespace EventType

/// Sent to every object on the stage that listens, once a step.
class FrameEvent : public Event {
public:
    static constexpr std::string_view TYPE = "frame";
    explicit FrameEvent(double seconds) : Event(std::string(TYPE)), seconds(seconds) {}
    const double seconds;
};

/// One handler; the listeners below own it, the dispatchers only look at it.
struct EventHandler {
    std::function<void(Event&)> call;
};

/// What events happen to.
class EventDispatcher : public Counted {
public:
    /// Delivers the event to the listeners, by priority, then in the order in which they came. Listeners may come
    /// and go, and objects may be let go, while this runs; a fault in one listener does not keep it from the others.
    void Dispatch(Event& event);
    void Dispatch(std::string_view type, bool bubbles = false, std::any data = {});

    bool HasListener(std::string_view type) const;
    void RemoveListeners(std::string_view type = {});   // without a type: all of them

protected:
    virtual EventDispatcher* NextInLine() const { return nullptr; }   // who hears a bubbling event after us
    virtual void ListenersChanged(std::string_view /*type*/) {}       // someone came or went

    /// Those who hear an event, one after the other, until somebody stops it. They live at least until all have heard.
    using Line = std::vector<Ref<EventDispatcher>>;
    static void AppendLine(EventDispatcher* first, Line& line);
    /// `admits` is asked for each of them when its turn has come; those it refuses are passed over.
    static void Send(Event& event, const Line& line, const std::function<bool(EventDispatcher&)>& admits = nullptr);

    /// One listener's turn to hear an event.
    struct Turn {
        Ref<EventDispatcher> dispatcher;
        std::weak_ptr<EventHandler> handler;
        int priority;
        std::uint64_t order;   // of coming, among all listeners there are
    };
    static void AppendTurns(EventDispatcher& dispatcher, std::string_view type, std::vector<Turn>& turns);
    static void Take(const Turn& turn, Event& event);

private:
    template <class>
    friend class Listener;
    struct Entry {
        std::string type;
        int priority;
        std::weak_ptr<EventHandler> handler;
        std::uint64_t order;
    };
    void Add(std::string_view type, int priority, const std::shared_ptr<EventHandler>& handler);
    void Remove(std::string_view type, const std::shared_ptr<EventHandler>& handler);
    bool Has(std::string_view type, const std::shared_ptr<EventHandler>& handler) const;
    void Deliver(Event& event);

    std::vector<Entry> entries_;   // in the order in which they hear
};

/// A handler that belongs to its owner: it falls silent when the owner goes.
///
///     Listener<TouchEvent> touches_{[this](TouchEvent& event) { Follow(event); }};
///     Listener<> coins_{[this](Event& event) { count_ += event.Data<int>(); }};
///
///     touches_.Listen(*card);                       // a second time on the same object changes nothing
///     coins_.Listen(stage, "coin_collected");
///     touches_.StopListening(*card);
template <class E = Event>
class Listener {
public:
    explicit Listener(std::function<void(E&)> handler)
        : handler_(std::make_shared<EventHandler>(
              EventHandler{[call = std::move(handler)](Event& event) { call(static_cast<E&>(event)); }})) {}
    Listener(const Listener&) = delete;
    Listener& operator=(const Listener&) = delete;
    ~Listener() { StopListening(); }

    void Listen(EventDispatcher& to, int priority = 0) requires requires { E::TYPE; }
    { Listen(to, E::TYPE, priority); }
    void Listen(EventDispatcher& to, std::string_view type, int priority = 0) {
        if (isListening(to, type))
            return;
        to.Add(type, priority, handler_);
        places_.push_back({to, std::string(type)});
    }
    void StopListening(EventDispatcher& to) {
        std::erase_if(places_, [&](Place& place) {
            if (place.dispatcher.get() && place.dispatcher.get() != &to)
                return false;
            if (place.dispatcher)
                to.Remove(place.type, handler_);
            return true;
        });
    }
    void StopListening() {
        for (Place& place : std::exchange(places_, {}))
            if (place.dispatcher)
                place.dispatcher->Remove(place.type, handler_);
    }
    bool isListening() const {
        for (const Place& place : places_)
            if (place.dispatcher && place.dispatcher->Has(place.type, handler_))
                return true;
        return false;
    }
    bool isListening(const EventDispatcher& to, std::string_view type) const { return to.Has(type, handler_); }
    bool isListening(const EventDispatcher& to) const requires requires { E::TYPE; }
    { return to.Has(E::TYPE, handler_); }

private:
    struct Place {
        Weak<EventDispatcher> dispatcher;
        std::string type;
    };
    std::shared_ptr<EventHandler> handler_;
    std::vector<Place> places_;
};

}   // namespace Platform
