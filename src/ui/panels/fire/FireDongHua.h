// What flies and hits on the board, each for a short while of game time. It only shows: nothing waits for it.
// Places are those of the field, y down.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "battle/Names.h"
#include "engine/Component.h"
#include "engine/Object.h"
#include "ui/panels/fire/FireZhaoShi.h"

class one_hero_prefab;

class FireDongHua : public Component {
public:
    // A place, or somebody's body below his face, with which it goes
    class Spot {
    public:
        Spot(Vec2 place) : place(place) {}    // NOLINT
        Spot(const one_hero_prefab& bearer);  // NOLINT
        Vec2 Now() const;

    private:
        Vec2 place;
        Handle<const one_hero_prefab> bearer;
    };

    static Color ColorOf(School school);

    void Fly(Vec2 from, Spot to, const FireZhaoShi& look, Color wake, float size, float seconds, float after = 0);
    // A great spell reaches who stands there: what lies on the ground, or what comes down and shoots up.
    void Burst(Vec2 foot, float size, School school, float after, float seconds, bool isGround);
    void Rise(Vec2 middle, const std::string& picture, float size, float seconds);
    void Aim(Vec2 from, Vec2 to, Color color, float seconds);
    // A picture that grows, and fades at the end.
    void Flash(Spot spot, const std::string& picture, float size, float growsTo, float seconds, Color tint = {});
    void Ring(Vec2 foot, float size, float seconds);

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
    bool turnsLeft = false;  // the last one that could pass at both sides
};
