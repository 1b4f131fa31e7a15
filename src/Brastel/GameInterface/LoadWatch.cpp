/*
 * Counts successive steps without pending work, starting again from 0 whenever some is pending,
 * and calls back once the quiet adds up to PATIENCE_SECONDS.
 */
#include "Brastel/GameInterface/LoadWatch.h"

#include "Platform/Device/Application.h"
#include "Platform/Media/Loading.h"

namespace Brastel {

void LoadWatch::Start(Callback onStalled) {
    onStalled_ = std::move(onStalled);
    quietSteps_ = 0;
    everyStep_.Start();
}

void LoadWatch::Stop() {
    everyStep_.Stop();
    onStalled_ = nullptr;
}

void LoadWatch::Look() {
    quietSteps_ = Workers::instance().pendingCount() > 0 ? 0 : quietSteps_ + 1;
    if (quietSteps_ * Application::STEP_SECONDS < PATIENCE_SECONDS)
        return;
    // Stopped before the call, so a callback may call Start again.
    everyStep_.Stop();
    CallOnce(onStalled_);
}

}   // namespace Brastel
