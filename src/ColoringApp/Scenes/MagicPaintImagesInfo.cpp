/*
 * Turns XML about pictures into the pixels and colours that a run of the wand begins with. A
 * picture's element is parsed when first asked for, and the result is kept. Parsing separates
 * single pixels, which go into each run, from groups, of which a run takes one choice. Chance
 * enters only in RandomizePixels and RandomizeColor, so one parsed picture serves many different
 * runs.
 */
#include "ColoringApp/Scenes/MagicPaintImagesInfo.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"

#include <algorithm>
#include <string_view>
#include <utility>

namespace ColoringApp {

namespace {

/// Colours for what should look like itself. One that stands here more often is chosen more often.
struct SpecialColors {
    std::string_view id;
    std::string_view subId;
    std::vector<Color> colors;
};
// Built at the first call and kept until the program ends, so SpecialColorsOf can hand out
// pointers into it. Of the nine entries for "body", three are 0xFBCE9A.
const std::vector<SpecialColors>& AllSpecialColors() {
    static const std::vector<Color> eyes{0x00FFFF, 0x00FFFF, 0x008000, 0x00FF00, 0x008080};
    static const std::vector<SpecialColors> all{
        {"body", "", {0xD2B58D, 0xFBCE9A, 0xFBCE9A, 0xFBCE9A, 0xFFDCB1, 0xE5C298, 0xE4B98F, 0xE3A173, 0xBE723C}},
        {"colored_eyes", "", {0x00FFFF, 0x00FFFF, 0x00FFFF, 0x008000, 0x00FF00}},
        {"lips",
         "",
         {0xF85713, 0xD4261D, 0xAF1D2A, 0xE18496, 0xE81F4D, 0xFE3D90, 0xA0404E, 0xA11E6A, 0x74073E, 0x74073E, 0xBD655B,
          0xFD4E9B, 0x902A8D, 0xE58B2A}},
        {"unicorn",
         "body",
         {0xFECCE9, 0xFFB1E1, 0xD97BFF, 0xA24CF5, 0xCC1C7F, 0x5CD1DB, 0x823B8B, 0xFFFFFF, 0x470D59, 0x17ABFF, 0x0C3EAF,
          0x994B96, 0xFFDDFE, 0xD31D34, 0xA6537D, 0xFFEF93, 0x07AFE3, 0xFFC466}},
        {"unicorn", "eyes", eyes},
        {"dino", "body", {0x3CDFDA, 0xD36DDA, 0xED7626, 0xBFD743, 0x55760E, 0x9A1119, 0xB52A0D, 0x61AE7A,
                          0xBD8842, 0xC4B406, 0xFECA1F, 0x8B3600, 0xFF58A9, 0x00AD97, 0x00A3CE, 0x0363D4,
                          0xE3BB01, 0x414B7E, 0x473D34, 0x967157, 0x83838D, 0xBC9578}},
        {"dino", "eyes", eyes},
    };
    return all;
}

// An empty subId in the table fits whatever sub_id the group has. Null means that no entry fits,
// and such a group ends up without choices.
const std::vector<Color>* SpecialColorsOf(const XmlElement& group) {
    for (const SpecialColors& special : AllSpecialColors())
        if (special.id == group.Text("id") && (special.subId.empty() || special.subId == group.Text("sub_id")))
            return &special.colors;
    return nullptr;
}

// Without the attribute the result is nullopt and the canvas picks the colour; a list, even an
// empty one, counts as specific.
std::optional<std::vector<Color>> OwnColors(const XmlElement& pixel) {
    if (!pixel.Has("colors"))
        return std::nullopt;
    std::vector<Color> colors;
    for (const std::string& color : Utils::Split(pixel.Text("colors")))
        colors.push_back(ReadUnsigned(color));
    return colors;
}

std::vector<MagicPaintPixelInfo> ReadPixels(const XmlElement& xml) {
    std::vector<MagicPaintPixelInfo> pixels;
    for (const XmlElement& pixel : xml.Children("pixel"))
        pixels.emplace_back(pixel, OwnColors(pixel));
    return pixels;
}

/// What a run chooses one of.
std::vector<std::vector<MagicPaintPixelInfo>> ReadChoices(const XmlElement& group) {
    std::vector<std::vector<MagicPaintPixelInfo>> choices;
    if (!group.Has("id")) {
        for (const XmlElement& choice : group.Children("pixels_group"))
            choices.push_back(ReadPixels(choice));
    } else if (const std::vector<Color>* const colors = SpecialColorsOf(group)) {
        // Each table entry becomes a choice that holds all pixels of the group in that one colour:
        // "colored_eyes" with two pixels gives five choices of two pixels.
        for (const Color color : *colors) {
            choices.emplace_back();
            for (const XmlElement& pixel : group.Children("pixel"))
                choices.back().emplace_back(pixel, std::vector{color});
        }
    }
    // RandomizePixels picks from each group without a check, so empty choices go here and the
    // constructor leaves out groups that have none left.
    std::erase_if(choices, [](const auto& pixels) { return pixels.empty(); });
    return choices;
}

}   // namespace

MagicPaintPixelInfo::MagicPaintPixelInfo(const XmlElement& xml, std::optional<std::vector<Color>> colors)
    : x_(xml.Unsigned("x")), y_(xml.Unsigned("y")), colors_(std::move(colors)) {}

Color MagicPaintPixelInfo::RandomizeColor() const {
    return colors_ && !colors_->empty() ? RandomElement(*colors_) : 0xFFFFFFFF;
}

MagicPaintImageInfo::MagicPaintImageInfo(const XmlElement& xml) : id_(xml.Unsigned("id")), pixels_(ReadPixels(xml)) {
    for (const XmlElement& group : xml.Children("pixels_groups"))
        if (std::vector<Pixels> choices = ReadChoices(group); !choices.empty())
            pixelsGroups_.push_back(std::move(choices));
}

std::vector<MagicPaintPixelInfo> MagicPaintImageInfo::RandomizePixels() const {
    Pixels pixels = pixels_;
    for (const std::vector<Pixels>& choices : pixelsGroups_) {
        const Pixels& chosen = RandomElement(choices);
        pixels.insert(pixels.end(), chosen.begin(), chosen.end());
    }
    Utils::RandomizeVector(pixels);
    // The wand paints no area twice, so pixels with colours must precede others in the same area.
    // Stable keeps the shuffled order: plain a, coloured b, plain c, coloured d become b, d, a, c.
    std::ranges::stable_partition(pixels, &MagicPaintPixelInfo::hasSpecificColors);
    return pixels;
}

MagicPaintImagesInfo::MagicPaintImagesInfo(const XmlElement& xml) {
    // When an id occurs twice, the later element wins.
    for (const XmlElement& image : xml.Children("image_info"))
        elements_.insert_or_assign(image.Unsigned("id"), image);
}

const MagicPaintImageInfo* MagicPaintImagesInfo::ImageInfo(std::uint32_t pictureNumber) {
    const auto element = elements_.find(pictureNumber);
    if (element == elements_.end())
        return nullptr;
    // Parses only when the number is new. Map nodes don't move, so pointers given out earlier stay
    // valid as pictures are added.
    return &images_.try_emplace(pictureNumber, element->second).first->second;
}

}   // namespace ColoringApp
