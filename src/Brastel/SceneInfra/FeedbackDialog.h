#pragma once

#include "Brastel/SceneInfra/Dialog.h"

#include <functional>
#include <map>
#include <optional>
#include <string>
#include <vector>

namespace Brastel {

class CoinsCounter;

/// The popup at the end of a game: what was won, and how to go on.
///
/// Its element is that of a Dialog, and `type` says what an <object> does:
///
///     button                  tells the owner
///     exit_button             closes the popup and tells the owner
///     rewarded_video_button   a video, then as many coins as its `rewarded_numeric_field` shows
///     add_life                a video, then the popup closes and the owner gives a life
///     numeric                 a number: the owner's, or one of its `values`, picked once
///
/// `pump` lets an object pulse, `keep_after_reward` lets it stay after its video. An object named "done" shows where
/// there are no videos, in place of the buttons that need one.
///
///     FeedbackDialog result_{xml.Child("feedback"), coinsCounter_, [this](DisplayObject& tapped) { GoOn(tapped); }};
///     result_.updateNumericField("score", score_);
///     result_.ShowDialog();
class FeedbackDialog {
public:
    using Handler = std::function<void(DisplayObject& tapped)>;
    using RewardedHandler = std::function<void(DisplayObject* addLifeButton)>;   // null: coins were paid

    /// Without a coins counter, coins go straight to the balance.
    FeedbackDialog(const XmlElement& xml, CoinsCounter* coinsCounter, Handler defaultHandler);
    ~FeedbackDialog();

    /// Ignored while it shows. When it cannot be shown, the owner hears of an exit, so that the game goes on.
    void ShowDialog(Callback onLoadComplete = nullptr, RewardedHandler onRewardedHandler = nullptr,
                    const std::vector<std::string>& additionalHiddenObjects = {});
    void CloseDialog();
    bool IsActive() const { return dialog_.IsActive(); }

    void updateNumericField(const std::string& name, double value);   // for the next show
    void SetAtlas(TextureAtlas* atlas) { atlas_ = Weak<TextureAtlas>(Ref<TextureAtlas>(*atlas)); }
    AssetsPositionerInfo& GetPositioner() const { return dialog_.DialogPositioner(); }

private:
    Dialog dialog_;
    Weak<TextureAtlas> atlas_;
};

}   // namespace Brastel
