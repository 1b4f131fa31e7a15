#pragma once

#include "Brastel/Animation/Splash/FolderSplash.h"

#include <vector>

namespace Brastel {

/// The developer's name bounces in letter by letter below a pair of eyes, which wink when it is complete.
class VarnokSplash : public FolderSplash {
public:
    VarnokSplash(Stage& stage, Callback onReady);

private:
    void PlacePictures() override;
    void Animate() override;
    bool startsItself() const override { return true; }

    void BounceFirstLetterIn();
    void SlideNextLetterIn();
    void ShowLastPictures();
    void Wink();
    Ref<Image> AddLetter(int number, double scale);

    Ref<Image> openEyes_;
    Ref<Image> closedEyes_;
    std::vector<Ref<Image>> letters_;
};

}   // namespace Brastel
