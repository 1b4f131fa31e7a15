#include "Brastel/Animation/Games/Cooking/Birthday/LivingCandy.h"

namespace Brastel {

Ref<Clip> ReplaceObjectWithAnimation(Visit& visit, DisplayObject& picture, std::vector<Ref<Texture>> frames,
                                     double frequency) {
    const std::vector<Ref<Texture>> sequence = ThereAndBack(std::move(frames));
    const Ref<Clip> clip = visit.NewClip(sequence, double(sequence.size()) * frequency);
    clip->SetWidth(picture.width());
    clip->SetHeight(picture.height());
    clip->SetPosition(picture.position());
    picture.parent()->ReplaceChild(picture, clip);
    return clip;
}

}   // namespace Brastel
