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
/// line art the colour that its area was given, which is what a fill goes by.
///
///     canvas_.Open(lineArt, savedPainting, savedColorMap);
///     stage().AddChild(canvas_.sprite());
///     const Bitmap& overlay = fill.Fill(*canvas_.lineArt(), x, y, …, *canvas_.colorMap());
///     canvas_.Draw(overlay, fill.changedArea());
///     canvas_.ResetImage();        // the line art alone
class ColoringCanvas {
public:
    static constexpr int SIZE = 750;   // of line art and colour map, in pixels

    /// `area`: where the sheet lies on the stage when nobody has moved it.
    explicit ColoringCanvas(Rectangle area);

    /// Without a line art it is an empty page. A painting comes from any screen; a colour map of another size is none.
    void Open(Ref<Bitmap> lineArt, Ref<Texture> painting = nullptr, const Bitmap* colorMap = nullptr);
    void Close();   // takes everything off the sheet; it stays where it is
    bool isOpen() const { return painting_ != nullptr; }
    void ResetImage();   // everything painted is gone; stickers stay

    const Ref<Bitmap>& lineArt() const { return lineArt_; }     // null while closed
    const Ref<Bitmap>& colorMap() const { return colorMap_; }   // likewise
    RenderTextureState state;

    /// Lays the changed part of a picture of the line art's size over the painting. Throws when the graphics card
    /// refuses; the painting is then as it was.
    void Draw(const Bitmap& overlay, Rectangle changed);

    void Center();
    /// After a finger has moved the sheet: at most a fifth of it may be pushed off the frame.
    void KeepNear();

    Point ToSheet(Point onStage) const;         // in stage pixels from the sheet's corner, as if it was not zoomed
    Point SheetToBitmap(Point onSheet) const;   // in pixels of the line art
    bool Covers(Point onStage) const;           // edges included
    const Rectangle& area() const { return area_; }
    const Ref<Container>& sprite() const { return sprite_; }

private:
    void BuildPainting(const Ref<Texture>& saved);

    Rectangle area_;
    Ref<Container> sprite_ = Create<Container>();
    Ref<Bitmap> lineArt_;
    Ref<Bitmap> colorMap_;
    Ref<Image> lineArtImage_;
    Ref<RenderTexture> painting_;   // as large as the area, but never smaller than the line art, nor than it was saved
    Ref<Image> paintingImage_;
    Ref<Texture> overlay_;   // one for all that is drawn: new ones are slow
};

}   // namespace ColoringApp
