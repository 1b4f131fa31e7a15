#pragma once

#include "Brastel/Animation/Games/Care/AnimalWasher/GamePlay.h"
#include "Brastel/SceneInfra/Pages/CardsGrid.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"
#include "Brastel/SceneInfra/Widgets/NumberSprite.h"

#include <list>
#include <optional>

namespace Brastel::PetCare {

/// The sliding row of plates on the table: a surprise for a video, and every food that the child has. Sideways a finger
/// moves the row, upwards it takes the food along. It shows the counts as they are when it is made.
class FoodRow : public Container {
public:
    /// Whom the row serves.
    class Eater {
    public:
        virtual ~Eater() = default;
        virtual void FoodComes() = 0;
        /// The food was let go there, on the stage. When it is eaten: how many of its kind are left.
        virtual std::optional<std::uint32_t> FoodDropped(const std::string& food, const Rectangle& place) = 0;
        virtual void FoodIsBack() = 0;
        virtual void EmptyPlateTapped() = 0;
        virtual void VideoPlateTapped() = 0;
    };

    FoodRow(GamePlay& play, Eater& eater);
    void SlideTo(const std::string& food);   // once it is on the stage; without a name: to the first food

private:
    struct Plate {
        Ref<Container> card = Create<Container>();
        Ref<Image> dish;
        Ref<Container> badge = Create<Container>();
        Ref<NumberSprite> count;
        Ref<Image> food;   // null: it is empty
        std::unique_ptr<DragDropTracker> drag;
        Point grip;   // in the food's own coordinates
        bool isLifted = false;

        Point seat() const { return {dish->x(), dish->y() - dish->height() / 2}; }
    };
    Plate& AddPlate(const std::string& name);
    void AddVideoPlate();
    void AddFoodPlate(const std::string& food, std::uint32_t count);
    void ShowCount(Plate& plate, std::uint32_t count) const;
    Ref<Image> PutFood(Plate& plate) const;
    void Serve(Plate& plate);
    void OfferShop(Plate& plate);
    void Pulse(Image& offer);

    void Grab(Plate& plate, const Touch& touch);
    void Carry(Plate& plate, const Touch& touch);
    void Drop(Plate& plate);
    void Consume(Plate& plate, std::uint32_t left);
    void FlyBack(Plate& plate);
    void Wobble(Image& dish, int degrees);

    GamePlay& play_;
    Eater& eater_;
    std::list<Plate> plates_;
    std::shared_ptr<CardsGrid::Cards> cards_ = std::make_shared<CardsGrid::Cards>();
    Ref<CardsGrid> grid_;
    Ref<Animator> motions_ = Create<Animator>();
    Ref<Repeat> pulseTimer_;
};

}   // namespace Brastel::PetCare
