#pragma once

#include "ColoringApp/SceneInfra/ImageSaveProcess.h"
#include "QuillamoreApp/Pictures/PictureId.h"

#include <map>

namespace QuillamoreApp {

/// Saves what the child has painted of a numbered picture, for the chooser and its "my artwork".
///
///     saver_.StartSave(picture, *painting);
///     saver_.WaitSaveCompletion([this] { ShowArtwork(); });
///
/// Others find the saver to wait for in Globals, as a `SaveColoredImageProcess*` under SLOT.
///
/// It may be asked again while it saves. A picture that could not be written is tried again with the next one.
class SaveColoredImageProcess : public ColoringApp::ImageSaveProcess {
public:
    static constexpr std::string_view SLOT = "SaveColoredImageProcess";

    explicit SaveColoredImageProcess(GameInfo& gameInfo) : ImageSaveProcess(gameInfo), gameInfo_(gameInfo) {}

    /// The painting may change at once.
    void StartSave(const PictureId& picture, const Bitmap& painting);
    void Delete(const PictureId& picture);

protected:
    void ContinueSaveProcess() override;

private:
    using Paintings = std::map<std::string, Ref<Bitmap>>;   // by file, below the folder of global assets
    void SaveEnded(bool isSaved);

    GameInfo& gameInfo_;
    Paintings waiting_;
    Paintings writing_;
};

}   // namespace QuillamoreApp
