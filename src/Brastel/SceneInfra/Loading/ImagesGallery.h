#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInfra/Loading/SceneAssetsLoader.h"

#include <optional>
#include <vector>

namespace Brastel {

/// A numbered set of pictures, loaded one by one as they are needed.
///
///     <paint_images x="9" y="153" width="750" height="750" folder="pages" prefix="page_" num_images="40"
///                   starting_index="1" leading_zeros="00"/>                  pages/page_01.png …
///     <paint_images><image file="pages/cat.png" x="9" y="153" width="750" height="750"/> … </paint_images>
///
///     pages_.LoadImage(3, callbacks_.Bind([this] { Show(pages_.GetImage(3)); }));
///     pages_.UnloadImageAsset(3);
///
/// Where a picture is to be loaded or shown, a number past the last one means the last.
class ImagesGallery {
public:
    ImagesGallery(const XmlElement& xml, GameInfo& gameInfo);
    ~ImagesGallery();

    std::uint32_t numImages() const { return std::uint32_t(images_.size()); }
    void LoadImage(std::uint32_t index, Callback onLoaded);   // called at once when it is there already
    void LoadImages(Callback onComplete);
    void UnloadImages();
    void UnloadImageAsset(std::uint32_t index);
    IAsset* ImageAsset(std::uint32_t index) const;         // null past the last one
    Ref<Image> GetImage(std::uint32_t index) const;        // null while it is not loaded
    std::uint32_t ImageWidth(std::uint32_t index) const;   // of its place, in pixels
    std::uint32_t ImageHeight(std::uint32_t index) const;

    /// One picture on the screen, in its place or at a point; without a container it goes on top of the stage.
    void AddImageToStage(std::uint32_t index, Ref<Container> container = nullptr, std::optional<Point> point = {});
    void AddRandomImageToStage();
    void RemoveImageFromStage();

private:
    struct Picture {
        std::uint32_t asset;
        AssetDimensions dimensions;
    };
    void AddPicture(const std::string& file, const XmlElement& place);
    const Picture& PictureAt(std::uint32_t index) const;
    IAsset& AssetOf(const Picture& picture) const { return gameInfo_.assets().Asset(picture.asset); }

    GameInfo& gameInfo_;
    std::vector<Picture> images_;
    Ref<SceneAssetsLoader> loader_;
    Ref<IAsset> shownAsset_;   // on the screen, or on its way there
    Ref<Image> shownImage_;
    CallbackScope showing_;
};

}   // namespace Brastel
