#pragma once

#include "Brastel/Animation/Games/Hunting/FisherScene/PondLevel.h"
#include "Brastel/Animation/MiniGame/GameSounds.h"
#include "Brastel/Assets/AssetsPositionerInfo.h"
#include "Brastel/SceneInterface/AdScene.h"

namespace Brastel {

/// A pond with a fisher, whose thought cloud says which fish to tap. When all of these are caught the scene is built
/// again with two fish more; a gift or a small bonus game may come between.
class FisherActivityScene : public AdScene {
public:
    FisherActivityScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                        std::uint32_t numFishes = 4, bool autoLevelAdvance = false);

    void Load(Callback onDone) override;
    void AddSceneObjects() override;
    void RemoveSceneObjects() override;
    void Unload(bool partial) override;
    void Suspend() override;
    void Resume() override;

protected:
    std::string CurrentSceneName() const override { return "FisherActivityScene"; }

private:
    void StartLevel();
    void GiveUp(const std::string& reason);
    void LowerMusic();
    void SayNumber(int number);
    void Praise();
    void LevelFinished();
    void ReportStatus(const char* status) const;

    PondProgress progress_;
    AssetsPositionerInfo fisher_;
    SoundId aquariumSound_;
    SoundIds numbersAud_;

    Ref<Animator> time_ = Create<Animator>();
    GameSounds sounds_{*time_, *time_};
    Ref<SoundChannel> bgSound_;
    Ref<SoundChannel> feedbackSoundChannel_;
    double backgroundSoundVolume_ = 0;   // of the music before it was lowered; 0 while it is not
    std::unique_ptr<PondLevel> level_;
};

}   // namespace Brastel
