/*
 * Carries the entry class's choices into start-up: two factories, which run only once the objects
 * they take as arguments exist, and two plain settings.
 */
#pragma once

#include "Brastel/Config/AppOperatingSystems.h"
#include "Brastel/Config/AppSetting.h"
#include "Brastel/Wrappers/AdWrapperInterface.h"
#include "Platform/Display/Stage.h"

#include <functional>
#include <memory>

namespace Brastel {

class GameBase;
class GameInfo;

/// What the entry class wants the frame to start with.
struct AppInput {
    std::function<std::unique_ptr<GameBase>(const XmlElement& dataXml, GameInfo&)> gameClass;
    // May be empty on iOS only; elsewhere the GameInfo constructor throws.
    std::function<std::unique_ptr<AdWrapperInterface>(const AppOperatingSystems&, const AppSetting&, Stage&)>
        adWrapperClass;
    bool isFamilyModeEnabled = false;
    std::uint32_t frameRate = 0;   // 0: 60
};

}   // namespace Brastel
