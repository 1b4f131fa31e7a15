/*
 * Plays a row of textures as an image that changes with time. AdvanceTime adds up the time the
 * current frame has been shown and lets FinishFrame move on, often several frames in one step.
 * Callbacks may steer the clip while it does so; commands_ counts such orders, and Tell compares
 * the count before and after a call so that the old course is dropped.
 */
#include "Platform/Display/Clip.h"

#include "Platform/Core/Errors.h"

#include <algorithm>
#include <numeric>

namespace Platform {

Clip::Clip(std::vector<Ref<Texture>> frames, double framesPerSecond)
    : Image(frames.empty() ? nullptr : frames.front()),
      frames_(std::move(frames)),
      seconds_(frames_.size(), 1 / framesPerSecond),
      actions_(frames_.size()) {}

void Clip::SetCurrentFrame(int frame) {
    ++commands_;
    shownSeconds_ = 0;
    Show(frame);
}

void Clip::AddFrame(Ref<Texture> frame) {
    frames_.push_back(std::move(frame));
    // A new frame lasts as long as the one before it.
    seconds_.push_back(seconds_.empty() ? 1 / DEFAULT_FRAMES_PER_SECOND : seconds_.back());
    actions_.emplace_back();
    if (frameCount() == 1)
        Show(0);
}

void Clip::SetFrameSeconds(int frame, double seconds) {
    seconds_.at(frame) = seconds;
}

void Clip::SetFramesPerSecond(double rate) {
    std::ranges::fill(seconds_, 1 / rate);
}

double Clip::totalSeconds() const {
    return std::accumulate(seconds_.begin(), seconds_.end(), 0.0);
}

bool Clip::isComplete() const {
    return !isLooping_ &&
           (frames_.empty() || (currentFrame_ == frameCount() - 1 && shownSeconds_ >= seconds_.back() - TIME_ROUNDING));
}

void Clip::Play() {
    if (isComplete())
        SetCurrentFrame(0);
    ++commands_;
    isPlaying_ = true;
}

void Clip::Pause() {
    ++commands_;
    isPlaying_ = false;
}

// SetCurrentFrame already counts as a command, so a callback that calls this ends the running
// advance.
void Clip::Stop() {
    SetCurrentFrame(0);
    isPlaying_ = false;
}

void Clip::Restart() {
    SetCurrentFrame(0);
    isPlaying_ = true;
}

void Clip::SetFrameAction(int frame, Callback action) {
    actions_.at(frame) = std::move(action);
}

void Clip::AdvanceTime(double seconds) {
    // Looping frames that all last 0 seconds would keep the loop below going for ever.
    if (!isPlaying() || totalSeconds() <= 0)
        return;
    // A callback may let go of the last other reference to the clip.
    const Ref<Clip> keep(*this);
    const Animator* home = animator();
    if (!isAnnounced_ && !Announce())
        return;
    shownSeconds_ += seconds;
    // With frames of 0.1 seconds, a step of 0.25 moves on two frames and leaves 0.05 for the
    // third. TIME_ROUNDING makes up for sums that fall just short.
    while (animator() == home && shownSeconds_ >= seconds_[currentFrame_] - TIME_ROUNDING)
        if (!FinishFrame())
            return;
}

/// This and the following return false when somebody has told the clip what to do meanwhile, or it has ended.
bool Clip::FinishFrame() {
    const bool isLast = currentFrame_ == frameCount() - 1;
    if (isLast && !Tell([this] { Dispatch(EventType::COMPLETE); }))
        return false;
    // The time shown is not reduced here, so isComplete stays true. A looping clip reports
    // COMPLETE too, at the end of each round.
    if (isLast && !isLooping_)
        return false;
    shownSeconds_ -= seconds_[currentFrame_];
    Show(isLast ? 0 : currentFrame_ + 1);
    return Announce();
}

void Clip::Show(int frame) {
    if (frames_.empty())
        return;
    currentFrame_ = std::clamp(frame, 0, frameCount() - 1);
    isAnnounced_ = false;
    SetTexture(frames_[currentFrame_]);
    ReadjustSize();
}

bool Clip::Announce() {
    // Set before the calls, so that a frame is announced once; Show clears it.
    isAnnounced_ = true;
    const bool isLast = currentFrame_ == frameCount() - 1;
    // A copy, as the action may replace itself through SetFrameAction while it runs.
    const Callback action = actions_[currentFrame_];
    return (!action || Tell(action)) && (!isLast || !onLastFrame_ || Tell(Callback(onLastFrame_)));
}

template <class F>
bool Clip::Tell(F&& call) {
    const unsigned commands = commands_;
    Guarded("clip", call);
    return commands == commands_;
}

}   // namespace Platform
