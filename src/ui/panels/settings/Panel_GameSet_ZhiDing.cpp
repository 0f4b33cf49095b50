#include "ui/panels/settings/Panel_GameSet_ZhiDing.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "model/ComModel.h"
#include "model/Goods.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"

const Register<Panel_GameSet_ZhiDing> registered;

void Panel_GameSet_ZhiDing::OnCreate() {
    const auto& names = GoodsManager::kShuXingOfZhuangBei;
    drop_shuxing->LoadButtonGroup(std::vector<Text>(std::begin(names), std::end(names)), [](const std::string&) {});
    MyOnClick(*btn_value, [this] {
        const auto chosen = [this](int value) {
            currShuXingValue = value;
            LoadCurrShow();
        };
        OpenCountSetForm(1, 999, chosen, std::max(1, currShuXingValue));
    });
    MyOnClick(*btn_addshuxing, [this] { AddShuXing(); });
    MyOnClick(*btn_addcizhui, [this] { AddCiZhui(); });
    MyOnClick(*btn_addkey, [this] {
        const auto entered = [this](const std::string& key) {
            currZhiDing->ZZhuangBeiKey = key;
            Changed();
        };
        Open<Panel_GetInputMsg>().LoadGetInputMsg(entered, "", "装备名称（模糊匹配）", {"中文"});
    });
    MyOnClick(*btn_jipinzhi, [this] {
        const auto chosen = [this](int least) {
            currZhiDing->ZJiPinZhi_min = least;
            Changed();
        };
        OpenCountSetForm(0, 10, chosen, currZhiDing->ZJiPinZhi_min);
    });
    MyOnClick(*btn_tijiao, [this] { TiJiao(); });
}

void Panel_GameSet_ZhiDing::LoadZhiDingShiQuZhuangBei(const Ref<GoodsZhiDing>& oldZhiDing, Callback callback_) {
    callback = std::move(callback_);
    isNew = !oldZhiDing;
    currZhiDing =
        isNew ? New<GoodsZhiDing>({.ZId = MyTool::CreateGuid(), .ZType = "装备", .ZName = "装备过滤"}) : oldZhiDing;
    currShuXingValue = 0;
    drop_shuxing->SetCurrValue("");
    LoadCurrShow();
    LoadShuXingAndCiZhuiList();
}

void Panel_GameSet_ZhiDing::LoadCurrShow() {
    text_btn_value->SetText(currShuXingValue < 1 ? Str(Blue(currShuXingValue)) : Str(currShuXingValue));
}

// --- Its conditions ---

void Panel_GameSet_ZhiDing::Changed() {
    if (!isNew) Change<&CunDang::list_goodsZhiDingGet>();
    LoadShuXingAndCiZhuiList();
}

void Panel_GameSet_ZhiDing::AddRow(const std::string& text, std::function<void()> remove) {
    Object& row = CreateGameObj_fromPool("Prefabs/Main/one_zhidingzhuangbei_set_prefab", *tran_content);
    row.Get<Label>("comText").SetText(text);
    MyOnClick(row.Child("Image_del"), [this, remove = std::move(remove)] {
        remove();
        Changed();
    });
}

void Panel_GameSet_ZhiDing::LoadShuXingAndCiZhuiList() {
    XiaoHuiAllChildObj_fromPool(*tran_content);
    GoodsZhiDing& rule = *currZhiDing;
    if (!rule.ZZhuangBeiKey.empty())
        AddRow(Brown("名称包含[", Tinted("#750075", rule.ZZhuangBeiKey), "]"), [&rule] { rule.ZZhuangBeiKey = ""; });
    for (const auto& attribute : rule.ZShuXingList)
        AddRow(Navy(attribute->Value_string1, " [", Blue(attribute->Value_int), "]"),
               [&rule, attribute] { std::erase(rule.ZShuXingList, attribute); });
    for (const Text& affix : rule.ZCiZhuiList)
        AddRow(Brown("词缀包含[", Green(affix), "]"), [&rule, affix] { std::erase(rule.ZCiZhuiList, affix); });
    if (rule.ZJiPinZhi_min > 0)
        AddRow(Brown("最低极品值[", Tinted("#BF0060", rule.ZJiPinZhi_min), "]"), [&rule] { rule.ZJiPinZhi_min = 0; });
}

void Panel_GameSet_ZhiDing::AddShuXing() {
    const Text name = drop_shuxing->GetCurrValue();
    auto& list = currZhiDing->ZShuXingList;
    if (name.empty()) return OpenWaringForm("还没先择属性");
    if (currShuXingValue < 1) return OpenWaringForm("属性值必须大于0");
    if (list.Contains(&ComModel::Value_string1, name)) return OpenWaringForm("当前属性名称已存在");
    AudioManager::PlayYinXiao(YinXiao::点击);
    list.push_back(New<ComModel>({.Value_int = currShuXingValue, .Value_string1 = name}));
    currShuXingValue = 0;
    drop_shuxing->SetCurrValue("");
    LoadCurrShow();
    Changed();
}

void Panel_GameSet_ZhiDing::AddCiZhui() {
    const auto entered = [this](const std::string& affix) {
        if (affix.empty()) return OpenWaringForm("关键字不能为空！");
        if (currZhiDing->ZCiZhuiList.Contains(affix)) return OpenWaringForm("当前词缀名称已存在！");
        AudioManager::PlayYinXiao(YinXiao::点击);
        currZhiDing->ZCiZhuiList.push_back(affix);
        Changed();
    };
    Open<Panel_GetInputMsg>().LoadGetInputMsg(entered, "", "词缀名称（模糊匹配）", {"中文"});
}

void Panel_GameSet_ZhiDing::TiJiao() {
    if (!isNew) {
        callback(currZhiDing);
        return Close();
    }
    const auto entered = [this](const std::string& name) {
        currZhiDing->ZName = name;
        callback(currZhiDing);
        Close();
    };
    Open<Panel_GetInputMsg>().LoadGetInputMsg(entered, currZhiDing->ZName, "保存的名字", {"中文", "数字"});
}
