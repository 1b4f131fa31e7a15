#pragma once

#include "Brastel/Animation/Games/Jumper/Views/JumperGameInfo.h"

namespace Brastel::Jumping {

/// One picture above itself, coming down without end. It keeps its own time, and knows of no pause.
class InfiniteBackground : public Container {
public:
    /// The speed is in pixels a step.
    InfiniteBackground(const Ref<Texture>& picture, double width, double height, double speed, double yOffset = 0);

    void Run() { steps_.Listen(*this); }
    void Stop() { steps_.StopListening(); }
    void SetSpeed(double speed) { speed_ = speed; }

private:
    void MoveDown(double distance);

    Ref<Image> lower_;
    Ref<Image> upper_;
    double height_;
    double speed_;
    Listener<FrameEvent> steps_{[this](FrameEvent&) { MoveDown(speed_); }};
};

/// A picture that covers the stage and keeps its proportions; what is too much is cut off at the top and the sides.
Ref<Image> StillPicture(const Visit& visit, const Texture& picture);

/// What lies behind the stands: a still picture, and layers that pass while the column comes down.
class ParallelBgBase : public Container {
public:
    virtual void TilesStartedMoving() = 0;
    virtual void TilesStoppedMoving() = 0;
};

/// Snow that always falls, and faster on the way up.
class JumpyParallelBg : public ParallelBgBase {
public:
    JumpyParallelBg(const Visit& visit, const Texture& still, const Ref<Texture>& snow);
    void TilesStartedMoving() override;
    void TilesStoppedMoving() override;

private:
    double scale_;
    Ref<InfiniteBackground> snow_;
};

struct LevelPictures {
    Ref<Texture> still;
    Ref<Texture> left;
    Ref<Texture> right;
    Ref<Texture> ground;
};

/// A ground that is soon left behind, and a wall on each side, in front of the stands.
class SleepyParallelBG : public ParallelBgBase {
public:
    SleepyParallelBG(const Visit& visit, const LevelPictures& pictures);
    void TilesStartedMoving() override;
    void TilesStoppedMoving() override;

    const Ref<Container>& front() const { return front_; }
    double GetLeftSideWidth() const { return left_->width(); }
    double GetRightSideWidth() const { return right_->width(); }

private:
    Ref<InfiniteBackground> AddWall(const Ref<Texture>& picture);

    double speed_;
    double stageHeight_;
    Ref<Image> ground_;
    Ref<Container> front_ = Create<Container>();
    Ref<InfiniteBackground> left_;
    Ref<InfiniteBackground> right_;
    Listener<FrameEvent> groundSteps_{[this](FrameEvent&) { ground_->SetY(ground_->y() + speed_); }};
};

}   // namespace Brastel::Jumping
