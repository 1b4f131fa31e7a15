#pragma once

#include "ColoringApp/SceneInfra/SpectrumControl.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <array>
#include <functional>
#include <memory>
#include <vector>

namespace Brastel {
class ItemsCostManager;
}

namespace ColoringApp {

/// The palette along the lower edge of the canvas: 25 colours and 25 patterns on a shelf, as paint buckets or as pens.
///
///     ColorsPicker colors_{*this, [this](Color before, Color now) { … }, drawingArea, bottom, bannerHeight};
///     colors_.SetPatternsCostManager(&patternsCosts_);
///     colors_.AddColors(topControls_.isPencilColoringMode());
///     colors_.AddEventsListners();
///
///     if (const Ref<Bitmap> pattern = colors_.SelectedPattern())
///         Fill(*pattern, colors_.SelectedPatternCode());
///     else
///         Fill(0xFF000000 | colors_.RGB());
///
///     colors_.RemoveEventsListners();
///     colors_.RemoveColors(false);       // for a while …
///     colors_.RemoveColors(true);        // … or for good
///
/// The colours are read from the pictures of the buckets, in the scene's atlas "main": what a child sees is what it
/// paints with. A button at the left end brings in the spectrum, for any other colour.
class ColorsPicker {
public:
    static constexpr int COLORS_COUNT = 25;
    static constexpr int PATTERNS_COUNT = 25;
    static constexpr const char* ATLAS_NAME = "main";
    static constexpr int WHITE_COLOR_INDEX = 0;

    /// Hears of every choice, the same colour again included. For a pattern it is told the colour of the same number.
    using ColorsChanged = std::function<void(Color previousCode, Color newCode)>;

    /// `canvas`: where the painting lies on the stage. `bottom`: the lower edge of the shelf; `bannerHeight`: of the ad
    /// below it, or 0. All in stage pixels.
    ColorsPicker(Scene& scene, ColorsChanged onColorsChanged, const AssetDimensions& canvas, std::uint32_t bottom,
                 std::uint32_t bannerHeight);
    ~ColorsPicker();

    void SetPatternsCostManager(ItemsCostManager* costs) { patternsCosts_ = costs; }   // before the first AddColors

    void AddColors(bool isPencilMode);
    void RemoveColors(bool dispose);
    void AddEventsListners();
    void RemoveEventsListners();
    void SetPencilModeEnabled(bool isPencilMode);   // pens instead of buckets

    Color RGB() const;   // white is 0xFFFFFFFF, any other 0xRRGGBB
    Ref<Bitmap> SelectedPattern();
    Color SelectedPatternCode();   // stands for the pattern in the colour map; 0xFFFFFFFF without one
    Color RandomMagicRGB();        // for the wand: neither white nor the two that are chosen at first
    void ForceSelectedColorToWhite();
    void AnimateSelectedColor();

private:
    /// One way to show the 50 paints. Patterns and colours take turns: pattern 0, colour 0, pattern 1 …
    struct Row {
        const char* colorPrefix;
        const char* patternPrefix;
        double relativeHeight;   // to that of an item
        double restingShare;     // how far an item that is not chosen stands lower, in item heights
        double bounceShare;      // of its own height
        double badgeY;           // of a price, as a share of the item's height
        std::vector<Ref<Container>> swatches = {};
        std::vector<std::unique_ptr<ButtonClickTracker>> taps = {};
        Ref<ScrollContainer> scroll = nullptr;
    };
    struct Pattern {
        Ref<Bitmap> bitmap;
        Color code;
    };

    void BuildColorTable();
    void BuildSwatches();
    void BuildSwatches(Row& row);
    void ShowRow(Row& row);
    void ColorClicked(const DisplayObject& swatch);
    void Select(int index, bool isPattern);
    Container* SelectedSwatch(const Row& row) const;
    void MoveSelected(bool isRaised);
    void ScrollToSelection();
    void StopBounce();
    const Pattern& PatternAt(int index);
    void EnterSpectrum();
    void ExitSpectrum();
    Row& activeRow() { return isPencilMode_ ? pencils_ : paints_; }
    double itemHeight() const;

    Scene& scene_;
    ColorsChanged onColorsChanged_;
    std::uint32_t bottom_;
    std::uint32_t bannerHeight_;
    ItemsCostManager* patternsCosts_ = nullptr;

    std::vector<Color> colorCode_;
    std::vector<Color> magicColorCode_;
    std::vector<Ref<Texture>> patternTextures_;
    std::array<Pattern, PATTERNS_COUNT> patterns_{};   // made when first used

    Row pencils_;
    Row paints_;
    int selectedColorIndex_ = WHITE_COLOR_INDEX;
    bool isPattern_ = false;
    bool isPencilMode_ = false;
    bool isSpectrumActive_ = false;
    bool isShown_ = false;

    Ref<Container> sprite_ = Create<Container>();
    Ref<Image> bannerStrip_;
    Ref<Image> spectrumButton_;
    ButtonClickTracker spectrumTap_;
    SpectrumControl spectrum_;
    Ref<Tween> bounce_;
    Weak<Container> bouncing_;
    double bounceRestY_ = 0;
    CallbackScope callbacks_;
};

}   // namespace ColoringApp
