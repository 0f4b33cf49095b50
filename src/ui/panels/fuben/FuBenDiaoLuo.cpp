// What a dungeon holds: how likely, from which difficulty on, and for how many points it can be had without luck.
#include <algorithm>

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsNames.h"
#include "game/world/GuanQiaDiaoLuo.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/Goods.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/fuben/Panel_FuBen_Msg.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

List<Panel_FuBen_Msg::DiaoLuo> Panel_FuBen_Msg::GetDiaoLuoList() const {
    auto all = List<DiaoLuo>::Empty();
    const auto add = [&](const List<Ref<DiaoLuoModel>>& list, int wave) {
        for (const auto& dObj : list)
            if (!dObj->DName.starts_with("任务|")) all.push_back({dObj, wave});
    };
    for (const auto& wave : gObj->GRecordList) add(wave->GDiaoLuoList, wave->ROrder);
    add(gObj->GuanQiaDiaoLuoList, 0);
    return all;
}

void Panel_FuBen_Msg::LoadDiaoLuoList(PageToShow page) {
    pages.Load(
        GetDiaoLuoList(), "Prefabs/Main/one_goodsduihuan_prefab",
        [this](Object& cell, const DiaoLuo& loot) { LoadOneGoodsObj(cell, loot); }, page);
}

void Panel_FuBen_Msg::LoadOneGoodsObj(Object& cell, const DiaoLuo& loot) {
    const auto& dObj = loot.dObj;
    const Ref<Goods> shown = GuanQiaManager::CreateDuiHuanGoods(*gObj, *dObj);
    cell.SetActive(shown != nullptr);
    if (!shown) return;
    cell.SetName(std::string(dObj->DName));
    cell.Get<one_goodsshow_prefab>("one_goodsshow_prefab").LoadGoodsShow(shown);
    cell.Get<Label>("comText").SetText(
        Str(GoodsManager::GetGoodsShowName(*shown), "\n出处：",
            loot.wave ? Str(Brown("第 ", Blue(loot.wave), " 关")) : Str(Tinted("#750075", "最终通关")), "　掉率：",
            Blue(dObj->DGaiLv), "%\n最低难度：", GuanQiaManager::GetFuBenNanDuShow(std::max(1, dObj->DNanDu_min))));
    Object& buy = cell.Child("comButton");
    buy.SetActive(dObj->DJiFen_duihuan >= 1);
    buy.Get<Label>("Text").SetText(Blue(dObj->DJiFen_duihuan));
    MyOnClick(buy, [this, shown, dObj] { BuyDiaoLuo(shown, dObj); });
    for (Object* button : {&cell, &cell.Child("one_goodsshow_prefab")})
        MyOnClick(*button, [this, shown] { OpenGoodsMsg(*this, shown); });
}

void Panel_FuBen_Msg::BuyDiaoLuo(const Ref<Goods>& shown, const Ref<DiaoLuoModel>& dObj) {
    const std::string name = GoodsManager::GetGoodsShowName(*shown);
    const auto purchase = [=, this](int count) { return GuanQiaManager::DuiHuanDiaoLuo(gObj, dObj, shown, count); };
    const auto buy = [=, this](int count) {
        Do(purchase(count), [=, this] {
            AudioManager::PlayYinXiao(YinXiao::拍卖成功);
            LoadFuBenShow();
            LoadDiaoLuoList(kSamePage);
            OpenWaringForm(Str("获得了", name, " × ", Blue(count)), kPlain);
        });
    };
    if (const std::string refusal = purchase(1).refusal(); !refusal.empty()) return OpenWaringForm(refusal);
    const int most = fObj->FSource / dObj->DJiFen_duihuan;
    if (most > 1) OpenCountSetForm(1, most, buy, 1);
    else if (most == 1) Ask(Str("确定要兑换《", name, "》吗？"), [=] { buy(1); });
    else buy(1);  // which tells that the points don't reach
}
