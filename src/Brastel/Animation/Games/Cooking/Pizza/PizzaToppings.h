#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/SceneInfra/Trackers/DragDropImageTracker.h"

#include <list>

namespace Brastel {

/// Pieces that are dragged from the small plates onto the sauce. One that finds no room flies back.
class PizzaToppings {
public:
    /// The pizza stands at the stage's origin for as long as this lives.
    PizzaToppings(Visit& visit, Container& pizza, const std::vector<Ref<Image>>& drops, double pieceScale);
    ~PizzaToppings();   // what is on the pizza stays; what is still in a finger goes

    /// The plate, named "plate_1" …, gives its variants in turn. Without any it gives nothing.
    void AddPlate(const Ref<DisplayObject>& plate, std::vector<Ref<Texture>> variants);
    Callback onLanded;

private:
    struct Plate {
        explicit Plate(PizzaToppings& toppings);
        std::vector<Ref<Texture>> variants;
        std::size_t current = 0;
        Weak<Image> dragged;
        Point returnPoint;
        DragDropImageTracker tracker;
    };
    void OnTopDrag(Plate& plate, Image& piece, const DisplayObject& source);
    void OnTopDrop(Plate& plate, Image& piece);
    void Land(Image& piece, Image& drop);

    Visit& visit_;
    Container& pizza_;
    const std::vector<Ref<Image>>& drops_;
    double pieceScale_;
    std::list<Plate> plates_;
};

}   // namespace Brastel
