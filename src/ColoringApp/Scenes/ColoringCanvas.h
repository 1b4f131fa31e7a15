#pragma once

#include "Brastel/Names.h"
#include "ColoringApp/Scenes/RenderTextureState.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/RenderTexture.h"
#include "Platform/Media/Bitmap.h"

namespace ColoringApp {

/// The sheet that the child paints on, and what lies on it.
///
/// From the bottom: the line art, the painting (a texture that everything painted is drawn into), then the stickers.
/// They move and grow together under two fingers. Beside the painting there is its colour map: for each pixel of the
/// line art, the colour that its area was given, which is what a fill goes by.
///
///     canvas_.Open({.lineArt = art, .painting = savedPainting, .colorMap = savedMap});
///     fill.Fill(*canvas_.lineArt(), x, y, …, *canvas_.colorMap());
///     canvas_.Draw(overlay);       // 750 × 750, laid over the whole sheet
///     canvas_.ResetImage();        // the line art alone
class ColoringCanvas {
public:
    static constexpr int SIZE = 750;   // of line art and colour map, in pixels

    /// `area`: where the sheet lies on the stage, and its size there.
    ColoringCanvas(Stage& stage, Rectangle area);

    struct Sheet {
        Ref<Bitmap> lineArt;    // null: an empty page
        Ref<Bitmap> painting;   // null: nothing was painted yet
        Ref<Bitmap> colorMap;   // likewise
    };
    void Open(Sheet sheet);
    void Close();   // the sheet leaves the stage, with all that lies on it
    bool isOpen() const { return painting_ != nullptr; }

    const Ref<Bitmap>& lineArt() const { return lineArt_; }     // null while closed
    const Ref<Bitmap>& colorMap() const { return colorMap_; }   // likewise
    RenderTextureState state;

    /// Lays a picture of the line art's size over the painting. Throws when the graphics card refuses; then nothing
    /// was drawn. With `changed` only that part of it is looked at.
    void Draw(const Bitmap& overlay);
    void Draw(const Bitmap& overlay, Rectangle changed);
    /// Everything painted is gone: sheet and colour map are the line art again. Stickers stay.
    void ResetImage();

    void Center();     // in its place, in its own size
    void KeepNear();   // after a finger moved it: at most a fifth of it may be pushed off the frame
    /// To pixels of the line art; of the sheet's own units, whatever the zoom.
    Point ToBitmap(Point onStage) const;
    Point ToSheet(Point onStage) const;
    bool Covers(Point onStage) const;

    const Rectangle& area() const { return area_; }
    const Ref<Container>& sprite() const { return sprite_; }   // what pans, zooms and holds the stickers

private:
    void ShowLineArt();
    void BuildPainting(const Bitmap* saved);

    Stage& stage_;
    Rectangle area_;
    Ref<Container> sprite_;
    Ref<Bitmap> lineArt_;
    Ref<Bitmap> colorMap_;
    Ref<Image> lineArtImage_;
    Ref<RenderTexture> painting_;
    Ref<Image> paintingImage_;
    Ref<TextureStorage> overlay_;   // one for all drawing: new textures are slow
};

}   // namespace ColoringApp
