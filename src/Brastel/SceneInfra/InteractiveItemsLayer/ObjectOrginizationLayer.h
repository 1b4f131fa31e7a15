#pragma once

#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "Platform/Animation/Animator.h"

#include <string>

namespace Brastel {

/// Things that lie about and want to be put away. Each has its place, drawn as a shadow; a tap brings it there, and
/// pays a coin.
///
///     <object_orginization_layer drop_item_on_click="true">
///         <orginized_objects mode="relative">  <object name="ball_shad" … /> … </orginized_objects>
///         <distributed_objects mode="relative"> <object name="ball" … />      … </distributed_objects>
///     </object_orginization_layer>
///
/// Everything is tidy at first. With `drop_item_on_click` a tap throws a tidy thing down again.
class ObjectOrginizationLayer {
public:
    explicit ObjectOrginizationLayer(const XmlElement& xml);

    void SetAtlas(TextureAtlas* atlas);
    void Show(Container& parent);
    void DropItems(int count);                       // in a moment, one after the other, as taps would
    Ref<DisplayObject> GetUnorginizedItem() const;   // the first that lies about; null when none does
    void SetObjectClickCallback(Callback call) { onObjectClick_ = std::move(call); }   // something was put away

private:
    void TidyUp();
    void ButtonClicked(DisplayObject& object);
    Point SpotOf(const DisplayObject& object) const;    // where it lies when it lies about
    Point PlaceOf(const DisplayObject& object) const;   // where it belongs

    bool dropsItemOnClick_;
    Callback onObjectClick_;
    Dialog places_;
    Dialog objects_;
    /// It stays while scenes change, so what moves in it waits meanwhile instead of being cut short.
    Ref<Animator> animator_ = Create<Animator>();
    Listener<FrameEvent> frames_{[this](FrameEvent& frame) { animator_->AdvanceTime(frame.seconds); }};
    CallbackScope callbacks_;
};

}   // namespace Brastel
