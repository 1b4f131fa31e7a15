/*
 * Reads, changes and writes small XML texts. The tests cover lenient numbers with a fallback, the
 * difference between absent and empty attributes, elements that do not exist, and the place named
 * in an error message. The last one builds a tree, takes it apart and checks what is copied and
 * what is shared.
 */
#include "Platform/Core/Xml.h"

#include <gtest/gtest.h>

#include <stdexcept>

namespace Platform {
namespace {

TEST(Xml, ReadsNumbersAsLayoutsWriteThem) {
    const struct {
        const char* text;
        double number;
        // Negative numbers lose their fraction and count down from the top: -3.5 becomes -3, which
        // is NONE - 2, and -1 is NONE itself. What is too large stops at NONE.
        std::uint32_t whole;
    } CASES[] = {
        {"606.000", 606, 606},
        {"12abc", 12, 12},
        {" -3.5", -3.5, NONE - 2},
        {"0x7d4238", 0x7d4238, 0x7d4238},
        {"#FF0000", 0xFF0000, 0xFF0000},
        {"4294967295", NONE, NONE},
        {"-1", -1, NONE},
        {"9999999999", 9999999999, NONE},
        {"", 7, 7},
        {"abc", 7, 7},
        {"infinity", 7, 7},
        {"0x", 7, 7},
    };
    for (const auto& [text, number, whole] : CASES) {
        // 7 is the fallback, expected where no digits can be read.
        EXPECT_EQ(ReadNumber(text, 7), number) << text;
        EXPECT_EQ(ReadUnsigned(text, 7), whole) << text;
    }
}

TEST(Xml, TellsAbsentFromEmpty) {
    const XmlElement card = XmlElement::Parse(R"(<card name="" open="TRUE" shown="true"/>)");
    EXPECT_TRUE(card.Has("name"));
    EXPECT_EQ(card.Text("name", "none"), "");
    EXPECT_EQ(card.Text("title", "none"), "none");
    EXPECT_TRUE(card.Flag("shown"));
    // "TRUE" is not "true", so the flag is off. The fallback counts just for an absent attribute,
    // as the next line shows.
    EXPECT_FALSE(card.Flag("open", true));
    EXPECT_TRUE(card.Flag("closed", true));
    const XmlElement nothing = card.Child("nothing");
    // A child that is not there can be asked further without a check: the answers are empty, and
    // numbers are 0.
    EXPECT_FALSE(nothing || nothing.Has("x") || nothing.Child("y") || nothing.parent() || nothing.Number("z") != 0);
    EXPECT_TRUE(nothing.Children().empty() && nothing.ToText().empty() && !nothing.Copy());
}

TEST(Xml, SaysWhereAFaultIs) {
    const XmlElement game = XmlElement::Parse("<game>\n <!-- two -->\n <scene/>\n</game>", "data.xml");
    EXPECT_EQ(game.Child("scene").Path(), "data.xml:3 /game/scene");
    for (const char* broken : {"<game>\n<scene></game>", "", "no element"})
        EXPECT_THROW(XmlElement::Parse(broken, "data.xml"), std::runtime_error) << broken;
    try {
        XmlElement::Parse("<game>\n<scene></game>", "data.xml");
    } catch (const std::runtime_error& fault) {
        // Found at 0 means that the message begins with file and line. That parsing throws at all
        // was checked in the loop above.
        EXPECT_EQ(std::string(fault.what()).find("data.xml:2: "), 0u) << fault.what();
    }
}

TEST(Xml, CanBeBuiltAndChanged) {
    XmlElement popup = XmlElement::Parse(R"(<popup><yes/><no x="1"/></popup>)");
    const XmlElement no = popup.Child("no");
    const XmlElement copy = popup.Copy();
    popup.Remove(no);
    // Append returns the new element and Set the element itself, so all these attributes belong to
    // "later"; the second "x" replaces the first.
    popup.Append("later").Set("x", 2.5).Set("x", 300).Set("name", "<&>");
    popup.Append(no);
    EXPECT_EQ(no.Number("x"), 1) << "a removed element can still be read";
    // Append has put in a copy: the element that was removed still has no parent, although the
    // popup has a "no" again, now as its last child.
    EXPECT_FALSE(no.parent());
    EXPECT_EQ(popup.Children().size(), 3u);
    EXPECT_EQ(popup.Children()[2].name(), "no");
    EXPECT_EQ(XmlElement::Parse(popup.ToText()).Child("later").Text("name"), "<&>");
    EXPECT_EQ(popup.Child("later").Text("x"), "300");
    // The copy was made before the changes and shares nothing with the popup.
    EXPECT_TRUE(copy.HasChild("no") && !copy.HasChild("later"));
}

}   // namespace
}   // namespace Platform
