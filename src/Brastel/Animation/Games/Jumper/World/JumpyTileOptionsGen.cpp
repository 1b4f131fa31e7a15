/*
 * Keeps a queue of stands, each placed by its rise over the one before, and deals them from the
 * front while sequences are added at the back. When the queue runs low, GenerateSequence lays a
 * plain run and then one sequence drawn for the current level. The laying helpers read or change
 * the last stand in the queue, so it must not be empty while a sequence is built.
 */
#include "Brastel/Animation/Games/Jumper/World/JumpyTileOptionsGen.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"

namespace Brastel::Jumping {
namespace {

constexpr double PLAIN_STAND_WIDTH = 183;   // design units
constexpr std::size_t DEALT_AHEAD = 50;

}   // namespace

JumpyTileOptionsGen::JumpyTileOptionsGen(const Constants& constants)
    : stageWidth_(constants.width),
      scale_(constants.scale),
      jumpHeight_(constants.DEFAULT_JUMP_HEIGHT),
      tileWidth_(PLAIN_STAND_WIDTH * scale_),
      nextYOffset_(0.7 * jumpHeight_),
      center_((stageWidth_ - tileWidth_) / 2) {
    // Has to come first and by a fixed x, because Next would read the last stand of an empty
    // queue.
    Beside(TileType::NORMAL, constants.INITIAL_X);
    InsertToturialSequence();
    InsertBaseSequenceEasy();
}

TileOptions JumpyTileOptionsGen::GetNextTileOptions() {
    // One sequence a call is enough, as each call takes one stand. The constructor leaves 15 to
    // 17, so the first few calls all add a sequence until more than 50 wait.
    if (tilesOptions_.size() <= DEALT_AHEAD)
        GenerateSequence();
    ++generatedNum_;
    const TileOptions next = tilesOptions_.front();
    tilesOptions_.pop_front();
    return next;
}

// ---- what comes next ----

JumpyTileOptionsGen::Difficulty JumpyTileOptionsGen::GetCurrentLevel() const {
    // Counts stands dealt, not laid: a harder sequence first goes in behind the stands that are
    // still waiting.
    return generatedNum_ <= 200 ? Difficulty::EASY : generatedNum_ <= 400 ? Difficulty::MEDIUM : Difficulty::HARD;
}

std::span<const JumpyTileOptionsGen::Sequence> JumpyTileOptionsGen::Sequences() const {
    using Gen = JumpyTileOptionsGen;
    constexpr Sequence COINS = &Gen::InsertCoinSequence;
    // clang-format off
    static constexpr Sequence EASY[] = {
        COINS, &Gen::InsertSpikeEasy, &Gen::InsertRocketEasy, COINS, &Gen::InsertCrackedEasy, &Gen::InsertSpringEasy};
    static constexpr Sequence MEDIUM[] = {
        COINS, &Gen::InsertSpikeMedium, &Gen::InsertRocketMedium, COINS, &Gen::InsertCrackedMedium, &Gen::InsertSpringMedium};
    // Repeats are weights: of 21 entries 5 are coins, 8 hard, 4 medium and 4 easy. The tables must
    // be static, since the span returned points into them.
    static constexpr Sequence HARD[] = {
        COINS, &Gen::InsertCrackedHard,   &Gen::InsertSpikeHard,   &Gen::InsertRocketHard,   &Gen::InsertSpringHard, COINS,
        COINS, &Gen::InsertCrackedHard,   &Gen::InsertSpikeHard,   &Gen::InsertRocketHard,   &Gen::InsertSpringHard,
        COINS, &Gen::InsertCrackedMedium, &Gen::InsertSpikeMedium, &Gen::InsertRocketMedium, &Gen::InsertSpringMedium,
        COINS, &Gen::InsertCrackedEasy,   &Gen::InsertSpikeEasy,   &Gen::InsertRocketEasy,   &Gen::InsertSpringEasy};
    // clang-format on
    switch (GetCurrentLevel()) {
        case Difficulty::EASY:
            return EASY;
        case Difficulty::MEDIUM:
            return MEDIUM;
        default:
            return HARD;
    }
}

void JumpyTileOptionsGen::GenerateSequence() {
    const Sequence last = lastGenerationFunc_;
    // Draws until the choice differs from the last one. This ends because each table holds several
    // different sequences; at first last is null, which matches none.
    while (lastGenerationFunc_ == last)
        lastGenerationFunc_ = RandomElement(Sequences());
    InsertBaseSequenceEasy();
    if (lastGenerationFunc_ != &JumpyTileOptionsGen::InsertCoinSequence)
        InsertPathToMiddle();
    (this->*lastGenerationFunc_)();
}

// ---- one stand ----

double JumpyTileOptionsGen::Append(TileType type, double x, double rise, bool isMoving) {
    tilesOptions_.push_back({type, x, rise, jumpHeight_, isMoving});
    return x;
}

double JumpyTileOptionsGen::Above(TileType type, double x, bool isMoving) {
    return Append(type, x, nextYOffset_, isMoving);
}

double JumpyTileOptionsGen::Beside(TileType type, double x) {
    return Append(type, x, 0);
}

/// Where there is no room on that side, on the other.
double JumpyTileOptionsGen::NextX(Side direction, double x, bool overlaps) const {
    // Draws a new gap at each call, so turning round does not reuse the first one. On a stage 768
    // wide at scale 1, x = 400 to the right gives at least 593, beyond the limit of 585, so the
    // stand goes left to between 192 and 207.
    const auto step = [&] { return Gap() + (overlaps ? 0 : tileWidth_); };
    const double next = direction == Side::RIGHT ? x + step() : x - step();
    if (next > stageWidth_ - tileWidth_)
        return x - step();
    return next < 0 ? x + step() : next;
}

JumpyTileOptionsGen::Columns JumpyTileOptionsGen::EitherSideOf(double x, bool overlaps) const {
    const Side direction = RandomChance(0.5) ? Side::LEFT : Side::RIGHT;
    return {NextX(direction, x, overlaps), NextX(Opposite(direction), x, overlaps)};
}

double JumpyTileOptionsGen::InnerX() const {
    // At width 768 and scale 1 this is 219.6 to 548.4, so a step to the left, 208 at most, always
    // fits; one to the right may be turned by NextX.
    return Utils::RandomRange(1.2 * tileWidth_, stageWidth_ - 1.2 * tileWidth_);
}

double JumpyTileOptionsGen::Gap() const {
    return RandomInteger(10, 25) * scale_;
}

bool JumpyTileOptionsGen::IsMoving() const {
    const Difficulty level = GetCurrentLevel();
    return level != Difficulty::EASY && RandomInteger(1, level == Difficulty::HARD ? 2 : 3) == 1;
}

}   // namespace Brastel::Jumping
