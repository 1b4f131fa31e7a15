#pragma once

#include "Platform/Services/Services.h"

#include <string>
#include <vector>

namespace Platform {

/// Fills Services with stand-ins. On a computer ("desktop") there are no ads, videos, reviews or links, and what is
/// shared or kept really is: in the family's folder for pictures.
///
/// `faults` names what shall go wrong: "no-video", "no-interstitial", "close-early", "share-refused", "no-links",
/// "no-gallery", "app-installed=ID". An unknown name throws std::invalid_argument.
/// Events go to the file "events.log" in the storage folder, one JSON record a line, and can be asked for.
void InstallStandIns(const std::vector<std::string>& faults = {});

struct ReportedEvent {
    std::string name;
    Value parameters;
};
const std::vector<ReportedEvent>& ReportedEvents();

}   // namespace Platform
