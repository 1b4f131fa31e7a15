/*
 * Copies the painting, the colour map and the stickers into bitmaps, in small steps that the owner
 * runs one by one. Start checks the canvas, asks the workers for empty bitmaps and queues the
 * steps. Continue runs nothing until each bitmap has arrived, and then one step for each call.
 */
#include "ColoringApp/SceneInfra/PaintingCapture.h"

#include "Platform/Display/Image.h"
#include "Platform/Media/Loading.h"

#include <algorithm>
#include <stdexcept>
#include <utility>
#include <vector>

namespace ColoringApp {

namespace {

constexpr const char* PAINTING_NAME = "render_texture_image";
constexpr int PIXELS_PER_STEP = 200'000;
constexpr int STICKERS_SIZE = 2 * PaintingCapture::ICON_SIZE;   // any smaller, and their atlas would need mipmaps

}   // namespace

void PaintingCapture::Start(const Container& drawingSprite, const Ref<Bitmap>& colorMap) {
    const auto* const image = dynamic_cast<Image*>(drawingSprite.ChildByName(PAINTING_NAME));
    const Ref<RenderTexture> canvas = image ? As<RenderTexture>(image->texture()) : nullptr;
    if (!canvas || !colorMap)
        throw std::runtime_error("There is no painting on the canvas");

    const int width = canvas->storage().width();
    const int height = canvas->storage().height();
    MakeRoom(painting_, width, height);
    MakeRoom(colorMap_, colorMap->width(), colorMap->height());

    // A canvas of 1024 by 768 gives 195 rows a step, so it takes four steps, the last with 183
    // rows. At least one row, or the loop would not move on.
    const int rowCount = std::max(PIXELS_PER_STEP / width, 1);
    for (int row = 0; row < height; row += rowCount)
        steps_.push_back([=, this] { canvas->ReadRows(*painting_, row, std::min(rowCount, height - row)); });
    steps_.push_back([=, this] { colorMap_->Copy(*colorMap, 0, 0, colorMap->width(), colorMap->height(), 0, 0); });

    const auto& layers = drawingSprite.children();
    std::vector<Ref<DisplayObject>> stickers(layers.begin() + drawingSprite.IndexOf(*image) + 1, layers.end());
    std::erase_if(stickers, [](const Ref<DisplayObject>& layer) { return !layer->touchable(); });   // the bin
    if (stickers.empty())
        return;
    MakeRoom(stickers_, STICKERS_SIZE, STICKERS_SIZE);
    steps_.push_back([this] { stickersCanvas_ = Create<RenderTexture>(STICKERS_SIZE, STICKERS_SIZE); });
    // A painting shown 256 wide gives a scale of 2, so a sticker at x 100 is drawn at 200.
    steps_.push_back([this, stickers = std::move(stickers), scale = STICKERS_SIZE / image->width()] {
        for (const Ref<DisplayObject>& sticker : stickers)
            stickersCanvas_->DrawObject(*sticker, sticker->ToParent().Then({scale, 0, 0, scale}));
    });
    for (const int row : {0, STICKERS_SIZE / 2})
        steps_.push_back([=, this] { stickersCanvas_->ReadRows(*stickers_, row, STICKERS_SIZE / 2); });
}

// The callback writes to the member that `bitmap` refers to, so a local variable must not be
// passed. The counter holds Continue back until then.
void PaintingCapture::MakeRoom(Ref<Bitmap>& bitmap, int width, int height) {
    ++awaitedBitmaps_;
    Workers::instance().Run([width, height] { return Create<Bitmap>(width, height); },
                            callbacks_.Bind([this, &bitmap](Ref<Bitmap> room) {
                                bitmap = std::move(room);
                                --awaitedBitmaps_;
                            }));
}

// The call that runs the last step already returns true. So does a call before Start, when there
// is nothing to wait for.
bool PaintingCapture::Continue() {
    if (awaitedBitmaps_ > 0)
        return false;   // the workers are still at it
    if (!steps_.empty()) {
        const Callback step = std::move(steps_.front());
        steps_.pop_front();
        step();
    }
    return steps_.empty();
}

}   // namespace ColoringApp
