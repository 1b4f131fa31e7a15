#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"

#include <map>
#include <set>
#include <vector>

namespace Brastel::NewFisher {

/// What a fish is, and the id of its figure.
using Kind = int;
using Kinds = std::vector<Kind>;

enum class FishType { STANDARDFISH, STANDARDGROUNDFISH, BADFISH, BADGROUNDFISH, CRAB, SHARK, GOLDFISH, GARBAGE, STAR };
enum class ScoreType { COINS, POINTS };

/// What the catch of a kind brings; points may be negative.
struct HuntScore {
    int Points = 0;
    ScoreType Type = ScoreType::POINTS;
    bool operator==(const HuntScore&) const = default;
};

/// So many fish, each of one of these kinds.
struct Shoal {
    FishType type;
    int count;
    Kinds kinds;
    int leastSeconds = 8;   // to cross the screen
    int mostSeconds = 18;

    bool isGround() const;
};

struct Goal {
    Kind fish;
    int goal;           // to catch
    int count;          // in the water
    bool isG = false;   // along the bottom
};

/// A level is won by its points or, when it has goals, by these.
struct LevelSettings {
    double timer;
    int points;
    std::vector<Shoal> groups;
    std::vector<Goal> goals = {};

    bool hasGoals() const { return !goals.empty(); }
    std::vector<Shoal> Shoals() const;   // those of the goals first
};

class FisherSettings {
public:
    static constexpr int LAST_LEVEL = 15;

    static const LevelSettings& GetSettingeByLevel(int level);   // all others are alike
    static std::set<Kind> KindsOfAllLevels();
    /// From `points` and `point_type` of the children of <skelda_animations>.
    static std::map<Kind, HuntScore> FishesPoints(const XmlElement& group);
};

}   // namespace Brastel::NewFisher
