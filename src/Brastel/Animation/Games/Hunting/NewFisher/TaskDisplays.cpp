/*
 * Builds the small panels that show how far a level's task has come: a points box, or a row of
 * cells with one fish goal each. Both constructors lay everything out once and keep only the
 * number sprites that change. Update() then reads the LevelTask, swaps the digits in those sprites
 * and blinks them through the animator it is given. The cells' sprites are held in the order of
 * the goals, and Update() relies on that index.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/TaskDisplays.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel::NewFisher {
namespace {

constexpr Color SCORE_COLOR = 0x7D4238;

std::string ThreeDigits(int points) {
    return Utils::AddLeadingZero(points, 3);
}

}   // namespace

Ref<NumberSprite> AddScoreNumber(Container& parent, GameAtlas& atlas, const std::string& text, Point place,
                                 double share, double scale) {
    const Ref<NumberSprite> number = Create<NumberSprite>(atlas.Frames("s_"), text, SCORE_COLOR);
    number->SetScale(scale);
    number->SetPosition(place - Point{share * number->width(), number->height() / 2} * scale);
    parent.AddChild(number);
    return number;
}

// A blink that is cut short would leave the object half faded, so its old tweens go and full alpha
// returns before the new one starts.
void TaskDisplay::Blink(DisplayObject& object, Animator& animator) {
    animator.RemoveTweensOf(object);
    object.SetAlpha(1);
    animator.Animate(object, 0.25).Alpha(0).Repeat(6).Reverse();
}

// ---- points ----

ScoreBox::ScoreBox(GameAtlas& atlas, int required) {
    constexpr double MIDDLE = 40;
    constexpr double MARGIN = 12;
    SetName("score_box");
    const Ref<Image> box = AddImage(atlas.Get("scorebg_2"), {});
    box->SetScaleX(1.7);
    box->SetScaleY(1.33);
    // Centres the box on x = 0 and on y = 40: a box 200 wide starts at x = -100.
    box->SetPosition({-box->width() / 2, MIDDLE - box->height() / 2});
    AddScoreNumber(*this, atlas, ThreeDigits(required), {box->width() / 2 - MARGIN, MIDDLE}, 1);
    points_ = AddScoreNumber(*this, atlas, ThreeDigits(0), {box->x() + box->width() * 50 / 171, MIDDLE}, 0);
}

void ScoreBox::Update(const LevelTask& task, Animator& animator) {
    points_->UpdateSprite(ThreeDigits(task.points()));
    Blink(*points_, animator);
}

// ---- goals ----

CloudSprite::CloudSprite(GameAtlas& atlas, const std::vector<Goal>& goals) {
    constexpr double TOP = 30;
    constexpr double GAP = 10;
    SetName("catch_cloud");
    double left = 0;
    for (const Goal& goal : goals) {
        DisplayObject& cell = AddChild(NewCell(atlas, goal));
        cell.SetPosition({left, TOP});
        left += cell.width() + GAP;
    }
    // The loop leaves one gap too many behind the last cell. Two cells of 100 make left 220, so
    // the row is 210 wide and its pivot is 105.
    SetPivotX((left - GAP) / 2);
}

Ref<Container> CloudSprite::NewCell(GameAtlas& atlas, const Goal& goal) {
    constexpr double FISH_SCALE = 1 / 2.7;
    constexpr double TEXT_SCALE = 1 / 1.2;
    const Ref<Container> cell = Create<Container>();
    // The name is also the key of the fish's picture in the atlas, so fish 3 needs a picture
    // "fish_3".
    cell->SetName("fish_" + std::to_string(goal.fish));
    const Ref<Image> paper = cell->AddImage(atlas.Get("scorebg_1"), {});
    const double middle = paper->height() / 2;

    const Ref<Image> fish = cell->AddImage(atlas.Get(cell->name()), {});
    fish->SetScale(FISH_SCALE);
    fish->SetPosition({5, middle - fish->height() / 2});

    // A single digit is moved in from the paper's right edge by 0.4 of a zero's width; from 10 on
    // the number gets no inset.
    const double inset = goal.goal < 10 ? 0.4 * atlas.Get("s_0")->width() : 0;
    const Ref<NumberSprite> required =
        AddScoreNumber(*cell, atlas, std::to_string(goal.goal), {paper->width() - inset, middle}, 1, TEXT_SCALE);
    const Ref<Image> slash = cell->AddImage(atlas.Get("slash"), {});
    slash->SetColor(SCORE_COLOR);
    slash->SetScale(TEXT_SCALE);
    // The cell is filled from right to left: the wanted number first, then the slash against its
    // left edge, then the caught number against the slash.
    slash->SetPosition({required->x() - slash->width(), middle - slash->height() / 2});
    caught_.push_back(AddScoreNumber(*cell, atlas, "0", {slash->x(), middle}, 1, TEXT_SCALE));
    return cell;
}

void CloudSprite::Update(const LevelTask& task, Animator& animator) {
    for (std::size_t goal = 0; goal < caught_.size(); ++goal) {
        // The number stops at the goal: with 7 caught of 5 wanted it shows 5.
        const std::string shown = std::to_string(std::min(task.caught(goal), task.settings().goals[goal].goal));
        if (shown == caught_[goal]->value())
            continue;
        caught_[goal]->UpdateSprite(shown, true);
        caught_[goal]->SetName("caught_" + shown);
    }
    Blink(*this, animator);
}

}   // namespace Brastel::NewFisher
