/*
 * Builds the things that come out of the holes: creatures that rise, get hit and go back to a
 * pool, and coins that hover until they are collected or sink. A creature is taken from the pool,
 * attached to a hole and later put back, so attaching has to wipe the traces of its last turn.
 */
#include "Brastel/Animation/Games/Hunting/Moles/BoardPieces.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Core/Random.h"

namespace Brastel::Moles {

// ---- creatures ----

AnimalCharacter::AnimalCharacter(GameAtlas& atlas, Kind kind, const std::string& prefix)
    : kind_(kind), prefix_(prefix), clip_(Create<Clip>(atlas.Frames(prefix))) {
    clip_->SetScale(GameInfo::gloablGameInfo().scale());
    clip_->SetLooping(false);
    AddChild(clip_);
}

void AnimalCharacter::AttachToHole(Hole& hole) {
    constexpr double GROUND_LINE = 0.8;
    // A creature from the pool may still carry its last hit: the flag, a clip that has moved on
    // and a filter. Left as they are, it would come up already struck.
    isStruck = false;
    clip_->Stop();
    clip_->SetFilter(nullptr);
    hole.Hide(Ref<Container>(*this), *clip_, GROUND_LINE);
}

bool AnimalCharacter::IsHighEnough(const Hole& hole) const {
    // y grows downwards, so a smaller value is higher. With a clip 100 high, a mole's top must be
    // more than 28 above the closed line, that of a friend or a bomb more than 10.
    return top().y + (IsMole(kind_) ? 0.28 : 0.1) * clip_->height() < hole.GetClosedY();
}

void AnimalCharacter::Kick() {
    if (kind_ == Kind::BOMB)
        clip_->SetY(0);   // all of its splash is seen
    clip_->Play();
}

Ref<AnimalCharacter> AnimalsPool::GetAnimal(Kind kind) {
    // Indexed by the number of the kind, so the order here must match that of the enum.
    constexpr const char* PREFIXES[] = {"mole_1_", "mole_2_", "mole_4_", "explosion_", "friend_"};
    std::string prefix = PREFIXES[int(kind)];
    if (kind == Kind::FRIEND)
        prefix += std::to_string(RandomInteger(1, 3));
    // A friend's look is drawn before the pool is searched, so a new one is created when that look
    // is not idle, even if others are.
    std::vector<Ref<AnimalCharacter>>& idle = idle_[prefix];
    if (idle.empty())
        return Create<AnimalCharacter>(atlas_, kind, prefix);
    const Ref<AnimalCharacter> animal = idle.back();
    idle.pop_back();
    return animal;
}

void AnimalsPool::PutAnimal(Ref<AnimalCharacter> animal) {
    animal->RemoveFromParent();
    idle_[animal->prefix()].push_back(animal);
}

// ---- what can be collected ----

Tween& FloatUp(Animator& animator, Image& picture, const Hole& hole, double seconds) {
    picture.SetPosition({hole.bounds().center().x - picture.width() / 2, hole.bounds().y});
    return animator.Animate(picture, seconds, EaseOutBack).Y(picture.y() - picture.height() / 2);
}

CollectibleCoin::CollectibleCoin(GameAtlas& atlas, Animator& animator, int value) : animator_(animator) {
    for (int count = 0; count < value; ++count) {
        const Ref<Image> image = images_.emplace_back(atlas.NewImage("coin"));
        image->SetScale(0.6 * image->scale());
        AddChild(image);
    }
}

void CollectibleCoin::AttachToHole(const Hole& hole, Callback onTimeOut) {
    constexpr double APART = 0.6;   // of a coin's width
    // Centres the row on the hole: one coin gets an offset of 0, two get -0.3 and 0.3 of their
    // width.
    double aside = -APART * (GetValue() - 1) / 2;
    for (const Ref<Image>& image : images_) {
        Tween& floating = FloatUp(animator_, *image, hole, COIN_HANG_TIME);
        image->SetX(image->x() + aside * image->width());
        aside += APART;
        // Up and back down are the two runs. The last coin alone reports the end, so that two
        // coins time out once.
        if (onTimeOut)
            floating.Repeat(2).Reverse().OnComplete(image == images_.back() ? onTimeOut : nullptr);
    }
}

void CollectibleCoin::Collect(Point counter) {
    double seconds = 0.3;
    for (const Ref<Image>& image : images_) {
        // The hovering tween would otherwise go on setting y against the flight.
        animator_.RemoveTweensOf(*image);
        animator_.Animate(*image, seconds)
            .MoveTo(counter.x + image->width(), counter.y)
            .ScaleTo(0)
            .OnComplete([coin = Weak<DisplayObject>(*this)] {
                if (coin)
                    Ref(*coin)->RemoveFromParent();
            });
        seconds += 0.1;
    }
}

}   // namespace Brastel::Moles
