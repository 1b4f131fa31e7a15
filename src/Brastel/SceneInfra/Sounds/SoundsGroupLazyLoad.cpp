#include "Brastel/SceneInfra/Sounds/SoundsGroupLazyLoad.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInfra/Sounds/SoundsGroup.h"
#include "Platform/Core/EffectChance.h"

namespace Brastel {

SoundsGroupLazyLoad::SoundsGroupLazyLoad(const XmlElement& xml) : soundMngr_(GameInfo::gloablGameInfo().soundMngr()) {
    if (xml.Has("folder")) {
        for (const std::string& file : NumberedSoundFiles(xml, "file_prefix", "starting_index"))
            AddSound(file, xml.Number("volume"));
    } else {
        for (const XmlElement& sound : xml.Children("sound"))
            AddSound(sound.Text("file"), sound.Number("volume"));
    }
}

void SoundsGroupLazyLoad::AddSound(const std::string& file, double volume) {
    const std::uint32_t set = soundMngr_.NewVirtalSceneId();
    sounds_.push_back({set, soundMngr_.AddSound(file, set, volume)});
}

std::size_t SoundsGroupLazyLoad::RandomPosition() const {
    return EffectRandomIndex(sounds_.size());
}

void SoundsGroupLazyLoad::Load(Callback onLoadComplete) {
    Unload();
    if (sounds_.empty())
        return CallOnce(onLoadComplete);
    onLoadComplete_ = std::move(onLoadComplete);
    drawsToLoad_ = PRELOADED_DRAWS;
    LoadNextDraw();
}

void SoundsGroupLazyLoad::LoadNextDraw() {
    drawn_ = RandomPosition();
    if (!sounds_[drawn_].isLoadingInProgress)   // somebody may have wanted to hear it meanwhile
        StartLoading(drawn_);
}

void SoundsGroupLazyLoad::StartLoading(std::size_t position) {
    sounds_[position].isLoadingInProgress = true;
    sounds_[position].isLoaded = false;
    soundMngr_.LoadSounds(sounds_[position].virtualSceneId,
                          callbacks_.Bind([this, position] { SoundIsLoaded(position); }));
}

void SoundsGroupLazyLoad::SoundIsLoaded(std::size_t position) {
    sounds_[position].isLoadingInProgress = false;
    sounds_[position].isLoaded = true;
    if (drawsToLoad_ == 0 || position != drawn_)
        return;
    if (--drawsToLoad_ > 0)
        LoadNextDraw();
    else
        CallOnce(onLoadComplete_);
}

void SoundsGroupLazyLoad::Unload() {
    callbacks_.Release();
    drawsToLoad_ = 0;
    onLoadComplete_ = nullptr;
    for (LazySound& sound : sounds_) {
        if (sound.isLoadingInProgress || sound.isLoaded)
            soundMngr_.UnloadSounds(sound.virtualSceneId);
        sound.isLoadingInProgress = false;
        sound.isLoaded = false;
    }
}

Ref<SoundChannel> SoundsGroupLazyLoad::PlayRandomSound(bool isEndlessPlay) {
    if (sounds_.empty())
        return nullptr;
    const std::size_t drawn = RandomPosition();
    if (!sounds_[drawn].isLoaded && !sounds_[drawn].isLoadingInProgress)
        StartLoading(drawn);
    for (std::size_t step = 0; step < sounds_.size(); ++step)
        if (const LazySound& sound = sounds_[(drawn + step) % sounds_.size()]; sound.isLoaded)
            return soundMngr_.PlaySound(sound.soundIndex, isEndlessPlay);
    return nullptr;
}

}   // namespace Brastel
