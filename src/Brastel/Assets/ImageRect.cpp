/*
 * Scales a display object to the largest size that keeps its proportions inside a rectangle, and
 * places it there in scaled design units.
 */
#include "Brastel/Assets/ImageRect.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {

void ImageRect::InsertImage(DisplayObject& image, double scale, unsigned horizontal, unsigned vertical) const {
    if (horizontal != HORIZINTAL_CENTER || (vertical != VETRICAL_CENTER && vertical != VETRICAL_BOTTOM))
        throw std::invalid_argument("Invalid value!");

    // The smaller ratio wins: at scale 1 a 200 by 100 image in a 400 by 250 rectangle gets min(2,
    // 2.5) = 2, becomes 400 by 200 and leaves 50 of spare height.
    const double fit = std::min(width_ * scale / image.width(), height_ * scale / image.height());
    const double width = image.width() * fit;
    const double height = image.height() * fit;
    const double spareHeight = height_ * scale - height;
    image.SetWidth(width);
    image.SetHeight(height);
    image.SetX(x_ * scale + (width_ * scale - width) / 2);
    image.SetY(y_ * scale + (vertical == VETRICAL_BOTTOM ? spareHeight : spareHeight / 2));
}

}   // namespace Brastel
