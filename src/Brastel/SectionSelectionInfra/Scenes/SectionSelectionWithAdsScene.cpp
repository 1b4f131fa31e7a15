/*
 * Fills the ad cards of a selection scene with icons of other apps and sends a tap on one to the
 * store. The constructor gathers the usable candidates and sets up a weighted draw; after every
 * load DrawApps assigns an app to each ad card, and UpdateSectionsSprites then swaps the
 * placeholders for icons. selectedVarnokAds_ ties these steps together: it maps a card's id to its
 * app, and both drawing and tapping go by it. Without ad cards there is no randomizer, and the
 * code that uses it is not reached.
 */
#include "Brastel/SectionSelectionInfra/Scenes/SectionSelectionWithAdsScene.h"

#include "Brastel/Config/AppSetting.h"
#include "Brastel/VarnokAppsInfo/AdsUtils.h"
#include "Brastel/VarnokAppsInfo/VarnokApps.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Core/Random.h"
#include "Platform/Services/Services.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr int MOST_REDRAWS = 30;
constexpr double BADGE_WIDTH = 0.7;   // of the icon
constexpr double BADGE_ROOM = 0.65;   // of the badge's height, that the icon leaves free
constexpr double BADGE_OVERLAP =
    0.15;   // of its height, that lies over the icon; all of it where icons keep their size

}   // namespace

SectionSelectionWithAdsScene::SectionSelectionWithAdsScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game,
                                                           GameInfo& gameInfo, const std::vector<Candidate>& candidates,
                                                           const std::string& atlasId)
    : SectionSelectionScene(sceneId, xml, game, gameInfo),
      isAdsModeEnabled_(AdsUtils::IsAdsModeEnabled()),
      varnokAdsAtlas_(xml.Text("varnok_ads_spritesheet_id", atlasId)),
      storePlayBadgePrefix_(gameInfo.isIOS() ? "badge_" : "google_play_badge_"),
      isAdImageScaleEnabled_(xml.Flag("is_ad_image_scale_enabled", true)) {
    // Registers the ad cards before any app is known; NONE marks a card that has not been given
    // one yet.
    for (std::uint32_t place = 0; place < sectionsInfo().numSections(); ++place)
        if (const SectionInfo& section = sectionsInfo().SectionByIndex(place); section.isVarnokAd())
            selectedVarnokAds_[section.id()] = NONE;
    for (const Candidate& candidate : candidates)
        AddVarnokApp(candidate);
    // With at least one ad card this also guarantees that adsId_ is not empty, which
    // RandomCandidate needs.
    if (selectedVarnokAds_.size() > adsId_.size())
        throw std::invalid_argument("There is no enough varnok ads!! " + xml.Path());
    if (!selectedVarnokAds_.empty())   // it asks the device which apps it has
        PrepareRandomizer();
}

// Drops apps that are unavailable and the running app itself. Outside iOS, ads mode also drops
// those without a free app. What remains is listed in adsId_, with the name of its icon in
// appName_.
void SectionSelectionWithAdsScene::AddVarnokApp(const Candidate& candidate) {
    const VarnokAppInfo& app = VarnokApps::App(candidate.appId);
    if (!app.isAvailable() || candidate.appId == gameInfo().appID())
        return;
    if (!gameInfo().isIOS() && isAdsModeEnabled_ && !app.hasFreeApp())
        return;
    adsId_.push_back(candidate.appId);
    appName_[candidate.appId] = candidate.icon;
}

void SectionSelectionWithAdsScene::PrepareRandomizer() {
    appRandomizer_ = std::make_unique<VarnokAppsRandomizer>(
        gameInfo().appID(), "AppsSectionIconsRandomizer_" + std::to_string(sceneId()), gameInfo().appWeights());
    // The randomizer covers all apps, so everything that is not a candidate is switched off: with
    // candidates 2 and 5, all ids but these two.
    std::vector<std::uint32_t> others;   // those that are installed never come anyway
    for (std::uint32_t id = 0; id < VarnokApps::NUM_APPS; ++id)
        if (!appName_.contains(id))
            others.push_back(id);
    appRandomizer_->DisableApps(others);
}

// ---- which apps, on each visit ----

void SectionSelectionWithAdsScene::Load(Callback onLoadComplete) {
    // The draw waits for the base class to finish loading, because it looks up icons in the atlas,
    // and comes before the caller is told, so that the cards have their apps when the scene is
    // built.
    SectionSelectionScene::Load(callbacks_.Bind([this, onLoadComplete = std::move(onLoadComplete)]() mutable {
        if (!selectedVarnokAds_.empty())
            DrawApps();
        CallOnce(onLoadComplete);
    }));
}

/// Showing an app does not use it up: the weights are put back afterwards.
void SectionSelectionWithAdsScene::DrawApps() {
    std::vector<std::uint32_t> withoutIcon;
    // Candidates whose icon is not in the atlas are taken out before the draw. If there is no
    // atlas, the list stays empty and no app is disabled here.
    if (const TextureAtlas* const atlas = Atlas(varnokAdsAtlas_))
        std::ranges::copy_if(adsId_, std::back_inserter(withoutIcon),
                             [&](std::uint32_t id) { return atlas->FindAll(appName_[id]).empty(); });
    appRandomizer_->DisableApps(withoutIcon);
    appRandomizer_->SaveCurrAppsWeight();
    // The app is a reference into the map, so assigning it fills the card's entry. Lowering the
    // weight after each draw makes the same app less likely on the next card. When the randomizer
    // has nothing to offer, any candidate is taken, and repeats are then possible.
    for (auto& [card, app] : selectedVarnokAds_) {
        app = DrawnApp();
        if (app == NONE)
            app = RandomCandidate();
        else
            appRandomizer_->ReduceCurrWeight(app);
    }
    appRandomizer_->RestoreCurrAppsWeight();
}

// Turns the exception of an unsuccessful draw into NONE, which callers treat as a cue to fall back
// on RandomCandidate.
std::uint32_t SectionSelectionWithAdsScene::DrawnApp() {
    try {
        return appRandomizer_->RandomApp();
    } catch (const std::exception&) {
        return NONE;
    }
}

std::uint32_t SectionSelectionWithAdsScene::RandomCandidate() const {
    return RandomElement(adsId_);
}

// ---- icons and badges on their cards ----

void SectionSelectionWithAdsScene::UpdateSectionsSprites() {
    // Everything below dereferences the atlas without asking again, so this check has to come
    // first. Without an atlas the cards keep their placeholders.
    if (!Atlas(varnokAdsAtlas_))
        return;
    // The app is passed on by reference: if ShowApp has to settle for another one, the map learns
    // of it, and a tap opens the app whose icon is seen. The ids must still belong to cards, as
    // Section returns null for a removed one.
    for (auto& [card, app] : selectedVarnokAds_)
        if (app != NONE)
            ShowApp(*sectionsInfo().Section(card)->sprite(), app);
}

/// Without an icon to be found, the card keeps its placeholder.
void SectionSelectionWithAdsScene::ShowApp(Container& card, std::uint32_t& appId) {
    DisplayObject& placeholder = PlaceholderOf(card);
    const Ref<Texture> texture = FindIcon(appId);
    if (!texture)
        return;
    // Measured in the card's own coordinates, and before the placeholder is replaced. The icon
    // becomes a square with the placeholder's height as its side.
    const Rectangle place = placeholder.Bounds(&card);
    const auto icon = Create<Image>(texture);
    icon->SetName(placeholder.name());
    icon->SetWidth(place.height);
    icon->SetHeight(place.height);
    icon->SetPosition({place.x, place.y});
    card.ReplaceChild(placeholder, icon);
    card.BringToFront(*icon);
    if (const Ref<Texture> badge = StoreBadge())
        AddBadge(card, *icon, place, badge);
}

DisplayObject& SectionSelectionWithAdsScene::PlaceholderOf(const Container& card) {
    // A lone child is the placeholder whatever its name; among several, the name prefix decides.
    DisplayObject* const placeholder = card.childCount() == 1 ? card.ChildAt(0) : card.ChildByPrefix(VARNOK_AD);
    if (!placeholder)
        throw std::invalid_argument("Missing varnok ads!!!! Card " + card.name());
    return *placeholder;
}

// Looks for an app with an icon, up to MOST_REDRAWS times, lowering the weight of each one that
// has none. If that fails, a random candidate gets one last lookup, which may still return null.
// The caller's id changes along with the choice.
Ref<Texture> SectionSelectionWithAdsScene::FindIcon(std::uint32_t& appId) {
    const TextureAtlas& atlas = *Atlas(varnokAdsAtlas_);
    for (int redraws = 0; redraws < MOST_REDRAWS; ++redraws) {
        if (const Ref<Texture> icon = atlas.Find(appName_[appId]))
            return icon;
        appRandomizer_->ReduceCurrWeight(appId);
        const std::uint32_t next = DrawnApp();
        if (next == NONE)
            break;
        appId = next;
    }
    appId = RandomCandidate();
    return atlas.Find(appName_[appId]);
}

// Tries the badge in the language of the app, then the English one. If both are missing the result
// is null, and ShowApp leaves the icon without a badge.
Ref<Texture> SectionSelectionWithAdsScene::StoreBadge() const {
    const TextureAtlas& atlas = *Atlas(varnokAdsAtlas_);
    const Ref<Texture> translated = atlas.Find(storePlayBadgePrefix_ + gameInfo().setting().language().language());
    return translated ? translated : atlas.Find(storePlayBadgePrefix_ + "en");
}

/// Icon and badge share the height of the placeholder.
void SectionSelectionWithAdsScene::AddBadge(Container& card, Image& icon, const Rectangle& place,
                                            const Ref<Texture>& texture) const {
    // Has to be counted before the badge joins the card, which would make it two.
    const bool isAlone = card.childCount() == 1;
    const auto badge = Create<Image>(texture);
    badge->SetScale(BADGE_WIDTH * icon.width() / badge->width());
    // For a placeholder 100 high, an icon of 100 by 100 and a badge of 70 by 20, this is 100 /
    // (100 + 13), about 0.885. The icon shrinks to 88.5 and the badge to about 62 by 17.7.
    const double factor = place.height / (icon.height() + BADGE_ROOM * badge->height());
    badge->SetScale(badge->scale() * factor);
    if (isAdImageScaleEnabled_) {
        icon.SetScaleX(icon.scaleX() * factor);
        icon.SetScaleY(icon.scaleY() * factor);
    }
    // An icon alone in its card stays at the left edge of the placeholder, with the badge centred
    // on it; beside other pictures, both are centred in the placeholder's width.
    const double room = isAlone ? icon.width() : place.width;
    const double overlap = isAdImageScaleEnabled_ ? BADGE_OVERLAP : 1;
    icon.SetX(place.x + (room - icon.width()) / 2);
    // In the example above the badge starts at 88.5 - 0.15 * 17.7, about 85.8, and ends near
    // 103.5, slightly below the placeholder. Where the icon keeps its full 100, the badge starts
    // at 82.3 and ends level with it.
    badge->SetPosition({place.x + (room - badge->width()) / 2, place.y + icon.height() - overlap * badge->height()});
    card.AddChild(badge);
}

// ---- a tap leads to the store ----

void SectionSelectionWithAdsScene::VarnokAdClicked(SectionInfo& section) {
    const std::uint32_t id = selectedVarnokAds_[section.id()];
    // No app has been drawn for this card yet, so there is nothing to open.
    if (id == NONE)
        return;
    const VarnokAppInfo& app = VarnokApps::App(id);
    PlayClickSound();
    // Unlike showing an app, a tap lowers its weight without a restore, so later draws favour the
    // others.
    appRandomizer_->ReduceCurrWeight(id);
    gameInfo().ReportEventWithProperties("varnok_section_icon_clicked", Value::Record({{"name", app.name()}}));
    Links* const links = Services::instance().links.get();
    // A device without a link service and a link that does not open end the same way, in a log
    // entry; the scene keeps listening.
    if (!links || !links->Open(app.AppAdLink(isAdsModeEnabled_)))
        FirebaseWrapper::LogError("VarnokAdShowUrl", "");
}

}   // namespace Brastel
