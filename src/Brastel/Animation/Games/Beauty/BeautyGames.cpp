#include "Brastel/Animation/Games/Beauty/BeautyGames.h"

#include "Brastel/Animation/Games/Beauty/Manicure/ManicureActivity.h"
#include "Brastel/Animation/Games/Beauty/StyleManicure/StyleManicureActivity.h"

namespace Brastel {

ActivityMakers BeautyGames() {
    return {
        {"manicure", Make<ManicureActivity>},
        {"style_manicure", Make<StyleManicureActivity>},
    };
}

}   // namespace Brastel
