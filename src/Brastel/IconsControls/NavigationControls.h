#pragma once

#include "Brastel/IconsControls/SimpleButtonControl.h"

namespace Brastel {

/// Buttons that lead to another scene.

class HomeControl : public SimpleButtonControl {
public:
    HomeControl(const XmlElement& xml, Scene& scene);
};

/// The same game once more.
class ReplayControl : public SimpleButtonControl {
public:
    ReplayControl(const XmlElement& xml, Scene& scene);
};

/// Another game of the same kind.
class NextGameControl : public SimpleButtonControl {
public:
    NextGameControl(const XmlElement& xml, Scene& scene);
};

/// The menu of small games. Hidden while it has no card; throws at the tap when the app has no menu at all.
class ActivitySelectionIcon : public SimpleButtonControl {
public:
    ActivitySelectionIcon(const XmlElement& xml, Scene& scene);
    bool isVisible() const override;
};

}   // namespace Brastel
