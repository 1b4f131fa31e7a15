/*
 * Eggs fall to the lower edge of the screen, where a missed one breaks and is counted at once. A
 * tapped one takes longer: Tapped starts the hatching clip, a frame of that clip calls ShowDino,
 * and the dinosaur's flight reports the egg as done. When nothing is left undone, a short pause
 * precedes the end of the visit.
 */
#include "Brastel/Animation/Games/Rewards/Falling/DinoEggs.h"

#include "Brastel/Animation/Games/Rewards/Falling/FallingVisit.h"
#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Platform/Core/Random.h"

#include <algorithm>

namespace Brastel {

DinoEggs::DinoEggs(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      atlas_(assets().AddAtlas(RequiredText(xml, "path"))),
      dinoSounds_(assets().AddSounds(xml.RequiredChild("dino_sounds_group"))),
      missedEggSound_(assets().AddSound(xml.RequiredChild("missed_egg_sound"))) {}

class DinoEggs::Play : public FallingVisit {
public:
    explicit Play(DinoEggs& game) : FallingVisit(game, EggSchedule(game), MAX_EGGS_NUM), game_(game) {
        // A square stage counts as upright.
        AddBackground(game.atlas_.Get(stageWidth() > stageHeight() ? "background_landscape" : "background"),
                      Fit::MIDDLE);
    }

private:
    static constexpr int MAX_EGGS_NUM = 10;
    static constexpr Point SIZE{256, 256};   // of eggs and dinosaurs
    static constexpr int DINO_FRAME = 4;     // of the hatching, at which the shell is open
    static constexpr double END_SECONDS = 0.5;

    void Launch(int index, double travelSeconds) override {
        const Ref<Image> egg = game_.atlas_.NewImage("egg_down");
        SetDesignSize(*this, *egg, SIZE.x, SIZE.y);
        // The egg stops with its lower edge on that of the stage: at a height of 1280 and an egg
        // of 256, y ends at 1024.
        Drop(egg, index, {-egg->height(), stageHeight() - egg->height(), travelSeconds});
    }

    void Tapped(Image& egg) override {
        const Ref<Clip> shell = NewClip(game_.atlas_.Frames("egg_animation_"), 16, SIZE);
        // A clip with fewer than five frames uses its last one, so three frames give frame 2. An
        // action beyond the end would not be reached, and the egg would stay undone.
        shell->SetFrameAction(std::min(DINO_FRAME, shell->frameCount() - 1),
                              Bind([this, &open = *shell] { ShowDino(open); }));
        Explode(*this, egg, shell);
    }

    void ShowDino(Clip& shell) {
        // The dinosaur heads for the farther side: on a stage 768 wide a shell with its middle at
        // 200 lies left of 384 and sends it to the right.
        const bool isToTheRight = shell.x() + shell.width() / 2 < stageWidth() / 2;
        const std::string kind = "Dinosaurs" + std::to_string(RandomInteger(1, 3));
        const Ref<Clip> dino = NewClip(game_.atlas_.Frames(kind + (isToTheRight ? "_right_" : "_left_")), 12, SIZE);
        CentreOn(*dino, shell);
        SendAway(dino, DinoFlight(dino->Bounds(nullptr), isToTheRight, stageSize()), [this] { OneIsDone(); });
        // SendAway has just put the dinosaur on top; with the shell in front again it seems to
        // climb out of it.
        screen().BringToFront(shell);
        sounds().PlayOneOf(game_.dinoSounds_);
        // A count of one means that this egg is the last one open. Otherwise the end of the flight
        // counts it.
        if (undoneCount() == 1)
            OneIsDone();   // nobody has to wait until the last one has flown
    }

    void FallingTweenCompleted(Image& egg) override {
        Explode(*this, egg, NewClip(game_.atlas_.Frames("egg_broken_"), 12, {400, 400}));
        sounds().Play(game_.missedEggSound_);
        OneIsDone();
    }

    void AllAreDone() override {
        After(END_SECONDS, [this] { End(); });
    }

    // A rest during the closing pause leaves nothing to resume, so the visit ends on return.
    void Resumed() override {
        if (undoneCount() == 0)
            End();
    }

    DinoEggs& game_;
};

std::unique_ptr<Visit> DinoEggs::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
