// The hero sheet's experience, and the scrolls that give more.
#include <algorithm>

#include "core/Numbers.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroChongWu.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroJinJi.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShangZhen.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {

List<Ref<Goods>> GetScrollsFor(const Hero& hero) {
    auto scrolls = GoodsManager::GetGoodsListByTiaoJian({.gType = GoodsType::卷轴});
    std::erase_if(scrolls, [&](const auto& gObj) {
        return gObj->GObj_base->GLevel > hero.HLevel || gObj->GName.find("经验卷轴") == Text::npos;
    });
    return scrolls;
}

}  // namespace

void Panel_HeroMsg::LoadJingYan() {
    const int most = HeroManager::GetMaxJingYan(hObj->HLevel);
    slider_jingyan->SetValue(float(Round(float(hObj->HJingYan) * 100 / float(most))));
    text_slider_jingyan->SetText(Str(hObj->HJingYan, " / ", most));
    tran_btn_getjingyan->GetObject().SetActive(bol_canEdit && hObj->HLevel < UserManager::GetMaxLevel());
    tran_btn_getjingyan->GetObject().Get<Image>().SetPicture(GetScrollsFor(*hObj).empty() ? "look/button_off"
                                                                                          : "look/button_main");
    MyOnClick(*tran_btn_getjingyan, [this] { SelectJingYan(); });
}

void Panel_HeroMsg::SelectJingYan() {
    Open<Panel_GoodsSelect>().LoadGoodsSelect(
        GetScrollsFor(*hObj),
        [this](const Ref<Goods>& scroll) {
            const int value = GoodsManager::GetXiaoGuoValueByGObj_base(*scroll->GObj_base),
                      room = HeroManager::GetKeXueJingYan(*HeroManager::GetHeroSaveById(hObj->HId)),
                      most = std::min(scroll->GCount, room / value);
            if (most < 2) return AddHeroJingYan(scroll, 1);
            OpenCountSetForm(
                1, most, [=, this](int count) { AddHeroJingYan(scroll, count); }, scroll->GCount);
        },
        true);
}

void Panel_HeroMsg::AddHeroJingYan(const Ref<Goods>& scroll, int count) {
    const auto hunter = HeroManager::GetLieRenOf(hObj->HId);
    const Hero_save& saved = *HeroManager::GetHeroSaveById(hObj->HId);
    const int jingYan = count * GoodsManager::GetXiaoGuoValueByGObj_base(*scroll->GObj_base),
              room = HeroManager::GetKeXueJingYan(saved);
    int needed = -hObj->HJingYan;  // to outgrow him
    for (int level = hObj->HLevel; hunter && level <= hunter->HLevel; ++level)
        needed += HeroManager::GetMaxJingYan(level);
    std::string loss = HeroManager::GetLiDuiMsg(hObj->HId);
    if (const std::string grows = HeroManager::GetDaiLian(saved); !grows.empty())
        loss = Str(grows, "，", Red("用不着卷轴"));
    if (hunter && jingYan >= needed && hunter->HLevel < HeroManager::GetMostLevel(saved))
        loss = Str("它会比猎人《", HeroManager::GetHeroShowName(*hunter, true), "》等级高，", Red("不再跟着他出战"),
                   "，要等他赶上来");
    if (jingYan > room)
        loss += Str(loss.empty() ? "" : "。\n", "现在只学得进 ", Blue(room), " 经验，多出来的就", Red("没有了"));
    const Action lesson = HeroManager::ShiYongJingYan(hObj->HId, scroll, count);
    AskAndDo(loss.empty() ? "" : loss + "。确定要用吗？", lesson, [this, lesson] {
        OpenWaringForm(lesson.gained->text, kDone);
        Report("获得经验");
    });
}
