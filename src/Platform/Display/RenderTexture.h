#pragma once

#include "Platform/Display/DisplayObject.h"
#include "Platform/Display/Texture.h"

namespace Platform {

/// A texture that display objects are drawn into, and that keeps what was drawn.
///
///     auto canvas = Create<RenderTexture>(750, 750);
///     canvas->DrawObject(*brush);                     // where it stands, with its scale, turn, tint and blend mode
///     canvas->DrawBatch([&](auto draw) { for (auto& stamp : stamps) draw(*stamp); });
///     stage.AddChild(Create<Image>(canvas));
///
/// Faults of drawing are exceptions, for the caller to catch.
class RenderTexture : public Texture {
public:
    RenderTexture(double width, double height);

    void DrawObject(DisplayObject& object);   // as it stands in its parent
    void DrawObject(DisplayObject& object, const Matrix& matrix, double alpha = 1);
    void DrawBatch(const std::function<void(const std::function<void(DisplayObject&)>&)>& draw);
    void Clear(Color color = 0);
    Ref<Bitmap> ToBitmap() const;
    /// For a large one that is read over several steps, into a bitmap of its size.
    void ReadRows(Bitmap& bitmap, int firstRow, int rowCount) const;

private:
    void Paint(const std::function<void(Painter&)>& draw);
};

/// What the object looks like, in a picture of that size whose top left corner is `origin` in the object's own space,
/// enlarged by `scale`. The stage gives what is on the screen. Exact where the object is opaque and unscaled.
Ref<Bitmap> DrawToBitmap(DisplayObject& object, int width, int height, Point origin = {}, double scale = 1,
                         Color background = 0);

/// The pixels of a texture as it was drawn, trimmed borders included. It asks the graphics card: read once, not at
/// every step.
///
///     const Ref<Bitmap> nail = PixelsOf(*picture->texture());
///     const bool isClear = AlphaOf(nail->Pixel(nail->width() / 2, row)) == 0;
Ref<Bitmap> PixelsOf(Texture& texture);

}   // namespace Platform
