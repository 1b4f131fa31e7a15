#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"

namespace Brastel {

/// The layout of one part of the pizza game. The files that it names are among the game's assets, so they can be
/// there before it is shown, and one that is missing leads back.
struct PizzaLayout {
    /// Throws when one of the places is not there.
    PizzaLayout(const XmlElement& layout, GameAssets& assets, const Dialog::Names& neededPlaces = {});
    void UsePicture(const std::string& place, IAsset& picture);   // it keeps its proportions there

    XmlElement xml;
    std::map<std::string, IAsset*> pictures;   // by place
};

/// Such a layout in a visit. A place without a picture or an object shows the atlas's texture of its own name.
class PizzaLayer {
public:
    PizzaLayer(Visit& visit, const PizzaLayout& layout, GameAtlas& atlas, double scaleY);

    void Show(Container& parent, Callback onLoaded, Dialog::Objects objects = {});
    void Close() { dialog_.CloseDialog(); }

    AssetsPositionerInfo& positioner() const { return dialog_.DialogPositioner(); }
    Ref<DisplayObject> Find(const std::string& place) const { return positioner().GetObjectAtPosition(place); }
    Ref<DisplayObject> At(const std::string& place) const;   // throws where Find gives null

private:
    Visit& visit_;
    const PizzaLayout& layout_;
    Dialog dialog_;
};

}   // namespace Brastel
