#pragma once

#include "Brastel/Animation/ImagesAnimation.h"
#include "Brastel/Assets/AssetDimensions.h"

#include <optional>
#include <vector>

namespace Brastel {

/// Flip-books that take turns in one place.
///
///     <animations is_cyclic_load="true" is_cyclic_animation="true" x="84" y="300" width="600" height="400">
///         <images_animation … /> <images_animation … />
///     </animations>
class ImagesAnimationGroup {
public:
    ImagesAnimationGroup(const XmlElement& xml, GameInfo& gameInfo, double scale);

    ImagesAnimation& SelectAnimation();   // the next one; of several, the second comes first
    const AssetDimensions* dim() const { return dim_ ? &*dim_ : nullptr; }   // null without a place of its own

private:
    std::vector<Ref<ImagesAnimation>> animations_;
    std::size_t current_ = 0;
    std::optional<AssetDimensions> dim_;
};

}   // namespace Brastel
