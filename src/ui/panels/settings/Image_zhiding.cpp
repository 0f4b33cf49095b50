#include "ui/panels/settings/Image_zhiding.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/player/UserSettings.h"
#include "model/ComModel.h"
#include "model/Goods.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/settings/Panel_GameSet_ZhiDing.h"
#include "ui/panels/skills/Panel_SkillMsg.h"

namespace {

const Register<Image_zhiding> registered;

constexpr const char *kGoods = "物品", *kKey = "关键字", *kEquipment = "装备";

auto& rules = currCunDang.list_goodsZhiDingGet;

Ref<GoodsZhiDing> Find(std::string_view type, std::string_view name) {
    const auto found =
        std::ranges::find_if(rules, [=](const auto& rule) { return rule->ZType == type && rule->ZName == name; });
    return found == rules.end() ? nullptr : *found;
}
Ref<GoodsZhiDing> NewRule(const char* type, const Text& name) {
    return New<GoodsZhiDing>({.ZId = MyTool::CreateGuid(), .ZType = type, .ZName = name});
}

std::string Describe(const GoodsZhiDing& rule) {
    if (rule.ZType == kKey) return Str("物品名称包含关键字：", Tinted("#4B0091", rule.ZName));
    std::string text = Str("指定名称：", Tinted("#4B0091", rule.ZName));
    if (!rule.ZZhuangBeiKey.empty()) text += Str("\n装备名称包含：", Tinted("#750075", rule.ZZhuangBeiKey));
    text += "\n装备属性包含：";
    for (const auto& attribute : rule.ZShuXingList)
        text += Str("\n", Tinted("#820041", attribute->Value_string1), "：", Blue(attribute->Value_int));
    text += "\n装备词缀包含：";
    for (bool isFirst = true; const Text& affix : rule.ZCiZhuiList) {
        text += Str(isFirst ? "" : "、", Brown(affix));
        isFirst = false;
    }
    if (rule.ZJiPinZhi_min > 0) text += Str("\n最低极品值：", Blue(rule.ZJiPinZhi_min));
    return text;
}

}  // namespace

void Image_zhiding::OnCreate() {
    pages.none = "还没有指定任何物品";
    pages.choiceSound = {};
    pages.only = [](const Rule& rule) {
        return rule->ZType != kGoods || Goods_BaseManager::CreateGoodsBaseByName_base(rule->ZName);
    };
    pages.before = [](const Rule& a, const Rule& b) {
        return std::pair(std::string_view(a->ZType), std::string_view(a->ZName)) <
               std::pair(std::string_view(b->ZType), std::string_view(b->ZName));
    };
    MyOnClick(*btn_zhiding_addGoods, [this] { AddGoods(); });
    MyOnClick(*btn_zhiding_key, [this] { AddKey(); });
    MyOnClick(*btn_zhiding_zhuangbei, [this] { AddZhuangBei(); });
    MyOnClick(*btn_min, [this] {
        const auto chosen = [this](int least) {
            UserManager::SaveUserSet(Setting::装备私有过滤设定的最低极品值, Str(least));
            LoadJiPinZhi();
        };
        OpenCountSetForm(0, 10, chosen, UserManager::GetUserSetByKey_int(Setting::装备私有过滤设定的最低极品值));
    });
}

void Image_zhiding::LoadZhiDingGoodsList() {
    LoadJiPinZhi();
    pages.Filter(*picker, {Pages<Rule>::kAll, kGoods, kKey, kEquipment},
                 [](const Rule& rule, const Text& type) { return rule->ZType == type; });
    pages.Load([] { return rules; }, "Prefabs/Main/one_zhiding_prefab",
               [this](Object& row, const Rule& rule) { FillRow(row, rule); });
}

void Image_zhiding::LoadJiPinZhi() {
    text_min->SetText(
        Str("最低极品值：", Blue(UserManager::GetUserSetByKey_int(Setting::装备私有过滤设定的最低极品值))));
}

void Image_zhiding::FillRow(Object& row, const Rule& rule) {
    const bool isKey = rule->ZType == kKey;
    std::string picture = isKey ? "Img_Goods/任务卷轴" : "Img_Goods/附魔配方",
                type = isKey ? Navy(rule->ZType) : Tinted("#003E3E", rule->ZType),
                name = Tinted(isKey ? "#820041" : "#6F00D2", rule->ZName);
    if (rule->ZType == kGoods) {
        type = Brown(rule->ZType);
        if (const auto goods = GoodsManager::CreateGoodsObjByGNameBase(rule->ZName, 1)) {
            picture = one_goodsshow_prefab::GetPicture(*goods);
            name = GoodsManager::GetGoodsShowName(*goods);
        }
    }
    row.Get<Image>("Image").SetPicture(picture);
    row.Get<Label>("comText").SetText(Str(type, "\n", name));
    row.Child("Image_fanzhuan").SetActive(rule->ZIsFanZhuan == 1);
    MyOnClick(row, [this, rule] { OpenRule(rule); });
}

void Image_zhiding::OpenRule(const Rule& rule) {
    comButtonMenu::Menu menu;
    if (rule->ZType == kEquipment) menu["修改指定"] = Navy("修改指定");
    menu["删除指定"] = Red("删除指定");
    if (rule->ZType != kEquipment)
        menu["反转"] = rule->ZIsFanZhuan == 1 ? Str(Azure("设为拾取")) : Str(Rust("设为不拾取"));
    const auto chosen = [this, rule](const std::string& key) { DoRule(key, rule); };
    const auto goods = rule->ZType == kGoods ? GoodsManager::CreateGoodsObjByGNameBase(rule->ZName, 1) : nullptr;
    if (goods) return Open<Panel_GoodsMsg>().LoadGoodsMsg(goods, menu, chosen);
    Open<Panel_SkillMsg_duan>().LoadSkillMessageDuan(Describe(*rule), menu, chosen, "指定信息");
}

void Image_zhiding::DoRule(const std::string& key, const Rule& rule) {
    if (key == "修改指定")
        return Open<Panel_GameSet_ZhiDing>().LoadZhiDingShiQuZhuangBei(rule, [this](const Rule&) { Changed(); });
    if (key == "删除指定") std::erase(rules, rule);
    else rule->ZIsFanZhuan = 1 - rule->ZIsFanZhuan;
    Changed();
}

void Image_zhiding::Changed() {
    Change<&CunDang::list_goodsZhiDingGet>();
    AudioManager::PlayYinXiao(YinXiao::包裹翻动);
    pages.Show(kSamePage);
}

// --- New ones ---

void Image_zhiding::Add(const Rule& rule, const char* refusal) {
    if (Find(rule->ZType, rule->ZName)) return OpenWaringForm(refusal);
    rules.push_back(rule);
    Changed();
}

void Image_zhiding::AddGoods() {
    List<Ref<Goods>> offered;
    const auto offer = [&](const Ref<Goods_Base>& base) {
        if (!Find(kGoods, base->GName_Base)) offered.push_back(GoodsManager::CreateGoodsObjByGoodsBase(base, 1));
    };
    for (const auto& base : Goods_BaseManager::CreateGoodsBaseListByTiaoJian(GoodsSort::材料, "")) offer(base);
    for (const char* rare : {"黑莲花", "陨铁"}) offer(Goods_BaseManager::CreateGoodsBaseByName_base(rare));
    for (const auto& base : Goods_BaseManager::CreateGoodsBaseListByTiaoJian(GoodsSort::制品, "")) offer(base);
    Open<Panel_GoodsSelect>().LoadGoodsSelect(
        offered, [this](const Ref<Goods>& goods) { Add(NewRule(kGoods, goods->GName_base), "当前物品已存在！"); },
        true);
}

void Image_zhiding::AddKey() {
    const auto entered = [this](const std::string& key) {
        if (key.empty()) return OpenWaringForm("关键字不能为空！");
        Add(NewRule(kKey, key), "当前关键字已存在！");
    };
    Open<Panel_GetInputMsg>().LoadGetInputMsg(entered, "", "物品名称关键字", {"中文"});
}

void Image_zhiding::AddZhuangBei() {
    Open<Panel_GameSet_ZhiDing>().LoadZhiDingShiQuZhuangBei(
        nullptr, [this](const Rule& rule) { Add(rule, "当前名称已存在！"); });
}
