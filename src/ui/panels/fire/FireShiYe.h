// The field as one sees it: so near that those who fight fill the screen. It goes back when somebody comes to stand
// outside of what is seen.
#pragma once

#include <vector>

#include "engine/Component.h"

class FireShiYe : public Component {
public:
    // What those who are there take of the field, and how many rows of figures it has; 0: it has cells. Once
    // somebody is dragged, or no longer, it comes as near as it can again.
    void Show(const std::vector<Rect>& rooms, int rows, bool isForDrag);
    Rect Seen() const;  // of the field, once it has moved there
    void OnFrame(float seconds) override;
    void Draw(Canvas& canvas) override;  // the edges of its cells
    void DrawAbove(Canvas& canvas) override;

private:
    struct View {
        float scale = 1;
        Vec2 offset;
    };
    void Look(const View& view);

    Rect seen;
    int rows = 0;
    bool wasForDrag = false;
    View from, to;
    float passed = 1;  // of its way
    float open = 0;    // seconds
};
