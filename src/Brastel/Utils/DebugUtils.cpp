#include "Brastel/Utils/DebugUtils.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Display/Image.h"
#include "Platform/Services/Services.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <array>
#include <charconv>
#include <cstdio>

namespace Brastel {

namespace {

constexpr const char* HELP = R"(Help:
	R  - Reset images sizes
	T  - Start/Stop Object Tunning
	I  - Show/Remove touch info sprite
	P  - Print display list as XML
	D  - Disable orig touch events
	J  - Stop the animator and the frame events
	B  - Enable bounds rect on current touch. Subsequencial 'B' moves the bounds to parent obj..
	^C - Copy the selected object as XML
)";

void AppendTree(DisplayObject& object, std::vector<Ref<DisplayObject>>& tree) {
    tree.emplace_back(object);
    if (const auto* container = dynamic_cast<const Container*>(&object))
        for (const Ref<DisplayObject>& child : container->children())
            AppendTree(*child, tree);
}

/// The object and all below it, each before its children.
std::vector<Ref<DisplayObject>> TreeOf(DisplayObject& object) {
    std::vector<Ref<DisplayObject>> tree;
    AppendTree(object, tree);
    return tree;
}

std::string Pair(const char* label, double first, double second) {
    std::array<char, 100> text;
    std::snprintf(text.data(), text.size(), ", %s(%.2f, %.2f)", label, first, second);
    return text.data();
}

std::string Attribute(const std::string& name, const std::string& value) {
    return " " + name + "=\"" + value + "\"";
}

std::string Attribute(const std::string& name, double value) {
    std::array<char, 400> digits;   // as many as it needs
    const auto end = std::to_chars(digits.begin(), digits.end(), value, std::chars_format::fixed).ptr;
    return Attribute(name, std::string(digits.begin(), end));
}

std::string XmlLine(const DisplayObject& object) {
    const GlobalGameInfo& info = GameInfo::gloablGameInfo();
    const Rectangle bounds = object.Bounds(object.parent());
    return "<" + object.ClassName() + Attribute("name", object.name()) + Attribute("x", bounds.x / info.scaleX()) +
           Attribute("y", bounds.y / info.scaleY()) + " " + Attribute("width", bounds.width / info.scale()) +
           Attribute("height", bounds.height / info.scale()) + "/>";
}

Ref<TextField> CreateText(double size) {
    auto text = Create<TextField>(1, 1, "", size, WHITE);
    text->SetAlign(Align::LEFT, VerticalAlign::TOP);
    text->SetTouchable(false);
    return text;
}

}   // namespace

DebugUtils& DebugUtils::Instance() {
    // Never destroyed: what it shows would need the window, which is gone by then.
    static DebugUtils* const inspector = new DebugUtils;
    return *inspector;
}

void DebugUtils::Start() {
    Instance().keys_.Listen(Application::instance());
}

DebugUtils::DebugUtils()
    : selectingTouches_([this](TouchEvent& event) { selected_ = event.touches().front().target; }),
      drags_([](TouchEvent& event) {
          auto& object = dynamic_cast<DisplayObject&>(*event.currentTarget());
          if (const Touch* const touch = event.TouchOn(object, TouchPhase::MOVED); touch && object.parent())
              object.SetPosition(object.position() + touch->MovementIn(*object.parent()));
      }) {}

void DebugUtils::KeyPressed(const KeyEvent& event) {
    switch (event.character) {
        case 'r':
            return ResetDims(stage());
        case 't':
            return TuneObjects(stage());
        case 'i':
            return ToggleInfo();
        case 'd':
            return DisableOrigEvents();
        case 'b':
            return OutlineNext();
        case 'z':
            return PlayOutlined();
        case 'c':
            if (event.isControlDown)
                CopySelected();
            return;
        case 'j':
            CentralAnimator().Purge();
            stage().RemoveListeners(FrameEvent::TYPE);
            return;
    }
}

void DebugUtils::ResetDims(DisplayObject& object) {
    const double scale = GameInfo::gloablGameInfo().scale();
    for (const Ref<DisplayObject>& each : TreeOf(object))
        if (const auto image = As<Image>(each); image && image->texture()) {
            image->SetWidth(image->texture()->width() * scale);
            image->SetHeight(image->texture()->height() * scale);
        }
}

void DebugUtils::TuneObjects(DisplayObject& object) {
    for (const Ref<DisplayObject>& each : TreeOf(object)) {
        if (As<Container>(each))
            continue;
        if (each->HasListener(TouchEvent::TYPE))
            each->RemoveListeners(TouchEvent::TYPE);
        else
            drags_.Listen(*each);
    }
}

void DebugUtils::DisableOrigEvents() {
    ListObjects();
    for (const Weak<DisplayObject>& object : objects_)
        object->RemoveListeners(TouchEvent::TYPE);
}

void DebugUtils::ListObjects() {
    objects_.clear();
    for (const Ref<DisplayObject>& object : TreeOf(stage()))
        objects_.emplace_back(object);
}

// ---- the overlay ----

void DebugUtils::ToggleInfo() {
    infoTouches_.StopListening();
    comingAndGoing_.StopListening();
    if (info_ && info_->stage()) {
        info_->RemoveFromParent();
        return;
    }
    ListObjects();
    if (!info_) {
        info_ = Create<Container>();
        info_->SetTouchable(false);
        auto shade = Create<Quad>(stage().width(), stage().height(), BLACK);
        shade->SetAlpha(0.5);
        info_->AddChild(shade);
        infoText_ = CreateText(stage().width() / 50);
        Utils::StretchOnto(*infoText_, {0, 0, stage().width(), stage().height()});
        info_->AddChild(infoText_);
    }
    ShowInfo();
    stage().AddChild(info_);
    infoTouches_.Listen(stage());
    comingAndGoing_.Listen(stage(), EventType::ADDED);
    comingAndGoing_.Listen(stage(), EventType::REMOVED);
}

void DebugUtils::ShowInfo(const std::string& touchText) {
    infoText_->SetText("Child Count: " + std::to_string(objects_.size()) + "\n\n" +
                       (touchText.empty() ? "" : "Touch Info:\n" + touchText) + "\n" + HELP);
}

void DebugUtils::DescribeTouches(const TouchEvent& event) {
    if (event.touches().empty())
        return;
    const Touch& first = event.touches().front();
    selected_ = first.target;
    std::string text = "Active Touch: \n";
    for (const Touch& touch : event.touches())
        text += ObjectLine(touch.target.get());
    text += "Other Touches:\n";
    for (const Weak<DisplayObject>& object : objects_)
        if (object && object->stage() && !info_->Contains(*object) && object->StageBounds().Contains(first.position))
            text += ObjectLine(object.get());
    ShowInfo(text);
}

std::string DebugUtils::ObjectLine(const DisplayObject* object) {
    if (!object)
        return "null\n";
    std::string line;
    for (const Container* ancestor = object->parent(); ancestor; ancestor = ancestor->parent())
        line += '\t';
    line += object->ClassName();
    if (!object->name().empty())
        line += "(" + object->name() + ")";
    if (!object->touchable())
        line += " - touchable(false)";
    return line + Pair("loc", object->x(), object->y()) + Pair("scale", object->scaleX(), object->scaleY()) +
           Pair("dims", object->width(), object->height()) + "\n";
}

// ---- one object ----

/// From the touched object outwards, a container with each press, and from the stage back to the touched object.
void DebugUtils::OutlineNext() {
    selectingTouches_.Listen(stage());
    const Ref<DisplayObject> selected = selected_.Lock();
    if (!selected)
        return;
    Container* const around = outlined_ && outlined_->stage() ? outlined_->parent() : nullptr;
    const bool canClimb = around && around != &stage() && around->Contains(*selected);
    TrackBounds(canClimb ? *around : *selected);
}

void DebugUtils::TrackBounds(DisplayObject& object) {
    if (!object.parent())
        return;
    if (auto* const scroller = dynamic_cast<ScrollContainer*>(object.parent()->parent()))
        return TrackBounds(*scroller);   // what scrolls may be far larger than what is seen
    if (!outline_) {
        outline_ = Create<Quad>(1, 1, BLACK);
        outline_->SetName("debug_quad");
        outline_->SetAlpha(0.5);
        outline_->SetTouchable(false);
        outlineText_ = CreateText(stage().width() / 50);
    }
    const Rectangle bounds = object.StageBounds();
    outlineText_->SetText(ObjectLine(&object));
    for (DisplayObject* const part :
         {static_cast<DisplayObject*>(outline_.get()), static_cast<DisplayObject*>(outlineText_.get())}) {
        Utils::StretchOnto(*part, bounds);
        stage().AddChild(Ref(*part));
    }
    outlined_ = object;
}

void DebugUtils::CopySelected() {
    Services::instance().clipboard->SetText(selected_ ? XmlLine(*selected_) : "no object is selected :(");
}

void DebugUtils::PlayOutlined() {
    const auto figure = As<SkeldaSprite>(outlined_.Lock());
    if (!figure)
        return;
    figure->PlayAnimation("walking");
    CentralAnimator().DelayCall(
        [known = Weak<SkeldaSprite>(figure)] {
            if (known)
                known->PlayAnimation("hit_cry");
        },
        2);
}

}   // namespace Brastel
