#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/Xml.h"

#include <memory>

namespace Brastel {

class CoinsCounter;
class FeedbackDialog;

/// What a child sees who wants more coins: the shop if there is one; else coins for a video; else that there is no
/// video now.
class MoreCoinsOffer {
public:
    /// An event of the stage, with true or false: a game that is running stands still meanwhile.
    static constexpr std::string_view IS_OPEN = "more_coins_offer_is_open";

    explicit MoreCoinsOffer(CoinsCounter& counter);   // coins that are won fly there
    ~MoreCoinsOffer();

    void Show();     // ignored while it is open
    void Forget();   // the scene has gone and took it along: nobody is told

    Callback onShowed;   // each `onShowed` is followed by one `onClosed`
    Callback onClosed;

private:
    bool ShowShop();
    void ShowVideoOffer();
    void ShowNoVideo();
    void PlaceVideoOffer();
    void PlaceNoVideo();
    std::unique_ptr<FeedbackDialog> MakePopup(const XmlElement& xml);
    void Closed();
    bool SetOpen(bool isOpen);   // false: it was so already

    CoinsCounter& counter_;
    std::unique_ptr<FeedbackDialog> moreCoinsPopup_;   // made when it is first needed; its amount stays the same
    std::unique_ptr<FeedbackDialog> noVideoPopup_;
    bool isOpen_ = false;
    CallbackScope open_;   // of the offer that is open now
};

}   // namespace Brastel
