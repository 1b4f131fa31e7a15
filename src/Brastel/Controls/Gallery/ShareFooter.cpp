/*
 * Builds a row of share buttons under a picture and sends the picture when one of them is held.
 * UpdateImageFooter replaces the trackers, keeps a weak hold on the picture and spreads the
 * buttons over the footer. Share draws the picture at the moment of the press, so what is sent is
 * what it looks like then.
 */
#include "Brastel/Controls/Gallery/ShareFooter.h"

#include "Brastel/Controls/Gallery/PhotoAlbum.h"
#include "Brastel/Controls/Gallery/ShareTargets.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Services/Services.h"

#include <vector>

namespace Brastel {
namespace {

ShareSheet* SupportedShareSheet() {
    ShareSheet* const sheet = Services::instance().share.get();
    return sheet && sheet->isSupported() ? sheet : nullptr;
}

}   // namespace

ShareFooter::ShareFooter(TextureAtlas& buttons, std::string message, std::function<void(const std::string&)> onShare)
    : buttons_(buttons), message_(std::move(message)), onShare_(std::move(onShare)) {}

void ShareFooter::UpdateImageFooter(Container& footer, DisplayObject& picture) {
    // Goes first, so that a device without sharing keeps no trackers from an earlier row.
    trackers_.clear();
    if (!SupportedShareSheet())
        return;
    picture_ = Ref<DisplayObject>(picture);
    std::vector<ShareTarget> targets{{ANY_APP, "share", "", ""}};
    for (const ShareTarget& target : {FACEBOOK, INSTAGRAM, WHATSAPP})
        if (target.isInstalled())
            targets.push_back(target);

    const Rectangle room = footer.OwnBounds();
    std::vector<Ref<Image>> row;
    double free = room.width;
    for (const ShareTarget& target : targets) {
        const Ref<Image> button = row.emplace_back(footer.AddImage(buttons_->Find(target.button), {}));
        button->SetScale(0.9 * room.height / button->height());
        // Read after the scaling, which changes the width.
        free -= button->width();
        trackers_.emplace_back([this, target] { Share(target.name, target.androidPackage); }).StartTracking(button);
    }
    // One gap more than buttons: 400 wide with three buttons of 90 leaves 130, so the gaps are
    // 32.5 and the buttons start at 32.5, 155 and 277.5.
    const double gap = free / double(row.size() + 1);
    double x = gap;
    for (const Ref<Image>& button : row) {
        button->SetPosition({x, (room.height - button->height()) / 2});
        x += button->width() + gap;
    }
}

void ShareFooter::Share(const std::string& app, const std::string& packageId) {
    const GameInfo& gameInfo = GameInfo::Instance();
    gameInfo.soundMngr().PlayClickSound();
    ShareSheet* const sheet = SupportedShareSheet();
    // The picture may have gone since the row was built.
    if (!sheet || !picture_)
        return;
    const OperatingSystemInfo* const system = gameInfo.appOperatingSystemInfo();
    const std::string link = system ? system->appShareLink.value_or("") : "";
    sheet->Share(message_ + link, PhotoOf(*picture_), "", packageId, [](bool) {});
    // Follows the handing over, not its outcome, which is ignored. It must hold a function:
    // calling an empty std::function throws.
    onShare_(app);
}

}   // namespace Brastel
