#include "Brastel/Animation/Games/Hunting/FisherScene/FisherActivityScene.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/Wrappers/RateWrapper.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/Timer.h"

#include <stdexcept>

namespace Brastel {
namespace {

constexpr double BACK_GROUND_LOWER = 0.4;

}   // namespace

FisherActivityScene::FisherActivityScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game,
                                         GameInfo& gameInfo, std::uint32_t numFishes, bool autoLevelAdvance)
    : AdScene(sceneId, xml, game, gameInfo, gameInfo.adWrapper() ? ATTRIBUTE_INTERSITIAL_AD_ENABLE : 0),
      progress_(int(numFishes), autoLevelAdvance),
      fisher_(xml.RequiredChild("fisher")) {
    for (const char* child : {"fishes", "content", "clouds", "fish_remove_postion"})
        xml.RequiredChild(child);
    if (xml.Children("aquarium_sound").size() != 1)
        throw std::invalid_argument("aquarim sound is def is missing!!");
    aquariumSound_ = gameInfo.soundMngr().AddXmlSound(xml.Child("aquarium_sound"), sceneId);
    for (const XmlElement& sound : xml.Child("numbers_sounds").Children("sound"))
        numbersAud_.push_back(gameInfo.soundMngr().AddSound(sound.Text("audio"), sceneId));
}

// ---- entering, also for the next level ----

void FisherActivityScene::Load(Callback onDone) {
    AdScene::Load([this, onDone = std::move(onDone)] { fisher_.LoadObjects(callbacks_.Bind(onDone)); });
}

void FisherActivityScene::AddSceneObjects() {
    ReportStatus("started");
    AdScene::AddSceneObjects();
    try {
        StartLevel();
    } catch (const std::exception& fault) {
        return GiveUp(fault.what());
    }
    if (!bgSound_)
        bgSound_ = sounds_.Loop(aquariumSound_);
    if (backgroundSoundVolume_ == 0) {
        backgroundSoundVolume_ = gameInfo().musicMngr().CurrentVolume();
        LowerMusic();
    }
    if (IsAnyAttributeSet(ATTRIBUTE_INTERSITIAL_AD_ENABLE))
        gameInfo().adWrapper()->ShowInterstitialAd();
}

void FisherActivityScene::StartLevel() {
    fisher_.AddAssetsToStage(this);
    const Ref<DisplayObject> fisher = fisher_.GetObjectAtPosition("fisher");
    if (!fisher)
        throw std::out_of_range("No picture \"fisher\" for " + fisher_.xml.Path());
    fisher->SetTouchable(false);
    CentralAnimator().Add(time_);
    level_ = std::make_unique<PondLevel>(
        *this, *time_, fisher->StageBounds(), progress_,
        PondLevel::Events{.onNaming = [this](int number) { SayNumber(number); }, .onAllCaught = [this] { Praise(); }});
}

/// In the next step, because the scene has not yet been entered to the end.
void FisherActivityScene::GiveUp(const std::string& reason) {
    time_->Purge();
    FirebaseWrapper::LogError("ActivityError", reason);
    Timer::CallLater(0, callbacks_.Bind([this] { game().LoadPreviousScene(); }));
}

void FisherActivityScene::LowerMusic() {
    if (backgroundSoundVolume_ != 0)
        gameInfo().musicMngr().ChangeVolume(BACK_GROUND_LOWER * backgroundSoundVolume_);
}

// ---- playing ----

void FisherActivityScene::SayNumber(int number) {
    if (number < std::ssize(numbersAud_))
        sounds_.Play(numbersAud_[number]);
}

void FisherActivityScene::Praise() {
    constexpr double SILENT_SECONDS = 2;
    if (const Ref<SoundChannel> praise = gameInfo().soundMngr().PlayFeedbackSound())
        feedbackSoundChannel_ = sounds_.Keep(praise, [this] { LevelFinished(); });
    else
        time_->DelayCall([this] { LevelFinished(); }, SILENT_SECONDS);
}

void FisherActivityScene::LevelFinished() {
    if (game().isSwitchPending())
        return;   // the child is on her way out
    ReportStatus("completed");
    time_->Purge();
    const bool goesOn = progress_.FinishLevel();
    if (game().GiveGift(false, false))
        return RateWrapper::instance().ReportAchievement(1);
    CheckAndPlayBonus(
        callbacks_.Bind([this, goesOn] { goesOn ? game().LoadCurrScene() : game().LoadPreviousScene(); }));
}

void FisherActivityScene::ReportStatus(const char* status) const {
    gameInfo().ReportEventWithProperties("fisher_activity_status", Value::Record({{"status", status}}));
}

void FisherActivityScene::Suspend() {
    AdScene::Suspend();
    sounds_.Interrupt();
}

void FisherActivityScene::Resume() {
    AdScene::Resume();
    sounds_.GoOn();
    LowerMusic();
}

// ---- leaving ----

void FisherActivityScene::RemoveSceneObjects() {
    if (const Ref<SoundChannel> praise = std::exchange(feedbackSoundChannel_, nullptr))
        praise->Stop();
    time_->Purge();
    level_ = nullptr;
    fisher_.RemoveStageObjects(true);
    AdScene::RemoveSceneObjects();
}

void FisherActivityScene::Unload(bool partial) {
    AdScene::Unload(partial);
    fisher_.UnloadObjects();
    sounds_.StopAll();
    bgSound_ = nullptr;
    if (backgroundSoundVolume_ != 0)
        gameInfo().musicMngr().ChangeVolume(std::exchange(backgroundSoundVolume_, 0));
}

}   // namespace Brastel
