#pragma once

#include "Brastel/Animation/Games/Shared/Onlooker.h"
#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/Controls/HintManager.h"
#include "Brastel/Controls/LivesControl.h"

namespace Brastel {

struct KitchenFiles {
    KitchenFiles(GameAssets& assets, const XmlElement& activity);

    std::string folder;
    GameAssets& afterTheStory;   // loaded while it is told
    IAsset& narrationBackground;
    IAsset& sinkBackground;
    IAsset& washerBackground;
    GameAtlas& atlas;
    GameAtlas& washerAtlas;   // with the pieces of the results
    ParticleLoader& cleanDishEffect;
    SoundId waterDrops, sponge, fail, typewriter, cleanDish;
    SoundIds dishDrops, dishCrashes;
    Onlooker::Files onlooker;
};

/// What both ways of washing up have in common: coins, lives, the way home, and how the dishes have fared.
class Kitchen {
public:
    static constexpr double SLIDE_SECONDS = 1;   // of a hand that comes or goes

    Kitchen(Visit& visit, const KitchenFiles& files, std::function<void(bool isSuccess)> showResults);

    Rectangle AddTopControls();   // gives the place of the home button
    void Slide(DisplayObject& hand, double x, Callback onArrival = nullptr) const;
    /// Lets a finger take it also from a little beside, however thin it is.
    void WidenGrip(Container& dish) const;
    void DishIsDone();
    /// It falls out of the screen and costs a life.
    void Drop(const Ref<DisplayObject>& dish, std::function<void(bool hasLivesLeft)> onBroken);
    void AddLife() { lives_->Increment(); }

    std::uint32_t successDishes() const { return successDishes_; }
    std::uint32_t failedDishes() const { return failedDishes_; }
    std::uint32_t EarnedCoins() const;

    Visit& visit;
    const KitchenFiles& files;
    const std::function<void(bool isSuccess)> ShowResults;
    const Ref<CoinsCounter> coins;
    HintManager hint;
    Onlooker onlooker{visit, files.onlooker};

private:
    Ref<LivesControl> lives_;
    std::uint32_t successDishes_ = 0;
    std::uint32_t failedDishes_ = 0;
    std::uint32_t coinsAtStart_ = 0;
};

/// One way of washing up. It begins when it is made.
class WashingMode {
public:
    virtual ~WashingMode() = default;
    virtual void PickDish() = 0;   // the next one, or the end

protected:
    /// A finger that the app has lost, to an ad or the background, has not let go of its dish.
    static bool IsLetGo(const Touch* touch) { return touch && !touch->isCancelled; }
};

}   // namespace Brastel
