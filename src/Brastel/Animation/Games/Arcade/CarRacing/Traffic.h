#pragma once

#include "Brastel/Animation/Games/Arcade/CarRacing/CarRacingActivity.h"

#include <array>

namespace Brastel::CarRacing {

/// What comes down the two lanes: one car or obstacle at a time, and one coin.
class Traffic {
public:
    /// It moves by that clock and by Step. `others` are the cars that the child has not chosen.
    Traffic(Visit& visit, Animator& clock, GameAtlas& atlas, const CarRacingActivity::Sounds& sounds, Image& player,
            std::vector<Ref<Image>> others, double stageHeightTime);

    static std::array<double, 2> Lanes(const Visit& visit) { return {290 * visit.scaleX(), 477 * visit.scaleX()}; }
    static Ref<Image> NewCentred(Ref<Texture> texture, double scale);

    bool isCrashing() const;
    std::optional<Point> CollectCoin();   // where it was, when the child has just reached it
    void Step(double dy);
    void CloseRoad() { isClosed_ = true; }   // what is on it goes on

private:
    void ReleaseElement();
    void ReleaseCar();
    void ReleaseCoin();
    void PutOnRoad(const Ref<Image>& object, double y);
    void Honk(const Image& car);
    bool Touches(const Image& object) const;

    Visit& visit_;
    Animator& clock_;
    const CarRacingActivity::Sounds& sounds_;
    Image& player_;
    double stageHeightTime_;
    std::vector<Ref<Image>> waitingCars_;
    std::vector<Ref<Image>> obstacles_;
    Ref<Image> coin_;
    Ref<Image> car_;   // on the road now, or null
    Ref<Image> obstacle_;
    Ref<Image> lastReleased_;
    bool isClosed_ = false;
};

}   // namespace Brastel::CarRacing
