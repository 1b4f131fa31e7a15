#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/DisplayObject.h"

#include <functional>
#include <memory>
#include <type_traits>

namespace Brastel {

class ButtonClickTracker;

/// What a tap calls: a function of the tapped object and its tracker, of the object alone, or of nothing.
class ClickHandler {
public:
    ClickHandler() = default;
    ClickHandler(std::nullptr_t) {}

    template <class F>
    requires(!std::is_same_v<F, ClickHandler>) ClickHandler(F call) {
        if constexpr (std::is_constructible_v<bool, F>)
            if (!static_cast<bool>(call))
                return;   // an empty std::function
        if constexpr (std::is_invocable_v<F&, DisplayObject&, ButtonClickTracker&>)
            Keep(std::move(call));
        else if constexpr (std::is_invocable_v<F&, DisplayObject&>)
            Keep([call = std::move(call)](DisplayObject& tapped, ButtonClickTracker&) mutable { call(tapped); });
        else
            Keep([call = std::move(call)](DisplayObject&, ButtonClickTracker&) mutable { call(); });
    }

    explicit operator bool() const { return bool(call_); }
    void operator()(DisplayObject& tapped, ButtonClickTracker& tracker) const { (*call_)(tapped, tracker); }

private:
    using Call = std::function<void(DisplayObject&, ButtonClickTracker&)>;
    void Keep(Call call) { call_ = std::make_shared<const Call>(std::move(call)); }

    std::shared_ptr<const Call> call_;   // a copy keeps it alive while it runs
};

}   // namespace Brastel
