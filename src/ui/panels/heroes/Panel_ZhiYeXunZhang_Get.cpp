#include "ui/panels/heroes/Panel_ZhiYeXunZhang_Get.h"

#include <array>

#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroLists.h"
#include "game/world/MapManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/panels/heroes/Image_xunzhang.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_ZhiYeXunZhang_Get> registered;
}  // namespace

void Panel_ZhiYeXunZhang_Get::OnCreate() {
    const auto professions = HeroManager::GetHeroZhiYeAll(false);
    class_zhiye->LoadButtonGroup(
        professions, [this](const std::string&) { LoadShow(); }, professions[0]);
}

void Panel_ZhiYeXunZhang_Get::LoadZhiYeXunZhang_Get() {
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(MapManager::Here());
    currShiLi = region->QShiLi;
    const auto host = region->QNPCList.Find(&Map::NPCModel::NPCJianZhuName, "战备大厅");
    img_laoban->SetPicture(host ? "Hero_Face/" + host->NPCImg_no : "");
    text_shuoming->SetText(Str(
        "      职业勋章可以激活技能强化被动，能极大的强化职业主动技能。\n      兑换职业勋章需要相应的", Navy(currShiLi),
        "的声望，不同品阶的职业勋章可以激活的被动数量不同。\n      由此处兑换的职业勋章可以调整被动技"
        "能，而野外获得的却不能变更。"));
    class_zhiye->SetCurrValue(HeroManager::GetHeroZhiYeAll(false)[0]);
    LoadShow();
}

void Panel_ZhiYeXunZhang_Get::LoadShow() {
    text_showZhongChengDian->SetText(
        Str("当前声望：", ShiLiManager::GetShengWangShowBySValue(ShiLiManager::GetShiLiShengWangBySName(currShiLi)),
            "  金币：", Blue(currCunDang.currUserObj->UMoney)));
    FillList(*tran_content, "Prefabs/Main/one_xunzhanggoumai_prefab", std::array{1, 2, 3, 4, 5},
             [this](Object& cell, int grade) {
                 const auto offer =
                     Hero_ZhiYeXunZhangManager::GetShangPin(class_zhiye->GetCurrValue(), grade, currShiLi);
                 cell.SetName(Str(grade, "阶"));
                 cell.Get<Image_xunzhang>("Image_show").LoadXunZhang(*offer.medal);
                 cell.Child("Image_show").SetScale(0.75f + 0.06f * float(grade));
                 cell.Get<Label>("comText").SetText(
                     Str(Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowName(*offer.medal), "\n品阶：", Blue(grade),
                         "\n等级：", Blue(offer.medal->XLevel), "\n需求："));
                 cell.Get<Label>("comText_jiage").SetText(Rust(offer.purchase.gold));
                 cell.Get<Label>("comText_shengwang")
                     .SetText(offer.isFriend ? Str(Green(offer.shengWang)) : Str(Red(offer.shengWang)));
                 MyOnClick(cell.Child("Image_duihao"), [this, offer] { TryBuy(offer); });
             });
}

void Panel_ZhiYeXunZhang_Get::TryBuy(const Hero_ZhiYeXunZhangManager::ShangPin& offer) {
    if (Refuses({.refusal = offer.purchase.refusal})) return;
    std::string more;
    for (const auto& [goods, count] : offer.purchase.goods)
        more += Str("\n", Tinted("#BB3D00", "兑换此物品额外需要：", GoodsManager::GetGoodsShowName_ByBaseName(goods),
                                 " × ", Blue(count)));
    const std::string name = Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowName(*offer.medal);
    AskAndDo(Str("确定要", Red("花费", Blue(offer.purchase.gold), "金币"), "获取", name, "吗？", more), offer.purchase,
             [=, this] {
                 AudioManager::PlayYinXiao(YinXiao::打造);
                 OpenWaringForm("成功购得" + name, kPlain);
                 Beside<Panel_Main>().DoneXinShouZhiYin(24);
             });
}
