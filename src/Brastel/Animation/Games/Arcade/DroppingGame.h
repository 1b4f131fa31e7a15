#pragma once

#include "Brastel/Animation/Games/Arcade/GameFireworks.h"
#include "Brastel/Animation/Games/Shared/DroppedItems.h"

namespace Brastel {

/// A game in which things come down on a hero. It is won when the last has gone, and lost when one touches him.
///
/// Its pace suits itself to the child, from visit to visit, for as long as the app runs. Its element has
/// <bomb_sound>, <stone_sound>, the group <fail_sounds> and perhaps a <firework_animation>.
class DroppingGame : public MiniGame {
public:
    double dropDelayRatio() const { return dropDelayRatio_.value(); }

protected:
    DroppingGame(const XmlElement& xml, GameFireworks::Prefer prefer);

    class Run : public Visit, protected DroppedItems::Game {
    public:
        explicit Run(DroppingGame& game) : Visit(game), game_(game) {}

    protected:
        void StartDropping(int count, double baseSecondsBetween);
        virtual Ref<Clip> NewBoom(const DisplayObject& item) = 0;   // in any size
        void BoomDroppedItem(DisplayObject& item);                  // the child has got it
        void BoomEverything();                                      // the hero was hit
        void Win(SoundId successSound = NONE);
        void Lose();

        DroppedItems dropped_{*this, *this};

    private:
        void Boom(DisplayObject& item);
        void Stop() override { game_.fireworks_.Stop(); }

        DroppingGame& game_;
    };

    SoundId stoneSound_;
    GameFireworks fireworks_;

private:
    SoundId bombSound_;
    SoundIds failSounds_;
    DropDelayRatio dropDelayRatio_;
};

}   // namespace Brastel
