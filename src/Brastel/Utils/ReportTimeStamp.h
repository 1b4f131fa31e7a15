#pragma once

#include "Platform/Device/DeviceFacts.h"

#include <string>

namespace Brastel {

/// A mark on the way through start-up and loading, handed to the next one: the place for a measurement while somebody
/// looks for lost time.
///
///     const double begin = ReportTimeStamp("scenes");
///     ReportTimeStamp("first scene", begin);
inline double ReportTimeStamp(const std::string& /*label*/, double /*since*/ = 0) {
    return Platform::NowMs();
}

}   // namespace Brastel
