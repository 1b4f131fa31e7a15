/*
 * Registers sounds with the sound manager and keeps the indices it returns, from which one is
 * played at random or by position. The two constructors differ only in where the sounds come from:
 * child elements or a numbered run of files.
 */
#include "Brastel/SceneInfra/Sounds/SoundsGroup.h"

#include "Platform/Core/EffectChance.h"

#include <stdexcept>

namespace Brastel {

SoundsGroup::SoundsGroup(const XmlElement& xml, SoundMngr& soundMngr, std::uint32_t setId) : soundMngr_(soundMngr) {
    for (const XmlElement& sound : xml.Children("sound"))
        soundIndex_.push_back(soundMngr_.AddXmlSound(sound, setId));
}

SoundsFolder::SoundsFolder(std::uint32_t setId, const XmlElement& xml, SoundMngr& soundMngr) : SoundsGroup(soundMngr) {
    for (const std::string& file : NumberedSoundFiles(xml, "prefix", "start_index"))
        soundIndex_.push_back(soundMngr_.AddSound(file, setId, xml.Number("volume")));
}

// Folder "a", prefix "b", first number 2 and a count of 3 give "a/b2.mp3" to "a/b4.mp3". A count
// of 0 throws, so the list is not empty.
std::vector<std::string> NumberedSoundFiles(const XmlElement& xml, std::string_view prefixAttribute,
                                            std::string_view firstNumberAttribute) {
    const std::uint32_t count = xml.Unsigned("num_sounds");
    if (count == 0)
        throw std::invalid_argument("Invalid num sounds in card_match_sound_folder: " + xml.Path());
    const std::uint32_t first = xml.Unsigned(firstNumberAttribute);
    std::vector<std::string> files;
    for (std::uint32_t i = 0; i < count; ++i)
        files.push_back(xml.Text("folder") + "/" + xml.Text(prefixAttribute) + std::to_string(first + i) + ".mp3");
    return files;
}

Ref<SoundChannel> SoundsGroup::PlayRandomSound(bool isEndlessPlay) {
    return soundMngr_.PlaySound(RandomSoundIndex(), isEndlessPlay);
}

Ref<SoundChannel> SoundsGroup::PlaySound(std::uint32_t index, bool isEndlessPlay) {
    // The index counts within this group and is translated to the manager's. Beyond the end the
    // result is null.
    return index < numSounds() ? soundMngr_.PlaySound(soundIndex_[index], isEndlessPlay) : nullptr;
}

std::uint32_t SoundsGroup::RandomSoundIndex() const {
    // An empty group has nothing to draw from, so NO_SOUND stands in and PlayRandomSound hands it
    // on to the manager.
    return soundIndex_.empty() ? SoundMngr::NO_SOUND : EffectRandomElement(soundIndex_);
}

Ref<Sound> SoundsGroup::RandomSound() const {
    return soundIndex_.empty() ? nullptr : soundMngr_.GetSound(RandomSoundIndex());
}

}   // namespace Brastel
