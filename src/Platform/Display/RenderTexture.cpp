#include "Platform/Display/RenderTexture.h"

#include "Platform/Display/Painter.h"
#include "Platform/Display/PixelFormat.h"

#include <GLES3/gl3.h>

#include <cmath>

namespace Platform {

RenderTexture::RenderTexture(double width, double height)
    : Texture(Texture(Create<TextureStorage>(int(std::ceil(width)), int(std::ceil(height)))), {0, 0, width, height}) {
    Clear();
}

void RenderTexture::DrawObject(DisplayObject& object) {
    DrawObject(object, object.ToParent());
}

void RenderTexture::DrawObject(DisplayObject& object, const Matrix& matrix, double alpha) {
    Painter& painter = Painter::instance();
    painter.DrawInto(storage(), [&] { painter.DrawObject(object, matrix, alpha); });
}

void RenderTexture::DrawBatch(const std::function<void(const std::function<void(DisplayObject&)>&)>& draw) {
    Painter& painter = Painter::instance();
    painter.DrawInto(storage(),
                     [&] { draw([&](DisplayObject& object) { painter.DrawObject(object, object.ToParent()); }); });
}

void RenderTexture::Clear(Color color) {
    Painter& painter = Painter::instance();
    painter.DrawInto(storage(), [&] { painter.Clear(color); });
}

Ref<Bitmap> RenderTexture::ToBitmap() const {
    const Ref<Bitmap> bitmap = Create<Bitmap>(storage().width(), storage().height());
    ReadRows(*bitmap, 0, bitmap->height());
    return bitmap;
}

void RenderTexture::ReadRows(Bitmap& bitmap, int firstRow, int rowCount) const {
    Painter::instance().DrawInto(storage(), [&] { ReadPixels(bitmap, firstRow, rowCount); });
}

Ref<Bitmap> DrawToBitmap(DisplayObject& object, int width, int height, Point origin, double scale, Color background) {
    RenderTexture picture(width, height);
    picture.Clear(background);
    picture.DrawObject(object, {scale, 0, 0, scale, -origin.x * scale, -origin.y * scale});
    return picture.ToBitmap();
}

}   // namespace Platform
