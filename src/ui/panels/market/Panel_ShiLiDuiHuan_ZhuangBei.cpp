#include "ui/panels/market/Panel_ShiLiDuiHuan_ZhuangBei.h"

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsNames.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/ShiLi.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/buildings/Panel_JunTuanJianZhuShengJi.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/goods/comGoodsMsg.h"

namespace {

const Register<Panel_ShiLiDuiHuan_ZhuangBei> registered;

const Text& ZhiYeOf(const DuiHuanZhuangBei& ware) { return ware.DGObj->GZhuangBeiMsg->GZhiYeXianDing; }

}  // namespace

void Panel_ShiLiDuiHuan_ZhuangBei::LoadShiLiDuiHuanZhuangBei(const std::string& shiLiName) {
    currShiLiName = shiLiName;
    guitai->LoadGuiTai(shiLiName);
    text_showShiLiMsg->setCurrTextShow(ShiLiManager::GetShiLiBySName(shiLiName)->SDesc);
    LoadShengWang();
    pages.none = "这里不做装备";
    pages.choiceSound = YinXiao::翻书轻;
    const auto make = [this](const Text&) { wares = ShiLiManager::GetShiLiZhuangBeiListByShiLiName(currShiLiName); };
    make("");
    pages.Filter(
        *class_zhiye, [](const auto& ware, const Text& zhiYe) { return ZhiYeOf(*ware) == zhiYe; }, "全部", make);
    pages.Load([this] { return wares; }, "Prefabs/Main/one_zhuangbei_duihuan_prefab",
               [this](Object& cell, const auto& ware) { LoadOneZhuangBei(cell, ware); });
}

void Panel_ShiLiDuiHuan_ZhuangBei::LoadShengWang() {
    text_showShengWang->SetText(Str(ShiLiManager::GetShiLiShowName(currShiLiName), "声望：",
                                    Blue(ShiLiManager::GetShiLiShengWangBySName(currShiLiName))));
}

void Panel_ShiLiDuiHuan_ZhuangBei::LoadOneZhuangBei(Object& cell, const Ref<DuiHuanZhuangBei>& ware) {
    const std::string_view result = ShiLiManager::CheckDuiHuanResult(currShiLiName, ware);
    const bool canDuiHuan = result == ShiLiManager::kCanDuiHuan;
    const std::string name = GoodsManager::GetGoodsShowName(*ware->DGObj),
                      msg = Str("职业：", Navy(ZhiYeOf(*ware)), "\n", Tinted(canDuiHuan ? "#006000" : "red", result));
    cell.SetName(std::string(ware->DGObj->GName));
    cell.Get<Image>().SetTint(MyTool::ChangeColor(canDuiHuan ? "#FFFFFF" : "#E4D6B4"));
    cell.Get<one_goodsshow_prefab>("one_goodsshow_prefab").LoadGoodsShow(ware->DGObj);
    cell.Get<Label>("comText").SetText(name);
    cell.Get<Label>("comText_msg").SetText(msg);
    MyOnClick(cell.Child("one_goodsshow_prefab"), [this, ware] { OpenGoodsMsg(*this, ware->DGObj); });
    cell.Get<Image>("Image_duihuan").SetPicture(HasShengWang(*ware) ? "look/button" : "look/button_off");
    MyOnClick(cell.Child("Image_duihuan"), [=, this] { TiJiao(ware, Str(name, "\n", msg)); });
}

bool Panel_ShiLiDuiHuan_ZhuangBei::HasShengWang(const DuiHuanZhuangBei& ware) const {
    return ShiLiManager::GetShiLiShengWangBySName(currShiLiName) >= ware.DShengWang;
}

void Panel_ShiLiDuiHuan_ZhuangBei::TiJiao(const Ref<DuiHuanZhuangBei>& ware, const std::string& text) {
    constexpr int kMost = 20;
    if (!HasShengWang(*ware))
        return OpenWaringForm(ShiLiManager::DoDuiHuanZhuangBei(currShiLiName, ware, 1).GetRefusal());
    Open<Panel_JunTuanJianZhuShengJi>().LoadCaiLiaoTiJiao(
        {.title = "兑换装备",
         .picture = comGuiTai::GetHostFace(currShiLiName),
         .text = text,
         .button = "确认兑换",
         .work = [=, this](int count) { return ShiLiManager::DoDuiHuanZhuangBei(currShiLiName, ware, count); },
         .done =
             [this](const Action& done) {
                 AudioManager::PlayYinXiao(YinXiao::打造);
                 PlayGoodsTiaoDong(done.gained->goods);
                 OpenWaringForm("成功兑换装备", kDone);
             },
         .maxCount = kMost});
}
