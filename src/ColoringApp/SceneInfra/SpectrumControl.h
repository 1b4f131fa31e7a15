#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"
#include "Platform/Display/Clip.h"
#include "Platform/Display/Quad.h"

namespace Brastel {
class Scene;
}

namespace ColoringApp {

/// Any colour there is: from a rainbow, by dragging a ring over it, or from the painting itself with an eye-dropper.
///
///     SpectrumControl spectrum_{*this, drawingArea};
///     palette_->AddChild(spectrum_.Control());
///     spectrum_.Initialize([this] { ExitSpectrum(); });      // the back button
///     const Color color = spectrum_.SelectedColor();         // whenever it is needed
///     spectrum_.Remove();
///
/// Every Initialize begins with the colour where the ring stands at first.
class SpectrumControl {
public:
    /// `canvas`: where the painting lies on the stage at rest, for the eye-dropper.
    SpectrumControl(Scene& scene, const AssetDimensions& canvas);

    void Initialize(Callback onExit);
    void Remove();
    const Ref<Container>& Control() const { return sprite_; }
    Color SelectedColor() const;   // 0xRRGGBB; white until the rainbow has loaded

private:
    void Build();
    void SpectrumSelectorMoved(const Touch* touch);
    void EyeDropperButtonClicked();
    void ArmEyeDropper();
    void DisarmEyeDropper();
    void EyeDropperMaskClicked();

    Scene& scene_;
    Ref<Container> sprite_ = Create<Container>();
    Dialog dialog_;
    Rectangle colorsSpectrumBounds_;
    Ref<Bitmap> spectrumBitmap_;
    Ref<Image> colorsSpectrumImage_;
    Ref<DisplayObject> spectrumSelector_;   // the ring
    Ref<Image> selectedColorCircle_;        // its tint is the chosen colour
    Ref<DisplayObject> selectedColorCircleBack_;
    Ref<Clip> eyeDropperButton_;
    Ref<Quad> fullScreenMaskQuad_;   // darkens all but the canvas
    Ref<Quad> drawAreaMaskQuad_;     // takes the tap on it
    Point canvasOrigin_;
    DragDropTracker spectrumDrag_;
    ButtonClickTracker eyeDropperMaskTap_;
};

}   // namespace ColoringApp
