/*
 * Runs a race on a track of strips stacked upwards, which slides down past a vehicle that stays at
 * one height and changes lanes. The constructor lays out the whole track, but only the two strips
 * that can be in view hang on track_. Scroll moves it by one strip, testing for hits at each
 * update, and NextStrip exchanges the strips and scrolls again until EndRace. The planner is asked
 * for the layout before the race and told the result after it.
 */
#include "Brastel/Animation/Games/Arcade/CarObstacles/CarObstaclesActivity.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/MousePointer.h"
#include "Platform/Display/Quad.h"

#include <array>
#include <cmath>

namespace Brastel {

class CarObstaclesActivity::Play : public Visit {
public:
    explicit Play(CarObstaclesActivity& game) : Visit(game), game_(game) {
        BuildTrack();
        AddButton("go_rt", stageWidth() - BUTTON.x * scale(), 1);
        AddButton("go_lt", 0, -1);
        AddVehicle();
    }

private:
    static constexpr std::array<double, TrackPlanner::LANES> LANE_CENTRES{105, 292.5, 477.5, 665};
    static constexpr Point BUTTON{164, 172};
    static constexpr Point FINISH_LINE{674, 93};
    static constexpr double CAR_SCALE_RATIO = 0.6;
    static constexpr double OBSTACLE_SCALE_RATIO = 0.9;
    static constexpr double START_DELAY = 3;
    static constexpr double BG_TWEEN_DELAY_IN_DEC = 5;   // seconds for each strip
    static constexpr double WIN_OVERLAP = 0.3;           // shares of the vehicle
    static constexpr double LOSS_OVERLAP = 0.1;

    struct Strip {
        Ref<Container> picture = Create<Container>();
        std::vector<Ref<Image>> obstacles;
    };

    void BuildTrack() {
        for (int index = 0; index < TrackPlanner::NUM_BGs; ++index) {
            const Ref<Image> ground = strips_[index].picture->AddImage(game_.atlas_.Get("act_car_bg"), {});
            ground->SetWidth(stageWidth());
            ground->SetHeight(stageHeight() + 1);   // strips overlap, for they stand between pixels
            strips_[index].picture->SetY(-index * stageHeight());
        }
        const Point finish = FINISH_LINE * scaleX();
        const TrackPlanner::Track track = game_.planner_.Plan(finish.y / stageHeight());
        for (const TrackPlanner::Row& row : track.rows)
            for (const TrackPlanner::Block& block : row.blocks)
                AddObstacle(row, block);
        finishLine_ = strips_[TrackPlanner::FINISH_STRIP].picture->AddImage(
            game_.atlas_.Get("finish_line"), {(stageWidth() - finish.x) / 2, (1 - track.finishTop) * stageHeight()});
        finishLine_->SetWidth(finish.x);
        finishLine_->SetHeight(finish.y);
        track_->AddChild(strips_[0].picture);
        // The later strip goes in at index 0, beneath the nearer one, so it does not cover what
        // sticks out over the nearer strip's upper edge.
        track_->AddChild(strips_[1].picture, 0);
        screen().AddChild(track_);
    }

    void AddObstacle(const TrackPlanner::Row& row, const TrackPlanner::Block& block) {
        const Ref<Image> image = game_.atlas_.NewImage(block.texture);
        image->SetName("obstacle");
        image->SetScale(scale() * (block.isParkedCar ? CAR_SCALE_RATIO : OBSTACLE_SCALE_RATIO));
        // Rows are measured from the strip's lower edge as shares of its height, and shift lowers
        // a block: on a stage 1000 high, top 0.75 and shift 0.1 give y = (1 - 0.65) * 1000 = 350.
        image->SetPosition(
            {LaneCentre(block.lane) - image->width() / 2, (1 - (row.top - block.shift)) * stageHeight()});
        strips_[row.strip].picture->AddChild(image);
        strips_[row.strip].obstacles.push_back(image);
    }

    void AddButton(const std::string& name, double x, int lanes) {
        const Ref<Image> button = screen().AddImage(game_.atlas_.Get(name), {x, stageHeight() - BUTTON.y * scale()});
        button->SetName(name);
        button->SetWidth(BUTTON.x * scale());
        button->SetHeight(BUTTON.y * scale());
        OnTap(button, [this, lanes] { Steer(lanes); });
    }

    void AddVehicle() {
        vehicle_ = game_.atlas_.NewImage("airplane_" + std::to_string(RandomInteger(1, 3)));
        vehicle_->SetName("vehicle");
        // The size is read before SetScale, so the touch area is as large as the unscaled picture:
        // at scale() 1 a picture 200 wide is shown 120 wide but can be grabbed over 200.
        touchArea_ = Create<Quad>(vehicle_->width(), vehicle_->height(), WHITE);
        touchArea_->SetAlpha(0);
        vehicle_->SetScale(scale() * CAR_SCALE_RATIO);
        const double y = stageHeight() - 1.2 * BUTTON.y * scale() - vehicle_->height() / 2;
        for (const Ref<DisplayObject>& object : {Ref<DisplayObject>(vehicle_), Ref<DisplayObject>(touchArea_)}) {
            object->AlignPivot(0.5, 0.5);
            object->SetPosition({LaneCentre(lane_), y});
            screen().AddChild(object);
        }
    }

    double LaneCentre(int lane) const { return std::trunc(LANE_CENTRES[lane] * scaleX()); }

    void Start() override {
        OnTouches([this](const TouchEvent& event) { FollowSwipe(event); });
        After(START_DELAY, [this] { Scroll(); });
    }

    // Follows one finger that went down on the vehicle and judges it only when it lifts, so even a
    // long swipe moves one lane. A cancelled touch, or one below the tolerance, moves none. Once
    // the finger has ended or is missing from the event, a new one may take its place.
    void FollowSwipe(const TouchEvent& event) {
        if (!isOver_ && event.TouchOn(*touchArea_))
            MousePointer::Show(MousePointer::Form::HAND);
        if (const Touch* const touch = swipingFinger_ ? event.TouchWithId(*swipingFinger_) : nullptr) {
            if (touch->phase != TouchPhase::ENDED)
                return;
            const double dx = touch->position.x - touch->startPosition.x;
            if (!touch->isCancelled && std::abs(dx) >= ButtonClickTracker::TAP_TOLERANCE())
                Steer(dx > 0 ? 1 : -1);
        }
        const Touch* const next = event.TouchOn(*touchArea_, TouchPhase::BEGAN);
        swipingFinger_ = next ? std::optional(next->id) : std::nullopt;
    }

    void Steer(int lanes) {
        if (isOver_)
            return;
        game_.gameInfo().soundMngr().PlayClickSound();
        // In an outer lane a step outward changes nothing, though the click still sounds.
        lane_ = std::clamp(lane_ + lanes, 0, TrackPlanner::LANES - 1);
        vehicle_->SetX(LaneCentre(lane_));
        touchArea_->SetX(LaneCentre(lane_));
    }

    // Strip n lies at -n * stageHeight(), so moving the track to (strip_ + 1) * stageHeight()
    // brings the next strip onto the whole screen.
    void Scroll() {
        animator()
            .Animate(*track_, BG_TWEEN_DELAY_IN_DEC)
            .Y((strip_ + 1) * stageHeight())
            .OnUpdate([this] { TestHits(); })
            .OnComplete([this] { NextStrip(); });
    }

    void NextStrip() {
        // The last update of the tween may already have ended the race in TestHits.
        if (isOver_)
            return;
        strips_[strip_++].picture->RemoveFromParent();
        // On the last strip the race is won even if TestHits did not see the finish; the return
        // also keeps strip_ + 1 inside strips_ below.
        if (strip_ == TrackPlanner::NUM_BGs - 1)
            return EndRace(true);
        track_->AddChild(strips_[strip_ + 1].picture, 0);
        Scroll();
    }

    void TestHits() {
        // The finish is tested before the obstacles, so it wins if both limits are passed in one
        // update. It counts only once its strip can be in view.
        if (strip_ + 1 >= TrackPlanner::FINISH_STRIP && Overlap(*finishLine_) > WIN_OVERLAP)
            return EndRace(true);
        for (const int strip : {strip_, strip_ + 1})
            for (const Ref<Image>& obstacle : strips_[strip].obstacles)
                if (Overlap(*obstacle) > LOSS_OVERLAP)
                    return EndRace(false);
    }

    // The share is of the vehicle's area, not the object's: a vehicle of 100 by 200 that shares 20
    // by 150 with an obstacle has 3000 / 20000 = 0.15, which is over LOSS_OVERLAP.
    double Overlap(const DisplayObject& object) const {
        const Rectangle vehicle = vehicle_->StageBounds();
        return vehicle.Intersection(object.StageBounds()).area() / vehicle.area();
    }

    void EndRace(bool hasWon) {
        // Later calls stop here, so each race is logged and learned from once.
        if (std::exchange(isOver_, true))
            return;
        animator().RemoveTweensOf(*track_);
        game_.gameInfo().flurry().LogEvent("cars_obstacle_activity",
                                           Value::Record({{"result", hasWon ? "win" : "lose"}}));
        hasWon ? sounds().PlayFeedback() : sounds().PlayOneOf(game_.failSounds_);
        game_.planner_.Learn(hasWon);
        After(hasWon ? 4 : 3, [this] { End(); });
    }

    CarObstaclesActivity& game_;
    std::array<Strip, TrackPlanner::NUM_BGs> strips_;
    Ref<Container> track_ = Create<Container>();   // holds the two strips that can be seen
    Ref<Image> finishLine_;
    Ref<Image> vehicle_;
    Ref<Quad> touchArea_;
    int strip_ = 0;
    int lane_ = RandomInteger(0, TrackPlanner::LANES - 1);
    std::optional<int> swipingFinger_;
    bool isOver_ = false;
};

CarObstaclesActivity::CarObstaclesActivity(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND),
      atlas_(assets().AddAtlas(RequiredText(xml, "folder") + "/cars_obstacles_activity")),
      failSounds_(assets().AddSounds(xml.RequiredChild("fail_sounds"))) {}

// Each visit gets a new track and lane, while the planner stays with the game from race to race.
std::unique_ptr<Visit> CarObstaclesActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
