/*
 * Carries out the bath from the chosen tub to the dry lamb. Each phase puts out a strip of cards;
 * the chosen one changes the tool or the water, and dragging feeds strokes to Soaping, Rinsing or
 * Drying, whose numbers set the foam, the drops and the progress bar. A finished count leads to
 * the Go button, and DoneBtnClicked in BathScene.cpp starts the next phase. The order matters:
 * StartSoap sets up the bar, washingArea_ and patches_ that the later phases use, and the end of
 * the rinsing hangs up the drops that drying takes away.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/Bath/BathScene.h"

#include "Brastel/Assets/AssetsPositionerInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/DeviceFacts.h"

#include <cctype>

namespace Brastel::PetCare {
namespace {

constexpr std::string_view SHOWER_CARD = "selection_";

/// "soap_03" leaves "bubbles_3".
std::string FoamOfSoap(std::string soap) {
    // Reading the digits as a number drops leading zeros. The letter is taken as unsigned char
    // because isdigit is undefined for negative values.
    std::erase_if(soap, [](unsigned char letter) { return !std::isdigit(letter); });
    return "bubbles_" + std::to_string(ReadUnsigned(soap));
}

}   // namespace

// ---- the tub ----

void BathScene::BathtubSelected(const Image& choice) {
    hint_.Stop();
    tub_->SetTexture(choice.texture());
    // Drain later goes by this name to find the one tub with another shape.
    tub_->SetName(choice.name());
    PlayAnimationThenResume("dirty_wow", "dirty_idle");
    // The strip stays, so another tub may be chosen; AddDoneBtn does nothing the second time.
    AddDoneBtn(Phase::BATH_SELECTION);
}

// ---- soap ----

void BathScene::StartSoap() {
    animal_.Play("dirty_idle");
    needsToolHint_ = true;
    progressBar_ = play_.InitProgressbar("bath");

    // For a tub 409 high at y 500 this is 500 + 152 = 652.
    const double waterLine = tub_->y() + TUB_WATER_LINE * tub_->height();
    const Ref<Image> suds = files_.pictures.getImages("b_1_").at(0);
    suds->SetPosition({tub_->x() + 0.05 * tub_->width(), waterLine - suds->height()});
    suds->SetWidth(0.9 * tub_->width());
    suds->SetTouchable(false);
    AddChild(suds);

    // From the top of the resting lamb down to the water. Patches wholly below it could not be
    // reached by the soap, so they are left out of the count.
    washingArea_ = {animalPlace_.x, animalPlace_.y, animalPlace_.width, waterLine - animalPlace_.y};
    for (const Ref<Image>& patch : animal_.FoamPatches())
        if (patch->Bounds(this).Intersects(washingArea_))
            patches_.push_back(patch);
    // Made after the loop, since Stroke and Foam use the same indices as patches_. With no patches
    // it would be done at once.
    soaping_ = Soaping(patches_.size());
    InitSelector({.prefix = "soap", .onSelected = &BathScene::SoapSelected, .margin = 0.25});
}

void BathScene::SoapSelected(const Image& choice) {
    // The picture serves just for its texture. Patches take it on when the soap passes over them,
    // so after a change of soap the others keep their old foam.
    foam_ = NewImage(FoamOfSoap(choice.name()))->texture();
    HandTool(choice, 1.1, soapDrag_);
    PlayAnimationThenResume("dirty_wow", "dirty_idle");
}

void BathScene::OnSoapMove() {
    const Rectangle soap = tool_->Bounds(this);
    if (!soap.Intersects(washingArea_))
        return;
    needsToolHint_ = false;
    PlayToolSound("soap");
    // First contact with the wool. The pending return to dirty_idle from SoapSelected is
    // cancelled, or it would break into this reaction.
    if (!reaction_) {
        clock().CancelCall(resume_);
        reaction_ = animal_.PlayOnce("dirty_soap");
    }
    if (hasReactionEnded() && RandomChance(0.5))
        reaction_ = PlayAnimationThenResume("dirty_bubble", "dirty_soap");

    std::vector<bool> isUnderSoap;
    for (const Ref<Image>& patch : patches_) {
        // A patch 40 wide counts once the soap covers more than 4 of its width.
        isUnderSoap.push_back(soap.Intersection(patch->Bounds(this)).width > 0.1 * patch->width());
        if (isUnderSoap.back() && patch->texture() != foam_)
            patch->SetTexture(foam_);
    }
    // Stroke may also fill patches beside the soap, so the alpha of the whole list is set
    // afterwards.
    soaping_.Stroke(isUnderSoap);
    for (std::size_t patch = 0; patch < patches_.size(); ++patch)
        patches_[patch]->SetAlpha(soaping_.Foam(patch));
    progressBar_->SetValue(soaping_.progress());
    // Reached again on further moves after the end; AddDoneBtn ignores the repeats.
    if (soaping_.isDone())
        AddDoneBtn(Phase::SOAPING);
}

void BathScene::OnSoapStopDrag() {
    // Before the soap is put away, as the hint starts from tool_. Soap that has not yet touched
    // the lamb stays out and is pointed at again.
    ShowToolHint();
    if (currentPhase_ == Phase::SOAPING)
        PutToolAway();
}

// ---- the shower ----

void BathScene::StartShower() {
    InitSelector({.prefix = std::string(SHOWER_CARD),
                  .onSelected = &BathScene::ShowerSelected,
                  .isAlignedLeft = false,
                  .hasHint = false});
    shower_ = Create<HandShower>(play_, animalPlace_.y, Drain());
    AddAbove(shower_, *animal_.sprite());
    // OnShowerMove moves the head through MoveBy, which keeps it within limits and bends the hose,
    // so the tracker must not place it as well.
    showerDrag_.disableLocationUpdate = true;
    showerDrag_.StartTracking(Ref(shower_->head()));
    animal_.Play("dirty_idle");
}

/// From the water in the tub downwards.
Rectangle BathScene::Drain() const {
    // The cup is narrower than its picture: 590 by 409 at (100, 300), it drains from x 255 and y
    // 431 over a width of 285.
    const bool isCup = tub_->name() == "bathtub_12";
    const double top = tub_->y() + (isCup ? 131.0 / 409 : TUB_WATER_LINE) * tub_->height();
    return {tub_->x() + (isCup ? 155.0 / 590 : 0) * tub_->width(), top, (isCup ? 285.0 / 590 : 1) * tub_->width(),
            play_.stageHeight() - top};
}

void BathScene::ShowerSelected(const Image& choice) {
    // After the rinsing SetKind would turn the water on again. The card "selection_blue" gives the
    // kind "blue".
    if (!rinsing_.isDone())
        shower_->SetKind(choice.name().substr(SHOWER_CARD.size()));
}

void BathScene::OnShowerMove(const Touch& touch) {
    shower_->MoveBy(touch.MovementIn(*this));
    // Only the head's left edge and the lamb's sides are compared, so its height above the lamb
    // makes no difference.
    const double left = shower_->head().Bounds(this).x;
    if (rinsing_.isDone() || left <= animalPlace_.x || left >= animalPlace_.right())
        return;
    rinsing_.Stroke();
    PlayToolSound("shower");
    if (hasReactionEnded())
        reaction_ = animal_.PlayOnce(RandomChance(0.5) ? "dirty_shock" : "dirty_satisfied");
    // The foam fades evenly: after 75 of the 150 strokes the alpha is 0.5 and the bar stands at
    // 52.5.
    for (const Ref<Image>& patch : patches_)
        patch->SetAlpha(rinsing_.foam());
    progressBar_->SetValue(rinsing_.progress());
    if (!rinsing_.isDone())
        return;
    // Runs once, with the last stroke, because later moves return at the check above.
    animal_.Play("clean_idle");
    shower_->TurnOff();
    AddWaterToAnimal();
}

void BathScene::OnShowerStopDrag() {
    if (!rinsing_.isDone())
        return;
    showerDrag_.StopTracking();
    shower_->RemoveFromParent();
    // The Go button waits for the strip to be gone. StartDrying puts a new one into selector_,
    // which the end of this slide would otherwise remove.
    SlideSelectorAway([this] { AddDoneBtn(Phase::SHOWERING); });
}

/// Drops that blink in the wool, and after them one more for each that falls from there.
void BathScene::AddWaterToAnimal() {
    AssetsPositionerInfo places(files_.dropsPositioner, 1, 1);
    for (const std::string& name : places.OrderedPositionNames())
        places.AssignObjectToSprite(name, NewImage("drop"), *drops_);
    drops_->SetName("dropSprite");
    animal_->AddChild(drops_);
    // The drops move in the coordinates of drops_, so the floor is converted, which needs drops_
    // to hang on the lamb already.
    const double floor = drops_->StageToLocal({0, 0.85 * tub_->StageBounds().bottom()}).y;
    // A copy of the list, since the loop adds children to drops_. The falling drops thus come
    // after the hanging ones, the order in which drying takes them from the front.
    for (const Ref<DisplayObject>& drop : std::vector(drops_->children())) {
        const Ref<Image> falling = Utils::CloneImage(static_cast<const Image&>(*drop));
        drops_->AddChild(falling);
        clock()
            .Animate(*falling, 1.5)
            .Y(floor)
            .Alpha(0)
            .Repeat(Tween::ENDLESS)
            .PauseBetweenRuns(EffectRandomBetween(0, 1));
        clock().Animate(*drop, 1.5).Alpha(0.3).Repeat(Tween::ENDLESS).PauseBetweenRuns(EffectRandomBetween(0, 1));
    }
}

// ---- drying ----

void BathScene::StartDrying() {
    InitSelector({.prefix = "hairdryer_", .onSelected = &BathScene::HairDryerSelected, .cardsPerPage = 2});
    shower_ = nullptr;
    animal_.Play("clean_idle");
    // Forgets the shower's reaction, so that the first move of a dryer can start its own.
    reaction_ = nullptr;
    needsToolHint_ = true;
}

void BathScene::HairDryerSelected(const Image& choice) {
    if (!drying_.isDone())
        HandTool(choice, 0, dryerDrag_);
}

void BathScene::OnHairdrayerMove() {
    if (drying_.isDone() || !tool_->Bounds(this).Intersects(washingArea_))
        return;
    needsToolHint_ = false;
    // The stroke counts even when no drop is left to take. Drops go after 20 strokes, the eleventh
    // after 16, so drying takes 276 in all.
    if (drying_.Stroke() && drops_->childCount() > 0) {
        // The drop's tween repeats without end and has to be stopped separately.
        clock().RemoveTweensOf(*drops_->ChildAt(0));
        drops_->ChildAt(0)->RemoveFromParent();
    }
    progressBar_->SetValue(drying_.progress());
    if (tool_->name() == "hairdryer_2")
        PlayToolSound("hairDrayer");
    if (hasReactionEnded())
        reaction_ = animal_.PlayOnce(tool_->name() == "hairdryer_1" ? "clean_wepping" : "clean_hair_drier");
    if (!drying_.isDone())
        return;
    animal_.Play("clean_idle");
    AddDoneBtn(Phase::DRYING);
}

void BathScene::OnHairdrayerStopDrag() {
    ShowToolHint();
    if (!drying_.isDone())
        return;
    PutToolAway();
    SlideSelectorAway(nullptr);
}

void BathScene::FinishScene() {
    // Written on the last Go, so a bath that is left earlier does not count.
    play_.statusManager().Update(animal_->name(), "washLastTime", NowMs());
    play_.AnimalDressStart(animal_);
}

}   // namespace Brastel::PetCare
