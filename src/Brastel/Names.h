#pragma once

namespace Platform {}

/// The app speaks of images, tweens and timers without saying each time that they are Platform's.
namespace Brastel {
using namespace Platform;
}
namespace ColoringApp {
using namespace Platform;
using namespace Brastel;
}   // namespace ColoringApp
namespace QuillamoreApp {
using namespace Platform;
using namespace Brastel;
}   // namespace QuillamoreApp
