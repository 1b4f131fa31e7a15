/*
 * Fills two strips with patterns and stickers and puts the chosen ones on the current nail. A tap
 * or a drop ends in PlacePattern or PlaceSticker, which also mark the nail as touched. A placed
 * sticker gets a drag tracker of its own. While a finger moves it, the sticker hangs in the
 * bench's carried layer and the trash button is shown; carried_ and cameFrom_ remember which
 * sticker it is and where it goes back to.
 */
#include "Brastel/Animation/Games/Beauty/NailEditor/NailTrimmings.h"

#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr unsigned VISIBLE_PATTERNS = 6;
constexpr unsigned VISIBLE_STICKERS = 4;
constexpr double STICKER_SCALE = 0.65;

}   // namespace

NailTrimmings::NailTrimmings(NailBench& bench)
    : bench_(bench),
      trash_(
          Create<ToggleButton>(bench.supplies.assets.Get("trash_opened"), bench.supplies.assets.Get("trash_locked"))) {
    trash_->SetName("trash");
    trash_->SetScale(1.5 * bench.visit.scale());
}

// ---- patterns ----

Ref<ItemStrip> NailTrimmings::CreatePatternScroller() {
    GameAtlas& atlas = bench_.supplies.patternsAndStickers;
    // The size must be set first, because the position is reckoned from it: the copy's bottom
    // right corner lies at the finger.
    const auto pull = [this](Image& copy, Point finger) {
        FitToNail(copy);
        copy.SetPosition(finger - Point{copy.width(), copy.height()});
        copy.SetVisible(false);
    };
    const auto drop = [this](Image& copy) {
        if (copy.StageBounds().Intersects(bench_.nailBounds()))
            PlacePattern(Ref(copy));
    };
    std::vector<ItemStrip::Item> items;
    items.push_back({.picture = atlas.Get("remove_pattern_0"),
                     .onTap = [this](Image&) { bench_.GetContentSprite().SetPattern(nullptr); }});
    for (const Ref<Texture>& thumbnail : Utils::GetAlfaNumTexturesFromAtlas(*atlas.Atlas(), "pattern_")) {
        // The strip shows the thumbnail, but the nail gets the larger relation by name:
        // "pattern_3" leads to "finger_pattern_3".
        const Ref<Texture> pattern = atlas.Get("finger_" + thumbnail->name());
        const auto tap = [this, pattern](Image&) { PlacePattern(Create<Image>(pattern)); };
        items.push_back({thumbnail, pattern->name(), tap, pattern, pull, drop});
    }
    return Create<ItemStrip>(bench_, std::move(items), VISIBLE_PATTERNS,
                             ItemStrip::Prices{atlas, bench_.supplies.priceWidths.patternCostWidth});
}

// The longer side of the nail decides: on a nail of 120 by 80 the pattern becomes 120 wide, and
// its height follows from its shape.
void NailTrimmings::FitToNail(Image& pattern) const {
    const Rectangle nail = bench_.nailBounds();
    nail.width > nail.height ? SetWidthKeepingShape(pattern, nail.width) : SetHeightKeepingShape(pattern, nail.height);
}

void NailTrimmings::PlacePattern(Ref<Image> pattern) {
    FitToNail(*pattern);
    bench_.GetContentSprite().SetPattern(std::move(pattern));
    bench_.MarkCurrentNailTouched();
}

// ---- stickers ----

Ref<ItemStrip> NailTrimmings::CreateStickersScroller() {
    GameAtlas& atlas = bench_.supplies.patternsAndStickers;
    const double scale = STICKER_SCALE * bench_.visit.scale();
    const auto tap = [this, scale](Image& picture) {
        const auto sticker = Create<Image>(picture.texture());
        sticker->SetScale(scale);
        PlaceSticker(sticker, bench_.nailBounds().center() - Point{sticker->width(), sticker->height()} * 0.5);
    };
    const auto pull = [scale](Image& copy, Point finger) {
        copy.SetScale(scale);
        copy.SetPosition({finger.x, finger.y - copy.height()});
    };
    const auto drop = [this](Image& copy) {
        if (copy.StageBounds().Intersects(bench_.nailBounds()))
            PlaceSticker(Ref(copy), copy.position());
    };
    std::vector<ItemStrip::Item> items;
    for (const Ref<Texture>& sticker : Utils::GetAlfaNumTexturesFromAtlas(*atlas.Atlas(), "sticker_"))
        items.push_back({sticker, sticker->name(), tap, sticker, pull, drop});
    return Create<ItemStrip>(bench_, std::move(items), VISIBLE_STICKERS,
                             ItemStrip::Prices{atlas, bench_.supplies.priceWidths.stickerCostWidth});
}

// The corner comes in the coordinates of nailBounds(), while the sticker will live inside the
// content, so the content's position is taken off: 300 with the content at 250 becomes 50.
void NailTrimmings::PlaceSticker(Ref<Image> sticker, Point corner) {
    NailContent& content = bench_.GetContentSprite();
    sticker->SetPosition(corner - content.position());
    content.stickers().AddChild(sticker);

    // Trackers whose sticker is gone are dropped here, so the list does not grow with each sticker
    // thrown away.
    std::erase_if(drags_, [](const std::unique_ptr<DragDropTracker>& drag) { return !drag->trackedObj(); });
    drags_.push_back(std::make_unique<DragDropTracker>(
        [this](DisplayObject& dragged, DragDropTracker& drag) { onFingerObjectStartDrag(dragged, drag); },
        [this](DisplayObject& dragged) { onFingerObjectStopDrag(dragged); },
        [this] { trash_->SetSelected(isOverTrash()); }));
    drags_.back()->StartTracking(sticker);
    bench_.MarkCurrentNailTouched();
}

/// One at a time: a second finger leaves its sticker where it is.
void NailTrimmings::onFingerObjectStartDrag(DisplayObject& sticker, DragDropTracker& drag) {
    if (carried_)
        return drag.ResumeTracking();
    const Rectangle nail = bench_.nailBounds();
    trash_->SetSelected(false);
    // In the middle of the room to the left of the nail.
    trash_->SetPosition({(nail.x - trash_->width()) / 2, nail.y});
    bench_.controls->AddChild(trash_);
    carried_ = Ref(sticker);
    // This must be read before the change of parent, while the position still counts within the
    // content.
    cameFrom_ = sticker.position();
    Utils::ChangeParent(sticker, *bench_.carried);
}

bool NailTrimmings::isOverTrash() const {
    return carried_ && carried_->StageBounds().Intersects(trash_->StageBounds());
}

// Over the trash the sticker is removed, on the nail it stays where it was dropped, and anywhere
// else it returns to where it was picked up. A finger whose sticker is not the carried one changes
// nothing.
void NailTrimmings::onFingerObjectStopDrag(DisplayObject& sticker) {
    if (carried_.get() != &sticker)
        return;
    // The exchange empties carried_, so the PutBack below just takes the trash away and does not
    // bring the sticker back.
    if (isOverTrash())
        std::exchange(carried_, nullptr)->RemoveFromParent();
    else if (sticker.StageBounds().Intersects(bench_.nailBounds()))
        cameFrom_ = sticker.position() - bench_.GetContentSprite().position();
    PutBack();
}

// The sticker goes into whatever content the bench gives at this moment, so this has to run before
// the bench turns to another nail.
void NailTrimmings::PutBack() {
    trash_->RemoveFromParent();
    const Ref<DisplayObject> sticker = std::exchange(carried_, nullptr);
    if (!sticker)
        return;
    for (const std::unique_ptr<DragDropTracker>& drag : drags_)
        if (drag->trackedObj() == sticker.get())
            drag->ResumeTracking();   // its finger may still be down
    sticker->SetPosition(cameFrom_);
    bench_.GetContentSprite().stickers().AddChild(sticker);
}

}   // namespace Brastel
