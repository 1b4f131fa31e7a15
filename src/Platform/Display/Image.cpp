/*
 * Shows one texture at the image's own size, which is taken from the texture at construction or on
 * request and otherwise stays as pictures change.
 */
#include "Platform/Display/Image.h"

#include "Platform/Display/Painter.h"

namespace Platform {

Image::Image(Ref<Texture> texture) : texture_(std::move(texture)) {
    ReadjustSize();
}

void Image::SetTexture(Ref<Texture> texture) {
    // Judged before the change: an image with neither texture nor width takes the size of its new
    // picture.
    const bool wasEmpty = !texture_ && ownWidth_ == 0;
    Change(texture_, texture);
    if (wasEmpty)
        ReadjustSize();
}

void Image::ReadjustSize() {
    Change(ownWidth_, texture_ ? texture_->width() : 0);
    Change(ownHeight_, texture_ ? texture_->height() : 0);
}

void Image::SetColor(Color color) {
    Change(color_, color);
}

void Image::SetSmoothing(Smoothing smoothing) {
    Change(smoothing_, smoothing);
}

DisplayObject* Image::HitTest(Point local) {
    DisplayObject* const hit = DisplayObject::HitTest(local);
    // The texture is asked in shares of the own size: 50 of 200 is 0.25.
    const bool isBeside =
        hit && areTouchesLimited_ && texture_ && !texture_->IsDrawnAt({local.x / ownWidth_, local.y / ownHeight_});
    return isBeside ? nullptr : hit;
}

Rectangle Image::BoundsThrough(const Matrix& matrix) const {
    return matrix.Apply(Rectangle{0, 0, ownWidth_, ownHeight_});
}

void Image::Draw(Painter& painter) {
    if (texture_)
        painter.DrawTexture(*texture_, {0, 0, ownWidth_, ownHeight_}, color_, smoothing_);
}

}   // namespace Platform
