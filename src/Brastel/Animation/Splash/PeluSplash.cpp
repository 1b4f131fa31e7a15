/*
 * Plays a short film from an atlas, lets a sun rise behind it and turn into an icon, and shows the
 * title and the closing words. PlacePictures sizes the film and Animate positions it; RaiseSun and
 * ShowName take their measures from it, so they need both to have run. ShowName's last delayed
 * call marks the splash as done.
 */
#include "Brastel/Animation/Splash/PeluSplash.h"

#include "Brastel/Assets/AssetDimensions.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double FILM_FRAMES_PER_SECOND = 6;

}   // namespace

PeluSplash::PeluSplash(Stage& stage, Callback onReady)
    : FolderSplash(stage,
                   {.folder = "assets/global/pelu_splash",
                    .pictures = {"pelu_splash.png"},
                    .atlas = "pelu_splash.xml",
                    .sounds = {"ding.mp3"},
                    .errorName = "PeluSplashError"},
                   std::move(onReady)) {}

/// The background only says how large everything is.
void PeluSplash::PlacePictures() {
    const Ref<Texture> background = atlas().Find("background");
    film_ = Create<Clip>(atlas().FindAll("anm_"), FILM_FRAMES_PER_SECOND);
    film_->SetLooping(false);
    film_->Stop();
    // The smaller ratio lets the whole background fit: 600x900 on a 1200x1600 stage gives 2 and
    // 1.78, so 1.78 is taken.
    film_->SetScale(std::min(stage().width() / background->width(), stage().height() / background->height()));
}

void PeluSplash::Animate() {
    film_->SetPosition({(stage().width() - film_->width()) / 2, 0.15 * stage().height()});
    page().AddChild(film_);
    // Listens before the film restarts, so that its end cannot be missed.
    filmEnds_.Listen(*film_, EventType::COMPLETE);
    film_->Restart();
    CentralAnimator().Add(film_);
}

void PeluSplash::RaiseSun() {
    const auto window = Create<Container>();
    window->SetPosition(film_->position());
    window->SetScale(film_->scale());
    const Ref<Image> sun = window->AddImage(atlas().Find("sun"), {0, 0});
    // The mask is as large as the sun's final place. The sun starts one height lower, entirely
    // outside it, and comes into view as it moves up to 0.
    window->SetMask(Create<Quad>(sun->width(), sun->height()));
    sun->SetY(sun->height());
    page().AddBelow(window, *film_);
    // The sun is up after 1 + 2 = 3 seconds. Then the film in front of it fades for one second,
    // and the flip follows at 5. The sun is held weakly, so it may be gone by then.
    CentralAnimator().Animate(*sun, 2).Y(0).Delay(1).OnComplete(callbacks_.Bind([this, sun = Weak<Image>(sun)] {
        CentralAnimator().Animate(*film_, 1).Alpha(0);
        CentralAnimator().DelayCall(callbacks_.Bind([this, sun] { TurnSunIntoSign(sun.Lock()); }), 2);
    }));
}

void PeluSplash::TurnSunIntoSign(const Ref<Image>& sun) {
    if (sun)
        flip_.AnimateFlip(*sun, *Create<Image>(atlas().Find("pelu_icon")));
}

void PeluSplash::ShowName() {
    const double scale = film_->scale();
    const Ref<Image> title = page().AddImage(atlas().Find("pelu_title"), {0, 0});
    title->SetScale(1.4 * scale);
    title->SetPosition({(stage().width() - title->width()) / 2, film_->y() + 1.2 * film_->height()});
    title->SetAlpha(0);
    CentralAnimator().Animate(*title, 1).Alpha(1).Delay(6);

    const Ref<Image> star = page().AddImage(atlas().Find("star_1"), film_->position());
    star->SetScale(scale);
    star->SetAlpha(0);
    CentralAnimator().Animate(*star, 1).Alpha(1).Delay(6).Repeat(2).Reverse();

    const Ref<Image> presents = page().AddImage(atlas().Find("presents"), {0, 0});
    presents->AlignPivot(0.5, 0.5);
    // Halfway between the title's top and the bottom of the stage: 900 and 1600 give 1250. The
    // pivot in the middle makes the words grow around that point.
    presents->SetPosition({stage().width() / 2, (title->y() + stage().height()) / 2});
    presents->SetScale(0);
    CentralAnimator().Animate(*presents, 0.3).ScaleTo(scale).Delay(7).OnComplete(callbacks_.Bind([this] {
        // The words are at full size after 7.3 seconds, the sound comes at about 7.72, and the
        // splash is done one second later.
        const double ding = 10.0 / 24;
        CentralAnimator().DelayCall(callbacks_.Bind([this] { Play("ding.mp3"); }), ding);
        CentralAnimator().DelayCall(callbacks_.Bind([this] { AnimationIsDone(); }), ding + 1);
    }));
}

}   // namespace Brastel
