/*
 * Registers the laundry's pictures, atlases, sounds and particles, with layouts from the
 * activity's XML or, where a scene has no element there, from the built-in ones. What the first
 * room shows goes to the assets directly; the atlases and pictures of later scenes go to their
 * groups. The results stay plain XML instead of becoming a layout.
 */
#include "Brastel/Animation/Games/Care/Laundry/LaundryFiles.h"

#include "Brastel/Animation/Games/Care/Laundry/LaundryLayouts.h"

namespace Brastel {
namespace {

/// The garden and the closet have an atlas each, and a layout that takes their place may bring its own.
std::string AtlasOfLayout(const XmlElement& own, const std::string& builtIn) {
    // A replacing layout that names no atlas keeps the built-in one.
    return own && own.Has("spritesheet_path") ? own.Text("spritesheet_path") : builtIn;
}

}   // namespace

// The header's order of members is the order of construction: groups first, then atlases, then the
// layouts that take both, so moving a member there can break this. ironingAtlas belongs to
// ironingGroup though the board scene draws from it too, so that scene can need both groups.
LaundryFiles::LaundryFiles(const XmlElement& xml, GameAssets& assets)
    : cleanClothesGroup(assets.AddGroup()),
      gardenGroup(assets.AddGroup()),
      boardGroup(assets.AddGroup()),
      ironingGroup(assets.AddGroup()),
      closetGroup(assets.AddGroup()),
      mainAtlas(assets.AddAtlas(RequiredText(xml, "spritesheet_path"))),
      ironingAtlas(ironingGroup.AddAtlas("activities/washer/stage_3/stage_3")),
      resultsAtlas(closetGroup.AddAtlas("activities/washer/feedback/feedback_dialog")),
      background(xml.Child("background"), LaundryLayouts::Background(), mainAtlas, assets),
      home(xml.Child("btn_home"), LaundryLayouts::Home(), mainAtlas, assets),
      sorting(xml.Child("dividing_scene"), LaundryLayouts::Sorting(), mainAtlas, assets),
      baskets(xml.Child("partial_dividing_scene"), LaundryLayouts::Baskets(), mainAtlas, assets),
      machine(xml.Child("washing_machine"), LaundryLayouts::Machine(), mainAtlas, assets),
      hanging(xml.Child("clothes_hanging_scene"), LaundryLayouts::Hanging(),
              cleanClothesGroup.AddAtlas(
                  AtlasOfLayout(xml.Child("clothes_hanging_scene"), "activities/washer/stage_2/stage_2")),
              gardenGroup),
      beforeIroning(xml.Child("before_ironing_phase"), LaundryLayouts::BeforeIroning(), ironingAtlas, boardGroup),
      ironing(xml.Child("ironing_phase"), LaundryLayouts::Ironing(), ironingAtlas, ironingGroup),
      closet(xml.Child("closet_phase"), LaundryLayouts::Closet(),
             closetGroup.AddAtlas(AtlasOfLayout(xml.Child("closet_phase"), "activities/washer/stage_4/stage_4")),
             closetGroup),
      results(xml.HasChild("feedback_dialog") ? xml.Child("feedback_dialog") : LaundryLayouts::Results()),
      correctDrop(assets.AddSound(xml.RequiredChild("correct_drop_file"))),
      incorrectDrop(assets.AddSound(xml.RequiredChild("incorrect_drop_file"))),
      steam(assets.AddParticles("activities/washer/steam_particle/steam_particle")),
      sparkles(assets.AddParticles("activities/washer/sparkles_particle/sparkles_particle")),
      onlooker(assets, xml) {
    // If two sounds have the same key, the later one replaces the earlier in the map.
    for (const XmlElement& sound : xml.RequiredChild("washMachine_sounds").Children("sound"))
        namedSounds[sound.Text("key")] = assets.AddSound(sound);
}

}   // namespace Brastel
