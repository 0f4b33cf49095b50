#include "ui/panels/market/Panel_JuanZengWuZi.h"

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/ShiLi.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

const Register<Panel_JuanZengWuZi> registered;

void Panel_JuanZengWuZi::LoadJuanZengWuZi(const std::string& shiLiName_) {
    shiLiName = shiLiName_;
    guitai->LoadGuiTai(shiLiName);
    LoadCurrMsg();
    LoadJuanZengWuZiList();
}

void Panel_JuanZengWuZi::LoadCurrMsg() {
    const auto faction = ShiLiManager::GetShiLiBySName(shiLiName);
    text_shili->SetText(Str("当前势力：", ShiLiManager::GetShiLiShowName(shiLiName)));
    text_shengwang->SetText(Str("当前声望：", Blue(faction->SShengWang)));
    text_zhongcheng->SetText(Str("拥有忠诚点：", Blue(faction->SZhongChongDu)));
}

void Panel_JuanZengWuZi::LoadJuanZengWuZiList() {
    const auto gifts = ShiLiManager::GetShiLiJuanZhengListByShiLiName(shiLiName);
    text_none->SetText(gifts.empty() ? "他们什么都不缺" : "");
    FillList(*tran_content, "Prefabs/Main/one_goods_juanzeng_prefab", gifts,
             [this](Object& cell, const Ref<DuiHuanModel>& gift) {
                 const Ref<Goods>& gObj = gift->DGObj;
                 const int held = GoodsManager::GetCaiLiaoCount(gObj->GName);
                 cell.SetName(std::string(gObj->GName));
                 Object& thing = cell.Child("one_goodsshow_prefab");
                 thing.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
                 cell.Get<Label>("Image_count/comText").SetText(held > 0 ? Str(held) : Str(Red(0)));
                 cell.Get<Label>("comText").SetText(GoodsManager::GetGoodsShowName(*gObj));
                 cell.Get<Label>("comText_shengwang").SetText(Str(Blue("+", gift->DShengWang)));
                 cell.Get<Label>("comText_zhongcheng").SetText(Str(Blue("+", gift->DZhongChengDian)));
                 cell.Child("comButton").SetActive(held > 0);
                 MyOnClick(cell.Child("comButton"), [=, this] { JuanZeng(gift); });
                 MyOnClick(thing, [this, gObj] { OpenGoodsMsg(*this, gObj); });
                 thing.SetAlpha(held > 0 ? 1 : 0.45f);
                 cell.Get<Image>().SetTint(MyTool::ChangeColor(held > 0 ? "#FFFFFF" : "#E0D8CA"));
             });
}

void Panel_JuanZengWuZi::JuanZeng(const Ref<DuiHuanModel>& gift) {
    const int held = GoodsManager::GetCaiLiaoCount(gift->DGObj->GName);
    OpenCountSetForm(
        1, held,
        [this, gift](int count) {
            const Action action = ShiLiManager::JuanZeng(shiLiName, gift, count);
            Do(action, [&] {
                AudioManager::PlayYinXiao(YinXiao::打造);
                OpenWaringForm(action.gained->text, kDone);
            });
        },
        held);
}
