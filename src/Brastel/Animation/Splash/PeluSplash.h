#pragma once

#include "Brastel/Animation/Splash/FolderSplash.h"
#include "Brastel/Animation/VantraTween.h"
#include "Platform/Display/Clip.h"

namespace Brastel {

/// A small film, behind which a sun rises that turns into the developer's sign; below it appears the name.
class PeluSplash : public FolderSplash {
public:
    PeluSplash(Stage& stage, Callback onReady);

private:
    void PlacePictures() override;
    void Animate() override;

    void RaiseSun();
    void TurnSunIntoSign(const Ref<Image>& sun);
    void ShowName();

    Ref<Clip> film_;
    Listener<> filmEnds_{[this](Event&) {
        filmEnds_.StopListening();
        RaiseSun();
        ShowName();
    }};
    VantraTween flip_;
};

}   // namespace Brastel
