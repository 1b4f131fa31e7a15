/*
 * Fills a region by a breadth-first flood, as a plain measure for a faster fill. Fill runs one
 * pass from the start pixel, and a second one through the fill colour if the first met paint that
 * was already there. A pass decides by lineArt and colors, writes what is seen to overlay and the
 * plain colour to colors, and tints the surroundings of the outlines at its end.
 */
#pragma once

#include "Brastel/Assets/FloodFillNoStopColor.h"

#include <array>
#include <deque>
#include <set>
#include <utility>
#include <vector>

namespace Brastel {

/// The fill of a colouring page as one would explain it: pixel after pixel, with a queue. FloodFillNoStopColor must
/// give the same pictures, only sooner.
class SlowFill {
public:
    const Bitmap& lineArt;
    Bitmap& colors;
    Bitmap& overlay;
    Color fillColor;
    AtOutlines atOutlines = AtOutlines::STOP;
    const Bitmap* pattern = nullptr;
    bool erases = false;
    int passCount = 0;

    void Fill(int x, int y, Color target) {
        if (lineArt.Contains(x, y) && Pass(x, y, target))
            Pass(x, y, fillColor);
    }

private:
    static constexpr Color WHITE_PIXEL = 0xFFFFFFFF;
    using Pixel = std::pair<int, int>;

    Color PaintAt(int x, int y) const {
        return pattern ? pattern->Pixel(x % pattern->width(), y % pattern->height()) : fillColor;
    }

    bool Pass(int startX, int startY, Color target) {
        ++passCount;
        std::deque<Pixel> queue{{startX, startY}};
        // Pixels are marked when they enter the queue, not when they leave it, so none is handled
        // twice in a pass. The index runs row by row: with a width of 10, pixel (3, 2) is 23.
        std::vector<char> isQueued(lineArt.pixels().size());
        isQueued[std::size_t(startY) * lineArt.width() + startX] = 1;
        std::set<Pixel> borders;
        bool hasMetPaint = false;
        while (!queue.empty()) {
            const auto [x, y] = queue.front();
            queue.pop_front();
            const Color line = lineArt.Pixel(x, y);
            const Color color = colors.Pixel(x, y);
            if (!erases && line != WHITE_PIXEL)
                for (int dx = -1; dx <= 1; ++dx)
                    for (int dy = -1; dy <= 1; ++dy)
                        if (lineArt.Contains(x + dx, y + dy))
                            borders.insert({x + dx, y + dy});
            if (color == target && (atOutlines == AtOutlines::GO_ON || line == WHITE_PIXEL)) {
                overlay.SetPixel(x, y, erases ? line : PaintAt(x, y));
                colors.SetPixel(x, y, erases || line != WHITE_PIXEL ? line : fillColor);
                // Diagonal neighbours are left out, so a diagonal outline one pixel wide still
                // holds the paint back.
                for (const auto& next : std::array<Pixel, 4>{{{x - 1, y}, {x, y - 1}, {x, y + 1}, {x + 1, y}}})
                    if (lineArt.Contains(next.first, next.second) &&
                        !std::exchange(isQueued[std::size_t(next.second) * lineArt.width() + next.first], 1))
                        queue.push_back(next);
            } else if (color == PaintAt(x, y)) {
                hasMetPaint = true;
            }
        }
        // Tinting waits until the queue is empty, because it can change colors, which the
        // comparison with target still reads during the flood.
        if (fillColor != 0xFF000000)
            for (const auto& [x, y] : borders)
                TintBorder(x, y);
        return hasMetPaint;
    }

    void TintBorder(int x, int y) {
        // The tint starts from lineArt and not from overlay, so a second pass does not darken it
        // further. Paint 200 on a line of 128 gives 200 * 128 / 255 = 100 in that channel.
        Color tinted = lineArt.Pixel(x, y);
        if (const Color paint = PaintAt(x, y); paint != WHITE_PIXEL)
            tinted = MakeColor(255, std::uint8_t(RedOf(paint) * RedOf(tinted) / 255),
                               std::uint8_t(GreenOf(paint) * GreenOf(tinted) / 255),
                               std::uint8_t(BlueOf(paint) * BlueOf(tinted) / 255));
        overlay.SetPixel(x, y, tinted);
        if (atOutlines == AtOutlines::STOP_AND_TINT)
            colors.SetPixel(x, y, tinted);
    }
};

}   // namespace Brastel
