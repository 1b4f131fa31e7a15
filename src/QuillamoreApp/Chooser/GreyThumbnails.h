#pragma once

#include "Platform/Display/Texture.h"
#include "QuillamoreApp/Pictures/PictureId.h"

#include <map>

namespace QuillamoreApp {

/// How a picture looks that nobody has painted yet: grey, with hard edges round each cell.
///
///     thumbnails_.SetAtlas(pixels);
///     card.Show(Create<Image>(thumbnails_.Of(*atlas.Find("cat"))));
///
/// One costs less than a step of the app; its pixels are drawn into bitmaps that are used again and again.
class GreyThumbnails {
public:
    static constexpr int CELL_SIZE = 5;            // pixels for each of the picture's
    static constexpr double LARGEST_WIDTH = 100;   // wider pictures are shown as they are

    void SetAtlas(Ref<const Bitmap> pixels) { atlas_ = std::move(pixels); }   // in which the pictures lie
    Ref<Texture> Of(const Ref<Texture>& picture);
    const Bitmap& Draw(const Texture& picture);   // good until the next one is drawn

private:
    Ref<const Bitmap> atlas_;
    std::map<std::pair<int, int>, Ref<Bitmap>> drawings_;   // by size
};

}   // namespace QuillamoreApp
