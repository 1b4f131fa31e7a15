#include "ColoringApp/SceneInfra/CanvasStickers.h"

#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"

#include <algorithm>
#include <cmath>
#include <optional>

namespace ColoringApp {
namespace {

constexpr double DROP_MARGIN = 15;       // design units around the sheet, where a sticker may still be dropped
constexpr double SHARE_OF_TRAY = 0.9;    // the height of a sticker
constexpr double SHARE_OVER_BIN = 0.7;   // of a sticker, from its top left corner on, that must reach the bin
constexpr double ALPHA_OVER_BIN = 0.5;
constexpr double STEP_ASIDE = 0.7;   // of a sticker, from those that lie there already
constexpr double HOLDING = 30;       // design units: a thumb that holds the tablet moves no farther

}   // namespace

CanvasStickers::CanvasStickers(ColoringCanvas& canvas, TopControls& trays, GameInfo& gameInfo, Owner owner)
    : canvas_(canvas), gameInfo_(gameInfo), owner_(std::move(owner)) {
    AddKind(trays.StickersDecorationSelector(), true, ColoringGlobalVariables::ANIMATED_STICKERS_STORE);
    AddKind(trays.DecorationsSelector(), false, ColoringGlobalVariables::REGULAR_STICKERS_STORE);
}

void CanvasStickers::AddKind(DecorationSelector* tray, bool isAnimated, std::string_view storeName) {
    if (!tray)
        return;
    kinds_.push_back({tray, isAnimated, StickersInfoManger(gameInfo_, storeName)});
    kinds_.back().store.SetDrawingArea(canvas_.area());
}

// ---- coming ----

void CanvasStickers::Restore(std::uint32_t pictureIndex, const std::vector<Ref<Texture>>& binTextures) {
    binTextures_ = binTextures;
    bin_ = Create<Image>(binTextures_.empty() ? nullptr : binTextures_.front());
    bin_->SetScale(gameInfo_.scale());
    bin_->SetPosition({canvas_.area().width - bin_->width(), canvas_.area().height - bin_->height()});
    bin_->SetTouchable(false);
    bin_->SetVisible(false);
    canvas_.sprite()->AddChild(bin_);
    for (const Kind& kind : kinds_)
        for (const StickersInfo& info : kind.store.getStickersCoordinates(pictureIndex))
            RestoreOne(kind, info);
}

void CanvasStickers::RestoreOne(const Kind& kind, const StickersInfo& info) {
    const Ref<DisplayObject> sticker = kind.tray->CreateObject(std::to_string(info.stickerId), false);
    if (!sticker)
        return;   // the tray has no such sticker any more
    SetSize(*sticker);
    PutOnSheet(*sticker, canvas_.ToSheet({info.x, info.y}));
}

/// All have one size, so that they come back as they were left.
void CanvasStickers::SetSize(DisplayObject& sticker) const {
    const double size = gameInfo_.gameStage().height() * kinds_.front().tray->heightPrecentage() * SHARE_OF_TRAY;
    if (const double longerSide = std::max(sticker.width(), sticker.height()); longerSide > 0)
        sticker.SetScale(sticker.scale() * size / longerSide);
}

bool CanvasStickers::Adopt(DisplayObject& sticker, bool fromClick) {
    const Rectangle& area = canvas_.area();
    const Point center = sticker.position() + Point{sticker.width() / 2, sticker.height() / 2};
    const double frame = DROP_MARGIN * gameInfo_.scale();
    if (!canvas_.isOpen() || (!fromClick && !area.Inflated(frame, frame).Contains(center)))
        return false;
    SetSize(sticker);
    const Point place = center - Point{sticker.width() / 2, sticker.height() / 2};
    PutOnSheet(sticker, fromClick ? FreePlace(sticker) : canvas_.ToSheet(place));
    owner_.onChange();
    return true;
}

/// Where a tap lays the first one, near the middle of the sheet, or as near to that as there is room. On a full sheet
/// it covers something after all.
Point CanvasStickers::FreePlace(const DisplayObject& sticker) const {
    const Point middle = canvas_.ToSheet({canvas_.area().width / 2, canvas_.area().height / 2});
    const double step = STEP_ASIDE * std::max(sticker.width(), sticker.height());
    const auto isFree = [&](Point place) {
        return std::ranges::none_of(stickers_, [&](const Sticker& other) {
            const Point distance = other.object->position() - place;
            return std::max(std::abs(distance.x), std::abs(distance.y)) < 0.99 * step;
        });
    };
    std::optional<Point> nearest;
    for (double x = middle.x - step * std::floor(middle.x / step); x + sticker.width() <= canvas_.area().width;
         x += step)
        for (double y = middle.y - step * std::floor(middle.y / step); y + sticker.height() <= canvas_.area().height;
             y += step)
            if (const Point place{x, y};
                isFree(place) && (!nearest || Distance(place, middle) < Distance(*nearest, middle) - 1))
                nearest = place;
    return nearest.value_or(middle);
}

void CanvasStickers::PutOnSheet(DisplayObject& sticker, Point onSheet) {
    const Ref<DisplayObject> object(sticker);
    const Ref<SkeldaSprite> figure = As<SkeldaSprite>(object);
    canvas_.sprite()->AddChild(object);
    sticker.SetPosition(onSheet);
    Clamp(sticker);
    if (figure) {
        figure->PlayAnimation();
        gameInfo_.ReportEventWithParam("animated_sticker_has_been_added", sticker.name());
    }
    auto drag = std::make_unique<DragDropTracker>(
        [this](DisplayObject& touched) { Find(touched).isBinWanted = !ReachesBin(touched); },
        [this](DisplayObject& dropped, const DragDropTracker&, const Touch* touch) {
            Dropped(Find(dropped), owner_.isErasing() && touch && !touch->isCancelled && !touch->isHolding);
        },
        [this](DisplayObject& dragged, const DragDropTracker& tracker, const Touch* touch) {
            if (!isDragging_ && Distance(touch->position, tracker.touchStartPoint) > HOLDING * gameInfo_.scale()) {
                isDragging_ = true;
                owner_.onDragStart();
            }
            Dragged(Find(dragged));
        });
    drag->StartTracking(object);
    stickers_.push_back({object, std::move(drag), bool(figure)});
}

// ---- being dragged ----

void CanvasStickers::Clamp(DisplayObject& sticker) const {
    const auto inside = [](double start, double length, double end) {
        return std::min(std::max(start, 0.0), end - length);
    };
    sticker.SetPosition({inside(sticker.x(), sticker.width(), canvas_.area().width),
                         inside(sticker.y(), sticker.height(), canvas_.area().height)});
}

CanvasStickers::Sticker& CanvasStickers::Find(const DisplayObject& object) {
    return *std::ranges::find_if(stickers_, [&](const Sticker& each) { return each.object.get() == &object; });
}

bool CanvasStickers::ReachesBin(const DisplayObject& object) const {
    return object.x() + SHARE_OVER_BIN * object.width() > bin_->x() &&
           object.y() + SHARE_OVER_BIN * object.height() > bin_->y();
}

/// Each hand may drag one.
void CanvasStickers::Dragged(Sticker& sticker) {
    DisplayObject& object = *sticker.object;
    Clamp(object);
    owner_.onChange();
    sticker.isBinWanted |= !ReachesBin(object);
    sticker.isOverBin = sticker.isBinWanted && ReachesBin(object);
    object.SetAlpha(sticker.isOverBin ? ALPHA_OVER_BIN : 1);
    ShowBin();
    canvas_.sprite()->BringToFront(object);
}

void CanvasStickers::ShowBin() {
    if (binTextures_.size() > 1)
        bin_->SetTexture(binTextures_[std::ranges::any_of(stickers_, &Sticker::isOverBin)]);
    bin_->SetVisible(true);
    canvas_.sprite()->BringToFront(*bin_);
}

void CanvasStickers::Dropped(const Sticker& sticker, bool isErased) {
    if (sticker.isOverBin || isErased) {
        const Ref<DisplayObject> object = sticker.object;
        std::erase_if(stickers_, [&](const Sticker& each) { return each.object == object; });
        object->Dispose();
        owner_.onChange();
    }
    bin_->SetVisible(std::ranges::any_of(stickers_, &Sticker::isOverBin));   // for the other hand
    if (std::exchange(isDragging_, false))
        owner_.onDragStop();
}

/// Whatever a finger holds stays where it is: the sheet may be framed or saved now, and the bin is no part of it.
void CanvasStickers::SuspendTracking() {
    for (Sticker& sticker : stickers_) {
        sticker.drag->SuspendTracking();
        sticker.isOverBin = false;
        sticker.object->SetAlpha(1);
    }
    if (bin_)
        bin_->SetVisible(false);
    isDragging_ = false;
}

void CanvasStickers::ResumeTracking() {
    for (const Sticker& sticker : stickers_)
        sticker.drag->ResumeTracking();
}

// ---- leaving ----

/// They are remembered where they lie while nobody has moved the sheet.
void CanvasStickers::SaveDecorationsCoordinates(std::uint32_t pictureIndex) {
    Container& sheet = *canvas_.sprite();
    const Point place = sheet.position();
    const double zoom = sheet.scale();
    canvas_.Center();
    for (Kind& kind : kinds_) {
        std::vector<const DisplayObject*> objects;
        for (const Sticker& sticker : stickers_)
            if (sticker.isAnimated == kind.isAnimated)
                objects.push_back(sticker.object.get());
        std::ranges::sort(objects, {}, [&](const DisplayObject* object) { return sheet.IndexOf(*object); });
        kind.store.saveStickersCoordinates(pictureIndex, objects);
    }
    sheet.SetScale(zoom);
    sheet.SetPosition(place);
}

void CanvasStickers::RemoveAll() {
    for (const Sticker& sticker : std::exchange(stickers_, {}))
        sticker.object->Dispose();
    if (bin_)
        bin_->SetVisible(false);
    if (std::exchange(isDragging_, false))   // the other hand held one
        owner_.onDragStop();
}

void CanvasStickers::Close() {
    RemoveAll();
    binTextures_.clear();
    bin_ = nullptr;
}

}   // namespace ColoringApp
