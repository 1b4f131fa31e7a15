/*
 * Plays a splash in which a first letter bounces in above a pair of eyes, five more slide in
 * beside it, a seventh picture and a caption appear, and the eyes wink. Each step runs on the
 * completion of the one before: BounceFirstLetterIn, SlideNextLetterIn until six letters stand,
 * ShowLastPictures, Wink. The size of letters_ is the progress counter. The eyes set in
 * PlacePictures give later steps their scale and position, so they must exist before Animate.
 */
#include "Brastel/Animation/Splash/VarnokSplash.h"

#include "Brastel/Assets/AssetDimensions.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

namespace Brastel {
namespace {

constexpr int SLIDING_LETTERS = 6;   // the seventh picture stands below them
constexpr double NAME_WIDTH = 603;   // of the letters in a row, as drawn
constexpr double BOUNCE_SECONDS = 0.5;
constexpr int BOUNCES = 6;
constexpr double LETTER_SECONDS = 0.5;

constexpr double WinkFrames(int frames) {
    return frames / 24.0;
}

}   // namespace

VarnokSplash::VarnokSplash(Stage& stage, Callback onReady)
    : FolderSplash(stage,
                   {.folder = "assets/global/varnok_splash",
                    .pictures = {"varnok.png"},
                    .atlas = "varnok.xml",
                    .sounds = {"ding.mp3", "music_box.mp3", "swish.mp3"},
                    .errorName = "VarnokSplashError"},
                   std::move(onReady)) {}

/// The background only says where the eyes belong.
void VarnokSplash::PlacePictures() {
    const Ref<Texture> background = atlas().Find("bg");
    const double scaleX = stage().width() / background->width();
    const double scaleY = stage().height() / background->height();
    const bool isPortrait = stage().height() >= stage().width();
    AssetDimensions frame;
    frame.InitWithScale(0, 0, background->width(), background->height(), scaleX, scaleY);

    const auto addEyes = [&](const char* name) {
        const Ref<Image> eyes = page().AddImage(atlas().Find(name), {0, 0});
        AssetDimensions place;
        place.InitWithScale(0, 0, eyes->width(), eyes->height(), scaleX, scaleY);
        place.InitDisplayObjectDims(*eyes);
        // In portrait, the shift that InitWithScale gives when the two factors differ is kept and
        // added to the centring; in landscape it is overwritten.
        if (isPortrait)
            eyes->SetPosition(eyes->position() + Point{frame.x + (frame.width - eyes->width()) / 2,
                                                       frame.y + (frame.height - eyes->height()) / 2});
        else
            eyes->SetPosition({(stage().width() - eyes->width()) / 2, 0.55 * (stage().height() - eyes->height())});
        return eyes;
    };
    openEyes_ = addEyes("open_eyes");
    closedEyes_ = addEyes("close_eyes");
    closedEyes_->SetVisible(false);
}

void VarnokSplash::Animate() {
    BounceFirstLetterIn();
}

// The letter starts just beyond the right edge, at the top of the page; callers set its final
// height on the screen.
Ref<Image> VarnokSplash::AddLetter(int number, double scale) {
    const Ref<Image> letter = page().AddImage(atlas().Find("varnok_" + std::to_string(number)), {stage().width(), 0});
    letter->SetScale(scale);
    letters_.push_back(letter);
    return letter;
}

void VarnokSplash::BounceFirstLetterIn() {
    const Ref<Image> letter = AddLetter(1, 1);
    // The letter still has scale 1 here, so its width is that of the picture. If 600 pixels lie to
    // the right of the eyes' left edge, the letter becomes 100 wide; a picture 80 wide gets scale
    // 1.25.
    letter->SetScale((stage().width() - openEyes_->x()) / 6 / letter->width());
    letter->SetY((openEyes_->y() - letter->height()) / 2);
    // Aims at the left end of the whole name, centred: 603 * 1.25 = 753.75 on a stage 768 wide
    // starts at 7.125. The move takes 6 * 0.5 = 3 seconds, to span the bounces.
    CentralAnimator()
        .Animate(*letter, BOUNCES * BOUNCE_SECONDS)
        .X(0.5 * (stage().width() - NAME_WIDTH * letter->scale()));
    CentralAnimator()
        .Animate(*letter, BOUNCE_SECONDS, EaseOut)
        .Y(letter->y() - letter->height() / 2)
        .Repeat(BOUNCES)
        .Reverse()
        .OnComplete(callbacks_.Bind([this] { SlideNextLetterIn(); }));
    Play("music_box.mp3");
}

void VarnokSplash::SlideNextLetterIn() {
    if (letters_.size() == SLIDING_LETTERS)
        return ShowLastPictures();
    const Ref<Image> first = letters_.front();
    // Taken before AddLetter, which makes the new letter the last one.
    const Ref<Image> previous = letters_.back();
    // Only the second letter overlaps its neighbour, by a tenth of the first one's width.
    const double overlap = letters_.size() == 1 ? first->width() / 10 : 0;
    const Ref<Image> letter = AddLetter(int(letters_.size()) + 1, first->scale());
    letter->SetY(first->y());
    letter->SetAlpha(0);
    CentralAnimator()
        .Animate(*letter, LETTER_SECONDS)
        .Alpha(1)
        .X(previous->x() + previous->width() - overlap)
        .OnComplete(callbacks_.Bind([this] { SlideNextLetterIn(); }));
}

void VarnokSplash::ShowLastPictures() {
    const Ref<Image> sixth = letters_.back();
    const Ref<Image> last = AddLetter(SLIDING_LETTERS + 1, 1);
    last->SetScale(2 * letters_.front()->width() / last->width());
    last->SetPosition({sixth->x() - last->width(), sixth->y() + sixth->height()});
    last->SetAlpha(0);
    CentralAnimator().Animate(*last, LETTER_SECONDS).Alpha(1);

    const double top = (stage().height() + closedEyes_->y()) * 0.5;
    const Ref<Image> presents = page().AddImage(atlas().Find("presents"), {stage().width() / 2, top});
    // Measured before the scale drops to 0. While the picture grows, x moves left by half the
    // final width, which keeps it centred: 600 wide on a stage of 768 goes from 384 to 84.
    const double width = presents->width() * openEyes_->scaleX();
    presents->SetScale(0);
    CentralAnimator()
        .Animate(*presents, LETTER_SECONDS)
        .X((stage().width() - width) / 2)
        .ScaleTo(openEyes_->scaleX())
        .OnComplete(callbacks_.Bind([this] { Wink(); }));
}

void VarnokSplash::Wink() {
    const auto showEyes = [this](bool areOpen) {
        openEyes_->SetVisible(areOpen);
        closedEyes_->SetVisible(!areOpen);
    };
    // The times count from one starting moment: ding at frame 10, eyes shut at 14, open at 26,
    // done at 36, which is 1.5 seconds.
    const double ding = WinkFrames(10);
    const double close = ding + WinkFrames(4);
    const double open = close + WinkFrames(12);
    CentralAnimator().DelayCall(callbacks_.Bind([this] { Play("ding.mp3"); }), ding);
    CentralAnimator().DelayCall(callbacks_.Bind([showEyes] { showEyes(false); }), close);
    CentralAnimator().DelayCall(callbacks_.Bind([showEyes] { showEyes(true); }), open);
    CentralAnimator().DelayCall(callbacks_.Bind([this] { AnimationIsDone(); }), open + WinkFrames(10));
}

}   // namespace Brastel
