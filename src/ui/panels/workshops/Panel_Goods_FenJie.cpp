#include "ui/panels/workshops/Panel_Goods_FenJie.h"

#include "core/Tints.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsMove.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "model/Goods.h"

namespace {

const Register<Panel_Goods_FenJie> registered;

constexpr const char* kAll = "全部";
constexpr int kPrecious = 5;  // from this quality on it is asked first

}  // namespace

void Panel_Goods_FenJie::OnCreate() {
    btn_group_pinjie->LoadButtonGroup([this](const std::string&) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        result = "";
        LoadGoodsList();
    });
    MyOnClick(*btn_fenjieguolvset, [this] { tran_content_fenjieguolvset->LoadFenJieGuoLvSet(); });
    MyOnClick(*tran_fenjieall, [this] { TryFenJieAll(); });
    MyOnClick(*tran_fenjieone, [this] { TryFenJieCurr(); });
    MyOnClick(*tran_lock, [this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        GoodsManager::LockGoodsOrNot(gObj_curr->GId, 1);
        Select(nullptr);
    });
}

void Panel_Goods_FenJie::LoadGoodsFenJie(const Ref<Goods>& gObj_fuwenbang_) {
    gObj_fuwenbang = gObj_fuwenbang_;
    tran_content_fenjieguolvset->Close();
    btn_group_pinjie->SetBtnActive(kAll);
    Select(nullptr);
}

void Panel_Goods_FenJie::Select(const Ref<Goods>& gObj) {
    gObj_curr = gObj;
    result = "";
    LoadGoodsList();
}

// --- What is shown ---

int Panel_Goods_FenJie::GetPinZhi() {
    const int index = btn_group_pinjie->getCurrActionBtnIndex();
    return index == 0 ? 0 : index + 1;  // after "全部" comes "2阶"
}

int Panel_Goods_FenJie::GetRodLevel() { return GoodsManager::GetXiaoGuoValueByGObj_base(*gObj_fuwenbang->GObj_base); }

List<Ref<Goods>> Panel_Goods_FenJie::GetListed() {
    return GoodsManager::GetFenJieZhuangBeiList(GetRodLevel(), GetPinZhi());
}

void Panel_Goods_FenJie::LoadGoodsList() {
    const auto listed = GetListed();
    if (!gObj_curr && !listed.empty()) gObj_curr = listed[0];
    FillList(*tran_content_goods, "Prefabs/Main/one_goodsshow_prefab", listed,
             [this](Object& cell, const Ref<Goods>& gObj) {
                 cell.SetName(gObj->GName_base);
                 cell.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj, gObj == gObj_curr);
                 MyOnClick(cell, [this, gObj] {
                     AudioManager::PlayYinXiao(YinXiao::点击);
                     Select(gObj);
                 });
             });
    text_none->SetText(listed.empty() ? "没有装备可供分解" : "");

    const FenJieGuoLv guoLv = GoodsManager::GetFenJieGuoLv();
    text_showguolvmsg->SetText(Str("等级:", Blue(guoLv.maxLevel), ",极品值:", Blue(guoLv.maxJiPinZhi)));
    tran_fenjieall->GetObject().SetActive(GoodsManager::CanPiLiangFenJie(GetPinZhi()));
    text_fenjieall->SetText(Str("分解", GetPinZhi(), "阶 ", listed.size(), " 件"));
    LoadGoodsMsg();
}

void Panel_Goods_FenJie::LoadGoodsMsg() {
    bench->LoadPiece(gObj_curr, Str(GoodsManager::GetGoodsShowName(*gObj_fuwenbang),
                                    Rust("最高可分解等级", Blue(GetRodLevel()), "以下的装备")));
    tran_broken->SetActive(gObj_curr != nullptr);
    class_goodsshow->GetObject().SetActive(gObj_curr && result.empty());
    class_goodsshow->LoadGoodsShow(gObj_curr);
    text_showMsg->setCurrTextShow(!result.empty() ? result
                                  : gObj_curr     ? GoodsManager::GetZhuangBeiShowMsg(gObj_curr)
                                                  : Str(Grey("没选中任何装备！")));

    for (Button* button : {&*tran_lock, &*tran_fenjieone}) button->GetObject().SetActive(gObj_curr != nullptr);
    const bool isPrecious = gObj_curr && gObj_curr->GPinZhi >= kPrecious;
    tran_fenjieone->GetObject().Get<Image>().SetPicture(isPrecious ? "look/button_red" : "look/button_main");
    text_fenjieone->SetText(Tinted(isPrecious ? "#FFF6DC" : "#4A2A12", "分 解"));
}

// --- The work ---

void Panel_Goods_FenJie::TryFenJieCurr() {
    const Action work = GoodsManager::FenJie({gObj_curr});
    const auto done = [=, this] { Done(work); };
    if (gObj_curr->GPinZhi < kPrecious) return Do(work, done);
    AskAndDo(Str("确定要", Red("分解"), "《", GoodsManager::GetGoodsShowName(*gObj_curr), "》吗？"), work, done);
}

void Panel_Goods_FenJie::TryFenJieAll() {
    const auto listed = GetListed();
    const Action work = GoodsManager::FenJie(listed);
    if (Refuses(work)) return;
    AskAndDo(Str("确定要", Red("分解品阶为", Blue(GetPinZhi()), "的（共", Blue(listed.size()), "件）所有装备"), "吗？"),
             work, [=, this] { Done(work); });
}

void Panel_Goods_FenJie::Done(const Action& work) {
    AudioManager::PlayYinXiao(YinXiao::打造);
    bench->Strike();
    PlayGoodsTiaoDong(work.gained->goods);
    gObj_curr = nullptr;
    result = work.gained->text;
}
