// Where somebody who is dragged can be put down, and where he would stand now: light on the ground, below all feet.
#pragma once

#include <vector>

#include "engine/Component.h"

class FireLuoDian : public Component {
public:
    void Show(std::vector<Rect> newCells, bool newAreWhole);  // none: nobody is dragged. Whole figures have no cards
    void ShowNext(const Rect& cell);
    void Draw(Canvas& canvas) override;

private:
    std::vector<Rect> cells;
    Rect next;
    bool areWhole = false;
};
