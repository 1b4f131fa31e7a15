#pragma once

#include "Brastel/Assets/SoundMngr.h"

#include <vector>

namespace Brastel {

/// A long list of sounds of which a few are in memory: each is loaded when it is first drawn, and a loaded neighbour
/// plays in its place until then.
///
/// Its element lists `<sound>` children, or names a numbered series of files:
///
///     <encouragements folder="sounds/praise" file_prefix="praise_" starting_index="1" num_sounds="12" volume="1"/>
class SoundsGroupLazyLoad {
public:
    explicit SoundsGroupLazyLoad(const XmlElement& xml);

    void Load(Callback onLoadComplete);   // one to three of them, by chance
    void Unload();
    Ref<SoundChannel> PlayRandomSound(bool isEndlessPlay = false);   // null while none is loaded

private:
    static constexpr int PRELOADED_DRAWS = 3;

    struct LazySound {
        std::uint32_t virtualSceneId;   // a set of its own
        std::uint32_t soundIndex;
        bool isLoadingInProgress = false;
        bool isLoaded = false;
    };
    void AddSound(const std::string& file, double volume);
    std::size_t RandomPosition() const;
    void LoadNextDraw();
    void StartLoading(std::size_t position);
    void SoundIsLoaded(std::size_t position);

    SoundMngr& soundMngr_;
    std::vector<LazySound> sounds_;
    int drawsToLoad_ = 0;
    std::size_t drawn_ = 0;   // the one Load is waiting for
    Callback onLoadComplete_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
