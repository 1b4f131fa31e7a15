/*
 * Draws a row of equal dots and marks the open page by moving one bright dot along it. The size is
 * settled at construction, but the row is built only when a page is first shown, and again after
 * Dispose.
 */
#include "Brastel/SceneInfra/Pages/PagesOnOffDots.h"

#include "Brastel/SceneInterface/Scene.h"

#include <algorithm>
#include <cmath>

namespace Brastel {

PagesOnOffDots::PagesOnOffDots(std::string atlasId, std::string onName, std::string offName,
                               const AssetDimensions& rectangle, std::uint32_t numPage, Scene& scene)
    : atlasId_(std::move(atlasId)),
      onName_(std::move(onName)),
      offName_(std::move(offName)),
      numPage_(numPage),
      scene_(scene) {
    // Five pages take 9 widths, so a rectangle of 180 by 30 gives dots of min(30, 180 / 9) = 20.
    // The lower bound of 1 avoids a negative count for 0 pages.
    const double widths = std::max(2.0 * numPage - 1, 1.0);   // of a dot, gaps included
    side_ = std::min(rectangle.height, rectangle.width / widths);
    place_ = {rectangle.x + (rectangle.width - std::floor(widths * side_)) / 2,
              rectangle.y + (rectangle.height - side_) / 2};
}

PagesOnOffDots::~PagesOnOffDots() {
    if (row_)
        row_->RemoveFromParent();
}

void PagesOnOffDots::AddImage(std::uint32_t page) {
    if (numPage_ < 2)
        return;
    if (!row_)
        BuildRow();
    onDot_->SetX(PlaceOf(page));
    scene_.stage().AddChild(row_);
}

void PagesOnOffDots::BuildRow() {
    row_ = Create<Container>();
    row_->SetPosition(place_);
    row_->SetTouchable(false);   // a swipe may begin on it
    for (std::uint32_t page = 0; page < numPage_; ++page)
        AddDot(offName_, page);
    // Added last, so that it lies over the dim dots.
    onDot_ = AddDot(onName_, 0);
}

Ref<Image> PagesOnOffDots::AddDot(const std::string& name, std::uint32_t page) {
    const Ref<Image> dot = row_->AddImage(scene_.AtlasTextureFromName(atlasId_, name), {PlaceOf(page), 0});
    dot->SetSmoothing(Smoothing::TRILINEAR);
    dot->SetWidth(side_);
    dot->SetHeight(side_);
    return dot;
}

void PagesOnOffDots::Dispose() {
    // There is no row before the first AddImage, nor for fewer than two pages.
    if (row_)
        row_->Dispose();
    row_ = nullptr;
    onDot_ = nullptr;
}

}   // namespace Brastel
