/*
 * Says what races and professions may wear and ride, and dresses heroes accordingly. The question
 * is split: CheckCanChuanDai judges the profession, WhyNotChuanDai the level and the riding.
 * ChuanDai asks only the second, so its callers must see to the profession themselves. Generated
 * heroes get their equipment from the same profession entries.
 */
#include "game/heroes/HeroLists.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsMove.h"
#include "game/goods/GoodsZhuangBei.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/ZhiYe.h"

namespace {

// Serves built and saved heroes alike, as both carry a level and a riding text. Level comes first,
// so a hero who fails in both is told of the level.
template <class Anybody>
std::string WhyNot(const Anybody& hObj, const Goods& gObj) {
    const Goods_Base& base = *gObj.GObj_base;
    if (hObj.HLevel < base.GLevel) return Str("随从的等级不够，需要", Blue(base.GLevel), "级");
    if (base.GSort == GoodsSort::马匹 &&
        !HeroManager::GetZuoQiBaseNameListCanGet(hObj.HQiShuStr).Contains(gObj.GName_base))
        return "对应的骑术不够！";
    return "";
}

}  // namespace

List<Text> HeroManager::GetHeroSortNameAll(bool isGetQuanBu) {
    return MyTool::GetStringListByStr(
        Str(isGetQuanBu ? "全部," : "",
            "野兽,元素,机械,恶魔,亡灵,人类,侏儒,矮人,暗夜精灵,地精,兽人,巨魔,牛头人,被遗忘者,鱼人,野猪人,狗头人,"
            "豺狼人,穴居人,狼人,娜迦,食人魔,雪人,虫,龙,萨特,半人马,失落者,鹰身人,熊怪,其它"));
}

List<Text> HeroManager::GetHeroZhiYeAll(bool isGetQuanBu) {
    List<Text> names;
    if (isGetQuanBu) names.push_back("全部");
    for (const auto& zhiYe : zhiye::kAll) names.push_back(Text(zhiYe.name));
    return names;
}

bool HeroManager::CheckIsRenXing(std::string_view hSort) {
    using namespace ZhongZu;
    constexpr std::string_view kRenXing[] = {人类, 侏儒, 矮人, 暗夜精灵, 地精, 兽人, 巨魔, 牛头人, 被遗忘者};
    return std::ranges::count(kRenXing, hSort) > 0;
}

List<Text> HeroManager::GetHeroFaceShowImgList() {
    // One stands here twice: travellers meet it twice as often.
    return {"人型1859", "人型2357", "人型6984", "人型2363", "人型1598",
            "人型6713", "人型6712", "人型6984", "人型11270"};
}

List<Text> HeroManager::GetZuoQiBaseNameListCanGet(std::string_view hQiShuStr) {
    List<Text> mounts = {"通用坐骑", "通用坐骑Ⅱ"};
    // Each name is looked for anywhere in the riding text, so its order there doesn't matter. The
    // two mounts above need no riding skill.
    for (const char* mount : {"军马", "山羊", "陆行鸟", "夜刃豹", "骷髅马", "霜狼", "科多兽", "迅猛龙"})
        if (hQiShuStr.find(mount) != Text::npos) mounts.push_back(mount);
    return mounts;
}

List<Text> HeroManager::GetZhuangBeiTypeListByZhiYe(std::string_view currZhiYe) {
    const auto* zhiYe = zhiye::Find(currZhiYe);
    return MyTool::GetStringListByStr(zhiYe ? zhiYe->canWear : "");
}

bool HeroManager::CheckCanChuanDai(std::string_view zhiYe, const Goods& gObj) {
    const Text &type = gObj.GObj_base->GType, &only = gObj.GZhuangBeiMsg->GZhiYeXianDing;
    // A piece without a type passes the first test for every profession, but may still be reserved
    // for a single one by the second.
    return (type.empty() || GetZhuangBeiTypeListByZhiYe(zhiYe).Contains(type)) && (only.empty() || only == zhiYe);
}

std::string HeroManager::WhyNotChuanDai(const Hero& hObj, const Goods& gObj) { return WhyNot(hObj, gObj); }
std::string HeroManager::WhyNotChuanDai(const Hero_save& hObj, const Goods& gObj) { return WhyNot(hObj, gObj); }

std::string HeroManager::ChuanDai(const Hero& hObj, const Goods& gObj) {
    if (std::string refusal = WhyNotChuanDai(hObj, gObj); !refusal.empty()) return refusal;
    // Collected before the new piece moves in, or that piece would be among those taken off.
    const auto worn = GoodsManager::GetGoodsListByTiaoJian({.gPosition = hObj.HId, .gSort = gObj.GObj_base->GSort});
    // There must be a free place for each piece that comes off: with one worn, 0 free is refused
    // and 1 is enough. With nothing worn, even a full bag is no obstacle.
    if (!worn.empty() && int(worn.size()) > GoodsManager::GetShengYuKongJianByPosition(kBaoGuo)) return "空间不够";
    const auto piece = GoodsManager::GetGoodsObjById(gObj.GId);
    // The last refusal stands before the first move, so a refused change leaves everything where
    // it was.
    if (!piece) return "找不到指定的物品";
    GoodsManager::MoveGoods(piece, hObj.HId);
    for (const auto& each : worn) GoodsManager::MoveGoods(each, "0");
    return "";
}

List<Ref<Goods>> HeroManager::CreateZhuangBeiListByHero(std::string_view zhiYe, int hLevel, int hPinJie, int nanDu) {
    auto list = List<Ref<Goods>>::Empty();
    List<Text> stems = {"制式饰品"};
    // An unknown profession keeps the list above, and so gets jewellery only.
    if (const auto* wearer = zhiye::Find(zhiYe)) stems = {wearer->weapon, wearer->armour, "制式饰品"};
    for (const Text& stem : stems) {
        Ref<Goods_Base> best;
        for (int k = 1; k <= 7; ++k) {
            const auto made = Goods_BaseManager::CreateGoodsBaseByName_base(Str(stem, k));
            // Keeps the piece with the highest level that the hero can wear. If the first three
            // asked for levels 1, 10 and 20, a hero of level 15 would get the second. Numbers
            // without a template are passed over.
            if (made && made->GLevel <= hLevel && (!best || made->GLevel > best->GLevel)) best = made;
        }
        // Nothing is low enough for this hero, so the result may hold fewer than three pieces.
        if (!best) continue;
        if (const auto gObj =
                GoodsManager::CreateZhuangBeiByTiaoJian(best->GName_Base, {.gPinZhi = hPinJie, .nanDu = nanDu}))
            list.push_back(gObj);
    }
    return list;
}
