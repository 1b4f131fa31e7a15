#pragma once

#include "Brastel/Assets/SoundMngr.h"
#include "Brastel/Assets/SoundsGroupInterface.h"

#include <string>
#include <string_view>
#include <vector>

namespace Brastel {

/// The `<sound>` children of an element, in one sound set. Whoever gave the set loads and unloads it.
///
///     cheers_ = std::make_unique<SoundsGroup>(xml.Child("cheers"), soundMngr, soundSet_);
///     cheers_->PlayRandomSound();
class SoundsGroup : public SoundsGroupInterface {
public:
    SoundsGroup(const XmlElement& xml, SoundMngr& soundMngr, std::uint32_t setId);   // no element: no sounds

    Ref<SoundChannel> PlayRandomSound(bool isEndlessPlay = false) override;
    Ref<SoundChannel> PlaySound(std::uint32_t index, bool isEndlessPlay = false) override;
    std::uint32_t numSounds() const override { return std::uint32_t(soundIndex_.size()); }

    std::uint32_t RandomSoundIndex() const;   // a sound id; the one that plays nothing when there is none
    Ref<Sound> RandomSound() const;           // null while the sound is off or not loaded

protected:
    explicit SoundsGroup(SoundMngr& soundMngr) : soundMngr_(soundMngr) {}

    std::vector<std::uint32_t> soundIndex_;
    SoundMngr& soundMngr_;
};

/// A numbered series of files in one folder, all equally loud, such as the voices that count to ten:
///
///     <sounds_folder folder="sounds/numbers" prefix="number_" start_index="1" num_sounds="10" volume="0.8"/>
class SoundsFolder : public SoundsGroup {
public:
    SoundsFolder(std::uint32_t setId, const XmlElement& xml, SoundMngr& soundMngr);
};

/// The files of such a series; not every reader calls its attributes alike. Throws when there are none.
std::vector<std::string> NumberedSoundFiles(const XmlElement& xml, std::string_view prefixAttribute,
                                            std::string_view firstNumberAttribute);

}   // namespace Brastel
