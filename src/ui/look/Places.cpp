// Buildings, landscapes and the grounds of battles.
#include <algorithm>
#include <array>
#include <cmath>
#include <memory>
#include <span>
#include <string>

#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "core/Numbers.h"
#include "engine/Drawing.h"
#include "engine/Picture.h"
#include "engine/Utf8.h"
#include "model/Map.h"
#include "ui/look/Layers.h"
#include "ui/look/Look.h"

using namespace Look;

namespace {

Layers Building(std::string_view name) {
    const BuildingLook* building = PictureWords::FindBuilding(name);
    if (!building) return {};
    return {{Pictures::Get(Str("Img_JianZhu/", building->word))}};
}

// As a board beside the door
Layers Hanging(std::string_view name) {
    const BuildingLook* building = PictureWords::FindBuilding(name);
    if (!building) return {};
    return {{Pictures::Get(Str("places/board/", building->word))}};
}

// As it stands on the streets, as large as a square has room for.
Layers Outside(std::string_view name) {
    const BuildingLook* building = PictureWords::FindBuilding(name);
    if (!building) return {};
    constexpr float kFoot = 30;
    const auto body = Pictures::Get(Str("places/body/", building->body));
    const float width = float(body->Width()) * 2, height = float(body->Height()) * 2, room = std::max(width, height);
    Layers layers = {{body, {}, {(1 - width / room) / 2, 1 - height / room, width / room, height / room}}};
    const float size = building->signSize / room, x = building->signX / room;
    const float y = 1 - (kFoot + building->signHeight) / room;
    if (size > 0)
        layers.push_back(
            {Pictures::Get(Str("places/board/", building->word)), {}, {0.5f + x - size / 2, y - size / 2, size, size}});
    return layers;
}

// A hall and what stands in it. Measures are those of a room.
struct RoomPiece {
    std::string_view kind, name;
    float x = 0, y = 0;
};
Layers Room(std::initializer_list<RoomPiece> pieces, Vec2 corner, float scale, float width, float height) {
    Layers layers;
    for (const auto& [kind, name, x, y] : pieces) {
        const auto drawing = Pictures::Get(Str("places/room/", kind, name));
        layers.push_back(
            {drawing,
             {},
             {(corner.x + x * scale) / width, (corner.y + y * scale) / height,
              float(drawing->Width()) * 2 * scale / width, float(drawing->Height()) * 2 * scale / height}});
    }
    return layers;
}

constexpr float kHouseWidth = 1944, kHouseHeight = 1190;

// The inside of a house as one sees it over its counter.
Layers House(std::string_view name) {
    const HouseLook* look = PictureWords::houses.Find(name);
    if (!look) return {};
    Layers layers = Room({{"hall_", look->hall}, {"left_", look->left, 90, 40}, {"right_", look->right, 1390, 20}},
                         {-146, -174}, 1.15f, kHouseWidth, kHouseHeight);
    Color light = ColorOf(look->light);
    light.a = 0.45f;
    layers.push_back({Pictures::Get("look/glow"), light, {-0.1f, -0.2f, 0.9f, 1.4f}});
    return layers;
}

constexpr float kLandscapeWidth = 1944, kLandscapeHeight = 2250;

// What is behind somebody whom one talks to in there: as large as a landscape, and without a window.
Layers Inside(std::string_view building) {
    const RoomLook* look = PictureWords::rooms.Find(building);
    if (!look) return {};
    return Room({{"hall_", look->hall},
                 {"rug", "", 352, 1120},
                 {"left_", look->left, 300, 40},
                 {"back_", look->back, 1000, 150},
                 {"lamp", "", 740, 36}},
                {-583, -20}, 1.6f, kLandscapeWidth, kLandscapeHeight);
}

const LandscapeLook& LandscapeOf(const Ref<QuYu>& region, std::string_view map) {
    const LandscapeLook* look =
        region ? PictureWords::FindLandscape(region->QName, region->QMapName) : PictureWords::landscapes.Find(map);
    return look ? *look : PictureWords::landscapes.Rows()[0];
}

// What tells the regions of one land from each other: the hour, where its landmark stands and how far off. Towns look
// as the land's table says.
struct Outlook {
    Color hour;
    float size = 1, aside = 0;  // of the landmark; units
};
Outlook OutlookOf(const Ref<QuYu>& region) {
    static constexpr Color kHours[] = {
        {1, 0.95f, 0.86f}, {1, 1, 1}, {0.92f, 0.91f, 1}, {1, 0.9f, 0.9f}, {0.95f, 0.91f, 0.86f}};
    static constexpr float kSizes[] = {0.62f, 1, 0.42f, 0.8f}, kAside[] = {-820, 0, -420, 130, -1050, -620, 60};
    if (!region || region->QCityLevel > 0) return {};
    const auto order = size_t(region->QOrder);
    return {kHours[order % std::size(kHours)], kSizes[order % std::size(kSizes)], kAside[order % std::size(kAside)]};
}

// Among all regions
size_t PlaceOf(const QuYu& region) {
    const RegionRow* row = tables::regions.Find(region.QName);
    return row ? size_t(row - tables::regions.Rows().data()) : 0;
}

// Between which of its columns a way comes down from each street to the next one. In towns it is always the same; the
// wild has several forms of it (tools/art/places/paths.js).
constexpr int kLanes[][3] = {{3, 1, 4}, {2, 4, 1}, {1, 3, 2}, {4, 2, 3}};
size_t FormOf(const QuYu& region) {
    const LandscapeLook* look = PictureWords::landscapes.Find(region.QMapName);
    return region.QCityLevel <= 0 && look && look->ground != "paving" ? PlaceOf(region) % std::size(kLanes) : 0;
}

// How the land lies behind each street in the wild but the first: one band is what the region is called after, the
// other is its map's or its ground's. Some kinds leave no room for another, and where there are fish, there is water.
struct Band {
    const LieLook* look = nullptr;
    size_t form = 0;
};
using Bands = std::array<Band, std::size(kLanes[0])>;
Bands BandsOf(const QuYu& region, const LandscapeLook& look) {
    const size_t place = PlaceOf(region);
    const LieLook *ground = PictureWords::FindLie(look.ground), *land = PictureWords::FindLie(region.QMapName);
    const LieLook* own = PictureWords::FindLie(region.QName);
    if (!own) own = land && place % 2 ? land : ground;
    const LieLook* other = land && land != own && place % 3 ? land : ground;
    const PlaceRow* row = tables::places.Find(region.QName);
    if (row && row->resources.find("鱼群") != row->resources.npos)
        other = PictureWords::FindLie(own == PictureWords::FindLie("湖") || place % 3 == 0 ? "塘" : "湖");
    if (own->isWhole) other = own;
    const size_t form = place / 2 % 2;
    Bands bands = {{{own, form}, {other, 1 - form}, {own->isWhole ? own : ground, form}}};
    if (place % 2) std::swap(bands[0], bands[1]);
    return bands;
}

// Its picture and colour. Woods are of what grows in the land, and water has half its colour from the air above it.
Picture::Layer LieLayer(const Band& band, const LandscapeLook& look) {
    const LieLook& lie = *band.look;
    const std::string own = Str("places/lie/", lie.lie, "_", look.wild, band.form + 1);
    Color tint = ColorOf(lie.colour == "ground"   ? look.groundTint
                         : lie.colour == "square" ? look.squareTint
                         : lie.colour == "white"  ? "white"
                                                  : look.light);
    if (const Color air = ColorOf(look.haze); lie.colour == "water")
        tint = {(tint.r + air.r) / 2, (tint.g + air.g) / 2, (tint.b + air.b) / 2};
    return {Pictures::Get(Pictures::Exists(own) ? own : Str("places/lie/", lie.lie, band.form + 1)), tint};
}

// What leads through the wild from target to target: a net of paths, a road of earth or of slabs, or grass, where it
// grows, that feet have trodden. What a place is called tells it, or else its neighbours have others.
std::string PathOf(std::string_view name, size_t place, size_t form, std::string_view ground) {
    constexpr std::string_view kMeadow = "meadow";
    static constexpr std::string_view kPaths[] = {"path", "road", "path", kMeadow};
    static constexpr std::pair<std::string_view, std::string_view> kWords[] = {
        {"slabs", "街 巷 关 门 厅 廊 城 墙 阶 殿 梯 台 园"},
        {"road", "道 路 桥 驿 口 站 亭 车 棚 坊"},
        {kMeadow, "草 林 野 原 荒 沼 丛 苔 窝 巢 海 沙"}};
    std::string_view found = kPaths[place / 2 % std::size(kPaths)];
    for (auto [path, words] : kWords)
        while (!words.empty())
            if (name.ends_with(TakeUntil(' ', words))) found = path;
    const bool isBare = std::string_view("ash cloud rock snow").find(ground) != ground.npos;
    if (found == kMeadow) return std::string(isBare ? "path1" : kMeadow);
    return Str(found, form + 1);
}

// What a place in the wild is called after, if it has a sign on its map. Some lie at the foot of their hill.
constexpr std::string_view kLow = "places/sight/low_";
std::string SightOf(std::string_view name) {
    const RegionRow* region = tables::regions.Find(name);
    if (!region || region->city > 0) return "";
    std::string low = Str(kLow, region->sign);
    return Pictures::Exists(low) ? low : Str("places/sight/", region->sign);
}

constexpr float kSquareTop = 1930, kSquareHeight = 330;

// The lower edge of a landscape, which stays with the party: plants at its corners, and in a town its square, with what
// it is called after at one side. A board to another map leaves no room for anything at the left.
Layers Square(std::string_view name) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(name);
    const LandscapeLook& look = LandscapeOf(region, name);
    const int town = region ? region->QCityLevel : 0;
    const std::string around = look.PlaceFor(region ? std::string_view(region->QZhenYing) : "", town > 0);
    Layers layers;
    const auto put = [&](const std::string& picture, float middle, float foot, std::string_view tint, float scale = 1) {
        const auto drawing = Pictures::Get(picture);
        const float width = float(drawing->Width()) * 2 * scale, height = float(drawing->Height()) * 2 * scale;
        layers.push_back({drawing,
                          ColorOf(tint),
                          {(middle - width / 2) / kLandscapeWidth, (foot - height - kSquareTop) / kSquareHeight,
                           width / kLandscapeWidth, height / kSquareHeight}});
    };
    constexpr float kMiddle = kLandscapeWidth / 2;
    if (town > 0) {
        constexpr float kAside = 702, kFoot = 2206;
        constexpr float kSize = 0.88f;  // between a party of five and the marks at the screen's edges
        const bool hasBoard = !region->QMapLianJie.empty();
        const float side = region->QOrder % 2 && !hasBoard ? -kAside : kAside;
        put(Str(town == 2 ? "places/square/city_" : "places/square/", PictureWords::towns.Find(name)->floor), kMiddle,
            2312, look.squareTint);
        if (!hasBoard) put(Look::BesideParty(*region), kMiddle - side, kFoot, look.light, kSize);
        put(Str("places/square/", name), kMiddle + side, kFoot, look.light, kSize);
    }
    put("places/edge/" + around, kMiddle, kSquareTop + kSquareHeight, look.light);
    return layers;
}

// Copies of what closes on itself, side by side from `left` on, each as wide as this share of the whole. Nothing
// reaches over its own sides.
std::shared_ptr<const Picture> SideBySide(std::shared_ptr<const Picture> drawing, float left, float share) {
    const int width = drawing->Width(), height = drawing->Height();
    const auto paint = [drawing = std::move(drawing), left, share](Picture& onto, Rect area, Color tint) {
        Drawing::Part::AtOnce(onto, [&] {
            const float top = std::max(0.f, area.y), high = std::min(float(onto.Height()), area.y + area.height) - top;
            if (high <= 0) return;
            const float wide = std::round(area.width * share), first = std::round(area.width * left);
            Picture seen{int(wide), int(high)};
            drawing->DrawOnto(seen, {0, area.y - top, wide, area.height}, tint);
            for (float x = first > 0 ? first - wide : 0; x < area.width; x += wide)
                seen.DrawOnto(onto, {area.x + x, top, wide, high});
        });
    };
    return std::make_shared<Picture>(width, height, paint);
}

// What covers the ground where no town is, from behind: how the land lies, its paths and what grows there. Measures are
// units of the screen. The recruits' trail has all of it for itself.
Layers Wild(const Ref<QuYu>& region, const LandscapeLook& look, bool isTrail) {
    constexpr float kRows[] = {922, 1350, 1792};  // the feet of the targets
    const size_t place = region ? PlaceOf(*region) : 0, form = region && !isTrail ? FormOf(*region) : 0;
    const Bands bands = region && !isTrail ? BandsOf(*region, look) : Bands{};
    Layers layers;
    const auto push = [&](std::shared_ptr<const Picture> drawing, float y, Color tint, int columns) {
        const float height = float(drawing->Height()) * 2 / kLandscapeHeight;
        constexpr int kColumns = int(Look::kColumns);
        if (const int first = (columns + kColumns) % kColumns; first > 0)
            drawing = SideBySide(std::move(drawing), float(first) / kColumns, 1);
        layers.push_back({std::move(drawing), tint, {0, y / kLandscapeHeight, 1, height}});
    };
    const auto add = [&](const std::string& picture, float y, std::string_view tint, int columns = 0) {
        push(Pictures::Get("places/" + picture), y, ColorOf(tint), columns);
    };
    const auto addBands = [&](bool isOver) {
        for (size_t i = 0; i < bands.size(); ++i) {
            if (!bands[i].look || bands[i].look->isOver != isOver) continue;
            const Picture::Layer lie = LieLayer(bands[i], look);
            // All bands are drawn with their way where the first one of the towns is.
            push(lie.picture, kRows[i], lie.tint, kLanes[form][i] - kLanes[0][0]);
        }
    };
    addBands(false);
    const std::string around = look.PlaceFor("", false);
    std::string street(isTrail ? "trail" : PictureWords::streets.Find(around)->street);
    if (street == "path") street = region ? PathOf(region->QName, place, form, look.ground) : "path1";
    const bool isOnWater = bands[0].look && bands[0].look->isWhole && bands[0].look->colour == "water";
    const bool isOfGround = street == "meadow" || isOnWater;  // snow on the ice, mud in a swamp
    add("street/" + street, 880, isOfGround ? look.groundTint : look.squareTint);
    addBands(true);
    const LieLook* first = place % 3 ? bands[place % 2].look : nullptr;  // else the land's own
    add(Str("near/", first ? first->near : look.near), 590, look.nearTint);
    const size_t groves = place % 2 * std::size(kRows);  // in two forms
    for (size_t i = 0; i < std::size(kRows); ++i) {
        constexpr float kAbove = 420;
        const LieLook* behind = i > 0 ? bands[i - 1].look : nullptr;
        const int columns = i > 0 ? kLanes[form][i - 1] - kLanes[0][i - 1] : int(form);
        if (!behind || behind->hasTrees)
            add(Str("front/", around, groves + i + 1), kRows[i] - kAbove, look.groundTint, columns);
    }
    return layers;
}

// A landscape while it is put together, from behind. Measures are units of the screen.
struct Scenery {
    std::string_view name;
    Ref<QuYu> region;
    const LandscapeLook& look;
    int town;  // 0: the wild
    Outlook outlook = OutlookOf(region);
    std::string_view people = look.BuildersFor(region ? std::string_view(region->QZhenYing) : "");
    Layers layers = {};

    Color Lit(Color color) const {
        return {color.r * outlook.hour.r, color.g * outlook.hour.g, color.b * outlook.hour.b, color.a};
    }
    void Add(const std::string& picture, float y, std::string_view tint = "white", float alpha = 1) {
        const auto drawing = Pictures::Get("places/" + picture);
        Color color = ColorOf(tint);
        color.a = alpha;
        layers.push_back(
            {drawing, Lit(color), {0, y / kLandscapeHeight, 1, float(drawing->Height()) * 2 / kLandscapeHeight}});
    }
    void Put(const std::string& picture, float middle, float foot, float scale, std::string_view tint) {
        const auto drawing = Pictures::Get(picture);
        const float width = float(drawing->Width()) * 2 * scale, height = float(drawing->Height()) * 2 * scale;
        layers.push_back({drawing,
                          Lit(ColorOf(tint)),
                          {(middle - width / 2) / kLandscapeWidth, (foot - height) / kLandscapeHeight,
                           width / kLandscapeWidth, height / kLandscapeHeight}});
    }
    void PutOnHill(const std::string& picture, float middle, float hill, float scale, std::string_view hillTint);
    void AddSight(const std::string& sight);
    void AddLandmark(const std::string& landmark, bool isOnHill);
    void AddLand(bool isFought);
    void AddTown(const TownLook& own);
    void AddHouses();
};

constexpr float kHillFoot = 900, kBelow = 30;  // what stands on a hill stands in its shadow

// So high, with its grass before it; 0: there is no hill.
void Scenery::PutOnHill(const std::string& picture, float middle, float hill, float scale, std::string_view hillTint) {
    constexpr size_t kFeet = 2;  // for each ground
    Put(picture, middle, kHillFoot - hill + kBelow * scale, scale, look.light);
    if (hill == 0) return;
    const std::string grass = Str("places/landmark/foot_", look.ground, size_t(region->QOrder) % kFeet + 1);
    const float wide = float(Pictures::Get(picture)->Width()) / float(Pictures::Get(grass)->Width());
    Put(grass, middle, kHillFoot - hill + (kBelow + 100 * wide) * scale, wide * scale, hillTint);
}

// In the wild neighbours have hills of other heights, colours and shapes.
void Scenery::AddSight(const std::string& sight) {
    constexpr float kRises[] = {1.05f, 1.3f, 0.95f, 1.2f, 1.1f};
    constexpr size_t kHills = 4;  // for each ground
    const auto order = size_t(region->QOrder);
    const float rise = kRises[order % std::size(kRises)], middle = Look::LandmarkX(*region);
    const std::string_view tints[] = {look.groundTint, look.middleTint, look.squareTint};
    const std::string_view tint = tints[order / 2 % std::size(tints)];
    const std::string hill = sight.starts_with(kLow) ? "places/landmark/slope"
                                                     : Str("places/landmark/hill_", look.ground, order % kHills + 1);
    // What reaches over a side goes on at the other one.
    for (const float side : {-kLandscapeWidth, 0.f, kLandscapeWidth})
        Put(hill, middle + side, kHillFoot, 1.2f * rise, tint);
    PutOnHill(sight, middle, 206 * rise, 0.6f + 0.55f * outlook.size, tint);  // some stand further off
}

// It stands in the capital, where there is one: other towns see it from afar.
void Scenery::AddLandmark(const std::string& landmark, bool isOnHill) {
    constexpr float kHead = 236;  // above that lies the hub's header
    const float middle = float(look.landmarkX) + outlook.aside, hill = isOnHill ? 330 : 0;
    if (isOnHill) Put(Str("places/town/hill", region->QOrder % 3 + 1), middle, kHillFoot, 1, look.middleTint);
    const float room = (kHillFoot + kBelow - hill - kHead) / (float(Pictures::Get(landmark)->Height()) * 2);
    const bool isFar = town == 1 && std::ranges::any_of(tables::regions.Rows(), [this](const RegionRow& row) {
                           return row.map == region->QMapName && row.city == 2;
                       });
    PutOnHill(landmark, middle, hill, std::min((isFar ? 0.36f : 0.9f) * outlook.size, room), look.middleTint);
}

// What a place is called after takes the landmark's place, but not where one fights.
void Scenery::AddLand(bool isFought) {
    Add(Str("far/", look.far), 380, look.farTint);
    Add("weather/haze", 560, look.haze, 0.8f);
    Add(Str("middle/", look.middle), 480, look.middleTint);
    const std::string sight = isFought ? "" : SightOf(name);
    const std::string landmark = Str("places/landmark/", region ? std::string_view(region->QMapName) : look.map);
    const bool hasSight = Pictures::Exists(sight), isOnHill = hasSight || (town > 0 && !isFought);
    const auto addHaze = [this] { Add("weather/haze", 570, look.haze, 0.45f); };
    if (isOnHill) addHaze();  // the hill is near
    if (hasSight) AddSight(sight);
    else if (Pictures::Exists(landmark)) AddLandmark(landmark, isOnHill);
    // Its roofs reach up the hill, but not to what stands on it.
    if (const std::string own = Str("town/", name); town > 0)
        Add(Pictures::Exists("places/" + own) ? own : Str(town == 2 ? "town/city_" : "town/", people), 440, look.light);
    if (!isOnHill) addHaze();
}

void Scenery::AddTown(const TownLook& own) {
    constexpr float kNear = 558;  // behind the wall, below whose foot nothing may show
    if (own.lay.empty()) Add(Str("street/", PictureWords::streets.Find(people)->street), 880, look.squareTint);
    else Add(Str("lay/", own.lay), 880, look.light);
    Add(Str("near/", look.near), kNear, look.nearTint);
    Add(Str("front/", own.lay.empty() ? people : own.lay), 640, look.light);
    // What the town lives on, behind its second street and its third. Each begins where a lane comes down, and what
    // reaches over a side of the picture goes on at the other one.
    constexpr float kColumn = kLandscapeWidth / Look::kColumns;
    for (const auto& [behind, lane, foot] : {std::tuple(own.second, 3 * kColumn, 1344), {own.third, kColumn, 1766}})
        for (const float side : {-0.5f, 0.5f})
            if (!behind.empty())
                Put(Str("places/behind/", behind), lane + side * kLandscapeWidth, float(foot), 1, look.light);
}

// Without its targets a town still has houses.
void Scenery::AddHouses() {
    constexpr std::string_view kHouses[] = {"旅店", "民房1", "铁匠铺", "民房2", "工匠大厅"};
    constexpr float kFoot = 950, kSize = 0.88f, kBoard = 512;
    for (size_t i = 0; i < std::size(kHouses); ++i) {
        const BuildingLook& house = *PictureWords::FindBuilding(kHouses[i]);
        const std::string body = Str("places/body/", house.body), own = Str(body, "_", people);
        const float middle = kLandscapeWidth * (float(i) + 0.5f) / std::size(kHouses);
        Put(Pictures::Exists(own) ? own : body, middle, kFoot, kSize, look.light);
        const float size = house.signSize, low = kBelow + house.signHeight - size / 2;
        if (size > 0)
            Put(Str("places/board/", house.word), middle + house.signX * kSize, kFoot - low * kSize,
                kSize * size / kBoard, look.light);
    }
}

// From the sky down to the streets. For a landscape that moves, each depth is a picture of its own, and a trail leads
// through the woods about a town.
enum Depth { kSky, kLand, kStreets, kWhole, kTrail };
Layers Landscape(std::string_view name, Depth wanted, bool isFought = false) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(name);
    const LandscapeLook& look = LandscapeOf(region, name);
    Scenery all = {name, region, look, region && wanted != kTrail ? region->QCityLevel : 0};
    const auto shows = [wanted](Depth depth) { return wanted == depth || wanted >= kWhole; };
    if (shows(kSky)) {
        all.Add(Str("sky/", look.sky), 0);
        if (look.weather == "clouds") all.Add("weather/clouds", 250);
    }
    if (shows(kLand)) all.AddLand(isFought);
    if (!shows(kStreets)) return all.layers;
    all.Add(Str("ground/", look.ground), 880, look.groundTint);
    if (const TownLook* own = all.town > 0 ? PictureWords::towns.Find(name) : nullptr) all.AddTown(*own);
    else
        for (Picture::Layer& layer : Wild(region, look, wanted == kTrail)) {
            layer.tint = all.Lit(layer.tint);
            all.layers.push_back(std::move(layer));
        }
    if (wanted == kWhole && all.town > 0) all.AddHouses();
    if (look.weather == "mist") all.Add("weather/mist", 700, look.haze);
    return all.layers;
}
Layers Landscape(std::string_view name) {
    Layers layers = Landscape(name, kWhole);
    for (Picture::Layer& layer : Square(name)) {
        layer.area.y = (kSquareTop + layer.area.y * kSquareHeight) / kLandscapeHeight;
        layer.area.height *= kSquareHeight / kLandscapeHeight;
        layers.push_back(std::move(layer));
    }
    return layers;
}
Layers Sky(std::string_view name) { return Landscape(name, kSky); }
Layers Land(std::string_view name) { return Landscape(name, kLand); }
Layers Streets(std::string_view name) { return Landscape(name, kStreets); }
Layers Trail(std::string_view name) { return Landscape(name, kTrail); }

constexpr float kGroundWidth = 1944, kGroundHeight = 3600;

// As large as there is room for, behind the enemy, with a shadow.
void PutBehind(Layers& layers, std::shared_ptr<const Picture> picture, Color tint, float middle, Vec2 room,
               float foot) {
    const float width = float(picture->Width()), height = float(picture->Height());
    const float scale = std::min(room.x / width, room.y / height);
    const Vec2 size = {width * scale / kGroundWidth, height * scale / kGroundHeight};
    constexpr float kBelow = 15;  // the picture's lower edge lies so many pixels below what it shows
    const float left = middle - size.x / 2, low = foot / kGroundHeight, edge = low + kBelow * scale / kGroundHeight;
    layers.push_back({Pictures::Get("look/glow"),
                      {0.05f, 0.04f, 0.08f, 0.5f},
                      {left - size.x * 0.1f, low - 0.012f, size.x * 1.2f, 0.02f}});
    layers.push_back({std::move(picture), tint, {left, edge - size.y, size.x, size.y}});
}

// A dungeon's own ground; what has become of it comes first: "牙医洞_腐化".
const GroundLook* FindDungeon(std::string_view name) {
    constexpr std::string_view kFolder = "副本/";
    if (!name.starts_with(kFolder)) return nullptr;
    name.remove_prefix(kFolder.size());
    const size_t end = std::min(name.find('_'), name.size());
    const GroundLook* later = PictureWords::grounds.Find(name.substr(std::min(end + 1, name.size())));
    return later ? later : PictureWords::grounds.Find(name.substr(0, end));
}

// Under the sky lies the land as one sees it from its streets, smaller, and its landmark stands where the field begins.
// In the wild one sees there how the land lies.
Layers Ground(std::string_view name) {
    Layers layers;
    if (const GroundLook* own = FindDungeon(name)) {
        layers.push_back({Pictures::Get(Str("places/battle/", own->ground))});
        PutBehind(layers, Pictures::Get(Str("places/", own->piece)), {0.86f, 0.86f, 0.92f}, 0.5f, {1400, 680}, 930);
        return layers;
    }
    constexpr float kAway = 0.6f, kStreets = 900, kEdge = 420;  // where the streets begin, there and here
    constexpr float kHigh = kLandscapeHeight / kGroundHeight;
    layers = Landscape(name, kSky);
    for (Picture::Layer& each : layers)
        each.area = {0, each.area.y * kHigh - 300 / kGroundHeight, 1, each.area.height * kHigh};
    Picture::Layer landmark;
    for (Picture::Layer& each : Landscape(name, kLand, true)) {
        if (each.area.width < 1) {
            landmark = each;
            continue;
        }
        const float top = (kEdge + (each.area.y * kLandscapeHeight - kStreets) * kAway) / kGroundHeight;
        layers.push_back(
            {SideBySide(each.picture, 0, kAway), each.tint, {0, top, 1, each.area.height * kAway * kHigh}});
    }
    const auto region = Map_BaseManager::CreateQuYuObjByName(name);
    const LandscapeLook& look = LandscapeOf(region, name);
    layers.push_back({Pictures::Get(Str("places/battle/floor_", look.ground)), ColorOf(look.groundTint)});
    if (region && region->QCityLevel <= 0) {  // behind the enemy lies what the place is called after
        const Band band = BandsOf(*region, look)[PlaceOf(*region) % 2];
        const Picture::Layer lie = LieLayer(band, look);
        const float top = (kEdge + 10) / kGroundHeight, high = float(lie.picture->Height()) * 2 * kAway / kGroundHeight;
        layers.push_back({SideBySide(lie.picture, 0, kAway), lie.tint, {0, top, 1, high}});
        if (band.look->isOver) landmark = {};  // it would stand in the water, or in the crops
    }
    if (landmark.picture) {
        const float middle = std::clamp(landmark.area.x + landmark.area.width / 2, 0.2f, 0.8f);
        PutBehind(layers, landmark.picture, landmark.tint, middle, {560, 350}, 590);
    }
    layers.push_back({Pictures::Get("places/battle/light")});
    layers.push_back({Pictures::Get(Str("places/battle/sides_", look.battle)), ColorOf(look.light)});
    return layers;
}

constexpr Folder kFolders[] = {
    {"img_jianzhu", Building, 256, 256},
    {"hanging", Hanging, 256, 256},
    {"outside", Outside, 256, 256},
    {"house", House, int(kHouseWidth / 2), int(kHouseHeight / 2)},
    {"inside", Inside, int(kLandscapeWidth / 2), int(kLandscapeHeight / 2)},
    {"img_background", Landscape, int(kLandscapeWidth / 2), int(kLandscapeHeight / 2)},
    {"trail", Trail, int(kLandscapeWidth / 2), int(kLandscapeHeight / 2)},
    {"sky", Sky, int(kLandscapeWidth / 2), int(kLandscapeHeight / 2)},
    {"land", Land, int(kLandscapeWidth / 2), int(kLandscapeHeight / 2)},
    {"streets", Streets, int(kLandscapeWidth / 2), int(kLandscapeHeight / 2)},
    {"square", Square, int(kLandscapeWidth / 2), int(kSquareHeight / 2)},
    {"ground", Ground, int(kGroundWidth / 2), int(kGroundHeight / 2)},
};

}  // namespace

std::span<const Folder> Look::Places() { return kFolders; }

size_t Look::FirstColumn(const QuYu& region) { return PlaceOf(region) % kColumns; }

int Look::LaneTo(size_t street, const QuYu& region) {
    return street > 0 ? kLanes[FormOf(region)][street - 1] : -int(kColumns);
}

std::string Look::BesideParty(const QuYu& region) {
    const LandscapeLook* land = PictureWords::landscapes.Find(region.QMapName);
    const std::string people(land->BuildersFor(region.QZhenYing));
    std::vector<std::string> found = {"places/square/tree_" + people};
    for (std::string_view things = PictureWords::streets.Find(people)->things; !things.empty();)
        if (const std::string thing = Str("places/yard/", TakeUntil(',', things)); IsLarge(thing))
            found.push_back(thing);
    return found[PlaceOf(region) % found.size()];
}

bool Look::IsLarge(const std::string& thing) {
    constexpr int kLarge = 300;  // units
    return Pictures::Get(thing)->Width() * 2 > kLarge;
}

float Look::LandmarkX(const QuYu& region) {
    constexpr float kInTheWild[] = {1361, 583, 972};
    if (region.QCityLevel <= 0) return kInTheWild[size_t(region.QOrder) % std::size(kInTheWild)];
    const LandscapeLook* look = PictureWords::landscapes.Find(region.QMapName);
    return look ? float(look->landmarkX) : kLandscapeWidth / 2;
}
