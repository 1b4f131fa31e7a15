#include "Brastel/Animation/Games/Hunting/ClassicMoles/ScoreBanner.h"

namespace Brastel::Moles {

ScoreBanner::ScoreBanner(GameAtlas& atlas, double width, bool isPortrait, int bestScore) : atlas_(atlas) {
    const Ref<Image> banner = AddImage(atlas.Get("score_banner"), {0, 0});
    banner->SetWidth(width);
    if (isPortrait)
        banner->SetScaleY(banner->scaleX());

    const Ref<Image> frame = atlas.NewImage("per_bg");
    frame->SetPosition({(width - frame->width()) / 2, (banner->height() - frame->height()) / 2});
    AddChild(frame);
    AddTimeLine(frame->Bounds(this));

    const double margin = frame->x();
    Image& label = *scoreLabel_;
    label.SetScale(label.scale() *
                   (isPortrait ? 0.8 * margin / label.width() : 0.3 * banner->height() / label.height()));
    label.SetPosition({(margin - label.width()) / 2, isPortrait ? frame->y() : (frame->height() - label.height()) / 2});
    bestLabel_->SetWidth(label.width());
    bestLabel_->SetScaleY(bestLabel_->scaleX());
    bestLabel_->SetPosition(label.position() + Point{margin + frame->width(), 0});

    AddChild(scoreLabel_);
    AddChild(bestLabel_);
    AddChild(score_);
    AddChild(best_);
    ShowScore(0);
    ShowNumber(*best_, *bestLabel_, bestScore);
}

void ScoreBanner::AddTimeLine(const Rectangle& frame) {
    const Ref<Image> line = atlas_.NewImage("per_line");
    const auto holder = Create<Container>();
    holder->AddChild(line);
    holder->SetPosition(frame.center() - Point{line->width(), line->height()} * 0.5);
    cover_ = Create<Quad>(line->width(), line->height());
    holder->SetMask(cover_, true);
    AddChild(holder);
}

Tween& ScoreBanner::RunTimeLine(Animator& animator, double seconds) {
    return animator.Animate(*cover_, seconds).X(cover_->width()).Width(0);
}

void ScoreBanner::ShowNewBest(int score, Animator& animator) {
    ShowNumber(*best_, *bestLabel_, score);
    animator.Animate(*bestLabel_, 0.25).Alpha(0).Repeat(8).Reverse();
    animator.Animate(*best_, 0.25).Alpha(0).Repeat(8).Reverse();
}

/// In the middle below its label.
void ScoreBanner::ShowNumber(Container& row, const Image& label, int number) {
    row.RemoveChildren();
    double x = 0;
    for (const char digit : std::to_string(number)) {
        const Ref<Image> image = row.AddImage(atlas_.Get(std::string("num_") + digit), {x, 0});
        image->SetScale(0.5 * scoreLabel_->scaleX());
        x += image->width();
    }
    row.SetPosition(label.position() + Point{(label.width() - x) / 2, label.height()});
}

}   // namespace Brastel::Moles
