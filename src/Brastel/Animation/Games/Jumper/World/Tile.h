#pragma once

#include "Brastel/Animation/Games/Jumper/World/TileOptions.h"
#include "Brastel/Animation/Games/Jumper/World/World.h"

namespace Brastel::Jumping {

class Jumper;

enum class CollisionResult { NO_COLLISION = 1, NORMAL, SPECIAL };   // SPECIAL: the item acts

/// A stand, with whatever lies on it. Its place is the top left corner of the stand itself.
class Tile {
public:
    Tile(const World& world, TileType type);
    void Reset();   // as good as new
    void SetLongTexture();

    TileType type() const { return type_; }
    bool isFlying() const { return type_ == TileType::COIN_ONLY || type_ == TileType::FLYING_SPIKE; }
    bool isCracked() const { return type_ == TileType::CRACKED || type_ == TileType::SLEEPY_CRACKED; }
    bool isBroken() const { return isBroken_; }
    bool hasJumper() const { return collidedJumper_; }

    const std::string& standTexture() const { return standTexture_; }
    const std::string& itemTexture() const { return itemTexture_; }   // empty: it has no item
    Size standSize() const { return stand_; }
    Rectangle item() const;   // in the column
    bool isItemTaken() const { return isItemTaken_; }
    int springCount() const { return springCount_; }   // how often its spring has gone off
    double width() const { return stand_.width; }
    /// With its item. A coin or a rocket that is taken leaves its room; a shield does not.
    double height() const { return stand_.height + (type_ == TileType::SHIELD && isItemTaken_ ? 0 : itemTop_); }

    Point position;
    double jumpHeight = 0;
    bool isCollided = false;   // landed on, or counted as reached
    bool isMovingHorizontally = false;
    void MoveHorizontally();   // one step, with whoever stands on it

    CollisionResult WillCollide(const Jumper& jumper);               // a coin on it is taken within this question
    void MeetInTheAir(const Rectangle& jumper, double fireHeight);   // what flies acts when he touches it, once
    void OnCollision(CollisionResult result, Jumper& jumper);
    double GetJumpHeight(CollisionResult result) const;
    void RemoveCollidedJumper();   // a cracked stand breaks now
    void Mend() { isBroken_ = false; }

private:
    void SetStand(const std::string& texture);
    void SetItem(const std::string& texture, double scale);
    bool IsOverItem(const Rectangle& jumper) const;
    bool TouchesSpring(const Rectangle& jumper) const;
    bool TouchesRocket(const Rectangle& jumper) const;
    bool TouchesSpike(const Rectangle& jumper) const;
    bool TouchesCoin(const Rectangle& jumper) const;
    bool TouchesFlyingCoin(const Rectangle& jumper, double fireHeight) const;
    bool TouchesFlyingSpike(const Rectangle& jumper) const;
    void CollectCoin();

    const World& world_;
    TileType type_;
    std::string standTexture_;
    std::string itemTexture_;
    Size stand_;
    Size item_;
    double itemTop_ = 0;   // above the stand
    Side movingDir_ = Side::RIGHT;
    Jumper* collidedJumper_ = nullptr;
    bool isItemTaken_ = false;
    bool isBroken_ = false;
    int springCount_ = 0;
};

}   // namespace Brastel::Jumping
