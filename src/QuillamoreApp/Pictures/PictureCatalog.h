#pragma once

#include "Platform/Core/Xml.h"
#include "Platform/Device/DeviceFacts.h"
#include "QuillamoreApp/Pictures/PictureId.h"

#include <optional>
#include <set>
#include <string>
#include <vector>

namespace QuillamoreApp {

/// The kinds of category, as data.xml calls them.
struct CategoryType {
    static constexpr const char* DEFAULT = "default";   // a list of pictures in the library
    static constexpr const char* DAILY = "daily";       // a picture for each day
};

struct PictureRecord {
    std::string name;
    int index = 0;           // their order
    bool isHidden = false;   // it shows only as it is painted
    std::string version;     // of the app, in which it last changed; or empty
};

struct PictureCategory {
    std::string name;
    std::string prefix;
    std::optional<CalendarDay> startDate;   // of the daily pictures
    std::string dailyAtlas;
    std::vector<PictureRecord> objects;

    bool isDaily() const { return startDate.has_value(); }
};

/// All numbered pictures that a child can choose from, by category.
///
///     <categories>
///       <category name="cat_new" prefix="daily_" type="daily" start_date="1.1.2026"/>
///       <category name="animals"><image name="cat"/><image name="dog" hidden="true" version="1.2.0"/></category>
///     </categories>
///
/// A category that names no pictures has all those of the atlas that begin with its prefix.
class PictureCatalog {
public:
    /// Throws for a category that nobody could show, and says where it stands.
    explicit PictureCatalog(const XmlElement& categories);

    const std::vector<PictureCategory>& categories() const { return categories_; }
    const PictureCategory* DailyCategory() const;                // null: there are no daily pictures
    const PictureRecord* Find(const PictureId& picture) const;   // null: it is in no list, or not any more

    /// Gives the categories without pictures those of the atlas.
    void AddPicturesByPrefix(const std::vector<std::string>& atlasNames);

    /// The app runs in this version for the first time: what was painted of a picture that changed in it goes.
    void MarkChangedIn(const std::string& version);
    /// True once: whoever asks begins that picture anew.
    bool TakeChanged(const PictureId& picture) { return changed_.erase(picture.ChallengeId()) > 0; }

private:
    std::vector<PictureCategory> categories_;
    std::set<std::string> changed_;
};

}   // namespace QuillamoreApp
