#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"

#include <string>
#include <string_view>
#include <vector>

namespace Brastel {

// What a game cannot do without, read from its element. Each throws when it is not there, and says where to look; the
// game is then reported at start-up and left out.

std::string RequiredText(const XmlElement& xml, std::string_view attribute);
int RequiredCount(const XmlElement& xml, std::string_view attribute);   // at least 1
/// That attribute of all children of that name, of which there is at least one.
std::vector<std::string> RequiredTexts(const XmlElement& xml, std::string_view child, std::string_view attribute);

}   // namespace Brastel
