/*
 * Moves the jumper, a step at a time, through standing, rising, carried and falling. JumpUp begins
 * a rise; MoveUp slows it and, above the middle of the screen, hands what is left to the column,
 * which calls Start when it has come down. MoveDown then asks the column at each step whether he
 * has landed. isMovingUp_ stays set from JumpUp to the first falling step, where Accelerate resets
 * the speed. JumpyJumper wraps round the screen, while SleepyJumper keeps between walls.
 */
#include "Brastel/Animation/Games/Jumper/World/Jumper.h"

#include "Brastel/Animation/Games/Jumper/World/InfiniteTiles.h"

#include <algorithm>
#include <utility>

namespace Brastel::Jumping {
namespace {

// Design units a step
constexpr double FIRST_FALL_SPEED = 5;
constexpr double MAX_SPEED_HORIZONTAL = 12;
constexpr double SPEED_HORIZONTAL_ADDITION = 0.2;
constexpr double SPEED_VERTICAL_ADDITION = 0.5;

constexpr double WRAP_MARGIN = 20;
constexpr double JUMPY_FEET = 0.7;   // of his height, below his position
constexpr double SLEEPY_FEET = 0.65;

Size CharacterSize(const World& world) {
    const Size picture = world.pictureSize("jump_up");
    return picture.Scaled(world.constants.CHARACTER_HEIGHT / picture.height);
}

bool IsAboveStand(const Jumper& jumper, const Tile& tile) {
    return tile.position.x - 0.5 * jumper.size().width <= jumper.position.x &&
           jumper.position.x <= tile.position.x + 0.9 * tile.width();
}

/// The feet have just gone through the top of the stand, by no more than that depth.
bool IsLanding(const Jumper& jumper, const Tile& tile, double feet, double depth) {
    // The depth has to cover a step of the fall, or the feet could be above the stand at one step
    // and past it at the next. With a depth of 10.5, feet 5 below the top still land.
    const double line = jumper.position.y + feet * jumper.size().height;
    return jumper.pose() != Pose::JUMP && IsAboveStand(jumper, tile) && tile.position.y <= line &&
           line <= tile.position.y + depth;
}

}   // namespace

// effects_ is made from size_, so size_ has to stay declared before it.
Jumper::Jumper(const World& world, InfiniteTiles& tiles)
    : world_(world),
      tiles_(tiles),
      size_(CharacterSize(world)),
      effects_(world, size_),
      speedVertical_(FIRST_FALL_SPEED * world.constants.scale),
      speedHorizontal_(world.constants.HORIZONTAL_SPEED) {}

Rectangle Jumper::box() const {
    Rectangle all{-size_.width / 2, -size_.height / 2, size_.width, size_.height};
    // These rectangles lie around his middle, but only the size of the union is used: a flame
    // below him makes the box higher and leaves its corner at his position.
    for (const Rectangle& effect : {effects_.fire(), effects_.flash(), effects_.bubble()})
        if (!effect.isEmpty())
            all = all.Union(effect);
    return {position.x, position.y, all.width, all.height};
}

void Jumper::Step() {
    effects_.Step();
    if (motion_ == Motion::RISING) {
        MoveUp();
    } else if (motion_ == Motion::FALLING) {
        Accelerate();
        MoveDown();
    }
}

// ---- up ----

void Jumper::JumpUp(double height) {
    // A second jump is ignored until the fall has begun.
    if (std::exchange(isMovingUp_, true))
        return;
    if (currentTile)
        currentTile->RemoveCollidedJumper();
    if (pose_ != Pose::JETPACK)
        pose_ = Pose::JUMP;
    motion_ = Motion::RISING;
    jumpHeight_ = height;
    risen_ = 0;
}

void Jumper::JumpUpSpinning(double height, Side direction) {
    if (isMovingUp_)
        return;
    JumpUp(height);
    world_.events.OnSpin(direction);
}

void Jumper::MoveUp() {
    const Constants& constants = world_.constants;
    // A jump of the default height starts at 1.5 times INITIAL_UP_SPEED, one twice as high at 2
    // times. From there the speed changes evenly with the height risen, towards
    // INITIAL_DOWN_SPEED, with which the fall begins.
    const double startSpeed = constants.INITIAL_UP_SPEED * (1 + jumpHeight_ / (2 * constants.DEFAULT_JUMP_HEIGHT));
    const double step = startSpeed - risen_ / jumpHeight_ * (startSpeed - constants.INITIAL_DOWN_SPEED);
    risen_ += step;
    position.y -= step;
    if (risen_ >= jumpHeight_)
        return Start();

    if (pose_ == Pose::JETPACK)
        position.y += size_.height / 2;
    const double remaining = jumpHeight_ - risen_;
    // A rest of no more than MAX_DOWN_SPEED, one step of the column, he rises by himself.
    if ((position.y < constants.height / 2 || pose_ == Pose::JETPACK) && remaining > constants.MAX_DOWN_SPEED) {
        motion_ = Motion::CARRIED;
        tiles_.JumperAboveMiddle(remaining);
    }
}

// ---- down ----

void Jumper::Start() {
    motion_ = Motion::FALLING;
}

double Jumper::speedVerticalAddition() const {
    return SPEED_VERTICAL_ADDITION * world_.constants.scale;
}

void Jumper::Accelerate() {
    // The first step of a fall also ends the jetpack's pose, which JumpUp keeps.
    if (std::exchange(isMovingUp_, false)) {
        effects_.EndSpringJump();
        speedVertical_ = world_.constants.INITIAL_DOWN_SPEED;
        pose_ = Pose::FALL;
    } else {
        speedVertical_ = std::min<double>(speedVertical_ + speedVerticalAddition(), world_.constants.MAX_DOWN_SPEED);
    }
}

void Jumper::MoveDown() {
    position.y += speedVertical_;
    if (tiles_.JumperMovedDown(*this))
        return;
    if (position.y + box().height / 1.7 > world_.constants.height)
        world_.events.OnSound(JumperSound::FALL);
    // The sound starts earlier: with a box 170 high, once his position is less than 100 above the
    // lower edge, and this follows at 85.
    if (position.y + box().height / 2 > world_.constants.height)
        world_.events.OnFallenOut();
}

void Jumper::OnCollision(Tile& tile) {
    currentTile = &tile;
    motion_ = Motion::STANDING;
}

void Jumper::PutOver(const Tile& tile, double shareOfHeight) {
    position = tile.position + Point{(tile.width() - size_.width) / 2, -shareOfHeight * size_.height};
}

// ---- sideways ----

void Jumper::MoveSideways(Side side) {
    position.x += side == Side::LEFT ? -speedHorizontal_ : speedHorizontal_;
    SetSpeedHorizintal(speedHorizontal_ + SPEED_HORIZONTAL_ADDITION * world_.constants.scale);
}

void Jumper::StopSteering() {
    SetSpeedHorizintal(world_.constants.HORIZONTAL_SPEED);
}

void Jumper::SetSpeedHorizintal(double speed) {
    speedHorizontal_ = std::min(speed, MAX_SPEED_HORIZONTAL * world_.constants.scale);
}

// ---- in the endless climb ----

JumpyJumper::JumpyJumper(const World& world, InfiniteTiles& tiles) : Jumper(world, tiles) {
    position = {(world.constants.width - size_.width) / 2, world.constants.height / 1.5};
}

bool JumpyJumper::WillLandOn(const Tile& tile) const {
    return IsLanding(*this, tile, JUMPY_FEET, speedVertical_ + speedVerticalAddition());
}

void JumpyJumper::Steer(Side side) {
    const double stageWidth = world_.constants.width;
    MoveSideways(side);
    // Only the edge he is steered towards counts. On a stage of 600 with a box 60 wide, he leaves
    // left of -30 to come in at 520, or right of 570 to come in at 20.
    if (side == Side::LEFT && position.x < -box().width / 2)
        position.x = stageWidth - box().width - WRAP_MARGIN;
    else if (side == Side::RIGHT && position.x > stageWidth - box().width / 2)
        position.x = WRAP_MARGIN;
}

/// A flight goes on where it was: the column would run away from under a jumper who fell beside it.
void JumpyJumper::Renew() {
    // Comes before the return, so that a jumper in flight gets the grace time too.
    effects_.SpikeTouched();
    if (pose() == Pose::JETPACK || motion_ == Motion::CARRIED)
        return;
    PutOver(tiles_.GetNextUnreachedTile(currentTile), 1);
    isMovingUp_ = true;   // so that the fall begins slowly
    Start();
}

// ---- in a level ----

SleepyJumper::SleepyJumper(const World& world, InfiniteTiles& tiles, double leftWall, double rightWall)
    : Jumper(world, tiles), leftWall_(leftWall), rightWall_(rightWall) {
    // The column must already have a stand here.
    currentTile = tiles.tiles().front().get();
    currentTile->OnCollision(CollisionResult::NORMAL, *this);
    PutOver(*currentTile, 0.5);
}

bool SleepyJumper::WillLandOn(const Tile& tile) const {
    return IsLanding(*this, tile, SLEEPY_FEET, 2 * speedVertical_ + speedVerticalAddition());
}

/// He may have been steered into a stand since the last step.
void SleepyJumper::MoveDown() {
    if (!tiles_.JumperMovedDown(*this))
        Jumper::MoveDown();
}

void SleepyJumper::OnCollision(Tile& tile) {
    Jumper::OnCollision(tile);
    // Puts his feet exactly on the top, however deep they were when the landing was noticed.
    if (tile.type() == TileType::SLEEPY_FULL)
        position.y = tile.position.y - SLEEPY_FEET * size_.height;
}

void SleepyJumper::Steer(Side side) {
    // On a stage of 600 with walls of 30 and a jumper 60 wide, steering keeps his position between
    // 42 and 530. A step that doesn't fit in the room is not taken at all.
    const double room = side == Side::LEFT ? position.x - leftWall_ - size_.width / 5
                                           : world_.constants.width - rightWall_ - size_.width / 1.5 - position.x;
    if (room > speedHorizontal_)
        MoveSideways(side);
}

void SleepyJumper::Teleport(Tile& tile) {
    PutOver(tile, SLEEPY_FEET);
    // The old stand lets him go before the new one is told of him, so that a teleport onto the
    // same stand leaves him on it.
    if (currentTile)
        currentTile->RemoveCollidedJumper();
    tile.OnCollision(CollisionResult::NORMAL, *this);
    OnCollision(tile);
    ChangeAnimation(Pose::IDLE);
}

}   // namespace Brastel::Jumping
