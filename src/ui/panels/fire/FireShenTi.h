// The figure of a unit, from head to foot, and how it holds itself. Its picture is the object's image; the arm that
// strikes lies over it.
#pragma once

#include <memory>
#include <optional>
#include <string>

#include "engine/Component.h"
#include "engine/Picture.h"
#include "ui/look/Look.h"

class FireShenTi : public Component {
public:
    void LoadShenTi(const std::string& figure, float share);  // of the tallest: it stands on the card's soles
    // From its place; so far thrown by a blow; its arm: from -1, drawn back, to 1, when it strikes
    void Move(Vec2 away, Vec2 newBlown, float newSwing);
    // How far below its own upper edge its head begins
    float Top() const { return build.top * GetObject().GetBox().height; }
    bool LooksLeft() const { return !arm && side < 0; }  // as a beast
    bool HasGround() const { return build.hasGround; }   // something lies at its feet
    void Grow(float speed);                              // for a moment, from its feet up
    void Cast(float share, Color school);                // so much of a spell; 0: none
    void Throw() { thrown = 0; }                         // what it has cast
    void Suffer(bool isHeavy);                           // from a blow
    void SetState(bool newIsStunned, bool newIsWeak);
    void Live(float seconds) { lived += seconds; }  // it breathes
    void Fall(float seconds, bool isToTheLeft);

    void OnCreate() override;
    bool IsSolid(Pointer pointer) const override;  // near to what is seen of it
    void OnFrame(float seconds) override;
    void Draw(Canvas& canvas) override;
    void DrawAbove(Canvas& canvas) override;

private:
    struct Pose {
        float lean = 0;         // degrees
        Vec2 stretch = {1, 1};  // from its feet up
        float swing = 0;
        bool operator==(const Pose&) const = default;
    };
    Pose Hold() const;
    float Swing() const;
    void Lean(Canvas& canvas) const;
    void DrawArm(Canvas& canvas, const Rect& body, const Rect& raised);
    void DrawSpell(Canvas& canvas, const Rect& raised);
    void SetTint(Color newTint);

    std::string shown;
    mutable std::optional<Picture> outline;  // rough; none until a finger comes
    std::shared_ptr<const Picture> arm;      // null: it has none that swings
    std::shared_ptr<const Picture> highest;  // that arm held up, or all of it; null until it is needed
    Vec2 tip;                                // the highest point of that, in shares of it
    Look::Build build;
    float side = 1;  // -1: it has its weapon at the left
    Pose pose;
    Vec2 blown;  // by a blow
    float swing = 0;
    float cast = 0, thrown = 1;  // how much of a spell is cast, and how much of its throw is over
    Color light;                 // of that spell
    Color tint;
    float pain = 0;               // how red it is from the last blow
    float wince = 0;              // seconds that a blow still presses its eyes shut
    float lived = 0, breath = 2;  // seconds, and those of a breath
    bool isStunned = false, isWeak = false, hasFallen = false;
};
