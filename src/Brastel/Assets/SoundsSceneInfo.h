#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/WaitingList.h"

#include <cstdint>
#include <vector>

namespace Brastel {

class AppSetting;
class Assets;

/// The sounds of one owner, loaded and let go as a whole.
class SoundsSceneInfo {
public:
    SoundsSceneInfo(Assets& assets, AppSetting& setting) : assets_(assets), setting_(setting) {}

    void AddSound(std::uint32_t assetIndex);
    /// A sound that the current language lacks, or that cannot be read, stays silent.
    void LoadSounds(Callback onLoadComplete);
    void UnloadSounds();          // whoever waited for them has left too
    void ResetLoadIndication();   // after a language change; whoever is waiting gets the new language's sounds

private:
    void StartLoading();

    Assets& assets_;
    AppSetting& setting_;
    std::vector<std::uint32_t> assetIndexes_;
    bool isSoundsReady_ = false;
    bool isLoading_ = false;
    bool isLoadedAnew_ = false;   // the running load is one that nobody asked for by himself
    WaitingList<> onLoadComplete_;
    CallbackScope loading_;
};

}   // namespace Brastel
