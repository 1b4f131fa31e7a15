/*
 * Takes the dishes through scrubbing, rinsing and handing over, each step started by a callback of
 * the one before. PickDish brings dish and sponge; Scrub counts moves until ReleaseSponge may pass
 * on to the faucet; Rinse counts drops until a second tap closes the water and the second paw
 * comes. DropDish then leads to HandOver or CleanDishFailed, and from there to the next dish or
 * the results. moveCounter_ serves scrubbing and rinsing in turn, so it is set to 0 before each.
 */
#include "Brastel/Animation/Games/Care/Dishes/HandWashing.h"

#include "Brastel/Assets/IAsset.h"
#include "Brastel/Utils/Utils.h"

#include <numeric>

namespace Brastel {
namespace {

constexpr std::uint32_t CLEANING_TIME = 180;   // moves of the sponge
constexpr std::uint32_t RINSING_TIME = 50;     // drops
constexpr double SINK_TOP = 656;
constexpr double ONLOOKER_BESIDE_TAP = 244;

}   // namespace

HandWashing::HandWashing(Kitchen& kitchen, std::uint32_t dishCount) : kitchen_(kitchen), waitingDishes_(dishCount) {
    const Rectangle home = kitchen.AddTopControls();
    progress_ = Create<ProgressBar>(350 * visit_.scale(), 50 * visit_.scale(), dishCount, atlas_.Get("prog_bar_line"),
                                    atlas_.Get("prog_bar_inner_line"), atlas_.Get("prog_bar_out_line"));
    progress_->SetPosition({(visit_.stageWidth() - progress_->width()) / 2, home.bottom()});
    visit_.screen().AddChild(progress_);
    sparkles_->SetScale(0.5 * visit_.scale());
    sparkles_->SetTouchable(false);

    std::iota(waitingDishes_.begin(), waitingDishes_.end(), 1);
    Utils::RandomizeVector(waitingDishes_);
    spongeDrag_.staysWhenTapped = true;
    dishDrag_.ignoresTaps = true;   // a dish that was only tapped has not fallen
    HandWashing::PickDish();
}

// Runs as the initializer of sink_, before the constructor body, so it may use only members
// declared above sink_: kitchen_, visit_ and atlas_. faucet_ in turn needs the rectangle it
// returns.
Rectangle HandWashing::AddSink() {
    visit_.AddBackground(kitchen_.files.sinkBackground.texture(), Visit::Fit::MIDDLE);
    const Ref<Image> sink =
        Utils::CreateImage(atlas_.Get("sink_2"), 0, SINK_TOP * visit_.scaleY(), visit_.stageWidth());
    kitchen_.onlooker.StandAt({visit_.stageWidth() / 2 + ONLOOKER_BESIDE_TAP * visit_.scale(), sink->y()},
                              visit_.scale(), 1);
    visit_.screen().AddChild(sink);
    return sink->StageBounds();
}

// ---- a dish comes ----

void HandWashing::PickDish() {
    if (waitingDishes_.empty())
        return kitchen_.ShowResults(true);
    BringDish(waitingDishes_.back());
    waitingDishes_.pop_back();
    BringSponge();
}

void HandWashing::BringDish(std::size_t number) {
    leftHand_ = Create<Container>();
    const Ref<Image> hand = Utils::CreateImage(atlas_.Get("hand"), 0, 0, 0.85 * faucet_.x());
    handSize_ = {hand->width(), hand->height()};
    leftHand_->AddChild(hand);

    dish_ = Create<Container>();
    dish_->SetName("dish_" + std::to_string(number));
    const auto addPicture = [&](const std::string& name) {
        const Ref<Image> image = Utils::CreateImage(
            Utils::GetAlfaNumTexturesFromAtlas(*atlas_.Atlas(), name + "_dishes").at(number - 1), 0, 0);
        image->SetName(name);
        dish_->AddChild(image);
        return image;
    };
    // The order matters: the dirty picture is added later and covers the clean one, which comes
    // into view as Scrub fades the dirt.
    clean_ = addPicture("clean");
    dirty_ = addPicture("dirty");
    heldWidth_ = SoapFrameWidth(number) * visit_.scale() / 2;
    dish_->SetPosition({handSize_.x - heldWidth_, (handSize_.y - clean_->height()) / 2});
    leftHand_->AddChild(dish_);
    soap_ = CreateBubblesSprite(number);
    leftHand_->AddChild(soap_);

    const Rectangle both = leftHand_->OwnBounds();   // a high dish stands out above the paw
    // Subtracting both.y makes up for a dish that rises above the origin of the paw. On a stage
    // 1000 high, bounds 200 high that begin at y = -50 give 800 * 0.58 + 50 = 514, and the visible
    // top lies at 464.
    leftHand_->SetPosition({-both.width, (visit_.stageHeight() - both.height) * 0.58 - both.y});
    visit_.screen().AddChild(leftHand_);
    kitchen_.Slide(*leftHand_, 0, [this] {
        moveCounter_ = 0;
        spongeDrag_.StartTracking(sponge_);
    });
}

Ref<Container> HandWashing::CreateBubblesSprite(std::size_t number) const {
    // The layout is measured on a frame of SoapFrameWidth: a frame of 200 and a dish 300 wide give
    // a scale of 1.5.
    const double scale = clean_->width() / SoapFrameWidth(number);
    const Ref<Container> soap = Create<Container>();
    for (const Point corner : SoapLayout(number))
        soap->AddChild(Utils::CreateImage(atlas_.Get("bubbles"), corner.x * scale, corner.y * scale,
                                          SOAP_PATCH_SIZE.x * scale, SOAP_PATCH_SIZE.y * scale));
    soap->SetName("soap");
    soap->SetAlpha(0);
    soap->SetTouchable(false);
    soap->SetPosition(dish_->position() + Point{std::abs(soap->width() - dish_->width()) / 2, -soap->ChildAt(0)->y()});
    return soap;
}

void HandWashing::BringSponge() {
    sponge_ = atlas_.NewImage("spong");
    sponge_->AlignPivot(0.5, 0.5);
    // Placed while the sponge still has its full size: after SetScale(0) its height would no
    // longer fit this sum.
    sponge_->SetPosition({visit_.stageWidth() / 2, sink_.y + (sink_.height - sponge_->height()) / 2});
    sponge_->SetScale(0);
    visit_.screen().AddChild(sponge_);
    visit_.animator().Animate(*sponge_, Kitchen::SLIDE_SECONDS).ScaleTo(visit_.scale());
}

// ---- scrubbing ----

void HandWashing::TakeSponge() {
    visit_.screen().BringToFront(*sponge_);
    sponge_->SetPosition(spongeDrag_.touchStartPoint - Point{sponge_->width(), sponge_->height()} * 0.25);
}

void HandWashing::Scrub() {
    if (!clean_->StageBounds().Intersects(sponge_->StageBounds()))
        return;
    // Only moves that touch the dish get here. After 90 of them soap and dirt are both at half
    // strength.
    const double share = double(++moveCounter_) / CLEANING_TIME;
    soap_->SetAlpha(share);
    dirty_->SetAlpha(1 - share);
    if (!spongeSound_ || !spongeSound_->isPlaying())
        spongeSound_ = visit_.sounds().Play(kitchen_.files.sponge);
    if (moveCounter_ >= CLEANING_TIME)
        faucet_.AddTapPointer();
}

void HandWashing::ReleaseSponge() {
    // Let go too early, the sponge stays in use and keeps its count.
    if (moveCounter_ < CLEANING_TIME)
        return;
    spongeDrag_.StopTracking();
    sponge_->RemoveFromParent();
    faucet_.AwaitTap([this] { OpenWaterClicked(); });
}

// ---- rinsing ----

void HandWashing::OpenWaterClicked() {
    moveCounter_ = 0;
    faucet_.Open([this] { Rinse(); });
}

void HandWashing::Rinse() {
    soap_->SetAlpha(1 - double(++moveCounter_) / RINSING_TIME);
    // Equality, not >=: the drops go on falling until the tap is closed, and AwaitTap must be
    // called just once.
    if (moveCounter_ == RINSING_TIME)
        faucet_.AwaitTap([this] { StopWaterDrops(); });
}

void HandWashing::StopWaterDrops() {
    faucet_.Close();
    AddTakeDishHand();
    sparkles_->SetPosition(clean_->StageBounds().center());
    visit_.screen().AddChild(sparkles_);
    sparkles_->Start(1);
    visit_.sounds().Play(kitchen_.files.cleanDish);
}

// ---- handing over ----

void HandWashing::AddTakeDishHand() {
    const Ref<Image> hand = Utils::CreateImage(atlas_.Get("hand"), handSize_.x, 0, handSize_.x);
    // Mirrored about its left edge, so the image set at x = handSize_.x fills the space from 0 to
    // handSize_.x.
    hand->SetScaleX(-hand->scaleX());
    rightHand_ = Create<Container>();
    rightHand_->SetName("right_hand");
    rightHand_->AddChild(hand);
    rightHand_->SetPosition({visit_.stageWidth(), leftHand_->y()});
    visit_.screen().AddChild(rightHand_);

    showHint_ = kitchen_.successDishes() == 0;
    kitchen_.Slide(*rightHand_, visit_.stageWidth() - handSize_.x, [this] { ShowHandOverHint(); });
    kitchen_.WidenGrip(*dish_);
    // The dish can be dragged before the second paw has arrived; TakeDish then clears showHint_,
    // and the late hint does not appear.
    dishDrag_.StartTracking(dish_);
}

void HandWashing::ShowHandOverHint() {
    if (!showHint_)
        return;
    const Point from = clean_->StageBounds().center() + Point{0, kitchen_.hint.HintHeight() / 2};
    HintManager::ShowMoveHint(kitchen_.hint, from, {rightHand_->x() + 0.3 * handSize_.x, from.y}, 0.7, 1.7);
}

void HandWashing::TakeDish() {
    showHint_ = false;
    kitchen_.hint.Stop();
    leftHand_->BringToFront(*dish_);
    visit_.screen().BringToFront(*leftHand_);
}

void HandWashing::DropDish() {
    dishDrag_.StopTracking();
    const Rectangle target{rightHand_->x(), rightHand_->y(), clean_->width(), handSize_.y};
    if (clean_->StageBounds().Intersects(target)) {
        HandOver();
    } else {
        // dish_ is placed relative to leftHand_; adding the position of the hand keeps it where it
        // is as it moves to the screen.
        dish_->SetPosition(dish_->position() + leftHand_->position());
        visit_.screen().AddChild(dish_);
        kitchen_.Drop(dish_, [this](bool hasLivesLeft) { CleanDishFailed(hasLivesLeft); });
    }
    // A dish counts as dealt with whether it was handed over or is falling.
    progress_->Increment();
    kitchen_.Slide(*leftHand_, -leftHand_->width());
    kitchen_.Slide(*rightHand_, visit_.stageWidth());
}

/// The results wait for the last coin.
void HandWashing::HandOver() {
    // Only heldWidth_ of the dish lies over the paw: 60 held of a width of 200 gives x = -140, a
    // span from -140 to 60.
    dish_->SetPosition({heldWidth_ - clean_->width(), (handSize_.y - clean_->height()) / 2});
    rightHand_->AddChild(dish_);
    kitchen_.DishIsDone();
    const std::uint32_t coins = kitchen_.coins->flyRandomCoins(rightHand_->position());
    const double lastLanding = waitingDishes_.empty() ? coins * CoinsFlight().secondsBetween : 0;
    // RemoveHands has to run before PickDish, which puts a new paw into leftHand_ that would
    // otherwise be taken away.
    visit_.After(Kitchen::SLIDE_SECONDS, [this] { RemoveHands(); });
    visit_.After(Kitchen::SLIDE_SECONDS + lastLanding, [this] { PickDish(); });
}

void HandWashing::CleanDishFailed(bool hasLivesLeft) {
    RemoveHands();
    // With no lives left, the round still counts as won if this was the last dish.
    hasLivesLeft ? PickDish() : kitchen_.ShowResults(waitingDishes_.empty());
}

void HandWashing::RemoveHands() {
    leftHand_->RemoveFromParent();
    rightHand_->RemoveFromParent();
}

}   // namespace Brastel
