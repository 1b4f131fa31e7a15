#pragma once

#include "Platform/Display/Container.h"
#include "Platform/Display/TextField.h"
#include "Platform/Display/Touch.h"

#include <string>
#include <vector>

namespace Platform {

/// A box to write in, with several lines and a caret. Tapping it takes the keyboard; on a phone the on-screen one
/// opens. The caret stands at the end of the text; when the box is full, the last lines are seen.
class TextInput : public Container {
public:
    TextInput(double width, double height, double fontSize, Color color = BLACK);
    ~TextInput() override;

    double width() const override { return boxWidth_; }   // of the box: its letters keep their size
    double height() const override { return boxHeight_; }
    void SetWidth(double width) override;
    void SetHeight(double height) override;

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
    void FollowTouches(TouchEvent& event);
    void ShowText();
    std::vector<std::string> BreakIntoLines() const;

    std::string text_;
    int maximumLength_ = 1000;
    double boxWidth_;
    double boxHeight_;
    Ref<DisplayObject> touchArea_;   // an empty box can be tapped too
    Ref<TextField> field_;
    Ref<TextField> ruler_;   // never shown: it measures pieces of the text
    Ref<DisplayObject> caret_;
    double caretSeconds_ = 0;
    Listener<TouchEvent> touches_;
    Listener<FrameEvent> frames_;
    Listener<> removal_;
};

}   // namespace Platform
