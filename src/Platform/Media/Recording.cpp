#include "Platform/Media/Recording.h"

#include <mpg123.h>

#include <array>
#include <memory>
#include <stdexcept>
#include <string>

namespace Platform {

Recording DecodeMp3(std::span<const std::uint8_t> file) {
    constexpr std::size_t LONGEST_SECONDS = 600;
    const std::unique_ptr<mpg123_handle, void (*)(mpg123_handle*)> mp3(mpg123_new(nullptr, nullptr), mpg123_delete);
    if (!mp3)
        throw std::runtime_error("No memory to read an mp3");
    mpg123_param(mp3.get(), MPG123_ADD_FLAGS, MPG123_QUIET, 0);
    mpg123_format_none(mp3.get());
    const long* rates = nullptr;
    std::size_t rateCount = 0;
    mpg123_rates(&rates, &rateCount);
    for (const long rate : std::span(rates, rateCount))
        mpg123_format(mp3.get(), rate, MPG123_MONO | MPG123_STEREO, MPG123_ENC_SIGNED_16);
    if (mpg123_open_feed(mp3.get()) != MPG123_OK || mpg123_feed(mp3.get(), file.data(), file.size()) != MPG123_OK)
        throw std::runtime_error("Bad mp3: " + std::string(mpg123_strerror(mp3.get())));

    Recording recording;
    std::array<std::int16_t, 16384> samples;
    bool hasFormat = false;
    while (true) {
        std::size_t byteCount = 0;
        const int state = mpg123_read(mp3.get(), samples.data(), sizeof(samples), &byteCount);
        recording.samples.insert(recording.samples.end(), samples.begin(),
                                 samples.begin() + byteCount / sizeof(std::int16_t));
        if (state == MPG123_NEED_MORE || state == MPG123_DONE)
            break;
        if (state == MPG123_NEW_FORMAT && !hasFormat) {
            long rate = 0;
            int encoding = 0;
            mpg123_getformat(mp3.get(), &rate, &recording.channels, &encoding);
            recording.framesPerSecond = double(rate);
            hasFormat = true;
        } else if (state != MPG123_OK) {
            throw std::runtime_error("Bad mp3: " + std::string(mpg123_strerror(mp3.get())));
        }
        if (recording.frameCount() > LONGEST_SECONDS * recording.framesPerSecond)
            throw std::runtime_error("Bad mp3: longer than ten minutes");
    }
    if (recording.samples.empty())
        throw std::runtime_error("Bad mp3: there is no sound in it");
    long unfinishedBytes = 0;   // the beginning of a frame that never ends
    mpg123_getstate(mp3.get(), MPG123_BUFFERFILL, &unfinishedBytes, nullptr);
    const off_t promised = mpg123_length(mp3.get());   // by the header that most encoders put in front
    if (unfinishedBytes > 0 || promised > off_t(recording.frameCount()))
        throw std::runtime_error("Bad mp3: the file is cut short");
    return recording;
}

}   // namespace Platform
