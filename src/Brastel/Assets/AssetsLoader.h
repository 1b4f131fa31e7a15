#pragma once

#include "Brastel/Assets/IAsset.h"

#include <vector>

namespace Brastel {

/// A file to load, and the folder it lies in.
class AssetLoadInfo {
public:
    AssetLoadInfo(IAsset& asset, std::string basePath) { Init(asset, std::move(basePath)); }
    void Init(IAsset& asset, std::string basePath) {
        asset_ = Weak<IAsset>(asset);
        basePath_ = std::move(basePath);
    }
    IAsset* asset() const { return asset_.get(); }   // null when its registry is gone
    const std::string& basePath() const { return basePath_; }

private:
    Weak<IAsset> asset_;
    std::string basePath_;
};

/// Loads files, a few at a time, and calls back once when all have ended, well or not.
///
/// It starts when it is created, and lives until it is done whether somebody keeps it or not. When nothing has to be
/// read it calls back before the constructor returns.
class AssetsBaseLoader : public Counted {
public:
    void Close();   // whoever waited is not called any more
    /// For all loaders, instead of MAX_CONNECTIONS; NONE takes it back.
    static void SetMaxConnectionsOverride(std::uint32_t count) { maxConnectionsOverride_ = count; }

protected:
    AssetsBaseLoader(std::size_t numAssetsToLoad, Callback onLoadComplete);
    void LoadAsset(const AssetLoadInfo& info);

private:
    static constexpr std::uint32_t MAX_CONNECTIONS = 3;   // a load starts while no more than these are under way
    static constexpr double POLL_MS = 100;
    static std::uint32_t maxConnectionsOverride_;

    void CountAsset();
    void AwaitBlockedLoads();
    void CountBlockedLoads();

    std::size_t numAssetsToLoad_;
    std::size_t numLoadedAssets_ = 0;
    std::uint32_t currentConnections_ = 0;
    std::vector<AssetLoadInfo> pendingLoads_;   // held back, the latest goes first
    std::vector<AssetLoadInfo> bolckedLoads_;   // somebody else is loading them
    bool isPolling_ = false;
    bool isClosed_ = false;
    Callback onLoadComplete_;
};

/// Loads a list of files.
///
///     loader_ = Create<AssetsLoader>(std::vector{AssetLoadInfo(assets.Asset(index), assets.globalAssetsPath())},
///                                    callbacks_.Bind([this] { ShowPictures(); }));
class AssetsLoader : public AssetsBaseLoader {
public:
    AssetsLoader(const std::vector<AssetLoadInfo>& files, Callback onLoadComplete);
};

}   // namespace Brastel
