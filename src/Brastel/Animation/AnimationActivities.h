#pragma once

#include "Brastel/Animation/AnimationInterface.h"
#include "Platform/Core/Xml.h"

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

class GameBase;
class GameInfo;

/// Makes a game from its <animation_activity> element.
using ActivityMaker = std::function<std::unique_ptr<AnimationInterface>(const XmlElement&, GameBase&, GameInfo&)>;
using ActivityMakers = std::map<std::string, ActivityMaker, std::less<>>;   // by id

/// The maker of a game whose constructor takes its element, and perhaps the app's game after it. A row in the table of
/// its family reads `{"ladybirds", Make<LadybirdsActivity>}`.
template <class Activity>
std::unique_ptr<AnimationInterface> Make(const XmlElement& xml, GameBase& game, GameInfo&) {
    if constexpr (std::is_constructible_v<Activity, const XmlElement&, GameBase&>)
        return std::make_unique<Activity>(xml, game);
    else
        return std::make_unique<Activity>(xml);
}

/// The games of an element, one of which is played at a time: in turn, or by key (`unique_id`, else `id`).
///
///     <animation_activities randomize_first="true">
///         <animation_activity id="frog" unique_id="pond" folder="frog"/>
///         <animation_activity id="previous_animation" previous_unique_id="pond"/>      the same game, another turn
///         <animation_activity id="feeding"/>                                           a turn without a game
///     </animation_activities>
///
/// It knows no game by name: the app tells it once which there are. A game that is unknown or whose element is broken
/// is reported and left out.
class AnimationActivities {
public:
    static void SetMakers(ActivityMakers makers);

    AnimationActivities(const XmlElement& xml, GameBase& game, GameInfo& gameInfo, bool randomizeFirst = false);

    AnimationInterface* SelectActivity();                         // the next in turn; null for a turn without a game
    AnimationInterface* Activity(const std::string& key) const;   // or null
    std::vector<std::string> Keys() const;                        // of the games that there are
    int ActivitiesCount() const { return int(activities_.size()); }

private:
    AnimationInterface* Build(const XmlElement& xml, GameBase& game, GameInfo& gameInfo);

    static ActivityMakers makers_;
    std::vector<std::unique_ptr<AnimationInterface>> games_;
    std::vector<AnimationInterface*> activities_;   // the turns
    std::map<std::string, AnimationInterface*> activitiesMap_;
    std::size_t currentActivity_ = 0;
};

}   // namespace Brastel
