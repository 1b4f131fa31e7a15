#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"

#include <array>
#include <vector>

/// The rules of the mole hunt, without its pictures. `timeLeft` is the share of a level's time that remains.
namespace Brastel::Moles {

constexpr int HOLES_NUM = 7;
constexpr int MOST_STARS = 3;
constexpr double ANIMAL_MOVE_MAX_DELAY = 2.3;
constexpr double ANIMAL_MOVE_MIN_DELAY = 0.6;

enum class Kind { MOLE_1, MOLE_2, MOLE_3, BOMB, FRIEND };
constexpr std::array MOLE_KINDS{Kind::MOLE_1, Kind::MOLE_2, Kind::MOLE_3};
using MoleCounts = std::array<int, MOLE_KINDS.size()>;

constexpr bool IsMole(Kind kind) {
    return kind < Kind::BOMB;
}
constexpr bool IsSprinter(Kind kind) {
    return kind == Kind::MOLE_2 || kind == Kind::MOLE_3;
}

struct Level {
    int num = 0;   // from 0; its card shows one more
    MoleCounts moles{};
    double time = 0;   // seconds
};
/// Throws for a table without levels, and for a level without time or moles.
std::vector<Level> ReadLevels(const XmlElement& levels);
int Total(const MoleCounts& counts);

int CalcHitScore(Kind kind);
Kind NextMole(const MoleCounts& stillWanted);   // mostly the kind that is wanted most
Kind NextAnimal(const MoleCounts& stillWanted, double timeLeft);
double GetAnimalMoveDelay(Kind kind);         // seconds up, and as many down
double GetNextObjectDelay(double timeLeft);   // 2 s at the start, 0.3 s at the end
/// Each star has its eighth of the time; a child who is ahead with her task gets them sooner.
bool IsStarTime(double timeLeft, double taskDone, int starsAppeared);

}   // namespace Brastel::Moles
