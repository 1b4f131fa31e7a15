#pragma once

#include "Brastel/Animation/Games/Care/Dishes/DishLayouts.h"
#include "Brastel/Animation/Games/Care/Dishes/Faucet.h"
#include "Brastel/Controls/ProgressBar.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"
#include "Platform/Display/ParticleSystem.h"

namespace Brastel {

/// At the sink: a paw brings one dish after the other, to be scrubbed, rinsed and handed to a second paw.
class HandWashing : public WashingMode {
public:
    HandWashing(Kitchen& kitchen, std::uint32_t dishCount);
    void PickDish() override;

private:
    Rectangle AddSink();
    void BringDish(std::size_t number);
    Ref<Container> CreateBubblesSprite(std::size_t number) const;
    void BringSponge();

    void TakeSponge();
    void Scrub();
    void ReleaseSponge();

    void OpenWaterClicked();
    void Rinse();
    void StopWaterDrops();

    void AddTakeDishHand();
    void ShowHandOverHint();
    void TakeDish();
    void DropDish();
    void HandOver();
    void CleanDishFailed(bool hasLivesLeft);
    void RemoveHands();

    Kitchen& kitchen_;
    Visit& visit_ = kitchen_.visit;
    GameAtlas& atlas_ = kitchen_.files.atlas;
    Rectangle sink_ = AddSink();
    Faucet faucet_{kitchen_, sink_};
    Ref<ProgressBar> progress_;
    Ref<ParticleSystem> sparkles_ = visit_.NewParticles(kitchen_.files.cleanDishEffect);
    std::vector<std::size_t> waitingDishes_;   // their numbers, from 1

    Ref<Container> leftHand_;
    Ref<Container> rightHand_;
    Point handSize_;
    Ref<Container> dish_;
    double heldWidth_ = 0;   // how much of it lies over the paw that holds it
    Ref<Image> clean_;
    Ref<Image> dirty_;   // over the clean one
    Ref<Container> soap_;
    Ref<Image> sponge_;
    Ref<SoundChannel> spongeSound_;
    std::uint32_t moveCounter_ = 0;   // moves of the sponge, then drops of water
    bool showHint_ = true;

    DragDropTracker spongeDrag_{visit_.Bind([this] { TakeSponge(); }), visit_.Bind([this] { ReleaseSponge(); }),
                                visit_.Bind([this] { Scrub(); })};
    DragDropTracker dishDrag_{
        visit_.Bind([this] { TakeDish(); }),
        [drop = visit_.Bind([this] { DropDish(); })](DisplayObject&, DragDropTracker&, const Touch* touch) {
            if (IsLetGo(touch))
                drop();
        }};
};

}   // namespace Brastel
