#pragma once

#include "Platform/Animation/Animator.h"
#include "Platform/Core/Xml.h"
#include "Platform/Display/DisplayObject.h"
#include "Platform/Display/Texture.h"

#include <array>
#include <limits>
#include <vector>

namespace Platform {

/// How an effect behaves, read from a ".prt" file. Every value may have a `vary`: each particle draws its own from
/// value − vary … value + vary. Lengths are in the effect's own units, angles in degrees, clockwise, 0 to the right.
///
///     <particles max="60" life="0.8" lifeVary="0.3" rate="120" blend="normal">
///         <from width="40" height="10"/>                       where they begin, around the emitter
///         <launch angle="-90" angleVary="30" speed="220" speedVary="60"/>
///         <pull x="0" y="400" radial="0" tangential="0"/>      acceleration
///         <size start="24" startVary="6" end="4"/>             the picture's width
///         <turn start="0" startVary="180" end="360"/>
///         <color start="#FFCB3D" startAlpha="1" end="#F6546F" endAlpha="0" vary="0.1"/>
///     </particles>
struct ParticleDescription {
    struct Varying {
        double value = 0;
        double vary = 0;
    };
    int maximum = 50;
    double rate = 0;      // new ones a second; 0: as many as keep `maximum` of them alive
    Varying life{1, 0};   // seconds
    double fromWidth = 0;
    double fromHeight = 0;
    Varying angle;
    Varying speed;
    Point pull;
    double radialPull = 0;
    double tangentialPull = 0;
    Varying startSize{20, 0};
    Varying endSize{20, 0};
    Varying startTurn;
    Varying endTurn;
    Color startColor = 0xFFFFFFFF;
    Color endColor = 0x00FFFFFF;
    double colorVary = 0;
    BlendMode blend = BlendMode::NORMAL;

    /// Throws std::runtime_error for a document that is no particle description, and for values beyond reason.
    static ParticleDescription Read(const XmlElement& xml);
};

/// A cloud of small pictures: sparkles, smoke, drops, fire.
///
/// It needs a place on the display list and an animator. Even the shortest start shows something.
class ParticleSystem : public DisplayObject, public Animatable {
public:
    static constexpr double ENDLESS = std::numeric_limits<double>::max();
    ParticleSystem(const ParticleDescription& description, Ref<Texture> texture);

    void Start(double seconds = ENDLESS);   // restarts a running one
    void Stop(bool clears = false);         // living particles finish their way, or vanish
    void Clear();
    bool isEmitting() const { return emitSeconds_ > 0; }
    int particleCount() const { return int(particles_.size()); }

    Point emitter() const { return emitter_; }
    void SetEmitter(Point position);   // where new ones begin, in own coordinates
    ParticleDescription& description() { return description_; }
    void SetTexture(Ref<Texture> texture);

    void AdvanceTime(double seconds) override;
    Rectangle BoundsThrough(const Matrix& matrix) const override;
    DisplayObject* HitTest(Point) override { return nullptr; }
    void Draw(Painter& painter) override;

private:
    struct Particle {
        Point start, position, velocity;
        double life, age, startSize, endSize, startTurn, endTurn;
        std::array<float, 4> startColor, endColor;
    };
    void Move(Particle& particle, double seconds) const;
    void EmitFor(double seconds);
    void Emit();

    ParticleDescription description_;
    Ref<Texture> texture_;
    Point emitter_;
    std::vector<Particle> particles_;
    double emitSeconds_ = 0;
    double untilNext_ = 0;
};

}   // namespace Platform
