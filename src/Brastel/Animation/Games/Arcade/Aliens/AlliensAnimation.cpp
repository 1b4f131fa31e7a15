/*
 * Runs a round in which aliens fall to the Earth, one for each slot given to Launch. A fall ends
 * either by a tap, which counts after the explosion, or by landing, which counts at once; both
 * report through OneIsDone. When AllAreDone comes, landed_ alone decides: empty leads to the
 * cheering astronaut and fireworks, anything else to the explosions of the landed aliens and the
 * losing astronaut. Both endings are timed by After, and the visit ends from ShowAstronaut.
 */
#include "Brastel/Animation/Games/Arcade/Aliens/AlliensAnimation.h"

#include "Brastel/Animation/Games/Shared/ComeForward.h"
#include "Brastel/Animation/Games/Shared/DroppedItems.h"
#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Brastel/Animation/Games/Shared/LaunchingVisit.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"

#include <array>
#include <cmath>

namespace Brastel {
namespace {

constexpr int TOTAL_ALLIENS_NUM = 17;   // pictures
constexpr int MIN_ALLIENS_NUM = 7;
constexpr LaunchSchedule ALLIENS{.gapBase = 1.5, .joinChance = 0.1, .travelBase = 4.5, .sprintChance = 0.2};
constexpr std::array SOUND_AFTER{0.05, 0.35, 0.7};   // of the way down

constexpr double ASTRONAUT_SHOW_DELAY = 2;   // seconds
constexpr double AFTER_ASTRONAUT_DELAY = 1.5;
constexpr double FIREWORK_DELAY = 0.5;
constexpr double TOTAL_FIREWORKS_DELAY = 2.5;
constexpr double LANDED_BOOM_DELAY = 0.2;

constexpr double ALLIEN_SIZE = 150;   // design units
constexpr double FIREWORK_SIZE = 400;
constexpr double EARTH_WIDTH = 765;
constexpr double EARTH_HEIGHT = 227;
// StartFireworks takes one entry for each of its three prefixes by index, so a fourth prefix needs
// a fourth height here.
constexpr std::array FIREWORK_TOPS{300.0, 100.0, 500.0};

/// Where the lower left corner of an alien comes to rest, in the picture of the Earth.
constexpr Point LANDING_POINTS[] = {{130, 176}, {205, 170}, {280, 170}, {255, 175}, {330, 170}, {405, 175}, {480, 180},
                                    {530, 180}, {175, 140}, {250, 105}, {325, 95},  {400, 100}, {440, 130}, {385, 52}};

struct Astronaut {
    const char* texture;
    double width;
    double height;
    double feet;   // in the picture of the Earth
};
constexpr Astronaut WINNING{"astronaut_win", 194, 307, 80};
constexpr Astronaut LOSING{"astronaut_lose", 236, 241, 160};

}   // namespace

AlliensAnimation::AlliensAnimation(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      atlas_(assets().AddAtlas(RequiredText(xml, "folder") + "/alliens")),
      fireworks_(assets().AddAtlas(xml.Text("folder") + "/fireworks")),
      aliensSounds_(assets().AddSounds(xml.RequiredChild("aliens_sounds"))),
      failSounds_(assets().AddSounds(xml.RequiredChild("fail_sounds"))),
      bombSound_(assets().AddSound(xml.RequiredChild("bomb_sound"))),
      successSound_(assets().AddSound(xml.RequiredChild("success_sound"))),
      fireworksSound_(assets().AddSound(xml.RequiredChild("fireworks_sound"))) {
    SetNewBackgroundVolume(0.25);
}

class AlliensAnimation::Play : public LaunchingVisit {
public:
    explicit Play(AlliensAnimation& game)
        : LaunchingVisit(game, ALLIENS, MIN_ALLIENS_NUM + RandomInteger(0, 2)),
          game_(game),
          earth_(NewClip({game.atlas_.Get("world"), game.atlas_.Get("world_red")}, 2)) {
        AddBackground(game.atlas_.Get("feedback_bg"), Fit::MIDDLE);
        earth_->SetName("earth");
        earth_->Stop();
        // Both sides use scaleX, which keeps the Earth's proportions and lets LANDING_POINTS,
        // multiplied by the same factor, fall on the same spots of the picture.
        earth_->SetWidth(EARTH_WIDTH * scaleX());
        earth_->SetHeight(EARTH_HEIGHT * scaleX());
        earth_->SetPosition({(stageWidth() - earth_->width()) / 2, stageHeight() - earth_->height()});
        screen().AddChild(earth_);
        ComeForward(*this, *earth_);
        // After the shuffle different slots read different entries, so no two slots of a round
        // share a landing point.
        Utils::RandomizeVector(landingPoints_);
    }

private:
    struct Fall {
        std::optional<MotionPath> path;   // none once it has landed or was tapped
        std::size_t soundCount = 0;
    };

    // ---- an alien's way ----

    void Launch(int slot, double seconds) override {
        const int picture = RandomInteger(1, TOTAL_ALLIENS_NUM);
        const Ref<Image> allien = screen().AddImage(game_.atlas_.Get("alliens_" + std::to_string(picture)), {});
        allien->SetName("allien_" + std::to_string(slot));
        SetDesignSize(*this, *allien, ALLIEN_SIZE, ALLIEN_SIZE);
        allien->SetPosition({RandomNumber() * (stageWidth() - allien->width()), -allien->height()});

        Fall& fall = falls_.at(slot);
        // The callbacks keep a reference to the slot's Fall, which stays valid because falls_ is
        // an array of fixed size.
        fall.path.emplace(
            animator(), *allien, SwingingFall(LandingPlace(slot, picture), stageWidth(), stageHeight()), seconds,
            [this, &fall](DisplayObject& landed) { FallingTweenCompleted(fall, landed); },
            [this, &fall](DisplayObject&, double progress) { AllienFallingUpdate(fall, progress); });
        fall.path->StartMotion();
        OnTap(allien, [this, &fall](DisplayObject& tapped) { AllienClicked(fall, tapped); });
    }

    // Turns a landing point, meant for the lower left corner, into the upper left corner that the
    // motion needs. With both scales at 1 and the Earth at y 800, the point {130, 176} gives y 800
    // + 176 - 150 = 826, and 886 for the three pictures that land lower by 0.4 * 150 = 60.
    Point LandingPlace(int slot, int picture) const {
        const Point point = earth_->position() + landingPoints_.at(slot) * scaleX();
        const double height = ALLIEN_SIZE * scale();
        const bool landsLower = picture == 2 || picture == 8 || picture == 17;
        return {std::floor(point.x), std::floor(point.y - height) + (landsLower ? 0.4 * height : 0)};
    }

    /// It calls three times; the second and the third call may come a little late.
    void AllienFallingUpdate(Fall& fall, double progress) {
        // The size is tested first, so SOUND_AFTER is not read past its end once three sounds have
        // played. Past a later mark each update tosses a coin, and a miss leaves soundCount as it
        // is, so the next update tries again.
        const bool isDue = fall.soundCount < SOUND_AFTER.size() && progress > SOUND_AFTER[fall.soundCount];
        if (isDue && (fall.soundCount == 0 || RandomChance(0.5))) {
            ++fall.soundCount;
            sounds().PlayOneOf(game_.aliensSounds_);
        }
    }

    void AllienClicked(Fall& fall, DisplayObject& allien) {
        // The empty path also turns away a second tap while the alien is exploding, so OneIsDone
        // is not called twice for it.
        if (!fall.path)   // it has landed under the finger
            return;
        fall.path.reset();
        AllienKilled(allien, [this] { OneIsDone(); });
    }

    // Lose passes no onEnd, because its aliens were already counted when they landed.
    void AllienKilled(DisplayObject& allien, Callback onEnd = nullptr) {
        const Ref<Clip> boom = NewClip(game_.atlas_.Frames("boom_"));
        SetDesignSize(*this, *boom, ALLIEN_SIZE, ALLIEN_SIZE);
        Explode(*this, allien, boom, std::move(onEnd));
        sounds().Play(game_.bombSound_);
    }

    void FallingTweenCompleted(Fall& fall, DisplayObject& allien) {
        fall.path.reset();
        allien.SetTouchable(false);
        if (landed_.empty())
            earth_->Play();
        // This must come before OneIsDone, since AllAreDone tells a win from a loss by whether
        // landed_ is empty.
        landed_.emplace_back(allien);
        OneIsDone();
    }

    // ---- the ending ----

    void AllAreDone() override { landed_.empty() ? Win() : Lose(); }

    // The fireworks start at 0.75 * 2 = 1.5 seconds, then at 2 and 2.5; the visit ends at 2 + 1.5
    // + 2.5 = 6.
    void Win() {
        ShowAstronaut(WINNING, TOTAL_FIREWORKS_DELAY);
        StartFireworks(0.75 * ASTRONAUT_SHOW_DELAY);
    }

    void Lose() {
        earth_->Pause();
        earth_->SetCurrentFrame(1);
        sounds().PlayOneOf(game_.failSounds_);
        // The last to land explodes first. With three aliens the explosions come at 0, 0.2 and 0.4
        // seconds, delay ends at 0.6, and the astronaut starts to appear at 0.9.
        double delay = 0;
        for (auto last = landed_.rbegin(); last != landed_.rend(); ++last, delay += LANDED_BOOM_DELAY)
            After(delay, [this, allien = *last] { AllienKilled(*allien); });
        After(delay + 0.3, [this] { ShowAstronaut(LOSING, 0); });
    }

    /// The game ends a while after she has appeared.
    void ShowAstronaut(const Astronaut& looks, double extraSeconds) {
        const Ref<Image> astronaut = screen().AddImage(game_.atlas_.Get(looks.texture), {});
        astronaut->SetName(looks.texture);
        SetDesignSize(*this, *astronaut, looks.width, looks.height);
        astronaut->SetPosition(
            {(stageWidth() - astronaut->width()) / 2, earth_->y() + looks.feet * scaleX() - astronaut->height()});
        astronaut->SetAlpha(0);
        animator().Animate(*astronaut, ASTRONAUT_SHOW_DELAY).Alpha(1);
        After(ASTRONAUT_SHOW_DELAY + AFTER_ASTRONAUT_DELAY + extraSeconds, [this] { End(); });
    }

    void StartFireworks(double lead) {
        std::vector<std::string> prefixes{"firework_blue_", "firework_purple_", "firework_yllow_"};
        Utils::RandomizeVector(prefixes);
        sounds().Play(game_.fireworksSound_);
        After(lead, [this] { sounds().Play(game_.successSound_); });
        for (std::size_t i = 0; i < prefixes.size(); ++i)
            After(lead + FIREWORK_DELAY * double(i),
                  [this, prefix = prefixes[i], i] { PlayFirework(prefix, FIREWORK_TOPS[i]); });
    }

    void PlayFirework(const std::string& prefix, double designTop) {
        const Ref<Clip> firework = NewClip(game_.fireworks_.Frames(prefix), 8);
        firework->SetName("firework");
        SetDesignSize(*this, *firework, FIREWORK_SIZE, FIREWORK_SIZE);
        firework->SetY(std::floor(designTop * scaleY()));
        MoveAside(*firework);
        screen().AddChild(firework);
        // Each completed round of the clip moves it to another x, while its height stays.
        fireworkRounds_.Listen(*firework, EventType::COMPLETE);
    }

    void MoveAside(DisplayObject& firework) const {
        firework.SetX(std::floor(EffectRandomBetween(0, stageWidth() - firework.width())));
    }

    AlliensAnimation& game_;
    Ref<Clip> earth_;
    std::vector<Point> landingPoints_{std::begin(LANDING_POINTS), std::end(LANDING_POINTS)};
    // Its size is the largest number of aliens, 7 + 2 = 9, and must follow the range in the
    // constructor, for at() throws on a slot beyond it.
    std::array<Fall, MIN_ALLIENS_NUM + 2> falls_;
    std::vector<Ref<DisplayObject>> landed_;   // in the order in which they came
    Listener<> fireworkRounds_{[this](Event& event) { MoveAside(static_cast<DisplayObject&>(*event.target())); }};
};

std::unique_ptr<Visit> AlliensAnimation::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
