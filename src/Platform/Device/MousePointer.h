#pragma once

namespace Platform {

/// What the mouse pointer looks like, where the device has one.
///
///     MousePointer::Show(MousePointer::Form::HAND);   // at each touch event, hovering too, of what can be dragged
///
/// With every movement over the screen it is an ordinary pointer again, until somebody says otherwise.
class MousePointer {
public:
    enum class Form { AUTOMATIC, BUTTON, HAND };

    static Form form() { return form_; }
    static void Show(Form form) { form_ = form; }

private:
    static inline Form form_ = Form::AUTOMATIC;
};

}   // namespace Platform
