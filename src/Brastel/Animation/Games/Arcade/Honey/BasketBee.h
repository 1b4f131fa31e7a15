#pragma once

#include "Brastel/Animation/Games/Arcade/SidewaysDrag.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

#include <map>

namespace Brastel {

/// The child's bee. She walks towards the half of the screen that is pressed, and can be dragged.
class BasketBee {
public:
    enum Side { LEFT = -1, RIGHT = 1 };

    /// Lays the two halves on top of the screen, and her on top of them. `onSideTouched` hears of every change of a
    /// finger on a half.
    BasketBee(Visit& visit, GameAtlas& atlas, std::function<void(Side)> onSideTouched);

    Clip& clip() const { return *clip_; }
    void SetSteerable(bool isSteerable);

private:
    Ref<DisplayObject> AddZone(double x);
    void Touched(const TouchEvent& event);
    void Step();
    double rightmostX() const { return visit_.stageWidth() - clip_->width(); }

    Visit& visit_;
    std::function<void(Side)> onSideTouched_;
    Ref<DisplayObject> leftZone_;
    Ref<DisplayObject> rightZone_;
    Ref<Clip> clip_;
    std::map<int, Side> fingers_;
    bool isSteerable_ = false;
    bool isDragged_ = false;
    SidewaysDrag drag_{[this] { isDragged_ = true; }, [this] { isDragged_ = false; }};
};

}   // namespace Brastel
