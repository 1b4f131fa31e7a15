#pragma once

#include "Brastel/Animation/MiniGame/GameAssets.h"
#include "Brastel/Assets/AssetsPositionerInfo.h"

#include <string>
#include <vector>

/// What both mole games are played on.
namespace Brastel::Moles {

/// The pictures of a <backgrounds> element, of which each visit gets one by chance.
///
///     backgrounds_(assets().Own<Backgrounds>(assets(), xml.RequiredChild("backgrounds")))
class Backgrounds {
public:
    Backgrounds(GameAssets& assets, const XmlElement& xml);

    void Load(Callback onLoaded);
    void Unload() { chosen().files->Unload(); }
    bool isComplete() const { return chosen().files->isComplete(); }

    int number() const { return number_; }   // from 1
    Ref<Texture> texture() const;

private:
    struct Choice {
        GameAssets* files;
        IAsset* picture;
    };
    const Choice& chosen() const { return choices_[number_ - 1]; }

    std::vector<Choice> choices_;
    int number_ = 1;
};

/// A hole in the ground, and the rim in front of whoever looks out of it.
class Hole {
public:
    /// The rim's picture is named like the hole's, with "_1".
    Hole(GameAtlas& atlas, AssetsPositionerInfo& positioner, const std::string& texture, int position);

    void Attach(Container& ground);
    /// Sets the holder into the hole with its picture out of sight. At y = 0 the picture is fully up; it is only seen
    /// above a line that lies at this share of the hole's height.
    void Hide(const Ref<Container>& holder, Image& picture, double lineShare);

    Rectangle bounds() const { return image_->Bounds(image_->parent()); }
    double GetClosedY() const { return rim_->y(); }

private:
    Ref<Image> image_;
    Ref<Image> rim_;
};

/// Throws unless the layout has "hole_0", "hole_1" … up to that many.
void RequireHoles(const XmlElement& holesMatrix, int count);

/// Seconds for a rise: one of ten equal steps above half of the longest, or above the shortest if that is more.
double RandomRiseSeconds(double shortest, double longest);

}   // namespace Brastel::Moles
