/*
 * Checks mp3 recordings and plays them without ever holding all their samples. ReadMp3 decodes a
 * file once from end to end, only to count its frames and learn its format, and keeps the
 * compressed bytes. Playback opens its own decoder at the first FrameAt, feeds it those bytes
 * through ReadFile and SeekInFile, and answers from a window of decoded samples that moves when a
 * frame outside it is wanted.
 */
#include "Platform/Media/Recording.h"

#include <mpg123.h>

#include <algorithm>
#include <cstdio>
#include <stdexcept>
#include <string>

namespace Platform {
namespace {

using Decoder = std::unique_ptr<mpg123_handle, void (*)(mpg123_handle*)>;

/// It gives 16 bits a sample, at the rate and in the channels that the file has. Null when there is no memory for it.
Decoder MakeDecoder() {
    Decoder mp3(mpg123_new(nullptr, nullptr), mpg123_delete);
    if (!mp3)
        return mp3;
    mpg123_param(mp3.get(), MPG123_ADD_FLAGS, MPG123_QUIET, 0);
    // Empties the decoder's list of formats, so that it can choose only from those added in the
    // loop.
    mpg123_format_none(mp3.get());
    const long* rates = nullptr;
    std::size_t rateCount = 0;
    mpg123_rates(&rates, &rateCount);
    for (const long rate : std::span(rates, rateCount))
        mpg123_format(mp3.get(), rate, MPG123_MONO | MPG123_STEREO, MPG123_ENC_SIGNED_16);
    return mp3;
}

}   // namespace

Recording ReadMp3(std::span<const std::uint8_t> file) {
    constexpr std::size_t LONGEST_SECONDS = 600;
    const Decoder mp3 = MakeDecoder();
    if (!mp3)
        throw std::runtime_error("No memory to read an mp3");
    if (mpg123_open_feed(mp3.get()) != MPG123_OK || mpg123_feed(mp3.get(), file.data(), file.size()) != MPG123_OK)
        throw std::runtime_error("Bad mp3: " + std::string(mpg123_strerror(mp3.get())));

    Recording recording{{file.begin(), file.end()}};
    std::array<std::int16_t, 16384> samples;
    bool hasFormat = false;
    while (true) {
        std::size_t byteCount = 0;
        const int state = mpg123_read(mp3.get(), samples.data(), sizeof(samples), &byteCount);
        // Counted before the state is looked at, because the last reading may bring samples along
        // with its end state. 32768 bytes in stereo are 16384 samples, so 8192 frames.
        recording.frameCount += byteCount / sizeof(std::int16_t) / recording.channels;
        // The whole file was fed at once, so a call for more input also means the end.
        if (state == MPG123_NEED_MORE || state == MPG123_DONE)
            break;
        // Only the first format is accepted. A later change of rate or channels falls through to
        // the error below, since one rate and one channel count must hold for the whole recording.
        if (state == MPG123_NEW_FORMAT && !hasFormat) {
            long rate = 0;
            int encoding = 0;
            mpg123_getformat(mp3.get(), &rate, &recording.channels, &encoding);
            recording.framesPerSecond = double(rate);
            hasFormat = true;
        } else if (state != MPG123_OK) {
            throw std::runtime_error("Bad mp3: " + std::string(mpg123_strerror(mp3.get())));
        }
        // At 44100 frames a second the limit is 26,460,000 frames. Testing it in the loop ends the
        // decoding soon after it is passed.
        if (recording.frameCount > LONGEST_SECONDS * recording.framesPerSecond)
            throw std::runtime_error("Bad mp3: longer than ten minutes");
    }
    if (recording.frameCount == 0)
        throw std::runtime_error("Bad mp3: there is no sound in it");
    long unfinishedBytes = 0;   // the beginning of a frame that never ends
    mpg123_getstate(mp3.get(), MPG123_BUFFERFILL, &unfinishedBytes, nullptr);
    const off_t promised = mpg123_length(mp3.get());   // by the header that most encoders put in front
    // An unknown length comes back negative and passes, thanks to the signed comparison.
    if (unfinishedBytes > 0 || promised > off_t(recording.frameCount))
        throw std::runtime_error("Bad mp3: the file is cut short");
    return recording;
}

Playback::Playback(std::shared_ptr<const Recording> recording)
    : recording_(std::move(recording)), decoder_(nullptr, mpg123_delete) {}

bool Playback::OpenDecoder() {
    decoder_ = MakeDecoder();
    if (!decoder_)
        return false;
    // Nothing needs closing, hence the null: the bytes belong to the recording.
    mpg123_replace_reader_handle(
        decoder_.get(),
        [](void* self, void* to, std::size_t count) { return static_cast<Playback*>(self)->ReadFile(to, count); },
        [](void* self, off_t offset, int origin) { return static_cast<Playback*>(self)->SeekInFile(offset, origin); },
        nullptr);
    // The decoder keeps this pointer and hands it to the callbacks, so the object must stay at its
    // address for as long as the decoder is in use.
    mpg123_open_handle(decoder_.get(), this);
    mpg123_getformat(decoder_.get(), nullptr, nullptr, nullptr);   // or the first reading would only tell of it
    return true;
}

Playback::Frame Playback::FrameAt(std::size_t frame) {
    // Without a decoder the frame is returned empty, and the next call tries again to open one.
    if (!decoder_ && !OpenDecoder())
        return {};
    if (frame < windowStart_ || frame >= windowEnd_)
        MoveWindowTo(frame);
    const int channels = recording_->channels;
    const std::int16_t* const samples = &window_[(frame - windowStart_) * channels];
    // Samples of a frame lie side by side. In stereo the second index is 1; in mono it is 0, so
    // both sides get the same sample. Dividing by 32768 maps -32768 to -1 and 32767 to just below
    // 1.
    return {float(samples[0]) / 32768, float(samples[channels - 1]) / 32768};
}

void Playback::MoveWindowTo(std::size_t frame) {
    constexpr std::size_t KEPT_FRAMES = 16;   // a mixer looks back a little, and skips a little
    const std::size_t channels = recording_->channels;
    std::size_t kept = 0;
    // The decoder stands at the window's end, so a frame shortly after it needs no seek. If the
    // window ends at 4096 and frame 4100 is wanted, the last 16 frames move to the front, the
    // window starts at 4080, and decoding goes on at 4096.
    if (frame >= windowEnd_ && frame < windowEnd_ + KEPT_FRAMES) {
        kept = std::min(KEPT_FRAMES, windowEnd_ - windowStart_);
        std::copy_n(window_.data() + (windowEnd_ - windowStart_ - kept) * channels, kept * channels, window_.data());
        windowStart_ = windowEnd_ - kept;
    } else {
        mpg123_seek(decoder_.get(), off_t(frame), SEEK_SET);
        windowStart_ = frame;
    }
    windowEnd_ = windowStart_ + WINDOW_FRAMES;

    const std::span<std::int16_t> fresh =
        std::span(window_).subspan(kept * channels, (WINDOW_FRAMES - kept) * channels);
    std::size_t byteCount = 0;
    mpg123_read(decoder_.get(), fresh.data(), fresh.size_bytes(), &byteCount);
    // Where the reading falls short, as at the recording's end, the rest becomes silence.
    // Otherwise samples of the earlier window would be heard again.
    std::ranges::fill(fresh.subspan(byteCount / sizeof(std::int16_t)), 0);
}

std::ptrdiff_t Playback::ReadFile(void* to, std::size_t byteCount) {
    // The position never exceeds the size, as SeekInFile sees to, so the subtraction cannot wrap.
    // At the end this gives 0, which tells the decoder that the input is over.
    byteCount = std::min(byteCount, recording_->mp3.size() - filePosition_);
    std::copy_n(recording_->mp3.data() + filePosition_, byteCount, static_cast<std::uint8_t*>(to));
    filePosition_ += byteCount;
    return std::ptrdiff_t(byteCount);
}

std::ptrdiff_t Playback::SeekInFile(std::ptrdiff_t offset, int origin) {
    const auto size = std::ptrdiff_t(recording_->mp3.size());
    const std::ptrdiff_t from = origin == SEEK_SET ? 0 : origin == SEEK_END ? size : std::ptrdiff_t(filePosition_);
    // The end itself is a valid position. With 1000 bytes, -128 from the end gives 872, while 1
    // past the end is refused and leaves the position as it was.
    if (from + offset < 0 || from + offset > size)
        return -1;
    filePosition_ = std::size_t(from + offset);
    return from + offset;
}

}   // namespace Platform
