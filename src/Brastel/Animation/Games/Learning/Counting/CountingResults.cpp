/*
 * Builds the popup with the results of the counting game: three lines of label, equal sign and
 * digits, put together from pictures of the atlas. The lines are laid out in pixels of the popup's
 * picture, and only then is the popup scaled to the stage as a whole.
 */
#include "Brastel/Animation/Games/Learning/Counting/CountingResults.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel {
namespace {

/// In pixels of the popup's picture; what stands on it is drawn at twice its size.
struct ResultLine {
    const char* label;
    double labelY, signY, numberY;
};
constexpr double LABEL_X = 209;

void AddResultLine(Container& popup, GameAtlas& atlas, const ResultLine& line, std::uint32_t number) {
    double x = LABEL_X;
    // Each call moves x on by the width it has just drawn, so the order of the calls is the order
    // on the line. The scale has to be set before the width is read: a digit 60 pixels wide takes
    // up 30.
    const auto append = [&](const std::string& texture, double y) {
        const Ref<Image> image = popup.AddImage(atlas.Get(texture), {x, y});
        image->SetName(texture);
        image->SetScale(0.5);
        image->SetSmoothing(Smoothing::TRILINEAR);
        x += image->width();
    };
    append(line.label, line.labelY);
    append("equal", line.signY);
    for (const char digit : std::to_string(number))
        append(std::string("num_") + digit, line.numberY);
}

}   // namespace

void PrintResults(Visit& visit, GameAtlas& atlas, const CountingResults& results) {
    const Ref<Container> popup = Create<Container>();
    popup->SetName("results");
    const Ref<Image> background = popup->AddImage(atlas.Get("results_pop_up"), {0, 0});
    AddResultLine(*popup, atlas, {"right_answers", 120, 130, 125}, results.correctAnswers);
    AddResultLine(*popup, atlas, {"wrong_answers", 258, 265, 258}, results.wrongAnswers);
    AddResultLine(*popup, atlas, {"time", 415, 425, 425}, results.seconds);

    const double width = visit.stageWidth();
    const double height = visit.stageHeight();
    // The background becomes 0.8 of the shorter side high: 480 on a stage of 1000 by 600. An
    // upright or square stage takes off another 15 percent, which leaves 408 at 600 by 1000.
    popup->SetScale(0.8 * std::min(width, height) / background->height() * (width > height ? 1 : 0.85));
    popup->SetPosition({(width - popup->width()) / 2, (height - popup->height()) / 2});

    const Ref<Quad> shade = Create<Quad>(width, height, BLACK);
    shade->SetAlpha(0.5);
    visit.screen().AddChild(shade);
    visit.screen().AddChild(popup);
}

}   // namespace Brastel
