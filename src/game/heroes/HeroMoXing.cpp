#include "game/heroes/HeroMoXing.h"

#include <algorithm>
#include <set>

#include "catalogues/Hero_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroRoster.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"

namespace {

using Base = Hero_base;
using JinHua = ModelJinHua;

constexpr int kLeastLingDaoLi = 5, kMostLingDaoLi = 100;  // of a fused one

// What a model has of its own; all else comes from equipment and passives.
bool IsOfModel(const shuxing::ShuXing& each) {
    using enum shuxing::Kind;
    return each.kind != 增强 && each.kind != 控抗 && each.kind != 另计 && each.field != &HShuXing::HFaChuan;
}

// Each attribute lies between those of the parents.
Ref<HShuXing> FuseShuXing(const HShuXing& one, const HShuXing& other) {
    const auto fused = New<HShuXing>();
    for (const auto& each : shuxing::kAll)
        if (each.field && IsOfModel(each))
            (*fused).*each.field = MyTool::RollDianOne(one.*each.field, other.*each.field);
    fused->HSuDu = Round(MyTool::RollDianOne(one.HSuDu, other.HSuDu), 2);
    return fused;
}

// What comes last on the sheets of fusion, in this order.
constexpr std::string_view kLast[] = {"反击",     "追击",     "反伤",         "闪避", "格挡",
                                      "格挡加成", "法术格挡", "法术格挡加成", "韧性"};

// A line for each attribute of two models.
template <class Line>
std::string Compare(const Base& one, const Base& other, Line line) {
    std::string text = line("领导力", float(one.HLingDaoLi), float(other.HLingDaoLi)) +
                       line("血脉", float(one.HXueMai), float(other.HXueMai));
    const auto add = [&](const shuxing::ShuXing& each) {
        text += line(MyTool::Replace(each.name, "恢复", "自然恢复"), each.In(*one.HShuXingObj),
                     each.In(*other.HShuXingObj));
    };
    for (const auto& each : shuxing::kAll)
        if (IsOfModel(each) && std::ranges::count(kLast, each.name) == 0) add(each);
    for (const std::string_view name : kLast) add(*shuxing::Find(name));
    return text;
}

template <class Value>
struct Bonus {
    std::string_view name, label;
    Value JinHua::*value;
    Value most;
};
constexpr Bonus<float> kZiZhi[] = {{"生命", "血", &JinHua::HZiZhi_xue, 0.1f},
                                   {"攻击", "攻", &JinHua::HZiZhi_gong, 0.1f},
                                   {"防御", "防", &JinHua::HZiZhi_fang, 0.1f}};
constexpr Bonus<int> kShuXing[] = {{"血量", "血量", &JinHua::HXue_base_add, 20},
                                   {"攻击", "攻击", &JinHua::HGong_base_add, 10},
                                   {"护甲", "护甲", &JinHua::HHuJia_base_add, 15},
                                   {"抗性", "抗性", &JinHua::HFang_base_add, 5}};

template <class Value, size_t count>
void Raise(JinHua& record, const Bonus<Value> (&bonuses)[count], std::string_view name, Value addValue) {
    for (const auto& bonus : bonuses)
        if (bonus.name == name) record.*bonus.value = std::min(record.*bonus.value + addValue, bonus.most);
}

}  // namespace

// --- Fused ---

void HeroManager::ReadModelRongHeList() {
    CunDangManager::ReadList<&CunDang::list_HeroModel_ronghe>();
    ClearFeiQiModel();
}

void HeroManager::ClearFeiQiModel() {
    if (IsRosterLost()) return;
    std::set<std::string_view> used;
    for (const auto& hObj : currCunDang.list_HeroSave) used.insert(hObj->HName_base);
    if (std::erase_if(currCunDang.list_HeroModel_ronghe,
                      [&](const auto& model) { return !used.contains(model->HName_model); }))
        Change<&CunDang::list_HeroModel_ronghe>();
}

Ref<Base> HeroManager::GetModelRongHeResult(const Base& hObj_base_1, const Base& hObj_base_2) {
    const Base &one = hObj_base_1, &other = hObj_base_2;
    const Base& looks = MyTool::Rolls(50) ? other : one;
    const std::string name = GetModelNameSuiJi(looks.HName_model);
    if (name.empty()) return {};
    const auto [cheap, dear] = std::minmax(one.HLingDaoLi, other.HLingDaoLi);
    const auto fused = New<Base>({
        .HSort = looks.HSort,
        .HZhiYe = one.HZhiYe,
        .HName_model = name,
        .HName_model_chushi = name,
        .HZhanWei = 1,
        .HLingDaoLi = std::clamp(MyTool::RollDianOne(cheap - 1, dear + 1), kLeastLingDaoLi, kMostLingDaoLi),
        .HSkill_ZhuDongStr = one.HSkill_ZhuDongStr,
        .HSkill_BeiDoneStr = one.HSkill_BeiDoneStr,
        .HSkill_JunTuanStr = one.HSkill_JunTuanStr,
        .HImg_face = looks.HImg_face,
        .HDiaoLuo = looks.HDiaoLuo,
        .HRongHeCount = one.HRongHeCount + other.HRongHeCount + 1,
    });
    fused->HXueMai = MyTool::RollDianOne(one.HXueMai, other.HXueMai);
    fused->HShuXingObj = FuseShuXing(*one.HShuXingObj, *other.HShuXingObj);
    Hero_BaseManager::SetHeroChuShiMaxZiZhi(*fused, 1, 1, 1, 1);
    return fused;
}

std::string HeroManager::GetRongHePingGuResult(const Base& hObj_base_zhu, const Base& hObj_base_fu) {
    const auto line = [](std::string_view name, float one, float other) -> std::string {
        if (one == other) return "";
        return Str("\n", Rust(name), "：", Azure(std::min(one, other)), " 到 ", Azure(std::max(one, other)));
    };
    return Str("职业：随机", Compare(hObj_base_zhu, hObj_base_fu, line),
               "\n主动技能：取主随从技能\n被动技能：取主随从技能\n军团技能：取主随从技能");
}

std::string HeroManager::GetRongHeResult(const Base& hObj_base_result, const Base& hObj_base_old) {
    const auto line = [](std::string_view name, float old, float now) -> std::string {
        if (old == 0 && now == 0) return "";
        const std::string text = Str("\n", Rust(name), "：", Moss(old));
        if (now == old) return text;
        const std::string change = Str(now > old ? "+" : "", Round(now - old, 2));
        return Str(text, " ", now > old ? Green(change) : Red(change));
    };
    return Str("职业：", Tinted("#930093", hObj_base_result.HZhiYe), Compare(hObj_base_old, hObj_base_result, line));
}

std::string HeroManager::GetModelNameSuiJi(std::string_view modelName) {
    constexpr int kMost = 999;
    for (int number = 1; number <= kMost; ++number)
        if (std::string name = Str(modelName, number); !Hero_BaseManager::HasModel(name)) return name;
    return "";
}

// --- Improved ---

List<Text> HeroManager::CreateKeYongModelNameList() {
    return {"狼",     "野猪", "蜘蛛",   "毒蛇",   "螃蟹", "乌龟",   "狗头人",
            "豺狼人", "鱼人", "野猪人", "石腭怪", "熊怪", "半人马", "树人"};
}

Ref<JinHua> HeroManager::GetModelJinHuaObjByMName(std::string_view mName) {
    if (const auto record = currCunDang.list_model_jinhua.Find(&JinHua::HName_base, mName)) return record;
    auto& records = Change<&CunDang::list_model_jinhua>();
    records.push_back(New<JinHua>({.HName_base = mName}));
    return records.back();
}

bool HeroManager::AddModelJinHuaJiFen(std::string_view mName, int addSocre) {
    const auto record = GetModelJinHuaObjByMName(mName);
    if (record->HSocre + addSocre < 0) return false;
    record->HSocre += addSocre;
    Change<&CunDang::list_model_jinhua>();
    return true;
}

void HeroManager::AddModelJinHuaZiZhi(std::string_view mName, std::string_view zizhiName, float addValue) {
    Raise(*GetModelJinHuaObjByMName(mName), kZiZhi, zizhiName, addValue);
    Change<&CunDang::list_model_jinhua>();
}

void HeroManager::AddModelJinHuaShuXing(std::string_view mName, std::string_view shuxingName, int addValue) {
    Raise(*GetModelJinHuaObjByMName(mName), kShuXing, shuxingName, addValue);
    Change<&CunDang::list_model_jinhua>();
}

// --- What its points buy ---

std::vector<HeroManager::TiSheng> HeroManager::GetTiSheng(const JinHua& model, std::string_view ware) {
    std::vector<TiSheng> parts;
    const auto add = [&](const auto& bonuses) {
        for (const auto& bonus : bonuses)
            parts.push_back({bonus.name, bonus.label, float(model.*bonus.value), float(bonus.most)});
    };
    if (ware == kZiZhiTiSheng) add(kZiZhi);
    if (ware == kShuXingTiSheng) add(kShuXing);
    return parts;
}

namespace {

std::vector<HeroManager::TiSheng> GetGrowing(std::string_view mName, std::string_view ware) {
    auto parts = HeroManager::GetTiSheng(*HeroManager::GetModelJinHuaObjByMName(mName), ware);
    std::erase_if(parts, [](const auto& part) { return part.value >= part.most; });
    return parts;
}

// Tells what has grown.
std::string Grow(const Text& mName, const Text& ware) {
    List<std::string_view> names;
    for (const auto& part : GetGrowing(mName, ware)) names.push_back(part.name);
    const std::string_view grown = MyTool::RollOneFromList(names);
    const bool isZiZhi = ware == HeroManager::kZiZhiTiSheng;
    if (isZiZhi) HeroManager::AddModelJinHuaZiZhi(mName, grown, 0.01f);
    else HeroManager::AddModelJinHuaShuXing(mName, grown, 1);
    return Str("模型 ", Tinted("#5B00AE", mName), " 的 ", Brown(grown), isZiZhi ? " 资质提升了" : " 属性提升了",
               Blue(isZiZhi ? "0.01" : "1"));
}

}  // namespace

Action HeroManager::DuiHuanJinHua(std::string_view mName, std::string_view ware, int count) {
    const Text model = mName, name = ware;
    const bool isGrowth = ware == kZiZhiTiSheng || ware == kShuXingTiSheng;
    const int price = std::ranges::find(kJinHuaDuiHuan, ware, &std::pair<const char*, int>::first)->second;
    const auto gained = New<Gained>();
    const auto refusal = [=] {
        return isGrowth || GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) > 0 ? "" : "包裹空间不足";
    };
    const auto lastRefusal = [=] { return isGrowth && GetGrowing(model, name).empty() ? "已经无法提升！" : ""; };
    const auto act = [=] {
        if (isGrowth) return void(gained->text = Grow(model, name));
        gained->goods = {GoodsManager::CreateGoodsObjByGNameBase(name, count)};
        GoodsManager::AddGoodsList(gained->goods, {.isHuShiGuoLv = false});
    };
    return {.jiFen = {.name = "积分",
                      .price = int64_t(count) * price,
                      .held = [=] { return GetModelJinHuaObjByMName(model)->HSocre; },
                      .add = [=](int points) { AddModelJinHuaJiFen(model, points); }},
            .refusal = refusal,
            .lastRefusal = lastRefusal,
            .act = act,
            .gained = gained};
}
