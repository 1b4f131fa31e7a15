/*
 * Gathers the files and layouts of the pizza game once, for the Play of each visit to use. Four of
 * the layouts can come from the XML instead of PizzaLayouts. The files of oven and garden go into
 * groups of their own, which Play loads on the way there.
 */
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaActivity.h"

#include "Brastel/Animation/Games/Cooking/Pizza/PizzaLayouts.h"
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaPlay.h"
#include "Brastel/Animation/MiniGame/GameElement.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"

#include <algorithm>

namespace Brastel {
namespace {

// The child replaces the built-in layout as a whole and nothing is merged, so one that lacks a
// needed place makes PizzaLayout throw.
XmlElement ChildOr(const XmlElement& xml, const char* child, const XmlElement& builtIn) {
    return xml.HasChild(child) ? xml.Child(child) : builtIn;
}

}   // namespace

// piece_resolution is raised to at least 1 because Play divides the toppings' scale by it: a 0
// would otherwise end up as the divisor.
PizzaActivity::PizzaActivity(const XmlElement& xml, GameBase& game)
    : MiniGame(xml.Text("id"),
               ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC | BannerIfAvailable(xml)),
      game_(game),
      atlas_(assets().AddAtlas(RequiredText(xml, "path") + "/pizza_activity")),
      masksAtlas_(gardenFiles_.AddAtlas(xml.Text("path") + "/pizza_masks")),
      pieceResolution_(std::max(xml.Number("piece_resolution"), 1.0)),
      figures_(xml.HasChild("skelda_animations") ? &assets().AddFigures(xml.Child("skelda_animations")) : nullptr),
      backgroundElements_(ChildOr(xml, "background_elements", PizzaLayouts::Background(isStageWide())), assets(),
                          {"back"}),
      doughSelection_(PizzaLayouts::Doughs(isStageWide()), assets()),
      pizzaTools_(PizzaLayouts::Board(), assets()),
      plates_(ChildOr(xml, "plates_positioner", PizzaLayouts::Plates(isStageWide())), assets(),
              {"plate_1", "plate_2", "plate_3", "plate_4", "plate_5", "plate_6", "fwd"}),
      oven_(ChildOr(xml, "oven_positioner", PizzaLayouts::Oven(isStageWide())), ovenFiles_,
            {"coal_3", "timer_animation"}),
      gardenTable_(ChildOr(xml, "garden_table", PizzaLayouts::GardenTable(isStageWide())), gardenFiles_) {
    if (xml.Has("back_btn"))
        backgroundElements_.UsePicture("back", assets().AddPicture(xml.Text("back_btn")));
}

bool PizzaActivity::isStageWide() const {
    return gameInfo().stage().width() > gameInfo().stage().height();
}

// Runs from the member initializers in the header, before the constructor's body, so it should
// rely on nothing but the base class.
SoundId PizzaActivity::AddSound(const std::string& name) {
    return assets().AddSound("activity_pizza/audio/" + name + ".mp3");
}

std::unique_ptr<Visit> PizzaActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
