/*
 * Draws gauges as letters and checks how much of the filling shows for a value, upwards under a
 * mask and from left to right.
 */
#include "Platform/Widgets/Gauge.h"

#include "tests/Platform/Display/Drawing.h"

namespace Platform {
namespace {

using GaugeTest = Drawing;

TEST_F(GaugeTest, FillsFromTheBottomInTheShapeOfItsMask) {
    const auto gauge =
        Create<Gauge>(MakeQuad({0, 0, 3, 4}, 'r'), MakeQuad({5, 5, 1, 1}, 'g'), Gauge::Direction::UPWARDS);
    gauge->SetMask(MakeImage({".k.", "kkk", "kkk", "k.k"}));
    gauge->SetRange(0, 100);
    // Values outside the range are clamped, so -5 shows nothing and 170 everything; 50 of 100
    // fills two of the four rows.
    const std::pair<double, Rows> CASES[] = {
        {-5, {".r.", "rrr", "rrr", "r.r"}},
        {50, {".r.", "rrr", "ggg", "g.g"}},
        {170, {".g.", "ggg", "ggg", "g.g"}},
    };
    for (const auto& [value, look] : CASES) {
        gauge->SetValue(value);
        EXPECT_EQ(Look(*gauge, 3, 4), look) << value;
    }
    EXPECT_EQ(gauge->value(), 100);
}

TEST_F(GaugeTest, UncoversItsFillingFromTheLeft) {
    const auto gauge = Create<Gauge>(MakeQuad({0, 0, 4, 1}, 'w'), MakeImage({"rgby"}));
    gauge->SetRange(10, 14);
    // (12 - 10) / (14 - 10) is one half. The filling is uncovered, not squeezed, so its first two
    // letters appear.
    gauge->SetValue(12);
    EXPECT_EQ(Look(*gauge, 4, 1), Rows{"rgww"});
}

}   // namespace
}   // namespace Platform
