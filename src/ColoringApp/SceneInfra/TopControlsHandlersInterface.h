#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/DisplayObject.h"

#include <cstdint>

namespace ColoringApp {

/// What the tool bar asks of the scene that has the canvas.
///
/// `playSound`: a child tapped the button; false when the bar itself, or the scene, calls.
class TopControlsHandlersInterface {
public:
    virtual ~TopControlsHandlersInterface() = default;

    virtual void LoadPreviousHandler(bool playSound) = 0;
    virtual void ResetButtonHandler(bool playSound) = 0;
    virtual void SaveButtonHandler(bool playSound) = 0;
    virtual void CenterButtonHandler(bool playSound) = 0;
    virtual void FillButtonHandler(bool playSound) = 0;
    virtual void PencilButtonHandler(bool playSound) = 0;
    virtual void EraserButtonHandler(bool playSound) = 0;
    virtual bool HasActivities() const { return true; }   // else there is no button for them
    virtual void ActivitiesButtonHandler(bool playSound) = 0;
    virtual void GiftGalleryButtonHandler(bool playSound) = 0;
    virtual void MagicButtonHandler(bool playSound) = 0;
    virtual void ShareButtonHandler(bool playSound) = 0;

    /// A sticker leaves its tray …
    virtual void DecorationItemStartSelection() = 0;
    /// … and was dropped, or only tapped. Returns what the tray is to do: 0 or flags of DecorationSelector.
    virtual std::uint32_t DecorationItemSelected(DisplayObject& item, bool fromClick = false) = 0;

    /// Another brush size was chosen, see TopControls::paintSize.
    virtual void UpdatePencilSize() = 0;
};

}   // namespace ColoringApp
