// Battle time. It moves by 2, 3, 4 or 5 sixtieths of a second a tick, by the speed, and is counted in whole ones, so
// that no clock drifts.
#pragma once

constexpr int kSecond = 60;
constexpr float Seconds(int sixtieths) { return float(sixtieths) / kSecond; }

class Clock {
public:
    // A short clock begins anew when it has rung; a long one keeps what it ran over.
    enum Kind { kShort, kLong };
    constexpr Clock(int period, Kind kind) : period(period), kind(kind) {}

    // The sixtieths that it has counted when it rings now, else 0. It rings once a tick at most.
    int Rings(int sixtieths) {
        now += sixtieths;
        if (now < period) return 0;
        const int counted = now;
        now = kind == kLong ? now - period : 0;
        return counted;
    }

private:
    int period;
    Kind kind;
    int now = 0;
};
