#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// The turning lily pad above the frog, with the insects and hazards of a level.
class FrogWheel {
public:
    static constexpr double SIZE = 550;   // design units

    FrogWheel(Animator& clock, GameAtlas& atlas, double scale, Point centre);
    const Ref<Container>& picture() const { return picture_; }

    void Fill(int card, int level);   // it starts clockwise
    void Clear();

    bool isClockwise() const { return isClockwise_; }
    void PlayWheelClockDirection(bool isClockwise, bool isSlow = false);
    void StopTurning() { clock_.RemoveTweensOf(*picture_); }

    /// What lies within those bounds of the stage, the insects first.
    std::vector<Ref<Image>> ItemsIn(const Rectangle& bounds) const;
    void Remove(const Ref<Image>& item);
    bool hasInsects() const;
    static bool isInsect(const Ref<Image>& item) { return item->name().starts_with("insect_"); }

private:
    Animator& clock_;
    GameAtlas& atlas_;
    double scale_;
    Ref<Container> picture_ = Create<Container>();
    std::vector<Ref<Image>> items_;
    double secondsPerTurn_ = 0;
    bool isClockwise_ = true;
};

}   // namespace Brastel
