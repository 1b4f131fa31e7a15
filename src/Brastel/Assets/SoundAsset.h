#pragma once

#include "Brastel/Assets/FileAsset.h"

namespace Brastel {

/// An mp3. A language may lack one: its missing sounds stay silent, and nobody minds.
class SoundAsset : public FileAsset {
public:
    SoundAsset(std::string path, bool isLanguageSpecific);

    void Load(const std::string& basePath, Callback onLoadComplete) override;
    void Unload() override;
    bool isLoadFailureLegal() const override { return isLanguageSpecific(); }
    Ref<Sound> sound() const override { return sound_; }
    void MarkMultipleCopiesCreated() override { areCopiesCreated_ = true; }
    bool AreMultipleCopiesCreated() const override { return areCopiesCreated_; }

private:
    Ref<Sound> sound_;
    bool areCopiesCreated_ = false;
};

}   // namespace Brastel
