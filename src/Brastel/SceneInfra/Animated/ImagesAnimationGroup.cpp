/*
 * Builds a group of image animations that share scale and cyclic flags, and hands them out in
 * turn.
 */
#include "Brastel/SceneInfra/Animated/ImagesAnimationGroup.h"

#include <stdexcept>

namespace Brastel {

ImagesAnimationGroup::ImagesAnimationGroup(const XmlElement& xml, GameInfo& gameInfo, double scale) {
    const std::uint32_t attributes =
        (xml.Flag("is_cyclic_load") ? ImagesAnimation::CYCLIC_LOAD_ATTRIBUTE : 0) |
        (xml.Flag("is_cyclic_animation") ? ImagesAnimation::CYCLIC_ANIMATION_ATTRIBUTE : 0);
    for (const XmlElement& animation : xml.Children("images_animation"))
        animations_.push_back(Create<ImagesAnimation>(animation, gameInfo, scale, attributes));
    // SelectAnimation divides by the number of animations, so an empty group is refused here.
    if (animations_.empty())
        throw std::invalid_argument("No animations in " + xml.Path());
    // Without an x the group has no dimensions of its own.
    if (xml.Has("x"))
        dim_.emplace().InitFromXml(xml, gameInfo.scaleX(), gameInfo.scaleY(), gameInfo.gameStage());
}

ImagesAnimation& ImagesAnimationGroup::SelectAnimation() {
    // Steps on before it picks; with three animations, index 2 is followed by 0.
    current_ = (current_ + 1) % animations_.size();
    return *animations_[current_];
}

}   // namespace Brastel
