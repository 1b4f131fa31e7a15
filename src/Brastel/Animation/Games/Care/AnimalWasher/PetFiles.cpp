/*
 * Registers the game's pictures, sounds, figures and particles with GameAssets while it reads the
 * XML element, so that the scenes can ask for them by short keys. Most go into the main set; the
 * food atlas and the kitchen background go into a group of their own, which SelectionScene loads
 * when the meal is chosen. AssetManger hides which of the four atlases holds a picture.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/PetFiles.h"

#include "Brastel/Animation/Games/Care/AnimalWasher/Bath/BathRules.h"
#include "Brastel/Animation/MiniGame/GameElement.h"

#include <stdexcept>

namespace Brastel::PetCare {
namespace {

// The key is what the code plays, the second name is the file. Mind the first two: "shop" plays
// shop_1.mp3 at each purchase, while "shop_enter" plays shop.mp3 when the shop opens.
constexpr std::pair<const char*, const char*> SOUND_FILES[] = {
    {"shop", "shop_1"},         {"shop_enter", "shop"},          {"shower", "shower_sound"},
    {"soap", "rubbing_soap"},   {"hairDrayer", "hair_dryer-01"}, {"success", "success_phase"},
    {"camera", "camera_sound"}, {"itemMatch", "stars_sparkle"},
};

ParticleLoader& AddEffect(GameAssets& assets, const std::string& effect) {
    return assets.AddParticles("activities/animal_wash/particles/" + effect + "/" + effect);
}

}   // namespace

AssetManger::AssetManger(GameAssets& assets, GameAssets& forTheKitchen, const std::string& folder)
    : main(assets.AddAtlas(folder + "/wash_scene")),
      dress(assets.AddAtlas(folder + "/dress_scene")),
      food(forTheKitchen.AddAtlas(folder + "/food_scene")),
      feedback(assets.AddAtlas(folder + "/feedback_dialog")) {}

// The first atlas that has the name wins, in the order main, dress, food, feedback. A name that
// none of them has goes to main, whose own lookup then deals with it.
GameAtlas& AssetManger::AtlasWith(const std::string& name) const {
    for (GameAtlas* const atlas : {&main, &dress, &food, &feedback})
        if (atlas->Has(name))
            return *atlas;
    return main;
}

Ref<Texture> AssetManger::Find(const std::string& name) const {
    return AtlasWith(name).AtlasTextureFromName(name);
}

Ref<Image> AssetManger::getImage(const std::string& name) const {
    const Ref<Image> image = AtlasWith(name).NewImage(name);
    image->SetName(name);
    return image;
}

// Only the first atlas with a match contributes; the later ones are passed over once images is
// filled. An atlas without a texture yet, as its null Atlas() shows, is skipped.
std::vector<Ref<Image>> AssetManger::getImages(const std::string& prefix) const {
    std::vector<Ref<Image>> images;
    for (GameAtlas* const atlas : {&main, &dress, &food, &feedback})
        if (images.empty() && atlas->Atlas())
            for (const std::string& name : atlas->Atlas()->Names(prefix))
                images.push_back(getImage(name));
    return images;
}

// Members are initialised in the order of their declaration, so folder and forTheKitchen have to
// stay above pictures and kitchen in the struct, which use them.
PetFiles::PetFiles(const XmlElement& xml, GameAssets& assets)
    : folder(RequiredText(xml, "folder")),
      shopScene(xml.RequiredChild("shop_scene")),
      foodCost(xml.RequiredChild("food_cost")),
      bathCost(xml.RequiredChild("cost_bath")),
      dropsPositioner(xml.RequiredChild(PET_NAME + "_drops_positioner")),
      catSelector(xml.RequiredChild("cat_selector")),
      dressCost(xml.RequiredChild("cost")),
      feedbackDialog(xml.RequiredChild("feedback_dialog")),
      forTheKitchen(assets.AddGroup()),
      pictures(assets, forTheKitchen, folder),
      bathroom(assets.AddPicture(folder + "/backgrounds/bath_bg.png")),
      kitchen(forTheKitchen.AddPicture(folder + "/backgrounds/kitchen_bg.png")),
      flash(assets.AddPicture(folder + "/backgrounds/camera_flash_portrait.png")),
      figures(assets.AddFigures(xml.RequiredChild("skelda_animations"))),
      sparkle(AddEffect(assets, "item_match")) {
    // A wrong number of drops is refused here, while the files are read, and not later in the
    // bath.
    if (dropsPositioner.Children("object").size() != Drying::DROPS)
        throw std::invalid_argument("Seven drops are needed in " + dropsPositioner.Path());
    for (const std::string kind : {"blue", "colors", "orange", "red"})
        water[kind] = &AddEffect(assets, "shower_" + kind);
    for (const auto& [key, file] : SOUND_FILES)
        sounds[key] = assets.AddSound(folder + "/audio/" + file + ".mp3");
}

}   // namespace Brastel::PetCare
