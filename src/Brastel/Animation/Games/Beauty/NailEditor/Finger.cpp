/*
 * Holds what is painted and stuck on a nail, as layers under a mask of the nail's shape, and the
 * state of the five nails. Brush strokes accumulate in one texture, while pattern and stickers
 * have containers of their own and can be changed without touching the paint.
 */
#include "Brastel/Animation/Games/Beauty/NailEditor/Finger.h"

#include <cmath>

namespace Brastel {

NailContent::NailContent(const Image& nail, Ref<Texture> shine, Ref<Texture> rim)
    : paint_(Create<RenderTexture>(nail.width(), nail.height())) {
    const auto asLargeAsTheNail = [&](Ref<Texture> texture) {
        const auto layer = Create<Image>(std::move(texture));
        layer->SetWidth(nail.width());
        layer->SetHeight(nail.height());
        layer->SetTouchable(false);
        return layer;
    };
    const auto clipped = Create<Container>();
    clipped->AddImage(paint_, {0, 0})->SetName("render");
    clipped->AddChild(pattern_);
    if (shine)
        clipped->AddChild(asLargeAsTheNail(std::move(shine)));
    clipped->AddChild(stickers_);
    clipped->SetMask(asLargeAsTheNail(nail.texture()), false, 0.3);
    AddChild(clipped);
    // Added outside the masked container, so the mask does not cut the rim.
    if (rim)
        AddChild(asLargeAsTheNail(std::move(rim)));
    SetName("nail_content");
    SetPosition(nail.position());
}

// Draws the same stamp at each corner within one batch. The stamp itself is moved and stays at the
// last corner.
void NailContent::Paint(Image& stamp, const std::vector<Point>& corners) {
    paint_->DrawBatch([&](const auto& draw) {
        for (const Point corner : corners) {
            stamp.SetPosition(corner);
            draw(stamp);
        }
    });
}

void NailContent::SetPattern(Ref<Image> pattern) {
    pattern_->RemoveChildren();
    if (!pattern)
        return;
    pattern->SetPosition({0, 0});
    pattern_->AddChild(std::move(pattern));
}

Ref<Bitmap> NailContent::Snapshot() {
    // Rounded up so that a fraction of a pixel is not cut off: a width of 80.4 gives 81.
    return DrawToBitmap(*this, int(std::ceil(paint_->width())), int(std::ceil(paint_->height())));
}

std::string Nails::Finger::pictureName() const {
    const std::string number = std::to_string(nailIndex);
    // Index 3 gives nail_sharp_3 when filed, and nail_broken_3_1 in either of the other states.
    return isFiled() ? "nail_sharp_" + number : "nail_broken_" + number + "_1";
}

// Drops the decoration only; the nail keeps its type and shape.
void Nails::Finger::Clear() {
    if (ContnentSprite)
        ContnentSprite->RemoveFromParent();
    ContnentSprite = nullptr;
    Bitmap = nullptr;
}

HandFingers BrokenFingers() {
    HandFingers fingers;
    for (std::uint32_t i = 0; i < fingers.size(); ++i)
        fingers[i].nailIndex = i + 1;
    return fingers;
}

}   // namespace Brastel
