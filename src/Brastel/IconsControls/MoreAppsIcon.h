#pragma once

#include "Brastel/IconsControls/ResizedIconControl.h"

namespace Brastel {

/// Opens the popup with the maker's other apps. Where the parental gate guards that, it has to be held.
///
/// Its file may differ by platform: `ios_file` and `android_file`. It breathes only with disable_animation="false".
class MoreAppsIcon : public ResizedIconControl {
public:
    MoreAppsIcon(const XmlElement& xml, Scene& scene);
    static bool isGuarded(const Scene& scene);

private:
    void ShowApps() const;
};

}   // namespace Brastel
