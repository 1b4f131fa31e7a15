/*
 * Runs a small app of three rooms on one stage. Entering a room clears the stage, records the
 * room's name and adds its things anew; taps lead to other rooms, to the services or to the store.
 * The recorded name also answers where one is and whether Back would close the app. Results such
 * as taps, coins and sharing go into the store, which a change of room leaves alone.
 */
#include "PlayableApp.h"
#include "TestPlayroom.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/Touch.h"
#include "Platform/Services/Services.h"

#include <algorithm>
#include <stdexcept>

using namespace Platform;

namespace {

/// Three rooms with a few things: a ball that follows a finger, a lamp that counts its taps in a store, a door.
class TestStage : public PlayableApp {
public:
    explicit TestStage(Application& application) : application_(application), store_(KeyValueStore::Open("TestStage")) {
        const Stage& stage = application.stage();
        // The rooms are laid out for 768 × 1280, and the smaller ratio keeps them whole: a stage
        // of 1536 × 1920 gives min(2, 1.5) = 1.5.
        unit_ = std::min(stage.width() / 768, stage.height() / 1280);
        keys_.Listen(application);
        EnterHall();
    }

    std::string sceneName() const override { return room_; }
    bool isAtHome() const override { return room_ == "hall"; }
    std::optional<Rectangle> PlaceOf(const std::string& name) const override {
        const Stage& stage = application_.stage();
        // The lowest fifth of the stage: at a height of 1280 it begins at 1024. Drag relies on
        // this name having a place.
        if (name == "floor")
            return Rectangle{0, stage.height() * 0.8, stage.width(), stage.height() * 0.2};
        return std::nullopt;
    }

private:
    void EnterHall() {
        // The hall can be entered from the cinema, whose banner would otherwise stay.
        Services::instance().banner->Hide();
        Clear("hall", 0xFFF4DC);
        AddDisc("lamp", {384, 300}, 90, 0xFFD35C, [this] { CountTap(); });
        AddDisc("door", {660, 700}, 80, 0xA9714B, [this] { EnterCinema(); });
        AddDisc("trap", {80, 1200}, 40, 0x333333, [] { throw std::runtime_error("Somebody stepped into the trap"); });
        AddDisc("stairs", {660, 120}, 50, 0x8E7CC3, [this] { EnterPlayroom(); });
        ball_ = AddDisc("ball", {150, 700}, 70, 0xF6546F, nullptr);
        // The ball is a new object on each visit, so the drag listener has to be attached again.
        drags_.Listen(*ball_);
    }

    void EnterCinema() {
        Clear("cinema", 0xC9D6F2);
        AddDisc("video", {384, 400}, 100, 0x7CC576, [this] { ShowVideo(); });
        AddDisc("share", {384, 800}, 100, 0xF0A08C, [this] {
            Services::instance().share->Share("Look!", nullptr, "", "", callbacks_.Bind([this](bool isShared) {
                store_->Set("isShared", isShared);
            }));
        });
        Services::instance().rewardedVideo->Load("");
        Services::instance().banner->Load("", false);
        Services::instance().banner->Show();
    }

    void EnterPlayroom() {
        Clear("playroom", 0xDFF2D8);
        const auto playroom = Create<TestPlayroom>();
        // The playroom places its squares in layout units, so one scale on the container does what
        // AddDisc does for each disc by multiplying.
        playroom->SetScale(unit_);
        application_.stage().AddChild(playroom);
    }

    void Clear(const std::string& room, Color ground) {
        taps_.clear();
        application_.stage().RemoveChildren();
        application_.stage().SetColor(ground);
        room_ = room;
    }

    Ref<DisplayObject> AddDisc(const std::string& name, Point place, double radius, Color color, Callback onTap) {
        auto disc = Create<Disc>(radius * unit_, color);
        disc->SetName(name);
        disc->SetPosition(place * unit_);
        application_.stage().AddChild(disc);
        // Without a callback, as for the ball, the disc gets no tap listener.
        if (onTap) {
            taps_.push_back(std::make_unique<Listener<TouchEvent>>([known = disc.get(), onTap](TouchEvent& event) {
                const Touch* touch = event.TouchOn(*known, TouchPhase::ENDED);
                // A touch can also end by being cancelled, which must not count as a tap.
                if (touch && !touch->isCancelled)
                    onTap();
            }));
            taps_.back()->Listen(*disc);
        }
        return disc;
    }

    void CountTap() {
        store_->Set("taps", store_->Get("taps").AsInteger() + 1);
        Services::instance().analytics->ReportEvent("lamp", Value::Record({{"taps", store_->Get("taps")}}));
    }

    void ShowVideo() {
        FullScreenAd& video = *Services::instance().rewardedVideo;
        // Set before Show, so that the reward finds its receiver; 50 coins become 75.
        video.onReward = callbacks_.Bind([this] { store_->Set("coins", store_->Get("coins").AsInteger() + 25); });
        video.Show();
    }

    void Drag(TouchEvent& event) {
        const Touch* touch = event.TouchOn(*ball_);
        // Hovering is no drag: a mouse that merely passes over must not pull the ball along.
        if (!touch || touch->phase == TouchPhase::HOVER)
            return;
        // The ball is a direct child of the stage, so the touch position needs no conversion.
        ball_->SetPosition(touch->position);
        if (touch->phase == TouchPhase::ENDED)
            store_->Set("isOnFloor", PlaceOf("floor")->Contains(touch->position));
    }

    Application& application_;
    Ref<KeyValueStore> store_;
    double unit_ = 1;
    std::string room_;
    Ref<DisplayObject> ball_;
    std::vector<std::unique_ptr<Listener<TouchEvent>>> taps_;
    Listener<TouchEvent> drags_{[this](TouchEvent& event) { Drag(event); }};
    Listener<KeyEvent> keys_{[this](KeyEvent& event) {
        // In the hall the event passes untouched and keeps its default effect.
        if (event.key == Key::BACK && room_ != "hall") {
            event.PreventDefault();
            EnterHall();
        }
    }};
    // Declared last and so destroyed first, while the store that the bound callbacks use still
    // exists.
    CallbackScope callbacks_;
};

}   // namespace

std::unique_ptr<PlayableApp> StartTestStage(Application& application) {
    return std::make_unique<TestStage>(application);
}
