#pragma once

#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"
#include "Brastel/SceneInfra/DecorationItemSelector/DecorationSelector.h"

namespace Brastel {

/// A tray of stickers that move. A tap drops one, as in the other trays.
///
///     <animated_selector images_prefix="anim_">
///         <skelda_animations path="figures/stickers"><skelda_animation id="1"/> … </skelda_animations>
///     </animated_selector>
///
/// Its items are figures with the ids 1, 2, …; `num_images` may leave out the last ones. The banner comes from the
/// atlas that the tray is shown with.
class SkeldaDecorationSelector : public DecorationSelector {
public:
    SkeldaDecorationSelector(const XmlElement& xml, DropHandler onDrop, OnStart onStart, double heightPrecentage,
                             double startY, std::uint32_t numColumns = 0, Ref<Container> parent = nullptr);

    void Load(Callback onComplete, TextureAtlas* atlas = nullptr) override;
    void Unload() override;
    void SelectorOpened() override;   // all in the tray move …
    void SelectorClosed() override;   // … or rest

    Ref<DisplayObject> CreateObject(const std::string& name, bool isForTray) override;
    void Play(DisplayObject& item, int times) override;

private:
    void ForEachSprite(const std::function<void(SkeldaSprite&)>& call) const;

    SkeldaGroupLoader figures_;
    bool isOpen_ = false;
};

}   // namespace Brastel
