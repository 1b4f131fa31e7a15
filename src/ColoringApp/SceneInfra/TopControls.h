#pragma once

#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/SceneInfra/DecorationItemSelector/SkeldaDecorationSelector.h"
#include "Brastel/SceneInfra/Dialog.h"
#include "ColoringApp/SceneInfra/PaintSizeSelector.h"
#include "ColoringApp/SceneInfra/TopControlsHandlersInterface.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <array>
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
/// The bar remembers which tool paints; what a tool does is for the scene.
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

    /// `magicWandIsRewarded`: the wand has charges that a video refills, where there are videos.
    TopControls(const XmlElement& decorXml, TopControlsHandlersInterface& handlers, Scene& scene,
                bool magicWandIsRewarded = false);
    ~TopControls();

    void Load(Callback onLoadComplete, TextureAtlas* atlas);
    void AddControls(TextureAtlas* atlas);
    void RemoveControls(bool dispose);
    void AddEventsListners();
    void RemoveEventsListners();
    void Unload();
    void AppSuspended() { paintSizeSelector_.RemoveSelector(); }

    std::uint32_t height() const;   // what the canvas leaves free above it, in stage pixels
    double paintSize() const { return paintSizeSelector_.paintSize(); }
    bool isPencilColoringMode() const { return isPencilColoringMode_; }   // brush rather than fill was chosen last
    CoinsCounter* coinsCounter() const { return coinsCounter_.get(); }    // null without one
    SkeldaDecorationSelector* StickersDecorationSelector() const { return animatedSelector_.get(); }
    DecorationSelector* DecorationsSelector() const { return decorationSelector_.get(); }
    bool showAnimationSelector() const { return bool(animatedSelector_); }
    bool showDecorationSelector() const { return bool(decorationSelector_); }

    void UpdateActiveToolBasedOnColoringMode();   // a colour was chosen: back from the eraser
    void DisableSelectors();                      // closes both trays

private:
    struct Control {
        std::string name;
        Ref<Container> sprite;
    };
    struct Tray {   // a tray of stickers and the button that opens it
        const char* controlName;
        Ref<DecorationSelector> selector;
        bool isOpen = false;
    };

    void MakeTrays(const XmlElement& decorXml);
    void BuildBar();
    void BuildCoinsCounter();
    void BuildControls();
    void AddControl(const std::string& name, Ref<Container> sprite);
    Ref<Container> MakePlain(const std::string& prefix) const;
    Ref<Container> MakeToggle(const std::string& prefix, bool isOn) const;
    Ref<Container> MakeAnimated(const std::string& prefix) const;
    Container* FindControl(const std::string& name) const;

    void ControlClicked(const std::string& name, bool isTapped);
    bool SetActiveTool(const std::string& name);
    void SelectPaint(bool isTapped);
    void SelectPencil(bool fromPencilControl, bool isTapped);
    void SelectEraser(bool isTapped);
    void ToggleSizes();
    void ToggleTray(Tray& tray, bool isTapped);
    void UpdateDecorationState(bool isOpen, Tray& tray);
    void CloseTray(Tray& tray);

    bool isWandCounted() const;
    void RefreshWand();
    void UseWand(bool isTapped);
    void OfferVideo();
    void WatchVideo();
    void RefillWand();

    TopControlsHandlersInterface& handlers_;
    Scene& scene_;
    double scale_;
    double controlsScrollY_;
    double controlsScrollHeight_;   // the side of a control
    bool magicWandIsRewarded_;
    std::uint32_t magicWandCounter_ = 0;

    Ref<SkeldaDecorationSelector> animatedSelector_;
    Ref<DecorationSelector> decorationSelector_;
    std::vector<Tray> trays_;
    PaintSizeSelector paintSizeSelector_;

    Weak<TextureAtlas> atlas_;
    Ref<ScrollContainer> bar_;
    std::vector<Control> controls_;
    std::vector<std::unique_ptr<ButtonClickTracker>> controlsClickTracker_;
    Ref<CoinsCounter> coinsCounter_;
    Ref<Image> coinsBackground_;
    std::string activeTool_;
    bool isPencilColoringMode_ = false;
    std::string lastClickedControlName_;
    std::unique_ptr<Dialog> wandPopup_;
    CallbackScope callbacks_;
};

}   // namespace ColoringApp
