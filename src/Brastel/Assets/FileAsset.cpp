/*
 * Keeps the state of one current load and calls whoever waits for it; a load that has been
 * replaced or forgotten still calls its own waiters but no longer touches the state.
 */
#include "Brastel/Assets/FileAsset.h"

#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Device/Files.h"

namespace Brastel {

FileAsset::FileAsset(std::string path, bool isLanguageSpecific, std::string commonFolder)
    : path_(std::move(path)), isLanguageSpecific_(isLanguageSpecific), commonFolder_(std::move(commonFolder)) {}

std::string FileAsset::LanguageBasePath(const std::string& languagePath) const {
    return Folder::Application().Exists(languagePath + "/" + path_) ? languagePath : commonFolder_;
}

FileAsset::LoadingRef FileAsset::BeginLoad(std::string file, Callback onLoadComplete) {
    isLoaded_ = false;
    isLoadFailed_ = false;
    loading_ = std::make_shared<Loading>(Loading{std::move(file)});
    AwaitLoad(std::move(onLoadComplete));
    return loading_;
}

void FileAsset::AwaitLoad(Callback onLoadComplete) {
    // Needs a load under way, as loading_ is null otherwise.
    loading_->waiting.Add(std::move(onLoadComplete));
}

void FileAsset::EndLoad(const LoadingRef& loading, bool isLoaded, bool isFailed) {
    const LoadingRef ended = loading;   // ours may be the last one
    if (isCurrent(ended)) {
        // The state is settled before the waiters run, so one of them may begin the next load
        // without having it overwritten here.
        loading_ = nullptr;
        isLoaded_ = isLoaded;
        isLoadFailed_ = isFailed;
    }
    ended->waiting.CallAll();
}

void FileAsset::ForgetLoad() {
    loading_ = nullptr;
    isLoaded_ = false;
    isLoadFailed_ = false;
}

void FileAsset::ReportFailure(const std::string& reason) {
    if (!std::exchange(isFailureReported_, true))
        FirebaseWrapper::LogError("LoadAsset", reason, path_);
}

}   // namespace Brastel
