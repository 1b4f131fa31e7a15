/*
 * Has one cloth dragged from a basket onto a board, and in a second scene has the whole load
 * ironed one by one. The first scene hands on the load with the chosen cloth in front. In the
 * second, BringCloth slides a cloth in, MoveIron smooths it, and when no wrinkles are left
 * FinishCloth returns the iron and SendClothAway brings the next cloth or calls back. The
 * wrinkles' opacity drives both their look and the progress bar.
 */
#include "Brastel/Animation/Games/Care/Laundry/IroningPhases.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Display/ParticleSystem.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double CLOTH_ON_BOARD = 0.05;
constexpr double IRONED_ENLARGEMENT = 2.5;
constexpr double SLIDE_SECONDS = 0.5;
constexpr double STEAM_SECONDS = 0.3;

}   // namespace

// ---- onto the board ----

BeforeIroningPhase::BeforeIroningPhase(const LaundryDay& day, LaundryLoad load,
                                       std::function<void(const LaundryLoad&)> onChosen)
    : LaundryPhase(day),
      load_(std::move(load)),
      onChosen_(std::move(onChosen)),
      basket_(Create<LaundryBasket>(room_, load_.kind, files_.home.Picture("full_basket_mask"),
                                    LaundryBasket::MaskOn::BACK)) {
    ReportStartPhase("prepare_for_ironing");
    scene_->AddChild(basket_);
    for (std::string& name : load_.clothes) {
        // The load's own names change to the ironed state, because Drop looks a cloth up among
        // them and IroningPhase finds its pictures by them.
        name = ClothInState(name, "ironed");
        clothes_
            .emplace_back(
                room_[name], *scene_, *clock_, [this](LaundryCloth&) { StopHandHint(); },
                [this](LaundryCloth& cloth) { Drop(cloth); })
            .FallInto(*basket_, 0.3);
    }
    ShowBoardHint();
    room_.PopIn();
    const Rectangle basket = basket_->place();
    day.onlooker.StandAt({basket.x - 130 * scale_, basket.bottom()}, scale_, 2);
}

void BeforeIroningPhase::ShowBoardHint() {
    const Rectangle board = board_->StageBounds();
    ShowMoveHint(basket_->HintPoint(), {board.x + 0.6 * board.width, board.y + 0.13 * board.height}, 1.5, 3);
}

void BeforeIroningPhase::Drop(LaundryCloth& cloth) {
    if (!LiesOn(cloth.bounds(), BoardDropArea(board_->StageBounds(), board_->scaleX()), CLOTH_ON_BOARD)) {
        PlayIncorrectDrop();
        cloth.GoBack(*basket_->content());
        return ShowBoardHint();
    }
    PlayCorrectDrop();
    for (LaundryCloth& each : clothes_)
        each.SetDraggable(false);   // also one in another finger
    const auto chosen = std::ranges::find(load_.clothes, cloth.name());
    // Brings the chosen name to the front and keeps the others in order: A B C D with C chosen
    // becomes C A B D. The name has to be in the load, or chosen + 1 would lie past the end.
    std::rotate(load_.clothes.begin(), chosen, chosen + 1);
    std::exchange(onChosen_, nullptr)(load_);
}

// ---- ironing ----

IroningPhase::IroningPhase(const LaundryDay& day, LaundryLoad load, double homeButtonBottom, Callback onIroned)
    : LaundryPhase(day), load_(std::move(load)), onIroned_(std::move(onIroned)) {
    ReportStartPhase("ironing");
    day.onlooker.SetVisible(false);
    ArrangeTable(homeButtonBottom);
    // Reads the first cloth unchecked, so the load must not be empty.
    BringCloth();
}

void IroningPhase::ArrangeTable(double top) {
    table_->SetScale(scale_);
    // The table is centred in the space below top: with top 100, a stage of 1000 and a table of
    // 500, y is 100 + 400 / 2 = 300. It must have its scale by now, as its height counts.
    table_->SetY(top + (day_.visit.stageHeight() - top - table_->height()) / 2);
    const Rectangle table = table_->StageBounds();

    const Ref<Image> frame = layer_["load1"];
    frame->SetAlpha(0.5);
    frame->SetPosition({table.center().x - frame->width() / 2, table.y - 1.3 * frame->height()});
    layer_["load2"]->SetPosition(frame->position() + Point{0, 2 * scale_});

    iron_->SetScale(scale_);
    ironStart_ = {table.right() - 1.1 * iron_->width(), table.bottom() - 1.1 * iron_->height()};
    iron_->SetPosition(ironStart_);
}

void IroningPhase::BringCloth() {
    const std::string& name = load_.clothes[ironedClothes_];
    const Rectangle small = files_.beforeIroning.Place(name);
    const Point size = Point{small.width, small.height} * IRONED_ENLARGEMENT;
    const auto add = [&](Ref<Texture> texture) {
        const Ref<Image> image = Utils::CreateImage(std::move(texture), 0, 0, size.x, size.y);
        cloth_->AddChild(image);
        return image;
    };
    cloth_ = Create<Container>();
    cloth_->SetName(name);
    cloth_->SetTouchable(false);
    add(files_.beforeIroning.Picture(name));
    wrinklesImage_ = add(files_.ironing.Picture("wrinkle_template"));
    // The cloth's own picture as mask keeps the wrinkles inside its outline.
    wrinklesImage_->SetMask(add(files_.beforeIroning.Picture(name)));
    cloth_->SetPosition({-1.05 * size.x, (day_.visit.stageHeight() - size.y) / 2});
    scene_->AddBelow(cloth_, *iron_);
    clock_->Animate(*cloth_, SLIDE_SECONDS, EaseInOut).X((day_.visit.stageWidth() - size.x) / 2).Delay(SLIDE_SECONDS);

    wrinkles_ = {};
    ShowProgress();
    ironTracker_.StartTracking(iron_);
}

void IroningPhase::MoveIron() {
    // Measured before the iron is pushed back, so a stroke over the table's edge counts where the
    // finger took it.
    const Wrinkles::Stroke stroke = wrinkles_.Iron(iron_->StageBounds(), cloth_->StageBounds());
    KeepIronOnTable();
    if (!stroke.smooths)
        return;
    ShowProgress();
    if (stroke.steams)
        ironParticle_ = AnimateParticle(files_.steam, *cloth_, STEAM_SECONDS);
    // The sound's callback sets the flag again, so strokes in between don't start it a second
    // time.
    if (wrinkles_.areGone())
        FinishCloth();
    else if (std::exchange(canPlayIroningSound_, false))
        PlayNamed("ironing", [this] { canPlayIroningSound_ = true; });
}

void IroningPhase::KeepIronOnTable() {
    iron_->SetPosition(iron_->position() + BackOntoTable(iron_->StageBounds(), table_->StageBounds()));
}

void IroningPhase::ShowProgress() {
    wrinklesImage_->SetAlpha(wrinkles_.opacity());
    const Ref<Image> fill = layer_["load2"];
    // At opacity 0.25 a frame 200 wide is filled to 150.
    fill->SetWidth(layer_["load1"]->width() * (1 - wrinkles_.opacity()));
    fill->SetVisible(wrinkles_.opacity() < 1);
}

void IroningPhase::FinishCloth() {
    ironTracker_.StopTracking();
    PlayNamed("ironing_complete");
    // The weak reference is empty if the steam is gone or never rose.
    if (ironParticle_)
        ironParticle_->Stop();
    clock_->Animate(*iron_, SLIDE_SECONDS).MoveTo(ironStart_.x, ironStart_.y).OnComplete([this] { SendClothAway(); });
}

void IroningPhase::SendClothAway() {
    clock_->Animate(*cloth_, SLIDE_SECONDS, EaseInOut).X(1.1 * day_.visit.stageWidth()).OnComplete([this] {
        cloth_->RemoveFromParent();
        ++ironedClothes_ < load_.clothes.size() ? BringCloth() : CallOnce(onIroned_);
    });
}

}   // namespace Brastel
