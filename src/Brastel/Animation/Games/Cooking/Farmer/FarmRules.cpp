#include "Brastel/Animation/Games/Cooking/Farmer/FarmRules.h"

#include <cmath>

namespace Brastel::FarmRules {

double RowTop(int row, double scaleY, bool areAdsEnabled) {
    constexpr double GAP = 50;   // design units
    return std::floor(((areAdsEnabled ? 300 : 330) + row * (ROW_HEIGHT + GAP)) * scaleY);
}

std::vector<double> MoundPlaces(double stageWidth, double scaleX, double moundWidth) {
    const double leastGap = std::floor(55 * scaleX);
    const double slot = std::floor(2 * moundWidth);
    const int count = int((stageWidth - leastGap) / (leastGap + slot));
    const double gap = std::floor((stageWidth - count * slot) / (count + 1));
    std::vector<double> places;
    for (int mound = 0; mound < count; ++mound)
        places.push_back(gap + mound * (slot + gap) + 0.25 * slot);
    return places;
}

std::optional<Point> Load::Add(int row, double vegetableHeight) {
    if (layers_.empty() || layers_.back().row != row) {
        const Point first = layers_.empty() ? Point{75.0 / 200 * width_, 27.0 / 127 * height_ - 0.8 * vegetableHeight}
                                            : layers_.back().first + Point{vegetableWidth_ / 2, -0.6 * vegetableHeight};
        layers_.push_back({row, first, 1});
        return first;
    }
    Layer& layer = layers_.back();
    const Point place = layer.first + Point{layer.count * vegetableWidth_, 0};
    const bool hasRoom = layers_.size() == 1 ? place.x + vegetableWidth_ < 190.0 / 200 * width_
                                             : layer.count < layers_[layers_.size() - 2].count - 1;
    if (!hasRoom)
        return std::nullopt;
    ++layer.count;
    return place;
}

}   // namespace Brastel::FarmRules
