#pragma once

#include "Brastel/Animation/ActivityPlayer.h"
#include "Brastel/Animation/AnimationActivities.h"
#include "Brastel/SceneInterface/AdScene.h"
#include "Brastel/Scenes/Doors.h"

#include <memory>

namespace Brastel {

/// Gives one of its games the whole screen, and goes back when that is over.
///
///     globals.Set(GlobalVariables::SELECTED_ACTIVITY_ID, std::string("frog"));   // without one: the next in turn
///     game.LoadScene(host, true);
///
/// A game that it does not have, or that cannot be played, costs a report and leads back at once. `task` in its element
/// is what the guide calls all of its games: he has asked for any of them.
class ActivityScene : public AdScene, public GamesVenue {
public:
    /// Its games are the given ones, or else those of its <animation_activities>; throws with both and with neither.
    ActivityScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                  std::shared_ptr<AnimationActivities> activities = nullptr, std::uint32_t attributes = 0);

    const AnimationActivities& activities() const { return *activities_; }
    AnimationInterface* CurrentActivity() const { return player_.activity(); }   // null outside a visit
    std::string name() const override;                                           // its game's, during a visit
    bool Offers(const std::string& activityId) const override;

    void Load(Callback onDone) override;
    void AddSceneObjects() override;
    void AddEventsListners() override;
    void RemoveSceneObjects() override;
    void Unload(bool partial) override;
    void Suspend() override;
    void Resume() override;

protected:
    std::string CurrentSceneName() const override;
    void ReportSceneCompletionStatus() override;

private:
    enum class State { AWAY, LOADING, PLAYING, LEAVING };
    std::string selectedId() const;
    AnimationInterface* PickActivity();
    void StartActivity(AnimationInterface& activity);
    void FeedbackIsDone();

    std::shared_ptr<AnimationActivities> activities_;
    ActivityPlayer player_;
    State state_ = State::AWAY;
};

}   // namespace Brastel
