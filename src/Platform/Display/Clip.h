#pragma once

#include "Platform/Animation/Animator.h"
#include "Platform/Display/Image.h"

#include <vector>

namespace Platform {

/// A moving picture made of textures, drawn frame by frame.
///
/// It moves only while an animator has it and it plays; `SetCurrentFrame` works at any time. Each frame is drawn in its
/// own size; the clip's size is that of the frame it shows.
///
///     auto bird = Create<Clip>(atlas.FindAll("fly"), 12);
///     animator.Add(bird);
class Clip : public Image, public Animatable {
public:
    static constexpr double DEFAULT_FRAMES_PER_SECOND = 12;
    explicit Clip(std::vector<Ref<Texture>> frames, double framesPerSecond = DEFAULT_FRAMES_PER_SECOND);

    int frameCount() const { return int(frames_.size()); }
    int currentFrame() const { return currentFrame_; }
    void SetCurrentFrame(int frame);
    const std::vector<Ref<Texture>>& frames() const { return frames_; }
    void AddFrame(Ref<Texture> frame);
    void SetFrameSeconds(int frame, double seconds);
    void SetFramesPerSecond(double rate);
    double totalSeconds() const;

    bool isLooping() const { return isLooping_; }
    void SetLooping(bool isLooping) { isLooping_ = isLooping; }
    bool isPlaying() const { return isPlaying_ && !isComplete(); }
    bool isComplete() const;   // the time of the last frame is over, and it does not loop
    void Play();               // a complete one starts again
    void Pause();
    void Stop();      // back to the first frame
    void Restart();   // from the first frame

    /// Called when the frame appears. Several frames may pass within one step; none of their actions is left out.
    void SetFrameAction(int frame, Callback action);
    /// Called the moment the last frame appears, where COMPLETE comes when its time is over (at the end of every
    /// round).
    void SetOnLastFrame(Callback action) { onLastFrame_ = std::move(action); }

    void AdvanceTime(double seconds) override;

private:
    void Show(int frame);
    bool Announce();
    bool FinishFrame();
    template <class F>
    bool Tell(F&& call);

    std::vector<Ref<Texture>> frames_;
    std::vector<double> seconds_;
    std::vector<Callback> actions_;
    Callback onLastFrame_;
    int currentFrame_ = 0;
    double shownSeconds_ = 0;   // of the current frame
    bool isAnnounced_ = false;
    unsigned commands_ = 0;   // counts what others told it to do
    bool isLooping_ = true;
    bool isPlaying_ = true;
};

}   // namespace Platform
