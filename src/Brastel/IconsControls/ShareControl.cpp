/*
 * Gives the base button an action that shares the title with the link appended directly, without a
 * separator. Without platform information or a link the title goes alone; without a supported
 * share sheet nothing is shared.
 */
#include "Brastel/IconsControls/ShareControl.h"

#include "Brastel/SceneInterface/Scene.h"
#include "Platform/Services/Services.h"

namespace Brastel {

ShareControl::ShareControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml,
          [title = xml.Text("title"), &context = scene.gameInfo()] {
              ShareSheet* sheet = Services::instance().share.get();
              const OperatingSystemInfo* platform = context.appOperatingSystemInfo();
              if (sheet && sheet->isSupported())
                  sheet->Share(title + (platform ? platform->appShareLink.value_or("") : ""), nullptr, "", "",
                               [](bool) {});
          },
          scene) {}

}   // namespace Brastel
