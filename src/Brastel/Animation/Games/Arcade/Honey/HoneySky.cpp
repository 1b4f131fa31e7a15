#include "Brastel/Animation/Games/Arcade/Honey/HoneySky.h"

namespace Brastel {

HoneySky::HoneySky(Visit& visit, Catcher catcher)
    : bottom_(visit.stageHeight()), catcher_(std::move(catcher)), chance_(visit.stageWidth(), visit.stageHeight()) {
    layer_->SetTouchable(false);
    visit.screen().AddChild(layer_);
    visit.animator().Add(flights_);
    visit.animator().Add(effects_);
}

HoneySky::~HoneySky() {
    flights_->Purge();
    effects_->Purge();
    layer_->RemoveFromParent();
}

void HoneySky::Freeze(bool isFrozen) {
    isFrozen ? flights_->Pause() : flights_->Resume();
}

Ref<Insect> HoneySky::AddInsect(std::vector<Ref<Texture>> frames, Insect::Facing drawn) {
    const Ref<Insect> insect = Create<Insect>(std::move(frames), drawn);
    layer_->AddChild(insect);
    effects_->Add(insect);
    return insect;
}

Tween& HoneySky::Fly(Insect& insect, double toX, double seconds) {
    StopFlight(insect);
    layer_->BringToFront(insect);
    return flights_->Animate(insect, seconds).X(toX);
}

void HoneySky::LetFall(const Ref<Image>& drop, bool isHoney, const Insect& from, double seconds) {
    drop->SetPosition({from.Bounds(layer_.get()).center().x, from.y() + from.height() / 1.5});
    layer_->AddChild(drop);
    drops_.push_back(drop);
    flights_->Animate(*drop, seconds)
        .Y(bottom_)
        .OnUpdate([this, drop, isHoney] { HoneyDropingDown(*drop, isHoney); })
        .OnComplete([this, drop, isHoney] {
            Remove(*drop);
            if (catcher_.onMissed)
                catcher_.onMissed(isHoney);
        });
}

void HoneySky::HoneyDropingDown(Image& drop, bool isHoney) {
    const Rectangle bounds = drop.Bounds(layer_.get());
    if (flights_->isPaused() || !catcher_.isHit(bounds, isHoney))   // another drop of this step may have ended the game
        return;
    Remove(drop);
    catcher_.onCaught(bounds.center(), isHoney);
}

void HoneySky::Remove(Image& drop) {
    flights_->RemoveTweensOf(drop);
    drop.RemoveFromParent();
    std::erase_if(drops_, [&](const Ref<Image>& one) { return one.get() == &drop; });
}

void HoneySky::RemoveDropsFromScreen() {
    for (const Ref<Image>& drop : std::exchange(drops_, {}))
        Remove(*drop);
}

void HoneySky::ShowCatchCount(const Ref<DisplayObject>& label) {
    if (catchCount_) {
        effects_->RemoveTweensOf(*catchCount_);
        catchCount_->RemoveFromParent();
    }
    catchCount_ = label;
    layer_->AddChild(label);
    effects_->Animate(*label, 2).Y(label->y() - 1.5 * label->height()).Alpha(0.3).OnComplete([this] {
        catchCount_->RemoveFromParent();
    });
}

}   // namespace Brastel
