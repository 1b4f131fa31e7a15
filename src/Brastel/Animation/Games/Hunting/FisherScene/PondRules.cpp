/*
 * Draws the fish of a level, spreads their starting columns and makes the next level harder. The
 * deal and the columns are plain values; PondProgress alone keeps state between levels.
 */
#include "Brastel/Animation/Games/Hunting/FisherScene/PondRules.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel {

PondDeal PondDeal::Draw(int fishCount, int pictures, int contents) {
    PondDeal deal{RandomInteger(0, pictures - 1), {}};
    for (int fish = 0; fish < fishCount; ++fish) {
        int picture = RandomInteger(0, pictures - 1);
        if (contents > 0) {
            const bool isWanted = 2 * fish < fishCount;
            deal.fishes.push_back({picture, isWanted ? deal.wanted : Utils::RandomRange(0, contents - 1, deal.wanted)});
            continue;
        }
        // The first fish is set to the wanted picture outright, so a level with fish has at least
        // one to catch. Others follow by chance: among 14 fish, a draw of 0 or 1 does it.
        if (fish == 0 || 10 * RandomInteger(0, fishCount) < fishCount)
            picture = deal.wanted;
        deal.fishes.push_back({picture, picture});
    }
    return deal;
}

int PondDeal::wantedCount() const {
    return int(std::ranges::count(fishes, wanted, &Fish::identity));
}

std::vector<double> StartColumns(int fishCount, int firstColumn, double columnsAcross) {
    std::vector<double> columns;
    double wrapped = 1.7;
    for (int column = firstColumn; std::ssize(columns) < fishCount; ++column) {
        if (column < columnsAcross - 2) {
            columns.push_back(column);
        } else {
            // With 5 columns across and a start at 0, six fish get 0, 1, 2, 1.7, 1, 2: after a
            // wrapped fish the count restarts at 1.
            columns.push_back(wrapped);
            wrapped += 0.9;
            column = 0;
        }
    }
    return columns;
}

bool PondProgress::FinishLevel() {
    constexpr double FASTEST = 4;
    // Settled before the count rises: after 12 fish the level with 14 still follows.
    const bool goesOn = autoLevelAdvance_ && numFishes_ < MAX_FISHES_TO_CATCH;
    if (autoLevelAdvance_ && !goesOn)
        numFishes_ = initialNumFishes_;
    if (numFishes_ < MAX_FISHES_TO_CATCH)
        numFishes_ += 2;
    else if (fishSpeed_ > FASTEST)
        --fishSpeed_;
    return goesOn;
}

}   // namespace Brastel
