#pragma once

#include "Brastel/Assets/IAsset.h"
#include "Platform/Core/WaitingList.h"

#include <memory>
#include <string>
#include <vector>

namespace Brastel {

/// What all kinds of files share: where they lie, and how far their loading is.
///
/// Each load is an object of its own. When the asset is let go or loaded anew meanwhile, what the old load brings is
/// thrown away, and whoever waited for it is still called.
class FileAsset : public IAsset {
public:
    std::string LanguageBasePath(const std::string& languagePath) const override;
    bool isLoaded() const override { return isLoaded_; }
    bool isLoadingInProgress() const override { return loading_ != nullptr; }
    bool isLoadFailed() const override { return isLoadFailed_; }
    bool isLanguageSpecific() const override { return isLanguageSpecific_; }
    void Dimensions(const AssetDimensions&) override {}

    void AwaitLoad(Callback onLoadComplete);   // joins the load that is under way
    const std::string& path() const { return path_; }

protected:
    /// `commonFolder`: where files are taken from that a language lacks.
    FileAsset(std::string path, bool isLanguageSpecific, std::string commonFolder);

    struct Loading {
        std::string file;
        WaitingList<> waiting;
        int readCount = 0;
    };
    using LoadingRef = std::shared_ptr<Loading>;
    static constexpr int MAX_READS = 3;

    LoadingRef BeginLoad(std::string file, Callback onLoadComplete);
    bool isCurrent(const LoadingRef& loading) const { return loading == loading_; }
    /// Calls whoever waits; an outdated load changes nothing else. The last thing to do.
    void EndLoad(const LoadingRef& loading, bool isLoaded, bool isFailed);
    void ForgetLoad();                               // back to the registered state
    void ReportFailure(const std::string& reason);   // only the first time: later visits try again

    CallbackScope callbacks_;

private:
    std::string path_;
    bool isLanguageSpecific_;
    std::string commonFolder_;
    LoadingRef loading_;
    bool isLoaded_ = false;
    bool isLoadFailed_ = false;
    bool isFailureReported_ = false;
};

}   // namespace Brastel
