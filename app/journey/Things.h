#pragma once

#include "Phone.h"

#include <optional>
#include <string>
#include <vector>

/// Things on the screen, as a script describes them: by name, texture, class or text, within each other, and narrowed
/// down in brackets. `journey --help` has it all.
///
///     Things(phone, "tray>texture:piece_*[left]").Find()   // the leftmost piece in the tray, if there is one
class Things {
public:
    /// Throws std::runtime_error when the description cannot be understood.
    Things(const Phone& phone, const std::string& description);

    struct Found {
        Platform::DisplayObject* object;
        std::string star;   // what the first `*` of the description stood for
    };
    /// What is there now, the likeliest first: the topmost, or the nearest where the description names a neighbour.
    std::vector<Found> Find() const;

    const std::string& description() const { return description_; }
    /// What stands in the brackets of that name at the end: "" for [anyway], "0.5,1" for [at=0.5,1].
    std::optional<std::string> Bracket(const std::string& name) const;
    std::string pattern() const { return levels_.back().pattern; }

private:
    struct Narrowing {
        std::string name;
        std::string value;
    };
    struct Level {
        std::string kind;
        std::string pattern;
        std::vector<Narrowing> brackets;
    };
    static Level ReadLevel(const std::string& text);
    void Collect(Platform::DisplayObject& object, const Level& level, std::vector<Found>& found) const;
    void Narrow(std::vector<Found>& found, const Narrowing& bracket) const;
    void KeepNeighbours(std::vector<Found>& found, const Narrowing& bracket) const;

    const Phone& phone_;
    std::string description_;
    std::vector<Level> levels_;   // from the outermost to the thing itself
};

/// Where a finger really gets this object or something in it, as near to its middle as may be.
std::optional<Platform::Point> TouchPointOf(const Phone& phone, const Platform::DisplayObject& object);
bool isTouchable(const Platform::DisplayObject& object);   // with all that holds it
std::string TextureNameOf(const Platform::DisplayObject& object);
