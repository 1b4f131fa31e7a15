#include "QuillamoreApp/Chooser/PictureCard.h"

#include "Brastel/Utils/Utils.h"
#include "QuillamoreApp/Overlays/Overlay.h"

namespace QuillamoreApp {

PictureCard::PictureCard(PictureId picture, Ref<Texture> background, double width)
    : picture_(std::move(picture)), background_(AddImage(std::move(background), {})) {
    SetName(picture_.name);
    background_->SetName("card");
    FitWidth(*background_, width);
}

void PictureCard::Show(Ref<Image> image, double share) {
    if (image_)
        RemoveChild(image_);
    image_ = std::move(image);
    image_->SetName(picture_.name);
    if (image_->width() > image_->height()) {
        image_->SetWidth(PICTURE_SHARE * share * background_->width());
        image_->SetScaleY(image_->scaleX());
    } else {
        image_->SetHeight(PICTURE_SHARE * share * background_->height());
        image_->SetScaleX(image_->scaleY());
    }
    Utils::CenterAt(*image_, {background_->width() / 2, background_->height() / 2});
    AddAbove(image_, *background_);
}

void PictureCard::OnTap(std::function<void(PictureCard&)> call) {
    onTap_ = std::move(call);
    StartTracking();
}

void PictureCard::Tapped() {
    const Ref<PictureCard> self(*this);   // the callee may clear the list
    onTap_(*this);
}

void PictureCard::StartTracking() {
    if (onTap_)
        tap_->StartTracking(Ref<DisplayObject>(*this));
}

void PictureCard::StopTracking() {
    tap_->StopTracking(true);
}

}   // namespace QuillamoreApp
