#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"

namespace Brastel {

/// The friend whose kitchen it is: he watches, is glad of what the child does, and takes no touches.
///
///     <skelda_animations>
///         <skelda_animation id="onlooker" path="games/cakes/bear" x="-40" y="120"/>
///     </skelda_animations>
///
/// His motions are "idle", "cheer" and "dance". A game whose element has no figures is played without him.
class Onlooker {
public:
    struct Files {
        Files(GameAssets& assets, const XmlElement& activity);
        SkeldaGroupLoader* figures = nullptr;
        Point offset;   // of his feet, in design units, from the place that the game gives
    };
    Onlooker(Visit& visit, const Files& files) : visit_(visit), files_(files) {}

    /// At that depth of the screen.
    void StandAt(Point place, double scale, int index);
    void Cheer();
    void Dance();   // from now on
    void SetVisible(bool isVisible);

private:
    Visit& visit_;
    const Files& files_;
    Ref<SkeldaSprite> figure_;
    bool isBusy_ = false;
};

}   // namespace Brastel
