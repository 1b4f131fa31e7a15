#pragma once

#include "Brastel/Animation/AnimationInterface.h"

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

/// The games of an element, one of which is played at a time: in turn, or by id.
///
///     <animation_activities><animation_activity id="frog" folder="frog"/> … </animation_activities>
///
/// It knows no game by name: the app tells it once which there are. A game that is unknown or whose element is broken
/// is reported and left out.
class AnimationActivities {
public:
    static void SetMakers(ActivityMakers makers);

    AnimationActivities(const XmlElement& xml, GameBase& game, GameInfo& gameInfo, bool randomizeFirst = false);

    AnimationInterface* SelectActivity();   // the next in turn; null when there is none at all
    AnimationInterface* Activity(const std::string& id) const;
    int ActivitiesCount() const { return int(activities_.size()); }

private:
    static ActivityMakers makers_;
    std::vector<std::unique_ptr<AnimationInterface>> activities_;
    std::map<std::string, AnimationInterface*> activitiesMap_;
    std::size_t currentActivity_ = 0;
};

}   // namespace Brastel
