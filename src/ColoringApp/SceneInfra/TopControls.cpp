/*
 * Builds the scrolling bar at the top of the stage and turns taps on it into calls to the
 * handlers. KINDS ties the name of a control to its pictures and its method; AddControls builds
 * the bar from it, AddEventsListners starts the taps, and ControlClicked leads them to the method.
 * The class also runs two trays, of which at most one is open, the strip of paint sizes, and a
 * wand whose charges may be counted. RemoveControls takes the bar off the stage and keeps it for
 * the next AddControls, unless it is told to dispose of it.
 */
#include "ColoringApp/SceneInfra/TopControls.h"

#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasInfo.h"
#include "Brastel/SceneInterface/Scene.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Clip.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace ColoringApp {
namespace {

constexpr double CONTROL_SIZE = 115;
constexpr double MARGIN = 25;              // above the bar, before the first control and beside the coins
constexpr double VISIBLE_CONTROLS = 5.3;   // a piece of the next one tells that there is more
// BuildBar shrinks the controls rather than go below this, so at least a tenth of a control's
// width stays free between two of them.
constexpr double LEAST_PITCH = 1.1;        // in widths of a control

constexpr const char* WAND_STORE_KEY = "magicWandCounter";
constexpr const char* WAND_PLACEMENT = "magic_wand";
// Both what a refill gives and the most that WandCount reports.
constexpr std::uint32_t WAND_CHARGES = 3;
constexpr double WAND_BADGE_WIDTH = 0.35;   // of the control

XmlElement WandPopup() {
    return XmlElement::Parse(R"(
        <dialog mode="relative" width="768" height="1280">
            <object name="magic_wand_use" x="109" y="482.5" width="550" height="315"/>
            <object name="magic_wand_video" x="216" y="702" width="336" height="78"/>
        </dialog>)");
}

}   // namespace

/// What there can be in the bar: its pictures, and what a tap does.
struct TopControls::ControlKind {
    // ShowState switches between two children, which TOGGLE and ANIMATED have and PLAIN has not.
    // The exception is a counted wand: its kind is PLAIN, but AddControl builds it as a toggle.
    enum Look { PLAIN, TOGGLE, ANIMATED };
    const char* name;
    // The beginning of the texture names. For a TOGGLE, "on" and "off" are added to it.
    const char* textures;
    Look look;
    // `isTapped` is false when the program itself selects a tool, as
    // UpdateActiveToolBasedOnColoringMode does.
    void (TopControls::*clicked)(bool isTapped);
};

// The order of the rows has no meaning; BuildControls decides the order in the bar. Each name
// listed there needs a row here, because AddControl relies on finding one.
const TopControls::ControlKind TopControls::KINDS[] = {
    {HOME_CONTROL_NAME, "home", ControlKind::PLAIN, &TopControls::HomeClicked},
    {SHARE_CONTROL_NAME, "share", ControlKind::PLAIN, &TopControls::ShareClicked},
    {STICKERS_DECORATION_CONTROL_NAME, "anm_btn_", ControlKind::ANIMATED, &TopControls::AnimatedStickersClicked},
    {DECORATION_CONTROL_NAME, "decoration_", ControlKind::TOGGLE, &TopControls::DecorationClicked},
    {GIFTS_CONTROL_NAME, "stickers", ControlKind::PLAIN, &TopControls::GiftsClicked},
    {PAINT_CONTROL_NAME, "paint_", ControlKind::TOGGLE, &TopControls::PaintClicked},
    {PENCIL_CONTROL_NAME, "pencil_", ControlKind::TOGGLE, &TopControls::PencilClicked},
    {ERASER_CONTROL_NAME, "eraser_", ControlKind::TOGGLE, &TopControls::EraserClicked},
    {CENTER_CONTROL_NAME, "full_screen", ControlKind::PLAIN, &TopControls::CenterClicked},
    {SAVE_CONTROL_NAME, "save", ControlKind::PLAIN, &TopControls::SaveClicked},
    {MAGIC_CONTROL_NAME, "magic", ControlKind::PLAIN, &TopControls::MagicClicked},
    {RESET_CONTROL_NAME, "reset", ControlKind::PLAIN, &TopControls::ResetClicked},
    {ACTIVITIES_CONTROL_NAME, "activity", ControlKind::PLAIN, &TopControls::ActivitiesClicked},
};

// ---- construction and loading ----

TopControls::TopControls(const XmlElement& decorXml, TopControlsHandlersInterface& handlers, Scene& scene,
                         bool magicWandIsRewarded)
    : handlers_(handlers),
      scene_(scene),
      scale_(scene.gameInfo().scale()),
      controlSize_(CONTROL_SIZE * scale_),
      magicWandIsRewarded_(magicWandIsRewarded),
      paintSizeSelector_(scene, std::uint32_t((CONTROL_SIZE + MARGIN) * scale_),
                         [this] { handlers_.UpdatePencilSize(); }),
      wandPopup_(WandPopup()) {
    // Without children, the element itself describes the decoration tray. Otherwise the names of
    // the children tell which trays there are.
    const std::vector<XmlElement> children = decorXml.Children();
    if (children.empty())
        MakeTray(decorationTray_, decorXml);
    for (const XmlElement& child : children) {
        if (child.name().find("animated") != std::string::npos)
            MakeTray(animatedTray_, decorXml.Child("animated_selector"));
        if (child.name().find("decor") != std::string::npos)
            MakeTray(decorationTray_, decorXml.Child("decor_selector"));
    }
}

TopControls::~TopControls() = default;

// The trays take their height and top as parts of the stage's height: at scale 1 on a stage 1000
// high these are 0.115 and 0.14, just below the bar.
void TopControls::MakeTray(Tray& tray, const XmlElement& xml) {
    const auto drop = [this](DisplayObject& item, bool fromClick) {
        return handlers_.DecorationItemSelected(item, fromClick);
    };
    const auto start = [this] { handlers_.DecorationItemStartSelection(); };
    const double stageHeight = scene_.stage().height();
    const double height = CONTROL_SIZE * scale_ / stageHeight;
    const double top = (CONTROL_SIZE + MARGIN) * scale_ / stageHeight;
    tray.atlasId = xml.Text("spritesheet_id");
    if (&tray == &animatedTray_)
        tray.selector = Create<SkeldaDecorationSelector>(xml, drop, start, height, top);
    else
        tray.selector = Create<DecorationSelector>(xml, drop, start, height, top, 0, nullptr, true);
}

// A tray that names no sheet of its own shares the atlas of the bar.
TextureAtlas* TopControls::AtlasOf(const Tray& tray) const {
    return tray.atlasId.empty() ? atlas_.get() : scene_.Atlas(tray.atlasId);
}

void TopControls::Load(Callback onLoadComplete, TextureAtlas* atlas) {
    // Set before the trays load, because AtlasOf may hand it to them.
    atlas_ = atlas ? Weak<TextureAtlas>(*atlas) : nullptr;
    // The trays load one after the other: the animated one first, then this, and at last
    // onLoadComplete. A tray that does not exist is passed over, so the caller hears of the end
    // without any trays too.
    Callback loadDecorations = callbacks_.Bind([this, onLoadComplete = std::move(onLoadComplete)]() mutable {
        if (decorationTray_.selector)
            decorationTray_.selector->Load(std::move(onLoadComplete), AtlasOf(decorationTray_));
        else
            CallOnce(onLoadComplete);
    });
    if (animatedTray_.selector)
        animatedTray_.selector->Load(std::move(loadDecorations), AtlasOf(animatedTray_));
    else
        loadDecorations();
}

// Gives back the atlases of closed trays. An open tray is left alone, since its pictures are on
// the screen, and so is one whose atlas has no loader in the scene.
void TopControls::ReleaseTrays() {
    for (const Tray* const tray : {&animatedTray_, &decorationTray_})
        if (tray->selector && !tray->isOpen && scene_.HasAtlasLoader(tray->atlasId)) {
            // The objects go first, as they show textures of the atlas that is unloaded next.
            tray->selector->RemoveSelectorObjects(true);
            scene_.GetAtlasLoader(tray->atlasId)->Unload();
        }
}

void TopControls::Unload() {
    for (const Tray* const tray : {&animatedTray_, &decorationTray_})
        if (tray->selector)
            tray->selector->Unload();
}

std::uint32_t TopControls::height() const {
    return std::uint32_t(controlSize_ + MARGIN * scale_ + paintSizeSelector_.height() / 2.0);
}

// ---- on the screen ----

void TopControls::AddControls(TextureAtlas* atlas) {
    atlas_ = atlas ? Weak<TextureAtlas>(*atlas) : nullptr;
    // So the first tap after this is reported, even on the control that was tapped last before.
    lastClickedControlName_.clear();
    // A bar that was only taken off the stage comes back as it was, with the same tool active.
    if (!bar_)
        BuildBar();
    // Done on every call, since a bar that was kept still carries the badge from before.
    if (isWandCounted())
        RefreshWand();
    scene_.stage().AddChild(bar_);
    if (!coinsCounter_)
        return;
    // After the bar, so that the plate covers the controls sliding beneath it, and before the
    // counter that stands on it.
    scene_.stage().AddChild(coinsBackground_);
    scene_.stage().AddChild(coinsCounter_);
}

void TopControls::BuildBar() {
    const double margin = MARGIN * scale_;
    // Leaves room at the right for a full-sized coins counter with a margin on both sides.
    const double width = scene_.stage().width() - CONTROL_SIZE * scale_ - 2 * margin;
    const double pitch = (width - margin) / VISIBLE_CONTROLS;
    // On a stage 768 wide at scale 1 the bar is 603 wide and the pitch is 109, so the controls
    // shrink from 115 to 99. On a stage 1000 wide the pitch is about 153, and they keep their 115.
    controlSize_ = std::min(CONTROL_SIZE * scale_, pitch / LEAST_PITCH);

    bar_ = Create<ScrollContainer>(width, controlSize_);
    bar_->SetY(margin);
    // Controls have to stay visible beyond the bar's right edge, where they slide beneath the
    // coins.
    bar_->SetClipping(false);
    bar_->SetVerticalScrolling(false);
    bar_->SetFastDeceleration(true);

    // Needs the final controlSize_, and comes before the trays and CoverControls, which use the
    // counter.
    BuildCoinsCounter();
    for (const Tray* const tray : {&animatedTray_, &decorationTray_})
        if (tray->selector)
            tray->selector->SetCoinsCounter(coinsCounter_.get());

    // Free drawing begins with the pencil, a picture to colour with the paint. Both fields are set
    // before BuildControls, which shows the active tool as on.
    const bool isFreeDrawing = ColoringGlobalVariables::IsFreeDrawingMode(scene_.gameInfo().globals());
    activeTool_ = isFreeDrawing ? PENCIL_CONTROL_NAME : PAINT_CONTROL_NAME;
    isPencilColoringMode_ = isFreeDrawing;
    BuildControls(isFreeDrawing, pitch);
    // The cover goes into controls_ too, and AddControl derives places from the length of that
    // list. Added any earlier, it would leave a gap in the bar.
    if (coinsCounter_)
        CoverControls(pitch);
}

void TopControls::BuildCoinsCounter() {
    constexpr const char* BACKGROUND = "circular_coins_counter";
    const TextureAtlas* const coins = GameUtils::SharedCoinsAtlas();
    const Ref<Image> background = scene_.GetBackground("coins_counter_bg");
    // Null stands for "no counter": AddControls then shows no plate, and BuildBar adds no cover.
    coinsCounter_ = nullptr;
    if (!coins || !coins->Find(BACKGROUND) || !background)
        return;

    const double right = scene_.stage().width();
    const double y = MARGIN * scale_;
    coinsCounter_ = Create<CoinsCounter>(
        "activities", CoinsCounter::Look{.maxDigits = 5, .digits = {15, 68, 70, 25}, .background = BACKGROUND});
    coinsCounter_->SetWidth(controlSize_);
    coinsCounter_->SetHeight(controlSize_);
    coinsCounter_->SetPosition({right - controlSize_ - MARGIN * scale_, y});

    coinsBackground_ = background;
    coinsBackground_->SetHeight(controlSize_);
    // The same scale both ways keeps the picture's proportions.
    coinsBackground_->SetScaleX(coinsBackground_->scaleY());
    coinsBackground_->SetPosition({right - coinsBackground_->width(), y});
    // The plate lies above the bar, and taps there are meant for the cover beneath it.
    coinsBackground_->SetTouchable(false);
}

void TopControls::BuildControls(bool isFreeDrawing, double pitch) {
    using Names = std::vector<const char*>;
    // The order here is the order in the bar, from the left. Free drawing has no magic wand.
    const Names FREE_DRAWING = {HOME_CONTROL_NAME,
                                PENCIL_CONTROL_NAME,
                                PAINT_CONTROL_NAME,
                                ERASER_CONTROL_NAME,
                                CENTER_CONTROL_NAME,
                                SHARE_CONTROL_NAME,
                                STICKERS_DECORATION_CONTROL_NAME,
                                DECORATION_CONTROL_NAME,
                                ACTIVITIES_CONTROL_NAME,
                                GIFTS_CONTROL_NAME,
                                SAVE_CONTROL_NAME,
                                RESET_CONTROL_NAME};
    const Names REGULAR = {HOME_CONTROL_NAME,       SHARE_CONTROL_NAME,  STICKERS_DECORATION_CONTROL_NAME,
                           DECORATION_CONTROL_NAME, GIFTS_CONTROL_NAME,  PAINT_CONTROL_NAME,
                           PENCIL_CONTROL_NAME,     ERASER_CONTROL_NAME, CENTER_CONTROL_NAME,
                           SAVE_CONTROL_NAME,       MAGIC_CONTROL_NAME,  RESET_CONTROL_NAME,
                           ACTIVITIES_CONTROL_NAME};
    for (const std::string name : isFreeDrawing ? FREE_DRAWING : REGULAR) {
        // A control that is left out leaves no gap, since the next one takes its place. The
        // animated stickers need their tray, the gifts need pictures, and the activities need both
        // a picture and a handler that has some.
        const bool isMissing =
            (name == STICKERS_DECORATION_CONTROL_NAME && !animatedTray_.selector) ||
            (name == GIFTS_CONTROL_NAME && atlas_->FindAll("stickers").empty()) ||
            (name == ACTIVITIES_CONTROL_NAME && !(atlas_->Find("activity") && handlers_.HasActivities()));
        if (!isMissing)
            AddControl(name, pitch);
    }
    // Only now, because ShowState looks for controls that are already in the bar. It passes over
    // those that were left out.
    for (const char* const tool : {PAINT_CONTROL_NAME, PENCIL_CONTROL_NAME, ERASER_CONTROL_NAME})
        ShowState(tool, tool == activeTool_);
    ShowState(DECORATION_CONTROL_NAME, false);
    ShowState(STICKERS_DECORATION_CONTROL_NAME, false);
}

/// It takes touches up to the middle between it and its neighbours.
void TopControls::AddControl(const std::string& name, double pitch) {
    const ControlKind& kind = *std::ranges::find(KINDS, name, &ControlKind::name);
    // A counted wand has one picture for charged and one for empty, so it is built as a toggle.
    const bool isCountedWand = name == MAGIC_CONTROL_NAME && isWandCounted();
    const Ref<Container> sprite = isCountedWand                        ? MakeToggle("magic_wand_")
                                  : kind.look == ControlKind::TOGGLE   ? MakeToggle(kind.textures)
                                  : kind.look == ControlKind::ANIMATED ? MakeAnimated(kind.textures)
                                                                       : MakePlain(kind.textures);
    sprite->SetName(name);
    // Sized before the touch area is added, which would otherwise count towards the width and
    // height.
    sprite->SetWidth(controlSize_);
    sprite->SetHeight(controlSize_);
    // With a margin of 25 and a pitch of 109, the third control stands at 25 + 2 * 109 = 243.
    sprite->SetPosition({MARGIN * scale_ + double(controls_.size()) * pitch, 0});

    const double touchHeight = CONTROL_SIZE * scale_;
    // Divided by the scale of the sprite, because the area is its child: for a pitch of 109 at a
    // scale of 0.5 it is made 218 wide and covers 109.
    const auto touchArea = Create<Quad>(pitch / sprite->scaleX(), touchHeight / sprite->scaleY());
    touchArea->SetAlpha(0);
    // The offset is negative: controls of 99 at a pitch of 109 give -5, so the area reaches 5
    // beyond the control on either side.
    touchArea->SetPosition(
        {(controlSize_ - pitch) / 2 / sprite->scaleX(), (controlSize_ - touchHeight) / 2 / sprite->scaleY()});
    sprite->AddChild(touchArea);

    bar_->content().AddChild(sprite);
    // `kind` may be held by reference, as it is a row of the static KINDS.
    controls_.push_back({sprite, std::make_unique<ButtonClickTracker>([this, &kind] { ControlClicked(kind); })});
}

/// The controls slide on beneath the plate with the coins. No finger reaches them there; a tap brings them out.
void TopControls::CoverControls(double pitch) {
    const double margin = MARGIN * scale_;
    const auto cover = Create<Container>();
    cover->AddChild(Create<Quad>(controlSize_ + 2 * margin, controlSize_ + 2 * margin)).SetAlpha(0);
    cover->SetName("more_controls");
    // In the coordinates of the bar, which itself begins one margin down: -margin is the top of
    // the stage.
    cover->SetPosition({coinsCounter_->x() - margin, -margin});
    // The fixed layer does not scroll with the controls, so the cover stays beneath the coins.
    bar_->fixedLayer().AddChild(cover);
    // The whole part of 5.3 makes a tap scroll by five controls. The sixth, of which only a piece
    // was seen, then stands first.
    controls_.push_back(
        {cover, std::make_unique<ButtonClickTracker>(
                    [this, distance = std::floor(VISIBLE_CONTROLS) * pitch] { ShowMoreControls(distance); })});
}

Ref<Container> TopControls::MakePlain(const std::string& prefix) const {
    const auto sprite = Create<Container>();
    const std::vector<Ref<Texture>> frames = atlas_->FindAll(prefix);
    // Without a picture, a transparent square of the same size keeps the control's place and takes
    // its taps.
    if (frames.empty()) {
        sprite->AddChild(Create<Quad>(controlSize_, controlSize_)).SetAlpha(0);
        return sprite;
    }
    sprite->AddChild(Create<Clip>(frames));   // no animator has it: the first frame stays
    return sprite;
}

/// Child 0 is seen when it is on, child 1 when it is off.
Ref<Container> TopControls::MakeToggle(const std::string& prefix) const {
    const auto sprite = Create<Container>();
    for (const char* const state : {"on", "off"})
        sprite->AddImage(atlas_->Find(prefix + state), {0, 0})->SetName(state);
    return sprite;
}

Ref<Container> TopControls::MakeAnimated(const std::string& prefix) const {
    // Built like a toggle: child 0, half transparent, is seen while the tray is open, and child 1
    // while it is closed.
    constexpr double OPEN_ALPHA = 0.5;
    const std::vector<Ref<Texture>> frames = atlas_->FindAll(prefix);
    if (frames.empty())
        throw std::runtime_error("The control: " + prefix + " images not found");
    const auto sprite = Create<Container>();
    for (const double alpha : {OPEN_ALPHA, 1.0}) {
        const auto clip = Create<Clip>(frames, double(frames.size()));   // a round takes a second
        clip->SetAlpha(alpha);
        CentralAnimator().Add(clip);
        sprite->AddChild(clip);
    }
    return sprite;
}

void TopControls::RemoveControls(bool dispose) {
    atlas_ = nullptr;
    lastClickedControlName_.clear();
    if (bar_)
        bar_->RemoveFromParent();
    // The open tray, the strip and the popup go in any case, so none of them outlasts the bar on
    // the stage.
    DisableSelectors();
    paintSizeSelector_.RemoveSelector();
    wandPopup_.CloseDialog();
    if (!dispose)
        return;
    for (const Tray* const tray : {&animatedTray_, &decorationTray_})
        if (tray->selector) {
            tray->selector->RemoveSelectorObjects(true);
            tray->selector->Unload();
        }
    // These two are dropped together: AddControls builds a bar only when bar_ is null, and
    // AddControl counts places from the length of controls_, which has to begin at zero.
    controls_.clear();
    bar_ = nullptr;
}

// Has to follow AddControls, which fills controls_. A tray opened later gets its listeners from
// ToggleTray.
void TopControls::AddEventsListners() {
    for (const Control& control : controls_)
        control.tap->StartTracking(control.sprite);
    for (const Tray* const tray : {&animatedTray_, &decorationTray_})
        if (tray->isOpen)
            tray->selector->AddEventsListners();
}

void TopControls::RemoveEventsListners() {
    for (const Control& control : controls_)
        control.tap->StopTracking(true);
    for (const Tray* const tray : {&animatedTray_, &decorationTray_})
        if (tray->isOpen)
            tray->selector->RemoveEventsListners();
}

// Null when BuildControls has left the control out, so callers have to check.
Container* TopControls::FindControl(const std::string& name) const {
    const auto found =
        std::ranges::find(controls_, name, [](const Control& control) { return control.sprite->name(); });
    return found == controls_.end() ? nullptr : found->sprite.get();
}

void TopControls::ShowState(const std::string& controlName, bool isOn) {
    if (const Container* const control = FindControl(controlName)) {
        control->ChildAt(0)->SetVisible(isOn);
        control->ChildAt(1)->SetVisible(!isOn);
    }
}

// ---- taps ----

void TopControls::ControlClicked(const ControlKind& kind) {
    // Taps in a row on the same control are reported once: pencil, pencil, home gives two events,
    // while pencil, home, pencil gives three.
    if (lastClickedControlName_ != kind.name) {
        lastClickedControlName_ = kind.name;
        scene_.gameInfo().ReportEventWithProperties("top_control", Value::Record({{"control", kind.name}}));
    }
    (this->*kind.clicked)(true);
}

// Home and save take down the strip of sizes as well as the trays. Share, gifts and activities
// close the trays alone.
void TopControls::HomeClicked(bool isTapped) {
    paintSizeSelector_.RemoveSelector();
    DisableSelectors();
    handlers_.LoadPreviousHandler(isTapped);
}

void TopControls::ShareClicked(bool isTapped) {
    DisableSelectors();
    handlers_.ShareButtonHandler(isTapped);
}

void TopControls::GiftsClicked(bool isTapped) {
    DisableSelectors();
    handlers_.GiftGalleryButtonHandler(isTapped);
}

void TopControls::ActivitiesClicked(bool isTapped) {
    DisableSelectors();
    handlers_.ActivitiesButtonHandler(isTapped);
}

void TopControls::SaveClicked(bool isTapped) {
    paintSizeSelector_.RemoveSelector();
    DisableSelectors();
    handlers_.SaveButtonHandler(isTapped);
}

// Centre and reset leave the trays and the strip as they are.
void TopControls::CenterClicked(bool isTapped) {
    handlers_.CenterButtonHandler(isTapped);
}

void TopControls::ResetClicked(bool isTapped) {
    handlers_.ResetButtonHandler(isTapped);
}

/// After the last ones come the first again.
void TopControls::ShowMoreControls(double distance) {
    scene_.gameInfo().soundMngr().PlayClickSound();
    const double position = bar_->scrollPosition().x;
    const bool isAtEnd = position >= bar_->maximumScroll().x;
    bar_->ScrollTo({isAtEnd ? 0 : position + distance, 0});
}

// ---- the tools that paint ----

bool TopControls::MakeActive(const std::string& toolName) {
    // The result tells the pencil and the eraser whether they were just chosen, which opens the
    // strip of sizes, or tapped again, which toggles it.
    if (toolName == activeTool_)
        return false;
    ShowState(activeTool_, false);
    activeTool_ = toolName;
    ShowState(activeTool_, true);
    return true;
}

void TopControls::PaintClicked(bool isTapped) {
    MakeActive(PAINT_CONTROL_NAME);
    isPencilColoringMode_ = false;
    handlers_.FillButtonHandler(isTapped);
    // Filling has no thickness to choose, so the strip goes.
    paintSizeSelector_.RemoveSelector();
    DisableSelectors();
}

void TopControls::PencilClicked(bool isTapped) {
    SelectPencil(true, isTapped);
}

// Choosing the pencil anew opens the strip of sizes, and another tap on it toggles the strip. When
// the program selects a pencil that is already active, the strip stays as it is.
void TopControls::SelectPencil(bool fromPencilControl, bool isTapped) {
    const bool isNew = MakeActive(PENCIL_CONTROL_NAME);
    isPencilColoringMode_ = true;
    handlers_.PencilButtonHandler(isTapped);
    if (isNew)
        paintSizeSelector_.AddSelector();
    else if (fromPencilControl)
        ToggleSizes();
    DisableSelectors();
}

void TopControls::EraserClicked(bool isTapped) {
    // isPencilColoringMode_ is left alone, so UpdateActiveToolBasedOnColoringMode can lead from
    // the eraser back to the pencil or the paint, whichever was chosen last.
    const bool isNew = MakeActive(ERASER_CONTROL_NAME);
    handlers_.EraserButtonHandler(isTapped);
    if (isNew)
        paintSizeSelector_.AddSelector();
    else
        ToggleSizes();
    DisableSelectors();
}

void TopControls::ToggleSizes() {
    if (paintSizeSelector_.isSelectorEnabled())
        paintSizeSelector_.RemoveSelector();
    else
        paintSizeSelector_.AddSelector();
}

void TopControls::UpdateActiveToolBasedOnColoringMode() {
    if (isPencilColoringMode_)
        SelectPencil(false, false);
    else
        PaintClicked(false);
}

// ---- the trays ----

void TopControls::DecorationClicked(bool isTapped) {
    ToggleTray(decorationTray_, animatedTray_, isTapped);
}

void TopControls::AnimatedStickersClicked(bool isTapped) {
    ToggleTray(animatedTray_, decorationTray_, isTapped);
    // Asks for the state instead of assuming a change, since ToggleTray ignores the second of two
    // quick taps. The selector needs no check: without it, this control is not in the bar.
    if (animatedTray_.isOpen)
        animatedTray_.selector->SelectorOpened();
    else
        animatedTray_.selector->SelectorClosed();
}

void TopControls::ToggleTray(Tray& tray, Tray& other, bool isTapped) {
    constexpr double TWICE_SECONDS = 0.5;
    const double now = Application::instance().now();
    // Each tap sets tapTime, an ignored one too: of taps at 10.0, 10.3 and 10.6 seconds only the
    // first has an effect. Calls with isTapped false neither read nor change the time.
    if (isTapped && now - std::exchange(tray.tapTime, now) < TWICE_SECONDS)
        return ShowState(tray.controlName, tray.isOpen);   // a double click would close it again
    if (isTapped)
        scene_.gameInfo().soundMngr().PlayClickSound();
    // The other tray goes first, so that the two are never open together.
    CloseTray(other);
    if (tray.isOpen) {
        CloseTray(tray);
    } else if (tray.selector) {
        tray.isOpen = true;
        ShowState(tray.controlName, true);
        handlers_.CenterButtonHandler(false);
        tray.selector->AddSelectorObjects(AtlasOf(tray));
        tray.selector->AddEventsListners();
    }
    // The strip goes whether the tray has opened or closed.
    paintSizeSelector_.RemoveSelector();
}

void TopControls::CloseTray(Tray& tray) {
    if (!tray.selector)
        return;
    // Runs for trays that are closed already as well, because DisableSelectors does not ask.
    tray.isOpen = false;
    ShowState(tray.controlName, false);
    tray.selector->RemoveSelectorObjects(false);
    tray.selector->RemoveEventsListners();
}

void TopControls::DisableSelectors() {
    CloseTray(animatedTray_);
    CloseTray(decorationTray_);
}

// ---- the magic wand ----

bool TopControls::isWandCounted() const {
    // Charges can be refilled by a video alone. Without ads the wand is therefore not counted, and
    // MagicClicked goes straight to the handler.
    return magicWandIsRewarded_ && scene_.gameInfo().isAdsEnabled();
}

void TopControls::MagicClicked(bool isTapped) {
    DisableSelectors();
    if (isWandCounted()) {
        // With a charge left, it is taken before the handler runs. With none, the video is offered
        // and the handler is not called.
        const std::uint32_t charges = WandCount();
        if (charges == 0)
            return OfferVideo();
        SetWandCount(charges - 1);
    }
    handlers_.MagicButtonHandler(isTapped);
}

std::uint32_t TopControls::WandCount() const {
    KeyValueStore& store = scene_.gameInfo().setting().appSettingObject();
    // When no count is stored, the full number is written, so a new player starts with three
    // charges.
    if (CheckStored(store, WAND_STORE_KEY, IsCount).isNone())
        store.Set(WAND_STORE_KEY, WAND_CHARGES);
    // Limits what is read: a stored 7 counts as 3.
    return std::min(store.Get(WAND_STORE_KEY).AsUnsigned(), WAND_CHARGES);
}

// Writes without flushing; RefillWand does that itself afterwards.
void TopControls::SetWandCount(std::uint32_t count) {
    scene_.gameInfo().setting().appSettingObject().Set(WAND_STORE_KEY, count);
    RefreshWand();
}

void TopControls::RefreshWand() {
    Container* const wand = FindControl(MAGIC_CONTROL_NAME);
    // There is no wand in free drawing, and no atlas after RemoveControls, when a video may still
    // end and bring its reward. The count is stored by then, and the next AddControls shows it.
    if (!wand || !atlas_)
        return;
    // The badge is replaced on every call, or old numbers would remain beneath the new one.
    if (DisplayObject* const old = wand->ChildByName(WAND_COUNT_IMAGE_NAME))
        old->RemoveFromParent();
    const std::uint32_t count = WandCount();
    ShowState(MAGIC_CONTROL_NAME, count > 0);
    if (count == 0)
        return;
    // The badge is measured by the "on" picture, in the control's own coordinates: on one 200 wide
    // it becomes 70 wide and sits in the lower left corner.
    const DisplayObject& picture = *wand->ChildAt(0);
    const Ref<Image> badge = wand->AddImage(atlas_->Find("magic_" + std::to_string(count)), {0, 0});
    badge->SetName(WAND_COUNT_IMAGE_NAME);
    badge->SetWidth(WAND_BADGE_WIDTH * picture.width());
    badge->SetScaleY(badge->scaleX());
    badge->SetY(picture.height() - badge->height());
}

void TopControls::OfferVideo() {
    // Set on every call, since AddControls may have brought another atlas since the last time.
    wandPopup_.SetAtlas(atlas_.get());
    wandPopup_.Init({{"magic_wand_video", [this] { WatchVideo(); }}});
    wandPopup_.ShowDialog();
}

void TopControls::WatchVideo() {
    GameInfo& gameInfo = scene_.gameInfo();
    gameInfo.soundMngr().PlayClickSound();
    AdWrapperInterface& ads = *gameInfo.adWrapper();
    // The popup stays open without a video, so the child can tap again when one has arrived.
    if (!ads.HasRewardedVideo()) {
        ads.LoadRewardedVideo();   // for the next tap
        return;
    }
    gameInfo.ReportRewardedVideoStart(WAND_PLACEMENT);
    // The charges come only through this callback; starting the video changes nothing yet.
    ads.ShowRewardedVideo(callbacks_.Bind([this] { RefillWand(); }));
}

/// What was earned is on disk at once.
void TopControls::RefillWand() {
    // Sets the full number and does not add to what is left.
    SetWandCount(WAND_CHARGES);
    scene_.gameInfo().setting().appSettingObject().FlushOrReport();
    scene_.gameInfo().ReportRewardedVideoCompletion(WAND_PLACEMENT);
    wandPopup_.CloseDialog();
}

}   // namespace ColoringApp
