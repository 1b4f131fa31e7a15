#pragma once

#include "Brastel/Animation/Games/Hunting/Burrows.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// The classic mole game: for a minute one animal after the other looks out of a hole, and each that is tapped brings
/// points. A tapped bomb ends it early. Every full minute makes the next one harder, for as long as the app runs.
class AnimalsHunter : public MiniGame {
public:
    struct Difficulty {
        static constexpr double ANIMAL_MOVE_MIN_DELAY = 0.8;   // the rise of a sprinter
        double animalMoveMaxDelay = 2.5;
        int holes = 8;

        void Raise(int mostHoles);
        bool hasSprinters() const { return animalMoveMaxDelay > ANIMAL_MOVE_MIN_DELAY; }
    };

    /// Where an animal can be struck, that would stand in `raised` but has sunk by `depth`. Empty from 70 % on.
    static Rectangle HitRectangle(const Rectangle& raised, double depth);

    explicit AnimalsHunter(const XmlElement& xml);
    bool isPlayable() const override { return MiniGame::isPlayable() && backgrounds_.isComplete(); }

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;
    SoundId AddSound(const XmlElement& xml, const std::string& name);

    GameAtlas& atlas_;
    Moles::Backgrounds& backgrounds_;
    std::string regularImage_;
    std::string hitImage_;
    std::string holePrefix_;
    int holePictures_;
    std::string hammerImage_;
    XmlElement holesMatrix_;
    int positions_;
    SoundId bombSound_;
    SoundId failSound_;
    SoundId shootSound_;
    SoundId newRecordSound_;
    Difficulty difficulty_;
};

}   // namespace Brastel
