/*
 * Runs a batch of loads with a limit on how many go at once, and reports when the count of
 * finished files reaches the total. LoadAsset starts, holds back or parks a file; CountAsset
 * counts an end, frees its slot and starts a held-back file. Parked files, which are already being
 * loaded elsewhere, are polled by timer.
 */
#include "Brastel/Assets/AssetsLoader.h"

#include "Platform/Device/Timer.h"

namespace Brastel {

std::uint32_t AssetsBaseLoader::maxConnectionsOverride_ = NONE;

AssetsBaseLoader::AssetsBaseLoader(std::size_t numAssetsToLoad, Callback onLoadComplete)
    : numAssetsToLoad_(numAssetsToLoad), onLoadComplete_(std::move(onLoadComplete)) {
    if (numAssetsToLoad_ == 0)
        CallOnce(onLoadComplete_);
}

void AssetsBaseLoader::LoadAsset(const AssetLoadInfo& info) {
    const std::uint32_t limit = maxConnectionsOverride_ == NONE ? MAX_CONNECTIONS : maxConnectionsOverride_;
    IAsset* const asset = info.asset();
    if (asset && asset->isLoadingInProgress()) {
        bolckedLoads_.push_back(info);
        AwaitBlockedLoads();
    } else if (!asset || asset->isLoaded()) {
        ++currentConnections_;
        CountAsset();
    } else if (currentConnections_ > limit) {
        // With a limit of 3 a fourth load still starts, as 3 is not above 3; the fifth waits here.
        pendingLoads_.push_back(info);
    } else {
        ++currentConnections_;
        asset->Load(info.basePath(), [self = Ref(*this)] { self->CountAsset(); });
    }
}

void AssetsBaseLoader::CountAsset() {
    ++numLoadedAssets_;
    --currentConnections_;
    if (!pendingLoads_.empty()) {
        const AssetLoadInfo next = pendingLoads_.back();
        pendingLoads_.pop_back();
        LoadAsset(next);
    }
    // A held-back file that was loaded meanwhile is counted inside LoadAsset, so this can hold
    // twice, hence CallOnce.
    if (numLoadedAssets_ == numAssetsToLoad_)
        CallOnce(onLoadComplete_);
}

void AssetsBaseLoader::AwaitBlockedLoads() {
    if (!std::exchange(isPolling_, true))
        Timer::CallLater(POLL_MS, [self = Ref(*this)] {
            self->isPolling_ = false;
            self->CountBlockedLoads();
        });
}

void AssetsBaseLoader::CountBlockedLoads() {
    while (!isClosed_ && !bolckedLoads_.empty()) {
        const IAsset* const asset = bolckedLoads_.back().asset();
        if (asset && asset->isLoadingInProgress())
            return AwaitBlockedLoads();
        bolckedLoads_.pop_back();
        // Evens out the decrement in CountAsset, which would otherwise wrap the unsigned counter
        // below zero.
        ++currentConnections_;
        CountAsset();
    }
}

void AssetsBaseLoader::Close() {
    isClosed_ = true;
    onLoadComplete_ = nullptr;
}

AssetsLoader::AssetsLoader(const std::vector<AssetLoadInfo>& files, Callback onLoadComplete)
    : AssetsBaseLoader(files.size(), std::move(onLoadComplete)) {
    for (const AssetLoadInfo& file : files)
        LoadAsset(file);
}

}   // namespace Brastel
