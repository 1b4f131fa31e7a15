#pragma once

#include "Brastel/Animation/Games/Rewards/Balloons/PaintBalloons.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/SceneInfra/Animated/ImagesAnimationGroup.h"

#include <optional>

namespace Brastel {

/// A flip-book plays before a picture. Every other time, beginning with the first, balloons rise over it.
///
///     <animation_activity id="images_animation_activity" bg_file="….jpg">
///         <animation_without_activity x="24" y="500" …>…</animation_without_activity>    see ImagesAnimationGroup
///         <animation_with_activity x="24" y="500" …>…</animation_with_activity>          optional
///         <animation_activity id="balloons_boom" …>…</animation_activity>                needed with the one before
///     </animation_activity>
///
/// Book and balloons are one visit, so they rest together, and there is one Back key and one ad for both.
class ImagesAnimationActivity : public MiniGame {
public:
    explicit ImagesAnimationActivity(const XmlElement& xml);

    void Load(Callback onLoadComplete) override;
    bool isPlayable() const override;
    void Unload() override;

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    /// One of the two kinds of run.
    struct Show {
        Show(const XmlElement& group, GameAssets& files);
        ImagesAnimationGroup books;
        bool isCyclic;
        GameAssets& balloonFiles;
        PaintBalloons balloons;
    };

    IAsset& background_;
    Show plain_;
    std::optional<Show> withBalloons_;
    Show* show_ = &plain_;   // the one that was chosen last
    ImagesAnimation* book_ = nullptr;
};

}   // namespace Brastel
