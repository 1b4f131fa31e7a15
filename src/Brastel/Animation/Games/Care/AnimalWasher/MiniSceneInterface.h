#pragma once

#include "Brastel/Animation/Games/Care/AnimalWasher/GamePlay.h"
#include "Brastel/Controls/HintManager.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"

namespace Brastel::PetCare {

/// One of the four screens of the game. It is used once, and has a clock of its own: when it ends, all that it has
/// begun ends with it.
class MiniSceneInterface : public Container {
public:
    enum class WayBack { OUT_OF_THE_GAME, AT_ONCE, AFTER_ASKING };

    explicit MiniSceneInterface(GamePlay& play);
    virtual void Start() = 0;   // it is on the stage
    virtual void End();
    virtual WayBack wayBack() const = 0;

protected:
    GlobalGameInfo& context() const { return play_.activity().gameInfo(); }
    Animator& clock() const { return *clock_; }
    Ref<Image> NewImage(const std::string& name) const { return files_.pictures.getImage(name); }
    Ref<Image> AddPicture(const std::string& name, Point place = {});
    void PlaySound(const std::string& key) { play_.sounds().Play(files_.sounds.at(key)); }

    HintManager UprightHand() const { return NewHand("hand_pointer", 1); }
    HintManager SlantedHand() const { return NewHand("hand_pointer_side", 0.6); }

    GamePlay& play_;
    const PetFiles& files_;

private:
    HintManager NewHand(const char* picture, double scale) const;

    Ref<Animator> clock_ = Create<Animator>();
};

}   // namespace Brastel::PetCare
