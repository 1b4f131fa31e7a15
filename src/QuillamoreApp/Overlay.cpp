/*
 * Darkens the stage behind an overlay, runs its animations on an animator of its own, which Close
 * purges, and offers helpers that size images by width.
 */
#include "QuillamoreApp/Overlay.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"

namespace QuillamoreApp {

Overlay::Overlay() {
    Application& application = Application::instance();
    shade_ = Create<Quad>(application.stage().width(), application.stage().height(), BLACK);
    shade_->SetAlpha(0.5);
    AddChild(shade_);
    application.animator().Add(animator_);
}

void Overlay::Close() {
    const Ref<Overlay> self(*this);   // only the stage keeps it
    tap_.StopTracking();
    animator_->Purge();
    RemoveFromParent();
}

Ref<Image> BuiltInImage(const std::string& name, double width) {
    auto image = Create<Image>(Utils::GetTexture(name));
    image->SetName(name);
    FitWidth(*image, width);
    return image;
}

void FitWidth(DisplayObject& object, double width) {
    object.SetWidth(width);
    // Keeps the proportions: an unscaled image of 100 by 50 fitted to 200 gets scale 2 both ways
    // and becomes 200 by 100.
    object.SetScaleY(object.scaleX());
}

}   // namespace QuillamoreApp
