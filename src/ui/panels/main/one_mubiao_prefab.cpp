#include "ui/panels/main/one_mubiao_prefab.h"

#include <algorithm>
#include <cmath>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "core/MyTool.h"
#include "engine/Picture.h"
#include "engine/Utf8.h"
#include "game/Kinds.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "ui/look/Look.h"

namespace {

const Register<one_mubiao_prefab> registered;

constexpr float kWidth = 360;
constexpr float kBelow = 150;      // from the feet down: room for a name of two lines
constexpr float kFootOfBody = 30;  // a body's feet stand this far above its picture's lower edge
constexpr float kPerson = 244;     // how high somebody is
constexpr float kPersonWidth = 134;
constexpr float kWithoutNames = 350;  // so high above the feet begin the names of those behind
constexpr std::string_view kTiers[] = {"#6f7f52", "#8f8a3c", "#b8812c", "#b0501c", "#9a2b2b", "#7a2c8a"};

using Target = QuYuMuBiao;

// Talked to like somebody, but a thing.
bool IsClue(const Target& target) { return target.MImg_path == "Hero_Face/任务线索"; }
bool IsPerson(const Target& target) { return target.MType == MuBiaoType::NPC && !IsClue(target); }

// What a target stands in, and where its own picture is seen there: its middle from the foot, in units.
struct Stand {
    std::string_view body;
    float x = 0, height = 0, size = 0;  // the height is that of its feet, if one sees them
    bool looksOut = false;              // from behind
    int whole = 0;                      // how many one sees down to the feet
};

// How a pack lives, from alone to most of all. Its word tells: a lair that grew out of a beaten camp is but of a camp's
// tier.
int PackOf(const Target& target) {
    constexpr std::pair<std::string_view, int> kWords[] = {{"营地", 4}, {"老巢", 5}, {"圣地", 6}, {"深渊", 6}};
    if (target.MName.starts_with(target.MName_base))
        for (const auto& [word, pack] : kWords)
            if (std::string_view(target.MName).substr(target.MName_base.size()).starts_with(word)) return pack;
    return std::clamp(target.MNanDu_jujidian, 1, 6);
}

Stand StandOf(const Target& target) {
    static constexpr Stand kPacks[] = {{"camp1", 0, 0, 160, true, 1},     {"camp2", 0, 0, 158, true, 2},
                                       {"camp3", -24, -8, 154, false, 3}, {"camp4", -34, -8, 158, false, 2},
                                       {"camp5", -20, -8, 160, false, 3}, {"camp6", -20, -8, 160, false, 3}};
    const Text& type = target.MType;
    if (type == MuBiaoType::聚集点) return kPacks[PackOf(target) - 1];
    if (type == MuBiaoType::资源点) {
        const std::string_view body = one_mubiao_prefab::BodyOfFind(target.MName);
        return body == "fish" ? Stand{body, 0, 42, 80} : Stand{body, 0, 100, 150};  // it is in its water
    }
    if (type == MuBiaoType::稀有 || type == MuBiaoType::异兽) return {"rare", 0, 170, 220};
    if (type.starts_with("任务点") || IsClue(target)) return {"wagon", 0, 130, 190, true};
    const std::string_view picture = std::string_view(target.MImg_path).substr(target.MImg_path.find('/') + 1);
    const BuildingLook* look = PictureWords::FindBuilding(picture);
    return look ? Stand{look->body, look->signX, look->signHeight, look->signSize} : Stand{"post", 0, 146, 172};
}

const LandscapeLook* LandOf(const Target& target) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(target.MQuYuName);
    return region ? PictureWords::FindLandscape(region->QName, region->QMapName) : nullptr;
}

// What lives about a body: where its smoke or its fire begins, from the foot.
struct Hearth {
    std::string_view body;
    float x = 0, height = 0;
};
constexpr Hearth kChimneys[] = {
    {"cottage", 84, 350}, {"farmhouse", -90, 350}, {"inn", -96, 350}, {"smithy", 92, 350}, {"workshop", 70, 350}};
constexpr Hearth kFires[] = {{"camp3", 140, -14}, {"camp4", 158, -14}, {"camp5", 176, -14}, {"camp6", 176, -14}};

// Each people builds its own houses, camps are of what the ground gives, and fish swims in a tub in towns.
std::string BodyOf(const Target& target, std::string_view body) {
    std::string path = Str("places/body/", body);
    if (const LandscapeLook* land = LandOf(target)) {
        const auto region = Map_BaseManager::CreateQuYuObjByName(target.MQuYuName);
        const std::string_view where = region->QCityLevel > 0 ? "town" : "";
        for (const std::string_view kind : {land->BuildersFor(region->QZhenYing), land->ground, where})
            if (const std::string own = Str(path, "_", kind); Pictures::Exists(own)) return own;
    }
    return path;
}

// The same in another folder of pictures (Look.h)
std::string Moved(std::string_view path, std::string_view from, std::string_view to) {
    return path.starts_with(from) ? Str(to, path.substr(from.size())) : std::string(path);
}

// In units, as it was drawn
Vec2 SizeOf(const std::string& path) {
    const auto picture = Pictures::Get(path);
    return {float(picture->Width()) * Image::kUnitsPerPixel, float(picture->Height()) * Image::kUnitsPerPixel};
}

}  // namespace

std::string_view one_mubiao_prefab::BodyOfFind(std::string_view name) {
    static constexpr std::pair<std::string_view, std::string_view> kBodies[] = {
        {GoodsType::草药, "herb"}, {GoodsType::矿物, "ore"}, {GoodsType::鱼货, "fish"}, {GoodsType::宝箱, "chest"}};
    if (const auto goods = Goods_BaseManager::CreateGoodsBaseByName_base(name))
        for (const auto& [type, body] : kBodies)
            if (goods->GType == type) return body;
    return "herb";
}

std::vector<std::string> one_mubiao_prefab::ThingsOf(const QuYu& region) {
    const LandscapeLook* land = PictureWords::landscapes.Find(region.QMapName);
    if (!land) return {};
    const std::string here = land->PlaceFor(region.QZhenYing, region.QCityLevel > 0);
    const auto inTurn = [&region](std::string_view list) {
        std::vector<std::string> things;
        while (!list.empty()) things.push_back(Str("places/yard/", TakeUntil(',', list)));
        std::ranges::rotate(things, things.begin() + region.QOrder * 3 % std::ssize(things));
        return things;
    };
    std::vector<std::string> things = inTurn(PictureWords::streets.Find(here)->things);
    if (region.QCityLevel > 0) std::erase(things, Look::BesideParty(region));
    else if (const LieLook* lie = PictureWords::FindLie(region.QName)) {
        const std::vector<std::string> own = inTurn(lie->things);
        things.insert(things.begin(), own.begin(), own.end());
    }
    return things;
}

float one_mubiao_prefab::ScaleFor(const Target& target, float room) {
    return IsPerson(target) ? 1 : std::min(1.f, room / SizeOf(BodyOf(target, StandOf(target).body)).y);
}

float one_mubiao_prefab::LoadBody(const Target& target, float scale) {
    const Stand stand = StandOf(target);
    const std::string body = BodyOf(target, stand.body);
    const Vec2 size = SizeOf(body);
    const auto place = [](Image& image, const std::string& picture, Vec2 drawn, Vec2 middle) {
        image.GetObject().SetActive(true);
        image.SetPicture(picture);
        image.GetObject().SetBox({.left = kWidth / 2 + middle.x - drawn.x / 2,
                                  .bottom = kBelow + middle.y - drawn.y / 2,
                                  .width = drawn.x,
                                  .height = drawn.y});
    };
    place(*img_body, body, size * scale, {0, (size.y / 2 - kFootOfBody) * scale});
    img_body->SetTint(light);
    halfWidth = size.x * scale / 2;
    img_fengche->SetTint(light);
    if (stand.body == "mill")
        place(*img_fengche, "places/body/mill_sails", SizeOf("places/body/mill_sails") * scale, {0, 300 * scale});
    const auto burn = [&](const auto& hearths, Image& image, const std::string& picture) {
        const auto* hearth = std::ranges::find(hearths, stand.body, &Hearth::body);
        if (hearth == std::end(hearths)) return;
        const Vec2 drawn = SizeOf(picture) * scale;
        place(image, picture, drawn, Vec2{hearth->x, hearth->height} * scale + Vec2{0, drawn.y / 2});
    };
    constexpr std::string_view kWithChimneys[] = {"", "_dwarf", "_snow", "_copper"};
    if (std::ranges::any_of(kWithChimneys, [&](auto people) { return body.ends_with(Str(stand.body, people)); }))
        burn(kChimneys, *img_yan, "places/body/smoke");
    burn(kFires, *img_huo, "places/body/fire");
    const std::string figure = stand.whole == 0   ? "Outdoors/"
                               : stand.whole == 1 ? "Standing/"
                                                  : Str("Pack/", stand.whole, "/");
    const std::string picture =
        Moved(Moved(Moved(target.MImg_path, "Hero_Face/", figure), "Img_Goods/", "Piece/"), "Img_JianZhu/", "Hanging/");
    const bool hangs = picture.starts_with("Hanging/");
    const float own = stand.size * std::sqrt(scale) * (hangs ? 0.94f : 1);  // small houses have larger signs
    const Vec2 drawn = stand.whole == 0 ? Vec2{own, own} : Vec2{stand.whole > 1 ? 2 * own : own, own * 1.5f};
    const float foot = stand.whole == 0 ? 0 : drawn.y / 2;
    // What hangs does so from its upper edge.
    const float height = hangs ? (stand.height + stand.size / 2 + 6) * scale - own / 2 : stand.height * scale + foot;
    if (own > 0) place(stand.looksOut ? *img_hou : *img_qian, picture, drawn, {stand.x * scale, height});
    return (size.y - kFootOfBody) * scale;
}

void one_mubiao_prefab::LoadMuBiao(const Target& target, const std::string& name, Vec2 foot, float scale) {
    const bool isPerson = IsPerson(target);
    const LandscapeLook* land = LandOf(target);
    light = land ? MyTool::ChangeColor(land->light) : Color{};
    for (Image* part : {&*img_zuo, &*img_you, &*img_yan, &*img_hou, &*img_body, &*img_fengche, &*img_qian, &*img_huo})
        part->GetObject().SetActive(false);
    halfWidth = kPersonWidth * scale / 2;
    img_ren->GetObject().SetActive(isPerson);
    if (isPerson) {
        constexpr float kDrawn = 248, kSole = 5;  // below the feet
        img_ren->SetPicture(Moved(target.MImg_path, "Hero_Face/", "Standing/"));
        img_ren->GetObject().SetBox({.left = (kWidth - kDrawn * scale / 1.5f) / 2,
                                     .bottom = kBelow - kSole * scale,
                                     .width = kDrawn * scale / 1.5f,
                                     .height = kDrawn * scale});
    }
    const float high = isPerson ? kPerson * scale : std::max(LoadBody(target, scale), kPerson);
    constexpr float kLandmark = 220, kFirstStreet = 1000;
    // Over his head, or over a house's roof. Where that hides the names behind, it hangs at the left of the roof and
    // leaves the gable free.
    Box mark = img_mark->GetObject().GetBox();
    const float above = high - 38;
    const bool hidesNames = foot.y > kFirstStreet && above + mark.height > kWithoutNames;
    mark.left = (kWidth - mark.width) / 2 - (hidesNames ? halfWidth * 0.45f : 0);
    mark.bottom = kBelow + (hidesNames ? kWithoutNames - mark.height : above);
    img_mark->GetObject().SetBox(mark);
    if (foot.y > kFirstStreet || (land && std::abs(foot.x - float(land->landmarkX)) < kLandmark))
        img_yan->GetObject().SetActive(false);  // it would hide names, or the landmark behind it would seem to burn
    constexpr std::string_view kDark[] = {"dusk", "night", "aurora"};
    const bool isLit =
        land && std::ranges::find(kDark, land->sky) != std::end(kDark) && target.MType == MuBiaoType::建筑;
    img_guang->GetObject().SetActive(isLit);
    if (isLit) {
        constexpr float kAround = 1.35f;  // it reaches beyond the walls, so that they stand out from the dark land
        const float wide = 2 * halfWidth * kAround, tall = high * kAround;
        img_guang->GetObject().SetBox(
            {.left = (kWidth - wide) / 2, .bottom = kBelow + (high - tall) / 2, .width = wide, .height = tall});
    }
    const bool isPack = target.MType == MuBiaoType::聚集点;
    text_name->wraps = !isPack;  // its lines are its parts
    text_name->SetText(name);
    Box tag = tran_name->GetBox();
    tag.top = high + 8;  // from there it grows downwards
    tran_name->SetBox(tag);

    tran_jibie->SetActive(isPack);
    if (isPack) {
        tran_jibie->Get<Image>().SetTint(MyTool::ChangeColor(kTiers[std::clamp(target.MNanDu_jujidian, 1, 6) - 1]));
        tran_jibie->Get<Label>("comText").SetText(Str(target.MNanDu_jujidian));
        // It stands at their feet, on the left, as far as the screen reaches.
        constexpr float kAlone = 66, kTogether = 138, kMargin = 6;
        Box shield = tran_jibie->GetBox();
        shield.left = kWidth / 2 - (target.MNanDu_jujidian == 1 ? kAlone : kTogether) * scale - shield.width;
        shield.left = std::max(shield.left, kWidth / 2 - foot.x + kMargin);
        shield.bottom = kBelow - 12;
        tran_jibie->SetBox(shield);
    }
    GetObject().SetBox({.left = foot.x - kWidth / 2, .top = foot.y - high, .width = kWidth, .height = high + kBelow});
}

void one_mubiao_prefab::ShowMark(const char* mark) {
    img_mark->SetPicture(mark);
    img_mark->GetObject().SetActive(*mark != 0);
}

void one_mubiao_prefab::ShowBeside(const std::string& picture, float away, float scale) {
    constexpr float kBehind = 10, kFootOfThing = 20;
    Image& image = away < 0 ? *img_zuo : *img_you;
    const Vec2 size = SizeOf(picture) * scale;
    image.SetPicture(picture);
    image.SetTint(light);
    image.GetObject().SetActive(true);
    image.GetObject().SetBox({.left = kWidth / 2 + away - size.x / 2,
                              .bottom = kBelow + kBehind - kFootOfThing * scale,
                              .width = size.x,
                              .height = size.y});
}

void one_mubiao_prefab::ShowFuWu(const std::string& fuWu) {
    constexpr float kPennant = 210;
    if (!fuWu.empty()) halfWidth = kPennant;
    tran_fuwu->SetActive(!fuWu.empty());
    tran_fuwu->Get<Label>("comText").SetText(fuWu);
}
