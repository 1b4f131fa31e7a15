#pragma once

#include "Brastel/Assets/AssetsPositionerInfo.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Display/Quad.h"

#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

class IButtonPrices;

/// What a popup is like for all its life.
struct DialogOptions {
    bool isModal = true;              // the screen behind it is dimmed and takes no touches
    bool closesOnOutsideTap = true;   // a tap beside what can be tapped closes a modal one
    double scaleX = -1;               // of the layout; 0 or less stands for the game's own
    double scaleY = -1;
};

/// How a popup appears this time.
struct DialogShow {
    std::vector<std::string> hidden = {};   // names of objects that are there, but not seen
    Callback onClose = nullptr;             // once, however it closes …
    Callback onSweptOff = nullptr;          // … but this instead, when its scene goes and takes the popup along
    Callback onPictures = nullptr;          // its atlas is there, and `Init` may still say what is placed
    Callback onLoaded = nullptr;            // everything is in its place
    Container* parent = nullptr;            // null: the stage itself
    bool animatesPositions = false;
    bool isAllTouchable = false;   // objects without a handler, too
};

/// The numbers of a popup, by the names of their places. Copies are one and the same: what the owner writes into his
/// after `Init` is what the next show reads.
class DialogNumbers {
public:
    using Values = std::map<std::string, double>;
    DialogNumbers(std::initializer_list<Values::value_type> values = {}) : values_(std::make_shared<Values>(values)) {}
    DialogNumbers(const DialogNumbers&) = default;   // also in place of a move, which would leave a hollow one
    DialogNumbers& operator=(const DialogNumbers&) = default;

    double& operator[](const std::string& name) const { return (*values_)[name]; }
    Values& values() const { return *values_; }

private:
    std::shared_ptr<Values> values_;
};

/// A popup, or any other layer of laid-out pieces, described by an element of data.xml.
///
/// Each <object> is a place with a name. What stands there is an object of ours under that name, or a number, or the
/// picture of that name in the popup's atlas, or the file that the <object> names. Taps go to handlers by name.
///
///     <gift spritesheet_path="spritesheets/gift" mode="relative" entrance_effect="pump">
///         <object name="board" x="80" y="300" width="608" height="500"/>
///         <object name="coins" x="300" y="480" width="200" height="80"/>
///         <object name="ok" x="320" y="740" width="130" height="130"/>
///     </gift>
///
///     Dialog gift_{xml.Child("gift")};
///     gift_.Init({{"ok", [this] { gift_.CloseDialog(); }}}, {}, {{"coins", 25}});
///     gift_.ShowDialog({.onClose = [this] { Resume(); }});
///
/// Further attributes of the element: `image_asset_id`, `digits_prefix` ("num_"), `align_pivots` (x and y name the
/// middle of an object), `entrance_effect` ("pump", "slide_down"), `tuning_mode` (every object can be dragged, to find
/// its place). The Back key closes a modal popup as a tap beside it or on "exit" would, and never reaches the scene
/// behind it. Its atlas is in memory only while it shows. When all is loaded already, ShowDialog returns with
/// everything in its place. A popup whose pictures cannot be had does not show: it closes at once.
class Dialog {
public:
    using Handlers = std::map<std::string, ClickHandler>;
    using Objects = std::map<std::string, Ref<DisplayObject>>;
    using Numbers = DialogNumbers;
    using Names = std::vector<std::string>;
    static constexpr const char* DIMMING_LAYER_NAME = "dimming_layer";   // all of a modal popup lies above it

    explicit Dialog(const XmlElement& xml, const DialogOptions& options = {});
    /// With a layout made elsewhere; it needs an atlas from its owner.
    explicit Dialog(std::shared_ptr<AssetsPositionerInfo> positioner, const DialogOptions& options = {},
                    bool alignPivots = false, bool tuningMode = false);
    ~Dialog();   // leaves the screen with it, and calls nobody
    Dialog(const Dialog&) = delete;
    Dialog& operator=(const Dialog&) = delete;

    /// What the next show places. Without handlers, the default one is bound to the names, or to all there are; without
    /// that either, the handlers of the last time stay.
    void Init(Handlers handlers = {}, Objects objects = {}, Numbers numbers = {}, ClickHandler defaultHandler = nullptr,
              const Names& names = {});
    void ShowDialog(DialogShow show = {});   // ignored while it is active
    void CloseDialog();
    bool IsActive() const { return isActive_; }   // from ShowDialog on, while it still loads too

    /// For whoever needs the atlas before `Init`. Closing ends it, and then nobody is called.
    void Load(Callback onLoaded);
    TextureAtlas* Atlas() const;          // null while there is none
    void SetAtlas(TextureAtlas* atlas);   // in place of its own; null: its own again
    AtlasLoader* GetAtlasLoader() const { return ownAtlas_.get(); }
    Ref<Texture> GetTexture(const std::string& name) const;
    Ref<Image> CreateImage(const std::string& textureName);   // leaves the screen when the popup closes

    // ---- while it shows ----
    void UpdateNumericField(const std::string& name, double value, bool animate = false);
    void Hidden(const std::string& name, bool isHidden);
    void Hide(const Names& names, bool isHidden = true);
    void StopEventsTracking();
    void StartEventsTracking();
    void RemoveFromParent(const std::string& name);
    void AddToParent(const std::string& name);   // of a popup inside a container
    void Move(const Names& names, double dx, double dy);
    /// On the stage, or with `isAcross` only from left to right. Relative layouts only; objects follow when they are
    /// placed again.
    void Centralize(bool isAcross = false);

    AssetsPositionerInfo& DialogPositioner() const { return *positioner_; }
    DisplayObject* BackgroundObject() const;   // the popup is active for as long as this is on the stage
    Objects& DisplayObjectsDictionary() { return objects_; }
    Handlers& HandlersDictionary() { return handlers_; }
    bool AlignPivots() const { return alignPivots_; }

    // ---- buttons that cost something, or are for grown-ups ----
    const Names& ParentControlButtons() const { return gatedNames_; }
    void SetParentControlButtons(Names names) { gatedNames_ = std::move(names); }
    void SetItemsCostManager(IButtonPrices* manager) { itemsCostManager_ = manager; }   // for the shows to come
    void SetItemsCostManagerAtlas(TextureAtlas& atlas) { priceAtlas_ = atlas; }         // without it: the coins atlas

private:
    void Build();
    void PlaceObjects();
    bool isEmpty() const;
    void AnimatePositions();
    Ref<DisplayObject> PlaceObject(const std::string& name);   // null: there is nothing to show
    Ref<DisplayObject> PlaceNumber(const std::string& name, double value);
    void PutInPosition(const std::string& name, const Ref<DisplayObject>& object);
    void CenterOnPosition(const std::string& name, DisplayObject& object) const;
    void TrackTaps();
    void AddPrice(const std::string& name, const Ref<DisplayObject>& object, ButtonClickTracker& tap);
    void PrepareEffectContainer();
    void PlayEntranceEffect();
    void DragTuned(const TouchEvent& event);
    void LeaveWithScene(const Event& event);
    void TakeDown();
    Container& Parent() const;

    std::shared_ptr<AssetsPositionerInfo> positioner_;
    double layoutScale_;
    std::unique_ptr<AtlasLoader> ownAtlas_;
    Weak<TextureAtlas> givenAtlas_;
    Ref<Quad> dimmingLayer_;
    bool closesOnOutsideTap_;
    std::string digitsPrefix_ = "num_";
    bool alignPivots_;
    bool tuningMode_;
    std::string entranceEffect_;
    Ref<Container> effectContainer_;

    Handlers handlers_;
    Objects objects_;
    Numbers numbers_;
    Names gatedNames_;
    IButtonPrices* itemsCostManager_ = nullptr;
    Weak<TextureAtlas> priceAtlas_;

    bool isActive_ = false;
    DialogShow show_;
    bool isOnStageItself_ = true;
    Weak<Container> parent_;                             // where the objects go; null: the stage
    Ref<Container> placeholder_ = Create<Container>();   // on the stage while the popup loads
    std::vector<std::unique_ptr<ButtonClickTracker>> clickTrackers_;
    std::vector<Ref<Image>> ownImages_;
    Listener<TouchEvent> tuning_{[this](TouchEvent& event) { DragTuned(event); }};
    Listener<KeyEvent> backKey_{[](KeyEvent&) {}};   // not for the scene behind
    Listener<> sweptOff_{[this](Event& event) { LeaveWithScene(event); }};
    CallbackScope loading_;
};

}   // namespace Brastel
