#pragma once

#include "Platform/Display/Container.h"
#include "Platform/Display/TextField.h"
#include "Platform/Display/Touch.h"

#include <string>

namespace Platform {

/// A box to write in, with several lines and a caret. Tapping it takes the keyboard; on a phone the on-screen one
/// opens.
class TextInput : public Container {
public:
    TextInput(double width, double height, double fontSize, Color color = BLACK);
    ~TextInput() override;

    const std::string& text() const { return text_; }
    void SetText(std::string text);   // EventType::CHANGE tells of every change
    void SetMaximumLength(int characters);
    bool hasFocus() const;
    void SetFocus(bool hasFocus);

    /// What the window reports while this box has the keyboard.
    static TextInput* focused();
    void InsertText(const std::string& typed);
    void DeleteBackwards();

private:
    std::string text_;
    int maximumLength_ = 1000;
    Ref<TextField> field_;
    Ref<DisplayObject> caret_;
    Listener<TouchEvent> touches_;
};

}   // namespace Platform
