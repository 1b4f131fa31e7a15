/*
 * Leads the child through four repairs in a fixed order: wiping spots, brushing off germs, sewing
 * a seam and sticking on a plaster. Each stage switches its tool on, starts tracking it and shows
 * a hint; when the work is done, the tool glides back and its callback starts the next stage. The
 * tools give stage rectangles to the rubbing and seam objects, which decide what has been reached.
 * The hand is zoomed in before the first stage and out before the last, so places measured on the
 * stage hold only in between.
 */
#include "Brastel/Animation/Games/Care/Doctor/DoctorActivity.h"

#include "Brastel/Animation/Games/Care/Doctor/DoctorTools.h"
#include "Brastel/Animation/Games/Care/Doctor/Patient.h"
#include "Brastel/Animation/Games/Care/Doctor/Rubbing.h"
#include "Brastel/Animation/Games/Shared/LeaveForGift.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneInfra/Sounds/SoundsGroup.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasItemInfo.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr std::uint32_t HINT_LIMIT = 2;
constexpr double OPENING_SECONDS = 1;
constexpr double ZOOM_SECONDS = 2;
constexpr double GIGGLE_SECONDS = 0.9;
constexpr double HALF_TURN_SECONDS = 0.75;
constexpr double STITCH_FADE_SECONDS = 1.5;
constexpr double CLOSING_SECONDS = 1.5;

/// A sound that comes again and again, and cuts off the one before.
class RecurringSound {
public:
    explicit RecurringSound(Visit& visit) : visit_(visit) {}

    // Each run stops the old sound, plays the new one and plans its successor, with `period` as
    // the delay from then on. With a delay of 2 and a period of 7 the sound comes after 2, 9 and
    // 16 seconds.
    void Start(double delay, double period, std::function<Ref<SoundChannel>()> play) {
        next_ = visit_.After(delay, [=, this] {
            Stop();
            channel_ = play();
            Start(period, period, play);
        });
    }
    void Stop() {
        // Both parts are needed: without the cancelled call the sound would come back, and without
        // the stopped channel the current one would play on.
        visit_.animator().CancelCall(next_);
        if (channel_)
            channel_->Stop();
    }

private:
    Visit& visit_;
    CallId next_ = NO_CALL;
    Ref<SoundChannel> channel_;
};

}   // namespace

DoctorActivity::DoctorActivity(const XmlElement& xml, GameBase& game)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      game_(game),
      feedback_(game.gameInfo().feedbackPopup),
      atlas_(assets().AddAtlas(RequiredText(xml, "folder") + "/doctor")),
      backBtn_(xml.RequiredChild("back_btn")),
      VIRUS_SOUND_ID(assets().AddSound(xml.RequiredChild("virus_sound"))),
      handHintCounter_(gameInfo().setting().appSettingObject(), "doctorHandHintCounter", HINT_LIMIT) {
    const XmlElement pain = xml.RequiredChild("pain_sounds_folder");
    // All these sounds share the one volume given by the element.
    for (const std::string& file : NumberedSoundFiles(pain, "prefix", "start_index"))
        painSounds_.push_back(assets().AddSound(file, pain.Number("volume")));
    if (feedback_)
        assets().Add(*feedback_);
}

class DoctorActivity::Play : public Visit {
public:
    explicit Play(DoctorActivity& game) : Visit(game), game_(game) {
        AddBackground(game.atlas_.Get("background"), Fit::COVER);
        // Inserting at the index of the first tool picture pushes all tools up. The button, the
        // box and the four shelves then follow each other upwards, since depth grows with each of
        // them.
        int depth = screen().IndexOf(*bloodTool_.image());   // between the patient and the tools
        AtlasItemInfo back(game.backBtn_);
        back.AssignTexture(game.atlas_.Get(back.name()));
        back.image()->SetName("back_btn");
        screen().AddChild(back.image(), depth++);
        OnTap(back.image(), [this] { BackButtonClicked(); });

        screen().AddChild(Furniture("tools_box", layout_.toolsBox), depth++);
        for (const Rectangle& shelf : layout_.shelves)
            screen().AddChild(Furniture("tools_base", shelf), depth++);
        bloodTool_.Switch(true);
    }

private:
    Ref<Image> Furniture(std::string_view texture, const Rectangle& place) const {
        const Ref<Image> image = Create<Image>(game_.atlas_.Get(texture));
        image->SetSmoothing(Smoothing::TRILINEAR);
        AssetDimensions(place.x, place.y, place.width, place.height).InitDisplayObjectDims(*image);
        return image;
    }

    void Start() override {
        // The first tool waits for the end of the zoom, because spots and tool are compared in
        // stage coordinates.
        After(OPENING_SECONDS, [this] { patient_.ZoomIn(ZOOM_SECONDS, [this] { StartBloodCleanup(); }); });
        // Sound and giggling face start together, first after 1 second and then every 4, until the
        // germs are gone.
        pain_.Start(OPENING_SECONDS, 4, [this] {
            patient_.Giggle(GIGGLE_SECONDS);
            return sounds().PlayOneOf(game_.painSounds_);
        });
    }

    void AddHandHint(Point start, Point target, std::optional<Point> secondTarget = std::nullopt) {
        // One counter decides for all four stages, and within this class only PlasterMoved raises
        // it.
        if (game_.handHintCounter_.isHintNeeded())
            hint_.Show(start, target, secondTarget);
    }
    static Point HintTargetOn(const Image& thing) { return thing.LocalToStage({thing.width(), thing.height()}); }

    // ---- jam ----

    void StartBloodCleanup() {
        blood_.emplace(animator(), patient_.bloodSpots(), Rubbing::Vanishing::FADE,
                       [this] { bloodTool_.Return([this] { StartGermRemoval(); }); });
        // The flag for the release is ignored here: rubbing has no stroke that must be completed
        // before the finger lifts.
        bloodTool_.StartTracking(0.8, [this](bool) {
            hint_.RemoveHandHint();
            blood_->RubAt(bloodTool_.Head(0.35));
        });
        // Index 3 needs at least four spots; it is the one whose anchor lies farthest to the
        // right.
        AddHandHint(bloodTool_.PointAt(1.0 / 3, 0.5), HintTargetOn(*patient_.bloodSpots()[3]));
    }

    // ---- fluff ----

    void StartGermRemoval() {
        const Patient::Images germs = patient_.AddGerms();
        germs_.emplace(animator(), germs, Rubbing::Vanishing::SHRINK, [this] { GermsCleanComplete(); });
        for (const Ref<Image>& germ : germs)
            Spin(*germ);
        laugh_.Start(2, 7, [this] { return sounds().Play(game_.VIRUS_SOUND_ID); });
        germsTool_.Switch(true);
        germsTool_.StartTracking(0.2, [this](bool) {
            hint_.RemoveHandHint();
            germs_->RubAt(germsTool_.Tip(0.8, 0.3));
        });
        // The fourth germ is the last one, so GERM_BOXES must not get shorter than four.
        AddHandHint(germsTool_.PointAt(1.0 / 3, 0.2), HintTargetOn(*germs[3]));
    }

    // A full turn takes 1.5 seconds and is followed by a pause of 0.55, so it repeats every 2.05
    // seconds. The random delay keeps the germs from turning in step.
    void Spin(Image& germ) {
        animator()
            .Animate(germ, 2 * HALF_TURN_SECONDS)
            .Rotation(2 * PI)
            .Delay(EffectRandomBetween(0, 5))
            .Repeat(Tween::ENDLESS)
            .PauseBetweenRuns(0.55);
    }

    void GermsCleanComplete() {
        pain_.Stop();
        laugh_.Stop();
        germsTool_.Return([this] { StartTrackingStitchTool(); });
    }

    // ---- laces ----

    void StartTrackingStitchTool() {
        // The pictures stay in this list even after they leave the screen, so that the index of a
        // stitch remains the same here, in the seam and in the patient.
        openStitches_ = patient_.AddOpenStitches();
        std::vector<Rectangle> places;
        for (const Ref<Image>& stitch : openStitches_) {
            stitch->SetAlpha(0);
            animator().Animate(*stitch, STITCH_FADE_SECONDS).Alpha(1);
            // Measured once, while the hand is zoomed in. The seam keeps these rectangles, so the
            // hand must not move or change its size until the seam is closed.
            places.push_back(stitch->StageBounds());
        }
        seam_.emplace(places);
        stitchTool_.Switch(true);
        stitchTool_.StartTracking(0.2, [this](bool isReleased) { Sew(isReleased); });
        // Circles 2 and 0 are the lower and the upper end of the first stitch, so the hint shows
        // one whole stroke.
        AddHandHint(stitchTool_.PointAt(1.0 / 3, 0.2), seam_->circle(2).center(), seam_->circle(0).center());
    }

    // Runs at every move and at the release. The last place is tested before Lift, so a stroke
    // that ends exactly at the release still counts; the half stitch is redrawn after Lift, so an
    // unfinished one disappears.
    void Sew(bool isReleased) {
        hint_.RemoveHandHint();
        if (const std::optional<int> sewn = seam_->Reach(stitchTool_.Tip(0.5, 0.3))) {
            openStitches_[*sewn]->RemoveFromParent();
            patient_.AddStitch("stitch_2_4", *sewn);
        }
        if (isReleased)
            seam_->Lift();
        ShowHalfStitch();
        if (!seam_->isClosed())
            return;
        patient_.ZoomOut(DoctorTool::RETURN_SECONDS);   // first, so that it is over when the wound is measured
        stitchTool_.Return([this] { StartTrackingPlasterTool(); });
    }

    // Seam goes through NONE between one half and the next, and this runs after each Reach. An
    // existing picture therefore fits the current half and needs no exchange.
    void ShowHalfStitch() {
        if (seam_->half() == Seam::Half::NONE)
            Utils::Destroy(std::exchange(middleStitchImage_, nullptr).get());
        else if (!middleStitchImage_)
            middleStitchImage_ = patient_.AddStitch(
                seam_->half() == Seam::Half::FROM_UPPER_END ? "stitch_1_2" : "stitch_2_2", seam_->halfSewnStitch());
    }

    // ---- the patch ----

    void StartTrackingPlasterTool() {
        plasterTool_.Switch(true);
        plasterToolTracker_.StartTracking(plasterTool_.image());
        // By now the zoom out is over, so the wound's bounds are those of the resting hand.
        AddHandHint(plasterTool_.PointAt(0.5, 0.5), patient_.wound().StageBounds().center());
    }

    /// The finger that takes it out stays with the tool; a new one moves the plaster.
    void TakeOutPlaster() {
        hint_.RemoveHandHint();
        plasterToolTracker_.StopTracking();
        plasterTool_.Switch(false);
        plaster_ = screen().AddImage(RandomElement(plasters_), {});
        // The wound's own picture is drawn at 0.5 of the same scale, so both grow together with
        // the size of the hand.
        plaster_->SetScale(0.75 * patient_.woundScale());
        plaster_->SetSmoothing(Smoothing::TRILINEAR);
        Utils::CenterAt(*plaster_, plasterToolTracker_.touchStartPoint);
        plasterTracker_.StartTracking(plaster_);
    }

    void PlasterMoved() {
        // Comes with each move and with the release, so a single drag can raise the counter
        // several times.
        game_.handHintCounter_.Raise();
        const Rectangle wound = patient_.wound().StageBounds();
        if (!PlasterSticks(plaster_->StageBounds(), wound))
            return;
        plasterTracker_.StopTracking();
        // The plaster's middle ends up a tenth of its height below the wound's middle: at a height
        // of 100, its top lies 40 above that point and its bottom 60 below.
        plaster_->SetPosition(wound.center() - Point{plaster_->width() / 2, plaster_->height() / 2.5});
        // The giggle lasts 3 seconds and the end comes after 1.5, so the face is still laughing
        // when the activity completes.
        patient_.Giggle(2 * CLOSING_SECONDS);
        After(CLOSING_SECONDS, [this] { ActivityCompleted(); });
    }

    // ---- the ways out ----

    void ActivityCompleted() {
        constexpr int POPUP_ANIMATION = 3;
        if (game_.adbannerControlCallback)
            game_.adbannerControlCallback(false);
        if (game_.feedback_)
            game_.feedback_->StartAnimation(POPUP_ANIMATION, Bind([this] { GiveGiftOrEnd(); }), false);
        else
            GiveGiftOrEnd();
    }

    void GiveGiftOrEnd() {
        // If the gift takes over, End must not be called here as well.
        if (!LeaveForGift(*this, game_.game_))
            End();
    }

    void BackButtonClicked() {
        game_.gameInfo().soundMngr().PlayClickSound();
        End();
    }

    void Stop() override {
        if (game_.feedback_)
            game_.feedback_->StopAnimation();
    }

    DoctorActivity& game_;
    // Must stay above the patient and the tools, whose initializers read it. The patient in turn
    // comes before the tools, as each adds its pictures to the screen when built, and the later
    // ones lie on top.
    const DoctorLayout layout_{stageWidth(), stageHeight(), scale(), double(game_.gameInfo().bannerHeight())};
    Patient patient_{*this, game_.atlas_, layout_.hand};
    DoctorTool bloodTool_{*this, game_.atlas_, "blood_tool", layout_.tools[DoctorLayout::BLOOD_TOOL_POS_INDEX]};
    DoctorTool plasterTool_{*this, game_.atlas_, "plaster_tool", layout_.tools[DoctorLayout::PLASTER_TOOL_POS_INDEX]};
    DoctorTool germsTool_{*this, game_.atlas_, "germs_tool", layout_.tools[DoctorLayout::GERMS_TOOL_POS_INDEX]};
    DoctorTool stitchTool_{*this, game_.atlas_, "stitch_tool", layout_.tools[DoctorLayout::STITCH_TOOL_POS_INDEX]};
    DoctorHint hint_{*this, game_.atlas_};
    RecurringSound pain_{*this};
    RecurringSound laugh_{*this};

    std::optional<Rubbing> blood_;
    std::optional<Rubbing> germs_;
    std::optional<Seam> seam_;
    Patient::Images openStitches_;
    Ref<Image> middleStitchImage_;

    std::vector<Ref<Texture>> plasters_ = game_.atlas_.Frames("plaster_sticker_");
    Ref<Image> plaster_;
    DragDropTracker plasterToolTracker_{Bind([this] { TakeOutPlaster(); })};
    // At each new touch the plaster jumps to the finger with its middle; the other two callbacks
    // both test whether it sticks.
    DragDropTracker plasterTracker_{[this] { Utils::CenterAt(*plaster_, plasterTracker_.touchStartPoint); },
                                    Bind([this] { PlasterMoved(); }), Bind([this] { PlasterMoved(); })};
};

std::unique_ptr<Visit> DoctorActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
