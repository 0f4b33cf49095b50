#include "ui/panels/buildings/Panel_GuYongBing.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroNames.h"
#include "game/player/UserGuide.h"
#include "game/world/MapManager.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/User.h"
#include "ui/framework/cells/HeroMarks.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_GuYongBing> registered;

using MapManager::Here;
bool IsForGood(const GuYongBing& offer) { return offer.GType == GuYongType::永久; }
bool CanPay(const Ref<GuYongBing>& offer) { return offer->GMoney <= currCunDang.currUserObj->UMoney; }

}  // namespace

void Panel_GuYongBing::LoadGuYongBing() {
    LoadShow();
    MyOnClick(
        *btn_shuaxin, [this] { DoShuaXinGuYongBingList(); }, 0.5f);
    // Whoever has spent all his gold may earn no more in his first town, and nobody leaves before.
    if (std::ranges::none_of(HeroManager::GetGuYongBingListByQuYuName(Here()), CanPay))
        Beside<Panel_Main>().DoneXinShouZhiYin(12);
}

void Panel_GuYongBing::LoadShow() {
    LoadGuYongBingList();
    text_showMoney->SetText(Str("拥有金币：", Blue(currCunDang.currUserObj->UMoney)));
    text_shuaxinDays->SetText(Str("剩余刷新时间：", Blue(HeroManager::GetShuaXinDays(Here())), "天"));
}

void Panel_GuYongBing::LoadGuYongBingList() {
    const auto offers = HeroManager::GetGuYongBingListByQuYuName(Here());
    text_none->SetText(offers.empty() ? "没有人在找活干" : "");
    constexpr size_t kAtThreeTables = 12;
    const bool areFew = offers.size() <= kAtThreeTables;
    SetTables(areFew);
    FillList(*tran_content, areFew ? "Prefabs/Main/one_guyongbing_da_prefab" : "Prefabs/Main/one_guyongbing_prefab",
             offers, [this](Object& cell, const Ref<GuYongBing>& offer) {
                 const Hero_save& hero = *offer->GHObj;
                 cell.SetName(offer->GType);
                 const auto count = [](const Text& skills) { return MyTool::GetStringListByStr(skills).size(); };
                 cell.Get<Image>("Image_hero").SetPicture("Hero_Face/" + hero.HImg_face);
                 cell.Get<Label>("Image_zhiye/comText").SetText(MyTool::GetZhiYeShow(hero.HZhiYe, true));
                 HeroMarks::ShowZiZhi(cell.Child("Image_zizhi"), hero.HZiZhi_xue, hero.HZiZhi_fa, hero.HZiZhi_gong,
                                      hero.HZiZhi_fang);
                 cell.Get<Label>("comText_name").SetText(HeroManager::GetHeroShowName(hero, true));
                 cell.Get<Label>("comText_money").SetText(CanPay(offer) ? Str(offer->GMoney) : Str(Red(offer->GMoney)));
                 cell.Get<Label>("Image_type/comText")
                     .SetText(IsForGood(*offer) ? Str(Blue(offer->GType)) : Str(Brown(offer->GType)));
                 cell.Get<Label>("comText_zhudong").SetText(Str("[ ", count(hero.HSkill_ZhuDongStr), " ]"));
                 cell.Get<Label>("comText_beidong").SetText(Str("[ ", count(hero.HSkill_BeiDoneStr), " ]"));
                 cell.Child("Image_type/Image_qiyue").SetActive(IsForGood(*offer));
                 MyOnClick(cell, [this, offer] {
                     const char* key = IsForGood(*offer) ? "招募" : "雇佣";
                     Open<Panel_HeroMsg>().LoadHeroMsg(HeroManager::CreateHeroObjByHeroSave(offer->GHObj),
                                                       {{key, IsForGood(*offer) ? "招 募" : "雇 佣"}},
                                                       [this, offer, key](const std::string& chosen) {
                                                           if (chosen == key) DoGuYongSuiCong(offer);
                                                       });
                 });
             });
}

// Three large ones, or four.
void Panel_GuYongBing::SetTables(bool areLarge) {
    for (const auto& table : tran_tables->Children()) {
        Box box = table->GetBox();
        box.height = areLarge ? 1034 : 770;
        table->SetBox(box);
    }
    tran_tables->Children().back()->SetActive(!areLarge);
}

void Panel_GuYongBing::DoGuYongSuiCong(const Ref<GuYongBing>& item) {
    const Action hiring = HeroManager::GuYong(item, Here());
    const char* verb = IsForGood(*item) ? "招募" : "雇佣";
    const auto show = [](const Hero_save& hero) { return Str("《", HeroManager::GetHeroShowName(hero, true), "》"); };
    const auto follower = IsForGood(*item) ? nullptr : HeroManager::GetGuYongBingHero();
    const std::string text =
        Str("成功", verb, "了", show(*item->GHObj), follower ? Str("，", show(*follower), "离开了队伍") : "");
    Do(hiring, [=, this] {
        OpenWaringForm(text, kDone);
        Beside<Panel_Main>().DoneXinShouZhiYin(12);
    });
}

void Panel_GuYongBing::DoShuaXinGuYongBingList() {
    AudioManager::PlayYinXiao(YinXiao::翻书重);
    HeroManager::ShuaXinGuYongBing(Here());
}
