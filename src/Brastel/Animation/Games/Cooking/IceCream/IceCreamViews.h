#pragma once

#include "Brastel/Animation/Games/Cooking/IceCream/Orders.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

using PlaceOfElement = std::function<Rectangle(const OrderElement&)>;   // on the screen

/// The wish in the customer's bubble: what has been served is bright, what comes next glows, the rest is pale.
class OrderPicture {
public:
    OrderPicture(Visit& visit, GameAtlas& atlas, const Order& order, const PlaceOfElement& placeOf);

    /// One element after the other grows, each to a sound; then all turn pale.
    void AnimateOrderElements(SoundId drop, Callback onShown);
    void Highlight(std::size_t element);
    void MarkServed(std::size_t element);

private:
    void AnimateReqElements(std::size_t element);
    void Brighten(Image& picture);

    Visit& visit_;
    std::vector<Ref<Image>> pictures_;
    SoundId drop_ = 0;
    Callback onShown_;
};

/// The ice cream on the table. It is built from the cone up, and eaten from the top down.
class ServedIceCream {
public:
    ServedIceCream(Visit& visit, GameAtlas& atlas, const Order& order, PlaceOfElement placeOf);

    const Ref<Container>& sprite() const { return orderSprite_; }
    std::size_t servedCount() const { return clips_.size(); }
    bool isComplete() const { return clips_.size() == order_.size(); }

    /// The next element falls from the sky. `onLanded` is for all but the last.
    void ServeNext(Callback onLanded);
    void Glow();
    bool Bite();   // false for the one that finishes the cone

private:
    void Squash(Clip& clip);

    Visit& visit_;
    GameAtlas& atlas_;
    const Order& order_;
    PlaceOfElement placeOf_;
    Ref<Container> orderSprite_ = Create<Container>();
    std::vector<Ref<Clip>> clips_;   // only bites move them
    std::size_t eatenCount_ = 0;
};

/// A finger that points at what to tap next.
class PointingFinger {
public:
    PointingFinger(Visit& visit, Ref<Texture> texture);

    void AnimateFingerClick(const DisplayObject& target, double delay);
    void Remove();

private:
    Visit& visit_;
    Ref<Image> finger_;
};

}   // namespace Brastel
