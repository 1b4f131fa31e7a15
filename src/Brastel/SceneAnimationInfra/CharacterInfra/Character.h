#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/CharachterFsmController.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/Xml.h"
#include "Platform/Display/Container.h"

#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

class Bubble;
class ItemsCostManager;
class MessageBase;

/// The guide: one figure with a speech bubble, who walks along from scene to scene.
///
///     <character spritesheet_path="spritesheets/guide" x="500" y="900" width="250" height="310">
///         <animation path="figures/guide" x="0" y="60" width="200" height="250"/>
///         <bubble texture_name="bubble" pivot_x="150" pivot_y="180" x="0" y="0" width="180" height="140"/>
///         <bubble_content type="task"><message id="free_drawing" … /></bubble_content>
///     </character>
///
/// He speaks when he is asked to: he slides in from the right, says his lines and slides out again.
///
///     Character& guide = Character::instance();
///     guide.SetY(0.72 * stage.height());
///     guide.PlaySound("creativity_shine");
///
/// In a scene with <character_settings fsm_enable="true"/> he also acts by himself: every minute he offers a task, he
/// praises the child who comes back from it, and now and then he has a reward to collect. CharachterFsmController knows
/// when. Until he has been described, there is nobody to show and nothing that any call here does.
class Character : public Container {
public:
    static Character& instance();
    static void Dismiss();   // at the end of the app
    Character();
    ~Character() override;

    /// His pictures come from his own `spritesheet_path`, or from the atlas of a scene; naming both throws.
    void Init(const XmlElement& xml, std::shared_ptr<AtlasSource> sceneAtlas = nullptr);
    void SetAtlasLoader(std::shared_ptr<AtlasSource> sceneAtlas) { sceneAtlas_ = std::move(sceneAtlas); }
    bool Initialized() const { return fsm_ != nullptr; }
    void Load(Callback onComplete);   // a new figure, in its first place and size

    // ---- speaking ----
    /// Global sounds, one after the other, each after its delay in seconds. False when he has something else to say
    /// just now; `onComplete` comes in any case, unless he leaves the screen first.
    bool PlaySoundSequence(const std::vector<std::string>& names, const std::vector<double>& delays,
                           Callback onComplete = nullptr);
    bool PlaySound(const std::string& name, Callback onComplete = nullptr);
    void PlayRandomSound(const std::vector<std::string>& names, Callback onComplete = nullptr);
    void PlayAnimation(const std::string& name = "");
    void Hide();                          // slides out as soon as he has spoken, and stays in the display list
    void SetY(double y) { homeY_ = y; }   // where he stands from his next appearance on, in stage pixels
    /// For this appearance he keeps between two heights of the stage, and makes himself smaller if he must.
    void KeepBetween(double top, double bottom);

    // ---- acting by himself ----
    /// Whether he does, and whether his bubble shows.
    void SetViewMode(bool isFsmEnabled, bool isBubbleVisible);
    void AddEventsListners();
    void RemoveEventsListners();   // touches go through him to what is behind
    void Suspend();
    void Resume();
    void InitiateNewTask();
    void TaskDone(const std::string& id);   // the child has finished what a message of that id asked for
    /// Tasks whose `cost_id` is not free are not offered. Null: all are.
    void SetCostManager(const ItemsCostManager* manager);

    std::string ClassName() const override { return "Character"; }

private:
    using State = CharachterFsmController::State;
    using Messages = std::vector<std::unique_ptr<MessageBase>>;

    void ReadMessages(const XmlElement& xml);
    TextureAtlas* Atlas() const;
    void BuildFigure();
    void ResizeFigure(double share);

    bool EnterState(State state);
    void LeaveState(State state);
    void RestoreFsmState();
    void JoinStage();
    void TakeUpState();
    void LeaveStage();

    MessageBase* RandomizeMessage(const std::string& type);
    MessageBase* RandomizeTask();
    void ForgetMessage();
    void IconClicked();

    void ShowMessage();
    void SayMessage();
    void FinishMessage();
    void FinishSequence();
    void FallSilent();
    bool isSayingLines() const;
    bool IsPlaySoundAllowed() const;
    void SlideTo(double x, double (*easing)(double));
    double HiddenX() const;
    void MakeWayForHisPicture();

    std::unique_ptr<AtlasLoader> ownAtlas_;
    std::shared_ptr<AtlasSource> sceneAtlas_;   // counts before his own
    AssetDimensions place_;
    AssetDimensions figurePlace_;
    std::unique_ptr<SkeldaLoader> figureLoader_;
    Ref<SkeldaSprite> figure_;
    double figureShare_ = 1;   // of its usual size
    Ref<Bubble> bubble_;
    double homeX_ = 0;
    double homeY_ = 0;

    std::map<std::string, Messages> messages_;   // by type: "task", "feedback", "reward"
    MessageBase* currentMassage_ = nullptr;
    std::vector<int> openedTasks_;
    int currentTask_ = -1;
    int tasksCount_ = 0;   // offered so far

    /// He has one voice: the lines that he was asked to say, or those of his own message.
    enum class Speech { SILENT, BEFORE_LINES, LINES, MESSAGE };
    struct Lines {
        std::vector<std::string> names;
        std::vector<double> delays;
        Callback onComplete;
    };
    Speech speech_ = Speech::SILENT;
    Lines lines_;   // to say them again after a time in the background

    std::unique_ptr<CharachterFsmController> fsm_;
    bool fsmState_ = false;   // the mode that the scene has chosen
    ButtonClickTracker tap_{[this] { IconClicked(); }};
    Listener<> joinsStage_{[this](Event&) { JoinStage(); }};
    Listener<> leavesStage_{[this](Event&) { LeaveStage(); }};
    Listener<FrameEvent> frames_{[this](FrameEvent&) { MakeWayForHisPicture(); }};
    CallbackScope voice_;   // what the present speech waits for
    CallbackScope callbacks_;

    static Ref<Character> instance_;
};

}   // namespace Brastel
