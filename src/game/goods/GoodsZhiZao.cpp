#include "game/goods/GoodsZhiZao.h"

#include <algorithm>
#include <stdexcept>

#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroXingDong.h"
#include "game/player/ChengJiuManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/User.h"

namespace {

using namespace GoodsManager;

constexpr const char* kMedal = "职业勋章";
constexpr struct Lei {
    std::string_view type, zhuanYe;  // of recipes, and the trade that makes them
    bool isZhuangBei;
} kLei[] = {{"武器", "制造", true},  {"副手", "制造", true},  {"防具", "制造", true},  {"饰品", "制造", true},
            {kMedal, "制造", true},  {"绷带", "急救", false}, {"食物", "烹饪", false}, {"药品", "炼金", false},
            {"卷轴", "附魔", false}, {"包裹", "制造", false}, {"工程", "工程", false}, {"宝石", "珠宝", false}};

const Lei& LeiOf(const PeiFangModel& peiFang) {
    const auto lei = std::ranges::find(kLei, std::string_view(peiFang.PType), &Lei::type);
    if (lei == std::end(kLei)) throw std::out_of_range("no workshop makes " + peiFang.PGoodsName);
    return *lei;
}
bool IsZhuangBei(const PeiFangModel& peiFang) { return LeiOf(peiFang).isZhuangBei; }
// Those that are rolled piece by piece.
bool IsRolled(const PeiFangModel& peiFang) { return IsZhuangBei(peiFang) && peiFang.PType != kMedal; }

constexpr const char* kOrb = "翡翠宝珠";
constexpr int kJingLi = 2;         // of whoever makes it, for each piece
constexpr int kXueHui = 75;        // so far above its level one still learns from it
constexpr int kEveryHundred = 99;  // the counter's end: this piece is a masterpiece by itself

int GetSlotsNeed(const ZhiZao& order) {
    const bool stacks = !IsZhuangBei(*order.peiFang) && GetGoodsBaseByPeiFang(*order.peiFang)->GCanDieJia == 1;
    return stacks ? 1 : order.count;
}

// --- Masterpieces: the hundredth of its kind, and what a jade orb is spent on ---

int CountMade(const ZhiZao& order) {
    return User_OtherManager::GetZhiZaoZhuangBeiCountByPeiFangName(order.peiFang->PGoodsName);
}

int CountOrbs(const ZhiZao& order) {
    if (!order.isUseFeiCuiBaoZhu) return 0;
    return std::min(GetFeiCuiBaoZhuCount(*order.peiFang, Stack::Largest),
                    order.count - (CountMade(order) + order.count > kEveryHundred));
}

ZhuangBeiMaking RollQuality(bool isMasterpiece) {
    constexpr std::pair<int, int> kPinZhi[] = {{59, 1}, {84, 2}, {94, 3}, {999, 4}};
    const int skill = UserManager::GetUserSetByKey_int(Setting::铁匠铺工艺等级);
    const int nanDu = RollNanDu();
    const int pinZhi = LookupUpTo(kPinZhi, MyTool::RollDianOne(1, 100) + 10 * skill);
    if (isMasterpiece) return {.gPinZhi = 4, .nanDu = 8 + skill, .min_jipinzhi = 9};
    return {.gPinZhi = pinZhi, .nanDu = nanDu};
}

GoodsList Make(const ZhiZao& order, int orbs) {
    const PeiFangModel& peiFang = *order.peiFang;
    GoodsList made;
    const int before = IsRolled(peiFang) ? CountMade(order) : 0;
    for (int i = 0; i < order.count; ++i) {
        ZhuangBeiMaking how;
        if (IsRolled(peiFang)) {
            const bool isHundredth = before + i == kEveryHundred;
            how = RollQuality(isHundredth || orbs > 0);
            if (!isHundredth) --orbs;
        }
        made.push_back(CreateGoodsByPeiFang(peiFang, how));
        if (made[0]->GObj_base->GCanDieJia != 1 || IsZhuangBei(peiFang)) continue;
        made[0]->GCount = order.count;
        break;
    }
    return made;
}

}  // namespace

List<Text> GoodsManager::GetZhiZaoTypeList(bool isZhuangBei) {
    List<Text> types;
    for (const Lei& lei : kLei)
        if (lei.isZhuangBei == isZhuangBei) types.push_back(lei.type);
    return types;
}

List<Ref<PeiFangModel>> GoodsManager::GetZhiZaoPeiFangList(std::string_view currType) {
    auto list = GetPeiFangListByTiaoJian(currType);
    std::erase_if(list, [](const auto& peiFang) {
        const auto base = GetGoodsBaseByPeiFang(*peiFang);
        if (base) peiFang->PGoodsLevel = base->GLevel;
        return !base;
    });
    std::ranges::stable_sort(list, {}, [](const auto& peiFang) { return peiFang->PGoodsLevel; });
    return list;
}

int GoodsManager::GetMaxZhiZaoCount(const PeiFangModel& peiFang) {
    return GetGoodsBaseByPeiFang(peiFang)->GCanDieJia == 1 ? 50 : 10;
}

int GoodsManager::GetFeiCuiBaoZhuCount(const PeiFangModel& peiFang, Stack stack) {
    return IsRolled(peiFang) ? GetCaiLiaoCount(kOrb, stack) : 0;
}

std::string_view GoodsManager::GetZhiZaoZhuanYe(const PeiFangModel& peiFang) { return LeiOf(peiFang).zhuanYe; }

int GoodsManager::GetZhiZaoLevelNeed(const PeiFangModel& peiFang) {
    return GetZhuanYeValueByGoodsLevel(GetGoodsBaseByPeiFang(peiFang)->GLevel);
}

Ref<Hero_save> GoodsManager::GetZhiZaoHero(const ZhiZao& order) {
    return HeroManager::GetZhiZaoRen(GetZhiZaoZhuanYe(*order.peiFang));
}

bool GoodsManager::CanXueHui(const Hero_save& hero, const PeiFangModel& peiFang) {
    return hero.HZhuanYeLevel < GetZhiZaoLevelNeed(peiFang) + kXueHui;
}

List<Text> GoodsManager::GetZhiZaoWenTi(const ZhiZao& order) {
    const PeiFangModel& peiFang = *order.peiFang;
    List<Text> inTheWay;
    const auto expect = [&](bool isGiven, const char* otherwise) {
        if (!isGiven) inTheWay.push_back(otherwise);
        return isGiven;
    };
    expect(currCunDang.currUserObj->UMoney > peiFang.PMoney_need * order.count, "金币不足");
    expect(GetShengYuKongJianByPosition(kBaoGuo) >= GetSlotsNeed(order), "空间不足");
    const auto hero = GetZhiZaoHero(order);
    expect(hero != nullptr, "没有执行人") && expect(hero->HZhuanYeLevel >= GetZhiZaoLevelNeed(peiFang), "专业值不够") &&
        expect(hero->HJingLi >= kJingLi * order.count, "精力不够");
    const OrderedMap<int> materials = GetGoodsListNeedFromFeiFang(*order.peiFang, order.count);
    expect(std::ranges::all_of(
               materials, [](const auto& need) { return GetCaiLiaoCount(need.first, Stack::Largest) >= need.second; }),
           "材料不足");
    return inTheWay;
}

Action GoodsManager::ZhiZaoGoods(const ZhiZao& order) {
    const int orbs = CountOrbs(order);
    const auto hero = GetZhiZaoHero(order);
    const auto gained = New<Gained>();
    return {.gold = order.peiFang->PMoney_need * order.count,
            .goods = GetGoodsListNeedFromFeiFang(*order.peiFang, order.count),
            .stack = Stack::Largest,
            .jiFen = {.name = "精力",
                      .price = kJingLi * order.count,
                      .held = [=] { return hero ? hero->HJingLi : 0; },
                      .add = [=](int value) { HeroManager::AddJingLi(hero->HId, value); }},
            .refusal = [=] { return GetZhiZaoWenTi(order).empty() ? "" : "条件不足，请查看验证结果！"; },
            .act =
                [=] {
                    const PeiFangModel& peiFang = *order.peiFang;
                    const GoodsList made = Make(order, orbs);
                    if (orbs > 0) DelGoodsDicList({{GetStack(kOrb, Stack::Largest)->GId, orbs}});
                    gained->goods = made;
                    ChengJiuManager::AddChengJiuOne(16, "累计制造物品", order.count, true);
                    if (IsRolled(peiFang)) User_OtherManager::AddZhiZaoZhuangBeiCount(peiFang.PGoodsName, order.count);
                    AddGoodsList(made,
                                 {.isHuShiGuoLv = !(IsZhuangBei(peiFang) && order.isGuoLv), .isBaoShiJinCang = false});
                    if (CanXueHui(*hero, peiFang)) HeroManager::AddZhuanYeLevel(hero->HId, order.count);
                },
            .gained = gained};
}
