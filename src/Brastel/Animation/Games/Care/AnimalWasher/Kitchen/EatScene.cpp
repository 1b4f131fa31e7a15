/*
 * Runs the kitchen, where food dragged from a FoodRow is judged, eaten and counted. The row
 * reports through the Eater callbacks FoodComes, FoodDropped and FoodIsBack, and mouth_ decides
 * which of them has an effect: CLOSED, then OPEN while food is carried, then EATING until Chew is
 * done. Shop and video both lead back to LayTable, which builds a new row instead of changing the
 * old one.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/Kitchen/EatScene.h"

#include "Brastel/Wrappers/RewardedVideo.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/DeviceFacts.h"

namespace Brastel::PetCare {

// At least 0.4 of the food's width and 0.2 of its height must overlap: for food of 100 by 100, 40
// by 20 will do and 39 by 50 will not. The test for emptiness matters, as a food of no size would
// otherwise pass with 0 >= 0.
bool IsInMouth(const Rectangle& food, const Rectangle& mouth) {
    const Rectangle inside = food.Intersection(mouth);
    return !inside.isEmpty() && inside.width >= 0.4 * food.width && inside.height >= 0.2 * food.height;
}

EatScene::EatScene(GamePlay& play) : MiniSceneInterface(play), animal_(play.NewPet(1)) {}

void EatScene::Start() {
    context().HideAdBanner();
    play_.activity().ReportStartEvent();
    progressBar_ = play_.InitProgressbar("eat");

    // The point 0.725 down the figure lies at 930: a lamb 400 high starts at 930 - 290 = 640. The
    // table is added later and so covers what is below its edge.
    animal_->SetPosition(
        {(play_.stageWidth() - animal_->width()) / 2, 930 * play_.scaleY() - 0.725 * animal_->height()});
    AddChild(animal_.sprite());
    animal_.Play(play_.AnimalWashStatus() + "_idle");
    const Ref<Image> table = AddPicture("table");
    table->SetWidth(play_.stageWidth());
    table->SetY(play_.stageHeight() - table->height());
    fridge_ = AddPicture("fridge_2", {595 * play_.scaleX(), 206 * play_.scaleY()});
    play_.OnTap(fridge_, [this] { OpenShop("fridge"); });
    LayTable();
    context().ReportEventWithParam("animal_washer", "startEat");
}

// With no name given, the row itself picks the first food that can be dragged. Does nothing while
// the shop is open, as the row would show behind it.
void EatScene::LayTable(const std::string& foodInFront) {
    if (!stage() || shop_.isOpen())
        return;
    if (const Ref<FoodRow> past = std::exchange(row_, Create<FoodRow>(play_, static_cast<Eater&>(*this)))) {
        past->RemoveFromParent();
        clock().DelayCall([past] {}, 0);   // one of its plates may have asked for this
    }
    fridge_->SetVisible(true);
    AddChild(row_);
    row_->SlideTo(foodInFront);
    if (mouth_ == Mouth::OPEN)   // for a food that has gone with the old row
        mouth_ = Mouth::CLOSED;
    // Has no effect while the lamb is eating; Chew then returns it to idle.
    FoodIsBack();
}

// ---- a meal ----

void EatScene::FoodComes() {
    // The row calls this on each move of a lifted food, so only the first may start the animation.
    if (mouth_ != Mouth::CLOSED)
        return;
    mouth_ = Mouth::OPEN;
    animal_.PlayOnce(play_.AnimalWashStatus() + "_eat_open_mouth", 4);
}

// No value means that the food was refused and flies back; a number, even 0, is what is left of
// it.
std::optional<std::uint32_t> EatScene::FoodDropped(const std::string& food, const Rectangle& place) {
    if (mouth_ == Mouth::EATING)
        return std::nullopt;
    if (shop_.isOpen() || !IsInMouth(place, animal_.Slot("mouth").StageBounds())) {
        mouth_ = Mouth::CLOSED;
        animal_.PlayOnce(play_.AnimalWashStatus() + "_eat_close_mouth");
        return std::nullopt;
    }
    // Five meals are worth the whole range of 100.
    progressBar_->SetValue(progressBar_->value() + 20);
    mouth_ = Mouth::EATING;
    play_.activity().TaskIsDone();
    Chew("_eat_close_mouth", food == "food_1");
    return play_.statusManager().Feed(animal_->id(), food, NowMs());
}

// mouth_ stays EATING through the whole chain, so other food is refused meanwhile. After "food_1"
// a second round plays "_spicy"; it passes false, which ends the chain there.
void EatScene::Chew(const std::string& motion, bool isSpicy) {
    const Callback swallow = [this, isSpicy] {
        if (isSpicy)
            return Chew("_spicy", false);
        mouth_ = Mouth::CLOSED;
        FoodIsBack();
    };
    clock().DelayCall(swallow, animal_.PlayOnce(play_.AnimalWashStatus() + motion)->totalSeconds());
}

void EatScene::FoodIsBack() {
    if (mouth_ == Mouth::CLOSED)
        animal_.Play(play_.AnimalWashStatus() + "_idle");
}

// ---- more food ----

void EatScene::OpenShop(const std::string& from) {
    if (shop_.isOpen())
        return;
    context().ReportEventWithParam("animal_washer_enter_shop_from", from);
    row_->SetVisible(false);   // these two would look out from behind the shop
    fridge_->SetVisible(false);
    shop_.Open();
}

void EatScene::VideoPlateTapped() {
    context().soundMngr().PlayClickSound();
    // Drawn before the video starts, so that the food given and the one brought to the front are
    // the same.
    const std::string food = "food_" + std::to_string(RandomInteger(1, 8));
    PlayRewardedVideo("animal_washer_extra_food",
                      [food, show = Callback(videos_.Bind([this, food] { LayTable(food); }))] {
                          AnimalStatusManager().AddFood(food);   // even when the kitchen has been left meanwhile
                          show();
                      });
}

void EatScene::End() {
    play_.activity().ReportCompletionEvent();
    // Released first, so that a video that ends later does not lay the table of a scene that has
    // been left.
    videos_.Release();
    shop_.Close();
    MiniSceneInterface::End();
}

}   // namespace Brastel::PetCare
