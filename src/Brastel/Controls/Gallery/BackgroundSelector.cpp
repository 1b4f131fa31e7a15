/*
 * Sets a given picture against one of several backgrounds and encodes the two as a PNG. The
 * constructor builds a square picture area with the background as its first child and the picture
 * above it, then a ribbon of thumbnails and two buttons. A tap on a thumbnail leads to Choose,
 * which swaps that first child, so the two texture lists must match index by index. Both buttons
 * go through Leave, which stops the hint before the caller's handler runs.
 */
#include "Brastel/Controls/Gallery/BackgroundSelector.h"

#include "Brastel/Controls/Gallery/PhotoAlbum.h"
#include "Brastel/Controls/HintHand.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr double PICTURE_AREA_SIDE = 750;
constexpr double CHOSEN_THUMBNAIL = 1.1;

}   // namespace

BackgroundSelector::BackgroundSelector(const std::vector<Ref<Texture>>& bgs, std::vector<Ref<Texture>> backgrounds,
                                       Ref<DisplayObject> imageOnTop, Ref<Texture> scrollerBgTexture,
                                       Ref<Texture> backBtnTexture, Ref<Texture> nextBtnTexture)
    : backgrounds_(std::move(backgrounds)),
      next_([this] {
          GameInfo::Instance().soundMngr().PlayClickSound();
          // Stopped before the handler runs, so that a second tap cannot leave twice.
          next_.StopTracking();
          Leave(NextButtonHandler);
      }),
      hint_(HintHand(), 1, HintManager::ENDLESS) {
    GameInfo& gameInfo = GameInfo::Instance();
    const Stage& screen = gameInfo.gameStage();
    const double scale = gameInfo.scale();
    const double side = PICTURE_AREA_SIDE * scale;
    AddChild(Create<Quad>(screen.width(), screen.height())).SetAlpha(0);
    AddChild(pictureArea_);
    // Holds the place of child 0, which Choose replaces by position. It has to go in before the
    // picture, and it stays if there are no thumbnails.
    pictureArea_->AddChild(Create<Quad>(side, side));
    // The caller's own object is rescaled here. With a side of 750, a picture 500 high at scale 1
    // gets scale 1.275 and is 637.5 high; 40% of the 112.5 left over, 45, goes above it.
    imageOnTop->SetScale(imageOnTop->scale() * 0.85 * side / imageOnTop->height());
    imageOnTop->SetPosition({(side - imageOnTop->width()) / 2, (side - imageOnTop->height()) * 0.4});
    pictureArea_->AddChild(std::move(imageOnTop));
    AddRibbon(bgs, std::move(scrollerBgTexture));

    const Ref<Image> back = AddButton(std::move(backBtnTexture));
    back->SetPosition({25 * scale, 25 * scale});
    back_.StartTracking(back);
    const Ref<Image> next = AddButton(std::move(nextBtnTexture));
    next->SetPosition({(screen.width() - next->width()) / 2, ribbon_->y() - 1.4 * next->height()});
    next_.StartTracking(next);
    HintManager::ShowClickHint(hint_, {screen.width() / 2, next->y() + next->height()});

    if (!bgs.empty())
        Choose(0);
    PlacePictureArea(back->y() + back->height(), next->y());
    gameInfo.ShowAdBanner();
}

void BackgroundSelector::AddRibbon(const std::vector<Ref<Texture>>& bgs, Ref<Texture> background) {
    const GameInfo& gameInfo = GameInfo::Instance();
    const Stage& screen = gameInfo.gameStage();
    const double gap = 0.05 * screen.width();
    ribbon_ = Create<ScrollContainer>(screen.width(), 170 * gameInfo.scale());
    ribbon_->SetY(screen.height() - gameInfo.bannerHeight() - 30 * gameInfo.scale() - ribbon_->height());
    ribbon_->SetBackground(Utils::CreateImage(std::move(background), 0, 0, ribbon_->width(), ribbon_->height()));
    ribbon_->SetLayout(ScrollLayout::HORIZONTAL, {.gap = gap, .before = gap, .after = gap});
    ribbon_->SetPaging(true);
    for (std::size_t index = 0; index < bgs.size(); ++index) {
        const Ref<Image> thumbnail = ribbon_->content().AddImage(bgs[index], {});
        thumbnail->SetName(std::to_string(index));
        // Leaves room for the chosen thumbnail to grow: 0.9 times 1.1 is 0.99 of the ribbon's
        // height.
        thumbnail->SetScale(0.9 * ribbon_->height() / thumbnail->height());
        // A deque does not move its elements when it grows at the end, so trackers already running
        // keep their addresses.
        thumbnails_.emplace_back([this, index] { Choose(index); }).StartTracking(thumbnail);
    }
    AddChild(ribbon_);
    ribbon_->LayOut();
    ribbon_->ScrollToPage(ribbon_->pageCount() - 1, 0, 1);
}

Ref<Image> BackgroundSelector::AddButton(Ref<Texture> texture) {
    const Ref<Image> button = AddImage(std::move(texture), {});
    button->SetScaleY(GameInfo::Instance().scale());
    button->SetWidth(100 * GameInfo::Instance().scale());
    return button;
}

void BackgroundSelector::PlacePictureArea(double top, double bottom) {
    const bool isTooTall = pictureArea_->height() > bottom - top;
    if (isTooTall)
        pictureArea_->SetScale(0.95 * (bottom - top) / pictureArea_->height());
    // A picture area that is too tall starts at the top of the free space, and the 5% left over
    // falls below it: 750 into 600 gives scale 0.76 and height 570.
    pictureArea_->SetPosition({(ribbon_->width() - pictureArea_->width()) / 2,
                               isTooTall ? top : (top + bottom - pictureArea_->height()) / 2});
}

void BackgroundSelector::Choose(std::size_t index) {
    if (chosen_)
        chosen_->SetScale(chosen_->scale() / CHOSEN_THUMBNAIL);
    chosen_ = ribbon_->content().children().at(index);
    chosen_->SetScale(chosen_->scale() * CHOSEN_THUMBNAIL);
    ribbon_->LayOut();
    const double side = PICTURE_AREA_SIDE * GameInfo::Instance().scale();
    // Replacing child 0 in place keeps the background beneath the picture.
    pictureArea_->ReplaceChild(*pictureArea_->ChildAt(0), Utils::CreateImage(backgrounds_.at(index), 0, 0, side, side));
}

// The handler is a copy, so it outlives a change to the field it came from.
void BackgroundSelector::Leave(Callback handler) {
    hint_.Stop();
    CallOnce(handler);
}

Bytes BackgroundSelector::ScenePng() const {
    return EncodePng(*PhotoOf(*pictureArea_));
}

void BackgroundSelector::Destroy() {
    hint_.Stop();
    Dispose();
}

}   // namespace Brastel
