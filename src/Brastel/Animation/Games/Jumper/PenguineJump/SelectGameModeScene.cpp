/*
 * Builds the screen on which a mode is chosen, out of two windows put together by the same
 * helpers. A window gets its frame, a zigzag of stands, a character on the lowest of them, a
 * pulsing button and the figure read from JumperStorage. What goes through AddLeadingTo is shown
 * and also answers a tap with the mode of its window, while stands, figures and backdrop are
 * merely shown. The order of the calls is the order of the layers, and the helpers place their
 * pieces by the window's position, so the window has to come first.
 */
#include "Brastel/Animation/Games/Jumper/PenguineJump/SelectGameModeScene.h"

#include "Brastel/Animation/Games/Jumper/Views/Backgrounds.h"
#include "Brastel/Animation/Games/Jumper/Views/Counters.h"
#include "Platform/Display/Filter.h"

namespace Brastel::Jumping {
namespace {

constexpr double CHARACTER_IN_WINDOW = 0.5;   // his pictures are twice as large, for he grows with a tall screen
constexpr Color SHADOW_INK = 0x4A2B63;

}   // namespace

SelectGameModeScene::SelectGameModeScene(const JumperGameInfo& info, const Texture& backdrop,
                                         std::function<void(Mode)> onChosen)
    : info_(info), onChosen_(std::move(onChosen)), scale_(info.visit.scale()) {
    const Ref<Image> window = info.mainAtlas.NewImage("selection");
    // Of a picture 300 wide and 280 high, 280 by 240 count as the window itself.
    innerWidth_ = window->width() * 14 / 15;
    innerHeight_ = window->height() * 6 / 7;
    AddChild(StillPicture(info.visit, backdrop));
    // The inner width is centred, not the picture's, or the free strip on the right would push the
    // window to the left. On a stage 640 wide, an inner width of 280 begins at 180.
    const Point corner{(info.visit.stageWidth() - innerWidth_) / 2, 200 * scale_};
    CreateSleepyMode(corner);
    CreateJumpyMode(corner + Point{0, window->height() + 20 * scale_});
}

void SelectGameModeScene::CreateSleepyMode(Point corner) {
    const Ref<Image> window = AddWindow(Mode::SLEEPY, corner);
    const Ref<Clip> character = info_.visit.NewClip(info_.character.Frames("idle_"));
    character->SetFilter(Create<GlowFilter>(SHADOW_INK, 0.25, 1, Point{3, 3} * scale_));
    AddCharacter(Mode::SLEEPY, character, *AddTiles(*window));
    AddPlayButton(Mode::SLEEPY, corner + Point{innerWidth_ / 2, innerHeight_ / 2});
    AddStats(*window, JumperStorage::GetLevel(), "box_level");
}

void SelectGameModeScene::CreateJumpyMode(Point corner) {
    const Ref<Image> window = AddWindow(Mode::JUMPY, corner);
    const auto sky =
        Create<InfiniteBackground>(info_.mainAtlas.Get("jumpy_mode_bg"), innerWidth_, innerHeight_, 2 * scale_);
    // With an inner height of 280 the rim is 20, and the pane is 240 high.
    const double rim = innerHeight_ / 14;   // the sky passes behind the frame
    const auto pane = Create<Quad>(innerWidth_, innerHeight_ - 2 * rim);
    // The pane is placed within the sky, so the rim alone is its offset. The sky moves its two
    // pictures and not itself, and therefore the pane stays where it is while they pass.
    pane->SetY(rim);
    sky->SetPosition(corner);
    sky->SetMask(pane);
    sky->Run();
    AddLeadingTo(Mode::JUMPY, sky);

    const Ref<Image> tile = AddTiles(*window);
    const Ref<Texture> rising = info_.character.Get("jump_up");
    const Ref<Texture> falling = info_.character.Get("jump_fall");
    const auto character = Create<Image>(rising);
    AddCharacter(Mode::JUMPY, character, *tile);
    // He rises to 1.6 of his height above the stand and sinks back, without end. The picture is
    // exchanged at each turn, so he goes up with one and comes down with the other.
    info_.visit.animator()
        .Animate(*character, 0.5, EaseOut)
        .Y(tile->y() - 1.6 * character->height())
        .Repeat(Tween::ENDLESS)
        .Reverse()
        .OnRepeat(
            [&image = *character, rising, falling] { image.SetTexture(image.texture() == rising ? falling : rising); });
    AddPlayButton(Mode::JUMPY, corner + Point{innerWidth_ / 2, window->height() / 2});
    AddStats(*window, JumperStorage::GetBestScore(), "box_score");
}

Ref<Image> SelectGameModeScene::AddWindow(Mode mode, Point corner) {
    const Ref<Image> window = info_.mainAtlas.NewImage("selection");
    window->SetPosition(corner);
    AddLeadingTo(mode, window);
    return window;
}

// Builds from the highest stand to the lowest, so that the last one made is the one to return.
// With stands of 60 by 20 and the lowest at (200, 300), they come to lie at (200, 220), (140, 260)
// and (200, 300).
Ref<Image> SelectGameModeScene::AddTiles(const DisplayObject& window) {
    const Point lowest = window.position() + Point{0.45 * window.width(), 0.7 * window.height()};
    Ref<Image> tile;
    for (int row = 2; row >= 0; --row) {
        tile = info_.mainAtlas.NewImage("nature_stand_3");
        tile->SetPosition(lowest - Point{row % 2 * tile->width(), row * 2 * tile->height()});
        AddChild(tile);
    }
    return tile;
}

void SelectGameModeScene::AddCharacter(Mode mode, const Ref<Image>& character, const DisplayObject& tile) {
    character->SetScale(CHARACTER_IN_WINDOW * scale_);
    // 85 of 100 pixels of his height lie above the stand's upper edge; the other 15 overlap it, so
    // that he seems to stand on it and not behind its edge.
    character->SetPosition(tile.position() +
                           Point{(tile.width() - character->width()) / 2, -0.85 * character->height()});
    AddLeadingTo(mode, character);
}

void SelectGameModeScene::AddPlayButton(Mode mode, Point center) {
    const Ref<Image> button = info_.mainAtlas.NewImage("play");
    button->SetName(std::string("play_") + ModeName(mode));
    // With the pivot in the middle the button swells evenly around its centre, and SetPosition can
    // take that centre as it is.
    button->AlignPivot(0.5, 0.5);
    button->SetPosition(center);
    AddLeadingTo(mode, button);
    info_.visit.animator().Animate(*button, 1).ScaleTo(1.2 * scale_).Repeat(Tween::ENDLESS).Reverse();
}

void SelectGameModeScene::AddStats(const DisplayObject& window, int value, const std::string& caption) {
    const auto stats = Create<SelectGameStats>(info_, value, caption);
    stats->SetPosition(window.position() + Point{30 * scale_, innerHeight_ - stats->height() - 60 * scale_});
    AddChild(stats);
}

void SelectGameModeScene::AddLeadingTo(Mode mode, const Ref<DisplayObject>& object) {
    AddChild(object);
    // Frame, sky, character and button overlap, and each has its own handler, so it does not
    // matter which of them receives the tap. The handler keeps its own copy of the callback and
    // needs nothing of the scene.
    info_.visit.OnTap(object, [onChosen = onChosen_, mode] { onChosen(mode); });
}

}   // namespace Brastel::Jumping
