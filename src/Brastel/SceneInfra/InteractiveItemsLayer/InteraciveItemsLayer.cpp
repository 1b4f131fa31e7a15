#include "Brastel/SceneInfra/InteractiveItemsLayer/InteraciveItemsLayer.h"

#include <stdexcept>

namespace Brastel {

InteraciveItemsLayer::InteraciveItemsLayer(const XmlElement& xml)
    : dialog_(xml, {.isModal = false, .closesOnOutsideTap = false}) {
    for (const XmlElement& interaction : xml.Child("interactions").Children("interaction"))
        interactions_.try_emplace(interaction.Text("id"), interaction);
    const std::string store = xml.Text("items_group_name", "interactive_items");
    for (const std::string& name : dialog_.DialogPositioner().OrderedPositionNames()) {
        const XmlElement& object = dialog_.DialogPositioner().GetPosition(name)->xml();
        const std::string id = object.Text("interaction_id");
        const auto interaction = interactions_.find(id);
        if (!id.empty() && interaction == interactions_.end())
            throw std::invalid_argument("There is no interaction " + id + " for " + object.Path());
        items_[name] = std::make_unique<InteractiveItem>(
            object, store, interaction == interactions_.end() ? nullptr : &interaction->second);
    }
}

void InteraciveItemsLayer::Show(Container* parent, TextureAtlas* atlas) {
    if (atlas)
        SetAtlas(atlas);
    dialog_.Load(callbacks_.Bind([this, parent = parent ? Weak<Container>(*parent) : nullptr, isOnStage = !parent] {
        if (!dialog_.Atlas() || (!isOnStage && !parent))
            return;
        Dialog::Objects images;
        for (const auto& [name, item] : items_)
            if (const Ref<Image> image = item->CreateImage(*dialog_.Atlas()))
                images[name] = image;
        dialog_.Init({}, std::move(images), {}, [this](DisplayObject& object) { ItemClicked(object); });
        dialog_.ShowDialog({.onLoaded =
                                [this] {
                                    for (const auto& [name, item] : items_)
                                        item->Place();
                                },
                            .parent = parent.get()});
    }));
}

void InteraciveItemsLayer::ItemClicked(DisplayObject& object) {
    items_.at(object.name())->ItemClicked(object);
    if (onObjectClick_)
        onObjectClick_();
}

Ref<DisplayObject> InteraciveItemsLayer::GetVisibleItem() const {
    for (const auto& [name, item] : items_)
        if (item->isVisible())
            return item->image();
    return nullptr;
}

}   // namespace Brastel
