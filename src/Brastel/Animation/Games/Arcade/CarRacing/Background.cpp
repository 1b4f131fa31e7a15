/*
 * Scrolls an endless road by moving two stacked pages down together and putting the one that has
 * left the stage back on top of the other. SetStageHeightTime must come before the first Step, for
 * until then the road stands still.
 */
#include "Brastel/Animation/Games/Arcade/CarRacing/Background.h"

#include "Brastel/Animation/Games/Arcade/CarRacing/RoadSpeed.h"

namespace Brastel::CarRacing {
namespace {

constexpr int ROWS = 5;
constexpr double VERGE_MIDDLE = 80;   // from the edge, in design units
/// For each page: down its left side, then down its right side.
constexpr const char* ROADSIDE[2][2 * ROWS] = {
    {"tree_1", "house_1", "tree_2", "tree_3", "tree_4", "tree_5", "tree_6", "tree_7", "house_2", "tree_8"},
    {"tree_9", "house_3", "tree_10", "tree_11", "tree_12", "tree_13", "tree_14", "tree_15", "house_4", "tree_16"},
};

Ref<Container> NewPage(Visit& visit, GameAtlas& atlas, int number) {
    const Ref<Container> page = Create<Container>();
    const Ref<Image> road = page->AddImage(atlas.Get("gamplay_bg"), {});
    road->SetWidth(visit.stageWidth());
    road->SetHeight(visit.stageHeight() + 1);   // the pages overlap, for they stand between pixels
    for (int place = 0; place < 2 * ROWS; ++place) {
        if (!atlas.Has(ROADSIDE[number][place]))
            continue;
        const Ref<Image> image = atlas.NewImage(ROADSIDE[number][place]);
        const double inset = VERGE_MIDDLE * visit.scaleX();
        image->AlignPivot(0.5, 0.5);
        // Each picture sits in the middle of one of five equal bands: place 7 is on the right, at
        // 2.5 / 5 of the height.
        image->SetPosition(
            {place < ROWS ? inset : visit.stageWidth() - inset, (place % ROWS + 0.5) * visit.stageHeight() / ROWS});
        page->AddChild(image);
    }
    return page;
}

}   // namespace

Background::Background(Visit& visit, GameAtlas& atlas)
    : pages_{NewPage(visit, atlas, 0), NewPage(visit, atlas, 1)}, height_(visit.stageHeight()) {
    pages_[1]->SetY(-height_);
    for (const Ref<Container>& page : pages_)
        visit.screen().AddChild(page);
}

void Background::SetStageHeightTime(double seconds) {
    // A stage 1200 high in 2 seconds gives 1200 / 120 = 10 for each step.
    dy_ = height_ / (STEPS_PER_SECOND * seconds);
}

void Background::Step() {
    for (const Ref<Container>& page : pages_)
        page->SetY(page->y() + dy_);
    // Both pages have moved by now. Measuring from the other page keeps them exactly one height
    // apart, however far the step overshot: at 1205 and 5, the first goes to -1195.
    for (const int page : {0, 1})
        if (pages_[page]->y() >= height_)
            pages_[page]->SetY(pages_[1 - page]->y() - height_);
}

}   // namespace Brastel::CarRacing
