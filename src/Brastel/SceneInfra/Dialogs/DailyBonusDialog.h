#pragma once

#include "Brastel/SceneInfra/Dialogs/DailyBonusDays.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"

#include <string>

namespace Brastel {

class CoinsCounter;
class Scene;

/// A present for every day the child comes, seven different ones in turn. Any cell gives today's.
///
///     <daily_reward spritesheet_path="spritesheets/daily_bonus" mode="relative" … >
///         <object name="board" … />
///         <object name="day_0" bg_texture="cell" selected_bg_texture="cell_today" title_texture="number_1"
///                 image_texture="bag" reward_texture="coins_5" reward_count="5" reward_spins="0" … />
///         … up to "day_6"
///     </daily_reward>
///
/// The pictures of a cell lie on each other from its top left corner. Its atlas also holds "spin", which flies.
class DailyBonusDialog {
public:
    DailyBonusDialog(const XmlElement& xml, Scene& scene, Callback postRewardHandler = nullptr);   // after spins

    void Load(Callback onComplete);   // ahead of the scene; nothing when there is no present today

    /// False: there is nothing to take today, and `onHandleComplete` was called at once. Else it comes when the popup
    /// closes, and `onComplete` right after it. Without a counter the coins fly to the scene's own.
    bool ShowDialog(CoinsCounter* coinsCounter = nullptr, DisplayObject* spinnerControl = nullptr,
                    Callback onComplete = nullptr, Callback onHandleComplete = nullptr);

private:
    void Fill();
    Ref<DisplayObject> MakeCell(const XmlElement& cell, bool isToday) const;
    void Appear();
    void TakePresent();
    void Leave();
    std::string TodaysCell() const;
    CoinsCounter* FindCounter() const;

    Scene& scene_;
    Callback postRewardHandler_;
    DailyBonusDays days_;
    Weak<CoinsCounter> coinsCounter_;
    Weak<DisplayObject> spinnerControl_;
    Dialog dialog_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
