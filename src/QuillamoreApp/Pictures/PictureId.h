#pragma once

#include "Brastel/Names.h"

#include <string>
#include <string_view>

namespace QuillamoreApp {

/// A numbered picture, and under which names it is found.
///
/// The chooser names it, the board opens it:
///
///     gameInfo.challengeId = PictureId{"animals", "cat"}.ChallengeId();           // "animals|cat"
///     const PictureId picture = PictureId::FromChallenge(gameInfo.challengeId);
struct PictureId {
    std::string category;
    std::string name;

    static PictureId FromChallenge(std::string_view challengeId) {
        const std::size_t bar = challengeId.find('|');
        if (bar == std::string_view::npos)
            return {std::string(challengeId), ""};
        return {std::string(challengeId.substr(0, bar)), std::string(challengeId.substr(bar + 1))};
    }
    std::string ChallengeId() const { return category + "|" + name; }

    /// Its progress, and the beginning of its keys in "AppSetting".
    std::string StoreName() const { return category + "_" + name; }
    /// The file below "new_icon_user_pictures" and "numbers", without a suffix.
    std::string Path() const { return category + "/" + name; }
    /// What the child has painted of it, as an asset in the storage folder.
    std::string SavedPicture() const { return "new_icon_user_pictures/" + Path() + ".png"; }

    bool operator==(const PictureId&) const = default;
};

/// What the chooser tells the board besides, as real Booleans in Globals.
struct PictureVisit {
    static constexpr std::string_view IS_HIDDEN = "isHidden";          // the picture shows only as it is painted
    static constexpr std::string_view NEED_TO_CLEAN = "needToClean";   // it begins anew
};

}   // namespace QuillamoreApp
