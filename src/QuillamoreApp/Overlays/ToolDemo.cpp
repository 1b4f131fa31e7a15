#include "QuillamoreApp/Overlays/ToolDemo.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Display/Quad.h"

namespace QuillamoreApp {
namespace {

constexpr double BUTTON_SCALE = 0.65;
constexpr double BUTTON_MARGIN = 10;
constexpr double PAUSE_SECONDS = 0.5;   // between any two steps

}   // namespace

ToolDemo::ToolDemo(const Pictures& pictures) : pictures_(pictures) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    const double scale = context.scale();
    const Rectangle card = AddCard();
    board_ = Create<Clip>(Utils::GetTextures(pictures.boardPrefix, 1, pictures.boardCount), pictures.framesPerSecond);
    board_->SetLooping(false);
    board_->Stop();
    FitWidth(*board_, card.width);
    board_->SetPosition({card.x, card.y});
    AddChild(board_);

    const Ref<Image> banner = BuiltInImage(pictures.banner, card.width);
    banner->SetPosition({card.x, card.y + card.height - banner->height()});
    AddChild(banner);

    button_ = Create<Image>(Utils::GetTexture(pictures.off));
    button_->SetScale(BUTTON_SCALE * scale);
    button_->SetPosition({card.x + card.width - button_->width() - BUTTON_MARGIN,
                          banner->y() - button_->height() - BUTTON_MARGIN * scale});
    AddChild(button_);

    finger_ = Create<Image>(Utils::GetTexture("press"));
    finger_->SetScale(board_->scale());
    finger_->SetPosition(
        {card.x + (card.width - finger_->width()) / 2, card.y + (card.height - finger_->height()) / 2});
    AddChild(finger_);
}

void ToolDemo::run(Callback onComplete) {
    constexpr double TO_BUTTON_SECONDS = 2;
    onComplete_ = std::move(onComplete);
    MoveTo(button_->StageBounds().center(), TO_BUTTON_SECONDS, [this] { SwitchButtonOn(); });
}

void ToolDemo::SwitchButtonOn() {
    constexpr double TO_BOARD_SECONDS = 3;
    animator().DelayCall([this] { button_->SetTexture(Utils::GetTexture(pictures_.on)); }, PAUSE_SECONDS);
    const Point target = board_->position() + pictures_.target * board_->scale();
    animator().DelayCall(
        [this, target] {
            MoveTo(target, TO_BOARD_SECONDS, [this] {
                animator().DelayCall(
                    [this] {
                        finger_->RemoveFromParent();
                        board_->SetOnLastFrame(
                            [this] { animator().DelayCall([this] { CallOnce(onComplete_); }, PAUSE_SECONDS); });
                        animator().Add(board_);
                        board_->Play();
                    },
                    PAUSE_SECONDS);
            });
        },
        2 * PAUSE_SECONDS);
}

void ToolDemo::MoveTo(Point place, double seconds, Callback onComplete) {
    animator().Animate(*finger_, seconds).MoveTo(place.x, place.y).OnComplete(std::move(onComplete));
}

}   // namespace QuillamoreApp
