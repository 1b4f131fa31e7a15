/*
 * Looks a picture up in the shared coins atlas; null without an atlas.
 */
#include "Brastel/Controls/SharedPointer.h"

#include "Brastel/GameInterface/GameUtils.h"

namespace Brastel {

Ref<Texture> SharedPointer(std::string_view name) {
    const TextureAtlas* const coins = GameUtils::SharedCoinsAtlas();
    return coins ? coins->Find(name) : nullptr;
}

}   // namespace Brastel
