#include "QuillamoreApp/Pictures/PictureCatalog.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Text.h"

#include <algorithm>
#include <stdexcept>

namespace QuillamoreApp {
namespace {

CalendarDay ReadDate(const XmlElement& category) {
    const std::vector<std::string> parts = Utils::Split(category.Text("start_date"), '.');
    if (parts.size() == 3) {
        const CalendarDay day{int(ReadUnsigned(parts[2])), int(ReadUnsigned(parts[1])), int(ReadUnsigned(parts[0]))};
        if (day == LocalDay(StartOfDayMs(day)))
            return day;
    }
    throw std::invalid_argument("No such start_date in " + category.Path());
}

PictureCategory ReadCategory(const XmlElement& xml) {
    PictureCategory category{xml.Text("name"), xml.Text("prefix"), {}, {}, {}};
    if (xml.Text("type", CategoryType::DEFAULT) == CategoryType::DAILY) {
        category.startDate = ReadDate(xml);
        category.dailyAtlas = xml.Text("daily_control_spritesheet", "spritesheets/dailyImageControl");
    }
    int place = 0;
    for (const XmlElement& image : xml.Children("image")) {
        category.objects.push_back({image.Text("name"), image.Integer("index", place),
                                    LowerCase(image.Text("hidden")) == "true", LowerCase(image.Text("version"))});
        ++place;
    }
    std::ranges::stable_sort(category.objects, {}, &PictureRecord::index);
    return category;
}

}   // namespace

PictureCatalog::PictureCatalog(const XmlElement& categories) {
    for (const XmlElement& category : categories.Children("category"))
        categories_.push_back(ReadCategory(category));
    if (categories_.empty())
        throw std::invalid_argument("No pictures to choose from in " + categories.Path());
}

const PictureCategory* PictureCatalog::DailyCategory() const {
    const auto daily = std::ranges::find_if(categories_, &PictureCategory::isDaily);
    return daily == categories_.end() ? nullptr : &*daily;
}

const PictureRecord* PictureCatalog::Find(const PictureId& picture) const {
    for (const PictureCategory& category : categories_)
        if (category.name == picture.category)
            for (const PictureRecord& record : category.objects)
                if (record.name == picture.name)
                    return &record;
    return nullptr;
}

void PictureCatalog::AddPicturesByPrefix(const std::vector<std::string>& atlasNames) {
    for (PictureCategory& category : categories_) {
        if (!category.objects.empty())
            continue;
        std::vector<std::string> names;
        std::ranges::copy_if(atlasNames, std::back_inserter(names),
                             [&](const std::string& name) { return name.starts_with(category.prefix); });
        std::ranges::sort(names,
                          [](const std::string& a, const std::string& b) { return Utils::SortAlphaNum(a, b) < 0; });
        for (const std::string& name : names)
            category.objects.push_back({name, int(category.objects.size()) + 1, false, ""});
    }
}

void PictureCatalog::MarkChangedIn(const std::string& version) {
    for (const PictureCategory& category : categories_)
        for (const PictureRecord& record : category.objects)
            if (!record.version.empty() && record.version == LowerCase(version))
                changed_.insert(PictureId{category.name, record.name}.ChallengeId());
}

}   // namespace QuillamoreApp
