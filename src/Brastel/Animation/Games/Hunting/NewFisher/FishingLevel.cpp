/*
 * Runs one level of the fishing game, from building its page to paying for its completion. A touch
 * on the water casts the rod, which looks for a fish in the pool and reports to LineIsBack what it
 * brought. A star raises the saved rank; another fish pays coins or counts for the task, and the
 * catch that completes the task leads to Finish. The flags fishIsEnabled_ and isDone_ allow one
 * cast at a time and none after the task is done.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/FishingLevel.h"

#include "Brastel/Animation/Games/Hunting/NewFisher/NewFisherInfo.h"
#include "Brastel/Animation/Games/Hunting/NewFisher/ShadowFishMovements.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Platform/Core/Random.h"

namespace Brastel::NewFisher {

// The order of the fields matters here: page_ is declared before pool_ and rod_, which take it,
// and pool_ before rod_, which searches it.
FishingLevel::FishingLevel(Visit& visit, const FishingGear& gear, int number, Container& page, CoinsCounter* counter,
                           bool& isLastFromLeft, Events events)
    : visit_(visit),
      gear_(gear),
      number_(number),
      counter_(counter),
      events_(std::move(events)),
      task_(FisherSettings::GetSettingeByLevel(number)),
      pool_(visit, gear, *page_, isLastFromLeft),
      rod_(visit, gear, *page_, pool_, [this](Fish* fish) { LineIsBack(fish); }) {
    NewFisherInfo::OpenLevel(number);
    page_->SetName("level_" + std::to_string(number));
    page.AddChild(page_, 1);
    RunShadowFishes(visit, gear.atlas, *page_);
    AddFishingArea();
    AddStarsAndTask();
    StartClock();
    pool_.BuidFishes(task_.settings());
    sea_ = visit.sounds().Loop(gear.sea);
}

// The animator is emptied first, because callbacks of running tweens hold this level and its fish
// by plain pointer or reference.
FishingLevel::~FishingLevel() {
    visit_.animator().Purge();
    sea_->Stop();
    clock_->Dispose();
    page_->RemoveFromParent();
}

// ---- the page ----

void FishingLevel::AddFishingArea() {
    // On a stage 1000 high the area that takes touches starts at 520 and is 480 high. It is there
    // to be touched, not seen.
    constexpr double SHARE = 0.48;
    area_ = page_->AddImage(gear_.atlas.Get("quadArea"), {0, (1 - SHARE) * visit_.stageHeight()});
    area_->SetName("fishing_area");
    area_->SetWidth(visit_.stageWidth());
    area_->SetHeight(SHARE * visit_.stageHeight());
    area_->SetAlpha(0);
    touches_.Listen(*area_);
}

void FishingLevel::AddStarsAndTask() {
    const double left = 25 * visit_.scale();
    const double right = counter_ ? counter_->x() : visit_.stageWidth() - 120 * visit_.scaleX();
    stars_ = Create<StarsInfo>(gear_.atlas, visit_.scale(), 0, "star_3");
    stars_->SetPosition({left + (right - left) * 0.4938, 38 * visit_.scale()});
    page_->AddChild(stars_);

    if (task_.settings().hasGoals())
        taskDisplay_ = Create<CloudSprite>(gear_.atlas, task_.settings().goals);
    else
        taskDisplay_ = Create<ScoreBox>(gear_.atlas, task_.settings().points);
    taskDisplay_->SetScale(visit_.scale());
    taskDisplay_->SetPosition(stars_->position() + Point{stars_->width() / 2, stars_->height()});
    page_->AddChild(taskDisplay_);
    TaskDisplay::Blink(*taskDisplay_, visit_.animator());
}

// ---- the clock ----

void FishingLevel::StartClock() {
    const double top = counter_ ? counter_->y() + 1.2 * counter_->height() : 200 * visit_.scale();
    clock_ =
        Create<TimeProgressBarVertical>(*gear_.atlas.Atlas(), visit_.animator(), task_.settings().timer, top,
                                        RandomInteger(5, 7), &visit_.activity().gameInfo().soundMngr(), gear_.timeOut);
    clock_->SetTouchable(false);
    clock_->Start(*page_, events_.onTimeOut, [this] { pool_.PutStar(); });
}

void FishingLevel::AddTime(double seconds) {
    if (!isDone_)
        clock_->AddTime(seconds);
}

void FishingLevel::RemindOfTimeOut() {
    if (isDone_ || clock_->HasStarted())
        return;
    clock_->Pause();
    clock_->Resume();
}

int FishingLevel::seconds() const {
    // The cast drops fractions, so 12.9 gives 12, and a negative time gives 0.
    return std::max(0, int(clock_->GetActualTime()));
}

// ---- fishing ----

void FishingLevel::FisherAreaTouched(const TouchEvent& event) {
    const Touch* const touch = event.TouchOn(*area_, TouchPhase::BEGAN);
    // The exchange stands last so that a touch during a pause does not use up the permission to
    // cast. LineIsBack gives it back.
    if (touch && !visit_.isPaused() && std::exchange(fishIsEnabled_, false))
        rod_.Cast(touch->PositionIn(*page_));
}

void FishingLevel::LineIsBack(Fish* fish) {
    constexpr double REST_SECONDS = 0.5;
    if (!fish) {
        fishIsEnabled_ = true;
        return;
    }
    fish->isStar() ? CatchStar(*fish) : CatchFish(*fish);
    // Asked only after the catch, since CatchFish may have finished the level; casting then stays
    // disabled for good.
    if (!isDone_)
        visit_.After(REST_SECONDS, [this] { fishIsEnabled_ = true; });
}

void FishingLevel::CatchStar(Fish& star) {
    const Point place = stars_->LandingPlace();
    // With a row 40 high and a girth of 80 this is 0.5. ScaleX is multiplied by the old value to
    // keep its sign, so a mirrored star does not flip on its way.
    const double shrinking = stars_->height() / star.girth();
    // Counted and saved before the flight, so that leaving the level while the star is in the air
    // does not lose it. The row gets its star only on landing.
    caughtStars_ = std::min(caughtStars_ + 1, StarsInfo::MOST);
    NewFisherInfo::SaveRank(number_, stars());
    rod_.React("love");
    visit_.sounds().PlayOneOf(gear_.excited);
    visit_.animator()
        .Animate(star, 1)
        .Rotation(2 * PI)
        .MoveTo(place.x, place.y)
        .ScaleX(shrinking * star.scaleX())
        .ScaleY(shrinking)
        .OnComplete([this, &star] {
            star.RemoveFromParent();
            stars_->AddStar(visit_.animator());
            clock_->setStarDisable(stars() < StarsInfo::MOST);
        });
}

void FishingLevel::CatchFish(Fish& fish) {
    const HuntScore score = gear_.fishesPoints.at(fish.kind());
    React(fish.kind(), score);
    FlyToFisher(fish);
    // Coins are paid at once and do not count for the task, so such a catch cannot finish the
    // level.
    if (score.Type == ScoreType::COINS)
        return Pay(score.Points, rod_.HookBounds().center());
    if (!task_.settings().hasGoals())
        ShowPoints(score.Points);
    task_.Count(fish.kind(), score.Points);
    taskDisplay_->Update(task_, visit_.animator());
    if (task_.isDone())
        Finish();
}

void FishingLevel::React(Kind kind, const HuntScore& score) {
    constexpr Kind JELLYFISH = 13;
    constexpr Kind FIRST_FIND = 18;
    constexpr Kind LAST_FIND = 25;
    if (kind == JELLYFISH) {
        rod_.React("electric");
        visit_.sounds().Play(gear_.electricity);
    } else if (kind >= FIRST_FIND && kind <= LAST_FIND) {
        rod_.React("Happy");
        visit_.sounds().PlayOneOf(gear_.excited);
    } else if (score.Points > 0) {
        rod_.React("Happy");
        if (RandomInteger(1, 5) > 3)
            visit_.sounds().Play(gear_.happy);
    }
}

// X, turn and size take the whole 1.2 seconds, while Y is split into two halves, to the fisher's
// top and then down into his lower half, which makes an arc. For a fisher at 100 with a height of
// 200, Y goes to 100 and then to 210.
void FishingLevel::FlyToFisher(Fish& fish) {
    constexpr double SECONDS = 1.2;
    constexpr double SMALL = 0.4;
    const Rectangle& fisher = rod_.fisherBounds();
    Animator& animator = visit_.animator();
    animator.Animate(fish, SECONDS, EaseInOut).Rotation(2 * PI);
    animator.Animate(fish, SECONDS / 2, EaseOut).Y(fisher.y);
    animator.Animate(fish, SECONDS / 2).Delay(SECONDS / 2).Y(fisher.bottom() - 0.45 * fisher.height);
    animator.Animate(fish, SECONDS)
        .X(fisher.x + 0.3 * fisher.width)
        .ScaleX(SMALL * fish.scaleX())
        .ScaleY(SMALL)
        .OnComplete([this, &fish] {
            fish.ResetFish();
            page_->BringToFront(fish);
        });
}

void FishingLevel::ShowPoints(int points) {
    if (pointsPopUp_)
        pointsPopUp_->RemoveFromParent();
    const std::string texture = (points < 0 ? "minus_" : "plus_") + std::to_string(std::abs(points));
    if (points == 0 && !gear_.atlas.Has(texture))
        return;
    const Rectangle hook = rod_.HookBounds();
    pointsPopUp_ = gear_.atlas.NewImage(texture);
    pointsPopUp_->SetTouchable(false);
    pointsPopUp_->SetPosition({hook.x, hook.y});
    page_->AddChild(pointsPopUp_);
    // The callback holds its own reference to the picture, because pointsPopUp_ may by then be a
    // newer one, which must stay.
    visit_.animator()
        .Animate(*pointsPopUp_, 2)
        .Alpha(0.3)
        .Y(hook.y - 3 * pointsPopUp_->height())
        .OnComplete([popUp = pointsPopUp_] { popUp->RemoveFromParent(); });
}

void FishingLevel::Pay(int coins, Point from) {
    // Cut off at 0 before the conversion, as -1 would become 4294967295 coins.
    const Reward reward{.coins = std::uint32_t(std::max(coins, 0))};
    counter_ ? Grant(reward, counter_, {.from = from}) : Grant(reward);
}

// The pause stops the time that seconds() reports, and the random reward is kept for coins().
// onDone is called before this returns, onPassed two seconds later with goals and one second later
// without.
void FishingLevel::Finish() {
    isDone_ = true;
    clock_->Pause();
    if (number_ < FisherSettings::LAST_LEVEL)
        NewFisherInfo::OpenLevel(number_ + 1);
    visit_.activity().TaskIsDone();
    totalCoinsPerLevel_ = RandomInteger(3, 5);
    Pay(totalCoinsPerLevel_, rod_.fisherBounds().center());
    visit_.sounds().PlayFeedback();
    visit_.After(task_.settings().hasGoals() ? 2 : 1, events_.onPassed);
    CallOnce(events_.onDone);
}

}   // namespace Brastel::NewFisher
