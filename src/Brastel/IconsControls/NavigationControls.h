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

/// The menu of small games. Throws at the tap when the app has none.
class ActivitySelectionIcon : public SimpleButtonControl {
public:
    ActivitySelectionIcon(const XmlElement& xml, Scene& scene);
};

}   // namespace Brastel
