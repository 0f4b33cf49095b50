// The hero sheet's experience, and the scrolls that give more.
#include <algorithm>

#include "core/Numbers.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroJinJi.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "ui/framework/widgets/Moments.h"
#include "ui/framework/widgets/comMoves.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/main/Panel_Main.h"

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
    const auto scrolls = GetScrollsFor(*hObj);
    // Whoever has sold his own may find no other one in his first town.
    if (scrolls.empty()) Beside<Panel_Main>().DoneXinShouZhiYin(8);
    Open<Panel_GoodsSelect>().LoadGoodsSelect(
        scrolls,
        [this](const Ref<Goods>& scroll) {
            const int value = GoodsManager::GetXiaoGuoValueByGObj_base(*scroll->GObj_base),
                      room = HeroManager::GetKeXueJingYan(*HeroManager::GetHeroSaveById(hObj->HId)),
                      most = std::min(scroll->GCount, (room + value - 1) / value);
            if (scroll->GCount < 2 || most < 1) return AddHeroJingYan(scroll, 1);
            OpenCountSetForm(
                1, most, [=, this](int count) { AddHeroJingYan(scroll, count); }, scroll->GCount);
        },
        true, {.none = "包裹里没有能用的经验卷轴"});
}

void Panel_HeroMsg::AddHeroJingYan(const Ref<Goods>& scroll, int count) {
    const Action lesson = HeroManager::ShiYongJingYan(hObj->HId, scroll, count);
    const int before = hObj->HLevel;
    Do(lesson, [this, lesson, before] {
        OpenWaringForm(lesson.gained->text, kDone);
        Report("获得经验");
        Reload();
        if (hObj->HLevel > before) ShowShengJi(hObj->HLevel - before);
    });
}

void Panel_HeroMsg::ShowShengJi(int levels) {
    slider_jingyan->GetObject().Get<com_manman_prefab>().PassFull(levels);
    Moments::Flash(*tran_guang);
    Moments::Land(*text_showTitle->GetObject().Parent());
    Moments::Gold(text_showMsg->GetObject());
}
