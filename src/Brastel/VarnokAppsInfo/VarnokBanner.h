#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/Xml.h"

#include <cstdint>
#include <vector>

namespace Brastel {

class ParentsControl;

/// A strip at the bottom of a scene that offers another app of the maker.
class VarnokBanner {
public:
    VarnokBanner(const XmlElement& /*xml*/, std::uint32_t /*appId*/, const std::vector<std::uint32_t>& /*weights*/,
                 ParentsControl* /*gate*/) {}

    void Load(Callback onLoadComplete) { CallOnce(onLoadComplete); }
    void AddBanner() {}
    void RemoveBanner() {}
    void AddEventsListners() {}
    void RemoveEventsListners() {}
};

}   // namespace Brastel
