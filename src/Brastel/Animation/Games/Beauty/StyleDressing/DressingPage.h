#pragma once

#include "Brastel/Animation/Games/Beauty/StyleDressing/ClothesStrip.h"
#include "Brastel/Controls/HintManager.h"
#include "Brastel/Controls/ProgressBar.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"

#include <map>

namespace Brastel {

/// Where the figure is dressed: the kinds of clothes at the left, their strip below, and a bar that fills with what is
/// worn. When it is full, the camera is offered.
class DressingPage {
public:
    /// It builds itself into `page`, with the bar at that height. `onCamera` comes once; the page answers no more then.
    DressingPage(Visit& visit, DressingStudio& studio, Container& page, const std::string& figure, double barY,
                 CoinsCounter& coins, Callback onCamera);

    DressedFigure& figure() const { return *figure_; }
    std::uint32_t collectedCoins() const { return collectedCoins_; }

private:
    void AddProgressBar(double y);
    void AddCameraButton();
    void AddFigure(const std::string& name);
    void AddCategories();

    void CategoryClicked(const std::string& key);
    void SelectImage(ClothesStrip& strip, const Ref<Texture>& item);
    void PlayMatchSound();
    void ProgressChanged(std::uint32_t value);
    void CallTheGuide() const;
    void CameraClicked();

    Visit& visit_;
    DressingStudio& studio_;
    Container& page_;
    CoinsCounter& coins_;
    Callback onCamera_;

    Ref<ProgressBar> progressBar_;
    Ref<Image> camera_;
    HintManager cameraHint_;
    ButtonClickTracker cameraTap_{[this] { CameraClicked(); }};
    Ref<DressedFigure> figure_;
    Dialog selector_;
    std::map<std::string, ClothesStrip> strips_;
    std::string selected_;
    std::uint32_t collectedCoins_ = 0;
    Ref<SoundChannel> matchSound_;   // of the named ones, which wait for each other
};

}   // namespace Brastel
