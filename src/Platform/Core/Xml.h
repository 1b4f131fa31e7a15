#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace Platform {

/// "None" where an unsigned index, id, level or colour is expected.
constexpr std::uint32_t NONE = 0xFFFFFFFF;

/// An element of an XML document. A light handle: copies speak of the same element, and keep its document alive.
///
/// Attributes may be absent, which is not the same as empty. Numbers are read from the leading digits ("606.000",
/// "12abc" = 12, "0x7d4238"); an absent or unreadable one is the fallback.
///
///     for (const XmlElement& card : grid.Children("card"))
///         Add(card.Text("name"), card.Number("x"), card.Has("locked"));
///
/// Elements can be built and changed at run time:
///
///     XmlElement popup = XmlElement::Parse(R"(<popup><object name="exit" x="20"/></popup>)");
///     popup.Append("object").Set("name", "yes").Set("x", 300);
class XmlElement {
public:
    XmlElement();   // no element: nothing in it, and everything asked of it is absent
    /// Throws std::runtime_error with `source`, line and reason when the text is not well formed.
    static XmlElement Parse(std::string_view text, std::string source = "built-in layout");

    explicit operator bool() const;
    std::string name() const;
    std::string text() const;   // what stands between the tags
    std::string Path() const;   // "data.xml:120 /game/scenes/coloring_scene/patterns": where to look for a fault

    bool Has(std::string_view attribute) const;
    std::string Text(std::string_view attribute, std::string_view fallback = "") const;
    double Number(std::string_view attribute, double fallback = 0) const;
    std::int32_t Integer(std::string_view attribute, std::int32_t fallback = 0) const;
    std::uint32_t Unsigned(std::string_view attribute, std::uint32_t fallback = 0) const;   // also "0x…"
    bool Flag(std::string_view attribute, bool fallback = false) const;   // true only for the text "true"

    bool HasChild(std::string_view name) const { return bool(Child(name)); }
    XmlElement Child(std::string_view name) const;           // the first of that name, or no element
    XmlElement RequiredChild(std::string_view name) const;   // throws when there is none, and says where
    std::vector<XmlElement> Children() const;                // in document order, comments left out
    std::vector<XmlElement> Children(std::string_view name) const;
    XmlElement parent() const;

    XmlElement Copy() const;   // a document of its own
    XmlElement& Set(std::string_view attribute, std::string_view value);
    XmlElement& Set(std::string_view attribute, double value);
    XmlElement Append(std::string_view name);      // a new last child
    XmlElement Append(const XmlElement& copied);   // a copy of it as the last child
    void Remove(const XmlElement& child);
    void RemoveAttribute(std::string_view attribute);
    std::string ToText() const;

    bool operator==(const XmlElement& other) const;   // the same element of the same document

private:
    struct Document;
    std::shared_ptr<Document> document_;
    void* node_ = nullptr;   // pugi's own handle, so that its header stays out of ours
    XmlElement(std::shared_ptr<Document> document, void* node);
};

/// The leading number of a text, as attributes are read: "12abc" is 12, "" the fallback, "0xFF" and "#FF" are 255. As
/// an unsigned one, "-1" is NONE.
double ReadNumber(std::string_view text, double fallback = 0);
std::uint32_t ReadUnsigned(std::string_view text, std::uint32_t fallback = 0);

}   // namespace Platform
