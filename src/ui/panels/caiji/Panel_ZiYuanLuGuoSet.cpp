#include "ui/panels/caiji/Panel_ZiYuanLuGuoSet.h"

#include "catalogues/Goods_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/player/User_OtherManager.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/User.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"

namespace {

const Register<Panel_ZiYuanLuGuoSet> registered;

constexpr const char* kAll = "全部";

}  // namespace

void Panel_ZiYuanLuGuoSet::OnCreate() {
    btn_type->LoadButtonGroup([this](const std::string& type) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currType = type;
        LoadGoodsList();
    });
    MyOnClick(*btn_add, [this] { AddOne(); });
}

void Panel_ZiYuanLuGuoSet::LoadZiYuanLuGuoSet() {
    img_changjing->SetPicture("Img_Background/" + MapManager::Here());
    currType = kAll;
    btn_type->SetBtnActive(kAll);
    LoadGoodsList();
}

void Panel_ZiYuanLuGuoSet::LoadGoodsList() {
    List<Ref<Goods>> shown;
    for (const Text& name : currCunDang.currUserOtherObj->ZiYuanSetList)
        if (const auto gObj = GoodsManager::CreateGoodsObjByGNameBase(name, 1))
            if (currType == kAll || gObj->GObj_base->GType == currType) shown.push_back(gObj);
    text_none->SetText(shown.empty() ? "还没有细选，勾上的种类都停留" : "");
    FillList(*tran_content, "Prefabs/Main/one_ziyuan_set_prefab", shown, [&](Object& cell, const Ref<Goods>& gObj) {
        cell.Get<Image>("Image_show").SetPicture("Img_Goods/" + gObj->GObj_base->GImg_No);
        cell.Get<Label>("comText").SetText(GoodsManager::GetGoodsShowName(*gObj));
        MyOnClick(cell, [this, gObj] {
            Open<Panel_GoodsMsg>().LoadGoodsMsg(gObj, {{"移除物品", Red("移除物品")}},
                                                [this, gObj](const std::string&) { DelOne(gObj->GName_base); });
        });
        MyOnClick(cell.Child("Image_del"), [this, gObj] { DelOne(gObj->GName_base); });
    });
}

void Panel_ZiYuanLuGuoSet::DelOne(const Text& name) {
    AudioManager::PlayYinXiao(YinXiao::打造);
    User_OtherManager::DelZiYuanSet(name);
    LoadGoodsList();
}

void Panel_ZiYuanLuGuoSet::AddOne() {
    List<Ref<Goods>> offered;
    const auto offer = [&](std::string_view sort, std::string_view type) {
        for (const auto& each : Goods_BaseManager::CreateGoodsBaseListByTiaoJian(sort, type))
            offered.push_back(GoodsManager::CreateGoodsObjByGoodsBase(each, 1));
    };
    offer(GoodsSort::材料, GoodsType::草药);
    offered.push_back(GoodsManager::CreateGoodsObjByGNameBase("黑莲花", 1));
    offer(GoodsSort::材料, GoodsType::矿物);
    offer(GoodsSort::材料, GoodsType::鱼货);
    offer(GoodsSort::制品, GoodsType::宝箱);
    const auto chosen = [this](const Ref<Goods>& gObj) {
        AudioManager::PlayYinXiao(YinXiao::打造);
        User_OtherManager::AddZiYuanSet(gObj->GName_base);
        LoadGoodsList();
    };
    Open<Panel_GoodsSelect>().LoadGoodsSelect(offered, chosen, true);
}
