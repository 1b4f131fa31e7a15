#include "Platform/Display/TextField.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/Files.h"
#include "Platform/Display/Painter.h"
#include "Platform/Display/Typeface.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <vector>

namespace Platform {
namespace {

constexpr auto TYPEFACE_OF_THE_CONTENT = "assets/global/fonts/Nunito_900Black.ttf";
constexpr double SMALLEST_SIZE = 4;
constexpr double LARGEST_SIZE = 1000;
constexpr double LARGEST_PICTURE = 4096;
constexpr int TAB_LETTERS = 4;

struct LoadedTypeface {
    std::string file;
    std::unique_ptr<Typeface> typeface;
    // Stays true after a failed load too, so a missing file is not tried again for each letter
    // measured.
    bool wasTried = false;
};

LoadedTypeface& Loaded() {
    static LoadedTypeface loaded;
    return loaded;
}

// Null when loading failed. The pointer holds until SetTypeface replaces the typeface, so ask each
// time instead of keeping it.
Typeface* FindTypeface() {
    LoadedTypeface& loaded = Loaded();
    if (!std::exchange(loaded.wasTried, true))
        Guarded("typeface", [&] {
            loaded.typeface = std::make_unique<Typeface>(
                loaded.file.empty() ? Folder::Application().PathOf(TYPEFACE_OF_THE_CONTENT) : loaded.file);
        });
    return loaded.typeface.get();
}

double Advance(char32_t letter) {
    if (letter == '\t')
        return TAB_LETTERS * Advance(' ');
    Typeface* typeface = FindTypeface();
    return typeface ? typeface->Advance(letter) : 0.5;
}

double LineHeight() {
    Typeface* typeface = FindTypeface();
    return typeface ? typeface->lineHeight() : 1.2;
}

double Width(std::u32string_view text) {
    double width = 0;
    for (const char32_t letter : text)
        width += Advance(letter);
    return width;
}

// Decodes without refusing anything: a stray following byte becomes a letter of its own, and a
// sequence cut short gives the bits gathered so far. For example C3 A9: the mask 0x1F leaves 3,
// then 3 << 6 | 0x29 gives E9, which is é.
std::u32string FromUtf8(std::string_view text) {
    std::u32string letters;
    for (std::size_t i = 0; i < text.size();) {
        const auto first = (unsigned char)text[i++];
        const int followers = first < 0xC0 ? 0 : first < 0xE0 ? 1 : first < 0xF0 ? 2 : 3;
        char32_t letter = followers == 0 ? first : first & (0x3F >> followers);
        for (int n = 0; n < followers && i < text.size() && (text[i] & 0xC0) == 0x80; ++n)
            letter = letter << 6 | (text[i++] & 0x3F);
        letters += letter;
    }
    return letters;
}

/// How much of the free room lies before the text.
double ShareBefore(Align align) {
    return align == Align::LEFT ? 0 : align == Align::CENTER ? 0.5 : 1;
}
double ShareBefore(VerticalAlign align) {
    return align == VerticalAlign::TOP ? 0 : align == VerticalAlign::CENTER ? 0.5 : 1;
}

// `pen` and `base` are pixels in the picture, `base` being the baseline, from which `letter.top`
// counts upwards. Coverage goes into alpha alone, and where letters overlap the larger one stays.
void DrawLetter(const Typeface::Letter& letter, int pen, int base, Bitmap& picture) {
    for (int row = 0; row < letter.height; ++row)
        for (int column = 0; column < letter.width; ++column) {
            const int x = pen + letter.left + column;
            const int y = base - letter.top + row;
            const Color coverage = letter.coverage[std::size_t(row) * letter.width + column];
            if (coverage > AlphaOf(picture.Pixel(x, y)))   // neighbours may overlap
                picture.SetPixel(x, y, coverage << 24 | WHITE);
        }
}

/// Lines at font size 1, so that trying a size is only a multiplication.
std::vector<std::u32string> BreakLines(const std::u32string& text, double longest) {
    // Starts with one line, so that `lines.back()` is valid and an empty text still has the height
    // of a line.
    std::vector<std::u32string> lines{U""};
    std::size_t lastSpace = std::u32string::npos;
    double width = 0;
    for (const char32_t letter : text) {
        if (letter == '\n') {
            lines.emplace_back();
            lastSpace = std::u32string::npos;
            width = 0;
            continue;
        }
        if (letter == ' ')
            lastSpace = lines.back().size();
        lines.back() += letter;
        width += Advance(letter);
        // Only the word after the last space moves down. With advances of 0.5 and `longest` 2, "ab
        // cd" reaches 2.5 at the d and becomes "ab" and "cd", the space dropped. A word with no
        // space before it on its line runs over the edge instead.
        if (width > longest && letter != ' ' && lastSpace != std::u32string::npos) {
            std::u32string rest = lines.back().substr(lastSpace + 1);
            lines.back().resize(lastSpace);
            width = Width(rest);
            lines.push_back(std::move(rest));
            lastSpace = std::u32string::npos;
        }
    }
    return lines;
}

}   // namespace

struct TextField::Layout {
    double size = 0;
    std::vector<std::u32string> lines;
    std::vector<double> widths;
    Point text;   // how large all lines are together
    Point box;
    Ref<Texture> picture;   // made when it is first drawn
    Rectangle place;        // of the picture

    // `longest` comes in pixels and is divided by the size to suit BreakLines: 200 pixels at size
    // 20 are 10.
    Layout(const std::u32string& text, double size, double longest)
        : size(size), lines(BreakLines(text, longest / size)) {
        for (const std::u32string& line : lines) {
            widths.push_back(Width(line) * size);
            this->text.x = std::max(this->text.x, widths.back());
        }
        this->text.y = double(lines.size()) * LineHeight() * size;
    }
    bool Fits(double width, double height) const { return text.x <= width && text.y <= height; }
};

// Replaces the whole record, so the old typeface is freed and the next use loads anew. An empty
// name leads back to the content's typeface.
void TextField::SetTypeface(const std::string& file) {
    Loaded() = {file};
}

bool TextField::CanWrite(const std::string& text) {
    const Typeface* typeface = FindTypeface();
    return !typeface || std::ranges::all_of(FromUtf8(text), [&](char32_t letter) { return typeface->Has(letter); });
}

TextField::TextField(double width, double height, std::string text, double size, Color color)
    : text_(std::move(text)), fontSize_(size), color_(color), boxWidth_(width), boxHeight_(height) {}

const TextField::Layout& TextField::layout() const {
    if (layout_)
        return *layout_;
    const std::u32string text = FromUtf8(text_);
    // Without a limit only line feeds break the text; a box that fits itself to the text cannot
    // limit it.
    const double longest = isWrapping_ && !fitsToText_ ? boxWidth_ : std::numeric_limits<double>::max();
    double size = std::clamp(fontSize_, SMALLEST_SIZE, LARGEST_SIZE);
    layout_ = std::make_shared<Layout>(text, size, longest);
    // Each try is 4% smaller, such as 20, 19.2, 18.43, and breaks the lines again, since smaller
    // letters may need fewer lines. The `max` lands exactly on the smallest size, which ends the
    // loop even if the text still does not fit.
    while (shrinksToFit_ && !fitsToText_ && size > SMALLEST_SIZE && !layout_->Fits(boxWidth_, boxHeight_)) {
        size = std::max(SMALLEST_SIZE, size * 0.96);
        layout_ = std::make_shared<Layout>(text, size, longest);
    }
    layout_->box = fitsToText_ ? layout_->text : Point{boxWidth_, boxHeight_};
    return *layout_;
}

Rectangle TextField::textBounds() const {
    // Negative where the text is larger than its box: 140 in a box of 100, centred, begins at -20.
    const Layout& own = layout();
    return {(own.box.x - own.text.x) * ShareBefore(align_), (own.box.y - own.text.y) * ShareBefore(verticalAlign_),
            own.text.x, own.text.y};
}

void TextField::SetText(std::string text) {
    // The same text keeps its layout and picture, so setting it at every step costs little.
    if (text == text_)
        return;
    text_ = std::move(text);
    LayOutAgain();
}

void TextField::SetAlign(Align horizontal, VerticalAlign vertical) {
    align_ = horizontal;
    verticalAlign_ = vertical;
    LayOutAgain();
}

void TextField::SetWrapping(bool isWrapping) {
    isWrapping_ = isWrapping;
    LayOutAgain();
}

void TextField::SetAutoScale(bool shrinksToFit) {
    shrinksToFit_ = shrinksToFit;
    LayOutAgain();
}

void TextField::SetAutoSize(bool fitsToText) {
    fitsToText_ = fitsToText;
    LayOutAgain();
}

void TextField::LayOutAgain() {
    layout_ = nullptr;
    Changed();
}

double TextField::width() const {
    return layout().box.x;
}

double TextField::height() const {
    return layout().box.y;
}

void TextField::SetWidth(double width) {
    // While the box fits itself to the text this has no visible effect, but the value is kept for
    // when that is turned off.
    boxWidth_ = width;
    LayOutAgain();
}

void TextField::SetHeight(double height) {
    boxHeight_ = height;
    LayOutAgain();
}

Rectangle TextField::BoundsThrough(const Matrix& matrix) const {
    return matrix.Apply(Rectangle{0, 0, width(), height()});
}

void TextField::Draw(Painter& painter) {
    // Called to make sure that `layout_` exists; DrawLetters relies on it.
    layout();
    if (!layout_->picture)
        DrawLetters();
    if (layout_->picture)
        painter.DrawTexture(*layout_->picture, layout_->place, color_);
}

void TextField::DrawLetters() {
    Typeface* typeface = FindTypeface();
    const Rectangle bounds = textBounds();
    if (!typeface || bounds.isEmpty())
        return;
    Layout& own = *layout_;
    const double margin = std::ceil(own.size / 4);   // letters may reach a little beyond their line
    // Whole pixels, so that the letters are not blurred by a fractional place. Rounding down the
    // start can lose almost a pixel at the end, hence the + 1: from 5.9, 60 wide, the end is 65.9,
    // but 5 + 60 reaches only 65.
    const Rectangle place{std::floor(bounds.x - margin), std::floor(bounds.y - margin),
                          std::min(LARGEST_PICTURE, std::ceil(bounds.width + 2 * margin) + 1),
                          std::min(LARGEST_PICTURE, std::ceil(bounds.height + 2 * margin) + 1)};
    Bitmap picture(int(place.width), int(place.height));
    for (std::size_t line = 0; line < own.lines.size(); ++line) {
        // Each line is aligned within the widest one, and the result is counted from the picture's
        // corner: a line of 60 in a text of 100, centred, starts 20 further in.
        double pen = bounds.x + (own.text.x - own.widths[line]) * ShareBefore(align_) - place.x;
        const double base =
            bounds.y + (double(line) * typeface->lineHeight() + typeface->ascent()) * own.size - place.y;
        for (const char32_t character : own.lines[line]) {
            if (character != '\t')
                DrawLetter(typeface->Draw(character, own.size), int(std::lround(pen)), int(std::lround(base)), picture);
            // The pen keeps its fractions and is rounded only for drawing, so that rounding errors
            // do not add up along the line.
            pen += Advance(character) * own.size;
        }
    }
    own.picture = Texture::FromBitmap(picture);
    own.place = place;
}

}   // namespace Platform
