#pragma once

#include "Brastel/Animation/Splash/FolderSplash.h"
#include "Brastel/Animation/VantraTween.h"

namespace Brastel {

/// Four coloured squares meet, whirl, and turn into the developer's tree.
class Quandrel : public FolderSplash {
public:
    Quandrel(Stage& stage, Callback onReady);
    void Dispose() override;

private:
    void PlacePictures() override;
    void Animate() override;

    void WhirlSquares();
    void TurnSquaresIntoTree();
    void ShowPresents(double treeBottom);

    Ref<Container> squares_ = Create<Container>();
    VantraTween flip_;
};

}   // namespace Brastel
