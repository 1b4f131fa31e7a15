#pragma once

#include "Brastel/Animation/Games/Jumper/World/JumperEffects.h"

namespace Brastel::Jumping {

class InfiniteTiles;

enum class Pose { IDLE, JUMP, FALL, RIGHT, LEFT, JETPACK, DIZZY };

/// Who climbs. He rises ever more slowly, and above the middle of the screen leaves the rest of a jump to the column,
/// which comes down instead; then he falls until a stand holds him. Nothing moves but in Step, so a pause in the air
/// goes on as the same jump.
class Jumper {
public:
    enum class Motion { STANDING, RISING, CARRIED, FALLING };

    Jumper(const World& world, InfiniteTiles& tiles);
    virtual ~Jumper() = default;
    void Step();

    void Start();   // to fall
    void JumpUp(double height);
    void JumpUpSpinning(double height, Side direction);
    virtual void OnCollision(Tile& tile);
    virtual bool WillLandOn(const Tile& tile) const = 0;

    /// One step to that side, a little faster each time.
    virtual void Steer(Side side) = 0;
    void StopSteering();

    /// A quarter of his size from the top left corner of his picture.
    Point position;
    Point center() const { return position + Point{size_.width / 4, size_.height / 4}; }
    Size size() const { return size_; }
    Rectangle box() const;   // what meets items: from his position, as large as he is with all his effects
    Motion motion() const { return motion_; }
    Pose pose() const { return pose_; }
    void ChangeAnimation(Pose pose) { pose_ = pose; }
    JumperEffects& effects() { return effects_; }
    const JumperEffects& effects() const { return effects_; }

    Tile* currentTile = nullptr;   // of his last landing; none once that has left the column

protected:
    virtual void MoveDown();
    void MoveSideways(Side side);
    void PutOver(const Tile& tile, double shareOfHeight);
    double speedVerticalAddition() const;

    const World& world_;
    InfiniteTiles& tiles_;
    Size size_;
    JumperEffects effects_;
    Motion motion_ = Motion::STANDING;
    bool isMovingUp_ = false;   // until the first step of the fall
    double speedVertical_;
    double speedHorizontal_;

private:
    void MoveUp();
    void Accelerate();
    void SetSpeedHorizintal(double speed);

    Pose pose_ = Pose::IDLE;
    double jumpHeight_ = 0;
    double risen_ = 0;
};

/// The jumper of the endless climb. He bounces off every stand, and who leaves at one side comes in at the other.
class JumpyJumper : public Jumper {
public:
    JumpyJumper(const World& world, InfiniteTiles& tiles);
    bool WillLandOn(const Tile& tile) const override;
    void Steer(Side side) override;
    void Renew();   // after a game over
};

/// The jumper of the levels. He stands until he is told to jump, and stays between the walls.
class SleepyJumper : public Jumper {
public:
    SleepyJumper(const World& world, InfiniteTiles& tiles, double leftWall, double rightWall);
    bool WillLandOn(const Tile& tile) const override;
    void OnCollision(Tile& tile) override;
    void Steer(Side side) override;
    void Teleport(Tile& tile);

private:
    void MoveDown() override;

    double leftWall_;   // their widths
    double rightWall_;
};

}   // namespace Brastel::Jumping
