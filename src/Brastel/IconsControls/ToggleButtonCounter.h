#pragma once

#include "Brastel/IconsControls/ToggleButton.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/TextureAtlas.h"

#include <cstdint>
#include <string>

namespace Brastel {

/// A button that can be used only so often, with the number of charges left in its corner.
///
/// The number is kept in "AppSetting" under the name it was made with. The badges "dot_1" … "dot_9" and "dot_9_plus"
/// come from the atlas.
///
///     if (wand_->DecreaseCounter())
///         CastSpell();
///     else
///         OfferVideo();
class ToggleButtonCounter : public Container {
public:
    ToggleButtonCounter(std::string name, Ref<Texture> off, Ref<Texture> on, std::uint32_t maxCount,
                        const TextureAtlas& atlas);

    bool isSelected() const { return toggleButton_->isSelected(); }
    void SetSelected(bool isSelected) { toggleButton_->SetSelected(isSelected); }

    std::uint32_t Counter() const { return currentCount_; }
    bool DecreaseCounter();   // false: there was none left
    void IncreseCounter(std::uint32_t count = 1);
    void RefreshCounter();   // somebody else has changed it in the store
    void ResetCounter();     // on disk with the next change that somebody flushes

private:
    void StoreCount(std::uint32_t count);
    void updateCounterImage();

    std::string key_;   // in the store; a layout may give the button another name
    std::uint32_t maxCount_;
    Ref<const TextureAtlas> atlas_;
    Ref<KeyValueStore> store_;
    std::uint32_t currentCount_ = 0;
    Ref<ToggleButton> toggleButton_;
    Ref<Image> counterImage_;
};

}   // namespace Brastel
