/*
 * Runs a menu of cards and turns a tap on one into a scene switch, at once or after a video or a
 * payment in coins. Load drops the cards that cannot be entered, then AddSceneObjects decorates
 * the rest and starts the timer that keeps their prices up to date. What was opened, watched and
 * paid lives in a key-value store, which both the badges and the tap handling read. An accepted
 * tap stops the listening, and it resumes unless a scene switch is under way.
 */
#include "Brastel/Scenes/ActivitySelectionScene.h"

#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/IconsControls/CoinsCounterIcon.h"
#include "Brastel/Scenes/CardBadges.h"
#include "Brastel/SectionSelectionInfra/Infra/EntryType.h"
#include "Brastel/Utils/LowerCase.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Brastel/Wrappers/RewardedVideo.h"
#include "Platform/Device/DeviceFacts.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr const char* MENU_NAME = "activity_selection";   // of its prices' store and of its videos
// A price comes back on its card up to ten seconds after the paid time has ended; the charge
// itself goes by the exact time.
constexpr double STATUS_REFRESH_MS = 10'000;

// The first two keys use the atlas item's name, the last the card's id: "farmer" gives
// "farmer_next_pay_time". The menus share one store, so cards with equal names share what is
// remembered.
std::string IsNewKey(const SectionInfo& section) {
    return section.atlasItemInfo().name() + "_isNEW";
}
std::string IsVideoWatchedKey(const SectionInfo& section) {
    return section.atlasItemInfo().name() + "_isVideoWatched";
}
std::string NextPayTimeKey(const SectionInfo& section) {
    return section.id() + "_next_pay_time";
}

/// The global that knows the menu behind a card; empty for any other card.
std::string_view MenuGlobalOf(const std::string& cardId) {
    return cardId == "rooms"     ? GlobalVariables::ROOMS_SELECTION_SCENE_ID
           : cardId == "newcake" ? GlobalVariables::CAKES_SELECTION_SCENE_ID
                                 : std::string_view();
}

}   // namespace

ActivitySelectionScene::ActivitySelectionScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game,
                                               GameInfo& gameInfo, ActivitiesDictionary& activitiesMap)
    : SectionSelectionScene(sceneId, xml, game, gameInfo),
      activitiesMap_(activitiesMap),
      settings_(KeyValueStore::Open("ActivitySelectionScene")),
      subActivityScene_(LowerCase(xml.Text("sub_activity")) == "true"),
      lines_(sectionsInfo(), *sectionsGridInfo_),
      updateInterval_(STATUS_REFRESH_MS, Timer::ENDLESS, [this] { RefreshStatuses(); }) {
    // Without <costs> the manager stays null, so its users test it first.
    if (const XmlElement costs = xml.Child("costs"))
        itemsCostManager_ = std::make_unique<ItemsCostManager>(MENU_NAME, costs);
    onCurrentPageIndexChange = [this](std::uint32_t page) { lines_.SwingCards(page); };
    ShareActivitiesMap();
}

// Only the menu whose own map is the shared one takes the global away; a later menu merely wrote
// entries into it and leaves it in place.
ActivitySelectionScene::~ActivitySelectionScene() {
    Globals& globals = gameInfo().globals();
    if (globals.Get<ActivitiesDictionary*>(GlobalVariables::ACTIVITES_MAP) == &activitiesMap_)
        globals.Remove(GlobalVariables::ACTIVITES_MAP);
}

void ActivitySelectionScene::ShareActivitiesMap() {
    Globals& globals = gameInfo().globals();
    auto* const shared = globals.Get<ActivitiesDictionary*>(GlobalVariables::ACTIVITES_MAP);
    if (!shared)
        return globals.Set(GlobalVariables::ACTIVITES_MAP, &activitiesMap_);
    // This writes into the first menu's own map, so that menu's TargetOf sees the entries too, and
    // for an id in both maps the later target wins.
    for (const auto& [id, target] : activitiesMap_)
        shared->insert_or_assign(id, target);
}

// ---- where cards lead ----

std::optional<SelectedActivityInfo> ActivitySelectionScene::TargetOf(const std::string& cardId) const {
    // These two ids win over an entry in the map. They have a target even while the global is
    // unset, namely NO_SCENE, so whether they are open is left to IsDoorOpen.
    if (const std::string_view menu = MenuGlobalOf(cardId); !menu.empty())
        return SelectedActivityInfo{gameInfo().globals().Get(menu, GameBase::NO_SCENE), false};
    const auto found = activitiesMap_.find(cardId);
    return found == activitiesMap_.end() ? std::nullopt : std::optional(found->second);
}

bool ActivitySelectionScene::IsOpen(const std::string& cardId) const {
    const std::optional<SelectedActivityInfo> target = TargetOf(cardId);
    // A card that selects its game asks for that very game; any other asks with an empty id, for
    // whatever there is.
    return target && IsDoorOpen(game(), target->sceneId, target->updateSelectedActivityId ? cardId : "");
}

bool ActivitySelectionScene::Offers(const std::string&) const {
    // IsOpen may ask another menu, which may ask this one again. The second question gets false,
    // which ends the circle: two menus with nothing but cards for each other both offer nothing.
    if (std::exchange(isAsked_, true))
        return false;
    const bool hasCard = std::ranges::any_of(OrderedSections(), [this](const std::string& id) { return IsOpen(id); });
    isAsked_ = false;
    return hasCard;
}

// ---- entering ----

void ActivitySelectionScene::Load(Callback onLoadComplete) {
    // Closed cards go first, so that the base class works only with those that remain.
    RemoveClosedCards();
    if (itemsCostManager_)
        itemsCostManager_->Parse();
    SectionSelectionScene::Load(std::move(onLoadComplete));
}

/// Not in the constructor: the scenes that the cards lead to may be made after this one.
void ActivitySelectionScene::RemoveClosedCards() {
    for (const std::string& id : OrderedSections()) {
        // A card without a target is a mistake in the data and is reported; one whose target is
        // merely closed disappears silently. Both are removed below.
        if (!TargetOf(id))
            FirebaseWrapper::LogError("ActivityError", "The card " + id + " leads nowhere in " + xml().Path());
        if (!IsOpen(id))
            sectionsInfo().Remove(id);
    }
}

void ActivitySelectionScene::AddSceneObjects() {
    SectionSelectionScene::AddSceneObjects();
    lines_.Hang(AtlasTextureFromName("menu", "washing_line"), *sectionsGrid_);
    for (const std::string& id : OrderedSections()) {
        SectionInfo& section = *sectionsInfo().Section(id);
        AddPrice(section);
        AddBadges(section);
        Remembered(NextPayTimeKey(section), NowMs());   // so the first tap is charged
    }
    // Remembered only sets values, so one flush here covers all cards.
    settings_->FlushOrReport();
    // Comes after the loop, because it reads the pay times stored there, and before the timer,
    // whose first tick is ten seconds away.
    RefreshStatuses();
    updateInterval_.Start();
    gameInfo().ShowInterstitialAd();
}

void ActivitySelectionScene::AddPrice(SectionInfo& section) {
    if (const GameUtils* const utils = GameUtils::instance(); utils && itemsCostManager_)
        itemsCostManager_->AddCost(section.id(), *section.sprite(), section.sectionClickTracker(), utils->CoinsAtlas());
}

// The store decides whether a badge is still needed, so a label once opened or a video once
// watched stays away on later visits. Coin prices are not put on here but by RefreshStatuses.
void ActivitySelectionScene::AddBadges(const SectionInfo& section) {
    CardBadges badges(section, *this);
    switch (section.entryType()) {
        case EntryType::NEW:
            if (Remembered(IsNewKey(section), true).AsFlag())
                badges.AddNewLabel();
            break;
        case EntryType::VIDEO:
            if (!Remembered(IsVideoWatchedKey(section), false).AsFlag())
                badges.AddWatchVideo();
            break;
        case EntryType::VIDEO_COST:
            // Stored even if no badge follows: IsVideoDue takes a missing flag to mean that no
            // video is asked for.
            Remembered(IsVideoWatchedKey(section), false);
            if (section.Cost() == 0)
                badges.AddVideoCost();
            break;
    }
}

// Returns the stored value if it is of the same kind as `initial`, and otherwise stores `initial`
// first. A number found where a flag belongs is thus replaced, while a pay time from an earlier
// visit survives.
const Value& ActivitySelectionScene::Remembered(const std::string& key, Value initial) {
    const Value& stored = settings_->Get(key);
    if (stored.isFlag() != initial.isFlag() || stored.isNumber() != initial.isNumber()) {
        // A key that is simply not there yet is the normal first visit and is not reported.
        if (settings_->Has(key))
            FirebaseWrapper::LogError("StoreError", key + " is damaged in " + settings_->name());
        settings_->Set(key, std::move(initial));
    }
    // Read anew, since `stored` was taken before the value may have been replaced.
    return settings_->Get(key);
}

void ActivitySelectionScene::RefreshStatuses() {
    for (const std::string& id : OrderedSections()) {
        const SectionInfo& section = *sectionsInfo().Section(id);
        CardBadges(section, *this).ShowCost(IsPaymentDue(section));
    }
}

/// A tap on a card that still has its price reaches only the price.
void ActivitySelectionScene::AddEventsListners() {
    SectionSelectionScene::AddEventsListners();
    if (!itemsCostManager_)
        return;
    // Must follow the base class, which would otherwise start again the trackers that are stopped
    // here.
    itemsCostManager_->StopOriginalTrackers();
    itemsCostManager_->StartTrackers();
}

// ---- a tap ----

void ActivitySelectionScene::SectionClicked(DisplayObject& card) {
    // The sprite bears the card's id as its name, which leads back from the tapped object to its
    // section.
    const SectionInfo* const section = sectionsInfo().Section(card.name());
    if (!section || section->isVarnokAd() || game().isSwitchPending())
        return;
    PlayClickSound();
    if (itemsCostManager_ && !itemsCostManager_->IsFree(section->id()))
        return;
    // From here on each path has to end in a scene switch or in GoOnListening, or the menu would
    // stay deaf.
    RemoveEventsListners();
    ReportSection(section->id());
    // The label goes with the first accepted tap, even if the coins then turn out not to suffice.
    if (settings_->Get(IsNewKey(*section)).AsFlag()) {
        CardBadges(*section, *this).Remove(CardBadges::NEW_LABEL);
        settings_->Set(IsNewKey(*section), false);
        settings_->FlushOrReport();
    }
    // The video comes first. A card with both an unwatched video and a price asks for the video
    // now and for coins only on a later tap.
    if (IsVideoDue(*section))
        EnterForVideo(*section);
    else if (IsPaymentDue(*section))
        EnterForCoins(*section);
    else
        GoToActivity(card);
}

// There are three states: no flag means no video, false means still to be watched, true means
// done.
bool ActivitySelectionScene::IsVideoDue(const SectionInfo& section) const {
    const Value& isWatched = settings_->Get(IsVideoWatchedKey(section));
    return isWatched.isFlag() && !isWatched.AsFlag();
}

// Paid at 1,000,000 ms, a card has 1,180,000 as its next pay time: a tap at 1,179,999 is free, one
// at 1,180,000 is charged again.
bool ActivitySelectionScene::IsPaymentDue(const SectionInfo& section) const {
    return section.Cost() > 0 && settings_->Get(NextPayTimeKey(section)).AsNumber() <= NowMs();
}

void ActivitySelectionScene::EnterForVideo(const SectionInfo& section) {
    // Bound to the menu's callbacks because it uses the menu and the section; the reward below
    // holds only the store and a copied key of its own.
    const Callback enter = callbacks_.Bind([this, &section] {
        CardBadges(section, *this).Remove(CardBadges::WATCH_VIDEO);
        GoToActivity(*section.sprite());
    });
    const Callback reward = [settings = settings_, key = IsVideoWatchedKey(section), enter] {
        settings->Set(key, true);   // even when the menu has gone
        settings->FlushOrReport();
        enter();
    };
    // With videos switched off the child gets the reward at once, and the completion is reported
    // just the same.
    if (gameInfo().isVideosEnabled())
        return PlayRewardedVideo(MENU_NAME, reward, callbacks_.Bind([this] { GoOnListening(); }));
    gameInfo().ReportRewardedVideoCompletion(MENU_NAME);
    reward();
}

void ActivitySelectionScene::EnterForCoins(const SectionInfo& section) {
    CoinsCounterState& balance = CoinsCounterState::Instance("activities");
    CoinsCounter* const counter = coinsCounter();
    if (balance.Value() < section.Cost()) {
        // Nothing has been paid, so the menu listens again, whether or not there is a counter to
        // show the dialog.
        GoOnListening();
        if (counter)
            counter->ShowMoreCoinsDialog();
        return;
    }
    // The new pay time goes along with the price and must be under the key that IsPaymentDue
    // reads.
    balance.Buy(section.Cost(), *settings_, NextPayTimeKey(section), NowMs() + ACTIVITY_NEXT_PAY);
    if (counter && counter->AnimateCoinsDecrease())
        counter->ShowPayment(section.Cost());
    else if (counter)
        counter->RefreshValue();
    GoToActivity(*section.sprite());
}

CoinsCounter* ActivitySelectionScene::coinsCounter() const {
    const auto* const control = dynamic_cast<CoinsCounterIcon*>(GetControl("coins_counter"));
    // A missing control and one of another type both end as null here, and payment works without a
    // counter.
    return control ? control->Coins() : nullptr;
}

void ActivitySelectionScene::GoToActivity(DisplayObject& card) {
    const std::string id = card.name();
    if (game().isSwitchPending())
        return;
    // Asked again although Load has filtered the cards, since a door may have closed in the
    // meantime. It also ensures that TargetOf below has a value.
    if (!IsOpen(id))
        return GoOnListening();
    const SelectedActivityInfo target = *TargetOf(id);
    Globals& globals = gameInfo().globals();
    // A card for one game selects it, a card for a host clears the selection, and a card for
    // another menu leaves it as it is.
    if (target.updateSelectedActivityId)
        globals.Set(GlobalVariables::SELECTED_ACTIVITY_ID, id);
    else if (MenuGlobalOf(id).empty())
        globals.Remove(GlobalVariables::SELECTED_ACTIVITY_ID);   // the host's games take turns
    RemoveEventsListners();
    game().LoadScene(target.sceneId, true);
    // Set only if the switch has really begun; otherwise the mark would stay behind for some later
    // scene.
    if (subActivityScene_ && game().isSwitchPending())
        globals.Set(GlobalVariables::DOUBLE_BACK, true);
    GoOnListening();
}

/// Unless the child is on the way elsewhere: a second tap must not open, or pay for, a second game.
void ActivitySelectionScene::GoOnListening() {
    if (!game().isSwitchPending())
        AddEventsListners();
}

// ---- leaving ----

void ActivitySelectionScene::RemoveEventsListners() {
    SectionSelectionScene::RemoveEventsListners();
    if (itemsCostManager_)
        itemsCostManager_->ClearTrackers();
}

void ActivitySelectionScene::RemoveSceneObjects() {
    SectionSelectionScene::RemoveSceneObjects();
    // The timer's callback works on the cards' sprites, so it must not go on once they have been
    // removed.
    updateInterval_.Reset();
}

/// A game that shows a menu of its own may unload it without removing its objects.
void ActivitySelectionScene::Unload(bool partial) {
    updateInterval_.Reset();
    lines_.TakeDown();
    SectionSelectionScene::Unload(partial);
}

}   // namespace Brastel
