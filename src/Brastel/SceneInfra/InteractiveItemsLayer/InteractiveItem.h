#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/Config/AppSetting.h"
#include "Brastel/SceneInfra/InteractiveItemsLayer/Interaction.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Device/Timer.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/TextureAtlas.h"

#include <cstdint>
#include <string>
#include <vector>

namespace Brastel {

/// A decoration that comes and goes: tapped, it vanishes, and some time later something else of its kind stands there.
/// What, and when, is remembered over restarts.
class InteractiveItem {
public:
    InteractiveItem(const XmlElement& xml, const std::string& storeName, const Interaction* interaction);

    Ref<Image> CreateImage(const TextureAtlas& atlas);   // null when the atlas has nothing of this kind
    void Place();                                        // when its image has come to the screen
    void ItemClicked(DisplayObject& object);
    const Ref<Image>& image() const { return image_; }
    bool isVisible() const { return image_ && image_->visible() && image_->alpha() > 0; }

private:
    std::int32_t ChooseNext();   // gives the milliseconds until then
    void Hide(double waitMs);
    void Appear();

    std::string texturePrefix_;
    SettingsObject textureIndex_;
    SettingsObject showTime_;   // milliseconds since 1970
    AssetDimensions dimensions_;
    const Interaction* interaction_;   // null: a tap only makes it vanish
    std::vector<Ref<Texture>> textures_;
    Ref<Image> image_;
    /// It stays while scenes change, so what moves in it waits meanwhile instead of being cut short.
    Ref<Animator> animator_ = Create<Animator>();
    Listener<FrameEvent> frames_{[this](FrameEvent& frame) { animator_->AdvanceTime(frame.seconds); }};
    Timer timer_{0, 1, [this] { Appear(); }};
};

}   // namespace Brastel
