/*
 * Puts masks on a red board inside a scene and compares what is left of the red with rows of
 * letters. The tests go from the shape of a single mask to its place in the tree, to a masked
 * board within a masked scene, and to siblings drawn after a masked object. Most look at a bitmap,
 * and the last also draws a frame on the window itself, where rows are counted the other way.
 */
#include "Drawing.h"
#include "Platform/Display/Container.h"

namespace Platform {
namespace {

/// A red board of 6 × 4 pixels on a container of its own.
class Masks : public Drawing {
protected:
    Ref<Container> scene = Create<Container>();
    Ref<Container> board = Create<Container>();

    Masks() {
        board->AddChild(MakeQuad({0, 0, 6, 4}, 'r'));
        scene->AddChild(board);
    }
    // Makes one mask of two rectangles. Where they overlap, the area still counts as covered once,
    // also when the mask is inverted.
    static Ref<Container> Two(const Rectangle& first, const Rectangle& second) {
        Ref<Container> both = Create<Container>();
        both->AddChild(MakeQuad(first, 'g'));
        both->AddChild(MakeQuad(second, 'g'));
        return both;
    }
};

TEST_F(Masks, ShowWhatTheyCoverOrLeaveFree) {
    // A quarter turn about its corner at (4, 1) makes the 2 × 3 rectangle cover columns 1 to 3 and
    // rows 1 and 2, the same area as the plain rectangle of the first case.
    const Ref<DisplayObject> turned = MakeQuad({4, 1, 2, 3}, 'g');
    turned->SetRotation(PI / 2);   // reaches to the left now
    const Ref<DisplayObject> unseen = MakeQuad({1, 1, 2, 2}, 'g');
    // A mask counts by its shape, so neither an alpha of 0 nor being invisible may weaken it.
    unseen->SetAlpha(0);
    unseen->SetVisible(false);
    const struct {
        const char* what;
        Ref<DisplayObject> mask;
        bool isInverted;
        Rows seen;
    } CASES[] = {
        {"rectangle", MakeQuad({1, 1, 3, 2}, 'g'), false, {"......", ".rrr..", ".rrr..", "......"}},
        {"inverted rectangle", MakeQuad({1, 1, 3, 2}, 'g'), true, {"rrrrrr", "r...rr", "r...rr", "rrrrrr"}},
        {"turned rectangle", turned, false, {"......", ".rrr..", ".rrr..", "......"}},
        {"unseen rectangle", unseen, false, {"......", ".rr...", ".rr...", "......"}},
        {"overlapping rectangles", Two({0, 0, 3, 2}, {2, 1, 3, 2}), false, {"rrr...", "rrrrr.", "..rrr.", "......"}},
        {"what two leave free", Two({0, 0, 3, 2}, {2, 1, 3, 2}), true, {"...rrr", ".....r", "rr...r", "rrrrrr"}},
        {"picture's opaque pixels", MakeImage({"g..", "hg.", ".gg"}), false, {"r.....", "rr....", ".rr...", "......"}},
        {"empty", MakeQuad({0, 0, 0, 0}, 'g'), false, {"......", "......", "......", "......"}},
    };
    for (const auto& [what, mask, isInverted, seen] : CASES) {
        board->SetMask(mask, isInverted);
        EXPECT_EQ(Look(*scene, 6, 4), seen) << what;
    }
    // Case 6 is the picture with the half transparent 'h'. Its alpha of 0x80 is about 0.502,
    // enough for the default threshold but below 0.6, so that pixel drops out of the second row.
    board->SetMask(CASES[6].mask, false, 0.6);
    EXPECT_EQ(Look(*scene, 6, 4), (Rows{"r.....", ".r....", ".rr...", "......"}))
        << "half transparent, higher threshold";
    board->SetMask(nullptr);
    EXPECT_EQ(Look(*scene, 6, 4), Rows(4, "rrrrrr"));
}

TEST_F(Masks, StandWhereTheyStandInTheTree) {
    // The mask covers columns 3 and 4 of whatever space it stands in. In the space of the board,
    // which is moved by 1, these are columns 4 and 5 of the scene.
    const Ref<Quad> mask = MakeQuad({3, 0, 2, 2}, 'g');
    board->SetX(1);
    board->SetMask(mask);
    EXPECT_EQ(Look(*scene, 6, 2), Rows(2, "....rr")) << "without a parent: in the board's own space";
    scene->AddChild(mask);
    EXPECT_EQ(Look(*scene, 6, 2), Rows(2, "...rr.")) << "on the list: in its own place, and not drawn";
    board->SetMask(nullptr);
    EXPECT_EQ(Look(*scene, 6, 2), Rows(2, ".rrggr")) << "drawn again when it masks nobody";
}

TEST_F(Masks, LieWithinEachOther) {
    for (const bool isInnerInverted : {false, true})
        for (const bool isOuterInverted : {false, true}) {
            // The inner mask is the top row up to column 3 together with the left column, and the
            // outer one the top two rows. With neither inverted, red remains at columns 0 to 3 of
            // row 0 and at column 0 of row 1. With the outer one inverted, it is column 0 of rows
            // 2 and 3.
            board->SetMask(Two({0, 0, 4, 1}, {0, 0, 1, 4}), isInnerInverted);
            scene->SetMask(Two({0, 0, 6, 2}, {0, 0, 0, 0}), isOuterInverted);
            Rows expected(4, "......");
            for (int y = 0; y < 4; ++y)
                for (int x = 0; x < 6; ++x)
                    if (((y == 0 && x < 4) || x == 0) != isInnerInverted && (y < 2) != isOuterInverted)
                        expected[y][x] = 'r';
            EXPECT_EQ(Look(*scene, 6, 4), expected) << isInnerInverted << isOuterInverted;
        }
}

TEST_F(Masks, EndWithTheirObject) {
    board->SetMask(Two({0, 0, 1, 4}, {5, 0, 1, 4}));
    // The blue bar comes after the board in the same scene and must be whole, also in columns 1 to
    // 4, which the board's mask hides.
    scene->AddChild(MakeQuad({0, 2, 6, 1}, 'b'));
    EXPECT_EQ(Look(*scene, 6, 4), (Rows{"r....r", "r....r", "bbbbbb", "r....r"}));

    // The screen counts its rows from below, which must not turn masks upside down.
    window.painter().BeginFrame(WINDOW_SIZE, WINDOW_SIZE, BLACK);
    board->SetMask(MakeQuad({1, 0, 2, 1}, 'g'));
    window.painter().DrawObject(*scene);
    window.painter().EndFrame();
    EXPECT_EQ(ToRows(*window.Picture()->Cropped(0, 0, 6, 3, 0)), (Rows{"krrkkk", "kkkkkk", "bbbbbb"}));
}

}   // namespace
}   // namespace Platform
