/*
 * Ties the name of each nail or dressing game to the function that makes its activity; a further
 * game of this kind needs its header and an entry in this table.
 */
#include "Brastel/Animation/Games/Beauty/BeautyGames.h"

#include "Brastel/Animation/Games/Beauty/Manicure/ManicureActivity.h"
#include "Brastel/Animation/Games/Beauty/ShelfDressing/DressingActivity.h"
#include "Brastel/Animation/Games/Beauty/StyleDressing/StyleDressingActivity.h"
#include "Brastel/Animation/Games/Beauty/StyleManicure/StyleManicureActivity.h"

namespace Brastel {

ActivityMakers BeautyGames() {
    return {
        {"manicure", Make<ManicureActivity>},
        {"style_manicure", Make<StyleManicureActivity>},
        {"dressing", Make<DressingActivity>},
        {"style_dressing", Make<StyleDressingActivity>},
    };
}

}   // namespace Brastel
