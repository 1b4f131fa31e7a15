/*
 * A texture that can be drawn into and read back. Drawing passes through Paint, which points the
 * window's painter at the storage for the length of a callback and then asks the stage for a
 * redraw. Reading back uses the same redirection, and the free functions draw into a temporary
 * texture to get a bitmap.
 */
#include "Platform/Display/RenderTexture.h"

#include "Platform/Display/Painter.h"
#include "Platform/Display/PixelFormat.h"
#include "Platform/Display/Stage.h"

#include <GLES3/gl3.h>

#include <cmath>

namespace Platform {

// The storage is rounded up to whole pixels while the visible part keeps the exact size: 10.5 gets
// 11 pixels. Clearing already draws, so this throws without a window.
RenderTexture::RenderTexture(double width, double height)
    : Texture(Texture(Create<TextureStorage>(int(std::ceil(width)), int(std::ceil(height)))), {0, 0, width, height}) {
    Clear();
}

void RenderTexture::DrawObject(DisplayObject& object) {
    DrawObject(object, object.ToParent());
}

void RenderTexture::DrawObject(DisplayObject& object, const Matrix& matrix, double alpha) {
    Paint([&](Painter& painter) { painter.DrawObject(object, matrix, alpha); });
}

// The target is switched once for the whole batch. The function handed to `draw` refers to local
// state and must not be kept after the call.
void RenderTexture::DrawBatch(const std::function<void(const std::function<void(DisplayObject&)>&)>& draw) {
    Paint(
        [&](Painter& painter) { draw([&](DisplayObject& object) { painter.DrawObject(object, object.ToParent()); }); });
}

void RenderTexture::Clear(Color color) {
    Paint([&](Painter& painter) { painter.Clear(color); });
}

void RenderTexture::Paint(const std::function<void(Painter&)>& draw) {
    Painter& painter = Painter::instance();
    painter.DrawInto(storage(), [&] { draw(painter); });
    Stage::RequestRedraw();   // an image may be showing it
}

Ref<Bitmap> RenderTexture::ToBitmap() const {
    const Ref<Bitmap> bitmap = Create<Bitmap>(storage().width(), storage().height());
    ReadRows(*bitmap, 0, bitmap->height());
    return bitmap;
}

// DrawInto serves only to make the storage the framebuffer being read; nothing changes, so no
// redraw is requested.
void RenderTexture::ReadRows(Bitmap& bitmap, int firstRow, int rowCount) const {
    Painter::instance().DrawInto(storage(), [&] { ReadPixels(bitmap, firstRow, rowCount); });
}

Ref<Bitmap> DrawToBitmap(DisplayObject& object, int width, int height, Point origin, double scale, Color background) {
    RenderTexture picture(width, height);
    picture.Clear(background);
    // Moves `origin` to the bitmap's corner: with origin x 100 and scale 2, the object's x 110
    // lands at 220 - 200 = 20.
    picture.DrawObject(object, {scale, 0, 0, scale, -origin.x * scale, -origin.y * scale});
    return picture.ToBitmap();
}

Ref<Bitmap> PixelsOf(Texture& texture) {
    Image image{Ref(texture)};
    image.SetSmoothing(Smoothing::NONE);
    return DrawToBitmap(image, int(std::ceil(texture.width())), int(std::ceil(texture.height())));
}

}   // namespace Platform
