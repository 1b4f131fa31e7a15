#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"

namespace Brastel {

/// The sauce on a pizza. Its drops lie hidden on the dough, and show where the nozzle of the dragged tool passes.
class PizzaSauce {
public:
    /// `plate` is the big plate's box in `pizza`, to which the drops are added.
    PizzaSauce(Visit& visit, Container& pizza, const Rectangle& plate, int dough, const Ref<Texture>& drop,
               SoundId katchupSound);

    void Spread(const Ref<DisplayObject>& tool, Callback onAllShown);
    const std::vector<Ref<Image>>& drops() const { return tomatoSauceDrops_; }   // named by their tags, see PizzaRules

private:
    void OnTamatoToolMove(DisplayObject& tool);

    Visit& visit_;
    SoundId katchupSound_;
    std::vector<Ref<Image>> tomatoSauceDrops_;
    std::size_t invisbleTomatoDropsCound_ = 0;
    Ref<SoundChannel> katchupSoundChannel_;
    Callback onAllShown_;
    DragDropTracker tomatoSauceToolDragDropTracker_{nullptr, nullptr,
                                                    [this](DisplayObject& tool) { OnTamatoToolMove(tool); }};
};

}   // namespace Brastel
