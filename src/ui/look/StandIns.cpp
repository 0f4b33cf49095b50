/*
 * Paints a picture for a path from its words alone: the first folder chooses the kind, the last
 * part is the name, and the name's hash settles what the words leave open. Backgrounds and maps
 * come from Scenery in their own size. The others are drawn on a small square canvas: a ground, a
 * sign on it and, for heroes, skills and places, a frame with round corners. Where no sign is
 * found, letters of the name take its place.
 */
#include "ui/look/StandIns.h"

#include <algorithm>
#include <cmath>
#include <string>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "engine/Canvas.h"
#include "engine/RichText.h"
#include "engine/Utf8.h"
#include "ui/look/Painting.h"
#include "ui/look/Scenery.h"
#include "ui/look/Words.h"

namespace {

constexpr int kSize = 160;  // of all but backgrounds, in pixels
constexpr Rect kWhole = {0, 0, kSize, kSize};
constexpr Color kPaper = {0.97f, 0.93f, 0.83f}, kShade = {0.12f, 0.06f, 0.02f};

// Null for an empty sign, and where the font has no such letter, so callers have to check.
std::shared_ptr<const Picture> PictureOf(std::string_view sign) {
    if (sign.empty()) return nullptr;
    return sign.starts_with("look/") ? Pictures::Get(sign) : Font::Emoji(Letters(sign));
}

// People come in four shades of skin, and as women and men, as far as the font has them. An odd number is a man.
std::shared_ptr<const Picture> Someone(std::u32string letters, uint32_t hash) {
    constexpr std::u32string_view signs[] = {U"\u200D\u2640\uFE0F", U"\u200D\u2642\uFE0F", U""};
    // The lowest bit already tells woman from man, so the shade comes from the bits above it.
    const char32_t skin = U'\U0001F3FB' + hash / 2 % 4;
    // A skin tone has to follow the first letter directly, before any joiner. The letters must not
    // be empty, or this throws.
    letters.insert(1, 1, skin);
    // From the most exact to the plainest: with the sign for a woman or man, without it, and at
    // last without the shade. Even that can be null.
    for (const auto sign : {signs[hash % 2], signs[2]})
        if (auto picture = Font::Emoji(letters + std::u32string(sign))) return picture;
    letters.erase(1, 1);
    return Font::Emoji(letters);
}

std::shared_ptr<const Picture> Anyone(uint32_t hash) {
    static const std::u32string faces[2][6] = {{U"👩", U"👩‍🦰", U"👱", U"👩‍🦱", U"👩‍🦳", U"👵"},
                                               {U"👨", U"👨‍🦰", U"🧔", U"👨‍🦱", U"👱", U"👴"}};
    // The hash is used up piece by piece, so that face and shade vary independently: 31 is odd, a
    // man; 15 % 6 takes face 3; 31 / 12 = 2 goes on as 5, which is a man again, with shade 2.
    return Someone(faces[hash % 2][hash / 2 % 6], hash / 12 * 2 + hash % 2);
}

// In the middle of the area, with a soft shadow below.
void DrawObject(Canvas& canvas, const Picture& picture, Rect area) {
    // The smaller ratio, so that all of it fits and keeps its proportions.
    const float scale = std::min(area.width / float(picture.Width()), area.height / float(picture.Height()));
    const Vec2 size = {float(picture.Width()) * scale, float(picture.Height()) * scale};
    const Rect place = {area.x + (area.width - size.x) / 2, area.y + (area.height - size.y) / 2, size.x, size.y};
    // Three faint copies, each farther down: where they overlap the shadow is darker, and it thins
    // out below.
    for (const float depth : {2.f, 4.f, 6.f})
        canvas.Draw(picture, {place.x + depth / 2, place.y + depth, size.x, size.y}, {0.15f, 0.07f, 0.02f, 0.16f});
    canvas.Draw(picture, place);
}

// Up to four characters of the name, in two lines.
void DrawName(Canvas& canvas, std::string_view name, Rect area, Color color) {
    // What follows the first "·", which is two bytes long; without one, npos + 1 is 0 and the name
    // is taken from its start.
    std::u32string letters = Letters(name.substr(std::min(name.size(), name.find("·") + 1 ? name.find("·") + 2 : 0)));
    if (letters.size() > 4) letters.resize(4);
    // From here on, more than 2 letters means two lines, the break being counted, and the size
    // below goes by that.
    if (letters.size() > 2) letters.insert(2, U"\n");
    RichText shown;
    shown.Set(Utf8(letters),
              {.size = area.height * (letters.size() > 2 ? 0.38f : 0.44f), .color = color, .cut = {.bold = true}},
              true);
    shown.Wrap(Box::kUnset);
    shown.Draw(canvas, area, Box::Align::Center, Box::Align::Center);
}

void DrawSign(Canvas& canvas, std::string_view name, const Words::Sign& sign, Rect area, Color ink) {
    const auto emoji = PictureOf(sign.emoji);
    // An unknown sign is no failure: the name is written instead, in the ink that suits the
    // caller's ground.
    if (!emoji) return DrawName(canvas, name, area, ink);
    DrawObject(canvas, sign.color ? Painting::Dyed(*emoji, *sign.color, 0.62f) : *emoji, area);
}

// Numbered portraits belong to models, whose names tell more. The player's come in pairs, of a man and a woman.
void LookUp(std::string_view& name, uint32_t& hash) {
    // Changes both arguments. The hash stays that of the face asked for, not of the name found, so
    // two portraits of one model can still differ.
    for (const ProtagonistRow& row : tables::protagonists.Rows()) {
        // Without a comma both halves are the whole text, and the face counts as a man's.
        const size_t comma = row.faces.find(',');
        const bool isMan = name == row.faces.substr(0, comma), isWoman = name == row.faces.substr(comma + 1);
        if (!isMan && !isWoman) continue;
        name = row.name;
        // Only the lowest bit is replaced: 7 becomes 6 for a woman and stays 7 for a man.
        hash = hash / 2 * 2 + isMan;
        return;
    }
    if (const auto model = Hero_BaseManager::GetInstrance().GetModelByImgFace(name); !model.empty()) name = model;
}

// A face before a light ground, and the sign of its profession.
void DrawPortrait(Canvas& canvas, std::string_view name, uint32_t hash) {
    // Has to come first: tone, sign and badge all go by the name it finds.
    LookUp(name, hash);
    const Color tone = Words::Tone(name).value_or(Painting::Earth(hash));
    canvas.Draw(Painting::Glow(kSize, Painting::Mixed(kPaper, tone, 0.12f), Painting::Mixed(tone, kShade, 0.35f)),
                kWhole);
    const Words::Sign sign = Words::SignOf(name, Words::Kind::Being);
    auto face = sign.emoji.empty() ? Anyone(hash) : Someone(Letters(sign.emoji), hash);
    // Into a new picture, as the one from the font is const and may be shared.
    if (face && sign.color) face = std::make_shared<Picture>(Painting::Dyed(*face, *sign.color, 0.5f));
    if (face) DrawObject(canvas, *face, {20, 22, kSize - 40, kSize - 40});
    else DrawName(canvas, name, {16, 16, kSize - 32, kSize - 32}, kShade);
    // Last, so that it lies over the lower right of the face.
    if (const auto badge = PictureOf(Words::Badge(name))) DrawObject(canvas, *badge, {98, 98, 46, 46});
}

// A sign that shines out of the dark.
void DrawDeed(Canvas& canvas, std::string_view name, uint32_t hash) {
    const Color tone = Words::Tone(name).value_or(Painting::Earth(hash));
    // Much darker at the rim than a portrait, hence the light ink for a written name.
    canvas.Draw(
        Painting::Glow(kSize, Painting::Mixed(tone, {1, 0.95f, 0.8f}, 0.3f), Painting::Mixed(tone, kShade, 0.8f)),
        kWhole);
    DrawSign(canvas, name, Words::SignOf(name, Words::Kind::Deed), {26, 26, kSize - 52, kSize - 52}, kPaper);
}

void DrawPlace(Canvas& canvas, std::string_view name, uint32_t hash) {
    const auto country = Pictures::Get("Img_background/" + std::to_string(hash % 5));  // a few serve all
    // 200 wide and 160 high, the proportions of a Landscape, with 20 cut off on either side.
    canvas.Draw(*country, {-20, 0, kSize * 1.25f, kSize});
    DrawSign(canvas, name, Words::SignOf(name, Words::Kind::Place), {22, 24, kSize - 44, kSize - 44}, kShade);
}

}  // namespace

Picture DrawStandIn(std::string_view path) {
    const std::string folder = [&] {
        // A path without a slash is folder and name at once. Letters go through unsigned char, as
        // tolower is undefined for negative values.
        std::string lower(path.substr(0, std::min(path.find('/'), path.size())));
        std::ranges::transform(lower, lower.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
        return lower;
    }();
    // Part of the folder's name is enough, so the order of the questions below decides when
    // several words fit.
    const auto isFrom = [&](std::string_view word) { return folder.find(word) != folder.npos; };
    const std::string_view name = path.substr(std::min(path.find_last_of('/') + 1, path.size()));
    const uint32_t hash = Painting::Hash(name);
    // Answered before the canvas is made, as these two have sizes of their own.
    if (isFrom("background")) return Scenery::Landscape(name);
    if (isFrom("map")) return Scenery::Map(name);

    Canvas canvas(kSize, kSize, 1);
    if (isFrom("hero")) DrawPortrait(canvas, name, hash);
    else if (isFrom("skill")) DrawDeed(canvas, name, hash);
    else if (isFrom("jianzhu")) DrawPlace(canvas, name, hash);
    else if (name == "gezi") return canvas.Take();  // an empty place
    else {                                          // goods lie in a frame of their own
        DrawSign(canvas, name, Words::SignOf(name, Words::Kind::Thing), {12, 10, kSize - 24, kSize - 24},
                 {0.36f, 0.2f, 0.08f});
        return canvas.Take();
    }
    // Over the finished drawing, and the corners are cut after it, so that the frame is rounded
    // too.
    canvas.Draw(*Pictures::Get("look/portrait"), kWhole);
    Picture framed = canvas.Take();
    Painting::RoundCorners(framed, 17);
    return framed;
}
