#include "ui/panels/map/Image_map.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <optional>
#include <span>

#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Canvas.h"
#include "engine/Stage.h"
#include "game/world/MapManager.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/panels/map/one_map_dian_prefab.h"

namespace {

const Register<Image_map> registered;
const Register<Image_xian> registeredLines;

using Points = Image_xian::Points;

// "120,340 131,365 …"
Points ReadPoints(std::string_view text) {
    Points points;
    for (const Text& each : MyTool::GetStringListByStr(text, false, ' ')) {
        const auto numbers = MyTool::GetStringListByStr(each);
        points.push_back({float(std::stoi(numbers[0])), float(std::stoi(numbers[1]))});
    }
    return points;
}

float LengthOf(const Points& line) {
    float length = 0;
    for (size_t i = 1; i < line.size(); ++i) length += std::hypot(line[i].x - line[i - 1].x, line[i].y - line[i - 1].y);
    return length;
}

struct Spot {
    Vec2 at;
    float degrees = 0;  // where the line goes on from there, against the clock
};
Spot SpotAt(const Points& line, float way) {
    for (size_t i = 1; i < line.size(); ++i) {
        const Vec2 from = line[i - 1], step = line[i] - from;
        const float length = std::hypot(step.x, step.y);
        if (way <= length || i + 1 == line.size())
            return {from + step * (length > 0 ? std::min(way / length, 1.f) : 0.f),
                    -std::atan2(step.y, step.x) * 180 / std::numbers::pi_v<float>};
        way -= length;
    }
    return {line.empty() ? Vec2{} : line[0]};
}

float Shared(const Rect& a, const Rect& b) {
    const float width = std::min(a.x + a.width, b.x + b.width) - std::max(a.x, b.x);
    const float height = std::min(a.y + a.height, b.y + b.height) - std::max(a.y, b.y);
    return std::max(width, 0.f) * std::max(height, 0.f);
}

constexpr Vec2 kLarge = {180, 240}, kSmall = {112, 149};  // the standard on a land's map, and on the world's

std::string Levels(std::pair<int, int> levels) {
    const auto [least, most] = levels;
    const int level = currCunDang.currUserObj->UHeroLevel;
    return Str(MyTool::GetLevelShowName(least, level, false), "-", MyTool::GetLevelShowName(most, level, false));
}

}  // namespace

// --- Ways ---

void Image_xian::SetLines(std::vector<Points> newLines) {
    lines = std::move(newLines);
    Stage::LookChanged();
}

void Image_xian::Draw(Canvas& canvas) {
    constexpr float kLength = 26, kStep = 52, kWide = 32;  // of a stroke with its halo
    const auto stroke = Pictures::Get("maps/stroke");
    for (const Points& line : lines)
        for (float way = kLength; way < LengthOf(line); way += kStep) {
            const Spot spot = SpotAt(line, way);
            canvas.Save();
            canvas.Rotate(spot.degrees, spot.at);
            canvas.Draw(*stroke, {spot.at.x - kStep / 2, spot.at.y - kWide / 2, kStep, kWide});
            canvas.Restore();
        }
}

// --- The map ---

namespace {

one_map_dian_prefab::Dian DianOf(const MapRow& map) {
    return {.at = {float(map.x), float(map.y)},
            .shownName = MapManager::GetMapNameShow(map.name, false, false),
            .order = map.order,
            .isHere = MapManager::MapHere() == map.name,
            .level = Levels({map.least, map.most})};
}
one_map_dian_prefab::Dian DianOf(const RegionRow& region) {
    const bool isTown = region.city > 0;
    const std::string_view people = PictureWords::landscapes.Find(region.map)->BuildersFor(region.side);
    const std::string town = Str(region.city == 2 ? "capital_" : "town_", people, region.side);
    return {.at = {float(region.x), float(region.y)},
            .shownName = MapManager::GetQuYuShowName(*Map_BaseManager::CreateQuYuObjByName(region.name), false),
            .order = region.point,
            .isHere = MapManager::Here() == region.name,
            .city = std::max(region.city, 0),
            .sign = isTown ? town : Str("sign/", region.sign),
            .level = isTown ? "" : Levels({region.level - 1, region.level + 1})};
}

}  // namespace

void Image_map::DrawAhead(const Text& mapName) { Stage::DrawAhead("maps/" + mapName, {1944, 2480}); }

void Image_map::LoadMap(const Text& mapName, const std::function<void(const Text&)>& onTap) {
    currMapName = mapName;
    img_map->SetPicture("maps/" + mapName);
    const bool isWorld = mapName == kShiJie;
    LoadRoads();
    XiaoHuiAllChildObj_fromPool(*tran_dian);
    const auto add = [&](const Text& name, const one_map_dian_prefab::Dian& dian) {
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_map_dian_prefab", *tran_dian);
        cell.SetName(Str("one_map_dian_prefab", dian.order));
        cell.Get<one_map_dian_prefab>().LoadDian(name, dian, [onTap, name] { onTap(name); });
    };
    if (isWorld)
        for (const MapRow& row : tables::maps.Rows()) add(row.name, DianOf(row));
    else
        for (const RegionRow& row : tables::regions.Rows())
            if (row.map == mapName) add(row.name, DianOf(row));
    ShowSelect("");
    ShowLuJing({});
    Box flag = tran_qizhi->GetBox();
    flag.width = (isWorld ? kSmall : kLarge).x;
    flag.height = (isWorld ? kSmall : kLarge).y;
    tran_qizhi->SetBox(flag);
    ShowQiZhi(isWorld ? MapManager::MapHere() : MapManager::Here());
}

void Image_map::LoadRoads() {
    roads.clear();
    for (const auto& link : currMapName == kShiJie ? Map_BaseManager::CreateMapLianJieListAll()
                                                   : Map_BaseManager::CreateQuYuLianJieListByMapName(currMapName))
        for (const MapLineRow& line : tables::mapLines.FindAll(currMapName))
            if (line.line == link->LineOrder)
                roads.push_back({link->QuYuName1, link->QuYuName2, ReadPoints(line.points)});
}

void Image_map::ShowSelect(std::string_view place) {
    for (const auto& cell : tran_dian->Children()) cell->Get<one_map_dian_prefab>().ShowSelect(place);
}

const Image_map::Road* Image_map::FindRoad(std::string_view from, std::string_view to) const {
    const auto found = std::ranges::find_if(
        roads, [&](const Road& road) { return (road.a == from && road.b == to) || (road.a == to && road.b == from); });
    return found == roads.end() ? nullptr : &*found;
}

void Image_map::ShowLuJing(const std::vector<Text>& places) {
    std::vector<Points> lines;
    for (size_t i = 1; i < places.size(); ++i)
        if (const Road* road = FindRoad(places[i - 1], places[i])) lines.push_back(road->points);
    tran_xian->SetLines(std::move(lines));
}

void Image_map::ShowLuJing_all() {
    std::vector<Points> lines;
    for (const Road& road : roads) lines.push_back(road.points);
    tran_xian->SetLines(std::move(lines));
}

// --- The standard ---

void Image_map::PutQiZhi(Vec2 foot) {
    const Vec2 size = tran_qizhi->Size();
    tran_qizhi->SetLeftTop(foot.x - size.x / 2, foot.y - size.y);
}

void Image_map::ShowQiZhi(std::string_view place) {
    std::optional<Vec2> at;
    for (const auto& cell : tran_dian->Children())
        if (const auto& dian = cell->Get<one_map_dian_prefab>(); dian.Name() == place) at = dian.At();
    tran_qizhi->SetActive(at.has_value());
    if (at) PutQiZhi(FindFreeSpot(*at));
}

// Beside its place, where the standard hides the least of all names, signs and coins.
Vec2 Image_map::FindFreeSpot(Vec2 at) {
    static constexpr Vec2 kOfLand[] = {{104, 0},    {104, 60}, {104, -60}, {-140, 0}, {-140, 60},
                                       {-140, -60}, {170, 0},  {-210, 0},  {170, 60}, {-210, 60}},
                          kOfWorld[] = {{19, -24}, {63, 10},   {63, 40},  {63, -20}, {-95, 40},
                                        {-95, 10}, {-95, -20}, {19, 172}, {-51, 172}};
    constexpr float kCoin = 34;
    constexpr Rect kMap = {0, 0, 1944, 2480};
    const Vec2 size = tran_qizhi->Size();
    const float scale = size.x / kSmall.x;
    const auto hidden = [&](Vec2 spot) {
        const Vec2 corner = at + spot - Vec2{size.x / 2, size.y};
        const auto part = [&](float x, float y, float width, float height) {
            return Rect{corner.x + x * scale, corner.y + y * scale, width * scale, height * scale};
        };
        float area = 0;
        for (const Rect& each : {part(38, 10, 70, 78), part(34, 88, 8, 50)}) {  // cloth and pole
            area += each.width * each.height - Shared(each, kMap);
            for (const auto& cell : tran_dian->Children()) {
                const auto& dian = cell->Get<one_map_dian_prefab>();
                const Rect coin = {dian.At().x - kCoin, dian.At().y - kCoin, kCoin * 2, kCoin * 2};
                area += Shared(each, dian.Written()) + Shared(each, coin) + Shared(each, dian.Drawn());
            }
        }
        return area;
    };
    const std::span<const Vec2> spots = currMapName == kShiJie ? std::span<const Vec2>(kOfWorld) : kOfLand;
    return at + *std::ranges::min_element(spots, {}, hidden);
}

void Image_map::MoveQiZhi(std::string_view from, std::string_view to, float share) {
    const Road* road = FindRoad(from, to);
    tran_qizhi->SetActive(road != nullptr);
    if (!road) return;
    constexpr float kHop = 90, kHigh = 10;
    const float length = LengthOf(road->points), way = length * std::clamp(share, 0.f, 1.f);
    const Spot spot = SpotAt(road->points, road->a == from ? way : length - way);
    PutQiZhi({spot.at.x, spot.at.y - kHigh * std::abs(std::sin(way / kHop * std::numbers::pi_v<float>))});
}
