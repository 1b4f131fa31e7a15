/*
 * Opens the gifts scene as one of three albums, and builds the buttons that lead there. The choice
 * travels in flags of the game's globals, not as an argument of LoadScene, so the flags must be
 * set before the scene is loaded. The buttons go through LeaveScene, which stops the scene's
 * listeners and reports the button before the album opens.
 */
#include "Brastel/IconsControls/GalleryControls.h"

#include "Brastel/GameInterface/GameBase.h"

namespace Brastel {

/// Every flag is set each time: the last visit may have left another one behind.
void OpenGiftAlbum(GameBase& game, GiftAlbum album, bool push) {
    Globals& globals = game.gameInfo().globals();
    globals.SetFlag(GlobalVariables::GIFT_GALLERY_MODE_ENABLED, true);
    // AWARDS has no flag of its own here: it leaves both of these false, while STICKERS gives true
    // and false.
    globals.SetFlag(GlobalVariables::STICKERS_GIFT_MODE_ENABLED, album == GiftAlbum::STICKERS);
    globals.SetFlag(GlobalVariables::ANIMATED_STICKERS_GIFT_MODE_ENABLED, album == GiftAlbum::ANIMATED_STICKERS);
    game.LoadScene(game.giftsSceneId(), push);
}

StickersGalleryControl::StickersGalleryControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml,
          [this] { LeaveScene("stickers_gallery", [](GameBase& game) { OpenGiftAlbum(game, GiftAlbum::STICKERS); }); },
          scene) {}

AnimatedStickersGalleryControl::AnimatedStickersGalleryControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml,
          [this] {
              LeaveScene("animated_stickers_gallery",
                         [](GameBase& game) { OpenGiftAlbum(game, GiftAlbum::ANIMATED_STICKERS); });
          },
          scene) {}

AwardsGalleryControl::AwardsGalleryControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml, [this] { LeaveScene("awards_gallery", [](GameBase& game) { OpenGiftAlbum(game, GiftAlbum::AWARDS); }); },
          scene) {}

}   // namespace Brastel
