#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "QuillamoreApp/Pictures/PictureId.h"

namespace QuillamoreApp {

/// A card with a picture in its middle, to be tapped.
///
///     const auto card = Create<PictureCard>(picture, background, width);
///     card->Show(Create<Image>(texture));
///     card->OnTap([this](PictureCard& tapped) { Open(tapped); });
class PictureCard : public Container {
public:
    static constexpr double PICTURE_SHARE = 0.9;   // of the card

    PictureCard(PictureId picture, Ref<Texture> background, double width);

    const PictureId& picture() const { return picture_; }
    Ref<Texture> pictureTexture() const { return image_ ? image_->texture() : nullptr; }

    void Show(Ref<Image> image, double share = 1);   // of the room for a picture

    void OnTap(std::function<void(PictureCard&)> call);
    ButtonClickTracker& tap() { return *tap_; }
    void StartTracking();
    void StopTracking();   // until it is started again

    std::string ClassName() const override { return "PictureCard"; }

private:
    void Tapped();

    PictureId picture_;
    Ref<Image> background_;
    Ref<Image> image_;
    std::function<void(PictureCard&)> onTap_;
    Ref<ButtonClickTracker> tap_ = Create<ButtonClickTracker>([this] { Tapped(); });
};

}   // namespace QuillamoreApp
