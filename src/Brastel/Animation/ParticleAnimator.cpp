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
    clone->InitializeParticleSystem();
    return clone;
}

void ParticleAnimator::LoadParticleSystem() {
    if (!particleLoader_.isLoaded())
        particleLoader_.Load();
}

Ref<Platform::ParticleSystem> ParticleAnimator::InitializeParticleSystem() {
    if (particleLoader_.isLoaded())
        particleSystem_ = Create<Platform::ParticleSystem>(ParticleDescription::Read(particleLoader_.xml()),
                                                           particleLoader_.texture());
    else   // a cloud of nothing, and the game goes on
        particleSystem_ = Create<Platform::ParticleSystem>(ParticleDescription(), nullptr);
    return particleSystem_;
}

void ParticleAnimator::Animate(DisplayObject& target, double duration, bool animateOnStage, bool alignCenter,
                               bool alignX, bool alignY) {
    if (!particleLoader_.isLoaded()) {
        particleLoader_.Load(callbacks_.Bind([=, this, target = Weak<DisplayObject>(target)] {
            if (!target || !particleLoader_.isLoaded())
                return;   // a file that cannot be read has been reported
            if (particleSystem_)
                particleSystem_->SetScale(GameInfo::gloablGameInfo().scale());
            Animate(*target, duration, animateOnStage, alignCenter, alignX, alignY);
        }));
        return;
    }
    Container* const place = animateOnStage ? &GameInfo::gloablGameInfo().stage() : target.parent();
    if (!place)
        return;   // the target has left the screen
    if (!particleSystem_)
        InitializeParticleSystem();

    const Rectangle bounds = target.Bounds(place);
    Point position = target.position();
    if (alignCenter || alignX)
        position.x = bounds.x + target.width() / 2;
    if (alignCenter || alignY)
        position.y = bounds.y + target.height() / 2;
    particleSystem_->SetPosition(position);
    place->AddChild(particleSystem_);
    Application::instance().animator().Add(particleSystem_);
    particleSystem_->Start(duration);
}

void ParticleAnimator::Unload(bool unloadAssets) {
    callbacks_.Release();
    if (const auto system = std::exchange(particleSystem_, nullptr)) {
        system->Stop(true);
        system->Dispose();
    }
    if (unloadAssets)
        particleLoader_.Unload();
}

}   // namespace Brastel
