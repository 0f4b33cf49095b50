// What flies and hits on the board, each for a short while of game time. It only shows: nothing waits for it.
// Places are those of the field, y down.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "battle/Names.h"
#include "engine/Component.h"

// How somebody runs up to whom he strikes, and back: seconds of each part.
struct Foray {
    float waits = 0, runs = 1, returns = 1;
    float Lands() const { return waits + runs; }  // his blow
    float All() const { return Lands() + kBlow + returns; }
    float Gone(float passed) const;   // the share of his way
    float Leans(float passed) const;  // from -1, back before the blow, to 1, into it

    static constexpr float kBlow = 0.18f;
};

class FireDongHua : public Component {
public:
    void Fly(Vec2 from, Vec2 to, const std::string& bolt, float seconds);  // its picture flies to the right
    // From foot to foot, to strike at the left or at the right
    void Rush(Vec2 from, Vec2 to, const std::string& figure, float wide, const Foray& foray, bool strikesLeft);
    void Cut(Vec2 middle, const std::string& mark, float size);  // a blow goes across
    // A great spell reaches who stands there: what lies on the ground, or what comes down and shoots up.
    void Burst(Vec2 foot, School school, float after, float seconds, bool isGround);
    void Rise(Vec2 middle, const std::string& picture, float size, float seconds);
    void Aim(Vec2 from, Vec2 to, Color color, float seconds);
    // A picture that grows, and fades at the end.
    void Flash(Vec2 middle, const std::string& picture, float size, float growsTo, float seconds, Color tint = {});
    void Ring(Vec2 middle, float seconds);

    void OnFrame(float seconds) override;
    void Draw(Canvas& canvas) override;

private:
    // Draws it; share goes from 0 to 1.
    using Drawing = std::function<void(Canvas&, float share)>;
    struct Playing {
        float seconds, passed;
        Drawing draw;
    };
    void Play(float seconds, Drawing draw, float after = 0);

    std::vector<Playing> playing;
    bool isFromLeft = false;  // the last one that could come from both sides
};
