/*
 * Declares the salon's visit and keeps its state: the phase, the fingers, the hand colour, the
 * background and the parts on the screen. Many members are initialised from earlier ones, so their
 * order matters. Handlers set up in the constructor and in AddButtons connect the hand, the tools
 * and the editor to the private methods.
 */
#pragma once

#include "Brastel/Animation/Games/Beauty/NailEditor/NailEditor.h"
#include "Brastel/Animation/Games/Beauty/PhotoReward.h"
#include "Brastel/Animation/Games/Beauty/SlowPhoto.h"
#include "Brastel/Animation/Games/Beauty/StyleManicure/HandSprite.h"
#include "Brastel/Animation/Games/Beauty/StyleManicure/StyleManicureActivity.h"
#include "Brastel/Controls/Gallery/ShareFooter.h"

#include <optional>

namespace Brastel {

/// One stay in the nail salon, from the broken nails to the photo and its reward.
class NailSalon : public Visit {
public:
    explicit NailSalon(StyleManicureActivity& game);

private:
    // Buttons and nails answer in the three middle phases. RISING lasts until AddButtons, and
    // PHOTO_TAKEN begins with TakePhoto.
    enum class Phase { RISING, FILING, PAINTING, PHOTO_OFFERED, PHOTO_TAKEN };

    void Start() override;
    void AddButtons();
    void AddLeftColumn();
    Ref<ToggleButton> AddToggle(const std::string& name, double height);
    void OnButton(const Ref<DisplayObject>& button, Callback onTap);
    void NextBackground();
    void ShowBackground();
    void EnterPhase(Phase phase);
    bool takesTaps() const;

    void ShowHints();
    void StopHints();

    void OpenEditor(std::uint32_t nailNumber);
    void NailEditingDone();
    void NailEditorBackHandler();
    void OpenGallery();
    void BackFromGallery();
    void ReportShare(const std::string& app) const;
    void RefreshGalleryButton();

    void TakePhoto();
    void BlowTheBubbles();

    void Paused() override;
    void BackKeyPressed() override { AskToLeave(); }
    void Leave() override;
    void Stop() override;

    StyleManicureActivity& game_;
    // Both atlases come from game_ and must stay below it, and above hand_, bar_, editor_ and
    // shareFooter_, which use them.
    GameAtlas& atlas_ = game_.supplies_.assets;
    GameAtlas& handAtlas_ = game_.supplies_.hand;
    Phase phase_ = Phase::RISING;
    // Must precede editor_, which is built on it. After this the salon only reads the fingers; the
    // changes come from the editor.
    HandFingers fingers_ = BrokenFingers();
    // Counts from 1 and has to match the picture named in the initialiser of hand_.
    std::uint32_t handColor_ = 1;
    std::size_t backgroundIndex_;

    Ref<Image> background_;
    Ref<Container> layer_ = Create<Container>();   // leaves the screen for the editor and for the gallery
    Ref<HandSprite> hand_ = Create<HandSprite>(*this, atlas_, handAtlas_.Get("hand_1"));
    Ref<Image> bar_ = atlas_.NewImage("objects_bg");
    Ref<Container> leftColumn_ = Create<Container>();
    // This and the next three are null until AddButtons has run.
    Ref<ToggleButton> nailTool_;
    Ref<ToggleButton> brushTool_;
    Ref<ToggleButton> camera_;
    Ref<Image> galleryButton_;
    Ref<CoinsCounter> coins_ = NewSalonCounter(*this);

    HintManager pointer_{HintHand("hand_pointer"), 1, HintManager::ENDLESS, std::nullopt, &screen()};
    HintManager sidePointer_{HintHand("hand_pointer_side"), 0.6, HintManager::ENDLESS, std::nullopt, &screen()};
    CallId toolHint_ = NO_CALL;

    NailEditor editor_{*this, game_.supplies_, fingers_};
    ShareFooter shareFooter_{*atlas_.Atlas(), game_.SHARE_MESSAGE_PREFIX,
                             [this](const std::string& app) { ReportShare(app); }};
    // Empty until TakePhoto. Declared after background_ and hand_, its subjects, so it is
    // destroyed before them.
    std::optional<SlowPhoto> photo_;
    std::optional<PhotoReward> reward_;
};

}   // namespace Brastel
