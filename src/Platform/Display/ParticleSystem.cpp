/*
 * Turns a checked XML description into a cloud of short-lived sprites. Reading goes through one
 * reader that throws on unreadable or excessive values, so the simulation can count on a positive
 * maximum and life. Starting only sets how long to emit; the work happens in each time step, which
 * ages and moves the living, removes the dead and then adds new ones. Everything random is drawn
 * once at birth and stored in the particle, so drawing merely interpolates between its start and
 * end values by age.
 */
#include "Platform/Display/ParticleSystem.h"

#include "Platform/Core/Random.h"
#include "Platform/Display/Painter.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace Platform {
namespace {

constexpr int MOST_PARTICLES = 2000;
constexpr double LARGEST_NUMBER = 100'000;   // of any length, speed, angle or rate
constexpr double LONGEST_LIFE = 60;

double Radians(double degrees) {
    return degrees * PI / 180;
}

/// The attributes of one element, each within reason.
class Reader {
public:
    explicit Reader(XmlElement xml) : xml_(std::move(xml)) {}

    double Number(const std::string& name, double fallback = 0, double least = -LARGEST_NUMBER,
                  double most = LARGEST_NUMBER) const {
        const double number = xml_.Number(name, fallback);
        // The same attribute is read with two different fallbacks: text that is no number gives 0
        // and then 1, and the difference shows that it cannot be read. A missing attribute is fine
        // and takes the caller's fallback.
        const bool isReadable = !xml_.Has(name) || xml_.Number(name, 0) == xml_.Number(name, 1);
        if (!isReadable || !(number >= least && number <= most))   // "nan" fails too
            throw std::runtime_error("No particles with " + name + "=\"" + xml_.Text(name) + "\", " + xml_.Path());
        return number;
    }
    ParticleDescription::Varying Varying(const std::string& name, double fallback, const std::string& vary) const {
        return {Number(name, fallback), Number(vary)};
    }
    Color Tint(const std::string& name, Color fallback) const {
        std::string text = xml_.Text(name);
        if (text.starts_with('#'))
            text.replace(0, 1, "0x");
        // Opacity has its own attribute from 0 to 1, so 0.5 becomes 128. Without it the alpha of
        // the fallback counts.
        const auto alpha = std::uint32_t(std::lround(Number(name + "Alpha", AlphaOf(fallback) / 255.0, 0, 1) * 255));
        // The remainder drops any alpha byte written in the colour text itself: "#80FF0000" gives
        // the red alone, and the byte computed above goes on top.
        return (text.empty() ? fallback : ReadUnsigned(text, fallback)) % 0x1000000 + (alpha << 24);
    }
    BlendMode Blend() const {
        const std::string name = xml_.Text("blend", "normal");
        if (name == "add")
            return BlendMode::ADD;
        if (name == "normal")
            return BlendMode::NORMAL;
        throw std::runtime_error("No particles with blend=\"" + name + "\", " + xml_.Path());
    }

private:
    XmlElement xml_;
};

double Pick(const ParticleDescription::Varying& range) {
    return range.value + EffectRandomBetween(-range.vary, range.vary);
}

double Between(double from, double to, double share) {
    return from + (to - from) * share;
}

}   // namespace

ParticleDescription ParticleDescription::Read(const XmlElement& xml) {
    if (xml.name() != "particles")
        throw std::runtime_error("This describes no particles: " + xml.Path());
    const Reader all(xml), from(xml.Child("from")), launch(xml.Child("launch")), pull(xml.Child("pull")),
        size(xml.Child("size")), turn(xml.Child("turn")), color(xml.Child("color"));

    ParticleDescription read;
    // At least 1, because the emission rate may be derived from it; a fraction is cut off, so 60.9
    // means 60.
    read.maximum = int(all.Number("max", read.maximum, 1, MOST_PARTICLES));
    read.rate = all.Number("rate", 0, 0);
    read.life = {all.Number("life", 1, 0.01, LONGEST_LIFE), all.Number("lifeVary", 0, 0, LONGEST_LIFE)};
    read.blend = all.Blend();
    read.fromWidth = from.Number("width", 0, 0);
    read.fromHeight = from.Number("height", 0, 0);
    read.angle = launch.Varying("angle", 0, "angleVary");
    read.speed = launch.Varying("speed", 0, "speedVary");
    read.pull = {pull.Number("x"), pull.Number("y")};
    read.radialPull = pull.Number("radial");
    read.tangentialPull = pull.Number("tangential");
    read.startSize = size.Varying("start", 20, "startVary");
    // Falls back to the middle of the start range, not to the particle's own start: with start 24,
    // startVary 6 and no end, a particle begins between 18 and 30 and ends at 24.
    read.endSize = size.Varying("end", read.startSize.value, "endVary");
    read.startTurn = turn.Varying("start", 0, "startVary");
    read.endTurn = turn.Varying("end", read.startTurn.value, "endVary");
    read.startColor = color.Tint("start", read.startColor);
    // Without an end colour particles keep their hue and fade out. An end colour without endAlpha
    // fades to nothing as well.
    read.endColor = color.Tint("end", read.startColor & 0xFFFFFF);
    read.colorVary = color.Number("vary", 0, 0, 1);
    return read;
}

// The blend mode is taken over once, here. The other values are read from the description while
// the system runs, so changes through description() reach them.
ParticleSystem::ParticleSystem(const ParticleDescription& description, Ref<Texture> texture)
    : description_(description), texture_(std::move(texture)) {
    SetTouchable(false);
    SetBlendMode(description.blend);
}

void ParticleSystem::Start(double seconds) {
    emitSeconds_ = seconds;
    untilNext_ = 0;   // the first one comes with the next step, however short the start
}

void ParticleSystem::Stop(bool clears) {
    emitSeconds_ = 0;
    if (clears)
        Clear();
}

void ParticleSystem::Clear() {
    particles_.clear();
    Changed();
}

void ParticleSystem::SetEmitter(Point position) {
    emitter_ = position;
}

void ParticleSystem::SetTexture(Ref<Texture> texture) {
    texture_ = std::move(texture);
    Changed();
}

// The order matters: removing the dead first frees places under the maximum, and new particles
// come last, so they are drawn at age 0 before they ever move. An idle system returns early, but
// the step in which the last particle dies still reports a change.
void ParticleSystem::AdvanceTime(double seconds) {
    if (particles_.empty() && !isEmitting())
        return;
    for (Particle& particle : particles_)
        Move(particle, seconds);
    std::erase_if(particles_, [](const Particle& particle) { return particle.age >= particle.life; });
    if (isEmitting())
        EmitFor(seconds);
    Changed();
}

void ParticleSystem::Move(Particle& particle, double seconds) const {
    particle.age += seconds;
    const Point away = particle.position - particle.start;
    // The lower limit avoids a division by zero for a particle exactly at its start; its direction
    // is then zero and only the constant pull acts.
    const double distance = std::max(0.01, std::hypot(away.x, away.y));
    const Point outwards = away * (1 / distance);
    // The radial part points away from where the emitter was at birth, or back to it when
    // negative. The tangential part is that direction turned by a quarter: (1, 0) becomes (0, 1).
    const Point pull = description_.pull + outwards * description_.radialPull +
                       Point{-outwards.y, outwards.x} * description_.tangentialPull;
    particle.velocity = particle.velocity + pull * seconds;
    particle.position = particle.position + particle.velocity * seconds;
}

void ParticleSystem::EmitFor(double seconds) {
    // With rate 0, a maximum of 60 and a life of 0.8 seconds give 75 a second, which keeps about
    // 60 alive.
    const double rate = description_.rate > 0 ? description_.rate : description_.maximum / description_.life.value;
    // The limit keeps a long step from running through thousands that nobody will see.
    const double stepSeconds = std::min(seconds, emitSeconds_);
    // May fall below zero, which also ends the emission. ENDLESS is so large that subtracting a
    // step leaves it unchanged.
    emitSeconds_ -= seconds;
    untilNext_ = std::max(untilNext_ - stepSeconds, -description_.maximum / rate);
    // The remainder carries over to the next step. At 120 a second, a first step of 0.01 seconds
    // emits at -0.01 and -0.0017 and leaves 0.0067 to wait. The time advances even when the cloud
    // is full, so births without a place are dropped, not made up for later.
    for (; untilNext_ <= 0; untilNext_ += 1 / rate)
        if (int(particles_.size()) < description_.maximum)
            Emit();
}

void ParticleSystem::Emit() {
    const ParticleDescription& how = description_;
    const double angle = Radians(Pick(how.angle));
    const double speed = Pick(how.speed);
    Particle particle;
    particle.start = emitter_;
    // Width 40 spreads the particles from -20 to 20 around the emitter, while `start` stays at its
    // centre for the radial pull.
    particle.position = emitter_ + Point{Pick({0, how.fromWidth / 2}), Pick({0, how.fromHeight / 2})};
    particle.velocity = Point{std::cos(angle), std::sin(angle)} * speed;
    // A vary larger than the value could make the life zero or negative, and drawing divides by
    // it.
    particle.life = std::max(0.01, Pick(how.life));
    particle.age = 0;
    particle.startSize = std::max(0.0, Pick(how.startSize));
    particle.endSize = std::max(0.0, Pick(how.endSize));
    particle.startTurn = Radians(Pick(how.startTurn));
    particle.endTurn = Radians(Pick(how.endTurn));
    // Shifts red, green and blue independently and leaves alpha alone. Start and end colour get
    // separate shifts.
    const auto varied = [&](Color color) {
        std::array<float, 4> rgba{RedOf(color) / 255.0F, GreenOf(color) / 255.0F, BlueOf(color) / 255.0F,
                                  AlphaOf(color) / 255.0F};
        for (std::size_t channel = 0; channel < 3; ++channel)
            rgba[channel] = std::clamp(rgba[channel] + float(Pick({0, how.colorVary})), 0.0F, 1.0F);
        return rgba;
    };
    particle.startColor = varied(how.startColor);
    particle.endColor = varied(how.endColor);
    particles_.push_back(particle);
}

Rectangle ParticleSystem::BoundsThrough(const Matrix& matrix) const {
    if (particles_.empty()) {
        const Point place = matrix.Apply(emitter_);
        return {place.x, place.y, 0, 0};
    }
    Rectangle bounds;
    for (const Particle& particle : particles_) {
        // The size runs between these two, so the larger one holds for the whole life.
        const double reach = std::max(particle.startSize, particle.endSize) * 0.75;   // turned corners too
        const Rectangle around{particle.position.x - reach, particle.position.y - reach, 2 * reach, 2 * reach};
        // The first rectangle replaces the default one, which would otherwise pull (0, 0) into the
        // bounds.
        bounds = &particle == &particles_.front() ? around : bounds.Union(around);
    }
    return matrix.Apply(bounds);
}

void ParticleSystem::Draw(Painter& painter) {
    // The width is the divisor of the aspect below.
    if (!texture_ || texture_->width() <= 0)
        return;
    const double aspect = texture_->height() / texture_->width();
    for (const Particle& particle : particles_) {
        // 0 at birth and below 1 afterwards, since a particle that reaches its life is removed in
        // the same step.
        const double share = particle.age / particle.life;
        const double size = Between(particle.startSize, particle.endSize, share);
        std::array<float, 4> rgba;
        for (std::size_t channel = 0; channel < 4; ++channel)
            rgba[channel] = float(Between(particle.startColor[channel], particle.endColor[channel], share));
        // The size is the width: at size 24, a texture of 32 by 64 is drawn 24 by 48.
        painter.DrawSprite(*texture_, particle.position, {size, size * aspect},
                           Between(particle.startTurn, particle.endTurn, share), rgba);
    }
}

}   // namespace Platform
