#pragma once

#include "Brastel/IconsControls/ResizedIconControl.h"

#include <cstdint>
#include <optional>

namespace Brastel {

/// The one big button that leads on to the next scene; it breathes all the time.
///
///     <play_control spritesheet_id="home" name="play" x="184" … ><click_sound file="sounds/play.mp3"
///     volume="1"/></play_control>
class PlayControl : public ResizedIconControl {
public:
    PlayControl(const XmlElement& xml, Scene& scene);

    void ButtonClicked(DisplayObject* tapped = nullptr) override;

private:
    std::optional<std::uint32_t> clickSound_;
};

}   // namespace Brastel
