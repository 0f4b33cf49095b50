#include "ui/panels/heroes/Panel_ZhiYeXunZhang.h"

#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "model/Hero.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_save.h"
#include "ui/panels/main/Panel_Main.h"

namespace {
const Register<Panel_ZhiYeXunZhangMsg> registeredMsg;
const Register<Panel_ZhiYeXunZhang_Select> registeredSelect;

}  // namespace

void Panel_ZhiYeXunZhangMsg::LoadZhiYeXunZhangMsg(const Ref<Hero_ZhiYeXunZhang>& xObj, std::function<void()> callback) {
    text_msg->setCurrTextShow(Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowMsg(xObj, true));
    tran_del->GetObject().SetActive(callback != nullptr);
    MyOnClick(*tran_del, [this, id = xObj->Id, callback] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        Hero_ZhiYeXunZhangManager::UpdateHero_ZhiYeXunZhangPosition(id, "0");
        callback();
        Close();
    });
}

void Panel_ZhiYeXunZhang_Select::LoadZhiYeXunZhangSelect(const Hero& hero,
                                                         std::function<void(const XunZhang&)> callback) {
    using namespace Hero_ZhiYeXunZhangManager;
    auto fitting = GetHero_ZhiYeXunZhangListByPosition("0");
    std::erase_if(fitting, [&](const auto& medal) { return !CheckCanPeiDai(hero, *medal); });
    const bool isSold = GetHero_ZhiYeXunZhangTypeByHeroSort(hero.HSort) == Hero_ZhiYeXunZhang::正规;
    pages.none = Str("没有", hero.HPinJie, "阶", hero.HSort, hero.HZhiYe, "可以佩戴的勋章",
                     isSold ? "\n主城的战备大厅换得到" : "");
    // Whoever has bought another profession's, or one above his rank, may have no gold left for his own.
    if (fitting.empty() && HeroManager::CheckIsZhuJue(hero.HId)) Beside<Panel_Main>().DoneXinShouZhiYin(26);
    pages.Load(
        fitting, "Prefabs/Main/one_zhiyexunzhang_prefab",
        [=, this](Object& cell, const XunZhang& medal) {
            cell.Get<Label>("Image_show/comText").SetText(MyTool::GetZhiYeShow(medal->XZhiYe, true));
            cell.Get<Label>("comText").SetText(
                Str("名称：", Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowName(*medal), "\n品阶：",
                    Blue(medal->XPinJie), "    等级：", Blue(medal->XLevel), "\n技能：",
                    Blue(Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangSkillCount(medal))));
            cell.Child("Image_del").SetActive(false);
            cell.Child("Image_select").SetActive(false);
            cell.Child("Image_show/Image_lock").SetActive(medal->XIsLock == 1);
            cell.Child("Image_tongyong").SetActive(medal->XType == Hero_ZhiYeXunZhang::野外);
            MyOnClick(cell.Child("Image_duihao"), [=, this] {
                callback(medal);
                Close();
            });
            MyOnClick(cell, [=, this] {
                OpenMessageForm_duan(Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowMsg(medal, false), "职业勋章");
            });
        },
        kSamePage);
}
