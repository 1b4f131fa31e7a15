#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/Clip.h"
#include "Platform/Display/Container.h"

#include <vector>

namespace QuillamoreApp {

/// A bubble that drifts in now and then, when there is a video to watch, and offers it to whoever taps.
///
///     bubble_ = Create<BubbleAd>(frames, 90, [this] { onBubbleClicked(); }, 1);
///     stage.AddChild(bubble_);
///     bubble_->ResetTimer();       // it comes in 90 seconds
///
/// Its time runs only while it is on the stage.
class BubbleAd : public Container {
public:
    BubbleAd(std::vector<Ref<Texture>> frames, double waitSeconds, Callback onTap, double framesPerSecond = 2);

    void ResetTimer();
    void HideBubble();
    void Stop();   // and leaves the stage, for as long as nobody puts it back

private:
    void Appear();
    void Rest();

    double waitSeconds_;
    Ref<Clip> clip_;
    ButtonClickTracker tap_;
    CallId appearance_ = NO_CALL;
    Ref<Animator> animator_ = Create<Animator>();
    Listener<FrameEvent> frames_{[this](FrameEvent& frame) { animator_->AdvanceTime(frame.seconds); }};
};

}   // namespace QuillamoreApp
