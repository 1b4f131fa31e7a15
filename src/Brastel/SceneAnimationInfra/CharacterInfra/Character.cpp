/*
 * Puts the guide together from his description and decides when he stands on the stage, what his
 * bubble shows and what he says. Init must come first; without it Load and PlaySoundSequence only
 * call back. The state machine answers through EnterState and LeaveState, which pick a message and
 * slide him in or out. Messages and requested lines share one voice: speech_ tells which of them
 * is on, and FallSilent ends either. While lines are spoken the machine's clock rests, and
 * FinishSequence lets it go on.
 */
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"

#include "Brastel/Controls/ItemsCostManager.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/RewardMessage.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/TaskMessage.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Core/EffectChance.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr const char* CHARACTER_SOUND_CHANNEL_NAME = "princess";
constexpr const char* TALKING = "talking";
constexpr const char* HIS_PICTURE = "guide";   // the name of that object in a popup
constexpr double SLIDE_SECONDS = 1;
constexpr double WAIT_BEFORE_FIRST_LINE = 2;   // he is on his way in

GlobalGameInfo& context() {
    return GameInfo::gloablGameInfo();
}

}   // namespace

Ref<Character> Character::instance_;

Character& Character::instance() {
    // He is made at the first call, and again after Dismiss; the new one knows nothing until his
    // Init.
    if (!instance_)
        instance_ = Create<Character>();
    return *instance_;
}

void Character::Dismiss() {
    // The local reference keeps him alive while he is taken off the stage and LeaveStage still
    // runs.
    if (const Ref<Character> character = std::exchange(instance_, nullptr))
        character->RemoveFromParent();
}

Character::Character() {
    joinsStage_.Listen(*this, EventType::ADDED_TO_STAGE);
    leavesStage_.Listen(*this, EventType::REMOVED_FROM_STAGE);
    frames_.Listen(*this);
}

Character::~Character() = default;

// ---- what data.xml describes ----

void Character::Init(const XmlElement& xml, std::shared_ptr<AtlasSource> sceneAtlas) {
    const XmlElement figure = xml.Child("animation");
    if (sceneAtlas && xml.Has("spritesheet_path"))
        throw std::invalid_argument(
            "duplicate spritesheets, you shouldn't privde both 'spritesheet_path' and scene Atlas info");
    // A former description may still be speaking. Its callbacks are released before its messages
    // and its state machine are replaced.
    FallSilent();
    sceneAtlas_ = std::move(sceneAtlas);
    // With neither atlas Atlas() gives null, and SayMessage then ends each message without a word.
    ownAtlas_ = xml.Has("spritesheet_path") ? std::make_unique<AtlasLoader>(xml.Text("spritesheet_path")) : nullptr;
    // He keeps his shape: within him, both axes grow alike.
    figurePlace_.InitFromXml(figure, context().scale(), context().scale(), context().stage());
    figureLoader_ = std::make_unique<SkeldaLoader>(figure);
    bubble_ = Create<Bubble>(xml.Child("bubble"));
    ReadMessages(xml);

    place_.InitFromXml(xml, context().scaleX(), context().scaleY(), context().stage());
    homeX_ = place_.x;
    homeY_ = place_.y;
    SetPosition({homeX_, homeY_});
    // The new machine begins in UNINITIALIZED_STATE, so its first step takes him to INIT_STATE.
    fsm_ = std::make_unique<CharachterFsmController>([this](State state) { return EnterState(state); },
                                                     [this](State state) { LeaveState(state); });
}

void Character::ReadMessages(const XmlElement& xml) {
    messages_.clear();
    // This points into messages_, and currentTask_ is an index into its tasks, so neither means
    // anything once the lists are cleared. The -1 matches no task.
    currentMassage_ = nullptr;
    currentTask_ = -1;
    for (const XmlElement& content : xml.Children("bubble_content")) {
        const std::string type = content.Text("type");
        for (const XmlElement& message : content.Children("message"))
            messages_[type].push_back(type == "task"     ? std::make_unique<TaskMessage>(message, bubble_)
                                      : type == "reward" ? std::make_unique<RewardMessage>(message, bubble_)
                                                         : std::make_unique<FeedbackMessage>(message, bubble_));
    }
    // The cast holds because the loop above puts nothing but a TaskMessage under "task".
    for (const std::unique_ptr<MessageBase>& task : messages_["task"])
        if (!static_cast<const TaskMessage&>(*task).isKnown())
            FirebaseWrapper::LogError("Character",
                                      "There is no activity " + task->Id() + " for a task in " + xml.Path());
    // Until a manager is given, all tasks are open.
    SetCostManager(nullptr);
}

// Keeps indexes into the list of tasks. Of three tasks whose second is not free, 0 and 2 remain.
void Character::SetCostManager(const ItemsCostManager* manager) {
    openedTasks_.clear();
    const Messages& tasks = messages_["task"];
    for (int task = 0; task < int(tasks.size()); ++task)
        if (!manager || manager->IsFree(tasks[task]->CostId()))
            openedTasks_.push_back(task);
}

// ---- loading ----

void Character::Load(Callback onComplete) {
    if (!Initialized())
        return CallOnce(onComplete);
    // The atlas comes before the figure because BuildFigure hands it on to the figure's loader.
    // Whether it could be loaded is not asked: the figure is then built without it.
    const auto loadFigure = [this, onComplete = std::move(onComplete)](bool) {
        figureLoader_->Load(callbacks_.Bind([this, onComplete]() mutable {
            BuildFigure();
            CallOnce(onComplete);
            place_.InitDisplayObjectDims(*this);
        }));
    };
    if (ownAtlas_)
        ownAtlas_->Load(callbacks_.Bind(loadFigure));
    else
        loadFigure(true);
}

TextureAtlas* Character::Atlas() const {
    AtlasSource* const source = sceneAtlas_ ? sceneAtlas_.get() : ownAtlas_.get();
    return source ? source->Atlas() : nullptr;
}

void Character::BuildFigure() {
    RemoveChildren();
    TextureAtlas* const atlas = Atlas();
    bubble_->Init(atlas);
    if (atlas)
        figureLoader_->SharedAtlas(Ref(*atlas));
    figure_ = figureLoader_->Animation();
    // The figure has just been given its full size, so an earlier share no longer applies.
    figureShare_ = 1;
    if (figure_) {
        figurePlace_.InitDisplayObjectDims(*figure_);
        AddChild(figure_);
        PlayAnimation();
    }
    // Added after the figure, so that the bubble lies in front of it.
    AddChild(bubble_);
    if (currentMassage_)
        currentMassage_->Hide(false);   // and it can be shown again
    else
        bubble_->Hide(false);
}

/// Its upper right corner stays where it is.
void Character::ResizeFigure(double share) {
    if (!figure_)
        return;
    // The scales are changed relative to what they are now. Going from a share of 0.5 to 0.8
    // multiplies them by 1.6, and asking for 0.8 again by 1, so repeated calls do not add up.
    const double factor = share / std::exchange(figureShare_, share);
    figure_->SetScaleX(figure_->scaleX() * factor);
    figure_->SetScaleY(figure_->scaleY() * factor);
    // A figure 200 wide at a share of 0.8 has lost 40 and is moved that far to the right, which
    // keeps its right edge in place.
    figure_->SetPosition({figurePlace_.x + figurePlace_.width * (1 - share), figurePlace_.y});
}

void Character::KeepBetween(double top, double bottom) {
    constexpr double LEAST_SHARE = 0.3;
    if (!figure_)
        return;
    // The limits come in the stage's units and are turned into his own. If he stands at 100 with a
    // scale of 0.5, a top of 200 and a bottom of 500 become 200 and 800, which leaves room for
    // 600; a figure 800 high gets a share of 0.75. The head never rises above its usual place.
    const double head = std::max((top - y()) / scaleY(), figurePlace_.y);
    const double room = (bottom - y()) / scaleY() - head;
    // He shrinks to 0.3 at the least, even if there is less room than that, and never grows beyond
    // his full size.
    ResizeFigure(std::clamp(room / figurePlace_.height, LEAST_SHARE, 1.0));
    // Has to follow ResizeFigure, which puts the figure back to its usual height.
    figure_->SetY(head);
}

// ---- in which scenes he acts ----

void Character::SetViewMode(bool isFsmEnabled, bool isBubbleVisible) {
    if (!Initialized())
        return;
    fsmState_ = isFsmEnabled;
    RestoreFsmState();
    isFsmEnabled ? AddEventsListners() : RemoveEventsListners();
    bubble_->SetVisible(isBubbleVisible);
    TakeUpState();
}

void Character::RestoreFsmState() {
    // While he says requested lines the clock stays off even where he may act. Disable(false)
    // keeps the timers going, so a task can fall due meanwhile and waits.
    fsmState_ && !isSayingLines() ? fsm_->Enable(true) : fsm_->Disable(false);
}

void Character::AddEventsListners() {
    if (Initialized())
        tap_.StartTracking(Ref<DisplayObject>(*this));
}

void Character::RemoveEventsListners() {
    if (!Initialized())
        return;
    tap_.StopTracking(true);
    SetTouchable(false);
}

void Character::JoinStage() {
    if (!Initialized())
        return;
    RestoreFsmState();
    // One step at once, or the first one would wait for the clock. If a change of state has
    // brought him here, the machine ignores it.
    if (fsmState_)
        fsm_->NextState(false);
    TakeUpState();
}

/// A new scene finds him in his first place with nothing in his bubble. In a moment, unless he is on his way already,
/// he offers again what was not taken, or goes to rest.
void Character::TakeUpState() {
    const auto takeUp = [this] {
        // Asked when the delayed call runs and not when it is ordered, so a slide begun or a scene
        // left in between is taken into account.
        if (!fsmState_ || !stage() || CentralAnimator().HasTweensOf(*this))
            return;
        if (fsm_->CurrentState() == State::INIT_STATE)
            SlideTo(HiddenX(), EaseInBack);
        else if (currentMassage_ && !currentMassage_->isShown())
            ShowMessage();
    };
    CentralAnimator().DelayCall(callbacks_.Bind(takeUp), 0);
}

void Character::LeaveStage() {
    if (!Initialized())
        return;
    fsm_->Disable(false);
    // This also drops the callback that leads to FinishMessage. Without the FeedbackDone that
    // follows, the machine would wait in FEEDBACK_STATE for an end that never comes.
    FallSilent();
    fsm_->FeedbackDone();   // nobody will say the rest of it
    ResizeFigure(1);
}

void Character::Suspend() {
    if (!Initialized())
        return;
    // Unlike on leaving the stage, the timers stop as well, so no task or reward falls due until
    // Resume.
    fsm_->Disable(true);
    PlayAnimation();
}

void Character::Resume() {
    if (!figure_)
        return;
    RestoreFsmState();
    PlayAnimation();
    switch (speech_) {   // the background has cut off what could be heard
        case Speech::SILENT:
        case Speech::BEFORE_LINES:   // they are still to come: the app's time has stood still
            return;
        case Speech::MESSAGE:
            return SayMessage();
        case Speech::LINES:
            // Where he does not act by himself the lines are not repeated; they count as said, and
            // their caller is told.
            if (!fsmState_)
                return FinishSequence();
            // A copy is needed because FallSilent empties lines_, and FallSilent is needed because
            // PlaySoundSequence turns new lines away while others are being said.
            const Lines again = lines_;
            FallSilent();
            PlaySoundSequence(again.names, again.delays, again.onComplete);
    }
}

// ---- what he does by himself ----

bool Character::EnterState(State state) {
    switch (state) {
        case State::UNINITIALIZED_STATE:
            return true;
        case State::INIT_STATE:
            SlideTo(HiddenX(), EaseInBack);
            ForgetMessage();
            return true;
        case State::TASK_STATE:
        case State::REWARD_STATE:
            bubble_->Hide(false);
            // With false the machine goes to INIT_STATE instead, which sends him out of sight.
            if (!RandomizeMessage(state == State::TASK_STATE ? "task" : "reward"))
                return false;
            ShowMessage();
            return true;
        case State::FEEDBACK_STATE:
            bubble_->Hide(false);
            // It does not matter if there is no praise to choose: SayMessage then finds no message
            // and goes straight to FinishMessage, which lets the machine move on to the reward.
            RandomizeMessage("feedback");
            ShowMessage();
            return true;
    }
    return true;
}

void Character::LeaveState(State state) {
    // INIT_STATE is the one in which he is out of sight, so leaving it brings him in.
    if (state == State::INIT_STATE)
        SlideTo(homeX_, EaseOutBack);
    // Only the message belongs to the state that ends. Requested lines are left to finish.
    if (speech_ == Speech::MESSAGE)
        FallSilent();
    PlayAnimation();
}

void Character::SlideTo(double x, double (*easing)(double)) {
    // Two slides at once would both set his x.
    CentralAnimator().RemoveTweensOf(*this);
    CentralAnimator().Animate(*this, SLIDE_SECONDS, easing).X(x);
}

MessageBase* Character::RandomizeMessage(const std::string& type) {
    constexpr double TAPS_REST_FOR_FEEDBACK = 0.1;   // seconds
    constexpr double TAPS_REST = 1;

    RemoveEventsListners();
    ForgetMessage();
    const Messages& messages = messages_[type];
    if (type == "task")
        currentMassage_ = RandomizeTask();
    else if (!messages.empty())
        currentMassage_ = RandomElement(messages).get();
    // A new message takes no taps for its first second, praise for a tenth of one, so that a tap
    // meant for the last message does not hit this one.
    const Callback listen = callbacks_.Bind([this] {
        if (fsmState_)   // another scene may have begun
            AddEventsListners();
    });
    CentralAnimator().DelayCall(listen, type == "feedback" ? TAPS_REST_FOR_FEEDBACK : TAPS_REST);
    return currentMassage_;
}

/// The first one of all is the first in the list. Later ones differ from the one before, if there is a choice.
MessageBase* Character::RandomizeTask() {
    const Messages& tasks = messages_["task"];
    const auto isAvailable = [&](int task) { return tasks[std::size_t(task)]->isAvailable(); };
    std::vector<int> choice;
    std::ranges::copy_if(openedTasks_, std::back_inserter(choice), isAvailable);
    // With 0, 2 and 5 to choose from and 2 offered last, 0 and 5 remain. If 2 is the only one, it
    // is offered again.
    if (choice.size() > 1)
        std::erase(choice, currentTask_);
    // The very first offer is task 0 even if the cost manager has not opened it. Init does not
    // reset the count, so this happens once for each Character.
    if (tasksCount_ == 0 && !tasks.empty() && isAvailable(0))
        choice = {0};
    if (choice.empty())
        return nullptr;
    currentTask_ = RandomElement(choice);
    ++tasksCount_;
    return tasks[std::size_t(currentTask_)].get();
}

void Character::ForgetMessage() {
    // The member is emptied first, so that nothing called from Hide still finds the old message.
    if (MessageBase* const message = std::exchange(currentMassage_, nullptr))
        message->Hide();
}

void Character::IconClicked() {
    // Taken before the tap is passed on, since the click and the step may replace the message.
    const std::string id = currentMassage_ ? currentMassage_->Id() : "empty";
    // The tap below may use up the last attempt, and the next step of the clock would then cancel
    // the task. With the clock stopped he waits until it is started again; the tap itself still
    // steps the machine.
    if (currentMassage_ && currentMassage_->MessageClicked())
        fsm_->Disable(false);
    context().ReportEventWithParam("characher_click", id);
    fsm_->NextState(true);
    context().soundMngr().PlayClickSound();
}

void Character::TaskDone(const std::string& id) {
    // Only the task he is offering now counts; the end of another activity changes nothing.
    if (currentMassage_ && currentMassage_->Id() == id)
        fsm_->TaskDone();
}

void Character::InitiateNewTask() {
    if (Initialized())
        fsm_->InitiateNewTask();
}

// ---- appearing and speaking ----

/// He comes in front of everything but an open popup, with the message that he has, if any.
void Character::ShowMessage() {
    constexpr double ENTRANCE_SECONDS = 0.7;
    if (!stage())
        SetX(HiddenX());
    // At home he speaks without delay. From elsewhere he waits 0.7 seconds and slides for 0.7, so
    // his words begin after 1.4.
    const double seconds = x() == homeX_ ? 0 : ENTRANCE_SECONDS;
    // Reckoned from homeY_ each time, so that repeated calls do not lift him further: with a home
    // of 600 and a banner of 90 he stands at 510.
    Container::SetY(homeY_ - context().currentBannerHeight());
    Stage& stage = context().stage();
    if (const DisplayObject* const popup = stage.ChildByName(Dialog::DIMMING_LAYER_NAME))
        stage.AddBelow(Ref(*this), *popup);
    else
        stage.AddChild(Ref(*this));
    CentralAnimator().RemoveTweensOf(*this);   // he may be on his way out
    CentralAnimator().Animate(*this, seconds, EaseOutBack).X(homeX_).Delay(seconds).OnComplete([this] {
        SayMessage();
    });
}

void Character::SayMessage() {
    const TextureAtlas* const atlas = Atlas();
    GameUtils* const utils = GameUtils::instance();
    // An entrance may end while requested lines are on; they are not interrupted for the message.
    if (isSayingLines())
        return;
    // If he cannot speak, the message still has to end, or the machine would wait for praise that
    // is never finished.
    if (!currentMassage_ || !atlas || !utils || !fsm_->IsRunning())
        return FinishMessage();
    if (currentMassage_->Show(*atlas))
        PlayAnimation(currentMassage_->AnimationName());
    // Must come before speech_ is set and the new callback bound, because it resets the one and
    // releases the other.
    FallSilent();
    speech_ = Speech::MESSAGE;
    PlayAnimation(TALKING);
    utils->PlaySounds(currentMassage_->Sounds(), {}, voice_.Bind([this] { FinishMessage(); }),
                      CHARACTER_SOUND_CHANNEL_NAME);
}

/// However often a message was begun, and whoever brought it about: after praise comes the reward.
void Character::FinishMessage() {
    FallSilent();
    PlayAnimation();
    fsm_->FeedbackDone();
}

bool Character::PlaySound(const std::string& name, Callback onComplete) {
    return PlaySoundSequence({name}, {0}, std::move(onComplete));
}

void Character::PlayRandomSound(const std::vector<std::string>& names, Callback onComplete) {
    if (names.empty())
        return CallOnce(onComplete);
    PlaySound(EffectRandomElement(names), std::move(onComplete));
}

// True means that the lines have begun and onComplete is still to come. In the other cases it has
// been called before the return.
bool Character::PlaySoundSequence(const std::vector<std::string>& names, const std::vector<double>& delays,
                                  Callback onComplete) {
    GameUtils* const utils = GameUtils::instance();
    if (!Initialized() || !utils) {
        CallOnce(onComplete);
        return false;
    }
    ShowMessage();   // he comes even when he has something else to say
    if (names.empty() || isSayingLines() || !IsPlaySoundAllowed()) {
        CallOnce(onComplete);
        return false;
    }
    // Ends a message that is on. It goes through FallSilent, which empties lines_, so the new
    // lines can be stored only afterwards.
    FinishMessage();
    speech_ = Speech::BEFORE_LINES;
    lines_ = {names, delays, std::move(onComplete)};
    RemoveEventsListners();
    fsm_->Disable(false);

    std::vector<double> waits = delays;
    // Makes sure that there is a first wait to add to: no delays become {2}, and {0.5, 1} becomes
    // {2.5, 1}.
    waits.resize(std::max<std::size_t>(waits.size(), 1));
    waits.front() += WAIT_BEFORE_FIRST_LINE;
    // Bound to voice_ like the end of the lines, so FallSilent cancels both. Until it runs,
    // BEFORE_LINES tells Resume that nothing has been cut off yet.
    const Callback talk = voice_.Bind([this] {
        speech_ = Speech::LINES;
        PlayAnimation(TALKING);
    });
    CentralAnimator().DelayCall(talk, waits.front());
    utils->PlaySounds(names, waits, voice_.Bind([this] { FinishSequence(); }), CHARACTER_SOUND_CHANNEL_NAME);
    return true;
}

void Character::FinishSequence() {
    // Taken out first because FallSilent empties lines_. RestoreFsmState has to wait until after
    // that, since it keeps the clock off as long as lines are being said.
    Callback onComplete = std::move(lines_.onComplete);
    FallSilent();
    PlayAnimation();
    RestoreFsmState();
    CallOnce(onComplete);   // which may give him a task to offer, or more to say
    // The callback has begun new lines, which now decide when he leaves.
    if (isSayingLines())
        return;
    // With no message of the machine's to return to he goes out; otherwise he takes up his state
    // again.
    IsPlaySoundAllowed() ? Hide() : TakeUpState();
}

/// Nobody is called.
void Character::FallSilent() {
    // The callbacks go before the channel is stopped, so that an end reported by the stop reaches
    // nobody.
    voice_.Release();
    lines_ = {};
    if (std::exchange(speech_, Speech::SILENT) != Speech::SILENT)
        context().soundMngr().StopSoundChannel(CHARACTER_SOUND_CHANNEL_NAME);
}

bool Character::isSayingLines() const {
    return speech_ == Speech::BEFORE_LINES || speech_ == Speech::LINES;
}

/// One width to the right; on a wide screen that may not yet be out of sight. His pencils stick out a little.
double Character::HiddenX() const {
    constexpr double MARGIN = 1.02;
    // From a home of 1500 with a width of 300 he would go to 1800, still in view on a stage 2000
    // wide; the second value takes him to 2040.
    return std::max(homeX_ + width(), context().stage().width() * MARGIN);
}

/// There is only one of him: while he stands on a popup, he is not seen behind it.
void Character::MakeWayForHisPicture() {
    const auto showsHim = [](const Ref<DisplayObject>& object) {
        const auto* const popup = dynamic_cast<const Container*>(object.get());
        return object->name() == HIS_PICTURE || (popup && popup->ChildByName(HIS_PICTURE));
    };
    const Stage& stage = context().stage();
    // The dimming layer is the sign of an open popup. Without one he is visible, whatever else is
    // on the stage.
    SetVisible(!stage.ChildByName(Dialog::DIMMING_LAYER_NAME) || std::ranges::none_of(stage.children(), showsHim));
}

bool Character::IsPlaySoundAllowed() const {
    const State state = fsm_->CurrentState();
    // While the machine offers something he takes no other lines, unless its clock stands still.
    return state == State::INIT_STATE || state == State::UNINITIALIZED_STATE || !fsm_->IsRunning();
}

void Character::PlayAnimation(const std::string& name) {
    if (figure_)
        figure_->PlayAnimation(name);
}

void Character::Hide() {
    // He stays on the stage, only out of sight, so the next ShowMessage brings him in from there.
    CentralAnimator().Animate(*this, SLIDE_SECONDS, EaseInBack).X(HiddenX());
}

}   // namespace Brastel
