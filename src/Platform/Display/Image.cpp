#include "Platform/Display/Image.h"

#include "Platform/Display/Painter.h"

namespace Platform {

Image::Image(Ref<Texture> texture) : texture_(std::move(texture)) {
    ReadjustSize();
}

void Image::SetTexture(Ref<Texture> texture) {
    const bool wasEmpty = !texture_ && ownWidth_ == 0;
    texture_ = std::move(texture);
    if (wasEmpty)
        ReadjustSize();
    Changed();
}

void Image::ReadjustSize() {
    ownWidth_ = texture_ ? texture_->width() : 0;
    ownHeight_ = texture_ ? texture_->height() : 0;
    Changed();
}

void Image::SetColor(Color color) {
    color_ = color;
    Changed();
}

void Image::SetSmoothing(Smoothing smoothing) {
    smoothing_ = smoothing;
    Changed();
}

Rectangle Image::BoundsThrough(const Matrix& matrix) const {
    return matrix.Apply(Rectangle{0, 0, ownWidth_, ownHeight_});
}

void Image::Draw(Painter& painter) {
    if (texture_)
        painter.DrawTexture(*texture_, {0, 0, ownWidth_, ownHeight_}, color_, smoothing_);
}

}   // namespace Platform
