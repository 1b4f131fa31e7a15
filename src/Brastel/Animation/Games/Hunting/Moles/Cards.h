#pragma once

#include "Brastel/Animation/Games/Hunting/Moles/MoleProgress.h"
#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Platform/Display/Container.h"

/// What the child chooses from: levels and hammers.
namespace Brastel::Moles {

/// An open level shows its number, which counts from 0 here, and its stars; any other shows a lock.
Ref<Container> NewLevelSprite(GameAtlas& atlas, int level, bool isUnlocked, int stars);

/// Only the hammer in use is bright; a locked one shows what it costs.
Ref<Container> NewHammerItem(GameAtlas& atlas, const Hammer& hammer, bool isSelected, bool isOpened);

}   // namespace Brastel::Moles
