// The hero sheet's five slots of equipment: what is worn, and how it is put on, exchanged and taken off.
#include <algorithm>

#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsMove.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/main/Panel_Main.h"

void Panel_HeroMsg::LoadZhuangBeiList() {
    using namespace GoodsSort;
    constexpr std::string_view kSorts[] = {武器, 副手, 防具, 饰品, 马匹};
    int slot = 0;
    for (const std::string_view sort : kSorts) {
        Ref<Goods> worn;
        for (const auto& gObj : hObj->HZhuangBeiList)
            if (gObj->GObj_base->GSort == sort) worn = gObj;
        LoadZhuangBeiMsg(tran_content_zhuangbei->Child(Str("one_goodsgezi_prefab", ++slot)), std::string(sort), worn);
    }
}

void Panel_HeroMsg::WarnOfWear() {
    const auto isWornOut = [](const auto& gObj) { return gObj->GZhuangBeiMsg->GNaiJiu < 10; };
    if (std::ranges::any_of(hObj->HZhuangBeiList, isWornOut)) OpenWaringForm("装备耐久度不足，请及时修理！");
}

void Panel_HeroMsg::LoadZhuangBeiMsg(Object& slot, const std::string& sort, const Ref<Goods>& worn) {
    Object& cell = slot.Child("one_goodsshow_prefab");
    cell.SetActive(worn != nullptr);
    if (!worn) return MyOnClick(slot, [=, this] { DoChuanDaiZhuangBei(sort); });
    cell.Get<one_goodsshow_prefab>().LoadGoodsShow(worn);
    MyOnClick(cell, [=, this] { OpenZhuangBei(worn); });
}

void Panel_HeroMsg::OpenZhuangBei(const Ref<Goods>& worn) {
    Menu actions;
    if (bol_canEdit) {
        if (worn->GIsLock == 1) actions["解锁物品"] = Olive("解锁装备");
        else actions["锁定物品"] = Rust("锁定装备");
        actions["卸下装备"] = Red("卸下装备");
        actions["更换装备"] = Blue("更换装备");
    }
    const auto act = [=, this](const std::string& key) {
        if (key == "卸下装备") return ChangeZhuangBei(worn, nullptr);
        if (key == "更换装备") return SelectZhuangBei(worn->GObj_base->GSort, worn);
        AudioManager::PlayYinXiao(YinXiao::开关);
        GoodsManager::LockGoodsOrNot(worn->GId, key == "锁定物品");
        WarnOfWear();
    };
    Open<Panel_ZhuangBeiMsg>().LoadZhuangBeiMsg(worn, actions, act);
}

void Panel_HeroMsg::DoChuanDaiZhuangBei(const std::string& sort) {
    if (!bol_canEdit) return;
    if (sort == GoodsSort::马匹 && hObj->HLevel < 20) return OpenWaringForm("需要等级达到20级才能装备坐骑！");
    SelectZhuangBei(sort, nullptr);
}

// Out of what lies free in the bag and the hero's profession may wear.
void Panel_HeroMsg::SelectZhuangBei(const std::string& sort, const Ref<Goods>& worn) {
    auto fitting = GoodsManager::GetGoodsListByTiaoJian({.gSort = sort, .level_end = UserManager::GetMaxLevel()});
    std::erase_if(fitting, [&](const auto& gObj) { return !HeroManager::CheckCanChuanDai(hObj->HZhiYe, *gObj); });
    // Whoever has sold his first weapon may have no gold for another one.
    if (sort == GoodsSort::武器 && fitting.empty() && HeroManager::CheckIsZhuJue(hObj->HId))
        Beside<Panel_Main>().DoneXinShouZhiYin(7);
    Open<Panel_GoodsSelect>().LoadGoodsSelect(
        fitting, [=, this](const Ref<Goods>& chosen) { ChangeZhuangBei(worn, chosen); }, false,
        {.replaced = worn,
         .verb = worn ? "换 上" : "穿 上",
         .whyNot = [hObj = hObj](const Ref<Goods>& gObj) { return HeroManager::WhyNotChuanDai(*hObj, *gObj); },
         .none = sort == GoodsSort::马匹 ? "包裹里没有坐骑，主城的马商有卖"
                                         : Str("包裹里没有", hObj->HZhiYe, "能用的", sort)});
}

// Puts on what was chosen, or only takes off what is worn. A refusal changes nothing.
void Panel_HeroMsg::ChangeZhuangBei(const Ref<Goods>& worn, const Ref<Goods>& chosen) {
    const std::string refusal =
        chosen ? HeroManager::ChuanDai(*hObj, *chosen) : GoodsManager::ChangeGoodsPosition(worn->GId, "0");
    if (!refusal.empty()) return OpenWaringForm(refusal);
    if (chosen) Open("Panel_GoodsSelect").SetActive(false);
    AudioManager::PlayYinXiao(YinXiao::包裹翻动);
    Report("更换装备");
    Reload();
}
