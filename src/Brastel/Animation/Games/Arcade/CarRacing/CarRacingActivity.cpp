/*
 * Runs one visit to the race, from the start screen with its shop and speed buttons to the crash
 * or the finish line. StartRace swaps the controls for the traffic, and from then on each step
 * calls Drive, which advances the race clock, looks for a crash or a coin and then moves the road
 * and all that lies on it. Both ends go through EndRace, which stores the speed for the next race.
 * The stored score is shared with the shop, so a car chosen there is the one seated when it
 * closes.
 */
#include "Brastel/Animation/Games/Arcade/CarRacing/CarRacingActivity.h"

#include "Brastel/Animation/Games/Arcade/CarRacing/Background.h"
#include "Brastel/Animation/Games/Arcade/CarRacing/RoadSpeed.h"
#include "Brastel/Animation/Games/Arcade/CarRacing/ShopDialog.h"
#include "Brastel/Animation/Games/Arcade/CarRacing/Traffic.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInfra/Widgets/NumberSprite.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Display/ParticleSystem.h"

namespace Brastel {

using namespace CarRacing;

class CarRacingActivity::Play : public Visit {
public:
    // The order of the children is the order of drawing. The road pages are already on the screen,
    // for road_ adds them when it is built; then come the finish line, the smoke, the cars, and
    // the coin tab and controls on top.
    explicit Play(CarRacingActivity& game) : Visit(game), game_(game) {
        road_.SetStageHeightTime(stageHeightTime());
        screen().AddChild(markings_);
        screen().AddChild(smoke_);
        screen().AddChild(street_);
        SeatPlayer();
        AddCoinTab();
        AddControls();
        smoke_->Start();
    }

private:
    static constexpr double CLIP_RATE = 24;
    static constexpr double MUSIC_VOLUME = 0.2;

    // ---- before the race ----

    Ref<Image> NewCar(std::size_t index) {
        const Ref<Image> car = Traffic::NewCentred(cars_.at(index), scale());
        // Counted from 1, since this name is the key into Sounds::ofCar: the car at index 2 is "3"
        // and has the siren.
        car->SetName(std::to_string(index + 1));
        return car;
    }

    // Also runs after each visit to the shop, so the car seated before has to go first. It may
    // empty the whole street because no traffic is there before the race.
    void SeatPlayer() {
        street_->RemoveChildren();
        player_ = NewCar(score_.SelectedCar());
        // The x must be exactly that of a lane, for SwitchLane compares the two for equality.
        player_->SetPosition({lanes_[0], stageHeight() - player_->height()});
        street_->AddChild(player_);
        MoveSmoke();
    }

    void AddCoinTab() {
        // The tab has to be the first child, as ShowCoins measures the digits against ChildAt(0).
        coinTab_->AddImage(game_.items_.Get("play_coins_tab"), {});
        coinTab_->AddChild(digits_);
        coinTab_->SetPosition({25, 25});
        coinTab_->SetScale(scale());
        coinTab_->SetVisible(false);
        screen().AddChild(coinTab_);
    }

    void ShowCoins(bool animate) {
        constexpr double LEFT = 40;
        const DisplayObject& tab = *coinTab_->ChildAt(0);
        digits_->UpdateSprite(std::to_string(score_.TotalNumOfCoins()), animate);
        digits_->SetHeight(0.9 * tab.height());
        digits_->SetScaleX(digits_->scaleY());
        // A long number is squeezed sideways rather than run over the edge: a tab 200 wide leaves
        // it 0.95 * 160 = 152.
        digits_->SetWidth(std::min(digits_->width(), 0.95 * (tab.width() - LEFT)));
        digits_->SetPosition({LEFT, 0.05 * tab.height()});
    }

    // All buttons and the speed display share one container, so that StartRace can take them away
    // at once.
    void AddControls() {
        screen().AddChild(controls_);
        const Point middle{stageWidth() / 2, stageHeight() / 2};
        const Point column{stageWidth() - 82 * scale(), middle.y};
        const auto below = [this](Point place, double units) { return place + Point{0, units * scale()}; };
        AddButton("play_bt", middle, [this] { StartRace(); });
        AddButton("back_bt", Point{84, 88} * scale(), [this] { End(); });
        Image& shop =
            AddButton("car_shop", below(middle, -270), [this] { shop_.ShowDialog(Bind([this] { ShopClosed(); })); });
        shop.SetScale(0.85 * scale());
        animator().Animate(shop, 0.9).ScaleTo(scale()).Repeat(Tween::ENDLESS).Reverse().PauseBetweenRuns(0.1);

        AddControl(Create<Image>(game_.controls_.Get("speed_bg")), "speed_bg", column);
        AddControl(speed_, "speed_clip", column);
        // The stored time need not match a level exactly, so the nearest one is shown. With 17
        // frames a level is worth 0.1 seconds, and 2.0 seconds is level 2; a time above the
        // maximum shows as level 0.
        speed_->SetCurrentFrame(LevelOfTime(stageHeightTime(), speed_->frameCount()));
        AddButton("speed_up", below(column, -196), [this] { ChangeSpeed(1, "speed_up"); });
        AddButton("speed_down", below(column, 200), [this] { ChangeSpeed(-1, "speed_down"); });
    }

    void AddControl(const Ref<Image>& image, const std::string& name, Point middle) {
        image->SetName(name);
        image->AlignPivot(0.5, 0.5);
        image->SetScale(scale());
        image->SetPosition(middle);
        controls_->AddChild(image);
    }

    Image& AddButton(const std::string& name, Point middle, Callback onTap) {
        const Ref<Image> button = Create<Image>(game_.controls_.Get(name));
        AddControl(button, name, middle);
        OnTap(button, [this, onTap = std::move(onTap)] {
            if (traffic_)   // another finger has started the race
                return;
            game_.gameInfo().soundMngr().PlayClickSound();
            onTap();
        });
        return *button;
    }

    void ChangeSpeed(int by, const std::string& event) {
        // At either end the level stays, but the time is still stored anew: 2.5 seconds after an
        // early crash show as level 0, and a tap on speed_down makes them 2.2.
        const int level = std::clamp(speed_->currentFrame() + by, 0, speed_->frameCount() - 1);
        speed_->SetCurrentFrame(level);
        score_.SetTotalTimeToCompleteStageHeight(TimeOfLevel(level, speed_->frameCount()));
        // The road keeps its own step size and StartRace does not set it again, so it has to
        // follow each change here.
        road_.SetStageHeightTime(stageHeightTime());
        Report(event, stageHeightTime());
    }

    void ShopClosed() {
        // The shop has stored its choice before it closes, so the selected car read here is the
        // new one. If nothing was chosen, the same car is seated again.
        SeatPlayer();
        Report("selected_car_id", score_.SelectedCar());
    }

    // ---- the race ----

    void StartRace() {
        // Two fingers can open the shop and press play together. With the shop open the race must
        // not start, for closing it seats the player anew and would empty the street.
        if (shop_.IsActive())
            return;
        controls_->RemoveFromParent();
        ShowCoins(false);
        coinTab_->SetVisible(true);
        player_->SetY(stageHeight());
        smoke_->Clear();   // it drives in from further down
        // The car drives in from the lower edge during the first second, while the steps are
        // already running.
        clock_->Animate(*player_, 1).Y(0.8 * stageHeight());

        // The player's own car is left out, so that it does not also come along as traffic.
        std::vector<Ref<Image>> others;
        for (std::size_t car = 0; car < cars_.size(); ++car)
            if (car != score_.SelectedCar())
                others.push_back(NewCar(car));
        // Must be there before the first Drive, which uses it unchecked. Once set, it also tells
        // the buttons that the race has begun.
        traffic_.emplace(*this, *clock_, game_.items_, game_.sounds_, *player_, std::move(others), stageHeightTime());
        steps_ = EachStep([this] { Drive(); });
        ticks_ = Every(1, [this] { GameEndHandler(); });
        OnTouches([this](const TouchEvent& event) {
            // Only a finger that has just come down counts, not one that moves or rests; several
            // in one event make a single change.
            if (std::ranges::count(event.touches(), TouchPhase::BEGAN, &Touch::phase) > 0)
                SwitchLane();
        });
    }

    void SwitchLane() {
        const bool isLeft = player_->x() == lanes_[0];
        // Between the lanes x equals neither of them, so a tap during the change is ignored.
        if (isOver_ || (!isLeft && player_->x() != lanes_[1]))
            return;
        player_->SetRotation(0);
        // Tilts by 5 degrees towards the new lane and back. 0.05 + 0.2 + 0.05 seconds last as long
        // as the move below.
        clock_->Animate(*player_, 0.05)
            .Rotation((isLeft ? 5 : -5) * PI / 180)
            .Repeat(2)
            .Reverse()
            .PauseBetweenRuns(0.2);
        clock_->Animate(*player_, 0.3).X(lanes_[isLeft ? 1 : 0]);
    }

    void Drive() {
        // The clock comes first, so that the crash and coin checks see the cars where this step
        // has put them.
        clock_->AdvanceTime(1 / STEPS_PER_SECOND);
        if (traffic_->isCrashing())
            return Crash();
        if (const std::optional<Point> place = traffic_->CollectCoin())
            Collect(*place);
        const double dy = road_.DyChangePerFrame();
        road_.Step();
        // Obstacles and coin move by the same amount as the road and so seem to stand on it.
        traffic_->Step(dy);
        MoveSmoke();
        if (sparkle_)
            sparkle_->SetY(sparkle_->y() - dy / 2);
        if (!finishLine_)
            return;
        finishLine_->SetY(finishLine_->y() + dy);
        // The race is won when the middle of the car, not its nose, reaches the lower edge of the
        // line.
        if (player_->y() <= finishLine_->y() + finishLine_->height())
            Succeed();
    }

    // The emitter counts in unscaled units: at scale 2, a car at x 300 smokes at 150.
    void MoveSmoke() { smoke_->SetEmitter(player_->position() * (1 / scale())); }

    void Collect(Point place) {
        sparkle_ = ShowOnce("coin_anim_", place);
        clock_->Animate(*sparkle_, 0.5).Alpha(0);
        // Stored at once, so the coins are kept even if the race ends in a crash.
        score_.SetTotalNumOfCoins(score_.TotalNumOfCoins() + 1);
        ShowCoins(true);
        sounds().Play(game_.sounds_.coin);
    }

    Ref<Clip> ShowOnce(std::string_view prefix, Point middle) {
        const Ref<Clip> clip = NewClip(game_.items_.Frames(prefix), CLIP_RATE);
        clip->AlignPivot(0.5, 0.5);
        clip->SetScale(scale());
        clip->SetPosition(middle);
        street_->AddChild(clip);
        PlayOnce(*clip);
        return clip;
    }

    void GameEndHandler() {
        // The test for equality lets the finish line appear once, while the seconds count on until
        // the race ends.
        if (++secondsDriven_ != TOTAL_GAME_TIME_IN_SEC)
            return;
        // What is already on the road rolls on, so a crash is still possible before the line.
        traffic_->CloseRoad();
        finishLine_ = markings_->AddImage(game_.items_.Get("finish_line"), {});
        finishLine_->SetScale(scaleX());
        finishLine_->SetPosition({208 * scaleX(), -finishLine_->height()});
    }

    // ---- its end ----

    void Succeed() {
        // Has to come before EndRace, which overwrites the time that stageHeightTime reads.
        Report("stage_height_time_completion_success", stageHeightTime());
        sounds().PlayFeedback();
        // The next race is 0.2 seconds faster, 2.2 becoming 2.0, unless that would go below the
        // minimum: 0.6 stays.
        EndRace(TimeAfterSuccess(stageHeightTime()), 3);
    }

    void Crash() {
        Report("stage_height_time_completion_fail", stageHeightTime());
        Report("game_over_timer_in_sec", secondsDriven_);
        // The car's pivot is its middle, so half its height further up is the nose.
        ShowOnce("exp_", {player_->x(), player_->y() - player_->height() / 2});
        sounds().Play(game_.sounds_.explosion);
        // Driving 10 seconds at a time of 1.0 leaves 35, and 1.0 + 35 / 150 is cut to 1.2. After
        // the full 45 seconds nothing is added.
        EndRace(TimeAfterCrash(stageHeightTime(), secondsDriven_), 2);
    }

    // Stopping the steps also freezes clock_, and with it the tweens and delayed calls of the
    // traffic. The wait before leaving therefore must not use that clock. A crash counts as a
    // finished task just as a win does.
    void EndRace(double nextStageHeightTime, double secondsToLook) {
        isOver_ = true;
        game_.TaskIsDone();
        steps_->Stop();
        ticks_->Stop();
        score_.SetTotalTimeToCompleteStageHeight(nextStageHeightTime);
        After(secondsToLook, [this] { End(); });
    }

    /// The music goes on as it is, until its volume is next set.
    void Start() override { usualMusicVolume_ = std::exchange(music().volume, MUSIC_VOLUME); }

    void Stop() override {
        // The sound info belongs to the whole app, so the volume saved by Start has to be put back
        // before it is applied.
        music().volume = usualMusicVolume_;
        game_.gameInfo().musicMngr().RefreshVolume();
    }

    SoundInfo& music() const { return game_.gameInfo().soundMngr().backgroundMusic(); }
    double stageHeightTime() const { return score_.TotalTimeToCompleteStageHeight(); }

    void Report(const std::string& what, double value) const {
        game_.gameInfo().flurry().LogEvent("car_racing_activity", Value::Record({{what, value}}));
    }

    CarRacingActivity& game_;
    // Stands before shop_, which is built with a reference to it.
    GameScore score_;
    ShopDialog shop_{game_.folder_ + "/shop", score_, game_.isFree_};
    Background road_{*this, game_.road_};
    std::array<double, 2> lanes_ = Traffic::Lanes(*this);
    // The index here is the car number of GameScore and the shop, so the order of the frames
    // matters.
    std::vector<Ref<Texture>> cars_ = game_.items_.Frames("car_");
    Ref<Container> markings_ = Create<Container>();
    Ref<ParticleSystem> smoke_ = NewParticles(game_.smoke_);
    Ref<Container> street_ = Create<Container>();
    Ref<Container> coinTab_ = Create<Container>();
    Ref<NumberSprite> digits_ = Create<NumberSprite>(game_.items_.Frames("num_"), "0");
    Ref<Container> controls_ = Create<Container>();
    Ref<Clip> speed_ = Create<Clip>(game_.items_.Frames("speed_level_"));   // never played: a frame for each level
    Ref<Image> player_;
    Ref<Clip> sparkle_;
    Ref<Image> finishLine_;
    Ref<Animator> clock_ = Create<Animator>();   // goes on only while the car drives
    // Empty until the race starts. It refers to the player's image, which must not be replaced
    // from then on.
    std::optional<Traffic> traffic_;
    Ref<Repeat> steps_;
    Ref<Repeat> ticks_;
    double usualMusicVolume_ = 0;
    int secondsDriven_ = 0;
    bool isOver_ = false;
};

// The folder is declared ahead of the atlases in the class, as their paths are built from it.
CarRacingActivity::CarRacingActivity(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND),
      folder_(RequiredText(xml, "folder")),
      isFree_(xml.Text("free_version") == "true"),
      road_(assets().AddAtlas(folder_ + "/background")),
      items_(assets().AddAtlas(folder_ + "/play_items")),
      controls_(assets().AddAtlas(folder_ + "/controls")),
      smoke_(assets().AddParticles(folder_ + "/smoke_particle")),
      sounds_(AddSounds(xml.RequiredChild("sounds"))) {}

CarRacingActivity::Sounds CarRacingActivity::AddSounds(const XmlElement& xml) {
    const auto add = [&](std::string_view child) { return assets().AddSound(xml.RequiredChild(child)); };
    const SoundId horn = add("air_horn_sound");
    const SoundId siren = add("police_car_sound");
    // Cars 4, 6, 7 and 9 have no entry, and Traffic::Honk plays a street sound for them.
    return {.ofCar = {{"1", horn},
                      {"2", horn},
                      {"3", siren},
                      {"5", siren},
                      {"8", add("moped_sound")},
                      {"10", add("truck_sound")},
                      {"11", add("tractor_sound")},
                      {"12", add("bus_sound")}},
            .ofStreet = assets().AddSounds(xml.RequiredChild("bg_sounds_group")),
            .explosion = add("explosion_sound"),
            .coin = add("coin_sound")};
}

std::unique_ptr<Visit> CarRacingActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
