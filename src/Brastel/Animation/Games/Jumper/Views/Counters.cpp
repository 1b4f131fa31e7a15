/*
 * Shows the numbers of the game: progress within a level, the level, the running score, and the
 * figures on the selection screen. The digits are pictures from the main atlas, chosen by a prefix
 * and a figure. The bar and the level go together: a stand reached moves the bar by a share that
 * depends on the level, and a finished level calls for Reset on the bar and Advance on the view.
 */
#include "Brastel/Animation/Games/Jumper/Views/Counters.h"

#include "Brastel/Animation/Games/Jumper/World/SleepyTileOptionsGen.h"
#include "Brastel/SceneInfra/Widgets/NumberSprite.h"
#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel::Jumping {
namespace {

constexpr const char* NUM_PREFIX = "lvl_";
constexpr const char* SCORE_PREFIX = "sn_";

}   // namespace

// ---- the progress ----

ProgressBar::ProgressBar(const JumperGameInfo& info, double width) {
    const Ref<Image> background = AddImage(info.mainAtlas.Get("progress_bar_bg"), {});
    ScaleToWidth(*background, width);
    const Ref<Image> fill = AddImage(info.mainAtlas.Get("progress_bar"), {});
    Utils::StretchOnto(*fill, {1, 1, width - 2, background->height() - 2});
    cover_ = Create<Quad>(width, background->height());
    AddChild(cover_);
    // The mask is inverted: the fill shows where the cover is not, so it appears from below as the
    // cover slides up.
    fill->SetMask(cover_, true);
    marker_ = AddImage(info.character.Get("jump_up"), {-width / 2, 0});
    marker_->SetSmoothing(Smoothing::TRILINEAR);
    ScaleToWidth(*marker_, 2 * width);
    Reset();
}

void ProgressBar::Progress(int level) {
    // A step is the bar's height divided by the level's: with a bar of 200 and a level of 20, the
    // cover rises by 10. It stops at -200, where the bar is full, however many steps follow.
    MoveCoverTo(std::max(cover_->y() - barHeight() / SleepyTileOptionsGen::LevelHeight(level), -barHeight()));
}

void ProgressBar::MoveCoverTo(double y) {
    cover_->SetY(y);
    // The marker follows the cover's lower edge, with a third of its own height above it.
    marker_->SetY(y + barHeight() - marker_->height() / 3);
}

// ---- the level ----

LevelView::LevelView(const JumperGameInfo& info, int level)
    : info_(info), title_(AddImage(info.mainAtlas.Get("level"), {})), level_(std::max(level, 1)) {
    // A level below 1 has been raised to 1 by now, so a stored 0 is shown as 01.
    SetName("level");
    ScaleToWidth(*title_, info.visit.stageWidth() / 4);
    ShowDigits();
    GoHome();
}

void LevelView::GoHome() {
    SetScale(1);
    SetPosition({(info_.visit.stageWidth() - title_->width()) / 2, 25 * info_.visit.scale()});
}

void LevelView::ShowDigits() {
    // The title is the first child and stays; the old digits come after it.
    RemoveChildren(1);
    double right = title_->width() - 4;
    // Sets the digits from right to left, and at least two of them: 7 becomes 07, and 123 takes
    // three places.
    for (int rest = level_, places = 0; rest > 0 || places < 2; rest /= 10, ++places) {
        const Ref<Image> digit = AddImage(info_.mainAtlas.Get(NUM_PREFIX + std::to_string(rest % 10)), {});
        digit->SetScale(title_->height() / 2 / digit->height());
        digit->SetPosition({right - digit->width(), title_->height() / 4});
        right = digit->x() - 1;
    }
}

void LevelView::Advance() {
    const Visit& visit = info_.visit;
    ++level_;
    ShowDigits();
    // A level may end while the last flight is still under way. Without the stop and the way home,
    // the new flight would start from, and return to, some point in between.
    visit.animator().RemoveTweensOf(*this);
    GoHome();
    visit.animator()
        .Animate(*this, 2, EaseInOut)
        .ScaleTo(2)
        .MoveTo(visit.stageWidth() / 2 - title_->width(), visit.stageHeight() / 2 - title_->height())
        .Repeat(2)
        .Reverse();
}

// ---- the score ----

JumpyScore::JumpyScore(const JumperGameInfo& info) : info_(info) {
    SetName("score");
    double x = 0;
    // The digits are stored with the units first, as CountUp needs them, but laid out from the
    // left; hence the reverse order.
    for (auto digit = digits_.rbegin(); digit != digits_.rend(); ++digit) {
        *digit = info.mainAtlas.NewImage(SCORE_PREFIX + std::string("0"));
        (*digit)->SetX(x);
        (*digit)->AlignPivot(0.5, 0.5);
        AddChild(*digit);
        x += (*digit)->width() + 4 * info.visit.scale();
    }
    steps_.Listen(*this);
}

void JumpyScore::CountUp() {
    if (displayedScore_ >= score_)
        return;
    Animator& animator = info_.visit.animator();
    // A call adds one point at most, so the display runs after the score. From 199 to 200 the
    // units and tens turn to 0 and the loop goes on, then the hundreds turn to 2 and it ends.
    int rest = ++displayedScore_;
    for (const Ref<Image>& digit : digits_) {
        animator.RemoveTweensOf(*digit);
        // A tween that was cut short may have left the digit enlarged, and the next one would grow
        // from there.
        digit->SetScale(info_.visit.scale());
        digit->SetTexture(info_.mainAtlas.Get(SCORE_PREFIX + std::to_string(rest % 10)));
        animator.Animate(*digit, 0.2).ScaleTo(1.3 * digit->scale()).Repeat(2).Reverse();
        if (rest % 10 != 0)
            break;   // the next place changes only when this one has rolled over
        rest /= 10;
    }
}

// ---- what has been reached so far ----

SelectGameStats::SelectGameStats(const JumperGameInfo& info, int value, const std::string& caption) {
    const double scale = info.visit.scale();
    const std::string text = std::to_string(value);
    const DisplayObject& picture = AddChild(info.mainAtlas.NewImage(caption));
    const auto number = Create<NumberSprite>(info.mainAtlas.Frames(NUM_PREFIX), text);
    // The number gets 30 units for each character: 90 for 125 at a scale of 1.
    number->SetScale(30 * scale * double(text.size()) / number->width());
    number->SetPosition(
        {std::max(0.0, (picture.width() - number->width() * number->scale()) / 2), picture.height() + 10 * scale});
    AddChild(number);
}

}   // namespace Brastel::Jumping
