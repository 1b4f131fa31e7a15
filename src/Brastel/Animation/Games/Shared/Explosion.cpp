/*
 * Sizes, centres and bursts objects on a visit's screen.
 */
#include "Brastel/Animation/Games/Shared/Explosion.h"

namespace Brastel {

void SetDesignSize(const Visit& visit, DisplayObject& picture, double width, double height) {
    picture.SetWidth(width * visit.scale());
    picture.SetHeight(height * visit.scale());
}

void CentreOn(DisplayObject& object, const DisplayObject& other) {
    const auto middleOf = [](const DisplayObject& one) { return one.BoundsThrough(one.ToParent()).center(); };
    // Only the distance between the middles is added: middles at 50 and 80 move the object by 30,
    // wherever its own origin lies.
    object.SetPosition(object.position() + middleOf(other) - middleOf(object));
}

void Explode(Visit& visit, DisplayObject& thing, const Ref<Clip>& clip, Callback onEnd) {
    // Must come first, while the thing still has its place on the screen.
    CentreOn(*clip, thing);
    clip->SetTouchable(false);
    visit.screen().AddChild(clip);
    visit.PlayOnce(*clip, std::move(onEnd));
    visit.animator().RemoveTweensOf(thing);
    thing.RemoveFromParent();
}

}   // namespace Brastel
