// Gives every shown object its area, by the rules that Box describes.
#pragma once

#include "engine/Object.h"

class Placement {
public:
    static void Place(Object& object, Vec2 size);  // and all below it, where something has changed

private:
    // The size of an object's content when it has this width to fill (kUnset: as wide as it likes).
    static Vec2 Measure(Object& object, float width);
    static Vec2 MeasureChildren(Object& object, float width);
    static float Width(Object& child, float available);
    static float Height(Object& child, float width);
    static std::vector<float> RowWidths(Object& object, float room);  // of a row's children, but for free ones

    struct Item {
        Object* child;
        Vec2 size;
    };
    // The children of a row or column, but for free ones. Those that grow share what the others leave.
    static std::vector<Item> InRow(Object& object, Vec2 room);
    static std::vector<Item> InColumn(Object& object, Vec2 room);

    static void PlaceFreely(Object& child, Vec2 room);
    static void Enlarge(Object& content, float largest, Vec2 room);  // as much as it still fits
    static void PlaceInLine(Object& object, Vec2 room);
    static void PlaceInGrid(Object& object, Vec2 room);
};
