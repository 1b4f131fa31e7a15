/*
 * Reads, searches, edits and prints XML through light handles onto a pugixml tree. Each handle
 * shares ownership of its document and points to one node, so a tree lives as long as some handle
 * to it, and edits through one handle show through the others. Searches that find nothing return
 * an empty handle, on which further lookups give empty texts or fallbacks. Numeric attributes are
 * read by ReadNumber and then fitted to the wanted type.
 */
#include "Platform/Core/Xml.h"

#include <pugixml.hpp>

#include <algorithm>
#include <charconv>
#include <cmath>
#include <limits>
#include <sstream>
#include <stdexcept>

namespace Platform {

struct XmlElement::Document {
    pugi::xml_document tree;
    std::string source;
    std::vector<std::size_t> lineStarts;   // of the text it was read from

    std::size_t LineOf(std::size_t offset) const {
        return std::upper_bound(lineStarts.begin(), lineStarts.end(), offset) - lineStarts.begin();
    }
    /// Removed elements move here instead of being freed, so that handles which still know them stay harmless.
    pugi::xml_node removed() {
        // Made at the first removal, beside the root element, so that printing the root leaves it
        // out.
        if (!removed_)
            removed_ = tree.append_child("removed");
        return removed_;
    }
    // Stops the way upwards: the document node above the root and the element that collects
    // removed ones are no parents to a caller.
    bool isOutside(pugi::xml_node node) const { return node == removed_ || node.type() != pugi::node_element; }

private:
    pugi::xml_node removed_;
};

namespace {

// Turns the pointer from internal_object() back into a node. Null gives a null node, which pugixml
// lets one query and which answers with empty results.
pugi::xml_node Node(void* handle) {
    return pugi::xml_node(static_cast<pugi::xml_node_struct*>(handle));
}

// Names and values come as views, pugi wants an end to them.
pugi::xml_attribute Attribute(void* handle, std::string_view name) {
    for (const pugi::xml_attribute attribute : Node(handle).attributes())
        if (attribute.name() == name)
            return attribute;
    return {};
}

// The shortest text that reads back as the same double, such as 0.1 or 4, whatever the locale. It
// needs 24 characters at most.
std::string NumberText(double value) {
    char text[32];
    const auto [end, fault] = std::to_chars(text, text + sizeof text, value);
    return {text, end};
}

}   // namespace

XmlElement::XmlElement() = default;
// Without a node the document is dropped as well, so an empty handle keeps no tree alive and a
// handle with a node has its document.
XmlElement::XmlElement(std::shared_ptr<Document> document, void* node)
    : document_(node ? std::move(document) : nullptr), node_(node) {}

XmlElement XmlElement::Parse(std::string_view text, std::string source) {
    auto document = std::make_shared<Document>();
    document->source = std::move(source);
    document->lineStarts.push_back(0);
    for (std::size_t at = 0; at < text.size(); ++at)
        if (text[at] == '\n')
            document->lineStarts.push_back(at + 1);

    // load_buffer makes its own copy, so the text need not outlive this call.
    const pugi::xml_parse_result result = document->tree.load_buffer(text.data(), text.size());
    const pugi::xml_node root = document->tree.document_element();
    if (!result || !root) {
        // A negative offset would turn into a huge unsigned one and name the last line; this way
        // it names the first.
        const std::size_t line = document->LineOf(std::max<std::ptrdiff_t>(result.offset, 0));
        throw std::runtime_error(document->source + ":" + std::to_string(line) + ": " +
                                 (result ? "No element in it" : result.description()));
    }
    return {document, root.internal_object()};
}

XmlElement::operator bool() const {
    return node_ != nullptr;
}

std::string XmlElement::name() const {
    return Node(node_).name();
}

std::string XmlElement::text() const {
    return Node(node_).text().get();
}

std::string XmlElement::Path() const {
    if (!node_)
        return "(no element)";
    std::string path;
    // Walks upwards, so each name goes in front. The result looks like "levels.xml:12
    // /game/level".
    for (XmlElement element = *this; element; element = element.parent())
        path = "/" + element.name() + path;
    // Elements that were appended or copied have no offset in a source text; it is negative then,
    // and the line number is left out.
    const std::ptrdiff_t offset = Node(node_).offset_debug();
    const std::string line = offset < 0 ? "" : ":" + std::to_string(document_->LineOf(offset));
    return document_->source + line + " " + path;
}

bool XmlElement::Has(std::string_view attribute) const {
    return bool(Attribute(node_, attribute));
}

std::string XmlElement::Text(std::string_view attribute, std::string_view fallback) const {
    const pugi::xml_attribute found = Attribute(node_, attribute);
    return found ? found.value() : std::string(fallback);
}

double XmlElement::Number(std::string_view attribute, double fallback) const {
    // A missing attribute has an empty value, so it takes the same way to the fallback as a text
    // that is no number.
    return ReadNumber(Attribute(node_, attribute).value(), fallback);
}

std::int32_t XmlElement::Integer(std::string_view attribute, std::int32_t fallback) const {
    using Limits = std::numeric_limits<std::int32_t>;
    // Clamped before the cast, since converting a double outside the range is undefined. Fractions
    // are cut off: 2.9 gives 2.
    return std::int32_t(std::clamp<double>(Number(attribute, fallback), Limits::min(), Limits::max()));
}

std::uint32_t XmlElement::Unsigned(std::string_view attribute, std::uint32_t fallback) const {
    return ReadUnsigned(Attribute(node_, attribute).value(), fallback);
}

bool XmlElement::Flag(std::string_view attribute, bool fallback) const {
    const pugi::xml_attribute found = Attribute(node_, attribute);
    // The fallback is for a missing attribute only. One that is present with another value, even
    // "1" or "True", is false.
    return found ? found.value() == std::string_view("true") : fallback;
}

XmlElement XmlElement::Child(std::string_view name) const {
    for (const pugi::xml_node child : Node(node_).children())
        if (child.type() == pugi::node_element && child.name() == name)
            return {document_, child.internal_object()};
    return {};
}

XmlElement XmlElement::RequiredChild(std::string_view name) const {
    if (const XmlElement child = Child(name))
        return child;
    throw std::invalid_argument("No <" + std::string(name) + "> in " + Path());
}

std::vector<XmlElement> XmlElement::Children() const {
    std::vector<XmlElement> children;
    for (const pugi::xml_node child : Node(node_).children())
        if (child.type() == pugi::node_element)
            children.push_back({document_, child.internal_object()});
    return children;
}

std::vector<XmlElement> XmlElement::Children(std::string_view name) const {
    std::vector<XmlElement> children = Children();
    std::erase_if(children, [&](const XmlElement& child) { return Node(child.node_).name() != name; });
    return children;
}

XmlElement XmlElement::parent() const {
    const pugi::xml_node parent = Node(node_).parent();
    // The test for node_ comes first, because an empty handle has no document to ask.
    return !node_ || document_->isOutside(parent) ? XmlElement() : XmlElement(document_, parent.internal_object());
}

XmlElement XmlElement::Copy() const {
    if (!node_)
        return {};
    // The copy gets a tree of its own, so edits on either side do not reach the other. It has no
    // line starts, and Path names its source without a line.
    auto document = std::make_shared<Document>();
    document->source = document_->source;
    return {document, document->tree.append_copy(Node(node_)).internal_object()};
}

XmlElement& XmlElement::Set(std::string_view attribute, std::string_view value) {
    pugi::xml_attribute found = Attribute(node_, attribute);
    // An existing attribute keeps its place among the others; a new one goes last.
    if (!found)
        found = Node(node_).append_attribute(std::string(attribute).c_str());
    found.set_value(std::string(value).c_str());
    return *this;
}

XmlElement& XmlElement::Set(std::string_view attribute, double value) {
    return Set(attribute, NumberText(value));
}

XmlElement XmlElement::Append(std::string_view name) {
    return {document_, Node(node_).append_child(std::string(name).c_str()).internal_object()};
}

// Copies the whole subtree into this document and returns a handle to the copy, so later changes
// to the original do not show up here.
XmlElement XmlElement::Append(const XmlElement& copied) {
    return {document_, Node(node_).append_copy(Node(copied.node_)).internal_object()};
}

void XmlElement::Remove(const XmlElement& child) {
    // Anything but a direct child is ignored. The test also ensures that both lie in one tree, as
    // append_move requires. The memory is freed only with the document.
    if (child && Node(child.node_).parent() == Node(node_))
        document_->removed().append_move(Node(child.node_));
}

void XmlElement::RemoveAttribute(std::string_view attribute) {
    Node(node_).remove_attribute(Attribute(node_, attribute));
}

std::string XmlElement::ToText() const {
    std::ostringstream text;
    Node(node_).print(text, "    ");
    return text.str();
}

bool XmlElement::operator==(const XmlElement& other) const {
    // The same node, not the same content: a Copy differs from its original, and two empty handles
    // are equal.
    return node_ == other.node_;
}

// Accepts leading blanks, a sign, and then a decimal number or hexadecimal digits after 0x or #.
// What follows the number is ignored, so "12px" gives 12.
double ReadNumber(std::string_view text, double fallback) {
    text.remove_prefix(std::min(text.find_first_not_of(" \t\r\n"), text.size()));
    const bool isNegative = text.starts_with('-');
    if (isNegative || text.starts_with('+'))
        text.remove_prefix(1);

    // The number of characters to skip before the hexadecimal digits. "-0x10" has lost its sign by
    // now, skips 2, reads 16 and comes out as -16; "#FF" skips 1 and gives 255.
    const std::size_t prefix = text.starts_with("0x") || text.starts_with("0X") ? 2 : text.starts_with('#') ? 1 : 0;
    double number = 0;
    if (prefix) {
        std::uint64_t digits = 0;
        // Fails without a digit, and also when the number needs more than 64 bits.
        if (std::from_chars(text.data() + prefix, text.data() + text.size(), digits, 16).ec != std::errc())
            return fallback;
        number = double(digits);
    } else {
        const bool isDigit = !text.empty() && (text[0] == '.' || (text[0] >= '0' && text[0] <= '9'));   // no "inf"
        if (!isDigit || std::from_chars(text.data(), text.data() + text.size(), number).ec != std::errc())
            return fallback;
    }
    return isNegative ? -number : number;
}

std::uint32_t ReadUnsigned(std::string_view text, std::uint32_t fallback) {
    // Cut to a whole number before the sign is tested, so "-0.5" becomes 0 and does not wrap
    // around.
    const double number = std::trunc(ReadNumber(text, fallback));
    // Through a signed 64-bit integer the conversion wraps modulo 2^32, so -2 gives 4294967294. A
    // direct cast from a negative double would be undefined.
    if (number < 0)
        return std::uint32_t(std::int64_t(std::max(number, -double(NONE))));   // "-1" is NONE
    return std::uint32_t(std::min(number, double(NONE)));
}

}   // namespace Platform
