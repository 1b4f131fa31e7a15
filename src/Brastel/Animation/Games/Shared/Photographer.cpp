/*
 * Runs a chain in which each step starts the next: the man rises, the flash covers the stage, then
 * it goes and he sinks. The three steps last 0.5 seconds each, and onGone follows the last.
 */
#include "Brastel/Animation/Games/Shared/Photographer.h"

#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr double PHOTOGRAPHER_SECONDS = 0.5;   // up, the flash, and down: so long each

}   // namespace

void Photographer::Come(Visit& visit, Container& scene) const {
    Image& man = *scene.AddImage(picture, {});
    man.SetScale(visit.scale());
    man.SetPosition({(visit.stageWidth() - man.width()) / 2, visit.stageHeight()});
    Animator& clock = AnimatorOf(man);

    const auto sink = [&visit, &clock, &man, onGone = onGone] {
        clock.Animate(man, PHOTOGRAPHER_SECONDS).Y(visit.stageHeight()).OnComplete([&man, onGone] {
            man.RemoveFromParent();
            if (onGone)
                onGone();
        });
    };
    // Copies the whole struct, because this runs after Come has returned and the Photographer may
    // be gone by then.
    const auto shoot = [&visit, &scene, &clock, sink, *this] {
        const Ref<Image> light = Utils::CreateImage(flash, 0, 0, visit.stageWidth(), visit.stageHeight());
        scene.AddChild(light);
        visit.sounds().Play(sound);
        const auto fade = [light, sink] {
            light->RemoveFromParent();
            sink();
        };
        clock.DelayCall(fade, PHOTOGRAPHER_SECONDS);
        if (onFlash)
            onFlash();
    };
    // With a stage 1024 high and a man of 300, he rises from 1024 to 724.
    clock.Animate(man, PHOTOGRAPHER_SECONDS).Y(visit.stageHeight() - man.height()).OnComplete(shoot);
}

}   // namespace Brastel
