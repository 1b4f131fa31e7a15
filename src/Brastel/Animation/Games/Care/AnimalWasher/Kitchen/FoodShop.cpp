/*
 * Runs the shop where food is added to the pet's stock. The constructor builds one card for each
 * "food_" place in the shop scene, ties it to a tap and a price, and keeps it in cards_, which
 * Open hands to the popup. A tap that goes through ends in Buy, which books the food first and
 * only then shows it flying into the cart. Closing gives the borrowed coins counter back to the
 * game.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/Kitchen/FoodShop.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"

namespace Brastel::PetCare {

FoodShop::FoodShop(GamePlay& play, Container& scene, Callback onRestocked)
    : play_(play),
      scene_(scene),
      onRestocked_(std::move(onRestocked)),
      costManger_("animal_washer_food_shop", play.files().foodCost),
      popup_(play.files().shopScene, {.isModal = false}) {
    // The prices, the counter and the atlas are set before the loop, because AddCard uses both the
    // cost manager and popup_.Atlas().
    costManger_.Parse();
    costManger_.coinsCounter = play.coinsCounter();
    popup_.SetAtlas(play.files().pictures.food.Atlas());
    flying_->SetTouchable(false);
    for (const std::string& food : popup_.DialogPositioner().GetAssetPositionsWithPrefix("food_"))
        AddCard(food);
}

void FoodShop::AddCard(const std::string& food) {
    const auto card = Create<Container>();
    // The invisible quad gives the card its size before the picture is in it, so at scale 1 the
    // picture is centred at 116.5, 150.
    card->AddChild(Create<Quad>(233 * play_.scale(), 300 * play_.scale())).SetAlpha(0);
    const Ref<Image> picture = play_.files().pictures.getImage(food);
    picture->AlignPivot(0.5, 0.5);
    picture->SetPosition(card->OwnBounds().center());
    ButtonClickTracker& tap = taps_.emplace_back([this, food, picture] { Buy(food, *picture); });
    tap.StartTracking(card);
    costManger_.AddCost(food, *card, {&tap}, *popup_.Atlas(), 0.75);
    card->AddChild(picture);
    cards_[food] = card;
}

void FoodShop::Open() {
    popup_.Init({}, cards_, {}, [this](DisplayObject& tapped) {
        if (tapped.name() != "done_btn")
            return;
        Close();
        onRestocked_();
    });
    const Callback appear = [this] {
        scene_.AddChild(flying_);
        scene_.AddChild(play_.coinsCounter());
        play_.sounds().Play(play_.files().sounds.at("shop_enter"));
    };
    popup_.ShowDialog({.onLoaded = appear, .parent = &scene_});
}

void FoodShop::Buy(const std::string& food, Image& picture) {
    play_.statusManager().AddFood(food);
    isOpen() ? FlyIntoCart(picture) : onRestocked_();
}

void FoodShop::FlyIntoCart(Image& picture) {
    play_.sounds().Play(play_.files().sounds.at("shop"));
    const Ref<DisplayObject> cart = popup_.DialogPositioner().GetObjectAtPosition("cart");
    if (!cart)
        return;
    const Ref<Image> copy = Utils::CloneImage(picture);
    // On a second tap during a flight the picture is still hidden and the clone would be too, so
    // the copy is made opaque again.
    copy->SetAlpha(1);
    picture.parent()->AddChild(copy);
    Utils::ChangeParent(*copy, *flying_);
    scene_.AddAbove(cart, *flying_);
    picture.SetAlpha(0);

    const Point goal = cart->Bounds(flying_.get()).center();
    const double seconds = (play_.stageHeight() - picture.x()) / play_.stageHeight() * 1.5;
    Animator& clock = AnimatorOf(scene_);
    clock.Animate(*copy, seconds, EaseInBack).MoveTo(goal.x, goal.y).Alpha(0.7).OnComplete([&clock, &picture, copy] {
        copy->RemoveFromParent();
        clock.Animate(picture, 0.2).Alpha(1);
    });
}

// The early return keeps the coins counter from being taken back when the shop never borrowed it.
void FoodShop::Close() {
    if (!isOpen())
        return;
    popup_.CloseDialog();
    flying_->RemoveChildren();
    play_.TakeBackCoinsCounter();
}

}   // namespace Brastel::PetCare
