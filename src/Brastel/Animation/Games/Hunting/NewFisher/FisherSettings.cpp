/*
 * Holds the table of levels and answers questions about it. A level number picks one row; Shoals
 * turns the goals and groups of that row into one list of fish to put into the water.
 * KindsOfAllLevels gathers the figure ids from the same lists, and FishesPoints reads from the XML
 * what each id is worth.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/FisherSettings.h"

#include "Brastel/Utils/LowerCase.h"

namespace Brastel::NewFisher {
namespace {

/// The one for all further levels comes first.
const std::vector<LevelSettings>& LevelTables() {
    // Short names to keep the rows readable. A row gives the timer, the points, the groups and, if
    // there are any, the goals; its index is the level number.
    constexpr auto OPEN = FishType::STANDARDFISH;
    constexpr auto LOW = FishType::STANDARDGROUNDFISH;
    constexpr auto LOW_BAD = FishType::BADGROUNDFISH;
    constexpr auto ADRIFT = FishType::GARBAGE;
    constexpr bool BOTTOM = true;
    // One fish, of kind 10 or kind 13. The inner braces list kinds, not seconds; the crossing
    // times keep their defaults.
    static const Shoal BAD{FishType::BADFISH, 1, {10, 13}};
    static const Kinds FINDS{18, 19, 20, 21, 22, 23, 24, 25};
    static const Kinds TOYS{21, 22, 23};
    // clang-format off
    static const std::vector<LevelSettings> TABLES{
        {80, 130, {{OPEN, 3, {1}}, {LOW, 1, {7, 9}}, BAD, {ADRIFT, 1, {18, 19, 20}}}},
        {50,  30, {{OPEN, 3, {1, 2}}}},
        {50,   0, {{OPEN, 1, {4}}},                                                    {{1, 2, 2}, {2, 3, 2}}},
        {50,  40, {{OPEN, 4, {1, 2, 3}}, {LOW, 1, {7, 9}}, {ADRIFT, 2, FINDS}}},
        {60,  40, {{OPEN, 3, {1, 2, 3}}, {LOW, 1, {7, 12}}, {ADRIFT, 2, FINDS}}},
        {60,   0, {{OPEN, 1, {2}}, {ADRIFT, 1, {1, 2, 3, 4}}},                         {{1, 3, 2}, {4, 2, 2}}},
        {60,   0, {{OPEN, 1, {1, 4}}, BAD, {ADRIFT, 2, FINDS}},                        {{4, 3, 2}, {12, 2, 1, BOTTOM}}},
        {80,  60, {{OPEN, 3, {2, 4}}, BAD, {LOW_BAD, 1, {9, 12}}, {ADRIFT, 4, TOYS}}},
        {60,  60, {{OPEN, 3, {2, 3, 4, 5}}, {LOW, 1, {7, 12}}, BAD, {ADRIFT, 2, TOYS}}},
        {50,   0, {{OPEN, 1, {4}}, BAD, {ADRIFT, 1, FINDS}},                           {{7, 2, 1, BOTTOM}, {5, 3, 2}}},
        {50,   0, {{OPEN, 1, {3, 4, 5}}, BAD, {ADRIFT, 2, FINDS}},            {{9, 2, 1, BOTTOM}, {12, 2, 1, BOTTOM}}},
        {70,   0, {{OPEN, 1, {1, 2, 4}}, BAD, {ADRIFT, 1, {1, 2, 3, 4}}},              {{5, 6, 2}, {2, 8, 2}}},
        {70,   0, {{OPEN, 1, {1, 2, 3, 4}}, {LOW, 1, {7, 9}}, BAD, {ADRIFT, 1, FINDS}}, {{2, 5, 2}, {4, 6, 2}}},
        {70,   0, {{OPEN, 1, {1, 2, 5}}, {LOW, 1, {7, 9}}, BAD, {ADRIFT, 1, FINDS}},   {{5, 6, 2}, {4, 6, 3}}},
        {80, 120, {{OPEN, 3, {2, 3, 4}}, {LOW, 1, {7, 12}}, BAD, {LOW_BAD, 1, {9, 12}}, {ADRIFT, 1, TOYS}}},
        {80, 130, {{OPEN, 4, {2, 4}}, {LOW, 1, {7, 12}}, BAD, {LOW_BAD, 1, {9, 12}}, {ADRIFT, 1, TOYS}}},
    };
    // clang-format on
    return TABLES;
}

}   // namespace

// Such fish are placed near the bottom and keep their depth when they turn, while others choose a
// new one for each leg.
bool Shoal::isGround() const {
    return type == FishType::STANDARDGROUNDFISH || type == FishType::BADGROUNDFISH || type == FishType::CRAB;
}

std::vector<Shoal> LevelSettings::Shoals() const {
    std::vector<Shoal> shoals;
    // A goal becomes a shoal of its count, not of the number to catch. Level 2 asks for two of
    // kind 1 and three of kind 2, and gets two of each, followed by its one fish of kind 4.
    for (const Goal& goal : goals)
        shoals.push_back({goal.isG ? FishType::STANDARDGROUNDFISH : FishType::STANDARDFISH, goal.count, {goal.fish}});
    shoals.insert(shoals.end(), groups.begin(), groups.end());
    return shoals;
}

const LevelSettings& FisherSettings::GetSettingeByLevel(int level) {
    // Level 15 takes row 15, while 0 and 16 both take row 0. If LAST_LEVEL is raised without a new
    // row, at() throws.
    return LevelTables().at(level >= 1 && level <= LAST_LEVEL ? level : 0);
}

// Goes through Shoals, so that kinds named just in a goal are found too. The star kinds, which
// FishesPool::PutStar names itself, are not in the table and so not in this set.
std::set<Kind> FisherSettings::KindsOfAllLevels() {
    std::set<Kind> kinds;
    for (const LevelSettings& level : LevelTables())
        for (const Shoal& shoal : level.Shoals())
            kinds.insert(shoal.kinds.begin(), shoal.kinds.end());
    return kinds;
}

std::map<Kind, HuntScore> FisherSettings::FishesPoints(const XmlElement& group) {
    std::map<Kind, HuntScore> scores;
    for (const XmlElement& figure : group.Children()) {
        const bool isCoins = LowerCase(figure.Text("point_type")) == "coins";
        // If an id occurs twice the later figure wins. A point type other than coins, in whatever
        // case it is written, counts as points.
        scores[figure.Integer("id", -1)] = {figure.Integer("points"), isCoins ? ScoreType::COINS : ScoreType::POINTS};
    }
    return scores;
}

}   // namespace Brastel::NewFisher
