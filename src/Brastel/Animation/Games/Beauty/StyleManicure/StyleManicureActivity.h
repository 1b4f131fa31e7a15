#pragma once

#include "Brastel/Animation/Games/Beauty/NailEditor/NailBench.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Controls/Gallery/GalleryGrid.h"

#include <array>

namespace Brastel {

/// The nail salon: five broken nails are filed and painted in the editor, and the hand is photographed for the gallery.
///
///     <animation_activity id="style_manicure" folder="games/style_manicure">
///         <colors>                                     at least two; a transparent one erases
///             <color name="polish_red" type="color" code="0xFFF2516C"/>
///             <color name="polish_gold" type="pattern" pattern="paint_gold"/>
///         </colors>
///         <cost>…</cost>                               by the names of pictures, see ItemsCostManager
///         <popup_feedback>…</popup_feedback>           with the number "points", see FeedbackDialog
///     </animation_activity>
class StyleManicureActivity : public MiniGame {
public:
    static constexpr const char* GALLERY_NAME = "manicure";
    static constexpr const char* SHARE_MESSAGE_PREFIX = "Look at my manicure!\nMake your own with this app: ";

    explicit StyleManicureActivity(const XmlElement& xml);

    void Load(Callback onLoadComplete) override;   // with one of the backgrounds; the others come when asked for
    bool isPlayable() const override;

private:
    struct Background {
        GameAssets* group;
        IAsset* picture;
    };
    friend class NailSalon;
    std::unique_ptr<Visit> NewVisit() override;
    NailSupplies NameSupplies(const XmlElement& xml);

    std::string folder_;
    XmlElement popup_;
    ItemsCostManager costs_;
    GameAssets& afterTheRise_;    // loaded while the hand comes up
    GameAssets& forTheGallery_;   // loaded while that is open
    NailSupplies supplies_;
    std::array<Background, 3> backgrounds_;
    std::size_t firstBackground_ = 0;
    GameAtlas& frames_;
    IAsset& flash_;
    IAsset& album_;
    SoundId cameraSound_;
    Ref<GalleryGrid> gallery_;
};

}   // namespace Brastel
