/*
 * Plays an opening animation: four squares fly in from the four sides, spin and grow as one block,
 * then flip over into a tree, below which a second picture fades in. Each step starts the next
 * through a delayed call or the end of a tween, bound to callbacks_. The steps share squares_,
 * whose position and size decide where the tree and the last picture go.
 */
#include "Brastel/Animation/Splash/Quandrel.h"

#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"

namespace Brastel {
namespace {

constexpr double GAP = 5;   // pixels from the middle of the block to each square
// A whole number, so that the block stands upright again when the flip begins.
constexpr double TURNS = 10;

}   // namespace

Quandrel::Quandrel(Stage& stage, Callback onReady)
    : FolderSplash(stage,
                   {.folder = "assets/global/quandrel",
                    .pictures = {"tree.png", "presents.png"},
                    .atlas = "",
                    .sounds = {"ding.mp3"},
                    .errorName = "PeluSplashError"},
                   std::move(onReady)) {}

void Quandrel::PlacePictures() {
    page().AddChild(squares_);
}

void Quandrel::Animate() {
    const double width = stage().width();
    const double height = stage().height();
    const double side = 0.15 * width;
    const double middle = width / 2;
    const double line = 0.25 * height;
    const struct {
        Color color;
        Point from, to;
    } SQUARES[] = {
        {0xFFFFDA1F, {-side, line}, {middle - side - GAP, line}},
        {0xFFF53862, {middle, -side}, {middle, line - GAP}},
        {0xFF13CCCC, {middle - side, height + side}, {middle - side, line + side + GAP}},
        {0xFF936644, {width + side, line + side}, {middle + GAP, line + side}},
    };
    for (const auto& [color, from, to] : SQUARES) {
        const auto square = Create<Quad>(side, side, color);
        square->SetPosition(from);
        squares_->AddChild(square);
        CentralAnimator().Animate(*square, 1).MoveTo(to.x, to.y);
    }
    // One second is also how long each square travels, so a single call serves all four.
    CentralAnimator().DelayCall(callbacks_.Bind([this] { WhirlSquares(); }), 1);
}

void Quandrel::WhirlSquares() {
    squares_->AlignPivot(0.5, 0.5);
    // On a stage 768 wide the block measures 2 * 115.2 + 2 * 5 = 240.4, so it grows by 499.2 /
    // 240.4, about 2.08.
    CentralAnimator()
        .Animate(*squares_, 3, EaseInOut)
        .ScaleTo(0.65 * stage().width() / squares_->width())
        .Rotation(TURNS * 2 * PI)
        .OnComplete(callbacks_.Bind([this] { TurnSquaresIntoTree(); }));
}

void Quandrel::TurnSquaresIntoTree() {
    squares_->AlignPivot(0, 0);
    const auto tree = Create<Image>(Picture("tree.png"));
    tree->SetScale(squares_->width() / tree->width());
    // Read after scaling and before the flip, which takes squares_ out of its parent; the picture
    // below needs the tree's final bottom edge.
    const double bottom = squares_->y() + tree->height();
    CentralAnimator().DelayCall(callbacks_.Bind([this, tree] {
        flip_.AnimateFlip(*squares_, *tree, callbacks_.Bind([this] { Play("ding.mp3"); }));
    }),
                                1);
    CentralAnimator().DelayCall(callbacks_.Bind([this, bottom] { ShowPresents(bottom); }), 2);
}

void Quandrel::ShowPresents(double treeBottom) {
    const Ref<Image> presents = page().AddImage(Picture("presents.png"), {0, 0});
    presents->SetScale(0.3 * stage().width() / presents->width());
    // The top edge lies halfway between the tree and the bottom of the stage: 700 and 1280 give
    // 990.
    presents->SetPosition({(stage().width() - presents->width()) / 2, (treeBottom + stage().height()) / 2});
    presents->SetAlpha(0);
    CentralAnimator().Animate(*presents, 1).Alpha(1).OnComplete(callbacks_.Bind([this] { AnimationIsDone(); }));
}

void Quandrel::Dispose() {
    FolderSplash::Dispose();
    stage().RemoveChildren();
}

}   // namespace Brastel
