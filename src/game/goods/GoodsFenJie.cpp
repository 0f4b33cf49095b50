#include "game/goods/GoodsFenJie.h"

#include <algorithm>
#include <array>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsGuoLv.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsTeShu.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroXingDong.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"

namespace {

enum { kXuanWo, kShuiJing, kSuiPian, kJingHua, kChen, kCount };  // from the rarest material to dust

struct Tier {
    int gLevel;                                  // from this level on
    std::array<std::string_view, kCount> names;  // empty: gear of that level holds none
};
constexpr Tier kTiers[] = {{60, {"灵能旋涡", "连结水晶", "魔光碎片", "不灭精华", "幻影之尘"}},
                           {50, {"", "", "魔光碎片", "不灭精华", "幻影之尘"}},
                           {40, {"", "", "强光碎片", "秘法精华", "梦境之尘"}},
                           {30, {"", "", "闪光碎片", "星界精华", "幻象之尘"}},
                           {15, {"", "", "微光碎片", "魔法精华", "灵魂之尘"}},
                           {0, {"", "", "", "", "奇异之尘"}}};

// In percent, for the qualities 2 to 5. A weapon gives a little more.
using Chances = std::array<int, kCount>;
constexpr Chances kWeapon[] = {{0, 0, 0, 30, 100}, {0, 0, 30, 100, 50}, {0, 30, 100, 50, 0}, {40, 100, 50, 0, 0}};
constexpr Chances kOther[] = {{0, 0, 0, 20, 100}, {0, 0, 20, 100, 50}, {0, 20, 100, 50, 0}, {20, 100, 50, 0, 0}};

constexpr int kLeastPinZhi = 2;  // plainer gear, such as smiths sell, can't be taken apart
bool CanFenJie(const Goods& gObj) { return gObj.GPinZhi >= kLeastPinZhi && GoodsManager::IsFreeZhuangBei(gObj); }

bool IsKept(const Goods& gObj, const List<Text>& baoLiu) {
    if (baoLiu.empty()) return false;
    const auto shuXing = GoodsManager::GetZhuangBeiShuDingDicList(gObj);
    return std::ranges::all_of(baoLiu, [&](const Text& name) { return shuXing.Contains(name); });
}

}  // namespace

FenJieGuoLv GoodsManager::GetFenJieGuoLv() {
    FenJieGuoLv guoLv{UserManager::GetUserSetByKey_int(Setting::最高分解等级),
                      UserManager::GetUserSetByKey_int(Setting::最高分解极品值)};
    for (const Setting setting : {Setting::分解保留属性1, Setting::分解保留属性2, Setting::分解保留属性3})
        if (const std::string name = UserManager::GetUserSetByKey(setting); !name.empty() && name != "无")
            guoLv.baoLiu.push_back(name);
    return guoLv;
}

GoodsManager::GoodsList GoodsManager::GetFenJieZhuangBeiList(int rodLevel, int gPinZhi) {
    const FenJieGuoLv guoLv = GetFenJieGuoLv();
    return GetBaoGuoList([&](const Goods& gObj) {
        return CanFenJie(gObj) && (gPinZhi == 0 || gObj.GPinZhi == gPinZhi) &&
               gObj.GObj_base->GLevel <= std::min(rodLevel, guoLv.maxLevel) &&
               gObj.GZhuangBeiMsg->GJiPinValue <= guoLv.maxJiPinZhi && !IsKept(gObj, guoLv.baoLiu);
    });
}

bool GoodsManager::CanPiLiangFenJie(int gPinZhi) {
    const std::string most = UserManager::GetUserSetByKey(Setting::可批量分解最高上限);  // "3阶"
    return gPinZhi >= 2 && gPinZhi <= MyTool::TryConvertToInt(most.substr(0, 1));
}

GoodsManager::GoodsList GoodsManager::GetFenJieCaiLiaoByGoods(const Goods& gObj) {
    const bool isWeapon = gObj.GObj_base->GSort == GoodsSort::武器;
    const Tier& tier =
        *std::ranges::find_if(kTiers, [&](const Tier& each) { return gObj.GObj_base->GLevel >= each.gLevel; });
    Chances chances{};
    if (gObj.GPinZhi >= 2 && gObj.GPinZhi <= 5) chances = (isWeapon ? kWeapon : kOther)[gObj.GPinZhi - 2];
    if (tier.gLevel == 0) chances[kChen] = 100;

    GoodsList materials = GoodsList::Empty();
    const auto add = [&](std::string_view name) { materials.push_back(CreateGoodsObjByGNameBase(name, 1)); };
    if (MyTool::Rolls(50)) add(isWeapon ? "破损的零件" : "破布");
    add("粉尘");
    for (size_t i = 0; i < kCount; ++i)
        if (!tier.names[i].empty() && MyTool::Rolls(chances[i])) add(tier.names[i]);
    return materials;
}

Action GoodsManager::FenJie(const GoodsList& pieces) {
    const auto isThere = [](const auto& piece) {
        const auto gObj = GetGoodsObjById(piece->GId);
        return gObj && CanFenJie(*gObj);
    };
    const auto gained = New<Gained>();
    Action action{
        .refusal = [=] { return !pieces.empty() && std::ranges::all_of(pieces, isThere) ? "" : "没有装备可供分解"; },
        .act =
            [=] {
                List<Text> names;
                for (const auto& piece : pieces) {
                    names.push_back(GetGoodsShowName(*piece));
                    HeBingGoodsList(gained->goods, GetFenJieCaiLiaoByGoods(*piece));
                }
                gained->text = Str("分解了装备：", MyTool::JoinStr(names, " "), "\n获得了以下材料：");
                for (const auto& line : GetGoodsMoveListByGoodsList(gained->goods))
                    gained->text += Str("\n    ", line->Content);
                AddGoodsList(gained->goods, {.isHuShiGuoLv = false});
                if (const auto hero = HeroManager::GetZhiZaoRen("附魔"))
                    HeroManager::AddZhuanYeLevel(hero->HId, int(pieces.size()));
            },
        .gained = gained};
    for (const auto& piece : pieces) action.pieces[piece->GId] = 1;
    return action;
}

GoodsManager::GoodsList GoodsManager::TryGetAutoFenJieGoodsList(const GoodsList& list_goods) {
    GoodsList kept = GoodsList::Empty(), materials = GoodsList::Empty();
    for (const auto& gObj : list_goods)
        if (gObj->GPinZhi < kLeastPinZhi || !CheckIsZhuangBei(gObj->GObj_base) || CheckGoodsCanGet(gObj))
            kept.push_back(gObj);
        else HeBingGoodsList(materials, GetFenJieCaiLiaoByGoods(*gObj));
    return HeBingGoodsList(kept, materials);
}

Action GoodsManager::HeCheng(const std::string& name, int pinJie, int count) {
    constexpr int kForOne = 5;
    const int made = std::clamp(GetCaiLiaoCount(name) / kForOne, 1, count);
    const int price = pinJie * made * 100;
    return {.gold = price,
            .goods = {{name, kForOne * made}},
            .poor = Str("钱不够，需要", Blue(price)),
            .missing = "所需要的材料不足",
            .act = [=] { AddGoodsOne(CreateGoodsObjByGNameBase(name, made)); }};
}

Action GoodsManager::HeChengBaoZhu() {
    constexpr int kForSet = 5;
    GoodsList parts;
    for (const char* name : {"梦境卡牌之一", "梦境卡牌之二", "梦境卡牌之三", "梦境卡牌之四", "烈焰魔石"}) {
        parts.push_back(GetStack(name, Stack::First));
        if (!parts.back()) return {.refusal = [=] { return Str("缺少", name); }};
    }
    const int sets = std::ranges::min(parts, {}, &Goods::GCount)->GCount;
    const auto orbs = CreateGoodsObjByGNameBase("预言宝珠", sets * kForSet);
    Action merging{.act = [=] { AddGoodsOne(orbs, {.isBaoShiJinCang = false}); }, .gained = New<Gained>()};
    std::string& text = merging.gained->text;
    for (const auto& part : parts) {
        merging.pieces[part->GId] = sets;
        text += Str("消耗", GetGoodsShowName(*part), "×", Red(sets), "\n");
    }
    text += Str("获得", GetGoodsShowName(*orbs), "×", Blue(orbs->GCount));
    return merging;
}

Ref<Goods> GoodsManager::FindShenJian_ling() {
    return currCunDang.list_goods_baoguo.Find(&Goods::GName, kShenJian_ling);
}

Action GoodsManager::HeChengShenJian(const Goods& shenJian, const Goods& ling) {
    const auto sword = CreateZhuangBeiByGName_special("那就一起动手", 2, 0, 0);
    return {.pieces = {{shenJian.GId, 1}, {ling.GId, 1}},
            .act =
                [=, one = shenJian.GId, other = ling.GId] {
                    for (const auto& set : Change<&CunDang::list_HeroZhuangBeiFangAn>())
                        std::erase_if(set->FZhuangBeiIds, [&](const Text& gId) { return gId == one || gId == other; });
                    AddGoodsOne(sword, {.isBaoShiJinCang = false});
                },
            .gained = New<Gained>({.goods = {sword}})};
}
