#include "Platform/Display/TextureAtlas.h"

#include <stdexcept>

namespace Platform {
namespace {

constexpr double LARGEST_FRAME = 8192;

Ref<Texture> ReadPicture(const Texture& whole, const XmlElement& xml) {
    const Rectangle region{xml.Number("x"), xml.Number("y"), xml.Number("width"), xml.Number("height")};
    const bool isRotated = xml.Flag("rotated");
    const double width = isRotated ? region.height : region.width;
    const double height = isRotated ? region.width : region.height;
    Rectangle frame;
    if (xml.Has("frameWidth"))
        frame = {-xml.Number("frameX"), -xml.Number("frameY"), xml.Number("frameWidth"), xml.Number("frameHeight")};

    // Written so that a number which is none ("nan") fails too.
    const auto fits = [](double from, double size, double limit) {
        return from >= 0 && size > 0 && from + size <= limit;
    };
    if (!fits(region.x, region.width, whole.width()) || !fits(region.y, region.height, whole.height()))
        throw std::runtime_error("Picture \"" + xml.Text("name") + "\" lies outside its texture, " + xml.Path());
    if (!frame.isEmpty() || xml.Has("frameWidth"))
        if (!fits(-frame.x, width, frame.width) || !fits(-frame.y, height, frame.height) ||
            !(frame.width <= LARGEST_FRAME && frame.height <= LARGEST_FRAME))
            throw std::runtime_error("Picture \"" + xml.Text("name") + "\" does not fit its frame, " + xml.Path());
    return Create<Texture>(whole, region, frame, isRotated);
}

}   // namespace

TextureAtlas::TextureAtlas(Ref<Texture> texture, const XmlElement& description) : texture_(std::move(texture)) {
    for (const XmlElement& xml : description.Children("picture")) {
        const std::string name = xml.Text("name");
        const Ref<Texture> picture = ReadPicture(*texture_, xml);
        picture->SetName(name);
        pictures_.insert_or_assign(name, picture);
    }
    if (pictures_.empty())
        throw std::runtime_error("No pictures in the atlas " + description.Path());
}

Ref<Texture> TextureAtlas::Find(std::string_view name) const {
    const auto found = pictures_.find(name);
    return found == pictures_.end() ? nullptr : found->second;
}

std::vector<Ref<Texture>> TextureAtlas::FindAll(std::string_view prefix) const {
    std::vector<Ref<Texture>> found;
    for (auto it = pictures_.lower_bound(prefix); it != pictures_.end() && it->first.starts_with(prefix); ++it)
        found.push_back(it->second);
    return found;
}

std::vector<std::string> TextureAtlas::Names(std::string_view prefix) const {
    std::vector<std::string> names;
    for (const Ref<Texture>& picture : FindAll(prefix))
        names.push_back(picture->name());
    return names;
}

void TextureAtlas::Prefer(std::string_view prefix) {
    for (const Ref<Texture>& picture : FindAll(prefix)) {
        pictures_.erase(picture->name());
        picture->SetName(picture->name().substr(prefix.size()));
        pictures_.insert_or_assign(picture->name(), picture);
    }
}

}   // namespace Platform
