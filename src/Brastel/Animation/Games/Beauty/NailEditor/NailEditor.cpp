/*
 * Leads the player from nail to nail and decides when the work is done. Init puts the bench's
 * layer on the screen, and UpdateNailImage starts filing, shaping or painting by the finger's
 * state and the mode. The tools report through callbacks, and ShowWayOn offers the next nail or
 * the end. NextHandler and Leave both go through LeaveNail, which must still see the old finger.
 */
#include "Brastel/Animation/Games/Beauty/NailEditor/NailEditor.h"

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"

#include <algorithm>

namespace Brastel {

Ref<Image> NewSalonButton(GameAtlas& atlas, std::string_view name, double scale) {
    const Ref<Image> button = atlas.NewImage(name);
    button->SetName(std::string(name));
    SetHeightKeepingShape(*button, 100 * scale);
    return button;
}

Ref<CoinsCounter> NewSalonCounter(const Visit& visit) {
    const auto counter = CoinsCounter::ForGame();
    const double margin = SALON_MARGIN * visit.scale();
    counter->SetPosition({visit.stageWidth() - margin - counter->width(), margin});
    return counter;
}

// ---- the screen ----

NailEditor::NailEditor(Visit& visit, const NailSupplies& supplies, HandFingers& fingers)
    : bench_(visit, supplies, fingers),
      coins_(NewSalonCounter(visit)),
      radarPictures_(supplies.hand.Frames("prgress_fin_")) {
    bench_.onFirstDecoration = [this] { NailDecorated(); };
    AddCorner();
    next_ = AddOnwardButton("forward_btn");
    done_ = AddOnwardButton("done_btn");
    visit.OnTap(next_, [this] { NextHandler(); });
    visit.OnTap(done_, [this] { Leave(); });
}

void NailEditor::AddCorner() {
    Visit& visit = bench_.visit;
    const double scale = visit.scale();
    const Ref<Image> back = NewSalonButton(bench_.supplies.assets, "home_btn", scale);
    back->SetPosition(Point{SALON_MARGIN, SALON_MARGIN} * scale);
    visit.OnTap(back, [this] { Leave(); });
    radar_ = Create<Image>(radarPictures_.front());
    radar_->SetScale(0.75 * scale);
    radar_->SetPosition({visit.stageWidth() - 20 * scale - radar_->width(),
                         coins_->y() + coins_->height() + 0.05 * visit.stageHeight()});
    bench_.controls->AddChild(back);
    bench_.controls->AddChild(coins_);
    bench_.controls->AddChild(radar_);
}

Ref<Image> NailEditor::AddOnwardButton(const std::string& name) {
    const Visit& visit = bench_.visit;
    const Ref<Image> button = bench_.supplies.assets.NewImage(name);
    button->SetName(name);
    button->SetPosition({visit.stageWidth() - SALON_MARGIN * visit.scale() - button->width(),
                         0.4 * (visit.stageHeight() - button->height())});
    // Pulse scales about the pivot, so from the middle the button swells evenly to all sides.
    button->AlignPivot(0.5, 0.5);
    bench_.controls->AddChild(button);
    return button;
}

void NailEditor::Init(std::uint32_t nailNumber, std::uint32_t handColor, NailType mode) {
    mode_ = mode;
    bench_.nailNumber = nailNumber;
    bench_.isSoundGateOpen = true;
    bench_.SetHandColor(handColor);
    bench_.visit.screen().AddChild(bench_.layer);
    bench_.visit.activity().gameInfo().ShowAdBanner();
    bench_.supplies.costs.coinsCounter = *coins_;
    coins_->RefreshValue();
    Hide(*done_);
    UpdateNailImage();
    // The nail must be up by now: the buttons are placed below its bounds, and choosing the first
    // tool asks for its content.
    if (mode_ == NailType::SHARP)
        painting_.AddColoringButtons();
}

// ---- one nail ----

void NailEditor::UpdateNailImage() {
    // Nails count from 1 and pictures from 0: nail 3 shows the picture at index 2.
    radar_->SetTexture(radarPictures_.at(bench_.nailNumber - 1));
    Hide(*next_);
    // For a broken nail the next button stays hidden until the shapes have arrived.
    if (!bench_.finger().isFiled())
        return filing_.ShowBrokenNail();
    bench_.ShowNail(bench_.NewNailPicture(bench_.finger().pictureName()));
    bench_.GetContentSprite();
    mode_ == NailType::BROKEN ? filing_.OfferShapes() : painting_.NailShown();
    ShowWayOn();
}

// FinishNail has already set the finger's Type, so this nail is in the count and 1 means the
// first. The way on is not shown here but when the shapes arrive.
void NailEditor::NailFiled() {
    collectedCoins_ += coins_->flyRandomCoins(bench_.nailBounds().center());
    if (std::ranges::count_if(bench_.fingers, &Nails::Finger::isFiled) == 1)
        ReportPhase("first_nail_sharped");
    if (IsEditingCompleted())
        ReportPhase("all_nails_sharped");
}

/// In painting mode a nail never loses its content, so each of the two reports comes once.
void NailEditor::NailDecorated() {
    if (std::ranges::count_if(bench_.fingers, &Nails::Finger::isDecorated) == 1)
        ReportPhase("first_nail_colored");
    if (IsEditingCompleted())
        ReportPhase("all_nails_colored");
    ShowWayOn();
}

bool NailEditor::IsEditingCompleted() const {
    return std::ranges::all_of(bench_.fingers,
                               mode_ == NailType::BROKEN ? &Nails::Finger::isFiled : &Nails::Finger::isDecorated);
}

// The two buttons are placed by the same rule, so next goes before done comes. While painting,
// next can be seen before the nail is decorated, but pulses only afterwards.
void NailEditor::ShowWayOn() {
    if (IsEditingCompleted()) {
        Hide(*next_);
        done_->SetVisible(true);
        return Pulse(*done_);
    }
    next_->SetVisible(true);
    if (mode_ == NailType::BROKEN || bench_.finger().isDecorated())
        Pulse(*next_);
}

// A second tween would start from the scale that the running one has reached: a button of scale 1
// caught at 1.2 would aim at 1.44.
void NailEditor::Pulse(Image& button) {
    if (!bench_.animator->HasTweensOf(button))
        bench_.animator->Animate(button, 0.5, EaseIn).ScaleTo(1.2 * button.scale()).Repeat(Tween::ENDLESS).Reverse();
}

// The tween goes first, or it would change the scale again after the reset.
void NailEditor::Hide(Image& button) {
    bench_.animator->RemoveTweensOf(button);
    button.SetScale(bench_.visit.scale());
    button.SetVisible(false);
}

void NailEditor::ReportPhase(const std::string& phase) const {
    const char* const key = mode_ == NailType::BROKEN ? "shapring_phase" : "coloring_phase";
    bench_.visit.activity().gameInfo().ReportEventWithProperties("manicure_editor", Value::Record({{key, phase}}));
}

// ---- going on ----

void NailEditor::NextHandler() {
    if (!next_->visible())
        return;   // it went while the finger was down
    bench_.PlayClick();
    LeaveNail();
    // Of five nails, 2 leads to 2 % 5 + 1 = 3, and 5 leads back to 0 + 1 = 1. LeaveNail has to
    // come before this, as finger() follows the number.
    bench_.nailNumber = bench_.nailNumber % bench_.fingers.size() + 1;
    UpdateNailImage();
    if (mode_ == NailType::SHARP)
        painting_.ShowHintOnManicureToolIfNeeded();
}

void NailEditor::LeaveNail() {
    filing_.PutAway();
    painting_.LeaveNail();
    // A nail filed just now may have no content yet, and UpdateContentBitmap does nothing without
    // one on show, so it is made first. A nail that is still broken gets no bitmap here.
    if (bench_.finger().isFiled()) {
        bench_.GetContentSprite();
        bench_.UpdateContentBitmap();
    }
}

/// Done and the back button: which handler hears of it depends on the work alone.
void NailEditor::Leave() {
    // A second tap after the layer is gone must not call a handler again.
    if (!isOpen())
        return;
    bench_.PlayClick();
    bench_.hint.Stop();
    LeaveNail();
    painting_.PutAway();
    bench_.animator->Purge();
    // Not before LeaveNail, whose snapshot needs the content in this layer.
    bench_.nailLayer->RemoveChildren();
    bench_.layer->RemoveFromParent();
    // The handlers come last, when the tools are put away, so one of them can call Init again.
    IsEditingCompleted() ? EditDoneHandler() : BackHandler();
}

}   // namespace Brastel
