#include "Brastel/SceneInfra/Loading/ImagesGallery.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {

ImagesGallery::ImagesGallery(const XmlElement& xml, GameInfo& gameInfo) : gameInfo_(gameInfo) {
    for (const XmlElement& image : xml.Children("image"))
        AddPicture(image.Text("file"), image);
    if (images_.empty()) {
        const std::string start = xml.Text("folder") + "/" + xml.Text("prefix");
        const std::size_t digits = xml.Text("leading_zeros").size();
        const std::uint32_t first = xml.Unsigned("starting_index");
        for (std::uint32_t number = first; number < first + xml.Unsigned("num_images"); ++number)
            AddPicture(start + Utils::AddLeadingZero(number, digits) + ".png", xml);
    }
    if (images_.empty())
        throw std::invalid_argument("No pictures in " + xml.Path());
}

ImagesGallery::~ImagesGallery() {
    if (loader_)
        loader_->Close();
}

void ImagesGallery::AddPicture(const std::string& file, const XmlElement& place) {
    Picture picture{gameInfo_.assets().AddAsset(file), AssetDimensions()};
    picture.dimensions.InitFromXml(place, gameInfo_.scaleX(), gameInfo_.scaleY(), gameInfo_.gameStage());
    images_.push_back(picture);
}

const ImagesGallery::Picture& ImagesGallery::PictureAt(std::uint32_t index) const {
    return images_[std::min(index, numImages() - 1)];
}

// ---- loading ----

void ImagesGallery::LoadImage(std::uint32_t index, Callback onLoaded) {
    const Picture& picture = PictureAt(index);
    const std::string folder = gameInfo_.assets().BasePathOf(picture.asset, gameInfo_.setting().language().path());
    Create<AssetsLoader>(std::vector{AssetLoadInfo(AssetOf(picture), folder)}, std::move(onLoaded));
}

void ImagesGallery::LoadImages(Callback onComplete) {
    std::vector<SceneAssetInfo> files;
    for (const Picture& picture : images_)
        files.push_back({picture.asset});
    loader_ = Create<SceneAssetsLoader>(files, gameInfo_.assets(), gameInfo_.setting().language().path(),
                                        std::move(onComplete));
}

void ImagesGallery::UnloadImages() {
    if (const Ref<SceneAssetsLoader> loader = std::exchange(loader_, nullptr))
        loader->Close();
    for (const Picture& picture : images_)
        AssetOf(picture).Unload();
}

void ImagesGallery::UnloadImageAsset(std::uint32_t index) {
    if (IAsset* const asset = ImageAsset(index))
        asset->Unload();
}

// ---- one picture ----

IAsset* ImagesGallery::ImageAsset(std::uint32_t index) const {
    return index < numImages() ? &AssetOf(images_[index]) : nullptr;
}

Ref<Image> ImagesGallery::GetImage(std::uint32_t index) const {
    return AssetOf(PictureAt(index)).image();
}

std::uint32_t ImagesGallery::ImageWidth(std::uint32_t index) const {
    return std::uint32_t(PictureAt(index).dimensions.width);
}

std::uint32_t ImagesGallery::ImageHeight(std::uint32_t index) const {
    return std::uint32_t(PictureAt(index).dimensions.height);
}

// ---- one picture on the screen ----

void ImagesGallery::AddRandomImageToStage() {
    AddImageToStage(std::uint32_t(RandomIndex(numImages())));
}

void ImagesGallery::AddImageToStage(std::uint32_t index, Ref<Container> container, std::optional<Point> point) {
    RemoveImageFromStage();
    const Picture& picture = PictureAt(index);
    shownAsset_ = Ref(AssetOf(picture));
    LoadImage(index, showing_.Bind([this, &picture, container, point] {
        shownImage_ = shownAsset_->image();
        if (!shownImage_)
            return;   // reported by whoever could not read it
        shownAsset_->Dimensions(picture.dimensions);
        if (point)
            shownImage_->SetPosition(*point);
        (container ? *container : gameInfo_.gameStage()).AddChild(shownImage_);
    }));
}

void ImagesGallery::RemoveImageFromStage() {
    showing_.Release();   // one that is on its way does not appear any more
    if (const Ref<Image> image = std::exchange(shownImage_, nullptr))
        image->RemoveFromParent();
    if (const Ref<IAsset> asset = std::exchange(shownAsset_, nullptr))
        asset->Unload();
}

}   // namespace Brastel
