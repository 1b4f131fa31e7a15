#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <functional>
#include <string>

namespace Brastel::Jumping {

class Tile;

constexpr int STEPS_PER_SECOND = 60;

enum class Side { LEFT, RIGHT };
constexpr Side Opposite(Side side) {
    return side == Side::LEFT ? Side::RIGHT : Side::LEFT;
}

struct Size {
    double width = 0;
    double height = 0;
    Size Scaled(double factor) const { return {width * factor, height * factor}; }
    Size AsWideAs(double other) const { return Scaled(other / width); }
};

/// The measures of the climb follow the stage. Lengths are its pixels, speeds are pixels a step; y grows downward.
struct Constants {
    const double width;
    const double height;
    const double scale;   // of the design

    const double CHARACTER_HEIGHT = height / 9;
    const double TILE_WIDTH = width / 4;   // what lies on a stand is half as wide
    const double DEFAULT_JUMP_HEIGHT = height / 5;
    const double INITIAL_X = width / 7;   // the margin that moving stands and those of a level keep
    const int INITIAL_UP_SPEED = int(height / 100);
    const int INITIAL_DOWN_SPEED = INITIAL_UP_SPEED / 3;
    const int MAX_DOWN_SPEED = INITIAL_UP_SPEED;
    const double HORIZONTAL_SPEED = width / 80;
    static constexpr double ARMOR_TIME = 3;   // seconds
};

enum class JumperSound {
    NORMAL_JUMP,
    ROTATION_JUMP,
    COIN,
    WOOD_COLLISION,
    WOOD_BREAK,
    FIREWORKS,
    LEVEL_FINISHED,
    YEAH_CROWD,
    SPIKE_TOUCHED,
    MAGIC_BUTTON,
    JETPACK,
    JETPACK_OFF,
    FALL,
    GOT_SHEILD,
    WIN,
    SPRING,
    POSITIVE_FEEDBACK,
};

/// What happens on the climb, told the moment it does.
class WorldEvents {
public:
    virtual ~WorldEvents() = default;
    virtual void OnTileAdded(const Tile&) {}
    virtual void OnTileRemoved(const Tile&) {}
    virtual void OnTilesStartedMoving() {}
    virtual void OnTilesStoppedMoving() {}
    virtual void OnNewTileReached(Tile&, Tile* /*previous*/) {}
    virtual void OnTileJumperCollision(bool /*shouldBeDizzy*/) {}   // every landing in a level
    virtual void OnCoinCollected(const Tile&) {}
    virtual void OnSpikeTouched() {}
    virtual void OnSpin(Side) {}
    virtual void OnFallenOut() {}
    virtual void OnSound(JumperSound) {}
};

/// What stands and jumper have in common. Things are as large as their pictures, and that is all they know of them.
struct World {
    Constants constants;
    std::string tilePrefix;   // of the theme: "ice_stand_"
    std::function<Size(const std::string& namePrefix)> pictureSize;
    WorldEvents& events;
};

}   // namespace Brastel::Jumping
