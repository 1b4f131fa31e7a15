/*
 * Holds what the scenes of a visit share and swaps one scene for the next. Each step goes through
 * Show, which ends the old scene before it starts the new one, so at most one is active. What has
 * to pass between scenes travels as a Pet argument or through statusManager_ and
 * animalWashStatus_. The back button asks the current scene how it may be left.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/GamePlay.h"

#include "Brastel/Animation/Games/Care/AnimalWasher/Bath/BathScene.h"
#include "Brastel/Animation/Games/Care/AnimalWasher/DressScene.h"
#include "Brastel/Animation/Games/Care/AnimalWasher/Kitchen/EatScene.h"
#include "Brastel/Animation/Games/Care/AnimalWasher/SelectionScene.h"
#include "Platform/Device/DeviceFacts.h"

namespace Brastel::PetCare {

// Progress bar and scenes are added after the background items and so lie in front of them. The
// bar takes no touches, so it does not block what is below it.
GamePlay::GamePlay(MiniGame& game, const PetFiles& files) : Visit(game), files_(files) {
    InitBackground(files.bathroom);
    AddBackgroudObjects();
    progress_->SetTouchable(false);
    screen().AddChild(progress_);
}

GamePlay::~GamePlay() {
    screen().RemoveChildren();   // the scene goes while all that it knows of is still here
}

void GamePlay::Start() {
    AnimalSelection();
}

void GamePlay::Stop() {
    // There is no scene yet if the visit stops before Start.
    if (scene_)
        scene_->End();
}

// ---- what all scenes share ----

void GamePlay::InitBackground(const IAsset& picture) {
    if (background_)
        background_->RemoveFromParent();
    background_ = AddBackground(picture.texture(), Fit::MIDDLE);
}

void GamePlay::AddBackgroudObjects() {
    backgroundItems_->SetName("backgroundItems");
    screen().AddChild(backgroundItems_);
    back_ = files_.pictures.getImage("back");
    back_->SetPosition({25 * scaleX(), 10 * scaleY()});
    backgroundItems_->AddChild(back_);
    OnTap(back_, [this] { BackTapped(); });

    coinsCounter_ = CoinsCounter::ForGame();
    backgroundItems_->AddChild(coinsCounter_);
    coinsCounter_->SetPosition({stageWidth() - 1.1 * coinsCounter_->width(), back_->y()});
}

void GamePlay::TakeBackCoinsCounter() {
    if (coinsCounter_->parent() != &stage())   // from there it returns by itself
        backgroundItems_->AddChild(coinsCounter_);
}

Ref<Gauge> GamePlay::InitProgressbar(const std::string& icon) {
    // At most one bar exists at a time; a scene that wants one replaces the last.
    RemoveProgressbar();
    const auto bar =
        Create<Gauge>(files_.pictures.getImage("progress_bar_bg"), files_.pictures.getImage("progress_bar_fill"));
    bar->SetName("progress_bar");
    bar->SetRange(0, 100);
    const Ref<Image> sign = files_.pictures.getImage(icon);
    sign->AlignPivot(0.5, 0.5);
    // The icon is centred on the bar's left end and half of it sticks out, so a quarter of its
    // width recentres the pair: on 720, a bar of 400 and an icon of 80 give x = 180, and together
    // they span 140 to 580.
    bar->SetPosition({(stageWidth() - bar->width()) / 2 + sign->width() / 4, 1.3 * (back_->y() + back_->height())});
    sign->SetPosition({bar->x(), bar->y() + bar->height() / 2});
    progress_->AddChild(bar);
    progress_->AddChild(sign);
    return bar;
}

Pet GamePlay::NewPet(double size) {
    return {NewFigure(files_.figures, PET_NAME), size * scale()};
}

// Also renews animalWashStatus_, on which the kitchen builds its animation names. An item such as
// "none_hat" stands for nothing worn and is passed over.
Pet GamePlay::UpdateAnimal(Pet pet) {
    const AnimalStatus status = statusManager_.Status(PET_NAME);
    for (const auto& [kind, item] :
         {std::pair("buckle", status.buckle), {"hat", status.hat}, {"glasses", status.glasses}})
        if (item.find("none") == std::string::npos)
            pet.Wear(kind, item, files_.pictures.Find(item));
    animalWashStatus_ = status.isClean(NowMs()) ? "clean" : "dirty";
    return pet;
}

// ---- from scene to scene ----

void GamePlay::AnimalSelection() {
    InitBackground(files_.bathroom);
    Show(Create<SelectionScene>(*this));
    // Only after Show, which has ended the kitchen scene if that was the one before.
    files_.forTheKitchen.Unload();
}

void GamePlay::StartBathPhase(const Pet& pet) {
    Show(Create<BathScene>(*this, pet));
}

void GamePlay::StartEatPhase() {
    InitBackground(files_.kitchen);
    Show(Create<EatScene>(*this));
}

void GamePlay::AnimalDressStart(const Pet& pet) {
    activity().TaskIsDone();   // the pet is clean
    Show(Create<DressScene>(*this, pet));
}

void GamePlay::Show(Ref<MiniSceneInterface> scene) {
    // scene_ already names the new scene while the old one ends.
    if (const Ref<MiniSceneInterface> past = std::exchange(scene_, scene)) {
        past->End();
        past->RemoveFromParent();
        popupAnimator().DelayCall([past] {}, 0);   // it is one of its own callbacks that has brought us here
    }
    screen().AddChild(scene);
    Application::instance().SwallowSecondTap();
    // Started only once it is on the screen: EatScene, for one, lays no table without a stage.
    scene->Start();
}

void GamePlay::BackTapped() {
    activity().gameInfo().soundMngr().PlayClickSound();
    scene_->wayBack() == MiniSceneInterface::WayBack::AFTER_ASKING ? AskToLeave() : GoBack();
}

// Leave ends here too. Only a scene marked OUT_OF_THE_GAME closes the visit; the others lead back
// to the selection.
void GamePlay::GoBack() {
    activity().gameInfo().ShowInterstitialAd();
    scene_->wayBack() == MiniSceneInterface::WayBack::OUT_OF_THE_GAME ? End() : AnimalSelection();
}

}   // namespace Brastel::PetCare
