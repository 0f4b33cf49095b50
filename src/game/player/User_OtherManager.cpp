#include "game/player/User_OtherManager.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/ComModel.h"
#include "model/Goods.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

using Names = List<Text> User_Other::*;
using Counters = List<Ref<ComModel>> User_Other::*;

auto& record = currCunDang.currUserOtherObj;

void AddOnce(Names list, std::string_view name) {
    List<Text>& names = (*record).*list;
    if (!names.Contains(name)) names.push_back(name);
    Change<&CunDang::currUserOtherObj>();
}

bool Has(Names list, std::string_view name) { return ((*record).*list).Contains(name); }

int Count(Counters list, std::string_view name) {
    const auto found = ((*record).*list).Find(&ComModel::Value_string1, name);
    return found ? found->Value_int : 0;
}

int& Counter(Counters list, std::string_view name) {
    auto& counters = (*record).*list;
    auto found = counters.Find(&ComModel::Value_string1, name);
    if (!found) counters.push_back(found = New<ComModel>({.Value_string1 = name}));
    return found->Value_int;
}

}  // namespace

void User_OtherManager::ReadUser_OtherObj() {
    CunDangManager::Read<&CunDang::currUserOtherObj>();
    if (!record) record = New<User_Other>();
}

// --- Names ---

void User_OtherManager::AddWorkName(std::string_view name) { AddOnce(&User_Other::WorkNameList, name); }
bool User_OtherManager::CheckWorkIsDone(std::string_view name) { return Has(&User_Other::WorkNameList, name); }
void User_OtherManager::AddXiYouName(std::string_view name) { AddOnce(&User_Other::XiYouNameList, name); }
bool User_OtherManager::CheckXiYouIsJiSha(std::string_view name) { return Has(&User_Other::XiYouNameList, name); }
void User_OtherManager::AddFeiXingDian(std::string_view name) { AddOnce(&User_Other::FeiXingDianList, name); }
bool User_OtherManager::CheckFeiXingDianIsKaiTong(std::string_view name) {
    return Has(&User_Other::FeiXingDianList, name);
}
void User_OtherManager::AddPeiFang(std::string_view name) { AddOnce(&User_Other::PeiFangList, name); }
bool User_OtherManager::CheckPeiFangIsXueXi(std::string_view name) { return Has(&User_Other::PeiFangList, name); }
void User_OtherManager::AddUnLockImg(std::string_view name) { AddOnce(&User_Other::UnLockImgList, name); }
bool User_OtherManager::CheckHasXingXiang(std::string_view name) { return Has(&User_Other::UnLockImgList, name); }
Action User_OtherManager::DuiHuanXingXiang(std::string_view name, const std::string& token) {
    constexpr int kPrice = 200;
    return {.goods = {{token, kPrice}},
            .missing = Str("背包中只有", Blue(GoodsManager::GetCaiLiaoCount(token)), "个", token),
            .act = [name = Text(name)] { AddUnLockImg(name); }};
}
void User_OtherManager::AddBiaoJiShengQiJiangLi(std::string_view name) {
    AddOnce(&User_Other::JiangLiLingQuWorkNameList, name);
}
bool User_OtherManager::CheckHasLingQuShengQiJiangLi(std::string_view name) {
    return Has(&User_Other::JiangLiLingQuWorkNameList, name);
}

void User_OtherManager::AddZiYuanSet(std::string_view name) {
    record->ZiYuanSetList.push_back(name);
    Change<&CunDang::currUserOtherObj>();
}

void User_OtherManager::DelZiYuanSet(std::string_view name) {
    List<Text>& names = record->ZiYuanSetList;
    const auto found = std::find(names.begin(), names.end(), name);
    if (found == names.end()) return;
    names.erase(found);
    Change<&CunDang::currUserOtherObj>();
}

// --- The battle potion ---

void User_OtherManager::AddXuePingSkill(std::string_view name) {
    if (!Skill_BaseManager::CreateSkill_BeiDongByName(name, 1)) return;
    record->XuePingList.push_back(name);
    Change<&CunDang::currUserOtherObj>();
}

void User_OtherManager::ChongZhiXuePingSkill(int currIndex, std::string_view name) {
    if (currIndex < 0 || currIndex >= int(record->XuePingList.size())) return;
    record->XuePingList[size_t(currIndex)] = name;
    Change<&CunDang::currUserOtherObj>();
}

int User_OtherManager::GetXuePingTotValue() {
    constexpr std::string_view kStronger = "血瓶·增强";
    static const List<Text> kSpreading = {"血瓶·范围强化1", "血瓶·范围强化2", "血瓶·范围强化3", "血瓶·法力滋养",
                                          "血瓶·生命滋养"};
    int base = 0, spread = 0, level = 0;
    for (const Text& name : record->XuePingList) {
        ++level;
        base += 400;
        if (name.starts_with(kStronger))
            if (const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(name, level))
                base += Round(skill->SValue);
        spread += kSpreading.Contains(name);
    }
    return Round((1 + float(-20 * spread) / 100) * float(base));
}

namespace {

// One that the potion has not got yet.
std::string GetNewXuePingSkill() {
    auto upgrades = Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::血瓶, 1);
    std::erase_if(upgrades, [](const auto& skill) { return record->XuePingList.Contains(skill->SName); });
    return MyTool::RollOneFromList(upgrades)->SName;
}

}  // namespace

Action User_OtherManager::JiHuoXuePing() {
    const int level = int(record->XuePingList.size()) + 1;
    const auto refusal = [=] {
        return JunTuanZhuDiManager::GetJianZhuLevel("军团实验室") >= level ? "" : "军团实验室的等级不够！";
    };
    return {.gold = level * level * 200 + 1000, .poor = "钱不够！", .refusal = refusal, .act = [] {
                AddXuePingSkill(GetNewXuePingSkill());
            }};
}

Action User_OtherManager::ChongZhiXuePing(int currIndex) {
    return {.goods = {{HeroManager::GetNeedSkillShiNameBySkillLevel(currIndex, false), 1}},
            .stack = Stack::First,
            .missing = "缺少" + HeroManager::GetNeedSkillShiNameBySkillLevel(currIndex, true),
            .refusal = [=] { return currIndex < int(record->XuePingList.size()) ? "" : "还没激活当前等级的血瓶"; },
            .act = [=] { ChongZhiXuePingSkill(currIndex, GetNewXuePingSkill()); }};
}

// --- Dungeons: entries of name, difficulty and progress ---

int User_OtherManager::GetFuBenJinDu(std::string_view fName, int nanDu, bool isClear) {
    List<Text>& entries = record->TuanBenJinDu;
    const std::string prefix = Str(fName, "_", nanDu, "_");
    const auto found =
        std::find_if(entries.rbegin(), entries.rend(), [&](const Text& entry) { return entry.starts_with(prefix); });
    if (found == entries.rend()) return 0;
    const int progress = MyTool::TryConvertToInt(found->substr(prefix.size()));
    if (isClear) {
        entries.erase(std::prev(found.base()));
        Change<&CunDang::currUserOtherObj>();
    }
    return progress;
}

void User_OtherManager::SaveFuBenJinDu(std::string_view fName, int nanDu, int currJinDu) {
    List<Text>& entries = record->TuanBenJinDu;
    const std::string prefix = Str(fName, "_", nanDu, "_");
    const auto found = std::ranges::find_if(entries, [&](const Text& entry) { return entry.starts_with(prefix); });
    if (found == entries.end()) entries.push_back(Str(prefix, currJinDu));
    else *found = Str(prefix, currJinDu);
    Change<&CunDang::currUserOtherObj>();
}

void User_OtherManager::UpdateChaoJiLuShiQuYu(int currIndex, std::string_view quYuName) {
    if (currIndex < 0 || currIndex >= int(kChaoJiLuShi)) return;
    record->ChaoJiLuShiList.resize(kChaoJiLuShi, "");
    record->ChaoJiLuShiList[size_t(currIndex)] = quYuName;
    Change<&CunDang::currUserOtherObj>();
}

// --- Counters ---

int User_OtherManager::GetZhiZaoZhuangBeiCountByPeiFangName(std::string_view name) {
    return Count(&User_Other::ZhiZaoZhuangBeiCount, name);
}

void User_OtherManager::AddZhiZaoZhuangBeiCount(std::string_view name, int addCount) {
    int& counter = Counter(&User_Other::ZhiZaoZhuangBeiCount, name);
    counter += addCount;
    if (counter > 99) counter -= 100;
    Change<&CunDang::currUserOtherObj>();
}

int User_OtherManager::GetDuiHuanCountByDuiHuanName(std::string_view name) {
    return Count(&User_Other::DuiHuanCount, name);
}

void User_OtherManager::AddDuiHuanCount(std::string_view name, int addCount) {
    Counter(&User_Other::DuiHuanCount, name) += addCount;
    Change<&CunDang::currUserOtherObj>();
}
