/*
 * Draws what lies behind and beside the stands, and makes it pass while the column moves.
 * InfiniteBackground is the moving part: two copies of a picture that take turns. The two parallax
 * backgrounds put it over a still picture and are told through TilesStartedMoving and
 * TilesStoppedMoving when the column moves; the snow then changes its speed, whereas the walls
 * start and stop.
 */
#include "Brastel/Animation/Games/Jumper/Views/Backgrounds.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel::Jumping {
namespace {

// Design units a step
constexpr double SNOW_SPEED = 1;
constexpr double PASSING_SPEED = 4;

}   // namespace

InfiniteBackground::InfiniteBackground(const Ref<Texture>& picture, double width, double height, double speed,
                                       double yOffset)
    : lower_(AddImage(picture, {})), upper_(AddImage(picture, {})), height_(height), speed_(speed) {
    Utils::StretchOnto(*lower_, {0, -yOffset, width, height});
    Utils::StretchOnto(*upper_, {0, -yOffset - height, width, height});
}

void InfiniteBackground::MoveDown(double distance) {
    const double y = lower_->y() + distance;
    // The overshoot is kept, so that the movement does not jerk: with a height of 800, 795 and a
    // step of 10 give 5, and the upper picture goes to -795. A step must be smaller than the
    // height, for one height at most is taken off.
    lower_->SetY(y >= height_ ? y - height_ : y);
    upper_->SetY(lower_->y() - height_);
}

Ref<Image> StillPicture(const Visit& visit, const Texture& picture) {
    // The larger ratio covers the stage both ways. For a stage of 400 by 800 and a picture of 1000
    // by 1000 it is 0.8, and the part shown is 500 by 1000, beginning at x 250. The minimum keeps
    // rounding from reaching past the picture's edge.
    const double scale = std::max(visit.stageWidth() / picture.width(), visit.stageHeight() / picture.height());
    const double width = std::min<double>(visit.stageWidth() / scale, picture.width());
    const double height = std::min<double>(visit.stageHeight() / scale, picture.height());
    const Rectangle shown{(picture.width() - width) / 2, picture.height() - height, width, height};
    const Ref<Image> image = Create<Image>(Create<Texture>(picture, shown));
    Utils::StretchOnto(*image, {0, 0, visit.stageWidth(), visit.stageHeight()});
    return image;
}

// ---- the endless climb ----

JumpyParallelBg::JumpyParallelBg(const Visit& visit, const Texture& still, const Ref<Texture>& snow)
    : scale_(visit.scale()) {
    const double covering = std::max(visit.stageWidth() / snow->width(), visit.stageHeight() / snow->height());
    snow_ = Create<InfiniteBackground>(snow, snow->width() * covering, snow->height() * covering, SNOW_SPEED * scale_);
    AddChild(StillPicture(visit, still));
    AddChild(snow_);
    snow_->Run();
}

void JumpyParallelBg::TilesStartedMoving() {
    // MoveDown reads the speed at each step, so the snow goes on from where it is, four times as
    // fast.
    snow_->SetSpeed(PASSING_SPEED * scale_);
}

void JumpyParallelBg::TilesStoppedMoving() {
    snow_->SetSpeed(SNOW_SPEED * scale_);
}

// ---- the levels ----

SleepyParallelBG::SleepyParallelBG(const Visit& visit, const LevelPictures& pictures)
    : speed_(PASSING_SPEED * visit.scale()), stageHeight_(visit.stageHeight()) {
    AddChild(StillPicture(visit, *pictures.still));
    // The ground has to be scaled before the walls are made, because AddWall takes its height. The
    // walls go into front_, which the owner must add above the stands.
    ground_ = AddImage(pictures.ground, {});
    ScaleToWidth(*ground_, visit.stageWidth());
    ground_->SetY(stageHeight_ - ground_->height());
    left_ = AddWall(pictures.left);
    right_ = AddWall(pictures.right);
    right_->SetX(visit.stageWidth() - right_->width());
}

Ref<InfiniteBackground> SleepyParallelBG::AddWall(const Ref<Texture>& picture) {
    const double width = picture->width() * stageHeight_ / picture->height();
    // At first the walls end half the ground's height above the bottom of the stage and leave the
    // ground visible there.
    const auto wall = Create<InfiniteBackground>(picture, width, stageHeight_, speed_, ground_->height() / 2);
    front_->AddChild(wall);
    return wall;
}

void SleepyParallelBG::TilesStartedMoving() {
    left_->Run();
    right_->Run();
    // Once the ground has sunk below the stage, it is not moved again.
    if (ground_->y() < stageHeight_)
        groundSteps_.Listen(*this);
}

void SleepyParallelBG::TilesStoppedMoving() {
    left_->Stop();
    right_->Stop();
    groundSteps_.StopListening();
}

}   // namespace Brastel::Jumping
