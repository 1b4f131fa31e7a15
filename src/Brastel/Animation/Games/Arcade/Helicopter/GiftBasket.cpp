#include "Brastel/Animation/Games/Arcade/Helicopter/GiftBasket.h"

#include "Brastel/Animation/Games/Arcade/Helicopter/HelicopterRules.h"

namespace Brastel {

/// On a screen of another shape a layout moves both pictures aside; the basket's own corner must be theirs.
GiftBasket::GiftBasket(const Ref<DisplayObject>& back, const Ref<DisplayObject>& front) {
    SetName("basket");
    AddChild(back);
    AddChild(front);
    const Rectangle both = OwnBounds();
    for (const Ref<DisplayObject>& picture : children())
        picture->SetPosition(picture->position() - Point{both.x, both.y});
    size_ = {both.width, both.height};
}

void GiftBasket::AddGiftToBasket(const Ref<DisplayObject>& gift) {
    constexpr double SHRUNK = 0.7;
    gift->SetWidth(SHRUNK * gift->width());
    gift->SetHeight(SHRUNK * gift->height());
    gift->SetPosition(HelicopterRules::PlaceInBasket(giftCount(), area(), gift->width()));
    AddChild(gift, childCount() - 1);
}

}   // namespace Brastel
