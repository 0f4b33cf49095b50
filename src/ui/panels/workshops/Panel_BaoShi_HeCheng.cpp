#include "ui/panels/workshops/Panel_BaoShi_HeCheng.h"

#include <algorithm>
#include <tuple>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsBaoShiHeCheng.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "model/Goods.h"
#include "ui/framework/bench/comGongZuoTai.h"
#include "ui/framework/widgets/Moments.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/workshops/one_goods_baoshi_prefab.h"

namespace {

const Register<Panel_BaoShi_HeCheng> registered;

// What tells one piece from another.
std::string NameOf(const Goods& gObj) { return gObj.GFuJiaMsg.empty() ? gObj.GName : gObj.GFuJiaMsg; }

// Each piece by itself.
List<Ref<Goods>> PiecesOf(const List<Ref<Goods>>& stacks) {
    List<Ref<Goods>> pieces;
    for (const auto& gObj : stacks) pieces.insert(pieces.end(), size_t(gObj->GCount), gObj);
    return pieces;
}

}  // namespace

void Panel_BaoShi_HeCheng::OnCreate() {
    btn_group->LoadButtonGroup([this](const std::string& type) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        ShowType(type);
    });
}

void Panel_BaoShi_HeCheng::LoadBaoShiHeCheng() {
    btn_group->SetBtnActive("技能石");
    ShowType("技能石");
}

void Panel_BaoShi_HeCheng::ShowType(const std::string& type) {
    currType = type;
    list_temp.clear();
    Show();
}

void Panel_BaoShi_HeCheng::Show() {
    LoadRongLu();
    LoadPingGu();
    LoadBaoGuo();
}

// --- The furnace ---

void Panel_BaoShi_HeCheng::Add(const Ref<Goods>& gObj) {
    if (const auto same = list_temp.Find(&Goods::GId, gObj->GId)) ++same->GCount;
    else {
        list_temp.push_back(GoodsManager::CloneGoodsObj(gObj));
        list_temp.back()->GCount = 1;
    }
    AudioManager::PlayYinXiao(YinXiao::点击);
    PinGuAndDoHeCheng();
}

void Panel_BaoShi_HeCheng::TakeOut(const Ref<Goods>& gObj) {
    if (--gObj->GCount == 0) std::erase(list_temp, gObj);
    AudioManager::PlayYinXiao(YinXiao::点击);
    PinGuAndDoHeCheng();
}

void Panel_BaoShi_HeCheng::PinGuAndDoHeCheng() {
    const Action action = GoodsManager::PinGuAndDoHeCheng(list_temp);
    if (action.refusal().empty())  // nothing is missing but perhaps the gold, which Do tells
        Do(action, [this, action] {
            list_temp.clear();
            AudioManager::PlayYinXiao(YinXiao::打造);
            Moments::Sparks(*tran_content_ronglu);
            PlayGoodsTiaoDong(action.gained->goods);
        });
    Show();
}

void Panel_BaoShi_HeCheng::LoadRongLu() {
    List<Ref<Goods>> places = PiecesOf(list_temp);
    places.resize(std::max(places.size(), size_t(GoodsManager::GetPingGuResult(list_temp).needed)));
    size_t index = 0;
    FillList(*tran_content_ronglu, "Prefabs/Main/one_ronglu_prefab", places, [&](Object& cell, const Ref<Goods>& gObj) {
        LoadPlace(cell, index++, places.size());
        cell.Child("setting/Image_empty").SetActive(!gObj);
        cell.Get<Image>("setting/Image_goods").SetPicture(gObj ? Str("Piece/", gObj->GName_base) : "");
        cell.Child("Image_name").SetActive(gObj != nullptr);
        if (!gObj) return;
        MyOnClick(cell, [=, this] { TakeOut(gObj); });
        cell.SetName(NameOf(*gObj));
        cell.Get<Label>("Image_name/comText").SetText(NameOf(*gObj));
        MyOnClick(cell.Child("Image_name"), [=, this] { Open<Panel_GoodsMsg>().LoadGoodsMsg(gObj); });
    });
}

// Under the arch, the middle one highest.
void Panel_BaoShi_HeCheng::LoadPlace(Object& cell, size_t index, size_t places) {
    constexpr float kWidth = 1300, kWidest = 390, kRise = 140;
    const float size = std::min(kWidest, kWidth / float(places)), middle = float(places - 1) / 2;
    const float way = (float(index) - middle) * size;
    cell.SetScale(size / kWidest);
    cell.SetLeftTop(kWidth / 2 + way - kWidest / 2, kRise * way * way / (kWidest * kWidest));
}

void Panel_BaoShi_HeCheng::LoadPingGu() {
    const auto& [text, color, needed] = GoodsManager::GetPingGuResult(list_temp);
    text_pinggu->SetText(Tinted(color, text));
}

// --- The bag ---

void Panel_BaoShi_HeCheng::LoadBaoGuo() {
    List<Ref<Goods>> list;
    for (const auto& gObj : GoodsManager::GetRongLuGoodsList(currType)) {
        if (!list_temp.empty() && gObj->GPinZhi != list_temp[0]->GPinZhi) continue;
        const auto left = MyTool::CloneObj(gObj);
        if (const auto used = list_temp.Find(&Goods::GId, gObj->GId)) left->GCount -= used->GCount;
        if (left->GCount > 0 && !one_goods_baoshi_prefab::GetContentShow(*left).empty()) list.push_back(left);
    }
    if (currType != "各色宝石")
        std::ranges::stable_sort(list, [](const auto& a, const auto& b) {
            return std::tie(a->GFuJiaMsg, a->GPinZhi) < std::tie(b->GFuJiaMsg, b->GPinZhi);
        });
    const std::string none = list_temp.empty() ? Str("可以合成的", currType, "，银行里也许有") : "别的同阶" + currType;
    text_none->SetText(list.empty() ? "包裹里没有" + none : "");
    constexpr size_t kFew = 6;
    FillList(*tran_content_baoguo,
             list.size() <= kFew ? "Prefabs/Main/one_goods_baoshi_da_prefab" : "Prefabs/Main/one_goods_baoshi_prefab",
             list, [this](Object& cell, const Ref<Goods>& gObj) {
                 cell.Get<one_goods_baoshi_prefab>().LoadBaoShi(gObj);
                 MyOnClick(cell, [=, this] { Add(gObj); });
             });
    btn_autoAll->LoadAction(GoodsManager::AutoHeChengAll(currType), [this] { AutoHeChengAll(); });
}

void Panel_BaoShi_HeCheng::AutoHeChengAll() {
    const Action action = GoodsManager::AutoHeChengAll(currType);
    if (const std::string refusal = action.GetRefusal(); !refusal.empty()) return OpenMessageForm_duan(Red(refusal));
    Do(action, [=, this] {
        std::string text;
        for (const auto& gObj : action.gained->goods)
            text += Str(
                Moss("合成了", GoodsManager::GetGoodsShowName(*gObj),
                     gObj->GFuJiaMsg.empty() ? "" : Str("[", Rust(gObj->GFuJiaMsg), "]"), " × ", Blue(gObj->GCount)),
                "\n");
        list_temp.clear();
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenMessageForm_duan(text + Rust("共花费", Blue(action.gold), "金币"));
        Show();
    });
}
