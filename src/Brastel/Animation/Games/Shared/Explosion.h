#pragma once

#include "Brastel/Animation/MiniGame/Visit.h"

namespace Brastel {

/// Gives a picture a size in design units.
void SetDesignSize(const Visit& visit, DisplayObject& picture, double width, double height);

/// Moves an object so that its middle lies on that of a sibling.
void CentreOn(DisplayObject& object, const DisplayObject& other);

/// A thing bursts, hatches or is cut: it stops and leaves, and a clip that has its size already plays once where it
/// was. The clip comes on top of the screen, takes no touches, and has gone too when `onEnd` comes.
///
///     const Ref<Clip> boom = NewClip(atlas.Frames("boom_"));
///     SetDesignSize(*this, *boom, 150, 150);
///     Explode(*this, alien, boom, [this] { OneIsDone(); });
void Explode(Visit& visit, DisplayObject& thing, const Ref<Clip>& clip, Callback onEnd = nullptr);

}   // namespace Brastel
