#include "Brastel/Animation/Games/Arcade/Honey/HoneyLevels.h"

#include "Brastel/Animation/Games/Arcade/Honey/HoneyTutorial.h"
#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Brastel/Animation/Kit/LifesInfo.h"
#include "Brastel/Assets/SoundMngr.h"
#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"
#include "Platform/Core/Random.h"
#include "Platform/Display/Filter.h"

#include <cmath>

namespace Brastel {

HoneyLevels::HoneyLevels(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      folder_(RequiredText(xml, "folder")),
      failSounds_(xml.Text("fail_sounds_group_id")),
      failedPopup_(xml.RequiredChild("failed")),
      successPopup_(xml.RequiredChild("success")),
      atlas_(assets().AddAtlas(folder_ + "/honey_levels")),
      feedbackAtlas_(assets().AddAtlas(folder_ + "/feedback_dialog/feedback_dialog")) {
    assets().AddSharedSounds(failSounds_);
    SetNewBackgroundVolume(0.1);
    EnableLoadingPage = true;
}

SoundId HoneyLevels::AddSound(const std::string& name, double volume) {
    return assets().AddSound(folder_ + "/sounds/" + name + ".mp3", volume);
}

class HoneyLevels::Play : public Visit {
public:
    explicit Play(HoneyLevels& game) : Visit(game), game_(game) {
        AddBackground(atlas_.Get("bg2"), Fit::MIDDLE);
        screen().AddChild(signs_, 1);
        lifes_.AddLifes(*signs_, atlas_);
        AddHomeButton();
        screen().AddChild(coins_);
        coins_->OnMoreCoinsClosed(Bind([this] { CountDown(); }));
        if (tutorial_.isTutorialRun())
            bee_.clip().SetX(0);
    }

private:
    static constexpr double MARGIN = 25;

    Ref<CoinsCounter> NewCoinsCounter() const {
        const auto coins = CoinsCounter::ForGame();
        coins->SetPosition({stageWidth() - coins->width() - MARGIN * scale(), MARGIN * scale()});
        return coins;
    }

    void AddHomeButton() {
        const Ref<Image> home = signs_->AddImage(atlas_.Get("back"), Point{MARGIN, MARGIN} * scale());
        home->SetName("back_button");
        home->SetScale(100 * scale() / home->height());
        OnTap(home, [this] { AskToLeave(); });
    }

    void Start() override {
        game_.ReportStartEvent();
        Build();
        if (!isPaused())
            tutorial_.TweenTutorial();
    }

    // ---- a level ----

    void Build() {
        tools_.reset();
        swarm_.reset();
        sky_.emplace(
            *this,
            HoneySky::Catcher{
                .isHit = [this](const Rectangle& drop,
                                bool isHoney) { return HitsBasketBee(drop, isHoney, bee_.clip().Bounds(&screen())); },
                .onCaught = [this](Point place, bool isHoney) { isHoney ? HoneyCaught(place) : PoisonHit(); }});
        swarm_.emplace(*this, atlas_, *sky_, level_, [this] { return tutorial_.isDone(); });
        if (level_.fliesNumber() > 0) {
            tools_.emplace(*this, atlas_, game_.toolSounds_, *coins_,
                           FlyTools::Level{*sky_, *swarm_, level_.poisonPrice()}, bee_.clip());
            sounds().Play(game_.fliesSound_);
        }
        if (tutorial_.isTutorialRun())
            bee_.clip().SetX(0);
        dropsToCollect_ = level_.ChooseDropsToCollect();
        collectedDrops_ = 0;
        ShowDropsLeft();
        ShowTitle();
        Buzz();
        FreezeOrGoOn();
    }

    /// Takes the place of the sign that was there.
    void Exchange(Ref<Image>& sign, Ref<Image> next) {
        if (sign)
            sign->RemoveFromParent();
        sign = std::move(next);
        if (sign)
            signs_->AddChild(sign);
    }

    void ShowDropsLeft() {
        const int left = dropsToCollect_ - collectedDrops_;
        Exchange(dropsLeft_, left > 0 ? atlas_.NewImage("num_" + std::to_string(left)) : nullptr);
        if (dropsLeft_)
            dropsLeft_->SetPosition(
                {stageWidth() - dropsLeft_->width() - MARGIN * scale(), belowCoins_ + MARGIN * scale()});
    }

    void ShowTitle() {
        Exchange(title_, atlas_.NewImage("level_" + std::to_string(level_.number)));
        title_->SetPosition({(stageWidth() - title_->width()) / 2, lifes_.getDistantFromLifeHeight()});
        animator().Animate(*title_, 0.25).Alpha(0).Repeat(8).Reverse();
        sounds().Play(game_.levelSound_);
    }

    void Buzz() {
        if (buzz_)
            buzz_->Stop();
        buzz_ = sounds().Loop(game_.buzz_);
    }

    void HoneyCaught(Point place) {
        ++totalCollectedDrops_;
        ++collectedDrops_;
        ShowDropsLeft();
        sounds().Play(game_.dropSound_);
        if (collectedDrops_ == dropsToCollect_)
            return GameCompleted();
        const Ref<Image> count = atlas_.NewImage("fdbk_" + std::to_string(collectedDrops_));
        SetDesignSize(*this, *count, 49, 36);
        count->SetPosition(place - Point{count->width(), count->height()} * 0.5);
        sky_->ShowCatchCount(count);
    }

    void PoisonHit() {
        const Ref<ColorMatrixFilter> red = Create<ColorMatrixFilter>();
        red->Tint(0xCC0000, 0.5);
        screen().SetFilter(red);
        popupAnimator().DelayCall([this] { screen().SetFilter(nullptr); }, 0.05);
        sounds().Play(game_.hitSound_);
        if (!lifes_.RemoveLife())
            GameOver();
    }

    /// The coins are the child's from the last catch on. They may land in a pause, whose end the next level waits for.
    void GameCompleted() {
        const auto coins = std::uint32_t(RandomInteger(3, 6));
        totalCoinsCounter_ += coins;
        Grant({.coins = coins});
        sky_->RemoveDropsFromScreen();
        swarm_->FlyBeeOutOfScreen([this, coins] {
            sounds().PlayFeedback();
            const Rectangle title = title_->StageBounds();
            coins_->ShowEarned(coins, {.from = {title.center().x, title.bottom()}},
                               Bind([this] { After(0, [this] { NextLevel(); }); }));
        });
    }

    void NextLevel() {
        if (level_.number == HoneyLevel::MAX_LEVEL)
            return showFeedbackDialog(victoryDialog_);
        game_.gameInfo().ReportEventWithParam("honey_finish_level", level_.number++);
        Build();
    }

    // ---- pauses ----

    void FreezeOrGoOn() {
        if (!sky_)
            return;
        const bool isFrozen = isPaused() || gameOver_ || countDown_;
        sky_->Freeze(isFrozen);
        bee_.SetSteerable(!isFrozen);
        if (tools_)
            tools_->SetEnabled(!isFrozen);
    }

    void Paused() override {
        tutorial_.StopHintManager();
        FreezeOrGoOn();
    }

    void Resumed() override {
        tutorial_.TweenTutorial();
        FreezeOrGoOn();
    }

    void CountDown() {
        if (gameOver_)
            return;
        if (countDown_)
            countDown_->RemoveFromParent();
        countDown_ = NewClip(atlas_.Frames("count_"), 1.5);
        countDown_->SetScale(scale());
        countDown_->SetPosition(Point{stageWidth() - countDown_->width(), stageHeight() - countDown_->height()} * 0.5);
        countDown_->SetTouchable(false);
        screen().AddChild(countDown_);
        sounds().Play(game_.countDownSound_);
        PlayOnce(*countDown_, [this] {
            if (countDown_ && !countDown_->parent())   // otherwise a later one runs
                countDown_ = nullptr;
            FreezeOrGoOn();
        });
        FreezeOrGoOn();
    }

    // ---- the end ----

    void GameOver() {
        gameOver_ = true;
        FreezeOrGoOn();
        sky_->RemoveDropsFromScreen();
        After(1, [this, failSound = sounds().PlayShared(game_.failSounds_)] {
            failSound->Stop();
            buzz_->Stop();
            showFeedbackDialog(failedDialog_);
        });
    }

    FeedbackDialog::Handler Answer(void (Play::*handler)(const std::string&)) {
        return [this, handler](DisplayObject& tapped) { Bind([&] { (this->*handler)(tapped.name()); })(); };
    }

    void showFeedbackDialog(FeedbackDialog& dialog) {
        game_.TaskIsDone();
        dialog.updateNumericField("drop_count", totalCollectedDrops_);
        dialog.updateNumericField("coins_count", totalCoinsCounter_);
        dialog.updateNumericField("level", level_.number);
        dialog.SetAtlas(game_.feedbackAtlas_.Atlas());
        dialog.ShowDialog();
    }

    void failedDialogEventHandler(const std::string& name) {
        if (name == "add_life") {
            lifes_.AddLife();
            Buzz();
            gameOver_ = false;
            CountDown();
        } else if (name == "exit" || name.empty()) {
            game_.ReportCompletionEvent();
            Leave();
        }
    }

    void victoryDialogEventHandler(const std::string& name) {
        if (name == "exit" || name.empty()) {
            game_.ReportCompletionEvent();
            End();
        }
    }

    void Leave() override {
        GlobalGameInfo& gameInfo = game_.gameInfo();
        gameInfo.soundMngr().PlayClickSound();
        gameInfo.ReportEventWithParam("honey_exit_level", level_.number);
        End();
        gameInfo.ShowInterstitialAd();
    }

    void Stop() override {
        tutorial_.StopHintManager();
        failedDialog_.CloseDialog();
        victoryDialog_.CloseDialog();
    }

    HoneyLevels& game_;
    GameAtlas& atlas_ = game_.atlas_;
    HoneyLevel level_;
    int dropsToCollect_ = 0;
    int collectedDrops_ = 0;
    int totalCollectedDrops_ = 0;
    std::uint32_t totalCoinsCounter_ = 0;
    bool gameOver_ = false;

    Ref<Container> signs_ = Create<Container>();
    Ref<CoinsCounter> coins_ = NewCoinsCounter();
    const double belowCoins_ = coins_->y() + coins_->height();
    LifesInfo lifes_{animator(), game_.gameInfo(), std::floor(belowCoins_)};
    Ref<Image> title_;
    Ref<Image> dropsLeft_;
    Ref<Clip> countDown_;   // while it runs
    Ref<SoundChannel> buzz_;
    BasketBee bee_{*this, atlas_, [this](BasketBee::Side side) { tutorial_.SideTouched(side); }};
    HoneyTutorial tutorial_{*this, atlas_, bee_.clip()};
    std::optional<HoneySky> sky_;   // these three are made anew for each level
    std::optional<HoneySwarm> swarm_;
    std::optional<FlyTools> tools_;
    FeedbackDialog failedDialog_{game_.failedPopup_, coins_, Answer(&Play::failedDialogEventHandler)};
    FeedbackDialog victoryDialog_{game_.successPopup_, coins_, Answer(&Play::victoryDialogEventHandler)};
};

std::unique_ptr<Visit> HoneyLevels::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
