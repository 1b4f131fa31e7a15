/*
 * Places an optional figure and switches it between its motions. Without figures in the activity,
 * figure_ stays null and the calls draw nothing. isBusy_ is shared by the motions: it blocks a new
 * cheer during a cheer or a dance.
 */
#include "Brastel/Animation/Games/Shared/Onlooker.h"

namespace Brastel {
namespace {

constexpr double ONLOOKER_FADE_SECONDS = 0.15;   // from one motion into the next

}   // namespace

Onlooker::Files::Files(GameAssets& assets, const XmlElement& activity) {
    const XmlElement group = activity.Child("skelda_animations");
    if (!group)
        return;
    const XmlElement figure = group.RequiredChild("skelda_animation");
    offset = {figure.Number("x"), figure.Number("y")};
    figures = &assets.AddFigures(group);
}

void Onlooker::StandAt(Point place, double scale, int index) {
    if (!files_.figures)
        return;
    if (figure_)
        figure_->Dispose();   // where he stood before
    // A new figure starts idle, so the motion of the old one must not block its first cheer.
    isBusy_ = false;
    figure_ = visit_.NewFigure(*files_.figures, "onlooker");
    figure_->SetTouchable(false);
    figure_->SetScale(scale);
    // The rig's own position is taken out before scaling: an offset of -40, a rig at 10 and a
    // scale of 2 put him 100 left of the place.
    figure_->SetPosition(place + (files_.offset - figure_->rigView().position()) * scale);
    figure_->PlayAnimation("idle");
    figure_->AnimationOnComplete(visit_.Bind([this] {
        isBusy_ = false;
        figure_->PlayAnimation("idle", SkeldaSprite::ENDLESS, 1, true, ONLOOKER_FADE_SECONDS);
    }));
    visit_.screen().AddChild(figure_, index);
}

void Onlooker::SetVisible(bool isVisible) {
    if (figure_)
        figure_->SetVisible(isVisible);
}

void Onlooker::Cheer() {
    if (figure_ && !std::exchange(isBusy_, true))
        figure_->PlayAnimation("cheer", 1, 1, true, ONLOOKER_FADE_SECONDS);
}

void Onlooker::Dance() {
    isBusy_ = true;
    if (figure_)
        figure_->PlayAnimation("dance", SkeldaSprite::ENDLESS, 1, true, ONLOOKER_FADE_SECONDS);
}

}   // namespace Brastel
