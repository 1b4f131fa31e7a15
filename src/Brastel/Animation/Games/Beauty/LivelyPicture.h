#pragma once

#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/Animation/MiniGame/Visit.h"

#include <string>

namespace Brastel {

/// Somebody who stands still to be dressed, but blinks and is pleased. The atlas may hold "NAME_blink" and
/// "NAME_cheer": faces to lay over the picture NAME, in a field of the same size.
class LivelyPicture : public Container {
public:
    LivelyPicture(Visit& visit, GameAtlas& atlas, const std::string& name);

    void Cheer();
    void LookAhead();   // with open eyes, for a photo

private:
    void MakeFace(const Ref<Texture>& face, double seconds);

    Visit& visit_;
    Ref<Texture> blink_;
    Ref<Texture> cheer_;
    Ref<Image> face_;
    CallId relax_ = NO_CALL;
    CallbackScope callbacks_;
};

}   // namespace Brastel
