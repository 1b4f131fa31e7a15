#pragma once

#include "Brastel/Animation/Games/Cooking/NewCake/CandyRules.h"
#include "Platform/Core/Xml.h"

#include <map>
#include <string>
#include <vector>

namespace Brastel {

/// One cake and its candies, as its element describes them. Throws when something is missing, and says where.
///
///     <background image="bakery"/>
///     <up_candies names="cherry,macaron"/>
///     <side_candies names="heart,flower"/>
///     <animated_candies><animation name="candle" prefix="candle_" frequency="1.5"/></animated_candies>
///     <cake_positioner><object name="dish" …/><object name="sponge" …/><object name="icing" …/></cake_positioner>
///     <top_level name="icing"/>
struct CakeDesign {
    struct Candy {
        std::string name;   // of its picture, and in the price list
        Dish dish;
        std::string framesPrefix = "";   // of one that moves on the cake
        double frequency = 1;
    };
    explicit CakeDesign(const XmlElement& xml);

    std::string background;
    std::map<Dish, std::vector<Candy>> candies;   // as they lie on their trays
    XmlElement layers;
    std::string topLayer;
};

}   // namespace Brastel
