#pragma once

#include <string>
#include <vector>

namespace Brastel {

/// Lays out the obstacle course, and makes it harder after a win and easier after a loss.
///
/// The track is a stack of strips as high as the stage. Heights within a strip are shares of it, from its bottom.
class TrackPlanner {
public:
    static constexpr int LANES = 4;
    static constexpr int NUM_BGs = 9;
    static constexpr int FINISH_STRIP = NUM_BGs - 2;

    struct Block {
        int lane;
        bool isParkedCar;
        std::string texture;
        double shift;   // down from its row
    };
    struct Row {
        int strip;
        double top;
        std::vector<Block> blocks;
    };
    struct Track {
        std::vector<Row> rows;
        double finishTop;
    };

    Track Plan(double finishLineHeight);
    void Learn(bool hasWon);
    double twoObstaclesChance() const { return twoObstaclesChance_; }   // otherwise a row blocks three lanes

private:
    int ChooseLanes(int blockedBefore);
    Row FillRow(int strip, double top, int blocked) const;

    double twoObstaclesChance_ = 0.9;
    std::vector<int> order_{0, 1, 2, 3};   // the blocked lanes come first
    std::vector<int> savedFree_{0, 1, 2, 3};
};

}   // namespace Brastel
