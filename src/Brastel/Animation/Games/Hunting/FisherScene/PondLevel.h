#pragma once

#include "Brastel/Animation/Games/Hunting/FisherScene/PondFish.h"
#include "Brastel/Animation/Games/Hunting/FisherScene/PondRules.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

/// One level of the fishing scene: the fish, the cloud that asks for some of them, and the hook that fetches whichever
/// is tapped. Its pictures are those that the scene's element names; it throws when one is missing.
class PondLevel {
public:
    struct Events {
        std::function<void(int wanted)> onNaming;   // the cloud shows what it wants, or such a fish is caught
        Callback onAllCaught;                       // the last has reached the fisher
    };
    PondLevel(const Scene& scene, Animator& time, const Rectangle& fisher, const PondProgress& progress, Events events);

private:
    std::vector<Ref<Texture>> Pictures(const char* child, const char* prefix, std::size_t least) const;
    Ref<Texture> Picture(const char* child, const std::string& name) const;
    Point OnFisher(const char* child) const;   // where its xFisher and yFisher say

    void AddHook();
    void AddFishes(const PondProgress& progress);
    double RandomizeFishY(const PondFish& fish) const;
    std::pair<int, int> Crowding(const PondFish& fish, double y) const;
    void AddClouds();

    void FishClicked(PondFish& fish);
    Tween& MoveHook(Point place);
    void ReelIn(PondFish& fish);
    void FishingSuccess(PondFish& fish);
    void FishingFailed(PondFish& fish);

    const Scene& scene_;
    Animator& time_;
    Rectangle fisher_;
    Events events_;
    Ref<Container> pond_ = Create<Container>();

    Ref<Image> hook_;
    Ref<DisplayObject> line_;
    Point anchor_;
    Point hookRest_;
    bool isHookOut_ = false;

    int requiredFish_ = 0;
    int needToFish_ = 0;
    std::size_t kinds_ = 0;
    std::vector<Ref<PondFish>> fishes_;
    std::vector<std::unique_ptr<ButtonClickTracker>> fishesTrackers_;
};

}   // namespace Brastel
