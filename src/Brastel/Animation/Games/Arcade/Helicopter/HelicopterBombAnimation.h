#pragma once

#include "Brastel/Animation/Games/Arcade/GameFireworks.h"
#include "Brastel/Assets/AssetDimensions.h"

namespace Brastel {

/// A helicopter flies to and fro and drops six gifts and a bomb. The child catches the gifts in a basket, and taps the
/// bomb or lets it pass. Three gifts earn fireworks; the bomb in the basket ends the game.
///
///     <animation_activity id="helicopter_bomb">
///         <spritesheet path="…"/>
///         <background image="….jpg"/>                          or, from the atlas, <activity_background name="…"/>
///         <basket_1_image name="…" width="280" height="240"/>  its front; <basket_2_image> is its back
///         <helicopter_clip name="…" width="…" height="…"/>     facing left; likewise <bomb_clip> and <boom_clip>
///         <gifts name_prefix="gift_" num_images="8" width="…" height="…"/>
///         <helicopter_sound file="…" volume="1"/>    and <boom_sound>, <falling_object_sound>, <gift_capture_sound>
///     </animation_activity>
class HelicopterBombAnimation : public MiniGame {
public:
    explicit HelicopterBombAnimation(const XmlElement& xml);

private:
    class Play;
    struct Item {
        std::string name;   // or the prefix of several
        AssetDimensions dim;
    };
    Item ReadPicture(const XmlElement& xml, std::string_view nameAttribute = "name") const;
    Item ReadClip(const XmlElement& xml) const;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    std::string backgroundName_;     // in the atlas, …
    IAsset* background_ = nullptr;   // … unless it is a file of its own
    Item basketFront_;
    Item basketBack_;
    Item helicopter_;
    Item bomb_;
    Item boom_;
    Item gifts_;
    int giftCount_;
    SoundId helicopterSound_;
    SoundId boomSound_;
    SoundId fallingObjectSound_;
    SoundId giftCaptureSound_;
    GameFireworks fireworks_;
};

}   // namespace Brastel
