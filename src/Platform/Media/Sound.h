#pragma once

#include "Platform/Core/Callback.h"
#include "Platform/Core/Ref.h"

#include <functional>
#include <limits>
#include <memory>
#include <string>
#include <vector>

namespace Platform {

/// One sound that is playing.
class SoundChannel : public Counted {
public:
    virtual double volume() const = 0;
    virtual void SetVolume(double volume) = 0;   // 1 is as recorded; a little more is possible
    virtual double positionMs() const = 0;
    virtual bool isPlaying() const = 0;
    virtual void Stop() = 0;
    /// Called in a later step when the sound has ended by itself, with all its repeats; never after Stop.
    void SetOnComplete(Callback call) { onComplete_ = std::move(call); }

protected:
    Callback onComplete_;
};

/// A sound from an mp3 file, ready to be played as often as wished.
class Sound : public Counted {
public:
    static constexpr int ENDLESS = std::numeric_limits<int>::max();

    virtual double lengthMs() const = 0;
    /// The channel, or null when all are busy. `repeats`: how often after the first time, each from the beginning.
    virtual Ref<SoundChannel> Play(double startMs = 0, int repeats = 0, double volume = 1) = 0;
};

/// Reads and checks the file on a worker; `onDone` gets the sound, or null and the reason when there is none to be
/// had. It comes in a later step, on every path.
void LoadSound(const std::string& file, std::function<void(Ref<Sound>, std::string reason)> onDone);

/// Where sounds go. Without a sound device a silent one steps in, on which every sound takes as long as it should.
class SoundDevice {
public:
    enum class Kind { SPEAKERS, SILENT };
    explicit SoundDevice(Kind kind);
    ~SoundDevice();
    static SoundDevice& instance();

    void StopAll();   // nobody's onComplete comes
    void Suspend();   // everything stands still, and goes on with Resume
    void Resume();
    void AdvanceTime(double seconds);   // once a step: ends are noticed here
    int playingCount() const { return int(playingVolumes().size()); }
    std::vector<double> playingVolumes() const;   // in the order in which they started

private:
    friend class SoundFromFile;
    struct Implementation;
    std::unique_ptr<Implementation> implementation_;
};

}   // namespace Platform
