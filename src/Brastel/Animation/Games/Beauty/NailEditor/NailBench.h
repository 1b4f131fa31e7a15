#pragma once

#include "Brastel/Animation/Games/Beauty/NailEditor/Finger.h"
#include "Brastel/Animation/MiniGame/Visit.h"
#include "Brastel/Controls/HintHand.h"
#include "Brastel/Controls/HintManager.h"
#include "Brastel/Controls/ItemsCostManager.h"

namespace Brastel {

/// A bottle of polish: a plain colour, which erases when it is transparent, or a picture to stamp with.
struct NailColor {
    std::string name;   // of its bottle, and of its price
    Color code = 0;
    std::string pattern;   // empty: plain
};

/// How wide the price of an item is in each strip, as a share of the item.
struct NailEditorScrollersData {
    double nailShapeCostWidth = ItemsCostManager::WIDTH_FRACTION;
    double colorCostWidth = ItemsCostManager::WIDTH_FRACTION;
    double patternCostWidth = ItemsCostManager::WIDTH_FRACTION;
    double stickerCostWidth = ItemsCostManager::WIDTH_FRACTION;
};

/// What the salon lends to the editor.
struct NailSupplies {
    GameAtlas& hand;
    GameAtlas& assets;
    GameAtlas& patternsAndStickers;
    ParticleLoader& sharpeningParticle;
    SoundId sharpeningSound;
    SoundIds brushSounds;   // they take turns
    std::vector<NailColor> colors;
    ItemsCostManager& costs;
    NailEditorScrollersData priceWidths;
};

/// For a picture that is shown much smaller than it was drawn. It has pixels of its own: to smooth it in its atlas
/// would cost a third of the whole atlas.
Ref<Image> NewMiniature(const Ref<Texture>& texture);
void SetWidthKeepingShape(DisplayObject& object, double width);
void SetHeightKeepingShape(DisplayObject& object, double height);

/// The finger that is being worked on, seen from close by, and what all tools of the editor share.
class NailBench {
public:
    // As shares of the finger's picture, which shows its neighbours too
    static constexpr double NAIL_WIDTH = 0.29;
    static constexpr double NAIL_TOP = 0.09;

    NailBench(Visit& visit, const NailSupplies& supplies, HandFingers& fingers);

    Nails::Finger& finger() const { return fingers[nailNumber - 1]; }
    double trayTop() const { return tray_->y(); }
    void SetHandColor(std::uint32_t color);
    void PlayClick() const;

    // ---- the nail ----
    Ref<Image> NewNailPicture(const std::string& name) const;   // in its place, but not yet shown
    void ShowNail(Ref<Image> picture);                          // and nothing else on the finger
    Image& nail() const { return *nail_; }
    Rectangle nailBounds() const { return nail_->Bounds(layer.get()); }
    NailContent& GetContentSprite();   // makes it if need be, and shows it
    void UpdateContentBitmap();        // nothing happens while no content is shown
    void MarkCurrentNailTouched();
    Callback onFirstDecoration;   // of each nail

    Visit& visit;
    const NailSupplies& supplies;
    HandFingers& fingers;
    std::uint32_t nailNumber = 1;
    bool isSoundGateOpen = true;   // no tool is to be heard

    const Ref<Container> layer = Create<Container>();   // holds the others, from back to front:
    const Ref<Container> nailLayer = Create<Container>();
    const Ref<Container> controls = Create<Container>();
    const Ref<Container> carried = Create<Container>();   // what a finger holds
    const Ref<Animator> animator = Create<Animator>();    // emptied whenever the editor is left
    HintManager hint{HintHand("hand_pointer"), 1, HintManager::ENDLESS, std::nullopt, layer.get()};

private:
    Ref<Image> tray_;
    Ref<Image> fingerPicture_;
    Ref<Image> nail_;
};

}   // namespace Brastel
