// What flies and hits on the board, each for a short while of game time. It only shows: nothing waits for it.
// Places are those of the screen, y down.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "battle/Names.h"
#include "engine/Component.h"

class FireDongHua : public Component {
public:
    void Fly(Vec2 from, Vec2 to, const std::string& bolt, float seconds);  // its picture flies to the right
    void Cut(Vec2 middle);                                                 // a blow goes across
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
    void Play(float seconds, Drawing draw);

    std::vector<Playing> playing;
    bool isFromLeft = false;  // the last one that could come from both sides
};
