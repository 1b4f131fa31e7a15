#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/TextField.h"
#include "Platform/Display/Touch.h"

#include <string>
#include <vector>

namespace Brastel {

/// Shows, outlines, measures and drags what is on the screen, by keys. For developers: only a debug build starts it.
///
///     DebugUtils::Start();      // press I to see the keys
class DebugUtils {
public:
    static DebugUtils& Instance();
    static void Start();

    /// Every picture below the object gets the size it was drawn for.
    void ResetDims(DisplayObject& object);
    /// Whatever has no touch listener can be dragged from now on; whatever has some loses them.
    void TuneObjects(DisplayObject& object);
    void DisableOrigEvents();
    void TrackBounds(DisplayObject& object);

private:
    DebugUtils();
    void KeyPressed(const KeyEvent& event);

    void ToggleInfo();
    void ShowInfo(const std::string& touchText = "");
    void DescribeTouches(const TouchEvent& event);
    void ListObjects();
    void OutlineNext();
    void CopySelected();
    void PlayOutlined();

    Stage& stage() const { return Application::instance().stage(); }
    static std::string ObjectLine(const DisplayObject* object);

    std::vector<Weak<DisplayObject>> objects_;   // all there are, each before its children
    Weak<DisplayObject> selected_;               // touched last
    Weak<DisplayObject> outlined_;
    Ref<Container> info_;
    Ref<TextField> infoText_;
    Ref<Quad> outline_;
    Ref<TextField> outlineText_;

    Listener<KeyEvent> keys_{[this](KeyEvent& event) { KeyPressed(event); }};
    Listener<TouchEvent> infoTouches_{[this](TouchEvent& event) { DescribeTouches(event); }};
    Listener<TouchEvent> selectingTouches_;
    Listener<TouchEvent> drags_;
    Listener<> comingAndGoing_{[this](Event&) { ListObjects(); }};
};

}   // namespace Brastel
