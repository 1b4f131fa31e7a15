#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Assets/AssetsPositionerInfo.h"

#include <map>

namespace Brastel {

/// Where the things of one scene stand, and where their pictures come from: a file that the place names, or else the
/// atlas. It is read once, at start-up.
class LaundryLayout {
public:
    /// `own` is the element's child, if it has one. The files that the layout names become part of `assets`.
    LaundryLayout(const XmlElement& own, const XmlElement& builtIn, GameAtlas& atlas, GameAssets& assets);

    const std::vector<std::string>& names() const { return places_.OrderedPositionNames(); }
    std::vector<std::string> Names(const std::string& prefix) const;
    const XmlElement& Element(const std::string& name) const { return Position(name).xml(); }
    Rectangle Place(const std::string& name) const;   // on the stage
    std::vector<Rectangle> Places(const std::string& prefix) const;
    double bottom() const { return places_.PositionerRect({}, false).bottom(); }

    bool HasPicture(const std::string& name) const { return files_.contains(name) || atlas_.Has(name); }
    Ref<Texture> Picture(const std::string& name) const;
    Ref<Image> NewImage(const std::string& name) const;   // in its place; it takes no touches

    /// Brings the object in as its place says. It has no size meanwhile, so this comes after all measuring.
    void PopIn(const std::string& name, DisplayObject& object) const;

private:
    AssetPositionInfo& Position(const std::string& name) const;   // throws when there is none

    AssetsPositionerInfo places_;
    GameAtlas& atlas_;
    std::map<std::string, IAsset*> files_;
};

/// A layout on the screen, for as long as this lives. A picture that fills the stage lies behind everything else.
class LaundryLayer {
public:
    /// Things whose names begin with one of `hidden` are there, but not seen. `lift` moves all of them up.
    LaundryLayer(Visit& visit, const LaundryLayout& layout, Container& parent,
                 const std::vector<std::string>& hidden = {}, double lift = 0);
    ~LaundryLayer();
    LaundryLayer(const LaundryLayer&) = delete;

    const Ref<Image>& operator[](const std::string& name) const;   // throws when there is none
    void PopIn() const;                                            // all that is seen

private:
    const LaundryLayout& layout_;
    std::map<std::string, Ref<Image>> images_;
};

}   // namespace Brastel
