/*
 * Keeps count of the moles still to be hit, shown as an icon and a number for each kind asked for,
 * and of the stars caught. A hit goes through AnimalClicked, which lowers the count and rewrites
 * the number. A star takes two calls: CatchStar counts it and gives the place to fly to, and
 * SetNextStar fills that place later. Each has its own index, so a second star can be caught while
 * the first is in flight.
 */
#include "Brastel/Animation/Games/Hunting/Moles/TaskManager.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Animation/Tween.h"

#include <algorithm>

namespace Brastel::Moles {

TaskManager::TaskManager(GameAtlas& atlas, const Level& level) : left_(level.moles), asked_(Total(level.moles)) {
    constexpr double GAP = 45;
    constexpr double WIDEST_ROW = 0.94;   // of the panel
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();

    // Invisible, but it gives the panel the width of the stage, against which the row is fitted
    // and centred.
    const Ref<Image> size = atlas.NewImage("banner_up");
    size->SetWidth(context.stage().width());
    size->SetScaleY(size->scaleX());
    size->SetAlpha(0);
    panel_->AddChild(size);
    panel_->SetName("task");

    const auto row = Create<Container>();
    double x = 0;
    for (const Kind kind : MOLE_KINDS) {
        if (left_[int(kind)] == 0)
            continue;
        DisplayObject& icon = row->AddChild(NewTaskSprite(atlas, kind));
        icon.SetX(x);
        x += icon.width() + GAP * context.scale();
    }
    // Shrinks a row that is too wide and never enlarges one: with a panel of 1000 and a row of
    // 1175 the scale is 940 / 1175 = 0.8.
    row->SetScale(std::min(1.0, WIDEST_ROW * size->width() / row->width()));
    row->SetPosition({(size->width() - row->width()) / 2, 25 * context.scale()});
    panel_->AddChild(row);
}

// The kind's number is the index into ICONS, left_ and numbers_, so the mole kinds must stay
// numbered from 0 in this order.
Ref<Container> TaskManager::NewTaskSprite(GameAtlas& atlas, Kind kind) {
    constexpr const char* ICONS[] = {"mole_1_1", "mole_2_0", "mole_4_0"};
    const double scale = GameInfo::gloablGameInfo().scale();
    const Ref<Image> icon = atlas.NewImage(ICONS[int(kind)]);

    const Ref<Image> cross = atlas.NewImage("task/m_x");
    cross->SetHeight(icon->height() / 4);
    cross->SetScaleX(cross->scaleY());
    cross->SetPosition({icon->width() - cross->width() / 2, icon->height() - cross->height()});

    const auto number = numbers_[int(kind)] =
        Create<NumberSprite>(atlas.Frames("sn_"), std::to_string(left_[int(kind)]));
    number->SetScaleX(41 * scale / number->width());
    number->SetScaleY(50 * scale / number->height());
    number->SetPosition({cross->x() + cross->width(), icon->height() - cross->height() / 2 - 25 * scale});

    const auto sprite = Create<Container>();
    sprite->AddChild(icon);
    sprite->AddChild(cross);
    sprite->AddChild(number);
    return sprite;
}

// With two left, three hits give true for the second alone, so the end of a kind is told once.
// IsMole is asked before the kind serves as an index.
bool TaskManager::AnimalClicked(Kind kind) {
    if (!IsMole(kind) || left_[int(kind)] == 0)
        return false;
    const int left = --left_[int(kind)];
    numbers_[int(kind)]->UpdateSprite(std::to_string(left), true);
    return left == 0;
}

// ---- stars ----

StarsInfo::StarsInfo(GameAtlas& atlas) : full_(atlas.Get("score_star_full")) {
    double x = 0;
    for (Ref<Image>& star : stars_) {
        star = atlas.NewImage("score_star_empty");
        star->SetSmoothing(Smoothing::TRILINEAR);
        star->SetX(x);
        x += star->width() + 10 * star->scale();
        star->AlignPivot(0.5, 0.5);
        AddChild(star);
    }
}

Point StarsInfo::CatchStar() {
    const Rectangle next = stars_.at(collected_++)->StageBounds();
    return {next.x, next.y};
}

void StarsInfo::SetNextStar(Animator& animator) {
    Image& star = *stars_.at(shown_++);
    star.SetTexture(full_);
    animator.Animate(star, 1).ScaleTo(1.2 * star.scale()).Repeat(2).Reverse();
}

}   // namespace Brastel::Moles
