/*
 * A Load picks the run for the next visit, the plain book or the one with balloons, and Play then
 * reads the choice through show_ and book_. A Play therefore needs a Load before it, since Unload
 * sets book_ back to null. During the visit the turning book and the balloons finish
 * independently. A book that is not cyclic lets the visit end with whichever of the two is later;
 * a cyclic one ends it only on completing a pass.
 */
#include "Brastel/Animation/Games/Rewards/Balloons/ImagesAnimationActivity.h"

#include <stdexcept>

namespace Brastel {

ImagesAnimationActivity::Show::Show(const XmlElement& group, GameAssets& files)
    : books(group, GameInfo::Instance(), GameInfo::gloablGameInfo().scale()),
      isCyclic(group.Flag("is_cyclic_animation")),
      balloonFiles(files.AddGroup()) {
    // TurnPages dereferences this place unchecked, so a group without one is refused here.
    if (!books.dim())
        throw std::invalid_argument("No place in " + group.Path());
}

ImagesAnimationActivity::ImagesAnimationActivity(const XmlElement& xml)
    : MiniGame("images_animation", ANIMATION_HAS_OWN_BACKGROUND),
      background_(assets().AddPicture(RequiredText(xml, "bg_file"))),
      plain_(xml.RequiredChild("animation_without_activity"), assets()) {
    const XmlElement group = xml.Child("animation_with_activity");
    if (!group)
        return;
    const XmlElement balloons = xml.RequiredChild("animation_activity");
    if (balloons.Text("id") != "balloons_boom")
        throw std::invalid_argument("Unexpeceted flow!!!! " + balloons.Path());
    Show& show = withBalloons_.emplace(group, assets());
    // The pictures go into the show's own group, not into the common assets, so a plain run does
    // not load them.
    show.balloons = PaintBalloons(balloons, show.balloonFiles);
}

void ImagesAnimationActivity::Load(Callback onLoadComplete) {
    // With both groups present the runs alternate: show_ starts as plain_, so the first Load takes
    // the balloons, the second the plain book, the third the balloons again.
    show_ = withBalloons_ && show_ == &plain_ ? &*withBalloons_ : &plain_;
    book_ = &show_->books.SelectAnimation();
    // Three is the number of loads below that are handed countOne; another load needs a higher
    // count. The plain show's balloon group is loaded as well, so the count holds for both.
    const Callback countOne = AfterCalls(3, std::move(onLoadComplete));
    book_->Load(countOne);
    show_->balloonFiles.Load(countOne);
    MiniGame::Load(countOne);
}

bool ImagesAnimationActivity::isPlayable() const {
    return MiniGame::isPlayable() && show_->balloonFiles.isComplete();
}

void ImagesAnimationActivity::Unload() {
    if (ImagesAnimation* const book = std::exchange(book_, nullptr)) {
        book->StopAnimation();
        book->Unload();
    }
    MiniGame::Unload();
}

class ImagesAnimationActivity::Play : public PaintBalloonsVisit {
public:
    explicit Play(ImagesAnimationActivity& game)
        : PaintBalloonsVisit(game, game.show_->balloons), show_(*game.show_), book_(*game.book_) {
        AddBackground(game.background_.texture(), Fit::MIDDLE);
        screen().AddChild(book_.AnimationSprite());
        TurnPages(true);
    }

private:
    void TurnPages(bool fromTheStart) {
        const AssetDimensions& place = *show_.books.dim();
        book_.StartAnimation(animator(), Bind([this] { OnAnimationComplete(); }), place.x, place.y, false,
                             fromTheStart);
    }

    /// The background has silenced the book's tune; started anew, the book strikes it up again.
    void Resumed() override {
        if (show_.isCyclic && !hasEnded())
            TurnPages(false);
    }

    // If AnimationCounter() gives 3 and the balloons are gone during pass 2, a cyclic book ends
    // the visit after pass 3; if they are gone during pass 5, after pass 5.
    void OnAnimationComplete() {
        ++passCount_;
        if (undoneCount() == 0 && (passCount_ >= book_.AnimationCounter() || !show_.isCyclic))
            End();
    }

    /// A book that still turns finishes its round.
    void AllAreDone() override {
        if (!show_.isCyclic && passCount_ > 0)
            End();
    }

    void Stop() override { book_.StopAnimation(); }

    const Show& show_;
    ImagesAnimation& book_;
    std::uint32_t passCount_ = 0;
};

std::unique_ptr<Visit> ImagesAnimationActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
