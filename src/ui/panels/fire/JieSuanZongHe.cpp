// The settlement's summary: the chest, the company, and what there is to tell.
#include <algorithm>

#include "battle/Fire.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserSettings.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/TanSuo.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/fire/Panel_fireJieSuan.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {

// Gold lies first and takes four places, the rest fills the rows around it.
void Arrange(Object& content, bool hasGold) {
    constexpr int kColumns = 7;
    constexpr float kPitch = 240, kCell = 224;
    int row = 0, column = 0;
    for (const auto& cell : content.Children()) {
        const bool isGold = hasGold && row == 0 && column == 0;
        Box box = cell->GetBox();
        box.left = kPitch * float(column), box.top = kPitch * float(row);
        box.width = box.height = isGold ? kPitch + kCell : kCell;
        cell->SetBox(box);
        column += isGold ? 2 : 1;
        if (column == kColumns) column = ++row < 2 && hasGold ? 2 : 0;
    }
    Box box = content.GetBox();
    box.height = kPitch * float(std::max(row + (column > 0), hasGold ? 2 : 0));
    content.SetBox(box);
}

std::string GetJieGuo(int result) {
    if (result == 1) return Navy("取得了胜利");
    return Red(result == 2 ? "选择了中途撤退" : "落败了");
}

// Whether the hero stands higher now than when the run began.
bool HasShengJi(const Hero& hero) {
    const auto save = HeroManager::GetHeroSaveById(hero.HId);
    return save && save->HLevel > hero.HLevel;
}

}  // namespace

void Panel_fireJieSuan::LoadPanel_zonghe() {
    text_jieguo->SetText(Str("<size=52>在《", Crimson(GuanQiaManager::GetGuanQiaShowName(*run->TGuanQiaObj)),
                             "》的战斗中</size>\n", GetJieGuo(run->TResult)));
    std::string text = Rust(bol_isEnd ? "本次探索总时长 " : "本次战斗时长  ",
                            Blue(bol_isEnd ? run->TTime_tot : run->TTime_once), " 秒");
    text += run->TJieSuanMsg;
    int jingYan = 0, sold = 0;
    Guard("加载英雄经验", [&] { jingYan = LoadJingYan(); });
    Guard("加载战利品", [&] { sold = LoadZhanLiPin(); });
    if (jingYan > 0) text += Str("\n", Olive("一共获得 ", Blue(jingYan), " 经验"));
    if (sold > 0) text += Str("\n", Green("通过自动贩卖获得了 ", Blue(sold), " 金币"));
    text_msg->setCurrTextShow(text);
}

// Everybody wears the colour of its rank. Who stands higher than before stands in the light.
void Panel_fireJieSuan::LoadDuiYuan(Object& cell, const Hero& hObj) {
    const bool isSiWang = hObj.HIsSiWang == 1, hasShengJi = bol_isEnd && HasShengJi(hObj);
    const Color color = isSiWang ? Color{0.36f, 0.35f, 0.33f} : RankColor(hObj.HPinJie);
    SetImageShow(cell.Get<Image>("Image_heroFace"), "Hero_Face/" + hObj.HImg_face);
    cell.Get<Image>("Image_heroFace").SetTint(isSiWang ? Color{0.55f, 0.55f, 0.58f} : Color());
    for (const char* part : {"Image_toubu", "Image_pifeng"}) cell.Get<Image>(part).SetTint(color);
    cell.Child("Image_pifeng").SetActive(!isSiWang);
    for (const char* part : {"Image_siwang", "Image_cha"}) cell.Child(part).SetActive(isSiWang);
    for (const char* part : {"Image_shengji", "Image_jiantou"}) cell.Child(part).SetActive(hasShengJi);
}

int Panel_fireJieSuan::LoadJingYan() {
    int sum = 0;
    XiaoHuiAllChildObj_fromPool(*tran_content_budui);
    for (const auto& hObj : run->THeroList_wo) {
        const auto* earned = run->TDicList_HeroJingYan.Find(hObj->HId);
        const int jingYan = !earned ? 0 : bol_isEnd ? (*earned)->HJingYan_all : (*earned)->HJingYan_single;
        if (jingYan < 1 && !bol_isEnd) continue;  // at the end one wants to see everybody
        sum += jingYan;
        Object& cell = CreateGameObj_fromPool("Prefabs/Fire/one_duiyuan_prefab", *tran_content_budui);
        LoadDuiYuan(cell, *hObj);
        cell.Get<Label>("Image_name/comText")
            .SetText(Str(HeroManager::GetHeroShowName(*hObj, true),
                         jingYan < 1 ? "" : Str("\n", Blue("+", jingYan), " 经验")));
        MyOnClick(cell, [this, hObj] { Open<Panel_HeroMsg>().LoadHeroMsg(hObj); });
    }
    return sum;
}

int Panel_fireJieSuan::LoadZhanLiPin() {
    const int money = bol_isEnd ? run->TMoney_get : run->TMoney_get_temp;
    const auto dic_guolv = UserManager::GetGuoLvDicList();
    const bool isAllShown = UserManager::GetUserSetByKey("是否显示被过滤的物品") == "是";
    int sold = 0;
    XiaoHuiAllChildObj_fromPool(*tran_content_zhanlipin);
    if (money > 0)
        CreateGameObj_fromPool("Prefabs/Main/one_goodsshow_prefab", *tran_content_zhanlipin)
            .Get<one_goodsshow_prefab>()
            .LoadGoodsShow(GoodsManager::CreateGoodsObjByMoney(money));
    for (const auto& gObj : bol_isEnd ? run->TListZhanLiPin : run->TListZhanLiPin_temp) {
        const bool isTaken = GoodsManager::CheckGoodsCanGet(gObj, dic_guolv);
        if (!isTaken && bol_isEnd) sold += gObj->GObj_base->GJiaZhi * gObj->GCount;
        if (isTaken || isAllShown) AddZhanLiPin(gObj, isTaken);
    }
    Arrange(*tran_content_zhanlipin, money > 0);
    text_zhanlipin_none->SetText(tran_content_zhanlipin->Children().empty() ? "箱子里什么也没有" : "");
    return sold;
}

void Panel_fireJieSuan::AddZhanLiPin(const Ref<Goods>& gObj, bool isTaken) {
    constexpr int kGlows = 4;
    Object& cell = CreateGameObj_fromPool("Prefabs/Fire/one_zhanlipin_prefab", *tran_content_zhanlipin);
    Object& shown = cell.Child("one_goodsshow_prefab");
    shown.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
    for (const auto& part : shown.Children()) part->SetAlpha(isTaken ? 1 : 0.5f);
    cell.Child("Image_cha").SetActive(!isTaken);
    cell.Child("Image_guang").SetActive(isTaken && gObj->GPinZhi >= kGlows);
    cell.Get<Image>("Image_guang")
        .SetTint(MyTool::ChangeColor(MyTool::GetColorByPinZhi(gObj->GPinZhi, MyTool::kLight)));
    MyOnClick(shown, [this, gObj] { OpenGoodsMsg(*this, gObj); });
}
