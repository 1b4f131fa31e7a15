/*
 * Stages a birthday party on top of a running visit: banner and colours, two fireworks, a song,
 * and balloons to pop. StartParty takes effect once and plans the later parts as timed calls.
 * AddBalloon calls itself again after short pauses until poppedCount_ reaches BALLOONS_TO_POP, and
 * Pop does the counting and reports the end. Sing may turn the music down to zero, and Stop is
 * what brings it back.
 */
#include "Brastel/Animation/Games/Cooking/Birthday/BirthdayParty.h"

#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

// Seconds after the tap
constexpr double FIRST_FIREWORK_AT = 2;
constexpr double SECOND_FIREWORK_AT = 4;
constexpr double BALLOONS_AT = 5.5;

constexpr double DECORATING_SECONDS = 1;
constexpr double FIREWORK_FALL_SECONDS = 4;
constexpr double POP_SECONDS = 0.1;
// HangBanner picks among the first two banner pictures at most, even if the atlas has more.
constexpr std::size_t BANNERS = 2;

}   // namespace

BirthdayParty::Files::Files(GameAssets& assets, GameAtlas& pictures, const std::string& soundsFolder)
    : atlas(pictures),
      song(assets.AddSound(soundsFolder + "/happy_birthday.mp3")),
      pop(assets.AddSound(soundsFolder + "/balloon_pop.mp3")) {}

BirthdayParty::BirthdayParty(Visit& visit, const Files& files, Choices choices)
    : visit_(visit), files_(files), choices_(std::move(choices)) {}

void BirthdayParty::StartParty(DisplayObject& finishButton, DisplayObject& backButton) {
    if (std::exchange(hasStarted_, true))
        return;
    visit_.activity().TaskIsDone();
    finishButton.RemoveFromParent();
    backButton.RemoveFromParent();
    // The banner hangs there unseen, with an alpha of 0, until the first firework fades it in.
    const Ref<Image> banner = HangBanner();
    UnrollColorLine();
    visit_.After(FIRST_FIREWORK_AT, [this, banner] {
        StartFirework(*banner);
        Sing();
    });
    visit_.After(SECOND_FIREWORK_AT, [this, banner] { StartFirework(*banner); });
    visit_.After(BALLOONS_AT, [this] { ShowBallons(); });
}

Ref<Image> BirthdayParty::HangBanner() {
    const std::vector<Ref<Texture>> banners = files_.atlas.Frames("happy_birthday_banner");
    const Ref<Image> banner = visit_.screen().AddImage(banners[RandomIndex(std::min(banners.size(), BANNERS))], {});
    banner->SetScale(visit_.scale());
    // The width already includes the scale, so the scale has to be set first.
    banner->SetX((visit_.stageWidth() - banner->width()) / 2);
    banner->SetAlpha(0);
    banner->SetTouchable(false);
    return banner;
}

void BirthdayParty::UnrollColorLine() {
    const Ref<Container> line = Create<Container>();
    const Ref<Image> colors = line->AddImage(files_.atlas.Get("happy_birthday_colors"), {});
    colors->SetScale(visit_.stageWidth() / colors->width());
    line->SetTouchable(false);
    const Ref<Quad> unrolled = Create<Quad>(line->width(), line->height(), WHITE);
    // The mask starts with no width and grows to the stage's, which uncovers the line from one
    // side; once all of it shows, the mask is dropped.
    unrolled->SetWidth(0);
    line->SetMask(unrolled);
    visit_.screen().AddChild(line);
    visit_.animator().Animate(*unrolled, DECORATING_SECONDS).Width(visit_.stageWidth()).OnComplete([line] {
        line->SetMask(nullptr);
    });
}

void BirthdayParty::StartFirework(Image& banner) {
    // The second firework asks for this again, when the banner has been opaque for a second: 2 + 1
    // against 4.
    visit_.animator().Animate(banner, DECORATING_SECONDS).Alpha(1);
    const std::vector<Ref<Texture>> frames = files_.atlas.Frames("sw_");
    // As many frames per second as there are frames, so one run takes a second whatever their
    // number.
    const Ref<Clip> firework = visit_.NewClip(frames, double(frames.size()));
    firework->SetName("firework");
    firework->SetWidth(visit_.stageWidth());
    // The stage's width is used for the height too, which makes the firework square.
    firework->SetHeight(visit_.stageWidth());
    firework->SetTouchable(false);
    visit_.screen().AddChild(firework);
    // Falls again and again. The second firework starts 2 seconds after the first, half of a
    // 4-second fall behind it.
    visit_.animator().Animate(*firework, FIREWORK_FALL_SECONDS).Y(visit_.stageHeight()).Repeat(Tween::ENDLESS);
}

void BirthdayParty::Sing() {
    if (!choices_.isSongEndless) {
        visit_.sounds().Play(files_.song);
        return;
    }
    MusicMngr& music = visit_.activity().gameInfo().musicMngr();
    // Kept for Stop. A volume of 0 means that there is nothing to silence or to restore.
    silencedVolume_ = music.CurrentVolume();
    if (silencedVolume_ != 0)
        music.ChangeVolume(0);
    visit_.sounds().Loop(files_.song);
}

// ---- balloons ----

void BirthdayParty::ShowBallons() {
    visit_.activity().gameInfo().HideAdBanner();
    AddBalloon();
}

void BirthdayParty::AddBalloon() {
    if (poppedCount_ >= BALLOONS_TO_POP)
        return;
    const Ref<Image> balloon = visit_.screen().AddImage(RandomElement(files_.atlas.Frames("bal_")), {});
    balloon->SetName("balloon");
    balloon->SetScale(visit_.scale() * (1 + 0.05 * RandomInteger(0, 3)));
    // Starts just below the stage. With a stage 800 wide and a balloon of 100, x lies between 0
    // and 700, so no part is cut off at the sides.
    balloon->SetPosition({RandomBetween(0, visit_.stageWidth() - balloon->width()), visit_.stageHeight()});
    // A balloon that nobody taps leaves over the top edge and is disposed of without being
    // counted.
    visit_.animator().Animate(*balloon, RandomInteger(4, 6)).Y(-balloon->height()).OnComplete([balloon] {
        balloon->Dispose();
    });
    visit_.OnTap(balloon, [this](DisplayObject& tapped) { Pop(tapped); });
    visit_.After(0.25 * RandomInteger(1, 4), [this] { AddBalloon(); });
}

void BirthdayParty::Pop(DisplayObject& balloon) {
    if (!balloon.touchable())
        return;   // a second finger was on it
    balloon.SetTouchable(false);
    // The rise must end first, or it would go on moving the balloon during the fade and dispose of
    // it a second time.
    visit_.animator().RemoveTweensOf(balloon);
    // The captured reference keeps the balloon alive until the fade is over.
    visit_.animator().Animate(balloon, POP_SECONDS).Alpha(0).OnComplete([popped = Ref(balloon)] { popped->Dispose(); });
    visit_.sounds().Play(files_.pop);
    if (choices_.onPop)
        choices_.onPop({balloon.x() + balloon.width() / 2, balloon.y()});
    // Balloons still in the air can be popped after the last one needed. The count then passes
    // BALLOONS_TO_POP, and testing for the exact number keeps the ending from running twice.
    if (++poppedCount_ != BALLOONS_TO_POP)
        return;
    CallOnce(choices_.onLastPop);
    visit_.sounds().Keep(visit_.activity().gameInfo().soundMngr().PlayFeedbackSound(0),
                         visit_.Bind([this] { CallOnce(choices_.onEnd); }));
}

// Sets the stored volume back to 0, so a second call changes nothing, nor does a call when Sing
// left the music alone.
void BirthdayParty::Stop() {
    if (const double volume = std::exchange(silencedVolume_, 0); volume != 0)
        visit_.activity().gameInfo().musicMngr().ChangeVolume(volume);
}

}   // namespace Brastel
