/*
 * Looks a hand up by name in the shared coins' atlas, which is asked for at each call.
 */
#include "Brastel/Controls/HintHand.h"

#include "Brastel/GameInterface/GameUtils.h"

namespace Brastel {

Ref<Texture> HintHand(std::string_view name) {
    const TextureAtlas* const coins = GameUtils::SharedCoinsAtlas();
    return coins ? coins->Find(name) : nullptr;
}

}   // namespace Brastel
