#include "PlayableApp.h"

std::unique_ptr<PlayableApp> StartApp(Platform::Application& application) {
    return StartTestStage(application);   // until there is a first scene
}
