#include "QuillamoreApp/Overlays/Overlay.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"

namespace QuillamoreApp {

Overlay::Overlay() {
    const Stage& stage = Application::instance().stage();
    shade_ = Create<Quad>(stage.width(), stage.height(), BLACK);
    shade_->SetAlpha(0.5);
    AddChild(shade_);
    CentralAnimator().Add(animator_);
}

void Overlay::Close() {
    const Ref<Overlay> self(*this);   // only the stage keeps it
    tap_.StopTracking();
    animator_->Purge();
    RemoveFromParent();
}

Rectangle Overlay::AddCard() {
    constexpr double WIDTH = 500;   // design units
    constexpr double HEIGHT = 700;
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    const double scale = context.scale();
    const Rectangle card{(context.stage().width() - WIDTH * scale) / 2, (context.stage().height() - HEIGHT * scale) / 2,
                         WIDTH * scale, HEIGHT * scale};
    const auto frame = Create<Image>(Utils::GetTexture("help_frame"));
    frame->SetScale(scale);
    Utils::CenterAt(*frame, card.center());
    AddChild(frame);
    const auto paper = Create<Quad>(card.width, card.height);
    paper->SetPosition({card.x, card.y});
    AddChild(paper);
    return card;
}

Ref<Image> BuiltInImage(const std::string& name, double width) {
    auto image = Create<Image>(Utils::GetTexture(name));
    image->SetName(name);
    FitWidth(*image, width);
    return image;
}

void FitWidth(DisplayObject& object, double width) {
    object.SetWidth(width);
    object.SetScaleY(object.scaleX());
}

}   // namespace QuillamoreApp
