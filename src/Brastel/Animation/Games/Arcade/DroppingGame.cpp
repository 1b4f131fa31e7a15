/*
 * Carries the shared course of a dropping game: it hands items to dropped_, bursts them and ends
 * the visit. A single burst is reported back to dropped_, while a hit on the hero takes all items
 * from it at once. Win and Lose both adapt the delay ratio, which belongs to the game and so
 * carries over to the next visit.
 */
#include "Brastel/Animation/Games/Arcade/DroppingGame.h"

#include "Brastel/Animation/Games/Shared/Explosion.h"

namespace Brastel {
namespace {

constexpr double DROPPING_MUSIC_VOLUME = 0.25;
constexpr double ITEM_BOOM_SIZE = 150;    // design units
constexpr double SECONDS_AFTER_WIN = 1;   // and the fireworks
constexpr double SECONDS_AFTER_LOSS = 3;

}   // namespace

DroppingGame::DroppingGame(const XmlElement& xml, GameFireworks::Prefer prefer)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      stoneSound_(assets().AddSound(xml.RequiredChild("stone_sound"))),
      fireworks_(assets(), xml, prefer),
      bombSound_(assets().AddSound(xml.RequiredChild("bomb_sound"))),
      failSounds_(assets().AddSounds(xml.RequiredChild("fail_sounds"))) {
    SetNewBackgroundVolume(DROPPING_MUSIC_VOLUME);
}

void DroppingGame::Run::StartDropping(int count, double baseSecondsBetween) {
    // A larger ratio makes an easier game: at 2, a base of 0.45 seconds becomes 0.9 between items.
    dropped_.Start(count, game_.dropDelayRatio() * baseSecondsBetween);
}

void DroppingGame::Run::BoomDroppedItem(DisplayObject& item) {
    // Holds the item until dropped_ has been told, even if the explosion lets go of it.
    const Ref<DisplayObject> kept(item);
    Boom(item);
    dropped_.DroppedItemCompleted(item);
}

void DroppingGame::Run::BoomEverything() {
    for (const Ref<Image>& item : dropped_.Abandon())
        Boom(*item);
    sounds().Play(game_.bombSound_);
}

void DroppingGame::Run::Boom(DisplayObject& item) {
    const Ref<Clip> boom = NewBoom(item);
    SetDesignSize(*this, *boom, ITEM_BOOM_SIZE, ITEM_BOOM_SIZE);
    Explode(*this, item, boom);
    sounds().Play(game_.bombSound_);
}

void DroppingGame::Run::Win(SoundId successSound) {
    // The ratio changes at once, so the result counts even if the child leaves before End.
    game_.dropDelayRatio_.Adapt(true);
    game_.fireworks_.Start(*this, successSound);
    After(SECONDS_AFTER_WIN + (game_.fireworks_ ? FireworkAnimation::TOTAL_FIREWORKS_DELAY : 0), [this] { End(); });
}

void DroppingGame::Run::Lose() {
    game_.dropDelayRatio_.Adapt(false);
    sounds().PlayOneOf(game_.failSounds_);
    After(SECONDS_AFTER_LOSS, [this] { End(); });
}

}   // namespace Brastel
