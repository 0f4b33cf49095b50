// What a victory at the end of a run brings besides what the enemies leave.
#include <algorithm>

#include "battle/Fire.h"
#include "battle/run/DiaoLuo.h"
#include "battle/run/JieSuanSteps.h"
#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "core/MyTool.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsBaoZang.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/goods/GoodsTeShu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/FireModelManager.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserLists.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/GuanQiaTeShu.h"
#include "game/world/LieXi.h"
#include "game/world/MapJuanZhou.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/TanSuo.h"

namespace {

using GoodsList = List<Ref<Goods>>;

// --- Dungeons ---

// Whoever has seen the rift grows towards two races: no two heroes to the same, as long as there are enough.
void FenPeiShengJieQiaoJian() {
    List<Text> races = HeroManager::GetHeroSortNameAll(false);
    for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn())
        if (hero->HShengJieQiaoJian.empty())
            hero->HShengJieQiaoJian = MyTool::JoinStr(MyTool::RollDianFromList(races, 2));
}

int CountShouLing(const GuanQia& guanQia) {
    int count = 0;
    for (const auto& wave : guanQia.GRecordList)
        count += int(std::ranges::count_if(wave->RGuaiWuFenBuList,
                                           [](const auto& slot) { return slot->HGuaiWuType > GuaiWu::精英; }));
    return count;
}

void GetFuBenTongGuanJiangLi(TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    const int above = GuanQiaManager::GetEWaiNanDuByGName(guanQia.GName, guanQia.GNanDu);
    GoodsList loot = GoodsList::Empty();
    AddDiaoLuo(guanQia, guanQia.GuanQiaDiaoLuoList, GetBeiLv_tongGuan(above), std::max(guanQia.GQiangDu - 1, 0), loot,
               true);
    if (guanQia.GName == GuanQiaManager::kLieXi) {
        GoodsManager::HeBingGoodsList(loot, GoodsManager::GetGoodsListByFuHuaLieXie(guanQia.GQiangDu));
        FenPeiShengJieQiaoJian();
        LieXi::Close();
    } else if (guanQia.GName.ends_with(GuanQiaManager::kFuHua)) {
        UserManager::ChongZhiShenYuanXianJiXuQiu();
    } else if (!guanQia.GName.ends_with(GuanQiaManager::kChaoXue)) {
        GuanQiaManager::AddFuBenSource(guanQia.GName, CountShouLing(guanQia) * (above + 1), above + 1);
    }
    AddZhanLiPin(run, loot);
}

// --- Gathering points: what lies about on their map. Each is rolled for, whatever came of the others ---

void GetMapZhuangBeiDiaoLuo(TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    const auto quYu = Map_BaseManager::CreateQuYuObjByName(guanQia.GQuYuName);
    if (!quYu) return;
    const int kills = int(run.THeroList_JiSha.size());
    GoodsList found = GoodsList::Empty();
    for (const auto& row : FireModelManager::CreateMapDiaoLuoListByMapName(quYu->QMapName)) {
        const int roll = MyTool::RollDianOne(1, 1000);
        const float chance = 1.15f * (float(guanQia.GNanDu_real - 1) * 0.2f + 1) * float(row->MGaiLv);
        if (chance < float(roll)) continue;
        if (const auto gObj = GoodsManager::CreateZhuangBeiByGName_special(row->MGoodsName, guanQia.GNanDu, 0, 0))
            found.push_back(gObj);
    }
    AddZhanLiPin(run, found);

    const auto addUnlessThere = [&](const Ref<Goods>& gObj) {
        if (gObj && !GoodsManager::CheckGoodsIsExitsByName(gObj->GName)) run.TListZhanLiPin.push_back(gObj);
    };
    if (float(Roll()) <= float(kills) / 1.5f + 10)
        addUnlessThere(
            MyTool::RollOneFromList(MapManager::GetGoodsListWorkJuanZhouByMapName(quYu->QMapName, quYu->QName)));
    if (Roll() <= kills / 2 + 1)
        if (const auto recipes = GoodsManager::GetPeiFangOfMap(quYu->QMapName); !recipes.empty())
            addUnlessThere(GoodsManager::CreateGoodsObjByPeiFang(MyTool::RollOneFromList(recipes)));
}

// --- The lost illusions: a piece of the best equipment but one ---

void GetHuanJingZhuangBei(TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    List<Ref<Goods_Base>> bases;
    for (const std::string_view gSort : {GoodsSort::武器, GoodsSort::防具, GoodsSort::副手})
        for (const auto& base : Goods_BaseManager::CreateGoodsBaseListByTiaoJian(gSort, "")) bases.push_back(base);
    const auto gObj =
        GoodsManager::CreateZhuangBeiByTiaoJian(MyTool::RollOneFromList(bases)->GName_Base,
                                                {.gPinZhi = 5, .nanDu = guanQia.GNanDu, .qiangdu = guanQia.GQiangDu});
    if (gObj) run.TListZhanLiPin.push_back(gObj);
}

}  // namespace

void GetTongGuanJiangLi(TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    if (run.TListZhanLiPin.IsNull()) run.TListZhanLiPin = GoodsList::Empty();
    if (guanQia.GName == GuanQiaManager::kHuanJing) GetHuanJingZhuangBei(run);
    else if (guanQia.GType == GuanQiaType::副本) GetFuBenTongGuanJiangLi(run);
    else if (guanQia.GType == GuanQiaType::聚集点) GetMapZhuangBeiDiaoLuo(run);
}
