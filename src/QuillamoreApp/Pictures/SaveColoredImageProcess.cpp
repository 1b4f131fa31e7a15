/*
 * Collects paintings by file name and writes them in batches. What is asked for during a save
 * waits in `waiting_`, while `writing_` holds the batch on its way. `SaveEnded` closes a batch and
 * begins the next one if more has come in.
 */
#include "QuillamoreApp/Pictures/SaveColoredImageProcess.h"

#include "Platform/Device/Files.h"

#include <utility>

namespace QuillamoreApp {

void SaveColoredImageProcess::StartSave(const PictureId& picture, const Bitmap& painting) {
    waiting_[picture.SavedPicture()] = painting.Clone();
    if (!isSaveInProgress())
        Begin([this](bool isSaved) { SaveEnded(isSaved); });
}

void SaveColoredImageProcess::ContinueSaveProcess() {
    writing_ = std::exchange(waiting_, {});
    std::vector<File> files;
    for (const auto& [name, painting] : writing_)
        files.push_back({name, [painting = painting] { return EncodePng(*painting); }});
    WriteFiles(std::move(files), "");
}

void SaveColoredImageProcess::SaveEnded(bool isSaved) {
    // `merge` moves only names that `waiting_` lacks.
    if (!isSaved)
        waiting_.merge(writing_);   // a newer one of the same picture stays
    writing_.clear();
    // After a failure nothing begins here, or a lasting error would repeat without end.
    if (isSaved && !waiting_.empty())
        Begin([this](bool isNextSaved) { SaveEnded(isNextSaved); });
}

void SaveColoredImageProcess::Delete(const PictureId& picture) {
    const std::string file = picture.SavedPicture();
    waiting_.erase(file);
    WaitSaveCompletion([this, file] { Folder::Storage().Delete(gameInfo_.assets().globalAssetsPath() + "/" + file); });
}

}   // namespace QuillamoreApp
