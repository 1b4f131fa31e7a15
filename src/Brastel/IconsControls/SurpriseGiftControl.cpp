#include "Brastel/IconsControls/SurpriseGiftControl.h"

#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

SurpriseGiftControl::SurpriseGiftControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml,
          [this, &scene, atlasId = xml.Text("spritesheet_id")] {
              TextureAtlas* const atlas = scene.Atlas(atlasId);
              if (!atlas)
                  return;   // it could not be read, which was reported then
              board_ = std::make_unique<SurpriseGift>(*atlas, icon());
              board_->ShowPanel();
          },
          scene) {}

void SurpriseGiftControl::RemoveSceneObject() {
    board_.reset();   // it would keep its atlas
    SimpleButtonControl::RemoveSceneObject();
}

}   // namespace Brastel
