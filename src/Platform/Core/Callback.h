#pragma once

#include <cstddef>
#include <functional>
#include <memory>
#include <utility>

namespace Platform {

using Callback = std::function<void()>;

/// Empties the slot, then calls what was in it: the callee may fill the slot again, or destroy its owner.
template <class... Parameters, class... Arguments>
void CallOnce(std::function<void(Parameters...)>& slot, Arguments&&... arguments) {
    if (auto callback = std::exchange(slot, nullptr))
        callback(std::forward<Arguments>(arguments)...);
}

/// What so many others call when they are done: the last of them calls `onDone`. With none to come it is called at
/// once.
///
///     const Callback countOne = AfterCalls(pictures.size(), std::move(onDone));
///     for (Picture& picture : pictures)
///         picture.Load(countOne);
inline Callback AfterCalls(std::size_t count, Callback onDone) {
    if (count == 0) {
        CallOnce(onDone);
        return [] {};
    }
    return [rest = std::make_shared<std::size_t>(count), last = std::make_shared<Callback>(std::move(onDone))] {
        if (*rest > 0 && --*rest == 0)
            CallOnce(*last);
    };
}

/// Hands out callbacks that fall silent once their owner lets go or is destroyed.
/// Declare it as the last member: it is then the first to go.
///
///     icon_.Load(callbacks_.Bind([this] { ShowIcon(); }));
class CallbackScope {
public:
    CallbackScope() = default;
    CallbackScope(const CallbackScope&) = delete;   // a copy would keep a dead owner's callbacks alive
    CallbackScope& operator=(const CallbackScope&) = delete;

    template <class F>
    auto Bind(F callback) const {
        return [alive = std::weak_ptr(alive_), callback = std::move(callback)](auto&&... arguments) mutable {
            if (!alive.expired())
                callback(std::forward<decltype(arguments)>(arguments)...);
        };
    }
    void Release() { alive_ = std::make_shared<bool>(); }

private:
    std::shared_ptr<bool> alive_ = std::make_shared<bool>();
};

}   // namespace Platform
