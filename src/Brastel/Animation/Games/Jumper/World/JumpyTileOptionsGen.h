#pragma once

#include "Brastel/Animation/Games/Jumper/World/TileOptions.h"
#include "Brastel/Animation/Games/Jumper/World/World.h"

#include <deque>
#include <span>

namespace Brastel::Jumping {

/// Deals the stands of the endless climb: an opening that shows a shield, a spike and a spring, and then for ever a run
/// of plain stands and one of thirteen sequences, never the same twice. They get harder after 200 stands, and after
/// 400.
class JumpyTileOptionsGen {
public:
    explicit JumpyTileOptionsGen(const Constants& constants);
    TileOptions GetNextTileOptions();

private:
    enum class Difficulty { EASY, MEDIUM, HARD };
    using Sequence = void (JumpyTileOptionsGen::*)();
    struct Columns {
        double a;
        double b;
    };

    Difficulty GetCurrentLevel() const;
    std::span<const Sequence> Sequences() const;
    void GenerateSequence();

    // Each lays one stand and gives its x.
    double Above(TileType type, double x, bool isMoving = false);
    double Beside(TileType type, double x);
    double Append(TileType type, double x, double rise, bool isMoving = false);
    void Throws(double jumps) { tilesOptions_.back().jumpHeight = jumps * jumpHeight_; }

    double NextX(Side direction, double x, bool overlaps = false) const;
    double Next(Side direction) const { return NextX(direction, lastX()); }
    Columns EitherSideOf(double x, bool overlaps = false) const;
    double lastX() const { return tilesOptions_.back().x; }
    double InnerX() const;
    double Gap() const;
    bool IsMoving() const;

    void InsertToturialSequence();
    void InsertBaseSequenceEasy();
    void InsertPathToMiddle();
    void InsertCoinSequence();
    void InsertSingleCoinPath(double x, bool isLast);
    void InsertSpikeEasy();
    void InsertSpikeMedium();
    void InsertSpikeHard();
    void InsertRocketEasy();
    void InsertRocketMedium();
    void InsertRocketHard();
    void InsertSpringEasy();
    void InsertSpringMedium();
    void InsertSpringHard();
    void InsertCrackedEasy();
    void InsertCrackedMedium();
    void InsertCrackedHard();

    double stageWidth_;
    double scale_;
    double jumpHeight_;
    double tileWidth_;
    double nextYOffset_;
    double center_;
    std::deque<TileOptions> tilesOptions_;
    unsigned generatedNum_ = 0;
    Sequence lastGenerationFunc_ = nullptr;
};

}   // namespace Brastel::Jumping
