#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace Platform {

/// Measures and draws the letters of one font file.
class Typeface {
public:
    struct Letter {
        int width = 0;
        int height = 0;
        int left = 0;   // from the pen to the picture
        int top = 0;    // from the base line up to it
        std::vector<unsigned char> coverage;
    };

    explicit Typeface(const std::string& file);   // throws std::runtime_error with the reason
    ~Typeface();

    bool Has(char32_t letter) const;

    // Shares of the font size.
    double Advance(char32_t letter);   // how far the pen moves on
    double lineHeight() const;
    double ascent() const;   // from the top of a line to its base line

    const Letter& Draw(char32_t letter, double size);

private:
    struct Implementation;
    std::unique_ptr<Implementation> implementation_;
};

}   // namespace Platform
