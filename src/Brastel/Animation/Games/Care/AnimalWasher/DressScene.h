#pragma once

#include "Brastel/Animation/Games/Care/AnimalWasher/MiniSceneInterface.h"
#include "Brastel/Animation/Kit/BlowBubbles.h"
#include "Brastel/Controls/ItemsCostManager.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"
#include "Platform/Display/ParticleSystem.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <list>
#include <set>

namespace Brastel::PetCare {

/// After the bath: glasses, a hat and a buckle are tried on, and a photo is taken. Bubbles with coins follow, and the
/// lamb keeps what it wore for the photo.
class DressScene : public MiniSceneInterface {
public:
    DressScene(GamePlay& play, Pet animal);
    void Start() override;
    void End() override;
    WayBack wayBack() const override { return WayBack::AFTER_ASKING; }

private:
    void ButtonsReady();
    void GenerateScroller(const std::string& kind);
    Ref<Container> NewCard(const std::string& kind, const std::string& name, const Ref<Image>& picture, double side);
    void AddCamera();

    void CategoryClicked(DisplayObject& button);
    void ShowItemHint(const std::string& kind);
    void StripScrolled();
    void onClothClicked(const std::string& kind, const std::string& item);

    void TakePhoto();
    void StartBubbles();
    void FinishLevel();
    void DevelopPortrait();

    Pet animal_;
    std::map<std::string, Ref<ScrollContainer>> selectors_;   // by kind
    Ref<DisplayObject> previousSelection_;
    Ref<ScrollContainer> currentScroller_;
    std::set<std::string> hintEnable_;   // the kinds that the child has not yet looked into
    Ref<Image> cameraBtn_;
    bool isPhotoTaken_ = false;
    Ref<ParticleSystem> sparkle_ = play_.NewParticles(files_.sparkle);
    std::unique_ptr<BlowBubbles> blowBubbles_;

    std::list<ButtonClickTracker> cardTaps_;
    ItemsCostManager costManger_{"animal_washer_dress", files_.dressCost};
    Dialog catSelector_{files_.catSelector, {.isModal = false}};
    FeedbackDialog result_{files_.feedbackDialog, play_.coinsCounter(),
                           [this](DisplayObject&) { play_.AnimalSelection(); }};
    HintManager itemHint_ = SlantedHand();
    HintManager cameraHint_ = UprightHand();
    Listener<> scrolls_{[this](Event&) { StripScrolled(); }};
};

}   // namespace Brastel::PetCare
