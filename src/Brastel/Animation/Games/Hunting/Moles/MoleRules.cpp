/*
 * Decides by numbers alone what a level holds, which creature comes next, how fast it moves, what
 * a hit scores and when a star is due. The functions keep no state: the round passes in the moles
 * still wanted, the share of time left and the stars so far.
 */
#include "Brastel/Animation/Games/Hunting/Moles/MoleRules.h"

#include "Brastel/Animation/Games/Hunting/Burrows.h"
#include "Platform/Core/Random.h"

#include <algorithm>
#include <numeric>
#include <stdexcept>

namespace Brastel::Moles {

std::vector<Level> ReadLevels(const XmlElement& levels) {
    levels.RequiredChild("level");
    std::vector<Level> table;
    for (const XmlElement& xml : levels.Children("level")) {
        const Level level{int(table.size()),
                          {xml.Integer("mole_1"), xml.Integer("mole_2"), xml.Integer("mole_3")},
                          xml.Number("time")};
        // Written as a negation so that a time that is not a number is refused too.
        if (!(level.time > 0) || std::ranges::min(level.moles) < 0 || Total(level.moles) == 0)
            throw std::invalid_argument("No time or no moles in " + xml.Path());
        table.push_back(level);
    }
    return table;
}

int Total(const MoleCounts& counts) {
    return std::reduce(counts.begin(), counts.end());
}

// ShowHitScore builds a picture name from this value, so a new score needs a picture to match.
int CalcHitScore(Kind kind) {
    if (IsMole(kind))
        return IsSprinter(kind) ? 20 : 10;
    return kind == Kind::BOMB ? -50 : -10;
}

Kind NextMole(const MoleCounts& stillWanted) {
    // A kind that makes up more than half is certain: for {5, 2, 1}, 10 > 8 gives MOLE_1.
    for (const Kind kind : MOLE_KINDS)
        if (2 * stillWanted[int(kind)] > Total(stillWanted))
            return kind;
    // No majority, as in {2, 3, 3}: MOLE_2 gets about two chances in three, then MOLE_3 the same
    // of the rest, then MOLE_1. With nothing wanted the answer is MOLE_1.
    const int most = std::ranges::max(stillWanted);
    for (const Kind kind : {Kind::MOLE_2, Kind::MOLE_3})
        if (most > 0 && stillWanted[int(kind)] == most && RandomInteger(0, 100) % 3 < 2)
            return kind;
    return Kind::MOLE_1;
}

Kind NextAnimal(const MoleCounts& stillWanted, double timeLeft) {
    const bool hasJustBegun = 1 - timeLeft <= 0.05;
    if (RandomInteger(0, 10) < (hasJustBegun ? 4 : 5))
        return NextMole(stillWanted);
    return RandomChance(0.5) ? Kind::BOMB : Kind::FRIEND;
}

double GetAnimalMoveDelay(Kind kind) {
    if (IsSprinter(kind))
        return kind == Kind::MOLE_2 ? 0.8 : 0.6;
    return RandomRiseSeconds(ANIMAL_MOVE_MIN_DELAY, ANIMAL_MOVE_MAX_DELAY);
}

double GetNextObjectDelay(double timeLeft) {
    return 0.3 + 1.4 * timeLeft + 0.3 * timeLeft * timeLeft;
}

bool IsStarTime(double timeLeft, double taskDone, int starsAppeared) {
    const double passed = 1 - timeLeft;
    // The windows open at 2/8, 4/8 and 6/8 of the time, so the first star is due between 0.25 and
    // 0.375.
    const double opens = (2 + 2 * starsAppeared) / 8.0;
    const bool isInWindow = passed > opens && passed < opens + 1 / 8.0;
    const bool isAhead = (passed < 0.5 && taskDone > 0.5) || (passed > 0.5 && taskDone > 0.8);
    return starsAppeared < MOST_STARS && (isInWindow || isAhead);
}

}   // namespace Brastel::Moles
