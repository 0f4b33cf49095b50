#include "ui/panels/market/DuiHuanPanel.h"

#include <algorithm>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Slider.h"
#include "game/goods/GoodsNames.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/ShiLi.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/goods/comGoodsMsg.h"

namespace {

// How near the player is to a piece: 1 is there.
float GetJinDu(std::string_view name, const DuiHuanModel& ware, const Action& one) {
    float share = 1;
    const auto compare = [&share](int held, int64_t needed) {
        if (held < needed) share = std::min(share, std::max(0.f, float(held)) / float(needed));
    };
    if (ware.DShengWang > 0) compare(ShiLiManager::GetShiLiShengWangBySName(name), ware.DShengWang);
    for (const Cost& cost : one.GetCosts()) compare(cost.held, cost.needed);
    return share;
}

}  // namespace

void DuiHuanPanel::LoadDuiHuan(const std::string& name_) {
    name = name_;
    list_ware = ShiLiManager::GetShiLiDuiHuanListByShiLiName(name);
    guitai->LoadGuiTai(name);
    LoadShow();
}

void DuiHuanPanel::LoadShow() {
    FillList(*tran_content, "Prefabs/Main/one_shiliduihuan_prefab", list_ware,
             [this](Object& cell, const auto& ware) { LoadOneWare(cell, ware); });
}

void DuiHuanPanel::LoadOneWare(Object& cell, const Ref<DuiHuanModel>& ware) {
    const Ref<Goods>& gObj = ware->DGObj;
    const Action one = ShiLiManager::DoDuiHuan(name, ware, 1);
    const float jinDu = GetJinDu(name, *ware, one);
    cell.SetName(std::string(gObj->GName));
    cell.Get<one_goodsshow_prefab>("one_goodsshow_prefab").LoadGoodsShow(gObj);
    cell.Get<Label>("comText").SetText(
        Str("物品名称：", GoodsManager::GetGoodsShowName(*gObj), "\n", GetNeedShow(*ware)));
    cell.Get<Slider>("Slider_jindu").SetValue(jinDu);
    cell.Get<Image>("Slider_jindu/Fill").SetTint(MyTool::ChangeColor(jinDu < 1 ? "#E8743A" : "#5FB848"));
    const bool isRefused = !one.GetRefusal().empty();
    cell.Get<Image>("comButton").SetPicture(isRefused ? "look/button_off" : "look/button");
    cell.Child("comButton/Image_lock").SetActive(isRefused);
    MyOnClick(cell.Child("comButton"), [this, ware] { AskDuiHuan(ware); });
    for (Object* button : {&cell, &cell.Child("one_goodsshow_prefab")})
        MyOnClick(*button, [this, gObj] { OpenGoodsMsg(*this, gObj); });
}

void DuiHuanPanel::AskDuiHuan(const Ref<DuiHuanModel>& ware) {
    constexpr int kStack = 999;
    const std::string shown = GoodsManager::GetGoodsShowName(*ware->DGObj);
    AskCountAndDo(
        Str("确定要兑换 ", shown, " 吗？"), [=, this](int count) { return ShiLiManager::DoDuiHuan(name, ware, count); },
        ware->DGObj->GObj_base->GCanDieJia == 1 ? kStack : 1,
        [=, this](const Action&, int count) {
            AudioManager::PlayYinXiao(YinXiao::拍卖成功);
            OpenWaringForm(Str("成功兑换了", shown, " × ", Blue(count)), kPlain);
            if (callback) callback();
            AudioManager::PlayYinXiao(YinXiao::翻书轻);  // the shelf is looked at anew
        });
}
