#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/Clip.h"

#include <array>
#include <string>
#include <vector>

namespace Brastel {

/// A short celebration: three fireworks, one after the other, somewhere in the upper part of the screen.
///
///     fireworks.Load(callbacks_.Bind([&] { fireworks.StartFireworks(*layer_); }));
///     …
///     fireworks.StopAnimation();
///     fireworks.Unload();                 // as often as Load
///
/// The one made last is found in Globals under FIREWORK_ANIMATION.
class FireworkAnimation {
public:
    static constexpr double TOTAL_FIREWORKS_DELAY = 2.5;   // seconds to allow for one show

    explicit FireworkAnimation(const XmlElement& xml);
    ~FireworkAnimation();

    void Load(Callback onLoadComplete);
    void Unload();
    /// `successSound` comes with the first one; `delay` in seconds.
    void StartFireworks(Container& sprite, std::uint32_t successSound = NONE, double delay = 0);
    void StopAnimationSoftly();   // the clips end their round, the sounds fade; a second later all is gone
    void StopAnimation();

private:
    static constexpr int COUNT = 3;
    static constexpr int MAX_LOAD_COUNER = 5;

    void ShowFireworks(double delay);
    void Burst(const Ref<Clip>& clip);
    void Remember(Ref<SoundChannel> channel);
    double RandomX(const DisplayObject& clip) const;

    AtlasLoader loader_;
    std::vector<std::string> fireworksName_;   // texture prefixes
    std::vector<Ref<Clip>> fireworksClips_;
    AssetDimensions fireworkDim_;
    std::array<double, COUNT> fireworkY_;
    std::uint32_t fireworksSoundIndex_;
    std::uint32_t successSoundIndex_ = NONE;
    std::uint32_t virtualSceneId_;
    std::vector<Ref<SoundChannel>> soundChannels_;
    std::vector<CallId> delayIds_;
    Weak<Container> sprite_;
    int loadCounter_ = 0;
    Listener<> roundEnds_;
    CallbackScope show_;   // of the show that is being prepared
};

}   // namespace Brastel
