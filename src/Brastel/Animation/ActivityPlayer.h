#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/Ref.h"

namespace Platform {
class Container;
}

namespace Brastel {

class AnimationInterface;

/// Takes one game at a time through its steps, for whoever hosts it: a scene of its own, the canvas, a bonus.
///
///     player_.Load(activities_.SelectActivity(), [this] { player_.Start([this] { GoOn(); }); });
///     …
///     player_.Stop();
///
/// A host need not know of failures. A game that is not there, lacks its pictures or throws is put away, and the
/// callbacks come all the same: it is over as soon as it begins. After Stop nobody is called any more.
class ActivityPlayer {
public:
    AnimationInterface* activity() const { return activity_; }   // from Load to Stop; null when it has failed

    void Load(AnimationInterface* activity, Callback onLoaded);   // stops the one before
    Ref<Container> FirstScreen();                                 // to slide in; null when there is none
    void Start(Callback onComplete);
    Ref<Container> LastScreen();   // to slide out; an empty one when there is none
    void Stop();                   // and unloads
    void Suspend();
    void Resume();

private:
    void Loaded();
    void PutAway();

    AnimationInterface* activity_ = nullptr;
    Callback onLoaded_;
    Callback onComplete_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
