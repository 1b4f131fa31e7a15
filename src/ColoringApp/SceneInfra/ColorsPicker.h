#pragma once

#include "Brastel/Controls/ItemsCostManager.h"
#include "ColoringApp/SceneInfra/SpectrumControl.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <array>
#include <functional>
#include <memory>
#include <string>
#include <vector>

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

    void AddColors(bool isPencilMode);   // begins with the same colour each time
    void RemoveColors(bool dispose);
    void AddEventsListners();
    void RemoveEventsListners();
    void SetPencilModeEnabled(bool isPencilMode);   // pens instead of buckets
    double top() const;                             // of the paints that are not chosen, on the stage

    Color RGB() const;   // white is 0xFFFFFFFF, any other 0xRRGGBB
    Ref<Bitmap> SelectedPattern();
    Color SelectedPatternCode();   // stands for the pattern in the colour map; 0xFFFFFFFF without one
    Color RandomMagicRGB();        // for the wand: neither white nor the two that are chosen at first
    void ForceSelectedColorToWhite();
    void AnimateSelectedColor();

private:
    /// One of the two ways to show the paints. Patterns and colours take turns: pattern 0, colour 0, pattern 1 …
    struct Row {
        const char* colorPrefix;
        const char* patternPrefix;
        double height;     // of the row, in item heights
        double restingY;   // of a paint that is not chosen, in item heights; the chosen one is at 0
        double bounce;     // in heights of the paint itself
        double badgeY;     // where a price lies, in heights of the paint
        std::vector<Ref<Container>> swatches = {};
        std::vector<std::unique_ptr<ButtonClickTracker>> taps = {};
        Ref<ScrollContainer> scroll = nullptr;
    };
    struct Pattern {
        Ref<Bitmap> bitmap;
        Color code = 0;
    };

    void BuildColorTable();
    void BuildSwatches();
    void BuildSwatches(Row& row);
    void AddSwatch(Row& row, Ref<Texture> texture, int number, const std::string& itemName);
    void BuildScroll(Row& row);
    void AddShelf();
    void AddSpectrumButton();
    void SwatchClicked(const DisplayObject& swatch);
    void Select(int colorIndex, bool isPattern);
    void MoveSelectedSwatch(Row& row, bool isRaised);
    void GiveBrushTo(Container& bucket);
    void ScrollToSelection();
    void StopBounce();
    const Pattern& SelectedPatternData();
    void EnterSpectrum();
    void ExitSpectrum();
    void Slide(double x, Callback onDone);

    Row& activeRow() { return isPencilMode_ ? pencils_ : paints_; }
    int selectedPlace() const { return 2 * selectedColorIndex_ + (isPattern_ ? 0 : 1); }
    double itemHeight() const;

    Scene& scene_;
    ColorsChanged onColorsChanged_;
    std::uint32_t bottom_;
    std::uint32_t bannerHeight_;
    ItemsCostManager* patternsCosts_ = nullptr;

    std::vector<Color> colorCode_;
    std::vector<Color> magicColorCode_;
    std::vector<Ref<Texture>> patternTextures_;
    std::array<Pattern, PATTERNS_COUNT> patterns_;   // each made when it is first used

    Row pencils_{"pen", "patt_pen_", 1, 0.2, 0.2, 0.5};
    Row paints_{"pan", "patt_buck_", 1.3, 0.3, 0.3, 0.3};
    int selectedColorIndex_ = WHITE_COLOR_INDEX;
    bool isPattern_ = false;
    bool isPencilMode_ = false;
    bool isSpectrumActive_ = false;
    bool isShown_ = false;

    Ref<Container> sprite_ = Create<Container>();
    Ref<DisplayObject> bannerStrip_;
    Ref<Container> brush_ = Create<Container>();   // in the chosen bucket
    Ref<Container> spectrumButton_;
    ButtonClickTracker spectrumTap_;
    SpectrumControl spectrum_;
    Ref<Tween> bounce_ = Create<Tween>(0);
    CallbackScope callbacks_;
};

}   // namespace ColoringApp
