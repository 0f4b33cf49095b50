// What the company list offers to do with one hero.
#include <optional>

#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShangZhen.h"
#include "game/world/MapManager.h"
#include "model/FireFangAn.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "ui/panels/heroes/Panel_HeroList.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const std::string kXiaZhen = Rust("下阵");

// The first free cell of the current plan: in the hero's own row, else in any. Nothing when all are taken.
std::optional<std::pair<int, int>> FreeCell(int zhanWei) {
    const FireFangAn& fangAn = *FireFangAnManager::GetCurrFireFangAn();
    for (const int row : {zhanWei + 4, 5, 6, 7, 8})
        for (int column = 1; column <= 5; ++column)
            if (!FireFangAnManager::CheckZuoBiaoIsZhanYong(fangAn, row, column)) return std::pair{row, column};
    return {};
}

}  // namespace

void Panel_HeroList::OpenHero(const Ref<Hero_save>& hObj) {
    const bool isPlaced = FireFangAnManager::CheckHeroIsInCurrFangAn(hObj->HId);
    Panel_HeroMsg::Menu menu;
    if (hObj->HIsLock == 1) menu["解锁"] = Teal("解 锁");
    else menu["锁定"] = Rust("锁 定");
    if (isPlaced) menu["下阵"] = kXiaZhen;
    else {
        if (hObj->HIsLock != 1 && !HeroManager::CheckIsZhuJue(hObj->HId)) menu["流放"] = Red("流放");
        menu["上阵"] = Tinted("#003E3E", "上阵");
    }
    LoadHeroMsgForm(HeroManager::CreateHeroObjByHeroSave(hObj, {.isSuiJiSkill = true}), menu);
}

void Panel_HeroList::OpenToken(const Ref<Hero_save>& hObj) {
    LoadHeroMsgForm(HeroManager::CreateHeroObjByHeroSave(hObj, {.isSuiJiSkill = true}), {{"下阵", kXiaZhen}});
}

void Panel_HeroList::LoadHeroMsgForm(const Ref<Hero>& hObj, const Panel_HeroMsg::Menu& dic_menu) {
    Open<Panel_HeroMsg>().LoadHeroMsg(
        hObj, dic_menu, [this, hObj](const std::string& key) { Do(key, hObj); }, true);
}

void Panel_HeroList::Do(const std::string& key, const Ref<Hero>& hObj) {
    if (key == "上阵") return DoShangZhen(*hObj);
    if (key == "流放") return DoLiuFang(*hObj);
    if (key == "下阵") FireFangAnManager::DoXiaZhen(hObj->HId);
    if (key == "锁定" || key == "解锁") {
        HeroManager::LockHeroSave(hObj->HId, key == "锁定");
        AudioManager::PlayYinXiao(YinXiao::开关);
    }
    static constexpr std::pair<std::string_view, int> kGuide[] = {
        {"更换装备", 7}, {"获得经验", 8}, {"更换职业勋章", 26}, {"调整技能", 28}};
    Beside<Panel_Main>().DoneXinShouZhiYin(Lookup(kGuide, key, -1));
}

void Panel_HeroList::DoShangZhen(const Hero& hObj) {
    const Hero_save& save = *HeroManager::GetHeroSaveById(hObj.HId);
    if (!HeroManager::IsSpoken(save))
        return OpenWaringForm(Str("驾驭当前随从需要《", Indigo(hObj.HSort), "》语言 ",
                                  Blue(HeroManager::GetShangZhenYuYanNeed(save.HPinJie)), " 点\n",
                                  Brown("在主城教堂可学习语言，击杀对应种族的怪物可提升语言值")));
    const auto cell = FreeCell(hObj.HZhanWei);
    if (!cell) return;
    FireFangAnManager::DoShangZhen(hObj.HId, cell->first, cell->second);
    AudioManager::PlayYinXiao(YinXiao::号令);
    Beside<Panel_Main>().DoneXinShouZhiYin(13);
}

void Panel_HeroList::DoLiuFang(const Hero& hObj) {
    const Hero_save& save = *HeroManager::GetHeroSaveById(hObj.HId);
    const std::string name = HeroManager::GetHeroShowName(save, true);  // he may have risen since the sheet was opened
    const auto quYu = Map_BaseManager::CreateQuYuObjByName(MapManager::Here());
    if (!quYu || quYu->QCityLevel < 1) return OpenWaringForm("只能在城镇中才能执行此操作");
    if (HeroManager::CheckIsChuanDaiZhuangBei(hObj.HId))
        return OpenWaringForm(Str("请先把《", name, "》身上的装备脱下！"));
    if (const std::string refusal = HeroManager::CheckCanLiuFang(save); !refusal.empty())
        return OpenWaringForm(refusal + "，无法被流放！");
    Ask(Str("确定要", Red("流放《", name, "》"), "吗？\n", Rust("你将永远失去它！")), [=, this, id = hObj.HId] {
        HeroManager::DelHeroSave(id);
        AudioManager::PlayYinXiao(YinXiao::失败);
        OpenWaringForm(Str("随从《", name, "》已被流放"));
    });
}
