#pragma once

#include "Brastel/Animation/Splash/ISplashScreen.h"
#include "Brastel/Assets/AssetsLoader.h"
#include "Brastel/Assets/BitmapImageAsset.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/Stage.h"

#include <vector>

namespace Brastel {

/// The app's picture, the word "loading", and a row of dots through which one of another colour wanders. It is done
/// when the wanderer has gone round once, and goes on until it is disposed.
///
/// Its pictures are built into the app. A file "category.png" in assets/global/tumbi_splash replaces the large one.
class TumbiSplash1 : public ISplashScreen {
public:
    static constexpr int NUM_OF_DOTS = 4;

    TumbiSplash1(Stage& stage, Callback onReady);

    void StartAnimation() override;
    bool IsAnimationDone() const override { return isDone_; }
    void Dispose() override;

private:
    void LoadPictures();
    void ShowSecondPage();
    void AddDots(double top);
    void MoveOrangeDot();

    Stage& stage_;
    double scaleX_;
    double scaleY_;
    double scale_;
    Ref<Texture> blueDot_;
    Ref<Texture> orangeDot_;
    Ref<BitmapImageAsset> category_;
    Ref<BitmapImageAsset> caption_;
    Callback showWhenReady_;   // the pictures are there, and it is time: the second call shows them
    std::vector<Ref<Image>> dots_;
    std::size_t orangeDotIndex_ = 0;
    bool isDone_ = false;
    CallbackScope callbacks_;
};

}   // namespace Brastel
