#include "Brastel/Animation/Games/Rewards/Spinner/SpinnerActivity.h"

#include "Brastel/Animation/Games/Rewards/Spinner/FreeSpinPanel.h"
#include "Brastel/Animation/Games/Rewards/Spinner/OpenSpin.h"
#include "Brastel/Animation/Games/Rewards/Spinner/PrizeWheel.h"
#include "Brastel/Animation/Games/Rewards/Spinner/SpinButton.h"
#include "Brastel/Controls/FreeSpin.h"
#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"
#include "Brastel/SceneInfra/Dialogs/ItemsShop.h"
#include "Brastel/Wrappers/RewardedVideo.h"
#include "Platform/Device/Application.h"

namespace Brastel {

SpinnerActivity::SpinnerActivity(const XmlElement& xml)
    : MiniGame("spinner", ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_HAS_AD_BANNER),
      folder_(RequiredText(xml, "folder")),
      rim_(assets().AddPicture(folder_ + "/border.png")),
      face_(assets().AddPicture(folder_ + "/spinner_3.png")),
      atlas_(assets().AddAtlas(folder_ + "/spinner")),
      tick_(assets().AddSound(folder_ + "/pen-click-01.mp3")),
      chime_(assets().AddSound(folder_ + "/magic-chime-01.mp3")),
      figures_(xml.HasChild("skelda_animations") ? &assets().AddFigures(xml.Child("skelda_animations")) : nullptr) {}

class SpinnerActivity::Play : public Visit {
public:
    explicit Play(SpinnerActivity& game)
        : Visit(game),
          game_(game),
          wheel_(*this, game.atlas_, game.face_.texture(), game.rim_.texture()),
          button_(*this, game.atlas_, wheel_.bottom()),
          panel_(*this, game.atlas_, besideButton()) {
        AddBackground(game.atlas_.Get("background"), Fit::MIDDLE);
        AddShowman();
        AddBackButtonAndCounter();
        OnTap(button_.picture(), [this] { onPlayBtnClicked(); });
    }

private:
    static constexpr double MARGIN = 25;   // design units
    static constexpr double STEP_BACK = 56;
    static constexpr std::uint32_t COINS_ONE_BY_ONE = 10;   // a larger prize flies as …
    static constexpr std::uint32_t MANY_COINS = 15;

    // ---- the screen ----

    Point besideButton() const {
        const Rectangle button = button_.picture()->Bounds(&screen());
        return {(button.right() + stageWidth()) / 2, button.center().y};
    }

    void AddShowman() {
        if (!game_.figures_)
            return;
        showman_ = NewFigure(*game_.figures_, "showman");
        showman_->SetScale(scale());
        showman_->SetPosition(besideButton() - Point{showman_->width(), showman_->height()} * 0.5);
        showmanY_ = showman_->y();
        showman_->SetTouchable(false);
        showman_->AnimationOnComplete(Bind([this] { Act("idle"); }));
        screen().AddBelow(showman_, *button_.picture());
    }

    /// He steps back, and so looks over it.
    void ShowPanel(bool isShown) {
        panel_.SetVisible(isShown);
        if (showman_)
            showman_->SetY(showmanY_ - (isShown ? STEP_BACK * scale() : 0));
    }

    void Act(const std::string& motion, int times = SkeldaSprite::ENDLESS) {
        if (showman_)
            showman_->PlayAnimation(motion, times, 1, false, 0.2);
    }

    void AddBackButtonAndCounter() {
        const double margin = MARGIN * scale();
        const double bottom = stageHeight() - margin - game_.bannerHeight();
        back_->SetName("back_button");
        back_->SetPosition({margin, bottom - back_->height()});
        screen().AddChild(back_);
        OnTap(back_, [this] { BackButtonClicked(); });
        counter_->SetPosition({stageWidth() - margin - counter_->width(), bottom - counter_->height()});
        screen().AddChild(counter_);
    }

    void Start() override {
        if (ItemsShop* const shop = GameUtils::instance() ? GameUtils::instance()->GetItemsShop() : nullptr)
            shop->onSpinsGranted = Bind([this] { RefreshCounter(); });
        Act("idle");
        GiveOldSpin();
        ShowPrize(SettleSpin());   // of a spin that the end of the app has cut short
        ShowSpins();
    }

    // ---- how many spins there are ----

    static std::uint32_t spinCount() { return Spins().value().AsUnsigned(); }

    void ShowSpins() {
        if (spinCount() == 0)
            GiveOldSpin();   // it may have come while there were others
        const std::uint32_t count = spinCount();
        ShowPanel(count == 0 && game_.gameInfo().isMobileDevice());   // on a computer nobody waits
        if (count > 0)
            return button_.ShowCount(count);
        button_.ShowVideoIcon();
        panel_.updateTime(MsUntilFreeSpin());
        if (!countdown_)
            countdown_ = EachStep([this] { CountDown(); });
    }

    /// It goes on until it has brought its spin, whatever other spins come meanwhile.
    void CountDown() {
        const double remainingMs = MsUntilFreeSpin();
        if (remainingMs >= 0)
            return panel_.updateTime(remainingMs);
        std::exchange(countdown_, nullptr)->Stop();
        GiveOldSpin();
        ShowSpins();
    }

    void RefreshCounter() {
        ShowSpins();
        if (spinCount() == 0)
            return;
        sounds().Play(game_.chime_);
        button_.PumpCorner();
    }

    // ---- a spin ----

    void onPlayBtnClicked() {
        if (isSpinning_)
            return;
        game_.gameInfo().soundMngr().PlayClickSound();
        spinCount() > 0 ? PlaySpinner() : WatchVideo();
    }

    void WatchVideo() {
        GlobalGameInfo& context = game_.gameInfo();
        if (context.HasRewardedVideo() || !context.isMobileDevice())
            return PlayRewardedVideo("spinner", [spin = Bind([this] { VideoHasPaid(); })] {
                Grant({.spins = 1});   // hers, even if she has left by now
                spin();
            });
        context.LoadRewardedVideo();
        if (GameUtils* const utils = GameUtils::instance())
            utils->ShowSpinsAndCoinsShop("spins", Bind([this] { ShowSpins(); }));
    }

    void VideoHasPaid() {
        if (isSpinning_ || hasEnded())
            return;
        button_.ClearCorner();
        PlaySpinner();
    }

    void PlaySpinner() {
        isSpinning_ = true;
        button_.picture()->SetTouchable(false);   // or a finger that is down when the wheel stops would tap
        Act("watch");
        wheel_.TurnTo(OpenSpin(), game_.tick_, [this] {
            isSpinning_ = false;
            button_.picture()->SetTouchable(true);
            game_.TaskIsDone();
            ShowPrize(SettleSpin());
            ShowSpins();
            Application::instance().SwallowQuickTaps();   // or a film would come before the prize
        });
    }

    void ShowPrize(const Prize* prize) {
        if (!prize)
            return;
        Act("cheer", 3);
        const Point from = wheel_.pointerTip();
        if (prize->kind == Prize::SPINS)
            return FlySpins(prize->amount, game_.atlas_.Get("spinner_icon"), from, button_.picture().get());
        const std::uint32_t mostCoins = prize->amount > COINS_ONE_BY_ONE ? MANY_COINS : prize->amount;
        counter_->ShowEarned(prize->amount, {.from = from, .mostCoins = mostCoins}, nullptr);
    }

    // ---- leaving ----

    void BackButtonClicked() {
        if (isSpinning_)
            return;
        game_.gameInfo().soundMngr().PlayClickSound();
        End();
    }

    void Stop() override { SettleSpin(); }

    SpinnerActivity& game_;
    PrizeWheel wheel_;
    SpinButton button_;
    FreeSpinPanel panel_;
    Ref<Image> back_ = game_.atlas_.NewImage("back");
    Ref<CoinsCounter> counter_ = CoinsCounter::ForGame();
    Ref<SkeldaSprite> showman_;
    double showmanY_ = 0;
    Ref<Repeat> countdown_;
    bool isSpinning_ = false;
};

std::unique_ptr<Visit> SpinnerActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
