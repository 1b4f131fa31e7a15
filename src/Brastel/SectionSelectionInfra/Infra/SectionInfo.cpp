/*
 * Reads a card from its XML and builds, strips and rebuilds the sprite that shows it. The
 * constructor only collects data; InitSprite attaches the main picture and then the inner images,
 * which are measured against it. LetGoOfAtlas and Dispose both end the use of the atlas textures,
 * the first with the images kept in place.
 */
#include "Brastel/SectionSelectionInfra/Infra/SectionInfo.h"

#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/SectionSelectionInfra/Infra/EntryType.h"
#include "Platform/Display/RenderTexture.h"

#include <algorithm>
#include <regex>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr double SHARE_OF_CARD = 0.9;   // that an image without a size of its own fills

// Draws the texture into one of its own size, so that the picture no longer depends on the atlas.
Ref<Texture> CopyOf(const Ref<Texture>& texture) {
    const auto copy = Create<RenderTexture>(texture->width(), texture->height());
    copy->DrawObject(*Create<Image>(texture));
    return copy;
}

}   // namespace

SectionInfo::SectionInfo(const SectionInfoInput& input)
    : id_(input.sectionXml_.Text("id")),
      priority_(input.sectionXml_.Has("priority") ? input.sectionXml_.Unsigned("priority") : LAST),
      isVarnokAd_(input.isVarnokAd_),
      atlasItemInfo_(input.sectionXml_),
      sectionClickTracker_(input.sectionButtonHandler_) {
    const XmlElement& xml = input.sectionXml_;
    if (xml.Has("file"))
        throw std::invalid_argument("challenge file mode is no longer supported!! " + xml.Path());
    if (xml.Flag("is_locked"))
        throw std::invalid_argument("lock functionality is no longer supported!!! " + xml.Path());
    for (const XmlElement& image : xml.Children("image")) {
        if (!image.Has("spritesheet_id"))
            throw std::invalid_argument("unsupported flow!!! " + image.Path());
        internalImages_.emplace_back(image);
    }
    entryType_ = EntryType::GetType(xml.Text("entry_type"));
    // Both are read only beside an entry type, so a card with just a coin price needs
    // entry_type="none" to show its cost picture.
    if (xml.Has("entry_type")) {
        entrySpritesheet_ = xml.Text("entry_spritesheet");
        costInfo_ = xml.Text("cost_info");
    }
    cost_ = xml.Unsigned("cost");
    updateVersion_ = xml.Text("update_version");
    sprite_->SetName(id_);
}

void SectionInfo::InitSprite(const Scene& scene) {
    // Makes repeated calls possible: each starts from an empty sprite, with the position and scale
    // set back before anything is measured.
    Dispose();
    sprite_->SetPosition({0, 0});
    sprite_->SetScale(1);
    atlasItemInfo_.AssignTexture(scene.AtlasTexture(atlasItemInfo_));
    atlasItemInfo_.image()->SetPosition({0, 0});
    sprite_->AddChild(atlasItemInfo_.image());
    for (AtlasItemInfo& image : internalImages_)
        AddInternalImage(image, scene);
}

void SectionInfo::AddInternalImage(AtlasItemInfo& info, const Scene& scene) {
    const Ref<Texture> texture = scene.AtlasTexture(info);
    if (!texture)
        return;   // its atlas could not be read, which was reported then
    const double width = sprite_->width();
    const double height = sprite_->height();
    AssetDimensions& size = info.dim();
    // One missing measure is enough to have both worked out. On a card of 200 by 100, a texture of
    // 50 by 50 gets the factor 0.9 * min(4, 2) = 1.8, so 90 by 90, placed at (55, 5).
    if (size.width == 0 || size.height == 0) {
        const double factor = SHARE_OF_CARD * std::min(width / texture->width(), height / texture->height());
        size.width = texture->width() * factor;
        size.height = texture->height() * factor;
    }
    info.AssignTexture(texture);
    const Ref<Image> image = info.image();
    image->SetName(info.name());
    image->SetPosition({(width - size.width) / 2, (height - size.height) / 2});
    sprite_->AddChild(image);
}

void SectionInfo::LetGoOfAtlas(bool isInSight) {
    const auto letGo = [isInSight](const AtlasItemInfo& item) {
        // Only what can be seen is worth a copy; other images lose their texture and stay empty
        // until InitSprite assigns one again.
        if (const Ref<Image>& image = item.image(); image && image->texture())
            image->SetTexture(isInSight && image->visible() ? CopyOf(image->texture()) : nullptr);
    };
    letGo(atlasItemInfo_);
    std::ranges::for_each(internalImages_, letGo);
}

void SectionInfo::Dispose() {
    for (AtlasItemInfo& image : internalImages_)
        image.Dispose();
    atlasItemInfo_.Dispose();
    // Goes through a copy of the list, since disposing of a child may take it out of the sprite's
    // own.
    for (const Ref<DisplayObject>& child : std::vector(sprite_->children()))   // what others have put on it
        child->Dispose();
}

std::optional<SectionInfo::Badge> SectionInfo::CostInfo() const {
    // Compiled once for all cards. The text "spritesheet=menu;texture=coin" gives {menu, coin};
    // names end at the first character that is no letter, digit or underscore, and text without
    // the pattern gives no badge.
    static const std::regex PATTERN(R"(spritesheet=(\w+);texture=(\w+))");
    std::smatch found;
    if (!std::regex_search(costInfo_, found, PATTERN))
        return std::nullopt;
    return Badge{found[1], found[2]};
}

}   // namespace Brastel
