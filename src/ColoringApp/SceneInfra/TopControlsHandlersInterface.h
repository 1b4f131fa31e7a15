#pragma once

#include "Brastel/Names.h"

#include <cstdint>

namespace Platform {
class DisplayObject;
}

namespace ColoringApp {

/// What the tool bar asks of the canvas. `playSound`: the child has tapped the control; false: nobody did, the bar or
/// the canvas calls it itself.
class TopControlsHandlersInterface {
public:
    virtual ~TopControlsHandlersInterface() = default;

    virtual void LoadPreviousHandler(bool playSound) = 0;   // home
    virtual void ResetButtonHandler(bool playSound) = 0;
    virtual void SaveButtonHandler(bool playSound) = 0;
    virtual void CenterButtonHandler(bool playSound) = 0;
    virtual void FillButtonHandler(bool playSound) = 0;
    virtual void PencilButtonHandler(bool playSound) = 0;
    virtual void EraserButtonHandler(bool playSound) = 0;
    virtual void ActivitiesButtonHandler(bool playSound) = 0;
    virtual void GiftGalleryButtonHandler(bool playSound) = 0;
    virtual void MagicButtonHandler(bool playSound) = 0;
    virtual void ShareButtonHandler(bool playSound) = 0;

    /// An item leaves a tray …
    virtual void DecorationItemStartSelection() = 0;
    /// … and was dropped, or only tapped. Returns flags of DecorationSelector.
    virtual std::uint32_t DecorationItemSelected(DisplayObject& item, bool fromClick = false) = 0;
};

}   // namespace ColoringApp
