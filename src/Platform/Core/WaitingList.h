#pragma once

#include "Platform/Core/Errors.h"

#include <functional>
#include <utility>
#include <vector>

namespace Platform {

/// All who wait for the same thing to happen, such as the end of a load that several have asked for.
///
///     void Picture::Load(Callback onLoaded) {
///         if (waiting_.Add(std::move(onLoaded)))     // the first to ask sets it going
///             StartReading([this] { waiting_.CallAll(); });
///     }
template <class... Parameters>
class WaitingList {
public:
    using Waiting = std::function<void(Parameters...)>;

    /// True for the first. Whoever asks without a callback waits all the same.
    bool Add(Waiting waiting) {
        waiting_.push_back(std::move(waiting));
        return waiting_.size() == 1;
    }
    bool empty() const { return waiting_.empty(); }
    void Clear() { waiting_.clear(); }   // calls nobody

    /// Each once, in the order in which they came; a fault in one is reported and costs the others nothing. The list is
    /// empty by then: a callee may destroy it, or join it again and wait for the next time.
    void CallAll(Parameters... arguments) {
        for (const Waiting& waiting : std::exchange(waiting_, {}))
            if (waiting)
                Guarded("waiting callback", [&] { waiting(arguments...); });
    }

private:
    std::vector<Waiting> waiting_;
};

}   // namespace Platform
