#pragma once

#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "Platform/Animation/Animator.h"

#include <functional>
#include <map>
#include <string>
#include <vector>

namespace Brastel {

class CoinsCounter;

/// The popup at the end of a game: what was won, and how to go on.
///
/// Its element is that of a Dialog, and `type` says what an <object> does:
///
///     button                  tells the owner
///     exit_button             closes the popup and tells the owner
///     rewarded_video_button   a video, then as many coins as its `rewarded_numeric_field` shows
///     add_life                a video, then the popup closes and the owner gives a life
///     numeric                 a number: the owner's, or one of its `values`, picked once
///
/// `pump` lets an object pulse, `keep_after_reward` lets it stay after its video, `count_up` lets a number grow from 0
/// when the popup appears. An object named "done" shows where there are no videos, in place of the buttons that need
/// one.
///
///     FeedbackDialog result_{xml.Child("feedback"), coinsCounter_, [this](DisplayObject& tapped) { GoOn(tapped); }};
///     result_.updateNumericField("score", score_);
///     result_.ShowDialog();
class FeedbackDialog {
public:
    using Handler = std::function<void(DisplayObject& tapped)>;
    using RewardedHandler = std::function<void(DisplayObject* addLifeButton)>;   // null: coins were paid

    /// Without a coins counter, coins go straight to the balance.
    FeedbackDialog(const XmlElement& xml, const Ref<CoinsCounter>& coinsCounter, Handler defaultHandler);
    ~FeedbackDialog() { EndShow(); }

    /// Ignored while it shows. When its pictures cannot be had, the owner hears of an exit, so that the game goes on.
    void ShowDialog(Callback onLoadComplete = nullptr, RewardedHandler onRewardedHandler = nullptr,
                    const std::vector<std::string>& additionalHiddenObjects = {});
    void CloseDialog();
    bool IsActive() const { return dialog_.IsActive(); }

    bool comesByItself = true;   // in the middle of a game, so that the first quick taps are not meant for it
    void updateNumericField(const std::string& name, double value) { numbers_[name] = value; }   // for the next show
    void SetAtlas(TextureAtlas* atlas);   // for the shows to come; null: its own
    AssetsPositionerInfo& GetPositioner() const { return dialog_.DialogPositioner(); }

private:
    void ReadObject(const XmlElement& object);
    std::vector<std::string> HiddenNames() const;
    void Appear();
    void PulseRewardedButton(const std::string& name, const std::string& numericField);
    void Pulse(DisplayObject& object);
    void CountUp(const std::string& name);

    void ButtonTapped(DisplayObject& button);
    void ExitTapped(DisplayObject& button);
    void rewardedButtonHandler(DisplayObject& button, ButtonClickTracker& tap);
    void AddLifeTapped(DisplayObject& button);
    void FlyCoins(const std::string& buttonName);
    void FinishReward(const std::string& buttonName);
    void Tell(DisplayObject& button);
    void OnClose();
    void EndShow();

    Dialog dialog_;
    std::string name_;   // of the popup, for reports
    Weak<CoinsCounter> coinsCounter_;
    Handler defaultHandler_;
    Dialog::Handlers handlers_;
    Dialog::Numbers numbers_;
    std::map<std::string, std::string> rewarded_;   // buttons that need a video, and the numbers they pay or none
    std::map<std::string, bool> pump_;
    std::map<std::string, bool> keepAfterReward_;
    std::vector<std::string> countingUp_;
    std::string exitName_;
    Weak<TextureAtlas> atlas_;

    RewardedHandler onRewardedHandler_;
    bool isLoading_ = false;
    Ref<Animator> motions_ = Create<Animator>();
    CallbackScope show_;   // of what belongs to the present show
};

}   // namespace Brastel
