#include "engine/RichText.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <limits>
#include <optional>

#include "engine/Canvas.h"
#include "engine/Font.h"
#include "engine/Input.h"
#include "engine/Utf8.h"

// --- Tags ---

namespace {

// "<size=40>" at the beginning of `text` gives {"size", "40"}.
struct Tag {
    std::string_view name, value;
    bool closes;
    size_t length;
};

std::optional<Tag> ReadTag(std::string_view text) {
    const size_t end = text.find('>');
    if (end == text.npos || end < 2) return std::nullopt;
    std::string_view inside = text.substr(1, end - 1);
    const bool closes = inside.starts_with('/');
    if (closes) inside.remove_prefix(1);
    const size_t equals = std::min(inside.find('='), inside.size());
    std::string_view value = inside.substr(std::min(equals + 1, inside.size()));
    if (value.size() >= 2 && value.front() == '"' && value.back() == '"') value = value.substr(1, value.size() - 2);
    return Tag{inside.substr(0, equals), value, closes, end + 1};
}

float Light(Color color) { return 0.3f * color.r + 0.59f * color.g + 0.11f * color.b; }

// What is written in brown lies on paper. There other colours are inks, too: of the same kind, but darker and warmer.
Color OnPaper(Color color, Color ink) {
    constexpr float kDull = 0.25f, kBrown = 0.18f;
    const float light = Light(color);
    if (ink.r <= ink.b || Light(ink) > 0.4f || light > 0.6f) return color;
    const auto mix = [light](float part, float brown) {
        return std::lerp(std::lerp(part, light, kDull), brown, kBrown);
    };
    return {mix(color.r, ink.r), mix(color.g, ink.g), mix(color.b, ink.b), color.a};
}

bool ApplyTag(const Tag& tag, RichText::Style& style, Color ink, std::vector<std::string>& links) {
    if (tag.name == "color") {
        if (!style.inked && ParseColor(tag.value, style.color)) style.color = OnPaper(style.color, ink);
        return true;
    }
    if (tag.name == "size") {
        float size = 0;
        std::from_chars(tag.value.data(), tag.value.data() + tag.value.size(), size);
        if (size > 0) style.size = size;
        return true;
    }
    if (tag.name == "link") {
        style.link = int(links.size());
        links.emplace_back(tag.value);
        return true;
    }
    bool* const flag = tag.name == "b"   ? &style.cut.bold
                       : tag.name == "i" ? &style.cut.italic
                       : tag.name == "u" ? &style.underline
                                         : nullptr;
    if (flag) *flag = true;
    return flag != nullptr;
}

bool IsTagName(std::string_view name) {
    static constexpr std::string_view names[] = {"color", "size", "link", "b", "i", "u"};
    return std::ranges::find(names, name) != std::end(names);
}

}  // namespace

void RichText::Set(std::string_view text, const Style& style, bool plain) {
    styles.assign(1, style);
    links.clear();
    letters.clear();
    wrappedFor = -1;
    fittedTo = {-1, -1};

    struct Open {
        std::string_view name;
        uint16_t outer;
    };
    std::vector<Open> open;
    uint16_t current = 0;
    while (!text.empty()) {
        if (text.front() == '<' && !plain) {
            const auto tag = ReadTag(text);
            if (tag && tag->closes && IsTagName(tag->name)) {
                const auto opened =
                    std::find_if(open.rbegin(), open.rend(), [&](const Open& each) { return each.name == tag->name; });
                if (opened != open.rend()) {
                    current = opened->outer;
                    open.erase(std::prev(opened.base()), open.end());
                }
                text.remove_prefix(tag->length);
                continue;
            }
            Style inner = styles[current];
            if (tag && !tag->closes && ApplyTag(*tag, inner, styles[0].color, links)) {
                open.push_back({tag->name, current});
                current = uint16_t(styles.size());
                styles.push_back(inner);
                text.remove_prefix(tag->length);
                continue;
            }
        }
        const std::string_view shown = plain ? text : text.substr(0, std::max<size_t>(1, text.find('<', 1)));
        for (const char32_t letter : Letters(shown))
            if (letter != '\r') letters.push_back({letter, current, 0});
        text.remove_prefix(shown.size());
    }
}

std::string RichText::Plain() const {
    std::string plain;
    for (const Letter& letter : letters) AppendUtf8(plain, letter.code);
    return plain;
}

// --- Lines ---

namespace {

constexpr std::u32string_view kNeverFirst = U"，。、；：？！）》」』】〕”’…—·%,.;:?!)]}~_";
constexpr std::u32string_view kNeverLast = U"（《「『【〔“‘([{#不没未很最却每第";  // some lean on the next word

// A number stays in one piece, and with its unit.
constexpr std::u32string_view kInNumbers = U".,:~", kUnits = U"级点秒分天个次倍层格";

bool IsWide(char32_t letter) { return letter >= 0x2E80; }
bool IsDigit(char32_t letter) { return letter >= '0' && letter <= '9'; }

// Whether a line may end between two letters.
bool Breaks(char32_t before, char32_t after) {
    if (after == ' ') return false;  // blanks stay with the word before them
    if (IsDigit(after) && kInNumbers.find(before) != kInNumbers.npos) return false;
    if (IsDigit(before) && kUnits.find(after) != kUnits.npos) return false;
    if (kNeverFirst.find(after) != kNeverFirst.npos || kNeverLast.find(before) != kNeverLast.npos) return false;
    return before == ' ' || IsWide(before) || IsWide(after) || kNeverFirst.find(before) != kNeverFirst.npos;
}

// Whether the letter at `i` continues a short name in brackets: "[背包]".
template <class Letters>
bool IsInName(const Letters& letters, size_t i) {
    constexpr size_t kLongest = 6;
    const auto isBracket = [&](size_t at) { return letters[at].code == '[' || letters[at].code == ']'; };
    size_t begin = i, end = i;
    while (begin > 0 && i - begin < kLongest && !isBracket(begin - 1)) --begin;
    while (end < letters.size() && end - begin < kLongest && !isBracket(end)) ++end;
    return begin > 0 && letters[begin - 1].code == '[' && end < letters.size() && letters[end].code == ']';
}

// The same before the letter at `i`. A blank may stand between what belongs together: "12 点", "× 2".
template <class Letters>
bool BreaksAt(const Letters& letters, size_t i) {
    const char32_t before = letters[i - 1].code, after = letters[i].code;
    if (before == ' ' && i > 1) {
        const char32_t first = letters[i - 2].code;
        if (first == U'×' || (IsDigit(first) && kUnits.find(after) != kUnits.npos)) return false;
    }
    return Breaks(before, after) && !IsInName(letters, i);
}

// A group of words begins with these, and ends with those.
constexpr std::u32string_view kOpens = U"不没却给被都也", kCloses = U"的，。；：！？、";
constexpr std::u32string_view kAfterAll = U"吗吧呢";  // stand behind the last word

// Up to three letters alone on the last line of a text take others along, as long as it stays the shorter one: back to
// where a group of words begins, or else in pairs, as most words are. Of a name in two halves the whole second one
// goes.
template <class Letters>
size_t WithOthers(const Letters& letters, size_t begin, size_t cut) {
    constexpr size_t kAlone = 3, kFewest = 3, kMost = 6;
    constexpr size_t kSpared = 2, kSparedForGroup = 3;  // by the line before
    size_t end = cut;
    while (end < letters.size() && letters[end].code != '\n' && end <= cut + kAlone) ++end;
    if (end - cut > kAlone) return cut;
    for (size_t i = cut; i > begin && cut - i <= kSpared; --i)
        if (letters[i - 1].code == U'·' && end - i <= i - begin) return i;
    size_t words = end;  // without what closes the sentence, and the level behind a name
    const auto isWord = [](char32_t code) {
        return IsWide(code) && kNeverFirst.find(code) == kNeverFirst.npos && kAfterAll.find(code) == kAfterAll.npos;
    };
    while (words > begin && !isWord(letters[words - 1].code)) --words;
    const auto takes = [&](size_t many, size_t spared) {
        const size_t i = words - many;
        return many < words - begin && i <= cut && cut - i <= spared && end - i >= kFewest && end - i <= i - begin &&
               BreaksAt(letters, i);
    };
    for (size_t many = kFewest; many <= kMost; ++many)
        if (takes(many, kSparedForGroup) && (kOpens.find(letters[words - many].code) != kOpens.npos ||
                                             kCloses.find(letters[words - many - 1].code) != kCloses.npos))
            return words - many;
    for (const size_t many : {4, 2, 3, 5})
        if (takes(many, kSpared)) return words - many;
    return cut;
}

}  // namespace

// What must fit into its box shrinks to no less than three quarters, and to nothing that can't be read.
constexpr float kScales[] = {0.92f, 0.84f, 0.75f};
constexpr float kSmallest = 42;

float RichText::SizeOf(const Letter& letter) const {
    const float whole = styles[letter.style].size;
    return scale == 1 ? whole : std::max(whole * scale, std::min(whole, kSmallest));
}

float RichText::Advance(const Letter& letter) const {
    return Font::Advance(letter.code, styles[letter.style].cut) * SizeOf(letter);
}

void RichText::AddLine(size_t begin, size_t end) {
    float tallest = begin < letters.size() ? SizeOf(letters[begin]) : styles[0].size * scale;
    for (size_t i = begin; i < end; ++i) tallest = std::max(tallest, SizeOf(letters[i]));
    size_t last = end;
    while (last > begin && letters[last - 1].code == ' ') --last;
    const float width = last == begin ? 0 : letters[last - 1].x + Advance(letters[last - 1]);
    lines.push_back({begin, end, size.y, tallest * Font::kLineHeight, tallest * Font::kBaseline, width});
    size = {std::max(size.x, width), size.y + tallest * Font::kLineHeight};
}

Vec2 RichText::Wrap(float width) {
    const float key = std::isnan(width) ? 1e9f : width;
    if (wrappedFor == key) return size;
    scale = 1;
    BreakLines(key);
    wrappedFor = key;
    return size;
}

// What stands between gaps ("等级：6    成员：1") stays together where it can.
float RichText::FieldWidth(size_t begin) const {
    float width = 0;
    for (size_t i = begin; i < letters.size() && letters[i].code != '\n'; ++i) {
        if (letters[i].code == ' ' && i + 1 < letters.size() && letters[i + 1].code == ' ') break;
        width += Advance(letters[i]);
    }
    return width;
}

void RichText::BreakLines(float key) {
    lines.clear();
    size = {};

    size_t begin = 0, lastBreak = 0, lastField = 0;
    float x = 0;
    for (size_t i = 0; i < letters.size(); ++i) {
        Letter& letter = letters[i];
        if (letter.code == '\n') {
            AddLine(begin, i);
            begin = lastBreak = i + 1;
            x = 0;
            continue;
        }
        if (i > begin && BreaksAt(letters, i)) lastBreak = i;
        if (i > begin + 2 && letter.code != ' ' && letters[i - 1].code == ' ' && letters[i - 2].code == ' ')
            lastField = i;
        const float advance = Advance(letter);
        if (x + advance > key + 0.5f && i > begin && letter.code != ' ') {
            const bool movesField = lastField > begin && FieldWidth(lastField) <= key;
            const size_t cut = movesField ? lastField : WithOthers(letters, begin, lastBreak > begin ? lastBreak : i);
            AddLine(begin, cut);
            begin = lastBreak = cut;
            x = 0;
            for (size_t j = cut; j < i; ++j) {
                letters[j].x = x;
                x += Advance(letters[j]);
            }
        }
        letter.x = x;
        x += advance;
    }
    if (begin < letters.size() || letters.empty() || letters.back().code == '\n') AddLine(begin, letters.size());
}

// --- Texts that are too long for their box ---

bool RichText::IsWithin(Vec2 room) const {
    const float below = lines.empty() ? 0 : lines.back().height * 0.25f;  // no letter reaches down so far
    return size.x <= room.x + 1 && (lines.size() < 2 || size.y - below <= room.y);
}

void RichText::Fit(Vec2 room, bool wraps) {
    if (wrappedFor < 0 && fittedTo.x == room.x && fittedTo.y == room.y) return;
    const float width = wraps ? room.x : Box::kUnset;
    Wrap(width);
    if (IsWithin(room)) return;
    for (const float each : kScales) {
        scale = each;
        BreakLines(wraps ? room.x : 1e9f);
        if (IsWithin(room)) break;
    }
    CutTo(room);
    wrappedFor = -1;
    fittedTo = room;
}

void RichText::CutTo(Vec2 room) {
    const size_t all = lines.size();
    while (!IsWithin(room) && lines.size() > 1 && size.y > room.y) {
        size.y = lines.back().top;
        lines.pop_back();
    }
    if (lines.size() < all) EndEarly(lines.back(), room.x);
    for (Line& line : lines)
        if (line.width > room.x + 1) EndEarly(line, room.x);
    size.x = std::min(size.x, room.x);
}

void RichText::EndEarly(Line& line, float room) {
    const auto width = [&](size_t end) {
        const Letter& last = letters[end - 1];
        return last.x + Advance(last) + Advance({U'…', last.style, 0});
    };
    while (line.end > line.begin + 1 && width(line.end) > room) --line.end;
    if (line.end == line.begin) return;
    line.width = width(line.end);
    line.goesOn = true;
}

Vec2 RichText::Origin(const Line& line, Rect area, Box::Align align, Box::Align valign) const {
    const auto share = [](Box::Align each) {
        return each == Box::Align::Center ? 0.5f : each == Box::Align::End ? 1.f : 0.f;
    };
    return {area.x + (area.width - line.width) * share(align),
            area.y + (area.height - size.y) * share(valign) + line.top};
}

void RichText::Draw(Canvas& canvas, Rect area, Box::Align align, Box::Align valign, size_t shown) const {
    for (const Line& line : lines) {
        const Vec2 origin = Origin(line, area, align, valign);
        if (!canvas.IsVisible({origin.x, origin.y, line.width, line.height})) continue;
        const auto draw = [&](const Letter& letter, bool isEdge) {
            const Style& style = styles[letter.style];
            const Vec2 pen = {origin.x + letter.x, origin.y + line.baseline};
            const float high = SizeOf(letter);
            if (isEdge)
                return canvas.DrawLetter(letter.code, {style.cut.bold, style.cut.italic, true}, high, pen, style.edge);
            canvas.DrawLetter(letter.code, style.cut, high, pen, style.color);
            if (style.underline) canvas.Fill({pen.x, pen.y + high * 0.14f, Advance(letter), high * 0.05f}, style.color);
        };
        for (const bool isEdge : {true, false}) {  // all edges lie below all letters
            if (isEdge && styles[0].edge.a == 0) continue;
            for (size_t i = line.begin; i < std::min(line.end, shown); ++i) draw(letters[i], isEdge);
            if (!line.goesOn || shown < line.end) continue;
            const Letter& last = letters[line.end - 1];
            draw({U'…', last.style, last.x + Advance(last)}, isEdge);
        }
    }
}

std::vector<Rect> RichText::LinkPlaces(Rect area, Box::Align align, Box::Align valign) const {
    std::vector<Rect> places;
    for (const Line& line : lines) {
        const Vec2 origin = Origin(line, area, align, valign);
        for (size_t i = line.begin; i < line.end; ++i) {
            const int link = styles[letters[i].style].link;
            if (link < 0) continue;
            if (i == line.begin || styles[letters[i - 1].style].link != link)
                places.push_back({origin.x + letters[i].x, origin.y, 0, line.height});
            places.back().width += Advance(letters[i]);
        }
    }
    return places;
}

const std::string* RichText::LinkAt(Vec2 point, Rect area, Box::Align align, Box::Align valign) const {
    const std::string* found = nullptr;
    float nearest = std::numeric_limits<float>::max();  // from the middle of its line
    for (const Line& line : lines) {
        const Vec2 origin = Origin(line, area, align, valign);
        const float away = std::abs(point.y - origin.y - line.height / 2);
        if (away >= std::min(nearest, std::max(line.height, Input::kFinger) / 2)) continue;
        for (size_t i = line.begin; i < line.end; ++i) {
            const Style& style = styles[letters[i].style];
            const float left = origin.x + letters[i].x;
            if (style.link < 0 || point.x < left || point.x >= left + Advance(letters[i])) continue;
            found = &links[size_t(style.link)];
            nearest = away;
        }
    }
    return found;
}

Rect RichText::PlaceOf(size_t letter, Rect area, Box::Align align, Box::Align valign) const {
    for (const Line& line : lines) {
        if (letter > line.end && &line != &lines.back()) continue;
        const Vec2 origin = Origin(line, area, align, valign);
        const size_t before = std::min(letter, line.end);
        const float x = before < line.end     ? letters[before].x
                        : before > line.begin ? letters[before - 1].x + Advance(letters[before - 1])
                                              : 0;
        return {origin.x + x, origin.y, 0, line.height};
    }
    return area;
}
