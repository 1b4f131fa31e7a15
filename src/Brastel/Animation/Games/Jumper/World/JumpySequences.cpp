// The sequences of the endless climb, each from its lowest stand to its highest.
#include "Brastel/Animation/Games/Jumper/World/JumpyTileOptionsGen.h"
#include "Platform/Core/Random.h"

namespace Brastel::Jumping {
namespace {

using enum TileType;
using enum Side;

constexpr bool MOVING = true;
// In ordinary jumps. Above the rocket the easy and hard sequences rise 3 + 4 * 0.7 = 5.8 jumps and
// the medium one a little over 6.5, so the throw clears the rest of its sequence.
constexpr double ROCKET_JUMPS = 7;

bool OneIn(int count) {
    return RandomInteger(1, count) == 1;
}

}   // namespace

// Uses fixed columns around center_, so every climb opens alike. Throws changes the last stand
// laid, so it must follow the spring directly. The stand after it lies 2 * 0.7 = 1.4 jumps up: too
// far for an ordinary jump, but within the spring's 2.
void JumpyTileOptionsGen::InsertToturialSequence() {
    Above(NORMAL, center_);
    Above(NORMAL, center_ + tileWidth_);
    Above(SHIELD, center_ - tileWidth_ / 2);
    Above(SPIKE, center_ + tileWidth_ / 2);
    Above(NORMAL, center_ + tileWidth_ / 2);
    Above(SPRING, center_ - tileWidth_ / 2);
    Throws(2);
    Append(NORMAL, center_ - tileWidth_ / 2, 2 * nextYOffset_);
}

/// In pairs that lie about level.
void JumpyTileOptionsGen::InsertBaseSequenceEasy() {
    double x = center_;
    bool rises = true;
    for (int count = RandomInteger(7, 9); count > 0; --count) {
        // yOffset counts from the stand before. The jitter may be negative, so the second of a
        // pair can lie a little lower than the first.
        Append(NORMAL, x, (rises ? nextYOffset_ : 0) + RandomInteger(-50, 50) * scale_);
        rises = !rises;
        // rises is already flipped for the stand to come: one that rises may overlap this column,
        // but a level one must keep a whole width clear or the two would run into each other.
        x = NextX(OneIn(2) ? LEFT : RIGHT, x, rises);
    }
}

void JumpyTileOptionsGen::InsertPathToMiddle() {
    const double first = Above(NORMAL, Next(RIGHT));
    Above(NORMAL, Next(first > stageWidth_ / 2 ? LEFT : RIGHT));
}

// ---- a flight through coins ----

void JumpyTileOptionsGen::InsertCoinSequence() {
    // An index, since the throw is known only once everything above the rocket is laid. Nothing
    // leaves the queue in between, so it stays right.
    const std::size_t rocket = tilesOptions_.size();
    Above(ROCKET, Next(RIGHT));
    double x = Above(NORMAL, Next(RIGHT));
    for (int path = 0, paths = RandomInteger(3, 7); path < paths; ++path) {
        InsertSingleCoinPath(x, path == paths - 1);
        x = NextX(path % 2 == 0 ? RIGHT : LEFT, x);
    }
    Above(NORMAL, Next(LEFT));
    // Starts at the rocket itself, whose jumpHeight is already one jump. With its own 0.7 and the
    // rise S of all that follows, the throw becomes 1.7 + S jumps, so it ends 1.7 above the last
    // stand however many coins were drawn.
    for (std::size_t index = rocket; index < tilesOptions_.size(); ++index)
        tilesOptions_[rocket].jumpHeight += tilesOptions_[index].yOffset;
}

void JumpyTileOptionsGen::InsertSingleCoinPath(double x, bool isLast) {
    // The first coin keeps a whole row's distance and the others half of one: seven coins rise 0.7
    // + 6 * 0.35 = 2.8 jumps, fifteen rise 5.6.
    for (int coin = 0, coins = RandomInteger(7, 15); coin < coins; ++coin)
        Append(COIN_ONLY, x, coin == 0 ? nextYOffset_ : nextYOffset_ / 2);
    const double spike = NextX(OneIn(2) ? LEFT : RIGHT, x);
    Above(FLYING_SPIKE, spike, !isLast && !OneIn(3));
}

// ---- spikes ----

void JumpyTileOptionsGen::InsertSpikeEasy() {
    // Above lays the stand and returns its x, so this line both adds the first stand and sets the
    // two columns for the rest.
    const auto [a, b] = EitherSideOf(Above(NORMAL, InnerX()));
    Above(NORMAL, a);
    Beside(NORMAL, Next(RIGHT));
    Above(SHIELD, b, OneIn(2));
    Above(SPIKE, b);
    const double cracked = Next(LEFT);
    Above(CRACKED, cracked, OneIn(3));
    Above(NORMAL, Next(LEFT));
}

void JumpyTileOptionsGen::InsertSpikeMedium() {
    const auto [a, b] = EitherSideOf(Above(NORMAL, InnerX()));
    Above(SHIELD, a);
    Beside(NORMAL, Next(RIGHT));
    Above(SPIKE, b);
    Above(NORMAL, b, OneIn(2));
    const double cracked = Next(LEFT);
    Above(CRACKED, cracked, OneIn(2));
    Above(NORMAL, Next(LEFT));
}

void JumpyTileOptionsGen::InsertSpikeHard() {
    const double inner = InnerX();
    // The shield takes the rise and the plain stand is then laid level with it, so their order
    // matters.
    Above(SHIELD, NextX(RIGHT, inner));
    const auto [a, b] = EitherSideOf(Beside(NORMAL, inner));
    Above(NORMAL, b);
    Above(NORMAL, a);
    Above(NORMAL, b);
    Above(SPIKE, a);
    Above(NORMAL, b, MOVING);
    Above(NORMAL, a, MOVING);
    Above(NORMAL, center_, MOVING);
}

// ---- rockets; the stands that they pass lie a whole jump apart ----

void JumpyTileOptionsGen::InsertRocketEasy() {
    const double first = Above(NORMAL, InnerX());
    const Side direction = OneIn(2) ? LEFT : RIGHT;
    const double a = Above(ROCKET, NextX(direction, first));
    Throws(ROCKET_JUMPS);
    Append(NORMAL, Next(LEFT), jumpHeight_);
    const double middle = Append(NORMAL, Next(RIGHT), jumpHeight_);
    Append(NORMAL, Next(LEFT), jumpHeight_);
    const double e = Beside(NORMAL, NextX(Opposite(direction), middle));
    Above(NORMAL, e);
    Above(SPIKE, e);
    Above(NORMAL, e, OneIn(2));
    Above(NORMAL, a, OneIn(2));
}

void JumpyTileOptionsGen::InsertRocketMedium() {
    const double a = NextX(RIGHT, Above(NORMAL, InnerX()));
    Above(ROCKET, a, OneIn(2));
    Throws(ROCKET_JUMPS);
    Append(NORMAL, Next(LEFT), jumpHeight_);
    const double middle = Append(NORMAL, Next(RIGHT), jumpHeight_);
    Append(NORMAL, Next(LEFT), jumpHeight_);
    Above(NORMAL, NextX(LEFT, middle));
    Beside(NORMAL, Above(SPIKE, Next(LEFT)));
    const double f = Next(LEFT);
    Append(NORMAL, f, RandomInteger(5, 10));
    Above(SPIKE, f);
    Above(NORMAL, f, OneIn(2));
    Above(NORMAL, f, OneIn(2));
}

void JumpyTileOptionsGen::InsertRocketHard() {
    // Starts with Beside, so it takes its height from whatever was laid just before, and rises two
    // rows, 1.4 jumps, in all.
    const auto crackedThenShieldAndSpike = [this] {
        Beside(NORMAL, Next(LEFT));
        Above(NORMAL, lastX());
        Beside(CRACKED, Next(RIGHT));
        Above(SHIELD, lastX());
        Beside(SPIKE, Next(LEFT));
    };
    Above(NORMAL, InnerX());
    crackedThenShieldAndSpike();
    Above(ROCKET, Next(RIGHT));
    Throws(ROCKET_JUMPS);
    Append(NORMAL, Next(LEFT), jumpHeight_);
    Append(NORMAL, Next(RIGHT), jumpHeight_);
    Append(SHIELD, Next(LEFT), jumpHeight_);
    Above(SPIKE, lastX());
    crackedThenShieldAndSpike();
    Above(NORMAL, lastX());
    Beside(NORMAL, Next(RIGHT));
}

// ---- springs ----

void JumpyTileOptionsGen::InsertSpringEasy() {
    const auto [a, b] = EitherSideOf(Above(NORMAL, InnerX()));
    // Stands still at the easy level. The hard level draws this sequence too, and there it moves
    // half the time.
    Above(NORMAL, b, IsMoving());
    Above(SPRING, a);
    // Enough for the second row above the spring, at 1.4 jumps, but not for the third, at 2.1.
    Throws(1.9);
    Beside(SHIELD, Next(RIGHT));
    Above(SPIKE, b);
    Above(NORMAL, a, IsMoving());
    Above(NORMAL, b);
    Beside(NORMAL, a);
    Above(NORMAL, center_, MOVING);
}

void JumpyTileOptionsGen::InsertSpringMedium() {
    const double left = NextX(LEFT, Above(NORMAL, center_));
    Above(NORMAL, left, IsMoving());
    Above(SPRING, left);
    Throws(1.6);
    Above(SPIKE, Next(RIGHT));
    Above(SHIELD, left);
    Above(NORMAL, left);
    Above(SPIKE, left, MOVING);
    Above(NORMAL, left + Gap());
    Above(NORMAL, center_, MOVING);
}

void JumpyTileOptionsGen::InsertSpringHard() {
    const double left = NextX(LEFT, Above(NORMAL, center_));
    const double right = NextX(RIGHT, center_);
    Above(NORMAL, right, MOVING);
    Above(SHIELD, NextX(RIGHT, left), MOVING);
    Above(SPRING, left, MOVING);
    Throws(1.9);
    Above(NORMAL, right, MOVING);
    Above(SPIKE, left, MOVING);
    Above(NORMAL, right, MOVING);
    Above(NORMAL, center_, MOVING);
}

// ---- cracked stands ----

void JumpyTileOptionsGen::InsertCrackedEasy() {
    // Overlapping columns lie just a gap of 10 to 25 units to either side of the first stand, so
    // the climb goes almost straight up.
    const auto [a, b] = EitherSideOf(Above(NORMAL, InnerX()), true);
    for (int count = 0; count < 3; ++count) {
        Above(CRACKED, b);
        Above(NORMAL, a, IsMoving());
    }
    Above(NORMAL, center_, MOVING);
}

void JumpyTileOptionsGen::InsertCrackedMedium() {
    const auto [a, b] = EitherSideOf(Above(NORMAL, InnerX()));
    Above(CRACKED, b, MOVING);
    Above(NORMAL, a);
    Above(CRACKED, b, MOVING);
    Above(NORMAL, a, MOVING);
    Above(CRACKED, b, IsMoving());
    Above(NORMAL, a);
    Above(NORMAL, center_, MOVING);
}

void JumpyTileOptionsGen::InsertCrackedHard() {
    const auto [a, b] = EitherSideOf(Above(NORMAL, InnerX()));
    Above(CRACKED, b, MOVING);
    Above(NORMAL, a);
    // From here three cracked stands follow each other, which leaves 4 * 0.7 = 2.8 jumps between
    // the plain ones below and above.
    Above(CRACKED, b, MOVING);
    Above(CRACKED, a, MOVING);
    Above(CRACKED, b, MOVING);
    Above(NORMAL, a);
    Above(CRACKED, center_, MOVING);
}

}   // namespace Brastel::Jumping
