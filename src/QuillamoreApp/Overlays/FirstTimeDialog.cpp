#include "QuillamoreApp/Overlays/FirstTimeDialog.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Display/Clip.h"
#include "Platform/Display/Quad.h"

namespace QuillamoreApp {

FirstTimeDialog::FirstTimeDialog(Ref<Texture> picture, bool isZoomKnown) : card_(Create<Container>()) {
    SetName("first_time_dialog");
    const Rectangle place = AddCard();
    const double width = place.width;
    const double height = place.height;
    const Ref<Image> banner = BuiltInImage("long_press_banner", width);
    banner->SetPosition({place.x, place.y + height - banner->height()});
    card_->SetPosition({place.x, place.y});
    card_->SetMask(Create<Quad>(width, height - banner->height()));
    AddChild(card_);
    AddChild(banner);

    picture_ = card_->AddImage(std::move(picture), {});
    picture_->SetScale(GameInfo::gloablGameInfo().scale());
    picture_->AlignPivot(0.5, 0.5);
    picture_->SetPosition({width / 2, height / 2});
    CloseOnTap();

    ReadPictures();
    if (isZoomKnown)
        animator().DelayCall([this] { ShowLongPress(); }, 0.5);
    else
        animator().DelayCall([this] { ShowZoom(); }, 1);
}

/// One at a time: all at once, they would be felt as a pause. They are there before the first of them is needed.
void FirstTimeDialog::ReadPictures() {
    constexpr int PICTURES = 19;
    constexpr double SECONDS = 0.4;
    for (int number = 1; number <= PICTURES; ++number)
        animator().DelayCall(
            [this, number] { pictures_.push_back(Utils::GetTexture("long_press_" + std::to_string(number))); },
            SECONDS * number / PICTURES);
}

void FirstTimeDialog::ShowZoom() {
    constexpr double ICON_WIDTH = 0.15;   // of the card
    constexpr double SECONDS = 2;
    const Stage& stage = GameInfo::gloablGameInfo().stage();
    icon_ = BuiltInImage("zoom_in", ICON_WIDTH * card_->mask()->width());
    icon_->SetPosition({stage.width() / 2, stage.height() / 2});
    AddChild(icon_);
    const double scale = picture_->scale();
    animator().Animate(*picture_, SECONDS).ScaleTo(2 * scale).OnComplete([this, scale] {
        icon_->SetTexture(Utils::GetTexture("zoom_out"));
        animator().Animate(*picture_, SECONDS).ScaleTo(scale).OnComplete([this] { ShowLongPress(); });
    });
}

void FirstTimeDialog::ShowLongPress() {
    constexpr double PICTURES_PER_SECOND = 4;
    if (icon_)
        icon_->RemoveFromParent();
    const auto clip = Create<Clip>(std::move(pictures_), PICTURES_PER_SECOND);
    clip->SetLooping(false);
    FitWidth(*clip, picture_->width());
    Utils::CenterAt(*clip, picture_->position());
    card_->AddAbove(clip, *picture_);
    animator().Add(clip);
}

}   // namespace QuillamoreApp
