#pragma once

#include "Brastel/Animation/Games/Beauty/NailEditor/ItemStrip.h"
#include "Brastel/Animation/Games/Beauty/NailEditor/NailRules.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"
#include "Platform/Display/ParticleSystem.h"

namespace Brastel {

/// The first half of the editor's work: a broken nail is filed smooth, and then gets a shape.
class NailFiling {
public:
    struct Listeners {
        Callback onFiled;
        Callback onShapesOffered;   // a moment later
    };
    NailFiling(NailBench& bench, Listeners listeners);

    void ShowBrokenNail();
    void OfferShapes();   // for a nail that was filed before
    void PutAway();       // the file, the dust and the shapes

private:
    void ShowHint();
    void onSharperMove();
    void RaiseDust();
    void ShowStage(Ref<Image> fading);
    void FinishNail();
    Ref<ItemStrip> CreateBrokenNailsScroller();
    void ChooseShape(const std::string& name);

    NailBench& bench_;
    Listeners listeners_;
    FilingProgress progress_;
    Ref<Image> fading_;                // the stage that the nail is leaving
    std::optional<double> tipDepth_;   // where the nail begins in its picture; asked of the graphics card once
    bool isFileUsed_ = false;
    Ref<Image> file_;
    Ref<ParticleSystem> dust_;
    Ref<ItemStrip> shapes_;
    DragDropTracker drag_{[this] { bench_.hint.Stop(); }, [this] { ShowHint(); }, [this] { onSharperMove(); }};
};

}   // namespace Brastel
