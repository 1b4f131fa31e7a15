#pragma once

#include "Brastel/Animation/ParticleLoader.h"
#include "Platform/Display/ParticleSystem.h"

#include <memory>
#include <string>

namespace Brastel {

/// A cloud of small pictures that follows what happens on the screen.
///
///     sparkles_ = ParticleAnimator::GenerateParticle("particles/sparkle");
///     sparkles_->Animate(*star, 0.5);
///     sparkles_->ParticleSystem()->SetScale(2 * gameInfo.scale());   // twice as large as usual
///
/// There is one cloud: a second `Animate` moves it. For two at once, see Clone.
class ParticleAnimator {
public:
    explicit ParticleAnimator(const XmlElement& xml);   // with a `path`
    static std::unique_ptr<ParticleAnimator> GenerateParticle(const std::string& path);
    std::unique_ptr<ParticleAnimator> Clone() const;   // of a loaded one

    /// Starts at the target; while its files load the cloud is there already, and waits. It runs with the game that
    /// governs the target, if there is one. On the stage or beside the target; in its middle, or at its own
    /// place with one or both coordinates taken from the middle.
    void Animate(DisplayObject& target, double duration = Platform::ParticleSystem::ENDLESS,
                 bool animateOnStage = false, bool alignCenter = true, bool alignX = false, bool alignY = false);

    void Load(Callback onLoadComplete) { particleLoader_.Load(std::move(onLoadComplete)); }
    void LoadParticleSystem();
    Ref<Platform::ParticleSystem> InitializeParticleSystem();   // a new one, for whoever places it himself
    void Unload(bool unloadAssets = true);
    Platform::ParticleSystem* ParticleSystem() const {
        return particleSystem_.get();
    }   // null before the first Animate

private:
    void Dress();
    void Run(Animator& animator);

    XmlElement xml_;
    ParticleLoader particleLoader_;
    Ref<Platform::ParticleSystem> particleSystem_;
    bool isDressed_ = false;   // the cloud has its description and its picture
    CallbackScope callbacks_;
};

}   // namespace Brastel
