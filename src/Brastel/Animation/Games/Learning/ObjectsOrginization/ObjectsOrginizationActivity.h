#pragma once

#include "Brastel/Animation/Games/Learning/ObjectsOrginization/PuzzleLayout.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Assets/AssetDimensions.h"

namespace Brastel {

class ImagesSliderSelector;

/// A picture full of silhouettes, and a ribbon of the things that belong on them. The child drags each to its place.
///
///     <animation_activity id="dino_5_orginization" spritesheet_path="games/puzzles/dino_5" item_prefix="obj_">
///         <background name="act_room_bg" fit="cover"/>       stretched over the stage, unless it is to cover it
///         <back_button name="back" x="9" y="25" width="121" height="127"/>
///         <activity_complete_file file="…" volume="1"/>      and correct_drop_file, incorrect_drop_file
///         <layout>…</layout>                                 see PuzzleLayout
///     </animation_activity>
///
/// Beside those pictures the atlas holds "banner", the ribbon's strip, and for each target a thing and its silhouette:
/// obj_1 and obj_2, obj_3 and obj_4, … The ribbon takes ten things; if there are more, some are in place already.
///
/// A subclass may bring a layout of its own, and a Play that does more after a drop and at the end.
class ObjectsOrginizationActivity : public MiniGame {
public:
    explicit ObjectsOrginizationActivity(const XmlElement& xml);
    ObjectsOrginizationActivity(const XmlElement& xml, PuzzleLayout layout, std::uint32_t attributes = 0);

    static double bannerStartY() { return PuzzleScreen::OfTheApp().ribbon().y; }

protected:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;
    /// Adds what lies above the background and the back button, and below all else: the layout's still pieces.
    virtual void AddMMoreInitialBackgroundDisplayObjects(Container& container, GameAtlas& atlas);

    GameAtlas& atlasLoader_;
    const SoundId
        ACTIVITY_COMPLETE_SOUND_INDEX;   // for subclasses: a plain puzzle ends with the sound of its last drop

private:
    const SoundId CORRECT_DROP_SOUND_INDEX;
    const SoundId INCORRECT_DROP_SOUND_INDEX;
    PuzzleLayout layout_;
    std::string itemPrefix_;
    std::string backgroundName_;
    Visit::Fit backgroundFit_;
    std::string backButtonName_;
    AssetDimensions backButtonBox_;
};

class ObjectsOrginizationActivity::Play : public Visit {
public:
    explicit Play(ObjectsOrginizationActivity& game);
    ~Play() override;

protected:
    void Start() override;
    virtual void CorrectDropHandler(DisplayObject& /*item*/) {}   // it lies on its silhouette now
    virtual void ActivityIsDone();                                // the ribbon is empty: the end comes a second later
    virtual void BackButtonClicked();                             // leaves at once
    void Stop() override;

private:
    void ShowBackButton();
    void DealItems();
    Ref<Image> NewPicture(std::size_t item, std::size_t textureNumber) const;
    void FillRibbon(const std::vector<Ref<DisplayObject>>& items);
    bool Dropped(DisplayObject& item);

    ObjectsOrginizationActivity& puzzle_;
    std::vector<Ref<Image>> itemsImagesShadow_;   // by item; none for those that were in place from the start
    std::unique_ptr<ImagesSliderSelector> slider_;
};

}   // namespace Brastel
