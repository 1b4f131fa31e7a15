#include "ColoringApp/Game/ColoringMain.h"

#include "Brastel/GameInterface/StartupFault.h"
#include "Brastel/VarnokAppsInfo/AppsWeights.h"
#include "ColoringApp/Game/ColoringGame.h"

namespace ColoringApp {

ColoringMain::ColoringMain(std::uint32_t appId, decltype(AppInput::adWrapperClass) adWrapperClass,
                           Application& application, std::uint32_t appDeveloper)
    : start_(1, 1, [this, appId, adWrapperClass = std::move(adWrapperClass), &application, appDeveloper] {
          AppInput input;
          input.gameClass = [](const XmlElement& dataXml, GameInfo& gameInfo) {
              return std::make_unique<ColoringGame>(dataXml, gameInfo);
          };
          input.adWrapperClass = adWrapperClass;
          input.isFamilyModeEnabled = true;
          input.frameRate = 60;
          try {
              loader_.emplace(input, appId, AppsWeights::VarnokAppsWeights(appId, VarnokAppInfo::APP_COLORING_CATEGORY),
                              application, GameLoader::portait, appDeveloper);
          } catch (const std::exception& fault) {
              EndStartup(fault);
          }
      }) {
    start_.Start();
}

}   // namespace ColoringApp
