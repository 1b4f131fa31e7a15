/*
 * Puts together the dialog that follows a passed level. A layout is copied from the gear and
 * completed with places for the title, stars, level number and video button, and for the fish if
 * there are goals. The dialog is made from it, and its numeric fields are then filled from the
 * level. The level is read only during this call, which belongs after the level is finished, when
 * its coins are set and its clock stands.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/SuccessPopup.h"

#include "Brastel/Assets/AssetsPositionerInfo.h"
#include "Platform/Core/Random.h"

namespace Brastel::NewFisher {
namespace {

constexpr Rectangle TITLES[] = {{284.574, 255.900, 197, 57}, {207.774, 253.829, 353, 54}, {223.774, 237.829, 331, 86}};
constexpr Point GOAL_FISH[] = {{142.174, 598.474}, {395.174, 598.474}};
constexpr Point GOALS_STARS[] = {{148.174, 471.274}, {311.774, 450.474}, {476.574, 472.874}};
constexpr Point POINTS_STARS[] = {{149.774, 474.474}, {311.774, 455.274}, {474.974, 472.874}};

/// The number is drawn on the button; its own place only says what is paid.
void AppendVideoButton(XmlElement& popup) {
    constexpr Rectangle PLACE{235.393, 962.570, 331, 124};
    // One time in four the smaller reward is offered. The picture, the field's name and its value
    // must all follow from the same choice.
    const bool isSmall = RandomInteger(1, 4) == 1;
    const std::string coins = isSmall ? "10" : "20";
    AddPlace(popup, isSmall ? "feedback_plus_1" : "feedback_plus_2", PLACE)
        .Set("type", "rewarded_video_button")
        .Set("rewarded_numeric_field", coins)
        .Set("pump", "true");
    AddPlace(popup, coins, {PLACE.x, PLACE.y, 0.001, 0.001}).Set("type", "numeric").Set("values", coins);
}

XmlElement SuccessLayout(const FishingGear& gear, const FishingLevel& level) {
    const std::vector<Goal>& goals = level.task().settings().goals;
    // The gear's layout is a template for later dialogs too, so places are added to a copy.
    XmlElement popup = (goals.empty() ? gear.pointsSuccess : gear.goalsSuccess).Copy();
    // There are places for two fish, and further goals get none.
    for (std::size_t goal = 0; goal < std::min(goals.size(), std::size(GOAL_FISH)); ++goal)
        AddPlace(popup, "fish_" + std::to_string(goals[goal].fish), {GOAL_FISH[goal].x, GOAL_FISH[goal].y, 105, 91});
    // With one star or none it is always the third title; otherwise any of the three may come.
    const int title = level.stars() <= 1 ? 3 : RandomInteger(1, 3);
    AddPlace(popup, "title_" + std::to_string(title), TITLES[title - 1]);
    // The level caps its stars at three, which is also the length of both tables of places.
    for (int star = 0; star < level.stars(); ++star) {
        const Point place = goals.empty() ? POINTS_STARS[star] : GOALS_STARS[star];
        AddPlace(popup, "score_star_" + std::to_string(star + 1), {place.x, place.y, 132, 114});
    }
    AppendVideoButton(popup);
    AddPlace(popup, "level_" + std::to_string(level.number()), {289.374, 384.274, 177, 45});
    return popup;
}

}   // namespace

std::unique_ptr<FeedbackDialog> NewSuccessPopup(const FishingGear& gear, const FishingLevel& level,
                                                const Ref<CoinsCounter>& counter, Callback onExit) {
    auto popup = std::make_unique<FeedbackDialog>(SuccessLayout(gear, level), counter,
                                                  [onExit = std::move(onExit)](DisplayObject& tapped) {
                                                      if (tapped.name() == "exit" || tapped.name().empty())
                                                          onExit();
                                                  });
    const LevelTask& task = level.task();
    // Points are shown only where they were the task, though LevelTask counts them in either case.
    if (!task.settings().hasGoals())
        popup->updateNumericField("totalPoints", task.points());
    // Fields are numbered from 1 and goals from 0, so goal 0 fills "totalFish1". The number may be
    // greater than what was asked for.
    for (std::size_t goal = 0; goal < task.settings().goals.size(); ++goal)
        popup->updateNumericField("totalFish" + std::to_string(goal + 1), task.caught(goal));
    popup->updateNumericField("totalCoinsPerLevel", level.coins());
    popup->updateNumericField("totalTime", level.seconds());
    popup->SetAtlas(&*gear.atlas.Atlas());
    return popup;
}

}   // namespace Brastel::NewFisher
