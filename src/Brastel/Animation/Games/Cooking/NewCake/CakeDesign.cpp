/*
 * Reads a cake's description into plain lists and checks it at once, so that the trays and the
 * cake can be built from it without further tests.
 */
#include "Brastel/Animation/Games/Cooking/NewCake/CakeDesign.h"

#include "Brastel/Animation/MiniGame/GameElement.h"
#include "Brastel/Utils/Utils.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {

CakeDesign::CakeDesign(const XmlElement& xml)
    : background(RequiredText(xml.RequiredChild("background"), "image")),
      layers(xml.RequiredChild("cake_positioner")),
      topLayer(RequiredText(xml.RequiredChild("top_level"), "name")) {
    for (const auto& [dish, list] : {std::pair(Dish::UP, "up_candies"), std::pair(Dish::SIDE, "side_candies")})
        for (const std::string& name : Utils::Split(RequiredText(xml.RequiredChild(list), "names")))
            candies[dish].push_back({name, dish});
    for (const XmlElement& animation : xml.RequiredChild("animated_candies").Children("animation"))
        candies[Dish::ANIMATED].push_back({RequiredText(animation, "name"), Dish::ANIMATED,
                                           RequiredText(animation, "prefix"), animation.Number("frequency", 1)});
    // A dish gets its key in the map with its first candy, so fewer than three keys means that
    // some list was empty.
    if (candies.size() != ALL_DISHES.size())
        throw std::invalid_argument("A tray without candies in " + xml.Path());
    // LayeredCake finds the top layer by comparing names, and a name without a match would leave
    // it with none.
    if (std::ranges::count(RequiredTexts(layers, "object", "name"), topLayer) == 0)
        throw std::invalid_argument("No layer \"" + topLayer + "\" in " + layers.Path());
}

}   // namespace Brastel
