/*
 * Shows the seven cells of the daily present and gives out today's. ShowDialog passes its steps to
 * the Dialog: Fill builds the cells once the pictures are there, Appear makes today's cell pulse,
 * and a tap on a cell leads to TakePresent. That claims the day, grants the present and closes the
 * popup when both flights have ended. Both ways out, closing and being swept off, go through
 * Leave, which undoes what Appear did to the coins counter.
 */
#include "Brastel/SceneInfra/Dialogs/DailyBonusDialog.h"

#include "Brastel/Controls/Reward.h"
#include "Brastel/IconsControls/CoinsCounterIcon.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

namespace Brastel {
namespace {

const std::string CELL = "day_";
constexpr double TODAY_PULSE = 1.1;
constexpr double TODAY_PULSE_SECONDS = 1;
constexpr double OTHER_DAYS_ALPHA = 0.5;

}   // namespace

DailyBonusDialog::DailyBonusDialog(const XmlElement& xml, Scene& scene, Callback postRewardHandler)
    : scene_(scene), postRewardHandler_(std::move(postRewardHandler)), dialog_(xml, {.closesOnOutsideTap = false}) {
    // All seven cells are checked at the start, or a missing "day_5" would show up only on the day
    // its turn came.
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
    // Weak references, as the counter or the spinner may go while the popup is still open.
    coinsCounter_ = coinsCounter ? Weak<CoinsCounter>(*coinsCounter) : nullptr;
    spinnerControl_ = spinnerControl ? Weak<DisplayObject>(*spinnerControl) : nullptr;
    // Leave comes first, so the counter takes touches again before the owner's callbacks run.
    const auto close = [this, onComplete = std::move(onComplete),
                        onHandleComplete = std::move(onHandleComplete)]() mutable {
        Leave();
        CallOnce(onHandleComplete);
        CallOnce(onComplete);
    };
    // When the popup is swept off, only Leave runs; neither of the owner's callbacks is called.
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
    // Without handlers by name this default one goes to all places, hence the check of the prefix.
    // Claim marks the day as granted at once, so a second tap during the flights gives nothing.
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
    // Each layer is added above the one before, so the reward lies on top of the title and the
    // image.
    for (const char* attribute : {"image_texture", "title_texture", "reward_texture"})
        if (cell.Has(attribute))
            picture->AddImage(dialog_.GetTexture(cell.Text(attribute)), {0, 0});
    if (!isToday && !hasOwnBackground)
        picture->SetAlpha(OTHER_DAYS_ALPHA);
    return picture;
}

void DailyBonusDialog::Appear() {
    DisplayObject& today = *dialog_.DialogPositioner().GetObjectAtPosition(TodaysCell());
    // With the pivot in the middle the cell grows evenly to all sides. The target is relative to
    // the scale it was laid out with: 0.5 pulses up to 0.55.
    today.AlignPivot(0.5, 0.5);
    CentralAnimator()
        .Animate(today, TODAY_PULSE_SECONDS)
        .ScaleX(today.scaleX() * TODAY_PULSE)
        .ScaleY(today.scaleY() * TODAY_PULSE)
        .Repeat(Tween::ENDLESS)
        .Reverse();
    if (CoinsCounter* const counter = FindCounter(); counter && counter->parent()) {
        counter->parent()->BringToFront(*counter);   // the coins must be seen to arrive
        counter->SetTouchable(false);                // but a tap would open the shop over the present
    }
}

// Depends on the stored index, so the name changes to the next day's cell as soon as the present
// is claimed.
std::string DailyBonusDialog::TodaysCell() const {
    return CELL + std::to_string(days_.index());
}

CoinsCounter* DailyBonusDialog::FindCounter() const {
    // The counter given to ShowDialog goes first while it lives; after that the scene's own is
    // looked up, and a scene without one gives null.
    if (coinsCounter_)
        return coinsCounter_.get();
    const auto* const icon = dynamic_cast<CoinsCounterIcon*>(scene_.GetControl("coins_counter"));
    return icon ? icon->Coins() : nullptr;
}

// ---- giving ----

/// All is the child's before anything flies.
void DailyBonusDialog::TakePresent() {
    // The name, the rewards and the starting point are all read before Claim, which moves the
    // index on: with index 2, TodaysCell() would name "day_3" afterwards.
    const std::string name = TodaysCell();
    const XmlElement cell = dialog_.DialogPositioner().GetPosition(name)->xml();
    const Point from = dialog_.DialogPositioner().GetObjectAtPosition(name)->StageBounds().center();
    const std::uint32_t coins = cell.Unsigned("reward_count");
    const std::uint32_t spins = cell.Unsigned("reward_spins");
    const std::uint32_t presents = days_.Claim();

    // One call comes from the coins and one from the spins, in either order. The closing is bound
    // to callbacks_, so after Leave a late flight no longer closes anything.
    const Callback closeAfterBoth = AfterCalls(2, callbacks_.Bind([this] { dialog_.CloseDialog(); }));
    // The store of the days goes along with the reward, because Claim alone has not written it to
    // disk.
    Grant({.coins = coins, .spins = spins, .storedWith = {days_.store()}}, FindCounter(),
          {.from = from, .mostCoins = CoinsFlight::A_HANDFUL}, closeAfterBoth);
    scene_.gameInfo().ReportEventWithParam("daily_bonus_grant_times", presents);
    // The owner's handler is told only when there are spins, but the end of this flight counts
    // towards the two calls in any case.
    FlySpins(spins, dialog_.GetTexture("spin"), from, spinnerControl_.get(),
             [tell = spins > 0 ? postRewardHandler_ : nullptr, closeAfterBoth] {
                 if (tell)
                     tell();
                 closeAfterBoth();
             });
}

void DailyBonusDialog::Leave() {
    // Drops the closing that the flights may still be waiting to call.
    callbacks_.Release();
    if (CoinsCounter* const counter = FindCounter())
        counter->SetTouchable(true);
    dialog_.DisplayObjectsDictionary().clear();   // they hold the atlas
}

}   // namespace Brastel
