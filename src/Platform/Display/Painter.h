#pragma once

#include "Platform/Core/Color.h"
#include "Platform/Core/Geometry.h"
#include "Platform/Display/DisplayObject.h"
#include "Platform/Display/Image.h"

#include <array>
#include <functional>
#include <memory>

namespace Platform {

/// Draws the display list: objects tell it what they look like in their own coordinates, the painter batches.
///
///     void Quad::Draw(Painter& painter) { painter.FillRectangle({0, 0, ownWidth_, ownHeight_}, color_); }
class Painter {
public:
    Painter();   // needs a current GL context: the window makes it
    ~Painter();

    /// The window's painter. Throws std::runtime_error when there is no window.
    static Painter& instance();

    void BeginFrame(int width, int height, Color background);
    void EndFrame();

    /// Draws the object with its place, alpha, mask and filter. Containers call it for their children.
    void DrawObject(DisplayObject& object);
    /// Draws it where the matrix puts its own coordinates, also when it is invisible or a mask in its place.
    void DrawObject(DisplayObject& object, const Matrix& matrix, double alpha = 1);

    void DrawTexture(const Texture& texture, const Rectangle& place, Color tint = WHITE,
                     Smoothing smoothing = Smoothing::BILINEAR);
    void FillRectangle(const Rectangle& rectangle, Color color);
    void FillDisc(Point center, double radius, Color color);
    /// One turned and tinted copy of the texture around `center`: for particles and other crowds.
    void DrawSprite(const Texture& texture, Point center, Point size, double rotation,
                    const std::array<float, 4>& rgba);

    /// What `draw` draws goes into the texture, which begins at (0, 0), and nowhere else.
    void DrawInto(TextureStorage& texture, const std::function<void()>& draw);
    void Clear(Color color);   // alpha counts

    struct Statistics {
        int drawCalls = 0;
        int quads = 0;
    };
    const Statistics& statistics() const;   // of the last frame

private:
    struct Implementation;
    std::unique_ptr<Implementation> implementation_;
};

}   // namespace Platform
