#pragma once

#include "Brastel/Animation/Games/Hunting/Burrows.h"
#include "Brastel/Animation/Games/Hunting/Moles/MoleRules.h"
#include "Platform/Display/Clip.h"

#include <map>

namespace Brastel::Moles {

/// A mole, a friend or a bomb. It rises and sinks in the first frame of its clip; the others are its answer to a hit.
class AnimalCharacter : public Container {
public:
    AnimalCharacter(GameAtlas& atlas, Kind kind, const std::string& prefix);

    void AttachToHole(Hole& hole);               // out of sight; whoever moves the clip to y = 0 brings it up
    bool IsHighEnough(const Hole& hole) const;   // to be hit
    void Kick();

    Kind kind() const { return kind_; }
    const std::string& prefix() const { return prefix_; }
    Clip& clip() const { return *clip_; }
    Point top() const { return {x() + clip_->width() / 2, y() + clip_->y()}; }

    bool isStruck = false;   // from the tap or the thunder on: nothing hits it a second time

private:
    Kind kind_;
    std::string prefix_;
    Ref<Clip> clip_;
};

/// Creatures that have left their holes wait here for their next turn.
class AnimalsPool {
public:
    explicit AnimalsPool(GameAtlas& atlas) : atlas_(atlas) {}
    Ref<AnimalCharacter> GetAnimal(Kind kind);   // a friend in any of its three looks
    void PutAnimal(Ref<AnimalCharacter> animal);

private:
    GameAtlas& atlas_;
    std::map<std::string, std::vector<Ref<AnimalCharacter>>> idle_;   // by prefix
};

/// Sets a picture on the middle of a hole's upper edge, from where it floats up by half its height.
Tween& FloatUp(Animator& animator, Image& picture, const Hole& hole, double seconds);

/// What a mole leaves behind: one coin, or two side by side.
class CollectibleCoin : public Container {
public:
    static constexpr double COIN_HANG_TIME = 1.5;

    CollectibleCoin(GameAtlas& atlas, Animator& animator, int value);

    /// It rises and sinks again; without `onTimeOut` it stays up.
    void AttachToHole(const Hole& hole, Callback onTimeOut);
    void Collect(Point counter);   // it flies there, and is gone
    int GetValue() const { return int(images_.size()); }

private:
    Animator& animator_;
    std::vector<Ref<Image>> images_;
};

}   // namespace Brastel::Moles
