#pragma once

#include "Brastel/Config/AppSetting.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "ColoringApp/SceneInfra/GeneralUtils.h"
#include "ColoringApp/SceneInfra/PaintingCapture.h"
#include "Platform/Core/WaitingList.h"
#include "Platform/Media/Bitmap.h"

#include <atomic>
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace ColoringApp {

/// Saves a painting while the app goes on: the painting, its icon for the galleries, and the colour map with which the
/// child can go on painting later. Afterwards either all three files are new, or all three are the old ones.
///
///     saver_.StartSave([this](bool isSaved) { … }, nullptr, pictureIndex, lineArt, colorMap);
///     saver_.WaitSaveCompletion([this] { ReadSavedPictures(); });
///
/// Others find the saver to wait for in Globals, as an `ImageSaveProcess*` under COLORING_IMAGE_SAVE_PROCESS. When the
/// app is sent to the background, a save that runs is brought to its end first.
///
/// A saver of other pictures is a subclass: it calls `Begin`, and in `ContinueSaveProcess` at last `WriteFiles`.
class ImageSaveProcess {
public:
    using OnSaveComplete = std::function<void(bool isSaved)>;

    explicit ImageSaveProcess(GameInfo& gameInfo);
    virtual ~ImageSaveProcess();

    /// Not while a save runs, but `onSaveComplete` may start the next one. Picture and drawing mode are taken now. What
    /// is painted while `isCanvasWanted` may be saved by half: another save has to follow. `onStageCaptureComplete` is
    /// called when it really begins, in the next step.
    void StartSave(OnSaveComplete onSaveComplete, Callback onStageCaptureComplete, std::uint32_t pictureIndex,
                   Ref<Bitmap> lineArt, Ref<Bitmap> colorMap);
    bool isSaveInProgress() const { return *isSaveInProgress_; }
    bool isCanvasWanted() const { return isSaveInProgress() && !isWritingWanted_; }   // it is not read to the end yet
    /// Calls back at once when no save runs.
    void WaitSaveCompletion(Callback onDone);

protected:
    /// A file below the folder of global assets, and who makes it; that happens on a worker.
    struct File {
        std::string name;
        std::function<Bytes()> encode;
    };

    void Begin(OnSaveComplete onSaveComplete);
    /// Called once a step until it has called WriteFiles. A fault in it ends the save.
    virtual void ContinueSaveProcess();
    /// The last step of a save. `iconName` is the file that galleries show: they get the new one from now on.
    void WriteFiles(std::vector<File> files, const std::string& iconName, Callback onWritten = nullptr);

private:
    /// What is being saved.
    struct Painting {
        SavedPictureFiles files;
        bool isFreeDrawing = false;
        Ref<Bitmap> lineArt;
        Ref<Bitmap> colorMap;
    };
    void FinishBeforeRest() const;
    void OnFrameEntryHandler();
    void StartCapture();
    void SavePainting();
    void MarkSaveCompleted(const std::string& fault = "");

    GameInfo& gameInfo_;
    SettingsObject recentUserPaintedImagePath_{"recent_user_painted_image"};
    std::shared_ptr<bool> isSaveInProgress_ = std::make_shared<bool>(false);
    bool isBegun_ = false;   // while the owner hears of the end, the next save may begin
    OnSaveComplete onSaveComplete_;
    Callback onStageCaptureComplete_;
    Painting painting_;
    bool isCapturing_ = false;
    std::unique_ptr<PaintingCapture> capture_ = std::make_unique<PaintingCapture>();
    WaitingList<> waiting_;
    double latestEnd_ = 0;                                 // of the save, in app time
    std::shared_ptr<std::atomic<bool>> isWritingWanted_;   // null until a worker writes
    Listener<FrameEvent> frames_{[this](FrameEvent&) { OnFrameEntryHandler(); }};
    Listener<> deactivation_{[this](Event&) { FinishBeforeRest(); }};
    CallbackScope callbacks_;
};

}   // namespace ColoringApp
