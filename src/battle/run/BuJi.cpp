#include "battle/run/BuJi.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBoard.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserSettings.h"
#include "game/world/GuanQiaTeShu.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/ShuXing.h"
#include "model/TanSuo.h"
#include "model/User.h"

namespace {

constexpr std::string_view kUsingGoods = "使用物品";
constexpr int kMostUsed = 4;  // potions and scrolls that act at the same time

struct Effect {
    std::string_view goods, name;  // goods: without their grade
};
constexpr Effect kGraded[] = {{"攻击药剂", "伤害加成"},     {"符文卷轴", "伤害加成"}, {"魔血药剂", "血量恢复加成"},
                              {"潜能药剂", "蓝量恢复加成"}, {"防御药剂", "护甲加成"}, {"凶暴卷轴", "暴击加成"},
                              {"迷雾卷轴", "闪避加成"},     {"复仇卷轴", "反击加成"}, {"追猎卷轴", "追击加成"},
                              {"反抗卷轴", "反伤加成"},     {"法穿卷轴", "法穿加成"}, {"防护卷轴", "护盾加成"}};
constexpr Effect kUngraded[] = {
    {"火抗药剂", "火抗加成"}, {"冰抗药剂", "冰抗加成"}, {"自然抗药剂", "自然抗加成"}, {"暗抗药剂", "暗抗加成"}};

int Most(const Hero& hObj, int HShuXing::*field) {
    return (*hObj.HShuXingObj).*field + (*hObj.HShuXingObj_EWai).*field;
}

// One pool for one hero, in percent of the hero's maximum. What the pool can't pay for is not given.
bool Refill(int& percent, int step, int most, int& pool, bool isFree) {
    if (percent >= 100 || (!isFree && pool < 1)) return false;
    const int cost = isFree ? 0 : Round(float(step * most) / 100);
    if (pool >= cost) {
        pool -= cost;
        percent += step;
    } else {
        percent += Round(float(pool) * 100 / float(most));
        pool = 0;
    }
    return true;
}

}  // namespace

std::string_view GetJiaChengNameByGoodsName(std::string_view gName) {
    for (const auto& [goods, name] : kUngraded)
        if (gName == goods) return name;
    for (const std::string_view grade : {"初级", "中级", "高级"}) {
        if (!gName.starts_with(grade)) continue;
        for (const auto& [goods, name] : kGraded)
            if (gName.substr(grade.size()) == goods) return name;
    }
    return {};
}

std::string UseingGoods(TanSuo& run, const Goods& gObj) {
    const std::string_view name = GetJiaChengNameByGoodsName(gObj.GName);
    if (name.empty()) return Str("根据物品名称", GoodsManager::GetGoodsShowName(gObj), "获取加成效果失败！");

    auto& bonuses = run.TJiaChengList;
    if (bonuses.IsNull()) bonuses = List<Ref<TanSuo::JiaChengModel>>::Empty();
    const auto isUsed = [](const auto& bonus) { return bonus->JType == kUsingGoods; };
    std::erase_if(bonuses, [&](const auto& bonus) { return isUsed(bonus) && bonus->JName == name; });
    if (std::ranges::count_if(bonuses, isUsed) >= kMostUsed) bonuses.erase(std::ranges::find_if(bonuses, isUsed));
    bonuses.push_back(New<TanSuo::JiaChengModel>({.JType = kUsingGoods,
                                                  .JName = name,
                                                  .JValue = GoodsManager::GetXiaoGuoValueByGObj_base(*gObj.GObj_base),
                                                  .JDesc = GoodsManager::GetGoodsDesc(*gObj.GObj_base)}));
    GoodsManager::DelGoodsDicList({{gObj.GId, 1}});
    return "";
}

std::pair<List<Text>, std::string> DoAutoUseingGoods(TanSuo& run) {
    List<Text> used;
    std::string refusal;
    const auto plan = FireFangAnManager::GetCurrFireFangAn();
    if (std::exchange(run.TIsUsingGoods, true) || !plan) return {used, refusal};
    int found = 0;
    for (const Text& entry : plan->FGoodsNameList) {  // "高级攻击药剂_3": the name and its quality
        const size_t end = entry.find('_');
        const auto goods = end == entry.npos ? nullptr : GoodsManager::GetStack(entry.substr(0, end));
        if (!goods) continue;
        const std::string name = GoodsManager::GetGoodsShowName(*goods);
        refusal = UseingGoods(run, *goods);
        if (refusal.empty()) used.push_back(name);
        if (++found == kMostUsed) break;
    }
    return {used, refusal};
}

bool DoBuJi(TanSuo& run) {
    constexpr int kStep = 20, kFreeUntilLevel = 19;
    User& user = *currCunDang.currUserObj;
    const bool isFree = user.ULevel_jindu <= kFreeUntilLevel;
    bool isNeeded = false;
    for (const auto& hero : run.THeroList_wo) {
        if (hero->HPrecent_xue < 1) continue;
        isNeeded |= Refill(hero->HPrecent_xue, std::min(kStep, 100 - hero->HPrecent_xue), Most(*hero, &HShuXing::HXue),
                           user.UKu_xue, isFree);
        isNeeded |= Refill(hero->HPrecent_lan, std::min(kStep, 100 - hero->HPrecent_lan), Most(*hero, &HShuXing::HLan),
                           user.UKu_lan, isFree);
    }
    if (isNeeded) Change<&CunDang::currUserObj>();
    return isNeeded;
}

void FuHuo(TanSuo& run, Hero& hObj) {
    hObj.HIsSiWang = 0;
    hObj.HPrecent_xue = 100;
    ++run.TDic_quanjucount["使用神圣之水"];
}

bool TryUseShenShengZhiShui(TanSuo& run, Hero& hObj) {
    const auto water = GoodsManager::GetStack(kHolyWater, Stack::First);
    if (!water || water->GCount < 1) return false;
    GoodsManager::DelGoodsDicList({{water->GId, 1}});
    FuHuo(run, hObj);
    return true;
}

List<Ref<Hero>> ReviveWithShenShengZhiShui(TanSuo& run) {
    List<Ref<Hero>> revived;
    if (UserManager::GetUserSetByKey(Setting::自动使用神圣之水) != "开启") return revived;
    for (const auto& hero : run.THeroList_wo) {
        if (hero->HIsSiWang != 1) continue;
        if (!TryUseShenShengZhiShui(run, *hero)) break;
        revived.push_back(hero);
    }
    return revived;
}

void AddFallenHeroes(TanSuo& run) {
    const auto plan = FireFangAnManager::GetCurrFireFangAn();
    if (!plan) return;
    auto& party = run.THeroList_wo;
    for (const auto& place : plan->FRecordList) {
        if (party.Contains(&Hero::HId, place->FHId)) continue;
        const auto hero = HeroManager::GetHeroObjByHId(place->FHId);
        const bool isOut = GuanQiaManager::IsShenYuan(*run.TGuanQiaObj) && HeroManager::CheckIsZhuJue(place->FHId);
        if (!hero || hero->HIsSiWang != 1 || hero->HIsGuYongBing != 0 || isOut) continue;
        hero->HRowNum = place->FRow_num;
        hero->HColNum = place->FCol_num;
        const bool isTaken = std::ranges::any_of(party, [&](const auto& other) {
            return other->HRowNum == hero->HRowNum && other->HColNum == hero->HColNum;
        });
        if (isTaken) HeroManager::ShenQingZuoBiao(*hero, party);  // by a beast that joined its hunter
        party.push_back(hero);
    }
}

void PrepareWave(TanSuo& run) {
    ReviveWithShenShengZhiShui(run);
    AddFallenHeroes(run);
    DoAutoUseingGoods(run);
    if (run.TJinDu_curr > 0 && UserManager::GetUserSetByKey(Setting::探索自动补给) == "开启") DoBuJi(run);
}
