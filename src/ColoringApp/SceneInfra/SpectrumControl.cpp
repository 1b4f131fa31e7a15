/*
 * Lets a colour be chosen with a ring on a rainbow or with an eye-dropper on the stage. Initialize
 * opens the dialog, and Build, called when that has loaded, fetches its objects and starts the
 * drag; until then the ring and the circle are null. Both ways of choosing end in the tint of
 * selectedColorCircle_, and SelectedColor reads it from there. Remove takes everything down and
 * clears the references, so that Initialize can begin anew.
 */
#include "ColoringApp/SceneInfra/SpectrumControl.h"

#include "Brastel/SceneInterface/Scene.h"
#include "Platform/Display/RenderTexture.h"

#include <algorithm>

namespace ColoringApp {
namespace {

constexpr const char* SPECTRUM_ATLAS_ID = "main";
constexpr double VEIL = 0.7;
// Takes away the topmost byte: 0xFF3366CC becomes 0x3366CC.
constexpr Color RGB_MASK = 0xFFFFFF;
enum EyeDropperFrame { IDLE, ARMED };

/// From back to front. The areas are for fingers that miss the small buttons.
XmlElement Positioner() {
    // Build looks the objects up by these names. The place of choose_spectrum_color decides the
    // first colour, because Build reads the rainbow there.
    return XmlElement::Parse(R"(
        <spectrum_positioner tuning_mode="false" x="0" y="0" width="768" height="150">
            <object name="eyedropper_area" x="0" y="-8" width="95" height="158"/>
            <object name="rt_area" x="664" y="-8" width="104" height="158"/>
            <object name="eyedropper_btn" x="6.4" y="75.225" width="75" height="75"/>
            <object name="colors_spectrum_frame" x="97.475" y="-0.975" width="565" height="144"/>
            <object name="colors_spectrum" image="backgrounds/colors_spectrum.png"
                    x="99.725" y="4.925" width="559" height="138"/>
            <object name="choosen_color_btn" x="7.625" y="-4.425" width="75" height="75"/>
            <object name="spectrum_btn_choosen_color" x="8" y="-4.8" width="75" height="75"/>
            <object name="choose_spectrum_color" x="257.908" y="21.883" width="47" height="47"/>
            <object name="rt_btn" x="690" y="29" width="54" height="79"/>
        </spectrum_positioner>)");
}

Ref<DisplayObject> TouchArea() {
    const auto area = Create<Quad>(1, 1);
    area->SetAlpha(0);
    return area;
}

}   // namespace

SpectrumControl::SpectrumControl(Scene& scene, const AssetDimensions& canvas)
    : scene_(scene),
      dialog_(Positioner(), {.isModal = false}),
      fullScreenMaskQuad_(Create<Quad>(scene.stage().width(), scene.stage().height(), BLACK)),
      drawAreaMaskQuad_(Create<Quad>(canvas.width, canvas.height, BLACK)),
      canvasOrigin_{canvas.x, canvas.y},
      spectrumDrag_([this](DisplayObject&, DragDropTracker&, const Touch* touch) { SpectrumSelectorMoved(touch); },
                    [this](DisplayObject&, DragDropTracker&, const Touch* touch) { SpectrumSelectorMoved(touch); },
                    [this](DisplayObject&, DragDropTracker&, const Touch* touch) { SpectrumSelectorMoved(touch); }),
      eyeDropperMaskTap_([this] { EyeDropperMaskClicked(); }) {
    spectrumDrag_.disableLocationUpdate = true;   // the ring follows the finger, the rainbow stays

    const auto window = Create<Quad>(canvas.width, canvas.height);
    window->SetPosition(canvasOrigin_);
    // The mask is inverted: the veil is drawn outside the window and leaves the canvas clear.
    fullScreenMaskQuad_->SetMask(window, true);
    fullScreenMaskQuad_->SetAlpha(VEIL);
    // It must stay transparent: EyeDropperMaskClicked draws the stage while this quad still lies
    // on the canvas, and any black would get into the colour.
    drawAreaMaskQuad_->SetAlpha(0);
}

void SpectrumControl::Initialize(Callback onExit) {
    // Made before Init, which takes it as the picture of the button.
    eyeDropperButton_ = Create<Clip>(scene_.AtlasTextures(SPECTRUM_ATLAS_ID, "eyedropper_btn_"));
    dialog_.SetAtlas(scene_.Atlas(SPECTRUM_ATLAS_ID));
    const ClickHandler exit = std::move(onExit);
    const ClickHandler pick = [this] { EyeDropperButtonClicked(); };
    dialog_.Init({{"eyedropper_btn", pick}, {"eyedropper_area", pick}, {"rt_btn", exit}, {"rt_area", exit}},
                 {{"eyedropper_btn", eyeDropperButton_}, {"eyedropper_area", TouchArea()}, {"rt_area", TouchArea()}});
    dialog_.ShowDialog({.onLoaded = [this] { Build(); }, .parent = sprite_.get(), .isAllTouchable = true});
}

void SpectrumControl::Build() {
    const AssetsPositionerInfo& places = dialog_.DialogPositioner();
    selectedColorCircleBack_ = places.GetObjectAtPosition("choosen_color_btn");
    selectedColorCircle_ = As<Image>(places.GetObjectAtPosition("spectrum_btn_choosen_color"));
    spectrumSelector_ = places.GetObjectAtPosition("choose_spectrum_color");
    colorsSpectrumImage_ = As<Image>(places.GetObjectAtPosition("colors_spectrum"));
    const std::uint32_t file = places.GetAssetPosition("colors_spectrum")->assetNumber();
    spectrumBitmap_ = scene_.gameInfo().assets().Asset(file).bitmap();
    // Without one of them the drag never starts, so SpectrumSelectorMoved does not meet a null
    // ring. A missing bitmap is allowed: the ring then moves without choosing a colour.
    if (!colorsSpectrumImage_ || !spectrumSelector_ || !selectedColorCircle_ || !selectedColorCircleBack_)
        return;   // reported when it was loaded; the back button still works

    // With the pivot in the middle, the ring's position is its centre, and the colour is read from
    // the pixel beneath that.
    const Rectangle ring = spectrumSelector_->OwnBounds();
    spectrumSelector_->SetPivotX(ring.width / 2);
    spectrumSelector_->SetPivotY(ring.height / 2);
    // These lie above the rainbow and the area of the eye-dropper, and would take the touches
    // meant for them.
    for (const Ref<DisplayObject>& shown :
         {spectrumSelector_, selectedColorCircleBack_, Ref<DisplayObject>(selectedColorCircle_)})
        shown->SetTouchable(false);
    // In the coordinates of sprite_, as are the ring's position and the touches it is compared
    // with.
    colorsSpectrumBounds_ = colorsSpectrumImage_->Bounds(sprite_.get());
    spectrumDrag_.StartTracking(colorsSpectrumImage_);
    SpectrumSelectorMoved(nullptr);
}

void SpectrumControl::Remove() {
    // Comes first, while the button is still there to be set back to IDLE.
    DisarmEyeDropper();
    spectrumDrag_.StopTracking();
    dialog_.CloseDialog();
    dialog_.Init();   // or it would keep the eye-dropper, and with it the whole atlas
    sprite_->RemoveChildren();
    sprite_->RemoveFromParent();
    colorsSpectrumImage_ = nullptr;
    spectrumBitmap_ = nullptr;
    spectrumSelector_ = nullptr;
    // From here on SelectedColor gives white again.
    selectedColorCircle_ = nullptr;
    selectedColorCircleBack_ = nullptr;
    eyeDropperButton_ = nullptr;
}

// ---- the rainbow ----

void SpectrumControl::SpectrumSelectorMoved(const Touch* touch) {
    const Rectangle& area = colorsSpectrumBounds_;
    // No touch means that the ring stays where it is and only its colour is read.
    const Point place = touch ? touch->PositionIn(*sprite_) : spectrumSelector_->position();
    // One less than the far edge keeps the reading below inside the bitmap: at scale 1 a rainbow
    // 559 wide ends with column 558.
    spectrumSelector_->SetPosition(
        {std::clamp(place.x, area.x, area.right() - 1), std::clamp(place.y, area.y, area.bottom() - 1)});
    if (!spectrumBitmap_)
        return;
    // From places on the screen to pixels of the bitmap: at a scale of 0.5, a ring 100 from the
    // left edge reads column 200.
    const Point within = spectrumSelector_->position() - Point{area.x, area.y};
    const Color color = spectrumBitmap_->Pixel(int(within.x / colorsSpectrumImage_->scaleX()),
                                               int(within.y / colorsSpectrumImage_->scaleY()));
    // On a transparent pixel the ring moves, but the circle keeps the colour it had.
    if (AlphaOf(color) > 0)   // its corners are round
        selectedColorCircle_->SetColor(color & RGB_MASK);
}

Color SpectrumControl::SelectedColor() const {
    return selectedColorCircle_ ? selectedColorCircle_->color() & RGB_MASK : WHITE;
}

// ---- the eye-dropper ----

void SpectrumControl::EyeDropperButtonClicked() {
    // A second tap on the button gives up. Arming needs the circle, because the tap on the canvas
    // writes its colour there.
    if (eyeDropperButton_->currentFrame() == ARMED)
        DisarmEyeDropper();
    else if (selectedColorCircle_)
        ArmEyeDropper();
}

/// All but the canvas grows dark, whatever the place of this control on the screen.
void SpectrumControl::ArmEyeDropper() {
    // The container that holds this control rises above its siblings, or they would stay bright
    // above the veil.
    if (Container* const shelf = sprite_->parent(); shelf && shelf->parent())
        shelf->parent()->BringToFront(*shelf);
    // With the control at (0, 900) and unscaled, this is (0, -900): the veil begins at the corner
    // of the stage.
    const Point stageOrigin = sprite_->StageToLocal({0, 0});
    fullScreenMaskQuad_->SetPosition(stageOrigin);
    drawAreaMaskQuad_->SetPosition(stageOrigin + canvasOrigin_);
    sprite_->AddChild(fullScreenMaskQuad_);
    sprite_->AddChild(drawAreaMaskQuad_);
    sprite_->AddChild(eyeDropperButton_);   // what is still of use stays bright
    sprite_->AddChild(selectedColorCircleBack_);
    sprite_->AddChild(selectedColorCircle_);
    eyeDropperMaskTap_.StartTracking(drawAreaMaskQuad_);
    eyeDropperButton_->SetCurrentFrame(ARMED);
}

void SpectrumControl::DisarmEyeDropper() {
    eyeDropperMaskTap_.StopTracking();
    fullScreenMaskQuad_->RemoveFromParent();
    drawAreaMaskQuad_->RemoveFromParent();
    // Remove comes here too, perhaps before Initialize has made a button.
    if (eyeDropperButton_)
        eyeDropperButton_->SetCurrentFrame(IDLE);
}

/// Takes what is seen there, stickers included.
void SpectrumControl::EyeDropperMaskClicked() {
    const Point tapped{eyeDropperMaskTap_.clickX(), eyeDropperMaskTap_.clickY()};
    // A bitmap of one pixel is enough: only the place under the finger is drawn.
    const Ref<Bitmap> seen = DrawToBitmap(scene_.stage(), 1, 1, tapped);
    selectedColorCircle_->SetColor(seen->Pixel(0, 0) & RGB_MASK);
    DisarmEyeDropper();
}

}   // namespace ColoringApp
