// The field as one sees it: so near that those who fight fill the screen. It goes back when somebody comes to stand
// outside of what is seen.
#pragma once

#include <vector>

#include "engine/Component.h"

class FireShiYe : public Component {
public:
    // What those who are there take of the field, and how many rows of figures it has; 0: it has cells
    void Show(const std::vector<Rect>& rooms, int rows);
    // For who is dragged: it goes back until these places are seen, too. His own stays where it is on the screen, or
    // the finger would hold him over another one.
    void ShowAround(Vec2 home, const std::vector<Rect>& places);
    Rect Seen() const;  // of the field, once it has moved there
    void OnFrame(float seconds) override;
    void Draw(Canvas& canvas) override;  // the edges of its cells
    void DrawAbove(Canvas& canvas) override;

private:
    struct View {
        float scale = 1;
        Vec2 offset;
    };
    View Now() const;
    void Look(const View& view);
    void GoTo(const View& view);

    Rect seen;
    int rows = 0;
    bool isAround = false;  // somebody who is dragged
    View from, to, before;  // before: somebody was dragged
    float passed = 1;       // of its way
    float open = 0;         // seconds
};
