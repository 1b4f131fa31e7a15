/*
 * Runs one save at a time, spread over frames: each frame takes a step of the capture until
 * everything is read, then a worker encodes the files, writes them to a waiting folder and moves
 * them into place. Success, a fault in a step and the time limit all end in MarkSaveCompleted,
 * which resets the state, tells the owner and then those who wait. isWritingWanted_ links both
 * threads: once it is set the worker has taken over, and false tells it to leave the old files
 * alone.
 */
#include "ColoringApp/SceneInfra/ImageSaveProcess.h"

#include "Brastel/Assets/Assets.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "Platform/Core/Errors.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/FileSet.h"
#include "Platform/Media/Loading.h"

#include <mutex>
#include <stdexcept>
#include <utility>

namespace ColoringApp {

namespace {

constexpr const char* WAITING_FOLDER = "assets/global/painting.unfinished";
constexpr double LONGEST_SAVE_SECONDS = 30;

std::mutex waitingFolderTurn;   // a save that was given up may still be writing when the next one begins

/// The page as one sees it, small, and transparent where its line art is.
Bytes EncodeIcon(const Bitmap& painting, const Bitmap* stickers, const Bitmap& lineArt) {
    // Brought to the size of the line art first, so that index i means the same spot in both
    // bitmaps.
    const Ref<Bitmap> page = painting.Scaled(lineArt.width(), lineArt.height(), true);
    for (std::size_t i = 0; i < lineArt.pixels().size(); ++i)
        if (lineArt.pixels()[i] == 0)
            page->pixels()[i] = 0;
    const Ref<Bitmap> icon = page->Scaled(PaintingCapture::ICON_SIZE, PaintingCapture::ICON_SIZE, true);
    if (!stickers)
        return EncodePng(*icon);

    // Stickers are blended into a copy and only its colours are taken back, so the icon keeps its
    // own transparency.
    const Ref<Bitmap> covered = icon->Clone();
    covered->Blend(*stickers->Scaled(icon->width(), icon->height(), true), 0, 0);
    for (int y = 0; y < icon->height(); ++y)
        for (int x = 0; x < icon->width(); ++x)
            icon->SetRgb(x, y, covered->Pixel(x, y));   // a sticker does not reach beyond the page
    return EncodePng(*icon);
}

}   // namespace

ImageSaveProcess::ImageSaveProcess(GameInfo& gameInfo) : gameInfo_(gameInfo) {
    deactivation_.Listen(Application::instance(), EventType::DEACTIVATE);
    Guarded("painting of the last run", [] {
        const std::scoped_lock turn(waitingFolderTurn);
        FileSet(Folder::Storage(), WAITING_FOLDER);
    });
}

// The flag is shared with the condition given to FinishFirst, which can outlive the saver; without
// this the app could wait for a save that can no longer end.
ImageSaveProcess::~ImageSaveProcess() {
    *isSaveInProgress_ = false;
}

// ---- a painting ----

void ImageSaveProcess::StartSave(OnSaveComplete onSaveComplete, Callback onStageCaptureComplete,
                                 std::uint32_t pictureIndex, Ref<Bitmap> lineArt, Ref<Bitmap> colorMap) {
    const bool isFreeDrawing = ColoringGlobalVariables::IsFreeDrawingMode(gameInfo_.globals());
    painting_ = {SavedPictureFiles(pictureIndex, isFreeDrawing), isFreeDrawing, std::move(lineArt),
                 std::move(colorMap)};
    onStageCaptureComplete_ = std::move(onStageCaptureComplete);
    Begin(std::move(onSaveComplete));
}

void ImageSaveProcess::ContinueSaveProcess() {
    // The first call starts the capture, later ones continue it, and the one that completes it
    // hands over to the worker.
    if (!std::exchange(isCapturing_, true))
        StartCapture();
    else if (capture_->Continue())
        SavePainting();
}

void ImageSaveProcess::StartCapture() {
    CallOnce(onStageCaptureComplete_);
    const auto* const sprite =
        dynamic_cast<Container*>(gameInfo_.gameStage().ChildByName(ColoringGlobalVariables::COLORING_DRAWING_SPRITE));
    // OnFrameEntryHandler catches this and ends the save as failed.
    if (!sprite || !painting_.lineArt)
        throw std::runtime_error("There is no canvas on the stage");
    capture_->Start(*sprite, painting_.colorMap);
}

void ImageSaveProcess::SavePainting() {
    Callback onWritten;
    if (!painting_.isFreeDrawing)
        onWritten = [this, icon = painting_.files.icon] { recentUserPaintedImagePath_.SetValue(icon); };
    // The encoders hold their own references, since painting_ and capture_ may be replaced while a
    // worker still encodes.
    const Ref<Bitmap> painting = capture_->painting();
    WriteFiles({{painting_.files.painting, [painting] { return EncodePng(*painting); }},
                {painting_.files.icon,
                 [painting, stickers = capture_->stickers(), lineArt = painting_.lineArt] {
                     return EncodeIcon(*painting, stickers.get(), *lineArt);
                 }},
                {painting_.files.colorMap, [map = capture_->colorMap()] { return EncodePng(*map); }}},
               painting_.files.icon, std::move(onWritten));
}

// ---- any save ----

void ImageSaveProcess::Begin(OnSaveComplete onSaveComplete) {
    onSaveComplete_ = std::move(onSaveComplete);
    isBegun_ = true;
    *isSaveInProgress_ = true;
    latestEnd_ = Application::instance().now() + LONGEST_SAVE_SECONDS;
    frames_.Listen(gameInfo_.gameStage());
    // The DEACTIVATE event has already passed in this case, so the listener would not ask for time
    // to finish.
    if (!Application::instance().isActive())
        FinishBeforeRest();
}

void ImageSaveProcess::FinishBeforeRest() const {
    if (isSaveInProgress())
        Application::instance().FinishFirst([isSaveInProgress = isSaveInProgress_] { return !*isSaveInProgress; });
}

void ImageSaveProcess::OnFrameEntryHandler() {
    try {
        // Checked in every frame, so the limit covers the worker's writing too: a save begun at
        // 100 has until 130.
        if (Application::instance().now() > latestEnd_)
            throw std::runtime_error("It takes too long");
        if (!isWritingWanted_)
            ContinueSaveProcess();
    } catch (const std::exception& fault) {
        MarkSaveCompleted(fault.what());
    }
}

void ImageSaveProcess::WriteFiles(std::vector<File> files, const std::string& iconName, Callback onWritten) {
    isWritingWanted_ = std::make_shared<std::atomic<bool>>(true);
    // Everything is captured by value, because the worker may outlast this save.
    auto write = [files = std::move(files), storage = Folder::Storage().AwaitingDisk(),
                  folder = gameInfo_.assets().globalAssetsPath() + "/", isWanted = isWritingWanted_]() -> std::string {
        try {
            const std::scoped_lock turn(waitingFolderTurn);
            FileSet set(storage, WAITING_FOLDER);
            for (const File& file : files)
                set.Write(folder + file.name, file.encode());
            // Read as late as possible: if the save was given up during the encoding, the old
            // files stay.
            if (*isWanted)
                set.MoveIntoPlace();
            return "";
        } catch (const std::exception& fault) {
            return fault.what();
        }
    };
    Workers::instance().Run(
        std::move(write),
        callbacks_.Bind([this, iconName, onWritten = std::move(onWritten)](const std::string& fault) mutable {
            Assets& assets = gameInfo_.assets();
            if (const std::uint32_t icon = assets.FindAssetIndex(iconName); fault.empty() && icon != NONE)
                assets.Asset(icon).Unload();
            if (fault.empty())
                CallOnce(onWritten);
            MarkSaveCompleted(fault);
        }));
}

void ImageSaveProcess::MarkSaveCompleted(const std::string& fault) {
    if (!fault.empty())
        FirebaseWrapper::LogError("ImageSaveError", "A picture was not saved", fault);
    // A worker that was given up is told not to move its files, and with callbacks_ released its
    // answer is not taken for the end of the next save.
    if (const auto isWanted = std::exchange(isWritingWanted_, nullptr))
        *isWanted = false;
    callbacks_.Release();
    frames_.StopListening();
    painting_ = {};
    isCapturing_ = false;
    capture_ = std::make_unique<PaintingCapture>();   // its bitmaps go; after a fault a worker may still read them
    // Cleared before the owner is told, so that a Begin from its callback can be noticed
    // afterwards. isSaveInProgress_ then stays true, and those who wait are held back until that
    // save has ended too.
    isBegun_ = false;
    Guarded("end of a save", [&] { CallOnce(onSaveComplete_, fault.empty()); });
    *isSaveInProgress_ = isBegun_;
    if (!isBegun_)
        waiting_.CallAll();
}

void ImageSaveProcess::WaitSaveCompletion(Callback onDone) {
    if (isSaveInProgress())
        waiting_.Add([this, onDone] { WaitSaveCompletion(onDone); });   // the one before may save again
    else
        CallOnce(onDone);
}

}   // namespace ColoringApp
