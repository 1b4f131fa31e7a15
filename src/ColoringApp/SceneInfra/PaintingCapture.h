#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/RenderTexture.h"

namespace ColoringApp {

/// Gets a painting back from the graphics card, so slowly that nobody notices.
///
/// On some devices reading a picture takes longer than a step may, and so does memory that was never used before. So it
/// reads a few rows a step, into bitmaps that workers have made and that stay for the next time. The canvas must not
/// change meanwhile.
///
///     capture_.Start(*drawingSprite, *colorMap);
///     if (capture_.Continue())          // once a step
///         Save(capture_.painting(), capture_.stickers(), capture_.colorMap());
class PaintingCapture {
public:
    /// Throws when there is no painting on that canvas.
    void Start(const Container& drawingSprite, Ref<Bitmap> colorMap);
    bool Continue();   // true when everything is there

    const Ref<Bitmap>& painting() const { return painting_; }
    const Ref<Bitmap>& colorMap() const { return colorMap_; }
    const Ref<Bitmap>& stickers() const { return stickers_; }   // as large as an icon needs; null when there are none

private:
    void MakeRoom(Ref<Bitmap>& bitmap, int width, int height);
    void CaptureStickers();

    Weak<const Container> drawingSprite_;
    Ref<RenderTexture> canvas_;
    Ref<Bitmap> originalColorMap_;
    Ref<Bitmap> painting_;
    Ref<Bitmap> colorMap_;
    Ref<Bitmap> stickers_;
    int rowsRead_ = 0;
    CallbackScope callbacks_;
};

}   // namespace ColoringApp
