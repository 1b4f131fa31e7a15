/*
 * Leads one visit through its phases: the hand rises, its nails are filed and painted, and the
 * photo is offered and taken. The salon's own parts hang on layer_, which leaves the screen while
 * the editor or the gallery is in front; takesTaps reads this from its parent. The editor changes
 * the fingers, and the hand is drawn from them again when it closes. AddButtons creates the tools
 * and the camera, so EnterPhase and ShowHints must not run before it.
 */
#include "Brastel/Animation/Games/Beauty/StyleManicure/NailSalon.h"

#include "Brastel/Animation/Games/Shared/Photographer.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"

#include <cmath>

namespace Brastel {
namespace {

constexpr std::uint32_t HAND_COLORS = 5;
constexpr double HAND_RISE_SECONDS = 1;
constexpr double MARKS_AFTER_SECONDS = 0.5;
constexpr double TOOL_HINT_AFTER_SECONDS = 1.5;
constexpr double SALON_BUBBLES_AFTER_SECONDS = 2;

}   // namespace

// ---- the screen ----

NailSalon::NailSalon(StyleManicureActivity& game) : Visit(game), game_(game), backgroundIndex_(game.firstBackground_) {
    ShowBackground();
    bar_->SetWidth(stageWidth());
    // SetWidth has just fixed the horizontal scale, and the bar becomes half as high again as its
    // proportions would give. Its height is read only after this.
    bar_->SetScaleY(1.5 * bar_->scaleX());
    bar_->SetY(stageHeight() - bar_->height());
    screen().AddChild(layer_);
    layer_->AddChild(hand_);
    layer_->AddChild(bar_);

    hand_->UpdateNails(fingers_);
    // Puts the hand's top at the edge of the bar, which was added later and covers it until it
    // rises. The sprite is still at x 0, so the centre of its picture is the offset to take off:
    // with a stage 768 wide and a centre at 300, x becomes 84.
    hand_->SetPosition({stageWidth() / 2 - hand_->Hand().Bounds(layer_.get()).center().x, bar_->y()});
    hand_->NailClickHandler = [this](std::uint32_t nailNumber) {
        if (takesTaps())
            OpenEditor(nailNumber);
    };
    editor_.EditDoneHandler = [this] { NailEditingDone(); };
    editor_.BackHandler = [this] { NailEditorBackHandler(); };
}

void NailSalon::Start() {
    game_.ReportStartEvent();
    // The rise and the load may end in either order, and the buttons come after both. Until then
    // the phase stays RISING and taps on the nails are ignored.
    const Callback oneIsReady = AfterCalls(2, Bind([this] { AddButtons(); }));
    // How far the hand reaches below the bar's upper edge. With the bar at 900 and the hand's
    // bottom at 1600 it is 700, so the hand moves from 900 to 200 and its bottom rests on the bar.
    const double rise = hand_->Bounds(layer_.get()).bottom() - bar_->y();
    animator().Animate(*hand_, HAND_RISE_SECONDS).Y(hand_->y() - rise).OnComplete(oneIsReady);
    Load(game_.afterTheRise_, oneIsReady);
}

void NailSalon::AddButtons() {
    const double margin = SALON_MARGIN * scale();
    const Ref<Image> back = NewSalonButton(atlas_, "home_btn", scale());
    back->SetName("back_button");
    back->SetPosition({margin, margin});
    layer_->AddChild(back);
    // Bound without OnButton, as Leave plays the click sound itself.
    OnTap(back, [this] { AskToLeave(); });

    camera_ = AddToggle("camera_btn", 100 * scale());
    camera_->SetPosition({stageWidth() - camera_->width() - margin, 0.35 * (stageHeight() - camera_->height())});
    OnButton(camera_, [this] { TakePhoto(); });
    AddLeftColumn();
    nailTool_ = AddToggle("nail_type", 0.85 * bar_->height());
    brushTool_ = AddToggle("coloring_btn", 0.85 * bar_->height());
    for (const Ref<ToggleButton>& tool : {nailTool_, brushTool_}) {
        // Both tools share the middle of the bar. EnterPhase shows one of them at a time.
        tool->SetPosition(bar_->Bounds(layer_.get()).center() - Point{tool->width(), tool->height()} * 0.5);
        OnButton(tool, [this] { OpenEditor(1); });
    }
    layer_->AddChild(coins_);

    galleryButton_ = NewSalonButton(atlas_, "gallery_btn", scale());
    galleryButton_->SetPosition({back->x() + back->width() + margin, back->y()});
    layer_->AddChild(galleryButton_);
    OnButton(galleryButton_, [this] { Load(game_.forTheGallery_, [this] { OpenGallery(); }); });
    RefreshGalleryButton();

    // Needs both tools and the camera, which it switches. It also ends RISING, and with that taps
    // begin to count.
    EnterPhase(Phase::FILING);
    ShowHints();
}

void NailSalon::AddLeftColumn() {
    const Ref<Image> fur = NewSalonButton(atlas_, "hand_color_btn", scale());
    const Ref<Image> view = NewSalonButton(atlas_, "bgs_btn", scale());
    view->SetY(fur->height() + SALON_MARGIN * scale());
    leftColumn_->AddChild(fur);
    leftColumn_->AddChild(view);
    // Placed after the buttons are in, because the column's height comes from them. With the bar
    // at 900 and a column of 300 the y is 0.85 * 600 = 510.
    leftColumn_->SetPosition({SALON_MARGIN * scale(), 0.85 * (bar_->y() - leftColumn_->height())});
    layer_->AddChild(leftColumn_);
    OnButton(fur, [this] {
        // Runs from 1 to HAND_COLORS and round again: 4 gives 5, and 5 gives 5 % 5 + 1 = 1. Zero
        // would have no picture.
        handColor_ = handColor_ % HAND_COLORS + 1;
        hand_->UpdateHand(handAtlas_.Get("hand_" + std::to_string(handColor_)));
    });
    OnButton(view, [this] { NextBackground(); });
}

Ref<ToggleButton> NailSalon::AddToggle(const std::string& name, double height) {
    const auto toggle = Create<ToggleButton>(atlas_.Get(name + "_locked"), atlas_.Get(name));
    toggle->SetName(name);
    SetHeightKeepingShape(*toggle, height);
    layer_->AddChild(toggle);
    return toggle;
}

void NailSalon::OnButton(const Ref<DisplayObject>& button, Callback onTap) {
    OnTap(button, [this, onTap = std::move(onTap)] {
        // Asked at the moment of the tap, and before the sound, so that an ignored tap stays
        // silent.
        if (!takesTaps())
            return;
        game_.gameInfo().soundMngr().PlayClickSound();
        onTap();
    });
}

/// A second finger may have been down since before the editor opened, or before the photo.
bool NailSalon::takesTaps() const {
    // Without a parent the layer is off the screen, which means that the editor or the gallery is
    // open.
    return layer_->parent() && phase_ != Phase::RISING && phase_ != Phase::PHOTO_TAKEN;
}

void NailSalon::NextBackground() {
    game_.backgrounds_[backgroundIndex_].group->Unload();   // it stays in sight until the next one is there
    backgroundIndex_ = (backgroundIndex_ + 1) % game_.backgrounds_.size();
    Load(*game_.backgrounds_[backgroundIndex_].group, [this] { ShowBackground(); });
}

void NailSalon::ShowBackground() {
    // Empty on the first call, which comes from the constructor.
    if (background_)
        background_->RemoveFromParent();
    background_ = AddBackground(game_.backgrounds_[backgroundIndex_].picture->texture(), Fit::COVER);
}

void NailSalon::EnterPhase(Phase phase) {
    phase_ = phase;
    const auto offer = [](ToggleButton& tool, bool isOffered) {
        tool.SetSelected(isOffered);
        tool.SetVisible(isOffered);
    };
    offer(*nailTool_, phase == Phase::FILING);
    // The brush remains after painting, so the child can go on decorating while the photo is on
    // offer.
    offer(*brushTool_, phase != Phase::FILING);
    offer(*camera_, phase == Phase::PHOTO_OFFERED);
    hand_->HintShowPhase = phase == Phase::FILING ? NailType::BROKEN : NailType::SHARP;
}

// ---- hints ----

void NailSalon::ShowHints() {
    // AddHints removes the earlier marks first, so coming back from the editor again and again
    // does not pile them up.
    After(MARKS_AFTER_SECONDS, [this] { hand_->AddHints(fingers_); });
    if (phase_ == Phase::PHOTO_OFFERED)
        return HintManager::ShowClickHint(pointer_,
                                          camera_->position() + Point{camera_->width() / 2, 0.65 * camera_->height()});
    // The tool is picked when the time is up, from the phase of that moment. The id is kept so
    // that StopHints can cancel a hint that has not appeared yet.
    toolHint_ = After(TOOL_HINT_AFTER_SECONDS, [this] {
        const ToggleButton& tool = phase_ == Phase::FILING ? *nailTool_ : *brushTool_;
        HintManager::ShowClickHint(sidePointer_, tool.Bounds(layer_.get()).center() + Point{pointer_.HintWidth(), 0});
    });
}

void NailSalon::StopHints() {
    pointer_.Stop();
    sidePointer_.Stop();
    animator().CancelCall(toolHint_);
}

// ---- the editor ----

void NailSalon::OpenEditor(std::uint32_t nailNumber) {
    // The pointers are given screen() and not layer_, so taking the layer away would not hide
    // them, and a pending hint could turn up over the editor.
    StopHints();
    layer_->RemoveFromParent();
    editor_.Init(nailNumber, handColor_, phase_ == Phase::FILING ? NailType::BROKEN : NailType::SHARP);
    game_.gameInfo().ShowInterstitialAd();
}

void NailSalon::NailEditingDone() {
    const bool wasFiling = editor_.EditorType() == NailType::BROKEN;
    // Once the photo is on offer the nails can be edited again, and the finished stage is not
    // reported a second time.
    if (phase_ != Phase::PHOTO_OFFERED)
        game_.gameInfo().ReportEventWithParam("manicure_complete_stage", wasFiling ? "sharpening" : "manicure");
    // Has to come before NailEditorBackHandler, whose ShowHints chooses the pointer by the phase.
    EnterPhase(wasFiling ? Phase::PAINTING : Phase::PHOTO_OFFERED);
    NailEditorBackHandler();
}

void NailSalon::NailEditorBackHandler() {
    game_.gameInfo().HideAdBanner();
    screen().AddChild(layer_);
    hand_->UpdateNails(fingers_);
    coins_->RefreshValue();
    ShowHints();
}

// ---- the gallery ----

void NailSalon::OpenGallery() {
    // The editor may have been opened or the photo begun since the tap, and the gallery must not
    // cover either.
    if (!takesTaps())
        return;   // the child has gone on while it loaded
    GalleryGrid& gallery = *game_.gallery_;
    gallery.InitGrid(*atlas_.Atlas(), *game_.frames_.Atlas(), atlas_.Get("home_btn"), game_.album_.texture());
    gallery.SetBackground(game_.album_.texture());
    gallery.GalleryImageFooterUpdate = [this](Container& footer, DisplayObject& photo) {
        shareFooter_.UpdateImageFooter(footer, photo);
    };
    gallery.BackButtonHandler = Bind([this] { BackFromGallery(); });
    StopHints();
    layer_->RemoveFromParent();
    screen().AddChild(game_.gallery_);
    game_.gameInfo().ShowInterstitialAd();
}

void NailSalon::ReportShare(const std::string& app) const {
    game_.gameInfo().ReportEvent(app == ShareFooter::ANY_APP ? "dressing_globalShare" : "dressing_shared_" + app);
}

void NailSalon::BackFromGallery() {
    game_.forTheGallery_.Unload();
    screen().AddChild(layer_);
    RefreshGalleryButton();
}

void NailSalon::RefreshGalleryButton() {
    galleryButton_->SetVisible(game_.gallery_->PhotosNumber() > 0);
}

// ---- the photo ----

void NailSalon::TakePhoto() {
    StopHints();
    // Makes takesTaps false from here on and hides the camera.
    EnterPhase(Phase::PHOTO_TAKEN);
    leftColumn_->SetVisible(false);
    layer_->SetTouchable(false);

    // The small addition keeps a height that comes out as 699.9999999 from being cut to 699
    // instead of 700.
    const double side = std::trunc(hand_->Hand().height() + 1e-6);
    // A square on whole pixels, centred across the hand. With x 100, width 800 and side 700 it
    // begins at 100 + 50 = 150.
    const Rectangle view{std::round(hand_->x() + (hand_->width() - side) / 2), std::round(hand_->y()), side, side};
    // Just the background and the hand are handed over as subjects, so the bar and the buttons are
    // not among them.
    photo_.emplace(*this, SlowPhoto::Subjects{background_, hand_}, screen(), view, [this](Ref<Bitmap> picture) {
        // The first photo saved is what brings the gallery button into sight.
        game_.gallery_->Save(std::move(picture), Bind([this] { RefreshGalleryButton(); }));
    });
    Photographer{handAtlas_.Get("camera_man"), game_.flash_.texture(), game_.cameraSound_}.Come(*this, screen());
    After(SALON_BUBBLES_AFTER_SECONDS, [this] { BlowTheBubbles(); });
}

void NailSalon::BlowTheBubbles() {
    reward_.emplace(*this, coins_,
                    PhotoReward::Setting{.bubbles = atlas_,
                                         .odds = {0, 6, 3, 1},
                                         .videoName = "manicure_double_coins",
                                         .popup = game_.popup_,
                                         .popupPictures = handAtlas_,
                                         .earlierCoins = editor_.CollectedCoins()});
}

// ---- leaving ----

void NailSalon::Paused() {
    // Empty until the camera is used. Stop comes through here as well, so Finish may be called
    // more than once.
    if (photo_)
        photo_->Finish();   // the app may never come back
}

void NailSalon::Leave() {
    game_.gameInfo().soundMngr().PlayClickSound();
    End();
}

void NailSalon::Stop() {
    Paused();
    game_.costs_.ClearTrackers();   // the price list outlives this visit
    // Leaving straight from the editor bypasses NailEditorBackHandler, which otherwise hides the
    // banner.
    if (editor_.isOpen())
        game_.gameInfo().HideAdBanner();
}

}   // namespace Brastel
