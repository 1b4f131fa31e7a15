/*
 * Reads the game's XML element once, registers the pictures, figures and sounds that it needs, and
 * makes sure that each kind in the level table has an entry for its worth.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/FishingGear.h"

#include "Brastel/Animation/MiniGame/GameElement.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"

namespace Brastel::NewFisher {

// The folder must stay the first member: the paths of the atlas and the backgrounds are built from
// it while the later members are initialised.
FishingGear::FishingGear(const XmlElement& xml, GameAssets& assets)
    : folder(RequiredText(xml, "folder")),
      rows(RequiredCount(xml, "levels_rows")),
      columns(RequiredCount(xml, "levels_cols")),
      haveCoinsCounter(xml.Flag("have_coins_counter", true)),
      failSoundsGroup(RequiredText(xml, "fail_sounds_group_id")),
      pointsSuccess(xml.RequiredChild("success_type1")),
      goalsSuccess(xml.RequiredChild("success_type2")),
      tryAgain(xml.RequiredChild("tryagain")),
      fishesPoints(FisherSettings::FishesPoints(xml.RequiredChild("skelda_animations"))),
      atlas(assets.AddAtlas(folder + "/fisher_activity")),
      background(assets.AddPicture(folder + "/backgrounds/bg.png")),
      gridBackground(assets.AddPicture(folder + "/backgrounds/lvl_bg.png")),
      figures(assets.AddFigures(xml.Child("skelda_animations"))) {
    constexpr double SEA_VOLUME = 0.3;
    const auto sound = [&](const std::string& name, double volume = 1) {
        return assets.AddSound(folder + "/sounds/" + name + ".mp3", volume);
    };
    timeOut = sound("time_out");
    electricity = sound("animal_pain_5");
    happy = sound("happy_1");
    sea = sound("aquarium", SEA_VOLUME);
    jump = sound("fishfly");
    throws = {sound("throw_1"), sound("throw_2")};
    excited = {sound("excited_1"), sound("excited_2")};
    for (const char* spare : {"throw_3", "throw_4", "throw_5", "cartoon_uh_oh_1"})   // of the set, but never played
        sound(spare);
    // The same group id is later given to PlayShared when the time is up.
    assets.AddSharedSounds(failSoundsGroup);

    for (const Kind kind : FisherSettings::KindsOfAllLevels())
        if (fishesPoints.try_emplace(kind).second)
            FirebaseWrapper::LogError("ActivityError", "No fish " + std::to_string(kind) + " in " + xml.Path());
}

}   // namespace Brastel::NewFisher
