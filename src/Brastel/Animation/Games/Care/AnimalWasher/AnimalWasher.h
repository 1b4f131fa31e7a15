#pragma once

#include "Brastel/Animation/Games/Care/AnimalWasher/PetFiles.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// A lamb to look after: it is fed, bathed, dressed and photographed, and grows hungry and muddy again with the hours.
class AnimalWasher : public MiniGame {
public:
    explicit AnimalWasher(const XmlElement& xml);

private:
    std::unique_ptr<Visit> NewVisit() override;

    PetCare::PetFiles files_;
};

}   // namespace Brastel
