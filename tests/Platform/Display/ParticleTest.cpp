/*
 * Reads particle descriptions from short XML texts, moves time forward by hand and checks how many
 * particles live and where they are drawn. The first test follows a single particle from start to
 * end, the second a steady stream until it has run dry, and the third expects unreasonable
 * descriptions to be refused.
 */
#include "Drawing.h"
#include "Platform/Core/Random.h"
#include "Platform/Display/ParticleSystem.h"

#include <algorithm>

namespace Platform {
namespace {

ParticleDescription Read(const std::string& text) {
    // The name given here is what the last test looks for in the messages of errors.
    return ParticleDescription::Read(XmlElement::Parse(text, "test.prt"));
}

class Particles : public Drawing {
protected:
    static constexpr double STEP = 1.0 / 60;
    Ref<Texture> dot = Texture::FromBitmap(*FromRows({"ww", "ww"}));
};

TEST_F(Particles, FlyChangeAndEnd) {
    const Ref<ParticleSystem> sparks = Create<ParticleSystem>(Read(R"(
        <particles max="1" life="1" rate="1000">
            <launch angle="90" speed="10"/><size start="4" end="4"/>
            <color start="#FF0000" end="#0000FF" endAlpha="1"/>
        </particles>)"),
                                                              dot);
    sparks->SetEmitter({4, 2});
    // The start lasts far less than one step of 1/60 second, yet one particle must come out of it.
    sparks->Start(0.001);
    sparks->AdvanceTime(STEP);
    ASSERT_EQ(sparks->particleCount(), 1) << "even the shortest start shows something";
    EXPECT_FALSE(sparks->isEmitting());
    // A particle of size 4 lies centred on the emitter at (4, 2), so it covers columns 2 to 5 and
    // rows 0 to 3.
    EXPECT_EQ(Look(*sparks, 8, 5), (Rows{"..rrrr..", "..rrrr..", "..rrrr..", "..rrrr..", "........"}));

    // The centre moves from row 2 to 7, so row 3 is empty again.
    sparks->AdvanceTime(0.5);   // 5 pixels down, half way to blue
    const Ref<Bitmap> later = DrawToBitmap(*sparks, 8, 12);
    EXPECT_EQ(later->Pixel(4, 3), 0U);
    EXPECT_NEAR(BlueOf(later->Pixel(4, 7)), 128, 2);
    EXPECT_NEAR(RedOf(later->Pixel(4, 7)), 128, 2);
    EXPECT_TRUE(sparks->OwnBounds().Contains({4, 7}));

    // The two halves make up the whole life of 1 second.
    sparks->AdvanceTime(0.5);
    EXPECT_EQ(sparks->particleCount(), 0);
}

TEST_F(Particles, KeepTheirNumberUntilTheyAreStopped) {
    const Ref<ParticleSystem> smoke =
        Create<ParticleSystem>(Read("<particles max='30' life='0.5' lifeVary='0.1'/>"), dot);
    smoke->Start();
    int most = 0;
    for (int step = 0; step < 120; ++step) {
        smoke->AdvanceTime(STEP);
        most = std::max(most, smoke->particleCount());
    }
    EXPECT_LE(most, 30);
    EXPECT_GT(smoke->particleCount(), 24);
    // So much time in a single step must not push the number above its maximum.
    smoke->AdvanceTime(1e6);   // a long pause
    EXPECT_LE(smoke->particleCount(), 30);
    smoke->Stop();
    EXPECT_GT(smoke->particleCount(), 0) << "they finish their way";
    // Lives last up to 0.5 + 0.1 seconds, so after 0.7 the last particle is gone.
    smoke->AdvanceTime(0.7);
    EXPECT_EQ(smoke->particleCount(), 0);
}

TEST(ParticleDescription, RefusesWhatIsBeyondReason) {
    for (const std::string text :
         {"<sparks/>", "<particles max='1000000000'/>", "<particles max='0'/>", "<particles rate='-5'/>",
          "<particles life='0'/>", "<particles life='1e300'/>", "<particles life='soon'/>",
          "<particles blend='strange'/>", "<particles><launch speed='1e30'/></particles>",
          "<particles><size start='nan'/></particles>", "<particles><color startAlpha='7'/></particles>"})
        try {
            // Reading has to throw. If it returns, the next line reports the text that got
            // through.
            Read(text);
            ADD_FAILURE() << text;
        } catch (const std::runtime_error& error) {
            EXPECT_NE(std::string(error.what()).find("test.prt"), std::string::npos) << error.what();
        }
}

}   // namespace
}   // namespace Platform
