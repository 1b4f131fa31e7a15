#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"
#include "Platform/Core/Xml.h"

#include <map>
#include <string>
#include <vector>

namespace Brastel {

/// What the lengths of a layout are made of.
struct PuzzleScreen {
    static PuzzleScreen OfTheApp();

    double scale() const { return scaleX < scaleY ? scaleX : scaleY; }
    Rectangle ribbon() const;   // the strip along the lower edge

    double width;   // of the stage, in pixels
    double height;
    double scaleX;
    double scaleY;
    std::map<std::string_view, double> ownUnits = {};   // lengths that one puzzle works out for itself, in pixels
};

/// Where the things of a silhouette puzzle belong, in pixels of the stage.
///
///     <layout>
///         <still name="bus" x="0.5W -310s" y="806sy -472s" width="620s" height="472s"/>
///         <target x="1W -460s" y="525sy" width="455s" height="350s"/>
///     </layout>
///
/// A length is a sum of terms, each a number with its unit: `sx` and `sy` are the screen's two factors, `s` is the
/// smaller of them, `W` and `H` are the stage's width and height. So a box can keep to an edge, stand on a line or ride
/// on another box on every screen. `content/games/puzzles/boxes.js` writes them.
struct PuzzleLayout {
    /// Throws when a length cannot be read or a box is empty, and says where.
    static PuzzleLayout Read(const XmlElement& layout, const PuzzleScreen& screen);

    struct StillPiece {
        std::string name;   // of its texture, which is stretched over the box
        Rectangle box;
    };
    std::vector<Rectangle> targets;        // number i takes the textures 2i + 1 and 2i + 2
    std::vector<StillPiece> stillPieces;   // from back to front
};

/// A picture as large as the box allows, standing in the middle of its lower edge.
Rectangle StandingIn(const Rectangle& box, double pictureWidth, double pictureHeight);

/// Whether a thing that was let go covers more than half of its silhouette.
bool IsCloseEnough(const Rectangle& thing, const Rectangle& silhouette);

}   // namespace Brastel
