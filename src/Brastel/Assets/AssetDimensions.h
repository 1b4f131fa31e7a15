#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"
#include "Platform/Display/DisplayObject.h"

#include <limits>
#include <string>

namespace Brastel {

/// A rectangle of the 768 × 1280 design, and where it lies on this screen.
///
/// Sizes grow alike in both directions, by the smaller of the two factors; the middle of the rectangle goes where a
/// stretched design would have it. So a layout spreads over a tall phone instead of hiding behind black bars.
///
///     AssetDimensions board;
///     board.InitFromXml(xml.Child("board"), gameInfo.scaleX(), gameInfo.scaleY(), gameInfo.gameStage());
///     board.InitDisplayObjectDims(*boardImage_);
class AssetDimensions {
public:
    explicit AssetDimensions(double x = 0, double y = 0, double width = 0, double height = 0);
    static AssetDimensions CreateScaledDim(double x, double y, double width, double height, double scaleX,
                                           double scaleY);

    void Init(double x, double y, double width, double height);
    void InitFromObject(const AssetDimensions& other);   // the rectangle alone
    void InitWithScale(double x, double y, double width, double height, double scaleX, double scaleY);
    /// Reads x, y, width, height, scale, extra_scale, scale_width, scale_height and align; throws for unknown values.
    void InitFromXml(const XmlElement& xml, double scaleX, double scaleY, const DisplayObject& stage);
    /// Stretches the object onto the rectangle.
    void InitDisplayObjectDims(DisplayObject& object) const;

    double x, y, width, height;               // pixels, once scaled
    double scale() const { return scale_; }   // not a number until something was scaled
    double extraScale() const { return extraScale_; }
    const XmlElement& Xml() const { return xml_; }
    bool HasXml() const { return bool(xml_); }
    bool isEqual(const AssetDimensions& other) const;

private:
    void Align(const std::string& align, const DisplayObject& stage);

    double scale_ = std::numeric_limits<double>::quiet_NaN();
    double extraScale_ = 1;
    XmlElement xml_;
};

}   // namespace Brastel
