#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"

#include <string>

namespace QuillamoreApp {

/// Something that is shown over the darkened scene, until a tap takes it away. What moves in it ends with it.
///
///     const auto panel = Create<Overlay>();
///     panel->AddChild(picture);
///     panel->CloseOnTap();
///     stage.AddChild(panel);
class Overlay : public Container {
public:
    Overlay();

    void CloseOnTap() { tap_.StartTracking(Ref<DisplayObject>(*this)).AnswerBack(); }   // anywhere
    void Close();

protected:
    Animator& animator() const { return *animator_; }
    const Ref<DisplayObject>& shade() const { return shade_; }
    /// A white card in the middle, in its frame; gives its place.
    Rectangle AddCard();

private:
    Ref<DisplayObject> shade_;
    Ref<Animator> animator_ = Create<Animator>();
    ButtonClickTracker tap_{[this] { Close(); }};
};

/// One of the pictures that are there before any atlas, as wide as asked.
Ref<Image> BuiltInImage(const std::string& name, double width);
/// Gives it that width, and the height that goes with it.
void FitWidth(DisplayObject& object, double width);

}   // namespace QuillamoreApp
