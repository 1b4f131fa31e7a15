#pragma once

#include "tests/Brastel/Fixture.h"

#include "Platform/Media/Sound.h"

#include <cmath>
#include <string>
#include <vector>

namespace Brastel {

/// Sounds that can be told apart by how loud they are. Each lasts 0.22 s.
class SoundFixture : public AppFixture {
protected:
    static constexpr std::uint32_t SET = 7;

    std::uint32_t AddSound(const std::string& name, double volume) {
        WriteSound("assets/global/" + name);
        return soundMngr().AddSound(name, SET, volume);
    }
    void Load(std::uint32_t set = SET) {
        bool isLoaded = false;
        soundMngr().LoadSounds(set, [&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
    }
    Callback Done() {
        return [this] { ++doneCount; };
    }

    /// How loud is what plays now, in percent of what the settings allow.
    static std::vector<int> Heard() {
        std::vector<int> percents;
        for (const double volume : device().playingVolumes())
            percents.push_back(int(std::lround(volume / 0.6 * 100)));
        return percents;
    }
    /// What plays after every tenth of a second: "1" for a sound of volume 0.1, "." for silence, "!" when Done comes.
    std::string Listen(double seconds) {
        std::string heard;
        const int doneBefore = doneCount;
        for (int tenths = int(std::lround(seconds * 10)); tenths > 0 && doneCount == doneBefore; --tenths) {
            Run(0.1);
            for (const int percent : Heard())
                heard += char('0' + percent / 10);
            if (doneCount != doneBefore)
                heard += '!';
            else if (Heard().empty())
                heard += '.';
        }
        return heard;
    }

    int doneCount = 0;

private:
    static SoundDevice& device() { return SoundDevice::instance(); }
    const SoundDevice silent_{SoundDevice::Kind::SILENT};
};

}   // namespace Brastel
