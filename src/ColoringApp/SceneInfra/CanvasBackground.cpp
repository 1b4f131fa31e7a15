#include "ColoringApp/SceneInfra/CanvasBackground.h"

#include "Brastel/Assets/AssetsLoader.h"
#include "Platform/Display/Quad.h"

#include <algorithm>

namespace ColoringApp {
namespace {

constexpr const char* LAND = "backgrounds/coloring_bg.png";
constexpr const char* FRAME = "backgrounds/transparent_window.png";
constexpr double FRAME_MARGIN = 5;   // design units by which the frame's corner lies outside the sheet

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

/// The frame takes the place of the land under it, its transparent middle included.
void CanvasBackground::Compose() {
    Assets& assets = gameInfo_.assets();
    const Ref<Texture> land = assets.Asset(files_[0]).texture();
    const Ref<Texture> frame = assets.Asset(files_[1]).texture();
    if (!land || !frame)
        return;   // reported by whoever could not read them
    const Stage& stage = gameInfo_.gameStage();
    const double scale = gameInfo_.scale();
    const auto landImage = Create<Image>(land);
    landImage->SetWidth(stage.width());
    landImage->SetHeight(stage.height());
    const auto frameImage = Create<Image>(frame);
    frameImage->SetScale(scale);
    frameImage->SetPosition({sheet_.x + 1 - FRAME_MARGIN * scale, sheet_.y + 1 - FRAME_MARGIN * scale});
    const auto hole = Create<Quad>(frameImage->width(), frameImage->height());
    hole->SetPosition(frameImage->position());
    hole->SetBlendMode(BlendMode::ERASE);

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
