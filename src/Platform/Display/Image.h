#pragma once

#include "Platform/Core/Color.h"
#include "Platform/Display/DisplayObject.h"
#include "Platform/Display/Texture.h"

namespace Platform {

/// CELLS: for a few pixels on a large place. Each stays a square with clear edges, whatever its size there.
enum class Smoothing { NONE, BILINEAR, TRILINEAR, CELLS };

/// A texture on the display list.
class Image : public DisplayObject {
public:
    /// Without a texture it is empty and 0 × 0.
    explicit Image(Ref<Texture> texture = nullptr);

    const Ref<Texture>& texture() const { return texture_; }
    /// Shows another picture in the same place and size.
    virtual void SetTexture(Ref<Texture> texture);
    /// Takes the natural size of the texture it now shows.
    void ReadjustSize();

    Color color() const { return color_; }
    void SetColor(Color color);   // multiplied into the picture; white leaves it as it is
    Smoothing smoothing() const { return smoothing_; }
    void SetSmoothing(Smoothing smoothing);

    /// Where nothing is drawn, touches go to what lies below: of a heap, a finger gets what it sees.
    void LimitTouchesToShape() { areTouchesLimited_ = true; }

    Rectangle BoundsThrough(const Matrix& matrix) const override;
    DisplayObject* HitTest(Point local) override;
    void Draw(Painter& painter) override;

private:
    Ref<Texture> texture_;
    double ownWidth_ = 0;
    double ownHeight_ = 0;
    Color color_ = WHITE;
    Smoothing smoothing_ = Smoothing::BILINEAR;
    bool areTouchesLimited_ = false;
};

}   // namespace Platform
