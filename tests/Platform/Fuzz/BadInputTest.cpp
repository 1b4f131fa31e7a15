/*
 * Feeds the readers of pictures, sounds, XML, JSON and the descriptions built on them with files
 * that have been damaged at random. Survives first reads the good file, then 1500 copies spoilt by
 * a Vandal, and accepts a result or an exception with a message, provided it comes quickly. PNG
 * data gets its checksums repaired on the way, so that the damage reaches the decoder behind them.
 * What has been read is also used, for instance played or written out again, since bad values may
 * only do harm there. The last test is about nesting depth instead of damage.
 */
#include "Platform/Core/Value.h"
#include "Platform/Core/Xml.h"
#include "Platform/Device/Window.h"
#include "Platform/Display/ParticleSystem.h"
#include "Platform/Display/TextureAtlas.h"
#include "Platform/Figures/Figure.h"
#include "Platform/Media/Recording.h"
#include "tests/Platform/Media/Samples.h"

#include <gtest/gtest.h>
#include <png.h>

#include <chrono>
#include <random>

namespace Platform {
namespace {

/// Spoils a file as disks, cables and people do: a few bytes changed, doubled or lost, or the end missing.
class Vandal {
public:
    // Works on its own copy and makes one to four changes, stopping early if nothing is left to
    // spoil. A copy may come out unchanged, for instance when a zero is set to zero.
    Bytes Spoil(Bytes file) {
        for (int i = Number(1, 4); i > 0 && !file.empty(); --i) {
            const auto place = file.begin() + Number(0, int(file.size()) - 1);
            // The stretch is up to 32 bytes long but is cut off at the end of the file, so the
            // range stays valid.
            const auto end = place + std::min<std::ptrdiff_t>(Number(1, 32), file.end() - place);
            switch (Number(0, 9)) {
                case 0:
                    file.erase(place, file.end());
                    break;
                case 1:
                    file.erase(place, end);
                    break;
                case 2: {
                    // Copied first, because a vector must not insert a range of its own elements
                    // into itself.
                    const Bytes again(place, end);
                    file.insert(place, again.begin(), again.end());
                    break;
                }
                case 3:
                    *place = 0xFF;
                    break;
                case 4:
                    *place = 0;
                    break;
                // Half of all draws, 5 to 9, end here and flip a single bit, which leaves most of
                // the file readable and gets deeper into a reader than a cut does.
                default:
                    *place ^= 1 << Number(0, 7);
            }
        }
        return file;
    }

private:
    int Number(int first, int last) { return std::uniform_int_distribution(first, last)(random_); }
    // The seed is fixed and each call of Survives makes a new Vandal, so a failure can be repeated
    // by the number of its round.
    std::mt19937 random_{20261226};
};

// The CRC-32 that PNG uses, worked out bit by bit from the lowest one. It starts with all bits set
// and is inverted at the end, so no bytes at all give 0.
std::uint32_t Checksum(std::span<const std::uint8_t> bytes) {
    std::uint32_t sum = ~0u;
    for (const std::uint8_t byte : bytes) {
        sum ^= byte;
        for (int bit = 0; bit < 8; ++bit)
            sum = sum >> 1 ^ (sum & 1 ? 0xEDB88320 : 0);
    }
    return ~sum;
}

/// Makes the checksums right again, or hardly a spoilt PNG would get past its first lines.
Bytes WithChecksums(Bytes png) {
    // The first 8 bytes are the PNG signature. Each chunk then has 4 bytes of length, 4 of type,
    // its data and 4 of checksum, so 12 bytes besides the data: a first chunk with 13 bytes of
    // data puts the next one at 8 + 12 + 13 = 33.
    for (std::size_t chunk = 8; chunk + 12 <= png.size();) {
        const std::size_t length = png[chunk] << 24 | png[chunk + 1] << 16 | png[chunk + 2] << 8 | png[chunk + 3];
        // A spoilt length may point beyond the end; the rest is then left as it is. The
        // subtraction cannot wrap, thanks to the loop's condition, whereas adding a huge length to
        // the position might.
        if (length > png.size() - chunk - 12)
            break;
        // The checksum covers the type and the data but not the length, and is stored with its
        // highest byte first.
        const std::uint32_t sum = Checksum({&png[chunk + 4], length + 4});
        for (int i = 0; i < 4; ++i)
            png[chunk + 8 + length + i] = sum >> (24 - 8 * i);
        chunk += 12 + length;
    }
    return png;
}

Bytes ToBytes(std::string_view text) {
    return {text.begin(), text.end()};
}

// A view without a copy, so the bytes must outlive it.
std::string_view ToText(const Bytes& bytes) {
    return {reinterpret_cast<const char*>(bytes.data()), bytes.size()};
}

/// The sanitizers watch; a reader may find a meaning in what it gets, or throw, but soon.
template <class Read>
void Survives(const char* what, const Bytes& good, const Read& read) {
    // If the good file were refused, the refusals below would prove nothing. The assertion leaves
    // only this function, so the caller goes on with its next format.
    ASSERT_NO_THROW(read(good)) << what;
    Vandal vandal;
    int refused = 0;
    for (int i = 0; i < 1500; ++i) {
        const Bytes spoilt = vandal.Spoil(good);
        const auto start = std::chrono::steady_clock::now();
        try {
            read(spoilt);
        } catch (const std::exception& fault) {
            ++refused;
            // A refusal has to say something about its reason.
            EXPECT_STRNE(fault.what(), "") << what;
        }
        // Measured after the reader has returned, so it reports a slow one but does not interrupt
        // one that hangs.
        EXPECT_LT(std::chrono::steady_clock::now() - start, std::chrono::seconds(2)) << what << " " << i;
    }
    // Among so many spoilt files a reader that refuses none is not checking its input.
    EXPECT_GT(refused, 0) << what;
}

TEST(BadInput, PicturesNeverCrash) {
    const auto read = [](const Bytes& file) { DecodePicture(file); };
    const auto readPng = [](const Bytes& file) { DecodePicture(WithChecksums(file)); };
    // These 8 bytes are 32 pixels of 2 bits in the palette picture and a single pixel of four
    // 16-bit channels in the interlaced one.
    const Bytes row = {1, 2, 3, 4, 5, 6, 7, 8};
    Survives("painting", EncodePng(*Create<Bitmap>(20, 20, 0x80336699)), readPng);
    Survives("palette", MakePng({PNG_COLOR_TYPE_PALETTE, 2, {row, row}, 32, {1, 2, 3, 4, 5, 6, 7, 8, 9, 1, 1, 1}, {0}}),
             readPng);
    Survives(
        "interlaced",
        MakePng(
            {.colorType = PNG_COLOR_TYPE_RGB_ALPHA, .bits = 16, .rows = {row, row}, .width = 1, .isInterlaced = true}),
        readPng);
    Survives("JPEG", MakeJpeg(40, 40, 0x336699), read);
    Survives("progressive JPEG", MakeJpeg(40, 40, 0x336699, true), read);
}

TEST(BadInput, SoundsNeverCrash) {
    Survives("mp3", BEEP, [](const Bytes& file) {
        const auto recording = std::make_shared<const Recording>(ReadMp3(file));
        Playback playback(recording);
        // The last frame, the first and one in the middle, so that the playback has to jump
        // backwards and forwards.
        for (const std::size_t frame : {recording->frameCount - 1, std::size_t(0), recording->frameCount / 2})
            playback.FrameAt(frame);
    });
}

TEST(BadInput, TextsNeverCrash) {
    Survives("XML",
             ToBytes(R"(<?xml version="1.0"?><game width="768"><!-- a --><card name="&lt;&#65;" x="0x1F"/>)"
                     R"(<text><![CDATA[<]]> b</text></game>)"),
             [](const Bytes& file) {
                 const XmlElement root = XmlElement::Parse(ToText(file));
                 for (const XmlElement& child : root.Children())
                     child.Number("x");
                 // What was read is written out and must be readable again. For the good file that
                 // is a requirement; for a spoilt one an exception here counts as a refusal.
                 XmlElement::Parse(root.ToText());
             });
    Survives("JSON", ToBytes(R"({"a": [1, -2.5e3, true, null, {"b\u00e4": "\ud83d\ude00\n"}], "": "ä"})"),
             [](const Bytes& file) { Value::FromJson(ToText(file)).ToJson(); });
}

TEST(BadInput, DescriptionsOfPicturesNeverCrash) {
    const Window window{"Test", 16, 16, Window::Place::MEMORY};   // textures need one
    const Ref<Texture> picture = Texture::FromBitmap(*Create<Bitmap>(64, 64));
    Survives("atlas",
             ToBytes(R"(<atlas picture="a.png"><picture name="a" x="2" y="2" width="30" height="20"/>)"
                     R"(<picture name="b" x="40" y="0" width="9" height="8" frameX="3" frameY="1")"
                     R"( frameWidth="20" frameHeight="20" rotated="true"/></atlas>)"),
             [&](const Bytes& file) { Create<TextureAtlas>(picture, XmlElement::Parse(ToText(file)))->FindAll(""); });
    Survives("particles",
             ToBytes(R"(<particles max="60" life="0.8" lifeVary="0.3" rate="120" blend="add">)"
                     R"(<from width="40" height="10"/><launch angle="-90" angleVary="30" speed="220"/>)"
                     R"(<pull x="0" y="400" radial="1" tangential="2"/><size start="24" end="4"/>)"
                     R"(<color start="#FFCB3D" end="#F6546F" endAlpha="0" vary="0.1"/></particles>)"),
             [&](const Bytes& file) {
                 const auto description = ParticleDescription::Read(XmlElement::Parse(ToText(file)));
                 const auto sparkle = Create<ParticleSystem>(description, picture);
                 sparkle->Start();
                 // Ten steps of time, so that spoilt numbers are not only read but also reckoned
                 // with.
                 for (int step = 0; step < 10; ++step)
                     sparkle->AdvanceTime(1.0 / 60);
             });
    // The parts stay intact, so that only the skeleton's own text is to blame for a refusal.
    const Value parts =
        Value::FromJson(R"({"open": {"x": 0, "y": 0, "width": 4, "height": 2, "jointX": 0, "jointY": 1}})");
    Survives("skeleton",
             ToBytes(R"({"default": "wave", "bones": [{"name": "arm", "x": 10, "y": 20},)"
                     R"({"name": "hand", "parent": "arm", "x": 10, "turn": 5, "length": 10}],)"
                     R"("slots": [{"name": "hand", "bone": "hand", "part": "open"}],)"
                     R"("limbs": [["arm", "hand"]], "animations": {"wave": {"seconds": 1, "bones":)"
                     R"({"arm": {"turn": [[0, 0], [0.6, 90, "easeIn"]]}}, "slots":)"
                     R"({"hand": {"part": [[0, "open"]], "alpha": [[0, 1], [2, 0]]}}}}})"),
             [&](const Bytes& file) {
                 const auto arm = Create<Figure>(Create<Skeleton>(Value::FromJson(ToText(file)), parts, picture));
                 // The names come from the file, since the damage may have changed them. In the
                 // good one, 0.7 is just past the last turn at 0.6, and 100 far beyond both rounds
                 // of a second.
                 for (const std::string& name : arm->skeleton().AnimationNames()) {
                     arm->Play(name, 2);
                     arm->AdvanceTime(0.7);
                     arm->AdvanceTime(100);
                 }
                 arm->Bounds(arm.get());
             });
}

TEST(BadInput, NestingDoesNotExhaustTheStack) {
    const std::size_t depth = 100'000;
    std::string elements;
    for (std::size_t i = 0; i < depth; ++i)
        elements += "<a>";
    EXPECT_THROW(XmlElement::Parse(elements), std::runtime_error);
    EXPECT_THROW(Value::FromJson(std::string(depth, '[')), std::runtime_error);
    // Every bracket is closed here, so the text is complete and it must be the depth that is
    // refused; the two texts before it also lack their ends.
    EXPECT_THROW(Value::FromJson(std::string(depth, '[') + std::string(depth, ']')), std::runtime_error);
}

}   // namespace
}   // namespace Platform
