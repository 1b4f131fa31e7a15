/*
 * Builds the page for choosing a level from the saved progress and passes the chosen number to
 * onChosen_. Show makes everything anew, so stars won since the last time appear without any
 * updating. The tiles must come before the header, which is placed by the first of them. Show and
 * Hide belong in turns, since the repeated jump holds a fish that lives only as long as the page
 * keeps it.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/LevelGrid.h"

#include "Brastel/Animation/Games/Hunting/NewFisher/NewFisherInfo.h"
#include "Brastel/Animation/Games/Hunting/NewFisher/StarsInfo.h"
#include "Brastel/Animation/Games/Hunting/NewFisher/TaskDisplays.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Assets/AssetsPositionerInfo.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel::NewFisher {

LevelGrid::LevelGrid(Visit& visit, const FishingGear& gear, std::function<void(int level)> onChosen)
    : visit_(visit), gear_(gear), onChosen_(std::move(onChosen)) {
    page_->SetName("level_grid");
}

void LevelGrid::Show() {
    page_->RemoveChildren();
    page_->AddChild(visit_.AddBackground(gear_.gridBackground.texture(), Visit::Fit::MIDDLE));
    AddTiles();
    AddHeader();
    RunJumpFish();
    visit_.screen().AddChild(page_);
}

// Needs a Show before it, which sets jumps_. The sound may still be missing if no fish has jumped
// yet.
void LevelGrid::Hide() {
    page_->RemoveFromParent();
    jumps_->Stop();
    if (jumpSound_)
        jumpSound_->Stop();
}

void LevelGrid::AddTiles() {
    const int count = gear_.rows * gear_.columns;
    // One cell more than needed is reckoned in each direction, which leaves a margin. With 4
    // columns and 3 rows on 1000 by 600 it is the lesser of 200 and 150.
    const double cell = std::min(visit_.stageWidth() / (gear_.columns + 1), visit_.stageHeight() / (gear_.rows + 1));
    const auto layout = AssetsPositionerInfo::CreateEmptyPostioner(1, 1)->GenerateFullPageGridPositioner(
        gear_.rows, count, visit_.scaleX(), visit_.scaleY(), 0.9 * cell, 0.964 * cell, 0.1 * cell, false, true, "1lvl");

    NewFisherInfo::StarsByLevel stars = NewFisherInfo::GetOpenedLevels();
    // The first level is always in the map, so there is a last entry. It is read before the loop,
    // because stars[level] adds a 0 for each missing level and would move the end. Every level up
    // to the last open one counts as open, even one without an entry of its own.
    const int lastOpen = stars.rbegin()->first;
    for (int level = 1; level <= count; ++level) {
        const bool isOpen = level <= lastOpen;
        const Ref<Container> tile = NewLevelUnit(level, isOpen, stars[level]);
        tile->SetName("1lvl_" + std::to_string(level));
        layout->AssignObjectToSprite(tile->name(), tile, *page_);
        visit_.OnTap(tile, [this, level, isOpen] {
            if (!isOpen)
                visit_.activity().gameInfo().soundMngr().PlayIncorrectSound();
            else if (page_->parent())   // another finger may have been quicker
                onChosen_(level);
        });
    }
}

Ref<Container> LevelGrid::NewLevelUnit(int level, bool isOpen, int stars) const {
    const Ref<Container> unit = Create<Container>();
    const Ref<Image> tile = unit->AddImage(gear_.atlas.Get("lvl_1"), {});
    const Ref<Image> sign = unit->AddImage(gear_.atlas.Get(isOpen ? "l_" + std::to_string(level) : "lock"), {});
    Utils::CenterAt(*sign, tile->OwnBounds().center());
    DisplayObject& row = unit->AddChild(Create<StarsInfo>(gear_.atlas, 1, stars, "star_1"));
    // The row ends at 14/15 of the tile's height: with a tile of 150 and a row of 30 it starts at
    // 110.
    row.SetPosition({15, tile->height() * 14 / 15 - row.height()});
    return unit;
}

void LevelGrid::AddHeader() {
    constexpr double DIGITS_SCALE = 0.9;
    const Ref<Container> header = Create<Container>();
    const Ref<Image> paper = header->AddImage(gear_.atlas.Get("total_stars"), {});
    const double middle = paper->height() / 2;
    const std::string most = std::to_string(StarsInfo::MOST * FisherSettings::LAST_LEVEL);
    const std::string won = Utils::AddLeadingZero(NewFisherInfo::GetTotalRank(), 2);
    AddScoreNumber(*header, gear_.atlas, won, {108, middle}, 0.5, DIGITS_SCALE)->SetName("rank_current");
    AddScoreNumber(*header, gear_.atlas, most, {202, middle}, 0.5, DIGITS_SCALE)->SetName("rank_total");
    header->SetScale(visit_.scale());
    // Half the free space above the first tile. If that tile starts at 120 and scaleY is 1, the
    // header's middle is at 60 rather than 89.
    const double aboveTiles = page_->ChildByName("1lvl_1")->Bounds(page_.get()).y / 2;   // less, on a tablet
    Utils::CenterAt(*header, {visit_.stageWidth() / 2, std::min(89 * visit_.scaleY(), aboveTiles)});
    page_->AddChild(header);

    const Ref<Image> back = gear_.atlas.NewImage("back_btn");
    back->SetName("back_btn");
    back->SetPosition(Point{25, 25} * visit_.scale());
    page_->AddChild(back);
    visit_.OnTap(back, [this] {
        visit_.activity().gameInfo().soundMngr().PlayClickSound();
        visit_.End();
    });
}

void LevelGrid::RunJumpFish() {
    constexpr double PERIOD = 4.5;
    const Ref<SkeldaSprite> fish = visit_.NewFigure(gear_.figures, "29");
    fish->SetName("jumping_fish");
    fish->SetTouchable(false);
    fish->SetVisible(false);
    fish->SetScale(visit_.scale());
    fish->SetY(visit_.stageHeight() - fish->height());
    page_->AddChild(fish, 1);   // on a tablet the tiles reach down to the water, and it must not hide them
    // The callback has only a reference to the fish, which the page owns, so Hide must stop the
    // repeat before Show clears the page.
    jumps_ = visit_.Every(PERIOD, [this, &fish = *fish] { Jump(fish); });
}

void LevelGrid::Jump(SkeldaSprite& fish) {
    fish.SetVisible(true);
    // The sign changes with each jump, so the fish faces left and right by turns.
    fish.SetScaleX(-fish.scaleX());
    fish.SetX(EffectRandomBetween(0, visit_.stageWidth()));
    fish.PlayAnimation("loop", 1, 0.8);
    jumpSound_ = visit_.sounds().Play(gear_.jump);
}

}   // namespace Brastel::NewFisher
