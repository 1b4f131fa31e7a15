#pragma once

#include "Brastel/Animation/Games/Cooking/IceCream/Orders.h"
#include "Platform/Core/Xml.h"

namespace Brastel {

/// Where things stand in the ice-cream shop, on a stage that is upright or wider than high.
///
/// Upright, the bubble floats above the ice cream, which stands beside its customer: in front of him it would hide the
/// table.
class ShopLayout {
public:
    explicit ShopLayout(bool isUpright) : isUpright_(isUpright) {}

    XmlElement RelativeLayer() const;   // the plates with scoops and toppings, and the bubble
    XmlElement AbsoluteLayer() const;   // the back button, the table, cones and cake
    /// Of the stage, for both layers. Upright, the cake would lie under a banner that takes this share.
    double HeightShare(double bannerShare) const { return isUpright_ ? 1 - bannerShare : 1; }

    /// An element of the order in its bubble, and on the ice cream that is served. All in pixels.
    Rectangle InBubble(const OrderElement& element, const Rectangle& bubble, double scale) const;
    Rectangle Served(const OrderElement& element, const OrderElement& cone, const Rectangle& customer,
                     const Rectangle& bubble, double scale) const;

private:
    Rectangle PlaceOf(const OrderElement& element, Point from, Point to, double zoom) const;

    bool isUpright_;
};

}   // namespace Brastel
