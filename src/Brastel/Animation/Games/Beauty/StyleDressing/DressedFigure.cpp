/*
 * Turns the state of an Outfit into pictures on the stage. A choice of clothes goes to outfit_
 * first, which decides what is worn, dropped or hidden; ShowOutfit then brings the images into
 * line, and Wear adds the new ones. The two sides meet by position name, which Outfit and
 * positioner_ read from the same element. StandBelow must run before the first Wear, as it sets
 * the scale and creates the body and the underwear.
 */
#include "Brastel/Animation/Games/Beauty/StyleDressing/DressedFigure.h"

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Platform/Display/RenderTexture.h"

#include <algorithm>

namespace Brastel {

DressedFigure::DressedFigure(Visit& visit, DressingStudio& studio, const std::string& name,
                             std::function<void(int)> onProgress)
    : visit_(visit),
      studio_(studio),
      outfit_(studio.bodyPositioner, std::move(onProgress)),
      positioner_(studio.bodyPositioner, visit.scale(), visit.scale()),
      body_(Create<LivelyPicture>(visit, studio.firstPage, name + "_full")) {
    SetName("figure");
    SetTouchable(false);
}

void DressedFigure::StandBelow(const DisplayObject& progressBar) {
    const Rectangle all = positioner_.PositionerRect();
    const double banner = visit_.activity().bannerHeight();
    const double stripsTop = visit_.stageHeight() - banner - 140 * visit_.scaleY() * 1.1;
    const double widest = 0.72 * visit_.stageWidth();   // or on a tall phone it would grow under the buttons
    // The smaller factor wins, so that the figure fits both ways. With 600 free between bar and
    // strips, an area of 500 by 900 and a stage 1000 wide, that is min(540 / 900, 720 / 500) =
    // 0.6.
    const double factor =
        std::min(0.9 * (stripsTop - progressBar.y() - progressBar.height()) / all.height, widest / all.width);
    positioner_.UpdateAssetsPositionAndScale(
        visit_.stageWidth() / 2 - all.center().x * factor,
        visit_.stageHeight() / 2 + (progressBar.height() - banner - all.center().y) * factor, factor);

    positioner_.AssignObjectToSprite("body", body_, *this);
    positioner_.AssignObjectToSprite("basic_up", studio_.buttons.NewImage("basic_dress_up"), *this);
    positioner_.AssignObjectToSprite("basic_down", studio_.buttons.NewImage("basic_dress_down"), *this);
}

DressedFigure::Placed DressedFigure::Wear(const Ref<Texture>& item) {
    const Outfit::Worn worn = outfit_.Wear(item->name());
    ShowOutfit();
    Placed placed{nullptr, worn.hasFilledAGap};
    for (const std::string& name : worn.positions) {
        const AssetPositionInfo& position = *positioner_.GetPosition(name);
        // An image is still here when one item has replaced another at this position: it is not
        // empty, so ShowOutfit left the old picture alone.
        if (position.image())
            RemoveChild(position.image());
        placed.item = Create<Image>(item);
        positioner_.AssignObjectToSprite(name, placed.item, *this);
        if (position.xml().Has("index"))
            SetIndexOf(*placed.item, std::min(position.xml().Integer("index"), childCount() - 1));
    }
    return placed;
}

void DressedFigure::TakeOff(const std::string& prefix) {
    outfit_.TakeOff(prefix);
    ShowOutfit();
}

void DressedFigure::ShowOutfit() {
    for (const Outfit::Position& worn : outfit_.positions()) {
        AssetPositionInfo& position = *positioner_.GetPosition(worn.name);
        // The body holds no item, so the last branch would take it for an emptied position and
        // remove it.
        if (!position.image() || position.image() == body_)
            continue;
        // Underwear keeps its image and changes its alpha, because nothing here would create it
        // again.
        if (worn.isUnderwear()) {
            position.image()->SetAlpha(worn.isHidden ? 0 : 1);
        } else if (worn.item.empty()) {
            RemoveChild(position.image());
            position.SetImage(nullptr);
        }
    }
}

std::optional<Rectangle> DressedFigure::PlaceOf(const Texture& item) const {
    AssetPositionInfo* const position = positioner_.GetPosition(Outfit::PositionOf(item.name()));
    if (!position)
        return std::nullopt;
    const AssetDimensions& room = position->dim();
    // The tighter side sets the scale and the rest is split evenly: 100 by 200 in a room of 50 by
    // 50 becomes 25 by 50, moved 12.5 to the right.
    const Point size =
        Point{item.width(), item.height()} * std::min(room.width / item.width(), room.height / item.height());
    return Rectangle{room.x + (room.width - size.x) / 2, room.y + (room.height - size.y) / 2, size.x, size.y};
}

Ref<Image> DressedFigure::Snapshot(double height) {
    body_->LookAhead();
    const Rectangle bounds = OwnBounds();
    const double scale = height / bounds.height;
    const auto picture = Create<RenderTexture>(bounds.width * scale, height);
    // The shift brings the top left corner of the bounds to 0, 0. At a scale of 0.5, bounds that
    // begin at x = -20 are moved by 10.
    picture->DrawObject(*this, {scale, 0, 0, scale, -bounds.x * scale, -bounds.y * scale});
    return Create<Image>(picture);
}

}   // namespace Brastel
