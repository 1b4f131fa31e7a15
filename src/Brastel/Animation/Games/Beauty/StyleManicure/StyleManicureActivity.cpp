/*
 * Sorts the nail salon's assets into groups by the time they are needed: at the start, during the
 * hand's rise, for the gallery, and one for each background. Load draws a background at random and
 * fetches it with the basic assets. isPlayable and the new visit rely on that same index.
 */
#include "Brastel/Animation/Games/Beauty/StyleManicure/StyleManicureActivity.h"

#include "Brastel/Animation/Games/Beauty/StyleManicure/NailSalon.h"
#include "Platform/Core/Random.h"

#include <stdexcept>

namespace Brastel {
namespace {

constexpr const char* MANICURE_GRID =
    R"(<grid height="0.815" starting_y="0.085" num_rows="3" num_cols="2" margin_percent="0.1" slide_time="0.4"/>)";

std::vector<NailColor> ReadNailColors(const XmlElement& xml) {
    std::vector<NailColor> colors;
    for (const XmlElement& color : xml.Children("color")) {
        // A plain colour carries a code and an empty pattern, and any other type carries a pattern
        // and the code 0.
        const bool isPlain = color.Text("type") == "color";
        colors.push_back({RequiredText(color, "name"), isPlain ? ReadUnsigned(RequiredText(color, "code")) : 0,
                          isPlain ? "" : RequiredText(color, "pattern")});
    }
    // Thrown while supplies_ is being initialised, so the activity is not constructed at all.
    if (colors.size() < 2)
        throw std::invalid_argument("Fewer than two colours in " + xml.Path());
    return colors;
}

}   // namespace

StyleManicureActivity::StyleManicureActivity(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND),
      folder_(RequiredText(xml, "folder")),
      popup_(xml.RequiredChild("popup_feedback")),
      costs_("manicure", xml.RequiredChild("cost")),
      afterTheRise_(assets().AddGroup()),
      forTheGallery_(assets().AddGroup()),
      supplies_(NameSupplies(xml)),
      frames_(forTheGallery_.AddAtlas("spritesheets/share_scene")),
      flash_(afterTheRise_.AddPicture(folder_ + "/bgs/camera_flash_portrait.png")),
      album_(forTheGallery_.AddPicture(folder_ + "/bgs/album_bg_portrait.png")),
      cameraSound_(assets().AddSound(folder_ + "/camera_sound.mp3")),
      gallery_(Create<GalleryGrid>(GALLERY_NAME, XmlElement::Parse(MANICURE_GRID))) {
    for (std::size_t i = 0; i < backgrounds_.size(); ++i) {
        // A group of its own lets each background be loaded and unloaded alone. The files count
        // from 1, so index 0 belongs to bg_port_1.png.
        GameAssets& group = assets().AddGroup();
        backgrounds_[i] = {&group, &group.AddPicture(folder_ + "/bgs/bg_port_" + std::to_string(i + 1) + ".png")};
    }
    // The grid joins the group, so that it is loaded and unloaded along with the album and the
    // frames.
    forTheGallery_.Add(*gallery_);
    costs_.Parse();
    EnableLoadingPage = true;
}

// Called from the initialiser list, so it may use only members declared before supplies_, such as
// folder_, costs_ and afterTheRise_.
NailSupplies StyleManicureActivity::NameSupplies(const XmlElement& xml) {
    // Each of the two sounds is added once and its id used twice in brushSounds.
    const SoundId drop = assets().AddSound(folder_ + "/nail_color_drop.mp3");
    const SoundId brushing = assets().AddSound(folder_ + "/pencil_writing_short_01_01.mp3");
    return {.hand = assets().AddAtlas(folder_ + "/hand"),
            .assets = assets().AddAtlas(folder_ + "/assets"),
            .patternsAndStickers = afterTheRise_.AddAtlas(folder_ + "/pst"),
            .sharpeningParticle = assets().AddParticles(folder_ + "/sharpening/sharpening_particle"),
            .sharpeningSound = assets().AddSound(folder_ + "/pencil_erase_05_01.mp3"),
            .brushSounds = {drop, drop, brushing, brushing},
            .colors = ReadNailColors(xml.RequiredChild("colors")),
            .costs = costs_,
            .priceWidths = {1, 1, 1, 0.75}};
}

void StyleManicureActivity::Load(Callback onLoadComplete) {
    // Drawn anew at each Load, from 0 to 2, and before the loads start, since the last line and
    // isPlayable must mean the same group.
    firstBackground_ = RandomIndex(backgrounds_.size());
    // Passed to both loads, so the caller is told when the second of them is done, whichever that
    // is.
    const Callback oneIsLoaded = AfterCalls(2, std::move(onLoadComplete));
    MiniGame::Load(oneIsLoaded);
    backgrounds_[firstBackground_].group->Load(oneIsLoaded);
}

bool StyleManicureActivity::isPlayable() const {
    // The background is in a group of its own, so it needs a check besides that of the basic
    // assets.
    return MiniGame::isPlayable() && backgrounds_[firstBackground_].group->isComplete();
}

std::unique_ptr<Visit> StyleManicureActivity::NewVisit() {
    return std::make_unique<NailSalon>(*this);
}

}   // namespace Brastel
