#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/RenderTexture.h"

#include <deque>

namespace ColoringApp {

/// Gets a painting back from the graphics card, so slowly that nobody notices.
///
/// On some devices reading a picture takes longer than a step may, and so does memory that was never used before. So it
/// does a little each step, with bitmaps that workers have made. The canvas must not change meanwhile.
///
///     capture_.Start(*drawingSprite, colorMap);
///     if (capture_.Continue())          // once a step
///         Save(*capture_.painting(), *capture_.colorMap());
class PaintingCapture {
public:
    static constexpr int ICON_SIZE = 256;

    /// Once. Throws when there is no painting on that canvas.
    void Start(const Container& drawingSprite, const Ref<Bitmap>& colorMap);
    bool Continue();   // true when everything is there

    const Ref<Bitmap>& painting() const { return painting_; }
    const Ref<Bitmap>& colorMap() const { return colorMap_; }
    /// What lies above the painting, at twice the size of an icon. Null when there is nothing.
    const Ref<Bitmap>& stickers() const { return stickers_; }

private:
    void MakeRoom(Ref<Bitmap>& bitmap, int width, int height);

    std::deque<Callback> steps_;
    Ref<Bitmap> painting_;
    Ref<Bitmap> colorMap_;
    Ref<Bitmap> stickers_;
    Ref<RenderTexture> stickersCanvas_;
    int awaitedBitmaps_ = 0;
    CallbackScope callbacks_;
};

}   // namespace ColoringApp
