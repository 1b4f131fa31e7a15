#pragma once

#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "Brastel/SceneInfra/InteractiveItemsLayer/InteractiveItem.h"

#include <map>
#include <memory>
#include <string>

namespace Brastel {

/// Decorations in the land behind a scene that answer taps: flowers to pick, litter to clear away.
///
///     <interactive_items_layer spritesheet_path="spritesheets/garden" items_group_name="garden_items">
///         <interactions><interaction id="pick" reward_type="coins" reward_amount="1"/></interactions>
///         <object name="flower_1" texture_prefix="flower_" interaction_id="pick" x="120" y="900" width="60"
///         height="80"/>
///     </interactive_items_layer>
///
/// `x` and `y` are where an item stands: the middle of its lower edge.
class InteraciveItemsLayer {
public:
    /// Throws for an object whose interaction does not exist.
    explicit InteraciveItemsLayer(const XmlElement& xml);

    void SetAtlas(TextureAtlas* atlas) { dialog_.SetAtlas(atlas); }
    void Show(Container* parent = nullptr, TextureAtlas* atlas = nullptr);
    Ref<DisplayObject> GetVisibleItem() const;   // any one; null while all are hidden
    void SetObjectClickCallback(Callback call) { onObjectClick_ = std::move(call); }

private:
    void CreateImages();
    void ItemClicked(DisplayObject& object);

    std::map<std::string, Interaction> interactions_;
    std::map<std::string, std::unique_ptr<InteractiveItem>> items_;
    Callback onObjectClick_;
    Dialog dialog_;
};

}   // namespace Brastel
