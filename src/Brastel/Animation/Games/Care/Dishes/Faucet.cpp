/*
 * Shows the tap and turns a touch on its handle into one stored action at a time. AwaitTap puts an
 * unseen handle on the screen and keeps the action; HandleTapped clears handle and pointer away
 * and then runs it. Open starts endless drops that report each repeat to the caller, and Close
 * ends them. Close has to follow an Open, because it stops the sound channel that Open stores.
 */
#include "Brastel/Animation/Games/Care/Dishes/Faucet.h"

#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

enum FaucetFrame { CLOSED, OPEN };
constexpr std::uint32_t DROP_COUNT = 10;
constexpr double DROP_SECONDS = 0.5;
constexpr double POINTER_SECONDS = 2;

}   // namespace

Faucet::Faucet(Kitchen& kitchen, const Rectangle& sink) : kitchen_(kitchen), sink_(sink) {
    GameAtlas& atlas = kitchen.files.atlas;
    tap_ = Create<Clip>(std::vector{atlas.Get("sink_close"), atlas.Get("sink_open")});
    tap_->SetScale(visit_.scale());
    tap_->SetPosition({(visit_.stageWidth() - tap_->width()) / 2, sink.y - 0.9 * tap_->height()});
    visit_.screen().AddChild(tap_);
    place_ = tap_->StageBounds();

    handle_ = Create<Quad>(100 * visit_.scaleX(), 104 * visit_.scaleY());
    handle_->SetName("tap_handle");
    handle_->SetAlpha(0);
    handle_->SetPosition({place_.right() - handle_->width(), place_.bottom() - handle_->height()});
    visit_.OnTap(handle_, [this] { HandleTapped(); });
}

void Faucet::AddTapPointer() {
    if (pointer_)
        return;
    pointer_ = kitchen_.files.atlas.NewImage("pointer");
    // The pointer may pass over the handle and must not catch the tap meant for it.
    pointer_->SetTouchable(false);
    pointer_->SetPosition({place_.right() - pointer_->width() / 2, place_.y + 0.15 * place_.height});
    visit_.screen().AddChild(pointer_);
    visit_.animator()
        .Animate(*pointer_, POINTER_SECONDS)
        .MoveTo(pointer_->x() - 0.6 * pointer_->width(), pointer_->y() + pointer_->height())
        .Repeat(Tween::ENDLESS)
        .Reverse();
}

void Faucet::AwaitTap(Callback action) {
    AddTapPointer();
    action_ = std::move(action);
    visit_.screen().AddChild(handle_);
}

void Faucet::HandleTapped() {
    // Handle and pointer go before the action runs, so that the action may itself call AwaitTap.
    handle_->RemoveFromParent();
    Utils::Destroy(std::exchange(pointer_, nullptr).get());
    CallOnce(action_);
}

void Faucet::Open(Callback onEachDrop) {
    tap_->SetCurrentFrame(OPEN);
    water_ = visit_.sounds().Loop(kitchen_.files.waterDrops);
    for (const std::uint32_t index : Utils::GetRandomIndexes(DROP_COUNT - 1, DROP_COUNT)) {
        const Point spout{place_.x + 0.04 * place_.width, place_.center().y};
        const Ref<Image> drop = visit_.screen().AddImage(kitchen_.files.atlas.Get("water_drop"), spout);
        drop->SetScale(1.3 * visit_.scale());
        drop->SetTouchable(false);
        // Landing point and delay both follow from index: 0 lands half a tap width left of
        // place_.x with no delay, 9 lands 0.4 widths right of it and starts 0.9 seconds later.
        visit_.animator()
            .Animate(*drop, DROP_SECONDS)
            .MoveTo(place_.x + (0.1 * index - 0.5) * place_.width, sink_.y + 0.6 * sink_.height)
            .Delay(index / 10.0)
            .Repeat(Tween::ENDLESS)
            .OnRepeat(onEachDrop);
        drops_.push_back(drop);
    }
}

void Faucet::Close() {
    tap_->SetCurrentFrame(CLOSED);
    water_->Stop();
    for (const Ref<Image>& drop : std::exchange(drops_, {})) {
        // These tweens never end by themselves and would go on calling onEachDrop.
        visit_.animator().RemoveTweensOf(*drop);
        drop->RemoveFromParent();
    }
}

}   // namespace Brastel
