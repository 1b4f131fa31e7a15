#pragma once

#include "Brastel/Animation/Games/Jumper/PenguineJump/JumperSoundManager.h"
#include "Brastel/Animation/Games/Jumper/PenguineJump/JumperStorage.h"
#include "Brastel/Animation/Games/Jumper/PenguineJump/PenguineJumpParticles.h"
#include "Brastel/Animation/Games/Jumper/PenguineJump/TopControls.h"
#include "Brastel/Animation/Games/Jumper/PenguineJump/Tutorial.h"
#include "Brastel/Animation/Games/Jumper/Views/Backgrounds.h"
#include "Brastel/Animation/Games/Jumper/Views/JumperView.h"
#include "Brastel/Animation/Games/Jumper/Views/TilesView.h"
#include "Brastel/Animation/Games/Jumper/World/InfiniteTiles.h"
#include "Platform/Display/Touch.h"

#include <array>
#include <optional>

namespace Brastel::Jumping {

/// One game of either mode, from the choice of its window until it is left: the world and its pictures, the two halves
/// of the screen that steer, and the tutorial that teaches first the right one and then the left.
class GamePlay : protected WorldEvents {
public:
    struct Surroundings {
        const JumperGameInfo& info;
        JumperSoundManager& sounds;
        const PenguineJumpParticles& particles;
        TopControls& topControls;
        std::string tilePrefix;
    };
    struct Result {
        int score;
        int topScore;
        bool deservesPopup;   // otherwise the game goes on by itself
    };

    ~GamePlay() override { sprite_->RemoveFromParent(); }

    const Ref<Container>& sprite() const { return sprite_; }
    void StartGame() const;   // reports it
    void Step();
    void SetPaused(bool isPaused);

    bool isOver() const { return isOver_; }   // nothing moves until it is renewed
    Result EndGame();                         // reports and stores how it went
    void RenewGame();
    void Exit();

protected:
    GamePlay(Mode mode, const Surroundings& surroundings, Ref<ParallelBgBase> background);
    void LayoutMain(Jumper& jumper, InfiniteTiles& tiles);

    virtual void Pressed(Side side) = 0;
    virtual void Released(Side side) = 0;
    virtual void Stepped() {}
    virtual Result TakeResult() = 0;
    virtual void Renewed() = 0;
    virtual void StoreProgress() = 0;

    void OnTileAdded(const Tile& tile) override { tilesView_->Add(tile); }
    void OnTileRemoved(const Tile& tile) override { tilesView_->Remove(tile); }
    void OnTilesStartedMoving() override { background_->TilesStartedMoving(); }
    void OnTilesStoppedMoving() override { background_->TilesStoppedMoving(); }
    void OnCoinCollected(const Tile& tile) override { around_.topControls.OnCoinCollected(tile); }
    void OnSound(JumperSound sound) override { around_.sounds.Play(sound); }
    void OnFallenOut() override { isOver_ = true; }
    void OnSpin(Side direction) override;

    bool IsSteering(Side side) const { return HalfAt(side).isSteering; }
    void SetSteering(Side side, bool isSteering) { halves_[std::size_t(side)].isSteering = isSteering; }
    bool isToturialPlaying() const { return tutorial_.has_value(); }
    void HandleToturial();                       // the half that is being taught has been learnt
    void After(double seconds, Callback call);   // unless the game is left before
    void ReportValue(const std::string& kind, int value) const;
    void UpdateViews();

    const Surroundings around_;
    Visit& visit_;
    const World world_;
    const Ref<Container> sprite_ = Create<Container>();
    const Ref<Container> scenery_ = Create<Container>();   // below the halves, so it takes no touches
    const Ref<JumperView> jumperView_;
    bool isOver_ = false;
    bool areHalvesLocked_ = false;

private:
    struct Half {
        std::unique_ptr<Listener<TouchEvent>> touches;
        bool isHeld = false;
        bool isSteering = false;   // a landing in a level ends it, though the finger stays
    };
    const Half& HalfAt(Side side) const { return halves_[std::size_t(side)]; }
    void AddHalf(Side side);
    void HalfTouched(Side side, const DisplayObject& area, const TouchEvent& event);
    void Report(const std::string& what) const;

    Mode mode_;
    Ref<ParallelBgBase> background_;
    Ref<TilesView> tilesView_;
    Jumper* jumper_ = nullptr;   // both are the mode's
    InfiniteTiles* tiles_ = nullptr;
    std::array<Half, 2> halves_;
    std::optional<Tutorial> tutorial_;
    CallbackScope callbacks_;
};

}   // namespace Brastel::Jumping
