/*
 * Leads a child who asks for coins to one of several dialogs and reports its opening and closing
 * as a pair. Show() marks the offer open, tells the listeners, then tries the shop, the video
 * offer and the no-video popup; whichever appears is given Closed() as its ending. SetOpen() lets
 * only a real change through, so a second Show() or Closed() does nothing.
 */
#include "Brastel/Controls/MoreCoinsOffer.h"

#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"
#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {
namespace {

constexpr const char* MORE_COINS = R"(
<morecoins name="coins_counter_more_coins" tuning_mode="false" x="0" y="0" mode="relative" digits_prefix="m_"
           width="768" height="1280">
    <object name="box" width="606.000" height="527.000"/>
    <object name="x" width="71.000" height="75.000"/>
    <object name="video" width="190.000" height="209.000" type="rewarded_video_button"
            rewarded_numeric_field="coins_price" pump="true" keep_after_reward="true"/>
    <object name="coins_price" width="152.000" height="102.000" type="numeric" values="20,30,50"
            keep_after_reward="true"/>
    <object name="exit" width="113.000" height="126.038" type="exit_button"/>
</morecoins>)";

constexpr const char* NO_VIDEO = R"(
<no_video tuning_mode="false" mode="relative" x="0" y="0" width="768" height="1280">
    <object name="no_video" width="606.000" height="527.000"/>
    <object name="exit" width="113.000" height="126.038" type="exit_button"/>
</no_video>)";

// Null while no game exists, so callers check the result.
Scene* CurrentScene() {
    return GameBase::CurrentGame ? GameBase::CurrentGame->CurrentScene() : nullptr;
}

/// Puts the top left corner of what is seen there, wherever the pivot lies.
void PlaceCorner(DisplayObject& object, double x, double y) {
    // Shifts by the difference between the wanted corner and the seen one: bounds at (40, 10) sent
    // to (100, 50) move the position by (60, 40). That needs a parent whose units are stage
    // pixels.
    const Rectangle bounds = object.StageBounds();
    object.SetPosition(object.position() + Point{x - bounds.x, y - bounds.y});
}

Rectangle PlaceInMiddle(DisplayObject& object) {
    const Stage& stage = GameInfo::gloablGameInfo().stage();
    const Rectangle bounds = object.StageBounds();
    PlaceCorner(object, (stage.width() - bounds.width) / 2, (stage.height() - bounds.height) / 2);
    // Measured again, because the move has made the earlier bounds stale.
    return object.StageBounds();
}

}   // namespace

MoreCoinsOffer::MoreCoinsOffer(CoinsCounter& counter) : counter_(counter) {}

MoreCoinsOffer::~MoreCoinsOffer() {
    // A game that stands still for the offer must hear that it ended, even if the offer is
    // destroyed while open. onClosed is not called here.
    SetOpen(false);
}

bool MoreCoinsOffer::SetOpen(bool isOpen) {
    // The flag changes before the event goes out, so a listener that calls Show() in response
    // finds the offer open already.
    if (std::exchange(isOpen_, isOpen) == isOpen)
        return false;
    if (GameInfo::isGlobalReady())
        GameInfo::gloablGameInfo().stage().Dispatch(IS_OPEN, false, isOpen);
    return true;
}

void MoreCoinsOffer::Show() {
    if (!SetOpen(true))
        return;
    GameInfo& gameInfo = GameInfo::Instance();
    gameInfo.soundMngr().PlayClickSound();
    gameInfo.ReportEvent("coins_counter_click");
    // A copy is called, so that a listener may replace or clear onShowed while it runs.
    if (const Callback tell = onShowed)
        tell();
    if (Scene* const scene = CurrentScene())
        scene->OnMoreCoinsShowed();

    if (ShowShop())
        return;
    // Where there are no videos at all, the coins come without one.
    if (!gameInfo.isMobileDevice() || gameInfo.gloablGameInfo().HasRewardedVideo())
        ShowVideoOffer();
    else
        ShowNoVideo();
}

bool MoreCoinsOffer::ShowShop() {
    GameUtils* const utils = GameUtils::instance();
    // False without a GameUtils or when it shows no shop; Show() then goes on to the videos.
    return utils && utils->ShowSpinsAndCoinsShop("coins", open_.Bind([this] { Closed(); }));
}

void MoreCoinsOffer::ShowVideoOffer() {
    GameInfo::Instance().ReportEvent("more_coins_popup_shown");
    GameUtils* const utils = GameUtils::instance();
    // A popup that GameUtils provides comes before the built-in one and ends in the same Closed().
    if (utils && utils->HasWatchVideoFeedbackPopup()) {
        utils->ShowWatchVideoFeedbackPopup("coins_counter_more_coins", open_.Bind([this] { Closed(); }), false);
        return;
    }
    if (!moreCoinsPopup_)
        moreCoinsPopup_ = MakePopup(XmlElement::Parse(MORE_COINS, "more coins popup"));
    // The popup is kept between showings, so the atlas is fetched afresh for each of them.
    moreCoinsPopup_->SetAtlas(GameUtils::SharedCoinsAtlas());
    moreCoinsPopup_->ShowDialog([this] { PlaceVideoOffer(); });
}

void MoreCoinsOffer::ShowNoVideo() {
    GameInfo::gloablGameInfo().LoadRewardedVideo();   // for the next time
    GameUtils* const utils = GameUtils::instance();
    const XmlElement configured = utils ? utils->GetNoVideoXML() : XmlElement();
    // The layout is chosen at the first showing only; afterwards the kept popup is used, whatever
    // GetNoVideoXML() returns.
    if (!noVideoPopup_)
        noVideoPopup_ = MakePopup(configured ? configured : XmlElement::Parse(NO_VIDEO, "no video popup"));
    noVideoPopup_->SetAtlas(GameUtils::SharedCoinsAtlas());
    noVideoPopup_->ShowDialog([this] { PlaceNoVideo(); });
}

std::unique_ptr<FeedbackDialog> MoreCoinsOffer::MakePopup(const XmlElement& xml) {
    // Not bound to open_, unlike the callbacks given to GameUtils: the popup belongs to this
    // offer. If it reports after Forget(), Closed() finds the offer shut and stops.
    auto popup = std::make_unique<FeedbackDialog>(xml, Ref(counter_), [this](DisplayObject&) { Closed(); });
    popup->comesByItself = false;
    return popup;
}

void MoreCoinsOffer::PlaceVideoOffer() {
    const AssetsPositionerInfo& places = moreCoinsPopup_->GetPositioner();
    const auto box = places.GetObjectAtPosition("box");
    const auto times = places.GetObjectAtPosition("x");
    const auto price = places.GetObjectAtPosition("coins_price");
    const auto exit = places.GetObjectAtPosition("exit");
    const auto video = places.GetObjectAtPosition("video");
    // If the layout lacks one of the five, nothing is moved and all stay where the dialog put
    // them.
    if (!box || !times || !price || !exit || !video)
        return;
    // Everything below hangs on this board. At the sizes in MORE_COINS on a stage of 768 by 1280
    // it lies at (81, 376.5), and the sign at (81 + 303, 376.5 + 131.75) = (384, 508.25).
    const Rectangle board = PlaceInMiddle(*box);
    PlaceCorner(*times, board.x + board.width / 2, board.y + board.height / 4);
    const Rectangle sign = times->StageBounds();
    PlaceCorner(*price, sign.right() + 3, sign.y - 7);
    const Rectangle door = exit->StageBounds();
    // The middle of the exit sits on the upper right corner of the board, half of it outside.
    PlaceCorner(*exit, board.right() - door.width / 2, board.y - door.height / 2);
    const Rectangle button = video->StageBounds();
    const double margin = board.width / 25;
    PlaceCorner(*video, board.right() - button.width - margin, board.bottom() - button.height - margin);
}

void MoreCoinsOffer::PlaceNoVideo() {
    const AssetsPositionerInfo& places = noVideoPopup_->GetPositioner();
    const auto picture = places.GetObjectAtPosition("no_video");
    const auto exit = places.GetObjectAtPosition("exit");
    if (!picture || !exit)
        return;
    const Rectangle board = PlaceInMiddle(*picture);
    const Rectangle door = exit->StageBounds();
    PlaceCorner(*exit, board.right() - door.width / 2, board.y - door.height / 2);
}

void MoreCoinsOffer::Closed() {
    // The flag is cleared before onClosed runs, so a listener may call Show() again from there.
    if (!SetOpen(false))
        return;
    if (const Callback tell = onClosed)
        tell();
    if (Scene* const scene = CurrentScene())
        scene->OnMoreCoinsClosed();
}

void MoreCoinsOffer::Forget() {
    // Released first, so that a shop or popup of GameUtils that is still open cannot reach
    // Closed(). The stage event still goes out, because a waiting game depends on it; onClosed and
    // the scene hear nothing.
    open_.Release();
    SetOpen(false);
}

}   // namespace Brastel
