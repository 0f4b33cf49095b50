// Draws all maps as the game shows them.
#include <filesystem>
#include <functional>

#include "catalogues/MapTables.h"
#include "catalogues/PictureWords.h"
#include "core/Numbers.h"
#include "core/Options.h"
#include "engine/Canvas.h"
#include "engine/Picture.h"
#include "engine/RichText.h"

extern "C" const char art_begin[], art_end[];

constexpr char kHelp[] = R"(atlas DIR
Draws all maps with their places, names and roads, as the game shows them, into the folder.
)";

namespace {

constexpr float kWidth = 1944, kHeight = 2480, kScale = 0.5f;  // of a map; pixels a unit
constexpr Color kInk = {0.23f, 0.14f, 0.07f}, kPaper = {0.98f, 0.95f, 0.82f}, kDanger = {0.7f, 0.1f, 0.08f};

void Write(Canvas& canvas, std::string_view words, Vec2 top, float size, Color color) {
    RichText text;
    text.Set(words, {.size = size, .color = color}, true);
    text.Wrap(Box::kUnset);
    text.Draw(canvas, {top.x - 400, top.y, 800, size}, Box::Align::Center, Box::Align::Center);
}

void WriteOnMap(Canvas& canvas, std::string_view words, Vec2 top, float size, Color color) {
    for (const Vec2 halo : {Vec2{-4, 0}, {4, 0}, {0, -4}, {0, 4}, {-3, -3}, {3, 3}, {-3, 3}, {3, -3}})
        Write(canvas, words, {top.x + halo.x, top.y + halo.y}, size, kPaper);
    Write(canvas, words, top, size, color);
}

// Its foot lies in the middle of the picture's width. A picture's pixel is two units.
void Place(Canvas& canvas, std::string_view path, Vec2 foot) {
    const auto picture = Pictures::Get(path);
    const float width = float(picture->Width()) * 2, height = float(picture->Height()) * 2;
    canvas.Draw(*picture, {foot.x - width / 2, foot.y - height, width, height});
}

// The coin with a place's number, its name, and below that its level.
void DrawPlace(Canvas& canvas, Vec2 at, int number, std::string_view name, float size, Color color,
               std::string_view level) {
    Place(canvas, "maps/coin", {at.x, at.y + 34});
    Write(canvas, Str(number), {at.x, at.y - 20}, 40, kInk);
    const MapNameRow& place = *tables::mapNames.Find(name);
    const Vec2 top = {float(place.x), float(place.y)};
    WriteOnMap(canvas, name, top, size, color);
    WriteOnMap(canvas, level, {top.x, top.y + size}, 40, kInk);
}

void DrawRegion(Canvas& canvas, const RegionRow& row) {
    const Vec2 at = {float(row.x), float(row.y)};
    const std::string_view people = PictureWords::landscapes.Find(row.map)->BuildersFor(row.side);
    if (row.city > 0) Place(canvas, Str(row.city == 2 ? "maps/capital_" : "maps/town_", people, row.side), at);
    else Place(canvas, Str("maps/sign/", row.sign), {at.x, at.y - 31});
    const float size = row.city == 2 ? 76 : row.city == 1 ? 64 : 54;
    DrawPlace(canvas, at, row.point, row.name, size, row.city < 0 ? kDanger : kInk, Str(row.level));
}

void DrawMap(Canvas& canvas, const MapRow& row) {
    DrawPlace(canvas, {float(row.x), float(row.y)}, row.order, row.name, 50, kInk, Str(row.least, "-", row.most));
}

void Save(std::string_view map, const std::filesystem::path& folder, const std::function<void(Canvas&)>& drawPlaces) {
    Canvas canvas(int(kWidth * kScale), int(kHeight * kScale), kScale);
    canvas.Draw(*Pictures::Get(Str("maps/", map)), {0, 0, kWidth, kHeight});
    drawPlaces(canvas);
    canvas.Take().Write(folder / Str(map, ".png"));
}

}  // namespace

int main(int count, char** words) {
    const std::filesystem::path folder = Options(kHelp, count, words).words[0];
    std::filesystem::create_directories(folder);
    Pictures::AddPack({art_begin, size_t(art_end - art_begin)});
    for (const MapRow& map : tables::maps.Rows())
        Save(map.name, folder, [&](Canvas& canvas) {
            for (const RegionRow& row : tables::regions.Rows())
                if (row.map == map.name) DrawRegion(canvas, row);
        });
    Save("世界", folder, [](Canvas& canvas) {
        for (const MapRow& row : tables::maps.Rows()) DrawMap(canvas, row);
    });
}
