/*
 * Builds the screens on either side of a round: the choice of a level and the result. The choice
 * reports through the caller's level variable, which its tap handlers write directly, and through
 * onPlay. The result lays out its scenery, optional fireworks and witch from its own origin, then
 * shifts itself one stage width to the right. Its movement starts only with Play, which tells a
 * win from a loss by whether the constructor made fireworks.
 */
#include "Brastel/Animation/Games/Arcade/Witch/WitchScreens.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"

namespace Brastel {
namespace {

// Spreads the numbers over the banner with one slot more than there are numbers, which leaves half
// a unit free before the first. On a stage and banner 768 wide, six numbers give seven slots: the
// gap is (768 - 700) / 7, about 9.7, and the first number starts at 50.
void AddLevelNumbers(Visit& visit, Container& screen, GameAtlas& atlas, const Rectangle& banner, std::uint32_t& level) {
    const std::vector<Ref<Texture>> numbers = atlas.Frames("lev_");
    const double unit = 100.0 / 768 * visit.stageWidth();
    const double slots = double(numbers.size() + 1);
    const double gap = (banner.width - unit * slots) / slots;
    const Ref<Image> circle = atlas.NewImage("choose_circle");
    circle->SetScale(visit.scaleX());
    // The circle lies over the chosen number, so it must let taps through.
    circle->SetTouchable(false);
    double x = banner.x + unit / 2;
    for (std::uint32_t index = 0; index < numbers.size(); ++index) {
        const Ref<Image> number = screen.AddImage(numbers[index], {});
        number->SetScale(visit.scaleX());
        number->SetPosition({x, banner.center().y - number->height() / 2});
        x += number->width() + gap;
        if (index == level)
            circle->SetPosition(number->position());
        // The handler keeps a reference to the caller's level, which must therefore outlive this
        // screen's taps. The circle is held by its own Ref.
        visit.OnTap(number, [circle, index, &level](DisplayObject& tapped) {
            circle->SetPosition(tapped.position());
            level = index;
        });
    }
    // Added last, so that the circle is drawn above the numbers.
    screen.AddChild(circle);
}

}   // namespace

Ref<Container> WitchLevelSelection(Visit& visit, GameAtlas& atlas, Point backPlace, std::uint32_t& level,
                                   Callback onPlay) {
    const Ref<Container> screen = Create<Container>();
    visit.screen().AddChild(screen);
    screen->AddChild(visit.AddBackground(atlas.Get("first_bg_activity"), Visit::Fit::MIDDLE));
    // The fraction applies to the room left beside the picture, so 0.5 centres it: a picture 300
    // wide on a stage of 768 starts at 234.
    const auto add = [&](std::string_view name, double across, double y) {   // across: 0 is left, 1 is right
        const Ref<Image> image = atlas.NewImage(name);
        image->SetPosition({across * (visit.stageWidth() - image->width()), y});
        screen->AddChild(image);
        return image;
    };
    const double height = visit.stageHeight();
    add("first_bg_palace", 0.5, 340.0 / 1280 * height);
    const Ref<Image> witch = add("first_bg_witch", 1, 120.0 / 1280 * height);
    add("first_bg_bat", 0, witch->y() + 0.3 * witch->height());

    const Ref<Image> banner = add("levels_banner", 0.5, 1090.0 / 1280 * height);
    banner->SetScale(visit.scaleX());   // as its numbers, which are spaced by the screen's width
    // Scaling has changed the width, so the centring done by add no longer holds.
    banner->SetX((visit.stageWidth() - banner->width()) / 2);
    if (const double adHeight = visit.activity().bannerHeight(); adHeight > 0)
        banner->SetY(height - adHeight - banner->height());
    // The numbers take their places from the banner's bounds, so its scale and position must be
    // final by now.
    AddLevelNumbers(visit, *screen, atlas, banner->Bounds(screen.get()), level);

    const Ref<Image> play = add("play_act_btn", 0.5, 0);
    // The height is known only once the picture exists, hence the provisional 0 above.
    play->SetY((height - play->height()) / 2);
    visit.animator().Add(Utils::TweenIt(*play, "grow"));
    visit.OnTap(play, std::move(onPlay));

    const Ref<Image> back = add("back", 0, 0);
    back->SetPosition(backPlace);
    visit.OnTap(back, [&visit] { visit.End(); });
    return screen;
}

WitchResult::WitchResult(Visit& visit, GameAtlas& witch1, GameAtlas& witch2, bool isWon)
    : visit_(visit), witch_(isWon ? witch1.NewImage("you_win") : witch2.NewImage("you_loose")) {
    // The room left around the witch, measured from the picture made in the initializer list. She
    // is added last, in front of the scenery and fireworks.
    const Point room{visit.stageWidth() - witch_->width(), visit.stageHeight() - witch_->height()};
    if (isWon) {
        AddScenery(witch1.Get("sky"), witch1.Get("you_win_palace"));
        AddFireworks(witch2.Frames("fdk_"));
    } else {
        AddScenery(witch2.Get("you_loose_sky"), witch1.Get("you_loose_palace"));
    }
    witch_->SetPosition({room.x / 2, isWon ? room.y - 100 * visit.scale() : room.y / 2});
    AddChild(witch_);
    SetX(visit.stageWidth());
}

void WitchResult::AddScenery(Ref<Texture> sky, Ref<Texture> palace) {
    AddChild(visit_.AddBackground(std::move(sky), Visit::Fit::MIDDLE));
    const Ref<Image> image = AddImage(std::move(palace), {});
    // The height follows the screen's horizontal scale while the width is stretched to the whole
    // stage. The bottom edge can be aligned only after that.
    image->SetScaleY(visit_.scaleX());
    image->SetWidth(visit_.stageWidth());
    image->SetY(visit_.stageHeight() - image->height());
}

void WitchResult::AddFireworks(const std::vector<Ref<Texture>>& frames) {
    fireworks_ = {visit_.NewClip(frames, 6), visit_.NewClip(frames, 6)};
    for (const Ref<Clip>& clip : fireworks_) {
        clip->SetScale(0.8 * visit_.scale());
        // Both clips stand still until Play, since the result is built before it is shown.
        clip->Stop();
        AddChild(clip);
    }
    const double width = fireworks_[0]->width();
    const double step = 50 * visit_.scale();
    fireworks_[0]->SetPosition({0.05 * width, step});
    fireworks_[1]->SetPosition(
        {visit_.stageWidth() - width - RandomInteger(0, 3) * 0.05 * width, RandomInteger(1, 3) * step});
}

void WitchResult::Play() {
    if (fireworks_.empty()) {
        const double right = visit_.stageWidth() - witch_->width();
        const double y = witch_->y();
        // Here y is half the free height. With a stage 1000 high and a witch of 200, she flies to
        // heights 200, 400, 600 and 400, changing sides each time.
        FlyAbout({{0, y / 2}, {right, y}, {0, (visit_.stageHeight() - witch_->height()) * 0.75}, {right, y}});
    } else {
        fireworks_[0]->Play();
        visit_.After(0.2 * RandomInteger(0, 3), [second = fireworks_[1]] { second->Play(); });
    }
}

// Flies to the first stop in one second and passes the remaining ones on to the next call, until
// none are left. The callback holds a plain this, so the result must exist for the whole flight.
void WitchResult::FlyAbout(std::vector<Point> stops) {
    if (stops.empty())
        return;
    const Point next = stops.front();
    stops.erase(stops.begin());
    visit_.animator().Animate(*witch_, 1).MoveTo(next.x, next.y).OnComplete([this, stops] { FlyAbout(stops); });
}

}   // namespace Brastel
