#include "Brastel/SceneInfra/InteractiveItemsLayer/ObjectOrginizationLayer.h"

#include "Brastel/SceneInfra/InteractiveItemsLayer/Interaction.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr DialogOptions LAYER{.isModal = false, .closesOnOutsideTap = false};

}   // namespace

ObjectOrginizationLayer::ObjectOrginizationLayer(const XmlElement& xml)
    : dropsItemOnClick_(xml.Flag("drop_item_on_click")),
      places_(xml.Child("orginized_objects"), LAYER),
      objects_(xml.Child("distributed_objects"), LAYER) {
    for (const std::string& name : objects_.DialogPositioner().OrderedPositionNames())
        if (!places_.DialogPositioner().HasPosition(name + "_shad"))
            throw std::invalid_argument("There is no place for " + name + " in " + xml.Path());
}

void ObjectOrginizationLayer::SetAtlas(TextureAtlas* atlas) {
    places_.SetAtlas(atlas);
    objects_.SetAtlas(atlas);
}

void ObjectOrginizationLayer::Show(Container& parent) {
    objects_.Init({}, {}, {}, [this](DisplayObject& object) { ButtonClicked(object); });
    frames_.Listen(parent);
    places_.ShowDialog({.parent = &parent});
    objects_.ShowDialog({.onLoaded = [this] { TidyUp(); }, .parent = &parent});
}

void ObjectOrginizationLayer::TidyUp() {
    AssetsPositionerInfo& layout = objects_.DialogPositioner();
    for (const std::string& name : layout.OrderedPositionNames())
        if (const Ref<DisplayObject> object = layout.GetObjectAtPosition(name))
            object->SetPosition(PlaceOf(*object));
}

Point ObjectOrginizationLayer::SpotOf(const DisplayObject& object) const {
    const AssetDimensions& spot = objects_.DialogPositioner().GetPosition(object.name())->dim();
    return {spot.x, spot.y};
}

Point ObjectOrginizationLayer::PlaceOf(const DisplayObject& object) const {
    const Ref<DisplayObject> place = places_.DialogPositioner().GetObjectAtPosition(object.name() + "_shad");
    if (!place)
        return SpotOf(object);
    return {place->x() + (place->width() - object.width()) / 2, place->y() + (place->height() - object.height()) / 2};
}

void ObjectOrginizationLayer::ButtonClicked(DisplayObject& object) {
    constexpr double FALL_SECONDS = 1;
    constexpr double TIDY_SECONDS = 0.5;

    object.parent()->BringToFront(object);
    const Point spot = SpotOf(object);
    if (object.position() != spot) {
        if (!dropsItemOnClick_)
            return;
        animator_->RemoveTweensOf(object);
        animator_->Animate(object, FALL_SECONDS).X(spot.x);
        animator_->Animate(object, FALL_SECONDS, EaseOutBounce).Y(spot.y);
        return;
    }
    const Point place = PlaceOf(object);
    Interaction::EarnCoins(object, 1);
    animator_->Animate(object, TIDY_SECONDS, EaseOut).X(place.x);
    animator_->Animate(object, TIDY_SECONDS, EaseOutBack).Y(place.y);
    if (onObjectClick_)
        onObjectClick_();
}

void ObjectOrginizationLayer::DropItems(int count) {
    constexpr double FIRST_SECONDS = 2;
    constexpr double SECONDS_BETWEEN = 0.2;

    std::vector<std::string> names = objects_.DialogPositioner().OrderedPositionNames();
    Utils::RandomizeVector(names);
    names.resize(std::min<std::size_t>(names.size(), std::size_t(std::max(count, 0))));
    double delay = FIRST_SECONDS;
    for (const std::string& name : names) {
        const Callback drop = callbacks_.Bind([this, name] {
            if (const Ref<DisplayObject> object = objects_.DialogPositioner().GetObjectAtPosition(name))
                ButtonClicked(*object);
        });
        CentralAnimator().DelayCall(drop, delay);
        delay += SECONDS_BETWEEN;
    }
}

Ref<DisplayObject> ObjectOrginizationLayer::GetUnorginizedItem() const {
    AssetsPositionerInfo& layout = objects_.DialogPositioner();
    for (const std::string& name : layout.OrderedPositionNames())
        if (const Ref<DisplayObject> object = layout.GetObjectAtPosition(name);
            object && object->position() == SpotOf(*object))
            return object;
    return nullptr;
}

}   // namespace Brastel
