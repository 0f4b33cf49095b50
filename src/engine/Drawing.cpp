#include "engine/Drawing.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <pugixml.hpp>
#include <stdexcept>
#include <string>
#include <unordered_map>
#include <utility>
#include <vector>

#include "engine/Coverage.h"
#include "engine/Pixels.h"
#include "engine/System.h"
#include "engine/Tracer.h"

namespace {

std::string_view moodNow = "open";

Rect Around(const std::vector<Line>& lines) {
    Vec2 least = {1e9f, 1e9f}, most = {-1e9f, -1e9f};
    for (const Line& line : lines)
        for (const Vec2 point : line.points) {
            least = {std::min(least.x, point.x), std::min(least.y, point.y)};
            most = {std::max(most.x, point.x), std::max(most.y, point.y)};
        }
    return {least.x, least.y, most.x - least.x, most.y - least.y};
}

// Above 0 when the points lead around it to the right.
float AreaOf(const std::vector<Vec2>& points) {
    float sum = 0;
    Vec2 before = points.back();
    for (const Vec2 point : points) {
        sum += before.x * point.y - point.x * before.y;
        before = point;
    }
    return sum / 2;
}

// --- Colours ---

Color Mixed(Color from, Color to, float part) {
    const auto mixed = [part](float a, float b) { return a + (b - a) * part; };
    return {mixed(from.r, to.r), mixed(from.g, to.g), mixed(from.b, to.b), mixed(from.a, to.a)};
}

// From the coat that a figure was drawn in to the one it has now.
struct Dye {
    float r = 0, g = 0, b = 0;
    Color On(Color color, pugi::xml_node node) const {
        const float share = node.attribute("data-coat").as_float();
        const auto moved = [share](float value, float by) { return std::clamp(value + by * share, 0.f, 1.f); };
        return {moved(color.r, r), moved(color.g, g), moved(color.b, b), color.a};
    }
};

// One colour, or a gradient. Between its ends it has 256 steps.
class Ink {
public:
    Ink(Color color, float alpha) : colors{Premultiplied(color, alpha)} {}
    // `toUnits`: from the pixels to the units that the area is measured in
    Ink(pugi::xml_node gradient, const Dye& dye, Color tint, float alpha, Rect area, const Matrix& toUnits);

    bool IsEven() const { return colors.size() == 1 || (!isRound && place.a == 0); }  // along a row
    uint32_t At(int x, int y) const {
        if (colors.size() == 1) return colors[0];
        const Vec2 point = place({float(x), float(y)});
        const float share = isRound ? std::sqrt(point.x * point.x + point.y * point.y) : point.x;
        return colors[size_t(std::clamp(share, 0.f, 1.f) * 255)];
    }

private:
    std::vector<uint32_t> colors;
    Matrix place;  // from pixels to where the gradient goes from 0 to 1: across, or out from the middle
    bool isRound = false;
};

// "50%" or "0.5"
float ShareOf(pugi::xml_node node, const char* name) {
    const std::string_view text = node.attribute(name).value();
    return text.empty() ? 0 : SvgReader(text).Number() / (text.ends_with('%') ? 100.f : 1.f);
}

Ink::Ink(pugi::xml_node gradient, const Dye& dye, Color tint, float alpha, Rect area, const Matrix& toUnits)
    : colors(256) {
    const auto at = [&](const char* x, const char* y) {
        return Vec2{area.x + ShareOf(gradient, x) * area.width, area.y + ShareOf(gradient, y) * area.height};
    };
    isRound = gradient.name() == std::string_view("radialGradient");
    Matrix way;
    if (isRound) {
        const Vec2 middle = at("cx", "cy");
        const float radius =
            ShareOf(gradient, "r") * std::hypot(area.width, area.height) / std::numbers::sqrt2_v<float>;
        way = {radius, 0, 0, radius, middle.x, middle.y};
    } else {
        const Vec2 start = at("x1", "y1"), end = at("x2", "y2"), along = end - start;
        way = {along.x, along.y, -along.y, along.x, start.x, start.y};
    }
    place = way.Inverse() * toUnits;

    Color before;
    size_t start = 0, next = 0;
    for (const auto stop : gradient.children("stop")) {
        Color color;
        ParseColor(stop.attribute("stop-color").value(), color);
        color.a = stop.attribute("stop-opacity").as_float(1);
        color = dye.On(color, stop) * tint;
        if (next == 0) before = color;
        const auto end = size_t(std::clamp(ShareOf(stop, "offset"), 0.f, 1.f) * 255);
        for (; next <= end; ++next) {
            const float part = float(next - start) / float(std::max<size_t>(1, end - start));
            colors[next] = Premultiplied(Mixed(before, color, part), alpha);
        }
        before = color;
        start = end;
    }
    std::fill(colors.begin() + ptrdiff_t(next), colors.end(), Premultiplied(before, alpha));
}

// --- The elements ---

constexpr float kFarthest = 1e6f;  // pixels; what a slip of the pen puts further away would take for ever

void CheckReach(float length) {
    if (!(std::abs(length) < kFarthest)) throw std::runtime_error("a drawing reaches too far");
}

class Painter {
public:
    Painter(Picture& picture, Color tint, const Dye& dye) : picture(picture), tint(tint), dye(dye) {}

    // How an element is drawn. Those in it are drawn like it unless they say otherwise.
    struct Look {
        Matrix place = {};
        std::string_view fill = "#000000", edge = "none";
        float alpha = 1, fillAlpha = 1, edgeAlpha = 1;
        Coverage::Rule rule = Coverage::Rule::All;
        float relief = 0;  // how wide its shaded rim is
        float depth = 0;   // how thick it is
        float lines = 1;   // how much of their thickness is left
        Stroke stroke = {};
    };
    void Draw(pugi::xml_node element, Look look);

private:
    Ink InkOf(pugi::xml_node element, std::string_view color, float alpha, Rect area, const Matrix& place) const;
    void Paint(const Ink& ink, Coverage::Rule rule);
    void PaintRims(const std::vector<Line>& lines, float width, float alpha);
    void PaintSides(const std::vector<Line>& lines, float depth, const Ink& ink, const Ink& edge, const Stroke& stroke);

    std::unordered_map<std::string_view, pugi::xml_node> gradients;  // those met so far, by their names
    Picture& picture;
    Color tint;
    Dye dye;
    std::vector<uint32_t> line;       // of a gradient
    static inline Coverage coverage;  // keeps its room, which can be as large as the picture
};

void Read(const char* text, float& value) { value = SvgReader(text).Number(); }
void Read(const char* text, std::string_view& value) { value = text; }
void Read(const char* text, Matrix& place) { place = place * Matrix::Read(text); }
void Read(const char* text, Coverage::Rule& rule) {
    rule = text == std::string_view("evenodd") ? Coverage::Rule::Odd : Coverage::Rule::All;
}
void Read(const char* text, Stroke::Join& join) {
    join = *text == 'r' ? Stroke::Join::Round : *text == 'b' ? Stroke::Join::Bevel : Stroke::Join::Miter;
}
void Read(const char* text, Stroke::Cap& cap) {
    cap = *text == 'r' ? Stroke::Cap::Round : *text == 's' ? Stroke::Cap::Square : Stroke::Cap::Butt;
}

void Painter::Draw(pugi::xml_node element, Look look) {
    if (const auto mood = element.attribute("data-mood");
        mood && std::string_view(mood.value()).find(moodNow) == std::string_view::npos)
        return;
    const auto read = [&](const char* name, auto& value) {
        if (const auto attribute = element.attribute(name)) Read(attribute.value(), value);
    };
    float alpha = 1;
    read("opacity", alpha);
    look.alpha *= alpha;
    read("transform", look.place);
    read("fill", look.fill);
    read("fill-opacity", look.fillAlpha);
    read("fill-rule", look.rule);
    read("data-relief", look.relief);
    read("data-depth", look.depth);
    read("stroke", look.edge);
    read("stroke-opacity", look.edgeAlpha);
    read("stroke-width", look.stroke.width);
    read("stroke-linejoin", look.stroke.join);
    read("stroke-linecap", look.stroke.cap);
    if (const auto dashes = element.attribute("stroke-dasharray")) {
        SvgReader reader(dashes.value());
        look.stroke.dash = reader.Number();
        look.stroke.gap = reader.Number();
    }

    const std::string_view kind = element.name();
    if (kind == "svg" || kind == "g" || kind == "defs") {
        for (const auto child : element.children()) Draw(child, look);
        return;
    }
    if (kind.ends_with("Gradient")) {
        gradients[element.attribute("id").value()] = element;
        return;
    }
    if (Drawing::Part::Skips(picture)) return;
    const float scale = look.place.Scale();
    Tracer tracer(scale);
    const auto number = [&](const char* name) { return element.attribute(name).as_float(); };
    if (kind == "path") tracer.AddPath(element.attribute("d").value());
    else if (kind == "polygon") tracer.AddPolygon(element.attribute("points").value());
    else if (kind == "circle") tracer.AddOval({number("cx"), number("cy")}, {number("r"), number("r")});
    else if (kind == "ellipse") tracer.AddOval({number("cx"), number("cy")}, {number("rx"), number("ry")});
    else if (kind == "rect") tracer.AddBox({number("x"), number("y"), number("width"), number("height")}, number("rx"));
    else return;

    const Rect area = Around(tracer.lines);
    for (Line& line : tracer.lines)
        for (Vec2& point : line.points) {
            point = Drawing::Bent::Placed(look.place(point));
            CheckReach(point.x);
            CheckReach(point.y);
        }
    // Much of a landscape may lie above or below the part that is drawn. Corners reach out furthest.
    const Rect seen = Around(tracer.lines);
    const float reach = (look.edge == "none" ? 0 : 2 * look.stroke.width * scale) + look.depth * scale;
    if (seen.y - reach > float(picture.Height()) || seen.y + seen.height + reach < 0) return;
    const auto inkOf = [&](std::string_view color, float opacity) {
        return InkOf(element, color, look.alpha * opacity, area, look.place);
    };
    if (look.depth > 0) {
        Stroke stroke = look.stroke;
        stroke.width *= look.edge == "none" ? 0 : scale * look.lines;
        stroke.join = Stroke::Join::Round;
        PaintSides(tracer.lines, look.depth * scale, inkOf(look.fill, look.fillAlpha), inkOf(look.edge, look.edgeAlpha),
                   stroke);
    }
    if (look.fill != "none") {
        for (const Line& line : tracer.lines) coverage.AddArea(line.points);
        Paint(inkOf(look.fill, look.fillAlpha), look.rule);
    }
    if (look.relief > 0) {
        const float widest = 0.25f * std::min(seen.width, seen.height);  // else all of a small shape would be rim
        PaintRims(tracer.lines, std::min(look.relief * scale, widest), look.alpha * tint.a);
    }
    if (look.edge != "none") {
        look.stroke.width *= scale * look.lines;
        CheckReach(look.stroke.width);
        look.stroke.dash *= scale;
        look.stroke.gap *= scale;
        for (const Line& line : tracer.lines) look.stroke.AddTo(coverage, line);
        Paint(inkOf(look.edge, look.edgeAlpha), Coverage::Rule::All);
    }
}

Ink Painter::InkOf(pugi::xml_node element, std::string_view color, float alpha, Rect area, const Matrix& place) const {
    if (color.starts_with("url(#")) {
        const auto found = gradients.find(color.substr(5, color.size() - 6));
        if (found != gradients.end()) return {found->second, dye, tint, alpha, area, place.Inverse()};
    }
    Color plain;
    ParseColor(color, plain);
    return {dye.On(plain, element) * tint, alpha};
}

// What a shape covers, and wouldn't if it were moved up and to the left, lies in the shade; what it leaves when it is
// moved the other way catches the light. Moved by several lengths at once, it has a soft rim.
void Painter::PaintRims(const std::vector<Line>& lines, float width, float alpha) {
    struct Rim {
        float way;  // how far it is moved, in widths
        Color color;
    };
    static constexpr Rim kRims[] = {{-1, {0.1f, 0.05f, 0.1f, 0.27f}}, {0.55f, {1, 1, 0.95f, 0.5f}}};
    const int steps = std::clamp(int(width / 1.5f), 3, 16);
    float turn = 0;  // above 0: to the right
    for (const Line& line : lines) turn += AreaOf(line.points);
    for (const auto& [way, color] : kRims) {
        const Vec2 each = Vec2{way, way} * (width / float(steps));
        for (const Line& line : lines) {
            std::vector<Vec2> own = line.points, moved = own;
            std::ranges::reverse(turn > 0 ? own : moved);
            coverage.AddArea(own);
            for (int step = 0; step < steps; ++step) {
                for (Vec2& point : moved) point = point + each;
                coverage.AddArea(moved, 1 / float(steps));
            }
        }
        Paint({color, alpha}, Coverage::Rule::Left);
    }
}

// The sides of what is as thick as said, as one sees it from the left and a little from above: each leads from a piece
// of the outline to the back. Those that look up are light. What lies further to the right hides the others.
void Painter::PaintSides(const std::vector<Line>& lines, float depth, const Ink& ink, const Ink& edge,
                         const Stroke& stroke) {
    const Vec2 back = {depth, -0.45f * depth};
    struct Side {
        float place, light;
        Line line;
    };
    std::vector<Side> sides;
    for (const Line& line : lines) {
        Vec2 from = line.points.back();
        for (const Vec2 to : line.points) {
            const Vec2 along = to - from;
            const float turned = along.x * back.y - along.y * back.x, length = std::hypot(along.x, along.y);
            if (turned != 0)
                sides.push_back({(from.x + to.x) * back.x + (from.y + to.y) * back.y,
                                 (turned < 0 ? along.x : -along.x) / length,
                                 {{from, to, to + back, from + back}, true}});
            from = to;
        }
    }
    std::ranges::sort(sides, {}, &Side::place);
    if (stroke.width > 0) {
        for (const Side& side : sides) stroke.AddTo(coverage, side.line);
        Paint(edge, Coverage::Rule::All);
    }
    for (const auto& [place, light, line] : sides) {
        coverage.AddArea(line.points);
        Paint(ink, Coverage::Rule::All);
        coverage.AddArea(line.points);
        Paint({{0.1f, 0.05f, 0.1f}, 0.4f - 0.3f * light}, Coverage::Rule::All);
    }
}

// Fills what is covered.
void Painter::Paint(const Ink& ink, Coverage::Rule rule) {
    coverage.Take(picture.Width(), picture.Height(), rule, [&](const Coverage::Stretch& stretch) {
        uint32_t* to = picture.Row(stretch.y) + stretch.x;
        const auto& [x, y, count, covers, isEven] = stretch;
        if (ink.IsEven()) {
            const uint32_t color = ink.At(x, y);
            return isEven ? FillRow(to, Times(color, *covers), count) : FillRow(to, color, count, covers);
        }
        line.resize(size_t(count));
        for (int i = 0; i < count; ++i) line[size_t(i)] = ink.At(x + i, y);
        if (isEven) DrawRow(to, line.data(), count, Tint({}, float(*covers) / 255));
        else DrawRow(to, line.data(), count, covers);
    });
}

}  // namespace

Drawing::Mood::Mood(std::string_view mood) : before(std::exchange(moodNow, mood)) {}
Drawing::Mood::~Mood() { moodNow = before; }

Drawing::Part::Part(const Picture& onto, size_t done, double seconds)
    : onto(&onto), before(done), done(done), seconds(seconds) {
    current = this;
}

bool Drawing::Part::Skips(const Picture& onto) {
    Part* const part = current;
    if (!part || part->onto != &onto) return false;
    if (part->met++ < part->done) return true;
    if (part->done == part->before) part->end = System::Seconds() + part->seconds;
    else part->isOver = part->isOver || System::Seconds() >= part->end;
    part->done += !part->isOver;
    return part->isOver;
}

void Drawing::Part::AtOnce(const Picture& onto, const std::function<void()>& paint) {
    if (Skips(onto)) return;
    Part* const outer = std::exchange(current, nullptr);
    paint();
    current = outer;
}

Vec2 Drawing::Bent::Placed(Vec2 point) {
    for (const Bent* each = current; each; each = each->outer) {
        const Rect& area = each->area;
        const Vec2 share = each->bend({(point.x - area.x) / area.width, (point.y - area.y) / area.height});
        point = {area.x + share.x * area.width, area.y + share.y * area.height};
    }
    return point;
}

void Drawing::Draw(std::string_view svg, Picture& onto, Rect area, Color tint, Color coat) {
    if (Part::IsOver(onto)) return;
    pugi::xml_document document;
    const auto result = document.load_buffer(svg.data(), svg.size());
    const auto root = document.child("svg");
    if (!result || !root) throw std::runtime_error(std::string("no drawing: ") + result.description());
    Rect view = {0, 0, root.attribute("width").as_float(), root.attribute("height").as_float()};
    if (const auto box = root.attribute("viewBox")) {
        SvgReader reader(box.value());
        for (float* side : {&view.x, &view.y, &view.width, &view.height}) *side = reader.Number();
    }
    const float across = area.width / view.width, down = area.height / view.height;
    constexpr float kUsual = 150, kLarge = 300;  // pixels: between them lines grow less than what they surround
    const float growth = std::clamp((area.height - kUsual) / (kLarge - kUsual), 0.f, 1.f);
    Color own = coat;
    ParseColor(root.attribute("data-coat").value(), own);
    const Dye dye = {(coat.r - own.r) * coat.a, (coat.g - own.g) * coat.a, (coat.b - own.b) * coat.a};
    Painter(onto, tint, dye)
        .Draw(root, {.place = {across, 0, 0, down, area.x - view.x * across, area.y - view.y * down},
                     .lines = 1 + (root.attribute("data-large").as_float(1) - 1) * growth});
}
