#pragma once

#include "Brastel/Animation/Games/Care/AnimalWasher/MiniSceneInterface.h"

namespace Brastel::PetCare {

/// The first screen: the lamb on its carpet, between two gauges that show how clean and how fed it is. They are the
/// buttons for the bath and the meal.
class SelectionScene : public MiniSceneInterface {
public:
    explicit SelectionScene(GamePlay& play);
    void Start() override;
    void End() override;
    WayBack wayBack() const override { return WayBack::OUT_OF_THE_GAME; }

private:
    void AddWindows();
    Ref<Container> NewGaugeButton(const std::string& choice, double value);
    void AddCard(const Ref<Container>& washButton, const Ref<Container>& foodButton);
    void Wave();
    void Choose(const std::string& choice);
    std::string Motion(const char* name) const { return play_.AnimalWashStatus() + name; }

    Pet animal_;
    HintManager hint_ = UprightHand();
    bool hasChosen_ = false;
    ButtonClickTracker petTap_{[this] { Wave(); }};
};

}   // namespace Brastel::PetCare
