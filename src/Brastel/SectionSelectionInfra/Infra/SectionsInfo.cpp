/*
 * Builds the cards of a scene from its XML and keeps them twice: a vector owns them in display
 * order, and a map finds them by id. Insert and Remove change both, so that a pointer in the map
 * does not outlive its card. The other methods mostly walk the vector, which makes a card's index
 * there its place in the grid as well.
 */
#include "Brastel/SectionSelectionInfra/Infra/SectionsInfo.h"

#include "Brastel/Config/AppSetting.h"
#include "Brastel/SceneInfra/Dialogs/ParentsControl.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {
namespace {

// Cards for other apps need a mobile device and a gate that does not control them; having no gate
// counts as consent. The attribute matters only while the start counter is at most 1, and just the
// exact text "false" then keeps them away.
bool AreVarnokAdsWanted(const XmlElement& sections, const GameInfo& gameInfo) {
    const ParentsControl* const gate = gameInfo.parentsControl();
    const bool isFirstStart = gameInfo.setting().gameInvokationCounter() <= 1;
    return gameInfo.isMobileDevice() && !(gate && gate->IsVarnokAdsControlled()) &&
           !(isFirstStart && sections.Text("is_enabled_on_installation") == "false");
}

}   // namespace

SectionsInfo::SectionsInfo(const XmlElement& scene, GameInfo& gameInfo, ClickHandler onSectionClick) {
    const XmlElement own = scene.Child("app_sections");
    if (!own)
        throw std::invalid_argument("Missing app sections description!! " + scene.Path());
    sectionsName_ = own.Text("name");
    SectionInfoInput input{gameInfo, std::move(onSectionClick)};
    for (const XmlElement& section : own.Children("section"))
        Insert(input.Init(section, false));
    const XmlElement others = scene.Child("varnok_ad_sections");
    if (others && AreVarnokAdsWanted(others, gameInfo))
        for (const XmlElement& section : others.Children("section"))
            Insert(input.Init(section, true));
}

void SectionsInfo::Insert(const SectionInfoInput& input) {
    auto section = std::make_unique<SectionInfo>(input);
    // The map borrows its pointer, which stays good when the vector grows, since only the
    // unique_ptr moves. A second card with the same id fails here, before it reaches the vector.
    if (!sectionId2Info_.emplace(section->id(), section.get()).second)
        throw std::invalid_argument("The section id should be unique!!! " + input.sectionXml_.Path());
    // Finds the first card whose priority is not smaller: with 3, 7, 7 in the vector, a new 7 goes
    // to index 1, ahead of the other two.
    const auto place = std::ranges::lower_bound(sectionsInfo_, section->priority(), {},
                                                [](const auto& other) { return other->priority(); });
    sectionsInfo_.insert(place, std::move(section));
}

std::vector<std::string> SectionsInfo::OrderedSections() const {
    std::vector<std::string> ids;
    for (const auto& section : sectionsInfo_)
        if (!section->isVarnokAd())
            ids.push_back(section->id());
    return ids;
}

SectionInfo* SectionsInfo::Section(const std::string& id) const {
    const auto found = sectionId2Info_.find(id);
    return found == sectionId2Info_.end() ? nullptr : found->second;
}

// Later cards move up by one place, so an index taken before is stale. An unknown id changes
// nothing.
void SectionsInfo::Remove(const std::string& id) {
    sectionId2Info_.erase(id);
    std::erase_if(sectionsInfo_, [&](const auto& section) { return section->id() == id; });
}

// The list follows the order of the vector and refers to the sprites that the sections hold, so a
// badge put on one afterwards appears in the grid too.
std::shared_ptr<CardsGrid::Cards> SectionsInfo::InitSectionsSprites(const Scene& scene) {
    const auto cards = std::make_shared<CardsGrid::Cards>();
    for (const auto& section : sectionsInfo_) {
        section->InitSprite(scene);
        cards->push_back(section->sprite());
    }
    return cards;
}

void SectionsInfo::StartSectionsTracking() {
    for (const auto& section : sectionsInfo_)
        section->StartSectionTracking();
}

void SectionsInfo::StopSectionsTracking() {
    for (const auto& section : sectionsInfo_)
        section->StopSectionTracking();
}

void SectionsInfo::Dispose() {
    for (const auto& section : sectionsInfo_)
        section->Dispose();
}

}   // namespace Brastel
