#pragma once

#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/SceneInfra/DecorationItemSelector/SkeldaDecorationSelector.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "ColoringApp/SceneInfra/PaintSizeSelector.h"
#include "ColoringApp/SceneInfra/TopControlsHandlersInterface.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <memory>
#include <string>
#include <vector>

namespace ColoringApp {

/// The tools above the canvas: a row of buttons, the coins beside it, and what opens below it – two trays of stickers
/// and the brush sizes.
///
///     TopControls tools_{xml.Child("decor"), *this, *this, isWandRewarded};      // handlers and scene are one here
///     tools_.Load(callbacks_.Bind([this] { … }), Atlas("main"));
///     tools_.AddControls(Atlas("main"));
///     tools_.AddEventsListners();
///
///     tools_.RemoveEventsListners();
///     tools_.RemoveControls(false);      // a game covers the canvas: tools and modes stay …
///     tools_.RemoveControls(true);       // … or the canvas is left
///     tools_.Unload();
///
/// The bar remembers which tool paints; what a tool does is for the scene. `<decor>` is the tray of stickers itself, or
/// holds a `<decor_selector>` and an `<animated_selector>`; a `spritesheet_id` there names an atlas of the tray's own.
class TopControls {
public:
    static constexpr const char* HOME_CONTROL_NAME = "home";
    static constexpr const char* SHARE_CONTROL_NAME = "share";
    static constexpr const char* STICKERS_DECORATION_CONTROL_NAME = "decoration_stickers";
    static constexpr const char* DECORATION_CONTROL_NAME = "decoration";
    static constexpr const char* GIFTS_CONTROL_NAME = "stickers";
    static constexpr const char* PAINT_CONTROL_NAME = "paint";
    static constexpr const char* PENCIL_CONTROL_NAME = "pencil";
    static constexpr const char* ERASER_CONTROL_NAME = "eraser";
    static constexpr const char* CENTER_CONTROL_NAME = "center";
    static constexpr const char* SAVE_CONTROL_NAME = "save";
    static constexpr const char* MAGIC_CONTROL_NAME = "magic";
    static constexpr const char* RESET_CONTROL_NAME = "reset";
    static constexpr const char* ACTIVITIES_CONTROL_NAME = "activity";
    static constexpr const char* WAND_COUNT_IMAGE_NAME = "WandCount";

    /// `magicWandIsRewarded`: the wand has three charges, which a video refills, where there are videos.
    TopControls(const XmlElement& decorXml, TopControlsHandlersInterface& handlers, Scene& scene,
                bool magicWandIsRewarded = false);
    ~TopControls();

    void Load(Callback onLoadComplete, TextureAtlas* atlas);
    void AddControls(TextureAtlas* atlas);
    void RemoveControls(bool dispose);
    void AddEventsListners();
    void RemoveEventsListners();
    void ReleaseTrays();   // the atlases of those that are shut, while the next scene loads
    void Unload();
    void AppSuspended() { paintSizeSelector_.RemoveSelector(); }

    std::uint32_t height() const;   // what the canvas leaves free above it, in stage pixels
    double paintSize() const { return paintSizeSelector_.paintSize(); }
    bool isPencilColoringMode() const { return isPencilColoringMode_; }   // brush rather than fill was chosen last
    CoinsCounter* coinsCounter() const { return coinsCounter_.get(); }    // null without one
    DecorationSelector* StickersDecorationSelector() const { return animatedTray_.selector.get(); }   // those that move
    DecorationSelector* DecorationsSelector() const { return decorationTray_.selector.get(); }
    bool showAnimationSelector() const { return bool(animatedTray_.selector); }
    bool showDecorationSelector() const { return bool(decorationTray_.selector); }

    void UpdateActiveToolBasedOnColoringMode();   // a colour was chosen: back from the eraser
    void DisableSelectors();                      // closes both trays

private:
    struct ControlKind;
    static const ControlKind KINDS[];

    struct Control {
        Ref<Container> sprite;
        std::unique_ptr<ButtonClickTracker> tap;
    };
    struct Tray {
        const char* controlName;
        Ref<DecorationSelector> selector = nullptr;   // null: not configured
        std::string atlasId = "";                     // empty: that of the bar
        bool isOpen = false;
        double tapTime = -1;   // seconds of app time
    };

    void MakeTray(Tray& tray, const XmlElement& xml);
    TextureAtlas* AtlasOf(const Tray& tray) const;

    void BuildBar();
    void BuildCoinsCounter();
    void BuildControls(bool isFreeDrawing, double pitch);
    void AddControl(const std::string& name, double pitch);
    void CoverControls(double pitch);
    void ShowMoreControls(double distance);
    Ref<Container> MakePlain(const std::string& prefix) const;
    Ref<Container> MakeToggle(const std::string& prefix) const;
    Ref<Container> MakeAnimated(const std::string& prefix) const;
    Container* FindControl(const std::string& name) const;
    void ShowState(const std::string& controlName, bool isOn);

    void ControlClicked(const ControlKind& kind);
    void HomeClicked(bool isTapped);
    void ShareClicked(bool isTapped);
    void AnimatedStickersClicked(bool isTapped);
    void DecorationClicked(bool isTapped);
    void GiftsClicked(bool isTapped);
    void PaintClicked(bool isTapped);
    void PencilClicked(bool isTapped);
    void EraserClicked(bool isTapped);
    void CenterClicked(bool isTapped);
    void SaveClicked(bool isTapped);
    void MagicClicked(bool isTapped);
    void ResetClicked(bool isTapped);
    void ActivitiesClicked(bool isTapped);

    bool MakeActive(const std::string& toolName);
    void SelectPencil(bool fromPencilControl, bool isTapped);
    void ToggleSizes();
    void ToggleTray(Tray& tray, Tray& other, bool isTapped);
    void CloseTray(Tray& tray);

    bool isWandCounted() const;
    std::uint32_t WandCount() const;
    void SetWandCount(std::uint32_t count);
    void RefreshWand();
    void OfferVideo();
    void WatchVideo();
    void RefillWand();

    TopControlsHandlersInterface& handlers_;
    Scene& scene_;
    double scale_;
    double controlSize_;
    bool magicWandIsRewarded_;
    Tray animatedTray_{STICKERS_DECORATION_CONTROL_NAME};
    Tray decorationTray_{DECORATION_CONTROL_NAME};
    PaintSizeSelector paintSizeSelector_;
    Dialog wandPopup_;

    Weak<TextureAtlas> atlas_;
    Ref<ScrollContainer> bar_;
    std::vector<Control> controls_;   // from the left
    Ref<CoinsCounter> coinsCounter_;
    Ref<Image> coinsBackground_;
    std::string activeTool_ = PAINT_CONTROL_NAME;
    bool isPencilColoringMode_ = false;
    std::string lastClickedControlName_;
    CallbackScope callbacks_;
};

}   // namespace ColoringApp
