/*
 * Keeps the numbers and places of stickers in a key-value store, with one record for each picture
 * beneath a single entry. A save writes the drawing area along with the places, and a later
 * reading compares it with the present one and converts the places if the two differ. Every method
 * that changes the store also flushes it.
 */
#include "ColoringApp/SceneInfra/StickersInfoManger.h"

#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"

#include <utility>

namespace ColoringApp {

namespace {

constexpr const char* PICTURES = "dictionary";
// Sets the top bit of the index: page 5 has the key 2147483653, picture 5 the key 5. Indices must
// therefore stay below 0x80000000.
constexpr std::uint32_t FREE_DRAWING = 0x80000000;

// The height is left out, since places are scaled by the width alone.
Value ToValue(const Rectangle& area) {
    return Value::Record({{"x", area.x}, {"y", area.y}, {"width", area.width}});
}

}   // namespace

StickersInfoManger::StickersInfoManger(GameInfo& gameInfo, std::string_view storeName)
    : gameInfo_(gameInfo), store_(KeyValueStore::Open(std::string(storeName))) {
    // Anything but a record is replaced by an empty one, because Pictures() edits its members.
    if (CheckStored(*store_, PICTURES, &Value::isRecord).isRecord())
        return;
    store_->Set(PICTURES, Value::Record());
    store_->FlushOrReport();
}

void StickersInfoManger::clear(std::string_view storeName) {
    const Ref<KeyValueStore> store = KeyValueStore::Open(std::string(storeName));
    store->Clear();
    store->Set(PICTURES, Value::Record());
    store->FlushOrReport();
}

std::string StickersInfoManger::KeyOf(std::uint32_t pictureIndex, bool isFreeDrawing) const {
    // The drawing mode is enough by itself: while it is on, `false` gives the key of a page too.
    const bool isPage = isFreeDrawing || ColoringGlobalVariables::IsFreeDrawingMode(gameInfo_.globals());
    return std::to_string(isPage ? pictureIndex | FREE_DRAWING : pictureIndex);
}

Value::Members& StickersInfoManger::Pictures() {
    return store_->Edit(PICTURES).members();
}

void StickersInfoManger::saveStickersCoordinates(std::uint32_t pictureIndex,
                                                 const std::vector<const DisplayObject*>& stickers) {
    Value::Items items;
    for (const DisplayObject* const sticker : stickers) {
        // Each sticker needs a parent here, whose coordinates are turned into those of the stage,
        // as drawingArea_ is.
        const Point place = sticker->parent()->LocalToStage(sticker->position());
        items.push_back(Value::Record({{"stickerId", ReadNumber(sticker->name())}, {"x", place.x}, {"y", place.y}}));
    }
    Pictures()[KeyOf(pictureIndex)] =
        Value::Record({{"area", ToValue(drawingArea_)}, {"stickers", Value::List(std::move(items))}});
    store_->FlushOrReport();
}

std::vector<StickersInfo> StickersInfoManger::getStickersCoordinates(std::uint32_t pictureIndex) const {
    const Value& picture = store_->Get(PICTURES).Get(KeyOf(pictureIndex));
    const Value& area = picture.Get("area");
    const double width = area.Get("width").AsNumber();
    // An area saved at x 100 with a width of 600, and now at x 50 with 900, gives a scale of 1.5:
    // a sticker at x 300 comes back at 50 + 200 * 1.5 = 350.
    const bool hasMoved = width > 0 && drawingArea_.width > 0 && area != ToValue(drawingArea_);
    const double scale = hasMoved ? drawingArea_.width / width : 1;

    std::vector<StickersInfo> stickers;
    for (const Value& sticker : picture.Get("stickers").items()) {
        // An entry without its three numbers is passed over, and the others still come back.
        if (!sticker.Get("stickerId").isNumber() || !sticker.Get("x").isNumber() || !sticker.Get("y").isNumber())
            continue;
        StickersInfo info{sticker.Get("stickerId").AsInteger(), sticker.Get("x").AsNumber(),
                          sticker.Get("y").AsNumber()};
        if (hasMoved) {
            info.x = drawingArea_.x + (info.x - area.Get("x").AsNumber()) * scale;
            info.y = drawingArea_.y + (info.y - area.Get("y").AsNumber()) * scale;
        }
        stickers.push_back(info);
    }
    return stickers;
}

void StickersInfoManger::removeStickers(std::uint32_t pictureIndex, bool isFreeDrawing) {
    Pictures().erase(KeyOf(pictureIndex, isFreeDrawing));
    store_->FlushOrReport();
}

void StickersInfoManger::copyStickers(std::uint32_t from, std::uint32_t to, bool isFreeDrawing) {
    // A copy of its own, since the next line edits the record it comes from. Whatever `to` had is
    // replaced.
    Value stickers = store_->Get(PICTURES).Get(KeyOf(from, isFreeDrawing));
    Pictures()[KeyOf(to, isFreeDrawing)] = std::move(stickers);
    store_->FlushOrReport();
}

void StickersInfoManger::renameStickers(std::uint32_t from, std::uint32_t to, bool isFreeDrawing) {
    // Otherwise the removal below would delete the record that was just copied onto itself.
    if (from == to)
        return;
    copyStickers(from, to, isFreeDrawing);
    removeStickers(from, isFreeDrawing);
}

}   // namespace ColoringApp
