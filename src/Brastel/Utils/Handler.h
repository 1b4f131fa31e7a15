#pragma once

#include <cstddef>
#include <functional>
#include <memory>
#include <tuple>
#include <type_traits>
#include <utility>

namespace Brastel {

/// A function that is told several things and need not care for all of them: it may take the first few only.
///
///     using OnDrag = Handler<void(DisplayObject&, DragDropTracker&)>;
///     OnDrag a = [](DisplayObject& dragged, DragDropTracker& tracker) { … };
///     OnDrag b = [](DisplayObject& dragged) { … };
///     OnDrag c = [] { … };
///
/// It may let go of its owner while it runs.
template <class Signature>
class Handler;

template <class Result, class... Told>
class Handler<Result(Told...)> {
public:
    Handler() = default;
    Handler(std::nullptr_t) {}

    template <class F>
    requires(!std::is_same_v<F, Handler>) Handler(F call) {
        if constexpr (std::is_constructible_v<bool, F> && !std::is_empty_v<F>)
            if (!static_cast<bool>(call))
                return;   // an empty std::function
        call_ = std::make_shared<const Call>([call = std::move(call)](Told... told) mutable -> Result {
            return CallWithFirst<sizeof...(Told)>(call, std::forward_as_tuple(std::forward<Told>(told)...));
        });
    }

    explicit operator bool() const { return bool(call_); }
    /// Without a function nothing happens, and the result is that of its kind for nothing.
    Result operator()(Told... told) const {
        const std::shared_ptr<const Call> call = call_;
        return call ? (*call)(std::forward<Told>(told)...) : Result();
    }

private:
    using Call = std::function<Result(Told...)>;

    template <std::size_t COUNT, class F>
    static Result CallWithFirst(F& call, std::tuple<Told&&...> told) {
        return [&]<std::size_t... PLACE>(std::index_sequence<PLACE...>)->Result {
            if constexpr (std::is_invocable_v<F&, std::tuple_element_t<PLACE, std::tuple<Told...>>...>) {
                return call(std::get<PLACE>(std::move(told))...);
            } else if constexpr (sizeof...(PLACE) > 0) {
                return CallWithFirst<sizeof...(PLACE) - 1>(call, std::move(told));
            } else {
                static_assert(sizeof...(PLACE) > 0, "This function takes something else than it is told");
            }
        }
        (std::make_index_sequence<COUNT>());
    }

    std::shared_ptr<const Call> call_;
};

}   // namespace Brastel
