#include "QuillamoreApp/Overlays/NoVideosOverlay.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace QuillamoreApp {

NoVideosOverlay::NoVideosOverlay(Ref<Texture> dialog, Ref<Texture> retry, Callback tryAgain)
    : tryAgain_(std::move(tryAgain)), beside_([this] {
          GameInfo::Instance().soundMngr().PlayClickSound();
          Close();
      }) {
    constexpr double RETRY_Y = 0.77;   // of the dialog
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    const Stage& stage = context.stage();
    const auto add = [&](Ref<Texture> texture) {
        const Ref<Image> image = AddImage(std::move(texture), {});
        FitWidth(*image, image->width() * context.scaleX());
        image->SetX((stage.width() - image->width()) / 2);
        return image;
    };
    const Ref<Image> panel = add(std::move(dialog));
    panel->SetY((stage.height() - panel->height()) / 2);
    const Ref<Image> button = add(std::move(retry));
    button->SetName("retry");
    button->SetY(panel->y() + RETRY_Y * panel->height());
    retry_.StartTracking(button);
    beside_.StartTracking(shade()).AnswerBack();
}

void NoVideosOverlay::TryAgain() {
    const Ref<NoVideosOverlay> self(*this);   // only the stage keeps it
    GameInfo& gameInfo = GameInfo::Instance();
    gameInfo.soundMngr().PlayClickSound();
    GameInfo::gloablGameInfo().LoadRewardedVideo();
    Close();
    CallOnce(tryAgain_);
}

}   // namespace QuillamoreApp
