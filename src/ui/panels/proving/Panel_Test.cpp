/*
 * Turns the choices in toggles and dropdowns into a test battle or a test weapon. OnCreate fills
 * the widgets once, and LoadFireTest then picks the defaults among their values. Nothing is stored
 * in the panel: BeginFire and CreateZhuangBei read the widgets at the click and convert their
 * labels to numbers and model names.
 */
#include "ui/panels/proving/Panel_Test.h"

#include "battle/CeShi.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "engine/Stage.h"
#include "game/goods/GoodsZhuangBei.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

namespace {

const Register<Panel_Test> registered;

constexpr const char *kRandom = "随机", *kFamily = "狼群";
const List<Text> kOthers = {"棕熊", "野猪人", "战斗机器人"}, kWolves = {"狼", "恶狼", "白狼", "头狼", "幽灵狼"};

// Gives the models to draw from: the five wolves for the family, all eight for "随机", and otherwise
// a list with just the chosen name.
List<Text> ModelsOf(const std::string& choice) {
    if (choice == kFamily) return kWolves;
    if (choice != kRandom) return {choice};
    List<Text> all = kOthers;
    all.insert(all.end(), kWolves.begin(), kWolves.end());
    return all;
}

// Keyed by the labels of tog_gLevel, so a label changed there must change here too.
constexpr std::pair<std::string_view, std::string_view> kWeapons[] = {
    {"1级", "测试短剑1"}, {"20级", "测试短剑3"}, {"40级", "测试短剑5"}, {"60级", "测试短剑7"}};

// "3阶"
int FirstDigit(const std::string& label) { return MyTool::TryConvertToInt(label.substr(0, 1)); }

}  // namespace

void Panel_Test::OnCreate() {
    for (comToggle* group : {&*tog_guimo, &*tog_level, &*tog_pinjie, &*tog_nandu, &*tog_gLevel, &*tog_gPinJie})
        group->LoadToggleGroup_DanXuan("");
    // Five entries: random, the three others and the family. Single wolves are not offered.
    List<Text> choices = {kRandom};
    choices.insert(choices.end(), kOthers.begin(), kOthers.end());
    choices.push_back(kFamily);
    for (comDropdown* drop : {&*drop_mubiao_di, &*drop_mubiao_wo}) drop->LoadDropdownList(choices);
    btn_begin->SetHandler([this] { BeginFire(); });
    btn_createZhuangBei->SetHandler([this] { CreateZhuangBei(); });
}

void Panel_Test::LoadFireTest() {
    tog_guimo->SetCurrToggleValue("中");
    for (comToggle* level : {&*tog_level, &*tog_gLevel}) level->SetCurrToggleValue("1级");
    for (comToggle* grade : {&*tog_pinjie, &*tog_nandu, &*tog_gPinJie}) grade->SetCurrToggleValue("1阶");
    for (comDropdown* drop : {&*drop_mubiao_di, &*drop_mubiao_wo}) drop->SetCurrDropdownValue(kFamily);
}

void Panel_Test::BeginFire() {
    // "中" is not listed and falls to the default of 5 given to Lookup.
    constexpr std::pair<std::string_view, int> kCounts[] = {{"大", 10}, {"小", 2}};
    CeShi::CreateRun({.count = Lookup(kCounts, tog_guimo->GetCurrToggleValue(), 5),
                      .level = MyTool::TryConvertToInt(MyTool::Replace(tog_level->GetCurrToggleValue(), "级", "")),
                      .pinJie = FirstDigit(tog_pinjie->GetCurrToggleValue()),
                      .nanDu = FirstDigit(tog_nandu->GetCurrToggleValue()),
                      .models_di = ModelsOf(drop_mubiao_di->GetCurrDropdownValue()),
                      .models_wo = ModelsOf(drop_mubiao_wo->GetCurrDropdownValue())});
    AudioManager::PlayYinXiao(YinXiao::号令);
    // The run is created before the scene that fights it is loaded.
    Stage::LoadScene("Fire");
}

void Panel_Test::CreateZhuangBei() {
    // Only the grade is given; nanDu keeps the default of the options.
    const auto weapon = GoodsManager::CreateZhuangBeiByTiaoJian(
        Lookup(kWeapons, tog_gLevel->GetCurrToggleValue()), {.gPinZhi = FirstDigit(tog_gPinJie->GetCurrToggleValue())});
    Open<Panel_ZhuangBeiMsg>().LoadZhuangBeiMsg(weapon);
}
