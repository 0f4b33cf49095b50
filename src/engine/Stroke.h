// What a pen touches that is drawn along a line.
#pragma once

#include <vector>

#include "engine/Coverage.h"
#include "engine/Geometry.h"

struct Line {
    std::vector<Vec2> points;
    bool isClosed = false;  // its end is joined to its beginning
};

struct Stroke {
    enum class Join { Miter, Round, Bevel };
    enum class Cap { Butt, Round, Square };
    float width = 1;
    Join join = Join::Miter;
    Cap cap = Cap::Butt;
    float dash = 0, gap = 0;  // for how long the pen is down and up; 0: all the way

    void AddTo(Coverage& coverage, const Line& line) const;

private:
    using Points = std::vector<Vec2>;
    void AddWhole(Coverage& coverage, Line line) const;
    void AddSide(Points& outline, const Line& line) const;
    void AddJoint(Points& outline, Vec2 point, Vec2 before, Vec2 after) const;
    void AddCap(Points& outline, Vec2 point, Vec2 direction) const;
    void AddArc(Points& outline, Vec2 middle, Vec2 from, float angle) const;
};
