#pragma once

#include "Brastel/Animation/Games/Care/AnimalWasher/Bath/BathRules.h"
#include "Brastel/Animation/Games/Care/AnimalWasher/Bath/HandShower.h"
#include "Brastel/Animation/Games/Care/AnimalWasher/MiniSceneInterface.h"
#include "Brastel/Controls/ItemsCostManager.h"
#include "Brastel/SceneInfra/Pages/CardsGrid.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"

namespace Brastel::PetCare {

/// The bath: a tub is chosen, and the lamb is soaped, rinsed and dried. Each phase has its strip of things to choose
/// from, and ends with the Go button. The room and what the phases share are in BathScene.cpp, they themselves in
/// BathPhases.cpp.
class BathScene : public MiniSceneInterface {
public:
    BathScene(GamePlay& play, Pet animal);
    void Start() override;
    void End() override;
    WayBack wayBack() const override { return WayBack::AFTER_ASKING; }

private:
    enum class Phase { NONE, BATH_SELECTION, SOAPING, SHOWERING, DRYING };
    struct Strip {
        std::string prefix;
        void (BathScene::*onSelected)(const Image& choice);
        std::uint32_t cardsPerPage = 4;
        double margin = 0.1;
        double badgeWidth = 0.75;
        bool isAlignedLeft = true;
        bool hasHint = true;
    };
    static constexpr double TUB_WATER_LINE = 152.0 / 409;   // of its height

    Rectangle AddBackgroundObjects();   // gives the drawers' place
    Rectangle AddWindow(double bottom);
    double bandTop() const;
    void InitSelector(const Strip& strip);
    void SlideSelectorAway(Callback onGone);
    void AddDoneBtn(Phase phase);
    void DoneBtnClicked();
    void ReportPhase(const char* name) const { context().ReportEventWithParam("animal_washer_bath", name); }

    Pet::Motion PlayAnimationThenResume(const std::string& firstAnimation, const std::string& secondAnimation);
    bool hasReactionEnded() const { return !reaction_ || !reaction_->isPlaying(); }
    void PlayToolSound(const std::string& soundName);
    void HandTool(const Image& choice, double liftedBy, DragDropTracker& drag);
    void PutToolAway();
    void ShowToolHint();

    void BathtubSelected(const Image& choice);

    void StartSoap();
    void SoapSelected(const Image& choice);
    void OnSoapMove();
    void OnSoapStopDrag();

    void StartShower();
    Rectangle Drain() const;
    void ShowerSelected(const Image& choice);
    void OnShowerMove(const Touch& touch);
    void OnShowerStopDrag();
    void AddWaterToAnimal();

    void StartDrying();
    void HairDryerSelected(const Image& choice);
    void OnHairdrayerMove();
    void OnHairdrayerStopDrag();
    void FinishScene();

    Pet animal_;
    Rectangle animalPlace_;   // at rest
    Pet::Motion reaction_;
    CallId resume_ = NO_CALL;
    Phase currentPhase_ = Phase::NONE;   // whose Go button was shown last
    Ref<CardsGrid> selector_;
    Ref<Image> doneBtn_;
    Ref<Image> tub_;
    Ref<Gauge> progressBar_;
    Rectangle washingArea_;   // all of the lamb above the water
    Ref<Image> tool_;         // soap, towel or dryer, once one is chosen
    bool needsToolHint_ = false;

    Soaping soaping_;
    Ref<Texture> foam_;
    std::vector<Ref<Image>> patches_;
    Rinsing rinsing_;
    Ref<HandShower> shower_;
    Drying drying_;
    Ref<Container> drops_ = Create<Container>();

    std::map<std::string, Ref<SoundChannel>> toolSounds_;   // those that are playing
    ItemsCostManager costManger_{"animal_washer_bath", files_.bathCost};
    HintManager hint_ = SlantedHand();
    DragDropTracker soapDrag_{[this] { hint_.Stop(); }, [this] { OnSoapStopDrag(); }, [this] { OnSoapMove(); }};
    DragDropTracker showerDrag_{nullptr, [this] { OnShowerStopDrag(); },
                                [this](DisplayObject&, DragDropTracker&, const Touch* touch) { OnShowerMove(*touch); }};
    DragDropTracker dryerDrag_{[this] { hint_.Stop(); }, [this] { OnHairdrayerStopDrag(); },
                               [this] { OnHairdrayerMove(); }};
    CallbackScope soundEnds_;
};

}   // namespace Brastel::PetCare
