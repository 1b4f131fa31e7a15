#pragma once

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Media/Bitmap.h"

#include <functional>
#include <string>

namespace ColoringApp {

/// Saves a painting while the app goes on: the painting, its icon for the galleries, and the colour map with which the
/// child can go on painting later. Either all three files are new afterwards, or all three are the old ones.
///
///     saver_.StartSave([this](bool isSaved) { … }, nullptr, pictureIndex, lineArt_, colorMap_);
///     saver_.WaitSaveCompletion([onDone] { onDone(); });     // before anybody reads saved pictures
class ImageSaveProcess {
public:
    using OnSaveComplete = std::function<void(bool isSaved)>;

    /// `drawingSpriteRect`: the drawing area on the stage.
    explicit ImageSaveProcess(GameInfo& gameInfo, Rectangle drawingSpriteRect = {});
    virtual ~ImageSaveProcess();

    /// Not while a save runs. Picture and mode are taken now, the painting and the colour map in the next step, after
    /// `onStageCaptureComplete`; from then on the child may paint on.
    void StartSave(OnSaveComplete onSaveComplete, Callback onStageCaptureComplete, std::uint32_t pictureIndex,
                   Ref<Bitmap> lineArt, Ref<Bitmap> colorMap);
    bool isSaveInProgress() const { return isSaveInProgress_; }
    /// Calls back at once when no save runs.
    void WaitSaveCompletion(Callback onDone);

private:
    bool isSaveInProgress_ = false;
};

}   // namespace ColoringApp
