#pragma once

#include "Brastel/GiftNewInfra/SurpriseGift.h"
#include "Brastel/IconsControls/SimpleButtonControl.h"

#include <memory>

namespace Brastel {

/// Opens the board of surprise gifts. Its pictures lie in the same atlas as that of the control.
class SurpriseGiftControl : public SimpleButtonControl {
public:
    SurpriseGiftControl(const XmlElement& xml, Scene& scene);

    void RemoveSceneObject() override;

private:
    std::unique_ptr<SurpriseGift> board_;   // a new one at every tap
};

}   // namespace Brastel
