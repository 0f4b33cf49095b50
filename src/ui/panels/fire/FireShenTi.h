// The figure of a unit, from head to foot. Its picture is the object's image; the arm that strikes lies over it.
#pragma once

#include <memory>
#include <string>

#include "engine/Component.h"
#include "engine/Picture.h"

class FireShenTi : public Component {
public:
    void LoadShenTi(const std::string& figure, float share);  // of the tallest: it stands on the card's soles
    void Move(Vec2 away, float newSwing);                     // of its arm: from -1, drawn back, to 1, when it strikes
    void Grow(float speed);                                   // for a moment, from its feet up
    void Redden() { pain = 1; }
    void Wince();
    void SetStunned(bool state) { isStunned = state; }
    void Fall(float seconds, bool isToTheLeft);

    void OnFrame(float seconds) override;
    void Draw(Canvas& canvas) override;

private:
    void SetTint(Color newTint);

    std::string shown;
    std::shared_ptr<const Picture> arm;  // null: it has none that swings
    Vec2 shoulder;                       // shares of the figure
    float swing = 0;
    Color tint;
    float pain = 0;   // how red it is from the last blow
    float wince = 0;  // seconds that a heavy blow still presses its eyes shut
    bool isStunned = false, hasFallen = false;
};
