/*
 * Builds one item for each placed object, links it to the interaction it names and shows them
 * through a dialog that is not modal. On each show the items supply their images and are placed
 * once loading is done. A tap finds its item by the object's name, so names in the dialog and keys
 * in items_ must match.
 */
#include "Brastel/SceneInfra/InteractiveItemsLayer/InteraciveItemsLayer.h"

#include <stdexcept>

namespace Brastel {

InteraciveItemsLayer::InteraciveItemsLayer(const XmlElement& xml)
    : dialog_(xml, {.isModal = false, .closesOnOutsideTap = false}) {
    // Read before the objects, which receive pointers into this map; its elements keep their
    // addresses. Of two equal ids the first one stays.
    for (const XmlElement& interaction : xml.Child("interactions").Children("interaction"))
        interactions_.try_emplace(interaction.Text("id"), interaction);
    const std::string store = xml.Text("items_group_name", "interactive_items");
    for (const std::string& name : dialog_.DialogPositioner().OrderedPositionNames()) {
        const XmlElement& object = dialog_.DialogPositioner().GetPosition(name)->xml();
        const std::string id = object.Text("interaction_id");
        const auto interaction = interactions_.find(id);
        // An object may go without an id, but one that is given must exist.
        if (!id.empty() && interaction == interactions_.end())
            throw std::invalid_argument("There is no interaction " + id + " for " + object.Path());
        items_[name] = std::make_unique<InteractiveItem>(
            object, store, interaction == interactions_.end() ? nullptr : &interaction->second);
    }
}

void InteraciveItemsLayer::Show(Container* parent, TextureAtlas* atlas) {
    if (atlas)
        SetAtlas(atlas);
    const auto placeItems = [this] {
        for (const auto& [name, item] : items_)
            item->Place();
    };
    dialog_.ShowDialog({.onPictures = [this] { CreateImages(); }, .onLoaded = placeItems, .parent = parent});
}

void InteraciveItemsLayer::CreateImages() {
    Dialog::Objects images;
    // Items without an image are left out, and without an atlas that is every item.
    for (const auto& [name, item] : items_)
        if (const Ref<Image> image = dialog_.Atlas() ? item->CreateImage(*dialog_.Atlas()) : nullptr)
            images[name] = image;
    dialog_.Init({}, std::move(images), {}, [this](DisplayObject& object) { ItemClicked(object); });
}

void InteraciveItemsLayer::ItemClicked(DisplayObject& object) {
    items_.at(object.name())->ItemClicked(object);
    if (onObjectClick_)
        onObjectClick_();
}

Ref<DisplayObject> InteraciveItemsLayer::GetVisibleItem() const {
    // The map is sorted, so this is the first visible item by name.
    for (const auto& [name, item] : items_)
        if (item->isVisible())
            return item->image();
    return nullptr;
}

}   // namespace Brastel
