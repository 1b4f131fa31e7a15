#pragma once

#include "Brastel/Animation/Games/Arcade/Honey/HoneySwarm.h"
#include "Brastel/Controls/CoinsCounter.h"

namespace Brastel {

/// The two buttons with which coins get rid of flies: the smasher takes one, the poison all of them.
/// Nothing is paid when there is none to take.
class FlyTools {
public:
    struct Sounds {
        SoundIds smashes;
        SoundId explosion;
        SoundId flyDown;
    };
    struct Level {
        HoneySky& sky;
        HoneySwarm& swarm;
        std::uint32_t poisonPrice;
    };

    /// The buttons come just below that object, and leave with this one.
    FlyTools(Visit& visit, GameAtlas& atlas, const Sounds& sounds, CoinsCounter& coins, Level level,
             const DisplayObject& above);
    ~FlyTools() { buttons_->RemoveFromParent(); }

    void SetEnabled(bool isEnabled);   // with true the buttons show anew what the child can afford

private:
    Ref<Image> AddButton(std::string_view texture, std::uint32_t price, bool isAboveMiddle);
    void refreshSmasherAndExplosionButtons();
    bool CanAffordOrOffer(std::uint32_t price);
    void OnSmasherClickTracker();
    void OnPoisonClickTracker();
    Ref<Clip> KillAfterClip(std::string_view prefix, const Insect* fly);

    Visit& visit_;
    GameAtlas& atlas_;
    const Sounds& sounds_;
    CoinsCounter& coins_;
    Level level_;
    Ref<Container> buttons_ = Create<Container>();
    Ref<Image> smasherButton_;
    Ref<Image> poisonButton_;
    Ref<Image> smasher_;
    bool isEnabled_ = true;
    bool isPoisonAtWork_ = false;
};

}   // namespace Brastel
