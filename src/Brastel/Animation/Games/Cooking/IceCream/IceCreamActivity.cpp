/*
 * Runs one visit to an ice-cream shop as a chain of callbacks. The table's two layers load, the
 * customer walks in, his wish appears, and then taps on the table are compared with the next
 * element of the order. When the order is complete, taps on the ice cream become bites until it is
 * eaten, and the visit ends or gives way to a gift. isServing_ and the bite tracker decide which
 * taps count. The number of served elements is the position in the order that serving,
 * highlighting and checking share.
 */
#include "Brastel/Animation/Games/Cooking/IceCream/IceCreamActivity.h"

#include "Brastel/Animation/Games/Cooking/IceCream/IceCreamViews.h"
#include "Brastel/Animation/Games/Cooking/IceCream/ShopLayout.h"
#include "Brastel/Animation/Games/Shared/LeaveForGift.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "Brastel/Utils/Utils.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr const char* ORDER_KEY = "icecream_level";
constexpr const char* SHOP_EVENT = "icecream_activity";
constexpr double CUSTOMER_FRAMES_PER_SECOND = 20;
constexpr std::uint32_t MISSES_FOR_A_HINT = 5;

// Seconds
constexpr double WALK_SECONDS = 4;
constexpr double BUBBLE_DELAY = 0.5;
constexpr double BUBBLE_FADE = 1;
constexpr double FIRST_HIGHLIGHT_DELAY = 1;
constexpr double NEXT_HIGHLIGHT_DELAY = 0.5;
// Longer than the 0.3 seconds a scoop takes to fall, because the last one reports no landing and
// this delay stands in for it.
constexpr double EATING_DELAY = 1.5;
constexpr double EATING_HINT_DELAY = 1;
constexpr double FAREWELL_SECONDS = 3;

// The accepted range is what OrderNumber can look up; with a stored number of ORDER_COUNT or more
// its at() would throw.
std::uint32_t StoredOrderIndex() {
    return SettingsObject(ORDER_KEY, 0)
        .Checked([](const Value& index) { return IsCount(index) && index.AsUnsigned() < ORDER_COUNT; })
        .AsUnsigned();
}

}   // namespace

class IceCreamActivity::Play : public Visit {
public:
    explicit Play(IceCreamActivity& game) : Visit(game), game_(game) {
        AddBackground(game.atlas_.Get("sky_bg"), Fit::COVER);
        for (const char* needed : {"table", "back_bt", "think"})
            game.atlas_.Get(needed);
        ShowLayer(absoluteLayer_, [this] { ShowLayer(relativeLayer_, [this] { TableIsLaid(); }); });
    }

private:
    /// A layer from data.xml may have pictures of its own to load first.
    void ShowLayer(Dialog& layer, Callback onShown) {
        layer.SetAtlas(game_.atlas_.Atlas());
        layer.Init({}, {}, {}, [this](DisplayObject& item) { TableItemClicked(item); });
        layer.ShowDialog({.onLoaded = Bind(std::move(onShown)), .parent = &screen()});
    }

    void TableIsLaid() {
        Needed("think")->SetAlpha(0);
        OpenShopWhenReady();
    }

    // The relative layer wins if it has the name; otherwise the absolute one is asked, and the
    // result may be null. Later uses of Item for "table" and "think" go untested because Needed
    // has found both before the customer sets out.
    Ref<DisplayObject> Item(const std::string& name) const {
        const Dialog& layer = relativeLayer_.DialogPositioner().HasPosition(name) ? relativeLayer_ : absoluteLayer_;
        return layer.DialogPositioner().GetObjectAtPosition(name);
    }
    Ref<DisplayObject> Needed(const std::string& name) const {
        if (const Ref<DisplayObject> item = Item(name))
            return item;
        throw std::out_of_range("The ice-cream shop has nothing to show at \"" + name + "\"");
    }
    Rectangle BoundsOf(const std::string& name) const { return Needed(name)->Bounds(&screen()); }

    void Start() override { OpenShopWhenReady(); }

    // Called once by TableIsLaid and once by Start, in whichever order they come: awaited_ goes
    // from 2 to 1 to 0, and the second call opens the shop. A third call would open it again, as
    // -1 passes the test too.
    void OpenShopWhenReady() {
        if (--awaited_ > 0)
            return;
        AddBack();
        onlooker_.StandAt({stageWidth(), BoundsOf("table").y}, scale(), screen().IndexOf(*Needed("table")));
        StartCustomerEntranceAnimation();
        sounds().Loop(game_.music_);
    }

    void AddBack() {
        Ref<DisplayObject> button = Needed("back_bt");
        if (game_.backPicture_) {
            button->RemoveFromParent();
            button = Create<Image>(game_.backPicture_->texture());
            // The new picture keeps the old name, by which TableItemClicked tells the back button
            // from a wrong choice.
            button->SetName("back_bt");
            absoluteLayer_.DialogPositioner().InsertObjectInPosition("back_bt", button, false);
            screen().AddChild(button);
        }
        OnTap(button, [this] {
            game_.gameInfo().soundMngr().PlayClickSound();
            End();
        });
    }

    // ---- the customer and his wish ----

    Ref<Clip> NewCustomer(const std::string& prefix) {
        const Ref<Clip> clip = NewClip(game_.customers_.Frames(prefix), CUSTOMER_FRAMES_PER_SECOND);
        clip->SetName("customer");
        clip->SetScale(scale());
        clip->AlignPivot(0.5, 0.5);
        return clip;
    }

    // The pivot is in the middle of the clip, so positions refer to his centre. It starts one full
    // width left of the screen, with his lower edge level with the table's top, and stops where
    // his right side meets the bubble's left edge: for a width of 200 and a bubble at x 500, at
    // 400.
    void StartCustomerEntranceAnimation() {
        const std::string who = RandomChance(0.5) ? "boy_" : "girl_";
        const Ref<Clip> walking = NewCustomer(who);
        walking->SetPosition({-walking->width(), BoundsOf("table").y - walking->height() / 2});
        screen().AddBelow(walking, *Item("table"));
        animator()
            .Animate(*walking, WALK_SECONDS)
            .X(BoundsOf("think").x - walking->width() / 2)
            .OnComplete(Bind([this, walking, who] { OnCustomerReachedLocation(*walking, who); }));
    }

    void OnCustomerReachedLocation(Clip& walking, const std::string& who) {
        customer_ = NewCustomer("eating_animation_" + who);
        // Without looping the clip plays once per Restart, and OnIcecreamClick restarts it for
        // each bite.
        customer_->SetLooping(false);
        customer_->Stop();
        customer_->SetPosition(walking.position());
        screen().ReplaceChild(walking, customer_);
        animator().Animate(*Item("think"), BUBBLE_FADE).Delay(BUBBLE_DELAY).Alpha(1).OnComplete(Bind([this] {
            wish_.emplace(*this, game_.atlas_, order_, [this](const OrderElement& element) {
                return layout_.InBubble(element, BoundsOf("think"), layersScale_);
            });
            wish_->AnimateOrderElements(game_.waterDrop_, [this] { OnReqShowComplete(); });
        }));
    }

    void OnReqShowComplete() {
        isServing_ = true;
        HighlightCurrentElementAfter(FIRST_HIGHLIGHT_DELAY);
    }

    // The count is read when the time is up, not when the delay begins. If the child serves
    // another element meanwhile, the highlight goes to the one that is due by then.
    void HighlightCurrentElementAfter(double seconds) {
        After(seconds, [this] { wish_->Highlight(served_.servedCount()); });
    }

    // ---- serving ----

    void TableItemClicked(const DisplayObject& item) {
        if (!isServing_ || item.name() == "back_bt")
            return;
        // The index stays within the order because Serve clears isServing_ with the last element.
        const std::string needed = TableItemFor(order_[served_.servedCount()].name);
        item.name() == needed ? Serve() : Miss(needed);
    }

    void Serve() {
        game_.gameInfo().soundMngr().PlayCorrectSound();
        failingAttemptsCounter_ = 0;
        finger_.Remove();
        onlooker_.Cheer();
        // Has to come before ServeNext, which raises servedCount at once and not when the scoop
        // lands.
        wish_->MarkServed(served_.servedCount());
        served_.ServeNext([this] { HighlightCurrentElementAfter(NEXT_HIGHLIGHT_DELAY); });
        if (!served_.isComplete())
            return;
        isServing_ = false;
        Report("level_complete", currentReqIndex_);
        After(EATING_DELAY, [this] { StartEating(); });
        // Progress is stored when the order is complete, so leaving during the meal does not
        // repeat it. After the last index, ORDER_COUNT - 1, comes 0 again.
        SettingsObject(ORDER_KEY, 0).SetValue((currentReqIndex_ + 1) % ORDER_COUNT);
    }

    void Miss(const std::string& needed) {
        game_.gameInfo().soundMngr().PlayIncorrectSound();
        // The hint comes at misses 5, 10, 15 and so on in a row; Serve sets the count back to 0.
        if (++failingAttemptsCounter_ % MISSES_FOR_A_HINT != 0)
            return;
        Report("failing_attempts_warning", failingAttemptsCounter_);
        if (const Ref<DisplayObject> item = Item(needed))
            finger_.AnimateFingerClick(*item, 0);
    }

    void Report(const std::string& what, std::uint32_t number) {
        game_.gameInfo().flurry().LogEvent(SHOP_EVENT, Value::Record({{what, number}}));
    }

    // ---- eating ----

    void StartEating() {
        sounds().Play(game_.orderReady_);
        finger_.AnimateFingerClick(*served_.sprite(), EATING_HINT_DELAY);
        served_.Glow();
        bites_.StartTracking(served_.sprite());
    }

    void OnIcecreamClick() {
        finger_.Remove();
        sounds().PlayOneOf(game_.slurps_);
        customer_->Restart();
        if (served_.Bite())
            return;
        // Tracking stops at once, because another Bite would ask for an index before the first
        // clip and make at() throw.
        bites_.StopTracking();
        sounds().PlayFeedback();
        onlooker_.Dance();
        After(FAREWELL_SECONDS, [this] { LevelDone(); });
    }

    void LevelDone() {
        if (!LeaveForGift(*this, game_.app_))
            End();
    }

    IceCreamActivity& game_;
    const ShopLayout layout_{stageWidth() <= stageHeight()};
    const double layersScaleY_ =
        game_.ownLayer_ ? scaleY() : scaleY() * layout_.HeightShare(game_.bannerHeight() / stageHeight());
    const double layersScale_ = std::min(scaleX(), layersScaleY_);
    Dialog absoluteLayer_{game_.ownLayer_ ? game_.ownLayer_ : layout_.AbsoluteLayer(),
                          {.isModal = false, .scaleX = scaleX(), .scaleY = layersScaleY_}};
    Dialog relativeLayer_{layout_.RelativeLayer(), {.isModal = false, .scaleX = scaleX(), .scaleY = layersScaleY_}};
    const std::uint32_t currentReqIndex_ = StoredOrderIndex();
    // Needs currentReqIndex_ above it, and has to stay above served_, which keeps a reference to
    // this order.
    const Order order_ = OrderNumber(currentReqIndex_);
    Ref<Clip> customer_;   // once he has arrived
    std::optional<OrderPicture> wish_;
    // The lambda reads customer_, which is null until he has arrived. It is called from ServeNext,
    // and no serving starts before the wish has been shown.
    ServedIceCream served_{*this, game_.atlas_, order_, [this](const OrderElement& element) {
                               return layout_.Served(element, order_.front(), customer_->Bounds(&screen()),
                                                     BoundsOf("think"), layersScale_);
                           }};
    PointingFinger finger_{*this, game_.atlas_.Get("finger")};
    Onlooker onlooker_{*this, game_.onlooker_};
    int awaited_ = 2;   // the table is laid; the game has started
    bool isServing_ = false;
    std::uint32_t failingAttemptsCounter_ = 0;   // in a row
    ButtonClickTracker bites_{[this] { OnIcecreamClick(); }};
};

IceCreamActivity::IceCreamActivity(const XmlElement& xml, GameBase& game)
    : MiniGame(xml.Text("id"),
               ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC | BannerIfAvailable(xml)),
      app_(game),
      ownLayer_(xml.Child("controls_dialog_positioner")),
      atlas_(assets().AddAtlas(RequiredText(xml, "folder") + "/icecream")),
      customers_(assets().AddAtlas(RequiredText(xml, "folder") + "/animations")),
      backPicture_(xml.Has("back_btn") ? &assets().AddPicture(xml.Text("back_btn")) : nullptr),
      waterDrop_(assets().AddSound("activity_ice_cream/water-droplet-01.mp3")),
      music_(assets().AddSound("activity_ice_cream/ice-cream-van-music.mp3", 0.1)),
      orderReady_(assets().AddSound("activity_ice_cream/order_ready.mp3")),
      slurps_{assets().AddSound("activity_ice_cream/icecream_slurp_1.mp3"),
              assets().AddSound("activity_ice_cream/icecream_slurp_2.mp3")},
      onlooker_(assets(), xml) {
    SetNewBackgroundVolume(0);
    if (!ownLayer_)
        return;
    // The names are checked here so that a missing table or back button shows when the game is
    // built and not when the shop opens.
    const std::vector<std::string> names = RequiredTexts(ownLayer_, "object", "name");
    if (std::ranges::count(names, "table") == 0 || std::ranges::count(names, "back_bt") == 0)
        throw std::invalid_argument("No \"table\" or no \"back_bt\" in " + ownLayer_.Path());
}

// Each visit reads the stored order number anew, which is how the next visit gets the next order.
std::unique_ptr<Visit> IceCreamActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
