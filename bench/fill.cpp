// The fill of a colouring page against OpenCV's floodFill on the same page, which only fills: no overlay, no colour
// map, no tinted outlines. First on an open page of 750 × 750, then, for each page given as a PNG, every area of it;
// there each fill is also compared, pixel by pixel, with the slow one that the tests trust.

#include "Brastel/Assets/FloodFillNoStopColor.h"
#include "Platform/Device/Files.h"
#include "tests/Brastel/Assets/SlowFill.h"

#include <opencv2/imgproc.hpp>

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <functional>
#include <vector>

using namespace Brastel;

namespace {

constexpr int SIDE = 750;
constexpr Color OPEN = 0xFFFFFFFF;
constexpr Color BLUE = 0xFF2090F0;

double Milliseconds(const std::function<void()>& work) {
    const auto start = std::chrono::steady_clock::now();
    work();
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count();
}

cv::Mat ToOpenCv(const Bitmap& page) {
    cv::Mat mat(page.height(), page.width(), CV_8UC3);
    for (int y = 0; y < page.height(); ++y)
        for (int x = 0; x < page.width(); ++x) {
            const Color color = page.Pixel(x, y);
            mat.at<cv::Vec3b>(y, x) = {BlueOf(color), GreenOf(color), RedOf(color)};
        }
    return mat;
}

void FillWithOpenCv(cv::Mat& page, int x, int y) {
    cv::floodFill(page, {x, y}, {0xF0, 0x90, 0x20}, nullptr, {}, {}, 4);
}

/// Some flowers, all in one open area.
Ref<Bitmap> OpenPage() {
    const Ref<Bitmap> page = Create<Bitmap>(SIDE, SIDE, OPEN);
    for (int flower = 0; flower < 30; ++flower)
        for (int y = -20; y <= 20; ++y)
            for (int x = -20; x <= 20; ++x)
                if (const int distance = x * x + y * y; distance > 250 && distance < 400)
                    page->SetPixel(70 + flower % 6 * 120 + x, 80 + flower / 6 * 140 + y,
                                   distance > 280 && distance < 360 ? 0xFF000000 : 0xFF909090);
    return page;
}

void MeasureOpenPage() {
    constexpr int ROUNDS = 200;
    const Ref<Bitmap> page = OpenPage();
    const Ref<Bitmap> colors = page->Clone();
    const cv::Mat openCvPage = ToOpenCv(*page);
    cv::Mat openCvColors = openCvPage.clone();
    FloodFillNoStopColor fill(SIDE, SIDE);
    std::vector<double> ours;
    std::vector<double> theirs;
    for (int round = 0; round < ROUNDS; ++round) {   // in turns, so that a busy machine slows both
        colors->Copy(*page, 0, 0, SIDE, SIDE, 0, 0);
        openCvPage.copyTo(openCvColors);
        ours.push_back(Milliseconds([&] { fill.Fill(*page, 5, 5, OPEN, BLUE, *colors); }));
        theirs.push_back(Milliseconds([&] { FillWithOpenCv(openCvColors, 5, 5); }));
    }
    std::ranges::sort(ours);
    std::ranges::sort(theirs);
    std::printf("open page: %.3f ms (OpenCV %.3f ms), the slowest tenth from %.3f ms (%.3f ms)\n", ours[ROUNDS / 2],
                theirs[ROUNDS / 2], ours[ROUNDS * 9 / 10], theirs[ROUNDS * 9 / 10]);
}

/// Whether every area was filled as it should be.
bool MeasurePage(const char* file) {
    const Ref<Bitmap> page = DecodePicture(ReadFile(file));
    const Ref<Bitmap> colors = page->Clone();
    const Ref<Bitmap> expectedColors = page->Clone();
    const Ref<Bitmap> expected = Create<Bitmap>(page->width(), page->height());
    cv::Mat openCvColors = ToOpenCv(*page);
    FloodFillNoStopColor fill(page->width(), page->height());
    double ours = 0;
    double theirs = 0;
    int areas = 0;
    for (int y = 0; y < page->height(); ++y)
        for (int x = 0; x < page->width(); ++x) {
            if (colors->Pixel(x, y) != OPEN)
                continue;
            ++areas;
            const Bitmap* overlay = nullptr;
            ours += Milliseconds([&] { overlay = &fill.Fill(*page, x, y, OPEN, BLUE, *colors); });
            theirs += Milliseconds([&] { FillWithOpenCv(openCvColors, x, y); });
            expected->Fill(0);
            SlowFill{*page, *expectedColors, *expected, BLUE}.Fill(x, y, OPEN);
            if (!std::ranges::equal(overlay->pixels(), expected->pixels()) ||
                !std::ranges::equal(colors->pixels(), expectedColors->pixels())) {
                std::printf("%s: the area at %d, %d is wrong\n", file, x, y);
                return false;
            }
        }
    std::printf("%s: %d areas, %.2f ms (OpenCV %.2f ms)\n", file, areas, ours, theirs);
    return true;
}

}   // namespace

int main(int count, char** files) {
    MeasureOpenPage();
    bool isRight = true;
    for (int i = 1; i < count; ++i)
        isRight = MeasurePage(files[i]) && isRight;
    return isRight ? 0 : 1;
}
