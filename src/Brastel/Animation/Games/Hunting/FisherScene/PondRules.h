#pragma once

#include <cstdint>
#include <vector>

namespace Brastel {

/// The fish of one level of the fishing scene, and which of them the cloud asks for.
struct PondDeal {
    struct Fish {
        int picture;
        int identity;   // the number of what it carries or, when fish carry nothing, of its picture
    };
    int wanted;
    std::vector<Fish> fishes;

    /// `contents` is how many different things there are to carry: none, or at least two.
    static PondDeal Draw(int fishCount, int pictures, int contents);
    int wantedCount() const;
};

/// Where the fish of a level begin, from left to right: their left edges, in fish widths.
std::vector<double> StartColumns(int fishCount, int firstColumn, double columnsAcross);

/// How the pond gets fuller from level to level, and from visit to visit.
class PondProgress {
public:
    static constexpr int MAX_FISHES_TO_CATCH = 14;

    PondProgress(int numFishes, bool autoLevelAdvance)
        : numFishes_(numFishes), initialNumFishes_(numFishes), autoLevelAdvance_(autoLevelAdvance) {}

    int numFishes() const { return numFishes_; }
    double fishSpeed() const { return fishSpeed_; }   // seconds to cross the screen
    bool FinishLevel();                               // true: the next one follows at once

private:
    int numFishes_;
    int initialNumFishes_;
    bool autoLevelAdvance_;
    double fishSpeed_ = 10;
};

}   // namespace Brastel
