#include "ui/panels/xuemai/Panel_main_xuemaishilian.h"

#include <algorithm>

#include "battle/run/XueMaiShiLian.h"
#include "catalogues/Hero_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Stage.h"
#include "game/Kinds.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_main_xuemaishilian> registered;

constexpr const char *kZiZhi = "资质提升0.01", *kShuXing = "属性提升1";
constexpr std::pair<const char*, int> kDuiHuan[] = {{"不稳定的激发器", 50}, {"封印之石", 10}, {"深渊号角", 5},
                                                    {"高级经验卷轴", 10},   {kZiZhi, 20},     {kShuXing, 5}};

Text FaceOf(const Text& modelName) { return Hero_BaseManager::CreateHero_BaseByXiuZheng(modelName)->HImg_face; }

// What of a model can grow, how far it has come, and where it ends.
struct TiSheng {
    const char *name, *label;
    float value, most;
};
std::vector<TiSheng> GetTiSheng(const ModelJinHua& model, const Text& key) {
    if (key == kZiZhi)
        return {{"生命", "血", model.HZiZhi_xue, 0.1f},
                {"攻击", "攻", model.HZiZhi_gong, 0.1f},
                {"防御", "防", model.HZiZhi_fang, 0.1f}};
    return {{"血量", "血量", float(model.HXue_base_add), 20},
            {"攻击", "攻击", float(model.HGong_base_add), 10},
            {"护甲", "护甲", float(model.HHuJia_base_add), 15},
            {"抗性", "抗性", float(model.HFang_base_add), 5}};
}
bool CanGrow(const TiSheng& part) { return part.value < part.most; }

std::string TextOf(const ModelJinHua& model, const Text& key) {
    std::string text;
    for (const TiSheng& part : GetTiSheng(model, key))
        text += Str(text.empty() ? "" : "  ", part.label, "[", Blue(Round(part.value, 2)), " / ", part.most, "]");
    return text;
}

// Who of the current plan can't fight for the model.
std::string CheckPlan(const Text& modelName) {
    constexpr size_t kMost = 3;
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

void Panel_main_xuemaishilian::LoadXueMaiShiLian(Panel_Main& class_main_) {
    class_main = &class_main_;
    currModelName = "";
    LoadShow();
    MyOnClick(*btn_xuemaijinhua, [this] { DoJinHua(); });
    MyOnClick(*btn_tiaozhanshilian, [this] { DoShiLian(); });
}

void Panel_main_xuemaishilian::LoadShow() {
    LoadModelList();
    LoadCurrModelMsg();
    LoadCurrJiFenDuiHuanList();
}

void Panel_main_xuemaishilian::LoadModelList() {
    FillList(*tran_content_model, "Prefabs/Main/one_xuemaimodel_prefab", HeroManager::CreateKeYongModelNameList(),
             [this](Object& cell, const Text& name) {
                 const bool isChosen = name == currModelName;
                 SetImageShow(cell.Get<Image>("Image_show"), "Portrait/" + FaceOf(name));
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
    img_model->GetObject().SetActive(!currModelName.empty());
    if (currModelName.empty()) return text_showModelMsg->setCurrTextShow("还没选择模型");
    const ModelJinHua& model = *HeroManager::GetModelJinHuaObjByMName(currModelName);
    SetImageShow(*img_model, "Hero_Face/" + FaceOf(currModelName));
    text_showModelMsg->setCurrTextShow(Str("模型名称：", Tinted("#6F00D2", currModelName), "   拥有积分：",
                                           Blue(model.HSocre), "\n资质提升：", TextOf(model, kZiZhi), "\n属性提升：",
                                           TextOf(model, kShuXing), "\n主动技能：\n被动技能："));
}

// --- What its points buy ---

void Panel_main_xuemaishilian::LoadCurrJiFenDuiHuanList() {
    XiaoHuiAllChildObj_fromPool(*tran_content);
    text_none->SetText(currModelName.empty() ? "先选一个模型：它的积分能换来物品和提升" : "");
    if (currModelName.empty()) return;
    const ModelJinHua& model = *HeroManager::GetModelJinHuaObjByMName(currModelName);
    for (const auto& [name, price] : kDuiHuan) {
        const Text key = name;
        const int cost = price;
        const auto gObj = GoodsManager::CreateGoodsObjByGNameBase(key, 1);
        if (!gObj && std::ranges::none_of(GetTiSheng(model, key), CanGrow)) continue;
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_xuemaiduihuan_prefab", *tran_content);
        SetImageShow(cell.Get<Image>("Image_show"), "Img_Goods/" + (gObj ? gObj->GObj_base->GImg_No : key));
        cell.Get<Label>("comText").SetText(
            Str(gObj ? GoodsManager::GetGoodsShowName(*gObj) : Tinted("#5B00AE", key), "\n积分 × ", Red(cost)));
        MyOnClick(cell.Child("Image_select"), [this, key, cost] { DuiHuan(key, cost); });
        MyOnClick(cell, [this, key, gObj] { gObj ? OpenGoodsMsg(*this, gObj) : TellTiSheng(key); });
    }
}

void Panel_main_xuemaishilian::TellTiSheng(const Text& key) {
    const bool isZiZhi = key == kZiZhi;
    std::string text = Str("使用后随机使以下", isZiZhi ? "资质" : "属性", "获得提升：");
    for (const TiSheng& part : GetTiSheng(*HeroManager::GetModelJinHuaObjByMName(currModelName), key))
        text += Str("\n", part.name, isZiZhi ? "资质：" : "：", Blue(Round(part.value, 2)), " / ", part.most);
    OpenMessageForm_duan(text);
}

void Panel_main_xuemaishilian::DuiHuan(const Text& key, int cost) {
    constexpr int kMost = 999;
    const int affordable = HeroManager::GetModelJinHuaObjByMName(currModelName)->HSocre / cost;
    const bool isTiSheng = key == kZiZhi || key == kShuXing;
    if (!isTiSheng && GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < 1) return OpenWaringForm("包裹空间不足");
    if (affordable < 1) return OpenWaringForm("积分不够！");
    if (isTiSheng) return TiShengOne(key, cost);
    OpenCountSetForm(1, std::min(affordable, kMost), [this, key, cost](int count) {
        if (!HeroManager::AddModelJinHuaJiFen(currModelName, -count * cost)) return OpenWaringForm("积分不够！");
        const auto bought = GoodsManager::CreateGoodsObjByGNameBase(key, count);
        const std::string name = GoodsManager::GetGoodsShowName(*bought);
        GoodsManager::AddGoodsOne(bought);
        OpenWaringForm(Str("成功兑换", name, " × ", Blue(count)), kPlain);
    });
}

void Panel_main_xuemaishilian::TiShengOne(const Text& key, int cost) {
    auto parts = GetTiSheng(*HeroManager::GetModelJinHuaObjByMName(currModelName), key);
    std::erase_if(parts, [](const TiSheng& part) { return !CanGrow(part); });
    if (parts.empty()) return OpenWaringForm("已经无法提升！");
    if (!HeroManager::AddModelJinHuaJiFen(currModelName, -cost)) return OpenWaringForm("积分不够！");
    const Text grown = MyTool::RollOneFromList(parts).name;
    const bool isZiZhi = key == kZiZhi;
    if (isZiZhi) HeroManager::AddModelJinHuaZiZhi(currModelName, grown, 0.01f);
    else HeroManager::AddModelJinHuaShuXing(currModelName, grown, 1);
    OpenWaringForm(Str("模型 ", Tinted("#5B00AE", currModelName), " 的 ", Brown(grown),
                       isZiZhi ? " 资质提升了" : " 属性提升了", Blue(isZiZhi ? "0.01" : "1")),
                   kDone);
}

// --- Ways to earn them ---

void Panel_main_xuemaishilian::DoShiLian() {
    if (const std::string lines = CheckPlan(currModelName); !lines.empty())
        return OpenMessageForm_duan("当前不满足以下要求：\n" + Red(lines));
    class_main->DoFire(New<QuYuMuBiao>({.Id = MyTool::CreateGuid(),
                                        .MQuYuName = currCunDang.currUserObj->UQuYuName,
                                        .MType = MuBiaoType::副本,
                                        .MName = "血脉试炼",
                                        .MNanDu = 6,
                                        .MDesc = currModelName}));
}

void Panel_main_xuemaishilian::DoJinHua() {
    const Action trial = XueMaiShiLian::GouMai(currModelName);
    AskAndDo(Str("确定要", Red("花费", Blue(trial.gold), "金币"), "开启一场血脉进化吗？"), trial,
             [] { Stage::LoadScene("XueMaiJinHua"); });
}
