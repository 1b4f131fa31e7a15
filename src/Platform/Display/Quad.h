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
    void SetWidth(double width) override;   // one that was made without a width takes it as its own
    void SetHeight(double height) override;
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
    bool Covers(Point local) const override;
    void Draw(Painter& painter) override;

private:
    double radius_;
    Color color_;
};

}   // namespace Platform
