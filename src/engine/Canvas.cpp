#include "engine/Canvas.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

#include "engine/Pixels.h"
#include "engine/System.h"

Canvas::Canvas(int width, int height)
    : Canvas(width, height, std::min(float(width) / kScreenWidth, float(height) / kScreenHeight)) {}

Canvas::Canvas(int width, int height, float scale)
    : width(width), height(height), pixels(size_t(width) * size_t(height)) {
    state.a = scale;
    state.clipRight = width;
    state.clipBottom = height;
}

void Canvas::Save() { saved.push_back(state); }

void Canvas::Restore() {
    state = saved.back();
    saved.pop_back();
}

void Canvas::Move(Vec2 distance) {
    state.dx += state.a * distance.x - state.b * distance.y;
    state.dy += state.b * distance.x + state.a * distance.y;
}

void Canvas::Scale(float factor, Vec2 around) {
    Move(around);
    state.a *= factor;
    state.b *= factor;
    Move(around * -1);
}

void Canvas::Rotate(float degrees, Vec2 around) {
    Move(around);
    const float angle = -degrees * std::numbers::pi_v<float> / 180;
    const float a = state.a, b = state.b;
    state.a = a * std::cos(angle) - b * std::sin(angle);
    state.b = b * std::cos(angle) + a * std::sin(angle);
    Move(around * -1);
}

void Canvas::Fade(float alpha) { state.alpha *= alpha; }

namespace {

struct Bounds {
    float left, top, right, bottom;
};

Bounds BoundsOf(Rect area, const Canvas::State& state) {
    Bounds bounds{1e9f, 1e9f, -1e9f, -1e9f};
    for (const Vec2 corner : {Vec2{area.x, area.y}, Vec2{area.x + area.width, area.y},
                              Vec2{area.x, area.y + area.height}, Vec2{area.x + area.width, area.y + area.height}}) {
        const float x = state.a * corner.x - state.b * corner.y + state.dx;
        const float y = state.b * corner.x + state.a * corner.y + state.dy;
        bounds = {std::min(bounds.left, x), std::min(bounds.top, y), std::max(bounds.right, x),
                  std::max(bounds.bottom, y)};
    }
    return bounds;
}

}  // namespace

bool Canvas::IsVisible(Rect area) const {
    const Bounds bounds = BoundsOf(area, state);
    return bounds.right > float(state.clipLeft) && bounds.left < float(state.clipRight) &&
           bounds.bottom > float(state.clipTop) && bounds.top < float(state.clipBottom);
}

// --- Pixels ---

namespace {

// The colour between four pixels; x and y count 65,536ths of a pixel. Around the picture there is nothing.
uint32_t Between(const Picture& picture, int x, int y) {
    const int column = x >> 16, row = y >> 16;
    const uint32_t across = uint32_t(x) >> 8 & 255, down = uint32_t(y) >> 8 & 255;
    const auto at = [&](int px, int py) {
        return px < 0 || py < 0 || px >= picture.Width() || py >= picture.Height() ? 0 : picture.Row(py)[px];
    };
    return Mixed(Mixed(at(column, row), at(column + 1, row), across),
                 Mixed(at(column, row + 1), at(column + 1, row + 1), across), down);
}

}  // namespace

struct Canvas::Span {
    int left, top, right, bottom;
    int Width() const { return right - left; }
    int Height() const { return bottom - top; }
    Span Within(const State& state) const {
        return {std::max(left, state.clipLeft), std::max(top, state.clipTop), std::min(right, state.clipRight),
                std::min(bottom, state.clipBottom)};
    }
};

Canvas::Span Canvas::Pixels(Rect area) const {
    const Bounds bounds = BoundsOf(area, state);
    // Halves go up on both sides of zero: what leaves the screen keeps its size, and its copy.
    const auto rounded = [](float edge) { return int(std::floor(edge + 0.5f)); };
    return {rounded(bounds.left), rounded(bounds.top), rounded(bounds.right), rounded(bounds.bottom)};
}

void Canvas::Clip(Rect area) {
    const Span kept = Pixels(area).Within(state);
    state.clipLeft = kept.left;
    state.clipTop = kept.top;
    state.clipRight = kept.right;
    state.clipBottom = kept.bottom;
}

void Canvas::Clear(Color color) { std::ranges::fill(pixels, Premultiplied(color, 1)); }

constexpr double kForPictures = 0.01;
void Canvas::Hurry(double secondsSpent) {
    deadline = System::Seconds() + kForPictures - secondsSpent;
    hasNew = false;
    isWhole = true;
}

const Picture* Canvas::CopyOf(const Picture& picture, int copyWidth, int copyHeight) {
    constexpr double kLeast = 0.004;  // however late it is, there is time to go on with one
    while (std::isfinite(deadline) && !picture.IsScaled(copyWidth, copyHeight)) {
        const auto last = isLoose ? drawn.find(&picture) : drawn.end();
        const bool isThere = last != drawn.end() && picture.IsScaled(last->second.first, last->second.second);
        const double seconds = std::max(deadline - System::Seconds(), hasNew ? 0 : kLeast);
        if (std::exchange(hasNew, true) && (isThere || seconds <= 0)) {
            isWhole = false;
            return isThere ? &picture.Scaled(last->second.first, last->second.second) : nullptr;
        }
        if (!isPatient) break;
        picture.ScalePart(copyWidth, copyHeight, seconds);
    }
    if (isLoose) drawn[&picture] = {copyWidth, copyHeight};
    return &picture.Scaled(copyWidth, copyHeight);
}

void Canvas::Fill(Rect area, Color color) {
    Span span = Pixels(area);
    // A line thinner than a pixel is still seen.
    if (area.width > 0 && span.Width() == 0) ++span.right;
    if (area.height > 0 && span.Height() == 0) ++span.bottom;
    const Span seen = span.Within(state);
    const uint32_t pixel = Premultiplied(color, state.alpha);
    if (seen.Width() <= 0) return;
    for (int y = seen.top; y < seen.bottom; ++y)
        FillRow(pixels.data() + size_t(y) * size_t(width) + seen.left, pixel, seen.Width());
}

bool Canvas::Draw(const Picture& picture, Rect area, Color tint) {
    if (state.b != 0) return DrawMoving(picture, area, 1, tint);
    const Span span = Pixels(area), seen = span.Within(state);
    if (seen.Width() <= 0 || seen.Height() <= 0) return true;
    const Picture* const scaled = CopyOf(picture, span.Width(), span.Height());
    if (!scaled) return false;
    if (scaled->Width() != span.Width() || scaled->Height() != span.Height()) {
        Stretch(*scaled, area, tint);
        return true;
    }
    const Tint shade(tint, state.alpha);
    for (int y = seen.top; y < seen.bottom; ++y)
        DrawRow(pixels.data() + size_t(y) * size_t(width) + seen.left,
                scaled->Row(y - span.top) + seen.left - span.left, seen.Width(), shade);
    return true;
}

bool Canvas::Prepare(const Picture& picture, Vec2 size) {
    const Span span = Pixels({0, 0, size.x, size.y});
    const double seconds = deadline - kForPictures / 2 - System::Seconds();
    return seconds > 0 && picture.ScalePart(span.Width(), span.Height(), seconds);
}

bool Canvas::DrawMoving(const Picture& picture, Rect area, Vec2 scale, Color tint) {
    const float pixels = std::hypot(state.a, state.b);
    const Picture* const copy = CopyOf(picture, std::max(1, int(std::lround(area.width * pixels / scale.x))),
                                       std::max(1, int(std::lround(area.height * pixels / scale.y))));
    if (copy) Stretch(*copy, area, tint);
    return copy;
}

namespace {
// Of the numbers that begin at `from` and change by `step`, the first ones that are not yet, or no longer, between the
// bounds are left out: [first, last) shrinks.
void Narrow(int64_t from, int64_t step, int64_t least, int64_t beyond, int& first, int& last) {
    if (step == 0) {
        if (from < least || from >= beyond) last = first;
        return;
    }
    if (step < 0) return Narrow(-from, -step, 1 - beyond, 1 - least, first, last);
    const auto steps = [&](int64_t bound) {  // to reach it
        return int(std::clamp<int64_t>(bound <= from ? 0 : (bound - from + step - 1) / step, 0, 1 << 20));
    };
    first = std::max(first, steps(least));
    last = std::min(last, steps(beyond));
}

// Where something is drawn in a copy: most of a figure's frame is bare.
struct Filled {
    int left, top, right, bottom;
};
Filled FilledOf(const Picture& copy) {
    std::vector<uint32_t> columns(size_t(copy.Width()));
    Filled filled = {0, copy.Height(), copy.Width(), 0};
    for (int y = 0; y < copy.Height(); ++y) {
        uint32_t all = 0;
        const uint32_t* const row = copy.Row(y);
        for (size_t x = 0; x < columns.size(); ++x) all |= row[x], columns[x] |= row[x];
        if (all == 0) continue;
        filled.top = std::min(filled.top, y);
        filled.bottom = y + 1;
    }
    while (filled.left < filled.right && columns[size_t(filled.left)] == 0) ++filled.left;
    while (filled.left < filled.right && columns[size_t(filled.right) - 1] == 0) --filled.right;
    return filled;
}
}  // namespace

// Asks for each pixel of the area where it lies in the copy.
void Canvas::Stretch(const Picture& copy, Rect area, Color tint) {
    const Span seen = Pixels(area).Within(state);
    const float square = state.a * state.a + state.b * state.b;
    const float across = 65536 * float(copy.Width()) / area.width / square;
    const float down = 65536 * float(copy.Height()) / area.height / square;
    const int stepX = int(state.a * across), stepY = int(-state.b * down);  // in the copy, for one pixel to the right
    const Filled filled = stepY == 0 ? Filled{0, 0, copy.Width(), copy.Height()} : FilledOf(copy);
    std::vector<uint32_t> line;
    const std::vector<uint32_t> nothing(size_t(copy.Width()));  // above and below it
    std::vector<uint32_t> mixed(size_t(copy.Width()) + 2);      // of two rows, with nothing at its ends
    const Tint shade(tint, state.alpha);
    for (int y = seen.top; y < seen.bottom; ++y) {
        const float fromX = float(seen.left) + 0.5f - state.dx, fromY = float(y) + 0.5f - state.dy;
        int copyX = int((state.a * fromX + state.b * fromY - area.x * square) * across) - 32768;
        int copyY = int((state.a * fromY - state.b * fromX - area.y * square) * down) - 32768;
        int first = 0, last = seen.Width();
        Narrow(copyX, stepX, filled.left * 65536 - 65535, filled.right * 65536, first, last);
        Narrow(copyY, stepY, filled.top * 65536 - 65535, filled.bottom * 65536, first, last);
        if (first >= last) continue;
        line.resize(size_t(last - first));
        copyX += first * stepX;
        copyY += first * stepY;
        if (stepY == 0) {
            const int row = copyY >> 16;
            const auto rowAt = [&](int at) { return at < 0 || at >= copy.Height() ? nothing.data() : copy.Row(at); };
            MixRows(mixed.data() + 1, rowAt(row), rowAt(row + 1), copy.Width(), uint32_t(copyY) >> 8 & 255);
            StretchRow(line.data(), int(line.size()), mixed.data() + 1, copyX, stepX);
        } else {
            const int all = int(line.size());
            int inside = 0, outside = all;  // from here on, and no longer, all four pixels are there
            Narrow(copyX, stepX, 0, (copy.Width() - 1) * 65536, inside, outside);
            Narrow(copyY, stepY, 0, (copy.Height() - 1) * 65536, inside, outside);
            if (inside >= outside) inside = outside = all;
            const auto xOf = [&](int i) { return copyX + i * stepX; };
            const auto yOf = [&](int i) { return copyY + i * stepY; };
            for (int i = 0; i < inside; ++i) line[size_t(i)] = Between(copy, xOf(i), yOf(i));
            TurnRow(line.data() + inside, outside - inside, copy.Row(0), copy.Width(), xOf(inside), yOf(inside), stepX,
                    stepY);
            for (int i = outside; i < all; ++i) line[size_t(i)] = Between(copy, xOf(i), yOf(i));
        }
        DrawRow(pixels.data() + size_t(y) * size_t(width) + seen.left + first, line.data(), last - first, shade);
    }
}

void Canvas::DrawNinePart(const Picture& picture, Rect area, int border, float unitsPerPixel, Color tint) {
    const Span span = Pixels(area), seen = span.Within(state);
    if (seen.Width() <= 0 || seen.Height() <= 0) return;
    const float factor = unitsPerPixel * std::hypot(state.a, state.b);
    const int wide = std::max(3, int(std::lround(float(picture.Width()) * factor)));
    const int high = std::max(3, int(std::lround(float(picture.Height()) * factor)));
    const Picture* const scaled = CopyOf(picture, wide, high);
    if (!scaled) return;
    // Where a pixel of the area comes from: the borders as they are, the middle stretched.
    const auto source = [&](int position, int length, int wanted, int copied) {
        const int edge = std::min({int(std::lround(float(border) * factor)), length / 2, wanted / 2});
        const int from = position < edge             ? position
                         : position >= length - edge ? wanted - (length - position)
                                                     : edge + (position - edge) * std::max(1, wanted - 2 * edge) /
                                                                  std::max(1, length - 2 * edge);
        return from * copied / wanted;
    };
    std::vector<int> columns;
    for (int x = seen.left; x < seen.right; ++x)
        columns.push_back(source(x - span.left, span.Width(), wide, scaled->Width()));
    std::vector<uint32_t> line(columns.size());
    const Tint shade(tint, state.alpha);
    int shown = -1;
    for (int y = seen.top; y < seen.bottom; ++y) {
        const int row = source(y - span.top, span.Height(), high, scaled->Height());
        if (row != std::exchange(shown, row))
            std::ranges::transform(columns, line.begin(), [&](int column) { return scaled->Row(row)[column]; });
        DrawRow(pixels.data() + size_t(y) * size_t(width) + seen.left, line.data(), seen.Width(), shade);
    }
}

void Canvas::DrawLetter(char32_t letter, Font::Cut cut, float size, Vec2 pen, Color color) {
    const float x = state.a * pen.x - state.b * pen.y + state.dx;
    const int left = int(std::floor(x + 0.125f)), quarter = std::clamp(int((x + 0.125f - float(left)) * 4), 0, 3);
    const int baseline = int(std::lround(state.b * pen.x + state.a * pen.y + state.dy));
    const Font::Glyph& glyph = Font::Draw(letter, cut, size * std::hypot(state.a, state.b), quarter);
    const Span span = {left + glyph.left, baseline + glyph.top, left + glyph.left + glyph.width,
                       baseline + glyph.top + glyph.height};
    const Span seen = span.Within(state);
    if (seen.Width() <= 0 || seen.Height() <= 0) return;
    const uint32_t ink = Premultiplied(color, state.alpha);
    for (int y = seen.top; y < seen.bottom; ++y) {
        uint32_t* row = pixels.data() + size_t(y) * size_t(width);
        if (glyph.picture) {
            DrawRow(row + seen.left, glyph.picture->Row(y - span.top) + seen.left - span.left, seen.Width(),
                    Tint({}, state.alpha * color.a));
            continue;
        }
        const uint8_t* covers = glyph.cover.data() + (y - span.top) * glyph.width;
        FillRow(row + seen.left, ink, seen.Width(), covers + seen.left - span.left);
    }
}
