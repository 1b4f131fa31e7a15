#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/Container.h"

namespace Brastel {

/// A basket of two pictures, with the gifts that it has caught between them.
class GiftBasket : public Container {
public:
    /// Both have their sizes and stand as they belong together.
    GiftBasket(const Ref<DisplayObject>& back, const Ref<DisplayObject>& front);

    Rectangle area() const { return {x(), y(), size_.x, size_.y}; }   // in its parent, whatever lies in it
    int giftCount() const { return childCount() - 2; }
    void AddGiftToBasket(const Ref<DisplayObject>& gift);

private:
    Point size_;
};

}   // namespace Brastel
