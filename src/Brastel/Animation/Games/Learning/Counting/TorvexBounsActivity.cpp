/*
 * Reads the counting game from its XML once, and plays it in a Play for each visit. A visit shows
 * the requested content, moves it into the corner, and then starts two repeats: one launches
 * containers, the other advances the time bar. A container leaves by a tap or at the end of its
 * flight, and both ways go through RemoveObject, which keeps the count of those in the air. When
 * the bar is full the repeats stop, and once the last container is gone the results are shown and
 * the visit ends.
 */
#include "Brastel/Animation/Games/Learning/Counting/TorvexBounsActivity.h"

#include "Brastel/Animation/Games/Learning/Counting/CountingOdds.h"
#include "Brastel/Animation/Games/Learning/Counting/CountingResults.h"
#include "Brastel/Animation/Games/Learning/Counting/Shooter.h"
#include "Brastel/SceneInfra/Widgets/ProgressBar.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {

// In spite of its name, shoot_frequency is the gap between two launches in milliseconds: 800 gives
// a container every 0.8 seconds.
TorvexBounsActivity::Ammo::Ammo(const XmlElement& xml)
    : startY(xml.Number("start_y")),
      fliesUp(xml.Text("direction") == "up"),
      secondsApart(RequiredCount(xml, "shoot_frequency") / 1000.0),
      shooterPrefix(xml.Has("shooter") ? std::optional(xml.Text("shooter")) : std::nullopt),
      shooterScale(xml.Number("shooter_scale", 1)),
      containerScale(xml.Number("container_scale", 1)),
      contentScale(xml.Number("content_scale", 1)),
      cornerScale(xml.Number("corner_number_scale", 1)) {}

TorvexBounsActivity::TorvexBounsActivity(const XmlElement& xml)
    : MiniGame("torvex_bonus", ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      atlas_(assets().AddAtlas(RequiredText(xml.RequiredChild("spritesheet"), "path"))),
      background_(RequiredText(xml.RequiredChild("background"), "name")),
      containers_(RequiredTexts(xml.RequiredChild("images").RequiredChild("containers"), "image", "name")),
      timer_(xml.RequiredChild("Timer")),
      ammo_(xml.RequiredChild("Ammo")),
      startSound_(assets().AddSound(xml.Child("on_start_sound"))),
      resultsSound_(assets().AddSound(xml.RequiredChild("correct_sound"))) {
    RequiredCount(timer_, "points");
    ReadContents(xml.RequiredChild("images").RequiredChild("contents"));
    ReadExplosion(xml.RequiredChild("explode"));
    const XmlElement incorrect = xml.Child("incorrect_sound");
    // ReadExplosion must have run by now, because its sound stands in when there is no sound of
    // its own for a wrong tap.
    incorrectSound_ = incorrect.Has("audio") ? assets().AddSound(incorrect.Text("audio")) : explosionSound_;
    // A child is read only if there is a shooter. RightObjectClicked relies on that: it checks
    // childPrefix_ alone before it uses the shooter.
    if (const XmlElement child = xml.Child("shooter_child"); ammo_.shooterPrefix && child.Has("texture_prefix")) {
        childPrefix_ = child.Text("texture_prefix");
        childSounds_ = assets().AddSounds(xml.RequiredChild("shooter_child_sounds"));
    }
}

void TorvexBounsActivity::ReadContents(const XmlElement& contents) {
    // At least one image has to be there, since a visit picks its requested content from this list
    // by index.
    contents.RequiredChild("image");
    for (const XmlElement& image : contents.Children("image"))
        contents_.push_back({RequiredText(image, "name"), image.Has("audio")
                                                              ? std::optional(assets().AddSound(image.Text("audio")))
                                                              : std::nullopt});
}

void TorvexBounsActivity::ReadExplosion(const XmlElement& explode) {
    explosionSound_ = assets().AddSound(RequiredText(explode, "audio"));
    if (!explode.Has("animation_prefix"))
        return;
    // Prefix and frame rate are set together. Without a prefix the rate stays 0, and
    // CreateExplodeAnim, which divides by it, is not called.
    explosionPrefix_ = explode.Text("animation_prefix");
    explosionFramesPerSecond_ = RequiredCount(explode, "fps");
}

// One round of the game, from the pulsing request to the results. What changes during play lives
// here, and the game itself holds only what was read from the XML.
class TorvexBounsActivity::Play : public Visit {
public:
    explicit Play(TorvexBounsActivity& game) : Visit(game), game_(game) {
        AddBackground(game.atlas_.Get(game.background_), Fit::MIDDLE);
        timeBar_.AddSceneObjects(screen(), *game.atlas_.Atlas());
        request_->SetName("request");
        Utils::CenterAt(*request_, {stageWidth() / 2, stageHeight() / 2});
        screen().AddChild(request_);
        if (const Ammo& ammo = game.ammo_; ammo.shooterPrefix)
            shooter_.emplace(*this, game.atlas_.Frames(*ammo.shooterPrefix), ammo.shooterScale, launchLine());
        // The order of adding is the order of the layers: containers fly in front of the request
        // and the shooter, and his children run in front of the containers.
        screen().AddChild(field_);
        if (shooter_)
            screen().AddChild(Ref(shooter_->children()));
    }

private:
    static constexpr double SECONDS_BEFORE_RESULTS = 3;
    static constexpr double RESULTS_SECONDS = 5;

    bool isLandscape() const { return stageWidth() > stageHeight(); }
    // The XML gives the line in design units, so it is scaled to the height of this stage.
    double launchLine() const { return game_.ammo_.startY * scaleY(); }
    const Content& requested() const { return game_.contents_[selectedContent_]; }

    Ref<Image> NewImage(const std::string& texture, double width) const {
        const Ref<Image> image = Create<Image>(game_.atlas_.Get(texture));
        image->SetScale(width / image->width());
        image->SetSmoothing(Smoothing::TRILINEAR);
        return image;
    }

    // ---- the request pulses, is named, and moves into the corner ----

    void Start() override {
        if (shooter_)
            sounds().Play(game_.startSound_);
        const Ref<Tween> pulse = Utils::TweenIt(*request_, "Grow");
        pulse->Repeat(3).OnComplete(Bind([this] { MoveRequestToCorner(); }));
        animator().Add(pulse);
    }

    void MoveRequestToCorner() {
        if (requested().spokenName)
            sounds().Play(*requested().spokenName);
        // The request is placed by its centre, and the width read here is still the full one. At
        // 400 wide and a corner scale of 1 it shrinks to 200 and its centre goes to x 100, so that
        // it touches the edge.
        const double share = 0.5 * game_.ammo_.cornerScale;
        animator()
            .Animate(*request_, 1)
            .ScaleTo(request_->scale() * share)
            .MoveTo(request_->width() * share / 2, request_->height() * share / 2)
            .OnComplete(Bind([this] {
                // Launches and clock begin together, and only when the request has arrived, so the
                // time spent on showing it is not taken from the child.
                launches_ = Every(game_.ammo_.secondsApart, [this] { CreateObject(); });
                ticks_ = Every(1, [this] { timeBar_.Increment(); });
            }));
    }

    // ---- containers fly ----

    void CreateObject() {
        // A tenth of a wide stage or a seventh of an upright one: with a container scale of 1.5, a
        // stage 1000 wide gives shells of 150.
        const double width = game_.ammo_.containerScale * stageWidth() / (isLandscape() ? 10 : 7);
        const Ref<Image> shell = NewImage(RandomElement(game_.containers_), width);
        const int index = DrawCarriedContent(int(game_.contents_.size()), selectedContent_);
        const Ref<Image> content = NewImage(game_.contents_[index].texture, 0.75 * game_.ammo_.contentScale * width);
        content->SetPosition({(shell->width() - content->width()) / 2, (shell->height() - content->height()) / 2});

        const Ref<Container> container = Create<Container>();
        container->SetName(std::to_string(index));
        container->AddChild(shell);
        container->AddChild(content);
        container->SetPosition(LaunchPlace(container->width()));
        field_->AddChild(container);
        // Each launch is counted once here and must be matched by exactly one RemoveObject, or the
        // round would end too early or not at all.
        ++flyingCount_;

        OnTap(container, [this, index, &content = *content](DisplayObject& tapped) {
            ObjectClicked(Ref(tapped), index, content);
        });
        animator()
            .Animate(*container, DrawFlightSeconds(shooter_.has_value()), EaseIn)
            .Y(game_.ammo_.fliesUp ? -container->height() : stageHeight())
            .OnComplete(Bind([this, &container = *container] { RemoveObject(container); }));
    }

    Point LaunchPlace(double width) const {
        // Without a shooter the whole container stays within the sides of the stage. With one it
        // is centred on him, and starts at his upper edge when it flies up or at his middle when
        // it flies down.
        if (!shooter_)
            return {double(RandomInteger(0, int(stageWidth() - width))), launchLine()};
        const Rectangle shooter = shooter_->bounds();
        return {shooter.center().x - width / 2, game_.ammo_.fliesUp ? shooter.y : shooter.center().y};
    }

    void RemoveObject(DisplayObject& container) {
        // A tapped container is still in flight. If its tween stayed, its completion would bring
        // the container here again and lower the count twice.
        animator().RemoveTweensOf(container);
        container.RemoveFromParent();
        --flyingCount_;
        EndWhenAllHaveGone();
    }

    // ---- a tap ----

    void ObjectClicked(const Ref<DisplayObject>& container, int index, Image& content) {
        if (!container->parent())
            return;   // it has flown off under the finger
        // The box is measured in the field's coordinates, which takes a container that still hangs
        // there, so this comes before the removal.
        const Rectangle box = container->Bounds(field_.get());
        // If this was the last container after the time is up, the wait for the results starts
        // here, before the tap is counted below. The tap still shows in them, as they are printed
        // only after that wait.
        RemoveObject(*container);
        if (game_.explosionPrefix_)
            CreateExplodeAnim(box);
        if (index == selectedContent_) {
            RightObjectClicked(container->position(), content);
        } else {
            ++results_.wrongAnswers;
            sounds().Play(game_.incorrectSound_);
        }
    }

    void CreateExplodeAnim(const Rectangle& box) {
        const Ref<Clip> clip = NewClip(game_.atlas_.Frames(*game_.explosionPrefix_), game_.explosionFramesPerSecond_);
        clip->SetName("explosion");
        clip->SetLooping(false);
        clip->SetTouchable(false);
        Utils::StretchOnto(*clip, box);
        field_->AddChild(clip);
        // The clip is taken away as its last frame comes up: 13 frames at 24 a second last 12 / 24
        // = 0.5 seconds.
        After((clip->frameCount() - 1.0) / game_.explosionFramesPerSecond_, [clip] { clip->RemoveFromParent(); });
    }

    void RightObjectClicked(Point place, Image& content) {
        ++results_.correctAnswers;
        // The name is spoken after the explosion, and the flag stays down until it has been said.
        // Right taps in between get the explosion alone, so names don't pile up. Without a spoken
        // name the flag is not touched.
        if (requested().spokenName && std::exchange(enableContentAudioPlay_, false))
            sounds().Play(game_.explosionSound_, [this] {
                sounds().Play(*requested().spokenName, [this] { enableContentAudioPlay_ = true; });
            });
        else
            sounds().Play(game_.explosionSound_);

        if (!game_.childPrefix_)
            return;
        sounds().PlayOneOf(game_.childSounds_);
        // The picture that was in the container goes onto the child's back itself, no copy of it.
        shooter_->SendChild(game_.atlas_.Frames(*game_.childPrefix_), Ref(content), place);
    }

    // ---- the time is up ----

    void FinishedCollectingRequest() {
        // The flag has to be up before EndWhenAllHaveGone is asked. Both repeats exist by now,
        // because the bar is advanced only by ticks_, which is made right after launches_.
        isTimeOver_ = true;
        launches_->Stop();
        ticks_->Stop();
        if (shooter_)
            shooter_->WalkOff();
        // Needed for the case that nothing is in the air at this moment; otherwise the last
        // RemoveObject gets the same answer later.
        EndWhenAllHaveGone();
    }

    /// That happens once, because no container comes after the time is up.
    void EndWhenAllHaveGone() {
        if (isTimeOver_ && flyingCount_ == 0)
            After(SECONDS_BEFORE_RESULTS, [this] { ShowResults(); });
    }

    void ShowResults() {
        // Children that are still running would otherwise be seen behind the results.
        if (shooter_)
            shooter_->children().RemoveChildren();
        PrintResults(*this, game_.atlas_, results_);
        sounds().Play(game_.resultsSound_);
        After(RESULTS_SECONDS, [this] { End(); });
    }

    TorvexBounsActivity& game_;
    // Members are initialized in the order they are declared, and some need earlier ones: request_
    // needs this index, and results_ needs timeBar_. Keep that order when adding to them.
    const int selectedContent_ = DrawRequestedContent(int(game_.contents_.size()));
    Ref<Image> request_ = NewImage(requested().texture, stageWidth() / (isLandscape() ? 4 : 3.5));
    SceneInfra::ProgressBar timeBar_{game_.timer_, [this] { FinishedCollectingRequest(); }, false};
    std::optional<Shooter> shooter_;
    Ref<Container> field_ = Create<Container>();   // of containers and explosions

    Ref<Repeat> launches_;
    Ref<Repeat> ticks_;
    int flyingCount_ = 0;
    bool isTimeOver_ = false;
    bool enableContentAudioPlay_ = true;
    // The bar gets one increment a second, so its points serve as the seconds of the round: 20
    // points are shown as 20.
    CountingResults results_{.seconds = timeBar_.totalPoints()};
};

std::unique_ptr<Visit> TorvexBounsActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
