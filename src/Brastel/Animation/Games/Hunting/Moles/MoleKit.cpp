/*
 * Gathers what the mole hunt needs from its element: sprite sheets, sounds, particles, dialog
 * layouts and the list of levels. It is read once, when the game is constructed, and the visits
 * then share it by reference. What is needed only during play goes into a group of its own, which
 * GamePlay loads separately.
 */
#include "Brastel/Animation/Games/Hunting/Moles/MoleKit.h"

#include "Brastel/Animation/MiniGame/GameElement.h"

namespace Brastel::Moles {

AnimalsHunterSoundManager::AnimalsHunterSoundManager(GameAssets& assets, const std::string& folder) {
    // The sounds lie in one subfolder: "slip" becomes folder + "/audio/slip.mp3".
    const auto add = [&](const char* name) { return assets.AddSound(folder + "/audio/" + name + ".mp3"); };
    moleSlip = add("slip");
    hammer = add("swoosh");
    moleKicked = add("whack");
    friendKicked = add("friend_kicked");
    bomb = add("bomb");
    success = add("magical_game_win_03_01");
    failed = add("fail");
    lostHeart = add("beep_heart");
    thunder = add("thunder");
    coin = add("coin");
    applause = add("applause");
    toturialSuccess = add("toturial_success");
    timeCollected = add("time_collected");
}

// Whatever is neither a mole nor a bomb sounds like a friend, so a new kind would do so too until
// it gets its own case.
SoundId AnimalsHunterSoundManager::Kicked(Kind kind) const {
    if (IsMole(kind))
        return moleKicked;
    return kind == Kind::BOMB ? bomb : friendKicked;
}

// The members build on one another: playFiles has to be declared before the thunder, coins and
// feedback sheets that are added to it.
MoleKit::MoleKit(GameAssets& assets, const XmlElement& xml)
    : main(assets.AddSpritesheet(xml, "main")),
      playFiles(assets.AddGroup()),
      thunder(playFiles.AddSpritesheet(xml, "thunder")),
      coins(playFiles.AddSpritesheet(xml, "coins_counter")),
      feedback(playFiles.AddSpritesheet(xml, "feedback")),
      backgrounds(assets.Own<Backgrounds>(assets, xml.RequiredChild("backgrounds"))),
      successParticles(assets.AddParticles("activities/hunt_animals/success_particle")),
      coinParticles(assets.AddParticles("activities/hunt_animals/coin_particle")),
      sounds(assets, RequiredText(xml, "folder")),
      holePrefix(RequiredText(xml.RequiredChild("prefixes"), "hole")),
      holesMatrix(xml.RequiredChild("holes_matrix")),
      hammerShop(xml.RequiredChild("hammer_shop")),
      failed(xml.RequiredChild("failed")),
      success(xml.RequiredChild("success")),
      topView(xml.RequiredChild("top_view_positioner")),
      openingScene(xml.RequiredChild("opening_scene_positioner")),
      instructions(xml.RequiredChild("instruction_pos")),
      levels(ReadLevels(xml.RequiredChild("levels"))),
      levelColumns(RequiredCount(xml.Child("levels"), "cols")) {
    RequireHoles(holesMatrix, HOLES_NUM);
    // These two are not kept in the kit; asking for them here makes their absence show at
    // construction and not in the middle of a game.
    for (const char* child : {"animals", "lifes_info"})
        xml.RequiredChild(child);
}

}   // namespace Brastel::Moles
