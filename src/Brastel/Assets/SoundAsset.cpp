/*
 * Loads one sound file and holds the sound until it is unloaded, taking over a result only while
 * its loading is still the current one.
 */
#include "Brastel/Assets/SoundAsset.h"

#include "Platform/Device/Files.h"

#include <stdexcept>

namespace Brastel {

SoundAsset::SoundAsset(std::string path, bool isLanguageSpecific)
    : FileAsset(std::move(path), isLanguageSpecific, "assets/default") {}

void SoundAsset::Load(const std::string& basePath, Callback onLoadComplete) {
    // The test is for a sound, not for an earlier attempt, so a load that failed may be repeated
    // without Unload.
    if (sound_ || isLoadingInProgress())
        throw std::logic_error("Expected to call Unload sounds first!! " + path());

    const LoadingRef loading =
        BeginLoad(Folder::Application().PathOf(basePath + "/" + path()), std::move(onLoadComplete));
    LoadSound(loading->file, callbacks_.Bind([this, loading](Ref<Sound> sound, const std::string& reason) {
        if (isCurrent(loading))
            sound_ = std::move(sound);
        // A missing language-specific sound is not reported, but EndLoad still hears that it
        // failed.
        if (isCurrent(loading) && !sound_ && !isLoadFailureLegal())
            ReportFailure(reason);
        EndLoad(loading, sound_ != nullptr, !sound_);
    }));
}

void SoundAsset::Unload() {
    ForgetLoad();
    sound_ = nullptr;
}

}   // namespace Brastel
