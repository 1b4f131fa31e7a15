/*
 * Loads a figure's parts picture and two JSON files into a skeleton, plays its animations one
 * after another and saves the sampled pictures as one PNG. The skeleton goes from ReadSkeleton to
 * Film, which fills a sheet with a row for each animation and ten frames across; main encodes and
 * writes it. Failures travel as exceptions to main, which ends with 1, while a wrong number of
 * arguments ends with 2.
 */
#include "Platform/Device/Files.h"
#include "Platform/Device/Window.h"
#include "Platform/Display/RenderTexture.h"
#include "Platform/Figures/Figure.h"

#include <algorithm>
#include <exception>
#include <fstream>
#include <iostream>
#include <stdexcept>

using namespace Platform;

namespace {

constexpr int FRAMES = 10;
constexpr int HEIGHT = 220;    // of a frame
constexpr double ROOM = 1.5;   // around the resting figure, for whoever jumps or reaches out
constexpr Color AIR = 0xFFDDF1EC;

Value ReadJson(const std::string& file) {
    const Bytes text = ReadFile(file);
    return Value::FromJson({reinterpret_cast<const char*>(text.data()), text.size()});
}

Ref<Skeleton> ReadSkeleton(const std::string& path) {
    const Ref<Bitmap> picture = DecodePicture(ReadFile(path + "_parts.png"));
    return Create<Skeleton>(ReadJson(path + "_skeleton.json"), ReadJson(path + "_parts.json"),
                            Texture::FromBitmap(*picture));
}

Ref<Bitmap> Film(const Ref<Skeleton>& skeleton) {
    const auto figure = Create<Figure>(skeleton);
    const Rectangle rest = figure->OwnBounds();
    // Pixels per unit of the figure: at a resting height of 100, 220 / 150 gives 1.47, so the
    // figure itself stands about 147 pixels high.
    const double scale = HEIGHT / (rest.height * ROOM);
    // A slim figure still gets 0.9 of its height as width: 50 wide and 100 high makes 90 * 1.2 *
    // 1.47, cut to 158 pixels.
    const int width = int(std::max(rest.width, rest.height * 0.9) * 1.2 * scale);
    // Corner of the view in the figure's own units: centred across, with 1.4 heights above the
    // feet and 0.1 below.
    const Point origin{rest.center().x - width / scale / 2, rest.bottom() - rest.height * (ROOM - 0.1)};

    const std::vector<std::string> names = skeleton->AnimationNames();
    const auto strips = Create<Bitmap>(width * FRAMES, HEIGHT * int(names.size()), AIR);
    for (std::size_t row = 0; row < names.size(); row++) {
        const double seconds = figure->Play(names[row], 1)->totalSeconds();
        std::cout << names[row] << ": " << seconds << " s\n";
        for (int frame = 0; frame < FRAMES; frame++) {
            strips->Blend(*DrawToBitmap(*figure, width, HEIGHT, origin, scale), frame * width, int(row) * HEIGHT);
            // Comes after the drawing, so a motion of 2 s is shown at 0, 0.2 and so on to 1.8 s.
            figure->AdvanceTime(seconds / FRAMES);
        }
    }
    return strips;
}

}   // namespace

/// Shows how a figure moves: a strip of pictures for each of its motions, in the order of their names.
///
///     film build/release/package/assets/global/figures/land/bear bear.png
int main(int argc, char** argv) try {
    if (argc != 3) {
        std::cerr << "Usage: film FIGURE PICTURE.png\n";
        return 2;
    }
    const Window window("film", 64, 64, Window::Place::MEMORY);
    const Bytes png = EncodePng(*Film(ReadSkeleton(argv[1])));
    std::ofstream file(argv[2], std::ios::binary);
    file.write(reinterpret_cast<const char*>(png.data()), std::streamsize(png.size()));
    // The flush brings out what is still buffered, so a file that did not open or a full disk is
    // noticed here.
    if (!file.flush())
        throw std::runtime_error(std::string("Cannot write ") + argv[2]);
    return 0;
} catch (const std::exception& fault) {
    std::cerr << fault.what() << '\n';
    return 1;
}
