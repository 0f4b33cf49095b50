// Hears what happens in a battle, and never answers. Without a window this very class listens.
//
// What it is told may be shown, or not, or at another pace: nothing in a battle waits for it or changes by it. Texts
// are built only for a view that IsWatching().
#pragma once

#include <string>

#include "battle/Names.h"
#include "model/Fwd.h"

class Damage;
class Unit;
struct XueChange;

class FireView {
public:
    virtual ~FireView() = default;
    virtual bool IsWatching() const { return false; }

    // Units. Changed: pools, states, cast or name, at most once a tick.
    virtual void Placed(const Unit&) {}
    virtual void Moved(const Unit&) {}
    virtual void Changed(const Unit&) {}
    virtual void Computes(std::string_view /*step*/, const Damage&) {}  // a hit, as it is after each step
    virtual void Suffers(const Unit&, const Unit* /*from*/, std::string_view /*name*/, int /*amount*/) {}
    virtual void Falls(const Unit&) {}  // it fades, and leaves a second later
    virtual void Left(const Unit&) {}

    // What is seen and heard of their doings
    virtual void Strikes(const Unit&) {}                           // it leaps forward
    virtual void Casts(const Unit&, const Skill_ZhuDong&) {}       // its name or picture
    virtual void Names(const Unit&, std::string_view /*text*/) {}  // what it does, in words
    virtual void Interrupted(const Unit&) {}                       // its cast
    virtual void Flies(const Unit& /*from*/, const Unit& /*to*/, School, float /*seconds*/) {}  // a projectile
    virtual void Aims(const Unit& /*from*/, const Unit& /*to*/, float /*seconds*/) {}
    virtual void Flashes(const Unit&, std::string_view /*picture*/) {}  // "Img_Skill/流血"
    virtual void Shields(const Unit&, int /*amount*/) {}
    virtual void Hurts(const Unit&, School, int /*amount*/) {}
    virtual void Heals(const Unit&, int /*amount*/) {}
    // Hit points have changed, to nothing perhaps. At the highest speed only the sums are shown.
    virtual void Counts(const XueChange&) {}
    virtual void Explodes(const Unit&) {}
    virtual void Circles(const Unit&, int /*seconds*/) {}                        // a ring around it
    virtual void Frames(const Unit&, int /*seconds*/) {}                         // a glow around a new one
    virtual void Floats(const Unit&, std::string /*text*/, bool /*isBrief*/) {}  // brief: also for who reads little
    virtual void Shouts(const Unit&, std::string_view /*text*/) {}
    virtual void Sounds(YinXiao) {}

    // The battle as a whole
    virtual void Notice(Side, std::string /*text*/) {}  // the banner
    virtual void Message(std::string /*text*/, bool /*isRefusal*/) {}
    virtual void SecondPassed() {}
    virtual void SidesChanged() {}  // spirit, charges, legion skills, reinforcements, potion, items
    virtual void Ended() {}
};
