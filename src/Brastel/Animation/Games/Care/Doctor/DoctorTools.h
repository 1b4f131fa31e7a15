#pragma once

#include "Brastel/Animation/Games/Care/Doctor/DoctorRules.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"

namespace Brastel {

/// One tool of the box. It is pale until its turn has come; then it can be dragged, and stays where it is let go.
class DoctorTool {
public:
    static constexpr double RETURN_SECONDS = 1.5;

    /// Its pictures are NAME_on and NAME_off.
    DoctorTool(Visit& visit, GameAtlas& atlas, const std::string& name, const Rectangle& place);

    void Switch(bool isOn);
    /// The finger holds it in the middle, at that share of its height. `onUse` comes with every move and the release.
    void StartTracking(double grip, std::function<void(bool isReleased)> onUse);
    void Return(Callback onBack);   // nobody can hold it from now on

    const Ref<Image>& image() const { return on_; }
    Point PointAt(double across, double down) const;   // shares of its size
    /// The part that works, in shares of its size: its upper end, or round its lower left corner.
    Rectangle Head(double height) const;
    Rectangle Tip(double width, double height) const;

private:
    Visit& visit_;
    Ref<Image> on_;
    Ref<Image> off_;
    std::optional<DragDropTracker> tracker_;
};

/// The hand that shows a move again and again, until the child makes it.
class DoctorHint {
public:
    DoctorHint(Visit& visit, GameAtlas& atlas) : visit_(visit), atlas_(atlas) {}

    void Show(Point start, Point target, std::optional<Point> secondTarget);
    void RemoveHandHint();

private:
    void Move(Point start, Point target, std::optional<Point> secondTarget);

    Visit& visit_;
    GameAtlas& atlas_;
    Ref<Image> hand_;
};

}   // namespace Brastel
