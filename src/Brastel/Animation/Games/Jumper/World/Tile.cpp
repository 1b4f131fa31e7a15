/*
 * Sizes a stand and its item by type, decides whether a jumper meets them and carries out what
 * follows. WillCollide gives a result, which OnCollision and GetJumpHeight then take, and
 * RemoveCollidedJumper ends the visit. Flying items take no landings and go through MeetInTheAir
 * instead. y grows downwards, so an item on a stand has a smaller y than the stand.
 */
#include "Brastel/Animation/Games/Jumper/World/Tile.h"

#include "Brastel/Animation/Games/Jumper/World/Jumper.h"
#include "Platform/Core/Random.h"

#include <cmath>

namespace Brastel::Jumping {
namespace {

constexpr double COIN_LIFT = 2;
constexpr double ITEM_TOLERANCE = 5;
constexpr double DESIGN_WIDTH = 768;
constexpr double DESIGN_HEIGHT = 1280;

}   // namespace

Tile::Tile(const World& world, TileType type) : world_(world), type_(type) {
    using enum TileType;
    const Constants& constants = world.constants;
    const auto lay = [&](const std::string& texture) {
        // Makes the item half a TILE_WIDTH wide and keeps its proportions: with a width of 180, a
        // picture 300 wide is scaled by 0.3 to 90.
        SetItem(texture, constants.TILE_WIDTH / 2 / world.pictureSize(texture).width);
    };
    // The default for all types, flying ones included, whose width still centres their item; some
    // cases below replace it.
    SetStand(world.tilePrefix + "4");
    switch (type) {
        case NORMAL:
            break;
        case SPRING:
            SetItem("spring_", 1);
            // Width and height are scaled apart, so the spring follows the shape of the stage.
            item_ = {item_.width * constants.width / DESIGN_WIDTH, item_.height * constants.height / DESIGN_HEIGHT};
            break;
        case SPIKE:
            lay("spike_ground");
            break;
        case ROCKET:
            lay("jetpack");
            break;
        case SHIELD:
            lay("armor");
            break;
        case CRACKED:
        case SLEEPY_CRACKED:
            SetStand("cracked_stand");
            break;
        case SLEEPY_PART:
            SetStand(world.tilePrefix + std::to_string(RandomInteger(2, 4)));
            break;
        case SLEEPY_FULL:
        case SLEEPY_LEVEL:
            SetStand(type == SLEEPY_FULL ? world.tilePrefix + "1" : "sleepy_level_stand");
            stand_.width = constants.width;
            break;
        case COIN:
        case COIN_ONLY:
            SetItem("coin", constants.scale);
            break;
        case FLYING_SPIKE:
            SetItem("spike_" + std::to_string(RandomInteger(4, 6)), 1.2 * constants.scale);
            break;
    }
    // Needs the final item size, so it comes after the switch.
    itemTop_ = item_.height + (type == COIN || type == COIN_ONLY ? COIN_LIFT : 0);
}

void Tile::SetStand(const std::string& texture) {
    standTexture_ = texture;
    stand_ = world_.pictureSize(texture).Scaled(world_.constants.scale);
}

void Tile::SetItem(const std::string& texture, double scale) {
    itemTexture_ = texture;
    item_ = world_.pictureSize(texture).Scaled(scale);
}

void Tile::SetLongTexture() {
    SetStand(world_.tilePrefix + "long");
    stand_.width = world_.constants.width / 2;
}

// Clears what a game leaves behind. Textures, sizes, position and direction of movement stay as
// they are.
void Tile::Reset() {
    isCollided = isMovingHorizontally = isItemTaken_ = isBroken_ = false;
    collidedJumper_ = nullptr;
    springCount_ = 0;
    jumpHeight = world_.constants.DEFAULT_JUMP_HEIGHT;
}

Rectangle Tile::item() const {
    return {position.x + (stand_.width - item_.width) / 2, position.y - itemTop_, item_.width, item_.height};
}

void Tile::MoveHorizontally() {
    const Constants& constants = world_.constants;
    // The right edge is checked before the step and the left one after it, so the new direction
    // holds from this step or from the next.
    if (position.x >= constants.width - stand_.width - constants.INITIAL_X)
        movingDir_ = Side::LEFT;
    const double step = constants.HORIZONTAL_SPEED / (movingDir_ == Side::RIGHT ? 2 : -2);
    position.x += step;
    // Whoever stands here is shifted by the same step, or the stand would slide away from under
    // him.
    if (collidedJumper_)
        collidedJumper_->position.x += step;
    if (position.x < constants.INITIAL_X)
        movingDir_ = Side::RIGHT;
}

// ---- does the jumper meet it? ----

CollisionResult Tile::WillCollide(const Jumper& jumper) {
    using enum CollisionResult;
    if (isFlying())
        return NO_COLLISION;
    const Rectangle box = jumper.box();
    const bool lands = jumper.WillLandOn(*this);
    const CollisionResult landing = lands ? NORMAL : NO_COLLISION;
    switch (type_) {
        case TileType::SPRING:
            // A touch from the side is enough for a spring or a rocket, without a landing.
            return lands || TouchesSpring(box) ? SPECIAL : NO_COLLISION;
        case TileType::ROCKET:
            return lands || TouchesRocket(box) ? SPECIAL : NO_COLLISION;
        case TileType::SPIKE:
            // The touch is asked before the landing, so the spike wins when both hold. In grace
            // time it is just a stand.
            return TouchesSpike(box) && !jumper.effects().isInGraceTime() ? SPECIAL : landing;
        case TileType::SHIELD:
            return lands && !isItemTaken_ ? SPECIAL : landing;
        case TileType::CRACKED:
        case TileType::SLEEPY_CRACKED:
            return isBroken_ ? NO_COLLISION : landing;
        case TileType::COIN:
            // Taken in passing too, even if he does not land.
            if (TouchesCoin(box))
                CollectCoin();
            return landing;
        default:
            return landing;
    }
}

void Tile::MeetInTheAir(const Rectangle& jumper, double fireHeight) {
    // isCollided serves as the mark that this item has acted, so a long contact counts once.
    if (isCollided)
        return;
    const bool isCoin = type_ == TileType::COIN_ONLY;
    isCollided = isCoin ? TouchesFlyingCoin(jumper, fireHeight) : TouchesFlyingSpike(jumper);
    if (isCollided)
        isCoin ? CollectCoin() : world_.events.OnSpikeTouched();
}

bool Tile::IsOverItem(const Rectangle& jumper) const {
    const Rectangle thing = item();
    // They overlap sideways if either one's left edge lies within the other.
    return (thing.x < jumper.x && jumper.x < thing.right()) || (jumper.x < thing.x && thing.x < jumper.right());
}

bool Tile::TouchesSpring(const Rectangle& jumper) const {
    // His middle must be below the spring's top and his 65 percent line above the stand. With the
    // stand at 500, the spring's top at 460 and a height of 100, his y lies between 410 and 435.
    return IsOverItem(jumper) && jumper.y + 0.5 * jumper.height > item().y &&
           jumper.y + 0.65 * jumper.height < position.y;
}

bool Tile::TouchesRocket(const Rectangle& jumper) const {
    return IsOverItem(jumper) && jumper.bottom() - ITEM_TOLERANCE > item().y && jumper.bottom() < item().bottom();
}

bool Tile::TouchesSpike(const Rectangle& jumper) const {
    // His feet must be within 5 of a line one third up the spike: for a stand at 500 and a spike
    // 60 high, between 475 and 485.
    return IsOverItem(jumper) && std::abs(jumper.bottom() - (position.y - item_.height / 3)) < ITEM_TOLERANCE;
}

bool Tile::TouchesCoin(const Rectangle& jumper) const {
    const Rectangle coin = item();
    return coin.x < jumper.right() && coin.right() > jumper.x &&
           position.y - coin.height < jumper.y + 0.65 * jumper.height && jumper.y < position.y &&
           jumper.bottom() < position.y + height();
}

bool Tile::TouchesFlyingCoin(const Rectangle& jumper, double fireHeight) const {
    const Rectangle coin = item().Inflated(5 * world_.constants.scale, 0);
    // A tenth of the fire's height is added below his feet, so the flame takes coins as well.
    return jumper.right() >= coin.x && jumper.x <= coin.right() && jumper.y <= position.y &&
           jumper.bottom() + fireHeight / 10 >= position.y - coin.height;
}

bool Tile::TouchesFlyingSpike(const Rectangle& jumper) const {
    const double scale = world_.constants.scale;
    // Narrower than the picture by 40 units on each side, and it is his top edge that counts: at
    // scale 1 and y = 500 it must lie from 460 to 480.
    return jumper.right() >= item().x + 40 * scale && jumper.x <= item().right() - 40 * scale &&
           position.y - 40 * scale <= jumper.y && jumper.y <= position.y - 20 * scale;
}

// ---- and what then? ----

void Tile::OnCollision(CollisionResult result, Jumper& jumper) {
    // Kept so that a moving stand can carry him, and so that his leaving can break a cracked one.
    collidedJumper_ = &jumper;
    isCollided = true;
    if (type_ == TileType::COIN)
        CollectCoin();
    if (isCracked())
        world_.events.OnSound(JumperSound::WOOD_COLLISION);
    // A plain landing ends here, so a spike or shield stand that gave NORMAL leaves its item
    // alone.
    if (result != CollisionResult::SPECIAL)
        return;

    if (type_ == TileType::SPRING) {
        ++springCount_;
        jumper.effects().AnimateSpringJump();
        world_.events.OnSound(JumperSound::SPRING);
    } else if (type_ == TileType::SPIKE) {
        world_.events.OnSpikeTouched();
    } else if (type_ == TileType::SHIELD) {
        isItemTaken_ = true;
        jumper.effects().AttachBubbleShield();
        world_.events.OnSound(JumperSound::GOT_SHEILD);
    } else if (type_ == TileType::ROCKET && !std::exchange(isItemTaken_, true)) {
        jumper.ChangeAnimation(Pose::JETPACK);
        jumper.effects().AttachRocket();
    }
}

void Tile::CollectCoin() {
    // WillCollide and OnCollision can both get here in one landing; the exchange makes the coin
    // count once.
    if (std::exchange(isItemTaken_, true))
        return;
    world_.events.OnCoinCollected(*this);
    world_.events.OnSound(JumperSound::COIN);
}

double Tile::GetJumpHeight(CollisionResult result) const {
    const bool isThrown =
        result == CollisionResult::SPECIAL && (type_ == TileType::SPRING || type_ == TileType::ROCKET);
    return isThrown ? jumpHeight : world_.constants.DEFAULT_JUMP_HEIGHT;
}

void Tile::RemoveCollidedJumper() {
    // Clears the jumper and learns in one step whether there was one, so a cracked stand breaks
    // when somebody leaves it and a repeated call does nothing.
    if (std::exchange(collidedJumper_, nullptr) && isCracked()) {
        isBroken_ = true;
        world_.events.OnSound(JumperSound::WOOD_BREAK);
    }
}

}   // namespace Brastel::Jumping
