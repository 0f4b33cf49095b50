// What flies, hits and rises over the board, each for a short while of game time. It only shows: nothing waits for it.
// Places are those of the screen, y down.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "battle/Names.h"
#include "engine/Component.h"

class FireDongHua : public Component {
public:
    void Fly(Vec2 from, Vec2 to, School school, float seconds);  // a projectile that ends in a hit
    void Aim(Vec2 from, Vec2 to, Color color, float seconds);
    // A picture that grows, and fades at the end.
    void Flash(Vec2 middle, const std::string& picture, float size, float growsTo, float seconds, Color tint = {});
    void Ring(Vec2 middle, float seconds);
    // On the card of the unit whose face has this middle, and whose bars begin so far below it. A heavy blow is larger,
    // and lies on a star.
    enum class Kind { Number, Heavy, Word };
    void Float(Vec2 middle, float bars, const std::string& text, float seconds, Kind kind = Kind::Number);
    void Grow(Vec2 middle, const std::string& text, float seconds);  // words that grow on their place

    void OnFrame(float seconds) override;
    void Draw(Canvas& canvas) override;

private:
    // Draws it; share goes from 0 to 1.
    using Drawing = std::function<void(Canvas&, float share)>;
    struct Playing {
        float seconds, passed;
        Drawing draw;
        Rect room;  // of a text
    };
    void Play(float seconds, Drawing draw, Rect room = {});
    struct Words;
    Vec2 FindRoom(Vec2 middle, float bars, const Words& words, bool isFromTop) const;  // for the middle of the words

    std::vector<Playing> playing;
};
