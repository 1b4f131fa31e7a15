/*
 * Takes the chosen load through the wash in a chain where the end of one step opens the next. A
 * pile dropped on the drum closes the machine and makes the bottle draggable; a bottle over the
 * drawer pours, and the ends of two clips put it back and fill the drawer. Only then is
 * detergentCompleted_ set, and the power button starts the timer, whose last frame leads to
 * onWashed_. A missed drop brings the same step back.
 */
#include "Brastel/Animation/Games/Care/Laundry/WashingPhase.h"

#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr Point PILE_IN_DRUM{0.9, 0.75};   // of the drum's size
constexpr double BOTTLE_ON_DRAWER = 0.1;
constexpr double POURING_DEGREES = 300;
constexpr double DRAWER_FRAMES_PER_SECOND = 12;
constexpr double LIQUID_FRAMES_PER_SECOND = 6;
constexpr double TIMER_FRAMES_PER_SECOND = 2;
constexpr double SECONDS_AFTER_WASH = 0.1;

}   // namespace

WashingPhase::WashingPhase(const LaundryDay& day, const SortingPhase::Choice& choice, Callback onWashed)
    : LaundryPhase(day),
      onWashed_(std::move(onWashed)),
      kind_(BasketWord(choice.load.kind)),
      basket_(choice.basket),
      bottle_(choice.bottle),
      cap_(choice.cap) {
    ReportStartPhase("washing");
    detergent_->AddChild(bottle_);
    detergent_->AddChild(cap_);
    // A central pivot lets OfferDetergent swell bottle and cap around their middle.
    detergent_->AlignPivot(0.5, 0.5);
    scene_->AddChild(detergent_);
    for (const char* button : {"btn_off", "btn_on"})
        day.visit.OnTap(machine_[button], Callback(callbacks_.Bind([this] { MachinePowerbuttonClicked(); })));
    machine_.PopIn();
    BringBasket();
    const Rectangle slot = files_.machine.Place("choosen_basket");
    // The lowest the onlooker may stand: with a stage 1000 high, a banner of 100 and a scale of 1,
    // that is 890.
    const double aboveBanner = day.visit.stageHeight() - day.visit.activity().bannerHeight() - 10 * scale_;
    day.onlooker.StandAt({slot.x - 400 * scale_, std::min(slot.y + 0.6 * slot.height, aboveBanner)}, scale_, 2);
}

// ---- the clothes ----

void WashingPhase::BringBasket() {
    const Rectangle slot = files_.machine.Place("choosen_basket");
    basket_->AlignPivot(0.5, 0.5);
    // Fits the basket to the slot's width: a place 300 wide in a slot of 150 gives a scale of 0.5.
    basket_->SetScale(slot.width / basket_->place().width);
    basket_->SetPosition({slot.x, slot.y});
    scene_->AddChild(basket_);
    // The clothes must take touches again, so that a finger on one of them can drag the pile.
    for (const Ref<DisplayObject>& cloth : pile_->children())
        cloth->SetTouchable(true);
    pile_->AlignPivot(0.5, 0.5);
    pileTracker_.StartTracking(pile_);
    files_.machine.PopIn("choosen_basket", *basket_);
    HintAfter(1.5, [this] { ShowLoadHint(); });
}

void WashingPhase::ShowLoadHint() {
    ShowMoveHint(basket_->HintPoint(), drum_.center(), 1.5, 3);
}

// Runs when a drag of the pile begins. The pile leaves the basket and is sized for the drum at
// once: for a drum of 200 by 200 it becomes 180 by 150.
void WashingPhase::LiftPile() {
    StopHandHint();
    basket_->TakeOutContent(*scene_);
    pile_->SetWidth(PILE_IN_DRUM.x * drum_.width);
    pile_->SetHeight(PILE_IN_DRUM.y * drum_.height);
}

// A pile that merely touches the drum is accepted. After a miss the tracker is left running, so
// the pile can be dragged again from the basket.
void WashingPhase::DropPile() {
    if (!drum_.Intersects(pile_->StageBounds())) {
        PlayIncorrectDrop();
        basket_->PutBackContent();
        return ShowLoadHint();
    }
    PlayCorrectDrop();
    pileTracker_.StopTracking();
    pile_->SetTouchable(false);
    pile_->SetPosition(drum_.center());
    CloseMachine();
}

// ---- the detergent ----

void WashingPhase::CloseMachine() {
    machine_["machine_opened"]->SetVisible(false);
    machine_["machine_closed"]->SetVisible(true);
    scene_->AddChild(machine_["machine_closed"]);
    PlayNamed("door");
    // The bottle can be dragged from here on, so the detergent cannot come before the clothes.
    bottleTracker_.StartTracking(bottle_);
    OfferDetergent();
}

// Called after the door closes and again after each missed drop of the bottle. The endless
// swelling goes on until LiftBottle removes it.
void WashingPhase::OfferDetergent() {
    clock_->Animate(*detergent_, 0.3).ScaleTo(1.025).Repeat(Tween::ENDLESS).Reverse();
    ShowMoveHint(bottleBounds_.center(), {drawer_.center().x, drawer_.y + drawer_.height / 4},
                 kind_ == "white" ? 1.2 : 0.8, 3);
}

void WashingPhase::LiftBottle() {
    StopHandHint();
    clock_->RemoveTweensOf(*detergent_);
    // The swelling may have stopped anywhere between 1 and 1.025.
    detergent_->SetScale(1);
    openDrawer_ = PlayClip(files_.mainAtlas.Frames("box"), DRAWER_FRAMES_PER_SECOND);
    FitInto("box_1", openDrawer_);
    scene_->AddChild(bottle_);
}

// Runs during the drag, so pouring starts as soon as the bottle lies far enough over the drawer,
// without being let go. Pour stops the tracker, which keeps it from starting twice.
void WashingPhase::MoveBottle() {
    cap_->SetVisible(false);
    if (LiesOn(bottle_->StageBounds(), drawer_, BOTTLE_ON_DRAWER))
        Pour();
}

void WashingPhase::Pour() {
    bottleTracker_.StopTracking();
    bottle_->SetTouchable(false);
    bottle_->SetRotation(Utils::deg2rad(POURING_DEGREES));

    const Ref<Container> pouring = Create<Container>();
    const Ref<Clip> stream =
        PlayClip(files_.mainAtlas.Frames(kind_ + "_liquid"), LIQUID_FRAMES_PER_SECOND, [this, pouring] {
            // The order matters: PutBottleBack removes the clip in openDrawer_, and FillDrawer
            // then stores a new one there. The other way round, the new clip would be removed.
            pouring->RemoveFromParent();
            PutBottleBack();
            FillDrawer();
        });
    const double fall = bottleBounds_.height / 2;
    // Masks the stream. With a bottle 200 high and a drawer 90 wide, the liquid shows from 100
    // above the drawer's top to 30 below it.
    const Ref<Quad> aboveDrawer = Create<Quad>(drawer_.width, fall + drawer_.width / 3);
    stream->SetScale(scale_);
    stream->SetMask(aboveDrawer);
    pouring->AddChild(aboveDrawer);
    pouring->AddChild(stream);
    pouring->SetPosition({drawer_.x, drawer_.y - fall});
    scene_->AddChild(pouring);
    bottle_->SetPosition(pouring->position() + Point{stream->width(), 0});
    PlayNamed("liquid");
}

void WashingPhase::PutBottleBack() {
    // Index 0 puts the bottle behind the cap again.
    detergent_->AddChild(bottle_, 0);
    bottle_->SetRotation(0);
    bottle_->SetPosition(bottlePlace_);
    cap_->SetVisible(true);
    // Needs the clip that LiftBottle stores at the start of each drag.
    std::exchange(openDrawer_, nullptr)->RemoveFromParent();
}

void WashingPhase::FillDrawer() {
    std::vector<Ref<Texture>> frames;
    // Pictures with "liquid" in their name belong to the stream and are left out of the filling
    // drawer.
    for (const std::string& name : files_.machine.Names(kind_ + "_"))
        if (name.find("liquid") == std::string::npos)
            frames.push_back(files_.machine.Picture(name));
    openDrawer_ = PlayClip(std::move(frames), LIQUID_FRAMES_PER_SECOND, [this] {
        detergentCompleted_ = true;
        openDrawer_->RemoveFromParent();
        ShowClickHint(machine_["btn_on"]->StageBounds().center());
    });
    FitInto("box_1", openDrawer_);
}

// ---- the wash ----

void WashingPhase::MachinePowerbuttonClicked() {
    // The flag is set only once the detergent is in, because || stops at its first true operand;
    // an early tap therefore does not use up the start.
    if (!detergentCompleted_ || std::exchange(timerStarted_, true))
        return;
    machine_["btn_on"]->SetVisible(false);
    machine_["red"]->SetVisible(false);
    StartTimer();
}

void WashingPhase::StartTimer() {
    StopHandHint();
    std::vector<Ref<Texture>> frames;
    // Frames are fetched by number, which fixes their order. The still pictures are hidden because
    // the clip shows the same textures.
    for (std::size_t frame = 1; frame <= files_.machine.Names("timer").size(); ++frame) {
        const Ref<Image> image = machine_["timer_" + std::to_string(frame)];
        image->SetVisible(false);
        frames.push_back(image->texture());
    }
    // Must be read before frames is moved into the clip. With 8 frames it is "timer_8", whose
    // callback comes after 7 / 2 = 3.5 seconds, and onWashed_ 0.1 later.
    const std::string lastFrame = "timer_" + std::to_string(frames.size());
    FitInto(lastFrame, PlayClip(std::move(frames), TIMER_FRAMES_PER_SECOND, [this] {
                clock_->RemoveTweensOf(*pile_);
                clock_->DelayCall([this] { CallOnce(onWashed_); }, SECONDS_AFTER_WASH);
            }));
    // One full turn a second around the pivot set in BringBasket, until the timer's last frame
    // removes the tween.
    clock_->Animate(*pile_, 1).Rotation(2 * PI).Repeat(Tween::ENDLESS);
    PlayNamed("machine");
    day_.onlooker.Dance();
}

Ref<Clip> WashingPhase::PlayClip(std::vector<Ref<Texture>> frames, double framesPerSecond, Callback onLastFrame) {
    const Ref<Clip> clip = Create<Clip>(std::move(frames), framesPerSecond);
    clip->SetLooping(false);
    clip->SetTouchable(false);
    clock_->Add(clip);
    // The callback comes when the last frame appears, not when its time is over: 6 frames at 12
    // per second give 5 / 12 of a second.
    if (onLastFrame)
        clock_->DelayCall(std::move(onLastFrame), (clip->frameCount() - 1) / framesPerSecond);
    return clip;
}

// Expects an unscaled clip. The smaller ratio keeps it whole and in proportion: a clip of 200 by
// 100 in a box of 100 by 60 is scaled by 0.5 to 100 by 50.
void WashingPhase::FitInto(const std::string& place, const Ref<Clip>& clip) {
    const Rectangle box = files_.machine.Place(place);
    clip->SetScale(std::min(box.width / clip->width(), box.height / clip->height()));
    Utils::CenterAt(*clip, box.center());
    scene_->AddChild(clip);
}

}   // namespace Brastel
