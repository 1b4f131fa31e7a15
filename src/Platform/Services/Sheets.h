#pragma once

#include "Platform/Core/Callback.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Touch.h"
#include "Platform/Media/Bitmap.h"

#include <string>
#include <vector>

namespace Platform {

/// Something of the device that lies over the whole app until it is closed: a full-screen ad, the share sheet.
///
/// It stands on the device's own layer, which keeps it. Meanwhile the app rests, and no touch reaches it.
/// Lengths are in units of a stage 768 wide; `unit()` says how many pixels one is.
class CoveringPage : public Container {
public:
    CoveringPage(Color ground, double groundAlpha);

    void Open();
    /// The app is awake again when `onClosed` comes.
    void Close();
    Callback onClosed;

protected:
    double unit() const { return unit_; }
    Point center() const;
    virtual void BackPressed() { Close(); }
    DisplayObject& AddText(const std::string& text, Point middle, double width, double size, Color color);
    /// A coloured disc with a sign or a short word on it; `name` is how to find it.
    Container& AddButton(const std::string& name, const std::string& sign, Point middle, double radius, Color color,
                         Callback onTap);

private:
    double unit_;
    Listener<KeyEvent> keys_{[this](KeyEvent& event) {
        if (event.key == Key::BACK)
            BackPressed();
    }};
    std::vector<std::unique_ptr<Listener<TouchEvent>>> taps_;
};

/// An ad that fills the screen. After a countdown it can be closed; a video that was seen to its end earns the reward.
class AdPage : public CoveringPage {
public:
    /// `endsEarly`: it goes away by itself before its time.
    AdPage(double seconds, bool isVideo, bool endsEarly);
    bool wasSeenToItsEnd() const { return secondsLeft_ <= 0; }

private:
    void Advance(double seconds);
    void BackPressed() override;

    double secondsLeft_;
    bool endsEarly_;
    double elapsed_ = 0;
    Ref<Container> countdown_;
    Weak<DisplayObject> ball_;
    Listener<FrameEvent> frames_{[this](FrameEvent& event) { Advance(event.seconds); }};
};

/// Paper at the lower edge of the screen: a picture, if there is one, what it is about, and buttons below.
class Sheet : public CoveringPage {
protected:
    /// `details` may be an address or a path, which has no blanks to break its lines at.
    Sheet(const std::string& text, const std::string& details, Ref<Bitmap> picture);
    /// `side`: -1 is left of the middle, 1 right of it.
    void AddAnswer(const std::string& name, const std::string& label, int side, Color color, Callback onTap);

private:
    double buttonsY_;
};

/// A sheet with one button for yes and one for no. Back is a no.
class Question : public Sheet {
public:
    /// `name`: its buttons are called name_yes and name_no. Without labels of their own they say "Yes" and "No".
    Question(const std::string& name, const std::string& text, const std::string& details, Ref<Bitmap> picture,
             std::function<void(bool isYes)> onAnswer, const std::string& yesLabel = "",
             const std::string& noLabel = "");

private:
    void Answer(bool isYes);
    std::function<void(bool)> onAnswer_;
};

/// A sheet that only tells something. Its button is called name_ok.
class Notice : public Sheet {
public:
    Notice(const std::string& name, const std::string& text, const std::string& details, Ref<Bitmap> picture);
};

}   // namespace Platform
