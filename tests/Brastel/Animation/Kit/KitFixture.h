#pragma once

#include "../../Controls/CoinsFixture.h"

namespace Brastel {

/// What a game has at hand: an atlas, and an animator of its own that can be paused.
class KitFixture : public CoinsFixture {
protected:
    KitFixture() {
        WriteAtlas("assets/global/kit", {"bub_anm_0", "bub_anm_1", "bub_anm_2", "plus_1", "plus_2", "coin",
                                         "full_heart", "empty_heart", "progress_bar_bg", "progress_bar", "clock"});
        atlas.Load(nullptr);
        RunUntilIdle();
        CentralAnimator().Add(own);
    }
    Ref<Quad> AddBox(Point place, double scale = 1) {
        const auto box = Create<Quad>(100, 60);
        box->SetScale(scale);
        box->SetPosition(place);
        stage().AddChild(box);
        return box;
    }

    AtlasLoader atlas{"kit"};
    Ref<Animator> own = Create<Animator>();
};

}   // namespace Brastel
