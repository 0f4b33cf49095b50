#include "ui/panels/xuemai/Panel_main_xuemaishilian.h"

#include <algorithm>

#include "battle/run/XueMaiShiLian.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Slider.h"
#include "engine/Stage.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroZiZhi.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_main_xuemaishilian> registered;

void ShowTiSheng(Object& paper, const ModelJinHua& model, const char* key) {
    BaseMonoBehaviour::FillList(
        paper.Child("Content"), "Prefabs/Main/one_xuemaitisheng_prefab", HeroManager::GetTiSheng(model, key),
        [](Object& cell, const auto& part) {
            cell.Get<Label>("comText").SetText(Str(part.label, "  ", Blue(Round(part.value, 2)), " / ", part.most));
            cell.Get<Slider>("comSlider_onlyshow").SetValue(100 * part.value / part.most);
        });
}

constexpr size_t kMost = 3;  // who fight for a model

// Who of the current plan can't fight for the model.
std::string CheckPlan(const Text& modelName) {
    List<Text> lines;
    const auto party = HeroManager::GetHeroSaveListCurrFangAn();
    if (party.size() > kMost) lines.push_back(Str("参战随从不能超过 ", kMost, " 名"));
    for (const auto& save : party) {
        const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(save->HName_base);
        if (base && base->HName_model_chushi != modelName)
            lines.push_back(
                Str(HeroManager::GetHeroShowName(*save, true), "的模型《", base->HName_model_chushi, "》不符合要求"));
    }
    return MyTool::JoinStr(lines, "\n");
}

}  // namespace

void Panel_main_xuemaishilian::LoadXueMaiShiLian() {
    currModelName = "";
    LoadShow();
    MyOnClick(*btn_tiaozhanshilian, [this] { DoShiLian(); });
}

void Panel_main_xuemaishilian::LoadShow() {
    LoadModelList();
    LoadCurrModelMsg();
    LoadCurrJiFenDuiHuanList();
    btn_xuemaijinhua->LoadAction(XueMaiShiLian::GouMai(currModelName), [this] { DoJinHua(); });
}

void Panel_main_xuemaishilian::LoadModelList() {
    FillList(*tran_content_model, "Prefabs/Main/one_xuemaimodel_prefab", HeroManager::CreateKeYongModelNameList(),
             [this](Object& cell, const Text& name) {
                 const bool isChosen = name == currModelName;
                 SetImageShow(cell.Get<Image>("Image_show"), "Portrait/" + PictureWords::PortraitOf(name));
                 cell.Get<Label>("comText").SetText(isChosen ? Str(Red(name)) : std::string(name));
                 cell.Get<Image>().SetPicture(isChosen ? "look/cell_chosen" : "look/cell");
                 MyOnClick(cell, [this, name] {
                     AudioManager::PlayYinXiao(YinXiao::点击);
                     currModelName = name;
                     LoadShow();
                 });
             });
}

void Panel_main_xuemaishilian::LoadCurrModelMsg() {
    for (Object* shown : {&*tran_zizhi, &*tran_shuxing}) shown->SetActive(!currModelName.empty());
    if (currModelName.empty()) {
        img_model->SetPicture("look/somebody");
        return text_showModelMsg->setCurrTextShow("还没选择模型");
    }
    const ModelJinHua& model = *HeroManager::GetModelJinHuaObjByMName(currModelName);
    SetImageShow(*img_model, "Standing/" + PictureWords::PortraitOf(currModelName));
    ShowTiSheng(*tran_zizhi, model, HeroManager::kZiZhiTiSheng);
    ShowTiSheng(*tran_shuxing, model, HeroManager::kShuXingTiSheng);
    text_showModelMsg->setCurrTextShow(
        Str("模型名称：", Tinted("#6F00D2", currModelName), "   拥有积分：", Blue(model.HSocre)));
}

// --- What its points buy ---

void Panel_main_xuemaishilian::LoadCurrJiFenDuiHuanList() {
    XiaoHuiAllChildObj_fromPool(*tran_content);
    text_none->SetText(currModelName.empty() ? "先选一个模型：它的积分能换来物品和提升" : "");
    if (currModelName.empty()) return;
    const ModelJinHua& model = *HeroManager::GetModelJinHuaObjByMName(currModelName);
    for (const auto& [name, price] : HeroManager::kJinHuaDuiHuan) {
        const Text key = name;
        const int cost = price;
        const auto gObj = GoodsManager::CreateGoodsObjByGNameBase(key, 1);
        const auto canGrow = [](const auto& part) { return part.value < part.most; };
        if (!gObj && std::ranges::none_of(HeroManager::GetTiSheng(model, key), canGrow)) continue;
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_xuemaiduihuan_prefab", *tran_content);
        SetImageShow(cell.Get<Image>("Image_show"), "Img_Goods/" + (gObj ? gObj->GObj_base->GImg_No : key));
        cell.Get<Label>("comText").SetText(
            Str(gObj ? GoodsManager::GetGoodsShowName(*gObj) : Tinted("#5B00AE", key), "\n积分 × ", Red(cost)));
        MyOnClick(cell.Child("Image_select"), [this, key, cost] { DuiHuan(key, cost); });
        const bool isRefused = !HeroManager::DuiHuanJinHua(currModelName, key, 1).GetRefusal().empty();
        cell.Get<Image>("Image_select").SetPicture(isRefused ? "look/button_off" : "look/button");
        MyOnClick(cell, [this, key, gObj] { gObj ? OpenGoodsMsg(*this, gObj) : TellTiSheng(key); });
    }
}

void Panel_main_xuemaishilian::TellTiSheng(const Text& key) {
    const bool isZiZhi = key == HeroManager::kZiZhiTiSheng;
    std::string text = Str("使用后随机使以下", isZiZhi ? "资质" : "属性", "获得提升：");
    for (const auto& part : HeroManager::GetTiSheng(*HeroManager::GetModelJinHuaObjByMName(currModelName), key))
        text += Str("\n", part.name, isZiZhi ? "资质：" : "：", Blue(Round(part.value, 2)), " / ", part.most);
    OpenMessageForm_duan(text);
}

void Panel_main_xuemaishilian::DuiHuan(const Text& key, int cost) {
    const Action one = HeroManager::DuiHuanJinHua(currModelName, key, 1);
    const bool isGoods = HeroManager::GetTiSheng(*HeroManager::GetModelJinHuaObjByMName(currModelName), key).empty();
    const auto tell = [this, one] { OpenWaringForm(one.gained->text, kDone); };
    if (!isGoods || !one.GetRefusal().empty()) return Do(one, tell);
    constexpr int kMost = 999;
    OpenCountSetForm(1, std::min(one.jiFen.held() / cost, kMost), [this, key](int count) {
        const Action exchange = HeroManager::DuiHuanJinHua(currModelName, key, count);
        Do(exchange, [this, exchange, count] {
            OpenWaringForm(
                Str("成功兑换", GoodsManager::GetGoodsShowName(*exchange.gained->goods[0]), " × ", Blue(count)),
                kPlain);
        });
    });
}

// --- Ways to earn them ---

void Panel_main_xuemaishilian::DoShiLian() {
    if (const std::string lines = CheckPlan(currModelName); !lines.empty())
        return OpenMessageForm_duan("当前不满足以下要求：\n" + Red(lines));
    Beside<Panel_Main>().DoFire(New<QuYuMuBiao>({.Id = MyTool::CreateGuid(),
                                                 .MQuYuName = MapManager::Here(),
                                                 .MType = MuBiaoType::副本,
                                                 .MName = "血脉试炼",
                                                 .MNanDu = 6,
                                                 .MDesc = currModelName}));
}

void Panel_main_xuemaishilian::DoJinHua() {
    const Action trial = XueMaiShiLian::GouMai(currModelName);
    if (Refuses(trial)) return;
    AskAndDo(Str("确定要", Red("花费", Blue(trial.gold), "金币"), "开启一场血脉进化吗？"), trial,
             [] { Stage::LoadScene("XueMaiJinHua"); });
}
