#include "ui/panels/main/one_mubiao_prefab.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "core/MyTool.h"
#include "engine/Picture.h"
#include "game/Kinds.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "ui/look/Townsfolk.h"

namespace {

const Register<one_mubiao_prefab> registered;

constexpr float kWidth = 360;
constexpr float kBelow = 150;      // from the feet down: room for a name of two lines
constexpr float kFootOfBody = 30;  // a body's feet stand this far above its picture's lower edge
constexpr float kPerson = 290;     // how high somebody is
constexpr std::string_view kTiers[] = {"#6f7f52", "#8f8a3c", "#b8812c", "#b0501c", "#9a2b2b", "#7a2c8a"};

using Target = QuYuMuBiao;

// Talked to like somebody, but a thing.
bool IsClue(const Target& target) { return target.MImg_path == "Hero_Face/任务线索"; }
bool IsPerson(const Target& target) { return target.MType == MuBiaoType::NPC && !IsClue(target); }
bool IsRound(const Target& target) {
    return target.MType == MuBiaoType::资源点 || target.MType == MuBiaoType::稀有 || target.MType == MuBiaoType::异兽;
}

std::string BodyOf(const Target& target) {
    if (target.MType == MuBiaoType::聚集点) return Str("camp", std::clamp(target.MNanDu_jujidian, 1, 6));
    if (target.MType == MuBiaoType::资源点) return std::string(one_mubiao_prefab::BodyOfFind(target.MName));
    if (IsRound(target)) return "rare";
    if (target.MType.starts_with("任务点") || IsClue(target)) return "wagon";
    const std::string_view picture = std::string_view(target.MImg_path).substr(target.MImg_path.find('/') + 1);
    const BuildingLook* building = PictureWords::FindBuilding(picture);
    return building ? std::string(building->body) : "post";
}

// In units, as it was drawn
Vec2 SizeOf(const std::string& path) {
    const auto picture = Pictures::Get(path);
    return {float(picture->Width()) * Image::kUnitsPerPixel, float(picture->Height()) * Image::kUnitsPerPixel};
}

// Faces on a front have a ground and a frame.
std::string Framed(std::string_view path) {
    constexpr std::string_view kFaces = "Hero_Face/";
    return path.starts_with(kFaces) ? Str("Portrait/", path.substr(kFaces.size())) : std::string(path);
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

float one_mubiao_prefab::LoadBody(const Target& target, float room) {
    const std::string body = BodyOf(target);
    const Vec2 size = SizeOf("places/body/" + body);
    const float scale = std::min(1.f, room / size.y);
    // Its middle comes to lie so far above the feet.
    const auto place = [scale](Image& image, const std::string& picture, Vec2 drawn, float middle) {
        image.SetPicture(picture);
        Box box = image.GetObject().GetBox();
        box.width = drawn.x * scale;
        box.height = drawn.y * scale;
        box.bottom = kBelow + (middle - drawn.y / 2) * scale;
        image.GetObject().SetBox(box);
    };
    place(*img_body, "places/body/" + body, size, size.y / 2 - kFootOfBody);
    const bool isMill = body == "mill";
    img_fengche->GetObject().SetActive(isMill);
    if (isMill) place(*img_fengche, "places/body/mill_sails", SizeOf("places/body/mill_sails"), 300);

    Box sign = img_fang->GetObject().GetBox();
    sign.bottom = kBelow + (body == "post" ? 146 : 98) - sign.height / 2;
    img_fang->GetObject().SetBox(sign);
    return (size.y - kFootOfBody) * scale;
}

void one_mubiao_prefab::LoadMuBiao(const Target& target, const std::string& name, Vec2 foot, float room) {
    const bool isPerson = IsPerson(target), isRound = IsRound(target);
    img_body->GetObject().SetActive(!isPerson);
    img_fengche->GetObject().SetActive(false);
    const float high = isPerson ? kPerson : std::max(LoadBody(target, room), kPerson);
    img_fang->GetObject().SetActive(!isPerson && !isRound);
    tran_yuan->SetActive(isRound);
    tran_ren->SetActive(isPerson);
    if (isPerson) {
        const Color cloth = MyTool::ChangeColor(Townsfolk::Ground(target.MName));
        tran_ren->Get<Image>("Image_di").SetTint(cloth);
        tran_ren->Get<Image>("Image_pifeng").SetTint(cloth);
        tran_ren->Get<Image>("Image").SetPicture(target.MImg_path);
    } else if (isRound) {
        tran_yuan->Get<Image>("Image").SetPicture(target.MImg_path);
    } else {
        img_fang->SetPicture(Framed(target.MImg_path));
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
    }
    GetObject().SetBox({.left = foot.x - kWidth / 2, .top = foot.y - high, .width = kWidth, .height = high + kBelow});
}

void one_mubiao_prefab::ShowMark(const char* mark) {
    img_mark->SetPicture(mark);
    img_mark->GetObject().SetActive(*mark != 0);
}

void one_mubiao_prefab::Live(float time, float passed) {
    constexpr float kTurn = 24, kHeight = 10;  // degrees a second; units
    Object& sails = img_fengche->GetObject();
    if (sails.IsActive()) sails.SetRotation(std::fmod(sails.Rotation() + kTurn * passed, 360.f));
    const float turn = 2 * std::numbers::pi_v<float> * time / kWave;
    if (!Mark().empty()) img_mark->GetObject().SetOffset({0, -kHeight * (1 - std::cos(turn)) / 2});
}

void one_mubiao_prefab::ShowFuWu(const std::string& fuWu) {
    tran_fuwu->SetActive(!fuWu.empty());
    tran_fuwu->Get<Label>("comText").SetText(fuWu);
}
