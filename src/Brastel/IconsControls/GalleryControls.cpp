#include "Brastel/IconsControls/GalleryControls.h"

#include "Brastel/GameInterface/GameBase.h"

namespace Brastel {
namespace {

enum class Gallery { STICKERS, ANIMATED_STICKERS, AWARDS };

/// Every flag is set each time: the last visit may have left another one behind.
void OpenGallery(GameBase& game, Gallery gallery) {
    Globals& globals = game.gameInfo().globals();
    globals.SetFlag(GlobalVariables::GIFT_GALLERY_MODE_ENABLED, true);
    globals.SetFlag(GlobalVariables::STICKERS_GIFT_MODE_ENABLED, gallery == Gallery::STICKERS);
    globals.SetFlag(GlobalVariables::ANIMATED_STICKERS_GIFT_MODE_ENABLED, gallery == Gallery::ANIMATED_STICKERS);
    game.LoadScene(game.giftsSceneId(), true);
}

}   // namespace

StickersGalleryControl::StickersGalleryControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml, [this] { LeaveScene("stickers_gallery", [](GameBase& game) { OpenGallery(game, Gallery::STICKERS); }); },
          scene) {}

AnimatedStickersGalleryControl::AnimatedStickersGalleryControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml,
          [this] {
              LeaveScene("animated_stickers_gallery",
                         [](GameBase& game) { OpenGallery(game, Gallery::ANIMATED_STICKERS); });
          },
          scene) {}

AwardsGalleryControl::AwardsGalleryControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml, [this] { LeaveScene("awards_gallery", [](GameBase& game) { OpenGallery(game, Gallery::AWARDS); }); },
          scene) {}

}   // namespace Brastel
