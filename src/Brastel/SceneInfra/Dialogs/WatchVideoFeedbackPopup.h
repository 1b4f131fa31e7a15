#pragma once

#include "Brastel/SceneInfra/Dialogs/Dialog.h"

#include <cstdint>
#include <string>
#include <vector>

namespace Brastel {

/// Offers some coins for a video. What lies behind it and how many coins there are is drawn anew each time.
///
///     <watch_video_feedback_popup spritesheet_path="spritesheets/watch_video" bg_image_prefix="place_" … >
///         <reward_info reward_image_prefix="reward_" reward_options="10,20,30"/>
///         <object name="bg_image" … />
///         <object name="radiant_circle" … />      may be missing; it turns
///         <object name="reward_image" … />
///         <object name="watch_video_btn" … />
///         <object name="exit" … />
///     </watch_video_feedback_popup>
class WatchVideoFeedbackPopup {
public:
    explicit WatchVideoFeedbackPopup(const XmlElement& xml);

    /// Ignored while it shows, `onDone` too. Otherwise `onDone` comes when it closes, unless its scene takes it along.
    void Show(const std::string& rewardedEventName, Callback onDone, bool playFeedbackSound = true);
    bool isOpen() const { return dialog_.IsActive(); }

private:
    void Fill();
    void Appear();
    void Tapped(const std::string& name);

    Dialog dialog_;
    std::string backgroundPrefix_;
    std::string rewardPrefix_;
    std::vector<std::string> rewardOptions_;
    std::uint32_t reward_ = 0;   // of this show
    std::string eventName_;
    bool playsSound_ = false;
    CallbackScope show_;
};

}   // namespace Brastel
