/*
 * Reads the game's XML element and registers its files with the assets, sorted into groups that
 * are loaded and dropped separately. The constructor takes the fixed files in its initialisers,
 * then the clothes by category and the photo backgrounds in its body. Later, Items lists the
 * textures of a category in strip order, and LoadInTurn brings in a series of groups, such as the
 * scenery.
 */
#include "Brastel/Animation/Games/Beauty/StyleDressing/DressingStudio.h"

#include "Brastel/Animation/MiniGame/GameElement.h"
#include "Brastel/Utils/Utils.h"

#include <algorithm>
#include <map>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr const char* GALLERY_NAME = "Dressing";
constexpr int PHOTO_BACKGROUNDS = 10;
constexpr int BACKGROUNDS_AT_A_TIME = 2;

std::string BackgroundFolder(const XmlElement& xml) {
    return xml.Text("folder") + "/" + RequiredText(xml.RequiredChild("bg_images"), "folder") + "/";
}

}   // namespace

// Members are initialised in the order of their declaration, and these depend on it: the paths
// need folder, the files of foyer, framing and theatre need their group, and the selector atlas
// needs the first group of scenery.
DressingStudio::DressingStudio(const XmlElement& xml, GameAssets& assets)
    : folder(RequiredText(xml, "folder")),
      catSelector(xml.RequiredChild("cat_selector")),
      bodyPositioner(xml.RequiredChild("body_positioner")),
      popupFeedback(xml.RequiredChild("popup_feedback")),
      buttons(assets.AddAtlas(folder + "/buttons")),
      firstPage(assets.AddAtlas(folder + "/first_page")),
      foyer(assets.AddGroup()),
      choiceBackground(foyer.AddPicture(BackgroundFolder(xml) + "choose_princess_bg.png")),
      framing(assets.AddGroup()),
      gallery(Create<GalleryGrid>(GALLERY_NAME, xml.RequiredChild("gallery"))),
      frames(framing.AddAtlas("spritesheets/share_scene")),
      theatre(assets.AddGroup()),
      dressingBackground(theatre.AddPicture(BackgroundFolder(xml) + xml.Child("bg_images").Text("prefix") + "1.png")),
      scenery{&assets.AddGroup()},
      selector(scenery.front()->AddAtlas(folder + "/selector")),
      itemMatch(assets.AddParticles(folder + "/particles/item_match")),
      sparkle(assets.AddSound("audio/stars_sparkle.mp3")),
      flash(assets.AddSound(RequiredText(xml.RequiredChild("flash_sound"), "path"))),
      costs("dressing", xml.RequiredChild("cost")) {
    framing.Add(*gallery);
    ReadCategories(xml.RequiredChild("cat_items"), assets);
    ReadMatchSounds(xml.Child("item_match_sound_group"), assets);
    for (int index = 0; index < PHOTO_BACKGROUNDS; ++index) {
        // An even index opens a new group: bg_1 and bg_2 share one, bg_3 and bg_4 the next. Ten
        // pictures make five groups, behind the one with the selector atlas.
        if (index % BACKGROUNDS_AT_A_TIME == 0)
            scenery.push_back(&assets.AddGroup());
        photoBackgrounds.push_back(
            &scenery.back()->AddPicture(folder + "/gallery/bg_" + std::to_string(index + 1) + ".png"));
    }
    costs.Parse();

    // The default is written only where the key is missing, so a stored value survives.
    if (const Ref<KeyValueStore> store = KeyValueStore::Open(GALLERY_NAME); !store->Has("dressingFileName")) {
        store->Set("dressingFileName", "0");
        store->FlushOrReport();
    }
}

void DressingStudio::ReadCategories(const XmlElement& catItems, GameAssets& assets) {
    // Called for its check alone: DressingPage looks up the hair strip by this key without testing
    // for it.
    catItems.RequiredChild(HAIR);
    std::map<std::string, GameAtlas*> atlases;
    for (const XmlElement& category : catItems.Children()) {
        const std::string path = folder + "/" + RequiredText(category, "spritesheet");
        // Categories may name the same spritesheet. They then share one atlas and one group, so
        // that wardrobe does not list it twice.
        if (!atlases.contains(path))
            atlases[path] = &wardrobe.emplace_back(&assets.AddGroup())->AddAtlas(path);
        categories.push_back({category.name(), RequiredText(category, "prefix"),
                              Utils::Split(RequiredText(category, "subtypes")), atlases[path]});
    }
}

void DressingStudio::ReadMatchSounds(const XmlElement& group, GameAssets& assets) {
    if (group.Has("group_id"))
        assets.AddSharedSounds(matchSoundGroup = group.Text("group_id"));
    else if (group.Has("gameutils_sounds"))
        matchSoundNames = Utils::Split(group.Text("gameutils_sounds"));
    else if (group)
        throw std::invalid_argument("unexpected error!!! " + group.Path());
}

std::vector<Ref<Texture>> DressingStudio::Category::Items() const {
    std::vector<Ref<Texture>> items;
    for (const std::string& subtype : subtypes)
        std::ranges::copy(Utils::GetAlfaNumTexturesFromAtlas(*atlas->Atlas(), prefix + subtype),
                          std::back_inserter(items));
    return items;
}

void LoadInTurn(Visit& visit, std::span<GameAssets* const> groups, Callback onLoaded) {
    if (groups.empty())
        return CallOnce(onLoaded);
    // The next group starts in the callback of this one, and the empty rest finally runs onLoaded.
    // The span does not own its groups: the vector behind it must stay alive and unchanged until
    // then.
    visit.Load(*groups.front(), [&visit, groups, onLoaded] { LoadInTurn(visit, groups.subspan(1), onLoaded); });
}

}   // namespace Brastel
