/*
 * Builds a new page on each Show, lays out picture and dots from the stage size and the scale, and
 * adds the page to the stage last. The dots are also registered with the central animator until
 * Hide removes them. The page and the dots are set and cleared together, so page_ alone tells
 * whether something is showing.
 */
#include "Brastel/GameInterface/LoadingScreen.h"

#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"

namespace Brastel {
namespace {

constexpr double DOTS_PER_SECOND = 2;
constexpr double GAP_WHEN_FLIPPED = 15;   // design units between the dots and the picture below them

}   // namespace

LoadingScreen::LoadingScreen(const XmlElement& xml)
    : atlas_(xml.Text("path")),
      loadingFunction_(xml.Text("loading_function")),
      isFlipped_(xml.Flag("flip")),
      offsetX_(xml.Integer("offset_x")) {}

void LoadingScreen::Show(Stage& stage, double scale) {
    Hide();
    page_ = Create<Container>();
    page_->AddChild(Create<Quad>(stage.width(), stage.height()));

    const auto center = [](double length, double whole) { return (whole - length) / 2; };
    const Ref<Image> picture = page_->AddImage(atlas_.AtlasTextureFromName("loading"), {0, 0});
    picture->SetScale(scale);
    // Measured after scaling. With a stage of 1000, a width of 400, an offset of 12 and scale 2:
    // 300 + 24 = 324.
    picture->SetX(center(picture->width(), stage.width()) + offsetX_ * scale);

    dots_ = Create<Clip>(atlas_.AtlasTextures("loading_dot"), DOTS_PER_SECOND);
    dots_->SetScale(scale);
    dots_->SetX(center(dots_->width(), stage.width()));
    page_->AddChild(dots_);
    CentralAnimator().Add(dots_);

    // The upper piece is centred first because the lower one is placed from its bottom edge.
    if (isFlipped_) {
        dots_->SetY(center(dots_->height(), stage.height()));
        picture->SetY(dots_->y() + dots_->height() + GAP_WHEN_FLIPPED * scale);
    } else {
        picture->SetY(center(picture->height(), stage.height()));
        dots_->SetY(picture->y() + picture->height());
    }
    stage.AddChild(page_);
}

void LoadingScreen::Hide() {
    if (!page_)
        return;
    CentralAnimator().Remove(dots_);
    page_->Dispose();
    page_ = nullptr;
    dots_ = nullptr;
}

}   // namespace Brastel
