#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/Xml.h"

#include <string>

namespace Brastel {

/// Offers a video for some coins at the end of a game.
class WatchVideoFeedbackPopup {
public:
    explicit WatchVideoFeedbackPopup(const XmlElement& xml) : xml_(xml) {}

    /// Without pictures there is nothing to show: whoever waits for its end is told at once.
    void Show(const std::string& /*rewardedEventName*/, Callback onDone, bool /*playFeedbackSound*/ = true) {
        CallOnce(onDone);
    }

private:
    XmlElement xml_;
};

}   // namespace Brastel
