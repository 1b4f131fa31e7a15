#include "Brastel/SceneInfra/Dialogs/DailyBonusDialog.h"

#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/IconsControls/CoinsCounterIcon.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

namespace Brastel {
namespace {

const std::string CELL = "day_";
constexpr double TODAY_PULSE = 1.1;
constexpr double TODAY_PULSE_SECONDS = 1;
constexpr double OTHER_DAYS_ALPHA = 0.5;
constexpr double SECONDS_BETWEEN_SPINS = 0.1;

void PlayChime() {
    const GameUtils* const utils = GameUtils::instance();
    if (!utils)
        return;
    if (const auto chime = utils->globalSounds().find("chime"); chime != utils->globalSounds().end())
        GameInfo::gloablGameInfo().soundMngr().PlaySound(chime->second);
}

}   // namespace

DailyBonusDialog::DailyBonusDialog(const XmlElement& xml, Scene& scene, Callback postRewardHandler)
    : scene_(scene), postRewardHandler_(std::move(postRewardHandler)), dialog_(xml, {.closesOnOutsideTap = false}) {
    for (std::uint32_t day = 0; day < DailyBonusDays::CYCLE; ++day)
        if (!dialog_.DialogPositioner().HasPosition(CELL + std::to_string(day)))
            throw std::invalid_argument("No " + CELL + std::to_string(day) + " in " + xml.Path());
    dialog_.Centralize();
}

void DailyBonusDialog::Load(Callback onComplete) {
    if (days_.isGrantedToday())
        CallOnce(onComplete);
    else
        dialog_.Load(std::move(onComplete));
}

// ---- showing ----

bool DailyBonusDialog::ShowDialog(CoinsCounter* coinsCounter, DisplayObject* spinnerControl, Callback onComplete,
                                  Callback onHandleComplete) {
    if (days_.isGrantedToday()) {
        CallOnce(onHandleComplete);
        return false;
    }
    coinsCounter_ = coinsCounter ? Weak<CoinsCounter>(*coinsCounter) : nullptr;
    spinnerControl_ = spinnerControl ? Weak<DisplayObject>(*spinnerControl) : nullptr;
    const auto close = [this, onComplete = std::move(onComplete),
                        onHandleComplete = std::move(onHandleComplete)]() mutable {
        Leave();
        CallOnce(onHandleComplete);
        CallOnce(onComplete);
    };
    dialog_.ShowDialog({.onClose = close,
                        .onSweptOff = [this] { Leave(); },
                        .onPictures = [this] { Fill(); },
                        .onLoaded = [this] { Appear(); }});
    return true;
}

void DailyBonusDialog::Fill() {
    const AssetsPositionerInfo& places = dialog_.DialogPositioner();
    Dialog::Objects cells;
    for (const std::string& name : places.GetAssetPositionsWithPrefix(CELL))
        cells[name] = MakeCell(places.GetPosition(name)->xml(), name == TodaysCell());
    dialog_.Init({}, std::move(cells), {}, [this](DisplayObject& tapped) {
        if (tapped.name().starts_with(CELL) && !days_.isGrantedToday())
            TakePresent();
    });
}

/// Today's cell has a background of its own; without one the others are pale.
Ref<DisplayObject> DailyBonusDialog::MakeCell(const XmlElement& cell, bool isToday) const {
    const bool hasOwnBackground = cell.Has("selected_bg_texture");
    const auto picture = Create<Container>();
    picture->AddImage(dialog_.GetTexture(cell.Text(isToday && hasOwnBackground ? "selected_bg_texture" : "bg_texture")),
                      {0, 0});
    for (const char* attribute : {"image_texture", "title_texture", "reward_texture"})
        if (cell.Has(attribute))
            picture->AddImage(dialog_.GetTexture(cell.Text(attribute)), {0, 0});
    if (!isToday && !hasOwnBackground)
        picture->SetAlpha(OTHER_DAYS_ALPHA);
    return picture;
}

void DailyBonusDialog::Appear() {
    DisplayObject& today = *dialog_.DialogPositioner().GetObjectAtPosition(TodaysCell());
    today.AlignPivot(0.5, 0.5);
    CentralAnimator()
        .Animate(today, TODAY_PULSE_SECONDS)
        .ScaleX(today.scaleX() * TODAY_PULSE)
        .ScaleY(today.scaleY() * TODAY_PULSE)
        .Repeat(Tween::ENDLESS)
        .Reverse();
    if (CoinsCounter* const counter = FindCounter(); counter && counter->parent())
        counter->parent()->BringToFront(*counter);   // the coins must be seen to arrive
}

std::string DailyBonusDialog::TodaysCell() const {
    return CELL + std::to_string(days_.index());
}

CoinsCounter* DailyBonusDialog::FindCounter() const {
    if (coinsCounter_)
        return coinsCounter_.get();
    const auto* const icon = dynamic_cast<CoinsCounterIcon*>(scene_.GetControl("coins_counter"));
    return icon ? icon->Coins() : nullptr;
}

// ---- giving ----

/// All is the child's before anything flies.
void DailyBonusDialog::TakePresent() {
    const std::string name = TodaysCell();
    const XmlElement cell = dialog_.DialogPositioner().GetPosition(name)->xml();
    const Point from = dialog_.DialogPositioner().GetObjectAtPosition(name)->StageBounds().center();
    const std::uint32_t coins = cell.Unsigned("reward_count");
    const std::uint32_t spins = cell.Unsigned("reward_spins");
    scene_.gameInfo().ReportEventWithParam("daily_bonus_grant_times", days_.Claim(spins));

    const Callback close = callbacks_.Bind([this] { dialog_.CloseDialog(); });
    if (spins > 0)
        FlySpins(spins, from, [tell = postRewardHandler_, close, isLast = coins == 0] {
            if (tell)
                tell();
            if (isLast)
                close();
        });
    if (CoinsCounter* const counter = FindCounter(); counter && coins > 0)
        return counter->flyTooMuchCoins(coins, from, close);
    if (coins > 0)
        CoinsCounterState::Instance("activities").Increase(coins);
    if (coins > 0 || spins == 0)
        close();
}

void DailyBonusDialog::FlySpins(std::uint32_t count, Point from, Callback onDone) const {
    const Ref<Texture> picture = dialog_.GetTexture("spin");
    if (!spinnerControl_ || !picture)
        return CallOnce(onDone);   // nowhere to fly to
    const Point to = spinnerControl_->StageBounds().center();
    const Callback land = AfterCalls(count, std::move(onDone));
    for (std::uint32_t spin = 0; spin < count; ++spin)
        CentralAnimator().DelayCall(
            [picture, from, to, land] {
                Utils::AnimateCoin(picture, Application::instance().stage(), from.x, from.y, to.x, to.y, [land] {
                    PlayChime();
                    land();
                });
            },
            spin * SECONDS_BETWEEN_SPINS);
}

void DailyBonusDialog::Leave() {
    callbacks_.Release();
    dialog_.DisplayObjectsDictionary().clear();   // they hold the atlas
}

}   // namespace Brastel
