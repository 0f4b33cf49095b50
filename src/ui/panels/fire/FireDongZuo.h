// How a figure moves where it stands: it leaps at whom it strikes, and a blow throws it back.
#pragma once

#include "engine/Geometry.h"

class FireDongZuo {
public:
    // Its way, and the seconds until it goes, until it is there, that it strikes, and until it is back
    struct Leap {
        Vec2 way;
        float waits = 0, goes = 0, stays = 0, returns = 0;
        float All() const { return waits + goes + stays + returns; }
    };
    void Start(const Leap& newLeap);
    bool TryAim(const Leap& newLeap);  // one that has just begun, and only once
    void Hold(float seconds);          // its arm where the blow has ended: so long flies what it has thrown
    void Throw(Vec2 way);              // unless it is thrown further already
    void Stand();

    void Pass(float seconds);
    Vec2 Away() const;    // from its place
    Vec2 Thrown() const;  // so much of that by a blow
    float Swing() const;  // of its weapon: from -1, drawn back, to 1, when it strikes
    bool IsLeaping() const { return passed < leap.All(); }
    float Passed() const { return passed; }  // seconds since its last leap began
    // Seconds until it is back from whom it has run to; 0: it is at home, or only leaps in his direction
    float ComesBack() const { return leap.stays > 0 && passed > leap.waits && IsLeaping() ? leap.All() - passed : 0; }

private:
    Leap leap;
    float passed = 0;
    float held = 0;  // until then, at least
    bool isAimed = false;
    Vec2 jolt;
    float jolted = 1;  // how much of that is over
};
