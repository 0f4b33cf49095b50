// A long content behind a window: its child "Viewport" clips, and "Viewport/Content" moves with the finger.
#pragma once

#include <functional>

#include "engine/Component.h"

class ScrollView : public Component {
public:
    // How far the content's beginning lies before the window's, in units.
    float Position() const { return position; }
    void SetPosition(float newPosition);  // where it stays: a flick ends there
    // Brings a child of the content, or anything below one, into sight.
    void Reveal(const Object& object);
    // Called when the position changes, with 1 at the top and 0 at the bottom.
    void SetHandler(std::function<void(float)> newHandler) { handler = std::move(newHandler); }

    void OnFrame(float seconds) override;
    void OnHide() override { speed = 0; }
    void DrawAbove(Canvas& canvas) override;

    // A short content lets fingers through to what lies below, as if there were no list.
    bool IsSolid(Pointer) const override { return Longest() > 0; }
    bool TakesDrags() const override { return true; }  // a flick taps nothing, however short the list
    bool IsRunning() const override;
    void OnPress(Pointer) override { speed = 0; }
    void OnDragBegin(Pointer pointer) override;
    void OnDrag(Pointer pointer) override;
    void OnDragEnd(Pointer) override { dragged = false; }
    bool OnWheel(float lines) override;

    // Set by layout files.
    bool across = false;  // moves sideways
    float largest = 1;    // up to how much larger few cells are shown, those of a grid in fewer columns

    bool isPart = false;  // one page of several: its cells are as large as theirs

private:
    void MoveTo(float newPosition);
    float Longest() const;  // the last position
    float Along(Vec2 vector) const { return across ? vector.x : vector.y; }
    Object& Content() const { return GetObject().Child("Viewport/Content"); }

    float position = 0, speed = 0;
    bool dragged = false;
    float finger = 0, moved = 0;
    std::function<void(float)> handler;
};
