#pragma once

#include "Brastel/Animation/Games/Beauty/StyleDressing/DressingStudio.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Dressing up for a party: the child chooses one of three figures, dresses it (DressingPage) and has its photo taken
/// (PhotoShoot). The photos stay in a gallery, which both pages open.
class StyleDressingActivity : public MiniGame {
public:
    explicit StyleDressingActivity(const XmlElement& xml);

    void Load(Callback onLoadComplete) override;   // with the foyer
    bool isPlayable() const override;

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    DressingStudio studio_;
};

}   // namespace Brastel
