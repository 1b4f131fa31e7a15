#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"

/// The layouts that the laundry brings along. A child of its element takes the place of each.
namespace Brastel::LaundryLayouts {

XmlElement Background();
XmlElement Home();
XmlElement Sorting();
XmlElement Baskets();
XmlElement Machine();
XmlElement Hanging();
XmlElement BeforeIroning();
XmlElement Ironing();
XmlElement Closet();
XmlElement Results();

}   // namespace Brastel::LaundryLayouts
