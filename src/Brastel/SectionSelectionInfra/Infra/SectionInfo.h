#pragma once

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasItemInfo.h"
#include "Platform/Display/Container.h"

#include <optional>
#include <string>
#include <vector>

namespace Brastel {

class Scene;

/// What a SectionInfo is made from. One serves all sections of a scene.
struct SectionInfoInput {
    GameInfo& gameInfo_;
    ClickHandler sectionButtonHandler_;   // told the card that was tapped
    XmlElement sectionXml_ = {};
    bool isVarnokAd_ = false;

    SectionInfoInput& Init(const XmlElement& section, bool isVarnokAd) {
        sectionXml_ = section;
        isVarnokAd_ = isVarnokAd;
        return *this;
    }
};

/// One card of a selection scene.
///
///     <section id="7" priority="7" name="card" spritesheet_id="pages" width="222" height="250">
///         <image name="pic_7" spritesheet_id="pages" width="192" height="192"/>
///     </section>
///
/// The images lie in the middle of the card, one over the other; one without a size fills most of it. Further
/// attributes: `entry_type` with `entry_spritesheet` and `cost_info`, `cost`, `update_version`.
class SectionInfo {
public:
    static constexpr std::uint32_t LAST = NONE;   // the priority of a card that names none

    /// Throws for an attribute that is not supported any more.
    explicit SectionInfo(const SectionInfoInput& input);

    /// Builds the card anew, as a grid may have changed its size and place.
    void InitSprite(const Scene& scene);
    void StartSectionTracking() { sectionClickTracker_.StartTracking(sprite_); }
    void StopSectionTracking() { sectionClickTracker_.StopTracking(); }
    /// Holds its atlas no longer: a card in sight keeps copies of its pictures, any other goes blank.
    void LetGoOfAtlas(bool isInSight);
    void Dispose();   // its pictures; InitSprite brings them back

    const std::string& id() const { return id_; }   // and the name of the card
    std::uint32_t priority() const { return priority_; }
    bool isVarnokAd() const { return isVarnokAd_; }
    const AtlasItemInfo& atlasItemInfo() const { return atlasItemInfo_; }
    ButtonClickTracker& sectionClickTracker() { return sectionClickTracker_; }
    const Ref<Container>& sprite() const { return sprite_; }

    std::uint32_t entryType() const { return entryType_; }   // see EntryType
    const std::string& EntrySpritesheet() const { return entrySpritesheet_; }
    struct Badge {
        std::string spritesheet;
        std::string texture;
    };
    std::optional<Badge> CostInfo() const;   // from "spritesheet=main;texture=video_badge"
    std::uint32_t Cost() const { return cost_; }
    /// The version of the app in which its content last changed, or an empty text.
    const std::string& updateVersion() const { return updateVersion_; }

private:
    void AddInternalImage(AtlasItemInfo& info, const Scene& scene);

    std::string id_;
    std::uint32_t priority_;
    bool isVarnokAd_;
    AtlasItemInfo atlasItemInfo_;
    ButtonClickTracker sectionClickTracker_;
    std::vector<AtlasItemInfo> internalImages_;
    Ref<Container> sprite_ = Create<Container>();
    std::uint32_t entryType_;
    std::string entrySpritesheet_;
    std::uint32_t cost_;
    std::string costInfo_;
    std::string updateVersion_;
};

}   // namespace Brastel
