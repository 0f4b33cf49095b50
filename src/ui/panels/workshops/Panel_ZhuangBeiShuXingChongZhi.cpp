#include "ui/panels/workshops/Panel_ZhuangBeiShuXingChongZhi.h"

#include <algorithm>
#include <ranges>

#include "core/Joined.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Stage.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsShuaXin.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "model/Goods.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/Moments.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/workshops/Panel_ZhuangBeiShuXingChongZhi_TiaoJian.h"

const Register<Panel_ZhuangBeiShuXingChongZhi> registered;

constexpr const char *kChongZhi = "重置属性", *kNone = "还没选择装备";
constexpr int kMostLines = 6;  // below the bench at its least height

void Panel_ZhuangBeiShuXingChongZhi::OnCreate() {
    btn_group->LoadButtonGroup([this](const std::string&) {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        LoadCurrContent();
    });
    MyOnClick(*btn_piece, [this] { DoSelectZhuangBei(); });
}

void Panel_ZhuangBeiShuXingChongZhi::LoadZhuangBeiShuXingChongZhi() {
    gObj_zhuangbei = nullptr;
    btn_group->SetBtnActive(kChongZhi);
    Load();
}

void Panel_ZhuangBeiShuXingChongZhi::DoSelectZhuangBei() {
    const auto choose = [this](const Ref<Goods>& gObj) {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        gObj_zhuangbei = gObj;
        list_shuxingName.clear();
        BeginAtTop(GetObject());
        Load();
    };
    Open<Panel_GoodsSelect>().LoadGoodsSelect(GoodsManager::GetShuaXinZhuangBeiList(), choose, true,
                                              {.none = "包裹里没有能重置的装备\n穿着的、锁定的、腐化过的不算"});
}

// --- What is shown ---

void Panel_ZhuangBeiShuXingChongZhi::Load() {
    bench->LoadPiece(gObj_zhuangbei, gObj_zhuangbei ? GoodsManager::GetGoodsShowName(*gObj_zhuangbei) : kNone);
    LoadMoShiCount();
    LoadCurrContent();
}

void Panel_ZhuangBeiShuXingChongZhi::LoadMoShiCount() {
    const auto costs = GoodsManager::GetShuaXinPrice(gObj_zhuangbei ? *gObj_zhuangbei : Goods(), 1).GetCosts();
    const auto show = [](Label& label, int pinZhi, const Cost& cost) {
        label.SetText(
            Str("当前拥有的 ", Tinted(MyTool::GetColorByPinZhi(pinZhi), cost.name), " 的数量：", Blue(cost.held)));
    };
    show(*text_goodsCount, 4, costs.back());
    show(*text_xuanwo, 5, costs.front());
    tran_xuanwo->SetActive(costs.size() > 1);
}

void Panel_ZhuangBeiShuXingChongZhi::LoadCurrContent() {
    const bool isChongZhi = btn_group->getCurrActionBtnText() == kChongZhi;
    tran_chongzhi->SetActive(isChongZhi);
    tran_msg->SetActive(!isChongZhi);
    if (isChongZhi) return LoadChongZhi();
    text_msg->setCurrTextShow(gObj_zhuangbei ? GoodsManager::GetZhuangBeiShowMsg(gObj_zhuangbei) : Str(Grey(kNone)));
}

void Panel_ZhuangBeiShuXingChongZhi::LoadChongZhi() {
    XiaoHuiAllChildObj_fromPool(*tran_content);
    tran_canget->SetActive(gObj_zhuangbei != nullptr);
    text_none->SetText(gObj_zhuangbei ? "" : kNone);
    if (!gObj_zhuangbei) return bench->Extend(1000);
    const std::string canGet = Joined(GoodsManager::GetCanGetShuXingList(*gObj_zhuangbei), "、",
                                      [](const Text& name) { return Str(Brown(name)); });
    text_canget->SetText(Str("可重置到的属性如下：\n", canGet.empty() ? Str(Grey("没有")) : canGet));

    const auto values = GoodsManager::GetZhuangBeiShuDingDicList(*gObj_zhuangbei);
    const auto names = GetShuXingNameList();
    bench->Extend(200.f * float(std::clamp(kMostLines - int(names.size()), 0, 2)));
    AppendToList(*tran_content, "Prefabs/Main/one_shuxing_chongzhi_prefab", names | std::views::reverse,
                 [&](Object& row, const Text& name) { LoadShuXing(row, name, *values.Find(name)); });
}

void Panel_ZhuangBeiShuXingChongZhi::LoadShuXing(Object& row, const Text& name, int value) {
    row.SetName(name);
    const auto [least, most] = GoodsManager::GetShuaXinFanWei(*gObj_zhuangbei, name);
    const bool isFixed = GoodsManager::GetZhuangBeiZhuShuXingNameList(*gObj_zhuangbei).Contains(name);
    row.Get<Label>("comText").SetText(
        Str(Brown(name), " ", Blue("+", value), "\n", Grey("范围[+", least, " 到 +", most, "]")));
    Object &once = row.Child("Image_chongzhi"), &often = row.Child("Image_chongzhibytiaojian");
    for (Object* button : {&once, &often}) button->SetActive(!isFixed);
    comPriceButton::LoadCost(once, GoodsManager::GetShuaXinPrice(*gObj_zhuangbei, 1), [=, this] { DoChongZhi(name); });
    MyOnClick(often, [=, this] { OpenTiaoJian(name); });
}

List<Text> Panel_ZhuangBeiShuXingChongZhi::GetShuXingNameList() const {
    if (!list_shuxingName.empty()) return list_shuxingName;
    List<Text> names;
    for (const auto& [name, value] : GoodsManager::GetZhuangBeiShuDingDicList(*gObj_zhuangbei)) names.push_back(name);
    return names;
}

// --- The work ---

void Panel_ZhuangBeiShuXingChongZhi::DoChongZhi(const Text& name) {
    const auto shuaXin = New<ShuaXin>(
        {.gId = gObj_zhuangbei->GId, .name = name, .candidates = GoodsManager::GetCanGetShuXingList(*gObj_zhuangbei)});
    Do(GoodsManager::ShuaXinShuXing(shuaXin), [=, this, names = GetShuXingNameList()]() mutable {
        const Text& fresh = shuaXin->rolled[0].name;
        std::ranges::replace(names, name, fresh);  // it takes its place
        list_shuxingName = names;
        AudioManager::PlayYinXiao(YinXiao::打造);
        bench->Strike();
        Load();
        Stage::Place();
        Moments::Gold(tran_content->Child(fresh));
    });
}

void Panel_ZhuangBeiShuXingChongZhi::OpenTiaoJian(const Text& name) {
    list_shuxingName.clear();
    Load();
    Open<Panel_ZhuangBeiShuXingChongZhi_TiaoJian>().LoadZhuangBeiShuXingChongZhi_TiaoJian(gObj_zhuangbei, name);
}
