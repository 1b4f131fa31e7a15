/*
 * Shows a picture in front of a changeable background, within a framed popup on a darkened screen.
 * content_ holds both and is masked to the frame's size. Change slides next_ in beside current_,
 * and FinishChange makes it the current one. Done completes a running slide and hands content_ to
 * onDone_, while MoveToGallery shrinks the popup towards a button and then removes the selector.
 */
#include "Brastel/Controls/Gallery/BackgroundPopupSelector.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"

namespace Brastel {

BackgroundPopupSelector::BackgroundPopupSelector(std::vector<Ref<Texture>> backgrounds, Ref<DisplayObject> imageOnTop,
                                                 const TextureAtlas& atlas, std::function<void(Container&)> onDone)
    : backgrounds_(std::move(backgrounds)), onDone_(std::move(onDone)) {
    const GlobalGameInfo& gameInfo = GameInfo::gloablGameInfo();
    const Stage& screen = gameInfo.stage();
    const auto add = [&](const char* name) {
        const Ref<Image> image = popup_->AddImage(atlas.Find(name), {});
        image->SetScale(gameInfo.scale());
        return image;
    };
    AddChild(Create<Quad>(screen.width(), screen.height(), BLACK)).SetAlpha(0.5);
    AddChild(popup_);
    const Ref<Image> body = add("pop_up_bg");
    // Centred while the popup holds nothing but its body, so no other child affects the result.
    Utils::CenterAt(*popup_, {screen.width() / 2, screen.height() / 2});
    // Added before the frame, which is therefore drawn over the content's edges.
    popup_->AddChild(content_);
    const Ref<Image> frame = add("frm");
    const double margin = (body->width() - frame->width()) / 2;
    frame->SetPosition({margin, margin});
    content_->SetPosition(frame->position());
    content_->SetMask(Utils::CreateImage(body->texture(), 0, 0, frame->width(), frame->height()));

    // The opening inside the frame's border: a frame 400 wide gives an x of 24 and a width of 352.
    window_ = {FRAME_INTERNAL_WIDTH * frame->width(), FRAME_INTERNAL_WIDTH * frame->height(),
               (1 - 2 * FRAME_INTERNAL_WIDTH) * frame->width(), (1 - 2 * FRAME_INTERNAL_WIDTH) * frame->height()};
    current_ = AddBackground(window_.x);
    // Brings the picture to 80 percent of the frame's height, whatever its scale was: 600 high in
    // a frame of 300, it ends at 240.
    imageOnTop->SetScale(imageOnTop->scale() * 0.8 * frame->height() / imageOnTop->height());
    imageOnTop->SetPosition({window_.x + (window_.width - imageOnTop->width()) / 2,
                             window_.y + (window_.height - imageOnTop->height()) * 0.4});
    content_->AddChild(std::move(imageOnTop));

    const auto addButton = [&](const char* name, int side) {
        const Ref<Image> button = add(name);
        // The sides -1 and 1 put the buttons one width left and right of the middle. On a body of
        // 500, buttons of 100 lie at 100 and 300.
        button->SetPosition({(body->width() - button->width()) / 2 + side * button->width(),
                             body->height() - margin - button->height()});
        return button;
    };
    change_.StartTracking(addButton("change_bg", -1));
    done_.StartTracking(addButton("done", 1));
}

Ref<Image> BackgroundPopupSelector::AddBackground(double x) {
    // at() throws when the list of backgrounds is empty, so the constructor needs at least one.
    const Ref<Image> image =
        Utils::CreateImage(backgrounds_.at(currentIndex_), x, window_.y, window_.width, window_.height);
    // Index 0 keeps each new background behind the picture.
    content_->AddChild(image, 0);
    return image;
}

void BackgroundPopupSelector::Show(Container& parent) {
    parent.AddChild(Ref<DisplayObject>(*this));
    // The final place is noted, then the popup shrinks to its own centre, so that it seems to grow
    // from the middle. The bounds must be read before the scale becomes 0.
    const Point place = popup_->position();
    popup_->SetPosition(popup_->StageBounds().center());
    popup_->SetScale(0);
    AnimatorOf(*this).Animate(*popup_, 0.5, EaseInOutElastic).ScaleTo(1).MoveTo(place.x, place.y);
}

void BackgroundPopupSelector::Change() {
    constexpr double SLIDE_SECONDS = 1;
    // No second slide may begin while next_ is in use. Tracking resumes when this one has ended.
    change_.StopTracking(true);
    currentIndex_ = (currentIndex_ + 1) % backgrounds_.size();
    // Starts just right of the window. Both images then move left by one window width, so they
    // stay edge to edge.
    next_ = AddBackground(window_.x + window_.width);
    current_->SetAlpha(0.5);
    AnimatorOf(*this).Animate(*next_, SLIDE_SECONDS).X(window_.x);
    AnimatorOf(*this).Animate(*current_, SLIDE_SECONDS).X(window_.x - window_.width).OnComplete([this] {
        FinishChange();
        change_.StartTracking();
    });
}

void BackgroundPopupSelector::FinishChange() {
    // Done may call this in the middle of a slide. Without the removal, the tween's end would call
    // it again with next_ already null.
    AnimatorOf(*this).RemoveTweensOf(*current_);
    AnimatorOf(*this).RemoveTweensOf(*next_);
    current_->RemoveFromParent();
    current_ = std::exchange(next_, nullptr);
    // Needed when the slide was cut short, as the image is then still on its way.
    current_->SetX(window_.x);
}

void BackgroundPopupSelector::Done() {
    GameInfo::gloablGameInfo().soundMngr().PlayClickSound();
    done_.StopTracking();
    change_.StopTracking();
    // Otherwise the receiver would get two backgrounds, both out of place.
    if (next_)
        FinishChange();
    content_->SetMask(nullptr);
    CallOnce(onDone_, *content_);
}

void BackgroundPopupSelector::MoveToGallery(const DisplayObject& galleryBtn) {
    GameInfo::gloablGameInfo().soundMngr().PlayClickSound();
    const Rectangle target = galleryBtn.StageBounds();
    AnimatorOf(*this)
        .Animate(*popup_, 1)
        .ScaleTo(target.width / popup_->width())
        .MoveTo(target.x, target.y)
        .OnComplete([this] { RemoveFromParent(); });
}

}   // namespace Brastel
