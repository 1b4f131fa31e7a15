/*
 * Computes where a design rectangle lies on the screen and puts display objects there. InitFromXml
 * is the full path: it chooses the factors, lets InitWithScale compute the rectangle, then
 * replaces single sides and finally aligns to the stage. The order matters, as later steps work on
 * the result of earlier ones. Unknown names of a factor or an alignment throw.
 */
#include "Brastel/Assets/AssetDimensions.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {
namespace {

/// The factor that an attribute names by its axis.
double FactorOf(const XmlElement& xml, const char* attribute, double scaleX, double scaleY) {
    const std::string axis = xml.Text(attribute);
    if (axis == "x")
        return scaleX;
    if (axis == "y")
        return scaleY;
    throw std::invalid_argument("Invalid scale value: " + std::string(attribute) + "=\"" + axis + "\" in " +
                                xml.Path());
}

}   // namespace

AssetDimensions::AssetDimensions(double x, double y, double width, double height)
    : x(x), y(y), width(width), height(height) {}

AssetDimensions AssetDimensions::CreateScaledDim(double x, double y, double width, double height, double scaleX,
                                                 double scaleY) {
    AssetDimensions dimensions;
    dimensions.InitWithScale(x, y, width, height, scaleX, scaleY);
    return dimensions;
}

void AssetDimensions::Init(double newX, double newY, double newWidth, double newHeight) {
    x = newX;
    y = newY;
    width = newWidth;
    height = newHeight;
}

void AssetDimensions::InitFromObject(const AssetDimensions& other) {
    Init(other.x, other.y, other.width, other.height);
}

void AssetDimensions::InitWithScale(double designX, double designY, double designWidth, double designHeight,
                                    double scaleX, double scaleY) {
    // With factors 1.5 and 2, a box at 100, 100 of 200 by 100 becomes 300 by 150 at 150, 225. Its
    // middle then lies at y = 300, which is (100 + 50) * 2.
    const double smaller = std::min(scaleX, scaleY);
    // The corner is that of the box without the extra factor, which lets it grow to the right and down.
    x = designX * scaleX + designWidth * (scaleX - smaller) / 2;
    y = designY * scaleY + designHeight * (scaleY - smaller) / 2;
    scale_ = smaller * extraScale_;
    width = designWidth * scale_;
    height = designHeight * scale_;
}

void AssetDimensions::InitFromXml(const XmlElement& xml, double scaleX, double scaleY, const DisplayObject& stage) {
    // Stored before the alignment, because Align reads the path from it for its error message.
    xml_ = xml;
    double factorX = scaleX;
    double factorY = scaleY;
    // The chosen factor serves both axes and moves the corner too: with scale="x" even y is
    // multiplied by scaleX.
    if (xml.Text("scale") == "off")
        factorX = factorY = 1;
    else if (xml.Has("scale"))
        factorX = factorY = FactorOf(xml, "scale", scaleX, scaleY);
    // Must precede InitWithScale, which multiplies it into the size; without the attribute the
    // earlier value stays.
    if (xml.Has("extra_scale"))
        extraScale_ = xml.Number("extra_scale");

    InitWithScale(xml.Number("x"), xml.Number("y"), xml.Number("width"), xml.Number("height"), factorX, factorY);
    // Replaces the width alone, without the extra factor, and leaves x and scale_ as they were:
    // 200 with a factor of 2 gives 400.
    if (xml.Has("scale_width"))
        width = xml.Number("width") * FactorOf(xml, "scale_width", scaleX, scaleY);
    if (xml.Has("scale_height"))
        height = xml.Number("height") * FactorOf(xml, "scale_height", scaleX, scaleY);
    if (xml.Has("align"))
        Align(xml.Text("align"), stage);
}

void AssetDimensions::Align(const std::string& align, const DisplayObject& stage) {
    // Needs the final size: 300 wide on a stage of 1080 gives right = 780.
    const double right = stage.width() - width;
    const double bottom = stage.height() - height;
    if (align == "left_top")
        x = y = 0;
    else if (align == "top")
        y = 0;
    else if (align == "right_top")
        x = right, y = 0;
    else if (align == "left")
        x = 0;
    else if (align == "right")
        x = right;
    else if (align == "left_bottom")
        x = 0, y = bottom;
    else if (align == "bottom")
        y = bottom;
    else if (align == "right_bottom")
        x = right, y = bottom;
    else if (align == "fill")
        Init(0, 0, stage.width(), stage.height());
    else if (align == "fill_bottom")
        Init(0, bottom, stage.width(), height);
    else if (align == "fill_middle")
        Init(0, y, stage.width(), height);
    else
        throw std::invalid_argument("Invalid align value: \"" + align + "\" in " + xml_.Path());
}

void AssetDimensions::InitDisplayObjectDims(DisplayObject& object) const {
    object.SetWidth(width);
    object.SetHeight(height);
    object.SetPosition({x, y});
}

// Compares the rectangle exactly, without tolerance, and ignores the scales and the XML.
bool AssetDimensions::isEqual(const AssetDimensions& other) const {
    return x == other.x && y == other.y && width == other.width && height == other.height;
}

}   // namespace Brastel
