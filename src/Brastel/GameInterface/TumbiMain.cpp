/*
 * Shows a centred logo on the device layer, then runs the entry factory and keeps what it returns.
 * The logo is one static image, so static RemoveLogo can take it down while the entry object lives
 * on, and the destructor does so too.
 */
#include "Brastel/GameInterface/TumbiMain.h"

#include "Brastel/GameInterface/VarnokMain.h"
#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double SHORTER_SIDE = 768;
constexpr double LONGER_SIDE = 1280;

}   // namespace

TumbiMain::TumbiMain(Application& application, const EntryClass& entryClass) {
    ShowLogo(application);
    entry_ = entryClass(application);
}

TumbiMain::~TumbiMain() {
    RemoveLogo();
}

void TumbiMain::ShowLogo(Application& application) {
    Stage& screen = application.deviceLayer();
    const auto [shorter, longer] = std::minmax({screen.width(), screen.height()});
    logo_ = Create<Image>(Utils::GetTexture("logo"));
    logo_->SetTouchable(false);
    // Sorted sides give both orientations the same scale: 1536 by 2048 takes min(2, 1.6) = 1.6.
    logo_->SetScale(std::min(shorter / SHORTER_SIDE, longer / LONGER_SIDE));
    logo_->SetPosition({(screen.width() - logo_->width()) / 2, (screen.height() - logo_->height()) / 2});
    screen.AddChild(logo_);
}

void TumbiMain::RemoveLogo() {
    // The static is emptied before disposal, so a second call finds null.
    if (const Ref<Image> logo = std::exchange(logo_, nullptr))
        logo->Dispose();
}

}   // namespace Brastel
