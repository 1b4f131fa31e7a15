#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/Timer.h"

namespace Brastel {

/// Notices a load that will never call back.
///
/// A load is a chain of callbacks over many steps. A fault in any link is reported where it happens and ends the chain
/// there, unknown to whoever waits at its end. But it shows: no file is on its way any more, and nothing happens. A
/// slow disk never looks like that, however slow it is.
class LoadWatch {
public:
    static constexpr double PATIENCE_SECONDS = 3;

    void Start(Callback onStalled);   // called once, unless Stop or another Start comes first
    void Stop();

private:
    void Look();

    int quietSteps_ = 0;
    Callback onStalled_;
    Timer everyStep_{1, Timer::ENDLESS, [this] { Look(); }};
};

}   // namespace Brastel
