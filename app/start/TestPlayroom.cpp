/*
 * Builds a small playroom of plain squares and reacts to touches on them. The name of its texture
 * tells what a square is, and the handlers read it to decide what a touch does. Pieces and sponges
 * first move with the finger; then a sponge wipes away what is near, and a piece that is let go
 * looks for its shadow.
 */
#include "TestPlayroom.h"

#include "Platform/Display/Image.h"
#include "Platform/Services/Services.h"

#include <cmath>

using namespace Platform;

namespace {

constexpr double SNAPPING_DISTANCE = 3;
constexpr double WIPING_DISTANCE = 45;

std::string ShownBy(const DisplayObject& square) {
    // The cast holds only because AddSquare adds nothing but images; another kind of child would
    // break it.
    return static_cast<const Image&>(square).texture()->name();
}

double DistanceTo(const DisplayObject& square, Point point) {
    return std::hypot(square.x() - point.x, square.y() - point.y);
}

void Tell(const std::string& event, const std::string& what) {
    Services::instance().analytics->ReportEvent(event, Value::Record({{"what", what}}));
}

}   // namespace

TestPlayroom::TestPlayroom() {
    double x = 150;
    // The shadows stand at x 150, 380 and 610, the pieces at 315, 338 and 361: at a width of 120
    // the pieces overlap.
    for (const std::string animal : {"cow", "pig", "hen"}) {
        AddSquare("shadow_" + animal, {x, 300}, 120);
        AddSquare("piece_" + animal, {300 + x / 10, 560}, 120);
        x += 230;
    }
    AddSquare("pane", {384, 950}, 300);
    for (const Point spot : {Point{260, 820}, Point{500, 940}, Point{270, 1080}})
        AddSquare("spot", spot, 20);
    AddSquare("1st_sponge", {80, 950}, 80);
    fly_ = AddSquare("fly", {0, 100}, 30);
    touches_.Listen(*this);
    frames_.Listen(*this);
}

DisplayObject& TestPlayroom::AddSquare(const std::string& name, Point middle, double side) {
    const auto texture = Create<Texture>(Create<TextureStorage>(int(side), int(side)));
    texture->SetName(name);
    const Ref<Image> square = AddImage(texture, middle - Point{side, side} * 0.5);
    square->AlignPivot(0.5, 0.5);
    return *square;
}

void TestPlayroom::Touched(const TouchEvent& event) {
    const Touch* touch = event.TouchOn(*this);
    if (!touch || touch->target.get() == this)
        return;
    DisplayObject& square = *touch->target;
    const std::string name = ShownBy(square);
    const Point point = StageToLocal(touch->position);
    if (name == "fly" && touch->phase == TouchPhase::BEGAN)
        Tell("swatted", name);
    if (!name.starts_with("piece") && !name.ends_with("sponge"))
        return;
    // Moved by the finger's step, not to its position, so the square stays gripped where it was
    // touched.
    square.SetPosition(square.position() + point - StageToLocal(touch->previousPosition));
    if (name.ends_with("sponge"))
        Wipe(point);
    else if (touch->phase == TouchPhase::ENDED)
        Drop(square);
}

void TestPlayroom::Drop(DisplayObject& piece) {
    const std::string animal = ShownBy(piece).substr(std::string("piece_").size());
    for (const Ref<DisplayObject>& shadow : children())
        if (ShownBy(*shadow) == "shadow_" + animal && DistanceTo(*shadow, piece.position()) < SNAPPING_DISTANCE) {
            // No longer touchable, so that a placed piece can't be dragged away or reported again.
            piece.SetTouchable(false);
            Tell("placed", animal);
        }
}

void TestPlayroom::Wipe(Point point) {
    // Walks over a copy, because RemoveChild changes the list of children.
    for (const auto squares = children(); const Ref<DisplayObject>& square : squares)
        if ((ShownBy(*square) == "spot" || square.get() == fly_.get()) && DistanceTo(*square, point) < WIPING_DISTANCE)
            RemoveChild(square);
}
