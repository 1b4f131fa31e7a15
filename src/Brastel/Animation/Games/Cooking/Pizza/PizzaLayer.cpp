/*
 * Turns a layout in XML into a dialog of the pizza game. PizzaLayout copies the XML, checks its
 * places and registers its pictures as assets when the game is set up. PizzaLayer later hands
 * these pictures to the dialog as finished objects and finds what is shown by the name of its
 * place.
 */
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaLayer.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {

PizzaLayout::PizzaLayout(const XmlElement& layout, GameAssets& assets, const Dialog::Names& neededPlaces)
    : xml(layout.Copy()) {
    // These elements belong to the copy, so the changes below leave the caller's layout as it was.
    std::vector<XmlElement> objects = xml.Children("object");
    for (const std::string& place : neededPlaces)
        if (std::ranges::none_of(objects, [&](const XmlElement& object) { return object.Text("name") == place; }))
            throw std::invalid_argument("There is no place \"" + place + "\" in " + layout.Path());

    for (XmlElement& object : objects) {
        if (!object.Has("image"))
            continue;
        pictures[object.Text("name")] = &assets.AddPicture(object.Text("image"));
        // From here on the picture comes from the map alone, by way of Show.
        object.RemoveAttribute("image");
        if (object.Text("align") == "fill")   // it covers the stage and is not stretched, see Show
            object.Set("fill", "false").Set("image_scale", "false");
    }
}

// Also takes the place of a picture that the layout itself named there.
void PizzaLayout::UsePicture(const std::string& place, IAsset& picture) {
    pictures[place] = &picture;
    for (XmlElement& object : xml.Children("object"))
        if (object.Text("name") == place)
            object.Set("fill", "false");
}

PizzaLayer::PizzaLayer(Visit& visit, const PizzaLayout& layout, GameAtlas& atlas, double scaleY)
    : visit_(visit),
      layout_(layout),
      dialog_(layout.xml, {.isModal = false, .scaleX = visit.scaleX(), .scaleY = scaleY}) {
    dialog_.SetAtlas(atlas.Atlas());
}

void PizzaLayer::Show(Container& parent, Callback onLoaded, Dialog::Objects objects) {
    for (const auto& [place, picture] : layout_.pictures) {
        const AssetPositionInfo* const position = positioner().GetPosition(place);
        const bool isBackdrop = position && position->xml().Text("align") == "fill";
        // emplace does not overwrite, so an object that the caller passed for this place is the
        // one the dialog gets.
        objects.emplace(place, isBackdrop ? visit_.AddBackground(picture->texture(), Visit::Fit::MIDDLE)
                                          : Create<Image>(picture->texture()));
    }
    dialog_.Init({}, std::move(objects));
    dialog_.ShowDialog({.onLoaded = visit_.Bind(std::move(onLoaded)), .parent = &parent, .animatesPositions = true});
}

Ref<DisplayObject> PizzaLayer::At(const std::string& place) const {
    if (const Ref<DisplayObject> object = Find(place))
        return object;
    throw std::out_of_range("The pizza game has nothing to show at \"" + place + "\"");
}

}   // namespace Brastel
