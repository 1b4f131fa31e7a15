#include "ColoringApp/SceneInfra/CanvasBackground.h"

#include "Brastel/Assets/AssetsLoader.h"
#include "Platform/Display/Quad.h"

#include <algorithm>

namespace ColoringApp {
namespace {

constexpr const char* LAND = "backgrounds/coloring_bg.png";
constexpr const char* FRAME = "backgrounds/transparent_window.png";
constexpr double FRAME_WIDTH = 15;   // design units; the frame's inner edge lies on the sheet's
constexpr double HOLE_MARGIN = 3;    // by which the window is larger than the sheet: the frame covers its edges

}   // namespace

CanvasBackground::CanvasBackground(GameInfo& gameInfo, Rectangle sheet) : gameInfo_(gameInfo), sheet_(sheet) {
    for (const char* file : {LAND, FRAME})
        files_.push_back(gameInfo.assets().AddAsset(file, false, nullptr, true, false));
}

void CanvasBackground::Load(Callback onDone) {
    std::vector<AssetLoadInfo> missing;
    for (const std::uint32_t file : files_)
        if (IAsset& asset = gameInfo_.assets().Asset(file); !picture_ && !asset.isLoaded())
            missing.emplace_back(asset, gameInfo_.assets().globalAssetsPath());
    if (missing.empty())
        return CallOnce(onDone);
    Create<AssetsLoader>(missing, callbacks_.Bind(std::move(onDone)));
}

Ref<Image> CanvasBackground::MakeImage() {
    if (!picture_)
        Compose();
    return picture_ ? Create<Image>(picture_) : nullptr;
}

/// The land is never squeezed: larger screens show more of it.
void CanvasBackground::Compose() {
    Assets& assets = gameInfo_.assets();
    const Ref<Texture> land = assets.Asset(files_[0]).texture();
    const Ref<Texture> frame = assets.Asset(files_[1]).texture();
    if (!land || !frame)
        return;   // reported by whoever could not read them
    const Stage& stage = gameInfo_.gameStage();
    const double scale = gameInfo_.scale();

    const auto landImage = Create<Image>(land);
    landImage->SetScale(std::max({scale, stage.width() / land->width(), stage.height() / land->height()}));
    landImage->SetPosition({(stage.width() - landImage->width()) / 2, (stage.height() - landImage->height()) / 2});
    const Rectangle window = sheet_.Inflated(HOLE_MARGIN * scale, HOLE_MARGIN * scale);
    const auto hole = Create<Quad>(window.width, window.height);
    hole->SetPosition({window.x, window.y});
    hole->SetBlendMode(BlendMode::ERASE);
    const auto frameImage = Create<Image>(frame);
    frameImage->SetScale(scale);
    frameImage->SetPosition({sheet_.x - FRAME_WIDTH * scale, sheet_.y - FRAME_WIDTH * scale});

    picture_ = Create<RenderTexture>(stage.width(), stage.height());
    picture_->DrawBatch([&](const auto& draw) {
        draw(*landImage);
        draw(*hole);
        draw(*frameImage);
    });
    for (const std::uint32_t file : files_)
        assets.Asset(file).Unload();
}

}   // namespace ColoringApp
