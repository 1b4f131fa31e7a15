/*
 * Turns a layout's named places into images on the stage. A layout takes the scene's own XML or
 * else the built-in one, and finds a picture in its own file first, then in the atlas. A layer
 * makes an image for each place with a picture, keeps it by name and takes it off again when
 * destroyed. Asking for an unknown name throws std::out_of_range instead of returning null.
 */
#include "Brastel/Animation/Games/Care/Laundry/LaundryLayer.h"

#include "Brastel/Assets/IAsset.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {

LaundryLayout::LaundryLayout(const XmlElement& own, const XmlElement& builtIn, GameAtlas& atlas, GameAssets& assets)
    : places_(own ? own : builtIn), atlas_(atlas) {
    for (const std::string& name : names())
        if (const std::string& file = Position(name).imageName; !file.empty())
            files_[name] = &assets.AddPicture(file, name.ends_with("_mask"));   // a finger asks for a mask's pixels
}

AssetPositionInfo& LaundryLayout::Position(const std::string& name) const {
    if (AssetPositionInfo* const position = places_.GetPosition(name))
        return *position;
    throw std::out_of_range("There is no place \"" + name + "\" in " + places_.xml.Path());
}

std::vector<std::string> LaundryLayout::Names(const std::string& prefix) const {
    return places_.GetAssetPositionsWithPrefix(prefix);
}

Rectangle LaundryLayout::Place(const std::string& name) const {
    const AssetDimensions& place = Position(name).dim();
    return {place.x, place.y, place.width, place.height};
}

std::vector<Rectangle> LaundryLayout::Places(const std::string& prefix) const {
    std::vector<Rectangle> places;
    for (const std::string& name : Names(prefix))
        places.push_back(Place(name));
    return places;
}

Ref<Texture> LaundryLayout::Picture(const std::string& name) const {
    const auto file = files_.find(name);
    return file == files_.end() ? atlas_.Get(name) : file->second->texture();
}

Ref<Image> LaundryLayout::NewImage(const std::string& name) const {
    const Ref<Image> image = Create<Image>(Picture(name));
    image->SetName(name);
    image->SetTouchable(false);
    image->SetPivotX(Element(name).Number("pivotX"));
    image->SetPivotY(Element(name).Number("pivotY"));
    Position(name).dim().InitDisplayObjectDims(*image);
    return image;
}

void LaundryLayout::PopIn(const std::string& name, DisplayObject& object) const {
    AssetPositionerAnimation(Element(name)).Animate(object);
}

LaundryLayer::LaundryLayer(Visit& visit, const LaundryLayout& layout, Container& parent,
                           const std::vector<std::string>& hidden, double lift)
    : layout_(layout) {
    for (const std::string& name : layout.names()) {
        // A bare place can still be measured with Place, but operator[] throws for it.
        if (!layout.HasPicture(name))
            continue;
        if (layout.Element(name).Text("align") == "fill") {
            // A filling picture goes to the visit, not into parent, and ignores hidden and lift.
            // It is kept in images_ too, so the destructor removes it.
            images_[name] = visit.AddBackground(layout.Picture(name), Visit::Fit::MIDDLE);
            continue;
        }
        const Ref<Image> image = images_[name] = layout.NewImage(name);
        image->SetY(image->y() - lift);
        // Hidden images exist and wait to be switched on. The match is by prefix: "cl" hides
        // clothes_hanger too, "cl_" does not.
        image->SetVisible(std::ranges::none_of(hidden, [&](const auto& prefix) { return name.starts_with(prefix); }));
        parent.AddChild(image);
    }
}

LaundryLayer::~LaundryLayer() {
    // An image may have moved to another container since, such as a basket, and is taken from
    // there.
    for (const auto& [name, image] : images_)
        image->RemoveFromParent();
}

const Ref<Image>& LaundryLayer::operator[](const std::string& name) const {
    const auto image = images_.find(name);
    if (image == images_.end())
        throw std::out_of_range("The laundry has no picture or no place for \"" + name + "\"");
    return image->second;
}

void LaundryLayer::PopIn() const {
    // Images still hidden now get no entrance, so they have to be shown before this call.
    for (const auto& [name, image] : images_)
        if (image->visible())
            layout_.PopIn(name, *image);
}

}   // namespace Brastel
