#include "ColoringApp/SceneInfra/PaintingCapture.h"

#include "Platform/Display/Image.h"
#include "Platform/Media/Loading.h"

#include <algorithm>
#include <stdexcept>
#include <utility>

namespace ColoringApp {

namespace {

constexpr const char* PAINTING_NAME = "render_texture_image";
constexpr int PIXELS_PER_STEP = 150'000;
constexpr int STICKERS_SIZE = 384;   // more than an icon has, so that they come out smooth

}   // namespace

void PaintingCapture::Start(const Container& drawingSprite, Ref<Bitmap> colorMap) {
    const auto* const image = dynamic_cast<Image*>(drawingSprite.ChildByName(PAINTING_NAME));
    canvas_ = image ? As<RenderTexture>(image->texture()) : nullptr;
    if (!canvas_ || !colorMap)
        throw std::runtime_error("There is no painting on the canvas");
    drawingSprite_ = drawingSprite;
    originalColorMap_ = std::move(colorMap);
    stickers_ = nullptr;
    rowsRead_ = 0;
    callbacks_.Release();
    MakeRoom(painting_, canvas_->storage().width(), canvas_->storage().height());
    MakeRoom(colorMap_, originalColorMap_->width(), originalColorMap_->height());
}

void PaintingCapture::MakeRoom(Ref<Bitmap>& bitmap, int width, int height) {
    if (bitmap && bitmap->width() == width && bitmap->height() == height)
        return;
    bitmap = nullptr;
    Workers::instance().Run([width, height] { return Create<Bitmap>(width, height); },
                            callbacks_.Bind([&bitmap](Ref<Bitmap> room) { bitmap = std::move(room); }));
}

bool PaintingCapture::Continue() {
    if (!painting_ || !colorMap_)
        return false;
    if (rowsRead_ < painting_->height()) {
        const int rows = std::clamp(PIXELS_PER_STEP / painting_->width(), 1, painting_->height() - rowsRead_);
        canvas_->ReadRows(*painting_, rowsRead_, rows);
        rowsRead_ += rows;
        return false;
    }
    colorMap_->Copy(*originalColorMap_, 0, 0, colorMap_->width(), colorMap_->height(), 0, 0);
    CaptureStickers();
    canvas_ = nullptr;
    originalColorMap_ = nullptr;
    return true;
}

/// They lie above the painting.
void PaintingCapture::CaptureStickers() {
    if (!drawingSprite_)
        return;
    const auto& layers = drawingSprite_->children();
    const auto painting = std::ranges::find(layers, PAINTING_NAME, [](const auto& layer) { return layer->name(); });
    if (painting == layers.end() || painting + 1 == layers.end())
        return;
    RenderTexture picture(STICKERS_SIZE, STICKERS_SIZE);
    const Matrix shrink{STICKERS_SIZE / canvas_->width(), 0, 0, STICKERS_SIZE / canvas_->height()};
    for (auto sticker = painting + 1; sticker != layers.end(); ++sticker)
        if ((*sticker)->visible())
            picture.DrawObject(**sticker, (*sticker)->ToParent().Then(shrink));
    stickers_ = picture.ToBitmap();
}

}   // namespace ColoringApp
