#include "ui/panels/workshops/Panel_Goods_GaiZao.h"

#include <algorithm>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Input.h"
#include "engine/Stage.h"
#include "game/goods/GoodsCiZhui.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsGaiZao.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/skills/SkillNames.h"
#include "model/Goods.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/Moments.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/workshops/Panel_Goods_CiZhuiSelect.h"

namespace {

const Register<Panel_Goods_GaiZao> registered;

constexpr const char *kGaiZao = "改造", *kRow = "Prefabs/Main/one_shuxing_gaizao_prefab";
constexpr int kMostLines = 7;  // below the bench at its least height

}  // namespace

void Panel_Goods_GaiZao::OnCreate() {
    btn_group_type->LoadButtonGroup([this](const std::string&) {
        AudioManager::PlayYinXiao(YinXiao::点击);
        LoadByType();
    });
    MyOnClick(*tran_zhuangbei, [this] { DoZhuangBeiSelect(); });
    MyOnClick(*btn_shuoming, [this] {
        OpenMessageForm_duan(Str("装备改造说明：\n", Rust("1、属性重置后的数值相较与副本偏低"), "\n",
                                 Rust("2、词缀重置只可能获得普通的词缀")),
                             "改造说明");
    });
}

void Panel_Goods_GaiZao::LoadGoodsGaiZao() {
    gObj_select = nullptr;
    list_shuxingName.clear();
    btn_group_type->SetBtnActive(kGaiZao);
    Load();
}

void Panel_Goods_GaiZao::DoZhuangBeiSelect() {
    const auto choose = [this](const Ref<Goods>& gObj) {
        gObj_select = gObj;
        list_shuxingName.clear();
        BeginAtTop(GetObject());
        Load();
    };
    Open<Panel_GoodsSelect>().LoadGoodsSelect(GoodsManager::GetBaoGuoList(GoodsManager::CanGaiZao), choose, true,
                                              {.none = "包裹里没有能改造的装备\n要3阶以上，锁定的不算"});
}

// --- What is shown ---

void Panel_Goods_GaiZao::Load() {
    bench->LoadPiece(gObj_select, gObj_select ? GoodsManager::GetGoodsShowName(*gObj_select) : "");
    LoadShowMsg();
    LoadByType();
}

void Panel_Goods_GaiZao::LoadShowMsg() {
    const auto show = [](Label& label, const char* what, const Action& reset) {
        const auto [name, needed, held] = reset.GetCosts().at(0);
        label.SetText(Str(what, "需要花费\n", Tinted(MyTool::GetColorByPinZhi(2), name), " × ", Red(needed), " [ ",
                          Blue(held), " ]"));
    };
    show(*text_money, "重塑装备属性", GoodsManager::ChongZhiShuXing("", ""));
    show(*text_crystal, "重塑装备词缀", GoodsManager::ChongZhiCiZhui("", nullptr));
}

void Panel_Goods_GaiZao::LoadByType() {
    const bool isGaiZao = btn_group_type->getCurrActionBtnText() == kGaiZao;
    tran_content_gaizao->SetActive(isGaiZao);
    tran_content_zhuangbeimsg->SetActive(!isGaiZao);
    if (isGaiZao) return LoadGaiZao();
    text_msg->setCurrTextShow(gObj_select ? GoodsManager::GetZhuangBeiShowMsg(gObj_select) : "请先选择一件装备");
}

void Panel_Goods_GaiZao::LoadGaiZao() {
    const auto shuXing = gObj_select ? GoodsManager::GetGaiZaoShuXing(*gObj_select) : OrderedMap<float>();
    if (list_shuxingName.empty())
        for (const auto& [name, value] : shuXing) list_shuxingName.push_back(name);
    FillList(*tran_shuxing, kRow, list_shuxingName, [&](Object& row, const Text& name) {
        row.SetName(name);
        const float value = shuxing::Find(name)->In(*gObj_select->GZhuangBeiMsg->GFuJiaShuXing);
        row.Get<Label>("comText").SetText(Str(Azure(name), " +", Blue(value)));
        Object& button = row.Child("Image_chongzhi");
        button.SetActive(shuXing.Find(name) != nullptr);  // not an element, nor what has gone
        comPriceButton::LoadCost(button, GoodsManager::ChongZhiShuXing(gObj_select->GId, name),
                                 [=, this] { ChongZhiShuXing(name); });
    });
    const auto ciZhui = gObj_select ? GoodsManager::GetGaiZaoCiZhui(*gObj_select) : List<Ref<Skill_BeiDong>>::Empty();
    FillList(*tran_cizhui, kRow, ciZhui, [this](Object& row, const Ref<Skill_BeiDong>& each) {
        row.SetName(each->SName);
        row.Get<Label>("comText").SetText(SkillManager::GetSkill_SkillBeiDongShowName(*each, true));
        Object& button = row.Child("Image_chongzhi");
        button.SetActive(GoodsManager::CanChongZhi(*each));
        comPriceButton::LoadCost(button, GoodsManager::ChongZhiCiZhui(gObj_select->GId, each),
                                 [=, this] { ChongZhiCiZhui(each); });
    });
    // Few lines leave room for the piece, and without one there is nothing else to see.
    const int free = kMostLines - int((list_shuxingName.size() + 1) / 2 + ciZhui.size());
    bench->Extend(gObj_select ? 200.f * float(std::clamp(free, 0, 2)) : 1000);
    text_none->SetText(!gObj_select                                 ? "先选一件装备"
                       : list_shuxingName.empty() && ciZhui.empty() ? "这件装备没有可以改造的地方"
                                                                    : "");
}

// --- The work ---

void Panel_Goods_GaiZao::ChongZhiShuXing(const Text& name) {
    const Action reset = GoodsManager::ChongZhiShuXing(gObj_select->GId, name);
    Do(reset, [=, this] {
        const Text fresh = reset.gained->text;
        // An element may come again and has its line: then that of the lost attribute stays, at 0, and none moves.
        if (!list_shuxingName.Contains(fresh)) std::ranges::replace(list_shuxingName, name, fresh);
        Changed(fresh);
    });
}

void Panel_Goods_GaiZao::ChongZhiCiZhui(const Ref<Skill_BeiDong>& ciZhui) {
    const auto put = [=, this](const Ref<Skill_BeiDong>& chosen) {
        GoodsManager::ReplaceCiZhui(*gObj_select, *ciZhui, chosen->SName);
        Changed(chosen->SName);
    };
    Do(GoodsManager::ChongZhiCiZhui(gObj_select->GId, ciZhui), [=, this] {
        Open<Panel_Goods_CiZhuiSelect>().LoadCiZhuiSelect(GoodsManager::GetChongZhiCiZhuiList(*gObj_select, *ciZhui),
                                                          put, "重置词缀");
    });
}

void Panel_Goods_GaiZao::Changed(const std::string& rowName) {
    AudioManager::PlayYinXiao(YinXiao::打造);
    bench->Strike();
    Load();
    Input::Opened(*tran_shuxing);  // another line may lie under the finger now
    Stage::Place();
    for (Object* list : {&*tran_shuxing, &*tran_cizhui})
        if (Object* row = list->Find(rowName)) Moments::Gold(*row);
}
