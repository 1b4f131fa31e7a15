#include "ColoringApp/Scenes/ColoringStartScene.h"

#include "Brastel/Controls/HintHand.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "Brastel/Scenes/Doors.h"
#include "Brastel/Utils/Utils.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/Timer.h"

#include <algorithm>
#include <stdexcept>

namespace ColoringApp {
namespace {

constexpr const char* REPORT_NAME = "coloring_start_scene";   // of events, prices and the latest painting
constexpr const char* PAINTING_FRAME = "painting_frame";
constexpr const char* LANGUAGE_ICON = "language_icon";
constexpr DialogOptions LAYER{.isModal = false, .closesOnOutsideTap = false};

constexpr double CHARACTER_HEIGHT = 0.83;   // of the stage: he stands below the places
constexpr double ASKING_PROBABILITY = 0.7;
constexpr int TOYS_DROPPED = 3;
constexpr int FIGURES_AT_ONCE = 32;   // all of them: they are small, and the child is waiting

}   // namespace

// ---- what data.xml describes ----

ColoringStartScene::ColoringStartScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                                       std::uint32_t attributes, const ActivitiesDictionary* activities)
    : StartScene(sceneId, xml, game, gameInfo, attributes),
      activities_(activities ? *activities : game.activitiesDictionary()),
      clickSound_(gameInfo.soundMngr().AddXmlSound(xml.RequiredChild("click_sound"), virtualSceneId())),
      landscape_(xml.RequiredChild("bg_layer"), LAYER),
      scroller_(Create<ScrollContainer>(stage().width(), stage().height())) {
    if (const XmlElement figures = xml.Child("skelda_animations")) {
        figures_.emplace(figures);
        mainAnimation_ = figures.Text("main_animation");
        for (const XmlElement& figure : figures.Children())
            if (figure.Has("on_click_animation"))
                onClickAnimations_[figure.Text("id")] = figure.Text("on_click_animation");
    }
    if (const XmlElement costs = xml.Child("costs"))
        costs_.emplace(REPORT_NAME, costs).Parse();
    if (const XmlElement items = xml.Child("interactive_items_layer"))
        interactiveItems_.emplace(items);
    if (const XmlElement toys = xml.Child("object_orginization_layer"))
        toys_.emplace(toys);

    scroller_->SetClipping(false);   // it is the whole stage
    scroller_->SetVerticalScrolling(false);
    scroller_->SetElasticEdges(false);
    scroller_->SetPaging(true);
    scroller_->SetPageTurnSeconds(std::nullopt);
}

// ---- loading ----

void ColoringStartScene::Load(Callback onDone) {
    if (!onDone)
        return StartScene::Load(nullptr);
    StartScene::Load([this, onDone = std::move(onDone)] {
        const Callback loadLandscape = callbacks_.Bind([this, onDone] { LoadLandscape(onDone); });
        figures_ ? figures_->IterativeLoad(FIGURES_AT_ONCE, loadLandscape) : loadLandscape();
    });
}

/// It stays for the whole run, on the graphics card alone.
void ColoringStartScene::LoadLandscape(Callback onDone) {
    landscape_.Load(callbacks_.Bind([this, onDone = std::move(onDone)] {
        landscape_.DialogPositioner().ReleaseBitmaps();
        RefreshRecentPainting(onDone);
    }));
}

/// Read anew on every visit, because the picture may have been painted on since.
void ColoringStartScene::RefreshRecentPainting(Callback onDone) {
    const std::string path = recentPainting_.Checked(IsFileName).AsText();
    Assets& assets = gameInfo().assets();
    if (path.empty() || !assets.IsAssetAvailable(path, true)) {
        ShowInFrame(nullptr);
        return CallOnce(onDone);
    }
    std::uint32_t index = assets.FindAssetIndex(path, REPORT_NAME);
    if (index == NONE)
        index = assets.AddAsset(path, true, nullptr, true, true, REPORT_NAME);
    IAsset& icon = assets.Asset(index);
    icon.Unload();
    icon.Load(assets.globalAssetsPath(), callbacks_.Bind([this, &icon, onDone = std::move(onDone)]() mutable {
        ShowInFrame(icon.texture());
        CallOnce(onDone);
    }));
}

/// The frame itself stays, with its place and size: only its picture changes. Null: the child has painted nothing yet.
void ColoringStartScene::ShowInFrame(Ref<Texture> painting) {
    if (!painting)
        painting = landscape_.GetTexture("empty_painting");
    if (!painting)
        painting = Texture::FromBitmap(*Create<Bitmap>(1, 1));
    if (paintingFrame_)
        paintingFrame_->SetTexture(painting);
    else
        paintingFrame_ = Create<Image>(painting);
}

// ---- entering ----

void ColoringStartScene::AddSceneObjects() {
    if (!land_)
        BuildLandscape();
    else
        for (const auto& [name, inhabitant] : inhabitants_)
            inhabitant->PlayAnimation();
    scroller_->content().AddChild(land_);
    stage().AddChild(scroller_);
    StartScene::AddSceneObjects();
    gameInfo().ReportEventWithParam(REPORT_NAME, "boarding");
    Breathe();
}

void ColoringStartScene::BuildLandscape() {
    land_ = Create<Container>();
    Dialog::Objects objects{{PAINTING_FRAME, paintingFrame_}};
    if (figures_)
        for (const std::string& name : landscape_.DialogPositioner().OrderedPositionNames())
            if (const Ref<SkeldaSprite> inhabitant = figures_->GetAnimation(name, true)) {
                inhabitant->PlayAnimation(name == mainAnimation_ ? "waiting" : "");
                objects[name] = inhabitants_[name] = inhabitant;
            }
    if (costs_)
        landscape_.SetItemsCostManager(&*costs_);
    if (TextureAtlas* const atlas = landscape_.Atlas())
        landscape_.SetItemsCostManagerAtlas(*atlas);
    landscape_.Init({}, std::move(objects), {}, [this](DisplayObject& object) { ButtonClicked(object); });
    landscape_.ShowDialog({.hidden = ClosedPlaces(), .parent = land_.get(), .isAllTouchable = true});
    AddLayers();
    scrollEnds_.Listen(*scroller_, EventType::SCROLL_COMPLETE);
}

void ColoringStartScene::AddLayers() {
    if (interactiveItems_)
        interactiveItems_->Show(land_.get(), landscape_.Atlas());
    if (toys_) {
        toys_->SetAtlas(landscape_.Atlas());
        toys_->Show(*land_);
    }
    const Ref<Texture> hand = HintHand();
    if (!hand)
        return;
    hint_.emplace(hand, 1, HintManager::ENDLESS, std::nullopt, land_.get());
    if (interactiveItems_)
        interactiveItems_->SetObjectClickCallback([this] { hint_->Stop(); });
    if (toys_)
        toys_->SetObjectClickCallback([this] { hint_->Stop(); });
}

std::vector<std::string> ColoringStartScene::ClosedPlaces() const {
    std::vector<std::string> closed = landscape_.DialogPositioner().OrderedPositionNames();
    std::erase_if(
        closed, [&](const std::string& name) { return isOpen(landscape_.DialogPositioner().GetPosition(name)->id()); });
    return closed;
}

bool ColoringStartScene::isOpen(const std::string& activity) const {
    const auto record = activities_.find(activity);
    if (record == activities_.end())
        return true;   // no activity at all: a tree, a figure
    return IsDoorOpen(game(), record->second.sceneId, activity);
}

/// The flag flies in the land and scrolls with it.
void ColoringStartScene::AddIconControls() {
    StartScene::AddIconControls();
    const IconBaseControl* const language = GetControl("language");
    AssetsPositionerInfo& layout = landscape_.DialogPositioner();
    if (language && language->icon() && layout.HasPosition(LANGUAGE_ICON))
        layout.AssignObjectToSprite(LANGUAGE_ICON, language->icon(), *land_);
}

void ColoringStartScene::AddEventsListners() {
    StartScene::AddEventsListners();
    if (areEventsListnersAdded())
        landscape_.StartEventsTracking();
}

// ---- the guide ----

void ColoringStartScene::OnDailyHandleComplete() {
    constexpr double SCROLL_SECONDS = 1;
    StartScene::OnDailyHandleComplete();
    scroller_->ScrollTo({(LandscapeWidth() - stage().width()) / 2, 0}, SCROLL_SECONDS);
    InitCharacter();
}

void ColoringStartScene::InitCharacter() {
    Character& guide = Character::instance();
    if (!guide.Initialized())
        return;
    guide.SetCostManager(costs_ ? &*costs_ : nullptr);
    guide.SetY(CHARACTER_HEIGHT * stage().height());
    if (currentLoad() == 1) {
        const Callback greet = callbacks_.Bind([this] { GreetTheChild(); });
        if (GameUtils* const utils = GameUtils::instance())
            utils->AddLoadCompleteListener(greet);
        return;
    }
    if (RandomNumber() > 1 - ASKING_PROBABILITY)
        AskToTidyUp();
    if (currentLoad() == 2 && toys_)
        toys_->DropItems(TOYS_DROPPED);
}

void ColoringStartScene::GreetTheChild() {
    Character& guide = Character::instance();
    guide.SetY(CHARACTER_HEIGHT * stage().height());
    guide.PlaySoundSequence({"hi_sweetie", "name_intro", "lets_play"}, {0, 0, 0},
                            callbacks_.Bind([] { Character::instance().InitiateNewTask(); }));
}

void ColoringStartScene::AskToTidyUp() {
    constexpr double HINT_DELAY = 2;
    struct Request {
        Ref<DisplayObject> object;
        const char* sound;
    };
    std::vector<Request> requests;
    if (const Ref<DisplayObject> litter = interactiveItems_ ? interactiveItems_->GetVisibleItem() : nullptr)
        requests.push_back({litter, "garbage_pickup"});
    if (const Ref<DisplayObject> toy = toys_ ? toys_->GetUnorginizedItem() : nullptr)
        requests.push_back({toy, "toys_pickup"});
    if (requests.empty())
        return;
    const Request& request = RandomElement(requests);
    if (!Character::instance().PlaySound(request.sound))
        return;
    ScrollToObject(*request.object);
    CentralAnimator().DelayCall(callbacks_.Bind([this, object = Weak<DisplayObject>(*request.object)] {
        if (object)
            HintOnObject(*object);
    }),
                                HINT_DELAY);
}

/// From the far side, so that the child sees the land pass by. No door answers until it stands still again: the one
/// under the finger is not the one that the child has seen there.
void ColoringStartScene::ScrollToObject(const DisplayObject& object) {
    constexpr double PAUSE = 1;
    doorsAnswerAt_ = Timer::NowMs() + 1000 * (PAUSE + ScrollContainer::DEFAULT_SECONDS);
    const double middle = object.x() - (stage().width() - object.width()) / 2;
    scroller_->SetScrollPosition({LandscapeWidth() - object.x() - stage().width(), 0});
    CentralAnimator().DelayCall(callbacks_.Bind([this, middle] { scroller_->ScrollTo({middle, 0}); }), PAUSE);
}

void ColoringStartScene::HintOnObject(const DisplayObject& object) {
    if (!hint_)
        return;
    const Point middle{object.x() + object.width() / 2 - object.pivotX() * object.scaleX(),
                       object.y() + object.height() / 2 - object.pivotY() * object.scaleY()};
    HintManager::ShowClickHint(*hint_, {middle.x, std::min(middle.y, stage().height() - hint_->HintHeight())});
}

// ---- what the child does ----

void ColoringStartScene::ButtonClicked(DisplayObject& object) {
    if (Timer::NowMs() < doorsAnswerAt_)
        return;
    const std::string name = object.name();
    gameInfo().ReportEventWithParam(REPORT_NAME, name + "_clicked");
    const AssetPositionInfo* const position = landscape_.DialogPositioner().GetPosition(name);
    if (!position)
        return;
    StartActivity(position->id());
    const auto animation = onClickAnimations_.find(name);
    const auto inhabitant = inhabitants_.find(name);
    if (animation == onClickAnimations_.end() || inhabitant == inhabitants_.end())
        return;
    SkeldaSprite& figure = *inhabitant->second;
    figure.PlaySound();
    figure.AnimationOnComplete([&figure] {
        figure.AnimationOnComplete(nullptr);
        figure.PlayAnimation();
    });
    figure.PlayAnimation(animation->second, 1, 1, true);
}

void ColoringStartScene::StartActivity(const std::string& id) {
    const auto record = activities_.find(id);
    if (record == activities_.end() || game().isSwitchPending())
        return;
    if (id == "coloring" || id == "free_drawing")
        ColoringGlobalVariables::SetFreeDrawingMode(gameInfo().globals(), id == "free_drawing");
    gameInfo().soundMngr().PlaySound(clickSound_);
    gameInfo().globals().Set(GlobalVariables::SELECTED_ACTIVITY_ID, id);
    game().LoadScene(record->second.sceneId, true);
    if (game().isSwitchPending())
        RemoveEventsListners();   // a second tap must not open a second door
}

/// The main figure comes along to where the child has gone.
void ColoringStartScene::OnScrollComplete() {
    constexpr double SECONDS_PER_SCREEN = 3;
    constexpr double FADE_SECONDS = 0.2;
    const auto found = inhabitants_.find(mainAnimation_);
    if (found == inhabitants_.end())
        return;
    SkeldaSprite& walker = *found->second;
    const auto play = [&walker](const char* name) {
        walker.PlayAnimation(name, SkeldaSprite::ENDLESS, 1, false, FADE_SECONDS);
    };
    const double goal = scroller_->scrollPosition().x;
    CentralAnimator().RemoveTweensOf(walker);
    play("walking");
    CentralAnimator()
        .Animate(walker, SECONDS_PER_SCREEN * std::abs(walker.x() - goal) / scroller_->width())
        .X(goal)
        .OnComplete([play] { play("waiting"); });
}

/// What can be entered shows that it is alive, one place after the other.
void ColoringStartScene::Breathe() {
    constexpr double PAUSE = 3;
    constexpr double SECONDS = 0.6;
    constexpr double GROWTH = 1.05;
    EndBreath();
    std::vector<Ref<DisplayObject>> doors;
    for (const std::string& name : landscape_.DialogPositioner().OrderedPositionNames()) {
        const AssetPositionInfo& position = *landscape_.DialogPositioner().GetPosition(name);
        const Ref<DisplayObject>& object = position.image();
        if (name == position.id() && object && object->visible() &&
            object->StageBounds().Intersects(stage().OwnBounds()))
            doors.push_back(object);
    }
    if (!doors.empty()) {
        DisplayObject& door = *doors[breath_.turn++ % doors.size()];
        breath_.place = Ref(door);
        breath_.scale = {door.scaleX(), door.scaleY()};
        door.AlignPivot(0.5, 0.5);
        Tween& breath = CentralAnimator().Animate(door, SECONDS, EaseInOut);
        breath.ScaleX(door.scaleX() * GROWTH).ScaleY(door.scaleY() * GROWTH).Repeat(2).Reverse();
    }
    CentralAnimator().DelayCall(callbacks_.Bind([this] { Breathe(); }), PAUSE);
}

/// Leaving may have caught a place in the middle of its breath.
void ColoringStartScene::EndBreath() {
    const Ref<DisplayObject> place = std::exchange(breath_.place, nullptr);
    if (!place)
        return;
    CentralAnimator().RemoveTweensOf(*place);
    place->SetScaleX(breath_.scale.x);
    place->SetScaleY(breath_.scale.y);
}

// ---- leaving ----

void ColoringStartScene::RemoveEventsListners() {
    StartScene::RemoveEventsListners();
    landscape_.StopEventsTracking();
}

void ColoringStartScene::RemoveSceneObjects() {
    if (hint_)
        hint_->Stop();
    EndBreath();
    scroller_->RemoveFromParent();
    StartScene::RemoveSceneObjects();
    for (const auto& [name, inhabitant] : inhabitants_)
        inhabitant->StopAnimation();
}

void ColoringStartScene::LanguageChanged() {
    StartScene::LanguageChanged();
    Character::instance().Hide();
}

}   // namespace ColoringApp
