#pragma once

#include "Brastel/GameInterface/GameInfo.h"

#include <string>

namespace ColoringApp {

/// What the child has painted on a page before, as ImageSaveProcess has left it in the storage folder.
///
///     saved_.Load(pictureIndex, callbacks_.Bind([this] { canvas_.Open(lineArt, saved_.painting(), …); }));
///     saved_.Unload();
///
/// A file that cannot be read is reported and set aside under another name. Then, as for a page that is new, there is
/// no painting; and never a colour map without one.
class SavedPainting {
public:
    explicit SavedPainting(GameInfo& gameInfo) : gameInfo_(gameInfo) {}

    void Load(std::uint32_t pictureIndex, Callback onDone);
    void Unload();

    /// There is a painting, but the graphics card has refused it: whoever paints now would paint over it.
    bool isHeldBack() const { return painting_ && !painting_->isLoadFailed() && !painting_->texture(); }
    Ref<Texture> painting() const;
    Ref<Bitmap> colorMap() const;

private:
    IAsset* Find(const std::string& name, bool hasTexture) const;
    void LoadFile(IAsset* file, const std::string& name, Callback onDone);

    GameInfo& gameInfo_;
    IAsset* painting_ = nullptr;   // null: there is no such file
    IAsset* colorMap_ = nullptr;
    CallbackScope callbacks_;
};

}   // namespace ColoringApp
