#pragma once

#include "Brastel/Animation/Games/Cooking/NewCake/CakeDesign.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Controls/ItemsCostManager.h"
#include "Brastel/SceneInfra/Trackers/DragDropImageTracker.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <list>

namespace Brastel {

/// Three trays in one place, one of which shows. They scroll sideways; a tap or a pull upwards gives a copy of a candy.
class CandyTrays {
public:
    using Candy = CakeDesign::Candy;
    /// Copies lie on top of the screen.
    struct Handlers {
        std::function<void(const Candy&, Image& copy)> onTap;
        std::function<void(const Candy&, Image& copy)> onDrop;
        std::function<void(std::optional<Dish>)> onCarry;   // what fingers hold has changed; none: nothing any more
    };
    CandyTrays(Visit& visit, const CakeDesign& design, GameAtlas& candies, const Ref<Texture>& backdrop,
               ItemsCostManager& costs, Handlers handlers);

    void SetBottom(double bottom);
    double top() const { return trays_.begin()->second->y(); }
    void Show(Dish dish);
    void Close();   // for good; what a finger still holds is gone

private:
    struct Slot {
        Slot(CandyTrays& trays, const Candy& candy);
        const Candy& candy;
        Ref<Image> picture;
        ButtonClickTracker tap;
        DragDropImageTracker drag;
        Weak<Image> copy;   // unseen until it has been lifted: the finger may only mean to scroll
        double startY = 0;
    };
    Ref<ScrollContainer> CreateScroller(const Ref<Texture>& backdrop);
    Ref<Container> CreateSlot(const Candy& candy, GameAtlas& candies);
    void ObjectClicked(Slot& slot);
    void onStartDrag(Slot& slot, Image& copy);
    void onObjMove(Slot& slot, Image& copy);
    void onStopDrag(Slot& slot, Image& copy);
    void CarryingChanged();

    Visit& visit_;
    ItemsCostManager& costs_;
    Handlers handlers_;
    std::map<Dish, Ref<ScrollContainer>> trays_;
    std::list<Slot> slots_;
};

}   // namespace Brastel
