/*
 * Registers what the dish games load and keeps the state that both washing modes share.
 * KitchenFiles puts some assets into a group of their own for later, while Kitchen counts done and
 * failed dishes, slides paws and lets dishes fall. AddTopControls has to run before Drop or
 * AddLife, because it creates lives_, and before EarnedCoins, because it notes how many coins
 * there were at the start.
 */
#include "Brastel/Animation/Games/Care/Dishes/Kitchen.h"

#include "Brastel/Controls/HintHand.h"
#include "Platform/Display/Quad.h"

namespace Brastel {
namespace {

constexpr std::uint32_t LIVES = 3;
constexpr double FALL_SECONDS = 1;
// Design units
constexpr double CONTROLS_MARGIN = 25;
constexpr double HOME_BUTTON_HEIGHT = 100;
constexpr double LEAST_GRIP = 110;

}   // namespace

// Members are set in the order of their declaration, so folder has to stay ahead of those whose
// paths are built from it.
KitchenFiles::KitchenFiles(GameAssets& assets, const XmlElement& activity)
    : folder(RequiredText(activity, "folder")),
      afterTheStory(assets.AddGroup()),
      narrationBackground(assets.AddPicture(folder + "/scene_1_bg.png")),
      sinkBackground(afterTheStory.AddPicture(folder + "/scene_2_bg.png")),
      washerBackground(afterTheStory.AddPicture(folder + "/scene_3_bg.png")),
      atlas(assets.AddAtlas(folder + "/washing_dishes")),
      washerAtlas(afterTheStory.AddAtlas(folder + "/washer")),
      cleanDishEffect(assets.AddParticles(folder + "/particles/clean_dish_animation")),
      waterDrops(assets.AddSound(folder + "/audio/water_drops.mp3")),
      sponge(assets.AddSound(folder + "/audio/sponge.mp3", 1.5)),
      fail(assets.AddSound(folder + "/audio/fail.mp3")),
      typewriter(assets.AddSound(folder + "/audio/typewriter1.mp3", 0.3)),
      cleanDish(assets.AddSound(folder + "/audio/stars_sparkle.mp3")),
      dishDrops(assets.AddSounds(activity.Child("dish_drop_group"))),
      dishCrashes(assets.AddSounds(activity.Child("dish_crash_group"))),
      onlooker(assets, activity) {}

Kitchen::Kitchen(Visit& visit, const KitchenFiles& files, std::function<void(bool)> showResults)
    : visit(visit),
      files(files),
      ShowResults(std::move(showResults)),
      coins(CoinsCounter::ForGame()),
      hint(HintHand(), 1, HintManager::ENDLESS, std::nullopt, &visit.screen()) {
    const double margin = CONTROLS_MARGIN * visit.scale();
    coins->SetPosition({visit.stageWidth() - margin - coins->width(), margin});
}

Rectangle Kitchen::AddTopControls() {
    const double scale = visit.scale();
    visit.screen().AddChild(coins);
    coinsAtStart_ = coins->Value();

    const Ref<Image> home =
        visit.AddBackButton(files.atlas.Get("home_page"), Point{CONTROLS_MARGIN, CONTROLS_MARGIN} * scale);
    home->SetHeight(HOME_BUTTON_HEIGHT * scale);
    // Takes over the vertical scale, so that the button keeps its proportions.
    home->SetScaleX(home->scaleY());
    const Rectangle place = home->StageBounds();

    lives_ = Create<LivesControl>("washing_dishes", files.atlas.Get("heart_2"), files.atlas.Get("heart_1"), LIVES,
                                  240 * scale, 50 * scale);
    lives_->SetScale(0.8);
    // Halfway between the home button and the coins: a right edge at 125, coins at 900 and a width
    // of 193 give (125 + 900 - 193) / 2 = 416.
    lives_->SetPosition({(place.right() + coins->x() - lives_->width()) / 2, place.y + coins->height() / 3});
    visit.screen().AddChild(lives_);
    return place;
}

void Kitchen::Slide(DisplayObject& hand, double x, Callback onArrival) const {
    visit.animator().RemoveTweensOf(hand);   // it may be sent back before it has arrived
    visit.animator().Animate(hand, SLIDE_SECONDS).X(x).OnComplete(std::move(onArrival));
}

void Kitchen::WidenGrip(Container& dish) const {
    const Rectangle bounds = dish.OwnBounds();
    const double least = LEAST_GRIP * visit.scale();
    // The grip also widens the bounds of the dish. With least = 220, a dish of 80 by 300 gets a
    // grip of 220 by 300, 70 more on either side.
    const Ref<Quad> grip = Create<Quad>(std::max(bounds.width, least), std::max(bounds.height, least));
    grip->SetAlpha(0);
    grip->SetPosition(bounds.center() - Point{grip->width(), grip->height()} * 0.5);
    dish.AddChild(grip);
}

void Kitchen::DishIsDone() {
    ++successDishes_;
    onlooker.Cheer();
}

void Kitchen::Drop(const Ref<DisplayObject>& dish, std::function<void(bool)> onBroken) {
    dish->SetTouchable(false);
    // The fall ends at a height of the screen, so callers put the dish on the screen first. The
    // lambda holds its own Ref, which keeps the dish alive until it has landed.
    visit.animator().Animate(*dish, FALL_SECONDS).Y(visit.stageHeight() + dish->height()).OnComplete([=, this] {
        dish->RemoveFromParent();
        visit.sounds().PlayOneOf(files.dishCrashes);
        ++failedDishes_;
        onBroken(lives_->Decrement());
    });
}

std::uint32_t Kitchen::EarnedCoins() const {
    // The numbers are unsigned, and max keeps the difference from wrapping: with 50 at the start,
    // 65 now gives 15, but 40 now gives 0.
    return std::max(coins->Value(), coinsAtStart_) - coinsAtStart_;
}

}   // namespace Brastel
