#pragma once

#include "Brastel/SceneInfra/Sounds/SoundsGroupLazyLoad.h"
#include "Platform/Device/Timer.h"

#include <memory>
#include <string>

namespace Brastel {

/// A word of encouragement every few seconds: any sound of the shared group that `global_id` names, or else of the
/// element's own sounds, see SoundsGroupLazyLoad.
///
///     PeriodicSound cheers{9000, xml.Child("periodic_sound")};
///     cheers.Load([&] { cheers.Start(); });
class PeriodicSound {
public:
    PeriodicSound(double periodMs, const XmlElement& xml);

    void Load(Callback onLoadComplete);
    void Start();   // the first one at once
    void Stop();
    void Unload();

private:
    void PlayRandomSound();

    SoundMngr& soundMngr_;
    std::string globalId_;
    std::unique_ptr<SoundsGroupLazyLoad> soundsGroup_;   // without a shared group
    Ref<SoundChannel> soundChannel_;                     // the last one
    Timer timer_;
};

}   // namespace Brastel
