/*
 * Shows one particle cloud at a target and fetches its files when they are needed. Animate places
 * and starts the cloud at once; then Run dresses it and hands it to the target's animator, either
 * directly or when the loader calls back. isDressed_ belongs to the present cloud and is reset
 * whenever a new one is made.
 */
#include "Brastel/Animation/ParticleAnimator.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Device/Application.h"

namespace Brastel {

ParticleAnimator::ParticleAnimator(const XmlElement& xml) : xml_(xml), particleLoader_(xml.Text("path")) {}

std::unique_ptr<ParticleAnimator> ParticleAnimator::GenerateParticle(const std::string& path) {
    return std::make_unique<ParticleAnimator>(XmlElement::Parse("<particle/>").Set("path", path));
}

std::unique_ptr<ParticleAnimator> ParticleAnimator::Clone() const {
    auto clone = std::make_unique<ParticleAnimator>(xml_);
    // The clone's loader shares the files by path, so if they are there the new cloud is dressed
    // at once.
    clone->InitializeParticleSystem();
    return clone;
}

void ParticleAnimator::LoadParticleSystem() {
    if (!particleLoader_.isLoaded())
        particleLoader_.Load();
}

// A former cloud is only let go of here, neither stopped nor taken off its parent.
Ref<Platform::ParticleSystem> ParticleAnimator::InitializeParticleSystem() {
    // Without its files it stays a cloud of nothing, and the game goes on.
    particleSystem_ = Create<Platform::ParticleSystem>(ParticleDescription(), nullptr);
    isDressed_ = false;
    Dress();
    return particleSystem_;
}

/// Gives the cloud its description and its picture, once they are there.
void ParticleAnimator::Dress() {
    // Runs once for each cloud, so changes made to its description afterwards are kept.
    if (isDressed_ || !particleLoader_.isLoaded())
        return;
    particleSystem_->description() = ParticleDescription::Read(particleLoader_.xml());
    particleSystem_->SetBlendMode(particleSystem_->description().blend);
    particleSystem_->SetTexture(particleLoader_.texture());
    isDressed_ = true;
}

void ParticleAnimator::Animate(DisplayObject& target, double duration, bool animateOnStage, bool alignCenter,
                               bool alignX, bool alignY) {
    if (!particleSystem_)
        InitializeParticleSystem();
    Container* const place = animateOnStage ? &GameInfo::gloablGameInfo().stage() : target.parent();
    if (!place)
        return;   // the target has left the screen

    // Bounds in the coordinates of the new parent give the middle wherever the target's pivot is:
    // x = 100 and a width of 60 give 130.
    const Rectangle bounds = target.Bounds(place);
    Point position = target.position();
    if (alignCenter || alignX)
        position.x = bounds.x + target.width() / 2;
    if (alignCenter || alignY)
        position.y = bounds.y + target.height() / 2;
    particleSystem_->SetPosition(position);
    particleSystem_->SetScale(GameInfo::gloablGameInfo().scale());
    place->AddChild(particleSystem_);
    particleSystem_->Start(duration);

    // Drops the wait of an earlier Animate, which would hand the cloud to the former target's
    // animator.
    callbacks_.Release();
    if (particleLoader_.isLoaded())
        return Run(AnimatorOf(target));
    // The animator is held weakly, as its game may be over before the files arrive.
    particleLoader_.Load(callbacks_.Bind([this, animator = Weak<Animator>(AnimatorOf(target))] {
        if (animator && particleLoader_.isLoaded())
            Run(*animator);
        else   // a file that cannot be read has been reported
            particleSystem_->RemoveFromParent();
    }));
}

void ParticleAnimator::Run(Animator& animator) {
    Dress();
    if (particleSystem_->parent())   // its scene may have gone while it waited
        animator.Add(particleSystem_);
}

void ParticleAnimator::Unload(bool unloadAssets) {
    // Must come first, because a load that finishes later would reach for a cloud that is null by
    // then.
    callbacks_.Release();
    if (const auto system = std::exchange(particleSystem_, nullptr)) {
        system->Stop(true);
        system->Dispose();
    }
    if (unloadAssets)
        particleLoader_.Unload();
}

}   // namespace Brastel
