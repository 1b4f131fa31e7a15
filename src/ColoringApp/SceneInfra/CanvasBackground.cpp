#include "ColoringApp/SceneInfra/CanvasBackground.h"

#include "Brastel/Assets/AssetsLoader.h"
#include "Platform/Media/Loading.h"

#include <algorithm>
#include <cmath>

namespace ColoringApp {
namespace {

constexpr const char* LAND = "backgrounds/coloring_bg.png";
constexpr const char* FRAME = "backgrounds/transparent_window.png";
constexpr double FRAME_WIDTH = 15;   // design units; the frame's inner edge lies on the sheet's
constexpr double HOLE_MARGIN = 3;    // by which the window is larger than the sheet: the frame covers its edges

int Whole(double length) {
    return int(std::lround(length));
}

Ref<Bitmap> Enlarged(const Bitmap& picture, double scale) {
    return picture.Scaled(std::max(Whole(picture.width() * scale), 1), std::max(Whole(picture.height() * scale), 1),
                          true);
}

/// The land is never squeezed: larger screens show more of it.
Ref<Bitmap> Composed(const Bitmap& land, const Bitmap& frame, int width, int height, Rectangle sheet, double scale) {
    Ref<Bitmap> picture =
        Enlarged(land, std::max({scale, double(width) / land.width(), double(height) / land.height()}));
    picture = picture->Cropped((picture->width() - width) / 2, (picture->height() - height) / 2, width, height);
    const Rectangle window = sheet.Inflated(HOLE_MARGIN * scale, HOLE_MARGIN * scale);
    picture->Fill(Whole(window.x), Whole(window.y), Whole(window.width), Whole(window.height), 0);
    picture->Blend(*Enlarged(frame, scale), Whole(sheet.x - FRAME_WIDTH * scale), Whole(sheet.y - FRAME_WIDTH * scale));
    return picture;
}

}   // namespace

CanvasBackground::CanvasBackground(GameInfo& gameInfo, Rectangle sheet) : gameInfo_(gameInfo), sheet_(sheet) {
    for (const char* file : {LAND, FRAME})
        files_.push_back(gameInfo.assets().AddAsset(file, false, nullptr, false, false));
}

void CanvasBackground::Load(Callback onDone) {
    if (picture_)
        return CallOnce(onDone);
    if (!waiting_.Add(std::move(onDone)))
        return;
    std::vector<AssetLoadInfo> missing;
    for (const std::uint32_t file : files_)
        if (IAsset& asset = gameInfo_.assets().Asset(file); !asset.isLoaded())
            missing.emplace_back(asset, gameInfo_.assets().globalAssetsPath());
    if (missing.empty())
        return Compose();
    Create<AssetsLoader>(missing, callbacks_.Bind([this] { Compose(); }));
}

void CanvasBackground::Compose() {
    Assets& assets = gameInfo_.assets();
    const Ref<Bitmap> land = assets.Asset(files_[0]).bitmap();
    const Ref<Bitmap> frame = assets.Asset(files_[1]).bitmap();
    if (!land || !frame)
        return FinishLoading(nullptr);   // reported by whoever could not read them
    for (const std::uint32_t file : files_)
        assets.Asset(file).Unload();

    const int width = int(std::ceil(gameInfo_.gameStage().width()));
    const int height = int(std::ceil(gameInfo_.gameStage().height()));
    Workers::instance().Run(
        [=, sheet = sheet_, scale = gameInfo_.scale()] { return Composed(*land, *frame, width, height, sheet, scale); },
        callbacks_.Bind([this](Ref<Bitmap> picture) {
            Texture::FromBitmapAsync(std::move(picture),
                                     callbacks_.Bind([this](Ref<Texture> texture) { FinishLoading(texture); }));
        }));
}

void CanvasBackground::FinishLoading(Ref<Texture> picture) {
    picture_ = std::move(picture);
    waiting_.CallAll();
}

Ref<Image> CanvasBackground::MakeImage() const {
    return picture_ ? Create<Image>(picture_) : nullptr;
}

}   // namespace ColoringApp
