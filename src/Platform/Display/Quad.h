#pragma once

#include "Platform/Core/Color.h"
#include "Platform/Display/DisplayObject.h"

namespace Platform {

/// A rectangle of one colour: a dimmed background, a mask, a place that takes touches (at alpha 0).
class Quad : public DisplayObject {
public:
    Quad(double width, double height, Color color = WHITE);

    Color color() const { return color_; }
    void SetColor(Color color);
    Rectangle BoundsThrough(const Matrix& matrix) const override;
    void Draw(Painter& painter) override;

private:
    double ownWidth_;
    double ownHeight_;
    Color color_;
};

/// A filled disc around its own (0, 0).
class Disc : public DisplayObject {
public:
    Disc(double radius, Color color = WHITE);

    Rectangle BoundsThrough(const Matrix& matrix) const override;
    DisplayObject* HitTest(Point local) override;
    void Draw(Painter& painter) override;

private:
    double radius_;
    Color color_;
};

}   // namespace Platform
