/*
 * Hangs pictures on a card's sprite and takes them off again. The names given to the pictures are
 * the only record of what is there, so a CardBadges can be made for a single call and still find
 * what an earlier one added.
 */
#include "Brastel/Scenes/CardBadges.h"

#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

void CardBadges::AddNewLabel() {
    const Ref<Texture> texture = scene_.AtlasTextureFromName(section_.EntrySpritesheet(), "label_new");
    if (!texture)
        return;
    Container& card = *section_.sprite();
    const double width = card.OwnBounds().width * card.scaleX() / 2;   // however askew the card hangs
    const Ref<Image> label = card.AddImage(texture, {0, 0});
    label->SetName(NEW_LABEL);
    // The label gets half the card's width: for a card 200 wide at scale 1 and a texture 50 wide,
    // the scale is 2.
    label->SetScale(width / texture->width());
}

void CardBadges::AddWatchVideo() {
    if (const Ref<Image> badge = MakeCostInfoImage(WATCH_VIDEO))
        section_.sprite()->AddChild(badge);
}

/// Over the middle of the picture's lower edge.
void CardBadges::AddVideoCost() {
    // Only the texture's name is taken from the cost info; the sheet is the entry's own, unlike in
    // MakeCostInfoImage.
    const std::optional<SectionInfo::Badge> info = section_.CostInfo();
    const Ref<Texture> texture =
        info ? scene_.AtlasTextureFromName(section_.EntrySpritesheet(), info->texture) : nullptr;
    if (!texture)
        return;
    const Image& picture = *section_.atlasItemInfo().image();
    const Ref<Image> badge = section_.sprite()->AddImage(texture, {0, 0});
    badge->SetScale(picture.width() / 2 / texture->width());
    // A picture of 200 by 150 and a badge of 100 by 40 give x = 50 and y = 130, so half of the
    // badge hangs below the edge.
    badge->SetPosition({(picture.width() - badge->width()) / 2, picture.height() - badge->height() / 2});
}

void CardBadges::ShowCost(bool isDue) {
    if (!isDue)
        return Remove(COST);
    // The menu's timer calls this again and again; without the test the prices would pile up.
    if (section_.sprite()->ChildByName(COST))
        return;
    if (const Ref<Image> picture = MakeCostInfoImage("costImage")) {
        const auto badge = Create<Container>();
        badge->SetName(COST);
        badge->AddChild(picture);
        section_.sprite()->AddChild(badge);
    }
}

void CardBadges::Remove(const std::string& name) {
    // The Ref keeps the badge alive until Dispose has returned, even if the card lets go of it
    // meanwhile.
    if (DisplayObject* const badge = section_.sprite()->ChildByName(name))
        Ref<DisplayObject>(*badge)->Dispose();
}

Ref<Image> CardBadges::MakeCostInfoImage(const char* name) const {
    const std::optional<SectionInfo::Badge> info = section_.CostInfo();
    const Ref<Texture> texture = info ? scene_.AtlasTextureFromName(info->spritesheet, info->texture) : nullptr;
    if (!texture)
        return nullptr;
    const auto image = Create<Image>(texture);
    image->SetName(name);
    image->SetScale(scene_.gameInfo().scale());
    return image;
}

}   // namespace Brastel
