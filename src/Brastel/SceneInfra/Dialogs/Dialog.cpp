/*
 * Shows a popup laid out by an AssetsPositionerInfo, with its atlas, numbers, prices and taps.
 * ShowDialog puts up a placeholder and loads the pictures; Build then places the objects, starts
 * the tap trackers and plays the entrance. CloseDialog and LeaveWithScene are the two ways out,
 * and TakeDown clears the stage and lets go of the pictures. Callbacks in between are bound to
 * loading_, so that TakeDown cancels what is pending. Init supplies handlers, objects and numbers,
 * at the latest in onPictures, before the objects are placed.
 */
#include "Brastel/SceneInfra/Dialogs/Dialog.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/IconsControls/ParentControlButtonClickTracker.h"
#include "Brastel/SceneInfra/Dialogs/IButtonPrices.h"
#include "Brastel/SceneInfra/Widgets/NumberSprite.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Core/Errors.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <sstream>

namespace Brastel {
namespace {

constexpr double DIMMING = 0.5;
constexpr double EFFECT_SECONDS = 0.7;

Stage& stage() {
    return GameInfo::gloablGameInfo().stage();
}

// A scale of 0 or less means the game's own. The smaller direction counts: 1.5 across and 1.2 down
// give 1.2.
double ScaleOf(const DialogOptions& options) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    return std::min(options.scaleX > 0 ? options.scaleX : context.scaleX(),
                    options.scaleY > 0 ? options.scaleY : context.scaleY());
}

/// As a person writes it: "25", "2.5".
std::string Decimal(double value) {
    std::ostringstream text;
    // Fifteen digits hide the rounding of doubles: 0.1 + 0.2 is written "0.3".
    text.precision(15);
    text << value;
    return text.str();
}

bool Contains(const std::vector<std::string>& names, const std::string& name) {
    return std::ranges::find(names, name) != names.end();
}

}   // namespace

// ---- construction: nothing is loaded yet ----

Dialog::Dialog(std::shared_ptr<AssetsPositionerInfo> positioner, const DialogOptions& options, bool alignPivots,
               bool tuningMode)
    : positioner_(std::move(positioner)),
      layoutScale_(ScaleOf(options)),
      closesOnOutsideTap_(options.closesOnOutsideTap),
      alignPivots_(alignPivots),
      tuningMode_(tuningMode) {
    // A popup that is not modal gets no dimming layer, and the other methods take the missing
    // layer as the sign of that: no closing by a tap outside, no back key on "exit", no swallowed
    // taps.
    if (!options.isModal)
        return;
    dimmingLayer_ = Create<Quad>(stage().width(), stage().height(), BLACK);
    dimmingLayer_->SetAlpha(DIMMING);
    dimmingLayer_->SetName(DIMMING_LAYER_NAME);
    backKey_.Listen(*dimmingLayer_);
    backKey_.Listen(*placeholder_);
    const auto shield = Create<Quad>(stage().width(), stage().height());   // a second tap opens no second popup
    shield->SetAlpha(0);
    placeholder_->AddChild(shield);
}

Dialog::Dialog(const XmlElement& xml, const DialogOptions& options)
    : Dialog(std::make_shared<AssetsPositionerInfo>(xml, options.scaleX, options.scaleY), options,
             xml.Flag("align_pivots"), xml.Flag("tuning_mode")) {
    // Without a path the popup has no atlas of its own and takes its textures from SetAtlas, or
    // its pictures from files.
    if (xml.Has("spritesheet_path"))
        ownAtlas_ = std::make_unique<AtlasLoader>(xml.Text("spritesheet_path"), false, true,
                                                  xml.Text("image_asset_id", Assets::GLOBAL_KEY));
    digitsPrefix_ = xml.Text("digits_prefix", digitsPrefix_);
    entranceEffect_ = xml.Text("entrance_effect");
    // Any value creates the container, but only the two effects that PlayEntranceEffect knows move
    // it.
    if (xml.Has("entrance_effect"))
        effectContainer_ = Create<Container>();
}

Dialog::~Dialog() {
    // The popup vanishes without onClose, as the owner is usually the one destroying it.
    if (isActive_)
        TakeDown();
}

// May be called before a show or from onPictures. Objects and numbers are replaced even by empty
// ones; handlers only by a set that is not empty, so an Init without any keeps the old ones.
void Dialog::Init(Handlers handlers, Objects objects, Numbers numbers, ClickHandler defaultHandler,
                  const Names& names) {
    if (isActive_)
        positioner_->RemoveStageObjects(true);
    else
        positioner_->RemoveObjectsFromParent(true);   // left over from a show that went with its scene
    // The default handler serves only when no handler is given by name; the two are not mixed.
    if (handlers.empty() && defaultHandler)
        for (const std::string& name : names.empty() ? positioner_->OrderedPositionNames() : names)
            handlers[name] = defaultHandler;
    if (!handlers.empty())
        handlers_ = std::move(handlers);
    objects_ = std::move(objects);
    numbers_ = std::move(numbers);
}

// ---- pictures ----

/// The single pictures come last: a change of language while the atlas loads would take them away again.
void Dialog::Load(Callback onLoaded) {
    // The result of the atlas load is ignored here, because Build looks for the atlas itself. Both
    // steps are bound to loading_, so a popup taken down meanwhile does not go on loading.
    auto loadObjects = loading_.Bind([this, onLoaded = std::move(onLoaded)](bool) mutable {
        positioner_->LoadObjects(loading_.Bind([onLoaded = std::move(onLoaded)]() mutable { CallOnce(onLoaded); }));
    });
    if (ownAtlas_ && !givenAtlas_)
        ownAtlas_->Load(std::move(loadObjects));
    else
        loadObjects(true);
}

TextureAtlas* Dialog::Atlas() const {
    // The given atlas is held weakly; once it is gone, the popup's own one is used again.
    if (givenAtlas_)
        return givenAtlas_.get();
    return ownAtlas_ ? ownAtlas_->Atlas() : nullptr;
}

// A given atlas takes over and the popup's own is unloaded. Null returns to the own one, which the
// next Load fetches.
void Dialog::SetAtlas(TextureAtlas* atlas) {
    givenAtlas_ = atlas ? Weak<TextureAtlas>(*atlas) : nullptr;
    if (atlas && ownAtlas_)
        ownAtlas_->Unload();
}

Ref<Texture> Dialog::GetTexture(const std::string& name) const {
    const TextureAtlas* const atlas = Atlas();
    return atlas ? atlas->Find(name) : nullptr;
}

// The image is the caller's to place, but it lasts for one show only: TakeDown removes it from its
// parent and forgets it.
Ref<Image> Dialog::CreateImage(const std::string& textureName) {
    return ownImages_.emplace_back(Create<Image>(GetTexture(textureName)));
}

// ---- showing ----

void Dialog::ShowDialog(DialogShow show) {
    // This also ignores a call from within onClose, when the popup still counts as active.
    if (isActive_)
        return;
    isActive_ = true;
    // Kept apart from parent_, which is weak: a null there could mean either the stage or a
    // container that has died since.
    isOnStageItself_ = !show.parent;
    parent_ = show.parent ? Weak<Container>(*show.parent) : nullptr;
    show_ = std::move(show);
    // Old trackers are destroyed here and not in TakeDown, which may be running inside the handler
    // of one of them.
    clickTrackers_.clear();
    if (dimmingLayer_)
        stage().CancelTouches();   // or a button below would act when the finger on it lifts
    if (isOnStageItself_) {        // a popup that is still loading must not turn up in the next scene
        stage().AddChild(placeholder_);
        sweptOff_.Listen(*placeholder_, EventType::REMOVED_FROM_STAGE);
    }
    Load([this] { Build(); });
}

void Dialog::Build() {
    // Listening stops before the placeholder goes, or its removal would look like the scene
    // sweeping the popup off.
    sweptOff_.StopListening();
    placeholder_->RemoveFromParent();
    const bool isParentGone = !isOnStageItself_ && !parent_;
    const bool arePicturesMissing = ownAtlas_ && !Atlas();
    if (isParentGone || arePicturesMissing)
        return CloseDialog();   // half a popup would be a dark screen without a way out

    CallOnce(show_.onPictures);
    if (dimmingLayer_)
        Parent().AddChild(dimmingLayer_);
    // The dimming layer is already in the real parent, so it lies below and does not move with the
    // effect. From here on parent_ is the effect container, and the objects are laid out in it
    // even when the popup is on the stage itself.
    if (effectContainer_) {
        PrepareEffectContainer();
        Parent().AddChild(effectContainer_);
        parent_ = effectContainer_;
    }
    PlaceObjects();
    // Only a modal popup is closed for being empty, since it would darken the screen and hold back
    // the touches below.
    if (dimmingLayer_ && isEmpty()) {
        FirebaseWrapper::LogError("Dialog", "Nothing to show in " + positioner_->xml.Path());
        return CloseDialog();
    }
    TrackTaps();
    if (show_.animatesPositions)
        AnimatePositions();

    // The callback may close the popup again: then it has nothing more to do.
    const Callback appear = loading_.Bind([this] {
        // The entrance comes after onLoaded, so changes the owner makes there are part of the
        // layout it measures.
        PlayEntranceEffect();
        // The placeholder is gone by now, so the background takes over as the object whose removal
        // tells that the scene has left.
        if (DisplayObject* const background = BackgroundObject())
            sweptOff_.Listen(*background, EventType::REMOVED_FROM_STAGE);
    });
    CallOnce(show_.onLoaded);
    appear();
    if (dimmingLayer_)
        Application::instance().SwallowSecondTap();
}

Container& Dialog::Parent() const {
    return parent_ ? *parent_ : stage();
}

void Dialog::PlaceObjects() {
    if (parent_)
        positioner_->AddAssetsToSprite(*parent_);
    else
        positioner_->AddAssetsToStage();

    for (const std::string& name : positioner_->OrderedPositionNames()) {
        // A place whose picture is not found is left out, and the rest of the popup still shows.
        const Ref<DisplayObject> object = PlaceObject(name);
        if (!object)
            continue;
        Parent().AddChild(object);   // in the order of the document, whatever their levels
        object->SetName(name);
        object->SetTouchable(show_.isAllTouchable);
        if (alignPivots_)
            CenterOnPosition(name, *object);
        if (Contains(show_.hidden, name))
            object->SetVisible(false);
        else if (!objects_.contains(name))
            object->SetVisible(true);   // a picture from a file may have been hidden the last time
        if (!tuningMode_)
            continue;
        // In tuning mode even objects that should take no touches must be draggable.
        object->SetTouchable(true);
        tuning_.Listen(*object);
    }
}

/// On the stage itself, pictures from files already move.
void Dialog::AnimatePositions() {
    for (const std::string& name : positioner_->OrderedPositionNames())
        if (const AssetPositionInfo& position = *positioner_->GetPosition(name);
            parent_ || !position.isAssetNumberValid())
            position.Animate();
}

bool Dialog::isEmpty() const {
    return std::ranges::none_of(positioner_->OrderedPositionNames(),
                                [this](const auto& name) { return positioner_->GetObjectAtPosition(name) != nullptr; });
}

/// An object of the owner, a number, what is there already, or the picture of that name.
Ref<DisplayObject> Dialog::PlaceObject(const std::string& name) {
    if (const auto own = objects_.find(name); own != objects_.end()) {
        PutInPosition(name, own->second);
        return own->second;
    }
    if (numbers_.values().contains(name))
        return PlaceNumber(name, numbers_[name]);

    const AssetPositionInfo& position = *positioner_->GetPosition(name);
    if (position.image() || position.isAssetNumberValid())
        return position.image();   // null: its file could not be loaded
    const Ref<Texture> texture = GetTexture(name);
    if (!texture)
        return nullptr;
    const Ref<Image> image = Create<Image>(texture);
    PutInPosition(name, image);
    return image;
}

Ref<DisplayObject> Dialog::PlaceNumber(const std::string& name, double value) {
    const AssetPositionInfo& position = *positioner_->GetPosition(name);
    // A prefix on the place itself goes before the one for the whole popup.
    const std::string prefix = position.xml().Text("digits_prefix", digitsPrefix_);
    const TextureAtlas* const atlas = Atlas();
    const std::vector<Ref<Texture>> digits = atlas ? atlas->FindAll(prefix) : std::vector<Ref<Texture>>();
    // Without digit pictures, or without an atlas, the number is left out like any other missing
    // picture.
    if (digits.empty())
        return nullptr;

    // NONE stands for a place without a colour, and white is used then.
    const Color color = position.color() == NONE ? WHITE : position.color();
    const Ref<NumberSprite> number = Create<NumberSprite>(digits, Decimal(value), color);
    PutInPosition(name, number);
    // The number hangs from its top left corner, so it grows to the right and downwards when it
    // gets more digits.
    number->SetPivotX(0);
    number->SetPivotY(0);
    // Fitting may have scaled the two directions differently: 0.8 across and 0.5 down become 0.5
    // for both, which still fits the place.
    number->SetScale(std::min(number->scaleX(), number->scaleY()));   // the digits keep their shape
    return number;
}

/// Inside a container the place decides how an object fits; on the stage itself it is stretched to the place.
void Dialog::PutInPosition(const std::string& name, const Ref<DisplayObject>& object) {
    if (parent_)
        positioner_->AssignObjectToSprite(name, object, *parent_);
    else
        positioner_->InsertObjectInPosition(name, object, true, true, true, true, false, false,
                                            positioner_->GetPosition(name)->isFlippedX());
    // An object squeezed to no width could be neither seen nor grabbed for tuning, so it gets the
    // scale of the place.
    if (tuningMode_ && object->width() == 0)
        object->SetScale(positioner_->GetPosition(name)->dim().scale());
}

/// The place names the middle of the object, and the object turns and grows about it.
void Dialog::CenterOnPosition(const std::string& name, DisplayObject& object) const {
    // The bounds need not begin at 0: with x = -10 and a width of 40 the pivot is at 10, the true
    // middle.
    const Rectangle bounds = object.OwnBounds();
    object.SetPivotX(bounds.x + bounds.width / 2);
    object.SetPivotY(bounds.y + bounds.height / 2);
    const AssetDimensions& place = positioner_->GetPosition(name)->dim();
    object.SetPosition({place.x, place.y});
}

void Dialog::TrackTaps() {
    // Handlers for names that have no object on show are skipped; they stay in handlers_ for a
    // later show.
    for (const auto& [name, handler] : handlers_) {
        const Ref<DisplayObject> object = positioner_->GetObjectAtPosition(name);
        if (!object)
            continue;
        // Gated names get a tracker with a parental check in front of the same handler.
        const bool isGated = Contains(gatedNames_, name);
        clickTrackers_.push_back(isGated ? std::make_unique<ParentControlButtonClickTracker>(handler)
                                         : std::make_unique<ButtonClickTracker>(handler));
        clickTrackers_.back()->StartTracking(object);
        // In a modal popup the back key acts as a tap on "exit".
        if (dimmingLayer_ && name == "exit")
            clickTrackers_.back()->AnswerBack();
        if (itemsCostManager_)
            AddPrice(name, object, *clickTrackers_.back());
    }
    if (!dimmingLayer_ || !closesOnOutsideTap_)
        return;
    // The dimming layer lies below the objects, so this hears the taps that land beside them, and
    // the back key as well.
    clickTrackers_.push_back(std::make_unique<ButtonClickTracker>([this] { CloseDialog(); }));
    clickTrackers_.back()->StartTracking(dimmingLayer_).AnswerBack();
}

/// A price needs a container to lie in: anything else moves into one that takes its place.
void Dialog::AddPrice(const std::string& name, const Ref<DisplayObject>& object, ButtonClickTracker& tap) {
    AssetPositionInfo& position = *positioner_->GetPosition(name);
    Ref<Container> button = As<Container>(object);
    if (!button) {
        button = Create<Container>();
        button->SetName(name);
        button->SetPosition(object->position());
        // Replacing keeps the button's place in the drawing order; adding the container anew would
        // bring it to the front.
        Parent().ReplaceChild(*object, button);
        object->SetPosition({0, 0});
        button->AddChild(object);
        // The container takes over the visibility, so that hiding or showing the button later also
        // covers its price.
        button->SetVisible(object->visible());
        object->SetVisible(true);
        // From here on a lookup by this name finds the container, not the picture inside.
        position.SetImage(button);
        button->SetPivotX(0);   // the object has the pivot of the place already
        button->SetPivotY(0);
        // The tracker moves along to the container, so a tap on the price counts as a tap on the
        // button.
        tap.StopTracking();
        tap.StartTracking(button);
    }
    TextureAtlas* const coins = GameUtils::SharedCoinsAtlas();
    // The cost is looked up by the id of the place, or by its name when it has none.
    itemsCostManager_->AddCost(position.id().empty() ? name : position.id(), *button, tap,
                               priceAtlas_ ? priceAtlas_.get() : coins);
}

// ---- entrance ----

void Dialog::PrepareEffectContainer() {
    // The container is used again for each show. An entrance that was cut short may have left it
    // at a scale of 0.4 with a shifted pivot, and its tween would go on pulling at it.
    CentralAnimator().RemoveTweensOf(*effectContainer_);
    effectContainer_->RemoveChildren();   // of a show that was swept off the stage
    effectContainer_->SetPivotX(0);
    effectContainer_->SetPivotY(0);
    effectContainer_->SetPosition({0, 0});
    effectContainer_->SetScale(1);
}

void Dialog::PlayEntranceEffect() {
    const bool isPumping = entranceEffect_ == "pump";
    if (!isPumping && entranceEffect_ != "slide_down")
        return;
    // Where places name the middle of their objects, their rectangles are not where the objects are.
    const Rectangle layout = alignPivots_ ? effectContainer_->OwnBounds() : positioner_->PositionerRect({}, false);
    Tween& growing = CentralAnimator().Animate(*effectContainer_, EFFECT_SECONDS, EaseOutElastic);
    if (isPumping) {
        // Growth starts from the middle of the layout: an x of 100 and a width of 400 put the
        // pivot at 300.
        effectContainer_->MovePivotTo({layout.x + layout.width / 2, layout.y + layout.height / 2});
        effectContainer_->SetScale(0);
        growing.ScaleTo(1);
    } else {
        // The pivot lies on the top edge, so the popup unrolls downwards from there; its width
        // stays as it is.
        effectContainer_->MovePivotTo({stage().width() / 2, layout.y});
        effectContainer_->SetScaleY(0);
        growing.ScaleY(1);
    }
}

// ---- while it shows ----

void Dialog::UpdateNumericField(const std::string& name, double value, bool animate) {
    // A popup set up without numbers ignores this. Otherwise the value is kept even when no sprite
    // shows it yet, and PlaceNumber picks it up at the next show.
    if (numbers_.values().empty())
        return;
    numbers_[name] = value;
    if (const Ref<NumberSprite> number = As<NumberSprite>(positioner_->GetObjectAtPosition(name)))
        number->UpdateSprite(Decimal(value), animate);
}

void Dialog::Hidden(const std::string& name, bool isHidden) {
    if (const Ref<DisplayObject> object = positioner_->GetObjectAtPosition(name))
        object->SetVisible(!isHidden);
}

void Dialog::Hide(const Names& names, bool isHidden) {
    for (const std::string& name : names)
        Hidden(name, isHidden);
}

void Dialog::StopEventsTracking() {
    // The trackers stay in the list, so that StartEventsTracking can start the same ones again.
    for (const auto& tracker : clickTrackers_)
        tracker->StopTracking(true);
}

void Dialog::StartEventsTracking() {
    for (const auto& tracker : clickTrackers_)
        if (tracker->TrackedObject() || !isActive_)   // the owner may have let go of a button meanwhile
            tracker->StartTracking();
    // The loop has also started the trackers of buttons with a price, whose taps the cost manager
    // handles; they are stopped again here.
    if (itemsCostManager_)
        itemsCostManager_->StopOriginalTrackers();
}

void Dialog::RemoveFromParent(const std::string& name) {
    // The place still knows the object, so AddToParent can bring it back.
    if (const Ref<DisplayObject> object = positioner_->GetObjectAtPosition(name))
        object->RemoveFromParent();
}

void Dialog::AddToParent(const std::string& name) {
    const Ref<DisplayObject> object = positioner_->GetObjectAtPosition(name);
    if (object && parent_)
        parent_->AddChild(object);
}

void Dialog::Move(const Names& names, double dx, double dy) {
    for (const std::string& name : names)
        if (const Ref<DisplayObject> object = positioner_->GetObjectAtPosition(name))
            object->SetPosition(object->position() + Point{dx, dy});
}

// On a stage 1000 wide, a named width of 300 at a layout scale of 2 takes 600 pixels, so the block
// starts at 200; had the 300 been measured, it would start at 350. With isAcross the vertical
// position stays.
void Dialog::Centralize(bool isAcross) {
    const AssetDimensions block = positioner_->positionerDim().value_or(AssetDimensions());
    // A size that the layout names is in design units; one that it leaves open was measured in pixels.
    const double pixels = positioner_->xml.Has("width") ? layoutScale_ : 1;
    positioner_->UpdateAssetsPosition((stage().width() - block.width * pixels) / 2,
                                      isAcross ? block.y : (stage().height() - block.height * pixels) / 2);
}

// The object that stands for the whole popup: the effect container, else the dimming layer, else
// whatever lies in the first place. Build watches it for removal; null leaves nothing to watch.
DisplayObject* Dialog::BackgroundObject() const {
    if (effectContainer_)
        return effectContainer_.get();
    if (dimmingLayer_)
        return dimmingLayer_.get();
    const Names& names = positioner_->OrderedPositionNames();
    return names.empty() ? nullptr : positioner_->GetObjectAtPosition(names.front()).get();
}

/// In tuning mode a finger moves whatever it touches.
void Dialog::DragTuned(const TouchEvent& event) {
    DisplayObject& object = dynamic_cast<DisplayObject&>(*event.currentTarget());
    if (event.TouchOn(object, TouchPhase::BEGAN))
        object.parent()->BringToFront(object);
    // The movement is measured in the parent's coordinates, as the position is, so the object
    // keeps up with the finger when the parent is scaled.
    if (const Touch* const touch = event.TouchOn(object, TouchPhase::MOVED))
        object.SetPosition(object.position() + touch->MovementIn(*object.parent()));
}

// ---- closing ----

void Dialog::CloseDialog() {
    TakeDown();
    if (dimmingLayer_ && isActive_)
        Application::instance().SwallowSecondTap();
    // Until the callback is back the popup still counts as active; it may also be the end of this object.
    const Callback becomeInactive = loading_.Bind([this] { isActive_ = false; });
    Guarded("popup", [this] { CallOnce(show_.onClose); });
    becomeInactive();
}

/// Its background has left the stage: with the scene, or with the container that it lies in.
void Dialog::LeaveWithScene(const Event& event) {
    // Inactive before onSweptOff is called, so the owner may show the popup again from there.
    // onClose is not called on this way out.
    isActive_ = false;
    // While loading, only the placeholder is on the stage, so the target of the event tells which
    // phase the popup was in.
    const bool isLoading = event.target() == placeholder_.get();
    if (isLoading || (isOnStageItself_ && dimmingLayer_))
        TakeDown();
    else
        sweptOff_.StopListening();
    CallOnce(show_.onSweptOff);
}

void Dialog::TakeDown() {
    // Loading is released first, so a load that ends during the clearing cannot call Build.
    // Listening stops before anything is removed, or the removals below would count as being swept
    // off.
    loading_.Release();
    sweptOff_.StopListening();
    placeholder_->RemoveFromParent();
    if (dimmingLayer_)
        dimmingLayer_->RemoveFromParent();
    positioner_->RemoveObjectsFromParent(true);
    positioner_->UnloadObjects();
    // Places without an image name of their own held atlas pictures, numbers or the owner's
    // objects. They are emptied, so the next show fills them anew and no texture is held through
    // them.
    for (const std::string& name : positioner_->OrderedPositionNames())
        if (positioner_->GetPosition(name)->imageName.empty())
            positioner_->UnassignAsset(name);
    for (const auto& tracker : clickTrackers_)
        tracker->StopTracking();
    // The list is emptied by the exchange, so images made for the next show start a new one.
    for (const Ref<Image>& image : std::exchange(ownImages_, {}))
        image->RemoveFromParent();
    // The atlas goes only after the places and images that used its textures have been cleared.
    if (ownAtlas_)
        ownAtlas_->Unload();
    if (effectContainer_) {
        effectContainer_->RemoveFromParent();
        // The container lives on for the next show and must not keep this one's objects alive.
        effectContainer_->RemoveChildren();
    }
}

}   // namespace Brastel
