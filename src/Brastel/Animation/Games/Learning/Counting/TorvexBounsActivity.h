#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// One content is shown and named. Then containers fly across the screen, and the child taps those that carry it, until
/// the time is up and the taps are counted.
///
///     <animation_activity id="kids_torvex_activity">
///         <spritesheet path="…"/>  <background name="bay"/>
///         <images>
///             <containers><image name="bubble"/></containers>
///             <contents><image name="fish"/><image name="dots_1" audio="one.mp3"/>…</contents>
///         </images>
///         <Timer points="20" border="…" bg="…" dot="…" x="190" y="50" width="560" height="44"/>
///         <Ammo start_y="940" direction="up" shoot_frequency="800" shooter="whale_" container_scale="1.5"/>
///         <correct_sound file="…" volume="1"/>  <explode audio="…" animation_prefix="pop_" fps="24"/>
///     </animation_activity>
///
/// The first content is never asked for. Without `shooter`, containers start anywhere on their line. There may also be
/// <incorrect_sound>, <on_start_sound>, and <shooter_child> with its <shooter_child_sounds>.
class TorvexBounsActivity : public MiniGame {
public:
    explicit TorvexBounsActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    struct Content {
        std::string texture;
        std::optional<SoundId> spokenName;
    };
    struct Ammo {
        explicit Ammo(const XmlElement& xml);
        double startY;   // design units
        bool fliesUp;
        double secondsApart;
        std::optional<std::string> shooterPrefix;
        double shooterScale;   // on a wide stage
        double containerScale;
        double contentScale;
        double cornerScale;
    };
    void ReadContents(const XmlElement& contents);
    void ReadExplosion(const XmlElement& explode);

    GameAtlas& atlas_;
    std::string background_;
    std::vector<std::string> containers_;
    std::vector<Content> contents_;
    XmlElement timer_;
    Ammo ammo_;

    std::optional<std::string> explosionPrefix_;
    int explosionFramesPerSecond_ = 0;
    std::optional<std::string> childPrefix_;

    SoundId startSound_;
    SoundId resultsSound_;
    SoundId explosionSound_ = 0;
    SoundId incorrectSound_ = 0;
    SoundIds childSounds_;
};

}   // namespace Brastel
