#pragma once

#include "Brastel/SectionSelectionInfra/Scenes/SectionSelectionScene.h"
#include "Brastel/VarnokAppsInfo/VarnokAppsRandomizer.h"

#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

/// A selection scene in which some cards show other apps of the maker, each with the badge of its store.
///
///     <my_selection_scene varnok_ads_spritesheet_id="varnok_ads" is_ad_image_scale_enabled="false">
///         <varnok_ad_sections>
///             <section id="ad_1" … ><image name="varnok_ad" spritesheet_id="main" … /></section>
///         </varnok_ad_sections>
///     </my_selection_scene>
///
/// The icon takes the place of the image "varnok_ad…", or of the card's only one. Each visit draws other apps; one that
/// was tapped rests until all others have been, too. The atlas has the icons, and badges named "badge_en" for iOS and
/// "google_play_badge_en" elsewhere, in as many languages as there are.
class SectionSelectionWithAdsScene : public SectionSelectionScene {
public:
    /// An app of the catalogue, and how the names of its icons begin.
    struct Candidate {
        std::uint32_t appId;
        std::string icon;
    };
    static constexpr std::string_view VARNOK_AD = "varnok_ad";

    /// Apps that cannot be had on this device are left out. Throws when there are more cards than apps.
    SectionSelectionWithAdsScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                                 const std::vector<Candidate>& candidates, const std::string& atlasId = "varnok_ads");

    void Load(Callback onLoadComplete) override;

protected:
    void UpdateSectionsSprites() override;
    void VarnokAdClicked(SectionInfo& section) override;

private:
    void AddVarnokApp(const Candidate& candidate);
    void PrepareRandomizer();
    void DrawApps();
    std::uint32_t RandomCandidate() const;
    std::uint32_t DrawnApp();   // NONE: there is none left

    void ShowApp(Container& card, std::uint32_t& appId);
    static DisplayObject& PlaceholderOf(const Container& card);
    Ref<Texture> FindIcon(std::uint32_t& appId);
    Ref<Texture> StoreBadge() const;
    void AddBadge(Container& card, Image& icon, const Rectangle& place, const Ref<Texture>& texture) const;

    std::map<std::uint32_t, std::string> appName_;   // of its icon
    std::vector<std::uint32_t> adsId_;
    bool isAdsModeEnabled_;
    std::map<std::string, std::uint32_t> selectedVarnokAds_;   // by card
    std::string varnokAdsAtlas_;
    std::string storePlayBadgePrefix_;
    std::unique_ptr<VarnokAppsRandomizer> appRandomizer_;   // null without candidates
    bool isAdImageScaleEnabled_;
};

}   // namespace Brastel
