#pragma once

#include "Brastel/Animation/Games/Arcade/Frog/FrogWheel.h"
#include "Brastel/Animation/Games/Arcade/Frog/Pond.h"

namespace Brastel {

/// The help that a level offers for coins: two hands that slow the wheel, or a tornado that blows hazards off it.
class FrogHelps {
public:
    /// Everything moves by `clock`; the time of the hands is counted by the other, which goes on in a pause.
    FrogHelps(Pond& pond, Container& layer, FrogWheel& wheel, Animator& clock, Animator& steadyClock);

    void AddHelpButtons(int level);   // one of the two, from level 3 on
    void RefreshHelpButton();         // the level's help once more, even if it has been used
    bool isHoldingWheel() const { return isHoldingWheel_; }
    void RemoveHands();   // a tornado flies on

private:
    struct Kind {
        const char* name;
        std::uint32_t price;
        void (FrogHelps::*start)();
    };
    static const Kind KINDS[2];

    Ref<Texture> ButtonTexture() const;
    void HelpOnClickButton();
    void HoldWheel();
    void HandViberation(Image& hand, int side, bool isFirst, double offset);
    void MakeDust(const Image& hand, int side);
    void SendTornado();
    void BlowHazardsOff(const Rectangle& tornado);

    Pond& pond_;
    Visit& visit_;
    Container& layer_;
    FrogWheel& wheel_;
    Animator& clock_;
    Animator& steadyClock_;
    const Kind* offered_ = nullptr;
    Ref<Container> offer_ = Create<Container>();
    Ref<Container> hands_ = Create<Container>();
    Ref<Container> dust_ = Create<Container>();
    Ref<Animator> handsClock_ = Create<Animator>();
    Ref<SoundChannel> collision_;
    double heldSince_ = 0;
    bool isHoldingWheel_ = false;
    CallbackScope taps_;
};

}   // namespace Brastel
