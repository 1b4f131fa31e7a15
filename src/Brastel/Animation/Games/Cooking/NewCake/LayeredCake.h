#pragma once

#include "Brastel/Animation/Games/Cooking/NewCake/CakeDesign.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"

#include <list>

namespace Brastel {

/// The cake on the screen and the candies on it. A finger can move them anywhere on it, or into the trash can that
/// stands by meanwhile.
class LayeredCake {
public:
    struct Pictures {
        GameAtlas& layers;
        GameAtlas& trashCan;
    };
    LayeredCake(Visit& visit, const CakeDesign& design, Pictures pictures, double bottom, Callback onThrownAway);

    const Container& layers() const { return *layers_; }
    CakeShape shape() const { return {layers_->StageBounds(), topLayer_->StageBounds()}; }
    void PulseFor(std::optional<Dish> dish);   // shows where such a candy belongs; none: it rests
    std::vector<Rectangle> candies() const;    // where they lie
    void Add(DisplayObject& candy);            // one that lies on the screen
    void Close();                              // candies stay where they are from now on

private:
    struct Placed {
        explicit Placed(LayeredCake& cake);
        DragDropTracker drag;
        Point home;           // where its drag began
        Ref<Clip> trashCan;   // while it is dragged
    };
    void onCandayAtCakeStartDrag(Placed& placed, DisplayObject& candy);
    void onCandayAtCakeObjMov(Placed& placed, const DisplayObject& candy);
    void onCandayAtCakeStopDrag(Placed& placed, DisplayObject& candy);

    Visit& visit_;
    std::vector<Ref<Texture>> trashFrames_;
    Callback onThrownAway_;
    Ref<Container> layers_ = Create<Container>();
    Ref<Image> topLayer_;
    std::vector<Ref<Image>> edibleLayers_;   // all but the dish
    std::list<Placed> candies_;
    bool isClosed_ = false;
};

}   // namespace Brastel
