#pragma once

#include "Platform/Core/Color.h"
#include "Platform/Core/Geometry.h"
#include "Platform/Display/DisplayObject.h"
#include "Platform/Display/Image.h"

#include <array>
#include <memory>

namespace Platform {

/// Draws the display list: objects tell it what they look like in their own coordinates, the painter batches.
///
///     void Quad::Draw(Painter& painter) { painter.FillRectangle({0, 0, ownWidth_, ownHeight_}, color_); }
class Painter {
public:
    Painter();   // needs a current GL context
    ~Painter();

    /// The painter that the app draws with; display objects that are drawn into textures share it.
    static Painter& instance();

    void BeginFrame(int width, int height, Color background);
    void EndFrame();

    /// Draws the object with its place, alpha, mask and filter. Containers call it for their children.
    void DrawObject(DisplayObject& object);

    void DrawTexture(const Texture& texture, const Rectangle& place, Color tint = WHITE,
                     Smoothing smoothing = Smoothing::BILINEAR);
    void FillRectangle(const Rectangle& rectangle, Color color);
    void FillDisc(Point center, double radius, Color color);
    /// One turned and tinted copy of the texture around `center`: for particles and other crowds.
    void DrawSprite(const Texture& texture, Point center, Point size, double rotation,
                    const std::array<float, 4>& rgba);

    struct Statistics {
        int drawCalls = 0;
        int quads = 0;
    };
    const Statistics& statistics() const;   // of the last frame

private:
    friend class RenderTexture;
    struct Implementation;
    std::unique_ptr<Implementation> implementation_;
};

}   // namespace Platform
