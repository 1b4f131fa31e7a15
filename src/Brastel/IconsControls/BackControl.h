#pragma once

#include "Brastel/IconsControls/SimpleButtonControl.h"

namespace Brastel {

/// Leads back to the scene before. With showExitDialog="true" it asks first.
class BackControl : public SimpleButtonControl {
public:
    BackControl(const XmlElement& xml, Scene& scene);

private:
    void GoBack() const;
};

}   // namespace Brastel
