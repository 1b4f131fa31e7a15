#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"

/// The layouts that the pizza game brings along: for an upright stage in 768 × 1280 design units, and for one that is
/// wider than high in 1280 × 768. Both have the same places.
namespace Brastel::PizzaLayouts {

XmlElement Background(bool isWide);
XmlElement Doughs(bool isWide);
XmlElement Board();   // from the corner of the big plate, which the game puts in the middle
XmlElement Plates(bool isWide);
XmlElement Oven(bool isWide);
XmlElement GardenTable(bool isWide);

}   // namespace Brastel::PizzaLayouts
