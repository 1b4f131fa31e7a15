/*
 * Stacks the layers of the cake and looks after the candies that lie on it. Each candy has an
 * entry with its own drag tracker, and a pull gives that entry a trash can until the finger lets
 * go. The candy is then thrown away, left on the cake or sent back. The entry of one thrown away
 * stays in the list, without an object, until the next Add or Close.
 */
#include "Brastel/Animation/Games/Cooking/NewCake/LayeredCake.h"

#include "Brastel/Assets/AssetsPositionerInfo.h"

namespace Brastel {
namespace {

constexpr Color PULSE_GREY = 0x808080;
constexpr double LAYER_PULSE_SECONDS = 0.5;
constexpr double TRASH_SCALE = 1.2;
constexpr double TRASH_LEFT = 10;   // design units
constexpr int TRASH_WAITS = 0;      // its frames
constexpr int TRASH_TAKES = 1;

}   // namespace

// The callbacks keep the address of this entry, so it must not move in memory while it is tracked.
LayeredCake::Placed::Placed(LayeredCake& cake)
    : drag([this, &cake](DisplayObject& candy) { cake.onCandayAtCakeStartDrag(*this, candy); },
           [this, &cake](DisplayObject& candy) { cake.onCandayAtCakeStopDrag(*this, candy); },
           [this, &cake](DisplayObject& candy) { cake.onCandayAtCakeObjMov(*this, candy); }) {}

LayeredCake::LayeredCake(Visit& visit, const CakeDesign& design, Pictures pictures, double bottom,
                         Callback onThrownAway)
    : visit_(visit),
      trashFrames_{pictures.trashCan.Get("trash_opened"), pictures.trashCan.Get("trash_locked")},
      onThrownAway_(std::move(onThrownAway)) {
    AssetsPositionerInfo places(design.layers, visit.scale(), visit.scale());
    for (const std::string& name : places.OrderedPositionNames()) {
        const Ref<Image> layer = Create<Image>(pictures.layers.Get(name));
        layer->SetName(name);
        places.AssignObjectToSprite(name, layer, *layers_);
        if (name == design.topLayer)
            topLayer_ = layer;
        // Layers with "dish" in their name take no part in the pulse, unless one of them is the
        // top layer.
        if (name == design.topLayer || name.find("dish") == std::string::npos)
            edibleLayers_.push_back(layer);
    }
    const Rectangle bounds = layers_->OwnBounds();
    layers_->SetName("layers");
    // The layers need not begin at the container's origin, so their bounds are what is aligned:
    // with a centre at 300 and a stage of 768, the container goes to x = 384 - 300 = 84.
    layers_->SetPosition({visit.stageWidth() / 2 - bounds.center().x, bottom - bounds.bottom()});
    visit.screen().AddChild(layers_);
}

void LayeredCake::PulseFor(std::optional<Dish> dish) {
    for (const Ref<Image>& layer : edibleLayers_) {
        // The old pulse ends and the colour is reset first, so that pulses do not pile up or start
        // from a layer that is half grey. Without a dish, that is all.
        visit_.animator().RemoveTweensOf(*layer);
        layer->SetColor(WHITE);
        // A side candy makes every edible layer pulse, the other kinds just the top.
        if (dish && (layer == topLayer_ || !IsTopOnlyDecoration(*dish)))
            visit_.animator().Animate(*layer, LAYER_PULSE_SECONDS).Tint(PULSE_GREY).Repeat(Tween::ENDLESS).Reverse();
    }
}

std::vector<Rectangle> LayeredCake::candies() const {
    std::vector<Rectangle> places;
    for (const Placed& placed : candies_)
        if (const DisplayObject* const candy = placed.drag.trackedObj())
            places.push_back(candy->StageBounds());
    return places;
}

void LayeredCake::Add(DisplayObject& candy) {
    candy.SetName("candy");
    candies_.remove_if([](const Placed& placed) { return !placed.drag.trackedObj(); });
    // A candy that arrives after Close stays where it is but cannot be dragged.
    if (!isClosed_)
        candies_.emplace_back(*this).drag.StartTracking(Ref(candy));
}

void LayeredCake::onCandayAtCakeStartDrag(Placed& placed, DisplayObject& candy) {
    placed.home = candy.position();
    placed.trashCan = Create<Clip>(trashFrames_);
    Clip& can = *placed.trashCan;
    can.SetName("trash_can");
    can.SetTouchable(false);
    can.SetScale(TRASH_SCALE * visit_.scale());
    can.SetPosition({TRASH_LEFT * visit_.scale(), layers_->y() - can.height()});
    visit_.screen().AddBelow(placed.trashCan, candy);
}

void LayeredCake::onCandayAtCakeObjMov(Placed& placed, const DisplayObject& candy) {
    // Touching the edge of the can is not enough: its middle has to lie within the candy's bounds.
    const bool isAboveIt = candy.StageBounds().Contains(placed.trashCan->StageBounds().center());
    placed.trashCan->SetCurrentFrame(isAboveIt ? TRASH_TAKES : TRASH_WAITS);
}

void LayeredCake::onCandayAtCakeStopDrag(Placed& placed, DisplayObject& candy) {
    const Ref<Clip> can = std::exchange(placed.trashCan, nullptr);
    can->Dispose();
    // The frame set by the last move decides, so the outcome agrees with what the can showed. The
    // local reference keeps the clip for this look.
    if (can->currentFrame() == TRASH_TAKES) {
        // Without a tracked object the entry no longer counts in candies(), and Add can remove it.
        placed.drag.StopTracking();
        candy.Dispose();
        onThrownAway_();
    } else if (!candy.StageBounds().Intersects(shape().whole)) {
        // The candy was dropped clear of the cake and returns to where the pull began. Any overlap
        // with the cake lets it stay where it was dropped.
        candy.SetPosition(placed.home);
    }
}

void LayeredCake::Close() {
    isClosed_ = true;
    for (Placed& placed : candies_) {
        // A can exists just during a pull, so this passes over candies at rest. Those in a hand go
        // back to where they were.
        if (!placed.trashCan)
            continue;
        placed.trashCan->Dispose();
        placed.drag.trackedObj()->SetPosition(placed.home);
    }
    // From here on candies() returns an empty list, though the pictures were not disposed of.
    candies_.clear();
}

}   // namespace Brastel
