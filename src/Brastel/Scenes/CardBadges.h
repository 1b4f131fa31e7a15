#pragma once

#include "Brastel/SectionSelectionInfra/Infra/SectionInfo.h"

namespace Brastel {

class Scene;

/// What sticks on a card of a menu: "new", "watch a video", a price. For a card that its grid has laid out.
///
/// A badge whose picture the scene does not have is left out; the card works without it.
class CardBadges {
public:
    static constexpr const char* NEW_LABEL = "newImage";
    static constexpr const char* WATCH_VIDEO = "watchVideo";
    static constexpr const char* COST = "cost";

    CardBadges(const SectionInfo& section, const Scene& scene) : section_(section), scene_(scene) {}

    void AddNewLabel();
    void AddWatchVideo();
    void AddVideoCost();
    void ShowCost(bool isDue);
    void Remove(const std::string& name);

private:
    Ref<Image> MakeCostInfoImage(const char* name) const;

    const SectionInfo& section_;
    const Scene& scene_;
};

}   // namespace Brastel
