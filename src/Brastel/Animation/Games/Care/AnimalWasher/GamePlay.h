#pragma once

#include "Brastel/Animation/Games/Care/AnimalWasher/AnimalStatus.h"
#include "Brastel/Animation/Games/Care/AnimalWasher/Pet.h"
#include "Brastel/Animation/Games/Care/AnimalWasher/PetFiles.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Controls/CoinsCounter.h"
#include "Platform/Widgets/Gauge.h"

namespace Brastel::PetCare {

class MiniSceneInterface;

/// One visit to the lamb: the room, the back button, the coins and the progress bar, and the scenes that take turns in
/// front of them.
///
///     selection → bath → dressing → selection          selection → eating → selection
class GamePlay : public Visit {
public:
    GamePlay(MiniGame& game, const PetFiles& files);
    ~GamePlay() override;

    // Each ends the scene that is shown, which stays whole until the step is over.
    void AnimalSelection();
    void StartBathPhase(const Pet& pet);
    void StartEatPhase();
    void AnimalDressStart(const Pet& pet);

    const PetFiles& files() const { return files_; }
    AnimalStatusManager& statusManager() { return statusManager_; }
    const Ref<CoinsCounter>& coinsCounter() const { return coinsCounter_; }
    void TakeBackCoinsCounter();

    Pet NewPet(double size);     // 1: as large as it is drawn
    Pet UpdateAnimal(Pet pet);   // puts on what it wore for its last photo
    /// What the names of its animations begin with: "clean" or "dirty", as it was found on the first screen.
    const std::string& AnimalWashStatus() const { return animalWashStatus_; }

    Ref<Gauge> InitProgressbar(const std::string& icon);   // 0 to 100
    void RemoveProgressbar() { progress_->RemoveChildren(); }

private:
    void Start() override;
    void Leave() override { GoBack(); }
    void Stop() override;

    void InitBackground(const IAsset& picture);
    void AddBackgroudObjects();
    void Show(Ref<MiniSceneInterface> scene);
    void BackTapped();
    void GoBack();

    const PetFiles& files_;
    AnimalStatusManager statusManager_;
    std::string animalWashStatus_ = "dirty";
    Ref<Image> background_;
    Ref<Container> backgroundItems_ = Create<Container>();
    Ref<Image> back_;
    Ref<CoinsCounter> coinsCounter_;
    Ref<Container> progress_ = Create<Container>();
    Ref<MiniSceneInterface> scene_;
};

}   // namespace Brastel::PetCare
