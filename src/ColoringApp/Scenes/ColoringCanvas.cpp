#include "ColoringApp/Scenes/ColoringCanvas.h"

#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"

#include <algorithm>
#include <cmath>

namespace ColoringApp {
namespace {

constexpr const char* PAINTING_NAME = "render_texture_image";   // by which the picture is found when it is saved
constexpr double FREE_SHARE = 0.2;                              // of the sheet's width, that may come off the frame

}   // namespace

ColoringCanvas::ColoringCanvas(Rectangle area) : area_(area) {
    sprite_->SetName(std::string(ColoringGlobalVariables::COLORING_DRAWING_SPRITE));
}

void ColoringCanvas::Open(Ref<Bitmap> lineArt, Ref<Texture> painting, const Bitmap* colorMap) {
    lineArt_ = lineArt ? std::move(lineArt) : Create<Bitmap>(SIZE, SIZE, 0xFF000000 | WHITE);
    const bool isMapUsable =
        colorMap && colorMap->width() == lineArt_->width() && colorMap->height() == lineArt_->height();
    colorMap_ = isMapUsable ? colorMap->Clone() : lineArt_->Clone();

    lineArtImage_ = Create<Image>(Texture::FromBitmap(*lineArt_));
    painting_ =
        Create<RenderTexture>(std::max({area_.width, double(lineArt_->width()), painting ? painting->width() : 0}),
                              std::max({area_.height, double(lineArt_->height()), painting ? painting->height() : 0}));
    overlay_ = Create<Texture>(Create<TextureStorage>(lineArt_->width(), lineArt_->height()));
    BuildPainting(painting);
    paintingImage_ = Create<Image>(painting_);
    paintingImage_->SetName(PAINTING_NAME);
    sprite_->RemoveChildren();
    for (const Ref<Image>& layer : {lineArtImage_, paintingImage_}) {
        layer->SetTouchable(false);
        layer->SetWidth(area_.width);
        layer->SetHeight(area_.height);
        sprite_->AddChild(layer);
    }
    Center();
}

void ColoringCanvas::BuildPainting(const Ref<Texture>& saved) {
    std::vector layers{Create<Image>(lineArtImage_->texture())};
    if (saved)
        layers.push_back(Create<Image>(saved));
    for (const Ref<Image>& layer : layers) {
        layer->SetSmoothing(Smoothing::TRILINEAR);   // what was saved may come from a larger screen
        layer->SetWidth(painting_->width());
        layer->SetHeight(painting_->height());
    }
    try {
        painting_->DrawBatch([&](const auto& draw) {
            for (const Ref<Image>& layer : layers)
                draw(*layer);
        });
    } catch (const std::exception& fault) {
        FirebaseWrapper::LogError("AddDrawingObjectError", saved ? "batched drawing failed" : "render texture failed",
                                  fault.what());
        if (saved)
            throw;   // whoever painted on this sheet would paint over what was saved
    }
}

void ColoringCanvas::ResetImage() {
    if (!isOpen())
        return;
    Center();
    colorMap_->Copy(*lineArt_, 0, 0, lineArt_->width(), lineArt_->height(), 0, 0);
    BuildPainting(nullptr);
    sprite_->Changed();
}

void ColoringCanvas::Close() {
    for (const Ref<DisplayObject>& layer : std::vector(sprite_->children()))
        layer->Dispose();
    sprite_->RemoveChildren();
    lineArtImage_ = nullptr;
    paintingImage_ = nullptr;
    painting_ = nullptr;
    overlay_ = nullptr;
    lineArt_ = nullptr;
    colorMap_ = nullptr;
    state.SetState(RenderTextureState::STATE_INIT);
}

// ---- painting ----

/// Soft edges look one pixel further than they reach; what lies there must not be left from an earlier picture.
void ColoringCanvas::Draw(const Bitmap& overlay, Rectangle changed) {
    const Rectangle whole = overlay_->frame();
    const auto widened = [&](double margin) { return changed.Inflated(margin, margin).Intersection(whole); };
    if (changed.Intersection(whole).isEmpty())
        return;
    const Rectangle fresh = widened(2);
    overlay_->storage().Upload(overlay, int(fresh.y), int(fresh.height));

    const Rectangle seen = widened(1);
    const auto part = Create<Image>(Create<Texture>(*overlay_, seen));
    const Point factor{painting_->width() / whole.width, painting_->height() / whole.height};
    part->SetScaleX(factor.x);
    part->SetScaleY(factor.y);
    part->SetPosition({seen.x * factor.x, seen.y * factor.y});
    // Two soft edges that meet let through what lay below, as a pale line. So each part is drawn hard, then soft.
    painting_->DrawBatch([&](const auto& draw) {
        for (const Smoothing smoothing : {Smoothing::NONE, Smoothing::BILINEAR}) {
            part->SetSmoothing(smoothing);
            draw(*part);
        }
    });
    sprite_->Changed();
}

// ---- moving the sheet ----

void ColoringCanvas::Center() {
    sprite_->SetScale(1);
    sprite_->SetPosition({area_.x, area_.y});
    state.MarkRenderPositionChanged();
}

void ColoringCanvas::KeepNear() {
    const double width = area_.width * sprite_->scaleX();
    const double height = area_.height * sprite_->scaleY();
    const double margin = area_.width * FREE_SHARE;
    const auto keep = [margin](double position, double length, double start, double end) {
        return std::max(std::min(position, start + margin), end - margin - length);
    };
    sprite_->SetPosition(
        {keep(sprite_->x(), width, area_.x, area_.right()), keep(sprite_->y(), height, area_.y, area_.bottom())});
    state.MarkRenderPositionChanged();
}

Point ColoringCanvas::ToSheet(Point onStage) const {
    return {(onStage.x - sprite_->x()) / sprite_->scaleX(), (onStage.y - sprite_->y()) / sprite_->scaleY()};
}

Point ColoringCanvas::SheetToBitmap(Point onSheet) const {
    const double size = lineArt_ ? lineArt_->width() : SIZE;
    return {onSheet.x * size / area_.width, onSheet.y * size / area_.height};
}

bool ColoringCanvas::Covers(Point onStage) const {
    return Rectangle{0, 0, area_.width, area_.height}.Contains(ToSheet(onStage));
}

}   // namespace ColoringApp
