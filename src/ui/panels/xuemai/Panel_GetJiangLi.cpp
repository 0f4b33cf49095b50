#include "ui/panels/xuemai/Panel_GetJiangLi.h"

#include <algorithm>
#include <array>

#include "catalogues/XueMaiJinHuaModelManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/XueMaiJinHuaModel.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/skills/Panel_SkillMsg.h"
#include "ui/panels/xuemai/Panel_XueMaiJinHua.h"
#include "ui/panels/xuemai/XueMaiSkill.h"

namespace {
const Register<Panel_GetJiangLi> registered;
constexpr const char* kChoose = "选择";
}  // namespace

void Panel_GetJiangLi::LoadGetJiangLi(Panel_XueMaiJinHua& panel) {
    class_xuemaijinhua = &panel;
    for (Choice* choice : {&hero, &zhuangbei, &yibao1, &yibao2}) choice->chosen = "";
    const auto offer = XueMaiShiLian::CreateJiangLi();
    LoadHeroList(offer.suiCong);
    LoadZhuangBeiList(offer.zhuangBei);
    LoadYiBaoList(yibao1, offer.yiBao);
    LoadYiBaoList(yibao2, offer.teShuYiBao);
    LoadSkilList();
    MyOnClick(*btn_likai, [this] {
        if (IsAllChosen()) return LiKai();
        Ask(Str("还有", Red("奖励没选择"), "，确定现在就离开吗？"), [this] { LiKai(); });
    });
}

void Panel_GetJiangLi::LoadHeroList(const List<Ref<Hero_save>>& suiCong) {
    hero.offers.clear();
    for (const auto& save : suiCong)
        hero.offers.push_back({save->HId, "Hero_Face/" + save->HImg_face, HeroManager::GetHeroShowName(*save, true),
                               [this, save](const auto& menu, const auto& callback) {
                                   const auto worn = List<Ref<Goods>>::Empty();
                                   Open<Panel_HeroMsg>().LoadHeroMsg(
                                       HeroManager::CreateHeroObjByHeroSave(save, {.list_zhuangBei = &worn}), menu,
                                       callback);
                               },
                               [save] { XueMaiShiLian::Get(save); }});
    Show(hero);
}

void Panel_GetJiangLi::LoadZhuangBeiList(const List<Ref<Goods>>& zhuangBei) {
    zhuangbei.offers.clear();
    for (const auto& gObj : zhuangBei)
        zhuangbei.offers.push_back(
            {gObj->GId, "Img_Goods/" + (gObj->GImg_replace.empty() ? gObj->GObj_base->GImg_No : gObj->GImg_replace),
             GoodsManager::GetGoodsShowName(*gObj),
             [this, gObj](const auto& menu, const auto& callback) {
                 Open<Panel_ZhuangBeiMsg>().LoadZhuangBeiMsg(gObj, menu, callback);
             },
             [gObj] { XueMaiShiLian::Get(gObj); }});
    Show(zhuangbei);
}

void Panel_GetJiangLi::LoadYiBaoList(Choice& choice, const List<Ref<YiBaoModel>>& yiBao) {
    choice.offers.clear();
    for (const auto& relic : yiBao) {
        const char* color = relic->YType == "普通" ? "#003D79" : relic->YType == "稀有" ? "#A23400" : "#930093";
        choice.offers.push_back({relic->YName, Str("Img_Goods/", relic->YType, "异宝"), Tinted(color, relic->YName),
                                 [this, relic](const auto& menu, const auto& callback) {
                                     Open<Panel_SkillMsg_duan>().LoadSkillMessageDuan(
                                         XueMaiJinHuaModelManager::GetYiBaoShowMsg(*relic), menu, callback, "技能信息");
                                 },
                                 [relic] { XueMaiShiLian::Get(relic); }});
    }
    Show(choice);
}

void Panel_GetJiangLi::LoadSkilList() {
    XiaoHuiAllChildObj_fromPool(*tran_content_skill);
    for (const auto kind : {XueMaiShiLian::Kind::ZhuDong, XueMaiShiLian::Kind::BeiDong})
        for (const auto& [name, level] : XueMaiShiLian::Won(kind))
            AddXueMaiSkill(*this, *tran_content_skill, kind, name, level);
}

void Panel_GetJiangLi::Show(Choice& choice) {
    FillList(*choice.content, choice.cell, choice.offers, [&](Object& cell, const Offer& offer) {
        const bool isChosen = offer.id == choice.chosen, isOpen = choice.chosen.empty();
        SetImageShow(cell.Get<Image>("Image_show"), offer.picture);
        cell.Get<Label>("comText").SetText(offer.name);
        cell.Child("Image_biaoji").SetActive(isChosen);
        for (const auto& part : cell.Children()) part->SetAlpha(isOpen || isChosen ? 1 : 0.3f);
        MyOnClick(cell, [this, &choice, &offer, isOpen] {
            const auto take = [this, &choice, &offer](const std::string& chosen) {
                if (chosen != kChoose || !choice.chosen.empty()) return;
                AudioManager::PlayYinXiao(YinXiao::打造);
                choice.chosen = offer.id;
                offer.take();
                Show(choice);
                if (IsAllChosen()) LiKai();
            };
            offer.tell(isOpen ? comButtonMenu::Menu{{kChoose, Blue("选 择")}} : comButtonMenu::Menu(), take);
        });
    });
}

bool Panel_GetJiangLi::IsAllChosen() const {
    return std::ranges::none_of(std::array{&hero, &zhuangbei, &yibao1, &yibao2},
                                [](const Choice* choice) { return choice->chosen.empty() && !choice->offers.empty(); });
}

void Panel_GetJiangLi::LiKai() {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    currCunDang.currXueMaiJinHua->List_Hero_lastFire = List<Ref<Hero>>::Empty();
    class_xuemaijinhua->LoadXueMaiJinHua();
    Close();
}
