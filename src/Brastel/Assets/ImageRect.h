#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/DisplayObject.h"

namespace Brastel {

/// A rectangle that shows one picture as large as it fits, in the middle or standing on the lower edge.
///
///     const ImageRect plate(120, 300, 400, 250);      // design units
///     plate.InsertImage(*cake, gameInfo.scale(), ImageRect::HORIZINTAL_CENTER, ImageRect::VETRICAL_BOTTOM);
class ImageRect {
public:
    static constexpr unsigned VETRICAL_CENTER = 1;
    static constexpr unsigned VETRICAL_BOTTOM = 2;
    static constexpr unsigned HORIZINTAL_CENTER = 3;

    ImageRect(double x, double y, double width, double height) : x_(x), y_(y), width_(width), height_(height) {}
    double width() const { return width_; }
    double height() const { return height_; }

    void InsertImage(DisplayObject& image, double scale, unsigned horizontal = HORIZINTAL_CENTER,
                     unsigned vertical = VETRICAL_CENTER) const;

private:
    double x_;
    double y_;
    double width_;
    double height_;
};

}   // namespace Brastel
