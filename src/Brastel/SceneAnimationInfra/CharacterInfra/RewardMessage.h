#pragma once

#include "Brastel/SceneAnimationInfra/CharacterInfra/MessageBase.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

namespace Brastel {

/// Coins or spins to collect. They are the child's with the tap, and their pictures fly to where they are counted.
///
///     <message type="coins" amount="3" texture_name="reward_coin" …/>      10 coins each
///     <message type="spins" amount="1" texture_name="reward_spin" …/>
class RewardMessage : public MessageBase {
public:
    static constexpr std::uint32_t COINS_PER_ICON = 10;

    RewardMessage(const XmlElement& xml, Ref<Bubble> bubble);
    bool MessageClicked() override;   // false: it opens nothing

private:
    void InitMessageSprite(const TextureAtlas& atlas) override;
    void Credit() const;
    std::optional<Point> Target() const;
    void FlyIcon(DisplayObject& icon, Point target, double delay) const;

    std::string type_;   // any other pays nothing
    std::uint32_t amount_;
    std::vector<Ref<DisplayObject>> icons_;
};

}   // namespace Brastel
