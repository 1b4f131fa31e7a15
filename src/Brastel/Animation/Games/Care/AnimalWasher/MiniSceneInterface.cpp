/*
 * Gives a screen its own clock inside the game's animator, and makes it govern the screen, so that
 * pausing and purging this one clock in End stops the screen's motions and delayed calls.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/MiniSceneInterface.h"

#include "Brastel/Controls/HintHand.h"

namespace Brastel::PetCare {

MiniSceneInterface::MiniSceneInterface(GamePlay& play) : play_(play), files_(play.files()) {
    play.animator().Add(clock_);
    SetGoverningAnimator(clock_.get());
}

// An override does its own clean-up first and calls this last, because the clock is of no more use
// afterwards.
void MiniSceneInterface::End() {
    clock_->Pause();   // for what a finger that is lost here may still begin
    RemoveChildren();
    clock_->Purge();
    play_.RemoveProgressbar();
}

Ref<Image> MiniSceneInterface::AddPicture(const std::string& name, Point place) {
    const Ref<Image> picture = NewImage(name);
    picture->SetPosition(place);
    AddChild(picture);
    return picture;
}

HintManager MiniSceneInterface::NewHand(const char* picture, double scale) const {
    return HintManager(HintHand(picture), scale, HintManager::ENDLESS, std::nullopt, &play_.screen());
}

}   // namespace Brastel::PetCare
