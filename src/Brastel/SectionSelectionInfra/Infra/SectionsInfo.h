#pragma once

#include "Brastel/SceneInfra/Pages/CardsGrid.h"
#include "Brastel/SectionSelectionInfra/Infra/SectionInfo.h"

#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

/// The cards of a selection scene, in the order in which they are shown.
///
///     <app_sections name="picture_selected">
///         <section id="7" priority="7" … />      see SectionInfo
///     </app_sections>
///     <varnok_ad_sections is_enabled_on_installation="false"> … </varnok_ad_sections>     cards for other apps
///
/// Smaller priorities come first; of equal ones, the last in the element.
class SectionsInfo {
public:
    /// Throws without <app_sections>, and for an id that two cards have.
    SectionsInfo(const XmlElement& scene, GameInfo& gameInfo, ClickHandler onSectionClick);

    const std::string& sectionsName() const { return sectionsName_; }   // how a tap is reported
    std::uint32_t numSections() const { return std::uint32_t(sectionsInfo_.size()); }
    std::vector<std::string> OrderedSections() const;    // ids, without cards for other apps
    SectionInfo* Section(const std::string& id) const;   // null: no card has it
    SectionInfo& SectionByIndex(std::uint32_t place) const { return *sectionsInfo_.at(place); }
    void Remove(const std::string& id);   // for good; not while the cards are on the screen

    std::shared_ptr<CardsGrid::Cards> InitSectionsSprites(const Scene& scene);
    void StartSectionsTracking();
    void StopSectionsTracking();
    void Dispose();

private:
    void Insert(const SectionInfoInput& input);

    std::string sectionsName_;
    std::vector<std::unique_ptr<SectionInfo>> sectionsInfo_;
    std::map<std::string, SectionInfo*, std::less<>> sectionId2Info_;
};

}   // namespace Brastel
