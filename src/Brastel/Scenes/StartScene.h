#pragma once

#include "Brastel/IconsControls/PlayControl.h"
#include "Brastel/SceneInfra/Dialogs/DailyBonusDialog.h"
#include "Brastel/SceneInterface/AdScene.h"

#include <list>
#include <optional>

namespace Brastel {

/// Home: where every run begins. One big button leads on.
///
///     <start_setting_scene>
///         <backgrounds> … </backgrounds>
///         <skelda_animations><skelda_animation id="guide" path="figures/guide" x="440" … height="312"
///                            animation="waving" tap_animation="cheering"/></skelda_animations>
///         <play_control … />
///         <daily_reward> … </daily_reward>                once a day, a present; needs a <coins_counter>
///         <icons_control> … </icons_control>
///     </start_setting_scene>
///
/// Elsewhere than in family mode, and from the third start of the app on, the first visit of a run takes no taps until
/// the popup with other apps is ready.
class StartScene : public AdScene {
public:
    StartScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
               std::uint32_t attributes = 0);

    void Load(Callback onDone) override;
    void AddSceneObjects() override;
    void AddIconControls() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override;
    void RemoveSceneObjects() override;
    void RemoveIconControls() override;

    /// Today's present has been taken, or there is none.
    virtual void OnDailyHandleComplete();

protected:
    std::string CurrentSceneName() const override { return "StartScene"; }
    void AddSceneObjectsNoMoreApps();
    void EnableEventsListnersIfNeeded();
    void ShowMoreApps();
    virtual void AddFigures();
    bool areEventsListnersAdded() const { return areEventsListnersAdded_; }

private:
    void CheckMoreAppsStatus();

    std::optional<PlayControl> playControl_;
    std::optional<DailyBonusDialog> dailyBonusDialog_;
    std::list<ButtonClickTracker> figureTaps_;
    bool isMoreAppsShowEnabled_;              // this visit waits for the popup with other apps
    bool areEventsListnersEnabled_ = false;   // taps may be taken …
    bool areEventsListnersAdded_ = false;     // … and they are
    CallbackScope moreAppsPoll_;
};

}   // namespace Brastel
