// What a dungeon holds: how likely, from which difficulty on, and for how many points it can be had without luck.
#include <algorithm>

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsKongWei.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsTeShu.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/Goods.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/fuben/Panel_FuBen_Msg.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

Ref<Goods> Panel_FuBen_Msg::CreateGoods(const DiaoLuoModel& dObj) const {
    const auto common = GoodsManager::CreateGoodsObjByGNameBase(dObj.DName, 1);
    return common ? common : GoodsManager::CreateZhuangBeiByGName_special(dObj.DName, gObj->GNanDu, gObj->GQiangDu, 0);
}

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
    const Ref<Goods> shown = CreateGoods(*dObj);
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
    const int least = dObj->DNanDu_min;
    for (int nanDu = 2; nanDu <= std::min(least, kSteps); ++nanDu)
        if (ClearsOf(nanDu) < 1) return OpenWaringForm(Str("必须通关难度 ", Blue(least), " 以上才能兑换！"));
    const int price = dObj->DJiFen_duihuan, most = fObj->FSource / price;
    const auto buy = [this, shown, dObj, price](int count) { DoDuiHuan(shown, count, count * price, *dObj); };
    if (most < 1) return OpenWaringForm("积分不够！");
    if (most > 1) return OpenCountSetForm(1, most, buy, 1);
    OpenSureForm(Str("确定要兑换《", GoodsManager::GetGoodsShowName(*shown), "》吗？"), [buy](bool yes) {
        if (yes) buy(1);
    });
}

void Panel_FuBen_Msg::DoDuiHuan(const Ref<Goods>& shown, int gCount, int source_need, const DiaoLuoModel& dObj) {
    const bool isStack = shown->GObj_base->GCanDieJia == 1;
    if (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < (isStack ? 1 : gCount))
        return OpenWaringForm("背包满了！");
    if (!GuanQiaManager::AddFuBenSource(gObj->GName, -source_need, 0)) return OpenWaringForm("积分不够！");
    GoodsManager::GoodsList bought;
    if (isStack) {
        shown->GCount = gCount;
        bought.push_back(shown);
    }
    while (int(bought.size()) < (isStack ? 1 : gCount)) {
        bought.push_back(CreateGoods(dObj));
        if (GoodsManager::CheckIsZhuangBei(bought.back()->GObj_base))
            GoodsManager::SuiJiShengChengKongWei(*bought.back());
    }
    const std::string name = GoodsManager::GetGoodsShowName(*shown);
    GoodsManager::AddGoodsList(bought);
    AudioManager::PlayYinXiao(YinXiao::拍卖成功);
    LoadFuBenShow();
    LoadDiaoLuoList(kSamePage);
    OpenWaringForm(Str("获得了", name, " × ", Blue(gCount)), kPlain);
}
