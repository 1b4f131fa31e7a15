/*
 * Reads settings from an element and throws, naming the element's path, when one is absent or
 * unusable.
 */
#include "Brastel/Animation/MiniGame/GameElement.h"

#include <stdexcept>

namespace Brastel {

std::string RequiredText(const XmlElement& xml, std::string_view attribute) {
    std::string text = xml.Text(attribute);
    // Empty text is treated like a missing attribute.
    if (text.empty())
        throw std::invalid_argument("No " + std::string(attribute) + " in " + xml.Path());
    return text;
}

int RequiredCount(const XmlElement& xml, std::string_view attribute) {
    const int count = xml.Integer(attribute);
    if (count < 1)
        throw std::invalid_argument(std::string(attribute) + " must be at least 1 in " + xml.Path());
    return count;
}

std::vector<std::string> RequiredTexts(const XmlElement& xml, std::string_view child, std::string_view attribute) {
    // Called only for its exception: without it, an element with no such child would give an empty
    // list instead of an error.
    xml.RequiredChild(child);
    std::vector<std::string> texts;
    for (const XmlElement& element : xml.Children(child))
        texts.push_back(RequiredText(element, attribute));
    return texts;
}

}   // namespace Brastel
