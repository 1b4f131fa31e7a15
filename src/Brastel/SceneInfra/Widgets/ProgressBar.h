#pragma once

#include "Brastel/SceneInfra/Spritesheet/AtlasItemInfo.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/TextField.h"
#include "Platform/Display/TextureAtlas.h"

namespace Brastel::SceneInfra {

/// A bar that fills with one dot for each point, from the left or from the top: a timer that a child can count.
///
///     <progress points="10" border="bar_border" bg="bar" dot="bar_dot" x="84" y="40" width="600" height="50"/>
///
///     progress_.AddSceneObjects(stage, *atlas);
///     progress_.Increment();
class ProgressBar {
public:
    /// `showsText`: the points that are left stand above the bar.
    explicit ProgressBar(const XmlElement& xml, Callback onComplete = nullptr, bool showsText = true);

    void AddSceneObjects(Container& parent, const TextureAtlas& atlas, std::uint32_t initialPoints = 0);
    void Increment();
    void RemoveSceneObjects();

    std::uint32_t remainingPoints() const { return points_ - filled_; }
    std::uint32_t currectPoints() const { return filled_; }
    std::uint32_t totalPoints() const { return points_; }

private:
    bool isLandscape() const { return dimensions_.width > dimensions_.height; }
    void AddText();
    void ShowPointsLeft();

    std::uint32_t points_;
    std::uint32_t filled_ = 0;
    AssetDimensions dimensions_;
    AtlasItemInfo border_;
    AtlasItemInfo background_;
    AtlasItemInfo dot_;
    Ref<Texture> dotTexture_;
    Ref<Container> bar_ = Create<Container>();
    Ref<TextField> text_;
    bool showsText_;
    Callback onComplete_;
    bool isActive_ = false;
};

}   // namespace Brastel::SceneInfra
