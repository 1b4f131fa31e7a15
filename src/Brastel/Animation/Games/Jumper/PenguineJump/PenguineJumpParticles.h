/*
 * Starts the game's particle clouds on display objects: an effect loads its animator once, when it
 * is built, and from then on Animate sets that same animator going on whatever target it is given.
 */
#pragma once

#include "Brastel/Animation/MiniGame/GameAssets.h"
#include "Brastel/Animation/ParticleAnimator.h"
#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel::Jumping {

/// The five effects. Each is one cloud: started again, it moves to its new target.
struct PenguineJumpParticles {
    class Effect {
    public:
        Effect(GameAssets& assets, const std::string& name)
            : animator_(assets.Own<ParticleAnimator>(
                  XmlElement::Parse("<particle/>").Set("path", "activities/penguine_jump/" + name))) {}

        void Animate(DisplayObject& target, double seconds) const {
            // A target that has been removed from its container, or was not yet added to one, gets
            // no effect.
            if (!target.parent())
                return;
            animator_.Animate(target, seconds);
            // The size follows the global game scale: at a scale of 2 the system is set to 2.4.
            animator_.ParticleSystem()->SetScale(1.2 * GameInfo::gloablGameInfo().scale());
        }

    private:
        ParticleAnimator& animator_;
    };

    explicit PenguineJumpParticles(GameAssets& assets)
        : jump(assets, "jump_particle"),
          heart(assets, "heart_particle"),
          fireworks1(assets, "fireworks_1"),
          fireworks2(assets, "fireworks_2"),
          success(assets, "success") {}

    Effect jump;
    Effect heart;
    Effect fireworks1;
    Effect fireworks2;
    Effect success;
};

}   // namespace Brastel::Jumping
