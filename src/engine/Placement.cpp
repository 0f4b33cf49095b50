#include "engine/Placement.h"

#include <algorithm>
#include <cmath>

#include "engine/ScrollView.h"

namespace {

using Align = Box::Align;
using Flow = Box::Flow;

bool Given(float length) { return !std::isnan(length) && length != Box::kFit; }
float Or(float length, float otherwise) { return std::isnan(length) ? otherwise : length; }

// Insets take a child out of the column, row or grid that it is in.
bool IsFree(const Object& parent, const Object& child) {
    const Box& box = child.GetBox();
    return parent.GetBox().flow == Flow::Free || !std::isnan(box.left) || !std::isnan(box.top) ||
           !std::isnan(box.right) || !std::isnan(box.bottom);
}

// Null for what is no list's content.
const ScrollView* ListOf(const Object& content) {
    const Object* list = content.Name() == "Content" ? content.Parent()->Parent() : nullptr;
    return list ? list->FindComponent<ScrollView>() : nullptr;
}

// A list's only row stands in the middle.
bool IsOnlyRow(const Object& content) {
    const ScrollView* list = ListOf(content);
    if (!list || list->largest <= 1 || list->isPart || content.GetBox().flow != Flow::Grid) return false;
    const auto cells = std::ranges::count_if(content.Children(), [](const auto& child) { return child->IsActive(); });
    return cells <= content.GetBox().columns;
}

float Aligned(Align align, float room) { return align == Align::Center ? room / 2 : align == Align::End ? room : 0; }

// Where a free child begins and ends on one axis.
std::pair<float, float> Span(float near, float far, float size, float room) {
    if (std::isnan(size)) return {Or(near, 0), std::max(0.f, room - Or(near, 0) - Or(far, 0))};
    if (!std::isnan(near)) return {near, size};
    return {std::isnan(far) ? (room - size) / 2 : room - far - size, size};
}

struct Grid {
    int columns;
    float cellWidth;
};

Grid GridOf(const Box& box, float width, float firstWidth) {
    int columns = box.columns;
    if (columns <= 0)
        columns = std::isnan(width) || firstWidth <= 0 ? 1 : int((width + box.gapX + 0.5f) / (firstWidth + box.gapX));
    columns = std::max(1, columns);
    const float share = std::isnan(width) ? firstWidth : (width - box.gapX * float(columns - 1)) / float(columns);
    return {columns, std::max(0.f, share)};
}

}  // namespace

float Placement::Width(Object& child, float available) {
    const Box& box = child.box;
    const float width = Given(box.width) ? box.width : Measure(child, Box::kUnset).x;
    return std::max(box.minWidth, std::isnan(available) ? width : std::min(width, available));
}

float Placement::Height(Object& child, float width) {
    return std::max(child.box.minHeight, Given(child.box.height) ? child.box.height : Measure(child, width).y);
}

Vec2 Placement::Measure(Object& object, float width) {
    const float key = std::isnan(width) ? -1 : width;
    if (object.measuredFor == key) return object.measured;

    const Box& box = object.box;
    const float padX = box.padLeft + box.padRight, padY = box.padTop + box.padBottom;
    const float inner = std::isnan(width) ? width : std::max(0.f, width - padX);
    Vec2 size;
    if (!object.clips) size = MeasureChildren(object, inner);  // what clips is as large as it is told
    else if (box.maxHeight > 0) size = {0, MeasureChildren(object, inner).y};
    for (const auto& component : object.Components())
        if (const auto own = component->Measure(inner)) size = {std::max(size.x, own->x), std::max(size.y, own->y)};
    if (object.clips && box.maxHeight > 0) size.y = std::min(size.y, box.maxHeight);

    object.measuredFor = key;
    return object.measured = {std::max(box.minWidth, size.x + padX), std::max(box.minHeight, size.y + padY)};
}

std::vector<float> Placement::RowWidths(Object& object, float room) {
    const float gap = object.box.gapX;
    std::vector<const Box*> boxes;
    std::vector<float> widths;
    float used = -gap, growth = 0;
    for (const auto& child : object.Children()) {
        if (!child->active || IsFree(object, *child)) continue;
        const Box& place = child->box;
        float width = place.grow > 0 ? 0 : Width(*child, room);
        // A text that is too long for what is left beside the others is written smaller, down to the half.
        const float rest = room - used - gap;
        if (std::isnan(place.width) && child->Children().empty() && width > rest) width = std::max(rest, width / 2);
        used += width + gap;
        growth += place.grow;
        boxes.push_back(&place);
        widths.push_back(width);
    }
    for (size_t i = 0; i < boxes.size(); ++i)
        if (boxes[i]->grow > 0)
            widths[i] = std::max(boxes[i]->minWidth, std::max(0.f, room - used) * boxes[i]->grow / growth);
    return widths;
}

Vec2 Placement::MeasureChildren(Object& object, float width) {
    const Box& box = object.box;
    const auto widths = box.flow == Flow::Row && !std::isnan(width) ? RowWidths(object, width) : std::vector<float>();
    Vec2 line, across;  // the sum along the flow, the largest across it
    Vec2 free;
    int count = 0;
    float rowHeight = 0, firstWidth = 0;
    const float widest = object.clips ? Box::kUnset : width;  // what lies behind a window may be longer
    for (const auto& child : object.Children()) {
        if (!child->active) continue;
        const Box& place = child->box;
        if (IsFree(object, *child)) {
            const float margin = Or(place.left, 0) + Or(place.right, 0);
            const bool fills = std::isnan(place.width) && !std::isnan(width);
            const float childWidth = fills ? std::max(0.f, width - margin) : Width(*child, widest);
            free.x = std::max(free.x, margin + (fills ? Width(*child, childWidth) : childWidth));
            free.y = std::max(free.y, Or(place.top, 0) + Or(place.bottom, 0) + Height(*child, childWidth));
            continue;
        }
        if (box.flow == Flow::Grid) {
            if (count == 0) firstWidth = Width(*child, Box::kUnset);
            const Grid grid = GridOf(box, width, firstWidth);
            if (count % grid.columns == 0) {
                line.y += rowHeight + (count ? box.gapY : 0);
                rowHeight = 0;
            }
            rowHeight = std::max(rowHeight, Height(*child, Given(place.width) ? place.width : grid.cellWidth));
            line.x =
                std::max(line.x, float(std::min(count + 1, grid.columns)) * (grid.cellWidth + box.gapX) - box.gapX);
        } else {
            const bool stretches = box.flow == Flow::Column && box.align == Align::Stretch && std::isnan(place.width);
            const float childWidth = Width(*child, Box::kUnset);
            const float childHeight = Height(*child, !widths.empty()                   ? widths[size_t(count)]
                                                     : stretches && !std::isnan(width) ? width
                                                                                       : std::fmin(childWidth, width));
            line = {line.x + childWidth + (count ? box.gapX : 0), line.y + childHeight + (count ? box.gapY : 0)};
            across = {std::max(across.x, childWidth), std::max(across.y, childHeight)};
        }
        ++count;
    }
    if (box.flow == Flow::Grid) line.y += rowHeight;
    if (box.flow == Flow::Column) line.x = across.x;
    if (box.flow == Flow::Row) line.y = across.y;
    return {std::max(line.x, free.x), std::max(line.y, free.y)};
}

void Placement::Place(Object& object, Vec2 size) {
    if (!object.dirty && object.area.width == size.x && object.area.height == size.y) return;
    object.area.width = size.x;
    object.area.height = size.y;
    object.dirty = false;

    const Box& box = object.box;
    const Vec2 room = {std::max(0.f, size.x - box.padLeft - box.padRight),
                       std::max(0.f, size.y - box.padTop - box.padBottom)};
    if (box.flow == Flow::Column || box.flow == Flow::Row) PlaceInLine(object, room);
    if (box.flow == Flow::Grid) PlaceInGrid(object, room);
    for (const auto& child : object.Children())
        if (child->active && IsFree(object, *child)) PlaceFreely(*child, room);
}

void Placement::Enlarge(Object& content, float largest, Vec2 room) {
    constexpr float kStep = 0.1f;  // pictures are kept in each size that they were drawn at
    const int columns = int(std::lround(float(content.box.columns) * content.scale));  // as its layout says
    const auto fits = [&](float scale) {
        content.scale = scale;
        content.box.columns = int(std::lround(float(columns) / scale));
        return Height(content, room.x / scale) * scale <= room.y;
    };
    if (!fits(1)) return;
    if (columns > 1) {
        for (int fewer = 1; fewer < columns; ++fewer)
            if (const float scale = float(columns) / float(fewer); scale <= largest && fits(scale)) return;
    } else
        for (float scale = largest; scale > 1; scale -= kStep)
            if (fits(scale)) return;
    fits(1);
}

void Placement::PlaceFreely(Object& child, Vec2 room) {
    const Box& box = child.box;
    const Box& outer = child.parent->box;
    const float widest = child.parent->clips ? Box::kUnset : room.x;  // what lies behind a window may be longer
    const float width = box.width == Box::kFit ? Width(child, widest) : box.width;
    auto [x, spanX] = Span(box.left, box.right, width, room.x);
    const ScrollView* list = ListOf(child);
    const bool isEnlarged = list && list->largest > 1;
    if (isEnlarged) {
        Enlarge(child, list->isPart ? 1 : list->largest, {spanX, room.y});
        x += spanX * (1 - 1 / child.scale) / 2;  // it grows from its middle
        spanX /= child.scale;
    }
    const float height = box.height == Box::kFit ? Height(child, spanX) : box.height;
    const auto [y, spanY] = Span(box.top, box.bottom, height, room.y);
    child.area.x = outer.padLeft + x;
    child.area.y = outer.padTop + y + (isEnlarged ? spanY * (child.scale - 1) / 2 : 0);
    if (IsOnlyRow(child)) child.area.y += std::max(0.f, room.y - spanY * child.scale) / 2;
    Place(child, {std::max(spanX, box.minWidth), std::max(spanY, box.minHeight)});
}

std::vector<Placement::Item> Placement::InRow(Object& object, Vec2 room) {
    const auto widths = RowWidths(object, room.x);
    std::vector<Item> items;
    for (const auto& child : object.Children()) {
        if (!child->active || IsFree(object, *child)) continue;
        const float width = widths[items.size()];
        const bool stretches = object.box.align == Align::Stretch && std::isnan(child->box.height);
        items.push_back({child.get(), {width, stretches ? room.y : Height(*child, width)}});
    }
    return items;
}

std::vector<Placement::Item> Placement::InColumn(Object& object, Vec2 room) {
    std::vector<Item> items;
    float used = 0, growth = 0;
    for (const auto& child : object.Children()) {
        if (!child->active || IsFree(object, *child)) continue;
        const Box& place = child->box;
        const bool stretches = object.box.align == Align::Stretch && std::isnan(place.width);
        const float width = stretches ? room.x : Width(*child, room.x);
        const float height = place.grow > 0 ? 0 : Height(*child, width);
        used += height;
        growth += place.grow;
        items.push_back({child.get(), {width, height}});
    }
    const float left = std::max(0.f, room.y - (used + object.box.gapY * float(items.size() - 1)));
    for (auto& [child, size] : items)
        if (child->box.grow > 0) size.y = std::max(child->box.minHeight, left * child->box.grow / growth);
    return items;
}

// A column and a row are the same but for the axis: `along` the flow and `across` it.
void Placement::PlaceInLine(Object& object, Vec2 room) {
    const Box& box = object.box;
    const bool row = box.flow == Flow::Row;
    const std::vector<Item> items = row ? InRow(object, room) : InColumn(object, room);
    if (items.empty()) return;
    const auto along = [row](Vec2 size) { return row ? size.x : size.y; };
    const auto across = [row](Vec2 size) { return row ? size.y : size.x; };
    const float gap = row ? box.gapX : box.gapY, gaps = float(items.size() - 1);

    float used = 0;
    for (const Item& item : items) used += along(item.size);
    const bool grows = std::ranges::any_of(items, [](const Item& item) { return item.child->box.grow > 0; });
    const float left = grows ? 0 : std::max(0.f, along(room) - (used + gap * gaps));
    // Stretched along the flow, what is left over parts the children.
    const float between = box.justify == Align::Stretch && gaps > 0 ? left / gaps : 0;
    float position = Aligned(box.justify, left);
    for (const auto& [child, size] : items) {
        const float aside = Aligned(box.align, across(room) - across(size));
        child->area.x = box.padLeft + (row ? position : aside);
        child->area.y = box.padTop + (row ? aside : position);
        Place(*child, size);
        position += along(size) + gap + between;
    }
}

void Placement::PlaceInGrid(Object& object, Vec2 room) {
    const Box& box = object.box;
    std::vector<Object*> cells;
    for (const auto& child : object.Children())
        if (child->active && !IsFree(object, *child)) cells.push_back(child.get());
    if (cells.empty()) return;

    const Grid grid = GridOf(box, room.x, Width(*cells[0], Box::kUnset));
    const Align justify = IsOnlyRow(object) ? Align::Center : box.justify;
    float top = box.padTop;
    for (size_t begin = 0; begin < cells.size(); begin += size_t(grid.columns)) {
        const size_t end = std::min(cells.size(), begin + size_t(grid.columns));
        float rowHeight = 0;
        const float start = Aligned(justify, room.x - float(end - begin) * (grid.cellWidth + box.gapX) + box.gapX);
        for (size_t i = begin; i < end; ++i) {
            Object& child = *cells[i];
            const float width = Given(child.box.width) ? child.box.width : grid.cellWidth;
            const float height = Height(child, width);
            const float column = start + float(i - begin) * (grid.cellWidth + box.gapX);
            child.area.x = box.padLeft + column + Aligned(box.align, grid.cellWidth - width);
            child.area.y = top;
            Place(child, {width, height});
            rowHeight = std::max(rowHeight, height);
        }
        top += rowHeight + box.gapY;
    }
}
