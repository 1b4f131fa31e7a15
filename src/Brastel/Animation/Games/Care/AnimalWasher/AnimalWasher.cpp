/*
 * Reads the game's files once, when it is built, and passes them to a new GamePlay for each visit.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/AnimalWasher.h"

#include "Brastel/Animation/Games/Care/AnimalWasher/GamePlay.h"

namespace Brastel {

// The base comes first, as files_ is built from its assets().
AnimalWasher::AnimalWasher(const XmlElement& xml)
    : MiniGame("animal_washer",
               ANIMATION_LOWER_BACKGROUND_MUSIC | ANIMATION_HAS_OWN_BACKGROUND | BannerIfAvailable(xml)),
      files_(xml, assets()) {
    EnableLoadingPage = true;
}

std::unique_ptr<Visit> AnimalWasher::NewVisit() {
    return std::make_unique<PetCare::GamePlay>(*this, files_);
}

}   // namespace Brastel
