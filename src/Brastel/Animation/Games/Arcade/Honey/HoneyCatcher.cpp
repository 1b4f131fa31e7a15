#include "Brastel/Animation/Games/Arcade/Honey/HoneyCatcher.h"

#include "Brastel/Animation/Games/Arcade/Honey/HoneySky.h"
#include "Brastel/Animation/Games/Arcade/SidewaysDrag.h"
#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/Assets/SoundMngr.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Application.h"

#include <cmath>
#include <stdexcept>

namespace Brastel {

HoneyCatcher::HoneyCatcher(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      atlas_(assets().AddAtlas(RequiredText(xml, "folder") + "/honey")),
      buzz_(assets().AddSound(xml.Text("folder") + "/bees.mp3")),
      dropSound_(assets().AddSound(xml.Text("folder") + "/drop.mp3")),
      failSounds_(xml.Text("fail_sounds_group_id")) {
    assets().AddSharedSounds(failSounds_);
}

class HoneyCatcher::Play : public Visit {
public:
    Play(HoneyCatcher& game, bool wantsRedBee) : Visit(game), game_(game) {
        AddBackground(game.atlas_.Get("feedback_bg"), Fit::MIDDLE);
        goldBee_ = AddBee("bee_left_", (stageWidth() - beeSize_) / 2);
        const bool hasRedBee = !game.atlas_.AtlasTextures("bee2_left_").empty();
        if (!hasRedBee && Application::instance().device().isDebugBuild)
            throw std::runtime_error("Please update honey spritesheet - Red bee is missing");
        if (wantsRedBee && hasRedBee) {
            redBee_ = AddBee("bee2_left_", (stageWidth() + beeSize_) / 2 + RandomBetween(0.9, 1.9) * stageWidth() / 6);
            if (RandomChance(0.5))
                redBee_->Turn();
        }
        catcher_->SetName("catcher");
        catcher_->Stop();
        SetDesignSize(*this, *catcher_, 184, 254);
        catcher_->SetPosition({(stageWidth() - catcher_->width()) / 2, stageHeight() - catcher_->height()});
        screen().AddBelow(catcher_, sky_.layer());
        ShowDropsLeft();
    }

private:
    static constexpr double MAX_DROPS_TO_MISS = 8;
    static constexpr double MORE_WITH_RED_BEE = 1.3;

    Ref<Insect> AddBee(std::string_view prefix, double x) {
        const Ref<Insect> bee = sky_.AddInsect(game_.atlas_.Frames(prefix), Insect::LEFT);
        bee->SetWidth(beeSize_);
        bee->SetHeight(beeSize_);
        bee->SetPosition({x, stageHeight() * 200 / 1280 - beeSize_ / 2});
        return bee;
    }

    void ShowDropsLeft() {
        if (dropsLeft_)
            dropsLeft_->RemoveFromParent();
        if (collectedDrops_ == NUM_DROPS_TO_COLLECT)
            return;
        dropsLeft_ =
            sky_.layer().AddImage(game_.atlas_.Get("num" + std::to_string(NUM_DROPS_TO_COLLECT - collectedDrops_)), {});
        AssetDimensions::CreateScaledDim(2, 330, 100, 100, scaleX(), scaleY()).InitDisplayObjectDims(*dropsLeft_);
    }

    void Start() override {
        AnimateBeeLeftRight(*goldBee_);
        if (redBee_)
            AnimateBeeLeftRight(*redBee_);
        drag_.StartTracking(catcher_, -catcher_->width() / 2, stageWidth() - catcher_->width() / 2);
        sounds().Loop(game_.buzz_);
    }

    void AnimateBeeLeftRight(Insect& bee) {
        const double toX = bee.facesRight() ? stageWidth() + beeSize_ : -beeSize_;
        sky_.Fly(bee, toX, std::abs(toX - bee.x()) / (stageWidth() / 10))
            .OnUpdate([this, &bee] { ShootHonney(bee); })
            .OnComplete([this, &bee] {
                bee.Turn();
                AnimateBeeLeftRight(bee);
            });
    }

    void ShootHonney(const Insect& bee) {
        const double margin = catcher_->width() / 2;
        if (bee.x() < margin || bee.x() > stageWidth() - margin || !sky_.TakeDropChance())
            return;
        const bool isGold = &bee == goldBee_.get();
        const Ref<Image> drop = game_.atlas_.NewImage(isGold ? "falling_honey" : "falling_honey_2");
        drop->SetWidth(std::floor(beeSize_ / 8));
        drop->SetHeight(drop->width());
        sky_.LetFall(drop, isGold, bee, RandomBetween(1, 3));
    }

    void DropCaught(Point place, bool isGold) {
        sounds().Play(game_.dropSound_);
        if (!isGold)
            return GameCompleted(false);
        ++collectedDrops_;
        ShowDropsLeft();
        collectedDrops_ < NUM_DROPS_TO_COLLECT ? ShowLabel(place) : GameCompleted(true);
    }

    void ShowLabel(Point place) {
        const Ref<Container> label = Create<Container>();
        const Ref<Image> icon = label->AddImage(game_.atlas_.Get("honey_small"), {});
        SetDesignSize(*this, *icon, 34, 49);
        SetDesignSize(*this,
                      *label->AddImage(game_.atlas_.Get("s" + std::to_string(collectedDrops_)), {icon->width(), 0}), 34,
                      49);
        label->SetPosition(place - Point{icon->width(), icon->height()} * 0.5);
        sky_.ShowCatchCount(label);
    }

    /// Whoever catches nothing is praised all the same.
    void HoneyDropMissed(bool isGold) {
        if (isGold && ++missedDrops_ >= MAX_DROPS_TO_MISS * (redBee_ ? MORE_WITH_RED_BEE : 1))
            GameCompleted(true);
    }

    void GameCompleted(bool isSuccess) {
        if (std::exchange(isCompleted_, true))
            return;
        sky_.Freeze(true);
        drag_.StopTracking();
        catcher_->Pause();
        const Callback done = AfterCalls(2, [this] { End(); });
        After(1, done);   // also when nothing can be heard
        isSuccess ? sounds().PlayFeedback(done) : sounds().PlayShared(game_.failSounds_, done);
    }

    HoneyCatcher& game_;
    const double beeSize_ = std::floor(stageWidth() / 4);
    const int NUM_DROPS_TO_COLLECT = RandomInteger(5, 9);
    int collectedDrops_ = 0;
    int missedDrops_ = 0;
    bool isCompleted_ = false;
    Ref<Clip> catcher_ = NewClip(game_.atlas_.Frames("honey_left_"), Insect::FRAMES_PER_SECOND);
    Ref<Insect> goldBee_;
    Ref<Insect> redBee_;
    Ref<Image> dropsLeft_;
    SidewaysDrag drag_{[this] { catcher_->Play(); }, [this] { catcher_->Stop(); }};
    HoneySky sky_{
        *this,
        {.isHit = [this](const Rectangle& drop, bool) { return HitsHoneyPot(drop, catcher_->Bounds(&screen())); },
         .onCaught = [this](Point place, bool isGold) { DropCaught(place, isGold); },
         .onMissed = [this](bool isGold) { HoneyDropMissed(isGold); }}};
};

std::unique_ptr<Visit> HoneyCatcher::NewVisit() {
    return std::make_unique<Play>(*this, std::exchange(isRedBeeDue_, !isRedBeeDue_));
}

}   // namespace Brastel
