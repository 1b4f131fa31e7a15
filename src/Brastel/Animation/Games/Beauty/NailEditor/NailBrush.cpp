/*
 * Turns touches near the nail into stamps on its content. A tap on a bottle prepares stamp_;
 * onStageTouch picks the one finger that has the brush, Follow shows, moves or removes the brush
 * for it, and Paint sends its way through the stroke to the content. The strip of colours must be
 * made before the first stroke, because choosing its first colour is what fills stamp_.
 */
#include "Brastel/Animation/Games/Beauty/NailEditor/NailBrush.h"

#include "Platform/Display/Filter.h"

namespace Brastel {
namespace {

constexpr unsigned VISIBLE_COLORS = 5;
constexpr int FIRST_CHOSEN_COLOR = 1;
constexpr double SECONDS_BETWEEN_BRUSH_SOUNDS = 0.1;

}   // namespace

NailBrush::NailBrush(NailBench& bench)
    : bench_(bench), stroke_(bench.visit.scale()), brush_(bench.supplies.hand.NewImage("brush")) {
    brush_->SetScale(1.25 * bench.visit.scale());
    brush_->SetTouchable(false);
    bench.visit.OnTouches([this](const TouchEvent& event) {
        if (isInUse_)
            onStageTouch(event);
    });
}

Ref<ItemStrip> NailBrush::CreateColorsScroller() {
    const NailSupplies& supplies = bench_.supplies;
    std::vector<ItemStrip::Item> items;
    // The handlers keep a reference to the colour, so the supplies' list must not change while the
    // strip lives.
    for (const NailColor& color : supplies.colors)
        items.push_back({.picture = supplies.hand.Get(color.name),
                         .priceName = color.name,
                         .onTap = [this, &color](Image& bottle) { onColorClicked(color, bottle); }});
    const auto strip = Create<ItemStrip>(bench_, std::move(items), VISIBLE_COLORS,
                                         ItemStrip::Prices{supplies.hand, supplies.priceWidths.colorCostWidth});
    strip->Choose(FIRST_CHOSEN_COLOR);
    return strip;
}

void NailBrush::onColorClicked(const NailColor& color, Image& bottle) {
    const bool isPlain = color.pattern.empty();
    stamp_ = isPlain ? bench_.supplies.assets.NewImage("size_1") : bench_.supplies.hand.NewImage(color.pattern);
    stamp_->SetWidth(stroke_.stampSize());
    stamp_->SetHeight(stroke_.stampSize());
    if (isPlain && AlphaOf(color.code) == 0)
        stamp_->SetBlendMode(BlendMode::ERASE);
    else if (isPlain)
        stamp_->SetColor(color.code & WHITE);

    brush_->RemoveFromParent();
    if (chosenBottle_)
        chosenBottle_->SetFilter(nullptr);
    // Held weakly, so a bottle is not kept alive after its strip; the check above then finds
    // nothing to clear.
    chosenBottle_ = bottle;
    bottle.SetFilter(Create<GlowFilter>(0xFFFF00, 10, 3 * bench_.visit.scale()));
}

void NailBrush::SetInUse(bool isInUse) {
    isInUse_ = isInUse;
    Lift();
}

void NailBrush::NailChanged() {
    soundIndex_ = 0;
    Lift();
}

// ---- a stroke ----

void NailBrush::onStageTouch(const TouchEvent& event) {
    const auto isNearNail = [this](const Touch& touch) { return stroke_.isNear(touch.position, bench_.nailBounds()); };
    for (const Touch& touch : event.touches()) {   // another finger may only hold the tablet
        // A finger that went down elsewhere gets the brush once it moves near the nail, but only
        // while the brush is not shown. One that goes down near the nail takes it over at once.
        const bool setsOut = touch.phase == TouchPhase::MOVED && !brush_->parent();
        if (touch.id != finger_ && (touch.phase == TouchPhase::BEGAN || setsOut) && isNearNail(touch)) {
            Lift();
            finger_ = touch.id;
        }
    }
    if (const Touch* const touch = event.TouchWithId(finger_))
        Follow(*touch, isNearNail(*touch));
    else
        Lift();   // the finger was taken away, as by an ad
}

void NailBrush::Follow(const Touch& touch, bool isNear) {
    if (touch.phase == TouchPhase::BEGAN && isNear) {
        HoldBrush(touch.position);
        stroke_.Begin(touch.position);
    } else if (touch.phase == TouchPhase::MOVED) {
        // Away from the nail the brush goes but finger_ stays, so the same finger can paint on
        // when it returns.
        isNear ? Paint(touch) : brush_->RemoveFromParent();
    } else if (touch.phase == TouchPhase::ENDED) {
        Lift();
    }
}

void NailBrush::HoldBrush(Point finger) {
    // The brush ends lift() above the finger: for a finger at y 500, a height of 200 and a lift of
    // 30 it stands at 270 and reaches down to 470.
    brush_->SetPosition({finger.x, finger.y - brush_->height() - stroke_.lift()});
    bench_.carried->AddChild(brush_);
}

void NailBrush::Paint(const Touch& touch) {
    HoldBrush(touch.position);
    NailContent& content = bench_.GetContentSprite();
    std::vector<Point> stamps;
    for (const Point place : touch.way)
        for (const Point stamp : stroke_.MoveTo(place))
            stamps.push_back(stamp - content.position());
    content.Paint(*stamp_, stamps);
    PlaySound();
    bench_.MarkCurrentNailTouched();
}

// The gate closes before the sound starts and opens 0.1 seconds after its callback, so moves in
// between start no other sound. The index moves on then: of three sounds, 2 is followed by (2 + 1)
// % 3 = 0.
void NailBrush::PlaySound() {
    if (!std::exchange(bench_.isSoundGateOpen, false))
        return;
    const SoundIds& sounds = bench_.supplies.brushSounds;
    const auto openGate = [this, &sounds] {
        soundIndex_ = (soundIndex_ + 1) % sounds.size();
        bench_.isSoundGateOpen = true;
    };
    bench_.visit.sounds().Play(sounds.at(soundIndex_),
                               [this, openGate] { bench_.visit.After(SECONDS_BETWEEN_BRUSH_SOUNDS, openGate); });
}

void NailBrush::Lift() {
    brush_->RemoveFromParent();
    stroke_.End();
}

}   // namespace Brastel
