#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <optional>
#include <vector>

/// Where things lie on the farm, in pixels of the stage.
namespace Brastel::FarmRules {

constexpr int NUM_FARMING_ROWS = 3;
constexpr double ROW_HEIGHT = 82;     // design units
constexpr double LOADED_WIDTH = 18;   // design units, of a vegetable on the vehicle

double RowTop(int row, double scaleY, bool areAdsEnabled);

/// The left edges of a row's mounds; none when not even one fits.
std::vector<double> MoundPlaces(double stageWidth, double scaleX, double moundWidth);

/// The heap of vegetables on the vehicle: a layer for each row, each shorter than the one below and set back by half.
class Load {
public:
    Load(double vehicleWidth, double vehicleHeight, double vegetableWidth)
        : width_(vehicleWidth), height_(vehicleHeight), vegetableWidth_(vegetableWidth) {}

    /// The top left corner of one more vegetable of that row, on the vehicle's picture; none when there is no room.
    std::optional<Point> Add(int row, double vegetableHeight);

private:
    struct Layer {
        int row;
        Point first;
        int count;
    };
    double width_;
    double height_;
    double vegetableWidth_;
    std::vector<Layer> layers_;   // a row that gave nothing has none
};

}   // namespace Brastel::FarmRules
