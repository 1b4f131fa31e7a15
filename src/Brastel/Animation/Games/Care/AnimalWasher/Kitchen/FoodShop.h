#pragma once

#include "Brastel/Animation/Games/Care/AnimalWasher/GamePlay.h"
#include "Brastel/Controls/ItemsCostManager.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"

#include <list>

namespace Brastel::PetCare {

/// The open fridge. Each tap on a food puts one into the cart, and it is the child's at once.
class FoodShop {
public:
    /// `onRestocked` comes when it closes, and when a food that was being paid for arrives after that.
    FoodShop(GamePlay& play, Container& scene, Callback onRestocked);

    void Open();
    void Close();   // calls nobody
    bool isOpen() const { return popup_.IsActive(); }

private:
    void AddCard(const std::string& food);
    void Buy(const std::string& food, Image& picture);
    void FlyIntoCart(Image& picture);

    GamePlay& play_;
    Container& scene_;
    Callback onRestocked_;
    Ref<Container> flying_ = Create<Container>();
    Dialog::Objects cards_;   // they outlast the popup, as a payment may
    std::list<ButtonClickTracker> taps_;
    ItemsCostManager costManger_;
    Dialog popup_;
};

}   // namespace Brastel::PetCare
