/*
 * Turns an element's objects into handlers, numbers and motions once, in the constructor, and
 * leaves layout, loading and taps to dialog_. ShowDialog hands them over, Appear starts the
 * motions when everything is placed, and a tap then reaches the owner directly or only after a
 * video. What must not outlive a show is bound to show_ or runs in motions_; EndShow ends both,
 * whether the popup closes, is swept off with its scene or is destroyed. The owner's handlers are
 * called last, from copies, since they may destroy the popup.
 */
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"

#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Brastel/Wrappers/RewardedVideo.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <cmath>

namespace Brastel {
namespace {

constexpr double PULSE = 1.1;
constexpr double PULSE_SECONDS = 0.75;
constexpr double COUNT_UP_SECONDS = 0.6;

void PlayClickSound() {
    GameInfo::Instance().soundMngr().PlayClickSound();
}

// A name without an entry counts as not set, and asking adds none, as operator[] would.
template <class T>
bool IsSet(const std::map<std::string, T>& flags, const std::string& name) {
    const auto found = flags.find(name);
    return found != flags.end() && found->second;
}

}   // namespace

// ---- what the element says ----

FeedbackDialog::FeedbackDialog(const XmlElement& xml, const Ref<CoinsCounter>& coinsCounter, Handler defaultHandler)
    : dialog_(xml, {.closesOnOutsideTap = false}),
      name_(xml.Text("name")),
      coinsCounter_(coinsCounter),
      defaultHandler_(std::move(defaultHandler)) {
    for (const XmlElement& object : xml.Children())
        ReadObject(object);
}

void FeedbackDialog::ReadObject(const XmlElement& object) {
    const std::string name = object.Text("name");
    const std::string type = object.Text("type");
    if (type == "button") {
        handlers_[name] = [this](DisplayObject& button) { ButtonTapped(button); };
    } else if (type == "exit_button") {
        handlers_[name] = [this](DisplayObject& button) { ExitTapped(button); };
        // The first exit button keeps the name; OnClose reports under it when loading fails.
        exitName_ = exitName_.empty() ? name : exitName_;
    } else if (type == "rewarded_video_button") {
        if (!object.Has("rewarded_numeric_field"))
            throw std::invalid_argument("No rewarded_numeric_field in " + object.Path());
        handlers_[name] = [this](DisplayObject& button, ButtonClickTracker& tap) {
            rewardedButtonHandler(button, tap);
        };
        rewarded_[name] = object.Text("rewarded_numeric_field");
    } else if (type == "add_life") {
        handlers_[name] = [this](DisplayObject& button) { AddLifeTapped(button); };
        rewarded_[name] = "";
    } else if (type == "numeric") {
        const std::vector<std::string> values = Utils::Split(object.Text("values"));
        // The pick is made here, not per show, so it stays until updateNumericField overwrites it.
        // Without values the number starts at 0.
        numbers_[name] = values.empty() ? 0 : ReadNumber(RandomElement(values));
        if (object.Flag("count_up"))
            countingUp_.push_back(name);
    }
    if (object.Has("pump"))
        pump_[name] = object.Flag("pump");
    if (object.Has("keep_after_reward"))
        keepAfterReward_[name] = object.Flag("keep_after_reward");
}

// Held weakly, and handed to dialog_ only by the next ShowDialog.
void FeedbackDialog::SetAtlas(TextureAtlas* atlas) {
    atlas_ = atlas ? Weak<TextureAtlas>(*atlas) : nullptr;
}

// ---- showing ----

void FeedbackDialog::ShowDialog(Callback onLoadComplete, RewardedHandler onRewardedHandler,
                                const std::vector<std::string>& additionalHiddenObjects) {
    if (IsActive())
        return;
    show_.Release();
    onRewardedHandler_ = std::move(onRewardedHandler);
    // Set before dialog_.ShowDialog, because that call may run Appear, or fail and run OnClose,
    // before it returns.
    isLoading_ = true;
    dialog_.SetAtlas(atlas_.get());
    dialog_.Init(handlers_, {}, numbers_);
    std::vector<std::string> hidden = HiddenNames();
    hidden.insert(hidden.end(), additionalHiddenObjects.begin(), additionalHiddenObjects.end());
    const auto appear = [this, onLoadComplete = std::move(onLoadComplete)]() mutable {
        Appear();
        CallOnce(onLoadComplete);
    };
    dialog_.ShowDialog({.hidden = hidden,
                        .onClose = [this] { OnClose(); },
                        .onSweptOff = [this] { EndShow(); },
                        .onLoaded = appear,
                        .animatesPositions = true});
}

/// Where a reward needs no video, the buttons for it stay: they pay at once.
std::vector<std::string> FeedbackDialog::HiddenNames() const {
    const GameInfo& gameInfo = GameInfo::Instance();
    if (gameInfo.isVideosEnabled() || !gameInfo.isMobileDevice())
        return {"done"};
    std::vector<std::string> names;
    // With {"double": "coins", "life": ""} this hides double, coins and life, and "done" stays
    // visible.
    for (const auto& [button, numericField] : rewarded_) {
        names.push_back(button);
        if (!numericField.empty())
            names.push_back(numericField);
    }
    return names;
}

void FeedbackDialog::Appear() {
    isLoading_ = false;
    if (comesByItself)
        Application::instance().SwallowQuickTaps();
    Animator& central = CentralAnimator();
    central.Add(motions_);
    // Rewarded buttons come first, so that their numbers get the button's middle as pivot. The
    // loop over pump_ then skips whatever already has a tween; otherwise two tweens would fight
    // over one scale.
    for (const auto& [button, numericField] : rewarded_)
        PulseRewardedButton(button, numericField);
    for (const auto& [name, isPumping] : pump_) {
        const Ref<DisplayObject> object = GetPositioner().GetObjectAtPosition(name);
        if (!isPumping || !object || central.HasTweensOf(*object) || motions_->HasTweensOf(*object))
            continue;
        object->AlignPivot(0.5, 0.5);
        Pulse(*object);
    }
    for (const std::string& name : countingUp_)
        CountUp(name);
}

/// The button and its price pulse as one: about the middle of the button.
void FeedbackDialog::PulseRewardedButton(const std::string& name, const std::string& numericField) {
    const Ref<DisplayObject> button = GetPositioner().GetObjectAtPosition(name);
    if (!button)
        return;
    // Needed even if the button itself does not pulse: its pivot is the centre for the number
    // below.
    button->AlignPivot(0.5, 0.5);
    if (IsSet(pump_, name))
        Pulse(*button);
    const Ref<DisplayObject> number = GetPositioner().GetObjectAtPosition(numericField);
    if (!number || !IsSet(pump_, numericField))
        return;
    // The button's pivot goes to stage coordinates and from there into the number's own. If it
    // lies at (300, 700) on the stage, the number scales about the point of itself that falls
    // there, so both swell together.
    number->MovePivotTo(number->StageToLocal(button->LocalToStage({button->pivotX(), button->pivotY()})));
    Pulse(*number);
}

void FeedbackDialog::Pulse(DisplayObject& object) {
    // Goes by the present scale: an object laid out at 0.8 pulses between 0.8 and 0.88.
    motions_->Animate(object, PULSE_SECONDS)
        .ScaleX(object.scaleX() * PULSE)
        .ScaleY(object.scaleY() * PULSE)
        .Repeat(Tween::ENDLESS)
        .Reverse();
}

void FeedbackDialog::CountUp(const std::string& name) {
    // Read before the field is set to 0, because dialog_ shares the values of numbers_ since Init.
    const double value = numbers_[name];
    dialog_.UpdateNumericField(name, 0);
    const Ref<Tween> counting = Create<Tween>(COUNT_UP_SECONDS);
    // The attribute is in milliseconds, the tween in seconds: 500 becomes 0.5.
    counting->Delay(GetPositioner().GetPosition(name)->xml().Number("min_delay_ms") / 1000);
    counting->Number([] { return 0; },
                     [this, name](double share) { dialog_.UpdateNumericField(name, std::round(share)); }, value);
    motions_->Add(counting);
}

// ---- taps ----

void FeedbackDialog::ButtonTapped(DisplayObject& button) {
    PlayClickSound();
    Tell(button);
}

void FeedbackDialog::ExitTapped(DisplayObject& button) {
    PlayClickSound();
    // Closed first, so that the owner finds the popup inactive and may show it again from his
    // handler.
    CloseDialog();
    Tell(button);
}

void FeedbackDialog::Tell(DisplayObject& button) {
    if (const Handler tell = defaultHandler_)   // a copy: the owner may throw this popup away
        tell(button);
}

void FeedbackDialog::rewardedButtonHandler(DisplayObject& button, ButtonClickTracker& tap) {
    tap.StopTracking(true);
    PlayClickSound();

    const std::string name = button.name();
    // Negative numbers become 0, since converting them to unsigned is undefined; fractions are
    // cut, 25.9 to 25.
    const auto amount = std::uint32_t(std::max(0.0, numbers_[rewarded_[name]]));
    // Shared, because both callbacks are copied and must see the same flag.
    const auto isPaid = std::make_shared<bool>(false);
    const Callback pay = show_.Bind([this, isPaid, name, &tap] {
        *isPaid = true;
        tap.StopTracking(true);
        FlyCoins(name);
    });
    // Holds no pointer to the popup, so it still works after that is destroyed. Once show_ is
    // released, pay does nothing, the flag stays false, and the amount noted at the tap is granted
    // here.
    const Callback payInAnyCase = [pay, isPaid, amount] {
        pay();
        if (!*isPaid)   // the popup has gone meanwhile, but the video was watched
            Grant({.coins = amount});
    };
    PlayRewardedVideo(name_, payInAnyCase, show_.Bind([&tap] { tap.StartTracking(); }));
}

void FeedbackDialog::FlyCoins(const std::string& buttonName) {
    const auto amount = std::uint32_t(std::max(0.0, numbers_[rewarded_[buttonName]]));
    const Ref<DisplayObject> button = GetPositioner().GetObjectAtPosition(buttonName);
    const Callback finish = show_.Bind([this, buttonName] { FinishReward(buttonName); });
    // Flying needs both a counter and a button to start from. Lacking either, the coins are
    // granted directly and the reward finishes at once.
    if (coinsCounter_ && button)
        return Grant({.coins = amount}, coinsCounter_.get(), {.from = button->StageBounds().center()}, finish);
    Grant({.coins = amount});
    finish();
}

void FeedbackDialog::FinishReward(const std::string& buttonName) {
    // The button and its number are judged separately, so one can stay while the other goes.
    for (const std::string& name : {buttonName, rewarded_[buttonName]})
        if (!IsSet(keepAfterReward_, name))
            dialog_.RemoveFromParent(name);
    if (const RewardedHandler tell = onRewardedHandler_)
        tell(nullptr);
}

void FeedbackDialog::AddLifeTapped(DisplayObject& button) {
    PlayClickSound();
    // The Ref keeps the button alive past CloseDialog, which takes the layout down. Both handlers
    // are copied beforehand too, so nothing after closing reads a member; defaultHandler_ is told
    // only if there is no reward handler.
    PlayRewardedVideo(name_, show_.Bind([this, kept = Ref(button)] {
        const RewardedHandler giveLife = onRewardedHandler_;
        const Handler tell = defaultHandler_;
        CloseDialog();
        if (giveLife)
            giveLife(kept.get());
        else if (tell)
            tell(*kept);
    }),
                      nullptr);
}

// ---- closing ----

void FeedbackDialog::CloseDialog() {
    // Cleared first, so that OnClose does not take a deliberate close during loading for a failed
    // one and report an exit.
    isLoading_ = false;
    dialog_.CloseDialog();
}

void FeedbackDialog::OnClose() {
    EndShow();
    // Still loading means the popup never appeared. The flag is reset before the owner is told, as
    // he may start a new show from there.
    if (!std::exchange(isLoading_, false))
        return;
    const Ref<Container> exit = Create<Container>();   // nobody can tap what could not be shown
    exit->SetName(exitName_);
    Tell(*exit);
}

/// Neither a video nor coins that are still on their way find their button any more.
void FeedbackDialog::EndShow() {
    // The destructor comes here as well, so callbacks bound to show_ cannot reach a destroyed
    // popup.
    show_.Release();
    motions_->Purge();
}

}   // namespace Brastel
