/*
 * Chooses one fireworks animation at construction, the activity's own or the app's, and passes
 * starts and stops on to it, or does nothing when there is neither.
 */
#include "Brastel/Animation/Games/Arcade/GameFireworks.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel {

GameFireworks::GameFireworks(GameAssets& assets, const XmlElement& activity, Prefer prefer)
    : fireworks_(GameInfo::gloablGameInfo().globals().Get<FireworkAnimation*>(GlobalVariables::FIREWORK_ANIMATION)) {
    const XmlElement own = activity.Child("firework_animation");
    // The preference matters only when both exist: SHARED still takes the game's own if the app
    // has none.
    if (own && (prefer == Prefer::OWN || !fireworks_))
        fireworks_ = &assets.Own<FireworkAnimation>(own);
    else if (fireworks_)
        assets.Add(*fireworks_);
}

void GameFireworks::Start(Visit& visit, SoundId successSound) {
    constexpr double LEAD_SECONDS = 0.5;
    if (fireworks_)
        fireworks_->StartFireworks(visit.screen(), successSound, LEAD_SECONDS);
}

void GameFireworks::StopSoftly() {
    if (fireworks_)
        fireworks_->StopAnimationSoftly();
}

void GameFireworks::Stop() {
    if (fireworks_)
        fireworks_->StopAnimation();
}

}   // namespace Brastel
