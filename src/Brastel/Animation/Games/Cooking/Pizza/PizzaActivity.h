#pragma once

#include "Brastel/Animation/Games/Cooking/Pizza/PizzaLayer.h"

namespace Brastel {

class GameBase;

/// One pizza from the dough to the last bite: sauce, toppings, the oven, and the table in the garden.
///
///     <animation_activity id="pizza" path="activity_pizza" back_btn="….png" piece_resolution="2">
///         <ad_banner/>
///         <skelda_animations><skelda_animation id="cook" path="…"/></skelda_animations>
///     </animation_activity>
///
/// Only `path`, the folder of the two atlases, is needed. `piece_resolution` says how many times too large the toppings
/// are drawn, to stay sharp. The children <background_elements>, <plates_positioner>, <oven_positioner> and
/// <garden_table> take the place of those of PizzaLayouts.
class PizzaActivity : public MiniGame {
public:
    PizzaActivity(const XmlElement& xml, GameBase& game);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;
    bool isStageWide() const;
    SoundId AddSound(const std::string& name);

    GameBase& game_;
    GameAssets& ovenFiles_ = assets().AddGroup();   // these come while the pizza is on its way there
    GameAssets& gardenFiles_ = assets().AddGroup();
    GameAtlas& atlas_;
    GameAtlas& masksAtlas_;
    double pieceResolution_;
    SkeldaGroupLoader* figures_;   // null: there is no cook
    ParticleLoader& fire_ = ovenFiles_.AddParticles("activity_pizza/fire_particle");

    PizzaLayout backgroundElements_;
    PizzaLayout doughSelection_;
    PizzaLayout pizzaTools_;
    PizzaLayout plates_;
    PizzaLayout oven_;
    PizzaLayout gardenTable_;

    SoundId HIT_SOUND = AddSound("whoosh-and-hit-01");
    SoundId KATCHUP_SOUND = AddSound("katchup");
    SoundId SHEDS_SOUND = AddSound("sheds");
    SoundId BBQ_SOUND = AddSound("bbq");
    SoundId PIZZA_READY_SOUND = AddSound("desk-call-bell-03");
    SoundId YUMMY_SOUND = AddSound("yummy");
    SoundId EAT_PIZZA_SOUND = AddSound("eat_pizza");
};

}   // namespace Brastel
