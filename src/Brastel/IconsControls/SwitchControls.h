#pragma once

#include "Brastel/IconsControls/OnOffButtonControl.h"

namespace Brastel {

/// Switches for what the family can set. They show the setting as it is whenever they come to the screen.

class MusicControl : public OnOffButtonControl {
public:
    MusicControl(const XmlElement& xml, Scene& scene);

protected:
    bool IsOnIconVisible() const override;
};

class SoundControl : public OnOffButtonControl {
public:
    SoundControl(const XmlElement& xml, Scene& scene);

protected:
    bool IsOnIconVisible() const override;
};

/// Day or night in the scenes that have both.
class LightModeControl : public OnOffButtonControl {
public:
    LightModeControl(const XmlElement& xml, Scene& scene);

protected:
    bool IsOnIconVisible() const override;
};

}   // namespace Brastel
